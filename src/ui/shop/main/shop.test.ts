/*
 * Plays the shop through its window: a test opens it, taps on nodes, lets game time run, and then
 * compares the bag, the controller pages and the spied requests. Most requests run through to the
 * server code, so a prize is forced by mocking `Turn.prototype.pick`, and a lost answer by mocking
 * the request itself. `openShop` prepares the player and must come first, since the helpers below
 * look things up in the open window. They look anew at each call, because lists and cells may
 * change after a purchase, a refresh or a reopening.
 */
import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { Turn } from '@server/turn';
import { openFunctions, redDot } from '@test/fixtures/logged-in';
import { openMainScreen, viewOf } from '@test/fixtures/main-screen';
import type { UIButton, UIList, UIObject, UIPanel, UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { HttpUtility } from '@/framework/net/http-utility';
import { Configs } from '@/game/common/configs';
import { CostType } from '@/game/common/cost-type';
import { I18n } from '@/game/common/i18n';
import { FuncId, ItemId, RedDotNames, ShopTabType, ShopType, ShopVipIds, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { messages } from '@/game/widgets/messages';
import { BagModel } from '@/models/bag/bag-model';
import { FuncModel } from '@/models/functions/func-model';
import { ShopModel } from '@/models/shop/shop-model';
import { ShopCloverInfo } from '@/models/shop/shop-token-info';
import { AdsUtility } from '@/services/ads-utility';
import { tokenRows } from './token-rows';

/**
 * Derived from the parameter of `openMainScreen`, so that a change to its options shows up here as
 * a type error.
 */
type Change = NonNullable<NonNullable<Parameters<typeof openMainScreen>[0]>['change']>;

const held = (item: ItemId) => Zorv.modelManager.getModel(BagModel)!.getItemNumsById(item);
const shop = () => Zorv.modelManager.getModel(ShopModel)!;

/**
 * The purse is filled before the test's own `change` runs, so a test can overwrite these amounts
 * or add shop data to the same player. They matter to the sums below: 600 of the garden currency
 * pays for one purchase of 400, not for two.
 */
async function openShop(tab?: ShopTabType, subTab?: number, change?: Change) {
  const session = await openMainScreen({
    change: (player) => {
      openFunctions(player);
      Object.assign(player.bag, { [ItemId.GEM]: 1000, [ItemId.COIN]: 1e6, [ItemId.GARDEN_CURRENCY]: 600 });
      change?.(player);
    },
  });
  // A video counts as watched at once; without this mock the steps paid by video would wait for a
  // real advertisement.
  vi.spyOn(AdsUtility, 'watch').mockResolvedValue(CostType.VIDEO);
  await Zorv.uiManager.show(UIName.SHOP, tab, subTab);
  await game.run(0.5);
  return session;
}

/**
 * The named child is a holder and the page proper is its first child, so this works only once that
 * page has been put in. `isShown` asks the holder instead, and so can also be used for pages not
 * opened yet.
 */
const page = (name: string) => viewOf(UIName.SHOP).child<UIPanel>(name)!.children[0] as UIPanel;
const listOf = (pageName: string, name = 'list') => page(pageName).child<UIList<{ id: number }>>(name)!;
const isShown = (name: string) => viewOf(UIName.SHOP).child(name)!.node.running;

/** Later than the second tap of a double tap, which nobody hears right after a window has closed. */
async function press(object: UIObject, seconds = 0.6) {
  await game.run(0.4);
  tapOn(object.node);
  await game.run(seconds);
}

/**
 * Scrolls first, so that the cell asked for is one in view. An id that is not listed gives index
 * -1, so ask only for goods on sale. Fetch the cell again after each purchase instead of keeping
 * it.
 */
function goodsCell(id: number) {
  const list = listOf('PageGoods');
  const index = list.items.findIndex((goods) => goods.id === id);
  list.scrollTo(index);
  return list.cellAt(index)!;
}

/** The look of a cell's button, and what stands on it. */
const offerOf = (cell: UIPanel) => [cell.controller('BuyCtrl')!.page, cell.child<UIButton>('btnBuy')!.title];

// Expected pages of `BuyCtrl`: 2 for free goods, 1 for a video, 0 for gems, 4 when nothing is
// left. The first tap is sent without waiting and `press` adds a second one 0.4 seconds later; a
// single request must come of both.
test('goods are taken free, for a video or for gems until they are gone, and two taps buy once', async () => {
  const { net } = await openShop(undefined, 0, ({ shop }) => {
    shop.goods = { 1: 0, 2: 0, 3: 0 };
  });
  expect([isShown('PageGoods'), offerOf(goodsCell(1))[0]]).toEqual([true, 2]);
  // Taken once, before anything is bought, so the later sums run from here: 10 gems won and three
  // purchases at 15 make 10 - 45 = -35 at the end.
  const [gems, coins] = [held(ItemId.GEM), held(ItemId.COIN)];
  const buy = vi.spyOn(net, 'reqShopBuy');
  tapOn(goodsCell(1).child('btnBuy')!.node);
  await press(goodsCell(1).child('btnBuy')!);
  await Zorv.uiManager.close(UIName.REWARDS);
  expect([buy.mock.calls.length, held(ItemId.GEM) - gems, offerOf(goodsCell(1))[0]]).toEqual([1, 10, 4]);

  expect(offerOf(goodsCell(2))).toEqual([1, '(0/3)']);
  // The label has one character in front of the number, which `slice(1)` cuts off. It is read
  // before the tap, because what was promised is compared with what arrives.
  const promised = Number(goodsCell(2).child<UIText>('lbNums')!.text.slice(1));
  await press(goodsCell(2).child('btnBuy')!);
  await Zorv.uiManager.close(UIName.REWARDS);
  expect([held(ItemId.COIN) - coins, offerOf(goodsCell(2))]).toEqual([promised, [1, '(1/3)']]);

  expect(offerOf(goodsCell(3))).toEqual([0, '15']);
  // Four taps for goods that can be bought three times: the last one must cost nothing.
  for (let taps = 0; taps < 4; taps++) {
    await press(goodsCell(3).child('btnBuy')!);
    await Zorv.uiManager.close(UIName.REWARDS);
  }
  expect([held(ItemId.GEM) - gems, offerOf(goodsCell(3))[0]]).toEqual([10 - 3 * 15, 4]);
});

// The requests tell how each refresh was paid: 0 free, 1 by video, 99 by gems. The first burst of
// taps must use up the free ones and the videos and then stop, although taps go on; after a pause
// of a second the next burst may spend gems. Each burst has 15 taps, so the table must not offer
// more than 15 refreshes to either of them.
test('the goods are refreshed free, then for videos, then for gems, but not unawares, and then no more', async () => {
  const { net } = await openShop();
  const refresh = vi.spyOn(net, 'reqShopRefreshItem');
  // One of two buttons is running at a time, and which one changes during a burst, so it is looked
  // up for each tap.
  const button = () =>
    ['btnRefresh', 'btnGemRefresh'].map((name) => page('PageGoods').child(name)!).find(({ node }) => node.running)!;
  const tapOnAndOn = async () => {
    for (let taps = 0; taps < 15; taps++) await press(button(), 0.3);
  };
  await tapOnAndOn();
  const free = shop().obtainedFreeRefreshCountToday;
  // The keys 1 and 2 are those of `FOR_VIDEOS` and `FOR_GEMS` in the controller; the length of
  // each list is the number of refreshes it allows.
  const [videos, paid] = [1, 2].map((way) => shop().goodsListCount.get(way)!.length);
  const ways = [...Array(free).fill(0), ...Array(videos).fill(1)];
  expect(refresh.mock.calls.flat()).toEqual(ways);
  await game.run(1);
  await tapOnAndOn();
  expect(refresh.mock.calls.flat()).toEqual([...ways, ...Array(paid).fill(99)]);
  expect(button().greyed).toBe(true);
});

// No game time passes between the two taps, so the refresh is asked for while the purchase is
// still under way. It has to be dropped, not put off: after the rewards are closed, one more tap
// gives exactly one request.
test('the goods stay while one of them is bought', async () => {
  const { net } = await openShop(undefined, 0, ({ shop }) => {
    shop.goods = { 1: 0 };
  });
  const refresh = vi.spyOn(net, 'reqShopRefreshItem');
  const button = page('PageGoods').child('btnRefresh')!;
  tapOn(goodsCell(1).child('btnBuy')!.node);
  tapOn(button.node);
  await game.run(0.6);
  expect(refresh).not.toHaveBeenCalled();
  await Zorv.uiManager.close(UIName.REWARDS);
  await press(button);
  expect(refresh).toHaveBeenCalledOnce();
});

test('goods that the server no longer has make way for those it has', async () => {
  const { server, player } = await openShop();
  const [{ id }] = listOf('PageGoods').items as [{ id: number }];
  // Taken away on the server after the client has listed it. The purchase is then refused, and the
  // controller answers a refusal with `reqShopSync`, which brings the list up to date.
  server.change(player, (turn) => {
    delete turn.player.shop.goods[id];
  });
  await press(goodsCell(id).child('btnBuy')!);
  expect(listOf('PageGoods').items.some((goods) => goods.id === id)).toBe(false);
});

test('the wheel stops on what was won, and neither window nor counter tells of it before', async () => {
  const { net } = await openShop(ShopTabType.LuckyWheel);
  const spin = vi.spyOn(net, 'sendShopGachaReq');
  const gems = () => viewOf(UIName.SHOP).child<UIButton>('gems')!.title;
  const button = () => page('PageLuckyWheel').child<UIButton>('btnLottery')!;
  expect([button().title, button().controller('FreeCtrl')!.page]).toEqual(['15/15', 0]);
  for (const costType of [0, 1]) {
    const before = gems();
    // Set anew in each round, because it holds for one pick; both spins win the last row of the
    // table.
    vi.spyOn(Turn.prototype, 'pick').mockReturnValueOnce(Configs.get('ShopGacha')!.at(-1));
    tapOn(button().node);
    await press(button(), 2);
    expect([spin.mock.lastCall, viewOf(UIName.REWARDS), gems()]).toEqual([[costType], undefined, before]);
    await game.run(2);
    expect(viewOf(UIName.REWARDS)).toBeDefined();
    expect(gems()).toBe(String(Number(before) + 100));
    // The reply names the prize by id, while the wheel works by place. A sector has 36 degrees:
    // for place 3 the wheel must stand at 252, since 252 + 108 is a full turn.
    const { cfgId } = (await spin.mock.results.at(-1)!.value)!;
    const won = Configs.get('ShopGacha')!.findIndex(({ ID }) => ID === cfgId);
    expect((page('PageLuckyWheel').child('wheel')!.angle + 36 * won) % 360).toBeCloseTo(0);
    await Zorv.uiManager.close(UIName.REWARDS);
  }
  expect([spin.mock.calls.length, button().title]).toEqual([2, '13/15']);
});

test('a wheel that has turned does not cover the tabs above it', async () => {
  await openShop(ShopTabType.LuckyWheel);
  // The angle is set by hand, three sectors or 108 degrees, so no spin is needed and no rewards
  // window stands in the way of the tap.
  page('PageLuckyWheel').child('wheel')!.angle = 3 * 36;
  await press(viewOf(UIName.SHOP).child<UIList>('typeList')!.cellAt(1)!);
  expect(isShown('PageTokens')).toBe(true);
});

// Id 404 is not on the wheel, so the controller hands index -1 to the wheel. The rewards must
// still open, and within the 0.6 seconds that `press` waits, not after a full spin.
test('a prize that the wheel does not show is told of all the same', async () => {
  const { net } = await openShop(ShopTabType.LuckyWheel);
  const rewardChangeInfo = { rewards: [{ id: ItemId.GEM, nums: 5 }] };
  vi.spyOn(net, 'sendShopGachaReq').mockResolvedValueOnce({ code: 0, cfgId: 404, rewardChangeInfo } as never);
  await press(page('PageLuckyWheel').child('btnLottery')!);
  expect(viewOf(UIName.REWARDS)).toBeDefined();
});

test('a wheel that turns for a lost answer or a shop that closes does no harm', async () => {
  const { net } = await openShop(ShopTabType.LuckyWheel);
  // The first request is replaced by a null answer and never reaches the server; the second runs
  // through. That is why two calls are counted but one spin.
  const spin = vi.spyOn(net, 'sendShopGachaReq').mockResolvedValueOnce(null);
  const button = page('PageLuckyWheel').child('btnLottery')!;
  await press(button);
  tapOn(button.node);
  await Zorv.uiManager.close(UIName.SHOP);
  await game.run(4);
  expect([spin.mock.calls.length, shop().luckyWheelNums]).toEqual([2, 1]);
  expect(viewOf(UIName.REWARDS), 'who has left is told all the same').toBeDefined();
});

test('a wheel that waits long for the server says so', async () => {
  await openShop(ShopTabType.LuckyWheel);
  const toast = vi.spyOn(messages, 'toast');
  // A promise that never settles stands for a server that does not answer. It replaces the next
  // post alone.
  vi.spyOn(HttpUtility, 'post').mockReturnValueOnce(new Promise(() => {}));
  await press(page('PageLuckyWheel').child('btnLottery')!, 2);
  expect(toast).toHaveBeenCalledWith(I18n.t('KEY_WINDOW_AWAITED'), true);
});

test('the card below the wheel is the same everywhere at once, and turns tickets on the wheel into gems', async () => {
  const { net } = await openShop(ShopTabType.LuckyWheel);
  // Finds the sector whose first reward is tickets. Its label is read again later, since owning
  // the card changes what it offers.
  const tickets = Configs.get('ShopGacha')!.findIndex(({ Rewards }) => Rewards[0]![0] === ItemId.AD_FREE);
  const prize = () => page('PageLuckyWheel').child<UIText>(`wheel.Item${tickets}.lbNums`)!.text;
  expect(prize()).toBe('x1');
  await press(page('PageLuckyWheel').child('VipDoubleWeeklyCard.bgIcon')!, 1);
  const card = shop().getVipCard(ShopVipIds.VIP_NEW_LONG_AD_CARD)!;
  expect([card.isPurchase, card.isDayRewardDue]).toEqual([true, false]);
  expect(page('PageLuckyWheel').controller('VipDoubleWeeklyCard.PurchaseStatus')!.page).toBe(2);

  // Counted after the card is bought, so that gems which come with the card do not blur the sum.
  const gems = held(ItemId.GEM);
  // Picks by place from the rows that the server offers, not from the table as the test above
  // does: with the card owned, the same place holds 20 gems in place of a ticket.
  vi.spyOn(Turn.prototype, 'pick').mockImplementationOnce((rows) => rows[tickets]);
  await net.sendShopGachaReq(CostType.FREE);
  expect([prize(), held(ItemId.AD_FREE), held(ItemId.GEM)]).toEqual(['x20', 0, gems + 20]);
});

// Sub-shop 2 is closed here. Opening the shop on it falls back to page 0, and tapping it later
// leaves page 1 as it was.
test('clovers buy what they reach; a sub-shop that is closed leaves the other open', async () => {
  const { net } = await openShop(ShopTabType.Tokens, 2);
  const sync = vi.spyOn(net, 'reqShopSync');
  const tokens = () => page('PageTokens');
  expect(tokens().controller('TabCtrl')!.page).toBe(0);
  // Cell 0 is a heading, so the first row of goods is cell 1.
  const firstRow = listOf('PageTokens', 'commonList').cellAt(1)!;
  await press(firstRow.child('ItemGoods0.btnBuy')!);
  await Zorv.uiManager.closeAll();
  expect(held(ItemId.GARDEN_CURRENCY)).toBe(200);

  await Zorv.uiManager.show(UIName.SHOP, ShopTabType.Tokens);
  await game.run(0.5);
  // Drops the requests made while opening. Of the four taps that follow, one may lead to a
  // request: the first visit to the second sub-shop.
  sync.mockClear();
  const tabs = listOf('PageTokens', 'typeList');
  for (const tab of [1, 0, 1, 2]) await press(tabs.cellAt(tab)!);
  expect(sync.mock.calls).toEqual([[ShopType.LOVECOIN, true]]);
  expect([tokens().controller('TabCtrl')!.page, tabs.selectedIndex]).toEqual([1, 1]);
  expect(isShown('loveCoins')).toBe(true);
});

// The rewards window is kept away, so the list is compared just after the purchase. `flat()` makes
// a new array of headings and goods, which stays as it was even if the page gives the list new
// rows.
test('goods for tokens stay in their places while the player buys', async () => {
  await openShop(ShopTabType.Tokens);
  vi.spyOn(Utils, 'showRewards').mockResolvedValue();
  const rows = listOf('PageTokens', 'commonList');
  const before = rows.items.flat();
  rows.scrolled = 30;
  await press(rows.cellAt(1)!.child('ItemGoods0.btnBuy')!);
  expect(held(ItemId.GARDEN_CURRENCY)).toBe(200);
  expect([rows.items.flat(), rows.scrolled]).toEqual([before, 30]);
  await press(listOf('PageTokens', 'typeList').cellAt(1)!);
  expect(rows.scrolled, 'the next shop begins with its first goods').toBe(0);
});

// Opened on the goods page, so the clover shop has not been looked at yet. Cell 1 of `typeList` is
// the tokens tab; showing it puts out the red dot, while the marks on the goods remain.
test('new goods for tokens call the player until he has looked, and stay marked as long as he does', async () => {
  await openShop(undefined, 0, ({ shop }) => {
    shop.seenLevel = { [ShopType.CLOVER]: 1 };
  });
  const isMarked = () => [...shop().cloverList.values()].some((goods) => goods.getRedDot());
  expect([isMarked(), redDot(RedDotNames.SHOP_TOKENS_CLOVER)]).toEqual([true, true]);
  await press(viewOf(UIName.SHOP).child<UIList>('typeList')!.cellAt(1)!);
  expect([isMarked(), redDot(RedDotNames.SHOP_TOKENS_CLOVER)]).toEqual([true, false]);
});

// With a limit of 1, one purchase sells a thing out. First kind 1 leads, having the smaller
// number, and the sold `goods[0]` goes behind its two neighbours. Once `goods[3]` is gone too,
// nothing of kind 1 is left, so that kind moves behind kind 2.
test('goods for tokens stand under headings, what is sold out last', () => {
  const rows = Configs.get('ShopClover')!.slice(0, 4);
  const goods = [2, 2, 2, 1].map((Type, index) => new ShopCloverInfo({ ...rows[index]!, Type, BuyLimitTime: 1 }));
  goods[0]!.updateInfo(1, []);
  expect(tokenRows(goods)).toEqual([1, [goods[3]], 2, [goods[1], goods[2], goods[0]]]);
  goods[3]!.updateInfo(1, []);
  expect(tokenRows(goods)).toEqual([2, [goods[1], goods[2], goods[0]], 1, [goods[3]]]);
});

test('a gift bought on its shelf and free gems are marked at once', async () => {
  await openShop(ShopTabType.Gift);
  const gifts = listOf('PageGift');
  const shelf = page('PageGift').controller('TabCtrl')!;
  shelf.page = 1;
  gifts.scrolled = 100;
  // The id is kept, not the entry, to tell afterwards whether the bought gift still stands first.
  const { id } = gifts.items[0]!;
  await press(gifts.cellAt(0)!.child('BtnPayment')!, 1);
  await Zorv.uiManager.close(UIName.RESEARCH_FINISH);
  await game.run(1);
  await Zorv.uiManager.close(UIName.REWARDS);
  expect(gifts.items[0]!.id, 'nothing else moves under his finger').toBe(id);
  expect(gifts.cellAt(0)!.controller('PurchaseCtrl')!.page).toBe(0);
  expect([shelf.page, gifts.scrolled], 'the player stays where he was').toEqual([1, 100]);

  await press(viewOf(UIName.SHOP).child<UIList>('typeList')!.cellAt(4)!);
  const gems = held(ItemId.GEM);
  const free = () => listOf('PageCurrency').cellAt(0)!;
  await press(free().child('btnFreeGet')!);
  expect([held(ItemId.GEM) - gems, free().controller('StateCtrl')!.page]).toEqual([10, 1]);
});

// The refusal has to come from the lock of the wheel, and the goods page must stay. Reopening on
// the same day asks the server for nothing; a day later it asks once, for the whole shop.
test('a tab that is locked says why, and yesterday is over when the shop opens', async () => {
  const { net } = await openShop();
  const isUnlocked = vi.spyOn(GameSystem.get(FuncModel), 'isUnlockFuncTips').mockReturnValue(false);
  await press(viewOf(UIName.SHOP).child<UIList>('typeList')!.cellAt(2)!);
  expect([isUnlocked.mock.calls, isShown('PageGoods')]).toEqual([[[FuncId.SHOP_LUCKY_WHEEL]], true]);
  await Zorv.uiManager.close(UIName.SHOP);
  const sync = vi.spyOn(net, 'reqShopSync');
  await Zorv.uiManager.show(UIName.SHOP);
  expect(sync).not.toHaveBeenCalled();
  await Zorv.uiManager.close(UIName.SHOP);
  // The inner call still gives the real time, because the mocked value takes effect only after the
  // sum is worked out. From then on the clock stands still, one day ahead.
  vi.spyOn(Zorv.timeSync, 'getServerTime').mockReturnValue(Zorv.timeSync.getServerTime() + 86400);
  await Zorv.uiManager.show(UIName.SHOP);
  expect(sync).toHaveBeenCalledExactlyOnceWith(ShopType.NONE);
});
