import { ShareId } from '@/game/common/vocabulary';
import { Code, demand } from '../refusal';
import { act, ask, type Routes } from '../routes';
import { text, whole } from '../shapes';
import type { Turn } from '../turn';

/** The entry that waits anew each day; the other ordinary shares claim it too. */
const DAILY_SHARE = ShareId.EMPLOYEE;

export const shareRoutes: Routes = {
  '/share/getInfo': ask({}, (turn) => ({
    list: turn.tables.list('Share').map(({ ID }) => ({ id: ID, status: isShareWaiting(turn, ID) ? 0 : 1 })),
  })),

  '/share/getReward': act({ id: whole }, (turn, { id }) => {
    const entry = id <= ShareId.COLLECTIBLE ? DAILY_SHARE : id;
    demand(isShareWaiting(turn, entry), Code.CLAIMED);
    if (entry === DAILY_SHARE) turn.today.set(1, 'share');
    else turn.player.sharesTaken.push(entry);
    const [item = 0, nums = 0] = turn.row('Share', id).ShareRewards;
    turn.give(item, nums);
    return { rewardList: turn.rewards, share: { id: entry, status: 1 } };
  }),

  '/share/shareFinished': act({ tag: text }, () => ({})),
};

function isShareWaiting({ player, today }: Turn, id: number) {
  if (id === DAILY_SHARE) return !today.of('share');
  return id > ShareId.COLLECTIBLE && !player.sharesTaken.includes(id);
}
