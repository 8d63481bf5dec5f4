/*
 * Holds the client's models against the server's record of the player after requests of many
 * kinds. The server's player is changed directly and a further login then brings the client up to
 * date; after that, both sides must stay equal through the answers alone. The tests vary what
 * could drive them apart: a long sequence of requests, answers that overtake each other, a change
 * of player and documents of older form. The garden is compared with a fresh login instead of the
 * server's record.
 */
import { host } from '@engine/host';
import type { SteppedClock } from '@engine/testing';
import type { GameServer } from '@server/game-server';
import { copyOf } from '@server/json';
import type { Player } from '@server/player';
import { readDocument } from '@server/player-document';
import { expect, test } from 'vitest';
import { GameSystem, type ISystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { FurnitureId, ItemId, ItemType, RoomType, ShopType, ShopVipIds } from '@/game/common/vocabulary';
import type { NetRequest } from '@/game/net/net-request';
import { ClockTimer } from '@/models/clock-timer';
import { WishingBottleModel } from '@/models/garden/gardening-level/wishing-bottle-model';
import { GardenGrowingModel } from '@/models/garden/growing-room/garden-growing-model';
import { GardenModel } from '@/models/garden/older-garden/garden-model';
import { GardenCourtOrderModel } from '@/models/garden/orders/garden-court-order-model';
import { GardenOrderModel } from '@/models/garden/orders/garden-order-model';
import { StickModel } from '@/models/garden/orders/stick-model';
import { SecretGardenModel } from '@/models/garden/planting/secret-garden-model';
import { WarehouseModel } from '@/models/garden/warehouse/warehouse-model';
import { heldModels } from '@/models/held-models';
import { held, heldByServer } from './fixtures/held';
import { logIn, type Network, openFunctions, pass, settled } from './fixtures/logged-in';

const TABLE = 13;
/** Research is open by then. */
const TASK = 50;
const COLLECTIBLE = 75001;
const BARBECUE_LEVEL = 7;
/**
 * Levels of one piece of furniture share its id, so buying level 2 and using level 1 again both
 * speak of the same table.
 */
const piece = (level: number, inUse = true) => ({ id: TABLE, level, inUse, unlock: true });
const sale = { cookbookId: 56, customerId: 20, customerUniqueId: '7', chefUniqueId: 1, cashierUniqueId: -1 };

/** Requests in an order in which each finds what it needs. */
const requests: [name: string, request: (net: NetRequest) => Promise<object | null>][] = [
  ['buys a table', (net) => net.reqPurchaseOfFurniture([piece(1)])],
  ['buys its next level', (net) => net.reqPurchaseOfFurniture([piece(2)])],
  ['puts the old one back', (net) => net.reqUseFurniture([piece(1)])],
  ['takes the reward of the task', (net) => net.reqTaskReward(TASK)],
  ['sells a dish', (net) => net.reqDishSell([sale])],
  ['researches a dish', (net) => net.reqCookbookStudy(RoomType.KITCHEN)],
  ['researches ten dishes', (net) => net.reqCookbookStudyTen(RoomType.BBQ)],
  ['draws the sure dish', (net) => net.reqCookbookDrawCookbookStudyGuaranteeeRewards()],
  ['improves a dish', (net) => net.reqCookbookUpgrade(56)],
  ['takes the reward of a dish', (net) => net.reqCookbookUnlockReward(56)],
  ['collects inspiration', (net) => net.reqGetInspirationV3DrawStorageInspirationRewardsData()],
  ['collects inspiration at once', (net) => net.reqGetInspirationV3DrawQuickReturnRewardsData(0, 0)],
  ['improves the wish pool', (net) => net.reqGetInspirationV3UpgradeData()],
  ['asks for résumés', (net) => net.reqStaffResumeList(true, 0)],
  ['improves the head hunter', (net) => net.reqHrUpgrade()],
  ['trains an employee', (net) => net.reqStaffUpgrade(1)],
  ['dismisses the idle ones', (net) => net.reqStaffDismissalBatch([50, 51])],
  ['buys a buff', (net) => net.reqBuyBuff(1, 0)],
  ['raises a diner', (net) => net.reqNewCustomerLikeUpgrade(20, false, 0)],
  ['activates a collectible', (net) => net.collectionActivate(1)],
  ['improves it', (net) => net.collectionUpgrade(1)],
  ['improves the restaurant', (net) => net.reqUserUpgradeRestaurant()],
];

test('after every request the models hold what the server holds, and a reload changes nothing', async () => {
  const game = await logIn();
  prepare(game.player);
  // The preparation bypassed the client, so a new login has to fetch it. The comparison that
  // follows shows that both sides start out equal.
  const { net, server } = await logIn({ server: game.server });
  expect(held()).toEqual(heldByServer(game.player));
  for (const [name, request] of requests) {
    // The scores are raised directly on the server and just before this last request, so the
    // requests before it run without them.
    if (name === 'improves the restaurant')
      game.player.scores = { environmentScore: 1e9, serviceScore: 1e9, tasteScore: 1e9 };
    // A refused request would change neither side and the models would still agree, so success is
    // checked first.
    expect(await request(net), name).toMatchObject({ code: 0 });
    expect(held(), name).toEqual(heldByServer(game.player));
  }
  await pass(2);
  // Both snapshots are taken two seconds after the last activity, which gives the game the same
  // time to settle before and after the reload.
  const before = held();
  await logIn({ server });
  await pass(2);
  expect(held()).toEqual(before);
});

/** Of the requests above, those that players send again and again, in any order. */
const common = [
  'buys a table',
  'takes the reward of the task',
  'sells a dish',
  'researches a dish',
  'improves a dish',
  'collects inspiration',
  'improves the wish pool',
  'asks for résumés',
  'trains an employee',
  'raises a diner',
];

// Runs 90 ordered pairs, each of the ten common requests followed by each of the other nine. Both
// requests of a pair are sent at once, but the first answer is held back longer, so the models
// must end up right although the newer answer arrives before the older one.
test('the models hold what the server holds, whichever of two answers comes first', async () => {
  const { server, player } = await logIn();
  prepare(player);
  const clock = host.clock as SteppedClock;
  // A copy to start each pair from, since requests change the player on the server.
  const prepared = copyOf(player);
  const delays: number[] = [];
  // The server has done its work before the delay begins; only the way back takes longer. With no
  // delay listed, as during the login, an answer passes without added time.
  const network: Network = async (send) => {
    const answer = await send();
    await clock.wait(delays.shift() ?? 0);
    return answer;
  };
  const pairs = common.flatMap((first) => common.filter((name) => name !== first).map((second) => [first, second]));
  for (const names of pairs) {
    // Copied once more, or the first pair would spend what the later ones need.
    server.players.put(copyOf(prepared));
    const game = await logIn({ server, network });
    // Listed after the login, whose own answers would otherwise use up the delays.
    delays.push(2000, 1000);
    // Both requests are started without waiting for either. Their answers need the clock, which
    // moves only in the loop below, so an await here would never end.
    const [first, second] = names.map((name) => Object.fromEntries(requests)[name!]!(game.net));
    // After the first second the answer delayed by 1000 arrives, after the next the one delayed by
    // 2000.
    for (let seconds = 0; seconds < 2; seconds++) {
      // Lets the answers reach their wait before the clock moves; a wait that began later would
      // outlast the loop.
      await settled();
      clock.advance(1000);
    }
    expect([await first, await second], names.join(', ')).toMatchObject([{ code: 0 }, { code: 0 }]);
    expect(held(), names.join(', ')).toEqual(heldByServer(game.player));
  }
});

// Fills the models with a rich player and then logs in somebody else without restarting the game.
// Anything kept outside the models, or in a model that is not replaced, would show up as a
// difference.
test('another player finds nothing of the one before', async () => {
  const { server, player, net } = await logIn();
  prepare(player);
  await logIn({ server });
  // The old models go and new ones stand ready before the login, so that its answers have
  // something to fill.
  Zorv.modelManager.clear();
  for (const model of heldModels) Zorv.modelManager.addModel(model);
  const { token } = (await net.reqLogin('visitor', '2Berta'))!;
  const { roleId } = (await net.reqEnterGame(token, '', ''))!;
  expect(held()).toEqual(heldByServer(server.players.get(roleId)!));
});

// Each fixture is a stored player document as text. It is read the way the server reads it, put in
// place of the new player and then entered by a normal login.
test('players of former versions come back with all they had', async () => {
  const documents = import.meta.glob<string>('../server/fixtures/*.json', {
    eager: true,
    query: 'raw',
    import: 'default',
  });
  for (const [file, document] of Object.entries(documents)) {
    const { server, player } = await logIn();
    // Without the player just created, the login has to find the former one; the role id below
    // confirms that it did.
    server.players.remove(player.roleId);
    const former = readDocument(document);
    server.players.put(former);
    // The file name is the message, so a failure tells which document could not be taken over.
    expect((await logIn({ server })).entered.roleId, file).toBe(former.roleId);
    await pass(2);
    expect(held(), file).toEqual(heldByServer(server.players.get(former.roleId)!));
  }
});

/** Flowers of each kind: enough for some orders, with room for a harvest. */
const FLOWERS = 8;
const LAND = 1;
const VASE = FurnitureId.VASE_BEGIN;
const plots = [1, 2, 3].map((plotId) => ({ landId: LAND, plotId }));
const building = (id: number, level = 1) => ({ id, level, inUse: true, unlock: true });
/**
 * These three are functions, as an order's id is known only when its request is due. Requests
 * earlier in the list exchange or use up orders, and an id read at the start could be out of date.
 * Each expects its order to exist: this one takes the second phone order.
 */
const phoneOrder = () => GameSystem.get(GardenOrderModel).getFlowerOrdersList()[1]!.orderUniqueId;
const vaseOrder = () => GameSystem.get(StickModel).getStickFlower(VASE)!.ordorderUniqueId;
const courtOrder = () => GameSystem.get(GardenCourtOrderModel).getCourtOrderInfo()[0]!.orderUniqueId;

const gardening: [name: string, request: (net: NetRequest) => Promise<object | null>][] = [
  ['plants flowers', (net) => net.reqGardenPlant(1, plots)],
  ['waters one', (net) => net.reqGardenWatering(ItemId.GROWING_UP, [{ landPlotIdInfo: plots[0]!, costItemNum: 1 }])],
  ['harvests it', (net) => net.reqGardenHarvest([plots[0]!])],
  ['buys a land ahead of its building', (net) => net.reqGardenUnlockFarmland(1)],
  ['buys a land', (net) => net.reqPurchaseOfFurniture([building(52)])],
  ['buys a better building', (net) => net.reqPurchaseOfFurniture([building(52, 2)])],
  ['buys a land with its second building', (net) => net.reqPurchaseOfFurniture([building(53, 2)])],
  ['puts the first building back', (net) => net.reqUseFurniture([building(52)])],
  ['buys a vase ahead of its furniture', (net) => net.reqGardenV2PreorderStickFlowerVase(VASE + 1)],
  ['buys a vase', (net) => net.reqPurchaseOfFurniture([building(VASE + 2)])],
  ['sends what was ordered by phone', (net) => net.reqSubmitPhoneOrder(phoneOrder())],
  ['has other phone orders', (net) => net.reqFreshPhoneOrder(0)],
  ['has another order for a vase', (net) => net.reqRefreshGardenFlowerOrder(vaseOrder(), 0)],
  ['fills the vase', (net) => net.reqGardenFlower(vaseOrder(), VASE, 1)],
  ['takes its reward', (net) => net.reqGardenFlowerReward(vaseOrder())],
  ['rises in gardening', (net) => net.reqGardenPlantUpgrade()],
  ['grows a new flower', (net) => net.reqGardenV2CultivateFlowerSeedReq(3)],
  ['has it grow faster', (net) => net.reqGardenV2SpeedUpCultivateFlowerReq(1)],
  ['has it grow at once', (net) => net.reqGardenV2SpeedUpCultivateFlowerReq(99)],
  ['collects it', (net) => net.reqGardenV2CollectFlowerSeedReq()],
  ['fills an order of the court', (net) => net.reqGardenV2CommitCourtOrderReq(courtOrder())],
  ['takes the reward for its favour', (net) => net.reqGardenV2DrawFavorabilityRewardReq()],
  ['improves the garden house', (net) => net.reqUpgradeGardenHouse()],
  ['sells flowers', (net) => net.reqSellFlower([{ flowerId: 62001, sellNum: 2 }])],
  ['buys a flower', (net) => net.reqShopBuy({ type: ShopType.CLOVER, id: 401, costType: 0, rechargeId: 0 })],
  ['buys something in the garden shop', (net) => net.reqGardenShopBuy(1)],
];

// After each request the state of the garden is noted, the player enters anew, and both states
// must be equal. What an answer changed in the models must therefore be the same as what the
// server tells a client that knows nothing yet. The next request then goes out from the new login,
// so small differences cannot add up along the list.
test('after every request for the garden the models hold what the next login finds', async () => {
  let game = await logIn();
  openFunctions(game.player);
  for (const { ID, Type } of Configs.get('Item')!) game.player.bag[ID] = Type === ItemType.FLOWER ? FLOWERS : 1e6;
  game.player.level = 20;
  Object.assign(game.player.garden, { houseLevel: 7, level: 3 });
  game.player.garden.court.favour = 30;
  // The items, levels and favour above were set on the server alone; entering again brings them to
  // the client.
  game = await enterGarden(game.server);
  for (const [name, request] of gardening) {
    expect(await request(game.net), name).toMatchObject({ code: 0 });
    // Work that follows an answer may still be under way when the request returns, so it gets time
    // to end before the state is noted.
    await settled();
    // Has to be noted before the next login, which fills the models anew.
    const known = garden();
    game = await enterGarden(game.server);
    expect(known, name).toEqual(garden());
  }
});

/** The player opens all that there is to see. */
async function enterGarden(server: GameServer) {
  // The login is followed by the requests for garden, phone orders, vases and shop. Both sides of
  // a comparison have gone through the same ones, so a difference comes from the request under
  // test.
  const game = await logIn({ server });
  await game.net.reqGetGardenInfo();
  await game.net.reqGardenPhoneOrderList();
  await game.net.reqGetGardenFlowerData();
  await game.net.reqGardenShopInfo();
  return game;
}

/**
 * A new garden model has to be added here to be compared.
 */
const gardenModels = [
  SecretGardenModel,
  WarehouseModel,
  WishingBottleModel,
  GardenGrowingModel,
  GardenOrderModel,
  GardenCourtOrderModel,
  StickModel,
];

/** Every field but functions and what waits; and but one: which orders are new since the last look. */
function garden() {
  // The mark is cleared on the orders themselves and must be so before the fields are read.
  for (const order of GameSystem.get(GardenOrderModel).getFlowerOrdersList()) order.needPlayAnimation = false;
  // Fields stay pairs of name and value, because two models may have a field of the same name and
  // one would overwrite the other in a single object.
  const fields = gardenModels.flatMap((type) => Object.entries(GameSystem.get<object & ISystem>(type)));
  // structuredClone throws on functions, so a model field that holds one must be left out here
  // too.
  const state = fields.filter(([name, value]) => name !== 'replies' && !(value instanceof ClockTimer));
  const { goodsList } = Zorv.modelManager.getModel(GardenModel)!;
  // The copy keeps the state as it is now, even if the models change afterwards.
  return structuredClone({ state, goodsList, ...held() });
}

/** Rich, with somebody to dismiss and an hour's inspiration. */
function prepare(player: Player) {
  player.level = BARBECUE_LEVEL;
  // The task is already fulfilled, so its reward can be taken by the first request that asks for
  // it.
  player.mainTask = { id: TASK, progress: 1, status: 1 };
  player.studyScore = 50;
  player.shop.cards[ShopVipIds.VIP_MIX_AND_STUDY_CARD] = { expireTime: -1, dueSince: 0 };
  // Moving the start of filling back by an hour has the same effect as waiting that long.
  player.inspiration.fillingSince -= 3600;
  player.diners[0]!.exp = 99;
  // A million of each covers all costs in the list, so no request is refused for want of means.
  for (const item of [
    ItemId.COIN,
    ItemId.GEM,
    ItemId.INSPIRATION,
    ItemId.INSPIRATION_BOTTLE,
    ItemId.MEAT,
    ItemId.SEAFOOD,
    ItemId.COLLECTIBLE_COIN,
    COLLECTIBLE,
  ])
    player.bag[item] = 1e6;
  // These are the two ids that the request for dismissal names. The copies are deep, so that
  // training the first employee does not change them, and slot 0 leaves them without a place.
  for (const uniqueId of [50, 51])
    player.employees.push({ ...structuredClone(player.employees[0]!), uniqueId, SlotId: 0 });
}
