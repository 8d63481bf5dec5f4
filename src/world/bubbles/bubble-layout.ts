import type { Camera } from '@engine/camera';
import { canvas } from '@engine/canvas';
import { Component } from '@engine/component';
import { game } from '@engine/game';
import type { Node } from '@engine/node';
import { viewport } from '@engine/viewport';
import { BubbleType } from '@/framework/world/bubble-manager';
import { SpeechPaper } from './speech-paper';

/** A bubble's paper and the way it has gone to let others be seen. World units. */
interface Spot {
  readonly bubble: Node;
  readonly speech: SpeechPaper | undefined;
  /** Position given by its owner, at the tip. */
  homeX: number;
  homeY: number;
  /** Position given by this layout. */
  x: number;
  y: number;
  width: number;
  height: number;
  /** The way it is to go, and the part of it that it has gone. */
  aimX: number;
  aimY: number;
  goneX: number;
  goneY: number;
  isNew: boolean;
}

/** The boxes of bubbles are larger than their papers, for the fingers. */
const MARGIN = { width: 22, height: 36 };
/** Farther from its head nobody knows whose bubble it is. */
const FARTHEST = 50;
/** How often neighbours push each other until all have room. */
const ROUNDS = 6;
/** Part of the way that is gone in a second. */
const HASTE = 10;
/** The main screen has buttons down both sides. Pixels of the design, from the upper edge of the screen. */
const BUTTONS = { width: 150, height: 1140 };
/** Where speech looks for room: beside its speaker, then above the others. */
const SIDEWAYS = [0, -30, 30, -60, 60, -90, 90, -120, 120, -150, 150];
const UPWARDS = [0, 60];

/**
 * Lets the bubbles on its node make room for each other before each drawing: those of one table fan out, speech takes the room
 * that is left. Their owners place them as if each were alone.
 */
export class BubbleLayout extends Component {
  camera!: Camera;
  /** Dragging a bubble drags this map. */
  map!: Node;
  private readonly spots = new Map<Node, Spot>();
  private view = { left: 0, right: 0, buttons: 0, belowButtons: 0 };

  override onLoad() {
    this.node.touchParent = this.map;
  }

  /** Without a renderer, bubbles need no layout. */
  override onEnable() {
    if (canvas.renderer) game.on('beforedraw', this.arrange, this);
  }

  override onDisable() {
    game.off('beforedraw', this.arrange, this);
  }

  private arrange() {
    for (const bubble of this.spots.keys()) if (bubble.parent !== this.node) this.forget(bubble);
    const { children } = this.node;
    if (children.length === 0) return;
    this.lookThroughCamera();
    const shown = children.filter((bubble) => bubble.BubbleType && this.isInView(bubble)).map((it) => this.spotOf(it));
    const settled = shown.filter(({ speech }) => !speech);
    for (const spot of settled) {
      spot.aimX = isFixed(spot) ? 0 : within(FARTHEST, this.wayToFreeView(spot));
      spot.aimY = 0;
    }
    fanOut(settled);
    for (const spot of shown) {
      if (!spot.speech) continue;
      this.findRoom(spot, settled);
      settled.push(spot);
    }
    for (const spot of shown) approach(spot);
  }

  private forget(bubble: Node) {
    this.spots.delete(bubble);
    if (bubble.alive) bubble.opacity = 255;
  }

  private lookThroughCamera() {
    const { camera, view } = this;
    const pixel = (2 * camera.halfHeight) / viewport.height;
    const half = (viewport.width / 2) * pixel;
    const { x, y } = camera.node.toWorld();
    view.left = x - half;
    view.right = x + half;
    view.buttons = BUTTONS.width * pixel;
    view.belowButtons = y + camera.halfHeight - BUTTONS.height * pixel;
  }

  private isInView({ x }: Node): boolean {
    return x > this.view.left && x < this.view.right;
  }

  private spotOf(bubble: Node): Spot {
    const spot = this.spots.get(bubble) ?? newSpot(bubble);
    this.spots.set(bubble, spot);
    const { x, y } = bubble;
    if (x !== spot.x || y !== spot.y) {
      spot.homeX = x;
      spot.homeY = y;
    }
    const { width, height } = spot.speech?.size ?? bubble;
    spot.width = spot.speech ? width : width - MARGIN.width;
    spot.height = spot.speech ? height : height - MARGIN.height;
    return spot;
  }

