/** Milliseconds by which the clocks of game server and page go ahead, to see another day: `DAYS_AHEAD=14 npm run look …`. */
export const timeAhead = Number(process.env.DAYS_AHEAD ?? 0) * 24 * 3600 * 1000;
