/*
 * Runs a pet's day as a state machine: a short idle moment, then a stroll, a sleep or a game of
 * hide-and-seek, and back to idle. `elapsed` is the one clock of the timed states, so whoever
 * leaves a state has to set it back to zero. Purring is no state but a flag that halts the machine
 * for a while. Hiding has no time limit: it ends when the player confirms the find and the server
 * replies. Both purring and a successful find end in `calmDown`.
 */
import { game } from '@engine/game';
import type { Node } from '@engine/node';
import { scheduler } from '@engine/scheduler';
import { Skeleton } from '@engine/skeleton';
import type { IEventHandler } from '@/framework/event-manager';
import { FSMFunc } from '@/framework/fsm-func';
import { CameraController } from '@/framework/world/camera-controller';
import type { Cell } from '@/framework/world/pathfinding';
import { I18n } from '@/game/common/i18n';
import type { RewardChangeInfo } from '@/game/common/records';
import { EventType, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { petHome } from '@/models/pets/pet-home';
import type { PetInfo } from '@/models/pets/pet-info';
import { StatType } from '@/models/skills/stat-type';
import { EffectManager } from '@/services/effect-manager';
import { oneAtATime } from '@/services/one-at-a-time';
import { Actor } from '@/world/actors/actor';
import { hideEffect, showEffect } from '@/world/effects/part-effect';

export enum PetStateType {
  Idle = 0,
  Patrol = 1,
  Sleep = 2,
  /** Hides until it is found. */
  Find = 3,
}

const IDLE_SECONDS = 0.2;
const REST_SECONDS = 10;
const PURR_SECONDS = 3;
const SECONDS_BETWEEN_TAPS = 1;
/** The mode of the window that shows what a found pet brings. */
const FOUND = 1;

/** A pet at home in its room: it strolls, sleeps, purrs under a finger, and now and then plays hide-and-seek. */
export class Pet extends Actor {
  /**
   * Unset until `oInitalize`, which has to run before the states do, as they read it.
   */
  pet!: PetInfo;
  /** Hearts around it. */
  effect!: Node;
  private readonly fsm = new FSMFunc();
  private elapsed = 0;
  private isPurring = false;
  private hasJustBeenTapped = false;
  private readonly once = oneAtATime();

  override listEventInterests(): IEventHandler[] {
    return [{ eventType: EventType.PET_USED_SKIN, callback: this.onSkinUsed }];
  }

  override oInitalize(pet: PetInfo) {
    this.pet = pet;
    this.gameMapType = petHome(pet.config.Room);
    this.initStats([{ id: StatType.MoveSpeed, value: pet.config.MovSpeed }]);
    this.node.on('tap', this.onTouched, this);
    void this.dress();
  }

  override start() {
    // Shared by sleep and stroll: once 10 seconds have added up, the pet goes idle.
    const rest = (seconds: number) => this.pass(seconds, REST_SECONDS, () => PetStateType.Idle);
    this.fsm.add(
      PetStateType.Idle,
      () => this.enterIdle(),
      (seconds) => this.pass(seconds, IDLE_SECONDS, () => this.nextWish),
    );
    this.fsm.add(
      PetStateType.Patrol,
      () => this.walkToOneOf(this.pet.config.ScenePoints),
      (seconds) => {
        // The rest counts from arrival, so a walk of any length is followed by the full 10
        // seconds.
        if (!this.isMoving) rest(seconds);
      },
    );
    this.fsm.add(PetStateType.Sleep, () => this.setAnimation('sleep', true), rest);
    // Has no step for each frame, so no time passes here and the pet waits until it is found.
    this.fsm.add(PetStateType.Find, () => this.walkToOneOf(this.pet.config.HidePoints, () => this.callPlayer()));
    this.fsm.changeState(PetStateType.Idle);
  }

  /** Whenever it has a bubble, it stands still. */
  override update() {
    if (!this.isPurring) this.fsm.update();
  }

  override playIdleAnimation() {
    this.setAnimation(`idle_${Zorv.Utility.getRandomInt(1, 4)}`, true);
  }

  private enterIdle() {
    this.removeBubble();
    this.playIdleAnimation();
  }

  private get nextWish() {
    // Hiding goes before chance: stroll and sleep are drawn only when there is nothing to find.
    if (this.pet.isPossibleToFind()) return PetStateType.Find;
    return Zorv.Utility.getRandomBoolean() ? PetStateType.Patrol : PetStateType.Sleep;
  }

  private pass(seconds: number, limit: number, next: () => PetStateType) {
    this.elapsed += seconds;
    if (this.elapsed < limit) return;
    // Set to zero before the change, so the next state starts its count from nothing.
    this.elapsed = 0;
    this.fsm.changeState(next());
  }

  /** Stays where it is if there is no such place. */
  private walkToOneOf(places: readonly (readonly number[])[], onArrived?: () => void) {
    const place = Zorv.Utility.oneOf(places);
    // The place is a pair of numbers from the config, turned into a cell.
    if (place) this.pathfinding(toCell(place), onArrived);
    else onArrived?.();
  }

  // Under the player's finger

  private onTouched() {
    // A hiding pet does not purr, which would end in idle and break off the game. Until it has
    // arrived and shows its bubble, a tap does nothing.
    if (this.fsm.currentState !== PetStateType.Find) this.purr();
    else if (this.bubble) this.onTouchBubbleEnd();
  }

  private purr() {
    // Further taps within the 3 seconds are dropped, so there is one voice, one line and one timer
    // at a time.
    if (this.isPurring) return;
    this.isPurring = true;
    // The walk does not hang on the state machine alone, so halting that would not stop the pet.
    this.abandonWalk();
    void Zorv.audioManager.playOneShot(this.pet.voice);
    this.exclaim(this.pet.config.PetDialogue, PURR_SECONDS);
    showEffect(this.effect, 'show');
    this.setAnimation('touch_after', true);
    scheduler.after(
      PURR_SECONDS,
      () => {
        this.isPurring = false;
        this.calmDown();
      },
      this,
    );
  }

  private calmDown() {
    hideEffect(this.effect);
    // A purr can interrupt a rest, say after 7 of its 10 seconds; without this the idle moment
    // would be over at once.
    this.elapsed = 0;
    this.fsm.changeState(PetStateType.Idle);
  }

  // Hide-and-seek

  private callPlayer() {
    this.emoji('Common/icon_petfind');
    this.setBubbleListener(() => this.onDiscovered());
  }

  private onDiscovered() {
    // Two quick taps open one window, not two.
    if (this.hasJustBeenTapped) return;
    this.hasJustBeenTapped = true;
    scheduler.after(
      SECONDS_BETWEEN_TAPS,
      () => {
        this.hasJustBeenTapped = false;
      },
      this,
    );
    void Zorv.uiManager.show(
      UIName.PET_SUCCESS,
      this.pet.id,
      FOUND,
      (costType) => void this.once(() => this.find(costType)),
    );
  }

  private async find(costType: number) {
    const { pet } = this;
    // Taken before `update` changes the same object: with 2 here and 3 afterwards, the pet has
    // risen.
    const { level } = pet;
    const reply = await NetRequest.getInstance().reqFindPet(pet.id, costType);
    // Without a reply the pet stays hidden with its bubble, and the player can tap again.
    if (!reply) return;
    pet.update(reply.petInfo);
    // The pet may have gone while the reply was on its way; its data is up to date all the same.
    if (this.alive) this.celebrate(reply.incExp, pet.level > level, reply.rewardChangeInfo);
  }

  /** Takes the same time in rooms that are not shown. */
  private celebrate(favour: number, hasRisen: boolean, gain?: RewardChangeInfo) {
    this.removeBubble();
    this.exclaim(this.pet.config.GameDialogue);
    showEffect(this.effect, 'show');
    if (favour > 0) {
      const place = CameraController.toNode(this.node.toWorld(), game.stage);
      EffectManager.getInstance().scoreFly(null, I18n.t('KEY_UI_025'), place, favour);
    }
    void Zorv.audioManager.playOneShot(this.pet.voice);
    this.setAnimation('find_after', false);
    // The length comes from the drawing's data. If the skeleton or the motion is missing it is 0,
    // and the pet calms down without delay.
    const { seconds = 0 } = this.renderer.find('Skin')?.get(Skeleton)?.data?.motions.find_after ?? {};
    const onDone = () => {
      this.calmDown();
      if (hasRisen) void Zorv.uiManager.show(UIName.PET_FAVORABILITY, gain, this.pet);
      else void Utils.showRewards(gain);
    };
    scheduler.after(seconds, onDone, this);
  }

  private onSkinUsed(petId: number) {
    if (petId === this.pet.id) void this.dress();
  }

  private dress() {
    return this.setSkin(this.pet.config.SkinMode, this.pet.getUsedSkinName());
  }
}
/**
 * Missing numbers become 0: `[4]` gives x 4, y 0. It may stand below the class because it is
 * called only when a pet walks, long after the module has loaded.
 */
const toCell = ([x = 0, y = 0]: readonly number[]): Cell => ({ x, y });
