import type { NetHttpApi } from '@/game/common/vocabulary';
import type { Api } from '@/game/net/api';
import { fields, type Shape, type Values } from './shapes';
import type { Turn } from './turn';

/** What answers one path. `reports`: the reply says what changed in the player. */
export type Route<Reply extends object = object, Member = unknown> = {
  reports: boolean;
  answer: (turn: Turn, body: unknown) => Reply;
  /** Only for the compiler: the members of the request that the rule reads. */
  reads?: Member;
};

/** Rules by path. Each reads what `Api` says the game sends there, and answers what the game expects. */
export type Routes = { [Path in NetHttpApi as `${Path}`]?: Route<Api[Path]['reply'], keyof Api[Path]['request']> };

type Fields = Record<string, Shape<unknown>>;
type Answer<F extends Fields, Reply> = (turn: Turn, body: Values<F>) => Reply;

/** A request that does something: its reply carries everything that changed. */
export function act<const F extends Fields, Reply extends object>(
  shapes: F,
  answer: Answer<F, Reply>,
): Route<Reply, keyof F> {
  return route(true, shapes, answer);
}

/** A request that only asks. */
export function ask<const F extends Fields, Reply extends object>(
  shapes: F,
  answer: Answer<F, Reply>,
): Route<Reply, keyof F> {
  return route(false, shapes, answer);
}

/** A path that exists but that nothing sends: it answers and changes nothing. */
export const unused: Route<never, never> = { reports: false, answer: () => ({}) as never };

function route<const F extends Fields, Reply extends object>(
  reports: boolean,
  shapes: F,
  answer: Answer<F, Reply>,
): Route<Reply, keyof F> {
  const read = fields(shapes);
  return { reports, answer: (turn, body) => answer(turn, read(body)) };
}
