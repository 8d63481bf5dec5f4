/*
 * Checks that the rows of the game's tables fit together, beyond what their types can tell. The
 * tables are read once on loading and shared by all tests, which only read them, so the tests
 * don't depend on each other's order. Many of them gather the offending rows and compare them with
 * an empty list, so that a failure shows the culprits at once. Others play through the tasks in
 * the order of the table, keeping a running level, set of diners or score.
 */
import { expect, test } from 'vitest';
import type { TableName, Tables } from '@/game/common/rows';
import { allTexts } from '../../tools/all-texts';
import schema from '../../tools/data/tables.json';
import { readTables } from '../../tools/economy';

/**
 * The cast gives every table its row type by name. It is a promise to the compiler, not a check of
 * the values.
 */
const tables = readTables() as unknown as { [T in TableName]: Tables[T][] };
const { Cookbook, Customer, Furniture, FurnitureLevel, GameConfig, Restaurant, Staff, Task } = tables;

/**
 * Groups appear in the order of their first row, and rows keep their order within a group. The
 * test of the ladders relies on that.
 */
function groupBy<R>(rows: R[], key: (row: R) => number | string): R[][] {
  const groups = new Map<number | string, R[]>();
  for (const row of rows) groups.set(key(row), [...(groups.get(key(row)) ?? []), row]);
  return [...groups.values()];
}
/**
 * A stat that is absent reads as undefined, so a truth test on get() treats it like 0, whereas
 * has() tells the two apart.
 */
const statsOf = (pairs: [number, number][]) => new Map(pairs);

test('there is enough to do', () => {
  expect(Restaurant.length).toBeGreaterThanOrEqual(25);
  expect(Task.length).toBeGreaterThanOrEqual(120);
  expect(Cookbook.length).toBeGreaterThanOrEqual(60);
  expect(Staff.length).toBeGreaterThanOrEqual(24);
  expect(Customer.filter((diner) => diner.Type === 1).length).toBeGreaterThanOrEqual(24);
  expect(Customer.filter((diner) => diner.Type === 2).length).toBeGreaterThanOrEqual(12);

  // Rows of level 0 don't count as a step. A piece without any other row yields 0 and fails the
  // minimum of 3 below.
  const levels = Furniture.map(
    (piece) => FurnitureLevel.filter((row) => row.ClassId === piece.ID && row.Level > 0).length,
  );
  expect(levels.length).toBeGreaterThanOrEqual(40);
  expect(Math.min(...levels)).toBeGreaterThanOrEqual(3);
  expect(Math.max(...levels)).toBeLessThanOrEqual(8);
});

/** Columns that count without a gap, each within the rows that share the first ones. */
const ladders: [TableName, number, string, ...string[]][] = [
  ['Restaurant', 1, 'Level'],
  ['Task', 1, 'ID'],
  ['InspirationLevel', 1, 'Level'],
  ['CustomerSolicit', 1, 'Level'],
  ['CustomerLikeV2', 0, 'Level', 'CustomerType'],
  ['CookbookLevel', 1, 'Level', 'ID'],
  ['StaffLevel', 1, 'Level', 'StaffId', 'Quality'],
  ['PetLevel', 1, 'Level', 'ID'],
  ['MixGame', 1, 'Level', 'Type'],
  ['DiamondPass', 1, 'Level', 'PassID'],
  ['NewEventPass', 1, 'Level', 'EventInstanceID'],
  ['NewEventSign', 1, 'Days', 'SignGroupID'],
  ['GardenV2LevelWeight', 1, 'Level'],
  ['GardenV2FlowerWHLevel', 1, 'Level'],
  ['GardenV2LandOpen', 1, 'ID'],
  ['ShowListLevel', 1, 'ID'],
  ['Sign', 1, 'ID'],
  ['SkillLevel', 1, 'Level', 'SkillId'],
];
// Rows must already lie in rising order in the table, since nothing sorts them here. Three rows
// starting from 0 have to read 0, 1, 2; a gap, a duplicate or a swap fails.
test.each(ladders)('%s counts up from %i by its %s', (name, first, column, ...shared) => {
  const rows = tables[name] as unknown as Record<string, number>[];
  // Without shared columns every key is the same and the whole table is one ladder. The dot keeps
  // 1 and 12 apart from 11 and 2.
  for (const group of groupBy(rows, (row) => shared.map((key) => row[key]).join('.'))) {
    expect(group.map((row) => row[column])).toEqual(group.map((_, place) => first + place));
  }
});

