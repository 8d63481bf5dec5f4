import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { player } from '@/game/common/player';
import { textOf } from '@/game/common/text-of';
import { EventType, StaffType } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import type { StatData } from '@/models/skills/stat-data';
import { StoryModel } from '@/models/stories/story-model';
import { getInitAllLevelServiceScore, getInitServiceScore, getQuality2Service } from './service-scores';
import { StaffData } from './staff-data';
import { StaffModel } from './staff-model';
import { ORDINARY, SPECIAL, staffLevels, topLevel } from './staff-rows';
import type { StaffSlotData } from './staff-slot-data';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.REPLACE_STAFF]: [former: StaffData, successor: StaffData];
  }
}

const COLUMNS = 3;
/** Cells that make a heading over the staff the player has, and over the staff still missing. */
const OWNED_HEADING = -1;
const MISSING_HEADING = -2;

export type RosterCell = StaffData | typeof OWNED_HEADING | typeof MISSING_HEADING | undefined;

/** What screens ask about staff and skins, and the order in which they show them. */
export class StaffUtility {
  static getSkinIconById = (skinId: number) => Configs.get('EmployeeSkin', skinId)?.SkinIcon ?? '';
  static getSkinpictureById = (skinId: number) => Configs.get('EmployeeSkin', skinId)?.Skinpicture ?? '';
  static getSkinNameById = (skinId: number) => textOf(Configs.get('EmployeeSkin', skinId)?.Name);
  static getSkinQualityById = (skinId: number) => Configs.get('EmployeeSkin', skinId)?.Quality ?? 0;
  static getNameById = (staffId: number) => textOf(Configs.get('Staff', staffId)?.Name);
  static getShowQualityById = (staffId: number) => Configs.get('Staff', staffId)?.ShowQuality ?? 0;
  static getMaxLevel = (staffId: number, quality: number) => topLevel(staffLevels(staffId, quality))?.Level ?? 0;
  static getQuality2Service = getQuality2Service;
  static getInitServiceScore = getInitServiceScore;
  static getInitAllLevelServiceScore = getInitAllLevelServiceScore;

  /** Picture of the employee in the first outfit. */
  static getFirstPictureById(staffId: number) {
    const [skin = 0] = Configs.get('StaffQuality', 'StaffId', staffId)?.Skin ?? [];
    return StaffUtility.getSkinpictureById(skin);
  }

  static getStaffModel() {
    return GameSystem.get(StaffModel);
  }

  /** The change from one value of a stat to another, such as "+2%"; '' for none. */
  static caleStatDiff(before: StatData, after: StatData) {
    const step = after.value - before.value;
    if (!step) return '';
    const unit = before.isPlain ? '' : '%';
    return `${step > 0 ? '+' : '-'}${Math.abs(step)}${unit}`;
  }

  // Roster

  /** Everybody at work and all special staff, those with something new first. */
  static getAlreadyOwnedStaff() {
    const isShown = ({ isWorking, baseCfg }: StaffData) =>
      baseCfg.QualityType === ORDINARY
        ? isWorking
        : baseCfg.ShowQuality > 0 && baseCfg.Unlock_Level <= player.restaurantLevel();
    const rank = (staff: StaffData) => [
      Number(staff.isWorking),
      Number(hasNews(staff)),
      staff.baseCfg.QualityType,
      ...byWorth(staff),
    ];
    return sorted(StaffUtility.getStaffModel().getStaffs().filter(isShown), rank);
  }

  /** Previews of the special staff still missing. */
  static getNotHavingStaff() {
    return sorted(StaffUtility.getStaffModel().getNotHavingStaffs(), byWorth);
  }

  /** Fills the last row of the list with empty cells. */
  static padding<Cell>(list: readonly Cell[]): (Cell | undefined)[] {
    const missing = (COLUMNS - (list.length % COLUMNS)) % COLUMNS;
    return [...list, ...Array<undefined>(missing).fill(undefined)];
  }

  /** The cells of the roster, and the two groups between which its detail windows page. */
  static getStaffListInfo(owned?: StaffData[], missing?: StaffData[]) {
    const staffHaveList: [StaffData[]?, StaffData[]?] = [];
    const staffData: RosterCell[] = [];
    const add = (group: 0 | 1, heading: RosterCell, list: StaffData[] = []) => {
      if (!list.length) return;
      staffHaveList[group] = [...list];
      staffData.push(...Array<RosterCell>(COLUMNS).fill(heading), ...StaffUtility.padding(list));
    };
    add(0, OWNED_HEADING, owned);
    add(1, MISSING_HEADING, missing);
    return { staffHaveList, staffData };
  }

  /** The performers at work, then previews of the special ones who are not. */
  static getShowingActors() {
    const working = StaffUtility.getStaffModel().getWorkingActors();
    const others = Configs.list('Staff', 'Class', StaffType.ACTOR).filter(
      ({ ID, QualityType }) => QualityType === SPECIAL && !working.some(({ id }) => id === ID),
    );
    const previews = others.flatMap(({ ID, ShowQuality }) => {
      const last = staffLevels(ID, ShowQuality).at(-1);
      if (!last) return [];
      const preview = new StaffData(ID);
      preview.quality = ShowQuality;
      preview.level = last.Level;
      return [preview];
    });
    return [...working, ...previews];
  }

  // Placing

  /** The taken slot that an idle employee would fill better; undefined if there is none. */
  static getStaffSlot(staff: StaffData): StaffSlotData | undefined {
    if (staff.isWorking) return undefined;
    const slots = StaffUtility.getStaffModel()
      .getStaffSlotsByType(staff.baseCfg.Room, staff.id)
      .filter((slot) => !slot.isEmpty());
    const better = slots.find((slot) => slot.staff!.initialScore < staff.initialScore);
    if (better) return better;
    const weaker = slots.filter((slot) => slot.staff!.baseServiceScore < staff.baseServiceScore);
    return weaker.sort((a, b) => a.staff!.baseServiceScore - b.staff!.baseServiceScore)[0];
  }

  /** Puts an idle employee to work and tells the world. */
  static async reqStaffOnDuty(staff: StaffData, slot: StaffSlotData) {
    const replaced = slot.staff;
    const reply = await NetRequest.getInstance().reqStaffOnDuty(staff.objectId, slot.id, replaced?.objectId);
    if (!reply) return null;
    if (replaced) Zorv.eventManager.emit(EventType.REPLACE_STAFF, replaced, staff);
    else Zorv.eventManager.emit(EventType.CREATE_STAFF_ONE, staff);
    return reply;
  }
}

function hasNews(staff: StaffData) {
  const stories = GameSystem.get(StoryModel);
  return staff.hasInactiveSkin() || stories.getStaffStoryRedDot(staff.id, staff.baseCfg.Plot);
}

const byWorth = ({ quality, serviceScore, id }: StaffData) => [quality, serviceScore, -id];

/** The highest rank first; a later number only counts between equals. */
export function sorted(staffs: readonly StaffData[], rank: (staff: StaffData) => number[]) {
  const ranks = new Map(staffs.map((staff) => [staff, rank(staff)]));
  return [...staffs].sort((a, b) => {
    const [left, right] = [ranks.get(a)!, ranks.get(b)!];
    const place = left.findIndex((value, index) => value !== right[index]);
    return place < 0 ? 0 : right[place]! - left[place]!;
  });
}
