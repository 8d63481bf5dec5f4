/*
 * Loads players stored in old formats and lets them play on, to prove that raising a document
 * loses nothing. `comeBack` reads the text with `readDocument`, which fills gaps and runs the
 * steps the document has not had, then puts the player on a fresh server and enters as its owner.
 * Several tests first alter a parsed copy, so that one step has something to do; this works only
 * while the version of that document lies before the step.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { seededRandom } from '@engine/testing';
import { Guest } from '@test/fixtures/guest';
import { expect, it } from 'vitest';
import type { Employee } from '@/game/common/records';
import { GameServer } from './game-server';
import { blankPlayer } from './new-player';
import type { Player } from './player';
import { readDocument, writeDocument } from './player-document';
import { scoresOf } from './rules/scores';
import { loadTables } from './tables';

/** Players as they were stored by former versions, each with a bit of everything. They must load for ever. */
const FORMER = fileURLToPath(new URL('fixtures/', import.meta.url));
const former = readdirSync(FORMER).map((file): [string, string] => [file, readFileSync(FORMER + file, 'utf8')]);

const tables = loadTables();

/** The owner of the document comes back an hour after it was stored. */
async function comeBack(document: string) {
  const player = readDocument(document);
  const clock = () => (player.seen + 3600) * 1000;
  const server = new GameServer({ tables, clock, random: seededRandom(3) });
  server.players.put(player);
  return Guest.enter(server, player.account.replace('visitor:2', ''));
}

it.each(former)('%s comes back to everything it owned, and plays on', async (_file, document) => {
  const stored: Player = JSON.parse(document);
  const guest = await comeBack(document);
  expect(guest.entered).toMatchObject({ code: 0, roleId: stored.roleId, data: { user: { isRegister: false } } });

  // No step touches these lists, so they must come back equal in every member.
  const owned = ['furniture', 'dishes', 'diners', 'pets', 'petSkins', 'collectibles', 'cards'] as const;
  for (const name of owned) expect(guest.player[name], name).toEqual(stored[name]);
  expect(guest.player.employees).toEqual(stored.employees.map(withThirdStar));
  const missing = Object.entries(stored.bag).filter(([item, nums]) => (guest.player.bag[Number(item)] ?? 0) < nums);
  expect(missing, 'items that are gone').toEqual([]);
  expect(guest.player.garden).toMatchObject({ flowers: stored.garden.flowers, houseLevel: stored.garden.houseLevel });
  expect(guest.player.stage.programs).toEqual(stored.stage.programs);
  const ends = ({ shop }: Player) => Object.entries(shop.cards).map(([id, { expireTime }]) => [id, expireTime]);
  expect(ends(guest.player)).toEqual(ends(stored));

  for (const path of ['/mixGame/getProps', '/gardenV2/getGardenInfo', '/performV3/enterBBQ', '/user/getRedPoint'])
    expect((await guest.ask(path)).code, path).toBe(0);
});

/** On it, plain staff have learnt a point more than they had. */
function withThirdStar(employee: Employee): Employee {
  // `teachThirdStar` also asks for a score gain of exactly 6; here each plain employee at level 4
  // is expected to have had it.
  if (employee.quality > 1 || employee.level !== 4) return employee;
  const [{ id, value } = { id: 0, value: 0 }, ...others] = employee.attributes;
  return { ...employee, employeeScore: employee.employeeScore + 1, attributes: [{ id, value: value + 1 }, ...others] };
}

it('takes things apart that have grown larger than the merge game knows now', async () => {
  const [, document] = former[0]!;
  const stored: Player = JSON.parse(document);
  // Without things above size 6 the test would prove nothing. 107 becomes two of 106, and 208 four
  // of 206.
  expect(stored.merge.props.map((prop) => prop?.id)).toEqual(expect.arrayContaining([107, 208]));
  const guest = await comeBack(document);
  const { props, tasks } = await guest.ask('/mixGame/getProps');

  const ids = (list: Player['merge']['props']) => list.flatMap((prop) => (prop ? [prop.id] : []));
  // The last two digits are the size, and each size is worth two of the one below: 107 weighs 128,
  // two of 106 weigh 64 each. The sum on the board stays the same only if the parts that the step
  // puts in `waiting` have reached cells by the time of the answer.
  const seeds = (list: number[]) => list.reduce((sum, id) => sum + 2 ** (id % 100), 0);
  expect(ids(props).filter((id) => !tables.get('MixGame', id))).toEqual([]);
  expect(seeds(ids(props))).toBe(seeds(ids(stored.merge.props)));
  expect(tasks.map(({ id }: { id: number }) => tables.get('MixGameTask', id)).filter(Boolean)).toHaveLength(3);
});

it('brings the prizes that steps have gained since the player took them', async () => {
  const stored: Player = JSON.parse(former.at(-1)![1]);
  Object.assign(stored.ever, { 'passDrawn 2101 1 10': 1, 'rebate 6': 1 });
  const { player } = await comeBack(JSON.stringify(stored));
  // Outfit 202 belongs to staff 2: it is pending there if they are employed, and otherwise kept in
  // `skinsWaiting`.
  const outfits = player.employees.flatMap(({ skinsPendingActivation }) => skinsPendingActivation);
  expect([...outfits, ...player.skinsWaiting]).toContain(202);
  expect(player.bag[75021]).toBe(1);
});

