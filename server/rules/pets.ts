/*
 * Serves the player's pets: skins, names, feeding, stroking and finding. The care routes first
 * find the owned pet, check its waiting time and start the next one. They then pay the reward of
 * its present level, and end in befriend, which turns favour into levels. Waiting times lie on the
 * pet itself, while the day's counts lie in turn.today, under keys that petRecord reads back for
 * the client.
 */
import { CostType } from '@/game/common/cost-type';
import { ItemId } from '@/game/common/vocabulary';
import type { OwnPet } from '../player';
import { Code, demand, refuse } from '../refusal';
import { act, ask, type Routes, unused } from '../routes';
import { amount, fields, text, whole } from '../shapes';
import type { Turn } from '../turn';
import { allowance, costType, isVideo, watchVideo } from './payment';
import { CARES_A_DAY, petRecord } from './pet-record';
import { grant } from './rewards';
import { config } from './tuning';

const LONGEST_NAME = 20;

type Care = 'Stroke' | 'Find';
const COSTS: Record<Care, string> = { Stroke: 'StrokeCost', Find: 'GameCost' };

export const petRoutes: Routes = {
  '/pets/usePetSkin': act({ petId: whole, skinId: whole }, (turn, { petId, skinId }) => {
    const pet = petOf(turn, petId);
    // Skin 0 stands for the pet's own look, which petRecord translates into the ID of its unnamed
    // skin.
    demand(skinId === 0 || petRecord(turn, pet).skinIdList.includes(skinId));
    pet.skin = skinId;
    return {};
  }),

  '/pets/alterPetName': act({ petId: whole, name: text }, (turn, { petId, name }) => {
    const pet = petOf(turn, petId);
    const { ParamNum, ParamNumArr, ParamNumArrs } = config(turn, 'PetChangeNameCost');
    demand(name.trim().length > 0 && name.length <= (ParamNumArr[1] ?? LONGEST_NAME));
    if (pet.freeRenames < ParamNum) {
      pet.freeRenames++;
    } else {
      const prices = ParamNumArrs[0] ?? [];
      // The count of paid renames picks the price. With prices [10, 20] the first costs 10, the
      // second 20 and each later one 20 again; an empty list costs nothing.
      turn.take(ItemId.GEM, prices[pet.paidRenames] ?? prices.at(-1) ?? 0);
      pet.paidRenames++;
    }
    pet.name = name;
    return { petInfo: petRecord(turn, pet) };
  }),

  '/pets/feedingPet': act({ petId: whole, food: fields({ id: whole, nums: amount }) }, (turn, { petId, food }) => {
    const pet = petOf(turn, petId);
    demand(pet.feedAt <= turn.now, Code.NOT_OPEN);
    // Food that the pet's row does not list is refused before anything is taken.
    const [, favour] = turn.row('Pet', petId).FeedExp.find(([item]) => item === food.id) ?? refuse();
    const { FeedCD, FeedReward } = turn.row('PetLevel', petId, pet.level);
    turn.take(food.id, food.nums);
    pet.feedAt = turn.now + FeedCD;
    grant(turn, FeedReward, food.nums);
    return befriend(turn, pet, favour * food.nums);
  }),

  '/pets/strokePet': act({ petId: whole, costType }, (turn, { petId, costType }) => {
    const pet = petOf(turn, petId);
    demand(pet.strokeAt <= turn.now, Code.NOT_OPEN);
    pet.strokeAt = turn.now + turn.row('PetLevel', petId, pet.level).PetCD;
    return care(turn, pet, 'Stroke', costType);
  }),

  '/pets/findPet': act({ petId: whole, costType }, (turn, { petId, costType }) => {
    const pet = petOf(turn, petId);
    demand(pet.findAt <= turn.now, Code.NOT_OPEN);
    pet.findAt = turn.now + turn.row('PetLevel', petId, pet.level).GameCD;
    return care(turn, pet, 'Find', costType);
  }),

  '/pets/getPets': ask({}, (turn) => ({ pets: turn.player.pets.map((pet) => petRecord(turn, pet)) })),
  '/pets_furniture/getPetFurniture': unused,
};

function petOf({ player }: Turn, petId: number): OwnPet {
  return player.pets.find((pet) => pet.petId === petId) ?? refuse();
}

/** Pays the level's reward and a point of favour, both doubled when that is paid for. */
function care(turn: Turn, pet: OwnPet, kind: Care, cost: number) {
  const { petId, level } = pet;
  // The count goes up before it is compared, so the fifth care of a day passes and the sixth is
  // refused.
  demand(turn.today.add(1, kind.toLowerCase(), petId) <= CARES_A_DAY, Code.DAY_LIMIT);
  const times = cost === CostType.FREE ? 1 : 2;
  if (times === 2) {
    const { videos, gems } = allowance(turn, `Pet0${petId}${COSTS[kind]}`);
    // Doublings paid with gems count here too, so they use up the turns that videos could have
    // had.
    const doubled = turn.today.add(1, `double${kind}`, petId);
    if (isVideo(cost)) {
      demand(doubled <= videos, Code.DAY_LIMIT);
      watchVideo(turn, cost);
    } else {
      demand(cost === CostType.GEMS);
      turn.take(ItemId.GEM, gems);
    }
  }
  // Must come before befriend, which may raise the level: the reward is that of the level at which
  // the care began.
  grant(turn, turn.row('PetLevel', petId, level).PetReward, times);
  return befriend(turn, pet, times);
}

/** Adds favour. Every level reached pays its rewards. */
function befriend(turn: Turn, pet: OwnPet, favour: number) {
  pet.exp += favour;
  let next = turn.tables.get('PetLevel', pet.petId, pet.level + 1);
  // One gift can raise several levels. With 25 exp and next costs of 10 and 12, two levels are
  // gained and 3 exp stay. Without a further row the loop ends and exp keeps growing.
  while (next && pet.exp >= next.UpgradeCost) {
    pet.exp -= next.UpgradeCost;
    pet.level++;
    grant(turn, next.ShowTime);
    next = turn.tables.get('PetLevel', pet.petId, pet.level + 1);
  }
  return { petInfo: petRecord(turn, pet), incExp: favour };
}
