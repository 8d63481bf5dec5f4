import type { Point } from '@engine/geometry';
import { host } from '@engine/host';

interface Speaker {
  readonly node: { toWorld(): Point };
}

/** World units within which people let each other finish. */
const EARSHOT = 600;
/** Milliseconds of quiet between two remarks, wherever they are made. */
const QUIET = 3000;

/** Who is saying what. Small talk waits for its turn and repeats nothing that is in the air; what has to be said is said. */
export class Conversation {
  private readonly lines = new Map<Speaker, string>();
  private quietUntil = 0;

  begin(speaker: Speaker, textKey: string) {
    this.lines.set(speaker, textKey);
  }

  end(speaker: Speaker) {
    this.lines.delete(speaker);
  }

  /** One of the remarks, all equally likely; undefined while the speaker had better listen. */
  chooseRemark(speaker: Speaker, textKeys: readonly string[]): string | undefined {
    const now = host.clock.now();
    if (now < this.quietUntil || this.hearsSomebody(speaker)) return undefined;
    const spoken = new Set(this.lines.values());
    const fresh = textKeys.filter((textKey) => !spoken.has(textKey));
    const remark = fresh[Zorv.Utility.getRandomInt(0, fresh.length - 1)];
    if (remark) this.quietUntil = now + QUIET;
    return remark;
  }

  private hearsSomebody(speaker: Speaker): boolean {
    if (this.lines.size === 0) return false;
    const { x, y } = speaker.node.toWorld();
    for (const other of this.lines.keys()) {
      if (other === speaker) continue;
      const there = other.node.toWorld();
      if (Math.hypot(there.x - x, there.y - y) < EARSHOT) return true;
    }
    return false;
  }
}
