/**
 * Writes the TypeScript that follows from the data beside this script: the row types of the game's tables, and the texts
 * that it shows before any table is loaded. Run `npm run generate` after changing the data.
 */
import { execFileSync } from 'node:child_process';
import { readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const project = fileURLToPath(new URL('..', import.meta.url));
const readData = (name) => JSON.parse(readFileSync(`${project}tools/data/${name}.json`, 'utf8'));

write('src/game/common/rows.ts', 'tables', rowTypesOf(readData('tables')));
write('src/game/common/internal-language.ts', 'texts', builtInTexts(readData('texts')));

function write(file, source, code) {
  writeFileSync(project + file, `// Generated from tools/data/${source}.json by \`npm run generate\`.\n\n${code}`);
  execFileSync('npx', ['biome', 'check', '--write', file], { cwd: project, stdio: 'inherit' });
}

function rowTypesOf(tables) {
  const names = Object.keys(tables);
  const rows = names.map(
    (name) => `/** ${tables[name].about} */\nexport interface ${name}Row {\n${columnsOf(tables[name])}\n}\n`,
  );
  const index = names.map((name) => `${name}: ${name}Row;`).join('\n');
  return `${rows.join('\n')}\n/** Every table by name. */\nexport interface Tables {\n${index}\n}\n\nexport type TableName = keyof Tables;\n`;
}

function columnsOf({ columns, holds = {} }) {
  return Object.entries(columns)
    .map(([column, kind]) => `${column}: ${columnType(kind, holds[column])};`)
    .join('\n');
}

function columnType(kind, held) {
  switch (kind) {
    case 'number':
      return 'number';
    case 'text':
      return 'string';
    case 'numbers':
      return 'number[]';
    case 'texts':
      return 'string[]';
    case 'tuples':
      return `${held ? tupleType(held) : 'number[]'}[]`;
    case 'cells':
      return `${tupleType(held)}[]`;
    default:
      throw new Error(`Unknown kind of column: ${kind}`);
  }
}

/** `[type, id, n]` gives `[type: number, id: number, n: number]`; a repeated name gets a number. */
function tupleType(held) {
  const names = held.slice(1, -1).split(', ');
  const cells = names.map((name, place) => {
    const label = name[0].toLowerCase() + name.slice(1);
    const unique = names.indexOf(name) === place ? label : `${label}${place + 1}`;
    return `${unique}: ${name === 'Language' || name === 'link' ? 'string' : 'number'}`;
  });
  return `[${cells.join(', ')}]`;
}

/** The rich texts are the same in every language. */
function builtInTexts({ builtIn, builtInRich }) {
  const rich = Object.fromEntries(Object.entries(builtInRich).map(([key, parts]) => [key, richText(parts)]));
  const languages = Object.entries(builtIn).map(([code, texts]) => [code, { ...texts, ...rich }]);
  const texts = JSON.stringify(Object.fromEntries(languages), null, 2);
  return `/** Language code → key → text, for what is shown before any table is loaded. */
export const internalLanguages: Record<string, Record<string, string>> = ${texts};\n`;
}

/** A part with a `tap` is a link to the handler of that name. */
function richText(parts) {
  return parts
    .map(({ text, tap }) =>
      tap ? `[link=${tap}][color=#50B448]《[u]${text}[/u]》[/color][/link]` : `[color=#865A51]${text}[/color]`,
    )
    .join('');
}
