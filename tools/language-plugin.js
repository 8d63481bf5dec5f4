import { columns, readRows, readStrings, stringFiles, tableFiles, withoutDoubt } from './text-files.js';

const modulePrefix = 'virtual:language/';

/**
 * Joins all that is said in a language, so that a player downloads one file and none of the others:
 * 'virtual:language/en' holds `texts`, the column of the table `Language`, and `strings`, the words of the UI packages.
 * @returns {import('vite').Plugin}
 */
export function languagePlugin() {
  return {
    name: 'language',
    resolveId: (id) => (id.startsWith(modulePrefix) ? `\0${id}` : undefined),
    load(id) {
      if (!id.startsWith(`\0${modulePrefix}`)) return;
      const language = id.slice(modulePrefix.length + 1);
      for (const file of [...tableFiles(), ...stringFiles(language)]) this.addWatchFile(file);
      return `import { JsonFile } from '@engine/asset';
export default { texts: ${assetOf(textsOf(language))}, strings: ${assetOf(stringsOf(language))} };`;
    },
  };
}

/** Key → text. */
export function textsOf(language) {
  const rows = tableFiles().flatMap(readRows);
  return Object.fromEntries(rows.map((row) => [row.Name, row[columns[language]]]));
}

/** Chinese → text. What is not translated yet stays Chinese. */
export function stringsOf(language) {
  const entries = stringFiles(language).flatMap((file) => Object.entries(readStrings(file)));
  return Object.fromEntries(entries.filter(([, text]) => text).map(([chinese, text]) => [chinese, withoutDoubt(text)]));
}

/** Large data is read faster as JSON than as JavaScript. */
const assetOf = (data) => `new JsonFile(JSON.parse(${JSON.stringify(JSON.stringify(data))}))`;
