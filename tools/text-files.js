import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';

/**
 * The files in which the game's texts are written: one text a line, in the order of their keys, so that branches which add
 * texts seldom touch the same lines.
 */
const assets = fileURLToPath(new URL('../assets/', import.meta.url));
const filesIn = (folder) => (existsSync(folder) ? readdirSync(folder).map((name) => `${folder}/${name}`) : []);

/** Language code → its column in the table `Language`. */
export const columns = { en: 'EN', ja: 'JP', ko: 'KR', zh: 'ZH_CN', 'zh-tw': 'ZH_TW' };
/** Languages that UI packages are translated into: they are written in Chinese. */
export const translations = Object.keys(columns).filter((language) => language !== 'zh');

/** The table `Language`, in a file for each feature. */
export const tableFile = (feature) => `${assets}configs_bundle/texts/${feature}.json`;
export const tableFiles = () => filesIn(`${assets}configs_bundle/texts`);

/** Chinese → text, for each language in a file for each UI package. */
export const stringFile = (language, uiPackage) => `${assets}ui_lang_bundle/${language}/${uiPackage}.json`;
export const stringFiles = (language) => filesIn(`${assets}ui_lang_bundle/${language}`);

export const readRows = (file) => JSON.parse(`[${linesOf(file)}]`);
export const readStrings = (file) => JSON.parse(`{${linesOf(file)}}`);

/** Without their commas: where two branches have added a last line, their merge lacks one. */
function linesOf(file) {
  const lines = readFileSync(file, 'utf8').trim().split('\n').slice(1, -1);
  return lines.map((line) => line.replace(/,$/, '')).join();
}

const { compare } = new Intl.Collator('en', { numeric: true });

export function writeRows(file, rows) {
  const lines = rows.toSorted((a, b) => compare(a.Name, b.Name)).map((row) => JSON.stringify(row));
  write(file, `[\n${lines.join(',\n')}\n]\n`);
}

export function writeStrings(file, strings) {
  const lines = Object.keys(strings).sort();
  const written = lines.map((text) => `${JSON.stringify(text)}: ${JSON.stringify(strings[text])}`);
  write(file, `{\n${written.join(',\n')}\n}\n`);
}

function write(file, content) {
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, content);
}
