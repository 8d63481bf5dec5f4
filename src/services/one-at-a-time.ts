/**
 * The lock against double taps, for everything that pays: `const once = oneAtATime(); await once(() => request())`. What is
 * asked for while another request runs is dropped and gives undefined. Whatever the outcome, the next one may run.
 */
export function oneAtATime() {
  let isRunning = false;
  return async <T>(work: () => Promise<T>): Promise<T | undefined> => {
    if (isRunning) return undefined;
    isRunning = true;
    try {
      return await work();
    } finally {
      isRunning = false;
    }
  };
}
