import type { Deed } from './deeds';

/** What the tasks of the day, the achievements and the event tasks count, by the key of their name. */
const COUNTED: Record<string, Deed> = {};

export function deedOf({ Name }: { Name: string }): Deed {
  return COUNTED[Name] ?? 'served';
}
