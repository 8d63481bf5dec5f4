import type { Player } from '@server/player';
import { isOpen } from '@server/rules/functions';
import type { TableStore } from '@server/tables';
import type { Turn } from '@server/turn';
import type { Reply } from '@test/fixtures/guest';
import { ItemId } from '@/game/common/vocabulary';

/** The player who runs the errands. */
export interface Someone {
  readonly tables: TableStore;
  readonly player: Player;
  /** Seconds since 1970. */
  readonly now: number;
  ask(path: string, body?: object): Promise<Reply>;
}

export const heldBy = ({ player }: Someone, item: number) => player.bag[item] ?? 0;
export const isOpenFor = ({ player, tables }: Someone, func: number) => isOpen({ player, tables } as Turn, func);

/** What is used a few at a time; who has so many of it buys no more. */
const PLENTY: Partial<Record<number, number>> = {
  [ItemId.JIN_CHA_ZI]: 10,
  [ItemId.JIN_FAN_WANG]: 5,
  [ItemId.INSPIRATION_BOTTLE]: 10,
  [ItemId.TRAINING_MANUAL]: 40,
};

/**
 * What a player does in the windows, as the requests that the windows send. Each errand does one thing, only when it can be done,
 * and tells whether it was.
 */
export abstract class Errands {
  constructor(private readonly someone: Someone) {}

  protected get tables() {
    return this.someone.tables;
  }

  protected get player() {
    return this.someone.player;
  }

  protected get now() {
    return this.someone.now;
  }

  protected held(item: number) {
    return heldBy(this.someone, item);
  }

  protected hasPlenty(item: number) {
    return this.held(item) >= (PLENTY[item] ?? Infinity);
  }

  protected isOpen(func: number) {
    return isOpenFor(this.someone, func);
  }

  protected ask(path: string, body = {}) {
    return this.someone.ask(path, body);
  }

  /** Whether the server agrees. */
  protected async do(path: string, body = {}) {
    const { code } = await this.ask(path, body);
    return code === 0;
  }
}

export function least<T>(list: readonly T[], weigh: (entry: T) => number): T | undefined {
  return list.reduce<T | undefined>((best, entry) => (best && weigh(best) <= weigh(entry) ? best : entry), undefined);
}
