import { Component } from './component';
import type { Point } from './geometry';
import type { Node } from './node';

interface Circle {
  x: number;
  y: number;
  radius: number;
}

/** In the order they were enabled. */
const colliders: Collider[] = [];
/** Overlaps that were reported and have not ended: the collider whose turn it was to look → the others. */
const contacts = new Map<Collider, Set<Collider>>();

/** A convex area that reports overlaps; it moves nothing. Takes part while enabled and running, once it has started. */
export class Collider extends Component {
  /** A circle, or the corners of a convex polygon in order; in the node's own space. Null: the node's box. */
  shape: Circle | readonly Point[] | null = null;
  tag = 0;
  /** Tags of the colliders this one makes contact with. One side naming the other is enough; both nodes hear it. */
  meets: readonly number[] = [];

  override onEnable(): void {
    colliders.push(this);
  }

  override onDisable(): void {
    colliders.splice(colliders.indexOf(this), 1);
  }

  /** Whether it covers a point of the world. */
  covers(world: Readonly<Point>): boolean {
    const point = this.node.toLocal(world);
    const shape = this.shape ?? boxOf(this);
    if ('radius' in shape) return Math.hypot(point.x - shape.x, point.y - shape.y) <= shape.radius;
    return isInside(point, shape);
  }

  /**
   * A circle that holds the shape, in the space of a node above it: much quicker to find than the outline. Null: that node does
   * not lie above it.
   */
  surroundings(space: Node | null): Circle | null {
    const circle = circleAround(this);
    let at: Node | null = this.node;
    for (; at && at !== space; at = at.parent) {
      at.leaveSpace(circle);
      circle.radius *= Math.max(Math.abs(at.scaleX), Math.abs(at.scaleY));
    }
    return at === space ? circle : null;
  }

  /** The shape in the space of a node above, or in the world. A circle stays one, as wide as its node's x axis makes it. */
  outline(space: Node | null = null): Circle | readonly Point[] {
    const { node } = this;
    const shape = this.shape ?? boxOf(this);
    if (!isCircle(shape)) return shape.map(({ x, y }) => node.rise({ x, y }, space));
    const centre = node.rise({ x: shape.x, y: shape.y }, space);
    const edge = node.rise({ x: shape.x + shape.radius, y: shape.y }, space);
    return { ...centre, radius: lengthOf(edge.x - centre.x, edge.y - centre.y) };
  }
}

/** The colliders that cover a world point, whatever their tags; the longest enabled first. */
export function collidersAt(world: Readonly<Point>): Collider[] {
  return colliders.filter((collider) => collider.covers(world));
}

/** Contact phase: tells both nodes about overlaps that began or ended since the last one. */
export function reportContacts(): void {
  if (!contacts.size && !colliders.some(isSeeking)) return;
  const now = new Map<Collider, Set<Collider>>();
  for (const seeker of colliders) {
    if (!isSeeking(seeker)) continue;
    // Most who may meet have their places in the same space, and the way from there to the world is a long one.
    const space = seeker.node.parent;
    const around = seeker.surroundings(space)!;
    let outline: ReturnType<Collider['outline']> | undefined;
    for (const other of colliders) {
      if (other === seeker || !other._started || !seeker.meets.includes(other.tag)) continue;
      const aroundOther = other.surroundings(space);
      if (aroundOther && !circlesMeet(around, aroundOther)) continue;
      if (now.get(other)?.has(seeker)) continue;
      outline ??= seeker.outline(space);
      const isTouching = aroundOther
        ? overlap(outline, other.outline(space))
        : overlap(seeker.outline(), other.outline());
      if (!isTouching) continue;
      if (!now.has(seeker)) now.set(seeker, new Set());
      now.get(seeker)!.add(other);
    }
  }
  const before = new Map(contacts);
  contacts.clear();
  for (const [seeker, others] of now) contacts.set(seeker, others);
  tellNew(before, now, 'contactend');
  tellNew(now, before, 'contactstart');
}

/** A new collider reports no contacts yet: its listeners are added in its first frame. */
const isSeeking = (collider: Collider) => collider.meets.length > 0 && collider._started;

