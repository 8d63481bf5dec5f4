/*
 * Runs the surf game step by step: elapsed time gives the distance and picks the stage, the stage
 * sets the speed and the new lines, and the sea then tells what the surfer has touched. Shells
 * raise the count, and a hit costs a life. While _isPause is set, the steps do nothing. Crashes,
 * prompts and countdowns set or hold it, and the controller receives a callback with which it lets
 * the run go on. What onShow sets up outside the view, such as music and game listeners, is undone
 * in onClose.
 */
import { game } from '@engine/game';
import { scheduler } from '@engine/scheduler';
import { stopTweens, tween } from '@engine/tween';
import { type PageController, setClass, type UIButton, type UIObject, type UIPanel, type UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import type { ActivityMingameInfo } from '@/models/events/activity-mingame-info';
import { drawNothingBehind } from './draw-nothing-behind';
import { LANES, SurfLines } from './surf-lines';
import { SurfSea } from './surf-sea';
import { UIMingameSummerCharacter } from './ui-mingame-summer-character';
import { UIMingameSummerController } from './ui-mingame-summer-controller';
import { UIMingameSummerMsgQueue } from './ui-mingame-summer-msg-queue';

const MUSIC = 'Summer@Bgm';
const MUSIC_PRIORITY = 3;
const LIVES = 3;
const STUN_SECONDS = 1;
/**
 * Shell count that earns the first message. Later marks double: 10, 20, 40 and so on.
 */
const FIRST_PRAISED = 10;
const SHAKE = 12;

/**
 * Written in lower case because onKeyDown lowers the pressed key, so that "A" and "a" both steer
 * left.
 */
const keys: Record<string, 'steerLeft' | 'steerRight' | 'askToLeave'> = {
  arrowleft: 'steerLeft',
  a: 'steerLeft',
  arrowright: 'steerRight',
  d: 'steerRight',
  escape: 'askToLeave',
};

/** The surf run, from the first wave to the last. */
export class UIMingameSummerWindow extends UIBaseWindow {
  @bindable(UIMingameSummerController, 'mingameInfo') protected info: ActivityMingameInfo | null = null;
  @uiChild('Character') private character!: UIMingameSummerCharacter;
  @uiChild('MsgQueue') private msgQueue!: UIMingameSummerMsgQueue;
  @uiChild('LifeCtrl') private lifeCtrl!: PageController;
  @uiChild('lbDistance') private lbDistance!: UIText;
  @uiChild('lbConch') private lbConch!: UIText;
  @uiChild('lbCountdown') private lbCountdown!: UIText;
  @uiChild({ name: 'BtnEndGame', onClick: (window: UIMingameSummerWindow) => window.onBtnEndGameClicked })
  protected btnEndGame!: UIButton;
  /** Shows the thumbs what to do. */
  @uiChild('hint') private hint!: UIPanel;
  @uiChild('BtnLeftMove') private btnLeftMove!: UIButton;
  @uiChild('BtnRightMove') private btnRightMove!: UIButton;

  protected override _assetConfig = {
    pkgName: 'UIActivity',
    resName: 'MingameSummer',
    bundleName: 'ui_activity_bundle',
  };
  private sea!: SurfSea;
  private readonly lines = new SurfLines();
  private uncover!: () => void;
  /**
   * Stops time, waves and hits together, and makes the keys do nothing.
   */
  private _isPause = false;
  /** Seconds; each counts as a metre. */
  private _totalElapsed = 0;
  private _numberOfConch = 0;
  private _life = LIVES;
  /** Number of distance bonuses reached so far. */
  private _distanceCount = 0;
  private _conchMsgCount = FIRST_PRAISED;

  constructor() {
    super();
    // The fields for the surfer and the message queue rely on these classes being set for their
    // components.
    setClass('ui://UIActivity/GameCharacter', UIMingameSummerCharacter);
    setClass('ui://UIActivity/GameMsgQueue', UIMingameSummerMsgQueue);
  }

  override onShow() {
    super.onShow();
    Zorv.audioManager.pushBGM(MUSIC, MUSIC_PRIORITY);
    this.uncover = drawNothingBehind(this.view);
    // The sea and the surfer get the same lane objects, in the order of LANES, so both mean the
    // same place by a lane.
    const lanes = LANES.map((lane) => this.view.child(`Cell${lane}`)!);
    this.sea = new SurfSea(this.view, lanes);
    this.character.takeLanes(lanes);
    this.showLives(LIVES);
    this.btnLeftMove.node.on('touchstart', this.steerLeft, this);
    this.btnRightMove.node.on('touchstart', this.steerRight, this);
    // Both game listeners are registered with this window as their target, which is how onClose
    // can drop them with one offAll.
    game.on('keydown', this.onKeyDown, this);
    game.on('show', this.onComeBack, this);
    scheduler.every(0, (seconds) => this.step(seconds), this.view);
  }

  override onClose() {
    game.offAll(this);
    this.sea.destroy();
    this.uncover();
    Zorv.audioManager.removeBGM(MUSIC);
    super.onClose();
  }

  /** The sea is there at once. */
  override doShowAnimation() {}

  /** Shows the hint about steering until a first-time player has steered. */
  @bindable(UIMingameSummerController, 'mingameInfo')
  protected showHint({ mingameInfo }: UIMingameSummerController) {
    // A best distance of 0 counts as none, so the hint stays for such a player too.
    this.hint.visible = !mingameInfo?.maxWave;
    this.view.transition('hint').loop();
  }

  private step(seconds: number) {
    if (this._isPause || !this.info) return;
    this._totalElapsed += seconds;
    this.lbDistance.text = `${Math.floor(this._totalElapsed)}m`;
    const stage = this.info.getLevelStageByTime(this._totalElapsed);
    // Without a stage for this time the distance has already grown, but the sea does not move and
    // nothing is touched.
    if (!stage) return;
    // Speed times elapsed seconds keeps the pace independent of the step length: at a speed of
    // 300, a step of 0.02 seconds moves the sea by 6.
    this.sea.scroll(stage.baseSpeed * seconds);
    const line = this.lines.next(seconds, stage);
    if (line) this.sea.add(line);
    const { shells, isHit } = this.sea.touch(this.character);
    if (shells) this.collect(shells);
    // A protected surfer still collects shells, but loses no life.
    if (isHit && !this.character.isGod) this.crash();
    this.praise(this.info);
  }

  private collect(shells: number) {
    this._numberOfConch += shells;
    this.lbConch.text = String(this._numberOfConch);
    void Zorv.audioManager.playOneShot('Summer@Pick');
    // A second pick during the bounce would otherwise leave two tweens working on the same scale.
    stopTweens(this.lbConch);
    tween(this.lbConch as UIObject)
      .to(0, { scaleX: 1.25, scaleY: 1.25 })
      .to(0.16, { scaleX: 1, scaleY: 1 });
  }

  private praise({ distanceBouns }: ActivityMingameInfo) {
    // Bonuses are taken strictly in list order, at most one per step, so a later entry waits until
    // those before it have been reached. Past the end of the list there is no bonus.
    const bonus = distanceBouns[this._distanceCount];
    if (bonus && this._totalElapsed >= bonus.distance) {
      this._distanceCount++;
      this.msgQueue.addMsg(bonus);
    }
    if (this._numberOfConch < this._conchMsgCount) return;
    this.msgQueue.addMsg(this._numberOfConch);
    // Marks that were jumped over are skipped, so one pick brings one message. With 23 shells and
    // a mark of 10, the message says 23 and the mark goes through 20 to 40.
    while (this._conchMsgCount <= this._numberOfConch) this._conchMsgCount *= 2;
  }

  // Steering. The surfer answers the finger that comes down

  private steerLeft() {
    this.hint.visible = false;
    this.character.moveLeft();
  }

  private steerRight() {
    this.hint.visible = false;
    this.character.moveRight();
  }

  private onKeyDown(key: string) {
    const action = keys[key.toLowerCase()];
    if (action && !this._isPause) this[action]();
  }

  // Crashes

  private crash() {
    void Zorv.audioManager.playOneShot('Summer@Impact');
    // Set before the wait, so that the same obstacle cannot take another life while the surfer
    // lies there.
    this._isPause = true;
    this.character.fall();
    // The life is taken now and not after the stun, since the callback below decides by the new
    // value: from 2 to 1 the run goes on, from 1 to 0 it is reported as a death.
    this.showLives(Math.max(0, this._life - 1));
    shake(this.view);
    Zorv.Utility.lockScreen(STUN_SECONDS);
    this.waitAsync(STUN_SECONDS, () => {
      if (this._life) this.goOnProtected();
      else this.reportDeath();
    });
  }

  private showLives(lives: number) {
    this._life = lives;
    // The number of lives is also the page number, so it has to stay between 0 and LIVES.
    this.lifeCtrl.page = lives;
  }

  private reportDeath() {
    // The callback is kept by the controller and called when the player chooses to revive; it
    // fills up the lives before the run goes on.
    this.notify('death', this._numberOfConch, this._totalElapsed, () => {
      this.showLives(LIVES);
      this.goOnProtected();
    });
  }

  private goOnProtected() {
    this._isPause = false;
    // The sea stands where it stood at the crash, so without protection the next step could count
    // the same hit again.
    this.character.protect();
  }

  // Breaks

  protected onBtnEndGameClicked() {
    playClick();
    this.askToLeave();
  }

  /** Without lives there is no way on, only another try to hand the run in. */
  private askToLeave() {
    this._isPause = true;
    // A countdown that kept running would clear _isPause at its end and let the waves go on behind
    // the prompt.
    this.stopCountdown();
    if (this._life) this.notify('end_game', this._numberOfConch, this._totalElapsed, () => this.countDown());
    else this.reportDeath();
  }

  /** When the player returns to the game, asks whether to go on, except after the video that revived the surfer. */
  private onComeBack() {
    if (!this._isPause && !this.character.isGod) this.askToLeave();
  }

  /** Eyes and thumbs find their places again before the waves go on. */
  private countDown() {
    const { lbCountdown } = this;
    const countdown = tween(lbCountdown as UIObject);
    // Three beats of 0.4 seconds each give 1.2 seconds before the run goes on.
    for (const beat of ['3', '2', '1']) {
      countdown
        .call(() => {
          lbCountdown.text = beat;
        })
        .to(0, { scaleX: 1.5, scaleY: 1.5 })
        .to(0.4, { scaleX: 1, scaleY: 1 });
    }
    countdown.call(() => {
      lbCountdown.text = '';
      this._isPause = false;
    });
  }

  private stopCountdown() {
    // Stopping the tween also drops its last call, so the text has to be cleared here.
    stopTweens(this.lbCountdown);
    this.lbCountdown.text = '';
  }
}

function shake(view: UIPanel) {
  const swings = tween(view as UIObject);
  // Four swings of 0.0625 seconds make a quarter of a second. The last goes to 0, which puts the
  // view back in its place.
  for (const x of [SHAKE, -SHAKE, SHAKE, 0]) swings.to(0.0625, { x });
}
