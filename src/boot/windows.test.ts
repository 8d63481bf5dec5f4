/*
 * Checks the registered windows against the classes that they load. The first test looks at the
 * rows and at `windowOrder`, the second compares the words that children tell with the events for
 * which the view model asks.
 */
import { expect, test } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import type { UIChildOptions } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { UIName } from '@/game/common/vocabulary';
import { windowOrder } from './window-order';
import { windows } from './windows';

test('each window comes with its view model', async () => {
  const registered = windows();
  for (const [name, viewModel, load] of registered) {
    const window = await load();
    // The name stands on both sides only so that a failure shows which window it is.
    expect([name, viewModel.prototype instanceof UIViewModel, window.prototype instanceof UIBaseWindow]).toEqual([
      name,
      true,
      true,
    ]);
  }
  // `windows()` drops duplicates and skips names without a row, so mistakes in the order would
  // show nowhere else.
  expect(new Set(windowOrder).size).toBe(windowOrder.length);
  const names = new Set(registered.map(([name]) => name));
  expect(windowOrder.filter((name) => !names.has(name))).toEqual([]);
});

type Marked = { prototype: { _uiChildList?: ReadonlyMap<string, UIChildOptions> } };

/** What the children of a window or cell tell, and those of its cells. */
function wordsOf({ prototype }: Marked): string[] {
  // The list is read from the prototype, so no window has to be created; a class without one tells
  // nothing.
  const children = [...(prototype._uiChildList?.values() ?? [])];
  // A child that tells 'A' and whose cells tell 'B' gives ['A', 'B'].
  return children.flatMap(({ tells, classType }) => [
    ...(tells ? [tells] : []),
    ...(classType ? wordsOf(classType as unknown as Marked) : []),
  ]);
}

test('each view model hears every word that its window tells', async () => {
  freshGame();
  // A preview whose buttons only click, and a window that hears its own cells.
  const deaf: readonly string[] = [UIName.HELLOWEEN, UIName.REWARDS_FOR_RECHARGE];
  // Gathered over all windows, so that one run names every gap.
  const unheard: string[] = [];
  for (const [name, ViewModel, load] of windows()) {
    if (deaf.includes(name)) continue;
    const heard = new ViewModel().listNotificationInterests().map(({ eventType }) => eventType);
    const told = wordsOf((await load()) as unknown as Marked);
    unheard.push(...told.filter((word) => !heard.includes(word)).map((word) => `${name}: ${word}`));
  }
  expect(unheard).toEqual([]);
});
