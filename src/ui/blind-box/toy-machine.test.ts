/*
 * Plays the toy machine through its window, from a tap down to the pool and purse of the test
 * player. openMachine sets the coins, gems and pool before the screen opens and then jumps to the
 * machine; draw taps a button and waits for the prizes, and putAway closes what lies on top of the
 * machine. The checks read both the window and the player's records, and rely on the seconds of
 * game time run before them.
 */
import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { I18n } from '@/game/common/i18n';
import { ItemId, UIName } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import { PaymentUtility } from '@/services/payment-utility';
import { JumpUtil } from '@/ui/jump-util';

type Player = Awaited<ReturnType<typeof openMainScreen>>['player'];

const { GAME_CONSOLE, GAME_CONSOLE_REWARDS } = UIName;
/** Seconds until the capsules are open and their prizes can be put away. */
const DRAW_SECONDS = 5;
const top = () => Zorv.uiManager.getTop()?.uiname;
const text = (path: string) => viewOf(GAME_CONSOLE).child<UIText>(path)!.text;
const left = ({ blindBox }: Player) => blindBox.pool.filter(({ status }) => status === 0).length;

/** `prizes`: how many are left in the machine; without it, a new pool. */
async function openMachine({ coins = 0, gems = 0, prizes = 0, free = 0 }, id = 24) {
  const session = await openMainScreen({
    change: (player) => {
      Object.assign(player, { level: 3, mainTask: { id, progress: 0, status: 0 } });
      Object.assign(player.bag, { [ItemId.LUCKY_COIN]: coins, [ItemId.GEM]: gems });
      // A draw already counted for today takes the free one away.
      if (!free) player.today.freeDraw = 1;
      // The undrawn prizes come first: 2 gives places 0 and 1 the status 0, and the other 18 the
      // status 1.
      if (prizes)
        player.blindBox.pool = Array.from({ length: 20 }, (_, at) => ({ id: 1, status: at < prizes ? 0 : 1 }));
    },
  });
  JumpUtil.jump('GameConsole');
  await game.run(2);
  return session;
}

async function draw(button: string) {
  await tap(GAME_CONSOLE, button);
  // The capsules open after 2.34 seconds and the prizes lock the screen for 2 more, 4.34 in all.
  await game.run(DRAW_SECONDS);
}

async function putAway() {
  // More than one window can lie there, such as a basket's contents over the prizes, so this goes
  // on until the machine is on top.
  while (top() !== GAME_CONSOLE) {
    const view = viewOf(top() as UIName);
    await tap(top() as UIName, view.child('BtnClose') ? 'BtnClose' : 'Mask');
    await game.run(1);
  }
}

test('the first draw of the day is free and finishes the first task of the machine', async () => {
  const session = await openMachine({ free: 1 });
  const post = vi.spyOn(session.net, 'post');
  expect(viewOf(GAME_CONSOLE).controller('StateCtrl')!.page).toBe(0);
  await tap(GAME_CONSOLE, 'btnPlayOne');
  // The second tap and the close button are both refused while the first draw runs: one post, and
  // the window stays.
  await tap(GAME_CONSOLE, 'btnPlayOne');
  await tap(GAME_CONSOLE, 'BtnClose');
  await game.run(DRAW_SECONDS);
  expect([top(), post.mock.calls.length, left(session.player)]).toEqual([GAME_CONSOLE_REWARDS, 1, 19]);
  expect(session.player.mainTask.status).toBe(1);
  await putAway();
  expect(viewOf(GAME_CONSOLE).controller('StateCtrl')!.page).toBe(1);
});

test('who taps on and on draws for the last coin, but not for gems before he has paused', async () => {
  const session = await openMachine({ coins: 1, gems: 1000 });
  const button = viewOf(GAME_CONSOLE).child('btnPlayOne')!.node;
  const tapFor = async (seconds: number) => {
    for (let time = 0; time < seconds; time += 0.5) {
      tapOn(button);
      await game.run(0.5);
    }
  };
  const say = vi.spyOn(messages, 'toast');
  // The coin pays for the first draw, and the taps that go on after it must not spend gems: 20
  // less 1 leaves 19.
  await tapFor(15);
  expect([top(), left(session.player), say.mock.lastCall]).toEqual([GAME_CONSOLE, 19, [I18n.t('请先看一下价格')]]);
  await game.run(1);
  // After a second without taps, a single draw takes gems with no question.
  await tapFor(1);
  expect(left(session.player)).toBe(18);
});

