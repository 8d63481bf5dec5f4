/** Lengths of rows that lie one after another; finding a place takes few steps however many there are. */
export class RowLengths {
  private readonly lengths: Float64Array;
  /** Each entry holds the sum of as many rows before it as its lowest set bit says. */
  private readonly sums: Float64Array;
  private readonly highestBit: number;

  constructor(lengths: readonly number[]) {
    const { length } = lengths;
    this.lengths = Float64Array.from(lengths);
    this.sums = new Float64Array(length + 1);
    for (let i = 1; i <= length; i++) {
      this.sums[i]! += lengths[i - 1]!;
      const next = i + (i & -i);
      if (next <= length) this.sums[next]! += this.sums[i]!;
    }
    this.highestBit = length ? 2 ** Math.floor(Math.log2(length)) : 0;
  }

  get count(): number {
    return this.lengths.length;
  }

  of(row: number): number {
    return this.lengths[row] ?? 0;
  }

  set(row: number, length: number): void {
    const change = length - this.lengths[row]!;
    this.lengths[row] = length;
    for (let i = row + 1; i <= this.count; i += i & -i) this.sums[i]! += change;
  }

  /** Total length of all rows before this one. */
  before(row: number): number {
    let sum = 0;
    for (let i = row; i > 0; i -= i & -i) sum += this.sums[i]!;
    return sum;
  }

  /** The row that covers the place; the first or last beyond the ends. */
  at(place: number): number {
    let row = 0;
    let left = place;
    for (let bit = this.highestBit; bit; bit >>= 1) {
      if (row + bit > this.count || this.sums[row + bit]! > left) continue;
      row += bit;
      left -= this.sums[row]!;
    }
    return Math.max(0, Math.min(row, this.count - 1));
  }
}