it('leaves whoever had enough taste for the next level with enough', async () => {
  const stored: Player = JSON.parse(former.at(-1)![1]);
  // At level 12 the former demand was 270. `rememberTaste` compares it with the stored score and
  // only leaves a mark; the taste itself must be there once the player has entered.
  stored.level = 12;
  const { player } = await comeBack(JSON.stringify(stored));
  const tasteOf = ({ dishes }: Player) => scoresOf({ ...player, dishes }, tables).tasteScore;
  expect(tasteOf(player)).toBeGreaterThanOrEqual(tables.get('Restaurant', player.level)!.TasteScore);
  expect(tasteOf(player)).toBeGreaterThan(tasteOf(stored));
});

it('leaves whoever had enough service for the next level with enough', async () => {
  const stored: Player = JSON.parse(former.at(-1)![1]);
  const { Level, ServiceScore } = tables.get('Restaurant', 14)!;
  const [first] = stored.employees.filter(({ SlotId }) => SlotId > 0);
  // Aims at ten below what level 14 asks for now, so that the stored player falls short until the
  // debt is paid.
  first!.employeeScore += ServiceScore - 10 - scoresOf(stored, tables).serviceScore;
  // `rememberService` reads the stored scores, not the employees, so they have to be renewed. It
  // notes the debt from 1400 on, the former demand at level 14.
  Object.assign(stored, { level: Level, scores: scoresOf(stored, tables) });
  const { player } = await comeBack(JSON.stringify(stored));
  expect(scoresOf(player, tables).serviceScore).toBeGreaterThanOrEqual(ServiceScore);
});

it('still owes what the cards of a player have not brought, and nothing for one that had been replaced', async () => {
  const stored = JSON.parse(former.at(-1)![1]);
  const tomorrow = stored.seen + 86_400;
  // What `dateCardRewards` makes of them: 4003 is owed from two days back; 4015 ran on beside its
  // successor 4016, so it ends at once with nothing due; 4016 is first due tomorrow; 4017 starts
  // no earlier than the player's last day, however old its date.
  stored.shop.cards = {
    4003: { expireTime: tomorrow, nextDayRewardTime: stored.seen, missed: 2 },
    4015: { expireTime: stored.seen + 1800, nextDayRewardTime: stored.seen - 9 * 86_400 },
    4016: { expireTime: -1, nextDayRewardTime: tomorrow },
    4017: { expireTime: tomorrow, nextDayRewardTime: stored.seen - 9 * 86_400 },
  };
  const guest = await comeBack(JSON.stringify(stored));
  const claim = async (id: number) => (await guest.ask('/shop/getVipDayReward', { id })).rewards?.[0].nums;
  expect([await claim(4003), await claim(4015), await claim(4016), await claim(4017)]).toEqual([
    90,
    undefined,
    undefined,
    60,
  ]);
  expect(guest.player.mails.filter(({ from }) => from === 'card')).toEqual([]);
});

it('lets a player enter whatever member the document does not know yet', async () => {
  // Written anew, the document bears the current version and no step runs: what is deleted below
  // can only come from `blankPlayer`.
  const document = writeDocument(readDocument(former.at(-1)![1]));
  const essential = ['roleId', 'account'];
  for (const path of membersOf(blankPlayer(1, 'visitor:2Anna', 0))) {
    // For garden, court, favour the name is favour and the owners are court, garden; `reduceRight`
    // walks them from the outside in.
    const [name, ...owners] = [...path].reverse();
    if (essential.includes(name!)) continue;
    const stored = JSON.parse(document);
    delete owners.reduceRight((record, owner) => record[owner], stored)[name!];
    expect((await comeBack(JSON.stringify(stored))).entered.code, path.join('.')).toBe(0);
  }
});

/** Paths of all members of a record and of the records in it. */
function membersOf(record: object): string[][] {
  return Object.entries(record).flatMap(([name, value]) => {
    const isRecord = typeof value === 'object' && value !== null && !Array.isArray(value);
    return [[name], ...(isRecord ? membersOf(value).map((path) => [name, ...path]) : [])];
  });
}

// 201 has no 17 yet, so 9 becomes 17 and 10 becomes 18; 1011 has 17 already, so its 9 becomes 18
// instead.
it.each([
  [201, [8, 9, 10]],
  [1011, [8, 9, 17]],
])('gives gardener %i the stats of gardeners, as good as the former ones', async (staffId, stats) => {
  const stored: Player = JSON.parse(former.at(-1)![1]);
  // The values differ from each other, as in 38, 39 and 40, so the last check would notice two
  // that had changed places.
  const attributes = stats.map((id) => ({ id, value: 30 + id }));
  stored.employees = [{ ...stored.employees[0]!, staffId, level: 1, attributes }];
  const { player } = await comeBack(JSON.stringify(stored));
  const learnt = player.employees[0]!.attributes;
  expect(new Set(learnt.map(({ id }) => id))).toEqual(
    new Set(tables.get('Staff', staffId)!.BaseStats.map(([id]) => id)),
  );
  expect(learnt.map(({ value }) => value)).toEqual(attributes.map(({ value }) => value));
});
