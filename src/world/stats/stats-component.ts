import { Component } from '@engine/component';
import { Stat, type StatModifier } from './stat';

/** The stats of one character or spawner, by `StatType`. */
export class StatsComponent extends Component {
  readonly stats = new Map<number, Stat>();

  clear() {
    for (const stat of this.stats.values()) stat.clear();
    this.stats.clear();
  }

  /** Replaces a stat of that id together with its modifiers. */
  addStat(id: number, base: number) {
    this.stats.set(id, new Stat(base));
  }

  getStat(id: number): Stat | undefined {
    return this.stats.get(id);
  }

  /** 0 without such a stat. */
  getStatValue(id: number): number {
    return this.stats.get(id)?.value ?? 0;
  }

  /** Dropped without such a stat. Two modifiers of one source both count. */
  addModifier(id: number, modifier: StatModifier) {
    this.stats.get(id)?.addModifier(modifier);
  }

  removeModifiersFromSource(source: object) {
    for (const stat of this.stats.values()) stat.removeModifiersFromSource(source);
  }

  setBaseStatValue(id: number, base: number) {
    this.stats.get(id)?.setBaseValue(base);
  }
}
