/*
 * Checks pets, stage shows and seasonal events in one way: send a request, copy the models' state,
 * log in again to the same server, and expect the same state. The steps are tables of named
 * requests, and `follow` runs a table in order while a `state` function picks what to compare. The
 * steps and the state functions reach the models through small getters that look them up anew,
 * because `comeBack` starts another game after each step. Time moves only inside steps or before
 * the first one, never between the two looks that are compared.
 */
import { host } from '@engine/host';
import type { SteppedClock } from '@engine/testing';
import type { GameServer } from '@server/game-server';
import { runningEvent, seasonTimes } from '@server/rules/event-state';
import { grant } from '@server/rules/rewards';
import type { Turn } from '@server/turn';
import { expect, test } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import type { PetRecord } from '@/game/common/records';
import { ActivityFuncId, ActivityId, FurnitureId, ItemId, RewardsTypeItem, ShopType } from '@/game/common/vocabulary';
import type { NetRequest } from '@/game/net/net-request';
import { ActivityModel } from '@/models/events/activity-model';
import { PetModel } from '@/models/pets/pet-model';
import { StaffModel } from '@/models/staff/staff-model';
import { PerformModel } from '@/models/stage/perform-model';
import { logIn, openFunctions } from './fixtures/logged-in';

type Request = (net: NetRequest) => Promise<unknown>;

const PET = 1;
const SKIN = 102;
const ACTOR = 109;
const CLOWN = 1013;
const HOUR = 3_600_000;

/**
 * The cast gives access to `advance`, by which the tests move time.
 */
const clock = () => host.clock as SteppedClock;
const stage = () => GameSystem.get(PerformModel);
const pet = () => Zorv.modelManager.getModel(PetModel)!.getPetById(PET)!;

/** Passes the reply on to the model, as the pet windows do. */
async function care(request: Promise<{ petInfo: PetRecord } | null>) {
  // A null reply throws here and so fails the step.
  pet().update((await request)!.petInfo);
}

/**
 * Builds the list for one slot. The actor must be on the staff already, or taking `objectId`
 * throws; the test grants both actors beforehand. The ids of the programs now performing are
 * passed along, and the first program that comes back is used.
 */
function show(slot: number, actor: number) {
  const { objectId } = GameSystem.get(StaffModel).getStaffById(actor)!;
  const [program] = stage().getUnlockPrograms(stage().getPerformingProgramIds());
  return [{ id: slot, actorUniqueId: objectId, showTime: 0, programId: program!.id, estimatedRevenueList: [] }];
}

/**
 * Run from top to bottom: the pet has to be bought before `pet()` can find it, and the clothes
 * before they are worn. Only the requests whose reply carries a `petInfo` go through `care`.
 */
const pets: Record<string, Request> = {
  'buys a pet': (net) => net.reqShopBuy({ type: ShopType.PET, id: 101, costType: 0, rechargeId: 0 }),
  'names it': (net) => care(net.reqAlertPetName(PET, 'Miso', true)),
  'feeds it': (net) => care(net.reqFeedingPet(PET, { id: pet().foodId, nums: 3, type: 1 })),
  'strokes it': (net) => care(net.reqStrokePet(PET, 0)),
  'finds it': (net) => care(net.reqFindPet(PET, 99)),
  'buys clothes for it': (net) => net.reqShopBuy({ type: ShopType.PET_GOODS, id: 201, costType: 0, rechargeId: 0 }),
  'dresses it': (net) => net.reqUsePetSkin(PET, SKIN),
};

/**
 * Slot 2 starts the show and slot 1 joins while it is running, so the queue holds two performances
 * before time moves on.
 */
const shows: Record<string, Request> = {
  'looks at the theme of the day': (net) => net.reqPerformListV3(1),
  'draws programs': (net) => net.reqGachaDraw(1, 10),
  'improves one': (net) => net.reqPerformProgramUpgradeV3(stage().getUnlockPrograms([])[0]!.id),
  'starts a show': (net) => net.reqPerformShowTimeV3(show(2, ACTOR)),
  'adds another': (net) => net.reqPerformAddWaitingActorsMidwayV3(show(1, CLOWN)),
  'sees both end': (net) => {
    // 6 * 3,600,000 ms are 21,600,000 ms. The clock moves before the request, so the copy taken
    // after this step and the next login see the same hour.
    clock().advance(6 * HOUR);
    return net.reqPerformListV3();
  },
  'collects what they earned': (net) => net.reqPerformCollectV3(1),
};

/**
 * Takes the first event in the map. With no event there it is undefined, and the steps fail on it.
 */
const event = () => [...Zorv.modelManager.getModel(ActivityModel)!.activityMap.values()][0]!;
/**
 * For steps that count on the function being part of the event. Where it may be absent, the code
 * asks `getFuncActivityByFuncId` itself and tests the result.
 */
