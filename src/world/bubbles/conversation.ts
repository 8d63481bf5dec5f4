import type { Point } from '@engine/geometry';
import { host } from '@engine/host';
import type { RoomType } from '@/game/common/vocabulary';

interface Speaker {
  readonly node: { toWorld(): Point };
  readonly gameMapType: RoomType;
}

/** World units within which people let each other finish. */
const EARSHOT = 600;
/** Milliseconds of quiet between two remarks in a room. */
const QUIET = 3000;
/** Remarks after which one may be made again. */
const MEMORY = 10;

/**
 * Decides who speaks. Small talk waits for its turn; farewells wait only for other farewells, because their speakers
 * leave soon. Neither repeats a line that is on the screen, or a recent one while others are left. Important lines are
 * never held back.
 */
export class Conversation {
  private readonly lines = new Map<Speaker, string>();
  /** When the last remark, and the last parting word among them, was made in a room. */
  private readonly remarks = new Map<RoomType, number>();
  private readonly farewells = new Map<RoomType, number>();
  /** The latest remark comes last. */
  private readonly recent: string[] = [];

  begin(speaker: Speaker, textKey: string) {
    this.lines.set(speaker, textKey);
  }

  end(speaker: Speaker) {
    this.lines.delete(speaker);
  }

  /** One of the remarks; undefined while the speaker had better listen. */
  chooseRemark(speaker: Speaker, textKeys: readonly string[], isFarewell = false): string | undefined {
    const room = speaker.gameMapType;
    const now = host.clock.now();
    const last = (isFarewell ? this.farewells : this.remarks).get(room) ?? Number.NEGATIVE_INFINITY;
    if (Zorv.Utility.isRecent(last, QUIET) || (!isFarewell && this.hearsSomebody(speaker))) return undefined;
    const spoken = new Set(this.lines.values());
    const fresh = textKeys.filter((textKey) => !spoken.has(textKey));
    const unheard = fresh.filter((textKey) => !this.recent.includes(textKey));
    const choice = unheard.length ? unheard : fresh;
    const remark = choice[Zorv.Utility.getRandomInt(0, choice.length - 1)];
    if (!remark) return undefined;
    this.recent.push(remark);
    if (this.recent.length > MEMORY) this.recent.shift();
    this.remarks.set(room, now);
    if (isFarewell) this.farewells.set(room, now);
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
