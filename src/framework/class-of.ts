/** A class whose instances are of this type, abstract ones included. */
// biome-ignore lint/suspicious/noExplicitAny: only what the class makes matters, not what its constructor takes
export type ClassOf<T> = abstract new (...args: any[]) => T;
