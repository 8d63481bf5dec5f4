import { FuncId, ShareId } from '@/game/common/vocabulary';
import { Code, demand } from '../refusal';
import { act, ask, type Routes } from '../routes';
import { text, whole } from '../shapes';
import type { Turn } from '../turn';
import { isOpen } from './functions';
import { platformOf } from './platform';

/** The entry that waits anew each day; the other ordinary shares claim it too. */
const DAILY_SHARE = ShareId.EMPLOYEE;

/** Whose players can go to the community's pages, and whose have the side bar, the desktop and the feed. */
const APPS = ['ios', 'taptap'];
const MINI_GAMES = ['douyin'];

export const shareRoutes: Routes = {
  '/share/getInfo': ask({}, (turn) => ({
    list: turn.tables.list('Share').map(({ ID }) => ({ id: ID, status: isShareWaiting(turn, ID) ? 0 : 1 })),
  })),

  '/share/getReward': act({ id: whole }, (turn, { id }) => {
    const entry = id <= ShareId.COLLECTIBLE ? DAILY_SHARE : id;
    demand(entry !== DAILY_SHARE || isOpen(turn, FuncId.SHARE), Code.NOT_OPEN);
    demand(isShareWaiting(turn, entry), Code.CLAIMED);
    if (entry === DAILY_SHARE) turn.today.set(1, 'share');
    else turn.player.sharesTaken.push(entry);
    const [item = 0, nums = 0] = turn.row('Share', id).ShareRewards;
    turn.give(item, nums);
    return { rewardList: turn.rewards, share: { id: entry, status: 1 } };
  }),

  '/share/shareFinished': act({ tag: text }, () => ({})),
};

function isShareWaiting(turn: Turn, id: number) {
  const { player, today } = turn;
  if (id === DAILY_SHARE) return !today.of('share');
  if (id <= ShareId.COLLECTIBLE || player.sharesTaken.includes(id)) return false;
  const platforms = id < ShareId.DOUYIN_SIDEBAR ? APPS : MINI_GAMES;
  return platforms.includes(platformOf(turn));
}
