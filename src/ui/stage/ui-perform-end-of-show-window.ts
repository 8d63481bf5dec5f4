/*
 * Lays out the settlement: rewards, cast and closing comments, each bound to its own controller
 * field. The buttons only send events, and the controller does the collecting. Two helpers at the
 * end fill an actor's picture and an item count, both for list cells and for single panels.
 */
import type { PageController, UIButton, UIList, UILoader, UIObject, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import type { Count } from '@/game/common/records';
import { Utils } from '@/game/items/utils';
import type { StaffData } from '@/models/staff/staff-data';
import { type ClosingComment, UIPerformEndOfShowController } from './ui-perform-end-of-show-controller';

export class UIPerformEndOfShowWindow extends UIBaseWindow {
  @uiChild('TypeCtrl') private typeCtrl!: PageController;
  @uiChild('RewardCtrl') private rewardCtrl!: PageController;
  @uiChild('extraIncome') private extraIncome!: UIPanel;
  @uiChild({ name: 'rewardList', onRender: () => showCount }) private rewardList!: UIList<Count>;
  @bindable(UIPerformEndOfShowController, 'cast')
  @uiChild({ name: 'castList', onRender: () => showActor })
  protected castList!: UIList<StaffData>;
  @uiChild({ name: 'descList', onRender: (window: UIPerformEndOfShowWindow) => window.showComment })
  private descList!: UIList<ClosingComment>;
  @uiChild({ name: 'BtnGet', tells: 'get_rewards' }) protected btnGet!: UIButton;
  @uiChild({ name: 'BtnAdGet', tells: 'get_double_rewards' }) protected btnAdGet!: UIButton;

  protected override _assetConfig = { pkgName: 'UIPerform', resName: 'EndOfShow' };

  @bindable(UIPerformEndOfShowController, 'settlementRewardsInfo')
  protected showSettlement({ settlementRewardsInfo }: UIPerformEndOfShowController) {
    // Closing sets the settlement to null; the last rewards then stay in place instead of being
    // read from nothing.
    if (!settlementRewardsInfo) return;
    const { normalRewards, extraRewards } = settlementRewardsInfo;
    // Only the first extra reward has a place here. With an empty array extra is undefined, and
    // page 1 is chosen instead of page 0.
    const [extra] = extraRewards;
    this.typeCtrl.page = 1;
    this.rewardCtrl.page = extra ? 0 : 1;
    if (extra) showCount(extra, this.extraIncome);
    this.rewardList.items = normalRewards;
  }

  @bindable(UIPerformEndOfShowController, 'closingComments')
  protected showComments({ closingComments }: UIPerformEndOfShowController) {
    // No null check is needed, since the controller clears this field to an empty array, which
    // empties the list.
    this.descList.items = closingComments;
  }

  protected showComment({ comment, actor }: ClosingComment, cell: UIPanel, index: number) {
    // The actor's name is a text key as well, so it is translated first and then set into the
    // comment.
    cell.child<UIText>('labText')!.text = I18n.t(comment, I18n.t(actor.name));
    showActor(actor, cell.child<UIPanel>('actorProfilePicture')!);
    // The line parts one comment from the next, so the last cell goes without: of three comments,
    // cells 0 and 1 show it and cell 2 does not.
    cell.child<UIObject>('line')!.visible = index < this.descList.count - 1;
  }
}

function showActor({ picture }: StaffData, view: UIPanel) {
  view.child<UILoader>('icon')!.url = Utils.getIconURL(picture, 'Icons');
}

/**
 * Any panel given here needs children named icon and lbNums; the exclamation marks check nothing
 * at run time, and a missing child throws.
 */
function showCount({ id, nums }: Count, cell: UIPanel) {
  cell.child<UILoader>('icon')!.url = Utils.getItemIconById(id);
  cell.child<UIText>('lbNums')!.fill({ nums });
}
