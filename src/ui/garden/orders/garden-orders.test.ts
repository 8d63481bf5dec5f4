/*
 * Plays through the garden's orders by tapping on the real windows and letting game time run:
 * orders by phone, vases, and the court. `openGarden` prepares a player with a known bag, and
 * `openPhone` and `openVase` build on it and open their window. Each takes a `change` callback
 * that is applied last, so a test can override the defaults. Spies on the `net` of the session
 * count the requests, while the bag, the pages of controllers and the open windows show what the
 * player would see.
 */
import { game } from '@engine/game';
import { host } from '@engine/host';
import { tapOn } from '@engine/testing';
import { Label } from '@engine/text';
import type { Player } from '@server/player';
import { openFunctions } from '@test/fixtures/logged-in';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIList, UIPanel, UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import type { Count } from '@/game/common/records';
import { FurnitureId, ItemId, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import type { GardenOrderInfo } from '@/models/garden/orders/garden-order-info';
import { StickFlowerConditionInfo } from '@/models/garden/orders/stick-flower-condition-info';
import { StickModel } from '@/models/garden/orders/stick-model';
import { shareFlowers } from './wanted-flowers';

const {
  COURT_ORDER,
  COURT_ORDER_PREVIEW,
  GARDEN_ORDER,
  GARDEN_VASE,
  ITEM_GET_WAY,
  MULTIPLE_REWARDS,
  QUICK_SHOP,
  REWARDS,
} = UIName;
const [SUNFLOWER, TULIP] = [62001, 62002];
const { GARDEN_CURRENCY, GEM } = ItemId;
const GUEST = 20;

/** Somebody whose garden has been open for a while. */
function openGarden(change: (player: Player) => void) {
  return openMainScreen({
    change: (player) => {
      openFunctions(player);
      player.garden.level = 3;
      player.garden.flowers = [1, 2];
      // Starts from nothing, so that the amounts checked later come only from the test itself.
      Object.assign(player.bag, { [SUNFLOWER]: 0, [TULIP]: 0, [GEM]: 0, [GARDEN_CURRENCY]: 0 });
      change(player);
    },
  });
}

const page = (name: UIName, controller: string) => viewOf(name).controller(controller)!.page;
const cell = (name: UIName, list: string, index: number) => viewOf(name).child<UIList>(list)!.cellAt<UIPanel>(index)!;

/**
 * No game time passes between the two taps, so the second lands while the first is still being
 * dealt with. That is how the tests prove that something is paid or claimed once.
 */
async function tapTwice(object: { node: Parameters<typeof tapOn>[0] }) {
  tapOn(object.node);
  tapOn(object.node);
  await game.run(1.5);
}

/**
 * Gives the rewards window half a second to appear before closing it, and half a second more for
 * what follows its closing.
 */
async function putRewardsAway() {
  await game.run(0.5);
  await Zorv.uiManager.close(REWARDS);
  await game.run(0.5);
}

// By phone

const ordersFor = (...cfgIds: number[]) =>
  cfgIds.map((cfgId, index) => ({
    cfgId,
    orderUniqueId: 900 + index,
    customerId: GUEST,
    endsAt: Math.floor(host.clock.now() / 1000) + 60 * (index + 1),
  }));

async function openPhone(change: (player: Player) => void) {
  const session = await openGarden((player) => {
    // Their unique ids are 900 to 903, and they end 60, 120, 180 and 240 seconds from now.
    player.garden.phoneOrders = ordersFor(1, 2, 3, 4);
    change(player);
  });
  await Zorv.uiManager.show(GARDEN_ORDER);
  await game.run(1);
  return session;
}

/**
 * Read from the list anew at each call, since a delivery or a refresh puts other orders into it.
 */
const phoneOrders = () => viewOf(GARDEN_ORDER).child<UIList<GardenOrderInfo>>('list')!.items;

test('a phone order pays once, and only the one in its place is new', async () => {
  const { net } = await openPhone(({ bag }) => {
    bag[SUNFLOWER] = 3;
  });
  const submit = vi.spyOn(net, 'reqSubmitPhoneOrder');
  await tapTwice(cell(GARDEN_ORDER, 'list', 0).child('btnConfirm')!);
  expect(submit).toHaveBeenCalledExactlyOnceWith(900);
  // The order takes 2 of the 3 sunflowers and brings 3 of the garden's currency. A second payment
  // would show in either number.
  expect([Utils.getItemNums(SUNFLOWER), Utils.getItemNums(GARDEN_CURRENCY)]).toEqual([1, 3]);
  expect(phoneOrders().map(({ needPlayAnimation }) => needPlayAnimation)).toEqual([true, false, false, false]);

  await putRewardsAway();
  // The single sunflower that is left isn't enough for the second order, so its card is on page 1
  // and its button sends nothing.
  const short = cell(GARDEN_ORDER, 'list', 1);
  expect(short.controller('StateCtrl')!.page).toBe(1);
  await tapTwice(short.child('btnConfirm')!);
  expect(submit).toHaveBeenCalledOnce();
  // A tap on the missing flower, unlike one on the button, leads to where more can be had.
  tapOn(short.child<UIList>('list')!.cellAt(0)!.node);
  await game.run(0.5);
  expect(viewOf(ITEM_GET_WAY)).toBeDefined();
});

test('other orders come only when what was delivered has arrived', async () => {
  const { net } = await openPhone(({ bag }) => {
    bag[SUNFLOWER] = 3;
  });
  // Bound before the spy takes its place, so that the delayed version below can still reach the
  // real request.
  const submit = net.reqSubmitPhoneOrder.bind(net);
  vi.spyOn(net, 'reqSubmitPhoneOrder').mockImplementationOnce(async (id) => {
    await Zorv.Utility.waitSync(2);
    return submit(id);
  });
  const refresh = vi.spyOn(net, 'reqFreshPhoneOrder');
  tapOn(cell(GARDEN_ORDER, 'list', 0).child('btnConfirm')!.node);
  // The delivery takes 2 seconds and this waits 1.5, so the refresh has been tapped but must still
  // be held back.
  await tapTwice(viewOf(GARDEN_ORDER).child('btnRefresh')!);
  expect(refresh).not.toHaveBeenCalled();
  // Now 2.5 seconds have passed: the delivery is paid with 3, and the two taps have led to one
  // refresh.
  await game.run(1);
  expect([refresh.mock.calls.length, Utils.getItemNums(GARDEN_CURRENCY)]).toEqual([1, 3]);
});

test('another order takes the place of one that nobody has filled in time', async () => {
  await openPhone(() => {});
  const [first, second] = phoneOrders();
  // The first order ends after 60 seconds and the second after 120, so only the first may have
  // been replaced.
  await game.run(61);
  expect(phoneOrders()[0]!.orderUniqueId).not.toBe(first!.orderUniqueId);
  // `toBe` asks for the very same object, which shows that the untouched order wasn't built again.
  expect(phoneOrders()[1]).toBe(second);
});

// With 4 refreshes used, 10 gems are enough for the next and 9 are not. After 24 no request goes
// out, however many gems there are.
test.each([
  { used: 0, gems: 0, costs: [0] },
  { used: 1, gems: 0, costs: [2] },
  { used: 4, gems: 10, costs: [99] },
  { used: 4, gems: 9, costs: [] },
  { used: 24, gems: 99, costs: [] },
])('after $used refreshes, with $gems gems, the next is paid by $costs', async ({ used, gems, costs }) => {
  const { net } = await openPhone(({ today, bag }) => {
    today.phoneRefresh = used;
    bag[GEM] = gems;
    bag[ItemId.AD_FREE] = 1;
  });
  const refresh = vi.spyOn(net, 'reqFreshPhoneOrder');
  // Page 0 stands for the plain button and any other page for the one with a price in gems; the
  // tap has to go to the one in use.
  const button = page(GARDEN_ORDER, 'RefreshCtrl') ? 'btnGemRefresh' : 'btnRefresh';
  await tapTwice(viewOf(GARDEN_ORDER).child(button)!);
  expect(refresh.mock.calls).toEqual(costs.map((cost) => [cost]));
  // True for a single row, 4 used with 9 gems. Once the day's refreshes are spent, the shop must
  // stay closed.
  expect(Zorv.uiManager.isOpen(QUICK_SHOP)).toBe(used === 4 && gems < 10);
});

// Vases

async function openVase(change: (player: Player) => void) {
  const session = await openGarden((player) => {
    const order = { isUnlock: true, cfgId: 2, orderUniqueId: 700, customerId: GUEST, status: 0 };
    // Written over the first vase, whose other fields stay as the server made them.
    Object.assign(player.garden.vases[0]!, order);
    // Exactly what this order needs: the first vase test expects none to be left.
    player.bag[SUNFLOWER] = 4;
    change(player);
  });
  const vase = GameSystem.get(StickModel).getStickFlower(FurnitureId.VASE_BEGIN)!;
  await Zorv.uiManager.show(GARDEN_VASE, vase, FurnitureId.VASE_BEGIN, 1);
  await game.run(1);
  return session;
}

test('flowers go into the vase once, the reward comes once, and the next order follows', async () => {
  const { net, server, player } = await openVase(() => {});
  const stick = vi.spyOn(net, 'reqGardenFlower');
  const claim = vi.spyOn(net, 'reqGardenFlowerReward');
  // Asks the server's own record of the guest, so the favour is checked where it is kept and not
  // on a label.
  const favour = () => server.players.get(player.roleId)!.diners.find(({ id }) => id === GUEST)!.exp;
  const before = favour();
  await tapTwice(viewOf(GARDEN_VASE).child('btnStickFlower')!);
  // One request in spite of two taps, with the order, the vase and a third argument of 1; the
  // sunflowers go from 4 to 0.
  expect([stick.mock.calls, Utils.getItemNums(SUNFLOWER)]).toEqual([[[700, FurnitureId.VASE_BEGIN, 1]], 0]);
  expect(page(GARDEN_VASE, 'StateCtrl')).toBe(2);

  await tapTwice(viewOf(GARDEN_VASE).child('btnGetRewards')!);
  const thanks = game.scene.find('Canvas/[EffectManager]')!.search(Label)!;
  expect([thanks.text, thanks.node.opacity]).toEqual([expect.stringContaining('+3'), 255]);
  // The claim names the order alone. It brings 6 of the currency and 3 points of favour, the same
  // 3 that the message announces.
  expect([claim.mock.calls, Utils.getItemNums(GARDEN_CURRENCY), favour() - before]).toEqual([[[700]], 6, 3]);
  expect(page(GARDEN_VASE, 'StateCtrl')).toBe(1);
  // One of the day's ten orders for this vase is used up.
  expect(viewOf(GARDEN_VASE).child<UIText>('lbLeftNums')!.text).toContain('9/10');
});

test.each([
  { used: 0, cost: 0 },
  { used: 1, cost: 2 },
  { used: 4, cost: 3 },
])('after $used refreshes, another order for the vase is paid by $cost', async ({ used, cost }) => {
  const { net } = await openVase(({ sinceMidnight, bag }) => {
    // Refreshes are counted for each vase by its own key, so only this vase's count is set.
    sinceMidnight[`vaseRefresh ${FurnitureId.VASE_BEGIN}`] = used;
    Object.assign(bag, { [GEM]: 10, [ItemId.AD_FREE]: 1 });
  });
  const refresh = vi.spyOn(net, 'reqRefreshGardenFlowerOrder');
  await tapTwice(viewOf(GARDEN_VASE).child('btnRefresh')!);
  expect(refresh.mock.calls).toEqual([[700, cost]]);
  // The request alone would not prove a change; the model must hold an order with another id.
  expect(GameSystem.get(StickModel).getStickFlower(FurnitureId.VASE_BEGIN)!.ordorderUniqueId).not.toBe(700);
});

test('no news takes the flowers out of the vase before the answer, but a refusal does; the last order of the day closes the vase', async () => {
  const { net } = await openVase(({ sinceMidnight }) => {
    // Nine orders are done, which makes the one in the vase the tenth and last of the day.
    sinceMidnight[`vase ${FurnitureId.VASE_BEGIN}`] = 9;
  });
  const sprig = () => viewOf(GARDEN_VASE).child('vase.icon0')!;
  // The look of a flower that is only asked for, remembered to compare with after the refusal.
  const wished = sprig().alpha;
  const refused = vi.spyOn(net, 'reqGardenFlower').mockImplementationOnce(async () => {
    // News of the vases arrives while the request is still open, and it knows nothing of the
    // flowers yet.
    await net.reqGetGardenFlowerData();
    await Zorv.Utility.waitSync(2);
    return null as never;
  });
  await tap(GARDEN_VASE, 'btnStickFlower');
  await game.run(1.5);
  // The refusal is still on its way, so the flowers have to stand in the vase at full strength
  // despite the news.
  expect([refused.mock.calls.length, sprig().alpha]).toEqual([1, 1]);
  await game.run(1.5);
  // After the refusal the vase is back at its first page and the flower looks as it did before.
  expect([page(GARDEN_VASE, 'StateCtrl'), sprig().alpha]).toEqual([0, wished]);
  // Only the first call was replaced, so this attempt reaches the real request and succeeds.
  await tap(GARDEN_VASE, 'btnStickFlower');
  await game.run(1.5);
  await tap(GARDEN_VASE, 'btnGetRewards');
  await putRewardsAway();
  expect(Zorv.uiManager.isOpen(GARDEN_VASE)).toBe(false);
});

test('a vase offers the card that doubles its gifts, and brings them at once', async () => {
  await openVase((player) => {
    player.level = 6;
  });
  const gifts = () =>
    viewOf(GARDEN_VASE)
      .child<UIList<Count>>('rewardList')!
      .items.map(({ nums }) => nums);
  const [usual] = gifts();
  await tap(GARDEN_VASE, 'btnDouble');
  await tap(UIName.PAILIAN, 'vip.bgIcon');
  await game.run(1);
  await putRewardsAway();
  // The gifts already on show are doubled without the window being opened again, and the offer
  // disappears.
  expect([gifts()[0], viewOf(GARDEN_VASE).child('btnDouble')!.visible]).toEqual([2 * usual!, false]);
});

// The court

test('the court seals an order once; its favour opens a stage, which pays once', async () => {
  const { net } = await openGarden(({ bag, collectibles, garden }) => {
    Object.assign(bag, { [SUNFLOWER]: 99, [TULIP]: 99, 62003: 99, 62004: 99 });
    garden.court.favour = 10;
    // The radio that the court sends is no news any more.
    collectibles.push({ collectionId: 1, level: 1, quality: 3 });
  });
  await Zorv.uiManager.show(COURT_ORDER);
  await game.run(1);
  const view = viewOf(COURT_ORDER);
  const commit = vi.spyOn(net, 'reqGardenV2CommitCourtOrderReq');
  const draw = vi.spyOn(net, 'reqGardenV2DrawFavorabilityRewardReq');
  const stage = () => view.child<UIPanel>('reward.reward1')!;
  expect([page(COURT_ORDER, 'TypeCtrl'), stage().controller('StateCtrl')!.page]).toEqual([0, 0]);
  await tapTwice(view.child('BtnStatus')!);
  expect(commit).toHaveBeenCalledOnce();
  expect([page(COURT_ORDER, 'TypeCtrl'), view.child('stamp')!.visible]).toEqual([1, true]);
  // The seal adds 40 to the 10 points from the start, and 50 is enough to make the first stage
  // ready.
  expect([view.child<UIText>('lbFavorability')!.text, stage().controller('StateCtrl')!.page]).toEqual(['50', 1]);

  await putRewardsAway();
  // Counted after the order's own rewards, so that the difference of 20 comes from the stage
  // alone.
  const clover = Utils.getItemNums(GARDEN_CURRENCY);
  await tapTwice(stage());
  expect([draw.mock.calls.length, Utils.getItemNums(GARDEN_CURRENCY) - clover]).toEqual([1, 20]);
  expect(stage().controller('StateCtrl')!.page).toBe(2);

  await putRewardsAway();
  await tap(COURT_ORDER, 'reward.reward4');
  // A stage that isn't ready shows its rewards when tapped and sends no request, so the count
  // stays at 1.
  expect([draw.mock.calls.length, Zorv.uiManager.isOpen(MULTIPLE_REWARDS)]).toEqual([1, true]);
  await Zorv.uiManager.close(MULTIPLE_REWARDS);
  await tap(COURT_ORDER, 'BtnOrderPreview');
  expect(Zorv.uiManager.isOpen(COURT_ORDER_PREVIEW)).toBe(true);
});

test('a flower that an order asks for twice counts once', async () => {
  await openGarden(({ bag }) => {
    bag[TULIP] = 5;
  });
  const twice = [3, 3].map((nums) => new StickFlowerConditionInfo(TULIP, nums));
  // The first condition sees all 5 tulips and sets 3 aside, which leaves 2 for the second.
  expect(shareFlowers(twice).map(({ held }) => held)).toEqual([5, 2]);
});
