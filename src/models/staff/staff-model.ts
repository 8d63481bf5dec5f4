/*
 * Keeps the player's employees in step with the server's replies and answers who works where,
 * which posts are open and which special staff to preview. Replies enter through
 * onNetworkResponse, which passes them to a handler in replies or picks out the employees itself.
 * Either way the entries go through addStaff, which stores the record, ties it to its slot and
 * refreshes the red dots. Slot lists are built per room on first use and last until ENTER_GAME
 * clears them. UPDATE_STAFFS tells listeners about changes, and the model listens to it too.
 */
import type { IEventHandler } from '@/framework/event-manager';
import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import { Configs } from '@/game/common/configs';
import { player } from '@/game/common/player';
import type { Employee, Envelope } from '@/game/common/records';
import type { StaffRow } from '@/game/common/rows';
import { EventType, NetHttpApi, RedDotNames, RoomType, StaffType } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import { getInitAllLevelServiceScore, getInitServiceScore } from './service-scores';
import { StaffData } from './staff-data';
import { StaffHrData } from './staff-hr-data';
import { StaffNotHavingData } from './staff-not-having-data';
import { SPECIAL } from './staff-rows';
import { StaffSlotData } from './staff-slot-data';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.UPDATE_STAFFS]: [];
    /**
     * Emitted for somebody with a post after a restaurant upgrade, and by StaffUtility when an
     * empty slot is filled.
     */
    [EventType.CREATE_STAFF_ONE]: [staff: StaffData];
    [EventType.CHANGE_STAFF_SKIN]: [staff: StaffData];
    [EventType.STAFF_SKIN_NOT_ACTIVE]: [];
  }
}

/** Waiter and cashier. */
const FIRST_TRAINEES = [7, 8];
const SECONDS_UNTIL_ALL_IS_KNOWN = 1;

/**
 * A room without an entry here gets no slot dot and does not count towards
 * STAFF_POSITIONMANAGEMENT.
 */
const slotDots = new Map([
  [RoomType.KITCHEN, RedDotNames.STAFF_DININGCAR_SLOT],
  [RoomType.BBQ, RedDotNames.STAFF_BBQ_SLOT],
  [RoomType.GARDEN, RedDotNames.STAFF_GARDEN_SLOT],
]);

/** The player's employees, the places they work at, and the head hunter. */
@Injectable
export class StaffModel extends ModelBase {
  /**
   * Replaced as a whole on ENTER_GAME, so a reference held across a login goes stale.
   */
  hr = new StaffHrData();
  /** What the roster shows: the staff the player has, and the special staff still missing. Set by the screens. */
  staffHaveList: [owned?: StaffData[], missing?: StaffData[]] | null = null;
  /**
   * Keyed by the server's unique id, not by the kind of staff, since the player may have several
   * of one kind.
   */
  private _staffs = new Map<number, StaffData>();
  private _staffSlots = new Map<RoomType, StaffSlotData[]>();
  /**
   * Keyed by the kind of staff. Only getNotHavingStaffs fills it.
   */
  private _notHavingStaffs = new Map<number, StaffNotHavingData>();
  /** Every outfit that the player has had, also those of people who are not there. Nobody loses one. */
  private readonly outfits = new Set<number>();

  // Staff

  getStaffs() {
    return [...this._staffs.values()];
  }

  getStaffByObjectId(objectId: number) {
    return this._staffs.get(objectId);
  }

  /** The first one of that kind. */
  getStaffById(staffId: number) {
    return this.getStaffs().find(({ id }) => id === staffId) ?? null;
  }

  hasOutfit(id: number) {
    return this.outfits.has(id);
  }

  getStaffsByType(room: RoomType) {
    return this.getStaffs().filter(({ baseCfg }) => baseCfg.Room === room);
  }

  getWorkingStaffs(room: RoomType) {
    return this.getStaffsByType(room).filter(({ isWorking }) => isWorking);
  }

  /** Somebody with a post by whom the player is shown how to train; none once both have learnt something. */
  getFirstTrainee() {
    return this.getWorkingStaffs(RoomType.KITCHEN).find(({ level, id }) => level === 1 && FIRST_TRAINEES.includes(id));
  }

