import { wordStarts } from './chinese-words';
import { host } from './host';
import type { Picture } from './picture';

/** A stretch of text in one look, or a picture that stands among the letters. */
export interface Run {
  text: string;
  picture?: Picture;
  color?: string;
  size?: number;
  underlined?: boolean;
  link?: string;
}

/** A run, or a part of it, in its place. x counts from the left end of its line. */
export interface Piece {
  run: Run;
  text: string;
  x: number;
  width: number;
  size: number;
}

export interface Line {
  pieces: Piece[];
  width: number;
  height: number;
}

export interface Layout {
  lines: Line[];
  width: number;
  height: number;
  /** Font size of letters that no mark resizes. */
  size: number;
}

export interface Limits {
  /** 0: none. */
  width: number;
  height: number;
  /** Letters shrink until all fits; otherwise words that are too long for a line are broken. */
  shrink: boolean;
  /** No word or two are left over for the last line: the others give it some of theirs. */
  even?: boolean;
  /** More is to come, which nobody knows yet: Chinese words are parted rather than that letters move on later. */
  growing?: boolean;
}

/** Distance between lines, in font sizes. */
const lineHeight = 1.2;

/** Most lines for which lengths are evened out; longer texts may end in a short line. */
const mostEvenLines = 4;

/** Breaks the text into lines. Where letters may shrink, they get the largest whole size that fits the limits. */
export function layOut(runs: readonly Run[], size: number, font: string, limits: Limits): Layout {
  const units = splitIntoWords(runs, size, font).flatMap((word) =>
    limits.shrink && limits.width && isTooLong(word, limits.width) ? lettersOf(word, font) : [word],
  );
  const lay = (parts: readonly Word[]) =>
    fitIn(limits, size, (tried) => breakLines(parts, tried, tried / size, font, limits));
  let words = !limits.growing && isLong(units, limits.width) && isChinese(runs) ? joinChinese(units) : units;
  let layout = lay(words);
  if (words !== units && layout.size < size) {
    const byLetters = lay(units);
    if (layout.size < byLetters.size * smallest) [words, layout] = [units, byLetters];
  }
  if (!limits.even || !limits.width) return layout;
  const breakAt = (width: number, parts: readonly Word[] = words) =>
    breakLines(parts, layout.size, layout.size / size, font, { ...limits, width, shrink: true });
  return breakAtPause(layout, words, (parts) => breakAt(limits.width, parts)) ?? evenOut(layout, breakAt);
}

/** Chinese and Japanese words are rather parted than that all letters shrink further for them. */
const smallest = 0.9;

/** Whether it takes more than one line. */
const isLong = (words: readonly Word[], room: number) =>
  room > 0 && words.reduce((sum, { width }) => sum + width, 0) > room;

const isTooLong = ({ parts, width }: Word, room: number) =>
  width * smallest > room && parts.some(({ text }) => kana.test(text));

function fitIn(limits: Limits, size: number, attempt: (size: number) => Layout): Layout {
  const wanted = attempt(size);
  if (!limits.shrink || fits(wanted, limits)) return wanted;
  let [small, large] = [1, Math.ceil(size)];
  while (large - small > 1) {
    const middle = (small + large) >> 1;
    if (fits(attempt(middle), limits)) small = middle;
    else large = middle;
  }
  return attempt(small);
}

/** Two lines of Chinese part where a sentence ends or else the speaker pauses, if neither gets much shorter than the other. */
function breakAtPause(
  { lines }: Layout,
  words: readonly Word[],
  lay: (words: readonly Word[]) => Layout,
): Layout | undefined {
  if (lines.length !== 2 || words.some(({ kind }) => kind === 'newline')) return undefined;
  const breakAfter = (mark: RegExp) =>
    words
      .flatMap((word, index) => (mark.test(textOf(word)) ? [index + 1] : []))
      .map((index) => lay([...words.slice(0, index), newline, ...words.slice(index)]))
      .filter(
        (tried) => tried.lines.length === 2 && Math.min(...tried.lines.map((line) => line.width)) > tried.width * 0.4,
      )
      .sort((one, other) => one.width - other.width)[0];
  return breakAfter(sentenceEnd) ?? breakAfter(pause);
}

