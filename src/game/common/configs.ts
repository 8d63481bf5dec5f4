import { JsonFile, loadBundle, removeBundle } from '@engine/assets';
import type { TableName, Tables } from './rows';

type Key = number | string;
type Column<T extends TableName> = keyof Tables[T] & string;

const BUNDLE = 'configs_bundle';

/** The game's tables but for `Language`, which `I18n` keeps. Rows and lists are shared: nobody may change them. The first row that matches wins. */
// biome-ignore lint/complexity/noStaticOnlyClass: one store for the whole program, reached by its class name
export class Configs {
  private static _configs = new Map<string, object[]>();

  /** Always completes; without its bundle the store stays empty. */
  static async initialize() {
    console.log('Configs.initialize ...');
    Configs._configs.clear();
    try {
      const bundle = await loadBundle(BUNDLE);
      for (const { name, data } of await bundle.loadFolder('', JsonFile)) Configs._configs.set(name, data as object[]);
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
    const rows = Configs._configs.get(table);
    if (!rows) return null;
    if (first === undefined || first === null) return rows;
    return rows.find(matcher(first, second ?? undefined)) ?? null;
  }

  /** Every row whose column holds the value. */
  static list<T extends TableName>(table: T, column: Column<T>, value: Key): Tables[T][] {
    const rows = (Configs._configs.get(table) ?? []) as Tables[T][];
    return rows.filter((row) => row[column] === value);
  }

  static getLength(table: TableName) {
    return Configs._configs.get(table)?.length ?? 0;
  }
}

function matcher(first: Key, second: Key | undefined): (row: object) => boolean {
  if (second === undefined) return (row) => Object.values(row)[0] === first;
  if (typeof first === 'string') return (row) => (row as Record<string, unknown>)[first] === second;
  return (row) => {
    const [firstCell, secondCell] = Object.values(row);
    return firstCell === first && secondCell === second;
  };
}
