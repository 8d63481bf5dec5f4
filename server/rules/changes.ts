import type { RewardChangeInfo } from '@/game/common/records';
import { isSame } from '../json';
import type { Player } from '../player';
import type { Turn } from '../turn';
import { petRecord } from './pet-record';
import { lastingSkills } from './skills';

/** Members of a reply that already carry records which would else be reported as changes. */
const REPORTED_BY: Record<string, string[]> = {
  employeeInfoList: ['employeeInfo', 'employeeInfoList'],
  pets: ['petInfo'],
  showProgramList: ['programItem'],
};

/**
 * Everything that differs between a player before and after a request, in the form that all client models read.
 * This is the only place where changes are reported: what a reply says twice is applied twice.
 */
export function changesSince(before: Player, turn: Turn, reply: object): RewardChangeInfo {
  const after = turn.player;
  const other = filled({
    customerList: changed(before.diners, after.diners, ({ id }) => id),
    pets: changed(before.pets, after.pets, ({ petId }) => petId).map((pet) => petRecord(turn, pet)),
    rewardPetSkins: turn.petSkins,
    gardenFlowerIds: added(before.garden.flowers, after.garden.flowers),
    gardenFlowerIdsOfCultivable: added(before.garden.cultivable, after.garden.cultivable),
    skillListOfEffective: changed(
      lastingSkills(before, turn.tables),
      lastingSkills(after, turn.tables),
      ({ skillId }) => skillId,
    ),
    incSkillRewardBubbleList: changed(before.drops, after.drops, ({ bubbleId }) => bubbleId),
    showProgramList: changed(before.stage.programs, after.stage.programs, ({ programId }) => programId),
  });
  const info = filled({
    taskInfo: isSame(before.mainTask, after.mainTask) ? undefined : after.mainTask,
    furnitureList: changed(before.furniture, after.furniture, ({ id, level }) => `${id} ${level}`),
    cookbookInfos: changed(before.dishes, after.dishes, ({ id }) => id, turn.dishes),
    employeeInfoList: changed(before.employees, after.employees, ({ uniqueId }) => uniqueId),
    rewardSkins: turn.skins,
    refunds: turn.refunds,
    otherRewardChangeInfo: without(reply, { ...other, ...timedGiftChange(before, after) }),
  });
  return {
    rewards: turn.rewards,
    bagList: bagChange(before, after),
    ...rankChange(before, after),
    ...without(reply, info),
  };
}

/** Records that are new or differ, and those `told` in any case. Records that are gone are reported by the reply itself. */
function changed<T, Key extends number | string>(
  before: T[],
  after: T[],
  key: (record: T) => Key,
  told?: ReadonlySet<Key>,
): T[] {
  const known = new Map(before.map((record) => [key(record), record]));
  return after.filter((record) => told?.has(key(record)) || !isSame(record, known.get(key(record))));
}

function added(before: number[], after: number[]) {
  return after.filter((id) => !before.includes(id));
}

function bagChange(before: Player, after: Player) {
  return Object.entries(after.bag)
    .filter(([id, nums]) => nums !== (before.bag[Number(id)] ?? 0))
    .map(([id, nums]) => ({ id: Number(id), nums }));
}

function rankChange(before: Player, after: Player) {
  const hasStayed = before.level === after.level && isSame(before.scores, after.scores);
  return hasStayed ? {} : { level: after.level, ...after.scores };
}

function timedGiftChange(before: Player, after: Player) {
  const gifts = changed(before.shop.timedGifts, after.shop.timedGifts, ({ id }) => id);
  const fresh = gifts.filter(({ lastOpenGiftTime, buyNum }) => lastOpenGiftTime === 0 && buyNum === 0);
  return fresh.length ? { limitTimeGift: { itemMap: Object.fromEntries(fresh.map((gift) => [gift.id, gift])) } } : {};
}

/** The object without its empty members. */
function filled<T extends object>(object: T): Partial<T> {
  const entries = Object.entries(object).filter(([, value]) => value !== undefined && value?.length !== 0);
  return Object.fromEntries(entries) as Partial<T>;
}

function without<T extends object>(reply: object, info: T): T {
  const entries = Object.entries(info).filter(([name]) => !REPORTED_BY[name]?.some((member) => member in reply));
  return Object.fromEntries(entries) as T;
}
