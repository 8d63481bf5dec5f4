import { Component } from '@engine/component';
import { game } from '@engine/game';
import type { Node } from '@engine/node';
import type { Label } from '@engine/text';
import { stopTweens, tween } from '@engine/tween';

/** Of a button that has been tapped. */
const FAINT = 128;

/** A box with one button, or two for a question. It takes every touch that would reach what lies behind it. */
export class MessageBox extends Component {
  panel!: Node;
  title!: Label;
  content!: Label;
  confirmTitle!: Label;
  confirmButton!: Node;
  cancelTitle!: Label;
  cancelButton!: Node;
  bell!: Node;
  plug!: Node;

  private onConfirm: (() => void) | undefined;
  private isPause = false;
  private isLast = false;

  /** `isPause`: everything behind the box stands still once it has opened. */
  show(title: string, content: string, confirmTitle: string, onConfirm?: () => void, isPause = false) {
    this.title.text = title;
    this.content.text = content;
    this.confirmTitle.text = confirmTitle;
    this.onConfirm = onConfirm;
    this.isPause = isPause;
  }

  /** Lets the player say no, which only closes the box. */
  offerToCancel(title: string) {
    this.cancelTitle.text = title;
    this.cancelButton.active = true;
    this.confirmButton.x = -this.cancelButton.x;
  }

  /** For news: nothing is out of order, and no plug has been pulled. */
  ring() {
    this.plug.active = false;
    this.bell.active = true;
  }

  /** What its button does starts the game again: the box stays until then. */
  endWithGame() {
    this.isLast = true;
  }

  override onLoad() {
    this.panel.opacity = 0;
    this.panel.scale = 0;
    this.confirmButton.on('tap', this.onBtnConfirmClicked, this);
    this.cancelButton.on('tap', () => this.node.destroy());
    game.on('beforedraw', this.openWhilePaused, this);
  }

  override start() {
    tween(this.panel).to(0.2, { opacity: 255 });
    tween(this.panel)
      .to(0.2, { scale: 1.2 })
      .to(0.1, { scale: 1 })
      .wait(0.1)
      .call(() => this.isPause && game.pause());
  }

  override onDestroy() {
    game.offAll(this);
  }

  /** The box is gone before the callback runs, which may open the next one. */
  onBtnConfirmClicked() {
    if (!this.confirmButton.touchable) return;
    if (this.isLast) this.rest();
    else this.node.destroy();
    this.onConfirm?.();
  }

  private rest() {
    for (const button of [this.confirmButton, this.cancelButton]) {
      button.touchable = false;
      button.opacity = FAINT;
    }
  }

  /** A game that is paused already moves nothing, but the player must see the box. */
  private openWhilePaused() {
    if (!game.paused || this.panel.scale === 1) return;
    stopTweens(this.panel);
    this.panel.opacity = 255;
    this.panel.scale = 1;
  }
}
