/*
 * Checks what happens when the game stays open past midnight. Each test logs in, moves the clock
 * on by a day and lets a few seconds pass for the models to catch up. One looks at limits that
 * were used up, one compares the result with that of a fresh login, and one makes sure that no
 * request is refused on the way.
 */
import { furnishPlayer } from '@server/furnished-player';
import { logIn, openFunctions, pass, redDot, whileAway } from '@test/fixtures/logged-in';
import { expect, test, vi } from 'vitest';
import type { BaseModel } from '@/framework/base-model';
import { GameSystem } from '@/framework/game-system';
import { player } from '@/game/common/player';
import { AdConfigId, FurnitureId, RedDotNames } from '@/game/common/vocabulary';
import { InspirationModel } from './dishes/inspiration-model';
import { GardenCourtOrderModel } from './garden/orders/garden-court-order-model';
import { GardenOrderModel } from './garden/orders/garden-order-model';
import { StickModel } from './garden/orders/stick-model';
import { PetModel } from './pets/pet-model';
import { ShareModel } from './share/share-model';
import { BuffModel } from './skills/buff-model';
import { PerformModel } from './stage/perform-model';

const DAY = 24 * 3600;

test('a game left open over night knows the new day', async () => {
  const game = await logIn();
  openFunctions(game.player);
  game.server.change(game.player, ({ today }) => today.set(290, 'gardeningExp'));
  const { net } = await logIn({ server: game.server });
  await pass(2);
  // The same record is read before and after midnight, so the new day has to reach this very
  // object, not a replacement.
  const [buff] = GameSystem.get(BuffModel).getBuffs();
  const { ATTRACT_ALOT_OF_CUSTOMER } = AdConfigId;
  // In order: the buff is free, the videos are used up, the sign-in dot is lit, the gardening
  // experience of today. The last is a private field read by name, so renaming it isn't caught by
  // the type check.
  const today = () => [
    buff!.isFree,
    player.rewardedVideos.isLimitReached(ATTRACT_ALOT_OF_CUSTOMER),
    redDot(RedDotNames.SIGN_IN),
    Reflect.get(GameSystem.get(GardenOrderModel), '_experience'),
  ];
  await net.reqGetGardenInfo();
  await net.reqBuyBuff(buff!.id, 0);
  // Counts as many videos as the buff allows, which brings the advertisement to its limit.
  for (let videos = 0; videos < buff!.adLimite; videos++) player.rewardedVideos.count(ATTRACT_ALOT_OF_CUSTOMER);
  for (const reward of [1, 2]) await net.req7Sign(1, reward, false, reward - 1);
  expect(today()).toEqual([false, true, false, 290]);

  // A minute on the same day must change nothing; this shows that the reset below comes from the
  // change of day.
  await pass(60);
  expect(today()).toEqual([false, true, false, 290]);
  whileAway(DAY);
  await pass(1.1);
  expect(today()).toEqual([true, false, true, 0]);
});

test('over night it learns all that the next login finds', async () => {
  const first = await logIn();
  first.server.change(first.player, (turn) => {
    furnishPlayer(turn, 16);
    const { player, sinceMidnight, today } = turn;
    player.mainTask.id = 120;
    player.stage.themeDay = player.day;
    // Uses up or raises the day's counters, so that the evening differs from the morning in all
    // that `held` lists.
    for (const { petId } of player.pets) for (const care of ['stroke', 'find']) today.set(5, care, petId);
    for (const deed of ['share', 'richReject']) today.set(1, deed);
    sinceMidnight.set(99, 'quickReturn');
    for (let vase = FurnitureId.VASE_BEGIN; vase <= FurnitureId.VASE_END; vase++) sinceMidnight.set(10, 'vase', vase);
  });
  const { server } = await logIn({ server: first.server });
  await pass(3);
  const evening = held();
  whileAway(DAY);
  await pass(3);
  const morning = held();
  await logIn({ server });
  await pass(3);
  // The game left open must know exactly what a fresh login to the same server learns.
  expect(morning).toEqual(held());
  // Equality alone would also hold if nothing had been reset, so each entry must differ from the
  // evening's.
  for (const [name, value] of Object.entries(evening)) expect(morning, name).not.toHaveProperty(name, value);
});

/** What the player may still do today, and what is asked of them. */
function held() {
  // Pets and sharing come from the model manager, the rest from `GameSystem`. The lists are mapped
  // to bare values, so a later update of the records can't alter what was noted in the evening.
  const model = <M extends BaseModel>(type: new () => M) => Zorv.modelManager.getModel(type)!;
  return {
    cares: model(PetModel).pets.map(({ findCount, strokeCount }) => [findCount, strokeCount]),
    share: model(ShareModel).isReceiveToday,
    theme: GameSystem.get(PerformModel).isPopupThemePage,
    ideas: GameSystem.get(InspirationModel).baseInfo!.drawnCountOfQuickReturn,
    vases: [...GameSystem.get(StickModel).stickFlowers.values()].map(({ todayStickedNums }) => todayStickedNums),
    court: GameSystem.get(GardenCourtOrderModel)
      .getCourtOrderInfo()
      .map(({ orderUniqueId }) => orderUniqueId),
  };
}

test('nobody is told of a new day that his level has no use for', async () => {
  const { server } = await logIn();
  await pass(3);
  // Set after the login has settled, so that it records the answers of the new day and not those
  // of the login.
  const answer = vi.spyOn(server, 'answer');
  whileAway(DAY);
  await pass(5);
  const answers = await Promise.all(answer.mock.results.map(({ value }) => value));
  // Without this the check below would pass on an empty list.
  expect(answers.length).toBeGreaterThan(5);
  // Code 0 is success here: a request that this new player's level doesn't allow would show up
  // with another code.
  expect(answers.filter(({ text }) => JSON.parse(text).code !== 0)).toEqual([]);
});
