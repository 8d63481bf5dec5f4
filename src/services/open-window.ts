import type { ArgumentsOf } from '@/framework/ui/ui-manager';
import type { UIName } from '@/game/common/vocabulary';

/** Opens a window at once. */
export const openWindow = <Name extends UIName>(name: Name, ...args: ArgumentsOf<Name>) =>
  Zorv.uiManager.show(name, ...args);
