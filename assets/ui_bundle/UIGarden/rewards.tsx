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
  <button width={156} height={208}>
    <Prize size={132} x={12} />
    <text name="lbName" y={134} width={156} height={74} size={type.small} align="center" color={ink.soft} />
  </button>,
);
