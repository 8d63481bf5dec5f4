import type { PetRecord } from '@/game/common/records';
import type { OwnPet } from '../player';
import type { Turn } from '../turn';

/** How often a day a pet can be stroked, and how often found. */
export const CARES_A_DAY = 5;

/** A pet as the client reads it: waiting times in seconds, today's counts and their limits. */
export function petRecord(turn: Turn, pet: OwnPet): PetRecord {
  const { petId } = pet;
  const left = (time: number) => Math.max(0, time - turn.now);
  const skins = turn.tables.list('PetSkin').filter(({ PetID }) => PetID === petId);
  const ownSkin = skins.find(({ SkinName }) => !SkinName)?.ID ?? 0;
  return {
    petId,
    name: pet.name,
    level: pet.level,
    exp: pet.exp,
    alterNameCountByFree: pet.freeRenames,
    alterNameCountByCost: pet.paidRenames,
    skinIdInUsed: pet.skin || ownSkin,
    skinIdList: skins.map(({ ID }) => ID).filter((id) => id === ownSkin || turn.player.petSkins.includes(id)),
    cdNextFeeding: left(pet.feedAt),
    cdNextStroke: left(pet.strokeAt),
    cdNextFind: left(pet.findAt),
    strokeCount: turn.today.of('stroke', petId),
    maxStrokeCount: CARES_A_DAY,
    findCount: turn.today.of('find', petId),
    maxFindCount: CARES_A_DAY,
    doubleStrokeCount: turn.today.of('doubleStroke', petId),
    doubleFindCount: turn.today.of('doubleFind', petId),
  };
}
