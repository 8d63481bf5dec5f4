export type Counts = Record<string, number>;

/** Named counts, kept as plain data. A name may have parts: ("video", 20). */
export class Tally {
  constructor(private readonly counts: Counts) {}

  of(...name: (string | number)[]): number {
    return this.counts[name.join(' ')] ?? 0;
  }

  set(count: number, ...name: (string | number)[]): void {
    this.counts[name.join(' ')] = count;
  }

  /** Adds to a count and answers the new one. */
  add(count: number, ...name: (string | number)[]): number {
    this.set(this.of(...name) + count, ...name);
    return this.of(...name);
  }
}
