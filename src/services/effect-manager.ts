import { game } from '@engine/game';
import type { Point } from '@engine/geometry';
import { host } from '@engine/host';
import { Node } from '@engine/node';
import { Prefab } from '@engine/prefab';
import { Rank } from '@engine/rank';
import { Sprite } from '@engine/sprite';
import { Label, RichText } from '@engine/text';
import { ease, stopTweens, tween } from '@engine/tween';
import { FullScreen } from '@engine/viewport';
import { groupDigits } from '@uikit';
import { singleton } from '@/framework/singleton';
import { UIManager } from '@/framework/ui/ui-manager';
import { CameraController } from '@/framework/world/camera-controller';
import { NodePool } from '@/framework/world/node-pool';
import { player } from '@/game/common/player';
import { ItemId, UIName } from '@/game/common/vocabulary';
import { getItemIconById } from '@/game/items/item-lookup';

export enum FlyEffectKind {
  ITEM = 1,
  NUMBER = 2,
  FLY = 3,
  SCORE = 4,
  HARVEST = 5,
}

const PREFABS: Record<string, FlyEffectKind> = {
  ItemEffect: FlyEffectKind.ITEM,
  NumbersEffect: FlyEffectKind.NUMBER,
  FlyEffect: FlyEffectKind.FLY,
  ScoreEffect: FlyEffectKind.SCORE,
  HarvestEffect: FlyEffectKind.HARVEST,
};
/** Other items fly as lists show them. */
const ICONS: Partial<Record<ItemId, string>> = {
  [ItemId.COIN]: 'Common/icon_jinbi',
  [ItemId.GEM]: 'Common/icon_zuanshi',
  [ItemId.INSPIRATION]: 'Common/icon_linggan',
};
const PICTURES = 'common_bundle://Textures/';
/** Numbers start so far below a counter, and end before they reach the scores under it. */
export const GAIN_DEPTH = 300;
const MOST_POINTS = 30;
const MOST_ICONS = 10;
/** Units a second. */
const ITEM_SPEED = 1600;

interface EndPoint {
  /** Position in the space of the overlay. */
  point: Point;
  /** The counter's icon, which breathes while something arrives. */
  node: Node;
}

interface Icon {
  node: Node;
  distance: number;
}

/**
 * Shows what the player gains: icons that fly into the counters, rising numbers and lines, harvested flowers. "World" points
 * are those of the game's world, "UI" points lie on the stage.
 */
export class EffectManager {
  static getInstance() {
    return singleton(EffectManager);
  }

  private overlay: Node | undefined;
  private readonly endPoints = new Map<ItemId, EndPoint>();
  private readonly pools = new Map<FlyEffectKind, NodePool>();
  private readonly lines = new Map<Node, FlyEffectKind>();

  constructor() {
    Zorv.eventManager.on(UIManager.EVENT_OPENING, this.onWindowOpening, this);
    this.load().catch((error) => host.reportError(error));
  }

  /** Sets where an item flies to. */
  addEndPoint(itemId: ItemId, uiPoint: Readonly<Point>, node: Node) {
    this.endPoints.set(itemId, { point: this.root.toLocal(uiPoint), node });
  }

  removeEndPoint(itemId: ItemId) {
    this.endPoints.delete(itemId);
  }

  /** Lets one icon fly from each world point, the nearest first. */
  itemFly(itemId: ItemId, worldPoints: readonly Readonly<Point>[]) {
    const end = this.endPoints.get(itemId);
    if (!end) return;
    const starts = worldPoints.slice(0, MOST_POINTS).map((point) => this.fromWorld(point));
    const icons = this.takeIcons(itemId, starts, end);
    for (const [index, { node, distance }] of icons.entries()) {
      tween(node)
        .wait(0.02 * index)
        .to(Math.max(0.15, distance / ITEM_SPEED), end.point, ease.sineIn)
        .call(() => this.arrive(node, end, index, icons.length));
    }
    Zorv.audioManager.playOneShot('jibishouji');
  }

  /** A burst of icons, unless a window hides the counters. `onDone` follows the last one. */
  itemFlyInMainUI(itemId: ItemId, amount: number, worldPoint: Readonly<Point>, onDone?: () => void) {
    if (!Zorv.uiManager.isMainCovered()) this.itemFlyInTarget(itemId, amount, worldPoint, onDone);
  }

  /** Like `itemFlyInMainUI`, but also in front of open windows. */
  itemFlyInTarget(itemId: ItemId, amount: number, worldPoint: Readonly<Point>, onDone?: () => void) {
    const end = this.endPoints.get(itemId);
    if (end) this.burst(itemId, amount, this.fromWorld(worldPoint), end, onDone);
  }

  /** Out of a window into the icon of any counter. */
  itemFlyToCounter(itemId: ItemId, amount: number, uiPoint: Readonly<Point>, node: Node) {
    const point = this.root.toLocal(node.toWorld({ x: 0, y: 0 }));
    this.burst(itemId, amount, this.root.toLocal(uiPoint), { point, node });
  }

