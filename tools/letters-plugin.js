import { readdirSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { fileURLToPath } from 'node:url';
import { stringsOf, textsOf } from './language-plugin.js';
import { columns } from './text-files.js';

const moduleName = 'virtual:letters';

/**
 * Cuts the fonts to the letters that the game itself shows in each language: whole ones would weigh more than all the rest.
 * Only in builds, since it takes some seconds.
 * @returns {import('vite').Plugin}
 */
export function lettersPlugin() {
  let isBuild = false;
  return {
    name: 'letters',
    configResolved({ command }) {
      isBuild = command === 'build';
    },
    resolveId: (id) => (id === moduleName ? `\0${id}` : undefined),
    async load(id) {
      if (id !== `\0${moduleName}`) return;
      if (!isBuild) return 'export default null;';
      const { fonts, others } = await cutFonts();
      const addresses = fonts.map(([language, source]) => {
        const file = this.emitFile({ type: 'asset', name: `letters-${language}.woff2`, source });
        return `'${language}': import.meta.ROLLUP_FILE_URL_${file}`;
      });
      return `export default { languages: { ${addresses.join(', ')} }, others: '${others}' };`;
    },
  };
}

async function cutFonts() {
  const { default: subset } = await import('subset-font');
  const chinese = fontFile('noto-sans-sc/files/noto-sans-sc-chinese-simplified-700-normal.woff2');
  const korean = fontFile('noto-sans-kr/files/noto-sans-kr-korean-700-normal.woff2');
  const letters = Object.keys(columns).map((language) => [language, lettersOf(language)]);
  const cuts = letters.map(async ([language, shown]) => {
    const font = language === 'ko' ? korean : chinese;
    return [language, await subset(font, shown, { targetFormat: 'woff2' })];
  });
  const shown = letters.map(([, all]) => all).join('');
  return { fonts: await Promise.all(cuts), others: await othersThan(shown, chinese) };
}

const fontFile = (path) => readFileSync(createRequire(import.meta.url).resolve(`@fontsource/${path}`));

// Which letters are shown

const folder = (path) => fileURLToPath(new URL(`../${path}/`, import.meta.url));
const filesIn = (path) => readdirSync(folder(path)).map((name) => readFileSync(folder(path) + name, 'utf8'));
const latin = String.fromCodePoint(...Array.from({ length: 0x100 - 0x20 }, (_, index) => 0x20 + index));
/** Text on the board above the truck. */
const sign = '露营餐车';

/** All but what players type: tables, screens, the start, letters of the server; the sign is Chinese for everybody. */
function lettersOf(language) {
  const { builtIn } = JSON.parse(readFileSync(`${folder('tools/data')}texts.json`, 'utf8'));
  const served = filesIn('server/texts').flatMap((file) =>
    [JSON.parse(file)].flat().map(({ content }) => content[language] ?? content.en),
  );
  const strings = language === 'zh' ? Object.keys(stringsOf('en')) : Object.values(stringsOf(language));
  const texts = [textsOf(language), builtIn[language], ...served].flatMap(Object.values);
  return [latin, sign, ...storyIn(language), ...strings, ...texts].join('');
}

/** The lines of the opening story: they stand beside its pictures, each behind the code of its language. */
function storyIn(language) {
  const line = new RegExp(`\\b${language}'?: '[^']+'`, 'g');
  return filesIn('assets/first_entry_bundle/Story').flatMap((text) => text.match(line) ?? []);
}

// What remains for the whole font

/** The range of Chinese letters, without those that the font lacks: nobody shall load it in vain. */
async function othersThan(shown, font) {
  const { Blob, Face } = await import('harfbuzzjs');
  const { convert } = await import('fontverter');
  const known = new Set(new Face(new Blob(await convert(font, 'sfnt'))).collectUnicodes());
  const lacking = [...new Set(shown.match(/\p{Script=Han}/gu))].map((letter) => letter.codePointAt(0));
  const gaps = lacking.filter((code) => !known.has(code)).sort((a, b) => a - b);
  const starts = [0x2e80, ...gaps.map((code) => code + 1)];
  const ends = [...gaps.map((code) => code - 1), 0x9fff];
  const ranges = starts.map((start, index) => [start, ends[index]]).filter(([start, end]) => start <= end);
  return ranges.map((range) => `U+${range.map((code) => code.toString(16)).join('-')}`).join();
}
