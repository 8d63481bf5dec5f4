const HOUR = 3600;
export const DAY = 24 * HOUR;

/** The hour of local time at which the game's day begins; things that count down to midnight use 0. */
export const DAY_START = 3;

/** A number that grows by one at `hour` o'clock local time. Times are whole seconds since 1970. */
export function dayNumber(time: number, hour = DAY_START): number {
  const shifted = new Date((time - hour * HOUR) * 1000);
  return Math.floor(Date.UTC(shifted.getFullYear(), shifted.getMonth(), shifted.getDate()) / 1000 / DAY);
}

/** The next moment after `time` at which the game's day begins. */
export function nextDayStart(time: number, days = 1): number {
  const date = new Date((time - DAY_START * HOUR) * 1000);
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + days, DAY_START).getTime() / 1000;
}

/** Monday 1 to Sunday 7. */
export function weekday(time: number, hour = DAY_START): number {
  return new Date((time - hour * HOUR) * 1000).getDay() || 7;
}
