/*
 * Turns a shop and a row id into an `Offer`: its price, whether this player may have it now, how
 * much was bought of the most allowed, and the closure that hands it over. Each finder in `OFFERS`
 * reads its table row and mostly builds on `sale`, which counts in `turn.ever`, or on `pageOffer`,
 * which counts on the player's page of goods. `offerOf` checks openness and limit; `deliver` by
 * itself does not, so goods that can be had once pay back a second payment where they are handed
 * over.
 */
import type { Tables } from '@/game/common/rows';
import {
  ActivityId,
  type AdConfigId,
  ItemId,
  RewardsTypeItem,
  ShopBuyType,
  ShopGiftCycleType,
  ShopType,
} from '@/game/common/vocabulary';
import { dayNumber } from '../calendar';
import { Code, demand, refuse } from '../refusal';
import type { Turn } from '../turn';
import { FOR_EVER, isCardRunning, isReplaced, successorOf } from './cards';
import { SAKURA_PASS } from './event-address';
import { eventTally, grantInEvent, runningEvent } from './event-state';
import { isPassOpen, passSoldBy } from './gem-pass';
import { handOver, refund } from './paid-goods';
import { areOfUse, grant, grantGoods, isOwned } from './rewards';
import { contentsOf, runningGifts } from './time-limit-gift';

/** What something costs: real money by its `Recharge` row, some of an item, or a watched video. */
export type Price = { recharge: number } | { item: ItemId; nums: number } | { video?: AdConfigId };

/** One thing on sale, for this player, now. */
export interface Offer {
  price: Price;
  /**
   * Checked by `offerOf`, not by `sale`'s `deliver`: an order that was paid while the offer was
   * open can still be handed over after it has closed.
   */
  isOpen: boolean;
  bought: number;
  /**
   * Infinity where nothing limits it. With a most of 3, a player who has bought 2 may buy, one who
   * has bought 3 is refused.
   */
  most: number;
  /** Goods of the same shop that hold these, too. */
  within?: number;
  /** Hands over the goods and counts the purchase. `recharge`: the price that was paid, if it is not the one of now. */
  deliver(recharge?: number): void;
}

const CURRENCY: Partial<Record<ShopBuyType, ItemId>> = {
  [ShopBuyType.Gem]: ItemId.GEM,
  [ShopBuyType.Coin]: ItemId.COIN,
  [ShopBuyType.LOVE_COIN]: ItemId.LOVE_COIN,
  [ShopBuyType.Clover]: ItemId.GARDEN_CURRENCY,
  [ShopBuyType.Voucher]: ItemId.CASH_VOUCHER,
  [ShopBuyType.ACTIVITY_COIN]: ItemId.ACTIVITY_COIN,
  [ShopBuyType.COLLECTIBLE_COIN]: ItemId.COLLECTIBLE_COIN,
};

/** How often a thing can be bought again: counts are kept under the number of the running period. */
const PERIODS: Record<number, (turn: Turn) => number> = {
  [ShopGiftCycleType.Day]: ({ now }) => dayNumber(now),
  // The shift by 3 decides on which day a week begins: days 4 to 10 give week 1, and day 11 gives
  // (11 + 3) / 7 = 2.
  [ShopGiftCycleType.Week]: ({ now }) => Math.floor((dayNumber(now) + 3) / 7),
  // `now` is in seconds, `Date` wants milliseconds. Twelve months a year keep the number rising
  // over New Year: December 2024 is 24299, January 2025 is 24300. The month turns in the server's
  // local time zone.
  [ShopGiftCycleType.Month]: ({ now }) => new Date(now * 1000).getFullYear() * 12 + new Date(now * 1000).getMonth(),
};

/** `BuyLimitType` of the token shops. */
const LIMIT_CYCLES: Record<number, ShopGiftCycleType> = { 2: ShopGiftCycleType.Day, 3: ShopGiftCycleType.Week };

export function boughtOf(turn: Turn, shop: ShopType, id: number, cycle = ShopGiftCycleType.None): number {
  return turn.ever.of(...counter(turn, shop, id, cycle));
}

/**
 * Reading and counting share this key, so they have to build it alike. A new period means a new
 * key, which is why nothing resets old counts: good 7 bought on day 20000 is counted under
 * 'bought', the shop, 7, 20000, and day 20001 starts from zero.
 */
