/*
 * Leads the player through the first guest in five stages, each of which waits for a bubble and
 * points at it. A stage is left by a tap on the bubble or by a world event, whoever caused it;
 * both end in pass, which drops signals for stages already left. Beside this chain, execute points
 * at the main task until the first one is no longer current. Speech runs on its own too, and a
 * newer line replaces one that is still waiting for windows to close.
 */
import type { Node } from '@engine/node';
import { GameSystem } from '@/framework/game-system';
import type { NotificationInterest } from '@/framework/world/entity';
import { EventType, GuideStepId, RoomType, UIName } from '@/game/common/vocabulary';
import { TaskModel } from '@/models/tasks/task-model';
import { TutorialStep } from '@/tutorial/tutorial-step';
import type { UIRestaurantWindow } from '@/ui/main-screen/ui-restaurant-window';
import { ActorType } from '@/world/actors/actor';
import { ActorManager } from '@/world/actors/actor-manager';
import { BubbleManager } from '@/world/bubbles/bubble-manager';
import { DinerStateType } from '@/world/diners/diner-states';
import { DiningTable } from '@/world/furniture/dining-table';
import { StaffCookingState } from '@/world/staff/staff-states';

interface Stage {
  /** What waits for the player's tap. */
  find: () => Node | null | undefined;
  /**
   * Dialogue for this stage. Neighbours with the same number say it once, as 10013 for preparing
   * and cooking.
   */
  talk?: number;
}

const { Diner, Staff } = ActorType;

const stages: readonly Stage[] = [
  { find: () => bubbleOf(Diner, DinerStateType.WaitingOrder), talk: 10012 },
  { find: () => bubbleOf(Staff, StaffCookingState.Preparing), talk: 10013 },
  { find: () => bubbleOf(Staff, StaffCookingState.Cooking), talk: 10013 },
  { find: () => GameSystem.get(BubbleManager).getBubbleOfTutorialEatTag() },
  { find: () => Zorv.entityManager.getEntities(DiningTable).find(({ bubble }) => bubble)?.bubble },
];
/**
 * The positions 0 to 4 become the stage numbers, so these names must follow the order of the list.
 */
const [ORDER, PREPARE, COOK, SERVE, CLEAN] = stages.keys();

const FIRST_TASK = 1;
const FAREWELL_SECONDS = 3;

/** The first guest: the player takes the order, helps the chef, serves and cleans, unless somebody else is faster. */
export class TutorialOrderAndCooking extends TutorialStep {
  /**
   * -1 before the first show, then an index into stages, and stages.length during the farewell,
   * which makes pass ignore whatever still arrives.
   */
  private stage = -1;
  /**
   * The line asked for last; a waiting say compares itself with it to learn whether it has been
   * replaced.
   */
  private said: number | undefined;

  constructor() {
    super(GuideStepId.ORDER);
  }

  override listNotificationInterests(): NotificationInterest[] {
    const passes = (stage: number) => () => this.pass(stage);
    return [
      { eventType: EventType.QUICK_TAKE_AN_ORDER, handler: passes(ORDER!) },
      { eventType: EventType.SERVING_TAKE_AN_ORDER, handler: passes(ORDER!) },
      { eventType: EventType.CHEF_PREPARE_END, handler: passes(PREPARE!) },
      { eventType: EventType.CHEF_COOKING_END, handler: passes(COOK!) },
      { eventType: EventType.SHOW_FOOD, handler: passes(SERVE!) },
      { eventType: EventType.SHOW_CLEAN_EFFECT_END, handler: passes(CLEAN!) },
      { eventType: EventType.QUICK_CLEAN, handler: passes(CLEAN!) },
    ];
  }

  async execute() {
    // Not awaited: the hints for the guest have to run while the player is being led to the main
    // task.
    void this.show(ORDER!);
    // No guest comes before the reward for the first table has been taken.
    const task = this.getSystem(TaskModel).currentTaskInfo!;
    // Looks at the id of the task object captured above, so it depends on that very object
    // changing.
    const isTaken = () => task.id !== FIRST_TASK;
    await this.lead(isTaken, (hint) =>
      this.pointAt(UIName.RESTAURANT, (main: UIRestaurantWindow) => main.btnTask, { talk: 10036, ...hint }),
    );
  }

  /** The hand goes from one guest to the next until somebody has done what it asks for. */
  private async show(stage: number) {
    this.stage = stage;
    const { find, talk } = stages[stage]!;
    // The tap and the event for the same work may both arrive; the second finds a higher stage and
    // does nothing.
    void this.handOn(find).then(() => this.pass(stage));
    const target = await this.until(find);
    // The stage may have been passed while its bubble was awaited; view and speech then belong to
    // a later one.
    if (this.stage !== stage) return;
    if (stage === ORDER) Zorv.uiManager.closeAll();
    this.lookAt(target);
    await this.say(talk);
  }

  private pass(stage: number) {
    // Signals may skip stages: SHOW_FOOD during stage 1 passes 3 and goes straight to 4, while a
    // late signal for 0 is dropped.
    if (this.stage > stage) return;
    // Saved on leaving the first stage, even by a jump, and once only, because the stage is higher
    // afterwards.
    if (this.stage === ORDER) this.saveStep('GuideOrderAndCooking');
    if (stage === CLEAN) void this.end();
    else void this.show(stage + 1);
  }

  private async end() {
    this.stage = stages.length;
    await this.say(10016);
    await this.pause(FAREWELL_SECONDS);
    this.finish();
  }

  /** Not over a window that the player has opened in the meantime. */
  private async say(talk: number | undefined) {
    if (talk === this.said) return;
    this.said = talk;
    await this.closeGuideMask();
    // Also ends when a newer line has come, so that an outdated one does not wait on for the
    // windows to close.
    await this.until(() => this.said !== talk || !Zorv.uiManager.isTop());
    if (talk && this.said === talk) await this.remark(talk);
  }
}

function bubbleOf(type: ActorType, state: number) {
  const actors = GameSystem.get(ActorManager).getActorsByType(type);
  // The state alone is not enough: the bubble must be there as well, since it is what the hand
  // points at.
  const isAsking = (actor: (typeof actors)[number]) =>
    actor.gameMapType === RoomType.KITCHEN && actor.node.state === state && actor.bubble;
  return actors.find(isAsking)?.bubble;
}
