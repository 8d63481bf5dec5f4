import { Component } from '@engine/component';
import type { Node } from '@engine/node';
import type { Label } from '@engine/text';

/** Shows what somebody says on the smallest of its papers that holds the text. */
export class SpeechPaper extends Component {
  label!: Label;
  /** The smallest first. Each is as large as the text it holds, and stands where that text stands. */
  papers: readonly Node[] = [];
  private text: string | undefined;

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
  }

  private holds({ width, height }: Node) {
    this.label.node.width = width;
    return this.label.node.height <= height;
  }
}
