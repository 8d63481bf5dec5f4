export enum StatModType {
  /** Added to the base. */
  Flat = 0,
  Percent = 1,
  TenThousandth = 2,
}

/** A change of a stat. A reduction is a negative value. */
export class StatModifier {
  constructor(
    readonly value: number,
    readonly type: StatModType,
    /** The object that added the modifier; only that object can remove it. */
    readonly source: object,
  ) {}
}

/** A base value with modifiers, never below 0. */
export class Stat {
  /** Counts the changes of all stats: until it grows, nobody who has reckoned with stats need do so again. */
  static changes = 0;

  private modifiers: StatModifier[] = [];
  private cached = 0;
  private dirty = true;

  constructor(private base: number) {
    Stat.changes++;
  }

  get value(): number {
    if (this.dirty) {
      this.cached = this.valueFor(this.base);
      this.dirty = false;
    }
    return this.cached;
  }

  /** What the value would be with that base. */
  valueFor(base: number): number {
    let flat = base;
    let factor = 0;
    for (const { type, value } of this.modifiers) {
      if (type === StatModType.Flat) flat += value;
      else factor += type === StatModType.Percent ? value / 100 : value / 10000;
    }
    // Thousandths keep sums such as 1.1 exact.
    return Math.max(0, (flat * (1000 * (1 + factor))) / 1000);
  }

  addModifier(modifier: StatModifier) {
    this.modifiers.push(modifier);
    this.change();
  }

  /** Whether there was one. */
  removeModifiersFromSource(source: object): boolean {
    const others = this.modifiers.filter((modifier) => modifier.source !== source);
    if (others.length === this.modifiers.length) return false;
    this.modifiers = others;
    this.change();
    return true;
  }

  setBaseValue(base: number) {
    if (base === this.base) return;
    this.base = base;
    this.change();
  }

  clear() {
    this.modifiers = [];
    this.change();
  }

  private change() {
    this.dirty = true;
    Stat.changes++;
  }
}
