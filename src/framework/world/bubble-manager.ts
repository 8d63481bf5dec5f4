import type { Node } from '@engine/node';
import { Prefab } from '@engine/prefab';
import { Sprite } from '@engine/sprite';
import { Label } from '@engine/text';
import { ease, stopTweens, tween } from '@engine/tween';
import { LabelTimer } from '@/framework/label-timer';
import { NodePool } from './node-pool';

declare module '@engine/node' {
  interface Node {
    /** The kind of a bubble. */
    BubbleType?: number;
  }
}

export enum BubbleType {
  Icon = 1,
  Text = 2,
  Progress = 3,
  ProgressClick = 4,
  Wait = 5,
  Resources = 6,
  Cooldown = 7,
  Box = 8,
  IconRotation = 9,
}

const FOLDER = 'common_bundle://Bubbles';
const PREFABS: Record<BubbleType, string> = {
  [BubbleType.Icon]: 'IconBubble',
  [BubbleType.Text]: 'TextBubble',
  [BubbleType.Progress]: 'ProgressBubble',
  [BubbleType.ProgressClick]: 'ProgressClickBubble',
  [BubbleType.Wait]: 'WaitBubble',
  [BubbleType.Resources]: 'ResBubble',
  [BubbleType.Cooldown]: 'CooldownBubble',
  [BubbleType.Box]: 'BoxBubble',
  [BubbleType.IconRotation]: 'IconRotationBubble',
};

const PICTURES = 'common_bundle://Textures/';
const MOST_SPARES = 30;
const CALM = '#8dd16f';
const URGENT = '#f15d55';
/** About the pixels around a ring: less than one is not worth a new drawing. */
const RING_STEPS = 240;
const SWINGS = [10, -10, 5, -5, 2, -2, 0];

/** Speech and status bubbles, animated, and kept for their next use. Each create operation gives null without a spare one. */
export class BubbleManager {
  static readonly ACTION_TYPE_BREATHE = 1;
  static readonly ACTION_TYPE_SHAKE = 2;
  static readonly SCALE = 1.05;
  /** Gives the text of a key in the player's language; the game sets it. */
  static localize: (textKey: string) => string = (textKey) => textKey;

  /** Where bubbles are shown. */
  layer: Node | undefined;
  private readonly pools = new Map<number, NodePool>();

  /** Loads one bubble of each kind. */
  async init(layer: Node): Promise<void> {
    this.layer = layer;
    const prefabs = await Zorv.resourceManager.loadDirSync(FOLDER, Prefab);
    for (const [kind, name] of Object.entries(PREFABS)) {
      const prefab = prefabs.find((candidate) => candidate.name === name);
      if (prefab) this.poolOf(Number(kind)).put(prefab.instantiate());
    }
  }

  /** Sees to it that there is a spare bubble of the kind, unless its prefab is missing. */
  async provide(kind: BubbleType): Promise<void> {
    if (this.poolOf(kind).size > 0) return;
    const bubble = await Zorv.resourceManager.instantiateSync(`${FOLDER}/${PREFABS[kind]}`);
    if (bubble) this.poolOf(kind).put(bubble);
  }

  destroy(): void {
    for (const pool of this.pools.values()) pool.clear();
    this.pools.clear();
    this.layer = undefined;
  }

  createIconBubble(icon: string, action = 0, finished = false): Node | null {
    const bubble = this.take(BubbleType.Icon, icon);
    if (!bubble) return null;
    const mark = bubble.find('Finish');
    if (mark) mark.active = finished;
    popIn(bubble, action);
    return bubble;
  }

  /** `onDone` is called once the text has been shown for the given seconds; not if the bubble is removed before. */
  createTextBubble(textKey: string, onDone?: () => void, seconds = 6): Node | null {
    const bubble = this.take(BubbleType.Text);
    if (!bubble) return null;
    const label = bubble.search(Label);
    if (label) label.text = BubbleManager.localize(textKey);
    grow(bubble)
      .wait(seconds)
      .call(() => onDone?.());
    return bubble;
  }

  /** Fills up, or empties when `reverse`; stands still while it `isResting`. With `warn` the last third is red. */
  createProgressBubble(
    icon: string,
    duration: number,
    reverse = false,
    warn = false,
    isResting = () => false,
  ): Node | null {
    const bubble = this.take(BubbleType.Progress, icon);
    const progress = bubble?.find('Progress')?.get(Sprite);
    if (!bubble || !progress) return bubble;
    popIn(bubble);
    const warnedAt = warn ? (RING_STEPS * 2) / 3 : Number.POSITIVE_INFINITY;
    runProgress(progress, duration, reverse, (steps) => {
      progress.color = steps < warnedAt ? CALM : URGENT;
    }).restWhile(isResting);
    return bubble;
  }

