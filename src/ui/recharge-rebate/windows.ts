/*
 * Registers the window under its name, to be opened without arguments, with its view model and a
 * loader that imports the view on demand.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIRewardsForRechargeController } from './ui-rewards-for-recharge-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.REWARDS_FOR_RECHARGE]: [];
  }
}

export default {
  [UIName.REWARDS_FOR_RECHARGE]: [
    UIRewardsForRechargeController,
    async () => (await import('./ui-rewards-for-recharge-window')).UIRewardsForRechargeWindow,
  ],
};
