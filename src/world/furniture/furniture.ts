import type { Point } from '@engine/geometry';
import type { Node } from '@engine/node';
import { Label } from '@engine/text';
import { stopTweens, tween } from '@engine/tween';
import { Entity } from '@/framework/world/entity';
import { EntityType, FurnitureId } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { playBornEffect, raiseDust } from '@/world/effects/born-effect';

const FOOD_JUMP = 50;
/** Where the look of a piece that is still to be had says what opens it. */
const SIGNS = ['Body/Unlock/LbLevel', 'LockedTip/LockedLayout/Level'];

/** A piece of furniture that the player owns. A new level gives it a new node; the entity stays. */
export class Furniture extends Entity {
  /** Where each dish lies when nothing moves it. */
  private readonly foodPlaces = new WeakMap<Node, Point>();

  constructor(node: Node, id: FurnitureId, bornPoint: Readonly<Point>, level: number) {
    super(node, id, bornPoint, EntityType.FURNITURE);
    this.level = level;
    if (id === FurnitureId.WALL_CABINET) node.off('tap', this.onTouchEnd, this);
    this.writeSign();
  }

  override changeSkin(node: Node) {
    super.changeSkin(node);
    this.writeSign();
    this.playBornEffect();
  }

  playBornEffect(onDone?: () => void) {
    playBornEffect(this.node, onDone);
  }

  playSpecialBornEffect(): Promise<void> {
    return raiseDust(this.node);
  }

  private writeSign() {
    for (const sign of SIGNS) {
      const label = this.node.find(sign)?.get(Label);
      if (label) label.text = Utils.furnitureUnlockLevelName(this.id);
    }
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
