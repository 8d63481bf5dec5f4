/*
 * Leads the player to one of three actions on the platform and claims the reward for it. onShow
 * picks the entry by type, publishes the rewards and sets state to GO or OVER; from GO, a positive
 * answer of isDone moves it on to READY. The go button closes the window and calls the channel,
 * while the other one checks, asks the server and shows what came.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { ALL_SCENES } from '@/game/channel/channel';
import { ChannelManager } from '@/game/channel/channel-manager';
import type { Count } from '@/game/common/records';
import { ShareId } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { ShareModel } from '@/models/share/share-model';
import { oneAtATime } from '@/services/one-at-a-time';

/** What the platform pays for, each once. */
export enum SidebarType {
  SIDEBAR,
  SHORTCUT,
  FEED,
}

enum State {
  GO,
  READY,
  OVER,
}

/**
 * Indexed by SidebarType, so both orders must match: SHORTCUT is 1 and finds DOUYIN_SHORTCUT.
 */
const ENTRIES = [ShareId.DOUYIN_SIDEBAR, ShareId.DOUYIN_SHORTCUT, ShareId.DOUYIN_FEED] as const;

/** Sends the player to do something on the platform, and rewards whoever has done it. */
export class UISidebarController extends UIViewModel {
  state = State.GO;
  tabelCtrl = SidebarType.SIDEBAR;
  sidebarRewards: Count | null = null;
  shortcutRewards: Count | null = null;
  feedRewards: Count | null = null;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'go', handler: this.onBtnGoClicked },
      { eventType: 'get_rewards', handler: this.onBtnGetClicked },
    ];
  }

  override onShow(type = SidebarType.SIDEBAR) {
    this.tabelCtrl = type;
    [this.sidebarRewards, this.shortcutRewards, this.feedRewards] = ENTRIES.map(
      (entry) => this.share.shareMap.get(entry)?.rewards ?? null,
    ) as [Count | null, Count | null, Count | null];
    this.state = this.share.hasRewards(ENTRIES[type]) ? State.GO : State.OVER;
    if (this.state === State.GO) void this.checkDone(type);
  }

  private async checkDone(type: SidebarType) {
    // The answer may come late. It counts only while there is a view and the type asked about is
    // still the one on show.
    if ((await isDone(type)) && this.view && this.tabelCtrl === type) this.state = State.READY;
  }

  private get share() {
    return Zorv.modelManager.getModel(ShareModel)!;
  }

  /** The player comes back in by the way that is rewarded. */
  private onBtnGoClicked() {
    this.closeUI();
    const channel = ChannelManager.instance;
    const leave = () => channel.logout();
    if (this.tabelCtrl === SidebarType.SIDEBAR) channel.navigateToScene(leave);
    else if (this.tabelCtrl === SidebarType.SHORTCUT) channel.addShortcut(leave);
    else channel.requestFeedSubscribe(ALL_SCENES, []);
  }

  private async onBtnGetClicked() {
    // Taken before the first await, since the window may be closed or reopened with another type
    // meanwhile. The claim keeps its entry, and closeUI gets the view in which the tap was made.
    const { tabelCtrl: type, view } = this;
    const entry = ENTRIES[type];
    if (!this.share.hasRewards(entry)) return;
    const reply = await this.once(async () => {
      // FEED goes to the server without asking the channel again. For the other two a no yields
      // null, which ends the claim without a message.
      const mayClaim = type === SidebarType.FEED || (await isDone(type));
      return mayClaim ? NetRequest.getInstance().reqGetShareReward(entry) : null;
    });
    if (!reply?.rewardList) return;
    void Utils.showItemRewards(reply.rewardList);
    this.closeUI(view);
  }
}

/** A platform that does not know says no. */
function isDone(type: SidebarType): boolean | Promise<boolean> {
  const channel = ChannelManager.instance;
  if (type === SidebarType.SIDEBAR) return Boolean(channel.isSidebarEntered());
  // Turns a pair of callbacks into a promise. A failure resolves to false instead of rejecting, so
  // the callers need no catch.
  return new Promise((resolve) => {
    const onFail = () => resolve(false);
    if (type === SidebarType.SHORTCUT) channel.checkShortcut(resolve, onFail);
    else channel.checkFeedSubscribeStatus(ALL_SCENES, resolve, onFail);
  });
}
