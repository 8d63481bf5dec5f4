/*
 * Checks how text files are read, repaired and sorted, using real files in a temporary folder, and
 * how a corrected text inherits a translation.
 */
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import { inherited, readRows, readStrings, writeRows, writeStrings } from './text-files.js';

const folder = mkdtempSync(join(tmpdir(), 'texts-'));
afterAll(() => rmSync(folder, { recursive: true }));

// Where both branches have added a last line, git leaves one of them without its comma.
test('what a merge or a hand has left is read, and written in order, one text a line', () => {
  const rows = join(folder, 'rows.json');
  // Numbers in keys are compared as numbers: as plain strings, KEY_10 would come before KEY_9.
  writeFileSync(rows, '[\n{"Name":"KEY_10"}\n{"Name":"KEY_9"}\n]\n');
  writeRows(rows, readRows(rows));
  expect(readFileSync(rows, 'utf8')).toBe('[\n{"Name":"KEY_9"},\n{"Name":"KEY_10"}\n]\n');

  // Line breaks inside a row, and commas that are already there, must not gain another comma.
  writeFileSync(rows, '[{"Name":"KEY_1"},\n  {\n    "Name": "KEY_2",\n    "EN": "Two"\n  }]');
  expect(readRows(rows)).toEqual([{ Name: 'KEY_1' }, { Name: 'KEY_2', EN: 'Two' }]);

  const strings = join(folder, 'strings.json');
  writeFileSync(strings, '{\n"卖": "Sell"\n"买": "Buy"\n}\n');
  writeStrings(strings, readStrings(strings));
  expect(readFileSync(strings, 'utf8')).toBe('{\n"买": "Buy",\n"卖": "Sell"\n}\n');
});

test('a corrected text keeps its translation, to be looked at', () => {
  const lost = { 邮箱: 'Mailbox', 开始游戏: 'Play' };
  // 我的邮箱 is two letters away from 邮箱, just within the limit of half the longer length, 4 / 2.
  expect(['我的邮箱', '仓库'].map((text) => inherited(text, lost))).toEqual(['? Mailbox', '']);
  // The old mark is taken off before the new one is added, so it never doubles.
  expect(inherited('信箱', { 邮箱: '? Mailbox' })).toBe('? Mailbox');
});
