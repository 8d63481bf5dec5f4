/*
 * Shows the machine and plays its draws. A tap passes whenIdle and reaches the controller through
 * draw; the answer starts showDraw, where lights run over the capsules and stay on the chosen ones
 * before openCapsules takes over. That step writes the new status into the records shared with the
 * controller and opens the prizes window. isDrawing is set at the tap and cleared there, or on an
 * answer without draws; until then the window will not close. The bound methods redraw the rest
 * when a field of the controller changes.
 */
import type { PageController, UIButton, UIList, UILoader, UIPanel, UIProgressBar, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import { ItemId, ShopVipIds, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { PaymentUtility } from '@/services/payment-utility';
import { PromptUtil } from '@/services/prompt-util';
import { JumpUtil } from '@/ui/jump-util';
import { UICapsuleItem } from './ui-capsule-item';
import { type Draw, MOST_AT_ONCE, type PoolEntry, UIGameConsoleController } from './ui-game-console-controller';

const FLASHES = 10;
/** Seconds: how long the light runs, when it stays, when the capsules open. */
const MARQUEE = { run: 1, choose: 1.34, open: 2.34 };
/**
 * With one capsule left there is nothing to choose from: a run of 0 skips the flashes, and the
 * capsule opens a second sooner.
 */
const LAST_ONE = { run: 0, choose: 0.01, open: 1.34 };

export class UIGameConsoleWindow extends UIBaseWindow {
  @uiChild('btnPlayOne') btnPlayOne!: UIButton;
  @uiChild('btnPlayMore') private _btnPlayMore!: UIButton;
  @uiChild({ name: 'btnDetails', onClick: (window: UIGameConsoleWindow) => window.onBtnDetailsClicked })
  protected _btnDetails!: UIButton;
  @uiChild('btnAd') private _btnRefresh!: UIButton;
  @uiChild('btnLuckyCoins') private _btnLuckyCoins!: UIButton;
  @uiChild('btnVip') private _btnVip!: UIButton;
  @uiChild('btnVip.card') private cardTag!: UIPanel;
  @uiChild('btnVip.BuyCtrl') private _buyCtrl!: PageController;
  @uiChild('btnVip.nums') private _vipNums!: UIText;
  @uiChild('btnVip.progressBar') private _vipProgressBar!: UIProgressBar;
  @uiChild('StateCtrl') private _stateCtrl!: PageController;
  @uiChild('ChoiceCtrl') private choiceCtrl!: PageController;
  @bindable(UIGameConsoleController, 'lotteryPools')
  @uiChild({ name: 'list', classType: UICapsuleItem })
  private _list!: UIList<PoolEntry>;

  protected override _assetConfig = { pkgName: 'UIGameConsole', resName: 'Main' };
  /** True from the tap on a draw until the capsules are open. */
  private isDrawing = false;

  override onShow() {
    super.onShow();
    void Zorv.audioManager.playOneShot('BlindBox@Resst');
    this._btnLuckyCoins.offAll(this._btnLuckyCoins);
    this.whenIdle(this.btnPlayOne, () => this.draw('lottery_one'));
    this.whenIdle(this._btnPlayMore, () => this.draw('lottery_more'));
    this.whenIdle(this._btnRefresh, () => this.notify('refresh'));
    this.whenIdle(this._btnVip, this.offerCard);
    this.whenIdle(this._btnLuckyCoins, () => {
      // Closed before the jump, so the shop does not open on top of the machine.
      this.close();
      JumpUtil.jump('Shop');
    });
  }

  private whenIdle(button: UIButton, act: () => void) {
    button.on('tap', () => {
      playClick();
      // A tap that comes too early still clicks but does nothing more. `call` lets a method be
      // handed over unbound, as offerCard is.
      if (!this._delayTag && !this.isDrawing) act.call(this);
    });
  }

  // The pool and the player's purse

  @bindable(UIGameConsoleController, 'luckyCoins')
  protected showCosts() {
    // The number for the second button follows from the pool: 20 undrawn give 5, 2 give 2, and 0
    // gives 5.
    const luckyCoins = Utils.getItemNums(ItemId.LUCKY_COIN);
    // An empty machine is about to be filled.
    const count = Math.min(this.undrawn().length || MOST_AT_ONCE, MOST_AT_ONCE);
    showCost(this.btnPlayOne, 1, luckyCoins);
    showCost(this._btnPlayMore, count, luckyCoins);
    this._btnPlayMore.title = I18n.t('KEY_UI_TEXT001', count);
    // Page 1 is for the last capsule, where a second button would only repeat the first.
    this.choiceCtrl.page = count === 1 ? 1 : 0;
  }

  @bindable(UIGameConsoleController, 'freeLotteryTimers')
  protected showFreeDraw({ freeLotteryTimers }: UIGameConsoleController) {
    this._stateCtrl.page = freeLotteryTimers <= 0 ? 0 : 1;
    this.showCosts();
  }

  @bindable(UIGameConsoleController, 'accumulateLuckyCoin')
  protected showProgress({ accumulateLuckyCoin, progressMax, progressCur }: UIGameConsoleController) {
    this._vipNums.fill({ nums: accumulateLuckyCoin });
    this._vipProgressBar.max = progressMax;
    this._vipProgressBar.moveTo(progressCur, 0.5);
  }

  @bindable(UIGameConsoleController, 'isPurchaseLuckyBoxVip')
  protected showCard({ isPurchaseLuckyBoxVip }: UIGameConsoleController) {
    this._buyCtrl.page = isPurchaseLuckyBoxVip ? 1 : 0;
    this.cardTag.visible = !PaymentUtility.isPaymentClosed();
    // The button sells the card, so it is dead once the card is owned or while it cannot be paid
    // for.
    this._btnVip.touchable = !isPurchaseLuckyBoxVip && this.cardTag.visible;
  }

  @bindable(UIGameConsoleController, 'adLimitCtrl')
  protected showRefresh({ adLimitCtrl }: UIGameConsoleController) {
    this._btnRefresh.enabled = adLimitCtrl === 1;
  }

  /** Places in the pool. */
  private undrawn() {
    // Keeps the index, not the entry: statuses 1, 0, 0 give 1 and 2.
    return this._list.items.flatMap(({ lotteryInfo }, index) => (lotteryInfo.status === 0 ? [index] : []));
  }

  // A draw

  private draw(event: 'lottery_one' | 'lottery_more') {
    // Set before the controller hears of the tap: if it is still busy it can call back at once,
    // and setting this afterwards would leave the window locked.
    this.isDrawing = true;
    this.notify(event, (draws?: readonly Draw[], incLuckyCoin = 0) => {
      if (draws?.length) this.showDraw(draws, incLuckyCoin);
      else this.isDrawing = false;
    });
  }

  private showDraw(draws: readonly Draw[], incLuckyCoin: number) {
    // The window may have gone while the reply was on its way.
    if (!this.isValid) return;
    void Zorv.audioManager.playOneShot('BlindBox@Marquee');
    // Read before any status changes, so the drawn capsules still take part in the run.
    const undrawn = this.undrawn();
    const { run, choose, open } = undrawn.length > 1 ? MARQUEE : LAST_ONE;
    // No tap gets in until the capsules open.
    Zorv.Utility.lockScreen(open);
    if (run) {
      // The flashes are dealt out in turn and then shuffled. With 3 capsules left, one gets 4 of
      // the 10 and the others 3 each, in a mixed order.
      const way = Zorv.Utility.shuffleArray(
        Array.from({ length: FLASHES }, (_, flash) => undrawn[flash % undrawn.length]!),
      );
      for (const [flash, index] of way.entries()) {
        // The flashes start 0.1 seconds apart, the first at 0 and the last at 0.9.
        this.waitAsync((run * flash) / FLASHES, () => this.capsuleAt(index)?.shine('qd'));
      }
    }
    // The chosen capsules light up together, 0.44 seconds after the last flash has started.
    this.waitAsync(choose, () => {
      for (const { index } of draws) this.capsuleAt(index)?.shine('xz');
    });
    this.waitAsync(open, () => this.openCapsules(draws, incLuckyCoin));
  }

  private openCapsules(draws: readonly Draw[], incLuckyCoin: number) {
    for (const { index, status } of draws) {
      const entry = this._list.items[index];
      // The controller holds the same record, so its count of what is left drops here too, before
      // the prizes window can close and ask for it.
      if (entry) entry.lotteryInfo.status = status;
      this.capsuleAt(index)?.open(status);
    }
    // Has to follow the loop, as it counts the undrawn: 5 less 3 drawn puts 2 on the second
    // button.
    this.showCosts();
    this.openUI(UIName.GAME_CONSOLE_REWARDS, draws, incLuckyCoin);
    void Zorv.audioManager.playOneShot('BlindBox@Open');
    this.isDrawing = false;
  }

  private capsuleAt(index: number) {
    return this._list.cellAt<UICapsuleItem>(index);
  }

  /** What was paid for is shown first. */
  override close() {
    // A call during a draw is dropped, not kept for later.
    if (!this.isDrawing) super.close();
  }

  protected onBtnDetailsClicked() {
    // This button is wired by `uiChild` and not by whenIdle, so it plays the click itself.
    playClick();
    this.openUI(UIName.GAME_CONSOLE_DETAILS);
  }

  private offerCard() {
    void PromptUtil.showPaiLianVip(ShopVipIds.VIP_LUCKY_BOX_CARD);
  }
}

/** Shows the price in lucky coins, with gems for those that are missing. */
function showCost(button: UIPanel, count: number, luckyCoins: number) {
  const isEnough = luckyCoins >= count;
  // For 5 draws with 3 coins the label shows only the gems for the missing 2, not the coins that
  // are spent as well.
  const price = isEnough ? count : Utils.gemsToGameCurrency(count - luckyCoins);
  button.child<UILoader>('n7')!.url = Utils.getItemMiniIconById(isEnough ? ItemId.LUCKY_COIN : ItemId.GEM);
  button.child<UIText>('lbNums')!.text = `x${price}`;
}
