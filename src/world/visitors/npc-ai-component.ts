/*
 * Moves a visitor between idling, strolling, being hit, meeting the butler and leaving. Entering a
 * state sets the shared timer, which the state's update function then counts up; leaving needs
 * none. `Npc` does the walking, the animations and the request for the reward. A paid reward, the
 * butler and the frog's lost patience all end in `leave`, and the actor is removed by the callback
 * of its last walk.
 */
import { EventType, StaffId } from '@/game/common/vocabulary';
import { StaffModel } from '@/models/staff/staff-model';
import { ActorManager } from '@/world/actors/actor-manager';
import type { Npc } from './npc';
import { NpcComponentBase } from './npc-component-base';
import { NpcStateType } from './npc-states';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.NPC_AUTO_LEAVE]: [npc: Npc];
  }
}

/**
 * Shorter than a frame at 60 a second (about 0.017), so such a wait is normally over at the first
 * update.
 */
const AT_ONCE = 0.01;
/** Seconds that the butler needs. */
const BUTLER_TALK = 2;

/** Strolls round the room until the player's taps, or the butler, send the visitor home. */
export class NpcAIComponent extends NpcComponentBase {
  override start() {
    const { fsm } = this;
    // A tap may end a stroll halfway; without this the visitor would go on walking while it plays
    // the hit animation.
    const stop = () => this.owner.stopMoving();
    fsm.add(NpcStateType.IDLE, this.enterIdle.bind(this), this.idle.bind(this));
    fsm.add(NpcStateType.STROLL, this.enterStroll.bind(this), this.stroll.bind(this), stop);
    fsm.add(NpcStateType.HIT, this.enterHit.bind(this), this.hit.bind(this));
    fsm.add(NpcStateType.COLLISION, this.enterCollision.bind(this), this.collide.bind(this));
    fsm.add(NpcStateType.LEAVE, this.enterLeave.bind(this), null, stop);
    fsm.changeState(NpcStateType.IDLE);
  }

  private enterIdle() {
    this.wait(AT_ONCE);
    // This sets the tap count to 0. Nothing here returns to IDLE, so taps add up over the strolls
    // that follow.
    this.owner.popTip();
    this.owner.playIdleAnimation();
  }

  private idle(seconds: number) {
    if (this.hasWaited(seconds)) this.fsm.changeState(NpcStateType.STROLL);
  }

  private enterStroll(keep = false) {
    const { owner } = this;
    this.wait(AT_ONCE);
    // After a hit `keep` is true and the index stays put, so the stroll after this one may be
    // given the same cell again.
    owner.pathfinding(owner.getWalkPoint(keep));
    owner.playStrollAnimation();
    // Set anew for each stroll, because a hit clears it. The frog gets no handler, so taps do
    // nothing while it walks.
    if (!owner.isHappyFrog()) owner.onTapped = () => this.fsm.changeState(NpcStateType.HIT);
  }

  private stroll(seconds: number) {
    const { owner, fsm } = this;
    // The wait counts only while the visitor stands still, since a moving one returns before
    // `hasWaited` is called.
    if (owner.isMoving || !this.hasWaited(seconds)) return;
    if (owner.isHappyFrog() && owner.isEndPoint()) {
      fsm.changeState(NpcStateType.HIT);
    } else if (owner.isFirstPoint() && this.getSystem(StaffModel).getStaffById(StaffId.Butler)) {
      // The state changes before the event goes out, so listeners find the visitor already waiting
      // for the butler.
      fsm.changeState(NpcStateType.COLLISION);
      this.emit(EventType.NPC_AUTO_LEAVE, owner);
    } else {
      fsm.changeState(NpcStateType.STROLL);
    }
  }

  private enterHit() {
    this.wait(this.owner.getHitInterval());
    this.owner.playHitAnimation();
    this.owner.enterHit(() => this.leave());
  }

  private hit(seconds: number) {
    if (!this.hasWaited(seconds)) return;
    // The frog has waited long enough for a tap and goes home without a reward; others take up
    // their round again.
    if (this.owner.isHappyFrog()) this.leave();
    else this.fsm.changeState(NpcStateType.STROLL, true);
  }

  private enterCollision() {
    this.wait(BUTLER_TALK);
    this.owner.onTapped = null;
    this.owner.playHitAnimation();
  }

  private collide(seconds: number) {
    if (this.owner.isMoving || !this.hasWaited(seconds)) return;
    // Not awaited: the visitor sets off at once, even if the request fails, and a reply finds it
    // on its way.
    void this.owner.reqNpcRewards(true);
    this.leave();
  }

  /** A late reply may ask again: the visitor is on its way then. */
  private leave() {
    if (this.fsm.currentState !== NpcStateType.LEAVE) this.fsm.changeState(NpcStateType.LEAVE);
  }

  private enterLeave() {
    const { owner } = this;
    owner.onTapped = null;
    owner.removeBubble();
    owner.pathfinding(owner.npcData.getBornPoint(), () => this.getSystem(ActorManager).remove(owner));
    owner.playLeaveAnimation();
    owner.npcData.reset();
  }

  private wait(seconds: number) {
    this._elapsed = 0;
    this._interval = seconds;
  }

  /**
   * Adds to the elapsed time as well as testing it, so it must be called no more than once per
   * update.
   */
  private hasWaited(seconds: number): boolean {
    this._elapsed += seconds;
    return this._elapsed >= this._interval;
  }
}
