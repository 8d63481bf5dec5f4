/** A part of the area that belongs to one thing. */
export interface Spot {
  readonly x: number;
  readonly y: number;
  readonly width: number;
}

interface Shelf {
  readonly y: number;
  readonly height: number;
  /** Free stretches, from left to right, never next to each other. */
  gaps: { x: number; width: number }[];
}

/** Heights are rounded up to this, so that what comes later fits where something has left. */
const step = 16;
/** A thing takes a shelf that is at most this much higher, unless no other is left. */
const spareHeight = 1.3;

/** Finds place for rectangles in a square area, side by side on shelves. */
export class Shelves {
  private readonly shelves: Shelf[] = [];

  constructor(private readonly side: number) {}

  get isEmpty(): boolean {
    return this.shelves.length === 0;
  }

  /** Undefined when there is no room left. */
  take(width: number, height: number): Spot | undefined {
    const shelf =
      this.find(width, height, height * spareHeight + step) ?? this.build(width, height) ?? this.find(width, height);
    const gap = shelf?.gaps.find((free) => free.width >= width);
    if (!shelf || !gap) return undefined;
    const spot = { x: gap.x, y: shelf.y, width };
    gap.x += width;
    gap.width -= width;
    if (!gap.width) shelf.gaps.splice(shelf.gaps.indexOf(gap), 1);
    return spot;
  }

  /** The place is free again. */
  leave({ x, y, width }: Spot): void {
    const shelf = this.shelves.find((one) => one.y === y)!;
    const next = shelf.gaps.findIndex((gap) => gap.x > x);
    shelf.gaps.splice(next < 0 ? shelf.gaps.length : next, 0, { x, width });
    shelf.gaps = shelf.gaps.reduce<Shelf['gaps']>((joined, gap) => {
      const last = joined.at(-1);
      if (last && last.x + last.width === gap.x) last.width += gap.width;
      else joined.push(gap);
      return joined;
    }, []);
    while (this.shelves.at(-1)?.gaps[0]?.width === this.side) this.shelves.pop();
  }

  private find(width: number, height: number, highest = this.side): Shelf | undefined {
    return this.shelves.find(
      (shelf) => shelf.height >= height && shelf.height <= highest && shelf.gaps.some((gap) => gap.width >= width),
    );
  }

  private build(width: number, height: number): Shelf | undefined {
    const last = this.shelves.at(-1);
    const y = last ? last.y + last.height : 0;
    const left = this.side - y;
    if (width > this.side || height > left) return undefined;
    const shelf = { y, height: Math.min(left, Math.ceil(height / step) * step), gaps: [{ x: 0, width: this.side }] };
    this.shelves.push(shelf);
    return shelf;
  }
}
