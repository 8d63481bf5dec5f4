import type { Point } from '@engine/geometry';
import { host } from '@engine/host';
import { type RoomType, UIName } from '@/game/common/vocabulary';

interface Speaker {
  readonly node: { toWorld(): Point };
  /** Ends what is being said. */
  removeBubble(): void;
}

interface Chatterer extends Speaker {
  readonly gameMapType: RoomType;
}

/** World units within which people let each other finish. */
const EARSHOT = 600;
/** Milliseconds of quiet between two remarks in a room. */
const QUIET = 3000;
/** Milliseconds until a line may be heard again. */
const MEMORY = 300_000;

const STORIES: readonly string[] = [UIName.DIALOG, UIName.STORY];

export const isStory = (windowName: string) => STORIES.includes(windowName);

/** Whether somebody tells the player something, who has no eyes for the yard then. */
export const isPlayerListening = () => STORIES.some((name) => Zorv.uiManager.isOpen(name));

/**
 * Decides who speaks. Small talk waits for its turn; farewells wait only for other farewells, because their speakers
 * leave soon, and exclamations for nobody. None of them repeats a line for some minutes, or disturbs a story. What a guest orders is
 * always heard.
 */
export class Conversation {
  private readonly speakers = new Set<Speaker>();
  /** When the last remark, and the last parting word among them, was made in a room. */
  private readonly remarks = new Map<RoomType, number>();
  private readonly farewells = new Map<RoomType, number>();
  /** When each line was said last. */
  private readonly said = new Map<string, number>();

  begin(speaker: Speaker) {
    this.speakers.add(speaker);
  }

  end(speaker: Speaker) {
    this.speakers.delete(speaker);
  }

  /** Ends all that is being said. */
  hush() {
    for (const speaker of this.speakers) speaker.removeBubble();
  }

  /** One of the lines that nobody has said lately, which counts as said from now on; none during a story. */
  chooseLine(textKeys: readonly string[]): string | undefined {
    if (isPlayerListening()) return undefined;
    const isFresh = (key: string) => !Zorv.Utility.isRecent(this.said.get(key) ?? Number.NEGATIVE_INFINITY, MEMORY);
    const choice = textKeys.filter(isFresh);
    const line = Zorv.Utility.oneOf(choice);
    if (line) this.said.set(line, host.clock.now());
    return line;
  }

  /** One of the remarks; undefined while the speaker had better listen. */
  chooseRemark(speaker: Chatterer, textKeys: readonly string[], isFarewell = false): string | undefined {
    const room = speaker.gameMapType;
    const now = host.clock.now();
    const last = (isFarewell ? this.farewells : this.remarks).get(room) ?? Number.NEGATIVE_INFINITY;
    if (Zorv.Utility.isRecent(last, QUIET) || (!isFarewell && this.hearsSomebody(speaker))) return undefined;
    const remark = this.chooseLine(textKeys);
    if (!remark) return undefined;
    this.remarks.set(room, now);
    if (isFarewell) this.farewells.set(room, now);
    return remark;
  }

  private hearsSomebody(speaker: Speaker): boolean {
    if (this.speakers.size === 0) return false;
    const { x, y } = speaker.node.toWorld();
    for (const other of this.speakers) {
      if (other === speaker) continue;
      const there = other.node.toWorld();
      if (Math.hypot(there.x - x, there.y - y) < EARSHOT) return true;
    }
    return false;
  }
}
