/*
 * Checks how the gardening level rises with experience, which functions it opens, and how the
 * restaurant's level holds it back. State is prepared on the server's player and taken over by a
 * second login, or handed to the models as a reply.
 */
import { heard, logIn, openFunctions, receive } from '@test/fixtures/logged-in';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { EventType, FuncId, ItemId, NetHttpApi } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import { FuncModel } from '@/models/functions/func-model';
import { WishingBottleModel } from './wishing-bottle-model';

const bottle = () => GameSystem.get(WishingBottleModel);

test('experience raises the gardening level, and with it opens functions', async () => {
  const game = await logIn();
  openFunctions(game.player);
  game.player.garden.level = 2;
  game.player.bag[ItemId.GARDEN_VALUE] = 60;
  const { net } = await logIn({ server: game.server });
  const dots = heard(EventType.GARDEN_SKILL_LEVEL_UPDATE);
  await net.reqGetGardenInfo();
  const isOpen = () => GameSystem.get(FuncModel).isUnlockFuncGarden(FuncId.COURT_ORDER);
  expect([isOpen(), dots.at(-1)]).toEqual([false, [true]]);

  await net.reqGardenPlantUpgrade();
  // The upgrade handler sets the level alone; the red point is told again through BAG_UPDATE.
  expect([bottle().getCurrentGardeningLevel(), isOpen(), dots.at(-1)]).toEqual([3, true, [false]]);
  const levels = bottle().getGardeningList();
  expect(levels.filter((info) => info.isUnlock()).map(({ id }) => id)).toEqual([1, 2, 3]);
  expect([levels.find((info) => info.isCurrentLevel())!.id, bottle().getFlowerId(3), bottle().getFlowerId(99)]).toEqual(
    [3, 64003, 0],
  );

  // Levels are numbered from 1 without gaps, so the length of the list is the last level. It has
  // no next row, which keeps the red point off whatever the bag holds.
  game.player.garden.level = levels.length;
  await net.reqGetGardenInfo();
  expect(dots.at(-1), 'nothing is above the last level').toEqual([false]);
});

test('the restaurant has to keep up, and the player is told so', async () => {
  await logIn();
  const toast = vi.spyOn(messages, 'toast').mockImplementation(() => {});
  expect(bottle().isUnlock()).toBe(false);
  expect(toast).toHaveBeenCalledWith(I18n.t('KEY_TIPS_11', I18n.t(Configs.get('Restaurant', 'Level', 5)!.StarLvName)));
  await receive(NetHttpApi.GET_BAG, { rewardChangeInfo: { level: 5 } });
  // The first call passes silently. The second asks about level 9, fails and brings the second
  // toast.
  expect([bottle().isUnlock(), bottle().isUnlock(9), toast.mock.calls.length]).toEqual([true, false, 2]);
});
