/*
 * Plays the stage from end to end: taps go through the windows, requests reach a server in the
 * same process, and the checks read both the screen and the server's players. openStage prepares
 * the player, opens whatever is due and returns the session with two probes on the server's
 * answers. The helpers after it either change a turn before the game starts or steer the windows
 * afterwards. Windows and answers need game time, so a tap is usually followed by a run before the
 * next check.
 */
import { game } from '@engine/game';
import { fingerOn, tapOn } from '@engine/testing';
import { createEmployee } from '@server/rules/employees';
import { grant } from '@server/rules/rewards';
import type { Turn } from '@server/turn';
import { heard, logIn, openFunctions, whileAway } from '@test/fixtures/logged-in';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIList, UIPanel, UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { CostType } from '@/game/common/cost-type';
import { I18n } from '@/game/common/i18n';
import type { Count, RewardChangeInfo } from '@/game/common/records';
import {
  EventType,
  FurnitureId,
  ItemId,
  NetHttpApi,
  RewardsTypeItem,
  RoomType,
  ShopType,
  ShopVipIds,
  StaffId,
  UIName,
} from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { messages } from '@/game/widgets/messages';
import { StatType } from '@/models/skills/stat-type';
import type { StaffData } from '@/models/staff/staff-data';
import { StaffModel } from '@/models/staff/staff-model';
import { StaffUtility } from '@/models/staff/staff-utility';
import { PerformModel, type PerformShow } from '@/models/stage/perform-model';
import type { PerformProgramData } from '@/models/stage/perform-program-data';
import { type PerformSlotData, PerformSlotState } from '@/models/stage/perform-slot-data';
import { openStage as openWhatIsDue } from '@/services/open-stage';
import { welcome } from '@/services/staff-posts';
import { GameMapManager } from '@/world/map/game-map-manager';

const { PERFORM, PERFORM_PROGRAM_LIST, PERFORM_PROGRAM_DETAILS, PERFORM_DAILY_OPENING, PERFORM_END_OF_SHOW } = UIName;
const { PERFORM_LOTTERY, PERFORM_PROGRAM_UPGRADE, PERFORM_PROGRAM_UPGRADE_UP, REWARDS, ITEM_GET_WAY, ILLUSTRATION } =
  UIName;
const { Empty, Waiting, Showing, EndOfShow } = PerformSlotState;
const top = () => Zorv.uiManager.getTop()?.uiname;
const listOf = (name: UIName, path: string) => viewOf(name).child<UIList<unknown>>(path)!;
/**
 * Reads the page that each cell shows, not the slot's data, so the tests see what the player sees.
 * The pages are compared with PerformSlotState, so their order has to match that enum.
 */
const statesOf = () =>
  listOf(PERFORM, 'list').items.map((_, index) => {
    return listOf(PERFORM, 'list').cellAt(index)!.controller('StateCtrl')!.page;
  });

/** A player with two actors, three programs and an open stage. */
async function openStage(change: (turn: Turn) => void = () => {}) {
  const { server, player } = await logIn();
  server.change(player, (turn) => {
    openFunctions(turn.player);
    turn.player.stage.programs = [1, 3, 102].map((programId) => ({ programId, level: 1 }));
    // Today's theme counts as presented already, so that what is due leads to the stage itself. A
    // test that wants the daily opening sets this day back by one.
    turn.player.stage.themeDay = turn.player.day;
    grant(turn, [
      [5, FurnitureId.STAGE, 2],
      [7, StaffId.ACTOR_MENGXIAOLU, 4],
      [7, StaffId.ACTOR_XIAOCHOU, 3],
    ]);
    // Runs last in the turn, so a test can extend or replace what was just granted; takeStage, for
    // one, throws out both actors and the furniture.
    change(turn);
  });
  const session = await openMainScreen({ server });
  await session.net.reqEnterBBQV3();
  // Taken before the spy is in place, so that loseAnswer reaches the server directly. Going
  // through the spy again would record the same request twice.
  const answer = server.answer.bind(server);
  // Counting begins here: requests made while logging in are left out, those made by opening what
  // is due are included.
  const ask = vi.spyOn(server, 'answer');
  await openWhatIsDue();
  await game.run(1);
  return {
    ...session,
    asked: (path: NetHttpApi) => ask.mock.calls.filter(([request]) => request.path === path).length,
    /** The server does what it is asked next, but nobody hears of it. */
    loseAnswer: () => {
      // Holds for the very next request, whatever its path. It must therefore be called right
      // before the tap whose answer is to be lost, after any choosing.
      ask.mockImplementationOnce(async (request) => {
        await answer(request);
        return { status: 500, text: '' };
      });
    },
  };
}

