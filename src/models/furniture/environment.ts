import type { FurnitureLevelRow } from '@/game/common/rows';
import { AttributeId, FurnitureGetPlace } from '@/game/common/vocabulary';
import { StatType } from '@/models/skills/stat-type';

export type Additions = readonly (readonly number[])[];

/** Hundredths of a per cent. */
const WHOLE = 10_000;

/** All levels of a piece raise the same score, which stands first. */
export const worthOf = (additions: Additions) => additions[0]?.[1] ?? 0;

/** What a level adds. One from an event does as much as the finest that the player has of the piece: it is there for its looks. */
export function additionsOf(level: FurnitureLevelRow, owned: readonly FurnitureLevelRow[]) {
  if (level.GetPlace === FurnitureGetPlace.RES) return level.AddAttri;
  const all = [level, ...owned].map(({ AddAttri }) => AddAttri);
  return all.reduce((finest, additions) => (worthOf(additions) > worthOf(finest) ? additions : finest));
}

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
