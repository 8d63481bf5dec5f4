/*
 * Builds the `shop` object that the client receives, one member for each kind of shop, out of the
 * player's state, the counts of the day and the tables. `MEMBERS` maps a shop type to the function
 * that builds its part, and the callers ask for one part, for the whole, or for those that a
 * purchase or a gain may have altered. The parts are worked out anew at each call, so a handler
 * has to change the player and the counts first and build the record afterwards.
 */
import type { Count, Employee, Shop } from '@/game/common/records';
import type { Tables } from '@/game/common/rows';
import { RewardsTypeItem, ShopType } from '@/game/common/vocabulary';
import { DAY, dayNumber, nextDayStart } from '../calendar';
import { isSame } from '../json';
import type { Player } from '../player';
import { Turn } from '../turn';
import { daysDue } from './card-days';
import { isCardRunning } from './cards';
import { createEmployee } from './employees';
import { boughtOf, giftCycle, OFFERS, tokensBought } from './offers';
import { advertisingCoins, areOfUse, isOwned } from './rewards';
import { runningGifts } from './time-limit-gift';
import { config } from './tuning';

/**
 * Two hours in seconds, the unit in which `goods` measures the time since the day began.
 */
const FREE_REFRESH_PERIOD = 2 * 3600;
const LOGIN_GIFT_DAYS = 3;

/**
 * Kept `as const` so that the row types follow from the table names. The sync request also looks a
 * type up here to decide whether to note the seen level.
 */
