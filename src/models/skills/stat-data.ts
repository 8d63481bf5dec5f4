import { Configs } from '@/game/common/configs';
import { kept } from '@/models/kept';
import type { StatType } from './stat-type';

/** `Type` of an attribute that is a plain number; the others are percentages. */
const PLAIN = 1;

export class StatData {
  constructor(
    readonly id: StatType,
    public value: number,
  ) {}

  @kept get baseCfg() {
    return Configs.get('Attribute', this.id);
  }

  get isPlain() {
    return this.baseCfg?.Type === PLAIN;
  }

  get string() {
    return this.isPlain ? String(this.value) : `${this.value}%`;
  }

  /** What this makes of a base value. */
  calcRealValue(base: number) {
    return this.isPlain ? base + this.value : base * (1 + this.value / 100);
  }
}