  private burst(itemId: ItemId, amount: number, start: Point, end: EndPoint, onDone?: () => void) {
    const scattered = this.getCirclePoints(60, start, Math.max(0, Math.min(Math.ceil(amount / 10), MOST_ICONS)));
    const icons = this.takeIcons(itemId, scattered, end);
    for (const [index, { node }] of icons.entries()) {
      const corner = node.position;
      node.position = start;
      tween(node)
        .to(0.3, corner)
        .to(0.3 + 0.08 * index, end.point)
        .call(() => {
          this.arrive(node, end, index, icons.length);
          if (index === icons.length - 1) onDone?.();
        });
    }
    if (!icons.length) onDone?.();
    Zorv.audioManager.playOneShot('jibishouji');
  }

  /** A number gets its sign; a text is shown as it is. */
  numbersFlyInMainUI(icon: string | null, value: number | string, uiPoint: Readonly<Point>) {
    if (Zorv.uiManager.isMainCovered()) return;
    const text = typeof value === 'number' ? `${value < 0 ? '-' : '+'}${Math.abs(value)}` : value;
    const node = this.takeLine(FlyEffectKind.NUMBER, icon, text, uiPoint);
    if (!node) return;
    fadeIn(node, 0.8);
    tween(node)
      .by(1.3, { y: 120 })
      .call(() => this.put(FlyEffectKind.NUMBER, node));
  }

  scoreFly(icon: string | null, label: string, uiPoint: Readonly<Point>, value: number | string, delay = 0) {
    const gain = typeof value === 'number' && value > 0 ? `+${value}` : value;
    const text = `[color=#dc8629]${label}[/color] [color=#6cac27]${gain}[/color]`;
    const node = this.takeLine(FlyEffectKind.SCORE, icon, text, uiPoint);
    if (!node) return;
    fadeIn(node, 0.7, delay);
    tween(node)
      .wait(delay)
      .by(1.5, { y: 300 })
      .call(() => this.put(FlyEffectKind.SCORE, node));
  }

  tispFly(icon: string | null, text: string, uiPoint: Readonly<Point>) {
    const node = this.takeLine(FlyEffectKind.SCORE, icon, text, uiPoint);
    if (!node) return;
    fadeIn(node, 0.2);
    tween(node)
      .by(1.5, { y: 300 })
      .wait(1)
      .call(() => this.put(FlyEffectKind.SCORE, node));
  }

  /**
   * Nothing crosses what opens now: numbers and lines that still rise vanish, what flies arrives unseen. Whoever only speaks
   * leaves them.
   */
  private onWindowOpening(uiName: string) {
    if (uiName === UIName.DIALOG || uiName === UIName.GUIDE_MASK) return;
    for (const [node, kind] of this.lines) {
      stopTweens(node);
      if (node.alive) this.put(kind, node);
    }
    this.lines.clear();
    for (const node of this.overlay?.children ?? []) node.opacity = 0;
  }

  /** A bundle of flowers rises and flies from one world point to another. */
  harvest(iconUrl: string, count: number, worldStart: Readonly<Point>, worldEnd: Readonly<Point>) {
    const start = this.fromWorld(worldStart);
    const node = this.take(FlyEffectKind.HARVEST, start);
    if (!node) return;
    setText(node, String(count));
    const icon = node.find('Icon');
    if (icon) Zorv.resourceManager.setSpriteFrameAsync(icon, iconUrl);
    node.scale = 0.1;
    tween(node)
      .to(1, { x: start.x, y: start.y + 300, scale: 1 }, ease.sineInOut)
      .wait(0.1)
      .to(1.5, { ...this.fromWorld(worldEnd), scale: 0.1 }, ease.backIn)
      .call(() => {
        this.put(FlyEffectKind.HARVEST, node);
        Zorv.audioManager.playOneShot('Merge@fly');
      });
  }

  /** Icons bounce out to the left and fly on; `onDone` follows each of them. */
  jumpFly(icon: string, uiStart: Readonly<Point>, uiEnd: Readonly<Point>, count = 3, onDone?: () => void) {
    const start = this.root.toLocal(uiStart);
    const end = this.root.toLocal(uiEnd);
    for (let index = 0; index < count; index++) {
      const node = this.take(FlyEffectKind.FLY, start, icon);
      if (!node) continue;
      const way = 100 * (count - index);
      node.scale = 0;
      tween(node)
        .wait(0.2 * index)
        .to(0, { scale: 0.6 })
        .drive(1, (progress) => {
          const bounce = Math.exp(-3 * progress) * Math.sin(6 * Math.PI * progress ** 1.5);
          node.position = { x: start.x - way * (1 - (1 - progress) ** 2), y: start.y + 100 * bounce };
        })
        .wait(0.2)
        .to(0.5, end)
        .call(() => {
          this.put(FlyEffectKind.FLY, node);
          onDone?.();
        });
    }
  }

