import { expect, test } from 'vitest';
import { allTexts } from '../../tools/all-texts';

/** Where people talk: rows that fit, and how many ideographs wide they are on a phone of 360 points. */
const places = [
  { where: 'the yard', keys: /^KEY_(TALK|DINER_EAT|SHOW|STAFF_(SAYS|IDLE|MOVE|SHOW))_/, rows: 2, width: 10 },
  { where: 'a dialog', keys: /^KEY_(DIALOGUE|STAFF_HELLO|DINER_(MEET|APPEAR))_/, rows: 2, width: 20 },
  { where: 'a story', keys: /^KEY_STORY_\d+_\d+$/, rows: 3, width: 17 },
];

// Letters that do not fit shrink, so nobody would notice.
test.each(places)('what is said in $where fits into $rows rows', ({ keys, rows, width }) => {
  const long = allTexts
    .filter(({ Name }) => keys.test(Name))
    .flatMap(({ Name, ...texts }) => Object.entries(texts).map(([column, text]) => ({ at: `${Name} ${column}`, text })))
    .filter(({ text }) => !isDiary(text) && rowsOf(text, width) > rows);
  expect(long).toEqual([]);
});

test('Korean quotation marks are the straight ones: the others are as wide as a letter', () => {
  expect(allTexts.filter(({ KR }) => /[‘’“”]/.test(KR)).map(({ Name }) => Name)).toEqual([]);
});

const isDiary = (text: string) => text.includes('\n');

/** Words stay whole; between ideographs a row may end anywhere. */
function rowsOf(text: string, width: number): number {
  let [rows, filled] = [1, 0];
  for (const piece of text.match(/[^\x20-\u024f\uac00-\ud7af]|\S+\s*/gu) ?? []) {
    if (filled + widthOf(piece.trimEnd()) > width) [rows, filled] = [rows + 1, 0];
    filled += widthOf(piece);
  }
  return rows;
}

const widthOf = (text: string) => [...text].reduce((sum, letter) => sum + (letter < '\u0250' ? 0.55 : 1), 0);
