/*
 * Feeds pet records and skin events to the model and reads the outcome from PetInfo and from the
 * events heard. The tests share a record of a pet that has two seconds to wait for its next
 * stroke, and a helper that wraps records in a bag reply, so that they reach updatePets as rewards
 * and not as the pets of the start.
 */
import { heard, logIn, pass, receive, whileAway } from '@test/fixtures/logged-in';
import { expect, test } from 'vitest';
import { Configs } from '@/game/common/configs';
import type { PetRecord } from '@/game/common/records';
import { EventType, NetHttpApi, RoomType } from '@/game/common/vocabulary';
import { PetModel } from './pet-model';

const pets = () => Zorv.modelManager.getModel(PetModel)!;

const record = (petId: number, change: Partial<PetRecord> = {}): PetRecord => ({
  petId,
  name: '',
  level: 1,
  exp: 0,
  alterNameCountByFree: 0,
  alterNameCountByCost: 0,
  skinIdInUsed: 0,
  skinIdList: [],
  cdNextFeeding: 0,
  cdNextStroke: 2,
  cdNextFind: 0,
  strokeCount: 0,
  maxStrokeCount: 5,
  findCount: 0,
  maxFindCount: 5,
  doubleStrokeCount: 0,
  doubleFindCount: 0,
  ...change,
});

const reward = (...entries: PetRecord[]) =>
  receive(NetHttpApi.GET_BAG, { rewardChangeInfo: { otherRewardChangeInfo: { pets: entries } } });

test('a pet that comes as a reward asks for its place in the world, and is new once', async () => {
  await logIn();
  expect(pets().pets).toEqual([]);
  const [places, updates] = [heard(EventType.CREATE_CAT), heard(EventType.UPDATE_PETS)];
  await reward(record(404), record(1), record(2));
  // Id 404 has no row in the Pet table and is dropped without an event. UPDATE_PETS comes once for
  // the whole list, not once for each pet.
  expect([places, updates]).toEqual([[[RoomType.KITCHEN], [RoomType.BBQ]], [[]]]);
  expect(pets().pets.map(({ id, isNew }) => [id, isNew])).toEqual([
    [1, true],
    [2, true],
  ]);
  // A known pet is only updated: there is no third CREATE_CAT, and isNew falls back to its
  // default, false.
  await reward(record(1));
  expect([places.length, pets().getPetById(1)!.isNew]).toEqual([2, false]);
});

test('a pet waits between two times, and its day has an end', async () => {
  await logIn();
  await reward(record(1, { findCount: 5 }));
  const pet = pets().getPetById(1)!;
  // Finding is used up at 5 of 5, and the 2 seconds left before the next stroke keep getStrokePet
  // at null.
  expect([pet.isPossibleToFeed(), pet.isPossibleToFind(), pets().getStrokePet()]).toEqual([true, false, null]);
  await pass(3);
  expect([pet.strokeTime, pets().getStrokePet()]).toEqual([0, pet]);

  // The countdown subtracts what the clock has moved since its last run, so one tick after the
  // absence takes off the whole hour.
  pet.findTime = 3600;
  whileAway(3600);
  await pass(1);
  expect(pet.findTime).toBe(0);
});

test('favour ends with the last level', async () => {
  await logIn();
  const rows = Configs.list('PetLevel', 'ID', 1);
  const last = rows.at(-1)!;
  await reward(record(1));
  const pet = pets().getPetById(1)!;
  const [type, id, nums] = rows[1]!.ShowTime[0]!;
  expect([pet.getNextExp(), pet.getNextRewards()[0]]).toEqual([rows[1]!.UpgradeCost, { id, nums, rewardType: type }]);
  // There is no row for the level after this one, so nextLevelCfg falls back to the row of the
  // current level.
  pet.update(record(1, { level: last.Level }));
  expect([pet.levelCfg, pet.getNextExp()]).toEqual([last, last.UpgradeCost]);
});

test('new clothes are marked until they have been looked at', async () => {
  await logIn();
  await reward(record(1));
  const pet = pets().getPetById(1)!;
  const [plain, coat] = pet.skins;
  const [marks, news] = [heard(EventType.UPDATE_PET_SKIN_REDDOT), heard(EventType.CAT_FOOD_SHOP_RED_DOT)];
  // The player does not have pet 2, so markSkins passes over its skin and only pet 1 is heard of.
  Zorv.eventManager.emit(EventType.PET_REWARDS_SKIN, [coat!, Configs.list('PetSkin', 'PetID', 2)[0]!]);
  expect([pets().hasSkinRedDot(), pet.getSkinRedDotBySkinId(coat!.ID), pet.getSkinRedDotBySkinId(plain!.ID)]).toEqual([
    true,
    true,
    false,
  ]);
  expect([marks, news]).toEqual([[[1]], [[true]]]);
  pet.removeCatRedDot();
  expect([pets().hasSkinRedDot(), marks]).toEqual([false, [[1], [1]]]);

  expect(pet.getUsedSkinName()).toBe('default');
  pet.usedSkinId = coat!.ID;
  expect(pet.getUsedSkinName()).toBe(coat!.SkinName);
});
