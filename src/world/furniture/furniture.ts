import type { Point } from '@engine/geometry';
import type { Node } from '@engine/node';
import { Label } from '@engine/text';
import { stopTweens, tween } from '@engine/tween';
import { Entity } from '@/framework/world/entity';
import { I18n } from '@/game/common/i18n';
import { EntityType, EventType, FurnitureId } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { playBornEffect, raiseDust } from '@/world/effects/born-effect';

const FOOD_JUMP = 50;
/** Where the look of a piece that is still to be had says what opens it. */
const SIGN = 'Body/Unlock/LbLevel';

/** A piece of furniture that the player owns. A new level gives it a new node; the entity stays. */
export class Furniture extends Entity {
  /** Where each dish lies when nothing moves it. */
  private readonly foodPlaces = new WeakMap<Node, Point>();

  constructor(node: Node, id: FurnitureId, bornPoint: Readonly<Point>, level: number) {
    super(node, id, bornPoint, EntityType.FURNITURE);
    this.level = level;
    if (id === FurnitureId.WALL_CABINET) node.off('tap', this.onTouchEnd, this);
    this.writeSign();
    Zorv.eventManager.on(EventType.RESTAURANT_UPGRADE, this.writeSign, this);
  }

  override onDestroy() {
    Zorv.eventManager.off(EventType.RESTAURANT_UPGRADE, this.writeSign, this);
    super.onDestroy();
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

  /** The level that it needs; once that is reached, where it can be bought. */
  protected writeSign() {
    const label = this.node.find(SIGN)?.get(Label);
    if (!label) return;
    const isForSale = Utils.checkFurnitureUnlock2(this.id);
    label.text = isForSale ? I18n.t('KEY_LANDUNLOCK_03') : Utils.furnitureUnlockLevelName(this.id);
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