  /** Idle staff of a room; `NONE` means all rooms. */
  getIdleStaffs(room: RoomType) {
    const staffs = room === RoomType.NONE ? this.getStaffs() : this.getStaffsByType(room);
    return staffs.filter(({ isWorking }) => !isWorking);
  }

  getWorkingActors() {
    return this.getStaffs().filter(({ isWorking, baseCfg }) => isWorking && baseCfg.Class === StaffType.ACTOR);
  }

  /** The working chef of that kind, or else the last one in the room. */
  getWorkingChefById(room: RoomType, staffId: number) {
    const chefs = this.getWorkingStaffs(room).filter((staff) => staff.isChef());
    return chefs.find(({ id }) => id === staffId) ?? chefs.at(-1);
  }

  getStaffBySlotId(slotId: number) {
    return this.getStaffs().find((staff) => staff.slotId === slotId);
  }

  /** Who cooks for that table of the barbecue. */
  getCookOfTable(tableId: number) {
    const slotId = Configs.get('Furniture', tableId)?.StaffSlotId;
    return slotId ? this.getStaffBySlotId(slotId) : undefined;
  }

  /** The employee with what the server says now; none of a kind that the tables do not know. */
  addStaff(entry?: Employee | null) {
    if (!entry || !Configs.get('Staff', entry.staffId)) return undefined;
    let staff = this._staffs.get(entry.uniqueId);
    // Updating in place keeps the object that slots and screens may already hold; a new one would
    // leave them with old values.
    if (staff) staff.update(entry);
    else {
      staff = new StaffData(entry.staffId, entry.uniqueId, entry);
      this._staffs.set(entry.uniqueId, staff);
    }
    this.noteOutfits([...entry.skins, ...entry.skinsPendingActivation]);
    // The employee must already be in _staffs here: if this call is the first to build the room's
    // slots, slotsOf looks there for who holds each one. For a list built earlier, the next line
    // makes the link.
    const slot = this.slotsOf(staff.baseCfg.Room).find(({ id }) => id === staff.slotId);
    if (slot) slot.staff = staff;
    this.updateRedDots();
    return staff;
  }

  removeStaff(objectId: number) {
    this._staffs.delete(objectId);
  }

  // Slots

  /** All slots of a room, in a new list. */
  getStaffSlots(room: RoomType) {
    // The copy lets callers sort or cut the list without disturbing the cached one, but the slots
    // in it are shared.
    return [...this.slotsOf(room)];
  }

  /** The open slots that accept that kind of staff, in the order of the table. */
  getStaffSlotsByType(room: RoomType, staffId: number) {
    return this.slotsOf(room).filter((slot) => slot.checkStaffExist(staffId) && slot.isUnlock());
  }

  /** Whether somebody better could take over the employee's slot. */
  hasHighQualityStaff(staff: StaffData) {
    // Without a slot row nobody is allowed, so the answer is false. An equal initialScore is not
    // better: 50 against 50 does not count, 51 does.
    const allowed = staff.slotCfg?.Staffs ?? [];
    return this.getIdleStaffs(staff.baseCfg.Room).some(
      (other) => other !== staff && allowed.includes(other.id) && other.initialScore > staff.initialScore,
    );
  }

  isStaffSlotUnlockOrReplace(slot: StaffSlotData) {
    // An empty slot only has to be open, even if nobody is idle to fill it. A taken one needs a
    // holder who is working and may be replaced, and a better idle colleague.
    if (slot.isEmpty()) return slot.isUnlock();
    return slot.isHird() && !slot.staff!.hasNotReplace() && this.hasHighQualityStaff(slot.staff!);
  }

  canStaffSlotUnlockOrReplace(room: RoomType) {
    return this.slotsOf(room).some((slot) => this.isStaffSlotUnlockOrReplace(slot));
  }

