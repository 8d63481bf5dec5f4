import { UIName } from '@/game/common/vocabulary';
import { UICashVoucherController } from './ui-cash-voucher-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.CASH_VOUCHER]: Parameters<UICashVoucherController['onShow']>;
  }
}

export default {
  [UIName.CASH_VOUCHER]: [
    UICashVoucherController,
    async () => (await import('./ui-cash-voucher-window')).UICashVoucherWindow,
  ],
};
