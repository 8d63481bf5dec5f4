import { GameSystem } from '@/framework/game-system';
import { RoomType } from '@/game/common/vocabulary';
import { ActorType } from '@/world/actors/actor';
import { ActorManager } from '@/world/actors/actor-manager';

const LINES = [1, 2, 3, 4, 5].map((line) => `KEY_AUDIENCE_${line}`);
/** Seconds from one word about the show to the next, at least and at most. */
const PAUSE = [6, 12] as const;

/** The guests of the barbecue, who have a word to say about the show now and then. */
export class Audience {
  private secondsLeft: number = PAUSE[0];

  watch(seconds: number) {
    this.secondsLeft -= seconds;
    if (this.secondsLeft > 0) return;
    this.secondsLeft = Zorv.Utility.getRandomInt(...PAUSE);
    const guests = GameSystem.get(ActorManager)
      .getActorsByType(ActorType.Diner)
      .filter(({ gameMapType, isMoving, bubble }) => gameMapType === RoomType.BBQ && !isMoving && !bubble);
    Zorv.Utility.oneOf(guests)?.remark(LINES);
  }
}