/** Ends the show of both actors. */
function endShow({ player, now }: Turn) {
  const actors = player.employees.filter(({ staffId }) => staffId === 109 || staffId === 1013);
  // The first actor found gets slot 1 with program 3, the second slot 2 with program 102. The
  // table has no program for a third.
  const shows = actors.map(({ uniqueId }, index) => {
    return { id: index + 1, actorUniqueId: uniqueId, programId: [3, 102][index]!, showTime: 300, extra: false };
  });
  // A start 1000 seconds ago and a length of 300 put the end 700 seconds before now, so both shows
  // are over when the game opens.
  Object.assign(player.stage, { shows, start: now - 1000 });
}

/** A single post, of a weak clown whose show has ended. Its earnings are not collected. */
function takeStage(turn: Turn) {
  const { player, now } = turn;
  player.level = 13;
  // The stage granted by openStage goes first, or the player would own two entries with the same
  // id and different levels.
  player.furniture = player.furniture.filter(({ id }) => id !== FurnitureId.STAGE);
  player.furniture.push({ id: FurnitureId.STAGE, level: 1, inUse: true, unlock: true });
  // Emptied before the grant, so that the first employee read back below can only be the new
  // clown.
  player.employees = [];
  grant(turn, [[RewardsTypeItem.STAFF, StaffId.ACTOR_XIAOCHOU, 1]]);
  const [clown] = player.employees;
  clown!.isAtWork = true;
  const show = { id: 1, actorUniqueId: clown!.uniqueId, programId: 3, showTime: 300, extra: false };
  Object.assign(player.stage, { shows: [show], start: now - 1000 });
}

async function open(name: UIName, ...args: unknown[]) {
  await Zorv.uiManager.show(name, ...args);
  await game.run(1);
}

async function tapCell(name: UIName, path: string, index: number) {
  await game.run(0.6);
  // The cell must exist by now, which is what the run before the tap is for; the run after it lets
  // the next window open.
  tapOn(listOf(name, path).cellAt(index)!.node);
  await game.run(1);
}

/** The actor that the list proposes, with the program that brings most. */
async function choose(slot: number) {
  // The slot is an index into the list, while the ids sent to the server begin at 1: choose(1)
  // fills the slot with id 2. The choice is only queued as long as no show is running.
  await tapCell(PERFORM, 'list', slot);
  await tapCell(PERFORM_PROGRAM_LIST, 'ProgramList', 0);
  await tap(PERFORM_PROGRAM_DETAILS, 'btnCompleted');
  await game.run(1);
}

