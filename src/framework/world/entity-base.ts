import type { Point } from '@engine/geometry';
import type { Node } from '@engine/node';
import { SafeSpine } from '@/framework/safe-spine';
import type { GameMapBase, MapSpot } from './game-map-base';
import { GameObject } from './game-object';

export interface IEntityData {
  /** A cell, or a position when `zOrder` is a number. */
  position: Readonly<Point>;
  zOrder: MapSpot;
  isDiningCar: boolean;
}

/** An entity made of components, on a `GameMapBase`. */
export class EntityBase extends GameObject {
  body: Node | null = null;
  private ownData: IEntityData | undefined;
  private map: GameMapBase | undefined;

  get data(): IEntityData | undefined {
    return this.ownData;
  }

  get gameMap(): GameMapBase | undefined {
    return this.map;
  }

  init(data: IEntityData, map: GameMapBase): void {
    this.ownData = data;
    this.map = map;
    map.addEntity(this.node, data.position, data.zOrder, data.isDiningCar);
    this.onInit();
  }

  onInit(): void {}

  changeSkin(_skin: string): void {}

  playAnimation(name: string, loop = true, onComplete?: () => void): void {
    this.node.search(SafeSpine)?.setAnimation(name, loop, onComplete);
  }
}

/** A part of an `EntityBase`, on the same node. */
export class EntityComponentBase extends GameObject {
  private owner: EntityBase | undefined;

  get entity(): EntityBase | undefined {
    this.owner ??= this.node.get(EntityBase);
    return this.owner;
  }

  onInit(): void {}
}
