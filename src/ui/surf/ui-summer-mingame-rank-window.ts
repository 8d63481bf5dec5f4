/*
 * Shows the surf ranking with its tabs, the list and the player's own entry. A chosen tab is sent
 * to the controller, whose new list and own entry come back through the bindings and are drawn by
 * the same method.
 */
import { type PageController, setClass, type UIList } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import type { RankEntry } from '@/game/common/records';
import { UISummerMingameRankController } from './ui-summer-mingame-rank-controller';
import { UISummerMingameRankItem } from './ui-summer-mingame-rank-item';

export class UISummerMingameRankWindow extends UIBaseWindow {
  /**
   * Works both ways: the controller sets the page when the window opens, and a change of page
   * tells the controller which tab to load.
   */
  @bindable(UISummerMingameRankController, 'tabCtrl')
  @uiChild({ name: 'TypeCtrl', tells: 'mingame_rank_tab_changed' })
  protected typeCtrl!: PageController;
  @bindable(UISummerMingameRankController, 'rankList')
  @uiChild({
    name: 'rankList',
    classType: UISummerMingameRankItem,
    onRender: (window: UISummerMingameRankWindow) => window.renderEntry,
  })
  protected rankList!: UIList<RankEntry>;
  @uiChild('compMe') private compMe!: UISummerMingameRankItem;

  protected override _assetConfig = { pkgName: 'UIActivity', resName: 'RankSummer', bundleName: 'ui_activity_bundle' };

  constructor() {
    super();
    // compMe is drawn through the item's show method, so its component needs this class.
    setClass('ui://UIActivity/OwnRank', UISummerMingameRankItem);
  }

  renderEntry(entry: RankEntry, cell: UISummerMingameRankItem) {
    // The current tab goes along, because the item has a page of its own for each tab.
    cell.show(entry, this.typeCtrl.page);
  }

  @bindable(UISummerMingameRankController, 'rankMe')
  protected showOwnRank({ rankMe }: UISummerMingameRankController) {
    this.renderEntry(rankMe!, this.compMe);
  }
}
