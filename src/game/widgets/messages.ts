/**
 * How code that draws nothing tells the player something. The widgets put themselves in here when they are loaded; without them
 * nothing is shown.
 */
export const messages = {
  /** `isLasting`: until `endToast`. Meanwhile others take its place for a moment. */
  toast: (_text: string, _isLasting?: boolean) => {},
  /** What that toast says is no longer true; without a text, whichever there is makes room. */
  endToast: (_text?: string) => {},
  /** Stays until it is read. */
  notice: (_text: string) => {},
  box: (_title: string, _message: string) => {},
  /** What the player waits for, perhaps for long: the open box says it, or else a toast. */
  wait: (_text: string) => {},
  /** Its button starts the game again. */
  networkError: (_title: string, _message: string) => {},
};
