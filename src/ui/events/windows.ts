import { UIName } from '@/game/common/vocabulary';
import { UIMainSakuraController, UIMainSummerController } from './ui-season-controllers';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.MAIN_SUMMER]: [];
    [UIName.SAKURA]: [];
  }
}

export default {
  [UIName.MAIN_SUMMER]: [UIMainSummerController, async () => (await import('./ui-season-windows')).UIMainSummerWindow],
  [UIName.SAKURA]: [UIMainSakuraController, async () => (await import('./ui-season-windows')).UIMainSakuraWindow],
};
