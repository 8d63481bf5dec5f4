import type { Employee } from '@/game/common/records';
import { GuideKey, GuideStepId, ItemId, ItemType, RewardsTypeItem, TaskConditionType } from '@/game/common/vocabulary';
import { accepts, createEmployee, join, raise } from './rules/employees';
import { flowersOfLevel } from './rules/flowers';
import { beginTask } from './rules/main-task';
import { placePiece } from './rules/pieces';
import { grant, meetDiner } from './rules/rewards';
import { renewBoard } from './rules/staff';
import { Turn } from './turn';

const PURSE: readonly [ItemId, number][] = [
  [ItemId.COIN, 128_640],
  [ItemId.GEM, 2350],
  [ItemId.INSPIRATION, 860],
];
/** How many things of a kind are in the bag; of other kinds there are none. */
const HELD: Partial<Record<ItemType, number>> = {
  [ItemType.ITEM]: 24,
  [ItemType.FLOWER_GROW]: 24,
  [ItemType.FOOD]: 2,
  [ItemType.LUCKY_CHARM]: 1,
  [ItemType.TREASURE]: 1,
  [ItemType.COLLECTION]: 1,
};
/** What comes after them belongs to events. */
const LAST_COMMON_ITEM = 2000;
const FLOWERS = 4;
const SPECIAL = 2;
const RESERVE = [1001, 1003, 1004];
const PETS = 2;
const HOUR = 3600;

/**
 * Gives a new player what somebody of that level would have: something on every page, and on every page something left to get, to
 * improve or to claim. No tutorial is left. For whoever wants to look at a window.
 */
export function furnishPlayer({ player, tables, now }: Turn, level: number): void {
  const turn = new Turn(player, tables, now, steadyRandom());
  player.level = turn.row('Restaurant', level).Level;
  for (const furnish of [decorate, fillBag, hire, cook, invite, plant, adopt, collect, endTutorials]) furnish(turn);
  beginTask(turn, taskOf(turn));
}

/** Makes the same player each time, so that pictures can be compared. */
function steadyRandom() {
  let seed = 1;
  return () => {
    seed = (seed * 16807) % 2147483647;
    return seed / 2147483647;
  };
}

const everyOther = (_: unknown, index: number) => index % 2 === 0;

/** Every piece that was for sale two levels ago: more is to be had. */
function decorate(turn: Turn) {
  const { player, tables } = turn;
  const newest = Math.max(1, player.level - 2);
  for (const { ClassId, Level, GetPlace, Unlockrank } of tables.list('FurnitureLevel')) {
    const isKnown = turn.row('Furniture', ClassId).Unlockcondition <= newest;
    if (isKnown && GetPlace === 1 && Unlockrank <= newest) placePiece(turn, ClassId, Level);
  }
}

function fillBag({ player, tables }: Turn) {
  for (const { ID, Type, PackageTag, SkinTag } of tables.list('Item')) {
    const isEventItem = Type === ItemType.ITEM && ID > LAST_COMMON_ITEM;
    if (!PackageTag && !SkinTag && !isEventItem) player.bag[ID] = HELD[Type as ItemType] ?? 0;
  }
  for (const [item, nums] of PURSE) player.bag[item] = nums;
}

/** Some of the characters, somebody ordinary in every other place, a few without one, and new résumés. */
function hire(turn: Turn) {
  const { player, tables } = turn;
  player.employees = [];
  player.headHunter.level = Math.min(tables.list('StaffPoolLevel').length, Math.ceil(player.level / 3));
  const characters = tables.list('Staff').filter(({ QualityType }) => QualityType === SPECIAL);
  const known = characters.filter(({ Unlock_Level }) => Unlock_Level <= player.level);
  for (const { ID } of known.filter(everyOther)) take(turn, ID);
  for (const {
    ID,
    Staffs: [kind = 0],
  } of tables.list('StaffSlots')) {
    const isEmpty = !player.employees.some(({ SlotId }) => SlotId === ID);
    const isOrdinary = !characters.some((row) => row.ID === kind);
    if (isEmpty && isOrdinary && accepts(turn, ID, kind)) take(turn, kind);
  }
  for (const id of RESERVE) take(turn, id);
  renewBoard(turn);
}

function take(turn: Turn, staffId: number) {
  const { player, tables } = turn;
  const steps = tables.list('StaffQuality').filter((row) => row.StaffId === staffId);
  const { MaxQuality } = turn.row('StaffPoolLevel', player.headHunter.level);
  const quality = steps.findLast(({ Quality }) => Quality <= MaxQuality) ?? steps[0]!;
  const employee = createEmployee(turn, staffId, quality.Quality);
  train(turn, employee, 1 + (player.employees.length % 4));
  join(turn, employee);
}

