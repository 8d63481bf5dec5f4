import { UIList, type UIObject, UIPanel, type UIRect, UIText } from '@uikit';

/** Between a button and the price above it. */
const GAP = 40;
/** Around everything, so that no round corner is cut. */
const MARGIN = 8;

/** What is wider has everything inside, as the cells of lists. */
const WIDEST_BUTTON = 800;
/** A list that is no higher holds prices. */
const HIGHEST_PRICE = 100;

/** The target with the price, counter or caption that hangs on it. */
export function litAreaOf(target: UIObject): UIRect {
  const own = target.area;
  const { parent } = target;
  if (!parent || own.width > WIDEST_BUTTON || !holds(parent, target)) return areaOf([], own);
  const parts = leavesOf(target);
  const around = [...parts, ...leavesOf(parent, target)];
  // A caption may be wider than its button.
  const isCaption = (leaf: UIObject) => leaf instanceof UIText && parts.includes(leaf);
  const hanging = around.filter((leaf) => isCaption(leaf) || hangsOn(seenAreaOf(leaf), own));
  return areaOf(withoutCutLines(hanging, around, own), own);
}

/** How much of what can be read lies under the rectangle. */
export const coveredText = (window: UIObject, rect: UIRect) =>
  textsOf(window).reduce((sum, { lettersArea }) => sum + overlap(lettersArea, rect), 0);

/** What can be read of it now. */
export function textsOf(object: UIObject): UIText[] {
  if (!object.node.running) return [];
  if (object instanceof UIText) return [object];
  if (object instanceof UIList) return cellsOf(object).flatMap(textsOf);
  return object instanceof UIPanel ? object.children.flatMap(textsOf) : [];
}

/** Texts have room around them. */
const seenAreaOf = (leaf: UIObject): UIRect => (leaf instanceof UIText ? leaf.lettersArea : leaf.area);

/** Not as the cell of a list. */
const holds = (panel: UIPanel, target: UIObject): boolean =>
  panel.children.some((child) => child === target || (child instanceof UIPanel && holds(child, target)));

/** All that is drawn of it. Beside a target, other buttons do not count. */
function leavesOf(object: UIObject, target: UIObject | null = null): UIObject[] {
  if (!object.node.running) return [];
  if (object instanceof UIList && object.height <= HIGHEST_PRICE) return cellsOf(object);
  if (!(object instanceof UIPanel) || !object.children.length) return [object];
  return object.children
    .filter((part) => part !== target && !(target && part.node.hears('tap')))
    .flatMap((part) => leavesOf(part, target));
}

const cellsOf = (list: UIList) => Array.from({ length: list.count }, (_, index) => list.cellAt(index) ?? []).flat();

function hangsOn(area: UIRect, own: UIRect) {
  const isSmaller = area.width <= own.width && area.height <= own.height;
  const isInColumn = shared(area, own, 'x', 'width') > Math.max(area.width / 2, area.width - GAP);
  return isSmaller && isInColumn && shared(area, own, 'y', 'height') > -GAP;
}

/** A line of which the light would show only a part tells about something else, with all that stands in it. */
function withoutCutLines(hanging: readonly UIObject[], around: readonly UIObject[], own: UIRect) {
  const lit = areaOf(hanging, own);
  const cut = around
    .filter((leaf) => leaf instanceof UIText && !hanging.includes(leaf))
    .map(seenAreaOf)
    .filter((area) => overlap(area, lit) > 0 && overlap(area, lit) < area.width * area.height);
  return hanging.filter((leaf) => cut.every((line) => shared(line, seenAreaOf(leaf), 'y', 'height') <= 0));
}

function areaOf(parts: readonly UIObject[], own: UIRect): UIRect {
  const { x, y, width, height } = parts.map(seenAreaOf).reduce(union, own);
  return { x: x - MARGIN, y: y - MARGIN, width: width + 2 * MARGIN, height: height + 2 * MARGIN };
}

const overlap = (a: UIRect, b: UIRect) =>
  Math.max(0, shared(a, b, 'x', 'width')) * Math.max(0, shared(a, b, 'y', 'height'));

/** How far both lie side by side; what lies between them is negative. */
const shared = (a: UIRect, b: UIRect, start: 'x' | 'y', side: 'width' | 'height') =>
  Math.min(a[start] + a[side], b[start] + b[side]) - Math.max(a[start], b[start]);

function union(a: UIRect, b: UIRect): UIRect {
  const [x, y] = [Math.min(a.x, b.x), Math.min(a.y, b.y)];
  return {
    x,
    y,
    width: Math.max(a.x + a.width, b.x + b.width) - x,
    height: Math.max(a.y + a.height, b.y + b.height) - y,
  };
}
