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
}

/** Distance between lines, in font sizes. */
const lineHeight = 1.2;

/** Most lines for which lengths are evened out; longer texts may end in a short line. */
const mostEvenLines = 4;

/** Breaks the text into lines. Where letters may shrink, they get the largest whole size that fits the limits. */
export function layOut(runs: readonly Run[], size: number, font: string, limits: Limits): Layout {
  const words = splitIntoWords(runs, size, font);
  const layout = fitIn(limits, size, (tried) => breakLines(words, tried, tried / size, font, limits));
  if (!limits.even || !limits.width) return layout;
  const scale = layout.size / size;
  return evenOut(layout, (width) => breakLines(words, layout.size, scale, font, { ...limits, width, shrink: true }));
}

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

const wide = '\\u2e80-\\u2fff\\u3040-\\ua4cf\\uf900-\\ufaff\\uff10-\\uff19\\uff21-\\uff5a\\uff66-\\uff9f';
const opening = '（《〈「『【〔［｛“‘';
const closing = '），。、！？；：》〉」』】〕］｝”’…—～％·・ー々ぁぃぅぇぉっゃゅょァィゥェォッャュョ';
/** A katakana word stays whole, as a Latin one does. */
const katakana = '[\\u30a1-\\u30fa][\\u30a1-\\u30fa\\u30fc]*';
const wordPattern = new RegExp(
  `\\n|[^\\S\\n]+|[${opening}]*(?:${katakana}|[${wide}]|[^\\s${wide}${opening}${closing}]+)[${closing},.!?:;)%]*|[${opening}${closing}]+`,
  'gu',
);
/** What is left whole of a word that is longer than its line: punctuation neither begins nor ends a line there, either. */
const letterPattern = new RegExp(`[${opening}]?.[${closing},.!?:;)%]{0,3}`, 'gu');
/** Where two runs meet inside a word: nothing may be parted before these letters, nor after those. */
const sticksToPrevious = new RegExp(`^[${closing},.!?:;)%]`, 'u');
const sticksToNext = new RegExp(`[${opening}(]$`, 'u');
const isLatin = (letter: string | undefined) =>
  !!letter && new RegExp(`[^\\s${wide}${opening}${closing}]`, 'u').test(letter);

function splitIntoWords(runs: readonly Run[], size: number, font: string): Word[] {
  const words: Word[] = [];
  for (const run of runs) {
    const runSize = run.size ?? size;
    if (run.picture) {
      const width = (runSize * lineHeight * run.picture.width) / run.picture.height;
      words.push({ parts: [{ run, text: '', width, size: runSize }], width, kind: 'word' });
      continue;
    }
    for (const [index, text] of (run.text.match(wordPattern) ?? []).entries()) {
      const kind = text === '\n' ? 'newline' : text.trim() ? 'word' : 'space';
      const width = kind === 'newline' ? 0 : widthOf(text, runSize, font);
      const part = { run, text, width, size: runSize };
      const before = words.at(-1);
      if (index === 0 && kind === 'word' && before && belongTogether(before, text)) {
        before.parts.push(part);
        before.width += width;
      } else words.push({ parts: [part], width, kind });
    }
  }
  return words;
}

function belongTogether(word: Word, next: string): boolean {
  const previous = word.parts.at(-1)!.text;
  if (word.kind !== 'word') return false;
  return sticksToPrevious.test(next) || sticksToNext.test(previous) || (isLatin(previous.at(-1)) && isLatin(next[0]));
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

function lettersOf(word: Word, font: string): Word[] {
  return word.parts.flatMap(({ run, text, width, size }) =>
    run.picture
      ? [{ parts: [{ run, text, width, size }], width, kind: word.kind }]
      : text.match(letterPattern)!.map((letter) => {
          const letterWidth = widthOf(letter, size, font);
          return { parts: [{ run, text: letter, width: letterWidth, size }], width: letterWidth, kind: word.kind };
        }),
  );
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
