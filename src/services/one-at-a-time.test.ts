/*
 * Checks the lock of oneAtATime together with the sign that tells the player he is waiting. The
 * requests go to a simulated server whose answers the tests hold back, and time passes only as the
 * scheduler is ticked, so each test decides what comes first: the moment after which the sign
 * appears, another tap or the answer. The sign is watched through the spies on toast and endToast.
 */
import { game } from '@engine/game';
import { host } from '@engine/host';
import { scheduler } from '@engine/scheduler';
import { answerRequests, SteppedClock } from '@engine/testing';
import { beforeEach, expect, test, vi } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import { NetHttpApi } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import { WaitingForNext } from '@/game/widgets/waiting-for-next';
import { oneAtATime } from './one-at-a-time';

let toast: ReturnType<typeof vi.spyOn>;

const ask = (path = NetHttpApi.SHOP_BUY) => NetRequest.getInstance().post(path, {} as never);

beforeEach(() => {
  host.clock = new SteppedClock(0);
  freshGame();
  // Spying again on a method that is still spied on gives the same spy, so calls counted by an
  // earlier test have to be dropped.
  toast = vi.spyOn(messages, 'toast').mockReset();
});

test('who waits for the server is told so after a moment, and whenever he taps again, until the answer has come', async () => {
  let answer = (_: { status: number; text: string }) => {};
  host.createRequest = answerRequests(() => new Promise((resolve) => (answer = resolve)));
  const endToast = vi.spyOn(messages, 'endToast').mockReset();
  const once = oneAtATime();
  const buy = () => once(() => ask());
  const bought = buy();
  // The second tap is dropped and gives undefined at once, but the sign still waits for its moment
  // to pass.
  expect(await buy()).toBeUndefined();
  expect(toast).not.toHaveBeenCalled();
  scheduler.tick(1);
  expect(toast).toHaveBeenCalledTimes(1);
  await buy();
  expect([toast.mock.calls.length, endToast.mock.calls.length]).toEqual([2, 0]);
  answer({ status: 200, text: '{"code":0}' });
  // The lock ends the sign in its finally block, before this promise settles, so endToast can be
  // checked right after it.
  await bought;
  expect(endToast).toHaveBeenCalledOnce();
});

test('a cover that says so already is followed by the sign if the answer takes longer', () => {
  host.createRequest = answerRequests(() => new Promise(() => {}));
  const cover = vi.spyOn(WaitingForNext, 'isShown', 'get').mockReturnValue(true);
  void oneAtATime()(() => ask());
  scheduler.tick(5);
  expect(toast).not.toHaveBeenCalled();
  cover.mockReturnValue(false);
  scheduler.tick(1);
  expect(toast).toHaveBeenCalledTimes(1);
});

test('of several rows one speaks for all, until each has its answer', async () => {
  const answers: ((_: { status: number; text: string }) => void)[] = [];
  host.createRequest = answerRequests(() => new Promise((resolve) => answers.push(resolve)));
  const endToast = vi.spyOn(messages, 'endToast').mockReset();
  const once = oneAtATime();
  const rows = [1, 2, 3].map((row) => once(() => ask(), row));
  const said = () => [toast.mock.calls.length, endToast.mock.calls.length];
  scheduler.tick(1);
  expect(said()).toEqual([1, 0]);
  // Pairs of toast and endToast counts. Row 1 answers first and changes nothing, as row 0 speaks
  // for all. When row 0 is done its sign ends, and a tick later row 2, now the first in the map,
  // shows its own: [2, 1]. Its answer ends that one, too: [2, 2].
  for (const [row, counts] of [
    [1, [1, 0]],
    [0, [2, 1]],
    [2, [2, 2]],
  ] as const) {
    answers[row]!({ status: 200, text: '{"code":0}' });
    await rows[row];
    scheduler.tick(1);
    expect(said()).toEqual(counts);
  }
});

test('while two taps wait for the server, the first answer does not end the sign', async () => {
  const answers: ((_: { status: number; text: string }) => void)[] = [];
  host.createRequest = answerRequests(() => new Promise((resolve) => answers.push(resolve)));
  const endToast = vi.spyOn(messages, 'endToast').mockReset();
  const waits = [oneAtATime()(() => ask()), oneAtATime()(() => ask())];
  scheduler.tick(1);
  for (const [index, wait] of waits.entries()) {
    answers[index]!({ status: 200, text: '{"code":0}' });
    await wait;
    // The index is also the expected count: 0 after the first answer, 1 after the second. The two
    // locks share no map, yet the sign has to outlast both.
    expect(endToast).toHaveBeenCalledTimes(index);
  }
});

test('a question that comes first is no waiting, whatever the restaurant asks for meanwhile; the request after it is', async () => {
  host.createRequest = answerRequests(() => new Promise(() => {}));
  let answer = () => {};
  const question = new Promise<void>((resolve) => {
    answer = resolve;
  });
  const once = oneAtATime();
  void once(async () => {
    await question;
    await ask();
  });
  for (const path of [NetHttpApi.DISH_SELL, NetHttpApi.GET_RED_POINT, NetHttpApi.SHOP_ORDER_REWARD]) void ask(path);
  scheduler.tick(5);
  // A tap during the question is dropped like any other, but must not bring up the sign either.
  await once(async () => {});
  expect(toast).not.toHaveBeenCalled();
  answer();
  // The work has awaited the same promise earlier and so resumes first: its request is out before
  // the tick.
  await question;
  scheduler.tick(1);
  expect(toast).toHaveBeenCalledTimes(1);
});

test('whoever taps before the network of a phone that woke up is back is told so, too', async () => {
  host.createRequest = answerRequests(async ({ address }) => {
    // Only the login gets an answer. Whatever is asked for afterwards fails as it would without a
    // network.
    if (!address.endsWith(NetHttpApi.ENTER_GAME)) throw new Error('There is no network yet');
    return { status: 200, text: '{"code":0,"session":"abc","roleId":1}' };
  });
  await NetRequest.getInstance().reqEnterGame('ticket', '', '');
  game.emit('show');
  void oneAtATime()(() => ask());
  scheduler.tick(1);
  expect(toast).toHaveBeenCalledTimes(1);
});
