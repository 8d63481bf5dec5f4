import { type Redrawable, redrawLater } from './redraw';

/** Marks a member that shows: `@drawn color = '#ffffff'`. A new value asks for a new drawing. */
export function drawn(prototype: Redrawable, member: string): void {
  const value = Symbol(member);
  type Holder = Redrawable & { [value]?: unknown };
  Object.defineProperty(prototype, member, {
    get(this: Holder) {
      return this[value];
    },
    set(this: Holder, next: unknown) {
      const isDefault = !(value in this);
      if (next === this[value]) return;
      this[value] = next;
      if (!isDefault) redrawLater(this);
    },
  });
}
