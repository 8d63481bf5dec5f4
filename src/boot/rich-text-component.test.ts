/*
 * Follows the links of the Chinese privacy text from the component's handlers to the files under
 * `public`.
 */
import { existsSync } from 'node:fs';
import { host } from '@engine/host';
import { Node } from '@engine/node';
import { expect, test, vi } from 'vitest';
import { internalLanguages } from '@/game/common/internal-language';
import { RichTextComponent } from './rich-text-component';

test('every link of the built-in texts opens a page that comes with the game', () => {
  const openPage = vi.spyOn(host, 'openPage').mockReturnValue();
  const node = new Node('Text');
  node.attach(RichTextComponent).onLoad();
  const links = internalLanguages.zh!.PrivacyContent!.matchAll(/\[link=(\w+)\]/g);
  const names = new Set([...links].map(([, name]) => name!));
  expect(names.size).toBe(2);
  // A name without a handler opens nothing, so the list of pages below would be too short.
  for (const name of names) node.emit('link', name);
  const pages = openPage.mock.calls.map(([address]) => new URL(address).pathname);
  // `existsSync` looks from the working directory, so the test must run at the project's root.
  expect(pages.map((page) => existsSync(`public${page}`))).toEqual([true, true]);
});
