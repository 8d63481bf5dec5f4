/*
 * Draws the order of one vase from its view model and turns taps into notifications or hints about
 * items. The bound methods each redraw one part, and some read further values that the view model
 * has set earlier. Putting flowers in is shown ahead of the server: the tap fills the vase, the
 * notification leaves when the transition ends, and the return of `canClick` to true settles the
 * picture by the order's status.
 */
import type { NodeTouch } from '@engine/touch';
import type { PageController, UIButton, UIList, UILoader, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { Configs } from '@/game/common/configs';
import { GameConfigUtil } from '@/game/common/game-config';
import type { Count } from '@/game/common/records';
import { textOf } from '@/game/common/text-of';
import { ItemGetWayId } from '@/game/common/vocabulary';
import { showReward, tellAboutReward } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';
import { StickFlowerStatus } from '@/models/garden/orders/stick-flower-info';
import {
  givenFlowers,
  isEnough,
  shareFlowers,
  showWanted,
  type WantedFlower,
  WantedState,
} from '@/ui/garden/orders/wanted-flowers';
import { showPrice } from '@/ui/widgets/show-price';
import { UIGardenVaseController } from './ui-garden-vase-controller';

/**
 * Pages of `StateCtrl`. The cells of the flower list read GIVEN back from it.
 */
enum State {
  READY,
  SHORT,
  GIVEN,
}

/** Pages of the refresh button. */
enum Price {
  GEMS = 0,
  FREE = 2,
  VIDEO = 3,
}

const SPRIGS = ['icon0', 'icon1', 'icon2'];
/** The alpha of a flower that is not there yet. */
const WISHED = 0.35;

export class UIGardenVaseWindow extends UIBaseWindow {
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('quality.QualityCtrl') private qualityCtrl!: PageController;
  @uiChild('vase') private vase!: UIPanel;
  @uiChild('customerIcon') private customerIcon!: UILoader;
  @uiChild('lbTalk') private lbTalk!: UIText;
  @uiChild('lbLeftNums') private lbLeftNums!: UIText;
  @uiChild({ name: 'rewardList', onRender: () => showReward, onClick: () => tellOfReward })
  private rewardList!: UIList<Count>;
  @uiChild({
    name: 'list',
    onRender: (window: UIGardenVaseWindow) => window.showFlower,
    onClick: () => tellOfFlower,
  })
  private list!: UIList<WantedFlower>;
  /**
   * This button has a handler of its own instead of `tells`, because its notification has to wait
   * for the transition.
   */
  @uiChild({ name: 'btnStickFlower', onClick: (window: UIGardenVaseWindow) => window.onBtnStickFlowerClicked })
  private btnStickFlower!: UIButton;
  @uiChild({ name: 'btnGetRewards', tells: 'get_reward' }) protected btnGetRewards!: UIButton;
  @uiChild({ name: 'btnRefresh', tells: 'refresh' }) btnRefresh!: UIButton;
  @uiChild({ name: 'btnDouble', tells: 'offer_card' }) private btnDouble!: UIButton;
  @uiChild('btnRefresh.BuyType') private buyType!: PageController;
  @uiChild('BtnClose') btnClose!: UIButton;
  /**
   * Copy of the view model's flag, so that a tap can be refused before sound and transition start.
   */
  private canClick = true;
  /** The player has put the flowers in, and the server has yet to say so. */
  private isBeingFilled = false;
  /**
   * The order drawn last, kept to tell a new order from an update of the same one.
   */
  private orderId = 0;

  protected override _assetConfig = { pkgName: 'UIGarden', resName: 'Vase' };

  @bindable(UIGardenVaseController, 'flowers')
  protected onBindableFlowers({ flowers, orderId, quality, status }: UIGardenVaseController) {
    // The view model holds null until it has found the vase.
    if (!flowers) return;
    const isGiven = status === StickFlowerStatus.STICKED;
    // Rows of one kind share the bag: with 4 held and two rows of 3, the rows get 4 and 1, so the
    // second is short and the page becomes SHORT.
    const wanted = isGiven ? givenFlowers(flowers) : shareFlowers(flowers);
    // The page is set before the list gets its items, because `showFlower` reads it to choose the
    // state of a cell.
    if (isGiven) this.stateCtrl.page = State.GIVEN;
    else this.stateCtrl.page = wanted.every(isEnough) ? State.READY : State.SHORT;
    // Quality counts from 1 and pages from 0.
    this.qualityCtrl.page = quality - 1;
    this.list.items = wanted;
    this.showSprigs(wanted);
    // An update that arrives while the request is under way must not fade the flowers that were
    // just put in.
    this.fillVase(isGiven || this.isBeingFilled);
    // An update of the same order redraws without playing the entrance again.
    if (orderId !== this.orderId) this.view.transition('t0').play();
    this.orderId = orderId;
  }

  /** Kinds come again until the vase is full. */
  private showSprigs(wanted: readonly WantedFlower[]) {
    // Two kinds on three places give first, second, first. An empty order finds no flower for any
    // place, which the optional chaining tolerates.
    for (const [place, sprig] of this.sprigs.entries()) {
      sprig.url = Utils.iconOf(wanted[place % wanted.length]?.flower.flowerConf?.SprigAssets, 'Icons');
    }
  }

  /** What is only wished for can hardly be seen. */
  private fillVase(isFull: boolean) {
    for (const sprig of this.sprigs) sprig.alpha = isFull ? 1 : WISHED;
  }

  private get sprigs() {
    return SPRIGS.map((name) => this.vase.child<UILoader>(name)!);
  }

  private showFlower(wanted: WantedFlower, cell: UIPanel) {
    const { flower, held } = wanted;
    const state = isEnough(wanted) ? WantedState.ENOUGH : WantedState.SHORT;
    const isGiven = this.stateCtrl.page === State.GIVEN;
    // The count stops at what is needed: 8 held for 5 reads as 5, while 2 held stays 2.
    showWanted(cell, flower, Math.min(held, flower.nums), isGiven ? WantedState.GIVEN : state);
  }

  /**
   * Bound to the level alone; `onShow` sets `vaseId` before it, so both belong to the same vase.
   */
  @bindable(UIGardenVaseController, 'vaseLevel')
  protected onBindableFurnitureLevel({ vaseId, vaseLevel }: UIGardenVaseController) {
    this.vase.child<UILoader>('icon')!.url = Utils.getFurnitureIcon(vaseId, vaseLevel) ?? '';
  }

  @bindable(UIGardenVaseController, 'rewards')
  protected onBindableRewards({ rewards }: UIGardenVaseController) {
    this.rewardList.items = rewards ?? [];
  }

  @bindable(UIGardenVaseController, 'todyLeftNums')
  protected onBindableLeftNums({ maxStickedNums, todyLeftNums }: UIGardenVaseController) {
    // The field counts finished orders, so 3 done of 10 shows 7/10. The lower bound keeps the
    // number from going negative.
    this.lbLeftNums.fill({ nums: `${Math.max(0, maxStickedNums - todyLeftNums)}/${maxStickedNums}` });
  }

  @bindable(UIGardenVaseController, 'customerId')
  protected onBindableCustomerId({ customerId }: UIGardenVaseController) {
    const customer = Configs.get('Customer', customerId);
    if (!customer) return;
    this.customerIcon.url = Utils.iconOf(customer.Icon);
    this.lbTalk.text = textOf(customer.FlowerTalk);
  }

  @bindable(UIGardenVaseController, 'todayRefreshNums')
  protected onBindableCanRefresh({ maxFreeRefreshNums, todayRefreshNums }: UIGardenVaseController) {
    const limits = GameConfigUtil.stickFlowerRefreshTimes;
    // Without limits in the configuration the button is disabled and its price stays as it was.
    this.btnRefresh.enabled = limits !== null && todayRefreshNums < limits.total;
    if (!limits) return;
    // Free refreshes are used up first, then videos, then gems. With 1 free, 2 by video and 5 in
    // total, 0 done gives -1 and FREE, 1 and 2 done give VIDEO, 3 and 4 give GEMS, and 5 disables
    // the button.
    const paid = todayRefreshNums - maxFreeRefreshNums;
    const price = paid < 0 ? Price.FREE : paid < limits.ads ? Price.VIDEO : Price.GEMS;
    showPrice(this.buyType, price, Price.GEMS, this.btnRefresh);
    if (price === Price.GEMS) this.btnRefresh.title = `x${limits.gems}`;
  }

  @bindable(UIGardenVaseController, 'isCardOffered')
  protected showCardOffer({ isCardOffered }: UIGardenVaseController) {
    this.btnDouble.visible = isCardOffered;
  }

  /** What was refused leaves the vase again. */
  @bindable(UIGardenVaseController, 'canClick')
  protected onBindableCanClick({ canClick, status }: UIGardenVaseController) {
    this.canClick = canClick;
    // Nothing is redrawn when a request starts, so the flowers stay visible until it ends. From
    // then on the status alone decides.
    if (!canClick) return;
    this.isBeingFilled = false;
    this.fillVase(status === StickFlowerStatus.STICKED);
  }

  /** The flowers are in the vase before the server hears of them. */
  private onBtnStickFlowerClicked(_button: UIButton, touch: NodeTouch) {
    touch.stop();
    if (!this.canClick) return;
    void Zorv.audioManager.playOneShot('Garden@Order');
    // `canClick` is still true during the transition, so the button itself has to ignore touches,
    // or a second tap would start it again.
    this.btnStickFlower.touchable = false;
    this.isBeingFilled = true;
    this.fillVase(true);
    this.vase.transition('QuickStickFlower').play({
      // The request starts only here; afterwards `canClick` takes over the guarding of the button.
      onEnd: () => {
        this.notify('stick_flower');
        this.btnStickFlower.touchable = true;
      },
    });
  }
}

function tellOfReward(reward: Count, _cell: UIPanel, touch: NodeTouch) {
  touch.stop();
  tellAboutReward(reward);
}

function tellOfFlower(wanted: WantedFlower, _cell: UIPanel, touch: NodeTouch) {
  touch.stop();
  playClick();
  const { id, rewards } = wanted.flower;
  // With enough flowers the tap shows what this flower earns; otherwise it shows where to get
  // more.
  if (isEnough(wanted)) void Utils.showItemDetails(rewards);
  else void Utils.showItemGetWay(ItemGetWayId.FLOWER_NOT_ENOUGH, id);
}
