// Runs inside the running game: opens its windows by name, for `npm run play` and `npm run look`.
import { game } from '@engine';
import type { ArgumentsOf } from '@/framework/ui/ui-manager';
import { UIName } from '@/game/common/vocabulary';
import { didYouMean } from './nearest.js';

/** What windows are opened with when nobody says: something of what the player has. One file a feature, in `openings`. */
export type Openings = { readonly [Name in UIName]?: () => ArgumentsOf<Name> | Promise<ArgumentsOf<Name>> };

export const openings: Partial<Record<string, () => unknown[] | Promise<unknown[]>>> = Object.assign(
  {},
  ...Object.values(import.meta.glob('./openings/*.ts', { import: 'default', eager: true })),
);

const manager = () => Zorv.uiManager;

/** Opens the window, alone if wanted, with these arguments. Returns what stands in the way, if anything does. */
export async function openWindow(word: string, args: readonly unknown[], alone = false): Promise<string | null> {
  const name = UIName[word as keyof typeof UIName];
  if (!name) return `There is no window "${word}". ${didYouMean(word, Object.keys(UIName))}`;
  if (!manager().has(name)) {
    const ready = Object.keys(UIName).filter((key) => manager().has(UIName[key as keyof typeof UIName]));
    return `No windows.ts registers ${word} yet. There are ${ready.join(', ')}`;
  }
  if (alone) {
    manager().clearWaiting();
    manager().closeAll();
    // The window that waits for a sleeping player has stopped it.
    game.resume();
  }
  await manager().show(name, ...(args.length ? args : ((await openings[name]?.()) ?? [])));
  return isOpen(word) ? null : `${word} did not open`;
}

export function closeWindow(word: string): Promise<void> {
  return manager().close(UIName[word as keyof typeof UIName]);
}

export const isOpen = (word: string): boolean =>
  !!manager().get(UIName[word as keyof typeof UIName])?.view?.node.running;
