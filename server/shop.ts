/*
 * Answers the requests of the shop: showing it, selling, drawing new stock and handing out daily
 * rewards. MEMBERS ties each shop type to the function that builds its part of the answer;
 * wholeShop joins them all, shopPart builds one. A purchase finds its offer, takes the price and
 * then delivers, except that a recharge without voucher becomes an order. Limits of the day are
 * counts in turn.today, while stock, cards and gifts are kept in player.shop. Changes come before
 * the answer is built, so that it shows the new state.
 */
import { ItemId, ShopType } from '@/game/common/vocabulary';
import { DAY, dayNumber, nextDayStart } from './calendar';
import { createEmployee } from './employees';
import { boughtOf, giftCycle, isCardRunning, OFFERS, offerOf, type Price, tokensBought } from './offers';
import { placeOrder } from './orders';
import { allowance, Cost, costType, isVideo, payAllowance, watchVideo } from './payment';
import type { Employee, Shop } from './protocol';
import { Code, demand, refuse } from './refusal';
import { grant, grantGoods } from './rewards';
import { act, ask, type Routes } from './routes';
import { flag, whole } from './shapes';
import { runningGifts } from './timed-gifts';
import { config } from './tuning';
import type { Turn } from './turn';

const GOODS_OFFERED = 8;
const TRAVEL_GOODS_OFFERED = 6;
/**
 * In seconds. The day begins with one free refresh, and each full period since then earns another,
 * up to the configured limit.
 */
const FREE_REFRESH_PERIOD = 2 * 3600;
const DAILY_GEMS = 10;
const LOGIN_GIFT_DAYS = 3;

/**
 * Besides naming the tables, the keys tell which shops remember the level at which the player last
 * opened them.
 */
const TOKEN_TABLES = {
  [ShopType.LOVECOIN]: 'ShopItemLoveCoin',
  [ShopType.COLLECTIBLE]: 'ShopItemTokenCoin',
  [ShopType.CLOVER]: 'ShopClover',
} as const;
type TokenShop = keyof typeof TOKEN_TABLES;

/** The member of the `shop` object that belongs to each shop. */
const MEMBERS: Partial<Record<ShopType, (turn: Turn) => Shop>> = {
  [ShopType.GEM]: (turn) => ({ purchase: gemPacks(turn) }),
  [ShopType.GIFT]: (turn) => ({ gift: gifts(turn) }),
  [ShopType.GOODS]: (turn) => ({ item: goods(turn) }),
  [ShopType.LUCKY_WHEEL]: (turn) => ({ gacha: wheel(turn) }),
  [ShopType.VIP]: (turn) => ({ vip: cards(turn) }),
  [ShopType.WARDROBE]: ({ player }) => ({ wardrobe: { boughtList: player.shop.wardrobe } }),
  [ShopType.QUICK]: (turn) => ({ quick: quickOffers(turn) }),
  [ShopType.LOGIN_GIFT]: (turn) => ({ loginGift: loginGifts(turn) }),
  [ShopType.TRAVEL_GOODS]: (turn) => ({ travelItem: travelGoods(turn) }),
  [ShopType.LIMIT_TIME_GIFT]: (turn) => ({
    limitTimeGift: { itemMap: Object.fromEntries(runningGifts(turn).map((gift) => [gift.id, gift])) },
  }),
  [ShopType.PET_GOODS]: (turn) => ({ shopPets: { commodityIdAndBoughtMap: petGoods(turn) } }),
  [ShopType.LOVECOIN]: (turn) => ({ shopLoveCoin: tokens(turn, ShopType.LOVECOIN) }),
  [ShopType.COLLECTIBLE]: (turn) => ({ shopTokenCoin: tokens(turn, ShopType.COLLECTIBLE) }),
  [ShopType.CLOVER]: (turn) => ({ shopClover: tokens(turn, ShopType.CLOVER) }),
};

