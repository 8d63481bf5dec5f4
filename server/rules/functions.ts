import { FuncId } from '@/game/common/vocabulary';
import type { Turn } from '../turn';

/** The function of the game that requests belong to, by the beginning of their path. */
const OWNERS: Record<string, FuncId> = {
  '/chessboard/': FuncId.CHESSBOARD,
  '/cookbook/Study': FuncId.STUDY,
  '/cookbook/TenStudy': FuncId.STUDY,
  '/gacha/': FuncId.PERFORM,
  '/gardenV2/': FuncId.GARDEN,
  '/luckyGame/': FuncId.LUCKY_GAME,
  '/mixGame/': FuncId.MIX_GAME,
  '/performV3/': FuncId.PERFORM,
  '/travel/': FuncId.TOUR,
};

/** Their windows are not released yet: the main screen leaves their buttons out, and no new level announces them. */
export const unreleased: readonly FuncId[] = [
  FuncId.BUSINESS_BOOST,
  FuncId.CLOVER_SHOP,
  FuncId.COLLECT,
  FuncId.COLLECTION,
  FuncId.CUSTOMER,
  FuncId.GARDEN_VALUE,
  FuncId.GEM_PASS,
  FuncId.LOVE_COIN_SHOP,
  FuncId.NEW_YEAR,
  FuncId.PARCEL,
  FuncId.PERFORM,
  FuncId.PET_BOX,
  FuncId.REWARDS_FOR_RECHARGE,
  FuncId.SAKURA_ACTIVITY,
  FuncId.SIGN,
  FuncId.SUMMER_ACTIVITY,
  FuncId.TASK_DAILY,
  FuncId.THREE_DAY_GIFT,
  FuncId.TOUR,
  FuncId.WECHAT_GAME_CLUB,
];

/** Where links of main tasks lead, but nobody can go yet, since the window is not released. Such tasks are passed by. */
export const unreleasedPlaces: readonly string[] = [
  'Dine',
  'DishUpgrade',
  'GameConsole',
  'Inspiration',
  'MixGame',
  'Research',
  'ResearchChessboard',
  'Staff',
  'StaffResume',
];

/** Whether the player has reached what the request belongs to. */
export function isWithinReach(turn: Turn, path: string): boolean {
  const owner = Object.keys(OWNERS).find((start) => path.startsWith(start));
  return owner === undefined || isOpen(turn, OWNERS[owner]!);
}

/** Functions open with a level of the restaurant, once a main task is over. */
export function isOpen({ player, tables }: Turn, functionId: number): boolean {
  const row = tables.get('FuncConfig', functionId);
  return row !== undefined && player.level >= row.UnlockLevel && player.mainTask.id > row.UnlockTask;
}
