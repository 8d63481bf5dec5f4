/*
 * Draws the two boards of ingredients and the chest, and turns taps into events for the
 * controller. A study goes out with its room and with `showStudy`, which the controller calls back
 * once the outcome is known; the figures then play and the rewards follow. `_isPlaying` spans that
 * whole round and holds back further studies and the closing of the window. Tab, counts and score
 * return through bindings.
 */
import type { NodeTouch } from '@engine/touch';
import { type PageController, setClass, type UIButton, type UIObject, type UISkeleton, type UIText } from '@uikit';
import { GameSystem } from '@/framework/game-system';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { FuncId, ItemId, RoomType, UIName } from '@/game/common/vocabulary';
import { FuncModel } from '@/models/functions/func-model';
import { PaymentUtility } from '@/services/payment-utility';
import { JumpUtil } from '@/ui/jump-util';
import { applyGate } from '@/ui/main-screen/function-gates';
import { UIMixGameTreasureChestItem } from './ui-mix-game-treasure-chest-item';
import { type OnStudied, UIResearchController } from './ui-research-controller';

type Handler = (button: UIButton, touch: NodeTouch) => void;

type Cells = readonly [name: string, item: ItemId][];

/**
 * Must keep the order of the controller's `FOODS`: the first count, that of meat, lands in
 * `KitchenFood0`.
 */
const kitchenFood: Cells = [
  ['KitchenFood0', ItemId.MEAT],
  ['KitchenFood1', ItemId.SEAFOOD],
  ['KitchenFood2', ItemId.VEGETABLE],
  ['KitchenFood3', ItemId.FRUITS],
];
/**
 * These items only decide which details a tap opens. The numbers come by position from the
 * controller, which hands over the same array as for the kitchen.
 */
const bbqFood: Cells = [
  ['BBQFood0', ItemId.SOUR],
  ['BBQFood1', ItemId.SWEET],
  ['BBQFood2', ItemId.BITTER],
  ['BBQFood3', ItemId.CHILI],
];

export class UIResearchWindow extends UIBaseWindow {
  /**
   * Works both ways: the controller sets the page, and a change of the page is told to the
   * controller.
   */
  @bindable(UIResearchController, 'tableCtrl')
  @uiChild({ name: 'TableCtrl', tells: 'tab_changed' })
  protected tableCtrl!: PageController;
  @bindable(UIResearchController, 'funCtrl') @uiChild('funcCtrl') protected funcCtrl!: PageController;

  @uiChild({ name: 'BtnUpgrade', onClick: (window: UIResearchWindow) => window.asksFor('research') })
  btnUpgrade!: UIButton;
  @uiChild({ name: 'BtnTenUpgrade', onClick: (window: UIResearchWindow) => window.asksFor('researchTen') })
  btnUpgradeTen!: UIButton;
  @uiChild({ name: 'BtnKitchenFoodGet', onClick: () => goForFood }) btnKitchenFoodGet!: UIButton;
  @uiChild({ name: 'BtnBBQFoodGet', onClick: () => goForFood }) btnBBQFoodGet!: UIButton;
  @uiChild({ name: 'BtnBoard', onClick: () => goToBoard }) private btnBoard!: UIButton;
  @uiChild({ name: 'BtnClose1', onClick: (window: UIResearchWindow) => window.onBtnCloseClicked })
  protected btnClose!: UIButton;

  @uiChild('lovely') private lovely!: UISkeleton;
  @uiChild('Kitchen') private kitchen!: UISkeleton;
  @uiChild('BBQ') private bbq!: UISkeleton;

  @uiChild('researchGuaranteed') private researchGuaranteed!: UIObject;
  @uiChild({ name: 'researchGuaranteed.BarMixBox', tells: 'gain_reward' }) barMixBox!: UIMixGameTreasureChestItem;
  @uiChild('researchGuaranteed.lbReward') private lbReward!: UIText;

  protected override _assetConfig = { pkgName: 'UIResearch', resName: 'Main' };
  /** True from the tap on a study until its animation has ended. */
  private _isPlaying = false;

  constructor() {
    super();
    // Registered in the constructor, before the window is shown, because `barMixBox` is used as
    // this class when it calls `shopBreathe` and `show`.
    setClass('ui://UIResearch/ItemMixBox', UIMixGameTreasureChestItem);
  }

