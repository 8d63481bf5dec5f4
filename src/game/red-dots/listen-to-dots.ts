import { RedDotManager } from './red-dot-manager';

/** The listener hears of each dot at once, too. */
export function listenToDots(names: readonly string[], listener: (isOn: boolean, name: string, type: number) => void) {
  for (const name of names) RedDotManager.getInstance().addListener(name, listener);
}

export function forgetDots(names: readonly string[]) {
  for (const name of names) RedDotManager.getInstance().removeListener(name);
}
