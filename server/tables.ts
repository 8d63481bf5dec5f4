import { readdirSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import type { TableName, Tables } from '@/game/common/rows';

const CONTENT = fileURLToPath(new URL('../assets/configs_bundle/', import.meta.url));

type Key = number | string;
type Rows = { [Name in TableName]?: Tables[Name][] };

/** The game's tables, the same files that the client reads. Rows are found by their first columns, in order. */
export class TableStore {
  private readonly indexes = new Map<string, Map<string, unknown>>();

  constructor(private readonly rows: Rows) {}

  list<Name extends TableName>(name: Name): Tables[Name][] {
    return this.rows[name] ?? [];
  }

  /** The first row whose first columns hold these keys. */
  get<Name extends TableName>(name: Name, ...keys: Key[]): Tables[Name] | undefined {
    return this.index(name, keys.length).get(keys.join(' ')) as Tables[Name] | undefined;
  }

  private index(name: TableName, depth: number) {
    const id = `${name} ${depth}`;
    let index = this.indexes.get(id);
    if (!index) {
      const entries = this.list(name).map((row) => [Object.values(row).slice(0, depth).join(' '), row] as const);
      index = new Map(entries.reverse());
      this.indexes.set(id, index);
    }
    return index;
  }
}

export function loadTables(folder = CONTENT): TableStore {
  const files = readdirSync(folder).filter((file) => file.endsWith('.json'));
  const rows = files.map((file) => [file.slice(0, -5), JSON.parse(readFileSync(`${folder}/${file}`, 'utf8'))]);
  return new TableStore(Object.fromEntries(rows));
}
