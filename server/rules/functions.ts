import { FuncId, ShopType } from '@/game/common/vocabulary';
import type { Turn } from '../turn';
import { Tally } from './tally';
import { config } from './tuning';

type Functions = readonly FuncId[];

/** Rules of their own may say who gets something. */
const FROM_THE_START: Functions = [];

/**
 * What the game hides from a player until a level or a task, the server refuses to do until then; questions it answers. Requests by
 * the beginning of their path, of which the first that fits counts, with the functions that lead to them: one of these has to be open.
 */
const OWNERS: Readonly<Record<string, Functions>> = {
  '/adTask/adRewards': FROM_THE_START,
  '/adTask/reward': [FuncId.BUFF, FuncId.REWARDS_FOR_RECHARGE],
  '/bag/exchangeMaterial': [FuncId.GARDEN],
  '/bag/gemExchangeRes': FROM_THE_START,
  '/buff/': [FuncId.BUFF],
  '/chefs_selection/': [FuncId.DISH],
  '/chessboard/': [FuncId.CHESSBOARD],
  // The first collectible may be a prize of the rebate.
  '/collection/': [FuncId.COLLECT, FuncId.REWARDS_FOR_RECHARGE],
  '/cookbook/sellV2': FROM_THE_START,
  '/cookbook/UnlockReward': [FuncId.DISH],
  '/cookbook/Upgrade': [FuncId.DISH_UPGRADE],
  '/cookbook/': [FuncId.STUDY],
  '/customer/specialAward': FROM_THE_START,
  '/diamond_passport/': [FuncId.GEM_PASS],
  '/furniture/': [FuncId.DECORATION],
  '/gacha/': [FuncId.PERFORM],
  '/game_club/commitUpdateGameClubData': FROM_THE_START,
  '/game_club/': [FuncId.WECHAT_GAME_CLUB],
  '/garden/unlockGarden': [FuncId.MAP],
  '/garden/': [FuncId.GARDEN],
  '/gardenV2/commitCourtOrder': [FuncId.COURT_ORDER],
  '/gardenV2/drawFavorabilityReward': [FuncId.COURT_ORDER],
  '/gardenV2/horticultureUpgrade': [FuncId.GARDEN_VALUE],
  '/gardenV2/': [FuncId.GARDEN],
  // Trips and shows lead to their pages of the book.
  '/illustration/': [FuncId.COLLECTION, FuncId.TOUR, FuncId.PERFORM],
  '/inspirationV3/': [FuncId.INSPIRATION],
  '/luckyGame/': [FuncId.LUCKY_GAME],
  '/mail/': FROM_THE_START,
  '/mixGame/': [FuncId.MIX_GAME],
  '/new_customer/solicit': [FuncId.DAILY_SALE],
  '/new_customer/': [FuncId.CUSTOMER],
  '/new_employee/getOrRefreshResumeList': [FuncId.STAFF],
  '/new_employee/headHunterUpgrade': [FuncId.STAFF],
  '/new_employee/recruit': [FuncId.STAFF],
  // Whoever came by himself is looked after before anybody is hired.
  '/new_employee/': FROM_THE_START,
  '/newactivity/': [FuncId.SUMMER_ACTIVITY, FuncId.NEW_YEAR, FuncId.SAKURA_ACTIVITY],
  '/other_task/': [FuncId.TASK_DAILY],
  '/performV3/': [FuncId.PERFORM],
  '/pets/': FROM_THE_START,
  '/plot/': FROM_THE_START,
  '/recharge_rebate/': [FuncId.REWARDS_FOR_RECHARGE],
  '/rich/': [FuncId.RICH_REWARDS],
  '/share/': FROM_THE_START,
  '/shop/gacha': [FuncId.SHOP_LUCKY_WHEEL],
  '/shop/getVipDailyFreeDiamondReward': [FuncId.PRIVILEGE],
  '/shop/refreshItem': [FuncId.SHOP],
  '/shop/refreshTravelItem': [FuncId.TOUR],
  // What is bought for real money is there at once, and so is what belongs to it. The shops' own goods have a table below.
  '/shop/': FROM_THE_START,
  '/sign/': [FuncId.SIGN],
  '/skill_reward_bubble/': FROM_THE_START,
  '/task/': FROM_THE_START,
  '/travel/': [FuncId.TOUR],
  '/user/': FROM_THE_START,
};

/** Shops that open later than the first offers do. Tokens are spent wherever their goods are shown. */
const SHOPS: Partial<Record<ShopType, Functions>> = {
  [ShopType.GEM]: [FuncId.SHOP],
  [ShopType.GOODS]: [FuncId.SHOP],
  [ShopType.TRAVEL_GOODS]: [FuncId.TOUR],
  [ShopType.PET_GOODS]: [FuncId.PET_BOX],
  [ShopType.PET]: [FuncId.PET_BOX],
};

/** How far the videos have opened the garden, which waits for them as soon as there is a way to it. */
export function gardenOpening(turn: Turn) {
  const [, needed = 0] = config(turn, 'FlowerUnlock').ParamNumArr;
  const watchAdCnt = Math.min(needed, new Tally(turn.player.ever).of('gardenVideo'));
  return { status: watchAdCnt >= needed ? OPENED : Math.min(1, watchAdCnt), watchAdCnt, leftTime: 0 };
}

/** Whether it needs no more videos. */
export const isGardenOpened = (turn: Turn) => gardenOpening(turn).status === OPENED;

const OPENED = 2;
const GARDEN: readonly FuncId[] = [FuncId.GARDEN, FuncId.GARDEN_MAP];

/** Whether the player has reached what the request belongs to. */
export function isWithinReach(turn: Turn, path: string): boolean {
  return isAnyOpen(turn, ownersOf(path));
}

/** Undefined for a path that the table does not know. */
export function ownersOf(path: string): Functions | undefined {
  const owned = Object.keys(OWNERS).find((start) => path.startsWith(start));
  return owned === undefined ? undefined : OWNERS[owned];
}

export function isShopOpen(turn: Turn, shop: ShopType): boolean {
  return isAnyOpen(turn, SHOPS[shop]);
}

function isAnyOpen(turn: Turn, functions: Functions = FROM_THE_START) {
  return functions === FROM_THE_START || functions.some((id) => isOpen(turn, id));
}

/**
 * Functions open with a level of the restaurant, once a main task is over; the garden with the way there, for a few videos, and some
 * of its functions with its own level.
 */
export function isOpen(turn: Turn, functionId: number): boolean {
  const { player, tables } = turn;
  const isEarly = GARDEN.includes(functionId) && isGardenOpened(turn);
  const row = tables.get('FuncConfig', isEarly ? FuncId.MAP : functionId);
  if (!row || player.garden.level < row.GardenLevel) return false;
  return player.level >= row.UnlockLevel && player.mainTask.id > row.UnlockTask;
}