function train(turn: Turn, employee: Employee, level: number) {
  const { staffId, quality } = employee;
  const [from, to] = [employee.level, level].map((step) => turn.row('StaffLevel', staffId, quality, step).Addition);
  employee.level = level;
  raise(turn, employee, from!, to!);
}

/** Most of what the level allows, some of it improved, the newest still to be unwrapped. */
function cook({ player, tables }: Turn) {
  const known = tables
    .list('Cookbook')
    .filter(({ Unlockrank, LimitedType }) => Unlockrank <= player.level && !LimitedType);
  player.dishes = known
    .filter((_, index) => index % 4 < 3)
    .map(({ ID }, index, { length }) => ({
      id: ID,
      level: 1 + (index % 4),
      exp: 0,
      sales: Math.max(3, 1286 - 31 * index),
      unlockReward: index < length - 1,
    }));
}

function invite(turn: Turn) {
  const { player, tables } = turn;
  for (const { ID } of tables.list('Customer').filter((_, index) => index < player.level * 2 || index % 3 === 0))
    meetDiner(turn, ID);
  player.diners = player.diners.map(({ id }, index) => ({ id, level: index % 4, exp: 5 + 9 * (index % 3) }));
}

/** Plants the fields so that each has a ripe flower, a growing one and a free plot. */
function plant(turn: Turn) {
  const { player, tables, now } = turn;
  const { garden } = player;
  const levels = tables
    .list('GardenV2LevelWeight')
    .filter(({ Level, UnlockLv }) => Level === 1 || (UnlockLv > 0 && UnlockLv <= player.level));
  garden.level = levels.at(-1)!.Level;
  const former = levels.filter(({ Level }) => Level === 1 || Level < garden.level);
  garden.flowers = former.flatMap(({ Level }) => flowersOfLevel(turn, Level));
  garden.cultivable = flowersOfLevel(turn, garden.level).filter((flower) => !garden.flowers.includes(flower));
  for (const flower of garden.flowers) player.bag[turn.row('GardenV2Flower', flower).FlowerRipe] = FLOWERS;
  for (const { plots } of garden.lands.filter(({ isOpen }) => isOpen)) {
    for (const [index, bloomAt] of [now, now, now + HOUR].entries()) {
      plots[index] = { flowerId: garden.flowers[index % garden.flowers.length]!, bloomAt };
    }
  }
}

function adopt(turn: Turn) {
  const { tables } = turn;
  for (const { ID } of tables.list('Pet').slice(0, PETS)) grant(turn, [[RewardsTypeItem.PET, ID, 1]]);
  const skins = tables.list('PetSkin').filter(({ PetID }) => PetID <= PETS);
  for (const { ID } of skins.filter(everyOther)) grant(turn, [[RewardsTypeItem.PET_SKIN, ID, 1]]);
}

/** Shows, collectibles, postcards and souvenirs. */
function collect({ player, tables, now }: Turn) {
  const shows = tables.list('ShowList').filter(everyOther);
  player.stage.programs = shows.map(({ ID }, index) => ({ programId: ID, level: 1 + index }));
  const pieces = tables.list('Collection').filter(everyOther);
  player.collectibles = pieces.map(({ ID, ItemId }) => ({
    collectionId: ID,
    level: 1,
    quality: tables.get('Item', ItemId)!.Quality,
  }));
  player.cards = tables
    .list('Illustrated')
    .slice(0, 7)
    .map(({ PicID }) => ({ id: PicID, getTime: now }));
}

function endTutorials({ player }: Turn) {
  const steps = Object.values(GuideStepId).filter((step) => typeof step === 'number');
  player.guideRecords = steps.map(recordOfLesson);
}

/** What is remembered of a lesson that is over. */
export function recordOfLesson(step: GuideStepId) {
  const name = GuideStepId[step]!;
  return { key: GuideKey[name as keyof typeof GuideKey] ?? name, value: step };
}

/** The one that asks for the next level. */
function taskOf({ player, tables }: Turn) {
  const tasks = tables.list('Task');
  const isNext = ({ ConditionType, Condition: [goal = 0] }: (typeof tasks)[number]) =>
    ConditionType === TaskConditionType.RESTAURANT_UPGRADE && goal > player.level;
  return (tasks.find(isNext) ?? tasks.at(-1)!).ID;
}
