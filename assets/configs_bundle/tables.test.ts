/*
 * Checks the JSON tables of this folder, plus the texts, against the schema in
 * `tools/data/tables.json`. `contents` is filled once while the module loads, and the tests share
 * it without changing it. Shape and keys are tested first; then `references` takes apart the cells
 * that the schema's `holds` describes, which serves both the search for missing rows and the lists
 * of pictures and links. `faults` turns each finding into a line that names table, key and column,
 * so most tests simply expect an empty list.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { loadBundle } from '@engine/assets';
import { Picture } from '@engine/picture';
import { expect, test } from 'vitest';
import type { TableName, Tables } from '@/game/common/rows';
import { places } from '@/ui/jump-util';
import { allTexts } from '../../tools/all-texts';
import schema from '../../tools/data/tables.json';
import texts from '../../tools/data/texts.json';
import { saidByCode } from '../../tools/said-texts';
import icons from '../ui_bundle/Icons/package';

/**
 * `key` lists the columns that together identify a row, and may be empty. `holds` says what a
 * column's cells refer to, either one name or a pattern such as `[type, id]`. `ids` and `rows` are
 * content that has to be present whatever else the table contains.
 */
interface TableSchema {
  key: string[];
  columns: Record<string, 'number' | 'text' | 'numbers' | 'tuples' | 'texts' | 'cells'>;
  holds?: Record<string, string>;
  ids?: number[];
  rows?: Record<string, unknown>[];
}
type Cell = number | string | Cell[];

const tables = schema as unknown as Record<TableName, TableSchema>;
const names = Object.keys(tables) as TableName[];
type Rows = Record<string, Cell>[];
const contents = new Map<TableName, Rows>(
  tableFiles().map((name) => [name, JSON.parse(readFileSync(`${import.meta.dirname}/${name}.json`, 'utf8'))]),
);
// The texts come from `allTexts` instead of a file listed here. They must be added before the
// tests run, since the schema's names are compared with the keys of this map.
contents.set('Language', allTexts as unknown as Rows);
const rowsOf = <T extends TableName>(name: T) => contents.get(name) as unknown as Tables[T][];

/** Every fault of a table as one line, so that a failure names them all. */
const faults = (name: TableName, find: (row: Record<string, Cell>, where: string) => Iterable<string>) =>
  contents
    .get(name)
    ?.flatMap((row) => [...find(row, `${name} ${tables[name].key.map((key) => row[key]).join('.')}`)]) ?? [];

// Works both ways: a file without a schema fails as well as a schema without a file.
test('there is one file for each table', () => {
  expect([...contents.keys()].sort()).toEqual(names.toSorted());
});

/**
 * Has to stay a function declaration: `contents` calls it further up, which works only because
 * declarations are hoisted.
 */
function tableFiles() {
  const files = readdirSync(import.meta.dirname).filter((file) => file.endsWith('.json'));
  return files.map((file) => file.slice(0, -'.json'.length) as TableName);
}

test.each(names)('%s has every column in order, of its type, and unique keys', (name) => {
  const { columns, key, ids = [], rows = [] } = tables[name];
  const isNumbers = (cell: Cell) => Array.isArray(cell) && cell.every((part) => Number.isFinite(part));
  const fits = {
    number: (cell: Cell) => Number.isFinite(cell),
    text: (cell: Cell) => typeof cell === 'string',
    numbers: isNumbers,
    texts: (cell: Cell) => Array.isArray(cell) && cell.every((part) => typeof part === 'string'),
    tuples: (cell: Cell) => Array.isArray(cell) && cell.every(isNumbers),
    // Only the two outer levels are checked here; what the inner lists contain is left open.
    cells: (cell: Cell) => Array.isArray(cell) && cell.every(Array.isArray),
  };
  expect(
    faults(name, function* (row, where) {
      // Joining the names makes their order count too: `ID,Name` and `Name,ID` are different.
      if (Object.keys(row).join() !== Object.keys(columns).join()) yield `${where}: columns`;
      for (const [column, kind] of Object.entries(columns)) if (!fits[kind](row[column]!)) yield `${where}: ${column}`;
    }),
  ).toEqual([]);

  const content = contents.get(name)!;
  // Several key columns become one string, so 3 and 7 give `3.7`. A table without key columns
  // gives empty strings, which is why uniqueness is tested only if there is a key.
  const keys = content.map((row) => key.map((column) => row[column]).join('.'));
  if (key.length) expect(new Set(keys).size).toBe(keys.length);
  expect(keys).toEqual(expect.arrayContaining(ids.map(String)));
  // The quoted rows may be incomplete: a row matches if it has the quoted columns with equal
  // values.
  for (const quoted of rows) expect(content).toContainEqual(expect.objectContaining(quoted));
});

/**
 * Holds the values of the first key column only, so a reference to a table with a combined key is
 * met by any row that starts with that id. Values keep their type: the number 5 does not match the
 * text `5`.
 */
const keysOf = new Map(
  names.map((name) => [name as string, new Set(contents.get(name)?.map((row) => row[tables[name].key[0]!]))]),
);
/**
 * A kind without an entry, such as 10, becomes the name `reward kind 10`, which the reference test
 * reports if the id is not 0.
 */