test('every tuning value without a default has one', () => {
  const keys = schema.GameConfig.keys as Record<string, { columns: string[]; default: unknown }>;
  const rows = new Map(GameConfig.map((row) => [row.Key, row as unknown as Record<string, unknown>]));
  const lacking = Object.entries(keys).filter(([key, { columns, default: standard }]) => {
    // Wrapping and flattening lets one test serve single values and lists: null, a missing row and
    // an empty list all give length 0, while a plain 0 gives length 1 and counts as filled in.
    return standard === 'required' && !columns.every((column) => [rows.get(key)?.[column] ?? []].flat().length);
  });
  expect(lacking).toEqual([]);
});

test('outfits are for sale where their owners send the player, and packs hold the gifts that they promise', () => {
  const { EmployeeSkin, ShopWardrobe } = tables;
  const onSale = ShopWardrobe.filter(({ RewardsType }) => RewardsType);
  // Each reward begins with its type, and type 2 carries the ID of an outfit in second place.
  const sold = onSale.flatMap(({ Rewards }) => Rewards.filter(([type]) => type === 2).map(([, skin]) => skin));
  const sought = EmployeeSkin.filter(({ ID, Jump }) => Jump === `Wardrobe.jump.${ID}`).map(({ ID }) => ID);
  // Duplicates survive the sorting, so an outfit sold twice fails just like one that is missing.
  // Both sides are sorted the same way, which is all the comparison needs.
  expect(sold.toSorted()).toEqual(sought.toSorted());
  // Holds for every row, on sale or not. Rewards may contain more than the bonus, and an empty
  // bonus passes.
  for (const { Bonus, Rewards } of ShopWardrobe) expect(Rewards).toEqual(expect.arrayContaining(Bonus));
});

test('everybody has the stats of the work they do', () => {
  // From the class of a staff member to the stats they can't do without. A class that isn't listed
  // needs only stat 8.
  const needed: Record<number, number[]> = {
    1: [7, 8, 51],
    2: [7, 8, 51],
    3: [8, 10],
    4: [8, 9],
    5: [7, 8, 51],
    6: [8, 10],
    7: [8, 9],
    13: [8],
  };
  // The truth tests reject a stat of 0 as well as a missing one. The last filter works the other
  // way round and uses has(), so even a 0 counts as boasting: class 3 needs 8 and 10, and a row
  // with stat 9 is reported. A row that breaks several rules is listed several times.
  const idle = [
    ...Staff.filter((row) => !(needed[row.Class] ?? [8]).every((stat) => statsOf(row.BaseStats).get(stat))),
    ...Customer.filter((row) => ![3, 4, 8, 41].every((stat) => statsOf(row.BaseStats).get(stat))),
    ...tables.Npc.filter((row) => !statsOf(row.BaseStats).get(8)),
    ...Staff.filter((row) => [1, 2, 5].includes(row.Class) && !row.BaseAssets.includes('Chef')),
    // Nobody boasts of cooking, taking orders or cleaning who never does it.
    ...Staff.filter((row) =>
      [7, 9, 10, 51].some((stat) => statsOf(row.BaseStats).has(stat) && !needed[row.Class]?.includes(stat)),
    ),
  ];
  expect(idle.map((row) => row.ID)).toEqual([]);
  expect(Customer.filter((row) => row.FavoriteRecipe.length !== row.FavoriteRecipeWeight.length)).toEqual([]);
});

test('every dish is the favourite of an ordinary guest: most guests order nothing else', () => {
  // Only guests of type 1 count, so a dish that nobody but the others like is still reported.
  const liked = new Set(Customer.filter(({ Type }) => Type === 1).flatMap(({ FavoriteRecipe }) => FavoriteRecipe));
  expect(tables.Cookbook.filter(({ ID }) => !liked.has(ID)).map(({ ID }) => ID)).toEqual([]);
});

