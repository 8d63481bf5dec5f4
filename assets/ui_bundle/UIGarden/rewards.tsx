/** @jsxImportSource @uikit */
// What orders and levels of the garden bring.
import { font, ink, Prize, RewardCell } from '@theme';
import { component } from '@uikit';

export const VaseReward = component(
  <button width={140} height={140}>
    <Prize size={140} />
  </button>,
);

/**
 * At 150 it fits the rewardList of OrderDetails, which is 190 high with margins of 12.
 */
export const CourtReward = component(<RewardCell size={150} />);

/**
 * The 12 centres a prize of 132 in 156; the name begins 2 below it.
 */
export const LevelReward = component(
  <button width={156} height={208}>
    <Prize size={132} x={12} />
    <text name="lbName" at={[0, 134, 156, 74]} size={font.small} align="center" color={ink.soft} />
  </button>,
);
