const arriving = new Set<Promise<unknown>>();

/** Marks a pending request, be it an asset or an answer from outside, so that `game.run` waits for it. */
export function underWay<T>(promise: Promise<T>): Promise<T> {
  const done = () => void arriving.delete(promise);
  arriving.add(promise);
  promise.then(done, done);
  return promise;
}

/** Whether something is still under way. */
export const isWaiting = (): boolean => arriving.size > 0;

/** Fulfilled once everything now under way has come or failed. */
export const arrived = (): Promise<unknown> => Promise.allSettled(arriving);