  /** Whether the slot is free and somebody is there for it. */
  isStaffWorking(slot: StaffSlotData) {
    if (!slot.isEmpty() || !slot.isUnlock()) return false;
    // Stricter than isStaffSlotUnlockOrReplace for a free slot: somebody idle of an accepted kind
    // must exist as well.
    return this.getIdleStaffs(slot.baseCfg.Room).some(({ id }) => slot.checkStaffExist(id));
  }

  // Special staff that the player does not have

  /** Previews at the top level. */
  getNotHavingStaffs() {
    const special = Configs.list('Staff', 'QualityType', SPECIAL);
    // Entries of people who are no longer missing go first; the others are reused, so a quality
    // picked on one survives the next call. The StaffData previews, in contrast, are made anew
    // each time.
    for (const { ID } of special.filter((row) => !this.isMissing(row))) this._notHavingStaffs.delete(ID);
    return special
      .filter((row) => this.isMissing(row))
      .map(({ ID, ShowQuality }) => {
        if (!this._notHavingStaffs.has(ID)) this._notHavingStaffs.set(ID, new StaffNotHavingData(ID));
        const preview = new StaffData(ID);
        preview.quality = ShowQuality;
        preview.serviceScore = getInitServiceScore(ID, ShowQuality) + getInitAllLevelServiceScore(ID, ShowQuality);
        return preview;
      });
  }

  /**
   * Null until getNotHavingStaffs has run and found that kind missing.
   */
  getNotHavingStaff(staffId: number) {
    return this._notHavingStaffs.get(staffId) ?? null;
  }

  private isMissing({ ID, ShowQuality, Unlock_Level }: StaffRow) {
    // A ShowQuality of 0 keeps somebody out of the previews. The level bound is inclusive: with
    // Unlock_Level 5, level 5 passes and level 4 does not.
    return ShowQuality > 0 && player.restaurantLevel() >= Unlock_Level && !this.getStaffById(ID);
  }

  /** Posts open with levels and furniture, and who has left takes over none. */
  override listEventInterests(): IEventHandler[] {
    return [
      { eventType: EventType.UPDATE_STAFFS, callback: this.updateRedDots },
      { eventType: EventType.RESTAURANT_UPGRADE, callback: this.updateRedDots },
      { eventType: EventType.FURNITURE_TO_SCENE, callback: this.updateRedDots },
    ];
  }

  // Replies

  override onNetworkResponse(path: string, reply: Envelope) {
    this.noteOutfits(reply.rewardChangeInfo?.rewardSkins);
    // Paths with their own handler stop here, so such a handler has to take up any employees in
    // its reply itself, as UPGRADE_RESTAURANT does.
    if (path in this.replies) super.onNetworkResponse(path, reply);
    else if (reply.rewardChangeInfo?.employeeInfoList) {
      this.addStaffs(reply.rewardChangeInfo.employeeInfoList);
      this.emit(EventType.STAFF_SKIN_NOT_ACTIVE);
    } else if (Array.isArray(reply.employeeInfoList)) this.addStaffs(reply.employeeInfoList);
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: ({ data }) => {
      const { headHunterInfo, employeeInfoList, skinsWaiting } = data.newEmployeeFuncBaseData ?? {};
      // Clearing comes first because it also empties the outfits and slot lists that the following
      // steps fill again.
      this.clear();
      this.noteOutfits(skinsWaiting);
      this.hr = new StaffHrData();
      this.hr.update(headHunterInfo);
      this.addStaffs(employeeInfoList);
      // Slots ask the player's level and the furniture model whether they are open, and these may
      // not be filled yet. With an empty employee list this is also the only refresh that the
      // handler starts.
      Zorv.timerManager.scheduleOnce(this.updateRedDots, SECONDS_UNTIL_ALL_IS_KNOWN, this);
    },
    [NetHttpApi.GET_RESUME]: ({ headHunterInfo }) => this.hr.update(headHunterInfo),
    [NetHttpApi.HR_UPGRADE]: ({ headHunterInfo }) => {
      this.hr.update(headHunterInfo);
      this.emit(EventType.UPDATE_STAFFS);
    },
    [NetHttpApi.STAFF_ON_DUTY]: ({ employeeInfoList }) => this.replace(employeeInfoList),
    [NetHttpApi.STAFF_UPGRADE]: ({ employeeInfo }) => this.replace([employeeInfo]),
    [NetHttpApi.HIRE_STAFF]: ({ employeeInfo }) => this.replace([employeeInfo]),
    [NetHttpApi.STAFF_DISMISS]: ({ uniqueId }) => this.dismiss([uniqueId]),
    [NetHttpApi.STAFF_DISMISS_BATCH]: ({ uniqueIds }) => this.dismiss(uniqueIds),
    [NetHttpApi.STAFF_SKIN_ACTIVATE]: ({ employeeInfoList }) => {
      const entry = employeeInfoList?.[0];
      // Takes the last skin in the list for the one just activated. An empty list gives undefined,
      // which matches no skin, so none is marked as new.
      this.dress(entry, entry?.skins.at(-1));
    },
    [NetHttpApi.STAFF_SKIN_EQUIPPED]: ({ employeeInfo }) => this.dress(employeeInfo),
    [NetHttpApi.UPGRADE_RESTAURANT]: ({ rewardChangeInfo }) => {
      const staffs = this.addStaffs(rewardChangeInfo?.employeeInfoList);
      // Entries of unknown kinds come back as undefined, hence the optional access. Idle newcomers
      // are not announced.
      for (const staff of staffs) if (staff?.isWorking) this.emit(EventType.CREATE_STAFF_ONE, staff);
    },
  };

