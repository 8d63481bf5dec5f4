/*
 * Feeds small source strings straight to `insertDrawings`, and a virtual id to the plugin's
 * `load`, so no Vite build has to run.
 */
import { expect, test } from 'vitest';
import coin from '../assets/emoji/coin.svg?raw';
import { emojiPlugin, insertDrawings } from './emoji-plugin.js';

test('puts an import in place of each name, once a name', () => {
  const code = insertDrawings("const a = emoji('tent'), b = [emoji('coin'), emoji('tent')];", 'yard.tsx');
  // The second tent reuses the variable of the first, and the imports follow the order in which
  // names first occur.
  expect(code).toBe(
    'const a = emoji(emoji_tent), b = [emoji(emoji_coin), emoji(emoji_tent)];\n' +
      "import emoji_tent from 'virtual:emoji/tent';import emoji_coin from 'virtual:emoji/coin';",
  );
});

test.each([
  ["emoji('no-such-thing')", 'yard.tsx: the emoji set has no picture named "no-such-thing"'],
  ['emoji(name)', 'yard.tsx: emoji() takes the name of a picture as a plain literal'],
])('%s names the file in its error', (code, message) => {
  expect(() => insertDrawings(code, 'yard.tsx')).toThrow(message);
});

test('our own drawing takes the place of the one in the set', () => {
  const load = emojiPlugin().load as (id: string) => string;
  // Without the leading NUL that `resolveId` adds, `load` would return nothing.
  expect(load('\0virtual:emoji/coin')).toBe(`export default ${JSON.stringify(coin.trim())};`);
});
