/*
 * Plays three scenes in a whole restaurant with game time run by hand: hide-and-seek, purring and
 * the pet house. Windows do not open; `openYard` replaces `show` and keeps its arguments in
 * `shown`, from which the tests pop what they expect and take the callbacks to go on with. Since
 * `shown` is emptied this way, anything left in it at a later check is a window too many.
 */
import { game } from '@engine/game';
import { Skeleton } from '@engine/skeleton';
import { tapOn } from '@engine/testing';
import { openRestaurant } from '@test/fixtures/restaurant';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { EventType, FuncId, FurnitureId, RoomType, ShopType, UIName } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { FuncModel } from '@/models/functions/func-model';
import { PetModel } from '@/models/pets/pet-model';
import { TutorialManager } from '@/services/tutorial-manager';
import { ActorType } from '@/world/actors/actor';
import { ActorManager } from '@/world/actors/actor-manager';
import { Pet } from './pet';
import type { PetBox } from './pet-box';

/**
 * Ids of the shop's goods, not of the pets: buying 102 brings the pet whose face is `Pet_2`.
 */
const [CAT, DOG] = [101, 102];
const info = () => Zorv.modelManager.getModel(PetModel)!.pets[0]!;
/**
 * Pets have no actor type of their own, so they are picked out by class.
 */
const pets = () =>
  GameSystem.get(ActorManager)
    .getActorsByType(ActorType.None)
    .filter((actor) => actor instanceof Pet);
const adopt = (id: number) =>
  NetRequest.getInstance().reqShopBuy({ type: ShopType.PET, id, costType: 0, rechargeId: 0 });

async function openYard() {
  const restaurant = await openRestaurant({ gems: 5000 });
  restaurant.isDoorOpen = false;
  restaurant.player.level = 6;
  const shown: unknown[][] = [];
  vi.spyOn(Zorv.uiManager, 'show').mockImplementation(async (...args) => void shown.push(args));
  return { restaurant, shown };
}

test('a new pet moves in, once; it hides, is found with one tap, and brings something', async () => {
  const { restaurant, shown } = await openYard();
  await adopt(CAT);
  await adopt(DOG);
  // Asks for the pets once more after adoption; the two must not become four.
  Zorv.eventManager.emit(EventType.CREATE_CAT, RoomType.KITCHEN);
  await game.run(0.5);
  // The barbecue is closed.
  expect(pets().map(({ gameMapType }) => gameMapType)).toEqual([RoomType.KITCHEN, RoomType.KITCHEN]);

  const [cat] = pets();
  await restaurant.until(() => cat!.bubble !== null);
  tapOn(cat!.bubble!);
  // The second tap falls within the second in which taps are ignored, so one window is expected.
  tapOn(cat!.bubble!);
  expect(shown).toEqual([[UIName.PET_SUCCESS, info().id, 1, expect.any(Function)]]);
  const claim = shown.pop()![3] as (costType: number) => void;
  claim(0);
  // Confirmed twice on purpose: `findCount` must still be 1.
  claim(0);
  await game.run(3);
  expect([info().findCount, info().isPossibleToFind(), cat!.bubble]).toEqual([1, false, null]);
  // Long enough for several rounds of idling and resting, in which a pet that could still be found
  // would hide again.
  await game.run(40);
  expect(cat!.bubble).toBeNull();
});

test('a pet purrs under a finger without repeating itself, and wears what it is given', async () => {
  await openYard();
  await adopt(CAT);
  // Keeps the cat from hiding, because a hiding pet does not purr.
  info().findTime = 3600;
  await game.run(1);
  const [cat] = pets();
  const speak = vi.spyOn(cat!, 'speak');
  tapOn(cat!.node);
  await game.run(0.5);
  expect([cat!.effect.active, cat!.bubble?.find('Text')]).toEqual([true, expect.anything()]);
  // Together with the half second before, this passes the 3 seconds of a purr.
  await game.run(3);
  expect([cat!.effect.active, cat!.bubble]).toEqual([false, null]);
  for (let strokes = 0; strokes < 4; strokes++) {
    tapOn(cat!.node);
    // Longer than a purr, so that each stroke counts.
    await game.run(4);
  }
  const lines = speak.mock.calls.map(([textKey]) => textKey);
  // Five strokes in all, but three calls of `speak`, each with another line. Sorted, since the
  // order does not matter here.
  expect(lines.toSorted()).toEqual(['KEY_PET_TALK_1', 'KEY_PET_TALK_2', 'KEY_PET_TALK_3']);
  // A skin this time, not the dog; it has to be set before the event, as the pet reads it when it
  // dresses.
  info().usedSkinId = 102;
  Zorv.eventManager.emit(EventType.PET_USED_SKIN, info().id);
  await game.run(0.1);
  expect(cat!.renderer.find('Skin')!.get(Skeleton)!.skin).toBe('outfit_2');
});

test('the pet house leads to those who look for a home, then to those of the player', async () => {
  const { restaurant, shown } = await openYard();
  vi.spyOn(GameSystem.get(FuncModel), 'isUnlockFunc').mockImplementation((id) => id === FuncId.PET_BOX);
  await restaurant.until(() => restaurant.furniture(FurnitureId.PET_BOX) !== null);
  const house = restaurant.furniture<PetBox>(FurnitureId.PET_BOX);
  const tapAndSee = () => {
    house.onTouchEnd();
    return shown.pop();
  };
  // Another lesson, which the player has left, waits meanwhile.
  vi.spyOn(TutorialManager.getInstance(), 'isRunningTutorial').mockImplementation((key) => key === undefined);
  // The window's name, the dialogue's number, which is skipped, and the callback that follows the
  // talk.
  const [talk, , goOn] = tapAndSee() as [UIName, number, () => void];
  goOn();
  // Evaluated from left to right: first the window opened by `goOn`, then the one from a second
  // tap, which no longer brings the dialogue.
  expect([talk, shown.pop(), tapAndSee()]).toEqual([UIName.DIALOG, [UIName.PET_ADOPTION], [UIName.PET_ADOPTION]]);
  await adopt(DOG);
  await game.run(0.5);
  const isLookingOut = [1, 2, 3].map((pet) => house.node.find(`Icon/Pet_${pet}`)!.active);
  expect([house.node.find('Icon')!.active, isLookingOut, tapAndSee()]).toEqual([
    true,
    [false, true, false],
    [UIName.PET_MAIN],
  ]);

  Zorv.eventManager.emit(EventType.CAT_FOOD_SHOP_RED_DOT, true);
  await game.run(0.5);
  // With news the bubble is a button and leads where the house leads.
  tapOn(house.bubble!);
  expect(shown.pop()).toEqual([UIName.PET_MAIN]);
  Zorv.eventManager.emit(EventType.CAT_FOOD_SHOP_RED_DOT, false);
  // Spoken directly, so that there are words to tap without waiting for the timer.
  house.talk('KEY_TIPS_DESC_53');
  await game.run(0.5);
  tapOn(house.bubble!);
  expect(shown).toEqual([]);
});