test('two actors are chosen, and the show starts once', async () => {
  const { asked, server, player } = await openStage();
  const starts = heard(EventType.START_PERFORM);
  const actors = () => listOf(PERFORM_PROGRAM_LIST, 'ActorList').items.map((actor) => (actor as StaffData).id);
  expect(statesOf()).toEqual([Empty, Empty, Empty]);

  // With nothing chosen yet, the start button sends no request but opens the program list for the
  // first slot.
  await tap(PERFORM, 'btnStart');
  await game.run(1);
  // The clown is less fine, but suits the theme of the day.
  expect(actors()).toEqual([StaffId.ACTOR_XIAOCHOU, StaffId.ACTOR_MENGXIAOLU]);
  await tap(PERFORM_PROGRAM_LIST, 'BtnClose');
  await choose(1);
  expect([statesOf(), top()]).toEqual([[Empty, Waiting, Empty], PERFORM]);

  // The clown is only queued, and the server knows nothing of it, yet she must already be missing
  // from the actors offered for another slot.
  await tapCell(PERFORM, 'list', 0);
  expect(actors()).toEqual([StaffId.ACTOR_MENGXIAOLU]);
  // The clown has taken her own program.
  const toast = vi.spyOn(messages, 'toast').mockReturnValue();
  await tap(PERFORM_PROGRAM_LIST, 'ExclusiveProgram');
  expect([toast.mock.calls.length, top()]).toEqual([1, PERFORM_PROGRAM_LIST]);
  await tapCell(PERFORM_PROGRAM_LIST, 'ProgramList', 1);
  await tap(PERFORM_PROGRAM_DETAILS, 'btnCompleted');
  await game.run(1);

  // Both actors are queued, so no unlocked one is free and a toast appears instead of the list. As
  // no empty post is open and one waits for furniture, the message names that furniture.
  await tapCell(PERFORM, 'list', 2);
  // Somebody new would only take the post of one of them.
  expect([toast.mock.lastCall, top()]).toEqual([[I18n.t('KEY_STAGE_POST_CLOSED', '朴素舞台')], PERFORM]);

  const button = viewOf(PERFORM).child('btnStart')!.node;
  // Both taps come before any time passes, so the second meets a start that is still under way.
  // The single request counted below shows that it is dropped.
  tapOn(button);
  tapOn(button);
  await game.run(1);
  const { shows } = server.players.get(player.roleId)!.stage;
  // The server keeps the order of choosing, not that of the slots: slot 2 was filled first, hence
  // [2, 1]. No window is left on top, since a started show closes the stage.
  expect([asked(NetHttpApi.PERFORM_V3_START_PERFORMANCE), shows.map(({ id }) => id), top()]).toEqual([
    1,
    [2, 1],
    undefined,
  ]);
  const [[queue]] = starts as [[PerformShow[]]];
  // The actors play one after the other, so only the first chosen is on while the second waits.
  expect(queue.map(({ slotData }) => slotData.status)).toEqual([Showing, Waiting]);
});

test('the cast outlives a newcomer who closes the stage, but not the player who leaves it', async () => {
  const { server, player, net } = await openStage();
  await choose(1);
  await open(UIName.STAFF);
  server.change(player, (turn) => turn.give(ItemId.CASH_VOUCHER, 500));
  const card = { type: ShopType.VIP, id: ShopVipIds.VIP_XIAOGUANJIA_CARD, rechargeId: 8 };
  const reply = await net.reqShopBuy({ ...card, costType: CostType.VOUCHERS_OR_GEMS });
  await Utils.showRewards(reply!.rewardChangeInfo);
  await game.run(1);
  // The newcomer's window has closed the stage, not the player. In that case onClose keeps the
  // queue, and the next onShow chooses the same cast again.
  expect([top(), Zorv.uiManager.isOpen(PERFORM)]).toEqual([UIName.STAFF_NEW, false]);
  Zorv.uiManager.clearWaiting();
  Zorv.uiManager.closeAll();
  await open(PERFORM);
  expect(statesOf()).toEqual([Empty, Waiting, Empty]);

  // Now the player closes the stage himself with no other window open, so the queue is dropped for
  // good.
  await tap(PERFORM, 'BtnClose');
  await open(PERFORM);
  expect(statesOf()).toEqual([Empty, Empty, Empty]);
});