function counter(turn: Turn, shop: ShopType, id: number, cycle: ShopGiftCycleType) {
  const period = PERIODS[cycle];
  return ['bought', shop, id, ...(period ? [period(turn)] : [])];
}

/** Gives goods that were paid for with that `Recharge` row, or with something else. */
type Give = (recharge: number) => void;

function sale(turn: Turn, shop: ShopType, id: number, most: number, price: Price, give: Give, cycle = 0): Offer {
  return {
    price,
    isOpen: true,
    bought: boughtOf(turn, shop, id, cycle),
    most,
    // An order passes the `Recharge` row it was placed with, since the price may have changed
    // before delivery, as that of a card upgrade does. What was paid for with an item or a video
    // comes as 0.
    deliver: (recharge = 'recharge' in price ? price.recharge : 0) => {
      turn.ever.add(1, ...counter(turn, shop, id, cycle));
      give(recharge);
    },
  };
}

/** One of the goods that a page offers until it is refreshed. */
function pageOffer(page: Record<number, number>, id: number, most: number, price: Price, give: () => void): Offer {
  const deliver = () => {
    page[id] = (page[id] ?? 0) + 1;
    give();
  };
  // Being on the page is a matter of the key, not of the count: goods that are there with a count
  // of 0 are open.
  return { price, isOpen: id in page, bought: page[id] ?? 0, most, deliver };
}

/**
 * For real money the number is the id of a `Recharge` row, not an amount. An ad gives the video
 * price without a named video, and free goods cost 0 whatever the row says.
 */
function priceOf(buyType: ShopBuyType, price: number): Price {
  if (buyType === ShopBuyType.PAYMENT) return { recharge: price };
  if (buyType === ShopBuyType.Ad) return {};
  return { item: CURRENCY[buyType] ?? ItemId.COIN, nums: buyType === ShopBuyType.Free ? 0 : price };
}

type Find = (turn: Turn, id: number) => Offer;

