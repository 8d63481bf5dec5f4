/*
 * Checks that progress in the tutorials outlives a login. The opening tutorial's step comes back
 * with the login reply; the other records are read from the device at first and replaced once the
 * server's list arrives.
 */
import { logIn, pass } from '@test/fixtures/logged-in';
import { expect, test } from 'vitest';
import { GuideStepId } from '@/game/common/vocabulary';
import { GuideModel } from './guide-model';

const { START_GAME_1, START_GAME_2, GARDEN_PLANT, ONE_TASK } = GuideStepId;
const guide = () => Zorv.modelManager.getModel(GuideModel)!;

test('the opening tutorial goes on where it was left', async () => {
  const { server } = await logIn({ rules: { hasOpening: true } });
  expect([guide().newbieGuideStep, guide().isNewbieGuideDone()]).toEqual([0, false]);
  await guide().setNewbieGuideStep(START_GAME_1);
  await logIn({ server });
  expect([guide().newbieGuideStep, guide().isNewbieGuideDone()]).toEqual([START_GAME_1, false]);
  await guide().setNewbieGuideStep(START_GAME_2);
  expect(guide().isNewbieGuideDone()).toBe(true);
});

test('a tutorial that is over stays over, at once from the device and then from the server', async () => {
  const game = await logIn();
  // Long enough for the request for records, which goes out 0.01 seconds after login.
  await pass(0.1);
  expect([guide().getGuideRecord('GuidePlant'), guide().isGuideDone(GARDEN_PLANT)]).toEqual([-1, false]);
  guide().setGuideRecord('GuidePlant', GARDEN_PLANT);
  await pass(0.1);

  await logIn({ server: game.server });
  expect(guide().isGuideDone(GARDEN_PLANT)).toBe(true);
  // Changed before the request goes out. The reply replaces the whole map, so the plant record
  // that came from the device is gone.
  game.player.guideRecords = [{ key: 'GuideTask', value: ONE_TASK }];
  await pass(0.1);
  expect([guide().getGuideRecord('GuideTask'), guide().getGuideRecord('GuidePlant')]).toEqual([ONE_TASK, -1]);
});