test('who gets a post while the player chooses can play, and who has lost it cannot', async () => {
  const clowns = Array.from({ length: 3 }, () => [RewardsTypeItem.STAFF, StaffId.ACTOR_XIAOCHOU, 3]);
  await openStage((turn) => grant(turn, clowns));
  const staff = GameSystem.get(StaffModel);
  await tapCell(PERFORM, 'list', 0);
  // A function, because the open list is handed new actors whenever the staff changes; a stored
  // array would show the old state.
  const free = () => listOf(PERFORM_PROGRAM_LIST, 'ActorList').items.map((actor) => (actor as StaffData).objectId);
  const [former] = staff.getWorkingActors();
  const newcomer = staff.getStaffs().find(({ id, isWorking }) => id === StaffId.ACTOR_XIAOCHOU && !isWorking)!;
  expect([free().includes(former!.objectId), free().includes(newcomer.objectId)]).toEqual([true, false]);
  const post = staff.getStaffSlots(RoomType.BBQ).find((slot) => slot.staff === former)!;
  // The newcomer takes the post of the former actor, who is idle from then on. The program list
  // stays open all the while and has to swap the two by itself.
  await StaffUtility.reqStaffOnDuty(newcomer, post);
  expect([free().includes(former!.objectId), free().includes(newcomer.objectId)]).toEqual([false, true]);

  await tap(PERFORM_PROGRAM_LIST, 'BtnClose');
  await choose(0);
  await choose(1);
  const cast = heard(EventType.START_PERFORM);
  const [first] = listOf(PERFORM, 'list').items as PerformSlotData[];
  const chosen = staff.getWorkingActors().find(({ objectId }) => objectId === first!.actorUniqueId)!;
  await StaffUtility.reqStaffOnDuty(former!, staff.getStaffSlots(RoomType.BBQ).find((slot) => slot.staff === chosen)!);
  // One lost post makes the controller rebuild all slots from fresh copies and choose again
  // whoever is still free. So slot 0 falls back to empty, and slot 1 keeps its choice.
  expect(statesOf()).toEqual([Empty, Waiting, Empty]);
  await tap(PERFORM, 'btnStart');
  await game.run(1);
  expect(cast.length).toBe(1);
});

test('who waits for a post is shown with what he earns by now, not with what he would begin with', async () => {
  const earnings = 7777;
  await openStage(({ player }) => {
    const singer = player.employees.find(({ staffId }) => staffId === StaffId.ACTOR_MENGXIAOLU)!;
    // Takes the singer off her post, so that the list shows her as a locked preview although the
    // player employs her.
    singer.SlotId = 0;
    // A value set by hand, so that finding 7777 in the cell proves it comes from the employed
    // singer and not from the minimum worked out for a preview.
    singer.attributes.find(({ id }) => id === StatType.ActorCoinRevenue)!.value = earnings;
  });
  await tapCell(PERFORM, 'list', 0);
  const actors = listOf(PERFORM_PROGRAM_LIST, 'ActorList');
  const cell = actors.cellAt<UIPanel>(actors.items.findIndex((actor) => !(actor as StaffData).isUnlock))!;
  expect([cell.controller('RestCtrl')!.page, cell.child<UIText>('lbCoins')!.text]).toEqual([1, `${earnings}`]);
});

test('whoever taps twice to start the show opens nothing that lies behind the stage', async () => {
  const { asked } = await openStage();
  await choose(0);
  // Aims at a button of the main screen that lies beneath the start button of the stage. The first
  // tap starts the show and closes the stage; the second, 0.7 later, would press the button
  // beneath if taps were not guarded after the change.
  const tapThere = fingerOn(viewOf(UIName.RESTAURANT).child('btnCustomer')!.node);
  for (let time = 0; time < 2; time++) {
    tapThere();
    await game.run(0.7);
  }
  expect([asked(NetHttpApi.PERFORM_V3_START_PERFORMANCE), top()]).toEqual([1, undefined]);
});