/** The thing with that id in each shop. */
export const OFFERS: Partial<Record<ShopType, Find>> = {
  [ShopType.GEM]: (turn, id) => {
    const row = turn.row('ShopPurchase', id);
    // Read while the offer is built, before `deliver` counts the purchase, so the first one still
    // finds 0 and brings the extra.
    const isFirst = boughtOf(turn, ShopType.GEM, id) === 0;
    const extra = isFirst && row.recharge ? (row.Extra[0]?.[1] ?? 0) : 0;
    const give = () => grantGoods(turn, RewardsTypeItem.ITEM, [...row.Rewards, [ItemId.GEM, extra]]);
    if (row.recharge) return sale(turn, ShopType.GEM, id, Number.POSITIVE_INFINITY, { recharge: row.recharge }, give);
    // Rows without a `Recharge` are a gift of the day: they cost 0 gems and can be taken once in
    // each daily period.
    return sale(turn, ShopType.GEM, id, 1, { item: ItemId.GEM, nums: 0 }, give, ShopGiftCycleType.Day);
  },

  [ShopType.GIFT]: (turn, id) => {
    const row = turn.row('ShopGift', id);
    const give: Give = (recharge) => handOver(turn, recharge, row.Rewards);
    const offer = sale(turn, ShopType.GIFT, id, row.NumMax, { recharge: row.recharge }, give, giftCycle(turn, row));
    return { ...offer, isOpen: areOfUse(turn, row.Rewards) };
  },

  [ShopType.GOODS]: (turn, id) => {
    const row = turn.row('ShopItem', id);
    // Two limits hold at once: `NumMax` for the page, `DayNumMax` for the day over all pages. With
    // 1 and 3, the goods close after three purchases in a day, even on a fresh page where they
    // were bought 0 times. A `DayNumMax` of 0 or less sets no daily limit.
    const isLeftToday = row.DayNumMax <= 0 || turn.today.of('goods', id) < row.DayNumMax;
    const offer = pageOffer(turn.player.shop.goods, id, row.NumMax, priceOf(row.BuyType, row.Price), () => {
      turn.today.add(1, 'goods', id);
      grantGoods(turn, row.RewardsType, row.Rewards.slice(0, 1));
    });
    return { ...offer, isOpen: offer.isOpen && isLeftToday };
  },

  [ShopType.VIP]: (turn, id) => {
    const row = turn.row('ShopVip', id);
    const isUpgrade = row.PrefaceID > 0 && isCardRunning(turn, row.PrefaceID);
    // While the card named by `PrefaceID` runs, this one is sold at the upgrade price. Once that
    // card has run out, the full price applies again.
    const recharge = isUpgrade ? row.UpgradeRechargeID : row.Recharge;
    const most = row.BuyLimit > 0 ? row.BuyLimit : Number.POSITIVE_INFINITY;
    const offer = sale(turn, ShopType.VIP, id, most, { recharge }, (paid) => giveCard(turn, row, paid));
    const isOpen = turn.player.level >= row.UnlockLevel && areOfUse(turn, row.Rewards) && !isReplaced(turn, id);
    return { ...offer, isOpen, within: successorOf(turn, id) };
  },

  [ShopType.WARDROBE]: (turn, id) => {
    const row = turn.row('ShopWardrobe', id);
    const give: Give = (recharge) => {
      if (handOver(turn, recharge, row.Rewards)) turn.player.shop.wardrobe.push(id);
    };
    const offer = sale(turn, ShopType.WARDROBE, id, 1, { recharge: row.Recharge }, give);
    // Furniture is a matter of taste: the pack adds what it promises whatever stands in the yard.
    const isFurniture = row.RewardsType === RewardsTypeItem.FURNITURE;
    // Furniture closes as soon as one piece of the pack is owned; other kinds go by `areOfUse`.
    const isUseful = isFurniture ? !row.Rewards.some((prize) => isOwned(turn, prize)) : areOfUse(turn, row.Rewards);
    // Packs without a kind are there for whoever paid for them once.
    return { ...offer, isOpen: row.RewardsType > 0 && turn.player.level >= row.UnlockLv && isUseful };
  },

  [ShopType.QUICK]: (turn, id) => {
    const row = turn.row('ShopQuick', id);
    const isFirst = boughtOf(turn, ShopType.QUICK, id) === 0;
    const extra = isFirst && row.Recharge ? (row.Extra[0]?.[1] ?? 0) : 0;
    // The first-purchase extra is more of the same item as the first reward.
    const [item = 0] = row.Rewards[0] ?? [];
    const give = () => grantGoods(turn, row.RewardsType, extra ? [...row.Rewards, [item, extra]] : row.Rewards);
    if (row.Recharge) return sale(turn, ShopType.QUICK, id, Number.POSITIVE_INFINITY, { recharge: row.Recharge }, give);
    // Without real money the price is gems, and without gems a video, for which the row's own id
    // serves as the ad's. Both kinds are limited by the day, unlike the rows above that cost
    // money.
    const price: Price = row.Price ? { item: ItemId.GEM, nums: row.Price } : { video: id };
    return sale(turn, ShopType.QUICK, id, row.NumMax, price, give, ShopGiftCycleType.Day);
  },

  [ShopType.LOGIN_GIFT]: (turn, id) => {
    const row = turn.row('LoginGift', id);
    const { loginGifts } = turn.player.shop;
    const give: Give = (recharge) => {
      // A second payment is returned: writing the record anew would wipe the days already noted in
      // it.
      if (loginGifts[id]) refund(turn, recharge);
      else loginGifts[id] = { days: [0, 0, 0], FirstBuyTime: turn.now };
    };
    return sale(turn, ShopType.LOGIN_GIFT, id, 1, { recharge: row.Recharge }, give);
  },

  [ShopType.TRAVEL_GOODS]: (turn, id) => {
    const row = turn.row('TravelShop', id);
    return pageOffer(turn.player.shop.travelGoods, id, row.NumMax, priceOf(row.BuyType, row.Price), () =>
      grantGoods(turn, row.RewardsType, row.Rewards.slice(0, 1)),
    );
  },

  [ShopType.LIMIT_TIME_GIFT]: (turn, id) => {
    const row = turn.row('TimeLimitedGift', id);
    const gift = turn.player.shop.timedGifts.find((entry) => entry.id === id);
    const give: Give = (recharge) => {
      // An order may be delivered when the gift is no longer in the list. Then there is nothing to
      // count here, but the contents are still handed over.
      if (gift) gift.buyNum++;
      handOver(turn, recharge, contentsOf(turn, id));
    };
    const offer = sale(turn, ShopType.LIMIT_TIME_GIFT, id, 1, { recharge: row.Recharge }, give);
    return { ...offer, isOpen: runningGifts(turn).some((entry) => entry.id === id) };
  },

  [ShopType.NEW_ACTIVITY]: (turn, id) => {
    const row = turn.row('NewEventPay', id);
    const event = eventSelling(turn, id);
    const paid = eventTally(turn, event);
    const isOpen = event === runningEvent(turn);
    const set = setWith(turn, id);
    // A pass is held if it was bought itself or through the set that contains it. Goods on no pass
    // board have no set and are limited by `NumMax` alone.
    const isHeld = set !== undefined && [id, set].some((pass) => paid.of('paid', pass) > 0);
    const deliver = (recharge = row.Recharge) => {
      // The payment may arrive after the event has ended or the pass was got otherwise, so the
      // money goes back instead of the goods out.
      if (isHeld || !isOpen) return refund(turn, recharge);
      paid.add(1, 'paid', id);
      grantInEvent(turn, event, row.Rewards);
      if (paidGoods(turn, id).length) turn.note('seasonGoods');
      // Whoever buys the set gets back what the single passes in it had cost. For anything but a
      // set the list is empty.
      for (const pass of passesIn(turn, id)) {
        if (paid.of('paid', pass)) refund(turn, turn.row('NewEventPay', pass).Recharge);
      }
    };
    const most = row.NumMax || Number.POSITIVE_INFINITY;
    // A held pass counts as sold out. This works without a limit too, as Infinity is not less than
    // Infinity.
    const bought = isHeld ? most : paid.of('paid', id);
    return { price: { recharge: row.Recharge }, isOpen, bought, most, within: set, deliver };
  },

  [ShopType.PET_GOODS]: petOffer,
  [ShopType.PET]: petOffer,

  [ShopType.SUNDRIES]: (turn, id) => {
    const pass = passSoldBy(turn, id);
    const { gemPasses } = turn.player.shop;
    const give: Give = (recharge) => {
      if (gemPasses.includes(pass)) refund(turn, recharge);
      else gemPasses.push(pass);
    };
    const offer = sale(turn, ShopType.SUNDRIES, id, 1, { recharge: turn.row('GiftPay', id).Recharge }, give);
    return { ...offer, isOpen: isPassOpen(turn, pass) };
  },

  [ShopType.LOVECOIN]: tokenOffer(ShopType.LOVECOIN, 'ShopItemLoveCoin'),
  [ShopType.COLLECTIBLE]: tokenOffer(ShopType.COLLECTIBLE, 'ShopItemTokenCoin'),
  [ShopType.CLOVER]: tokenOffer(ShopType.CLOVER, 'ShopClover'),
};