  /** It keeps the room it has while that is free, and waits unseen while there is none. */
  private findRoom(spot: Spot, others: readonly Spot[]) {
    const isFree = () =>
      this.isWithinView(spot) && !others.some((other) => other.bubble.opacity > 0 && meet(spot, other));
    const place = (x: number, y: number) => {
      spot.aimX = x;
      spot.aimY = y;
      return isFree();
    };
    const reach = FARTHEST + spot.speech!.slack;
    const ways = SIDEWAYS.filter((x) => Math.abs(x) <= reach);
    const hasRoom = (!spot.isNew && isFree()) || UPWARDS.some((y) => ways.some((x) => place(x, y)));
    spot.bubble.opacity = hasRoom ? 255 : 0;
  }

  private isWithinView(spot: Spot): boolean {
    const { left, right } = this.freeView(spot);
    const { homeX, aimX, width } = spot;
    return homeX + aimX - width / 2 > left && homeX + aimX + width / 2 < right;
  }

  private wayToFreeView(spot: Spot): number {
    const { left, right } = this.freeView(spot);
    const { homeX, width } = spot;
    return Math.max(0, left + width / 2 - homeX) + Math.min(0, right - width / 2 - homeX);
  }

  /** Free area of the view: between the buttons, or below them. */
  private freeView({ homeY, aimY, height }: Spot) {
    const { left, right, buttons, belowButtons } = this.view;
    const inset = homeY + aimY + height > belowButtons ? buttons : 0;
    return { left: left + inset, right: right - inset };
  }
}

function newSpot(bubble: Node): Spot {
  const { x, y } = bubble;
  const still = { aimX: 0, aimY: 0, goneX: 0, goneY: 0 };
  return {
    bubble,
    speech: bubble.get(SpeechPaper),
    homeX: x,
    homeY: y,
    x,
    y,
    width: 0,
    height: 0,
    ...still,
    isNew: true,
  };
}

/** Treasure boxes stand on the ground, beside tables and chairs. */
const isFixed = ({ bubble }: Spot) => bubble.BubbleType === BubbleType.Box;

/** Neighbours push each other sideways, each as far as the other. */
function fanOut(spots: readonly Spot[]) {
  for (let round = 0; round < ROUNDS; round++) {
    let isCalm = true;
    for (let index = 0; index < spots.length; index++) {
      const one = spots[index]!;
      for (let next = index + 1; next < spots.length; next++) {
        const other = spots[next]!;
        if (!meet(one, other)) continue;
        isCalm = false;
        const distance = other.homeX + other.aimX - one.homeX - one.aimX;
        const push = ((one.width + other.width) / 2 - Math.abs(distance)) / 2 + 1;
        const side = (distance || other.homeX - one.homeX) < 0 ? -1 : 1;
        if (!isFixed(one)) one.aimX = within(FARTHEST, one.aimX - side * push);
        if (!isFixed(other)) other.aimX = within(FARTHEST, other.aimX + side * push);
      }
    }
    if (isCalm) return;
  }
}

function meet(one: Spot, other: Spot): boolean {
  const x = Math.abs(one.homeX + one.aimX - other.homeX - other.aimX);
  if (x >= (one.width + other.width) / 2) return false;
  const y = other.homeY + other.aimY - one.homeY - one.aimY;
  return y < one.height && -y < other.height;
}

/** What has just appeared is at its place at once. The tip of speech stays at the speaker's head while the paper reaches it. */
function approach(spot: Spot) {
  const { bubble, speech, homeX, homeY } = spot;
  const part = spot.isNew ? 1 : Math.min(1, game.frameTime * HASTE);
  spot.isNew = false;
  spot.goneX += (spot.aimX - spot.goneX) * part;
  spot.goneY += (spot.aimY - spot.goneY) * part;
  const lean = speech ? within(speech.slack, spot.goneX) : 0;
  if (speech) speech.lean = lean;
  bubble.position = { x: homeX + spot.goneX - lean, y: homeY + spot.goneY };
  spot.x = bubble.x;
  spot.y = bubble.y;
}

const within = (limit: number, value: number) => Math.max(-limit, Math.min(limit, value));
