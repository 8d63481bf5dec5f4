import { host } from '@engine/host';
import { scheduler } from '@engine/scheduler';

const MINUTE = 60;
const HOUR = 3600;
const DAY = 86400;

/** The shared operations that need no scene: time, chance, lists. */
export class GeneralUtility {
  /** 03:00 of tomorrow's calendar day, also between midnight and 03:00. */
  static getTomorrow3AM() {
    const now = new Date(host.clock.now());
    return new Date(now.getFullYear(), now.getMonth(), now.getDate() + 1, 3);
  }

  /**
   * A countdown: each run of d, h, m or s in the format becomes that part of the time, with leading zeros if there are two
   * letters or more. Without days in the format, the hours hold them.
   */
  static secondFormat(seconds: number, format = 'mm:ss') {
    const whole = Math.max(0, Math.floor(seconds));
    const hours = format.includes('d') ? whole % DAY : whole;
    const parts: [RegExp, number][] = [
      [/d+/g, Math.floor(whole / DAY)],
      [/h+/g, Math.floor(hours / HOUR)],
      [/m+/g, Math.floor((whole % HOUR) / MINUTE)],
      [/s+/g, whole % MINUTE],
    ];
    return parts.reduce(
      (text, [letters, value]) => text.replace(letters, (run) => String(value).padStart(run.length > 1 ? 2 : 1, '0')),
      format,
    );
  }

  static timestampSecond() {
    return Math.floor(host.clock.now() / 1000);
  }

  /** Whether less than the span has gone by since then, both in milliseconds. A clock that was put back meanwhile ends it. */
  static isRecent(moment: number, span: number) {
    const passed = host.clock.now() - moment;
    return passed >= 0 && passed < span;
  }

  /** A date such as 2025.03.07. */
  static timestampToDate(seconds: number) {
    const date = new Date(seconds * 1000);
    return [date.getFullYear(), twoDigits(date.getMonth() + 1), twoDigits(date.getDate())].join('.');
  }

  /** Month and day, as in 3.7. */
  static timestampToMonth(seconds: number) {
    const date = new Date(seconds * 1000);
    return `${date.getMonth() + 1}.${date.getDate()}`;
  }

  static isToday(seconds: number) {
    return new Date(seconds * 1000).toDateString() === new Date(host.clock.now()).toDateString();
  }

  /** Whole seconds until the next local midnight. */
  static getTomorrowTimestamp() {
    const now = host.clock.now();
    return Math.floor((midnightAfter(now) - now) / 1000);
  }

  /** The number of today, counted from the day of that moment, which is day 1. */
  static getDaysFormTimestamp(seconds: number) {
    const passed = (host.clock.now() - midnightAfter(seconds * 1000)) / 1000;
    return passed <= 0 ? 1 : Math.ceil(passed / DAY) + 1;
  }

  /** Whole minutes since that moment. */
  static getMinutesFormTimestamp(seconds: number) {
    return Math.max(0, Math.floor((host.clock.now() / 1000 - seconds) / MINUTE));
  }

  /** A time span in minutes (`showType` 0), hours (1) or days (2). */
  static formatSpanTime(span: number) {
    if (span < HOUR) return { time: Math.round(span / MINUTE), showType: 0 };
    if (span < DAY) return { time: Math.round(span / HOUR), showType: 1 };
    return { time: Math.floor(span / DAY), showType: 2 };
  }

  /** The time since that moment. */
  static formatDuration(seconds: number) {
    return GeneralUtility.formatSpanTime(GeneralUtility.timestampSecond() - seconds);
  }

  static secondToMinute(seconds: number) {
    const minutes = seconds / MINUTE;
    return Number.isInteger(minutes) ? String(minutes) : minutes.toFixed(2);
  }

  /** Waits in game time. */
  static waitSync(seconds: number) {
    return new Promise<void>((resolve) => scheduler.after(seconds, () => resolve()));
  }

  /** Calls back after that much game time. */
  static waitAsync(seconds: number, callback: () => void) {
    scheduler.after(seconds, callback);
  }

  /** A whole number from min to max, both included. */
  static getRandomInt(min: number, max: number) {
    const lowest = Math.ceil(min);
    return lowest + Math.floor(host.random() * (Math.floor(max) - lowest + 1));
  }

  /** Any entry of the list; undefined: it has none. */
  static oneOf<T>(list: readonly T[]): T | undefined {
    return list[GeneralUtility.getRandomInt(0, list.length - 1)];
  }

  static getRandomBoolean(probability = 0.5) {
    return host.random() < probability;
  }

  /** Shuffles the list itself. */
  static shuffleArray<T>(list: T[]) {
    for (let last = list.length - 1; last > 0; last--) {
      const other = GeneralUtility.getRandomInt(0, last);
      [list[last], list[other]] = [list[other]!, list[last]!];
    }
    return list;
  }

  /** An index, drawn with a probability in proportion to its weight. */
  static weightedRandom(weights: readonly number[]) {
    const draw = host.random() * weights.reduce((sum, weight) => sum + weight, 0);
    let sum = 0;
    const index = weights.findIndex((weight) => {
      sum += weight;
      return draw < sum;
    });
    return index < 0 ? weights.length - 1 : index;
  }

  static findLastIndex<T>(list: readonly T[], test: (item: T, index: number) => boolean) {
    return list.findLastIndex(test);
  }

  /** Rows of `width` items; the last one may be shorter. */
  static convertTo2DArray<T>(list: readonly T[], width: number) {
    const rows: T[][] = [];
    for (let start = 0; start < list.length; start += width) rows.push(list.slice(start, start + width));
    return rows;
  }

  static convertTo2DIndex(index: number, width: number): [x: number, y: number] {
    return [index % width, Math.floor(index / width)];
  }

  static convertTo1DIndex(x: number, y: number, width: number) {
    return y * width + x;
  }

  /** A random UUID (version 4). */
  static generateUUID(): string {
    const source: Partial<Crypto> | undefined = globalThis.crypto;
    if (source?.randomUUID) return source.randomUUID();
    const bytes = source?.getRandomValues
      ? source.getRandomValues(new Uint8Array(16))
      : Uint8Array.from({ length: 16 }, () => host.random() * 256);
    bytes[6] = (bytes[6]! & 0x0f) | 0x40;
    bytes[8] = (bytes[8]! & 0x3f) | 0x80;
    const digits = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
    return digits.replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
  }
}

function twoDigits(value: number) {
  return String(value).padStart(2, '0');
}

/** Next local midnight, in milliseconds. */
function midnightAfter(milliseconds: number) {
  const date = new Date(milliseconds);
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + 1).getTime();
}