/**
 * The way to an offer that may be bought now: an unknown shop is refused, then a closed offer,
 * then one whose limit is reached.
 */
export function offerOf(turn: Turn, shop: ShopType, id: number): Offer {
  const find = OFFERS[shop] ?? refuse();
  const offer = find(turn, id);
  demand(offer.isOpen, Code.NOT_OPEN);
  demand(offer.bought < offer.most, Code.DAY_LIMIT);
  return offer;
}

export function giftCycle({ tables }: Turn, { GroupID }: Tables['ShopGift']): ShopGiftCycleType {
  return tables.get('ShopGiftGroup', GroupID)?.CycleType ?? ShopGiftCycleType.None;
}

/** How often a token-shop row was bought in its running period. */
export function tokensBought(
  turn: Turn,
  shop: ShopType,
  { ID, BuyLimitType }: { ID: number; BuyLimitType: number },
): number {
  return boughtOf(turn, shop, ID, LIMIT_CYCLES[BuyLimitType] ?? ShopGiftCycleType.None);
}

/**
 * Only the first reward of a row is judged and given. A `BuyLimitType` other than 2 or 3 makes
 * `BuyLimitTime` a limit for good, not for a period.
 */
function tokenOffer(shop: ShopType, table: 'ShopItemLoveCoin' | 'ShopItemTokenCoin' | 'ShopClover'): Find {
  return (turn, id) => {
    const row = turn.row(table, id);
    const give = () => grant(turn, row.Rewards.slice(0, 1));
    const cycle = LIMIT_CYCLES[row.BuyLimitType] ?? ShopGiftCycleType.None;
    const offer = sale(turn, shop, id, row.BuyLimitTime, priceOf(row.BuyType, row.Price), give, cycle);
    return { ...offer, isOpen: turn.player.level >= row.UnlockLv && areOfUse(turn, row.Rewards.slice(0, 1)) };
  };
}

