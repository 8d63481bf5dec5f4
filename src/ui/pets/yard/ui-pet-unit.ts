/*
 * Runs one pet in the yard as a small state machine. From IDLE, the next update picks a wish, or
 * else playing or sleeping. Playing and sleeping go back to IDLE by a timer, whereas a wish keeps
 * its bubble until the player answers it. A tap on the bubble opens the window for feeding or
 * stroking, which reports back through a callback; the pet then gives thanks, plays its animation
 * and returns to IDLE, where the choice begins again.
 */
import type { Point } from '@engine/geometry';
import { scheduler, type Timer } from '@engine/scheduler';
import type { NodeTouch } from '@engine/touch';
import { tween } from '@engine/tween';
import type { PageController, UIButton, UILoader, UIRect, UISkeleton, UIText } from '@uikit';
import type { IEventHandler } from '@/framework/event-manager';
import { FSMFunc } from '@/framework/fsm-func';
import { GameSystem } from '@/framework/game-system';
import { uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseButtonView } from '@/framework/ui/ui-base-button-view';
import { I18n } from '@/game/common/i18n';
import type { RewardChangeInfo } from '@/game/common/records';
import { EventType, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { petHome } from '@/models/pets/pet-home';
import type { PetInfo } from '@/models/pets/pet-info';
import { EffectManager } from '@/services/effect-manager';
import { GameMapManager } from '@/world/map/game-map-manager';

/**
 * FEED, STROKE and FIND are wishes that show a bubble; SLEEP and PLAY pass the time when nothing
 * is wanted.
 */
enum PetUnitState {
  IDLE = 0,
  FEED = 1,
  STROKE = 2,
  FIND = 3,
  SLEEP = 4,
  PLAY = 5,
}

interface Place {
  point: Point;
  /** Where it may roam. */
  area: UIRect | null;
}

/** Hears what a care has brought. */
export type OnCared = (hasRisen: boolean, favour: number, gain?: RewardChangeInfo) => void;

/**
 * Counted from the start of a rest or a run, so it has to be longer than RUN_SECONDS for the run
 * to end first.
 */
const REST_SECONDS = 10;
const RUN_SECONDS = 3;

enum Bubble {
  WISH,
  WORDS,
}

/** A pet in the yard. It asks for one thing at a time, and enjoys what it gets. */
export class UIPetUnit extends UIBaseButtonView {
  @uiChild('Render') private figure!: UISkeleton;
  @uiChild('Effect') private effect!: UISkeleton;
  @uiChild('btnBubble') private btnBubble!: UIButton;
  @uiChild('btnBubble.StateCtrl') private bubbleCtrl!: PageController;
  @uiChild('btnBubble.icon') private bubbleIcon!: UILoader;
  @uiChild('btnBubble.title') private bubbleText!: UIText;
  private pet!: PetInfo;
  private ground: UIRect | null = null;
  private elapsed = 0;
  /**
   * The one pending return to IDLE; restAWhile replaces it.
   */
  private rest: Timer | null = null;
  private readonly fsm = new FSMFunc();

  override listEventInterests(): IEventHandler[] {
    return [{ eventType: EventType.PET_USED_SKIN, callback: this.onSkinUsed }];
  }

  override onConstruct() {
    super.onConstruct();
    this.on('tap', this.onBtnDetailsClicked, this);
    this.btnBubble.on('tap', this.onBtnBubbleClicked, this);
  }

  override onShow(pet: PetInfo, { point, area }: Place) {
    this.pet = pet;
    this.ground = area;
    // A pet that roams starts at a random spot of its area, and its point goes unused.
    const { x, y } = area ? pointIn(area) : point;
    Object.assign(this, { x, y });
    this.figure.skin = pet.getUsedSkinName();
    // IDLE is the one state with an update step, so the once-a-second update changes nothing while
    // a pet wishes, sleeps or plays.
    this.fsm.add(
      PetUnitState.IDLE,
      () => this.enterIdle(),
      () => this.fsm.changeState(this.nextState),
    );
    this.fsm.add(PetUnitState.FEED, () => this.wish(Utils.getItemIconById(pet.foodId) ?? ''));
    this.fsm.add(PetUnitState.STROKE, () => this.wish(Utils.getIconURL('icon_pettouch', 'Icons')));
    this.fsm.add(PetUnitState.FIND, () => this.wish(Utils.getIconURL('icon_petfind', 'Icons')));
    this.fsm.add(PetUnitState.SLEEP, () => this.enterSleep());
    // The area is present here, because nextState picks PLAY just when ground, which holds the
    // same value, is set.
    this.fsm.add(PetUnitState.PLAY, () => this.enterPlay(area!));
    this.fsm.changeState(PetUnitState.IDLE);
  }

  /** Updates once a second what the pet wants. */
  override onUpdate(seconds: number) {
    // Frames of 0.4 seconds add up to 0.4, 0.8 and 1.2, so the third one updates. The extra 0.2 is
    // dropped, which makes the interval at least a second rather than exactly one.
    this.elapsed += seconds;
    if (this.elapsed < 1) return;
    this.elapsed = 0;
    this.fsm.update();
  }

  /**
   * The order is the priority: a pet that could be both stroked and fed asks to be stroked first.
   * Feeding comes up once neither stroking nor finding is possible.
   */
  private get nextState() {
    const { pet } = this;
    if (pet.isPossibleToStroke()) return PetUnitState.STROKE;
    if (pet.isPossibleToFind()) return PetUnitState.FIND;
    if (pet.isPossibleToFeed()) return PetUnitState.FEED;
    return this.ground ? PetUnitState.PLAY : PetUnitState.SLEEP;
  }

  /**
   * Hiding the bubble here clears away both an answered wish and the words of thanks.
   */
  private enterIdle() {
    this.btnBubble.visible = false;
    this.idle();
  }

  private idle() {
    // Undoes the mirroring that a run to the left leaves behind.
    this.figure.scaleX = 1;
    this.figure.setAnimation(`idle_${Zorv.Utility.getRandomInt(1, 4)}`, true);
  }

  private enterSleep() {
    this.restAWhile();
    if (Zorv.Utility.getRandomBoolean()) this.figure.setAnimation('sleep', true);
    else this.idle();
  }

  private enterPlay(area: UIRect) {
    const goal = pointIn(area);
    this.figure.setAnimation('run', true);
    // Running from x 300 to x 100 mirrors the figure; running to the right leaves it as drawn.
    this.figure.scaleX = goal.x < this.x ? -1 : 1;
    // A run takes 3 seconds however far the goal is, so distant goals are reached at a higher
    // speed. The pet then idles for the 7 seconds that remain of the rest.
    tween<UIPetUnit>(this)
      .to(RUN_SECONDS, goal)
      .call(() => this.idle());
    this.restAWhile();
  }

  private restAWhile() {
    // Without the cancel, an older timer could still fire and cut the new rest short.
    this.rest?.cancel();
    this.rest = scheduler.after(REST_SECONDS, () => this.fsm.changeState(PetUnitState.IDLE), this);
  }

  // Its bubble

  private wish(icon: string) {
    this.showBubble(Bubble.WISH);
    this.bubbleIcon.url = icon;
  }

  private say(textKeys: readonly string[]) {
    this.showBubble(Bubble.WORDS);
    this.bubbleText.text = I18n.t(Zorv.Utility.oneOf(textKeys) ?? '');
  }

  private showBubble(kind: Bubble) {
    this.btnBubble.visible = true;
    // Words cannot be tapped, so a pet that is giving thanks takes no second request through its
    // bubble.
    this.btnBubble.touchable = kind === Bubble.WISH;
    this.bubbleCtrl.page = kind;
  }

  private onBtnBubbleClicked(_bubble: UIButton, touch: NodeTouch) {
    // Keeps the tap from going on to the pet itself, whose own handler would open the details as
    // well.
    touch.stop();
    playClick();
    const { currentState } = this.fsm;
    if (currentState === PetUnitState.FEED) {
      void Zorv.uiManager.show(UIName.PET_FEEDING, this.pet, this.onFeedingFinished);
    } else if (currentState === PetUnitState.STROKE) {
      void Zorv.uiManager.show(UIName.PET_STROKE, this.pet, this.onStrokeFinished);
    } else if (currentState === PetUnitState.FIND) {
      // Finding takes place on the pet's home map, so no callback is passed; the yard closes along
      // with the other windows.
      GameSystem.get(GameMapManager).switch(petHome(this.pet.config.Room));
      Zorv.uiManager.closeAll();
    }
  }

  private onBtnDetailsClicked() {
    playClick();
    void Zorv.uiManager.show(UIName.PET_DETAILS, this.pet);
  }

  // What it enjoys

  private readonly onFeedingFinished: OnCared = (hasRisen, favour, gain) => {
    // The report comes after a request to the server, and the yard may have been closed by then.
    if (!this.alive) return;
    this.thank(this.pet.config.FeedDialogue, favour);
    // Eating plays once to its end before the happy animation starts, which then carries on to the
    // rewards.
    this.figure.setAnimation('eat', false, () => {
      this.beHappy('eat_after', hasRisen, gain);
    });
  };

  private readonly onStrokeFinished: OnCared = (hasRisen, favour, gain) => {
    if (!this.alive) return;
    this.thank(this.pet.config.PetDialogue, favour);
    this.beHappy('touch_after', hasRisen, gain);
  };

  private thank(textKeys: readonly string[], favour: number) {
    this.say(textKeys);
    // A care that brought no favour gets its words and voice, but no flying number.
    if (favour > 0) {
      EffectManager.getInstance().scoreFly(null, I18n.t('KEY_UI_025'), Utils.toWorldPosition(this), favour);
    }
    void Zorv.audioManager.playOneShot(this.pet.voice);
  }

  private beHappy(animation: string, hasRisen: boolean, gain?: RewardChangeInfo) {
    this.effect.visible = true;
    this.effect.setAnimation('show', true);
    // The state remains the answered wish until the animation is over. IDLE comes first, so the
    // bubble is gone before the window with the result is asked for.
    this.figure.setAnimation(animation, false, () => {
      this.effect.visible = false;
      this.fsm.changeState(PetUnitState.IDLE);
      // A rise in level hands the gain to the favour window; otherwise the rewards are shown
      // directly.
      if (hasRisen) void Zorv.uiManager.show(UIName.PET_FAVORABILITY, gain, this.pet);
      else void Utils.showRewards(gain);
    });
  }

  private onSkinUsed(petId: number) {
    // The event reaches the other pets in the yard too, so each one compares the id with its own.
    if (petId === this.pet.id) this.figure.skin = this.pet.getUsedSkinName();
  }
}

/**
 * Rounds the bounds down to whole numbers: x 10.5 with a width of 100 gives 10 and 110.
 */
const pointIn = ({ x, y, width, height }: UIRect): Point => ({
  x: Zorv.Utility.getRandomInt(Math.floor(x), Math.floor(x + width)),
  y: Zorv.Utility.getRandomInt(Math.floor(y), Math.floor(y + height)),
});
