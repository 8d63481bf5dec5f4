/** Ranks below the scene's "Canvas" node and, for the last three, below `game.stage`. */
export const Rank = {
  world: 0,
  windows: 1,
  effects: 2,
  drag: 3,
  lock: 4,
  waiting: 5,
  toast: 6,
  dialog: 7,
  consent: 8,
} as const;
