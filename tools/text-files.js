import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import { stepsBetween } from './nearest.js';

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

/** However they are laid out. Where two branches have added a last line, their merge lacks a comma. */
function readTexts(file) {
  const text = readFileSync(file, 'utf8');
  return JSON.parse(text.replace(/(?<=["}])\s*\n\s*(?=["{])/g, ',').replace(/,(?=\s*[}\]]\s*$)/, ''));
}

/** @type {(file: string) => Record<string, string>[]} */
export const readRows = readTexts;
/** @type {(file: string) => Record<string, string>} */
export const readStrings = readTexts;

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

// Translations of corrected texts

/** Before a translation that belonged to a former Chinese text. It is shown without this, but has to be looked at. */
const UNSURE = '? ';

export const isTranslated = (text) => text !== '' && !text.startsWith(UNSURE);
export const withoutDoubt = (text) => (text.startsWith(UNSURE) ? text.slice(UNSURE.length) : text);

/**
 * The translation for a new text: that of the lost one that is spelled most like it, or none.
 * @param {string} text
 * @param {Readonly<Record<string, string>>} lost texts that nobody says any more, with their translations
 */
export function inherited(text, lost) {
  const steps = (former) => stepsBetween(text, former);
  const [former] = Object.keys(lost).sort((a, b) => steps(a) - steps(b));
  const isSimilar = former && steps(former) <= Math.max(text.length, former.length) / 2;
  return isSimilar && lost[former] ? UNSURE + withoutDoubt(lost[former]) : '';
}
