import { singleton } from '@/framework/singleton';

interface EntityTalks {
  /** Talk type → its lines. */
  lines: Map<number, readonly string[]>;
  /** Talk type → the line that is next. */
  next: Map<number, number>;
}

/** Lines that entities say, one after another. */
export class TalkPools {
  static getInstance(): TalkPools {
    return singleton(TalkPools);
  }

  private readonly talks = new Map<number, EntityTalks>();

  /** Replaces earlier lines of that type; an empty list changes nothing. */
  addTalk(objectId: number, talkType: number, lines: readonly string[]): void {
    if (lines.length === 0) return;
    const talks = this.talks.get(objectId) ?? { lines: new Map(), next: new Map() };
    this.talks.set(objectId, talks);
    talks.lines.set(talkType, lines);
    talks.next.delete(talkType);
  }

  clearTalks(objectId: number): void {
    this.talks.delete(objectId);
  }

  getTalkByType(objectId: number, talkType: number): string | null {
    const talks = this.talks.get(objectId);
    const lines = talks?.lines.get(talkType);
    if (!talks || !lines) return null;
    const index = talks.next.get(talkType) ?? 0;
    talks.next.set(talkType, (index + 1) % lines.length);
    return lines[index]!;
  }
}