test('somebody wants every flower on the phone, and for a vase', () => {
  // Each kind of order is checked by itself; a flower wanted on the phone isn't excused from the
  // vases.
  for (const orders of [tables.GardenV2PhoneFlowerTask, tables.GardenV2FlowerTask]) {
    const wanted = new Set(orders.flatMap(({ Condition }) => Condition.map(([item]) => item)));
    expect(tables.GardenV2Flower.filter(({ FlowerRipe }) => !wanted.has(FlowerRipe)).map(({ ID }) => ID)).toEqual([]);
  }
});

test('main tasks can be done in their order, and every function opens on the way', () => {
  // The state of a player who has done all the tasks so far. Six diners are there from the start.
  let level = 1;
  const diners = new Set([20, 21, 22, 23, 24, 25]);
  for (const task of Task) {
    const [first, second] = task.Condition;
    // Checked before the rewards of the same task are added, because those arrive only once it is
    // done.
    if (task.ConditionType === 24) expect(diners.size, `task ${task.ID}`).toBeGreaterThanOrEqual(first!);
    for (const [kind, id] of task.Rewards) {
      if (kind !== 11) continue;
      // A diner given twice would be a wasted reward, and the set would hide it from the count
      // above.
      expect(diners, `task ${task.ID}`).not.toContain(id);
      diners.add(id!);
    }
    // Raised only now, so a piece of furniture asked for by a later task may need this level, but
    // an earlier one may not.
    if (task.ConditionType === 6) level = first!;
    if (task.ConditionType !== 1) continue;
    const piece = FurnitureLevel.find((row) => row.ClassId === first && row.Level === second);
    // The condition names the piece and its level. If there is no such row, the comparison gets
    // undefined and fails too.
    expect(piece?.Unlockrank, `task ${task.ID}`).toBeLessThanOrEqual(level);
  }
  expect(level).toBeLessThanOrEqual(Restaurant.length);
  // IDs count up from 1, so the length is also the ID of the last task: it names itself as its
  // successor.
  expect(Task.at(-1)!.NextTaskId).toBe(Task.length);
  expect(Task[0]).toMatchObject({ ConditionType: 1, Condition: [13, 1] });

  // The highest level asked for up to and including this task, or 1 before the first such task.
  const levelAt = (id: number) =>
    Math.max(1, ...Task.filter((task) => task.ConditionType === 6 && task.ID <= id).map((task) => task.Condition[0]!));
  const closed = tables.GuideTask.filter(({ TaskId, GuideKey }) => {
    // From the name of a guide, without its prefix, to the ID of the function it explains. A new
    // guide needs an entry here, otherwise no gate is found and the test breaks off with an error.
    const gates: Record<string, number> = {
      cookbook_study: 4,
      cookbook_upgrade: 2,
      inspiration: 11,
      buff_1: 109,
      buff_2: 110,
      lucky_game: 7,
      hire_waiter: 3,
      resume_refresh: 108,
      mix_game: 13,
      garden_pet_adopt: 120,
    };
    const gate = tables.FuncConfig.find((row) => row.ID === gates[GuideKey.replace('tutorial_', '')])!;
    // The function must open with an earlier task: a guide at task 12 allows an UnlockTask of 11
    // but not of 12. The level may be reached by the guide's own task.
    return gate.UnlockTask >= TaskId || gate.UnlockLevel > levelAt(TaskId);
  });
  expect(closed).toEqual([]);
});

/** Level → the task that asks for it. */
const levelTasks = new Map(
  Task.filter((task) => task.ConditionType === 6).map((task) => [task.Condition[0]!, task.ID]),
);

