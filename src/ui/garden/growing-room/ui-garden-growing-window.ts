/*
 * Draws the growing room from the fields of UIGardenGrowingController; the buttons and the flower
 * list only send events back to it. Each bound method redraws its own part, and showPage is shared
 * by showState and showFlower because the page depends on both the state and the selected flower.
 * The cells take the chosen flower, the free pot and the lock from this window, so these are set
 * before the lists are filled.
 */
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
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import type { Count } from '@/game/common/records';
import { textOf } from '@/game/common/text-of';
import { Utils } from '@/game/items/utils';
import { WishingBottleModel } from '@/models/garden/gardening-level/wishing-bottle-model';
import type { GardenGrowingInfo } from '@/models/garden/growing-room/garden-growing-info';
import { TweenUtil } from '@/services/tween-util';
import { showPrice } from '@/ui/widgets/show-price';
import { UIGardenGrowingConsumeItem } from './ui-garden-growing-consume-item';
import { GrowingState, UIGardenGrowingController } from './ui-garden-growing-controller';
import { UIGardenGrowingItem } from './ui-garden-growing-item';

/**
 * Pages of the StateCtrl inside the pot, not of the window's own controller of that name.
 */
enum Pot {
  EMPTY,
  GROWING,
  BLOOM,
}

const CLOCK = 'hh:mm:ss';
/** The flower is looked at before it is collected. */
const SECONDS_TO_ADMIRE = 2;

export class UIGardenGrowingWindow extends UIBaseWindow {
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('EnoughCtrl') enoughCtrl!: PageController;
  @uiChild('LockCtel') private lockCtrl!: PageController;
  @uiChild('BusyCtrl') private busyCtrl!: PageController;
  @uiChild('GardenerCtrl') private gardenerCtrl!: PageController;
  @uiChild({
    name: 'list',
    classType: UIGardenGrowingItem,
    onRender: (window: UIGardenGrowingWindow) => window.renderFlower,
    tells: 'select_flowerid',
  })
  private list!: UIList<GardenGrowingInfo>;
  @uiChild({
    name: 'consumelist',
    classType: UIGardenGrowingConsumeItem,
    onRender: (window: UIGardenGrowingWindow) => window.renderMaterial,
  })
  private consumeList!: UIList<Count>;
  @uiChild('flowerpot') private pot!: UIPanel;
  @uiChild('growtime') private growTime!: UIProgressBar;
  @uiChild('growtime.lbTime') private lbTime!: UIText;
  @uiChild('GrowingSpine') private spine!: UISkeleton;
  @uiChild({ name: 'btnStart', tells: 'btn_start' }) btnStart!: UIButton;
  @uiChild({ name: 'btnJump', tells: 'btn_jump' }) protected btnJump!: UIButton;
  @uiChild({ name: 'btnLevel', tells: 'btn_jump' }) protected btnLevel!: UIButton;
  @uiChild({ name: 'btnCompleted', tells: 'btn_completed' }) private btnCompleted!: UIButton;
  @uiChild({ name: 'btnADSpeedUp', tells: 'btn_adspeedup' }) private btnVideo!: UIButton;
  @uiChild({ name: 'btnDiamondSpeedUp', tells: 'btn_diamondspeedup' }) private btnGems!: UIButton;
  /** What a tutorial points at. */
  @uiChild('guideRect') guideRect!: UIObject;

  private chosen = 0;
  private isPotFree = true;
  /**
   * The last state handled by showState, kept so that the bloom plays when the state changes and
   * not on each update.
   */
  private state: GrowingState | null = null;

  protected override _assetConfig = { pkgName: 'UIGarden', resName: 'Growing' };

  override onShow() {
    super.onShow();
    // Hidden until showFlower has a flower that could be started.
    this.btnStart.visible = false;
    this.spine.setAnimation('idle', true);
  }

  /** The cell of that flower, which comes into view. */
  getGrowingItemById(flowerId: number) {
    // A flower that is not in the list gives null and leaves the list where it is.
    const index = this.list.items.findIndex(({ id }) => id === flowerId);
    if (index < 0) return null;
    this.list.scrollTo(index);
    return this.list.cellAt(index);
  }

  @bindable(UIGardenGrowingController, 'cultivationController')
  protected showState(room: UIGardenGrowingController) {
    // Comes before the comparison, since the page has to be redrawn even when the state is the
    // same as before.
    this.showPage(room);
    if (room.cultivationController === this.state) return;
    this.state = room.cultivationController;
    // Any change of state hides the button again; in DONE it comes back once the bloom has been on
    // show for SECONDS_TO_ADMIRE.
    this.btnCompleted.visible = false;
    if (this.state !== GrowingState.DONE) return;
    this.pot.transition('bloom').play();
    this.waitAsync(SECONDS_TO_ADMIRE, () => {
      this.btnCompleted.visible = true;
    });
  }

  @bindable(UIGardenGrowingController, 'cultivatableFlowerSeeds')
  protected showFlowers({ cultivatableFlowerSeeds, growingFlowerId, selectedFlowerId }: UIGardenGrowingController) {
    // Both are read by renderFlower, so they are set before the list gets its items.
    this.chosen = selectedFlowerId;
    this.isPotFree = growingFlowerId === 0;
    this.list.items = cultivatableFlowerSeeds;
    // Called for its scrolling; the cell that it returns is not needed here.
    this.getGrowingItemById(selectedFlowerId);
  }

