import type { UILoader, UIPanel } from '@uikit';
import { guardTaps } from '@/framework/tap-guard';
import { player } from '@/game/common/player';
import type { Count } from '@/game/common/records';
import { ItemGetWayId, ItemId } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import type { StaffData } from '@/models/staff/staff-data';
import { trainingDiscounts } from '@/models/staff/training-discounts';
import { showMoreOf } from '@/services/show-more-of';

/** What the next training costs; nothing with all stars. */
export function trainingCost({ levelCfg, baseCfg }: StaffData): Count[] {
  const discount = trainingDiscounts[baseCfg.Room]!;
  return (levelCfg?.UpgradeCost ?? []).map(([, id, nums]) => ({
    id,
    nums: id === ItemId.COIN ? Math.ceil(player.globalStat(discount, nums)) : nums,
  }));
}

export function renderCost({ id, nums }: Count, cell: UIPanel) {
  cell.child<UILoader>('Icon')!.url = Utils.getItemMiniIconById(id);
  Utils.setCostNums(cell, nums, id);
}

/** Tells whether there is a star more. Who lacks something is led to where it can be had. */
export async function train(staff: StaffData) {
  const cost = trainingCost(staff);
  const isShortOfCoins = cost.some(({ id, nums }) => id === ItemId.COIN && !Utils.checkCoinEnough(nums));
  if (!cost.length) return false;
  if (isShortOfCoins) showMoreOf(ItemId.COIN);
  else if (!Utils.checkItemEnough(cost)) void Utils.showItemGetWay(ItemGetWayId.STAFF_UPGRADE);
  else return sendToTraining(staff);
  return false;
}

async function sendToTraining(staff: StaffData) {
  const former = staff.serviceScore;
  const reply = await NetRequest.getInstance().reqStaffUpgrade(staff.objectId);
  if (!reply) return false;
  // The next star costs more. Whoever cannot have it yet sees this one before he hears about the next.
  guardTaps(Utils.checkItemEnough(trainingCost(staff)) ? 'gone' : 'replaced');
  void Zorv.audioManager.playOneShot('Employee@Levelup');
  Utils.showSericeScore(reply.employeeInfo.employeeScore - former);
  return true;
}

/** The great moment of somebody who has just earned a star. */
export function celebrate(view: UIPanel) {
  view.child('Glory')!.visible = true;
  view.transition('FXUpgrade').play();
}
