import { JsonFile } from '@engine/asset';

// The game reads all tables at once: together they are one download. The texts come earlier and alone.
const tables = import.meta.glob(['./*.json', '!./Language.json'], { eager: true, import: 'default' });

export default Object.fromEntries(
  Object.entries(tables).map(([file, rows]) => [file.slice('./'.length, -'.json'.length), new JsonFile(rows)]),
);
