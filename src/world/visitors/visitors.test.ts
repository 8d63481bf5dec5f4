/*
 * Plays whole visits in an opened restaurant: taps, butler, skunk and frog, and a visitor that
 * fails to load. `letIn` forces a certain visitor in through the real actor manager, and the tests
 * then run the game until the state machine reaches the state they wait for. Requests for rewards
 * are spied on, which shows how often and with what numbers the server is asked, and `banners`
 * collects what is announced.
 */
import { game } from '@engine/game';
import { Sprite } from '@engine/sprite';
import { tapOn } from '@engine/testing';
import { BUSIEST, LARGE_TEAM } from '@test/fixtures/furnish';
import { openRestaurant } from '@test/fixtures/restaurant';
import { beforeEach, expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { EventType, NpcId, RoomType, UIName } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { StaffModel } from '@/models/staff/staff-model';
import { NpcModel } from '@/models/visitors/npc-model';
import { PromptUtil } from '@/services/prompt-util';
import { TutorialManager } from '@/services/tutorial-manager';
import { ActorType } from '@/world/actors/actor';
import { ActorManager } from '@/world/actors/actor-manager';
import { AIComponent } from '@/world/diners/ai-component';
import { DinerStateType } from '@/world/diners/diner-states';
import type { Npc } from './npc';
import { NpcAIComponent } from './npc-ai-component';
import { NpcStateType } from './npc-states';

const { MAMMON, SKUNK, HAPPY_FROG } = NpcId;
const URL = 'customers_bundle://Npc/Npc';

let restaurant: Awaited<ReturnType<typeof openRestaurant>>;
const banners = vi.fn();
/**
 * The spy lets calls through to the real method unless a test puts another reply in its place.
 */
const rewards = () => vi.spyOn(NetRequest.getInstance(), 'reqSpecailAward');
const visitors = () => GameSystem.get(ActorManager).getActorsByType(ActorType.Npc) as Npc[];
const stateOf = (npc: Npc) => npc.node.get(NpcAIComponent)!.fsm.currentState;
const strolls = (npc: Npc) => restaurant.until(() => stateOf(npc) === NpcStateType.STROLL);
const leaves = (npc: Npc) => restaurant.until(() => stateOf(npc) === NpcStateType.LEAVE);

async function letIn(id: NpcId, url = URL) {
  const record = GameSystem.get(NpcModel).getNpcById(id)!;
  // Starts out true, so that a false later on proves that the visit, or a failed load, has reset
  // it.
  record.isCreate = true;
  // Holds for one call; after that the model chooses its visitors itself again.
  vi.spyOn(GameSystem.get(NpcModel), 'getCreateNpcList').mockReturnValueOnce([record]);
  await GameSystem.get(ActorManager).createNpc(RoomType.KITCHEN, url);
  await game.run(0.5);
  // Undefined, in spite of the type, when nobody has come in. The test with the lesson relies on
  // this.
  return visitors()[0]!;
}

async function tapUntilFull(npc: Npc) {
  while (!npc.isFullClickNum()) {
    // A hit clears the tap handler until the next stroll, so a tap at any other time would not
    // count.
    await strolls(npc);
    tapOn(npc.node);
  }
}

beforeEach(async () => {
  restaurant = await openRestaurant();
  restaurant.isDoorOpen = false;
  Object.assign(restaurant.player, { level: 4, registerTime: 0 });
  // The mock is shared by the tests, so banners of an earlier one would be counted here, too.
  banners.mockReset();
  Zorv.eventManager.on(EventType.BANNER_POP_EFFECT, banners);
});

test('taps on the god of wealth or his bubble, each with its pause, fill the bar; then he pays once and goes home', async () => {
  const ask = rewards();
  const mammon = await letIn(MAMMON);
  const { ClickNum } = mammon.npcData.baseCfg;
  const coins = restaurant.coins;
  await strolls(mammon);
  tapOn(mammon.bubble!);
  expect(stateOf(mammon)).toBe(NpcStateType.HIT);
  // This tap falls into the pause after the first one and is lost: the bar stands at 1 / ClickNum,
  // not at 2.
  tapOn(mammon.node);
  expect(mammon.bubble!.find('ProgressBar')!.search(Sprite)!.fill).toBeCloseTo(1 / ClickNum);

  // The first request fails, which must leave the visitor ready to be asked again by a further
  // tap.
  ask.mockResolvedValueOnce(null);
  await tapUntilFull(mammon);
  await strolls(mammon);
  expect(ask.mock.calls).toEqual([[MAMMON, ClickNum, 0, 0]]);
  tapOn(mammon.node);
  // Counts one more tap while the request of the tap before is still open. The single further call
  // below shows that no second one goes out.
  mammon.addHitCount();
  await leaves(mammon);
  expect(ask.mock.calls.slice(1)).toEqual([[MAMMON, ClickNum + 1, 0, 0]]);
  // One banner announced the visitor, the other came with the reward; the failed request brought
  // none.
  expect([restaurant.coins > coins, banners.mock.calls.length]).toEqual([true, 2]);
  expect([mammon.bubble, mammon.npcData.isCreate]).toEqual([null, false]);
  await restaurant.until(() => visitors().length === 0);
});

test('the butler drives a visitor off at its first stop', async () => {
  // Whatever id is asked for, somebody is found, so the butler counts as employed. The 77 comes
  // back in the request below.
  vi.spyOn(GameSystem.get(StaffModel), 'getStaffById').mockReturnValue({ objectId: 77 } as never);
  const [ask, called] = [rewards(), vi.fn()];
  Zorv.eventManager.on(EventType.NPC_AUTO_LEAVE, called);
  const skunk = await letIn(SKUNK);
  await leaves(skunk);
  expect(called).toHaveBeenCalledExactlyOnceWith(skunk);
  // Nobody has tapped, yet the full ClickNum is sent, as the butler stands in for the taps.
  expect(ask.mock.calls).toEqual([[SKUNK, skunk.npcData.baseCfg.ClickNum, 0, 77]]);
});

test('where there is a butler, the skunk frightens hardly anybody', async () => {
  restaurant = await openRestaurant({ ...BUSIEST, staff: [...LARGE_TEAM, [9, 9]] });
  const flee = vi.spyOn(AIComponent.prototype, 'flee');
  await game.run(60);
  for (let visit = 0; visit < 10; visit++) {
    await letIn(SKUNK);
    await restaurant.until(() => visitors().length === 0);
  }
  // With an empty room the small number of flights would prove nothing.
  expect(restaurant.diners.length).toBeGreaterThan(5);
  // Not 0, because the skunk still walks to its first stop and stays for the butler's talk, and
  // may meet somebody by then.
  expect(flee.mock.calls.length).toBeLessThan(3);
});

test('the skunk comes after a lesson; while another one keeps the player from chasing it away, nobody flees', async () => {
  restaurant = await openRestaurant(BUSIEST);
  // Forgets calls that a spy already sitting on the prototype may have counted before.
  const flee = vi.spyOn(AIComponent.prototype, 'flee').mockClear();
  const lesson = vi.spyOn(TutorialManager.getInstance(), 'isShowingTutorial').mockReturnValue(true);
  await game.run(60);
  expect(await letIn(SKUNK)).toBeUndefined();
  lesson.mockReturnValue(false);
  // Nobody calls `createNpc` here: once the lesson is over, the skunk comes by itself.
  await restaurant.until(() => visitors().length > 0);
  lesson.mockReturnValue(true);
  await game.run(60);
  expect(flee).not.toHaveBeenCalled();
  // From here on the player could chase the skunk away, so the guests may run again.
  lesson.mockRestore();
  await game.run(60);
  expect(flee).toHaveBeenCalled();
});

test('only the first skunk chased away brings the gem pass', async () => {
  // Keeps windows from opening, while the calls can still be counted by name.
  const show = vi.spyOn(Zorv.uiManager, 'show').mockResolvedValue(undefined as never);
  // Both visits share one storage, so the second skunk finds the mark that the first has left.
  for (let visit = 0; visit < 2; visit++) {
    const skunk = await letIn(SKUNK);
    await tapUntilFull(skunk);
    await restaurant.until(() => visitors().length === 0);
  }
  expect(show.mock.calls.filter(([name]) => name === UIName.GEM_PASS_POP)).toHaveLength(1);
});

test('guests run from the skunk', async () => {
  const diner = await restaurant.invite();
  const skunk = await letIn(SKUNK);
  // Puts the two on the same spot, so that the flight does not hang on where their walks lead.
  skunk.node.position = diner.node.position;
  await game.run(0.1);
  expect(diner.node.state).toBe(DinerStateType.Leave);
});

test('who enters right beside the skunk runs, too', async () => {
  const skunk = await letIn(SKUNK);
  // The real method is fetched before the spy takes its place; otherwise the mock would call
  // itself without end.
  const { createDiner } = ActorManager.prototype;
  vi.spyOn(ActorManager.prototype, 'createDiner').mockImplementation(async function (this: ActorManager, ...who) {
    const diner = await createDiner.apply(this, who);
    // Moved before the caller gets the diner, so that it stands beside the skunk from the
    // beginning.
    diner!.node.position = skunk.node.position;
    return diner;
  });
  const diner = await restaurant.invite();
  expect(diner.node.state).toBe(DinerStateType.Leave);
});

test('the frog waits at its last stop; a video counts even if the frog is gone by its end', async () => {
  // Shows nothing. The callback for a watched video is the sixth argument and is called by hand
  // further down.
  const prompt = vi.spyOn(PromptUtil, 'showAdResNotEnough').mockImplementation(() => {});
  const ask = rewards();
  const frog = await letIn(HAPPY_FROG);
  // The frog is still walking and has no tap handler, so this must not bring up the offer.
  tapOn(frog.node);
  await restaurant.until(() => stateOf(frog) === NpcStateType.HIT);
  expect(prompt).not.toHaveBeenCalled();
  tapOn(frog.node);
  await restaurant.until(() => visitors().length === 0);
  // The offer was made but no video watched, so the frog left when its time ran out, without a
  // request.
  expect(ask).not.toHaveBeenCalled();
  const watched = prompt.mock.calls[0]![5];
  // The visitor is gone from the room, but its object still holds the record, from which the
  // request takes id and ClickNum. The 1 is passed on as the cost type.
  watched(1);
  await game.run(0.1);
  expect(ask.mock.calls).toEqual([[HAPPY_FROG, frog.npcData.baseCfg.ClickNum, 1, 0]]);
  expect(banners).toHaveBeenCalledTimes(2);
});

test('a visitor whose files do not load can be sent again', async () => {
  // Keeps the expected loading error out of the test's output.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  await letIn(SKUNK, 'customers_bundle://Npc/Nobody');
  // `letIn` had set the flag to true. If it stayed so, the record would pass for a visitor who is
  // still there.
  expect([visitors(), GameSystem.get(NpcModel).getNpcById(SKUNK)!.isCreate]).toEqual([[], false]);
});
