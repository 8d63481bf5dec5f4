/** What a lower layer asks and a higher one answers: the latter assigns its own function to the member. */
export interface Hooks {
  [name: string]: Hooks | ((...args: never[]) => unknown);
}

const all: [hooks: Hooks, defaults: Hooks][] = [];

/** Lets tests and the start of the game see which of them nobody has answered. */
export function declareHooks(hooks: Hooks) {
  all.push([hooks, copyOf(hooks)]);
}

/** Names of those that still give their default. Once the game has begun there is none, unless a file is missing. */
export const openHooks = () => all.flatMap(([hooks, defaults]) => unanswered(hooks, defaults));

function unanswered(hooks: Hooks, defaults: Hooks): string[] {
  return Object.entries(defaults).flatMap(([name, first]) => {
    const now = hooks[name]!;
    if (typeof first === 'function') return now === first ? [name] : [];
    return unanswered(now as Hooks, first).map((member) => `${name}.${member}`);
  });
}

function copyOf(hooks: Hooks): Hooks {
  const members = Object.entries(hooks);
  return Object.fromEntries(members.map(([name, hook]) => [name, typeof hook === 'function' ? hook : copyOf(hook)]));
}
