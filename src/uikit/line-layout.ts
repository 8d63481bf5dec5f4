/*
 * Works out the places in rows and columns while descriptions are evaluated. `line` measures its
 * children and returns copies shifted to their places, inside a temporary 'line' record;
 * `withoutLines` later dissolves that record and adds its own place to the children. Given
 * descriptions are not changed.
 */
import { ByPage, type Description, type LineProps, type Paged } from './description';
import { sizeOf } from './size-of';

function moved(description: Description, x: number, y: number): Description {
  if (!x && !y) return description;
  const { props } = description;
  return { ...description, props: { ...props, x: plus(props.x, x), y: plus(props.y, y) } };
}

function plus(value: unknown, distance: number): Paged<number> {
  if (value instanceof ByPage) return value.map((at: number) => at + distance);
  return ((value as number | undefined) ?? 0) + distance;
}

const partBefore = { start: 0, center: 0.5, end: 1, between: 0 };

/** Puts the children one after another; a place that one of them has itself is added. */
export function line(way: 'row' | 'column', props: LineProps, children: readonly Description[]): Description {
  const [along, across] = way === 'row' ? (['width', 'height'] as const) : (['height', 'width'] as const);
  const sizes = children.map(sizeOf);
  const gap = props.gap ?? 0;
  const needed = sizes.reduce((sum, size) => sum + size[along], 0) + gap * Math.max(0, children.length - 1);
  const length = props[along] ?? needed;
  const breadth = props[across] ?? Math.max(0, ...sizes.map((size) => size[across]));
  // Free space is shared between the gaps: three children of 100 with gap 10 need 320, so a length
  // of 400 adds 40 to each gap. A single child has no gap, and the check avoids dividing by zero.
  const spread = props.justify === 'between' && children.length > 1 ? (length - needed) / (children.length - 1) : 0;

  let at = (length - needed) * partBefore[props.justify ?? 'start'];
  const placed = children.map((child, index) => {
    const side = (breadth - sizes[index]![across]) * partBefore[props.align ?? 'center'];
    const result = way === 'row' ? moved(child, at, side) : moved(child, side, at);
    at += sizes[index]![along] + gap + spread;
    return result;
  });
  return { element: 'line', props: { x: props.x, y: props.y, [along]: length, [across]: breadth }, children: placed };
}

/** Rows and columns are gone once the element around them has taken their children over. */
export function withoutLines(description: Description): Description[] {
  if (description.element !== 'line') return [description];
  const { x = 0, y = 0 } = description.props as { x?: number; y?: number };
  // Lines within lines add up: one at x 50 whose inner line stands at 10 puts the inner children
  // 60 further.
  return description.children.flatMap((child) => withoutLines(moved(child, x, y)));
}
