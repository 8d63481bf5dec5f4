/*
 * Runs the butler as a state machine: standing idle leads to a patrol walk, that to the walk home,
 * and that back to idle. A leaving visitor interrupts any of these, after which the interrupted
 * state is entered afresh. Timed states share one elapsed time and one interval, set on entry by
 * `rest` and counted by `restThen`; the walk home ends by its arrival callback instead.
 */
import type { IEventHandler } from '@/framework/event-manager';
import type { Cell } from '@/framework/world/pathfinding';
import { EventType, NpcId } from '@/game/common/vocabulary';
import { SkillCastType } from '@/world/skills/skill-cast';
import type { Npc } from '@/world/visitors/npc';
import { StaffComponentBase } from './staff-component-base';
import { ButlerState } from './staff-states';

/** Seconds, at least and at most. */
const REST = [3, 6] as const;
const SECONDS_TO_SEE_OFF = 2;

/** The butler patrols, and sees special visitors off. */
export class ButlerComponent extends StaffComponentBase {
  /**
   * Filled on the first patrol and kept from then on.
   */
  private _patrolPoints: readonly Cell[] | null = null;
  private _patrolIndex = 0;
  /** State to return to after a visitor is dealt with. */
  private _lastState = ButlerState.IDLE;

  override listEventInterests(): IEventHandler[] {
    return [{ eventType: EventType.NPC_AUTO_LEAVE, callback: this.onVisitorLeaves }];
  }

  override start() {
    const { fsm } = this;
    const { IDLE, PATROL, GoIdle, COLLISION } = ButlerState;
    // Runs whenever a walking state is left, so that a walk cut short by a visitor does not go on
    // behind the next state.
    const abandonWalk = () => this.owner.abandonWalk();
    fsm.add(IDLE, this.enterIdle.bind(this), (seconds) => this.restThen(PATROL, seconds));
    fsm.add(PATROL, this.enterPatrol.bind(this), (seconds) => this.restThen(GoIdle, seconds), abandonWalk);
    fsm.add(GoIdle, this.enterGoIdle.bind(this), null, abandonWalk);
    // The state to return to is read on each update, since it is not known yet when the states are
    // set up.
    fsm.add(COLLISION, this.enterCollision.bind(this), (seconds) => this.restThen(this._lastState, seconds));
    fsm.changeState(IDLE);
  }

  override onDestroy() {
    super.onDestroy();
    this._patrolPoints = null;
  }

  /** Rests for these seconds, then changes the state. */
  private restThen(next: ButlerState, seconds: number) {
    // Walking time does not count, so the rest set on entering the patrol begins only at the point
    // itself.
    if (this.owner.isMoving) return;
    this._elapsed += seconds;
    if (this._elapsed >= this._interval) this.fsm.changeState(next);
  }

  /**
   * The default is drawn anew at each call, so rests differ in length.
   */
  private rest(seconds = Zorv.Utility.getRandomInt(...REST)) {
    this._elapsed = 0;
    this._interval = seconds;
  }

  private enterIdle() {
    this.rest();
    this.standAbout();
  }

  private enterPatrol() {
    this.rest();
    const point = this.nextPatrolPoint();
    if (point) this.owner.pathfinding(point, () => this.standAbout());
  }

  private enterGoIdle() {
    this.owner.pathfinding(this.owner.staffData.getIdlePosition(), () => this.fsm.changeState(ButlerState.IDLE));
  }

  private standAbout() {
    this.owner.setAnimation(Zorv.Utility.getRandomBoolean() ? 'idle_01' : 'idle_02', true);
  }

  /** Next point of the endless patrol; undefined if there is none, and the butler stays put. */
  private nextPatrolPoint(): Cell | undefined {
    this._patrolPoints ??= (this.owner.staffData.slotCfg?.WorkPoints ?? []).map(([x, y]) => ({ x, y }));
    // With three points the index runs 0, 1, 2; the stored 3 is then out of range and gives 0
    // again. An empty list gives index 0 and thus undefined.
    const index = this._patrolIndex < this._patrolPoints.length ? this._patrolIndex : 0;
    this._patrolIndex = index + 1;
    return this._patrolPoints[index];
  }

  // Visitors

  private onVisitorLeaves(visitor: Npc) {
    const { fsm } = this;
    // A second visitor may come while the first is being seen off. Storing the state then would
    // make COLLISION the state to return to.
    if (fsm.currentState !== ButlerState.COLLISION) this._lastState = fsm.currentState;
    fsm.changeState(ButlerState.COLLISION, visitor);
  }

  /** The butler bows to the god of wealth and sweeps out all other visitors. */
  private enterCollision({ npcData, node }: Npc) {
    this.rest(SECONDS_TO_SEE_OFF);
    this.owner.setDirection(this.node.toWorld().x > node.toWorld().x ? -1 : 1);
    this.owner.setAnimation(npcData.id === NpcId.MAMMON ? 'bow' : 'drive', false);
    // Without an id the event asks for a kind of skill, and each skill of that kind tries its
    // chance.
    this.emit(EventType.APPLY_SKILL, null, SkillCastType.Dislodge);
  }
}