/** The narrowest lines that are as many as before. */
function evenOut(layout: Layout, breakAt: (width: number) => Layout): Layout {
  const { lines, width, size } = layout;
  if (lines.length < 2 || lines.length > mostEvenLines || lines.at(-1)!.width > width / 2) return layout;
  let even = layout;
  let [narrow, wide] = [width / 2, width];
  while (wide - narrow > size / 4) {
    const middle = (narrow + wide) / 2;
    const tried = breakAt(middle);
    if (tried.lines.length === lines.length && fits(tried, { width: middle, height: 0 }))
      [even, wide] = [tried, middle];
    else narrow = middle;
  }
  return even;
}

// A hair's breadth more than the box is no reason to shrink.
const fits = (layout: Layout, { width, height }: Pick<Limits, 'width' | 'height'>) =>
  (!width || layout.width <= width + 0.5) && (!height || layout.height <= height + 0.5);

// Words: what no line break may part

/** Widths are those at the full letter size. */
interface Word {
  parts: { run: Run; text: string; width: number; size: number }[];
  width: number;
  kind: 'word' | 'space' | 'newline';
}

const newline: Word = { parts: [], width: 0, kind: 'newline' };

/** What parts thoughts in Chinese; the marks of other languages look different. */
const sentenceEnd = /[。！？]”?$/;
const pause = /[，；：…]”?$/;

const wide = '\\u2e80-\\u2fff\\u3040-\\ua4cf\\uf900-\\ufaff\\uff10-\\uff19\\uff21-\\uff5a\\uff66-\\uff9f';
const opening = '（《〈「『【〔［｛“‘';
const closing = '），。、！？；：》〉」』】〕］｝”’…—～％·・ー々ぁぃぅぇぉっゃゅょァィゥェォッャュョ';
/** Stands for a picture among the letters. */
const PICTURE = '\ufffc';

const kanji = '\\u3400-\\u9fff々';
const hiragana = '\\u3041-\\u309fー';
const katakana = '\\u30a1-\\u30faー';
/** What Japanese readers see as one: 48本入る, お花に, ショップで. A word, its number before it, endings and particles after it. */
const phrase =
  `[おご]?\\d{0,3}(?:[${kanji}]+|[${katakana}]+(?:[${kanji}](?![${kanji}]))?|[${hiragana}])` +
  `(?:(?![おご][${kanji}])[${hiragana}])*`;

/** `unit`: what stays whole among letters that need no spaces. */
const wordPattern = (unit: string) =>
  new RegExp(
    `\\n|[^\\S\\n]+|[${opening}(]*(?:${PICTURE}|${unit}|[^\\s${wide}${opening}${closing}${PICTURE}]+)[${closing},.!?:;)%]*|[${opening}${closing}]+`,
    'gu',
  );
const chineseWords = wordPattern(`[${wide}]`);
const japaneseWords = wordPattern(`${phrase}|[${wide}]`);
const kana = /[\u3041-\u30fa]/;
const han = /[\u3400-\u9fff]/;

/** What stays whole of a word that is longer than its line: punctuation neither begins nor ends one there, either. */
const letterPattern = new RegExp(`[${opening}(]?.[${closing},.!?:;)%]{0,3}`, 'gu');

/** Where one run ends and the next begins makes no difference. */
function splitIntoWords(runs: readonly Run[], size: number, font: string): Word[] {
  const texts = runs.map((run) => (run.picture ? PICTURE : run.text));
  const text = texts.join('');
  const partsBetween = (from: number, to: number) => {
    let end = 0;
    return runs.flatMap((run, index) => {
      const start = end;
      end += texts[index]!.length;
      const [first, last] = [Math.max(from, start), Math.min(to, end)];
      return first < last ? [partOf(run, text.slice(first, last), run.size ?? size, font)] : [];
    });
  };
  return Array.from(text.matchAll(kana.test(text) ? japaneseWords : chineseWords), ({ 0: word, index }) => {
    const parts = partsBetween(index, index + word.length);
    const kind = word === '\n' ? 'newline' : word.trim() ? 'word' : 'space';
    return { parts, width: parts.reduce((sum, part) => sum + part.width, 0), kind };
  });
}

