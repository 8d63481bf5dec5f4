/*
 * Opens the game's pages outside the game and claims a reward when the player returns. A tap
 * remembers the entry if its reward is still open, 'hide' notes the time, and 'show' claims if the
 * player was away long enough. After a claim that brought rewards, the list is read again, which
 * updates the bound window.
 */
import { game } from '@engine/game';
import { host } from '@engine/host';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { communityPage } from '@/game/channel/app-config';
import { I18n } from '@/game/common/i18n';
import { ShareId } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import type { ShareInfo } from '@/models/share/share-info';
import { ShareModel } from '@/models/share/share-model';
import { tellIfLong } from '@/services/awaited-answer';

export enum ShareAppType {
  Facebook,
  Instagram,
  Twitter,
}

/**
 * Indexed by ShareAppType, so both must keep the same order: Twitter is 2 and finds the third
 * entry.
 */
const entries = [ShareId.FACEBOOK, ShareId.INSTAGRAM, ShareId.TWITTER] as const;
/** Milliseconds that somebody needs who has a look at the page. */
const VISIT = 3000;

/** The game's own pages elsewhere. The first visit to each is rewarded when the player comes back. */
export class UICommunityController extends UIViewModel {
  list: readonly ShareInfo[] = [];
  /** The page that the player has gone to, if its reward waits. */
  private visited: ShareId | null = null;
  private leftAt = 0;

  override listNotificationInterests() {
    return [{ eventType: 'click_open_url', handler: this.onBtnClicked }];
  }

  override onShow() {
    game.on('hide', this.onHide, this);
    game.on('show', this.onBack, this);
    this.showRewards();
  }

  override onClose() {
    game.offAll(this);
    this.visited = null;
  }

  private get share() {
    return Zorv.modelManager.getModel(ShareModel)!;
  }

  private showRewards() {
    this.list = this.share.getCommunityShareList();
  }

  private onBtnClicked(type: ShareAppType) {
    const entry = entries[type];
    // Set before the page opens, because opening it may hide the game. Null lets a page without a
    // reward open all the same.
    this.visited = this.share.hasRewards(entry) ? entry : null;
    host.openPage(communityPage(type, I18n.getLanguage()));
  }

  private onHide() {
    this.leftAt = host.clock.now();
  }

  private async onBack() {
    const { visited } = this;
    // Cleared before the request, so another 'show' during the wait finds nothing to claim. A
    // visit that was too short is forgotten as well and needs a new tap.
    this.visited = null;
    // Away for 2000 milliseconds is still recent and brings nothing; 4000 goes on to the claim.
    if (!visited || Zorv.Utility.isRecent(this.leftAt, VISIT)) return;
    const reply = await tellIfLong(() => NetRequest.getInstance().reqGetShareReward(visited));
    if (!reply?.rewardList) return;
    void Utils.showItemRewards(reply.rewardList);
    this.showRewards();
  }
}
