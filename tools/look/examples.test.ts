/*
 * Shows the examples one after another in a single fresh game and collects what goes wrong, so
 * that one run names the broken ones together instead of stopping at the first.
 */
import { game } from '@engine';
import { host } from '@engine/host';
import { UIRoot } from '@uikit';
import { expect, test, vi } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import { textsIn } from '../ui-tree';
import { showComponent } from './component';
import { examples } from './examples';

test('every example fits its component, and says all in words', async () => {
  freshGame();
  const troubles: string[] = [];
  // Throwing here brings an error that is reported while a component is shown or stepped into the
  // catch below, under that example's name.
  vi.spyOn(host, 'reportError').mockImplementation((error) => {
    throw error;
  });
  for (const name of Object.keys(examples)) {
    // 'UIMail/Main:empty' gives 'UIMail/Main' and 'empty'. Without a colon the sample is
    // undefined, and showComponent leaves it out when it joins the key again.
    const [item = '', sample] = name.split(':');
    const [packageName = '', component = ''] = item.split('/');
    try {
      await showComponent(packageName, component, { sample });
      game.step();
      troubles.push(...textsIn(UIRoot.current!).flatMap(({ text }) => (isRaw(text) ? [`${name}: ${text}`] : [])));
    } catch (error) {
      troubles.push(`${name}: ${error}`);
    }
  }
  // With no examples found, the loop would not run and the list of troubles would be empty too.
  expect(Object.keys(examples).length).toBeGreaterThan(150);
  expect(troubles).toEqual([]);
});

/** A key without a text, or a place that nothing has filled. */
const isRaw = (text: string) => /key_\w|\{\w+\}|undefined/i.test(text);
