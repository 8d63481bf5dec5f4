/*
 * Turns the style ids of a theme into ShowTitle rows, which PerformModel compares by identity with
 * those of programs and actors.
 */
import { Configs } from '@/game/common/configs';
import type { ShowThemeRow } from '@/game/common/rows';
import { kept } from '@/models/kept';

/** What the audience likes best today. */
export class PerformThemeData {
  constructor(readonly baseCfg: ShowThemeRow) {}

  get id() {
    return this.baseCfg.ID;
  }

  @kept get styleCfgs() {
    return stylesOf(this.baseCfg.Price[0]);
  }
}

/**
 * Ids without a row are dropped; a missing list gives an empty one.
 */
export function stylesOf(ids: readonly number[] = []) {
  return ids.map((id) => Configs.get('ShowTitle', id)).filter((row) => row !== null);
}
