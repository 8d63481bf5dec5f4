import type { Node } from '@engine/node';
import { scheduler, type Timer } from '@engine/scheduler';
import type { UIObject } from '@uikit';
import { GameSystem } from '@/framework/game-system';
import { TaskConditionType } from '@/game/common/vocabulary';
import { TaskModel } from '@/models/tasks/task-model';
import { ActorType } from '@/world/actors/actor';
import { ActorManager } from '@/world/actors/actor-manager';
import { CameraUtility } from '@/world/map/camera-utility';

/** Says what to do next: it points at the task bar, or at a guest who waits while guests are to be served. */
export class GuidingHand {
  private readonly rest: { x: number; y: number };
  private watch: Timer | null = null;

  constructor(private readonly hand: UIObject) {
    this.rest = { x: hand.x, y: hand.y };
  }

  /** Guests come and go, and the camera moves: it looks anew at every frame. */
  start() {
    this.stop();
    this.point();
    this.watch = scheduler.every(0, () => this.point(), this.hand);
  }

  stop() {
    this.watch?.cancel();
    this.watch = null;
  }

  private point() {
    const guests = areGuestsWanted();
    const bubble = guests ? findOrder() : null;
    this.hand.visible = !guests || bubble !== null;
    if (bubble) this.pointAt(bubble);
    else Object.assign(this.hand, this.rest);
  }

  private pointAt(bubble: Node) {
    const middle = bubble.toWorld({ x: 0, y: bubble.height / 2 });
    const { x, y } = CameraUtility.convertToUINode(middle, this.hand.node.parent!);
    this.hand.x = x - this.hand.width / 2;
    this.hand.y = -y - this.hand.height;
  }
}

function areGuestsWanted() {
  const task = GameSystem.get(TaskModel).currentTaskInfo;
  return task?.baseCfg?.ConditionType === TaskConditionType.SERVING_CUSTOMERS && !task.isFinished();
}

function findOrder() {
  const guests = GameSystem.get(ActorManager).getActorsByType(ActorType.Diner);
  return guests.map(({ bubble }) => bubble).find((bubble) => bubble?.hears('tap')) ?? null;
}
