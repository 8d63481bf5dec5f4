import { FuncId } from '@/game/common/vocabulary';
import type { Turn } from '../turn';
import { Tally } from './tally';
import { config } from './tuning';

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

/** How far the videos have opened the garden, which waits for them as soon as there is a way to it. */
export function gardenOpening(turn: Turn) {
  const [, needed = 0] = config(turn, 'FlowerUnlock').ParamNumArr;
  const watchAdCnt = Math.min(needed, new Tally(turn.player.ever).of('gardenVideo'));
  return { status: watchAdCnt >= needed ? OPENED : Math.min(1, watchAdCnt), watchAdCnt, leftTime: 0 };
}

const OPENED = 2;
const GARDEN: readonly FuncId[] = [FuncId.GARDEN, FuncId.GARDEN_MAP];

/** Whether the player has reached what the request belongs to. */
export function isWithinReach(turn: Turn, path: string): boolean {
  const owner = Object.keys(OWNERS).find((start) => path.startsWith(start));
  return owner === undefined || isOpen(turn, OWNERS[owner]!);
}

/** Functions open with a level of the restaurant, once a main task is over; the garden with the way there, for a few videos. */
export function isOpen(turn: Turn, functionId: number): boolean {
  const { player, tables } = turn;
  const isEarly = GARDEN.includes(functionId) && gardenOpening(turn).status === OPENED;
  const row = tables.get('FuncConfig', isEarly ? FuncId.MAP : functionId);
  return row !== undefined && player.level >= row.UnlockLevel && player.mainTask.id > row.UnlockTask;
}
