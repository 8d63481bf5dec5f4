/*
 * Lets the game fetch the goods of a paid order, call an order off, and ask whether it is paid.
 */
import { act, ask, type Routes } from '../routes';
import { text } from '../shapes';
import { repeated } from './order-news';
import { deliver, orderOf } from './orders';
import { shopAfter } from './shop-record';

export const orderRoutes: Routes = {
  '/shop/reward': act({ orderId: text }, (turn, { orderId }) => {
    // Has to be read before `deliver`, which sets `brought`. Only an order delivered by an earlier
    // request has its news repeated.
    const isDelivered = orderOf(turn.player, orderId).brought !== undefined;
    const order = deliver(turn, orderId);
    turn.isAboutMoney = true;
    return { shop: shopAfter(turn, order.type), ...(isDelivered && { rewardChangeInfo: repeated(turn, order) }) };
  }),

  '/shop/cancelOrder': ask({ orderId: text }, (turn, { orderId }) => {
    orderOf(turn.player, orderId).isCalledOff = true;
    return {};
  }),

  '/shop/queryOrderStatus': ask({ plat: text, orderId: text }, (turn, { orderId }) => ({
    status: orderOf(turn.player, orderId).isPaid ? 1 : 0,
  })),
};