test('up to level 4 the gifts of the tasks suffice for service and taste', () => {
  const taste = (dish: number) => tables.CookbookLevel.find((row) => row.ID === dish && row.Level === 1)!.Taste;
  /** Of the unluckiest draw. */
  const service = (member: number, quality: number) => {
    const row = tables.StaffQuality.find((row) => row.StaffId === member && row.Quality === quality)!;
    // Of each attribute only the first number of the first range is added up.
    const ranges = [row.Attribute01Range, row.Attribute02Range, row.Attribute03Range];
    return ranges.reduce((sum, [range]) => sum + range![0]!, 0);
  };
  // What the player owns at the beginning: one dish at its first level and one member of staff of
  // quality 1. Later upgrades are left out, so the gifts alone have to do.
  const scores = { TasteScore: taste(56), ServiceScore: service(1001, 1) };
  // The ID serves as a count here, which works because IDs start from 1 without gaps: an ID of 17
  // takes the first 17 tasks, the one for level 4 included.
  for (const { ID, ConditionType, Condition, Rewards } of Task.slice(0, levelTasks.get(4))) {
    if (ConditionType === 6) {
      // Rows start at level 1, so level n is at n - 1, and n - 2 is the level being left. Reaching
      // level 3 takes the scores in the row of level 2.
      const { TasteScore, ServiceScore } = Restaurant[Condition[0]! - 2]!;
      expect(scores.TasteScore, `taste at task ${ID}`).toBeGreaterThanOrEqual(TasteScore);
      expect(scores.ServiceScore, `service at task ${ID}`).toBeGreaterThanOrEqual(ServiceScore);
    }
    // Added after the check, as the gifts of a task can't help to fulfil it. For staff the third
    // number is the quality.
    for (const [kind, id, n] of Rewards) {
      if (kind === 6) scores.TasteScore += taste(id!);
      if (kind === 7) scores.ServiceScore += service(id!, n!);
    }
  }
  // After the task for level 4 the scores must also meet that level's own row, at index 3.
  expect(scores.TasteScore).toBeGreaterThanOrEqual(Restaurant[3]!.TasteScore);
  expect(scores.ServiceScore).toBeGreaterThanOrEqual(Restaurant[3]!.ServiceScore);
});

test('a new restaurant level names only what opens with it', () => {
  for (const { Level, UnlockFunc } of Restaurant) {
    for (const id of UnlockFunc) {
      const { UnlockLevel, UnlockTask } = tables.FuncConfig.find((row) => row.ID === id)!;
      expect(UnlockLevel, `function ${id}`).toBe(Level);
      // The function may not wait for a task that comes after the one asking for this level. Where
      // no task asks for the level, it may not wait for any.
      expect(UnlockTask, `function ${id}`).toBeLessThanOrEqual(levelTasks.get(Level) ?? 0);
    }
  }
});

test('talks and stories come to an end', () => {
  const chains: [number, number][][] = [
    tables.DialogueConfig.map((row) => [row.ID, row.NextId]),
    tables.PlotDialogue.map((row) => [row.ID, row.NextDialogue]),
  ];
  for (const chain of chains) {
    const next = new Map(chain);
    for (const [start] of chain) {
      const seen = new Set<number>();
      // Starts from every row, not just from openings, and follows the links until one is 0 or has
      // no row.
      for (let line = start; line; line = next.get(line)!) {
        // A line met twice means a circle. The failing expectation also ends the walk, which would
        // otherwise go round forever. The set is new for each start, since two talks may share an
        // ending.
        expect(seen.has(line)).toBe(false);
        seen.add(line);
      }
    }
  }
});

test('nobody has a second story to tell before the first', () => {
  const opensAt = new Map(tables.Plot.map(({ ID, UnlockNum }) => [ID, UnlockNum]));
  for (const { Plot } of [...Staff, ...Customer]) {
    const opening = Plot.map((story) => opensAt.get(story)!);
    // The copy matters: sort() works in place, and the list would otherwise be compared with
    // itself. Stories that open at the same point may stand in either order.
    expect(opening, `stories ${Plot}`).toEqual([...opening].sort((a, b) => a - b));
  }
});