function petOffer(turn: Turn, id: number): Offer {
  const row = turn.row('PetShop', id);
  const [[kind, pet] = []] = row.Rewards;
  // A pet brings its bonus gifts along; other goods come alone.
  const bonus = kind === RewardsTypeItem.PET ? turn.row('Pet', pet!).BonusGift : [];
  const give: Give = (recharge) => handOver(turn, recharge, [...row.Rewards.slice(0, 1), ...bonus]);
  const price = priceOf(row.BuyType, row.Price);
  if (row.OnlyItem > 0) {
    // Both pet shops count under `PET_GOODS`, so a purchase in one uses up the limit in the other.
    const offer = sale(turn, ShopType.PET_GOODS, id, 1, price, give);
    // A unique thing that was got in some other way shows as bought, 1 of 1, though the counter
    // may say 0.
    if (isOwned(turn, row.Rewards[0]!)) return { ...offer, bought: 1 };
    return { ...offer, isOpen: areOfUse(turn, row.Rewards) };
  }
  return sale(turn, ShopType.PET_GOODS, id, row.NumMax, price, give, ShopGiftCycleType.Day);
}

function giveCard(turn: Turn, { ID, LastTime, PrefaceID, Rewards }: Tables['ShopVip'], recharge: number) {
  const { cards } = turn.player.shop;
  // Has to come before any change: a card that runs for ever or has been replaced gains nothing
  // from more time, so the payment is returned.
  if (cards[ID]?.expireTime === FOR_EVER || isReplaced(turn, ID)) return refund(turn, recharge);
  // Time left on a card is kept. At 900, a card of 500 seconds that ends at 1000 is prolonged to
  // 1500; one that ended at 700 now runs until 1400.
  const from = Math.max(turn.now, cards[ID]?.expireTime ?? 0);
  const { dueSince = 0 } = cards[ID] ?? {};
  const today = turn.player.day;
  // An upgrade ends the lower card at once, so the two do not run side by side.
  if (isCardRunning(turn, PrefaceID)) cards[PrefaceID]!.expireTime = turn.now;
  // The new record is worked out before it is stored, so `isCardRunning` still judges the old
  // card: a running one keeps its `dueSince`, a lapsed or new one starts no earlier than today.
  cards[ID] = {
    expireTime: LastTime < 0 ? FOR_EVER : from + LastTime,
    dueSince: isCardRunning(turn, ID) ? dueSince : Math.max(dueSince, today),
  };
  handOver(turn, recharge, Rewards, 1);
}

/** The pass of all rows that holds this one, or is it. */
const setWith = ({ tables }: Turn, id: number) =>
  tables.list('NewEventPassBoard').find(({ RechargeId, SetRechargeId }) => [...RechargeId, SetRechargeId].includes(id))
    ?.SetRechargeId;

/** What a pass of all rows holds, of which the player may have bought some before. */
const passesIn = ({ tables }: Turn, id: number) =>
  tables.list('NewEventPassBoard').find(({ SetRechargeId }) => SetRechargeId === id)?.RechargeId ?? [];

/** Which event sells a `NewEventPay` row: passes by their board, the rest by the goods that name it. Some events sell the same. */
function eventSelling(turn: Turn, id: number): ActivityId {
  const { tables } = turn;
  const isSakura = ({ EventInstanceID, RechargeId, SetRechargeId }: Tables['NewEventPassBoard']) =>
    EventInstanceID === SAKURA_PASS && [...RechargeId, SetRechargeId].includes(id);
  if (tables.list('NewEventPassBoard').some(isSakura)) return ActivityId.Sakura;
  // The id of the goods holds the event in front of its last two digits: 1203 belongs to event 12.
  const events = paidGoods(turn, id).map(({ ID }): ActivityId => Math.floor(ID / 100));
  const running = runningEvent(turn);
  // Where several events sell the row, the running one wins, else the first found. Summer stands
  // in when no goods name it.
  return events.includes(running) ? running : (events[0] ?? ActivityId.Summer);
}

/** Where it lies in the shops of the events; nowhere, if it is sold elsewhere. */
function paidGoods({ tables }: Turn, id: number) {
  // With `PAYMENT` as the way to buy, `Price` holds the id of a `NewEventPay` row.
  return tables.list('NewEventGoods').filter(({ BuyType, Price }) => BuyType === ShopBuyType.PAYMENT && Price === id);
}
