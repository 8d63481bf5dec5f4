/*
 * Plays one player through a fixed list of purchases against a game server held in the test, and
 * after each one compares what the client's models hold with what a fresh login to the same server
 * finds. The test first changes the player on the server so that the purchases can go through,
 * then works down the list in order, each step building on those before it. `enter` swaps the game
 * for a new one but keeps the server, and `shops` reads whichever game is current, so its result
 * has to be copied before the next login.
 */
import { scheduler } from '@engine/scheduler';
import type { GameServer } from '@server/game-server';
import { addPassPoints } from '@server/rules/gem-pass';
import { grant } from '@server/rules/rewards';
import { triggerTimedGift } from '@server/rules/time-limit-gift';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { ChannelManager } from '@/game/channel/channel-manager';
import { Configs } from '@/game/common/configs';
import { keepQuiet, Quiet } from '@/game/common/quiet';
import { ItemId, RewardsTypeItem, ShopType } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { GemPassModel } from '@/models/gem-pass/gem-pass-model';
import { ShopGiftModel } from '@/models/shop/shop-gift-model';
import { ShopModel } from '@/models/shop/shop-model';
import { ShopProxyCoinModel } from '@/models/shop/shop-proxy-coin-model';
import { ShopQuickModel } from '@/models/shop/shop-quick-model';
import { ShopWardrobeModel } from '@/models/shop/shop-wardrobe-model';
import { ThreeDayGiftModel } from '@/models/three-day-gift/three-day-gift-model';
import { TimeLimitGiftModel } from '@/models/time-limit-gift/time-limit-gift-model';
import { PaymentUtility } from '@/services/payment-utility';
import { logIn, openFunctions, settled } from './fixtures/logged-in';

// Vitest lifts this call above the imports, so whatever imports the widget gets the stub and
// nothing is shown or closed.
vi.mock('@/game/widgets/waiting-for-next', () => ({ WaitingForNext: { show: () => {}, close: () => {} } }));

/**
 * Looked up at each call and not kept, because `enter` logs in again between the requests.
 */
const net = () => NetRequest.getInstance();
/**
 * Like the two helpers below, this returns a function: the list of steps is built while the module
 * loads, before anyone has logged in.
 */
const buy = (type: ShopType, id: number) => () => PaymentUtility.requestPurchase(type, id);
const watchFor = (type: ShopType, id: number) => () => PaymentUtility.requestRewardedVideo(type, id, '');
/**
 * The row of `Recharge` is also looked up only when the step runs, not while the list is built.
 */
const pay = (type: ShopType, id: number, recharge: number) => () =>
  PaymentUtility.requestGamePayment(type, id, Configs.get('Recharge', recharge));

/**
 * The order matters. The cards come before the reward for having both, and the gift of three days
 * is paid for before its first day is taken. Each step must also change the player, or the test
 * fails on it.
 */
const shopping: [name: string, request: () => Promise<unknown>][] = [
  ['takes free goods', buy(ShopType.GOODS, 1)],
  ['watches a video for goods', watchFor(ShopType.GOODS, 2)],
  ['buys goods for gems', buy(ShopType.GOODS, 3)],
  ['has the goods refreshed', () => net().reqShopRefreshItem(0)],
  ['has the goods refreshed for gems', () => net().reqShopRefreshItem(99)],
  ['takes the free gems', buy(ShopType.GEM, 1)],
  ['pays for gems', pay(ShopType.GEM, 2, 3)],
  ['pays for a gift', pay(ShopType.GIFT, 401, 3)],
  ['pays for clothes', pay(ShopType.WARDROBE, 5, 5)],
  ['buys coins', buy(ShopType.QUICK, 602)],
  ['buys something for a pet', buy(ShopType.PET_GOODS, 401)],
  ['pays with love coins', buy(ShopType.LOVECOIN, 201)],
  ['pays with clovers', buy(ShopType.CLOVER, 201)],
  ['pays with the coins of collectibles', buy(ShopType.COLLECTIBLE, 1)],
  ['turns the wheel', () => net().sendShopGachaReq(0)],
  ['turns it for a video', () => net().sendShopGachaReq(1)],
  ['takes what the videos have earned', () => net().reqShopAdTaskRewards(1)],
  ['takes the gems of the day', () => net().reqShopVipDailyFreeDiamondReward()],
  ['pays for a monthly card', pay(ShopType.VIP, 4017, 6)],
  ['pays for a weekly card', pay(ShopType.VIP, 4003, 5)],
  ['pays for the other card that has to be there', pay(ShopType.VIP, 4016, 9)],
  ['takes the reward for having both', () => net().reqGetVipCombinationDayRewardReq()],
  ['pays for a gift of three days', pay(ShopType.LOGIN_GIFT, 1, 5)],
  ['takes its first day', () => net().reqLogin3DayGift(1)],
  ['pays for a gift that will be gone', pay(ShopType.LIMIT_TIME_GIFT, 1, 5)],
  ['takes rewards of the gem pass', () => net().reqDiamondPassportOneKeyDrawRewards(1)],
];

