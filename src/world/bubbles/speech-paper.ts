import { Component } from '@engine/component';
import type { Size } from '@engine/geometry';
import type { Node } from '@engine/node';
import type { Label } from '@engine/text';

/** What a paper has around its text. */
const RIM = { width: 40, height: 24 };
/** The tip needs this much of the paper's lower edge, on either side. */
const TIP_SPACE = 56;

/** Shows what somebody says on the smallest of its papers that holds the text. */
export class SpeechPaper extends Component {
  label!: Label;
  /** The smallest first. Each is as large as the text it holds, and stands where that text stands. */
  papers: readonly Node[] = [];
  private text: string | undefined;
  private chosen: Node | undefined;

  /** Size of the paper, including its rim. */
  get size(): Size {
    const { width = 0, height = 0 } = this.chosen ?? {};
    return { width: width + RIM.width, height: height + RIM.height };
  }

  /** How far the paper can lean to either side and still be above its tip. */
  get slack(): number {
    return Math.max(0, this.size.width / 2 - TIP_SPACE);
  }

  /** Moves the paper sideways; its tip stays. */
  set lean(x: number) {
    if (this.chosen) this.chosen.x = x;
    this.label.node.x = x;
  }

  override update() {
    if (this.label.text === this.text) return;
    this.text = this.label.text;
    this.choose();
  }

  private choose() {
    const { label, papers } = this;
    label.grow = 'height';
    const chosen = papers.find((paper) => this.holds(paper)) ?? papers.at(-1);
    for (const paper of papers) paper.active = paper === chosen;
    label.grow = 'none';
    const { width = 0, height = 0, y = 0 } = chosen ?? {};
    Object.assign(label.node, { width, height, y });
    this.chosen = chosen;
  }

  private holds({ width, height }: Node) {
    this.label.node.width = width;
    return this.label.node.height <= height;
  }
}