test('sets, skins and skills fit together', () => {
  for (const set of groupBy(
    FurnitureLevel.filter((row) => row.Skin),
    (row) => row.Skin,
  )) {
    // Within a set every row must belong to a different piece, otherwise two would compete for one
    // place.
    expect(new Set(set.map((row) => row.ClassId)).size).toBe(set.length);
  }
  const skins = new Map(tables.EmployeeSkin.map((skin) => [skin.ID, skin]));
  for (const qualities of groupBy(tables.StaffQuality, (row) => row.StaffId)) {
    const isOrdinary = tables.Staff.some((row) => row.ID === qualities[0]!.StaffId && row.QualityType === 1);
    for (const row of qualities) {
      const [first, ...others] = row.Skin;
      // The first skin is the original look and the only one in the list that may carry the tag.
      expect(skins.get(first!)!.OriginTag).toBe(1);
      expect(others.some((skin) => skins.get(skin)!.OriginTag)).toBe(false);
      // Ordinary staff have one look for each quality, special ones the same four at all.
      if (isOrdinary) expect([others.length, skins.get(first!)!.Quality]).toEqual([0, row.Quality]);
      else expect(row.Skin).toEqual(qualities[0]!.Skin);
    }
  }
  // A skill is known by the ID of its first level.
  expect(tables.SkillLevel.filter((row) => row.Level === 1 && row.Id !== row.SkillId)).toEqual([]);
});

test('no piece of furniture repeats the joke of another one', () => {
  const built = new Set(FurnitureLevel.filter(({ Level }) => Level > 0).map(({ Illustrate }) => Illustrate));
  // The joke is the last sentence of the English text. Splitting at the space after a full stop or
  // question mark leaves the mark in place: "A stove. Who lit it?" gives "Who lit it?".
  const jokes = allTexts.filter(({ Name }) => built.has(Name)).map(({ EN }) => EN.split(/(?<=[.?!]) /).at(-1));
  // indexOf finds the first use, so only the repetitions are listed.
  expect(jokes.filter((joke, place) => jokes.indexOf(joke) < place)).toEqual([]);
});

/**
 * The default sort compares values as text. That suits the lists below, but a 10 would come before
 * a 2.
 */
const complete = <R>(rows: R[], column: keyof R) => [...new Set(rows.map((row) => row[column]))].sort();
// The lists must match exactly, so a new kind fails here just as a missing one does, until it is
// added.
test('one of each kind is there to be seen', () => {
  expect(complete(Cookbook, 'LimitedType')).toEqual([0, 1, 2, 3, 4]);
  expect(complete(Customer, 'GetMethod')).toEqual([0, 1, 2, 3]);
  expect(complete(tables.TimeLimitedGift, 'GiftType')).toEqual([0, 1, 2, 3, 4, 5]);
  expect(complete(tables.ShopGift, 'BannerType')).toEqual([0, 1, 2, 3, 4, 5]);
  expect(complete(tables.ShopQuick, 'Type')).toEqual([1, 2, 3, 4, 5, 6, 7, 8]);
  expect(complete(FurnitureLevel, 'Resource')).toEqual([1, 2, 82]);
  for (const room of [1, 2])
    expect(
      complete(
        Cookbook.filter((dish) => dish.Room === room),
        'Rank',
      ),
    ).toEqual([1, 2, 3, 4]);
});

test('every collectible can be had before one of them is perfect and opens their own shop', () => {
  const gifts = tables.GardenV2CourtOrderGift.flatMap((row) => [
    row.ExpAGift,
    row.ExpBGift,
    row.ExpCGift,
    row.ExpDGift,
  ]);
  const sold = [...tables.ShopClover, ...tables.ShopItemLoveCoin, ...tables.Rebate].map(({ Rewards }) => Rewards);
  const inSeason = tables.NewEventGoods.map(({ Rewards }) => Rewards);
  // Gifts and sold are spread and hold lists of rewards, while inSeason goes in whole because each
  // of its entries is a single reward. One flat() therefore brings all of them to the same depth,
  // and the item is the second number of each.
  const items = [...gifts, ...sold, inSeason].flat().map(([, item]) => item);
  expect(tables.Collection.filter(({ ItemId }) => !items.includes(ItemId))).toEqual([]);
});