export const shopRoutes: Routes = {
  '/shop/sync': ask({ shopType: whole, isOpenPage: flag }, (turn, { shopType, isOpenPage }) => {
    const shop = shopType === ShopType.NONE ? wholeShop(turn) : shopPart(turn, shopType);
    // Must follow the building of the answer: noting the level first would empty the list of newly
    // unlocked items that this very visit should show.
    if (isOpenPage && shopType in TOKEN_TABLES) turn.player.shop.seenLevel[shopType] = turn.player.level;
    return { shop };
  }),

  '/shop/buy': act(
    { type: whole, id: whole, costType, rechargeId: whole },
    (turn, { type, id, costType, rechargeId }) => {
      const offer = offerOf(turn, type, id);
      // Nothing is delivered on this path, only an order is placed. The recharge id has to be the
      // one of the offer, so that goods and price belong together. The same offer paid by voucher
      // goes on below.
      if ('recharge' in offer.price && costType === Cost.FREE) {
        demand(rechargeId === offer.price.recharge);
        return placeOrder(turn, { type, goods: id, rechargeId });
      }
      // Payment comes first, so a refused price ends the request before anything is delivered.
      payPrice(turn, offer.price, costType);
      offer.deliver();
      return { shop: shopPart(turn, type) };
    },
  ),

  '/shop/refreshItem': act({ costType }, (turn, { costType }) => {
    // Free, video and paid refreshes have a counter each, so using up one kind leaves the others
    // open.
    const { remainFreeRefreshCountToday, adRefreshCountToday, itemRefreshCountToday } = goods(turn);
    const steps = turn.tables.list('ShopItemRePric');
    if (costType === Cost.FREE) {
      demand(remainFreeRefreshCountToday > 0, Code.DAY_LIMIT);
      turn.today.add(1, 'goodsFree');
    } else if (isVideo(costType)) {
      // The number of rows of this type is the limit: three such rows allow three videos a day.
      demand(adRefreshCountToday < steps.filter(({ RewardsType }) => RewardsType === 1).length, Code.DAY_LIMIT);
      watchVideo(turn, costType);
      turn.today.add(1, 'goodsVideo');
    } else {
      // The count of paid refreshes so far picks the price: after 2 of them, index 2 gives the
      // third row. Past the last row the request is refused, so the order of the rows matters.
      const paid =
        steps.filter(({ RewardsType }) => RewardsType === 2)[itemRefreshCountToday] ?? refuse(Code.DAY_LIMIT);
      turn.take(paid.Rewards[0]!, paid.Rewards[1]!);
      turn.today.add(1, 'goodsPaid');
    }
    stockGoods(turn);
    return { shopItem: goods(turn) };
  }),

  '/shop/refreshTravelItem': act({ costType }, (turn, { costType }) => {
    // The price depends on the refreshes before this one, so the count goes up only after paying.
    // The wheel below does the same.
    payAllowance(turn, allowance(turn, 'ShopRefreshTravelGem'), turn.today.of('travelRefresh'), costType);
    turn.today.add(1, 'travelRefresh');
    stockTravelGoods(turn);
    return { shopItem: travelGoods(turn) };
  }),

  '/shop/gacha': act({ costType }, (turn, { costType }) => {
    payAllowance(turn, allowance(turn, 'TurntableMaxTimes'), turn.today.of('wheel'), costType);
    turn.today.add(1, 'wheel');
    const segment = turn.pick(turn.tables.list('ShopGacha')) ?? refuse();
    // Only the first reward of the segment is granted, even if the row lists more.
    grantGoods(turn, 0, segment.Rewards.slice(0, 1));
    return { cfgId: segment.ID, shopGacha: wheel(turn) };
  }),

  '/shop/getVipDayReward': act({ id: whole }, (turn, { id }) => {
    const { DayRewards, DayRewardsType } = turn.row('ShopVip', id);
    const card = turn.player.shop.cards[id];
    demand(card && isCardRunning(turn, id), Code.NOT_OPEN);
    demand(card.nextDayRewardTime <= turn.now, Code.CLAIMED);
    // The wait ends with the day and not 24 hours later: who collects an hour before the day turns
    // can collect again an hour later.
    card.nextDayRewardTime = nextDayStart(turn.now);
    grantGoods(turn, DayRewardsType, DayRewards);
    return { rewards: turn.rewards, shopVip: cards(turn) };
  }),

  '/shop/getVipDailyFreeDiamondReward': act({}, (turn) => {
    // The count answered already includes this claim: the first of the day gets 1 and passes, a
    // second gets 2 and is refused.
    demand(turn.today.add(1, 'dailyGems') === 1, Code.CLAIMED);
    turn.give(ItemId.GEM, DAILY_GEMS);
    return {};
  }),

  '/shop/getVipCombinationDayReward': act({}, (turn) => {
    const { ParamNumArr, ParamNumArrs } = config(turn, 'MonthCardMixReward');
    // Every group needs at least one running card. The length is checked, too, because every() is
    // true for an empty list and would give the reward away without any card.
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
    // Finds the earliest day that is open and not collected, so each request hands out one day.
    // With the states 2, 1, 1 the index is 1, and Day2 is granted.
    const index = loginGiftDays(turn, id).indexOf(1);
    demand(index >= 0, Code.NOTHING);
    const row = turn.row('LoginGift', id);
    gift.days[index] = 2;
    grant(turn, [row.LoginGifts, row.Day2, row.Day3][index]!);
    return { id, shopLogin3: loginGift(turn, id) };
  }),

  '/shop/openLimitTimeGift': act({ giftId: whole }, (turn, { giftId }) => {
    const gift = turn.player.shop.timedGifts.find(({ id }) => id === giftId) ?? refuse();
    gift.lastOpenGiftTime = turn.now;
    return { lastOpenGiftTime: turn.now };
  }),
};

