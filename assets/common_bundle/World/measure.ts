// How much room a drawing takes: portraits are cropped by it.
import type { Box } from './paint';

/**
 * Takes a point from the coordinates of a group to those of the whole drawing.
 */
type Place = (x: number, y: number) => readonly [number, number];

/** The box that a drawing fills. Pictures stamped into it count as squares. */
export function extentOf(art: string): Box {
  // Art without shapes leaves these as they are, so its box is not finite.
  let [left, top, right, bottom] = [Infinity, Infinity, -Infinity, -Infinity];
  const places: Place[] = [(x, y) => [x, y]];
  let isStamp = false;
  for (const [tag, end, kind] of art.matchAll(/<(\/?)(g|svg|path|ellipse|rect)\b[^>]*>/g)) {
    // The opening svg tag is still measured below, by its own x, y, width and height; what is
    // inside is skipped, groups included, so the stack stays balanced.
    if (kind === 'svg') isStamp = !end;
    else if (isStamp) continue;
    if (end) {
      if (kind === 'g') places.pop();
      continue;
    }
    const place = places.at(-1)!;
    if (kind === 'g') {
      places.push(moved(place, tag));
      continue;
    }
    // Half a line's width lies on either side of its path. It is added before the point is placed,
    // so it scales with the group.
    const margin = numberOf(tag, 'stroke-width') / 2;
    for (const [x, y] of cornersOf(kind!, tag)) {
      for (const edge of [-margin, margin]) {
        const [px, py] = place(x + edge, y + edge);
        left = Math.min(left, px);
        top = Math.min(top, py);
        right = Math.max(right, px);
        bottom = Math.max(bottom, py);
      }
    }
  }
  return [left, top, right - left, bottom - top];
}

const words = {
  d: / d="([^"]*)"/,
  'stroke-width': / stroke-width="([^"]*)"/,
  cx: / cx="([^"]*)"/,
  cy: / cy="([^"]*)"/,
  rx: / rx="([^"]*)"/,
  ry: / ry="([^"]*)"/,
  x: / x="([^"]*)"/,
  y: / y="([^"]*)"/,
  width: / width="([^"]*)"/,
  height: / height="([^"]*)"/,
};
const numberOf = (tag: string, word: keyof typeof words) => Number(tag.match(words[word])?.[1] ?? 0);

function moved(outer: Place, tag: string): Place {
  const given = (word: RegExp) => tag.match(word)?.[1]?.split(' ').map(Number) ?? [];
  const [dx = 0, dy = 0] = given(/translate\(([^)]*)/);
  const [scaleX = 1, scaleY = scaleX] = given(/scale\(([^)]*)/);
  const turn = ((given(/rotate\(([^)]*)/)[0] ?? 0) * Math.PI) / 180;
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  // Scales, turns, shifts, then hands on to the group outside. With translate 100 0 and scale 2,
  // the point 11, 1 lands on 122, 2.
  return (x, y) => outer(dx + scaleX * x * cos - scaleY * y * sin, dy + scaleX * x * sin + scaleY * y * cos);
}

function cornersOf(kind: string, tag: string): [number, number][] {
  if (kind === 'path') return pointsOf(tag.match(words.d)?.[1] ?? '');
  const isRound = kind === 'ellipse';
  const [halfWidth, halfHeight] = isRound
    ? [numberOf(tag, 'rx'), numberOf(tag, 'ry')]
    : [numberOf(tag, 'width') / 2, numberOf(tag, 'height') / 2];
  const [x, y] = isRound
    ? [numberOf(tag, 'cx'), numberOf(tag, 'cy')]
    : [numberOf(tag, 'x') + halfWidth, numberOf(tag, 'y') + halfHeight];
  return [
    [x - halfWidth, y - halfHeight],
    [x + halfWidth, y - halfHeight],
    [x + halfWidth, y + halfHeight],
    [x - halfWidth, y + halfHeight],
  ];
}

/** Numbers that follow a letter of a path. */
const counts: Record<string, number> = { M: 2, L: 2, H: 1, V: 1, C: 6, Q: 4, T: 2, A: 7, Z: 0 };

/** Its corners, and points on its curves close enough to their bulges. */
function pointsOf(d: string): [number, number][] {
  const points: [number, number][] = [];
  let [x, y] = [0, 0];
  for (const [, letter, list] of d.matchAll(/([a-z])([^a-z]*)/gi)) {
    const kind = letter!.toUpperCase();
    const numbers = list!.match(/-?\d*\.?\d+/g)?.map(Number) ?? [];
    // One letter may be followed by several sets of numbers. Z has none, so its step of 0 is never
    // taken.
    for (let i = 0; i < numbers.length; i += counts[kind]!) {
      // Small letters count from the current point, capitals from 0, 0.
      const [fromX, fromY] = letter === kind ? [0, 0] : [x, y];
      const given = numbers.slice(i, i + counts[kind]!);
      // Adds the missing coordinate so that H and V become pairs too; taking off fromY here
      // cancels adding it below.
      if (kind === 'H') given.push(y - fromY);
      if (kind === 'V') given.unshift(x - fromX);
      // Of the seven numbers only the end point stays. The bulge is taken as ry above and below
      // the start.
      if (kind === 'A') {
        const [, ry] = given.splice(0, 5);
        points.push([x, y - ry!], [x, y + ry!]);
      }
      const xs = [x, ...given.filter((_, index) => index % 2 === 0).map((n) => n + fromX)];
      const ys = [y, ...given.filter((_, index) => index % 2).map((n) => n + fromY)];
      // Straight lines have just two values; curves also have control points.
      if (xs.length > 2) for (const t of [0.25, 0.5, 0.75]) points.push([along(xs, t), along(ys, t)]);
      [x, y] = [xs.at(-1)!, ys.at(-1)!];
      points.push([x, y]);
    }
  }
  return points;
}

/** One coordinate of a curve, between its ends. */
function along(ends: readonly number[], t: number): number {
  // A copy, because the steps below overwrite it and the caller reads its list again. At t = 0.5,
  // 0 -40 -40 0 becomes -20 -40 -20, then -30 -30, then -30.
  const rest = [...ends];
  for (let n = rest.length - 1; n > 0; n--) for (let i = 0; i < n; i++) rest[i]! += t * (rest[i + 1]! - rest[i]!);
  return rest[0]!;
}