const func = <Id extends ActivityFuncId>(id: Id) => event().getFuncActivityByFuncId(id)!;
const { MiniGame, Daily, Pass, Shop, Sign, Gacha, Jigsaw } = ActivityFuncId;

/** What the pages of an event ask when they open. */
const pages: Record<ActivityFuncId, Request> = {
  // This one refreshes through its own model; the others send a request with the `funcIdInfo` of
  // theirs.
  [MiniGame]: () => func(MiniGame).update(),
  [Daily]: (net) => net.reqGetActivityTaskInfo(func(Daily).funcIdInfo),
  [Pass]: (net) => net.reqGetActivityPassInfo(func(Pass).funcIdInfo),
  [Shop]: (net) => net.reqGetActivityShopInfo(func(Shop).funcIdInfo),
  [Sign]: (net) => net.reqGetActivitySignInfo(func(Sign).funcIdInfo),
  [Gacha]: (net) => net.reqGetActivityGachaInfo(func(Gacha).funcIdInfo),
  [Jigsaw]: (net) => net.reqGetActivityPicInfo(func(Jigsaw).funcIdInfo),
};

/**
 * Orders, redeems the order, then asks the page again so that the model learns what was paid for.
 * For instance, `pay(30101, Pass)` reads the recharge id from row 30101 of `NewEventPay`, buys
 * with it, and asks the page of the pass.
 */
const pay = (id: number, page: ActivityFuncId) => async (net: NetRequest) => {
  const rechargeId = Configs.get('NewEventPay', id)!.Recharge;
  const order = await net.reqShopBuy({ type: ShopType.NEW_ACTIVITY, id, costType: 0, rechargeId });
  await net.reqShopOrderReward(order as { orderId: string });
  await pages[page](net);
};

/**
 * Shared by all three seasons, so nothing here may rely on a pass being part of the event.
 */
const tasksAndShop: Record<string, Request> = {
  'takes the reward of a task, which may count for the pass': async (net) => {
    const [task] = func(Daily).getTaskList();
    await net.reqGetActivityTaskRewards(task!.id, func(Daily).funcIdInfo);
    if (event().getFuncActivityByFuncId(Pass)) await pages[Pass](net);
  },
  'takes something free': (net) => {
    // The first item with a red dot is the one taken. If none has one, the step fails on reading
    // `commodityId`.
    const goods = func(Shop)
      .getShopList()
      .find((item) => item.getRedDot())!;
    return net.reqGetActivityShopRewards(func(Shop).funcIdInfo, goods.commodityId, 0);
  },
};

/**
 * Levels are bought first, so that there are rewards to take.
 */
const passSteps: Record<string, Request> = {
  'buys levels of the pass': (net) => net.reqBuyActivityPassExp(func(Pass).funcIdInfo, 3),
  'takes its rewards': (net) => net.reqGetActivityPassRewards(func(Pass).funcIdInfo),
};

/**
 * Steps run in the order in which they are written, spread tables first, because string keys keep
 * their order. A key that looks like a whole number would jump to the front, and a repeated name
 * would replace the earlier step.
 */
const seasons: [ActivityId, Record<string, Request>][] = [
  [
    ActivityId.Summer,
    {
      ...tasksAndShop,
      ...passSteps,
      'pays for the pass': pay(30101, Pass),
      'pays for tickets': pay(30103, MiniGame),
      'starts to surf': () => func(MiniGame).startGame(0),
      'ends the run': async (net) => {
        // The run takes 20 seconds on the clock before its end is reported.
        clock().advance(20_000);
        await net.reqActivityEndGame(func(MiniGame).funcIdInfo, 20, 9);
        await func(MiniGame).update();
      },
    },
  ],
  [
    ActivityId.NewYear,
    {
      ...tasksAndShop,
      'signs in': (net) => net.reqGetActivitySignRewards(func(Sign).funcIdInfo, func(Sign).whichDay, 0),
      'makes up for a day': (net) => net.reqGetActivitySignRewards(func(Sign).funcIdInfo, 1, 99),
      'turns the wheel': (net) => net.reqGetActivityGachaRewards(func(Gacha).funcIdInfo, 0),
      'buys the last piece of a picture': (net) => net.reqGetActivityShopRewards(func(Shop).funcIdInfo, 250, 0),
      'takes the reward of the picture': (net) => net.reqGetActivityPicRewards(func(Jigsaw).funcIdInfo, 1),
    },
  ],
  [ActivityId.Sakura, { ...tasksAndShop, ...passSteps, 'pays for all passes': pay(3002, Pass) }],
];