test('the program of a clown who loses his post is free for the next one at once', async () => {
  await openStage((turn) => grant(turn, [[RewardsTypeItem.STAFF, StaffId.ACTOR_XIAOCHOU, 3]]));
  const staff = GameSystem.get(StaffModel);
  await choose(0);
  const [{ actorUniqueId, programId }] = listOf(PERFORM, 'list').items as [PerformSlotData];
  await tapCell(PERFORM, 'list', 1);
  const offered = () =>
    listOf(PERFORM_PROGRAM_LIST, 'ProgramList').items.map((item) => (item as PerformProgramData).id);
  expect(offered()).not.toContain(programId);
  const next = staff.getStaffs().find(({ id, isWorking }) => id === StaffId.ACTOR_XIAOCHOU && !isWorking)!;
  const post = staff.getStaffSlots(RoomType.BBQ).find((slot) => slot.staff?.objectId === actorUniqueId)!;
  // Replacing the clown drops his entry from the queue, and with it his program from the taken
  // ones. The open list is told at once and needs no reopening.
  await StaffUtility.reqStaffOnDuty(next, post);
  expect(offered()).toContain(programId);
});

test('somebody joins a show that runs, and what is not started is forgotten', async () => {
  const { asked } = await openStage();
  await choose(0);
  await tap(PERFORM, 'BtnClose');
  await open(PERFORM);
  expect(statesOf()).toEqual([Empty, Empty, Empty]);

  await choose(0);
  await tap(PERFORM, 'btnStart');
  await game.run(1);
  await open(PERFORM);
  // Page 2 corresponds to PLAYING in the controller's StageState, which holds as soon as one slot
  // is performing.
  expect([statesOf(), viewOf(PERFORM).controller('StateCtrl')!.page]).toEqual([[Showing, Empty, Empty], 2]);
  const joined = heard(EventType.ADD_PERFORM_ACTORS);
  // While a show runs, a choice is sent as soon as it is confirmed, without the start button;
  // hence the one request counted below.
  await choose(1);
  expect([statesOf(), asked(NetHttpApi.PERFORM_V3_ADD_WAITING_ACTORS_MIDWAY)]).toEqual([[Showing, Waiting, Empty], 1]);
  // Whoever joins plays after the one on stage, so his end lies more than 300 seconds ahead.
  expect((joined as [[PerformShow]])[0][0].slotData.endTime).toBeGreaterThan(Zorv.timeSync.getServerTime() + 300);

  // Whose show is over can have another while others play.
  await tap(PERFORM, 'BtnClose');
  // Moves time on by just what is left of the first show: slot 0 is over, slot 1 has its turn, and
  // the first actor is free to be chosen for slot 2.
  whileAway(GameSystem.get(PerformModel).getSlots()[0]!.endTime - Zorv.timeSync.getServerTime());
  await open(PERFORM);
  await choose(2);
  expect(statesOf()).toEqual([EndOfShow, Showing, Waiting]);
});

test('a show that begins late leaves the player where he has gone', async () => {
  const { net } = await openStage();
  const map = GameSystem.get(GameMapManager);
  await choose(0);
  // Bound before the spy replaces the method, so that the delayed version can still send the real
  // request.
  const start = net.reqPerformShowTimeV3.bind(net);
  vi.spyOn(net, 'reqPerformShowTimeV3').mockImplementationOnce(async (orders) => {
    await Zorv.Utility.waitSync(5);
    return start(orders);
  });
  const starts = heard(EventType.START_PERFORM);
  await tap(PERFORM, 'btnStart');
  await tap(PERFORM, 'BtnClose');
  map.switch(RoomType.GARDEN);
  // Outlasts the delay of 5. The event is still sent, but the controller sees that its view has
  // changed and does not switch the map back to the stage.
  await game.run(8);
  expect([starts.length, map.isCurrentMap(RoomType.GARDEN)]).toEqual([1, true]);
});

test('a show whose start was not answered is not started again', async () => {
  const { loseAnswer } = await openStage();
  const starts = heard(EventType.START_PERFORM);
  await choose(0);
  // Comes after choosing, so that the start request is the one to be lost. The controller then
  // asks for the list of shows, finds one running and goes on as if it had been answered.
  loseAnswer();
  await tap(PERFORM, 'btnStart');
  await game.run(1);
  expect([starts.length, top()]).toEqual([1, undefined]);
});