/**
 * Each builder answers an object with a member name of its own, so joining them overwrites
 * nothing.
 */
export function wholeShop(turn: Turn): Shop {
  return Object.assign({}, ...Object.values(MEMBERS).map((member) => member(turn)));
}

/**
 * The pet shop is shown through its goods. A type without a builder gets an empty object, not a
 * refusal.
 */
export function shopPart(turn: Turn, shopType: ShopType): Shop {
  const type = shopType === ShopType.PET ? ShopType.PET_GOODS : shopType;
  return MEMBERS[type]?.(turn) ?? {};
}

/** New goods for the day, for a shop that has none. */
export function restock(turn: Turn): void {
  stockGoods(turn);
  stockTravelGoods(turn);
}

/**
 * The way of paying has to fit the kind of price: a voucher for a recharge, Cost.FREE for a price
 * in items, which are still taken, and a video for the rest. A recharge with Cost.FREE does not
 * get here from the buy route, as it has become an order.
 */
function payPrice(turn: Turn, price: Price, cost: number) {
  if ('recharge' in price) {
    demand(cost === Cost.VOUCHER);
    turn.take(ItemId.CASH_VOUCHER, turn.row('Recharge', price.recharge).DouyinPriceCn);
  } else if ('item' in price) {
    demand(cost === Cost.FREE);
    turn.take(price.item, price.nums);
  } else {
    watchVideo(turn, cost, price.video);
  }
}

/**
 * The level counts at the moment of drawing: goods unlocked later can appear only after the next
 * restock.
 */
function stockGoods(turn: Turn) {
  const open = turn.tables.list('ShopItem').filter(({ UnlockLv }) => UnlockLv <= turn.player.level);
  turn.player.shop.goods = stock(turn, open, GOODS_OFFERED);
}

function stockTravelGoods(turn: Turn) {
  turn.player.shop.travelGoods = stock(turn, turn.tables.list('TravelShop'), TRAVEL_GOODS_OFFERED);
}

/**
 * Draws without repeats, since splice removes each drawn id from those left. With 20 rows and 8
 * places the first draw has 20 ids to choose from, the eighth 13. With fewer rows than places, all
 * are offered. The result maps each id to 0 bought.
 */
function stock(turn: Turn, rows: { ID: number }[], places: number) {
  const left = rows.map(({ ID }) => ID);
  const drawn = Array.from({ length: Math.min(places, left.length) }, () =>
    left.splice(turn.between(0, left.length - 1), 1),
  );
  return Object.fromEntries(drawn.flat().map((id) => [id, 0]));
}

function goods(turn: Turn) {
  const { today, now, player } = turn;
  const limit = config(turn, 'ShopFreeNumLimit').ParamNum;
  // The start of the next day minus one day is the start of today.
  const sinceMorning = now - (nextDayStart(now) - DAY);
  // Five hours into the day this is 1 + floor(18000 / 7200) = 3, if the limit allows it, and the
  // next one is 3600 seconds away. At the limit the time left is given as 0.
  const earned = Math.min(limit, 1 + Math.floor(sinceMorning / FREE_REFRESH_PERIOD));
  // The two numbers differ after a restock: buyNum starts again at 0 with the new stock,
  // boughtNumToday goes on counting.
  const items = Object.entries(player.shop.goods).map(([id, buyNum]) => {
    const goodsId = Number(id);
    return [id, { id: goodsId, buyNum, boughtNumToday: today.of('goods', goodsId) }];
  });
  return {
    remainTimeOfObtainFree: earned < limit ? FREE_REFRESH_PERIOD - (sinceMorning % FREE_REFRESH_PERIOD) : 0,
    remainFreeRefreshCountToday: Math.max(0, earned - today.of('goodsFree')),
    adRefreshCountToday: today.of('goodsVideo'),
    itemRefreshCountToday: today.of('goodsPaid'),
    obtainedFreeRefreshCountToday: earned,
    items: Object.fromEntries(items),
  };
}

function gemPacks(turn: Turn) {
  const bought = turn.tables.list('ShopPurchase').map(({ ID }) => [ID, OFFERS[ShopType.GEM]!(turn, ID).bought]);
  return { nextRefreshTime: nextDayStart(turn.now), buyNum: Object.fromEntries(bought) };
}

/**
 * The bought number is the one of the gift's own cycle, while the refresh time is the start of the
 * next day for all of them.
 */