test('gems stand in for missing coins, after a question that can be switched off for today', async () => {
  const session = await openMachine({ coins: 3, gems: 1000 });
  // Two of five coins are missing, so the label holds a gem price; slice drops the `x`.
  const price = Number(text('btnPlayMore.lbNums').slice(1));
  expect([text('btnPlayOne.lbNums'), price > 0]).toEqual(['x1', true]);

  await tap(GAME_CONSOLE, 'btnPlayMore');
  expect(top()).toBe(UIName.RES_NOT_ENOUGH);
  // Closing the question counts as a no, so no prize may leave the pool.
  await tap(UIName.RES_NOT_ENOUGH, 'BtnClose');
  await game.run(1);
  await tap(GAME_CONSOLE, 'btnPlayMore');
  expect([top(), left(session.player)], 'who has refused is asked again').toEqual([UIName.RES_NOT_ENOUGH, 20]);
  await tap(UIName.RES_NOT_ENOUGH, 'btnConfirm');
  await game.run(DRAW_SECONDS);
  expect([left(session.player), viewOf(GAME_CONSOLE_REWARDS).controller('StateCtrl')!.page]).toEqual([15, 4]);
  expect(session.player.bag[ItemId.LUCKY_COIN] ?? 0).toBe(0);
  await putAway();
  // No coin is left, yet this time the draw goes through without the question.
  await draw('btnPlayMore');
  // The tenth draw brings a coin of its own.
  expect([top(), left(session.player), session.player.bag[ItemId.LUCKY_COIN]]).toEqual([UIName.REWARDS, 10, 1]);
});

test('what was in a basket lies below the other prizes', async () => {
  const BASKET = 12;
  const { player } = await openMachine({ coins: 5, prizes: 5 });
  // With five prizes left and five drawn, the one in place 0 is certain to come out.
  player.blindBox.pool[0]!.id = BASKET;
  await draw('btnPlayMore');
  const prizes = ['n8', 'n9', 'n10', 'n11', 'n12'].map((slot) => viewOf(GAME_CONSOLE_REWARDS).child(slot)!.area);
  const card = viewOf(UIName.REWARDS).child('BtnClose')!.area;
  expect(Math.max(...prizes.map(({ y, height }) => y + height))).toBeLessThanOrEqual(card.y);
});

test('the last capsules are drawn together, and new ones come', async () => {
  const session = await openMachine({ coins: 5, prizes: 2 });
  expect(text('btnPlayMore.lbNums')).toBe('x2');
  await draw('btnPlayMore');
  await putAway();
  // 5 coins less 2 leave 3, and the emptied pool has been dealt again with 20.
  expect([session.player.bag[ItemId.LUCKY_COIN], left(session.player)]).toEqual([3, 20]);
});

test('the last capsule has one button', async () => {
  const session = await openMachine({ coins: 5, prizes: 1 });
  // With one capsule left both buttons would draw the same, so the second is off.
  expect(viewOf(GAME_CONSOLE).child('btnPlayMore')!.node.running).toBe(false);
  await draw('btnPlayOne');
  await putAway();
  expect([left(session.player), viewOf(GAME_CONSOLE).child('btnPlayMore')!.node.running]).toEqual([20, true]);
});

test('without coins and gems the shop opens', async () => {
  await openMachine({});
  await tap(GAME_CONSOLE, 'btnPlayOne');
  expect(top()).toBe(UIName.QUICK_SHOP);
});

test('a lost answer gives the buttons back', async () => {
  const session = await openMachine({ coins: 5 });
  const lottery = vi.spyOn(session.net, 'reqGameConsoleLottery').mockResolvedValue(null);
  await tap(GAME_CONSOLE, 'btnPlayMore');
  await tap(GAME_CONSOLE, 'btnPlayOne');
  // The second request shows that the first failure freed the buttons; the close below shows that
  // the window is free again too.
  expect(lottery.mock.calls).toEqual([[5], [1]]);
  await tap(GAME_CONSOLE, 'BtnClose');
  expect(top()).toBeUndefined();
});

test('the toy card is bought at the machine, which counts its coins at once', async () => {
  await openMachine({ coins: 2 });
  await tap(GAME_CONSOLE, 'btnVip');
  await game.run(1);
  await tap(UIName.PAILIAN, 'vip.btnBuy');
  await game.run(3);
  // 2 coins before and 8 after: the purchase brings 6, and both labels follow.
  expect([text('btnLuckyCoins.title'), text('btnVip.nums')]).toEqual(['8', '幸运币 8']);
});

test('while payments are closed, nothing speaks of the card that only money buys', async () => {
  vi.spyOn(PaymentUtility, 'isPaymentClosed').mockReturnValue(true);
  await openMachine({});
  expect(viewOf(GAME_CONSOLE).child('btnVip.card')!.visible).toBe(false);
});
