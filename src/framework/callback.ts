/** What listens to events, replies and timers. Each event has arguments of its own, which only the listener names. */
// biome-ignore lint/suspicious/noExplicitAny: listeners declare the types of the arguments they know they get
export type Callback = (...args: any[]) => void;
