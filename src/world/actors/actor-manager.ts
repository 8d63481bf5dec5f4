import type { Point } from '@engine/geometry';
import type { ClassOf } from '@/framework/class-of';
import type { IEventHandler } from '@/framework/event-manager';
import { ObserverSystemBase } from '@/framework/observer-system-base';
import type { Cell } from '@/framework/world/pathfinding';
import { CoordType, EventType, GuideStepId, RoomType, StaffType } from '@/game/common/vocabulary';
import { GuideModel } from '@/models/guide/guide-model';
import { petHome } from '@/models/pets/pet-home';
import type { PetInfo } from '@/models/pets/pet-info';
import { PetModel } from '@/models/pets/pet-model';
import type { StaffData } from '@/models/staff/staff-data';
import { StaffModel } from '@/models/staff/staff-model';
import { NpcModel } from '@/models/visitors/npc-model';
import { TutorialManager } from '@/services/tutorial-manager';
import { GameMapManager } from '@/world/map/game-map-manager';
import { Actor, ActorType } from './actor';

/** A staff member at work. */
export interface StaffActor extends Actor {
  readonly staffData: StaffData;
}

/** Creates the characters, shows those of the room on the screen, and finds them for others. */
export class ActorManager extends ObserverSystemBase {
  private readonly actors = new Set<Actor>();
  /** Employees whose actors are still being made. */
  private readonly arriving = new Set<number>();
  /** Pets that have an actor, or will have it soon. */
  private readonly housed = new Set<PetInfo>();
  private currentRoom = RoomType.KITCHEN;

  override listEventInterests(): IEventHandler[] {
    return [
      { eventType: EventType.CREATE_STAFF_ONE, callback: this.onCreateStaffOne },
      { eventType: EventType.CREATE_CAT, callback: (room) => void this.createPets(petHome(room)) },
      { eventType: EventType.CLOUDS_OPEN, callback: this.onCloudsOpen },
    ];
  }

  override onDestroy() {
    super.onDestroy();
    for (const actor of [...this.actors]) this.remove(actor);
  }

  remove(actor: Actor) {
    if (this.actors.delete(actor)) actor.node.destroy();
  }

  /** Actors of a type, in the order of their creation. */
  getActorsByType(type: ActorType): Actor[] {
    return [...this.actors].filter((actor) => actor.type === type);
  }

  getStaffBySlotId(slotId: number): StaffActor | null {
    return this.staffs.find(({ staffData }) => staffData.slotId === slotId) ?? null;
  }

  /** The room's employees at work, one after another; none before the newbie guide asks for them. */
  async createStaffs(room: RoomType) {
    if (Zorv.modelManager.getModel(GuideModel)!.newbieGuideStep < GuideStepId.START_GAME_1) return;
    for (const staff of this.getSystem(StaffModel).getWorkingStaffs(room)) await this.createMissingStaff(staff);
  }

  async createStaffOne(staff: StaffData): Promise<StaffActor | null> {
    const actor = (await this.createActor(Actor, staff, staff.baseCfg.BaseAssets)) as StaffActor | null;
    if (!actor) return null;
    const { CoordType, ZOrder } = staff.slotCfg!;
    this.addActor(actor, CoordType, staff.getIdlePosition(), ZOrder);
    return actor;
  }

  /** Creates the missing pets of a room. */
  async createPets(room: RoomType) {
    const pets = Zorv.modelManager.getModel(PetModel)?.pets ?? [];
    const missing = pets.filter((pet) => petHome(pet.config.Room) === room && !this.housed.has(pet));
    for (const pet of missing) this.housed.add(pet);
    for (const pet of missing) {
      const actor = await this.createActor(Actor, pet, pet.config.BaseAssets);
      if (actor) this.addActor(actor, CoordType.GRID, pet.getIdlePosition());
      else this.housed.delete(pet);
    }
  }

  async createDiner(room: RoomType, diner: object, url: string, born: Cell): Promise<Actor | null> {
    const actor = await this.instantiate(Actor, url);
    if (!actor) return null;
    actor.oInitalize(room, diner);
    this.addActor(actor, CoordType.GRID, born);
    return actor;
  }

  /** The special visitors that are due in the room, as soon as no lesson holds the player. One that cannot come will be sent again. */
  async createNpc(room: RoomType, url: string) {
    if (TutorialManager.getInstance().isShowingTutorial()) return;
    for (const npc of this.getSystem(NpcModel).getCreateNpcList(room)) {
      const actor = await this.instantiate(Actor, url);
      if (!actor) {
        npc.reset();
        continue;
      }
      actor.oInitalize(room, npc);
      this.addActor(actor, CoordType.GRID, npc.getBornPoint());
    }
  }

  /** An actor that is set up but not yet placed. */
  async createActor<A extends Actor>(type: ClassOf<A>, data: unknown, url: string): Promise<A | null> {
    const actor = await this.instantiate(type, url);
    actor?.oInitalize(data);
    return actor;
  }

  /** Places the actor in its room: on a cell, or at a pixel position with a draw key. */
  addActor(actor: Actor, coordType: CoordType, position: Readonly<Point>, order = 0) {
    this.actors.add(actor);
    actor.onRemoved = () => this.remove(actor);
    this.showInOwnRoom(actor);
    const spot = coordType === CoordType.GRID ? null : order;
    this.getSystem(GameMapManager).addChild(actor.gameMapType, actor.node, position, spot);
  }

  private get staffs(): StaffActor[] {
    return this.getActorsByType(ActorType.Staff) as StaffActor[];
  }

  private async createMissingStaff(staff: StaffData) {
    const { objectId } = staff;
    const isThere = this.arriving.has(objectId) || this.staffs.some(({ staffData }) => staffData.objectId === objectId);
    if (isThere || staff.baseCfg.Class === StaffType.ACTOR) return;
    this.arriving.add(objectId);
    try {
      await this.createStaffOne(staff);
    } finally {
      this.arriving.delete(objectId);
    }
  }

  private async instantiate<A extends Actor>(type: ClassOf<A>, url: string): Promise<A | null> {
    const node = await Zorv.resourceManager.instantiateSync(url);
    return node?.get(type as abstract new () => A) ?? null;
  }

  private onCreateStaffOne(staff: StaffData | null | undefined) {
    if (staff) void this.createMissingStaff(staff);
  }

  private onCloudsOpen(room: RoomType) {
    this.currentRoom = room;
    for (const actor of this.actors) this.showInOwnRoom(actor);
  }

  private showInOwnRoom(actor: Actor) {
    actor.renderer.active = actor.gameMapType === this.currentRoom;
  }
}