const isChinese = (runs: readonly Run[]) =>
  runs.some(({ text }) => han.test(text)) && !runs.some(({ text }) => kana.test(text));

const textOf = ({ parts }: Word) => parts.map(({ run, text }) => (run.picture ? PICTURE : text)).join('');

/** Letters that are one word to the reader become one here. */
function joinChinese(letters: readonly Word[]): Word[] {
  const texts = letters.map(textOf);
  const starts = wordStarts(texts.join(''));
  const words: Word[] = [];
  let at = 0;
  for (const [index, letter] of letters.entries()) {
    const last = words.at(-1);
    if (last?.kind === 'word' && letter.kind === 'word' && !starts.has(at)) {
      last.parts.push(...letter.parts);
      last.width += letter.width;
    } else words.push({ ...letter, parts: [...letter.parts] });
    at += texts[index]!.length;
  }
  return words;
}

function partOf(run: Run, text: string, size: number, font: string): Word['parts'][number] {
  const { picture } = run;
  if (picture) return { run, text: '', width: (size * lineHeight * picture.width) / picture.height, size };
  return { run, text, width: widthOf(text, size, font), size };
}

// Lines

function breakLines(words: readonly Word[], size: number, scale: number, font: string, limits: Limits): Layout {
  const room = limits.width ? limits.width / scale + 0.5 : Number.POSITIVE_INFINITY;
  const lines: Word[][] = [[]];
  let used = 0;
  const startLine = () => {
    lines.push([]);
    used = 0;
  };
  for (const word of words) {
    if (word.kind === 'newline') {
      startLine();
      continue;
    }
    if (used && used + word.width > room) {
      startLine();
      if (word.kind === 'space') continue;
    }
    if (word.width > room && !limits.shrink) {
      for (const letter of lettersOf(word, font)) {
        if (used && used + letter.width > room) startLine();
        lines.at(-1)!.push(letter);
        used += letter.width;
      }
      continue;
    }
    lines.at(-1)!.push(word);
    used += word.width;
  }
  const placed = lines.map((line) => placeLine(line, size, scale));
  return {
    lines: placed,
    width: Math.max(...placed.map((line) => line.width)),
    height: placed.reduce((sum, line) => sum + line.height, 0),
    size,
  };
}

function lettersOf({ parts, kind }: Word, font: string): Word[] {
  const letters = parts.flatMap((part) =>
    part.run.picture ? [part] : part.text.match(letterPattern)!.map((text) => partOf(part.run, text, part.size, font)),
  );
  return letters.map((letter) => ({ parts: [letter], width: letter.width, kind }));
}

/** Neighbours of one run become one piece, so that the font can space their letters. */
function placeLine(words: Word[], size: number, scale: number): Line {
  while (words.at(-1)?.kind === 'space') words.pop();
  const pieces: Piece[] = [];
  let x = 0;
  for (const part of words.flatMap((word) => word.parts)) {
    const width = part.width * scale;
    const last = pieces.at(-1);
    if (last?.run === part.run && !part.run.picture) {
      last.text += part.text;
      last.width += width;
    } else pieces.push({ run: part.run, text: part.text, x, width, size: part.size * scale });
    x += width;
  }
  return { pieces, width: x, height: lineHeight * Math.max(size, ...pieces.map((piece) => piece.size)) };
}

// Widths. Letters grow evenly with their size, so one measurement serves all sizes

const widths = new Map<string, number>();
const measuredSize = 100;

/** Grows when letters have come that texts had to do without: what was laid out before is out of date. */
export let letterChanges = 0;

export function measureAnew(): void {
  widths.clear();
  letterChanges++;
}

function widthOf(text: string, size: number, font: string): number {
  const key = `${font}\n${text}`;
  let width = widths.get(key);
  if (width === undefined) {
    if (widths.size > 20_000) widths.clear();
    width = host.measureText(text, measuredSize, font) / measuredSize;
    widths.set(key, width);
  }
  return width * size;
}
