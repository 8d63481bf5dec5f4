import { SystemBase } from '@/framework/system-base';
import { player } from '@/game/common/player';
import { Stat, type StatModifier } from './stat';

/** Modifiers that hold for the whole restaurant, for prices, times and rates. The reader brings the base value. */
export class StatManager extends SystemBase {
  private readonly stats = new Map<number, Stat>();
  private readonly cookbookPrices = new Map<number, Stat>();

  override onInitialize() {
    player.globalStat = (id, base) => this.getSystem(StatManager).getStatValue(id, base);
  }

  /** Takes the place of an earlier modifier from the same source. */
  addModifier(id: number, modifier: StatModifier) {
    modify(this.stats, id, modifier);
  }

  /** The base itself, unless somebody ever modified this stat. */
  getStatValue(id: number, base: number): number {
    return this.stats.get(id)?.valueFor(base) ?? base;
  }

  /** Like `addModifier`, for the price of one dish. */
  addCookbookPriceModifier(cookbookId: number, modifier: StatModifier) {
    modify(this.cookbookPrices, cookbookId, modifier);
  }

  getCookbookPriceValue(cookbookId: number, price: number): number {
    return this.cookbookPrices.get(cookbookId)?.valueFor(price) ?? price;
  }
}

function modify(stats: Map<number, Stat>, id: number, modifier: StatModifier) {
  const stat = stats.get(id) ?? new Stat(0);
  stats.set(id, stat);
  stat.removeModifiersFromSource(modifier.source);
  stat.addModifier(modifier);
}
