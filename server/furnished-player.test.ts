/*
 * Asks a development server for a furnished player at four levels, enters as that player and
 * checks that every listed page holds something, that the numeric lessons are recorded in order,
 * and that nobody shares a name or a slot.
 */
import { seededRandom } from '@engine/testing';
import { Guest } from '@test/fixtures/guest';
import { expect, it } from 'vitest';
import { GuideStepId } from '@/game/common/vocabulary';
import { DevelopmentServer } from './development-server';
import { loadTables } from './tables';

const tables = loadTables();
const settings = (level: number) => JSON.stringify({ user: 'Anna', furnished: true, level });

it.each([1, 5, 12, 30])('a furnished player of level %i enters and finds something on every page', async (level) => {
  const server = new DevelopmentServer({ tables, random: seededRandom(level), hasOpening: true });
  // The player is furnished at level 30 first, so the second request must replace him: for level 5
  // nothing of 30 may show in player.level.
  for (const body of [settings(30), settings(level)]) {
    const { text } = await server.answer({ path: '/development/player', headers: {}, body });
    expect(JSON.parse(text)).toMatchObject({ code: 0 });
  }
  const { entered, player } = await Guest.enter(server);
  expect([entered.code, player.level]).toEqual([0, level]);
  const { employees, dishes, diners, resumes, pets, petSkins, garden, collectibles, stage, cards } = player;
  const pages = {
    employees,
    dishes,
    diners,
    resumes,
    pets,
    petSkins,
    flowers: garden.flowers,
    collectibles,
    programs: stage.programs,
    cards,
  };
  // Keeps only the empty pages, so a failure prints their names.
  expect(Object.entries(pages).filter(([, things]) => !things.length)).toEqual([]);
  const lessons = Object.values(GuideStepId).filter((step) => typeof step === 'number');
  expect(player.guideRecords.map(({ value }) => value)).toEqual(lessons);
  const people = [...employees, ...resumes.map(({ baseInfo }) => baseInfo)].filter(({ nameId }) => nameId);
  expect(new Set(people.map(({ nameId }) => nameId)).size, 'everybody has a name of his own').toBe(people.length);
  // Staff without a slot are left out on both sides, or several of them would look like one slot
  // taken twice.
  expect(new Set(employees.map(({ SlotId }) => SlotId).filter(Boolean)).size).toBe(
    employees.filter(({ SlotId }) => SlotId).length,
  );
});
