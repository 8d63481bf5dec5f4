/*
 * Holds the state of each shareable thing and derives from it the flags that views can bind to. A
 * second after entering, the model asks for the whole list; that reply and the one to a claimed
 * reward both end in `update`. The map is the only source, and the flags are worked out anew after
 * each change to it.
 */
import { BaseModel } from '@/framework/base-model';
import { GameSystem } from '@/framework/game-system';
import { notify } from '@/framework/ui/binding-markers';
import { FuncId, NetHttpApi, ShareId } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { NetRequest } from '@/game/net/net-request';
import { FuncModel } from '@/models/functions/func-model';
import { ShareInfo } from './share-info';

const SECONDS_UNTIL_INFO = 1;
const EVERYTHING = 2;

/** The rewards for sharing. */
export class ShareModel extends BaseModel {
  readonly shareMap = new Map<ShareId, ShareInfo>();
  /** A reward waits for the first thing shared today. */
  @notify() isReceiveToday = false;
  @notify() hasSidebarRewards = false;
  @notify() hasShortcutRewards = false;
  @notify() hasFeedRewards = false;

  /** Whether a reward waits for it. */
  hasRewards(id: ShareId) {
    // False, too, for an id that the server has not sent yet.
    return this.shareMap.get(id)?.hasRewards ?? false;
  }

  getCommunityShareList() {
    // This relies on the numeric order of `ShareId`: an id placed between these two would count as
    // a community page.
    return [...this.shareMap.values()].filter(({ id }) => id >= ShareId.FACEBOOK && id <= ShareId.TWITTER);
  }

  /** 1 if the player can share, else 0: pages of a controller. */
  hasShare() {
    return GameSystem.get(FuncModel).isUnlockFunc(FuncId.SHARE) ? 1 : 0;
  }

  updateTodayRewards() {
    // Ids above `TRAVEL` do not count, even while their own rewards wait.
    this.isReceiveToday = [...this.shareMap.values()].some(({ id, hasRewards }) => id <= ShareId.TRAVEL && hasRewards);
  }

  updateDouYinRewards() {
    this.hasFeedRewards = this.hasRewards(ShareId.DOUYIN_FEED);
    this.hasShortcutRewards = this.hasRewards(ShareId.DOUYIN_SHORTCUT);
    this.hasSidebarRewards = this.hasRewards(ShareId.DOUYIN_SIDEBAR);
  }

  /**
   * Entries replace those with the same id and leave the rest alone, so the reply to a claim can
   * bring just one. The flags must come after the loop, since they read the map.
   */
  update(entries: { id: ShareId; status: number }[]) {
    for (const { id, status } of entries) this.shareMap.set(id, new ShareInfo(id, status));
    this.updateTodayRewards();
    this.updateDouYinRewards();
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: () => Zorv.timerManager.scheduleOnce(this.askForInfo, SECONDS_UNTIL_INFO, this),
    [NetHttpApi.SHARE_GET_INFO]: ({ list }) => this.update(list ?? []),
    [NetHttpApi.SHARE_GET_REWARD]: ({ share }) => share && this.update([share]),
  };

  private askForInfo() {
    void NetRequest.getInstance().reqGetShareInfo(EVERYTHING);
  }
}