export const TOKEN_TABLES = {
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
  [ShopType.WARDROBE]: (turn) => ({ wardrobe: { boughtList: soldOutPacks(turn) } }),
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

/**
 * No two members share a name, so merging the parts loses nothing.
 */
export function wholeShop(turn: Turn): Shop {
  return Object.assign({}, ...Object.values(MEMBERS).map((member) => member(turn)));
}

/** What is on offer here depends on what the player has. */
const FOR_THE_PLAYER = [
  ShopType.GIFT,
  ShopType.VIP,
  ShopType.WARDROBE,
  ShopType.LIMIT_TIME_GIFT,
  ShopType.PET_GOODS,
  ShopType.LOVECOIN,
  ShopType.COLLECTIBLE,
  ShopType.CLOVER,
];

/** A shop in which something was bought, and all offers that this may have changed. */
export function shopAfter(turn: Turn, shopType: ShopType): Shop {
  // A `shopType` that is in the list already is built twice, and the second result takes the place
  // of the first under the same name.
  return Object.assign({}, ...[...FOR_THE_PLAYER, shopType].map((type) => shopPart(turn, type)));
}

/** The shops whose offers have changed because of what the player has gained or lost. */
export function offersSince(before: Player, turn: Turn): { shop?: Shop } {
  // A cheap test first: building the offers of both states is only worth it if a count, the level
  // or somebody's clothes changed. An offer that comes to depend on anything else needs it added
  // to `belongings`, or its change ends here.
  if (isSame(belongings(before), belongings(turn.player)) && !turn.skins.length) return {};
  // The same builders run on the former player with the same tables and clock. `before` must
  // therefore be a copy from before the change, otherwise both sides are equal and nothing is
  // reported.
  const former = new Turn(before, turn.tables, turn.now, turn.random);
  const changed = FOR_THE_PLAYER.filter((type) => !isSame(shopPart(former, type), shopPart(turn, type)));
  return changed.length ? { shop: Object.assign({}, ...changed.map((type) => shopPart(turn, type))) } : {};
}

/** How much there is of everything that decides about offers. */
const belongings = ({ level, furniture, employees, dishes, diners, pets, petSkins, garden }: Player) => [
  level,
  ...[furniture, employees, dishes, diners, pets, petSkins, garden.flowers].map(({ length }) => length),
];

/**
 * Both pet types lead to the same member. A type without a member gives an empty object, which
 * callers can merge without asking.
 */
export function shopPart(turn: Turn, shopType: ShopType): Shop {
  const type = shopType === ShopType.PET ? ShopType.PET_GOODS : shopType;
  return MEMBERS[type]?.(turn) ?? {};
}

export function goods(turn: Turn) {
  const { today, now, player } = turn;
  const limit = config(turn, 'ShopFreeNumLimit').ParamNum;
  // The start of the running day is the start of the next one less a day.
  const sinceMorning = now - (nextDayStart(now) - DAY);
  // One free refresh is there when the day begins and another comes every two hours, up to the
  // limit. Five hours in, 18000 / 7200 rounds down to 2, so 3 are earned and the next is 7200 −
  // 3600 = 3600 seconds away. With the limit reached the remaining time is -1.
  const earned = Math.min(limit, 1 + Math.floor(sinceMorning / FREE_REFRESH_PERIOD));
  const items = Object.entries(player.shop.goods).map(([id, buyNum]) => {
    const goodsId = Number(id);
    return [id, { id: goodsId, buyNum, boughtNumToday: today.of('goods', goodsId) }];
  });
  return {
    remainTimeOfObtainFree: earned < limit ? FREE_REFRESH_PERIOD - (sinceMorning % FREE_REFRESH_PERIOD) : -1,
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
 * What the player has bought stays on the shelf; what he cannot use, or has from elsewhere, never gets there. Rows with a `NumMax` of 0
 * are there for whoever paid for them once.
 */
function gifts(turn: Turn) {
  const items = turn.tables.list('ShopGift').flatMap((row) => {
    // The count is that of the gift's own cycle and is cut at `NumMax`: 3 bought of a row that now
    // allows 2 are shown as 2.
    const buyNum = Math.min(boughtOf(turn, ShopType.GIFT, row.ID, giftCycle(turn, row)), row.NumMax);
    // A row that was bought skips the question of use, since its rewards may have become useless
    // through that very purchase.
    if (!row.NumMax || (!buyNum && !areOfUse(turn, row.Rewards))) return [];
    return [[row.ID, { id: row.ID, buyNum, refreshTime: nextDayStart(turn.now) }]];
  });
  return { items: Object.fromEntries(items) };
}

/** Those with something that the player has from elsewhere are over, too. */
function soldOutPacks(turn: Turn): number[] {
  // A single prize that the player owns is enough to end the whole pack.
  const hasSome = ({ Rewards }: Tables['ShopWardrobe']) => Rewards.some((prize) => isOwned(turn, prize));
  const others = turn.tables.list('ShopWardrobe').filter(hasSome);
  // A bought pack usually turns up in both lists, and the set keeps its id once.
  return [...new Set([...turn.player.shop.wardrobe, ...others.map(({ ID }) => ID)])];
}

export function wheel(turn: Turn) {
  return { num: turn.today.of('wheel'), refreshTime: nextDayStart(turn.now) };
}

export function cards(turn: Turn) {
  const { player, tables, today } = turn;
  // Cards that have run out drop out of both maps below. The ids come back from the object's keys
  // as strings, hence `Number`.
  const owned = Object.entries(player.shop.cards).filter(([id]) => isCardRunning(turn, Number(id)));
  const onSale = tables.list('ShopVip').filter(({ ID, IsSold }) => {
    const { isOpen, bought, most } = OFFERS[ShopType.VIP]!(turn, ID);
    return IsSold && isOpen && bought < most;
  });
  return {
    isDrawnFreeDiamond: today.of('dailyGems') > 0,
    isDrawnMonthCardCombinationDayReward: today.of('combination') > 0,
    vipIdListOfSell: onSale.map(({ ID }) => ID),
    vipIdAndIncRewardMap: Object.fromEntries(owned.map(([id]) => [id, { items: missedRewards(turn, Number(id)) }])),
    items: Object.fromEntries(owned.map(([id, card]) => [id, cardRecord(turn, Number(id), card)])),
  };
}

function cardRecord({ now, player }: Turn, id: number, { expireTime, dueSince }: Player['shop']['cards'][number]) {
  // `dueSince` counts in the same days as `player.day`. A claim raises it, and that moves the time
  // of the next reward on.
  return { id, expireTime, nextDayRewardTime: nextDayStart(now, dueSince - player.day) };
}

/** Those of earlier days, which come on top of today's. */
function missedRewards(turn: Turn, id: number): Count[] {
  const { DayRewards, DayRewardsType } = turn.row('ShopVip', id);
  // With 3 days due, 2 were missed, and a reward of 50 appears as 100. With one day or none due
  // the list is empty.
  const missed = Math.max(0, daysDue(turn.player, id) - 1);
  const countOf = (n: number) => (DayRewardsType === RewardsTypeItem.COIN ? advertisingCoins(turn, n) : n);
  return missed ? DayRewards.map(([item, n]) => ({ id: item, nums: missed * countOf(n) })) : [];
}

function quickOffers(turn: Turn) {
  const items = turn.tables.list('ShopQuick').map(({ ID, Recharge }) => {
    const { bought } = OFFERS[ShopType.QUICK]!(turn, ID);
    // Packs for money have no limit, but the game takes their `NumMax` for one: all it needs to know is whether one was bought.
    return [ID, { id: ID, buyNum: Recharge ? Math.min(bought, 1) : bought }];
  });
  return { items: Object.fromEntries(items), nextRefreshAdNumTime: nextDayStart(turn.now) };
}

function loginGifts(turn: Turn) {
  const rows = turn.tables.list('LoginGift');
  // Employees among the prizes of any of the three days are built as records for the answer;
  // nobody joins the staff here.
  const staff = rows
    .flatMap((row) => [...row.LoginGifts, ...row.Day2, ...row.Day3])
    .filter(([kind]) => kind === RewardsTypeItem.STAFF);
  return {
    giftMap: Object.fromEntries(rows.map(({ Id }) => [Id, loginGift(turn, Id)])),
    staffRewardInfos: staff.map(([, id, quality]): Employee => createEmployee(turn, id, quality, 0)),
  };
}

/**
 * The states are stored from index 0, but the client's days are numbered from 1. Without a
 * purchase the time is 0.
 */
export function loginGift(turn: Turn, id: number) {
  const days = loginGiftDays(turn, id);
  return {
    days: Object.fromEntries(days.map((state, index) => [index + 1, state])),
    FirstBuyTime: turn.player.shop.loginGifts[id]?.FirstBuyTime ?? 0,
  };
}

/** Day n opens n − 1 days after the purchase. */
export function loginGiftDays({ player, now }: Turn, id: number): (0 | 1 | 2)[] {
  // 2 stands for claimed, 1 for open and 0 for not yet. Only the 2 is taken from what is stored;
  // the others follow from the date.
  const gift = player.shop.loginGifts[id];
  if (!gift) return Array(LOGIN_GIFT_DAYS).fill(0);
  // Days of the calendar count, not spans of 24 hours. On the day of purchase `passed` is 0 and
  // only index 0 is open; a day later indexes 0 and 1 are.
  const passed = dayNumber(now, 0) - dayNumber(gift.FirstBuyTime, 0);
  return gift.days.map((state, index) => (state === 2 ? 2 : index <= passed ? 1 : 0));
}

export function travelGoods(turn: Turn) {
  const items = Object.entries(turn.player.shop.travelGoods).map(([id, buyNum]) => [id, { id: Number(id), buyNum }]);
  return {
    refreshItemNum: turn.today.of('travelRefresh'),
    nextRefreshItemTime: nextDayStart(turn.now),
    items: Object.fromEntries(items),
  };
}

/** Clothes are sold to those who have the pet. */
function petGoods(turn: Turn) {
  const offers = turn.tables.list('PetShop').map(({ ID }) => [ID, OFFERS[ShopType.PET_GOODS]!(turn, ID)] as const);
  return Object.fromEntries(offers.flatMap(([id, { isOpen, bought }]) => (isOpen ? [[id, bought]] : [])));
}

function tokens(turn: Turn, shop: TokenShop) {
  const { player } = turn;
  const rows = turn.tables.list(TOKEN_TABLES[shop]);
  // Without a seen level the present one counts, so nothing is new. Seen at 5 and now at 8, the
  // rows that unlock at 6, 7 and 8 are listed.
  const seen = player.shop.seenLevel[shop] ?? player.level;
  const items = rows.flatMap((row) => {
    const buyNum = tokensBought(turn, shop, row);
    // What was bought stays listed. For the rest the first reward alone decides whether the row is
    // of use.
    return buyNum || areOfUse(turn, row.Rewards.slice(0, 1)) ? [[row.ID, { buyNum }]] : [];
  });
  return {
    items: Object.fromEntries(items),
    NewUnlockItemIdList: rows.filter(({ UnlockLv }) => UnlockLv > seen && UnlockLv <= player.level).map(({ ID }) => ID),
  };
}
