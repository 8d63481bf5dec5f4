import type { Node } from '@engine/node';

/** Makes the bubbles that entities and actors show above themselves. A bubble may take a moment to arrive. */
export interface BubbleSource {
  /** `onDone` is called when the text has been read; not if the bubble was removed before. */
  createText(textKey: string, onDone: () => void, seconds?: number): Promise<Node | null>;
  createIcon(icon: string, action?: number, finished?: boolean): Promise<Node | null>;
  createIconRotation(icon: string, action?: number): Promise<Node | null>;
  createProgress(icon: string, seconds: number, reverse?: boolean, warn?: boolean): Promise<Node | null>;
  createProgressClick(): Promise<Node | null>;
  createWait(seconds: number, reverse?: boolean): Promise<Node | null>;
  createCooldown(seconds: number, action?: number): Promise<Node | null>;
  /** Takes a bubble back. */
  remove(bubble: Node): void;
}

/** The one bubble somebody shows. Of several wishes the last one counts, whichever bubble arrives first. */
export class BubbleHolder {
  private shown: Node | null = null;
  private version = 0;

  constructor(private readonly source: () => BubbleSource | null) {}

  get bubble(): Node | null {
    return this.shown;
  }

  async show(create: (source: BubbleSource) => Promise<Node | null>, onArrived: (bubble: Node) => void): Promise<void> {
    this.remove();
    const source = this.source();
    if (!source) return;
    const version = this.version;
    const bubble = await create(source);
    if (!bubble) return;
    if (version !== this.version) {
      source.remove(bubble);
      return;
    }
    this.shown = bubble;
    onArrived(bubble);
  }

  /** Takes the bubble off; one that is still on its way goes straight back. */
  remove(): void {
    this.version++;
    const bubble = this.shown;
    if (!bubble) return;
    this.shown = null;
    this.source()?.remove(bubble);
  }
}
