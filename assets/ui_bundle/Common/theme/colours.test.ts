import { expect, test } from 'vitest';

const windows = import.meta.glob<string>('/assets/ui*_bundle/UI*/**/*.{ts,tsx}', {
  query: '?raw',
  import: 'default',
  eager: true,
});

/** But for those in the marks of a text, which is the same in every language file. */
const colour = /(?<!\[color=)(?:#[\da-f]{3,8}\b|\b0x[\da-f]{6}\b)/gi;

test('windows name their colours: those of the theme, and in drawings the tones', () => {
  const found = Object.entries(windows).flatMap(([file, source]) =>
    source.split('\n').flatMap((line, index) => (line.match(colour) ?? []).map((one) => `${file}:${index + 1} ${one}`)),
  );
  expect(Object.keys(windows).length).toBeGreaterThan(100);
  expect(found).toEqual([]);
});
