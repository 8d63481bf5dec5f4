import type { Count } from '@/game/common/records';
import type { TableName, Tables } from '@/game/common/rows';
import { ItemId } from '@/game/common/vocabulary';
import type { Player } from './player';
import { Code, demand, refuse } from './refusal';
import type { Deed } from './rules/deeds';
import { Tally } from './rules/tally';
import type { TableStore } from './tables';

const SHORTAGE: Record<number, number> = {
  [ItemId.COIN]: Code.COINS,
  [ItemId.GEM]: Code.GEMS,
  [ItemId.LOVE_COIN]: Code.TOKENS,
  [ItemId.GARDEN_CURRENCY]: Code.TOKENS,
  [ItemId.ACTIVITY_COIN]: Code.TOKENS,
  [ItemId.NEW_YEAR_SCORE]: Code.TOKENS,
  [ItemId.SAKURA_ACTIVITY_COIN]: Code.TOKENS,
};

/** One request of one player. It works on a copy of the player, which is kept only when the request succeeds. */
export class Turn {
  /** What the reward window shows: everything gained, in absolute counts. */
  readonly rewards: Count[] = [];
  readonly skins: number[] = [];
  readonly petSkins: number[] = [];
  /** Vouchers that came in place of goods. */
  readonly refunds: number[] = [];
  /** What was given, told also when the player has learnt nothing from it. */
  readonly dishes = new Set<number>();
  /** Real money depends on it: the player is on disk before the request is answered, or the request fails. */
  isAboutMoney = false;

  /** Counts since 03:00, since midnight, and since the role began. */
  readonly today: Tally;
  readonly sinceMidnight: Tally;
  readonly ever: Tally;

  constructor(
    readonly player: Player,
    readonly tables: TableStore,
    /** Whole seconds. */
    readonly now: number,
    readonly random: () => number,
  ) {
    this.today = new Tally(player.today);
    this.sinceMidnight = new Tally(player.sinceMidnight);
    this.ever = new Tally(player.ever);
  }

  /** The row with these keys; an id that no row has makes the request invalid. */
  row<Name extends TableName>(table: Name, ...keys: number[]): Tables[Name] {
    return this.tables.get(table, ...keys) ?? refuse();
  }

  held(item: number): number {
    return this.player.bag[item] ?? 0;
  }

  take(item: number, nums: number): void {
    demand(nums >= 0);
    const left = this.held(item) - nums;
    demand(left >= 0, SHORTAGE[item] ?? Code.ITEMS);
    this.player.bag[item] = left;
  }

  /** Puts items into the bag and on the list of rewards. A package is opened at once. */
  give(item: number, nums: number): void {
    if (nums <= 0) return;
    const row = this.tables.get('Item', item);
    if (row?.PackageTag) {
      for (const [id, count] of row.Package) this.give(id, count * nums);
      return;
    }
    const shown = this.rewards.find(({ id }) => id === item);
    if (shown) shown.nums += nums;
    else this.rewards.push({ id: item, nums });

    const [id, count] = row?.SkinTag ? (row.Package[0] ?? [item, 1]) : [item, 1];
    this.store(id, count * nums);
  }

  private store(item: number, nums: number) {
    if (item === ItemId.STAMINA) this.player.research.stamina += nums;
    else if (item === ItemId.MIX_GAME_STAMINA) this.player.merge.stamina += nums;
    else this.player.bag[item] = Math.min(this.held(item) + nums, Number.MAX_SAFE_INTEGER);
  }

  /** Counts something that tasks ask for. */
  note(deed: Deed, times = 1): void {
    this.ever.add(times, deed);
    this.sinceMidnight.add(times, deed);
  }

  /** A whole number from `low` to `high`, both included. */
  between(low: number, high: number): number {
    return low + Math.floor(this.random() * (high - low + 1));
  }

  pick<T>(list: readonly T[]): T | undefined {
    return list[this.between(0, list.length - 1)];
  }

  /** One entry, drawn by its weight. */
  draw<T>(list: readonly T[], weigh: (entry: T) => number): T | undefined {
    let mark = this.random() * list.reduce((sum, entry) => sum + weigh(entry), 0);
    return list.find((entry) => {
      mark -= weigh(entry);
      return mark < 0;
    });
  }
}