const rewardKinds: Record<number, TableName> = {
  1: 'Item',
  2: 'EmployeeSkin',
  3: 'Item',
  4: 'MixGame',
  5: 'Furniture',
  6: 'Cookbook',
  7: 'Staff',
  8: 'Pet',
  9: 'PetSkin',
  11: 'Customer',
  12: 'GardenV2Flower',
};
/** Columns that say of which kind the ids of another column are. */
const kindColumns: Record<string, string> = {
  Rewards: 'RewardsType',
  AdRewards: 'AdRewardsType',
  DayRewards: 'DayRewardsType',
};

/** Tables and ids that a cell refers to, by what its column holds. 0 and '' refer to nothing. */
function* references(row: Record<string, Cell>, column: string, held: string, cell: Cell): Iterable<[string, Cell]> {
  // A plain name covers the whole cell, whether it is one id or a list of them.
  if (!held.startsWith('[')) {
    for (const part of Array.isArray(cell) ? cell : [cell]) yield [held, part];
    return;
  }
  const parts = held.slice(1, -1).split(', ');
  for (const tuple of cell as Cell[][]) {
    // A column may hold one flat tuple instead of a list: `[5, 29]` is wrapped into `[[5, 29]]`
    // and read again.
    if (!Array.isArray(tuple)) return yield* references(row, column, held, [cell]);
    for (const [place, part] of parts.entries()) {
      // An `id` takes its table from the `type` in the same tuple, else from the row's kind
      // column, else from `Type`. With `[type, id]`, the tuple `[5, 29]` yields `Furniture` 29.
      // Other parts are yielded under their own name; where that is no table, as with `type`, the
      // reference test passes over them.
      const kind =
        part === 'id'
          ? parts.includes('type')
            ? tuple[parts.indexOf('type')]
            : row[kindColumns[column] ?? ''] || row.Type
          : 0;
      if (kind) yield [rewardKinds[kind as number] ?? `reward kind ${kind}`, tuple[place]!];
      else yield [part, tuple[place]!];
    }
  }
}

test.each(names.filter((name) => tables[name].holds))('%s refers only to rows that exist', (name) => {
  const missing = faults(name, function* (row, where) {
    for (const [column, held] of Object.entries(tables[name].holds!))
      for (const [table, id] of references(row, column, held, row[column]!))
        if (id && (keysOf.get(table)?.has(id) === false || table.startsWith('reward kind')))
          yield `${where}: ${column} has no ${table} ${id}`;
  });
  expect(missing).toEqual([]);
});

/** Every cell of every table that holds this, with the place where it stands. */
function everyCell(held: string) {
  return names.flatMap((name) =>
    faults(name, function* (row, where) {
      for (const [column, kind] of Object.entries(tables[name].holds ?? {}))
        for (const [part, cell] of references(row, column, kind, row[column]!))
          if (part === held && cell) yield `${cell}  (${where})`;
    }),
  );
}

test('every picture that a table names can be shown', async () => {
  const missing = [];
  // `everyCell` puts two spaces between the cell and its place, so the split gives back the bare
  // name. The set makes sure that a picture used by many rows is loaded once.
  for (const use of new Set(everyCell('picture').map((cell) => cell.split('  ')[0]!))) {
    const [bundle, path] = use.split('://');
    const found = path ? await (await loadBundle(bundle!)).load(path, Picture).catch(() => undefined) : icons.find(use);
    if (!found) missing.push(use);
  }
  expect(missing).toEqual([]);
});

test('every link leads to a place that the game knows', () => {
  // A link's target ends at its first dot, or at the two spaces if it has none. `hasOwn` keeps
  // inherited names such as `toString` from counting as places.
  expect(everyCell('link').filter((link) => !Object.hasOwn(places, link.split(/\.| {2}/)[0]!))).toEqual([]);
});

test('every text is there in five languages, with the same places to fill in', () => {
  // Sorted, because languages may order their words differently: `{1} of {0}` and `{0}: {1}` both
  // give `{0},{1}`. A mark used twice is listed twice.
  const marks = (text: string) =>
    [...text.matchAll(/\{\d+\}/g)]
      .map(([mark]) => mark)
      .sort()
      .join();
  const rows = new Map(rowsOf('Language').map((row) => [row.Name, row]));
  const uneven = [...rows.values()].filter(
    ({ EN, JP, KR, ZH_CN, ZH_TW }) => ![JP, KR, ZH_CN, ZH_TW].every((text) => text && marks(text) === marks(EN)),
  );
  expect(uneven.map((row) => row.Name)).toEqual([]);

  // Marks count up from 0 without gaps, so a text with `args` of 2 must give `{0},{1}`.
  const asked = Object.entries(texts.keys as Record<string, { args: number }>);
  const wrong = asked.filter(
    ([key, { args }]) =>
      marks(rows.get(key)?.EN ?? '{missing}') !== Array.from({ length: args }, (_, i) => `{${i}}`).join(),
  );
  expect(wrong).toEqual([]);

  // `npm run texts` writes them into the files.
  expect([...saidByCode().keys()].filter((key) => !rows.has(key))).toEqual([]);
});