  /** Its owner fills the bar. */
  createProgressClickBubble(): Node | null {
    const bubble = this.take(BubbleType.ProgressClick);
    if (!bubble) return null;
    popIn(bubble);
    const bar = bubble.find('ProgressBar')?.search(Sprite);
    if (bar) bar.fill = 0;
    return bubble;
  }

  createWaitBubble(duration: number, reverse = false): Node | null {
    const bubble = this.take(BubbleType.Wait);
    const progress = bubble?.find('Progress')?.get(Sprite);
    if (!bubble || !progress) return bubble;
    popIn(bubble);
    runProgress(progress, duration, reverse);
    return bubble;
  }

  createResBubble(value: number | string, action = 0, icon?: string): Node | null {
    const bubble = this.take(BubbleType.Resources, icon);
    if (!bubble) return null;
    const label = bubble.search(Label);
    if (label) label.text = String(value);
    popIn(bubble, action);
    return bubble;
  }

  createCooldownBubble(seconds: number, action = 0): Node | null {
    const bubble = this.take(BubbleType.Cooldown);
    if (!bubble) return null;
    popIn(bubble, action);
    bubble.search(LabelTimer)?.setLeftTime(seconds, undefined, 'mm:ss');
    return bubble;
  }

  createBoxBubble(): Node | null {
    return this.take(BubbleType.Box);
  }

  /** Takes a bubble back and ends whatever moved on it. */
  removeBubble(bubble: Node): void {
    if (!bubble.alive) return;
    stopTweens(bubble);
    const progress = bubble.find('Progress')?.get(Sprite);
    if (progress) stopTweens(progress);
    const icon = bubble.find('Icon')?.get(Sprite);
    if (icon) icon.picture = null;
    this.poolOf(bubble.BubbleType ?? 0).put(bubble);
  }

  /** A spare bubble of the kind, on the bubble layer. Its icon appears once it is loaded. */
  take(kind: number, icon?: string): Node | null {
    if (!this.layer?.alive) return null;
    const bubble = this.poolOf(kind).take();
    if (!bubble) return null;
    bubble.BubbleType = kind;
    this.layer.add(bubble);
    const iconNode = bubble.find('Icon');
    if (icon && iconNode) {
      iconNode.scale = icon.includes('Food') ? 0.5 : 1;
      Zorv.resourceManager.setSpriteFrameAsync(iconNode, icon.startsWith(PICTURES) ? icon : PICTURES + icon);
    }
    return bubble;
  }

  private poolOf(kind: number): NodePool {
    const pool = this.pools.get(kind) ?? new NodePool(MOST_SPARES);
    this.pools.set(kind, pool);
    return pool;
  }
}

/** Lets a bubble appear and then breathe or shake, as the action says. */
export function popIn(bubble: Node, action = 0): void {
  bubble.angle = 0;
  const appearing = grow(bubble);
  if (action === BubbleManager.ACTION_TYPE_BREATHE) appearing.call(() => breathe(bubble));
  if (action === BubbleManager.ACTION_TYPE_SHAKE) appearing.call(() => shake(bubble));
}

function grow(bubble: Node) {
  bubble.scale = 0;
  return tween(bubble).to(0.1, { scale: 0.75 }).to(0.1, { scale: 1.25 }).to(0.1, { scale: BubbleManager.SCALE });
}

function breathe(bubble: Node): void {
  tween(bubble)
    .to(0.8, { scale: 0.8 }, ease.sineInOut)
    .to(0.8, { scale: BubbleManager.SCALE }, ease.sineInOut)
    .repeat();
}

function shake(bubble: Node): void {
  const shaking = tween(bubble).wait(2);
  for (const angle of SWINGS) shaking.to(0.1, { angle });
  shaking.repeat();
}

function runProgress(progress: Sprite, duration: number, reverse: boolean, onStep?: (steps: number) => void) {
  stopTweens(progress);
  let shown = -1;
  const show = (done: number) => {
    const steps = Math.round(done * RING_STEPS);
    if (steps === shown) return;
    shown = steps;
    progress.fill = (reverse ? RING_STEPS - steps : steps) / RING_STEPS;
    onStep?.(steps);
  };
  show(0);
  return tween(progress).drive(duration, show);
}