test('an ended show pays once, and the next day has a theme to present', async () => {
  const { server, player, asked } = await openStage((turn) => {
    endShow(turn);
    const { stage } = turn.player;
    // Whoever was over first has played again.
    stage.shows.push({ ...stage.shows[0]!, id: 3 });
    stage.themeDay--;
  });
  const own = () => server.players.get(player.roleId)!;
  const coins = own().bag[ItemId.COIN] ?? 0;
  const counts = ['castList', 'descList'].map((path) => listOf(PERFORM_END_OF_SHOW, path).count);
  // Three shows by two actors: the cast counts 2, the descriptions 3.
  expect([top(), ...counts]).toEqual([PERFORM_END_OF_SHOW, 2, 3]);
  const [{ nums }] = listOf(PERFORM_END_OF_SHOW, 'rewardList').items as [Count];
  await game.run(1);
  tapOn(viewOf(PERFORM_END_OF_SHOW).child('BtnGet')!.node);
  tapOn(viewOf(PERFORM_END_OF_SHOW).child('BtnGet')!.node);
  await game.run(1);
  // Two taps make one request, and the coins gained are exactly the number the window had
  // announced.
  expect([asked(NetHttpApi.PERFORM_V3_COLLECT), own().bag[ItemId.COIN]! - coins, top()]).toEqual([1, nums, REWARDS]);
  await tap(REWARDS, 'BtnClose');

  await openWhatIsDue();
  // Too early: the opening ignores taps at first and stays on top. After 4 more seconds the same
  // tap leads to the stage.
  await tap(PERFORM_DAILY_OPENING, 'Mask');
  expect(top()).toBe(PERFORM_DAILY_OPENING);
  await game.run(4);
  await tap(PERFORM_DAILY_OPENING, 'Mask');
  await game.run(1);
  expect([top(), listOf(PERFORM, 'styleList').count]).toEqual([PERFORM, 2]);
  await tap(PERFORM, 'BtnClose');
  // The theme has been presented by now, so the same call goes straight to the stage.
  await openWhatIsDue();
  expect(top()).toBe(PERFORM);
});

test.each([
  ['is offered that of another', 1],
  ['gets a free one', 2],
])('a singer who waits for a post on the stage %s as soon as its earnings are collected', async (_, posts) => {
  const { net } = await openStage((turn) => {
    takeStage(turn);
    turn.player.bag[ItemId.COIN] = 1e9;
    turn.player.shop.loginGifts[1] = { days: [0, 0, 0], FirstBuyTime: turn.now };
  });
  // Closed without collecting, so the earnings are still waiting when the singer arrives.
  await Zorv.uiManager.close(PERFORM_END_OF_SHOW);
  const singer = () => GameSystem.get(StaffModel).getStaffById(StaffId.ACTOR_MENGXIAOLU)!;
  // Not awaited, since the windows it brings up are closed one by one in the steps below.
  void Utils.showRewards((await net.reqLogin3DayGift(1))!.rewardChangeInfo);
  await game.run(1);
  await Zorv.uiManager.close(UIName.STAFF_NEW);
  await tap(UIName.PROMPT, 'btnConfirm');
  await game.run(1);
  await Zorv.uiManager.close(UIName.DIALOG);
  await game.run(1);
  await tap(REWARDS, 'BtnClose');
  await game.run(1);
  // Confirming the first prompt has led to the earnings, which come before the post: the singer is
  // still idle.
  expect([top(), singer().isWorking]).toEqual([PERFORM_END_OF_SHOW, false]);
  if (posts > 1) {
    // Level 2 opens a second post, so the singer needs nobody's place. Her first request for it is
    // answered with null, and only the next showing of rewards tries again.
    await net.reqPurchaseOfFurniture([{ id: FurnitureId.STAGE, level: 2, inUse: true, unlock: true }]);
    vi.spyOn(net, 'reqStaffOnDuty').mockResolvedValueOnce(null);
  }
  await tap(PERFORM_END_OF_SHOW, 'BtnGet');
  await game.run(1);
  if (posts === 1) await tap(UIName.PROMPT, 'btnConfirm');
  // The first request was lost.
  else void Utils.showRewards({} as RewardChangeInfo);
  await game.run(1);
  expect([top(), singer().isWorking]).toEqual([REWARDS, true]);
  // One worker if she has replaced the clown, two if she has joined him.
  expect(GameSystem.get(StaffModel).getWorkingActors()).toHaveLength(posts);
  await tap(REWARDS, 'BtnClose');
  await game.run(1);
  expect(top()).toBe(PERFORM);
});

