import type { UIObject } from '@uikit';

const GAP = 20;

/** Puts those of the objects that show one below the other, from the top of their panel. */
export function stack(objects: readonly UIObject[]) {
  let y = 0;
  for (const object of objects) {
    if (!object.visible) continue;
    object.y = y;
    y += object.height + GAP;
  }
}

/** Spreads those of the objects that show evenly over the width. */
export function spread(objects: readonly UIObject[], width: number) {
  const shown = objects.filter(({ visible }) => visible);
  const room = width / shown.length;
  for (const [index, object] of shown.entries()) object.x = room * (index + 0.5) - object.width / 2;
}
