import { host } from '@engine/host';
import type { ClassOf } from '@/framework/class-of';
import { singleton } from '@/framework/singleton';
import type { Entity } from './entity';

/** Announces the room that is shown now. */
const CLOUDS_OPEN = 100;
const FIRST_ROOM = 1;

/** Diners sit on the nodes of tables, so these stay active in hidden rooms. */
const isTable = ({ id }: Entity) => (id >= 13 && id <= 18) || (id >= 29 && id <= 31);

/** Keeps every living entity, updates it each frame and shows it in its own room only. */
export class EntityManager {
  static getInstance(): EntityManager {
    return singleton(EntityManager);
  }

  private readonly entities = new Map<number, Entity>();
  /** Entities that need updates; most furniture does not. */
  private readonly awake = new Set<Entity>();
  private lastNumber = 0;
  private currentMapType = FIRST_ROOM;
  private hearsMapSwitch = false;

  /** A new identity at each reading. */
  get objectId(): number {
    this.lastNumber++;
    return host.clock.now() + this.lastNumber;
  }

  addEntity(entity: Entity): void {
    this.init();
    this.entities.set(entity.objectId, entity);
    this.wake(entity);
    this.showInOwnRoom(entity);
  }

  /** From the next frame on the entity is updated again, until it no longer needs it. */
  wake(entity: Entity): void {
    if (this.entities.has(entity.objectId)) this.awake.add(entity);
  }

  getEntityByObjectId(objectId: number): Entity | null {
    return this.entities.get(objectId) ?? null;
  }

  getEntityByTypeAndId(type: number, id: number): Entity | null {
    return this.find((entity) => entity.type === type && entity.id === id);
  }

  getEntitiesByType(type: number): Entity[] {
    return [...this.entities.values()].filter((entity) => entity.type === type);
  }

  hasEnitiyExist(type: number, id: number): boolean {
    return this.getEntityByTypeAndId(type, id) !== null;
  }

  find(predicate: (entity: Entity) => boolean): Entity | null {
    for (const entity of this.entities.values()) if (predicate(entity)) return entity;
    return null;
  }

  getEntities<E extends Entity>(type: ClassOf<E>): E[] {
    return [...this.entities.values()].filter((entity): entity is E => entity instanceof type);
  }

  removeEntity(objectId: number): void {
    const entity = this.entities.get(objectId);
    if (!entity) return;
    entity.onDestroy();
    this.entities.delete(objectId);
  }

  removeAll(): void {
    for (const entity of this.entities.values()) entity.onDestroy();
    this.entities.clear();
  }

  /** An entity that fails is reported, and the others go on. */
  update(dt: number): void {
    for (const entity of this.awake) {
      try {
        if (!entity.isDestroy) entity.update(dt);
      } catch (error) {
        host.reportError(error);
      }
      if (entity.isDestroy || !entity.needsUpdates) this.awake.delete(entity);
    }
  }

  /** Starts the updates and listens for changes of the room; again: no effect. */
  init(): void {
    if (!this.hearsMapSwitch) {
      Zorv.eventManager.on(CLOUDS_OPEN, this.onEventSwitchGameMap, this);
      this.hearsMapSwitch = true;
    }
    if (!Zorv.timerManager.checkExists(this.update, this)) Zorv.timerManager.schedule(this.update, 0, this);
  }

  private onEventSwitchGameMap(mapType: number): void {
    this.currentMapType = mapType;
    for (const entity of this.entities.values()) this.showInOwnRoom(entity);
  }

  private showInOwnRoom(entity: Entity): void {
    if (!isTable(entity)) entity.node.active = entity.node.GameMapType === this.currentMapType;
  }
}