// The last column holds functions, not values, so that the state is read anew from each game.
test.each([
  ['pets', pets, petsOfPlayer],
  ['shows', shows, stateOfStage],
])('after every request the next login finds the same %s', async (_, steps, state) => {
  const { server, player } = await logIn();
  server.change(player, (turn) => {
    openFunctions(turn.player);
    fill(turn.player.bag);
    // The two actors are those that `show` looks up among the staff.
    grant(turn, [
      [RewardsTypeItem.FURNITURE, FurnitureId.STAGE, 1],
      [RewardsTypeItem.STAFF, ACTOR, 4],
      [RewardsTypeItem.STAFF, CLOWN, 3],
    ]);
  });
  await follow(server, steps, state);
});

test.each(seasons)('after every request the next login finds the same event (%i)', async (id, steps) => {
  const { server, player } = await logIn();
  // `change` hands back what its callback returns, so here it only asks a question of the server.
  const isSecondDay = (turn: Turn) => runningEvent(turn) === id && seasonTimes(turn).day === 2;
  // Goes forward a day at a time until the wanted event is in its second day. By then a first day
  // has passed, which the step that makes up for day 1 needs. The loop would not end for an event
  // that never comes.
  while (!server.change(player, isSecondDay)) clock().advance(24 * HOUR);
  // Logs in on the new day before anything is changed, then takes the player from the server by
  // `roleId` instead of using the object from the first login.
  await logIn({ server });
  server.change(server.players.get(player.roleId)!, (turn) => {
    openFunctions(turn.player);
    fill(turn.player.bag);
    // After `fill` this is the one fragment of the first picture that is missing, which leaves a
    // last piece to buy.
    delete turn.player.bag[Configs.get('NewEventPic')![0]!.Fragment[0]!];
    // The count over all time and the one since midnight are kept apart, so both are raised.
    turn.ever.add(10_000, 'served');
    turn.sinceMidnight.add(10_000, 'served');
  });
  // Some tasks count what is done in the event. Their page asks how far they are.
  const looksAtTasks = ([name, request]: [string, Request]) => {
    const both: Request = async (net) => {
      await request(net);
      // Goes through `func`, so every season listed above must have daily tasks.
      await pages[Daily](net);
    };
    return [name, both];
  };
  await follow(server, Object.fromEntries(Object.entries(steps).map(looksAtTasks)), stateOfEvent);
});

function fill(bag: Record<number, number>) {
  for (const { ID } of Configs.get('Item')!) bag[ID] = 1e6;
  // Must follow the loop, which gives a million of this like of any other item.
  delete bag[ItemId.ACTIVITY_PASS_EXP];
}

/** No time goes by between the two looks, so that nothing runs out meanwhile. */
async function follow(server: GameServer, steps: Record<string, Request>, state: () => object) {
  let game = await comeBack(server);
  for (const [name, request] of Object.entries(steps)) {
    // The models themselves have to change, not only the server: a reply that they ignore fails
    // the first check, and one that they apply wrongly fails the second.
    const before = structuredClone(state());
    await request(game.net);
    const after = structuredClone(state());
    expect(after, name).not.toEqual(before);
    game = await comeBack(server);
    expect(after, name).toEqual(structuredClone(state()));
  }
}

async function comeBack(server: GameServer) {
  const game = await logIn({ server });
  // The base info has to be there before the loop, since `event()` reads the map of activities.
  await game.net.reqPerformListV3();
  await game.net.reqGetActivityBaseInfo();
  for (const [id, open] of Object.entries(pages)) {
    // Keys of an object are strings, hence `Number`. Pages that this event lacks are passed over.
    if (event().getFuncActivityByFuncId(Number(id))) await open(game.net);
  }
  return game;
}

/** Each is new to the game that has just begun. */
function petsOfPlayer() {
  return Zorv.modelManager.getModel(PetModel)!.pets.map((own) => ({ ...own, isNew: false }));
}

function stateOfStage() {
  const { isPopupThemePage, dailyTheme, settlementRewardsInfo, leftPerformTime } = stage();
  return {
    stage: { isPopupThemePage, dailyTheme, settlementRewardsInfo, leftPerformTime },
    slots: stage().getSlots(),
    predicted: stage()
      .getPerformingQueue()
      .map(({ programData }) => programData.preDictIncome),
    programs: stage()
      .getPrograms()
      .map(({ id, level, isUnlock }) => ({ id, level, isUnlock })),
  };
}

function stateOfEvent() {
  const isState = ([name]: [string, unknown]) => !['replies', '_eventList'].includes(name);
  // A function that the event lacks leaves an empty list, so the others keep their places in the
  // result.
  return Object.keys(pages).map((id) =>
    Object.entries(event().getFuncActivityByFuncId(Number(id)) ?? {}).filter(isState),
  );
}
