export type Counts = Record<string, number>;

/** Most names have one part, and they are looked up all the time. */
const keyOf = (name: (string | number)[]) => (name.length === 1 ? name[0]! : name.join(' '));

/** Named counts, kept as plain data. A name may have parts: ("video", 20). */
export class Tally {
  constructor(private readonly counts: Counts) {}

  of(...name: (string | number)[]): number {
    return this.counts[keyOf(name)] ?? 0;
  }

  set(count: number, ...name: (string | number)[]): void {
    this.counts[keyOf(name)] = count;
  }

  /** Adds to a count and answers the new one. */
  add(count: number, ...name: (string | number)[]): number {
    this.set(this.of(...name) + count, ...name);
    return this.of(...name);
  }
}
