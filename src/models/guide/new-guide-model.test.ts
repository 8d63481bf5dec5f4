/*
 * Checks that the guides from the tables come sorted by priority, know their dialogues, and get
 * their saved step back from the server after a new login.
 */
import { logIn } from '@test/fixtures/logged-in';
import { expect, test } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { NewGuideModel } from './new-guide-model';

test('guides of the tables remember their step on the server', async () => {
  const { server } = await logIn();
  const guides = () => GameSystem.get(NewGuideModel);
  guides().initGuide();
  const priorities = guides()
    .getGuides()
    .map(({ config }) => config.Priority);
  expect(priorities).toEqual(
    Configs.get('Guide')!
      .map(({ Priority }) => Priority)
      .sort((a, b) => a - b),
  );
  expect(
    guides()
      .guideMap.get('1')!
      .steps.map((step) => step.getDialogId()),
  ).toEqual([10000, undefined, undefined]);
  await guides().saveGuideRecord('1', 1002);
  await logIn({ server });
  // The map is empty after a login, and records for guides that aren't in it are skipped, so this
  // has to precede the request.
  guides().initGuide();
  await guides().reqGetGuideRecord();
  expect(guides().guideMap.get('1')!.stepId).toBe(1002);
});
