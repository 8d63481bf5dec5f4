/*
 * Plays lessons on a running game by following what they point at, and checks what they leave
 * behind. A test prepares a game or a lesson, lets the fixtures go on until a condition holds, and
 * then looks at the guide records, the open windows, the room or the main screen. All of this is
 * read from the shared managers and the player, not from the lesson objects, so the order is to
 * start first and ask afterwards.
 */
import { game } from '@engine/game';
import { Label } from '@engine/text';
import { tap, viewOf } from '@test/fixtures/main-screen';
import { followUntil, startGame, startLesson } from '@test/fixtures/tutorial';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { I18n } from '@/game/common/i18n';
import { player } from '@/game/common/player';
import { EntityType, EventType, FurnitureId, GuideKey, GuideStepId, RoomType, UIName } from '@/game/common/vocabulary';
import { GuideModel } from '@/models/guide/guide-model';
import { TutorialManager } from '@/services/tutorial-manager';
import { GameMapManager } from '@/world/map/game-map-manager';
import type { PetBox } from '@/world/pets/pet-box';

const isRunning = () => TutorialManager.getInstance().isRunningTutorial();
/**
 * Asks the model for the record. A lesson can have stopped running without one, so the tests look
 * at both.
 */
const isKnown = (lesson: keyof typeof GuideStepId) =>
  Zorv.modelManager.getModel(GuideModel)!.isGuideDone(GuideStepId[lesson]);

test.each(['LUCKY_GAME', 'MIX_GAME', 'COLLECTIBLE', 'BBQ', 'GARDEN_ENTER', 'GARDEN_PET_ADOPT'] as const)(
  'whoever taps what %s points at gets to its end',
  async (lesson) => {
    await startLesson(lesson, 12);
    await followUntil(() => !isRunning());
    expect(isKnown(lesson)).toBe(true);
    // What the lesson has started without awaiting it gets a little more time before the test
    // ends.
    await game.run(1);
  },
);

test('the star that opens the barbecue brings nothing for sale before the player has been there', async () => {
  await startGame({
    level: 12,
    change: (player) => {
      player.level = 6;
      // Both lists are replaced by filtered copies: no record of the barbecue lesson is left, and
      // its main table is missing from the furniture.
      player.guideRecords = player.guideRecords.filter(({ value }) => value !== GuideStepId.BBQ);
      player.furniture = player.furniture.filter(({ id }) => id !== FurnitureId.BBQ_MAIN_TABLE);
    },
  });
  // Windows left from the start would take the taps below, or be on top when the dialog is
  // expected there.
  Zorv.uiManager.clearWaiting();
  Zorv.uiManager.closeAll();
  await tap(UIName.RESTAURANT, 'Lv');
  await game.run(1);
  await tap(UIName.RESTAURANT_DETAILS, 'btnUpgrade');
  await game.run(2);
  await tap(UIName.RESTAURANT_UPGRADE, 'BtnClose');
  await game.run(2);
  expect(Zorv.uiManager.getTop()?.uiname).toBe(UIName.DIALOG);
  await followUntil(() => player.room() === RoomType.BBQ);
});

test('who has come to the garden has planted, watered, harvested and sold, and knows the vases, before he is left alone', async () => {
  await startLesson('GARDEN_ENTER', 5);
  await followUntil(() => !isRunning());
  // Each lesson names the next one when it finishes, so starting the first is enough. Comparing
  // the unknown ones with an empty list makes a failure name them.
  const lessons = ['PLANT', 'SPEED_UP', 'GAIN', 'COUNTER_ORDER', 'MIX_FLOWER', 'WISH_POOL'] as const;
  expect(lessons.filter((lesson) => !isKnown(`GARDEN_${lesson}`))).toEqual([]);
});

test('whoever taps what is pointed at among the royal orders gets to the end', async () => {
  await startLesson('GARDEN_COURT_ORDER', 12, ({ garden }) => {
    // The lesson shows itself only at the gardening level that the configuration names for the
    // court orders.
    garden.level = 3;
  });
  await followUntil(() => !isRunning(), 30);
  expect(isKnown('GARDEN_COURT_ORDER')).toBe(true);
});

test('whoever taps the shelf that is pointed at hears more, and is led to the rules', async () => {
  await startLesson('COLLECTIBLE', 12);
  await followUntil(() => Zorv.uiManager.isOpen(UIName.PERFORM_INSTRUCTIONS), 30);
});

test('who comes to the garden without a pet is led to those that look for a home, and called by them from then on', async () => {
  await startLesson('GARDEN_PET_ADOPT', 6, (someone) => {
    // With a pet, the lesson would pass itself over at once.
    someone.pets = [];
  });
  GameSystem.get(GameMapManager).switch(RoomType.GARDEN);
  await game.run(3);
  Zorv.eventManager.emit(EventType.PREVENT_STAY, true);
  await game.run(3);
  expect(player.room(), 'whoever hesitates stays there').toBe(RoomType.GARDEN);
  await followUntil(() => Zorv.uiManager.isOpen(UIName.PET_ADOPTION));
  await Zorv.uiManager.close(UIName.PET_ADOPTION);
  const house = Zorv.entityManager.getEntityByTypeAndId(EntityType.FURNITURE, FurnitureId.PET_BOX) as PetBox;
  const said = () => house.bubble?.find('Text')?.get(Label)?.text;
  // Waits for at most 20 rounds and stops at the first text. A bubble that is not there yet counts
  // as no text, and if none comes, the comparison below fails on undefined.
  for (let second = 0; second < 20 && !said(); second++) await game.run(1);
  expect([isKnown('GARDEN_PET_ADOPT'), said()]).toEqual([true, I18n.t('KEY_TIPS_DESC_53')]);
});

test('whoever has planted a flower has his main screen back, unless the next lesson follows at once', async () => {
  await startLesson('GARDEN_PLANT', 6);
  GameSystem.get(GameMapManager).switch(RoomType.GARDEN);
  // The next lesson is only noted, not started. Otherwise it could fold the main screen away again
  // before the last line looks at it.
  const next = vi.spyOn(TutorialManager.getInstance(), 'onTutorialStart').mockImplementation(() => {});
  const isFolded = () => viewOf(UIName.RESTAURANT).controller('hideCtrl')!.page === 1;
  await followUntil(isFolded);
  await followUntil(() => next.mock.calls.flat().includes(GuideKey.GARDEN_SPEED_UP));
  expect(isFolded()).toBe(false);
});
