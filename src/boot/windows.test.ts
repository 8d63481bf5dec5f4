import { expect, test } from 'vitest';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { windowOrder } from './window-order';
import { windows } from './windows';

test('each window comes with its view model', async () => {
  const registered = windows();
  for (const [name, viewModel, load] of registered) {
    const window = await load();
    expect([name, viewModel.prototype instanceof UIViewModel, window.prototype instanceof UIBaseWindow]).toEqual([
      name,
      true,
      true,
    ]);
  }
  expect(new Set(windowOrder).size).toBe(windowOrder.length);
  const names = new Set(registered.map(([name]) => name));
  expect(windowOrder.filter((name) => !names.has(name))).toEqual([]);
});