export function dropContacts(): void {
  contacts.clear();
}

/** Tells the pairs of `pairs` that `known` lacks, whichever of the two was looking. */
function tellNew(
  pairs: ReadonlyMap<Collider, Set<Collider>>,
  known: ReadonlyMap<Collider, Set<Collider>>,
  event: 'contactstart' | 'contactend',
): void {
  for (const [one, others] of pairs) {
    for (const other of others) {
      if (known.get(one)?.has(other) || known.get(other)?.has(one)) continue;
      one.node.emit(event, one, other);
      other.node.emit(event, other, one);
    }
  }
}

/** A new one, in the node's own space. */
function circleAround({ shape, node }: Collider): Circle {
  if (!shape) {
    const { width, height, anchorX, anchorY } = node;
    return { x: (0.5 - anchorX) * width, y: (0.5 - anchorY) * height, radius: lengthOf(width, height) / 2 };
  }
  if ('radius' in shape) return { x: shape.x, y: shape.y, radius: shape.radius };
  return { x: 0, y: 0, radius: Math.max(...shape.map(({ x, y }) => lengthOf(x, y))) };
}

/** `Math.hypot` takes ten times as long. */
const lengthOf = (x: number, y: number) => Math.sqrt(x * x + y * y);

const circlesMeet = (a: Circle, b: Circle) => lengthOf(a.x - b.x, a.y - b.y) <= a.radius + b.radius;

function boxOf({ node }: Collider): readonly Point[] {
  const { width, height } = node;
  const x = -node.anchorX * width;
  const y = -node.anchorY * height;
  return [
    { x, y },
    { x: x + width, y },
    { x: x + width, y: y + height },
    { x, y: y + height },
  ];
}

/** Corners may run either way round: the point must lie on one side of every edge. */
function isInside(point: Readonly<Point>, corners: readonly Point[]): boolean {
  let side = 0;
  for (let index = 0; index < corners.length; index++) {
    const from = corners[index]!;
    const to = corners[(index + 1) % corners.length]!;
    const turn = Math.sign((to.x - from.x) * (point.y - from.y) - (to.y - from.y) * (point.x - from.x));
    if (turn && side && turn !== side) return false;
    side ||= turn;
  }
  return side !== 0;
}

/** Two convex shapes are apart exactly if they are apart along one of their axes. */
function overlap(a: Circle | readonly Point[], b: Circle | readonly Point[]): boolean {
  if (isCircle(a) && isCircle(b)) return circlesMeet(a, b);
  return !isApart(a, b) && !isApart(b, a);
}

const isCircle = (shape: Circle | readonly Point[]): shape is Circle => !Array.isArray(shape);

/** Along the normals of a polygon's edges; for a circle, towards the nearest corner of the other. */
function isApart(shape: Circle | readonly Point[], other: Circle | readonly Point[]): boolean {
  if (isCircle(shape)) {
    const corners = other as readonly Point[];
    const away = ({ x, y }: Point) => (x - shape.x) ** 2 + (y - shape.y) ** 2;
    const nearest = corners.reduce((best, corner) => (away(corner) < away(best) ? corner : best));
    return isApartAlong(nearest.x - shape.x, nearest.y - shape.y, shape, other);
  }
  return shape.some((from, index) => {
    const to = shape[(index + 1) % shape.length]!;
    return isApartAlong(to.y - from.y, from.x - to.x, shape, other);
  });
}

function isApartAlong(x: number, y: number, a: Circle | readonly Point[], b: Circle | readonly Point[]): boolean {
  const length = lengthOf(x, y) || 1;
  const [right, up] = [x / length, y / length];
  return -extent(a, -right, -up) > extent(b, right, up) || -extent(b, -right, -up) > extent(a, right, up);
}

/** How far the shape goes in a direction. */
function extent(shape: Circle | readonly Point[], x: number, y: number): number {
  if (isCircle(shape)) return shape.x * x + shape.y * y + shape.radius;
  let farthest = Number.NEGATIVE_INFINITY;
  for (const corner of shape) farthest = Math.max(farthest, corner.x * x + corner.y * y);
  return farthest;
}