test('whoever hires a better clown while the earnings wait is led to them, and then asked about the post', async () => {
  await openStage((turn) => {
    takeStage(turn);
    turn.player.bag[ItemId.COIN] = 1e9;
    const baseInfo = createEmployee(turn, StaffId.ACTOR_XIAOCHOU, 5);
    // Replaces the whole pile of resumes, so that the first cell tapped below is this clown of
    // quality 5.
    turn.player.resumes = [{ isHired: false, isEverHired: false, baseInfo }];
  });
  await Zorv.uiManager.close(PERFORM_END_OF_SHOW);
  await open(UIName.STAFF_RESUME);
  tapOn(listOf(UIName.STAFF_RESUME, 'List').cellAt(0)!.child('btnCheckResume')!.node);
  await game.run(1);
  await tap(UIName.STAFF_RESUME_DETAILS, 'BtnOffer');
  await game.run(1);
  await tap(UIName.STAFF_NEW, 'BtnClose');
  await game.run(1);
  await tap(UIName.PROMPT, 'btnConfirm');
  await game.run(1);
  expect(top()).toBe(PERFORM_END_OF_SHOW);
  await tap(PERFORM_END_OF_SHOW, 'BtnGet');
  await game.run(1);
  await tap(UIName.PROMPT, 'btnConfirm');
  await game.run(1);
  // A single entry of quality 5: the new clown has taken the only post from the one of quality 1.
  expect(GameSystem.get(StaffModel).getWorkingActors()).toMatchObject([{ quality: 5 }]);
});

test.each([
  ['both, the better one last', [4, 5], [4, 5]],
  ['only the better one, if he comes first', [5, 4], [5]],
])('of two who are promised a post on the stage, it is offered to %s', async (_, qualities, offered) => {
  await openStage((turn) => {
    takeStage(turn);
    for (const quality of qualities) turn.player.employees.push(createEmployee(turn, StaffId.ACTOR_XIAOCHOU, quality));
  });
  const staffs = GameSystem.get(StaffModel);
  const idle = staffs.getStaffs().filter(({ isWorking }) => !isWorking);
  // The order of welcoming is what the two cases differ in, so it follows the table and not the
  // staff list.
  for (const quality of qualities) welcome(idle.find((clown) => clown.quality === quality)!);
  await tap(PERFORM_END_OF_SHOW, 'BtnGet');
  // With [4, 5] each is better than the one at work and is asked about in turn. With [5, 4] the
  // second is no improvement once 5 has the post, so no prompt may follow.
  for (const quality of offered) {
    await game.run(1);
    await tap(UIName.PROMPT, 'btnConfirm');
    await game.run(1);
    expect(staffs.getWorkingActors()).toMatchObject([{ quality }]);
    // Carries no rewards; showing them is merely the occasion on which the next promised post is
    // offered.
    void Utils.showRewards({} as RewardChangeInfo);
  }
  await game.run(1);
  expect(Zorv.uiManager.isOpen(UIName.PROMPT)).toBe(false);
});

test('pay whose answer was lost leaves nothing to collect', async () => {
  const { loseAnswer } = await openStage(endShow);
  loseAnswer();
  await tap(PERFORM_END_OF_SHOW, 'BtnGet');
  await game.run(1);
  // The server has paid although the answer was lost, so the window closes without showing rewards
  // and does not offer the earnings again.
  expect(top()).toBeUndefined();
});

