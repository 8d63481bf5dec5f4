import { fields, type Shape, type Values } from './shapes';
import type { Turn } from './turn';

/** What answers one path. `reports`: the reply says what changed in the player. */
export type Route = { reports: boolean; answer: (turn: Turn, body: unknown) => object };
export type Routes = Record<string, Route>;

type Fields = Record<string, Shape<unknown>>;
type Answer<F extends Fields> = (turn: Turn, body: Values<F>) => object | undefined;

/** A request that does something: its reply carries everything that changed. */
export function act<const F extends Fields>(shapes: F, answer: Answer<F>): Route {
  return route(true, shapes, answer);
}

/** A request that only asks. */
export function ask<const F extends Fields>(shapes: F, answer: Answer<F>): Route {
  return route(false, shapes, answer);
}

/** A path that exists but that nothing sends: it answers and changes nothing. */
export const unused: Route = { reports: false, answer: () => ({}) };

function route<const F extends Fields>(reports: boolean, shapes: F, answer: Answer<F>): Route {
  const read = fields(shapes);
  return { reports, answer: (turn, body) => answer(turn, read(body)) ?? {} };
}
