import { Asset } from './asset';
import { canvas } from './canvas';
import { Component } from './component';
import { frame } from './frame';
import type { Point } from './geometry';
import { host } from './host';
import type { Description } from './jsx-runtime';
import { Node } from './node';
import type { Picture } from './picture';
import { Prefab } from './prefab';
import { slack } from './scheduler';
import { Sprite } from './sprite';

/** How a part stands: the numbers of its node that a motion may change. */
export type Pose = Pick<Node, 'x' | 'y' | 'position' | 'angle' | 'scale' | 'scaleX' | 'scaleY' | 'opacity'>;

export interface Motion {
  seconds: number;
  /**
   * Changes the parts for progress 0..1; '' is the skeleton's own node. They have their rest values before each call.
   * Skipped without a canvas.
   */
  pose?(progress: number, part: (name: string) => Pose): void;
  /** Event name → the second at which `onEvent` hears it. */
  events?: Record<string, number>;
}

/** A jointed figure and how it moves. The durations count also where nothing is drawn. */
export class SkeletonData extends Asset {
  readonly motions: Readonly<Record<string, Motion>>;
  readonly skins: Readonly<Record<string, Readonly<Record<string, Picture>>>>;
  private readonly figure: Prefab | null;

  constructor(figure: {
    /** The parts, made below the skeleton's node. Without them the motions move what is there already. */
    parts?: Description;
    /** Skin name → part name → picture. The skin "default" is used for a name that is missing. */
    skins?: Record<string, Record<string, Picture>>;
    motions: Record<string, Motion>;
  }) {
    super();
    this.motions = figure.motions;
    this.skins = figure.skins ?? {};
    this.figure = figure.parts ? new Prefab(figure.parts) : null;
  }

  makeParts(): Node | null {
    return this.figure?.instantiate() ?? null;
  }
}

/** Skeletons that play an animation, in the order in which they began. */
const playing = new Set<Skeleton>();
/** Copy of `playing` that a frame iterates over; null after a skeleton has started or stopped. */
let batch: readonly Skeleton[] | null = null;

frame.skeletons = (seconds) => {
  batch ??= [...playing];
  for (const skeleton of batch) skeleton.advance(seconds);
};

function join(skeleton: Skeleton): void {
  if (playing.has(skeleton)) return;
  playing.add(skeleton);
  batch = null;
}

function leave(skeleton: Skeleton): void {
  if (playing.delete(skeleton)) batch = null;
}

/** Plays one motion at a time, on game time, also while its node is inactive. */
export class Skeleton extends Component {
  onEvent: ((name: string) => void) | null = null;

  private _onComplete: (() => void) | null = null;
  private _data: SkeletonData | null = null;
  private _skin = 'default';
  private _motion = '';
  /** What the data says about the motion. */
  private current: Motion | undefined;
  private loops = true;
  private time = 0;
  /** Events before this second of the round have been told. */
  private heard = 0;
  /** Second of the current loop before which no event is due. */
  private quietUntil = 0;
  /** Grows with every start, so that a round notices when a listener has begun another one. */
  private starts = 0;

  private figure: Node | null = null;
  private readonly joints = new Map<string, Joint>();
  private posed: Joint[] = [];

  /** Called at the end of every round. A motion played once leaves the parts in its last pose. */
  get onComplete(): (() => void) | null {
    return this._onComplete;
  }
  set onComplete(listener: (() => void) | null) {
    this._onComplete = listener;
    if (this.current && this.loops) this.goOn();
  }

  get data(): SkeletonData | null {
    return this._data;
  }
  /** New data keeps the motion's name and loop flag and starts it again. */
  set data(value: SkeletonData | null) {
    if (value === this._data) return;
    this.rest();
    this.joints.clear();
    this.figure?.destroy();
    this.figure = null;
    this._data = value;
    if (this._loaded) this.build();
    if (this._motion) this.play(this._motion, this.loops);
  }

  get skin(): string {
    return this._skin;
  }
  set skin(value: string) {
    this._skin = value;
    this.dress();
  }

  /** Name of the motion, '' for none. Writing a name loops it; writing '' brings the rest pose back. */
  get motion(): string {
    return this._motion;
  }
  set motion(value: string) {
    if (value === this._motion && this.loops && playing.has(this)) return;
    this.play(value, true);
  }

  /** Starts the motion from its beginning, also when it runs already. One that is unknown is over in the next frame. */
  play(motion: string, loop: boolean): void {
    this._motion = motion;
    this.current = this._data?.motions[motion];
    this.loops = loop;
    this.time = this.heard = this.quietUntil = 0;
    this.starts++;
    this.rest();
    this.goOn();
  }

  override onLoad(): void {
    this.build();
  }

  override onDestroy(): void {
    leave(this);
    this.figure?.destroy();
  }

  /** @internal */
  advance(seconds: number): void {
    if (!this.alive) {
      leave(this);
      return;
    }
    if (!this._data) return;
    const start = this.starts;
    const motion = this.current;
    if (!motion || motion.seconds <= 0) {
      leave(this);
      this.tell(this.onComplete);
      return;
    }
    if (this.time + seconds < this.quietUntil) this.time += seconds;
    else this.run(motion, seconds);
    if (this.starts === start && canvas.renderer && this.node.running) this.pose(motion);
  }

  private goOn(): void {
    if (this._motion && this.alive && this.isNoticed) join(this);
    else leave(this);
  }

  /** Where nothing is drawn, a motion that goes round and round waits until somebody wants to hear of its rounds. */
  private get isNoticed(): boolean {
    return canvas.renderer !== null || !this.loops || !this.current || !!this.current.events || !!this._onComplete;
  }

