/*
 * Joins a row of the buff table with the entry the server may have sent. The entry decides the
 * duration first, while the stats come from the row.
 */
import { Configs } from '@/game/common/configs';
import type { SkillRecord } from '@/game/common/records';
import { kept } from '@/models/kept';
import { StatData } from './stat-data';

export type BuffEntry = SkillRecord['Buffs'][number];

const FOR_EVER = -1;
const DEFAULT_SECONDS = 5;

/** What a skill does to stats, and for how long. */
export class SkillBuffData {
  constructor(
    readonly id: number,
    public data?: BuffEntry,
  ) {}

  @kept get baseCfg() {
    return Configs.get('SkillBuff', this.id)!;
  }

  /** Seconds. */
  get duration() {
    // Zero counts as not given: a sent 7 stays 7, a sent 0 gives way to the table, and without a
    // row there it becomes 5. The -1 passes through as it is.
    return this.data?.duration || this.baseCfg?.Duration || DEFAULT_SECONDS;
  }

  get isForever() {
    return this.duration === FOR_EVER;
  }

  @kept get stats() {
    return (this.baseCfg?.Effect ?? []).map(([stat, value]) => new StatData(stat, value));
  }
}
