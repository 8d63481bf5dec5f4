/*
 * Checks that the skeletons, motions, skins and prefabs named by the game's config tables exist
 * and fit together. The tables are first turned into lists of needs, grouped by kind, and one test
 * per group loads the skeletons and compares them with what is needed. Two more tests look into
 * the employee prefabs and play the motions of four bundles to see that they find their parts. The
 * skeleton tests gather faults in a list and compare it with an empty one at the end, so a single
 * run names them all.
 */
import { loadBundle, type Node, Prefab, SkeletonData } from '@engine';
import { beforeAll, expect, test } from 'vitest';
import { SafeSpine } from '@/framework/safe-spine';
import Customer from '../../configs_bundle/Customer.json';
import EmployeeSkin from '../../configs_bundle/EmployeeSkin.json';
import Npc from '../../configs_bundle/Npc.json';
import Pet from '../../configs_bundle/Pet.json';
import PetSkin from '../../configs_bundle/PetSkin.json';
import Skill from '../../configs_bundle/Skill.json';
import SkillBuff from '../../configs_bundle/SkillBuff.json';
import Staff from '../../configs_bundle/Staff.json';
import TimeLimitedGift from '../../configs_bundle/TimeLimitedGift.json';

// Drawings share these files. Loaded by several of them at once, the test runner would hand them out half ready.
beforeAll(() => import('./actors'));

/**
 * What one config row asks of one skeleton. Without a skin, or with an empty one, only the motions
 * are checked.
 */
interface Need {
  url: string;
  motions: readonly string[];
  skin?: string;
}

/**
 * The keys must equal the last part of BaseAssets in the staff table, since jobOf looks them up by
 * it.
 */
const jobs: Readonly<Record<string, readonly string[]>> = {
  Chef: ['idle_1', 'idle_2', 'run', 'work_1', 'work_2'],
  Cashier: ['idle_1', 'idle_2', 'run', 'cashier'],
  Waiter: ['idle_1', 'idle_2', 'run', 'clean', 'work'],
  Butler: ['idle_01', 'idle_02', 'run', 'bow', 'drive'],
  Gardener: ['idle_1'],
  Performer: ['idle_1', 'run', 'show_1'],
};
const petMotions = [
  'idle_1',
  'idle_2',
  'idle_3',
  'idle_4',
  'sleep',
  'run',
  'find_after',
  'eat',
  'eat_after',
  'touch_after',
];
const diner = ['idle_1', 'run', 'idle_sit_1', 'idle_sit_2', 'eat_1', 'eat_2', 'special'];
const drop = ['left_fall', 'right_fall', 'idle'];
/**
 * Takes the name after the last slash, so a path ending in /Chef gives Chef. An ID that is not in
 * the table throws while the file loads, before a test runs.
 */
const jobOf = (id: number) =>
  Staff.find(({ ID }) => ID === id)!
    .BaseAssets.split('/')
    .at(-1)!;

/**
 * Built once from the tables, so a new row there is checked without a change here. Visitor 1101
 * alone also needs a motion for leaving.
 */
const needs: Readonly<Record<string, readonly Need[]>> = {
  diners: Customer.map(({ Model }) => ({ url: Model, motions: diner })),
  visitors: Npc.map(({ ID, Model }) => ({
    url: Model,
    motions: ['idle', 'run', 'hit', ...(ID === 1101 ? ['leave'] : [])],
  })),
  staff: EmployeeSkin.map(({ EmployeeID, SkinMode, NormalSkinQuality }) => ({
    url: SkinMode,
    motions: jobs[jobOf(EmployeeID)]!,
    skin: NormalSkinQuality,
  })),
  pets: PetSkin.map(({ PetID, SkinName }) => ({
    url: Pet.find(({ ID }) => ID === PetID)!.SkinMode,
    motions: petMotions,
    skin: SkinName,
  })),
  skills: [
    ...Skill.map(({ CastEffect1 }) => ({ url: CastEffect1, motions: ['show'] })),
    ...SkillBuff.flatMap(({ ShowEffects1, ShowEffects3 }) => [
      { url: ShowEffects1, motions: ['idle'] },
      { url: ShowEffects3, motions: ['show'] },
    ]),
  ],
  gifts: TimeLimitedGift.map(({ SpineIcon }) => ({ url: SpineIcon, motions: ['idle_1'] })),
  drops: ['Jinbi', 'Zuanshi', 'Linggan'].map((item) => ({
    url: `common_bundle://Spines/FX_${item}_Fall/FX_${item}_Fall`,
    motions: drop,
  })),
};

test.each(Object.entries(needs))('%s have their skeletons, motions that end, and clothes', async (_, all) => {
  const faults: string[] = [];
  for (const { url, motions, skin } of all) {
    // Rows may leave an effect empty; those are passed over.
    if (!url) continue;
    const [bundle, path] = url.split('://') as [string, string];
    const data = await (await loadBundle(bundle)).load(path, SkeletonData);
    // A motion counts as missing too if its length is 0, since it has to take time to come to an
    // end.
    faults.push(...motions.filter((name) => !data.motions[name]?.seconds).map((name) => `${url}: ${name}`));
    if (skin && !data.skins[skin]) faults.push(`${url}: ${skin}`);
  }
  expect(faults).toEqual([]);
});

test('every job has its prefab, in which skin and effects find their place', async () => {
  const staff = await loadBundle('employee_bundle');
  for (const { BaseAssets } of Staff) {
    const employee = (await staff.load(BaseAssets.split('://')[1]!, Prefab)).instantiate();
    // If the node itself is missing, find gives undefined and the check fails just as it does for
    // a missing component; the path in the message tells which employee it was.
    expect(employee.find('Renderer/Skin')?.get(SafeSpine), BaseAssets).toBeDefined();
    expect([employee.find('Renderer/Effect1'), employee.find('Renderer/Effect2')]).not.toContain(undefined);
  }
});

test('motions find all the parts that they move', async () => {
  const faults: string[] = [];
  for (const bundle of ['customers_bundle', 'employee_bundle', 'pet_bundle', 'common_bundle']) {
    for (const data of await (await loadBundle(bundle)).loadFolder('Spines', SkeletonData)) {
      const figure = data.makeParts()!;
      for (const [name, { pose }] of Object.entries(data.motions)) {
        // Given to the motion in place of its own search. A missing part is noted and the whole
        // figure handed back instead, so the pose runs on and further missing parts come to light.
        const part = (wanted: string) => {
          const found = findPart(figure, wanted);
          if (!found) faults.push(`${data.name}.${name}: ${wanted}`);
          return found ?? figure;
        };
        // Eleven samples from start to end. Adding 0.1 ten times gives slightly less than 1, so
        // the last one still passes the test.
        for (let p = 0; p <= 1; p += 0.1) pose?.(p, part);
      }
    }
  }
  // The same part can be missed in each of the eleven samples; the set names it once.
  expect([...new Set(faults)]).toEqual([]);
});

/**
 * Searches depth first, beginning with the node itself, so of several parts with one name the
 * first on that path is found.
 */
function findPart(node: Node, name: string): Node | undefined {
  if (node.name === name) return node;
  for (const child of node.children) {
    const found = findPart(child, name);
    if (found) return found;
  }
  return undefined;
}
