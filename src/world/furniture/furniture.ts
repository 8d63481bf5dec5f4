import type { Point } from '@engine/geometry';
import type { Node } from '@engine/node';
import { stopTweens, tween } from '@engine/tween';
import { Entity } from '@/framework/world/entity';
import { EntityType, FurnitureId } from '@/game/common/vocabulary';
import { playBornEffect, raiseDust } from '@/world/effects/born-effect';

const FOOD_JUMP = 50;

/** A piece of furniture that the player owns. A new level gives it a new node; the entity stays. */
export class Furniture extends Entity {
  /** Where each dish lies when nothing moves it. */
  private readonly foodPlaces = new WeakMap<Node, Point>();

  constructor(node: Node, id: FurnitureId, bornPoint: Readonly<Point>, level: number) {
    super(node, id, bornPoint, EntityType.FURNITURE);
    this.level = level;
    if (id === FurnitureId.WALL_CABINET) node.off('tap', this.onTouchEnd, this);
  }

  override changeSkin(node: Node) {
    super.changeSkin(node);
    this.playBornEffect();
  }

  playBornEffect(onDone?: () => void) {
    playBornEffect(this.node, onDone);
  }

  playSpecialBornEffect(): Promise<void> {
    return raiseDust(this.node);
  }

  /** A dish drops onto its place. */
  setFoodBornEffect(food: Node, scale = 0.5) {
    const place = this.foodPlaces.get(food) ?? food.position;
    this.foodPlaces.set(food, place);
    stopTweens(food);
    food.position = { x: place.x, y: place.y + FOOD_JUMP };
    food.scale = scale;
    tween(food)
      .to(0.15, { y: place.y, scaleX: scale, scaleY: scale - 0.2 })
      .to(0.15, { scaleX: scale, scaleY: scale + 0.2 })
      .to(0.15, { scaleX: scale, scaleY: scale });
  }
}
