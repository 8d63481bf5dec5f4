/*
 * Builds a page within a screen, both with a head, a list and a foot, and measures where the two
 * lists end up, first at the drawn height and then on a taller view.
 */
import { component, definitionOf } from '@uikit';
import { makeComponent } from '@uikit/build';
import { jsx } from '@uikit/jsx-runtime';
import { expect, test } from 'vitest';
import { Page, Screen } from './windows';

const row = component(jsx('panel', { width: 936, height: 100 }));
const list = (name: string) => jsx('list', { name, item: row });
const bar = (name: string) => jsx('box', { name, width: 936, height: 80 });

test('lists lie between head and foot, and take what a taller screen adds', () => {
  const own = Page({ head: bar('ownHead'), list: list('inner'), foot: bar('ownFoot') });
  const screen = Screen({ title: '', head: bar('head'), list: [list('outer'), own], foot: bar('foot') });
  const view = makeComponent(definitionOf(component(screen))!);
  const heights = () => ['outer', 'inner'].map((name) => view.child(name)!.height);

  const [outer, inner] = heights();
  // Both lists start from the same room. The inner one gives up its own head and foot, each 80
  // high with a gap of 20: 1298 outside, 1098 inside.
  expect(inner).toBe(outer! - 2 * (80 + 20));
  view.height += 420;
  expect(heights()).toEqual([outer! + 420, inner! + 420]);
  expect(view.child('ownFoot')!.area.y).toBe(view.child('inner')!.area.y + view.child('inner')!.height + 20);
});
