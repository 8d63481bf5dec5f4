/*
 * Answers the shop's requests: purchases, new stock, the wheel, and the rewards of cards and login
 * gifts. Handlers that give something check and charge first, and build the shop record last, so
 * that the answer shows the state after the change. Uses of the day are counted in `turn.today`,
 * while stock and purchases are kept in `turn.player.shop`. The helpers at the end take a price or
 * draw a new stock.
 */
import { CostType } from '@/game/common/cost-type';
import { ItemId, RewardsTypeItem, ShopType } from '@/game/common/vocabulary';
import { Code, demand, refuse } from '../refusal';
import { act, ask, type Routes } from '../routes';
import { flag, whole } from '../shapes';
import type { Turn } from '../turn';
import { daysDue } from './card-days';
import { isCardRunning } from './cards';
import { isShopOpen } from './functions';
import { offerOf, type Price } from './offers';
import { broughtBy, demandNoneUnderWay, placeOrder } from './orders';
import { vouchersFor } from './paid-goods';
import { allowance, costType, isVideo, payAllowance, watchVideo } from './payment';
import { grant, grantGoods, withoutDoubles } from './rewards';
import {
  cards,
  goods,
  loginGift,
  loginGiftDays,
  shopAfter,
  shopPart,
  TOKEN_TABLES,
  travelGoods,
  wheel,
  wholeShop,
} from './shop-record';
import { config } from './tuning';

const GOODS_OFFERED = 8;
const TRAVEL_GOODS_OFFERED = 6;
const DAILY_GEMS = 10;

export const shopRoutes: Routes = {
  '/shop/sync': ask({ shopType: whole, isOpenPage: flag }, (turn, { shopType, isOpenPage }) => {
    const shop = shopType === ShopType.NONE ? wholeShop(turn) : shopPart(turn, shopType);
    // Must follow the building of the shop. With the level noted first, the list of newly unlocked
    // items would come out empty.
    if (isOpenPage && shopType in TOKEN_TABLES) turn.player.shop.seenLevel[shopType] = turn.player.level;
    return { shop };
  }),

  '/shop/buy': act(
    { type: whole, id: whole, costType, rechargeId: whole },
    (turn, { type, id, costType, rechargeId }) => {
      const offer = offerOf(turn, type, id);
      if ('recharge' in offer.price) {
        // The price that the player has seen.
        demand(rechargeId === offer.price.recharge);
        demandNoneUnderWay(turn, offer, type, id);
        // For a price in money `FREE` only begins an order, and nothing is delivered here. Any
        // other cost type goes on to `payPrice`, which accepts nothing but vouchers for such an
        // offer.
        if (costType === CostType.FREE) return placeOrder(turn, { type, goods: id, rechargeId });
      }
      demand(isShopOpen(turn, type), Code.NOT_OPEN);
      payPrice(turn, offer.price, costType);
      const delivery = broughtBy(turn, () => offer.deliver());
      turn.player.shop.lastPurchase = { time: turn.now, ...delivery };
      return { shop: shopAfter(turn, type) };
    },
  ),

  '/shop/refreshItem': act({ costType }, (turn, { costType }) => {
    const { remainFreeRefreshCountToday, adRefreshCountToday, itemRefreshCountToday } = goods(turn);
    // Rows of type 1 stand for refreshes by video, and their number is the day's limit. Rows of
    // type 2 each hold the price of one paid refresh.
    const steps = turn.tables.list('ShopItemRePric');
    if (costType === CostType.FREE) {
      demand(remainFreeRefreshCountToday > 0, Code.DAY_LIMIT);
      turn.today.add(1, 'goodsFree');
    } else if (isVideo(costType)) {
      demand(adRefreshCountToday < steps.filter(({ RewardsType }) => RewardsType === 1).length, Code.DAY_LIMIT);
      watchVideo(turn, costType);
      turn.today.add(1, 'goodsVideo');
    } else {
      // The number already paid today is the index of the next price: after two paid refreshes the
      // third row applies, and past the last row the request is refused. The order of the rows
      // therefore matters.
      const paid =
        steps.filter(({ RewardsType }) => RewardsType === 2)[itemRefreshCountToday] ?? refuse(Code.DAY_LIMIT);
      turn.take(paid.Rewards[0]!, paid.Rewards[1]!);
      turn.today.add(1, 'goodsPaid');
    }
    // The counts read above are out of date by now, so the answer calls `goods` once more.
    stockGoods(turn);
    return { shopItem: goods(turn) };
  }),

  '/shop/refreshTravelItem': act({ costType }, (turn, { costType }) => {
    // The allowance is judged by the refreshes before this one, so the count goes up only
    // afterwards.
    payAllowance(turn, allowance(turn, 'ShopRefreshTravelGem'), turn.today.of('travelRefresh'), costType);
    turn.today.add(1, 'travelRefresh');
    stockTravelGoods(turn);
    return { shopItem: travelGoods(turn) };
  }),

  '/shop/gacha': act({ costType }, (turn, { costType }) => {
    payAllowance(turn, allowance(turn, 'TurntableMaxTimes'), turn.today.of('wheel'), costType);
    turn.today.add(1, 'wheel');
    const segment = turn.pick(turn.tables.list('ShopGacha')) ?? refuse();
    const [item = 0, nums = 0] = segment.Rewards[0]!;
    grant(turn, withoutDoubles(turn, [[RewardsTypeItem.ITEM, item, nums]]));
    return { cfgId: segment.ID, shopGacha: wheel(turn) };
  }),

  '/shop/getVipDayReward': act({ id: whole }, (turn, { id }) => {
    const { DayRewards, DayRewardsType } = turn.row('ShopVip', id);
    demand(isCardRunning(turn, id), Code.NOT_OPEN);
    // All days due are paid in one go, and `dueSince` moves on by the same number. With 3 due, the
    // rewards of three days are granted and it rises by 3.
    const days = daysDue(turn.player, id);
    demand(days > 0, Code.CLAIMED);
    grantGoods(turn, DayRewardsType, DayRewards, days);
    turn.player.shop.cards[id]!.dueSince += days;
    return { rewards: turn.rewards, shopVip: cards(turn) };
  }),

  '/shop/getVipDailyFreeDiamondReward': act({}, (turn) => {
    // `add` returns the count with this claim included, so 1 means the first of the day.
    demand(turn.today.add(1, 'dailyGems') === 1, Code.CLAIMED);
    turn.give(ItemId.GEM, DAILY_GEMS);
    return {};
  }),

  '/shop/getVipCombinationDayReward': act({}, (turn) => {
    const { ParamNumArr, ParamNumArrs } = config(turn, 'MonthCardMixReward');
    // Each group needs at least one running card: for groups [1, 2] and [3], card 3 and either of
    // the others. The length is tested because `every` is true for an empty list.
    demand(
      ParamNumArrs.length && ParamNumArrs.every((group) => group.some((id) => isCardRunning(turn, id))),
      Code.NOT_OPEN,
    );
    demand(turn.today.add(1, 'combination') === 1, Code.CLAIMED);
    turn.give(ParamNumArr[0]!, ParamNumArr[1]!);
    return {};
  }),

  '/shop/getLogin3DayReward': act({ id: whole }, (turn, { id }) => {
    const gift = turn.player.shop.loginGifts[id] ?? refuse(Code.NOT_OPEN);
    // Open days are claimed one at a time, the earliest first: states 2, 1, 1 lead to index 1 and
    // the reward of `Day2`.
    const index = loginGiftDays(turn, id).indexOf(1);
    demand(index >= 0, Code.NOTHING);
    const row = turn.row('LoginGift', id);
    // The states from `loginGiftDays` are a fresh array, so the claim has to be written to the
    // gift itself.
    gift.days[index] = 2;
    grant(turn, withoutDoubles(turn, [row.LoginGifts, row.Day2, row.Day3][index]!));
    return { id, shopLogin3: loginGift(turn, id), shop: shopAfter(turn, ShopType.LOGIN_GIFT) };
  }),

  '/shop/openLimitTimeGift': act({ giftId: whole }, (turn, { giftId }) => {
    const gift = turn.player.shop.timedGifts.find(({ id }) => id === giftId) ?? refuse();
    gift.lastOpenGiftTime = turn.now;
    return { lastOpenGiftTime: turn.now };
  }),
};

