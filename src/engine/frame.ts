/** Work that parts of the engine do in a phase of every frame. A part that was never loaded has none. */
export const frame = {
  /** Moves every skeleton on. */
  skeletons: (_seconds: number): void => {},
};
