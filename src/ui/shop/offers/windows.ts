/*
 * Ties three shop window names to their controller classes and to loaders for the window classes.
 * The controllers are imported at once, each window module only when its loader runs.
 * WindowArguments takes the arguments for a name from its controller's onShow, so the two cannot
 * drift apart unnoticed by the type check.
 */
import { UIName } from '@/game/common/vocabulary';
import { UICashVoucherController } from './ui-cash-voucher-controller';
import { UIPaiLianController } from './ui-pai-lian-controller';
import { UIPrivilegeController } from './ui-privilege-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.CASH_VOUCHER]: Parameters<UICashVoucherController['onShow']>;
    [UIName.PAILIAN]: Parameters<UIPaiLianController['onShow']>;
    [UIName.PRIVILEGE]: Parameters<UIPrivilegeController['onShow']>;
  }
}

export default {
  [UIName.CASH_VOUCHER]: [
    UICashVoucherController,
    async () => (await import('./ui-cash-voucher-window')).UICashVoucherWindow,
  ],
  [UIName.PAILIAN]: [UIPaiLianController, async () => (await import('./ui-pai-lian-window')).UIPaiLianWindow],
  [UIName.PRIVILEGE]: [UIPrivilegeController, async () => (await import('./ui-privilege-window')).UIPrivilegeWindow],
};
