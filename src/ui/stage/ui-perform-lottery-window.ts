/*
 * Turns the player's tickets into a number of draws and a price, and plays the slot machine. A
 * click sends the controller the draws together with a callback; the controller asks the server
 * and calls back with the program on which the reels must stop. While they spin and during the
 * pause after it, isSpinning holds off closing and further clicks.
 */
import { type PageController, setClass, type UIButton, type UISkeleton, type UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import { UIPerformLotteryController } from './ui-perform-lottery-controller';
import { UISlotColumn } from './ui-slot-column';

const MOST_DRAWS = 10;
/** Seconds from one reel to the next. */
const REEL_DELAY = 0.15;
/** Pause at three of a kind, before the prizes cover them. */
const SECONDS_TO_LOOK = 0.6;

export class UIPerformLotteryWindow extends UIBaseWindow {
  @uiChild('Slot.Lottery.left') private left!: UISlotColumn;
  @uiChild('Slot.Lottery.mid') private mid!: UISlotColumn;
  @uiChild('Slot.Lottery.right') private right!: UISlotColumn;
  @uiChild('Slot.Lottery.checkedSpine') private checkedSpine!: UISkeleton;
  @uiChild('Slot.ChooseCtrl') private chooseCtrl!: PageController;
  @uiChild({ name: 'btnPerformTicket', onClick: () => playClick }) private btnPerformTicket!: UIButton;
  @uiChild({ name: 'btnLottery', onClick: (window: UIPerformLotteryWindow) => window.onLotteryClicked })
  private btnLottery!: UIButton;
  @uiChild('btnLottery.lbNums') private lbNums!: UIText;

  protected override _assetConfig = { pkgName: 'UIPerform', resName: 'Lottery' };
  protected override _delayTime = 0;
  private draws = 1;
  private isSpinning = false;

  constructor() {
    super();
    // Ties the resource to UISlotColumn, so that the three reel fields have its show and
    // startSpin.
    setClass('ui://UIPerform/SlotColumn', UISlotColumn);
  }

  /** What was paid for is shown first. */
  override close() {
    if (!this.isSpinning) super.close();
  }

  @bindable(UIPerformLotteryController, 'programs')
  protected showPrograms({ programs }: UIPerformLotteryController) {
    // The controller empties the list on closing; the reels then keep the programs they have.
    if (programs.length) for (const reel of this.reels) reel.show(programs);
  }

  @bindable(UIPerformLotteryController, 'performTicketNums')
  protected showPrice({ performTicketNums, lotteryCfg: { CostNum } }: UIPerformLotteryController) {
    // As many draws as the tickets pay for, from 1 to 10. At 2 tickets a draw, 7 tickets give 3
    // draws for 6, and 50 tickets stop at 10 draws. With 1 ticket a single draw is still offered,
    // and the controller turns it down when clicked.
    this.draws = Math.max(1, Math.min(MOST_DRAWS, Math.floor(performTicketNums / CostNum)));
    this.btnLottery.title = I18n.t('ShowListGacha', this.draws);
    this.lbNums.text = String(this.draws * CostNum);
    this.btnPerformTicket.title = String(performTicketNums);
  }

  private get reels() {
    return [this.left, this.mid, this.right];
  }

  protected onLotteryClicked() {
    playClick();
    // The flag rises only when the server has answered and the reels start; until then the
    // controller's guard holds back a second click.
    if (this.isSpinning) return;
    this.chooseCtrl.page = 0;
    this.notify('btnLottery_clicked', this.draws, (programId: number) => this.startSpin(programId));
  }

  private async startSpin(programId: number) {
    this.isSpinning = true;
    void Zorv.audioManager.playOneShot('BlindBox@Marquee');
    const stops = this.reels.map((reel, place) => {
      // The delays are 0, 0.15 and 0.3 seconds, from left to right. Each reel must call resolve
      // once it is done: if one did not, isSpinning would stay true and the window could not be
      // closed.
      return new Promise<void>((resolve) => reel.startSpin(place * REEL_DELAY, programId, resolve));
    });
    await Promise.all(stops);
    this.chooseCtrl.page = 1;
    this.checkedSpine.setAnimation('idle', true);
    // The controller awaits this method, so the rewards appear only after the pause.
    await new Promise<void>((resolve) => this.waitAsync(SECONDS_TO_LOOK, resolve));
    this.isSpinning = false;
  }
}