  private clear() {
    this._staffs.clear();
    this._staffSlots.clear();
    this._notHavingStaffs.clear();
    this.outfits.clear();
    this.staffHaveList = null;
  }

  private noteOutfits(ids: readonly number[] = []) {
    for (const id of ids) this.outfits.add(id);
  }

  private addStaffs(entries: Employee[] = []) {
    // The result has one place per entry, undefined where addStaff refused it.
    return entries.map((entry) => this.addStaff(entry));
  }

  private replace(entries?: Employee[]) {
    this.addStaffs(entries);
    // Emitted once after the whole list is in, so that listeners do not see a half-finished
    // handover.
    this.emit(EventType.UPDATE_STAFFS);
  }

  private dismiss(objectIds: number[]) {
    for (const objectId of objectIds) this.removeStaff(objectId);
    // removeStaff leaves the red dots alone; this event is what refreshes them.
    this.emit(EventType.UPDATE_STAFFS);
  }

  private dress(entry: Employee | undefined, activatedSkin?: number) {
    const staff = this.addStaff(entry);
    if (!staff) return;
    // Marked before the events go out, so that listeners already find isNewActive set.
    staff.skins.find(({ id }) => id === activatedSkin)?.isNewSkin(true);
    this.emit(EventType.UPDATE_STAFFS);
    this.emit(EventType.CHANGE_STAFF_SKIN, staff);
  }

  private slotsOf(room: RoomType) {
    let slots = this._staffSlots.get(room);
    if (!slots) {
      // The callback lets a slot ask whether a kind of staff is present without knowing the model,
      // and it looks at the current employees on each call.
      slots = Configs.list('StaffSlots', 'Room', room).map(
        (row) => new StaffSlotData(row, (staffId) => this.getStaffById(staffId) !== null),
      );
      for (const slot of slots) slot.staff = this.getStaffBySlotId(slot.id);
      this._staffSlots.set(room, slots);
    }
    return slots;
  }

  private updateRedDots() {
    const dots = RedDotManager.getInstance();
    dots.setStatus(
      RedDotNames.STAFF_DININGCAR_INACTIVE_SKIN,
      this.getStaffs().some((staff) => staff.hasInactiveSkin()),
    );
    // Goes through all the rooms instead of stopping at the first open one, because each dot also
    // has to be switched off. With false, true, false, only the second room's dot lights up, and
    // the shared one below does too.
    const open = [...slotDots].map(([room, dot]) => {
      const isOpen = this.canStaffSlotUnlockOrReplace(room);
      dots.setStatus(dot, isOpen);
      return isOpen;
    });
    dots.setStatus(RedDotNames.STAFF_POSITIONMANAGEMENT, open.includes(true));
  }
}
