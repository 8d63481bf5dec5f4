import { expect, test } from 'vitest';

/** Folders of `src`. Each imports only from itself and from those before it. */
const LAYERS = [
  'engine',
  'uikit',
  'framework',
  'game',
  'models',
  'services',
  'platform',
  'world',
  'ui',
  'tutorial',
  'boot',
];

const sources = import.meta.glob<string>(['/src/*/**/*.{ts,tsx}', '!/src/**/*.test.*'], {
  query: '?raw',
  import: 'default',
  eager: true,
});

/** '@/ui/…' names a layer, and so do '@engine', '@uikit/…' and the like. */
const IMPORT = /(?:from|import|import\()\s*'@(?:\/(\w+)\/|(\w+))/g;

test('each layer imports only from those before it', () => {
  const wrong = Object.entries(sources).flatMap(([file, source]) => {
    const known = LAYERS.slice(0, LAYERS.indexOf(file.split('/')[2]!) + 1);
    const used = [...source.matchAll(IMPORT)].map(([, layer, alias]) => layer ?? alias!);
    return used.filter((layer) => !known.includes(layer)).map((layer) => `${file} imports from ${layer}`);
  });
  expect(wrong).toEqual([]);
});
