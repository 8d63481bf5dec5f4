/*
 * Replies are fed to the logged-in client, and the tests read what the phone order model then
 * holds. The table of cases builds up orders letter by letter and checks where newcomers land and
 * which of them are marked for animation. The other tests follow the bonus on rewards, the flowers
 * counted in the bag, and the message at the daily limit of experience.
 */
import { logIn, receive } from '@test/fixtures/logged-in';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { I18n } from '@/game/common/i18n';
import { ItemId, NetHttpApi } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import { GardenOrderModel } from './garden-order-model';

const { GARDEN_V2_GET_PHONE_ORDER_LIST, GARDEN_V2_SUBMIT_PHONE_ORDER, GET_GARDEN_INFO } = NetHttpApi;
const orders = () => GameSystem.get(GardenOrderModel).getFlowerOrdersList();

/** One letter an order; later letters stand for earlier rows. */
const listOf = (letters: string) =>
  [...letters].map((letter) => {
    // `A` becomes 65 with row 35 and `B` becomes 66 with row 34, so sorting by row turns ABC into
    // CBA. That tells a sorted list from one that has kept its places.
    const orderUniqueId = letter.charCodeAt(0);
    return { orderUniqueId, cfgId: 100 - orderUniqueId, customerId: 20, leftTime: 60 };
  });
const shown = () => orders().map(({ orderUniqueId }) => String.fromCharCode(orderUniqueId));
const fresh = () => orders().map(({ needPlayAnimation }) => Number(needPlayAnimation));

test.each([
  ['one of A, B, C is replaced in its place', 'BCD', 'DBC', [1, 0, 0]],
  ['two are replaced in turn', 'CDE', 'DEC', [1, 1, 0]],
  ['a place left over closes up', 'CD', 'DC', [1, 0]],
  ['one too many goes to the end', 'ABCDE', 'ABCDE', [0, 0, 0, 1, 1]],
  ['all are new: by their rows', 'DEF', 'FED', [1, 1, 1]],
  ['none is new: by their rows', 'ABC', 'CBA', [1, 1, 1]],
  ['none is left', '', '', []],
])('%s', async (_case, next, expected, isFresh) => {
  await logIn();
  // Orders arrive one at a time so that A, B and C take places in that order. Sent together to an
  // empty model they would all be new and get sorted to CBA.
  for (const letters of ['A', 'AB', 'ABC', next])
    await receive(GARDEN_V2_SUBMIT_PHONE_ORDER, { orderInfoList: listOf(letters) });
  expect([shown().join(''), fresh()]).toEqual([expected, isFresh]);
});

test('a bonus raises what orders pay, and stays', async () => {
  await logIn();
  const paidWith = async (itemAttr46PhoneOrderBonus: number) => {
    const orderInfoList = [{ orderUniqueId: 1, cfgId: 2, customerId: 20, leftTime: 60 }];
    await receive(GARDEN_V2_GET_PHONE_ORDER_LIST, { dayRefreshCnt: 0, itemAttr46PhoneOrderBonus, orderInfoList });
    return orders()[0]!.rewards.map(({ nums }) => nums);
  };
  // A bonus of 20 makes the factor 1.2, so 5 and 15 become 6 and 18. The last 0 counts as no bonus
  // and leaves that factor in force.
  expect([await paidWith(0), await paidWith(20), await paidWith(0)]).toEqual([
    [5, 15],
    [6, 18],
    [6, 18],
  ]);
});

test('an order is ready once the bag holds its flowers', async () => {
  await logIn();
  const orderInfoList = [{ orderUniqueId: 1, cfgId: 2, customerId: 20, leftTime: 60 }];
  await receive(GARDEN_V2_GET_PHONE_ORDER_LIST, { dayRefreshCnt: 3, orderInfoList });
  const isReadyWith = async (nums: number) => {
    await receive(NetHttpApi.GET_BAG, { bagList: [{ id: 62001, nums }] });
    return orders()[0]!.canGetRewards();
  };
  expect([await isReadyWith(3), await isReadyWith(4)]).toEqual([false, true]);
  expect([GameSystem.get(GardenOrderModel).getTodayRefreshedTimes(), orders()[0]!.getTotalNeedFlowers()]).toEqual([
    3, 4,
  ]);
});

test('the player hears when no more experience can be earned today', async () => {
  await logIn();
  const toast = vi.spyOn(messages, 'toast').mockImplementation(() => {});
  // The count starts at 290. The first submission makes it 295 without a message, the second makes
  // it 300 and brings one, so the limit lies above 295 and at most at 300.
  await receive(GET_GARDEN_INFO, { baseInfo: { horticultureExpCountToday: 290 } });
  const submit = (rewards?: object[]) =>
    receive(GARDEN_V2_SUBMIT_PHONE_ORDER, { orderInfoList: [], rewardChangeInfo: { rewards } });
  const experience = [{ id: ItemId.GARDEN_VALUE, nums: 5 }];
  await submit(experience);
  expect(toast).not.toHaveBeenCalled();
  await submit(experience);
  // An empty list of rewards adds nothing but still compares the count with the limit, hence the
  // second message. Without a list there is no comparison.
  await submit([]);
  await submit();
  expect(toast.mock.calls).toEqual([[I18n.t('KEY_EXPGET_Garden001')], [I18n.t('KEY_EXPGET_Garden001')]]);
});
