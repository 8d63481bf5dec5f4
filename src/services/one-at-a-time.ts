import { AwaitedAnswer } from './awaited-answer';

/**
 * The lock against double taps, for everything that pays: `const once = oneAtATime(); await once(() => request())`. What is
 * asked for while another request runs is dropped and gives undefined. Whatever the outcome, the next one may run. Rows that are
 * paid for one by one do not wait for each other: `once(() => request(row.id), row.id)`.
 */
export function oneAtATime() {
  const running = new Map<unknown, AwaitedAnswer>();
  return async <T>(work: () => Promise<T>, row?: unknown): Promise<T | undefined> => {
    const earlier = running.get(row);
    if (earlier) {
      earlier.tell();
      return undefined;
    }
    // The first row speaks for all.
    const answer: AwaitedAnswer = new AwaitedAnswer(() => running.values().next().value !== answer);
    running.set(row, answer);
    try {
      return await work();
    } finally {
      answer.end();
      running.delete(row);
    }
  };
}
