import { JsonFile, loadBundle, removeBundle } from '@engine/assets';
import type { TableName, Tables } from './rows';

type Key = number | string;
type Column<T extends TableName> = keyof Tables[T] & string;
type Row = Readonly<Record<string, unknown>>;

const BUNDLE = 'configs_bundle';

/** The game's tables but for `Language`, which `I18n` keeps. Rows and lists are shared: nobody may change them. The first row that matches wins. */
export class Configs {
  private static _configs = new Map<string, Table>();

  /** Always completes; without its bundle the store stays empty. */
  static async initialize() {
    console.log('Configs.initialize ...');
    Configs._configs.clear();
    try {
      const bundle = await loadBundle(BUNDLE);
      for (const { name, data } of await bundle.loadFolder('', JsonFile)) {
        Configs._configs.set(name, new Table(data as Row[]));
      }
    } catch (error) {
      console.error(error);
    }
    removeBundle(BUNDLE);
    console.log('Configs.initialize ok');
  }

  /** All rows; null if there is no such table. */
  static get<T extends TableName>(table: T): Tables[T][] | null;
  /** The row whose first column is the key. */
  static get<T extends TableName>(table: T, key: Key): Tables[T] | null;
  /** The row whose column holds the value. */
  static get<T extends TableName>(table: T, column: Column<T>, value: Key): Tables[T] | null;
  /** The row whose first two columns are the keys. */
  static get<T extends TableName>(table: T, first: number, second: Key): Tables[T] | null;
  static get(table: TableName, first?: Key | null, second?: Key | null) {
    const found = Configs._configs.get(table);
    if (!found) return null;
    if (first === undefined || first === null) return found.rows;
    if (second === undefined || second === null) return found.rowsWith(FIRST, first)[0] ?? null;
    if (typeof first === 'string') return found.rowsWith(first, second)[0] ?? null;
    return found.rowsWithBoth(first, second)[0] ?? null;
  }

  /** Every row whose column holds the value. */
  static list<T extends TableName>(table: T, column: Column<T>, value: Key): readonly Tables[T][] {
    return (Configs._configs.get(table)?.rowsWith(column, value) ?? []) as unknown as readonly Tables[T][];
  }

  static getLength(table: TableName) {
    return Configs._configs.get(table)?.rows.length ?? 0;
  }
}

/** Stands for the name of a table's first column. */
const FIRST = '';

/** Rows, with an index for each way in which they are looked up. It is made at the first look, and goes with them. */
class Table {
  private readonly byColumn = new Map<string, Index>();
  /** By the second column, for each value of the first. */
  private readonly bySecond = new Map<Key, Index>();

  constructor(readonly rows: Row[]) {}

  rowsWith(column: string, value: Key): readonly Row[] {
    let index = this.byColumn.get(column);
    if (!index) {
      index = group(this.rows, (row) => (column === FIRST ? Object.values(row)[0] : row[column]));
      this.byColumn.set(column, index);
    }
    return index.get(value) ?? none;
  }

  rowsWithBoth(first: Key, second: Key): readonly Row[] {
    let index = this.bySecond.get(first);
    if (!index) {
      index = group(this.rowsWith(FIRST, first), (row) => Object.values(row)[1]);
      this.bySecond.set(first, index);
    }
    return index.get(second) ?? none;
  }
}

type Index = ReadonlyMap<unknown, readonly Row[]>;
const none: readonly Row[] = [];

function group(rows: readonly Row[], cellOf: (row: Row) => unknown): Index {
  const groups = new Map<unknown, Row[]>();
  for (const row of rows) {
    const value = cellOf(row);
    const others = groups.get(value);
    if (others) others.push(row);
    else groups.set(value, [row]);
  }
  return groups;
}