test('after every purchase the models hold what the next login finds', async () => {
  let game = await logIn();
  game.server.change(game.player, (turn) => {
    openFunctions(turn.player);
    // Ids 10 to 1000 are left out, both ends included: 9 and 1001 get a million, 10 and 1000 get
    // nothing here.
    for (const { ID } of Configs.get('Item')!) if (ID < 10 || ID > 1000) turn.player.bag[ID] = 1e6;
    turn.player.bag[ItemId.GARDEN_CURRENCY] = 1e6;
    // Has to follow the loop, which would overwrite the zero if the voucher's id is among those it
    // fills.
    turn.player.bag[ItemId.CASH_VOUCHER] = 0;
    turn.player.shop.goods = { 1: 0, 2: 0, 3: 0 };
    turn.ever.set(5, 'videos');
    triggerTimedGift(turn);
    addPassPoints(turn, 200);
    grant(turn, [[RewardsTypeItem.STAFF, 7, 3]]);
  });
  // The changes were made on the server alone; only a new login brings them into the models.
  game = await enter(game.server);
  // No card is offered in place of the videos.
  keepQuiet(Quiet.VIDEO_CARD);
  for (const [name, request] of shopping) {
    const { player } = game;
    await request();
    await settled();
    // `player` is the object from before the request, so this passes only if the request left a
    // different one in its place. Without the check, a step that did nothing would agree with the
    // next login and prove nothing.
    expect(game.player, name).not.toEqual(player);
    // Copied before `enter`, since `shops` hands out the models' own lists.
    const known = structuredClone(shops());
    game = await enter(game.server);
    expect(known, name).toEqual(structuredClone(shops()));
  }
});

/** Without a moment going by, so that nothing runs out meanwhile. */
async function enter(server: GameServer) {
  const game = await logIn({ server });
  ChannelManager.instance.initialize();
  scheduler.tick(0.2);
  await settled();
  // Asked on every entry, so that the state before a purchase and the one after the next login
  // both include the tasks.
  await game.net.reqShopAdTaskList();
  return game;
}

function shops() {
  // `passMap` is listed beside its pass below, so it is compared even where copying the pass would
  // leave it out, as `structuredClone` does with accessors of a class.
  const passes = GameSystem.get(GemPassModel);
  return {
    shop: stateOf(Zorv.modelManager.getModel(ShopModel)!),
    quick: Zorv.modelManager.getModel(ShopQuickModel)!.quickList,
    wardrobe: Zorv.modelManager.getModel(ShopWardrobeModel)!.wardrobeList,
    // Those that have just come stand last, and are marked as new.
    gifts: GameSystem.get(ShopGiftModel)
      .getShowGiftList()
      .map(({ id, numberOfPurchased, refreshTime }) => ({ id, numberOfPurchased, refreshTime }))
      .toSorted((a, b) => a.id - b.id),
    tokens: GameSystem.get(ShopProxyCoinModel).proxyCoinList,
    timed: GameSystem.get(TimeLimitGiftModel).getGiftList(),
    threeDays: GameSystem.get(ThreeDayGiftModel).threeDayGiftList,
    passes: passes.item.map((id) => passes.getGemPassData(id)!).map((pass) => [pass, pass.passMap]),
  };
}

function stateOf(model: object) {
  // These names are left out and all other own fields compared, so a field added to the model
  // joins the comparison by itself.
  const isState = ([name]: [string, unknown]) => !['replies', '_eventList', 'goodsData', 'cardEnd'].includes(name);
  return Object.fromEntries(Object.entries(model).filter(isState));
}
