/**
 * A min-heap of numbers. Which of several equal entries leaves first decides between equally good walking paths, so the
 * order of comparisons below is part of the contract. Memory is kept between uses.
 */
export class PriorityQueue {
  private items = new Int32Array(256);
  private priorities = new Float64Array(256);
  private count = 0;

  get size(): number {
    return this.count;
  }

  clear(): void {
    this.count = 0;
  }

  /** A new entry never rises above an equal one. */
  enqueue(item: number, priority: number): void {
    if (this.count === this.items.length) this.grow();
    const { items, priorities } = this;
    let at = this.count++;
    while (at > 0) {
      const parent = (at - 1) >> 1;
      if (priority >= priorities[parent]!) break;
      items[at] = items[parent]!;
      priorities[at] = priorities[parent]!;
      at = parent;
    }
    items[at] = item;
    priorities[at] = priority;
  }

  /** Removes the item of least priority; of two equal children the left one moves up. */
  dequeue(): number {
    if (this.count === 0) throw new Error('Queue is empty');
    const { items, priorities } = this;
    const first = items[0]!;
    const end = --this.count;
    const item = items[end]!;
    const priority = priorities[end]!;
    let at = 0;
    for (;;) {
      const left = 2 * at + 1;
      const right = left + 1;
      let next = at;
      let least = priority;
      if (left < end && priorities[left]! < least) {
        next = left;
        least = priorities[left]!;
      }
      if (right < end && priorities[right]! < least) next = right;
      if (next === at) break;
      items[at] = items[next]!;
      priorities[at] = priorities[next]!;
      at = next;
    }
    items[at] = item;
    priorities[at] = priority;
    return first;
  }

  private grow(): void {
    const { items, priorities } = this;
    this.items = new Int32Array(items.length * 2);
    this.items.set(items);
    this.priorities = new Float64Array(items.length * 2);
    this.priorities.set(priorities);
  }
}
