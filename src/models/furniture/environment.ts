import { AttributeId } from '@/game/common/vocabulary';
import { StatType } from '@/models/skills/stat-type';

export type Additions = readonly (readonly number[])[];

/** Hundredths of a per cent. */
const WHOLE = 10_000;

/** Environment score of pieces in use, by what each of them adds. Grounds raise what all others are worth. */
export function environmentOf(pieces: readonly Additions[]): number {
  const sum = (stat: number) =>
    pieces.flat().reduce((total, [id, value = 0]) => (id === stat ? total + value : total), 0);
  const score = sum(StatType.Environment);
  return Math.floor(score + (score * sum(AttributeId.ENVIRONMENT_BONUS)) / WHOLE);
}