  /** Moves time on; events and ends of rounds are heard in their order. */
  private run(motion: Motion, seconds: number): void {
    const start = this.starts;
    let left = seconds;
    while (this.starts === start) {
      const gone = Math.min(left, motion.seconds - this.time);
      this.time += gone;
      left -= gone;
      const isOver = this.time >= motion.seconds - slack;
      if (isOver) this.time = motion.seconds;
      this.tellEvents(motion, isOver ? Number.POSITIVE_INFINITY : this.time + slack);
      if (this.starts !== start) return;
      if (!isOver) {
        this.quietUntil = this.nextNews(motion);
        return;
      }
      if (this.loops) this.time = this.heard = this.quietUntil = 0;
      else leave(this);
      this.tell(this.onComplete);
      if (!this.loops) return;
    }
  }

  private tellEvents({ events }: Motion, until: number): void {
    if (!events) return;
    const { starts, heard } = this;
    this.heard = until;
    for (const [event, at] of Object.entries(events)) {
      if (at >= heard && at < until && this.starts === starts) this.tell(this.onEvent, event);
    }
  }

  private nextNews({ seconds, events = {} }: Motion): number {
    const untold = Object.values(events).filter((at) => at >= this.heard);
    return Math.min(seconds, ...untold) - slack;
  }

  private tell<T extends unknown[]>(listener: ((...values: T) => void) | null, ...values: T): void {
    try {
      listener?.(...values);
    } catch (error) {
      host.reportError(error);
    }
  }

  private pose({ pose, seconds }: Motion): void {
    if (!pose) return;
    for (const joint of this.posed) joint.begin();
    try {
      pose(Math.min(1, this.time / seconds), this.part);
    } catch (error) {
      host.reportError(error);
    }
    for (const joint of this.posed) joint.end();
  }

  /** Gives the parts the values back that they had before the last pose. */
  private rest(): void {
    for (const joint of this.posed) joint.rest();
    this.posed.length = 0;
  }

  private readonly part = (name: string): Pose => {
    let joint = this.joints.get(name);
    if (!joint) {
      joint = new Joint(this.findPart(name));
      this.joints.set(name, joint);
    }
    if (!joint.isPosed) {
      joint.begin();
      this.posed.push(joint);
    }
    return joint;
  };

  /** A part that is missing is reported once and moves unseen. */
  private findPart(name: string): Node {
    const part = name ? findBelow(this.node, name) : this.node;
    if (!part)
      host.reportError(new Error(`"${this.node.name}" has no part "${name}" for its motion "${this._motion}"`));
    return part ?? new Node(name);
  }

  /** Without a canvas nobody sees the parts, and a figure has many. */
  private build(): void {
    if (this.figure || !this._data || !canvas.renderer) return;
    this.figure = this._data.makeParts();
    if (this.figure) this.node.add(this.figure, 0);
    this.dress();
  }

  private dress(): void {
    const { skins = {} } = this._data ?? {};
    for (const [part, picture] of Object.entries(skins[this._skin] ?? skins.default ?? {})) {
      const sprite = findBelow(this.node, part)?.get(Sprite);
      if (sprite) sprite.picture = picture;
    }
  }
}

/**
 * A part as a motion moves it: plain numbers, because this happens to every part in every frame. What other code writes to the
 * node between two poses changes its rest.
 */
class Joint implements Pose {
  x: number;
  y: number;
  angle: number;
  scaleX: number;
  scaleY: number;
  opacity: number;
  isPosed = false;
  private readonly atRest: Pick<Node, 'x' | 'y' | 'angle' | 'scaleX' | 'scaleY' | 'opacity'>;

  constructor(private readonly node: Node) {
    const { x, y, angle, scaleX, scaleY, opacity } = node;
    this.atRest = { x, y, angle, scaleX, scaleY, opacity };
    this.x = x;
    this.y = y;
    this.angle = angle;
    this.scaleX = scaleX;
    this.scaleY = scaleY;
    this.opacity = opacity;
  }

  get position(): Point {
    return { x: this.x, y: this.y };
  }
  set position({ x, y }: Readonly<Point>) {
    this.x = x;
    this.y = y;
  }

  get scale(): number {
    return this.scaleY;
  }
  set scale(value: number) {
    this.scaleX = value;
    this.scaleY = value;
  }

  /** Takes the values of rest. */
  begin(): void {
    const { node, atRest } = this;
    this.isPosed = true;
    if (node.x !== this.x) atRest.x = node.x;
    if (node.y !== this.y) atRest.y = node.y;
    if (node.angle !== this.angle) atRest.angle = node.angle;
    if (node.scaleX !== this.scaleX) atRest.scaleX = node.scaleX;
    if (node.scaleY !== this.scaleY) atRest.scaleY = node.scaleY;
    if (node.opacity !== this.opacity) atRest.opacity = node.opacity;
    this.x = atRest.x;
    this.y = atRest.y;
    this.angle = atRest.angle;
    this.scaleX = atRest.scaleX;
    this.scaleY = atRest.scaleY;
    this.opacity = atRest.opacity;
  }

  /** Gives the node the values of the pose. */
  end(): void {
    const { node } = this;
    node.x = this.x;
    node.y = this.y;
    node.angle = this.angle;
    node.scaleX = this.scaleX;
    node.scaleY = this.scaleY;
    node.opacity = this.opacity;
    // A node holds it within its limits.
    this.opacity = node.opacity;
  }

  rest(): void {
    this.begin();
    this.end();
    this.isPosed = false;
  }
}

function findBelow(node: Node, name: string): Node | undefined {
  for (const child of node.children) {
    const found = child.name === name ? child : findBelow(child, name);
    if (found) return found;
  }
  return undefined;
}
