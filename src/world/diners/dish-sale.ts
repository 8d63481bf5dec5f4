import { GameSystem } from '@/framework/game-system';
import { ItemId, RoomType, StaffId } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { StaffModel } from '@/models/staff/staff-model';
import { EffectManager } from '@/services/effect-manager';
import { type Order, StaffType } from '@/world/orders/order';
import type { Diner } from './diner';

const PLAYER = -1;

/**
 * Tells the server what the diner has bought, as soon as its order is taken. Whether the server took it. Without a chef in the
 * dining car nothing is sold, at the barbecue neither.
 */
export async function reqDishSell({ objectId, dinerData }: Diner, order: Order, isTapped: boolean): Promise<boolean> {
  const chef = GameSystem.get(StaffModel).getWorkingChefById(RoomType.KITCHEN, StaffId.William);
  if (!chef) return false;
  const sales = order.getDishIds().map((cookbookId) => ({
    cookbookId,
    customerId: dinerData.id,
    customerUniqueId: String(objectId),
    chefUniqueId: chef.objectId,
    cashierUniqueId: isTapped ? PLAYER : (order.getStaffObjectId(StaffType.Cashier) ?? PLAYER),
  }));
  return (await NetRequest.getInstance().reqDishSell(sales)) !== null;
}

/** The price of the order flies from the diner to the player's coins. */
export function coinFly({ node }: Diner, order: Order) {
  const price = order.getTotalPrice();
  if (price !== 0) EffectManager.getInstance().itemFlyInMainUI(ItemId.COIN, price, node.toWorld());
}
