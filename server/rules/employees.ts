import type { Employee } from '@/game/common/records';
import { AttributeId } from '@/game/common/vocabulary';
import { FACE_OF_KIND, faceOf } from '@/models/staff/faces';
import { statRanges } from '@/models/staff/stat-ranges';
import { refuse } from '../refusal';
import type { Turn } from '../turn';

type Gains = [attribute: number, n: number][];

export function employeeOf(turn: Turn, uniqueId: number): Employee {
  return turn.player.employees.find((employee) => employee.uniqueId === uniqueId) ?? refuse();
}

/** A new employee with stats drawn from the ranges of the quality. It belongs to nobody yet; 0 makes a mere preview. */
export function createEmployee(
  turn: Turn,
  staffId: number,
  quality: number,
  uniqueId = turn.player.nextEmployee++,
): Employee {
  const staff = turn.row('Staff', staffId);
  const row = turn.row('StaffQuality', staffId, quality);
  const gains = new Map(staff.BaseStats.map(([stat]) => [stat, 0]));
  for (const [stat, ranges] of statRanges(row)) {
    const [least, most = least] = turn.pick(ranges) ?? [];
    if (stat > 0 && least !== undefined) gains.set(stat, turn.between(least, most!));
  }
  const score = scoreOf(turn, staffId, quality, [...gains]);
  const skin = row.Skin[0] ?? 0;
  return {
    staffId,
    uniqueId,
    level: 1,
    quality,
    skinId: skin,
    nameId: staff.QualityType === 1 ? pickName(turn, staffId) : 0,
    SlotId: 0,
    isAtWork: false,
    employeeScore: score,
    baseEmployeeScore: score,
    initialEmployeeScore: score,
    skins: [skin],
    skinsPendingActivation: [],
    attributes: [...gains].map(([id, value]) => ({ id, value })),
  };
}

/** Employs who was promised: the very person in the picture of the reward, unless a colleague of that kind has the same face. */
export function welcome(turn: Turn, staffId: number, quality: number): void {
  const { player } = turn;
  const isTaken = player.employees.some(
    (other) => other.staffId === staffId && faceOf(other.uniqueId) === FACE_OF_KIND,
  );
  while (!isTaken && faceOf(player.nextEmployee) !== FACE_OF_KIND) player.nextEmployee++;
  join(turn, createEmployee(turn, staffId, quality));
}

/** One that nobody at hand has. When there are too many people, at least nobody who looks the same has it. */
function pickName(turn: Turn, staffId: number): number {
  const { employees, resumes } = turn.player;
  const people = [...employees, ...resumes.map(({ baseInfo }) => baseInfo)];
  const names = turn.tables.list('StaffName').map(({ ID }) => ID);
  const free = names.filter((name) => !people.some(({ nameId }) => nameId === name));
  const distinct = names.filter((name) => !people.some((other) => other.nameId === name && other.staffId === staffId));
  return turn.pick([free, distinct, names].find(({ length }) => length > 0)!) ?? 0;
}

/** The service score that these stat gains are worth. */
export function scoreOf(turn: Turn, staffId: number, quality: number, gains: Gains): number {
  const worth = gains.reduce((sum, [stat, n]) => {
    if (stat === AttributeId.SERVICE) return sum;
    return sum + n * (turn.tables.get('Attribute', stat)?.AttrWeight ?? 0);
  }, 0);
  return Math.round(worth * (turn.tables.get('StaffQuality', staffId, quality)?.Quality2Service ?? 1));
}

/** Adds the stats and the score that lie between two totals of gains. */
export function raise(turn: Turn, employee: Employee, from: Gains, to: Gains): void {
  const before = new Map(from);
  const steps = to.map(([stat, total]): [number, number] => [stat, total - (before.get(stat) ?? 0)]);
  for (const [id, step] of steps) {
    const attribute = employee.attributes.find((entry) => entry.id === id);
    if (attribute) attribute.value += step;
    else employee.attributes.push({ id, value: step });
  }
  employee.employeeScore += scoreOf(turn, employee.staffId, employee.quality, steps);
}

/** Gives somebody the next star. False: there is none. */
export function train(turn: Turn, employee: Employee): boolean {
  const { staffId, quality, level } = employee;
  const next = turn.tables.get('StaffLevel', staffId, quality, level + 1);
  if (!next) return false;
  raise(turn, employee, turn.row('StaffLevel', staffId, quality, level).Addition, next.Addition);
  employee.level++;
  return true;
}

/** Takes somebody on: into the first open, empty slot that accepts the kind, else idle. */
export function join(turn: Turn, employee: Employee): void {
  turn.player.employees.push(employee);
  const free = turn.tables
    .list('StaffSlots')
    .find((slot) => accepts(turn, slot.ID, employee.staffId) && !occupant(turn, slot.ID));
  if (free) employee.SlotId = free.ID;
  const waiting = turn.player.skinsWaiting;
  turn.player.skinsWaiting = [];
  for (const skin of waiting) hangUp(turn, skin);
}

export function occupant(turn: Turn, slotId: number): Employee | undefined {
  return turn.player.employees.find((employee) => employee.SlotId === slotId);
}

/** Whether the slot is open and this kind of staff may work there. */
export function accepts(turn: Turn, slotId: number, staffId: number): boolean {
  const { player } = turn;
  const slot = turn.tables.get('StaffSlots', slotId);
  if (!slot?.Staffs.includes(staffId) || player.level < slot.UnlockLv) return false;
  const [piece, level] = slot.UnlockBuildingId;
  if (piece) return player.furniture.some((owned) => owned.id === piece && owned.level === level);
  const [needed] = slot.UnlockStaff;
  return !needed || player.employees.some((employee) => employee.staffId === needed);
}

export function isEmployed({ player }: Turn, staffId: number): boolean {
  return player.employees.some((employee) => employee.staffId === staffId);
}

export function ownsSkin({ player: { skinsWaiting, employees } }: Turn, skinId: number): boolean {
  const isOwned = employees.some(({ skins, skinsPendingActivation }) =>
    [...skins, ...skinsPendingActivation].includes(skinId),
  );
  return isOwned || skinsWaiting.includes(skinId);
}

/** Gives a skin to be activated by the first employee who can wear it, now or when one joins. */
export function giveSkin(turn: Turn, skinId: number): void {
  if (ownsSkin(turn, skinId)) return;
  turn.skins.push(skinId);
  hangUp(turn, skinId);
}

function hangUp(turn: Turn, skinId: number) {
  const { EmployeeID } = turn.row('EmployeeSkin', skinId);
  const owner = turn.player.employees.find((employee) => employee.staffId === EmployeeID);
  (owner?.skinsPendingActivation ?? turn.player.skinsWaiting).push(skinId);
}