  @bindable(UIGardenGrowingController, 'flowerData')
  protected showFlower(room: UIGardenGrowingController) {
    const { flowerData } = room;
    // The controller sets flowerData to null on closing, and then there is nothing to draw.
    if (!flowerData) return;
    this.chosen = flowerData.id;
    this.btnStart.visible = true;
    // Has to come before the materials are filled in, because renderMaterial reads the lock from
    // this page.
    this.lockCtrl.page = flowerData.isUnlock() ? 0 : 1;
    this.pot.child<UIText>('lbFlowerName')!.text = textOf(flowerData.itemConf?.Name);
    this.consumeList.items = room.selectedFlowerSeedConsumption;
    this.showPage(room);
  }

  @bindable(UIGardenGrowingController, 'isItemSatisfied')
  protected showMaterials({ isItemSatisfied }: UIGardenGrowingController) {
    this.enoughCtrl.page = isItemSatisfied ? 1 : 0;
    // The cells read the stock while they are drawn, so the same items have to be rendered again
    // to show new amounts.
    this.list.refresh();
    this.consumeList.refresh();
  }

  @bindable(UIGardenGrowingController, 'remainCultivateTime')
  protected showTime(room: UIGardenGrowingController) {
    const { remainCultivateTime, selectedFlowerCostTime } = room;
    // The flower in the pot shows the time it has left, any other one the whole time it would
    // take. With 150 of 600 seconds left the bar stands at a quarter; for a flower that is not
    // planted it is full.
    const seconds = isGrowing(room) ? remainCultivateTime : selectedFlowerCostTime;
    this.growTime.max = selectedFlowerCostTime;
    this.growTime.value = seconds;
    this.lbTime.text = Zorv.Utility.secondFormat(seconds, CLOCK);
  }

  @bindable(UIGardenGrowingController, 'diamondSpeedUpNum')
  protected showGemPrice({ diamondSpeedUpNum }: UIGardenGrowingController) {
    this.btnGems.child<UIText>('nums')!.fill({ nums: diamondSpeedUpNum });
  }

  @bindable(UIGardenGrowingController, 'adCooldownTime')
  protected showCooldown({ adCooldownTime, adSpeedUpTime }: UIGardenGrowingController) {
    this.btnVideo.controller('CDCtrl')!.page = adCooldownTime > 0 ? 1 : 0;
    // During the cooldown the button takes no touches, so no video can be asked for before the
    // time is up.
    this.btnVideo.touchable = adCooldownTime <= 0;
    // The time is given in seconds and shown in minutes: 1800 becomes 30.
    this.btnVideo.child<UIText>('title')!.fill({ time: adSpeedUpTime / 60 });
    TweenUtil.guiCountdown(this.btnVideo.child('nums'), adCooldownTime);
  }

  private renderFlower(flower: GardenGrowingInfo, cell: UIGardenGrowingItem) {
    cell.show(flower, flower.id === this.chosen, this.isPotFree);
  }

  private renderMaterial(material: Count, cell: UIGardenGrowingConsumeItem) {
    // Page 1 means that the selected flower is locked; showFlower has set it.
    cell.show(material, this.lockCtrl.page === 1);
  }

  /** A flower that is looked at while another one grows is shown as if the pot were free. */
  private showPage(room: UIGardenGrowingController) {
    const { cultivationController, growingFlowerId } = room;
    // Nothing is known before the first answer, so the page stays as it is.
    if (cultivationController === null) return;
    // With flower 5 in the pot and 8 selected, 8 is drawn in state IDLE and BusyCtrl turns to page
    // 1; once 5 is selected again, its real state returns and BusyCtrl goes back to 0.
    const isAhead = growingFlowerId > 0 && !isGrowing(room);
    const state = isAhead ? GrowingState.IDLE : cultivationController;
    this.busyCtrl.page = isAhead ? 1 : 0;
    // What speeds it up comes where the player has just tapped.
    showPrice(this.stateCtrl, state, GrowingState.RUNNING, this.btnStart);
    this.gardenerCtrl.page = this.getSystem(WishingBottleModel).isHighest() ? 1 : 0;
    this.pot.controller('StateCtrl')!.page = pots[state];
    this.pot.child<UILoader>('flower')!.url = pictureOf(room.flowerData, state);
    // The time depends on which flower is selected too, so it is redrawn here and not only when
    // the remaining time changes.
    this.showTime(room);
  }
}

/**
 * IDLE shares the page of RUNNING: the selected flower already stands in the pot, but pictureOf
 * gives it the full picture instead of the bud.
 */
const pots: Readonly<Record<GrowingState, Pot>> = {
  [GrowingState.IDLE]: Pot.GROWING,
  [GrowingState.RUNNING]: Pot.GROWING,
  [GrowingState.DONE]: Pot.BLOOM,
  [GrowingState.NOTHING]: Pot.EMPTY,
};

/** The selected flower is the one in the pot. */
const isGrowing = ({ growingFlowerId, selectedFlowerId }: UIGardenGrowingController) =>
  growingFlowerId > 0 && growingFlowerId === selectedFlowerId;

/** Picture of the flower; a bud while it grows. */
function pictureOf(flower: GardenGrowingInfo | null, state: GrowingState) {
  const icon = flower?.itemConf?.Icon ?? '';
  // If getIconURL gives an empty address for the bud, the ordinary icon is used instead.
  const bud = state === GrowingState.RUNNING ? Utils.getIconURL(`${icon}_bud`) : '';
  return bud || Utils.iconOf(icon);
}
