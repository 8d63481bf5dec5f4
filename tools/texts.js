import { relative } from 'node:path';
import { servePage } from './page-server.js';
import * as files from './text-files.js';

/**
 * `npm run texts`: adds what the game says and its languages lack, and lists what has to be translated. A Chinese text that was
 * corrected keeps its translations, marked with "? " until somebody has looked at them. Tests fail until all is done. It also
 * puts the files in order, say after a merge.
 */
const server = await servePage();
const { loadPackages, saidByCode, saidByPackages } = await server.load('/tools/said-texts.ts');
const saidInPackages = saidByPackages(await loadPackages());
const saidInCode = saidByCode();
await server.close();

let isComplete = true;
files.translations.forEach(completeStrings);
completeTable();
if (isComplete) console.log('Every text is translated.');

function completeStrings(language) {
  const found = new Map(files.stringFiles(language).map((file) => [file, files.readStrings(file)]));
  const missing = new Set(saidInPackages.keys());
  const lost = {};
  for (const strings of found.values()) {
    for (const [text, translation] of Object.entries(strings)) {
      if (missing.delete(text)) continue;
      // Nobody says it any more, or it stands in another file, too.
      if (!saidInPackages.has(text)) lost[text] = translation;
      delete strings[text];
    }
  }
  for (const text of missing) {
    const file = files.stringFile(language, saidInPackages.get(text));
    found.set(file, { ...found.get(file), [text]: files.inherited(text, lost) });
  }
  for (const [file, strings] of found) {
    files.writeStrings(file, strings);
    tell(
      file,
      Object.keys(strings).filter((text) => !files.isTranslated(strings[text])),
    );
  }
}

function completeTable() {
  const found = new Map(files.tableFiles().map((file) => [file, files.readRows(file)]));
  const known = new Set([...found.values()].flat().map(({ Name }) => Name));
  for (const [key, feature] of saidInCode) {
    if (known.has(key)) continue;
    const file = files.tableFile(feature);
    found.set(file, [...(found.get(file) ?? []), { Name: key }]);
  }
  const untranslated = Object.fromEntries(Object.values(files.columns).map((column) => [column, '']));
  for (const [file, written] of found) {
    const rows = written.map((row) => ({ Name: row.Name, ...untranslated, ...row }));
    files.writeRows(file, rows);
    const empty = rows.filter((row) => Object.values(row).includes('')).map(({ Name }) => Name);
    tell(file, empty);
  }
}

function tell(file, untranslated) {
  if (!untranslated.length) return;
  isComplete = false;
  console.log(`${relative('', file)}:\n  ${untranslated.join('\n  ')}`);
}
