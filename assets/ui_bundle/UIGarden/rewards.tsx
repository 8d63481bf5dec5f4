/** @jsxImportSource @uikit */
// What orders and levels of the garden bring.
import { ink, Prize, RewardCell, type } from '@theme';
import { component } from '@uikit';

export const VaseReward = component(
  <button width={140} height={140}>
    <Prize size={140} />
  </button>,
);

export const CourtReward = component(<RewardCell size={150} />);

export const LevelReward = component(
  <button width={150} height={184}>
    <Prize size={132} x={9} />
    <text name="lbName" y={134} width={150} height={48} size={type.small} align="center" color={ink.soft} />
  </button>,
);