  /** `start` is a point of the overlay. */
  toFly(icon: string, start: Readonly<Point>, uiEnd: Readonly<Point>, onDone?: () => void, duration = 0.5) {
    const node = this.take(FlyEffectKind.FLY, start, icon);
    if (!node) return;
    node.scale = 1;
    tween(node)
      .to(duration, { ...this.root.toLocal(uiEnd), scale: 0.5 })
      .call(() => {
        const sprite = node.search(Sprite);
        if (sprite) sprite.picture = null;
        this.put(FlyEffectKind.FLY, node);
        onDone?.();
      });
  }

  breathe(node: Node) {
    if (!node.alive) return;
    stopTweens(node);
    tween(node).to(0.1, { scale: 1.2 }).to(0.1, { scale: 1 }).repeat();
  }

  /** Points round the centre, each moved up and to the right by up to `jitter`; the last of the round comes first. */
  getCirclePoints(radius: number, center: Readonly<Point>, count: number, jitter = 60): Point[] {
    const step = (Math.PI / 180) * Math.round(360 / count);
    const points = Array.from({ length: count }, (_, index) => ({
      x: center.x + radius * Math.sin(step * index) + host.random() * jitter,
      y: center.y + radius * Math.cos(step * index) + host.random() * jitter,
    }));
    return points.reverse();
  }

  /** The point at `t`, 0 to 1, of a cubic Bézier curve. */
  bezierPoint(p0: Point, p1: Point, p2: Point, p3: Point, t: number): Point {
    const s = 1 - t;
    const along = (axis: 'x' | 'y') =>
      s ** 3 * p0[axis] + 3 * s * s * t * p1[axis] + 3 * s * t * t * p2[axis] + t ** 3 * p3[axis];
    return { x: along('x'), y: along('y') };
  }

  /** Covers the screen, above the windows, and takes no touches. It ends with its scene. */
  private get root(): Node {
    if (!this.overlay?.alive) {
      this.overlay = new Node('[EffectManager]');
      this.overlay.rank = Rank.effects;
      this.overlay.touchable = false;
      this.overlay.attach(FullScreen);
      (game.scene.find('Canvas') ?? game.scene).add(this.overlay);
    }
    return this.overlay;
  }

  private async load() {
    for (const prefab of await Zorv.resourceManager.loadDirSync('common_bundle://Effects', Prefab)) {
      const kind = PREFABS[prefab.name];
      if (kind) this.put(kind, prefab.instantiate());
    }
  }

  /** An icon at each point, the nearest to the end first. */
  private takeIcons(itemId: ItemId, points: readonly Point[], { point: end }: EndPoint): Icon[] {
    const icons: Icon[] = [];
    for (const point of points) {
      const node = this.take(FlyEffectKind.ITEM, point, ICONS[itemId]);
      if (!node) continue;
      const sprite = node.search(Sprite);
      if (sprite && !ICONS[itemId]) sprite.picture = RichText.pictureAt(getItemIconById(itemId)) ?? null;
      icons.push({ node, distance: Math.hypot(end.x - point.x, end.y - point.y) });
    }
    return icons.sort((a, b) => a.distance - b.distance);
  }

  /** The counter breathes from the first arrival to the last. */
  private arrive(node: Node, end: EndPoint, index: number, count: number) {
    this.put(FlyEffectKind.ITEM, node);
    if (index === 0) this.breathe(end.node);
    if (index < count - 1) return;
    stopTweens(end.node);
    end.node.scale = 1;
  }

  private takeLine(kind: FlyEffectKind, icon: string | null, text: string, uiPoint: Readonly<Point>) {
    const node = this.take(kind, this.root.toLocal(uiPoint), icon ?? undefined);
    if (!node) return undefined;
    this.lines.set(node, kind);
    setText(node, groupDigits(text));
    const sprite = node.search(Sprite);
    if (sprite) sprite.node.active = Boolean(icon);
    return node;
  }

  /** Takes an effect from the pool. Without a picture, it keeps the last one it showed. */
  private take(kind: FlyEffectKind, point: Readonly<Point>, picture?: string): Node | undefined {
    const node = this.pools.get(kind)?.take();
    if (!node) return undefined;
    this.root.add(node);
    node.position = point;
    node.opacity = 255;
    const sprite = node.search(Sprite);
    if (picture && sprite) {
      // Nothing takes off as what flew last.
      sprite.picture = null;
      Zorv.resourceManager.setSpriteFrameAsync(sprite, PICTURES + picture);
    }
    return node;
  }

  private put(kind: FlyEffectKind, node: Node) {
    const pool = this.pools.get(kind) ?? new NodePool(kind === FlyEffectKind.ITEM ? 40 : 20);
    this.pools.set(kind, pool);
    this.lines.delete(node);
    pool.put(node);
  }

  private fromWorld(point: Readonly<Point>): Point {
    return CameraController.toNode(point, this.root);
  }
}

player.showScore = (label, uiPoint, score, delay) =>
  EffectManager.getInstance().scoreFly(null, label, uiPoint, score, delay);

function setText(node: Node, text: string) {
  const label = node.search(Label);
  if (label) label.text = text;
}

function fadeIn(node: Node, seconds: number, delay = 0) {
  node.opacity = 0;
  tween(node).wait(delay).to(seconds, { opacity: 255 });
}