/** New goods for the day, for a shop that has none. */
export function restock(turn: Turn): void {
  stockGoods(turn);
  stockTravelGoods(turn);
}

/**
 * Each kind of price goes with its own cost type, and a mismatch is refused before anything is
 * taken. An item counts as `FREE` although it is used up.
 */
function payPrice(turn: Turn, price: Price, cost: number) {
  if ('recharge' in price) {
    demand(cost === CostType.VOUCHERS_OR_GEMS);
    turn.take(ItemId.CASH_VOUCHER, vouchersFor(turn, price.recharge));
  } else if ('item' in price) {
    demand(cost === CostType.FREE);
    turn.take(price.item, price.nums);
  } else {
    watchVideo(turn, cost, price.video);
  }
}

/** What the player may have no more of today stays away. */
function stockGoods(turn: Turn) {
  // A limit of 0 or less means no limit.
  const isLeft = (id: number, most: number) => most <= 0 || turn.today.of('goods', id) < most;
  const open = turn.tables
    .list('ShopItem')
    .filter(({ ID, UnlockLv, DayNumMax }) => UnlockLv <= turn.player.level && isLeft(ID, DayNumMax));
  // The new stock starts with all counts at 0, while those in `today` go on. That is why the
  // filter above asks `today`.
  turn.player.shop.goods = stock(turn, open, GOODS_OFFERED);
}

function stockTravelGoods(turn: Turn) {
  turn.player.shop.travelGoods = stock(turn, turn.tables.list('TravelShop'), TRAVEL_GOODS_OFFERED);
}

/**
 * Draws without putting back: `splice` removes the drawn id, so none comes twice. With fewer rows
 * than places all of them are taken, and no rows give an empty stock.
 */
function stock(turn: Turn, rows: { ID: number }[], places: number) {
  const left = rows.map(({ ID }) => ID);
  const drawn = Array.from({ length: Math.min(places, left.length) }, () =>
    left.splice(turn.between(0, left.length - 1), 1),
  );
  return Object.fromEntries(drawn.flat().map((id) => [id, 0]));
}
