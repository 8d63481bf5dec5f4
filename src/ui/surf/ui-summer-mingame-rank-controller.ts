/*
 * Loads the surf ranking tab by tab. Opening the window or choosing a tab sets the tab, empties
 * the list and asks the server for that tab's group; the reply fills the list and the player's own
 * entry, which the window shows through its bindings.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { Configs } from '@/game/common/configs';
import type { Func, RankEntry } from '@/game/common/records';
import { NetRequest } from '@/game/net/net-request';

/** Ranking of the surf game. Each tab has its own. */
export class UISummerMingameRankController extends UIViewModel {
  tabCtrl = 0;
  rankList: readonly RankEntry[] = [];
  rankMe: RankEntry | null = null;
  private _funcIdInfo: Func | null = null;
  private _rankId = 0;

  override listNotificationInterests() {
    return [{ eventType: 'mingame_rank_tab_changed', handler: this.onTabClicked }];
  }

  override onShow(funcIdInfo: Func, rankId = 0) {
    this._funcIdInfo = funcIdInfo;
    this._rankId = rankId;
    return this.showTab(0);
  }

  private onTabClicked(tab: number) {
    this.awaitPage(this.showTab(tab));
  }

  private showTab(tab: number) {
    this.tabCtrl = tab;
    // Emptied at once, so that the entries of the previous tab do not stand under the new one
    // while the reply is awaited.
    this.rankList = [];
    return this.update();
  }

  /** An answer that comes after another tab has been chosen is not for this one. */
  private async update() {
    // The tab is copied before the request, to be compared with the current one when the reply
    // comes.
    const { tabCtrl, _rankId } = this;
    const row = Configs.get('NewEventRank', 'RankId', _rankId);
    const instance = row?.RankGroup[tabCtrl];
    // An unknown ranking or a tab without a group sends no request and leaves the list empty.
    if (instance === undefined) return;
    const reply = await NetRequest.getInstance().reqGetActivityMingameRankList(
      this._funcIdInfo!,
      _rankId,
      instance,
      row?.MaxRankShow,
    );
    if (!reply || tabCtrl !== this.tabCtrl) return;
    this.rankList = reply.rankList;
    this.rankMe = reply.rankOfSelf;
  }
}