function gifts(turn: Turn) {
  const items = turn.tables.list('ShopGift').map((row) => {
    const buyNum = boughtOf(turn, ShopType.GIFT, row.ID, giftCycle(turn, row));
    return [row.ID, { id: row.ID, buyNum, refreshTime: nextDayStart(turn.now) }];
  });
  return { items: Object.fromEntries(items) };
}

function wheel(turn: Turn) {
  return { num: turn.today.of('wheel'), refreshTime: nextDayStart(turn.now) };
}

function cards(turn: Turn) {
  const { player, tables, today } = turn;
  // Cards that have run out are only left out of the answer; their records stay with the player.
  const owned = Object.entries(player.shop.cards).filter(([id]) => isCardRunning(turn, Number(id)));
  const onSale = tables.list('ShopVip').filter(({ IsSold, UnlockLevel }) => IsSold && UnlockLevel <= player.level);
  return {
    isDrawnFreeDiamond: today.of('dailyGems') > 0,
    isDrawnMonthCardCombinationDayReward: today.of('combination') > 0,
    vipIdListOfSell: onSale.map(({ ID }) => ID),
    vipIdAndIncRewardMap: {},
    items: Object.fromEntries(owned.map(([id, card]) => [id, { id: Number(id), ...card }])),
  };
}

function quickOffers(turn: Turn) {
  const items = turn.tables.list('ShopQuick').map(({ ID }) => {
    const { bought } = OFFERS[ShopType.QUICK]!(turn, ID);
    return [ID, { id: ID, buyNum: bought }];
  });
  return { items: Object.fromEntries(items), nextRefreshAdNumTime: nextDayStart(turn.now) };
}

function loginGifts(turn: Turn) {
  const rows = turn.tables.list('LoginGift');
  // Gathers the staff among the rewards of all three days, whether or not the gift has been
  // bought, so that they can be shown beforehand.
  const staff = rows.flatMap((row) => [...row.LoginGifts, ...row.Day2, ...row.Day3]).filter(([kind]) => kind === 7);
  return {
    giftMap: Object.fromEntries(rows.map(({ Id }) => [Id, loginGift(turn, Id)])),
    staffRewardInfos: staff.map(([, id, quality]): Employee => createEmployee(turn, id, quality, 0)),
  };
}

/**
 * The client counts days from 1, the stored list from 0: the states 2, 1, 0 become 1: 2, 2: 1, 3:
 * 0. A gift not bought has FirstBuyTime 0.
 */
function loginGift(turn: Turn, id: number) {
  const days = loginGiftDays(turn, id);
  return {
    days: Object.fromEntries(days.map((state, index) => [index + 1, state])),
    FirstBuyTime: turn.player.shop.loginGifts[id]?.FirstBuyTime ?? 0,
  };
}

/** Day n opens n − 1 days after the purchase. */
function loginGiftDays({ player, now }: Turn, id: number): (0 | 1 | 2)[] {
  // State 0 is closed, 1 open and 2 collected. Open is worked out anew from the time on each call;
  // collecting stores the 2. Without a purchase all days are 0, so there is nothing to collect.
  const gift = player.shop.loginGifts[id];
  if (!gift) return Array(LOGIN_GIFT_DAYS).fill(0);
  // Day numbers are compared, not hours. One day after the purchase this is 1, which opens the
  // indexes 0 and 1.
  const passed = dayNumber(now, 0) - dayNumber(gift.FirstBuyTime, 0);
  return gift.days.map((state, index) => (state === 2 ? 2 : index <= passed ? 1 : 0));
}

function travelGoods(turn: Turn) {
  const items = Object.entries(turn.player.shop.travelGoods).map(([id, buyNum]) => [id, { id: Number(id), buyNum }]);
  return {
    refreshItemNum: turn.today.of('travelRefresh'),
    nextRefreshItemTime: nextDayStart(turn.now),
    items: Object.fromEntries(items),
  };
}

function petGoods(turn: Turn) {
  return Object.fromEntries(
    turn.tables.list('PetShop').map(({ ID }) => [ID, OFFERS[ShopType.PET_GOODS]!(turn, ID).bought]),
  );
}

function tokens(turn: Turn, shop: TokenShop) {
  const { player } = turn;
  const rows = turn.tables.list(TOKEN_TABLES[shop]);
  // A player who has never opened this shop is taken to have seen everything up to the present
  // level, so nothing is marked as new. Seen at level 10 and now at 12, items unlocked at 11 and
  // 12 are listed.
  const seen = player.shop.seenLevel[shop] ?? player.level;
  return {
    items: Object.fromEntries(rows.map((row) => [row.ID, { buyNum: tokensBought(turn, shop, row) }])),
    NewUnlockItemIdList: rows.filter(({ UnlockLv }) => UnlockLv > seen && UnlockLv <= player.level).map(({ ID }) => ID),
  };
}
