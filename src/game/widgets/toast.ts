import { Component } from '@engine/component';
import { game } from '@engine/game';
import type { Node } from '@engine/node';
import { Picture } from '@engine/picture';
import { Sprite } from '@engine/sprite';
import type { Label } from '@engine/text';
import { viewport } from '@engine/viewport';

/** Seconds. */
const GROW = 0.1;
const STAY = 1.1;
const LEAVE = 0.5;
/** To read as much text as the letters are high; an ideograph is as wide as that. */
const READ = 0.1;

const PADDING = { x: 56, y: 26 };

/** A text that appears, stays a moment, or until it can have been read, rises and fades; also while the game is paused. */
export class Toast extends Component {
  label!: Label;
  ground!: Node;

  private age = 0;
  private leavesAt = STAY;
  private onLeave: (() => void) | null = null;

  /** `onLeave`: called once, as soon as it makes room. */
  show(text: string, isLasting: boolean, onLeave: () => void) {
    this.onLeave = onLeave;
    this.label.text = text;
    const { node, size } = this.label;
    this.leavesAt = isLasting ? Number.POSITIVE_INFINITY : Math.max(STAY, (node.width / size) * READ);
    const longest = viewport.width - PADDING.x * 4;
    if (node.width > longest) {
      this.label.grow = 'height';
      node.width = longest;
    }
    this.drawGround(node.width + PADDING.x * 2, node.height + PADDING.y * 2);
  }

  /** Whether it still stays where it was shown. */
  get isCurrent() {
    return this.alive && this.age < this.leavesAt;
  }

  leave() {
    this.leavesAt = this.age;
  }

  override onLoad() {
    this.place();
    game.on('beforedraw', this.move, this);
  }

  override onDestroy() {
    game.offAll(this);
  }

  private move() {
    this.age += game.frameTime;
    if (!this.isCurrent) this.makeRoom();
    if (this.age < this.leavesAt + LEAVE) this.place();
    else this.node.destroy();
  }

  private makeRoom() {
    const { onLeave } = this;
    this.onLeave = null;
    onLeave?.();
  }

  private place() {
    const { height } = viewport;
    const left = Math.max(0, this.age - this.leavesAt) / LEAVE;
    this.node.y = height / 6 + (height / 2.5 - height / 6) * left;
    this.node.opacity = 255 * (1 - left);
    this.node.scale = scaleAt(this.age / GROW);
  }

  private drawGround(width: number, height: number) {
    const radius = Math.min(height / 2, 48);
    const box = `x="3" y="3" width="${width - 6}" height="${height - 6}" rx="${radius - 3}"`;
    const picture = new Picture(
      `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}"><rect ${box} fill="#4a2710" fill-opacity=".92" stroke="#efbd82" stroke-width="5"/></svg>`,
      width,
      height,
    );
    this.ground.width = width;
    this.ground.height = height;
    this.ground.attach(Sprite, { picture });
  }
}

/** Grows from 0 to a little more than full size, then back to it. */
function scaleAt(progress: number) {
  if (progress >= 1) return 1;
  return progress < 0.5 ? progress * 2.2 : 1.2 - progress * 0.2;
}
