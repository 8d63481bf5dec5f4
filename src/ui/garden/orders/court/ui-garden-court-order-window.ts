import type { NodeTouch } from '@engine/touch';
import type {
  PageController,
  UIButton,
  UIList,
  UILoader,
  UIObject,
  UIPanel,
  UIProgressBar,
  UISkeleton,
  UIText,
} from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick, playPage } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import { UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import type { GardenCourtOrderInfo } from '@/models/garden/orders/garden-court-order-info';
import { StageState } from './favour-ladder';
import { type Seal, UIGardenCourtOrderController } from './ui-garden-court-order-controller';
import type { UIGardenCourtOrderDetails } from './ui-garden-court-order-details';
import './ui-garden-court-order-details';

/**
 * These numbers are used as pages of 'TypeCtrl', so the members can't change places without the
 * layout.
 */
enum OrderState {
  READY,
  DONE,
  SHORT,
}

const SECONDS_TO_CLIMB = 0.5;
/** Names of the markers, one for each stage. */
const MARKERS = ['reward1', 'reward2', 'reward3', 'reward4'];
/** Distance from the left edge of a stage's marker to its middle. */
const MARKER_MIDDLE = 30;
/** Orders of this quality are announced a day before. */
const FINEST = 4;

export class UIGardenCourtOrderWindow extends UIBaseWindow {
  @uiChild('TypeCtrl') private typeCtrl!: PageController;
  @uiChild('lbFavorTitle') private lbFavorTitle!: UIText;
  @uiChild('lbFavorability') private lbFavorability!: UIText;
  @uiChild('favorBar') private favorBar!: UIProgressBar;
  @uiChild('favorSpine') private favorSpine!: UISkeleton;
  @uiChild('reward') reward!: UIPanel;
  @uiChild({
    name: 'list',
    onRender: (window: UIGardenCourtOrderWindow) => window.showTab,
    onClick: (window: UIGardenCourtOrderWindow) => window.onTabClicked,
  })
  private list!: UIList<GardenCourtOrderInfo>;
  @uiChild('orderDetails') private orderDetails!: UIGardenCourtOrderDetails;
  @uiChild('stamp') private stamp!: UILoader;
  @uiChild('stampSpine') private stampSpine!: UISkeleton;
  @uiChild({ name: 'BtnStatus', onClick: (window: UIGardenCourtOrderWindow) => window.onBtnStatusClicked })
  protected btnStatus!: UIButton;
  @uiChild('BtnStatus.spine') private statusSpine!: UISkeleton;
  @uiChild({ name: 'BtnOrderPreview', tells: 'btn_orderPreview' }) private btnOrderPreview!: UIButton;
  @uiChild({ name: 'BtnExplanation', onClick: () => explain }) protected btnExplanation!: UIButton;
  @uiChild({ name: 'BtnWarehouse', onClick: (window: UIGardenCourtOrderWindow) => window.onBtnWarehouseClicked })
  protected btnWarehouse!: UIButton;
  @uiChild('guideRect1') guideRect1!: UIObject;
  @uiChild('guideRect2') guideRect2!: UIObject;
  /**
   * Compared by identity with the order of a tab, and asked once more when the seal animation
   * ends.
   */
  private order: GardenCourtOrderInfo | null = null;

  protected override _assetConfig = { pkgName: 'UIGarden', resName: 'RoyalOrder' };

  override onShow() {
    super.onShow();
    this.lbFavorTitle.text = I18n.t('KEY_COURT_02');
    // Stages count from 1 while the markers count from 0: a tap on 'reward1' sends 1.
    for (const [index, marker] of this.markers.entries()) marker.on('tap', () => this.onStageClicked(index + 1), this);
  }

  // The court's favour

  @bindable(UIGardenCourtOrderController, 'favorability')
  protected onBindableFavorability({ favorability, allFavorability }: UIGardenCourtOrderController) {
    if (favorability > 0) this.favorSpine.setAnimation('growth', false);
    this.lbFavorability.text = String(favorability);
    // Without a maximum the bar stays as it is, though the number beside it is already up to date.
    if (!allFavorability) return;
    this.favorBar.max = allFavorability;
    this.favorBar.moveTo(favorability, SECONDS_TO_CLIMB);
  }

  @bindable(UIGardenCourtOrderController, 'favorabilityReceived')
  protected onBindableFavorabilityReceived(court: UIGardenCourtOrderController) {
    const { allFavorability, favorabilityReceived, stageFavorability } = court;
    for (const [index, marker] of this.markers.entries()) {
      const state = favorabilityReceived[index];
      // The state is compared with undefined because 0 is a page as well. The maximum has to be
      // above zero since `showStage` divides by it.
      marker.visible = state !== undefined && allFavorability > 0;
      if (marker.visible) this.showStage(marker, state!, stageFavorability[index]!, allFavorability);
    }
  }

  private showStage(marker: UIPanel, state: StageState, needed: number, max: number) {
    const isReady = state === StageState.READY;
    // The state's own number picks the page, so `StageState` and the pages of 'StateCtrl' have to
    // stay in step.
    marker.controller('StateCtrl')!.page = state;
    marker.child<UIText>('lbNums')!.text = String(needed);
    // Pixels for one point of favour, rounded to two decimals, times the points needed. With a bar
    // 600 wide and a maximum of 700 that is 0.86; a stage at 350 has its middle at 301, and so its
    // left edge at 271.
    marker.x = Number((this.favorBar.width / max).toFixed(2)) * needed - MARKER_MIDDLE;
    // Only a stage that is ready to be claimed keeps moving; the others play 'idle_1' a single
    // time.
    marker.child<UISkeleton>('spine')!.setAnimation(isReady ? 'idle_2' : 'idle_1', isReady);
    marker.transition('t0').loop(isReady);
  }

  private get markers() {
    return MARKERS.map((name) => this.reward.child<UIPanel>(name)!);
  }

  private onStageClicked(stage: number) {
    playClick();
    this.notify('btn_stageReward', stage);
  }

  // The orders

  @bindable(UIGardenCourtOrderController, 'allCourtOrders')
  protected onBindableAllCourtOrders({ allCourtOrders }: UIGardenCourtOrderController) {
    this.list.items = allCourtOrders;
  }

  @bindable(UIGardenCourtOrderController, 'courtOrderInfo')
  protected onBindableCourtOrderInfo({ courtOrderInfo: order }: UIGardenCourtOrderController) {
    // Has to come before the list is refreshed, because `showTab` finds the chosen tab by
    // comparing with this field.
    this.order = order;
    this.orderDetails.visible = order !== null;
    // With no order the details are hidden, and the stamp, the status page and the tabs keep their
    // last look.
    if (!order) return;
    this.orderDetails.show(order);
    this.btnOrderPreview.visible = order.levelConf?.OrderQuality === FINEST;
    this.list.refresh();
    this.stamp.visible = order.isCompleted;
    // Choosing another order while a seal is being pressed hides the animation, which belongs to
    // the order before.
    this.stampSpine.visible = false;
    this.typeCtrl.page = stateOf(order);
    if (this.typeCtrl.page === OrderState.READY) this.statusSpine.setAnimation('idle_1', true);
  }

  private showTab(order: GardenCourtOrderInfo, tab: UIPanel) {
    // Qualities start at 1 and pages at 0, so quality 4 is page 3. An order without a
    // configuration counts as quality 1.
    tab.controller('order.QualityCtrl')!.page = (order.levelConf?.OrderQuality ?? 1) - 1;
    tab.child<UILoader>('order.icon')!.url = Utils.iconOf(order.itemConf?.Icon, 'Icons');
    tab.child('order.redDot')!.visible = order.getRedDot();
    tab.controller('ChooseCtrl')!.page = order === this.order ? 1 : 0;
    tab.controller('TypeCtrl')!.page = order.isCompleted ? 1 : 0;
  }

  private onTabClicked(order: GardenCourtOrderInfo) {
    playPage();
    this.notify('tab_changed', order);
  }

  private onBtnStatusClicked(_button: UIButton, touch: NodeTouch) {
    touch.stop();
    playClick();
    // The window doesn't wait for an answer itself: whoever handles the confirmation gets `seal`
    // to call with the rewards.
    this.notify('btn_confirm', this.seal);
  }

  /** The player may look at another order before the seal is dry. */
  private readonly seal: Seal = (rewards) => {
    // The window may have been closed by the time the answer is here, and then its stamp must not
    // be touched.
    if (this.isValid) {
      this.stamp.visible = false;
      this.stampSpine.visible = true;
      void Zorv.audioManager.playOneShot('Stamp');
    }
    Utils.playAnimation(this.stampSpine, 'seal', false, () => {
      if (this.isValid) {
        // Reads the order chosen now, not the one that was sealed, so an open order doesn't end up
        // with a stamp on it.
        this.stamp.visible = this.order?.isCompleted === true;
        this.stampSpine.visible = false;
      }
      // Outside the check on purpose of the rewards: they are shown even when the window has gone
      // during the animation.
      void Utils.showRewards(rewards);
    });
  };

  private onBtnWarehouseClicked(_button: UIButton, touch: NodeTouch) {
    touch.stop();
    playClick();
    this.close();
    void Zorv.uiManager.show(UIName.GARDEN_WAREHOUSE);
  }
}

function stateOf(order: GardenCourtOrderInfo) {
  // Asked first, so that a finished order stays finished even if the bag could fill it again.
  if (order.isCompleted) return OrderState.DONE;
  return order.isConsumeEnough() ? OrderState.READY : OrderState.SHORT;
}

function explain(_button: UIButton, touch: NodeTouch) {
  touch.stop();
  playClick();
  void Zorv.uiManager.show(UIName.PERFORM_INSTRUCTIONS, 'KEY_COURT_01');
}
