import { AttributeId } from '@/game/common/vocabulary';
import { StatType } from '@/models/skills/stat-type';

export type Additions = readonly (readonly number[])[];

/** Hundredths of a per cent. */
const WHOLE = 10_000;

/** Environment score of pieces in use, by what each of them adds. Grounds raise what all others are worth. */
export function environmentOf(pieces: readonly Additions[]): number {
  let [score, bonus] = [0, 0];
  for (const additions of pieces) {
    for (const addition of additions) {
      const value = addition[1] ?? 0;
      if (addition[0] === StatType.Environment) score += value;
      else if (addition[0] === AttributeId.ENVIRONMENT_BONUS) bonus += value;
    }
  }
  return Math.floor(score + (score * bonus) / WHOLE);
}
