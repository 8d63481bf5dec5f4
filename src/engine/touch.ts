import type { Game } from './game';
import type { Point } from './geometry';
import type { Node, NodeEvents } from './node';

/** One finger, or the mouse, from press to release. Points are on the stage. */
export interface Finger {
  readonly id: number;
  readonly point: Readonly<Point>;
  /** Where it was before the event being heard; the same as `point` while another finger moves. */
  readonly previous: Readonly<Point>;
  /** Where it came down. */
  readonly start: Readonly<Point>;
  /** Turned off by code that scrolls or drags with the finger, once it is 20 from its start: no `tap` follows. */
  tap: boolean;
}

/** What a node hears of a finger. */
export interface NodeTouch {
  readonly finger: Finger;
  /** The fingers now down whose events reach `node`, oldest first. */
  readonly fingers: readonly Finger[];
  /** The node whose listeners are being called. */
  readonly node: Node;
  /** For `wheel`: the amount turned, positive away from the player, 120 a notch. Else 0. */
  readonly scroll: number;
  /** No node above `node` hears this event; the other listeners of `node` do. */
  stop(): void;
  /** Only in `touchstart`: what lies behind is asked too and then hears the finger as well, to its end. */
  pass(): void;
}

type TouchEvent = 'touchstart' | 'touchmove' | 'touchend' | 'touchcancel' | 'tap' | 'wheel';

const heardByAuto: readonly (keyof NodeEvents)[] = [
  'touchstart',
  'touchmove',
  'touchend',
  'touchcancel',
  'tap',
  'wheel',
  'link',
];

/** So far from its start, a finger scrolls or drags. */
const slack = 20;

/** A node that took a finger, and the nodes above it up to the stage. */
type Way = readonly Node[];

class PressedFinger implements Finger {
  previous: Readonly<Point>;
  readonly start: Readonly<Point>;
  tap = true;
  /** One for each node that took the finger, the front one first. Fixed when it comes down. */
  readonly ways: Way[] = [];

  constructor(
    readonly id: number,
    public point: Readonly<Point>,
  ) {
    this.previous = point;
    this.start = point;
  }
}

/** One event on its way up the tree (its propagation): no node hears it twice. */
class Passage implements NodeTouch {
  node!: Node;
  private readonly heard = new Set<Node>();
  private readonly stoppers = new Set<Node>();
  private readonly passers = new Set<Node>();

  constructor(
    readonly finger: Finger,
    private readonly down: readonly PressedFinger[],
    readonly scroll = 0,
  ) {}

  get fingers(): readonly Finger[] {
    return this.down.filter((finger) => finger.ways.some((way) => way.includes(this.node)));
  }

  stop(): void {
    this.stoppers.add(this.node);
  }

  pass(): void {
    this.passers.add(this.node);
  }

  /** Whether a node on the way asked for what lies behind. */
  climb(event: TouchEvent, way: Way): boolean {
    let passes = false;
    for (const node of way) {
      if (!node.alive) continue;
      if (!this.heard.has(node)) {
        this.heard.add(node);
        this.node = node;
        node.emit(event, this);
      }
      passes ||= this.passers.has(node);
      if (this.stoppers.has(node)) break;
    }
    return passes;
  }
}

/** Brings fingers and wheel to the game's listeners and to the nodes under them. */
export class Touches {
  private last: Finger | null = null;
  private readonly down: PressedFinger[] = [];
  private reported: (() => void)[] = [];

  constructor(private readonly game: Game) {}

  /** Where the last finger came down, unless it has turned out to scroll or drag. Also if nobody has heard its tap. */
  get lastTap(): Readonly<Point> | null {
    const { last } = this;
    return last && (last.tap || !isAway(last)) ? last.start : null;
  }

  /** What the device says is heard in the next frame. */
  report(event: () => void): void {
    this.reported.push(event);
  }

  dispatch(): void {
    if (!this.reported.length) return;
    const events = this.reported;
    this.reported = [];
    for (const event of events) event();
  }

  clear(): void {
    this.down.length = 0;
    this.last = null;
    this.reported = [];
  }

  press(id: number, point: Readonly<Point>): void {
    this.cancel(id);
    this.rest();
    const finger = new PressedFinger(id, point);
    this.down.push(finger);
    this.last = finger;
    this.game.emit('touchstart', finger);
    const passage = new Passage(finger, this.down);
    for (const taker of takersAt(this.game.stage, point)) {
      const way = wayUp(taker);
      finger.ways.push(way);
      if (!passage.climb('touchstart', way)) return;
    }
  }

