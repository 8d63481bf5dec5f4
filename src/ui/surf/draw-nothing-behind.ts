import type { Node } from '@engine/node';
import { Rank } from '@engine/rank';
import { type UIPanel, UIRoot } from '@uikit';

/** For a view that fills the screen: what it covers goes on undrawn, until the result is called. */
export function drawNothingBehind(view: UIPanel) {
  const root = UIRoot.current!;
  const windows = root.children.filter((other) => other !== view).map(({ node }) => node);
  const world = root.node.parent!.children.filter(({ rank }) => rank === Rank.world);
  const covered = [...windows, ...world].filter(({ drawn }) => drawn);
  const draw = (isDrawn: boolean) => {
    for (const node of covered as Node[]) node.drawn = isDrawn;
  };
  draw(false);
  return () => draw(true);
}
