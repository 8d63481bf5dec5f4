import { readdirSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import type { TableName, Tables } from '@/game/common/rows';

const CONTENT = fileURLToPath(new URL('../assets/configs_bundle/', import.meta.url));

type Key = number | string;
type Rows = { [Name in TableName]?: Tables[Name][] };

/** The game's tables, the same files that the client reads. Rows are found by their first columns, in order. */
export class TableStore {
  private readonly indexes = new Map<TableName, Index>();

  constructor(private readonly rows: Rows) {}

  list<Name extends TableName>(name: Name): Tables[Name][] {
    return this.rows[name] ?? [];
  }

  /** The first row whose first columns hold these keys. */
  get<Name extends TableName>(name: Name, ...keys: Key[]): Tables[Name] | undefined {
    let index = this.indexes.get(name);
    if (!index) {
      index = new Index(this.list(name));
      this.indexes.set(name, index);
    }
    for (const key of keys) index = index?.at(key);
    return index?.first as Tables[Name] | undefined;
  }
}

/** Rows by the value of one column; those with the same value are sorted by the next one once somebody asks. */
class Index {
  private groups: Map<unknown, Index> | undefined;

  constructor(
    private readonly rows: object[],
    private readonly column = 0,
  ) {}

  get first(): object | undefined {
    return this.rows[0];
  }

  at(key: Key): Index | undefined {
    this.groups ??= this.group();
    return this.groups.get(key);
  }

  private group() {
    const groups = new Map<unknown, Index>();
    for (const row of this.rows) {
      const value = Object.values(row)[this.column];
      const group = groups.get(value);
      if (group) group.rows.push(row);
      else groups.set(value, new Index([row], this.column + 1));
    }
    return groups;
  }
}

export function loadTables(folder = CONTENT): TableStore {
  const files = readdirSync(folder).filter((file) => file.endsWith('.json'));
  const rows = files.map((file) => [file.slice(0, -5), JSON.parse(readFileSync(`${folder}/${file}`, 'utf8'))]);
  return new TableStore(Object.fromEntries(rows));
}
