import { UIButton, type UIObject, UIPanel, type UIRect, UIText } from '@uikit';

/** Between a button and the price above it. */
const GAP = 26;
/** Around everything, so that no round corner is cut. */
const MARGIN = 8;

/** The target with the price, counter or caption that hangs on it. */
export function litAreaOf(target: UIObject): UIRect {
  const own = target.area;
  const parts = leavesOf(target).map(({ area }) => area);
  const { parent } = target;
  const neighbours = parent && holds(parent, target) ? leavesOf(parent, target).map(({ area }) => area) : [];
  const { x, y, width, height } = [...parts, ...neighbours].filter((area) => hangsOn(area, own)).reduce(around, own);
  return { x: x - MARGIN, y: y - MARGIN, width: width + 2 * MARGIN, height: height + 2 * MARGIN };
}

/** How much of what can be read lies under the rectangle. */
export const coveredText = (window: UIObject, rect: UIRect) =>
  leavesOf(window)
    .filter((leaf) => leaf instanceof UIText)
    .reduce(
      (sum, { area }) =>
        sum + Math.max(0, shared(area, rect, 'x', 'width')) * Math.max(0, shared(area, rect, 'y', 'height')),
      0,
    );

/** Not as a cell of a list: those have everything inside. */
const holds = (panel: UIPanel, target: UIObject): boolean =>
  panel.children.some((child) => child === target || (child instanceof UIPanel && holds(child, target)));

/** All that is drawn of it. Other buttons belong to nobody else. */
function leavesOf(object: UIObject, target: UIObject | null = null): UIObject[] {
  if (!object.node.running) return [];
  if (!(object instanceof UIPanel) || !object.children.length) return [object];
  return object.children
    .filter((child) => child !== target && !(target && child instanceof UIButton))
    .flatMap((child) => leavesOf(child, target));
}

function hangsOn(area: UIRect, own: UIRect) {
  const middle = area.x + area.width / 2;
  const isSmaller = area.width <= own.width && area.height <= own.height;
  return isSmaller && middle > own.x && middle < own.x + own.width && shared(area, own, 'y', 'height') > -GAP;
}

/** How far both lie side by side; what lies between them is negative. */
const shared = (a: UIRect, b: UIRect, start: 'x' | 'y', side: 'width' | 'height') =>
  Math.min(a[start] + a[side], b[start] + b[side]) - Math.max(a[start], b[start]);

function around(a: UIRect, b: UIRect): UIRect {
  const [x, y] = [Math.min(a.x, b.x), Math.min(a.y, b.y)];
  return {
    x,
    y,
    width: Math.max(a.x + a.width, b.x + b.width) - x,
    height: Math.max(a.y + a.height, b.y + b.height) - y,
  };
}
