/** What listens to windows, models, replies and timers. Each of them gives arguments that only the listener names. */
// biome-ignore lint/suspicious/noExplicitAny: listeners declare the types of the arguments they know they get
export type Callback = (...args: any[]) => void;