  override onShow() {
    super.onShow();
    for (const [name, item] of [...kitchenFood, ...bbqFood]) {
      this.view.child(name)!.on('tap', () => {
        playClick();
        this.openUI(UIName.ELEM_DETAILS, item);
      });
    }
    // The card that opens ten studies has to be bought, so the button goes when payment is closed.
    this.btnUpgradeTen.visible = !PaymentUtility.isPaymentClosed();
    this.barMixBox.shopBreathe();
    this.researchGuaranteed.visible = this.getSystem(FuncModel).isUnlockFunc(FuncId.STAMINA_FULL);
    for (const button of [this.btnKitchenFoodGet, this.btnBBQFoodGet]) {
      applyGate(button, { func: FuncId.MIX_GAME, window: UIName.MIX_GAME });
    }
    applyGate(this.btnBoard, { func: FuncId.CHESSBOARD, window: UIName.RESEARCH_CHESSBOARD });
  }

  /**
   * Left empty on purpose of overriding: the base class's own animation does not run for this
   * window.
   */
  override doShowAnimation() {}

  @bindable(UIResearchController, 'kitchenFoodNums')
  protected showKitchenFood({ kitchenFoodNums }: UIResearchController) {
    this.showFood(kitchenFood, kitchenFoodNums);
  }

  @bindable(UIResearchController, 'bbqFoodNums')
  protected showBBQFood({ bbqFoodNums }: UIResearchController) {
    this.showFood(bbqFood, bbqFoodNums);
  }

  @bindable(UIResearchController, 'guaranteeScore')
  protected showGuarantee({ guaranteeScore: num, guaranteeTotalScore: allnum }: UIResearchController) {
    this.barMixBox.show(num, allnum);
    this.lbReward.fill({ num, allnum });
  }

  private showFood(cells: Cells, nums: readonly number[]) {
    // Goes by the counts, so an empty array leaves the cells untouched, and there must be a cell
    // for each count.
    for (const [index, count] of nums.entries()) {
      const [name] = cells[index]!;
      this.view.child<UIText>(`${name}.Nums`)!.text = String(count);
      this.view.controller(`${name}.StateCtrl`)!.page = count > 0 ? 1 : 0;
    }
  }

  /**
   * Builds the handler for a study button; `event` picks between one study and ten.
   */
  protected asksFor(event: string): Handler {
    return (_button, touch) => {
      touch.stop();
      playClick();
      // Both figures must be loaded, since `showStudy` may play either. A tap turned away here
      // leaves the flag alone.
      if (this._isPlaying || !this.kitchen.ready || !this.bbq.ready) return;
      // Set before the event goes out: a refusal may call `showStudy` while `notify` is still
      // running, and setting the flag afterwards would lock the window.
      this._isPlaying = true;
      this.notify(event, this.tableCtrl.page ? RoomType.BBQ : RoomType.KITCHEN, this.showStudy);
    };
  }

  /** The rewards come when the cook jumps for joy. */
  private readonly showStudy: OnStudied = (room, reward) => {
    // Covers a refusal, a missing reply, and a window that was closed meanwhile. In the last case
    // the rewards are still shown, just without the animation.
    if (!reward || !this.isValid) {
      this._isPlaying = false;
      reward?.();
      return;
    }
    // Goes by the room of the request, not by the current tab, which the player may have changed
    // while waiting.
    if (room === RoomType.KITCHEN) playOnce(this.kitchen, 'RandD_C', 'idle_1_C');
    else playOnce(this.bbq, 'RandD_S', 'idle_1_S');
    void Zorv.audioManager.playOneShot('yanfajiemian');
    // The first event in the animation brings the rewards. The listener removes itself before
    // that, so that later events cannot show them again.
    this.lovely.setEventListener(() => {
      this.lovely.setEventListener(null);
      reward();
    });
    // Only the end of this figure's motion frees the window; the cook at the stove or grill has no
    // say in it.
    playOnce(this.lovely, 'RandD', 'idle_1', () => {
      this._isPlaying = false;
    });
  };

  protected onBtnCloseClicked(_button: UIButton, touch: NodeTouch) {
    touch.stop();
    playClick();
    if (!this._isPlaying) this.close();
  }
}

/**
 * Plays `motion` once and goes over to the looping `idle`, which has already begun when `onDone`
 * runs.
 */
function playOnce(figure: UISkeleton, motion: string, idle: string, onDone?: () => void) {
  figure.setAnimation(motion, false, () => {
    figure.setAnimation(idle, true);
    onDone?.();
  });
}

function goForFood(_button: UIButton, touch: NodeTouch) {
  touch.stop();
  playClick();
  if (GameSystem.get(FuncModel).isUnlockFuncTips(FuncId.MIX_GAME)) void Zorv.uiManager.show(UIName.MIX_GAME);
}

function goToBoard() {
  playClick();
  JumpUtil.jump('ResearchChessboard');
}