  move(id: number, point: Readonly<Point>): void {
    const finger = this.find(id);
    if (!finger) return;
    this.rest();
    finger.point = point;
    this.game.emit('touchmove', finger);
    const passage = new Passage(finger, this.down);
    for (const way of finger.ways) passage.climb('touchmove', way);
  }

  release(id: number, point: Readonly<Point>): void {
    const finger = this.find(id);
    if (!finger) return;
    this.rest();
    finger.point = point;
    this.lift(finger);
    this.game.emit('touchend', finger);
    const over = finger.ways.filter((way) => isOver(way[0]!, point));
    const passage = new Passage(finger, this.down);
    for (const way of finger.ways) passage.climb(over.includes(way) ? 'touchend' : 'touchcancel', way);
    if (!finger.tap) return;
    const taps = new Passage(finger, this.down);
    for (const way of over) taps.climb('tap', way);
  }

  cancel(id: number): void {
    const finger = this.find(id);
    if (!finger) return;
    this.rest();
    this.lift(finger);
    this.game.emit('touchcancel', finger);
    const passage = new Passage(finger, this.down);
    for (const way of finger.ways) passage.climb('touchcancel', way);
  }

  wheel(point: Readonly<Point>, scroll: number): void {
    const [taker] = takersAt(this.game.stage, point);
    if (taker) new Passage(new PressedFinger(-1, point), this.down, scroll).climb('wheel', wayUp(taker));
  }

  private find(id: number): PressedFinger | undefined {
    return this.down.find((finger) => finger.id === id);
  }

  private lift(finger: PressedFinger): void {
    this.down.splice(this.down.indexOf(finger), 1);
  }

  /** `previous` tells apart the finger that moves in this event from those that do not. */
  private rest(): void {
    for (const finger of this.down) finger.previous = finger.point;
  }
}

const isAway = ({ point, start }: Finger) => Math.hypot(point.x - start.x, point.y - start.y) >= slack;

function wayUp(taker: Node): Way {
  const way: Node[] = [];
  for (let node: Node | null = taker; node; node = node.touchParent ?? node.parent) way.push(node);
  return way;
}

/** The hit test: the nodes that take the point, given in the space above `node`; front to back, children before their parent. */
export function* takersAt(node: Node, above: Readonly<Point>): Generator<Node> {
  if (!node.active || !node.touchable) return;
  const point = enter(node, above);
  if (!point) return;
  if (!node.clip || isInBox(node, point)) {
    for (let index = node.children.length - 1, { children } = node; index >= 0; index--) {
      yield* takersAt(children[index]!, point);
    }
  }
  if (node.running && takes(node, point)) yield node;
}

function takes(node: Node, point: Point): boolean {
  const { touchArea } = node;
  if (typeof touchArea === 'function') return touchArea(point);
  if (touchArea === 'none' || !isInBox(node, point)) return false;
  return touchArea === 'box' || heardByAuto.some((event) => node.hears(event));
}

/** Whether a finger lifted at this point of the stage is still over the node that took it. */
function isOver(node: Node, stage: Readonly<Point>): boolean {
  if (!node.running) return false;
  const point = pointIn(node, stage);
  if (!point) return false;
  return typeof node.touchArea === 'function' ? node.touchArea(point) : isInBox(node, point);
}

/** The point in the node's own space, unless a node above hides it. */
function pointIn(node: Node, stage: Readonly<Point>): Point | null {
  const { parent } = node;
  const above = parent ? pointIn(parent, stage) : stage;
  if (!above || (parent?.clip && !isInBox(parent, above))) return null;
  return enter(node, above);
}

/** From the space above the node into its own, through its camera; null where the node has no size. */
function enter(node: Node, above: Readonly<Point>): Point | null {
  if (!node.scaleX || !node.scaleY) return null;
  const point = node.camera ? node.camera.toWorld(above) : { x: above.x, y: above.y };
  node.enterSpace(point);
  return point;
}

function isInBox(node: Node, point: Readonly<Point>): boolean {
  const { width, height } = node;
  const x = point.x + node.anchorX * width;
  const y = point.y + node.anchorY * height;
  return x >= 0 && x < width && y >= 0 && y < height;
}