test('reels stop on what was drawn; new programs are introduced', async () => {
  const { server, player, asked } = await openStage(({ player }) => {
    // Enough for two rounds: the first takes 10 and leaves 2, the second takes the remaining 2.
    player.bag[ItemId.PERFORM_TICKET] = 12;
  });
  const own = () => server.players.get(player.roleId)!;
  await tap(PERFORM, 'btnLottery');
  await game.run(1);
  tapOn(viewOf(PERFORM_LOTTERY).child('btnLottery')!.node);
  tapOn(viewOf(PERFORM_LOTTERY).child('btnLottery')!.node);
  await game.run(1);
  // The reels are still turning, and asking the window itself to close must not take it away: it
  // is on top in the check below.
  await Zorv.uiManager.get(PERFORM_LOTTERY)!.close();
  expect([asked(NetHttpApi.GACHA_DRAW), own().bag[ItemId.PERFORM_TICKET], top()]).toEqual([1, 2, PERFORM_LOTTERY]);
  await game.run(3);
  const drawn = ['left', 'mid', 'right'].map((reel) => {
    const list = listOf(PERFORM_LOTTERY, `Slot.Lottery.${reel}.list`) as UIList<PerformProgramData>;
    // Turns the scroll position into the index of the item where the reel stands: scrolled by 600,
    // it gives 1020 / 120 = 8.5 and so item 8.
    return list.items[Math.floor((list.scrolled + 420) / 120)]!.id;
  });
  expect([new Set(drawn).size, top()]).toEqual([1, PERFORM_PROGRAM_UPGRADE_UP]);
  // How many programs are introduced depends on the draw, so the windows are closed until another
  // one is on top.
  while (top() === PERFORM_PROGRAM_UPGRADE_UP) await tap(PERFORM_PROGRAM_UPGRADE_UP, 'BtnClose');
  expect([top(), own().stage.programs.length > 3]).toEqual([REWARDS, true]);
  await tap(REWARDS, 'BtnClose');

  tapOn(viewOf(PERFORM_LOTTERY).child('btnLottery')!.node);
  // Closes through the manager right after the tap, before the draw is answered. The window does
  // go this time, but the tickets are spent and the rewards must still appear.
  await Zorv.uiManager.close(PERFORM_LOTTERY);
  await game.run(1);
  while (top() === PERFORM_PROGRAM_UPGRADE_UP) await tap(PERFORM_PROGRAM_UPGRADE_UP, 'BtnClose');
  expect([own().bag[ItemId.PERFORM_TICKET] ?? 0, top()], 'who has left is told all the same').toEqual([0, REWARDS]);
});

test('a program rises with enough notes only', async () => {
  const { server, player } = await openStage(({ player }) => {
    // Five notes pay for the rise to level 2 but not for the next one, which the second attempt
    // below relies on.
    player.bag[65_001] = 5;
  });
  const program = GameSystem.get(PerformModel).getProgramById(1)!;
  await open(PERFORM_PROGRAM_UPGRADE, program);
  await tap(PERFORM_PROGRAM_UPGRADE, 'BtnUpgrade');
  await game.run(1);
  const stored = () => server.players.get(player.roleId)!.stage.programs[0]!.level;
  // The server's record and the program object fetched before the request must both have risen, so
  // the model updates that object in place.
  expect([stored(), program.level, top()]).toEqual([2, 2, PERFORM_PROGRAM_UPGRADE_UP]);
  await tap(PERFORM_PROGRAM_UPGRADE_UP, 'BtnClose');
  await game.run(1);
  expect(top()).toBe(ILLUSTRATION);
  await open(PERFORM_PROGRAM_UPGRADE, program);
  await tap(PERFORM_PROGRAM_UPGRADE, 'BtnUpgrade');
  await game.run(1);
  expect([stored(), top()]).toEqual([2, ITEM_GET_WAY]);
});
