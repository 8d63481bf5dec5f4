/*
 * Drives surf runs through their windows, from the event page to the reward, against a test server
 * whose clock is set ahead. A test opens a session and the page, starts a run, lets game time pass
 * by steering or by drifting, and then compares what the windows show with the player's bag.
 * Reopening the main screen with the same server stands for a player who comes back. The offset of
 * the clock is shared by the whole module and is set back after each test.
 */
import { game } from '@engine/game';
import { host } from '@engine/host';
import { middleOf, tapOn } from '@engine/testing';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import { createObject, itemAddress, type UIList, UIRoot, type UIText } from '@uikit';
import { afterEach, expect, test, vi } from 'vitest';
import { ActivityFuncId, ActivityId, ItemId, NetHttpApi, UIName } from '@/game/common/vocabulary';
import { ActivityModel } from '@/models/events/activity-model';
import { AdsUtility } from '@/services/ads-utility';
import type { SurfSea } from './surf-sea';
import type { UIMingameSummerCharacter } from './ui-mingame-summer-character';
import type { UISummerMingamePage } from './ui-summer-mingame-page';
import './ui-summer-mingame-page';

type Session = Awaited<ReturnType<typeof openMainScreen>>;

const { MINGAME_SUMMER: RUN, MINGAME_PROMPT: PROMPT, SUMMER_END_OF_GAME: RESULTS } = UIName;
const WEEK = 7 * 24 * 3600 * 1000;
/** The server lives a week later, when it is summer. */
let ahead = WEEK;
/**
 * The offset is read at each call, so a test can move the server's time in the middle of a run.
 */
const rules = { clock: () => host.clock.now() + ahead };
afterEach(() => {
  ahead = WEEK;
});

const top = () => Zorv.uiManager.getTop()?.uiname;
const infoOf = () =>
  Zorv.modelManager.getModel(ActivityModel)!.getActivityByFuncId(ActivityId.Summer, ActivityFuncId.MiniGame)!;
/**
 * Looked up anew at each call, since a test may open more than one run. The cast reaches the sea
 * and the surfer, which the general window type doesn't offer.
 */
const run = () => Zorv.uiManager.get(RUN) as unknown as { sea: SurfSea; character: UIMingameSummerCharacter };
const textAt = (name: UIName, path: string) => viewOf(name).child<UIText>(path)!.text;
const lives = () => viewOf(RUN).controller('LifeCtrl')!.page;

const reachEvents = (player: Session['player']) => {
  player.level = 4;
};

/** The page without the event's window around it. */
async function openPage() {
  await Zorv.resourceManager.loadUIPackageSync('ui_activity_bundle://UIActivity');
  const page = createObject<UISummerMingamePage>(itemAddress('UIActivity', 'SummerMingamePage'))!;
  UIRoot.current!.add(page, 0);
  await page.init(infoOf(), () => {});
  // Gives the page time to react to its data: one test expects the results window to have opened
  // by itself by then.
  await game.run(0.5);
  return page;
}

async function start(page: UISummerMingamePage) {
  tapOn(page.child('btnStartGame')!.node);
  await game.run(1);
}

/** Follows the gaps between the obstacles, as far as a player sees them. */
async function surf(seconds: number) {
  // Steers every 0.2 seconds of game time and stops early once another window lies on top of the
  // run.
  for (let left = seconds; left > 0 && top() === RUN; left -= 0.2) {
    const { character, sea } = run();
    const lanes = [0, 1, 2, 3].map((lane) => viewOf(RUN).child(`Cell${lane}`)!.x);
    // The distance to the nearest rock in each lane, at most 900. Rocks up to 80 below the surfer
    // still count, as he could glide into them: with the surfer at 1000, rocks at 600 and 1050
    // give 400 and -50, so the lane counts as -50.
    const ahead = lanes.map((x) => {
      const rocks = sea.things.filter((thing) => thing.name === 'ItemGameObstacle' && Math.abs(thing.x - x) < 1);
      return Math.min(900, ...rocks.map(({ y }) => character.y - y).filter((distance) => distance > -80));
    });
    const lane = lanes.findIndex((x) => Math.abs(x - character.x) < 140);
    // The operator tests indices here, so it drops -1 and 4 at the edges: from lane 0 the choice
    // is between 0 and 1.
    const beside = [lane, lane - 1, lane + 1].filter((other) => other in lanes);
    // The present lane comes first and is left only for a gain of more than 60: with 400 ahead, a
    // neighbour with 450 isn't worth a move, one with 470 is. This keeps the surfer from swaying
    // between lanes that are nearly equal.
    const best = beside.reduce((one, other) => (ahead[other]! > ahead[one]! + 60 ? other : one));
    if (best !== lane) game.emit('keydown', best < lane ? 'ArrowLeft' : 'ArrowRight');
    await game.run(0.2);
  }
}

/** Surfs on until all lives are gone. */
async function drift() {
  // The limit of 120 seconds keeps a run that doesn't end from hanging the test.
  for (let seconds = 0; seconds < 120 && top() === RUN; seconds++) await game.run(1);
}

/** Tells how many shells the run has brought. */
async function leave() {
  await tap(RUN, 'BtnEndGame');
  // Read while the prompt is open, because the run's window may be gone after the next tap.
  const shells = Number(textAt(RUN, 'lbConch'));
  await tap(PROMPT, 'BtnEndGame');
  await game.run(1);
  return shells;
}

/**
 * An item without an entry in the bag counts as 0.
 */
const held = ({ player }: Session, item = ItemId.ACTIVITY_COIN) => player.bag[item] ?? 0;

test('a run from the first wave to the reward: what was collected is paid once', async () => {
  const session = await openMainScreen({ rules, change: reachEvents });
  const page = await openPage();
  expect(page.child<UIText>('btnStartGame.title')!.text).toBe('免费 2/2');
  await start(page);
  await surf(40);
  expect(top()).toBe(RUN);
  const shells = await leave();
  expect(shells).toBeGreaterThan(10);
  expect([top(), viewOf(RUN)]).toEqual([RESULTS, undefined]);
  expect(viewOf(RESULTS).child<UIList>('ExtraRewards')!.count).toBe(2);
  const claim = viewOf(RESULTS).child('BtnGetRewards')!;
  // Two taps without any game time between them: the second comes before the first can have been
  // answered.
  tapOn(claim.node);
  tapOn(claim.node);
  await game.run(1);
  // The shells and the extra 10 and 20 are in the bag once. A second payment would double the sum.
  expect([top(), held(session)]).toEqual([UIName.REWARDS, shells + 10 + 20]);
  await tap(UIName.REWARDS, 'BtnClose');
  await game.run(1);
  expect(page.child<UIText>('btnStartGame.title')!.text).toBe('免费 1/2');
  expect(Number(page.child<UIText>('compRank.compShell.title')!.text)).toBe(shells);
});

test('the event leads to the sea, and to the rankings of distance and of shells', async () => {
  const { MAIN_SUMMER: EVENT, MINGAME_RANK_SUMMER: RANKS } = UIName;
  await openMainScreen({
    rules,
    change: (player) => {
      const { bag, events } = player;
      reachEvents(player);
      bag[ItemId.ACTIVITY_SURF_TICKET] = 4;
      // The two records that the ranking window has to show as the player's own, one on each tab.
      Object.assign(events[ActivityId.Summer]!.counts, { bestWave: 100, bestShell: 7 });
    },
  });
  await Zorv.uiManager.show(EVENT);
  await game.run(1);
  await Zorv.uiManager.close(UIName.SUMMER_PASS_DETAIL);
  await tap(EVENT, 'btnMinGame');
  await game.run(0.5);
  expect(textAt(EVENT, 'UISummerMingamePage.lbTicket')).toBe('门票 4');
  await tap(EVENT, 'UISummerMingamePage.compRank.btnRank');
  await game.run(1);
  // A function, because the same labels are filled again when the tab changes.
  const own = () => ['lbRank', 'lbDistance'].map((name) => textAt(RANKS, `compMe.${name}`));
  expect(own()).toEqual(['6', '100']);
  await tap(RANKS, 'tabShells');
  await game.run(0.5);
  expect(own()).toEqual(['11', '7']);
  await Zorv.uiManager.close(RANKS);
  await tap(EVENT, 'UISummerMingamePage.btnStartGame');
  await game.run(1);
  expect(top()).toBe(RUN);
});

test('three crashes end a run, one video revives it, and the next end is the last', async () => {
  // The prompt revives the surfer only if the video yields something truthy, hence the 1.
  const watch = vi.spyOn(AdsUtility, 'watch').mockResolvedValue(1);
  const session = await openMainScreen({ rules, change: reachEvents });
  await start(await openPage());
  // Nobody steers, so the surfer runs into rocks until his three lives are spent.
  await drift();
  expect([top(), lives()]).toEqual([PROMPT, 0]);
  await tap(PROMPT, 'BtnRestart');
  await game.run(1);
  expect([top(), lives(), watch.mock.calls.length]).toEqual([RUN, 3, 1]);
  await drift();
  // The revival is used up, so this time the results come without a prompt.
  expect(top()).toBe(RESULTS);
  const shells = viewOf(RESULTS).child<UIList<{ nums: number }>>('Rewards')!.items[0]!.nums;
  const extra = viewOf(RESULTS).child<UIList<{ id: number; nums: number }>>('ExtraRewards')!.items;
  // The sum starts from the shells and adds only those extras that are coins: 12 shells and 10
  // extra coins make 22, which the double reward turns into 44.
  const coins = extra.filter(({ id }) => id === ItemId.ACTIVITY_COIN).reduce((sum, { nums }) => sum + nums, shells);
  await tap(RESULTS, 'BtnDoubleRewards');
  await game.run(1);
  expect(held(session)).toBe(2 * coins);
});

test('nothing is lost with the page: a run broken off is free again, its result waits to be taken', async () => {
  const session = await openMainScreen({
    rules,
    change: (player) => {
      const { bag, today } = player;
      reachEvents(player);
      bag[ItemId.ACTIVITY_SURF_TICKET] = 1;
      // Both free runs are used up, so the start has to take the only ticket.
      today.surf = 2;
    },
  });
  await start(await openPage());
  await surf(12);
  expect([top(), held(session, ItemId.ACTIVITY_SURF_TICKET)]).toEqual([RUN, 0]);

  // The new screen gets the same server, so whatever is remembered of the broken-off run must come
  // from there.
  await openMainScreen({ server: session.server });
  const page = await openPage();
  // The ticket is gone already, yet the button offers the run on a page of its own, unlike the
  // pages 2, 3 and 5 of the offers further down.
  expect(page.controller('btnStartGame.StateCtrl')!.page).toBe(4);
  await start(page);
  await surf(20);
  const shells = await leave();
  expect(top()).toBe(RESULTS);

  await openMainScreen({ server: session.server });
  await openPage();
  // Opening the page is enough to bring back the result that was not yet taken.
  expect(top()).toBe(RESULTS);
  await tap(RESULTS, 'BtnGetRewards');
  await game.run(1);
  expect(held(session)).toBe(shells + 10);
});

test('a refused start opens no run, a refused result can be handed in again', async () => {
  const { net } = await openMainScreen({ rules, change: reachEvents });
  const page = await openPage();
  // Bound before the spy takes its place. Otherwise the mock would call itself for each request
  // that it lets through.
  const post = net.post.bind(net);
  let refused: string | null = NetHttpApi.NEW_ACTIVITY_MINI_GAME_START;
  vi.spyOn(net, 'post').mockImplementation((path, ...rest) => {
    if (path !== refused) return post(path, ...rest);
    // Each refusal holds for one request, so the next try reaches the server.
    refused = null;
    return Promise.resolve(null);
  });
  await start(page);
  expect(top()).toBeUndefined();
  await start(page);
  await game.run(3);
  refused = NetHttpApi.NEW_ACTIVITY_MINI_GAME_END;
  await leave();
  // The refused result leaves the run's window open but at rest: two seconds later the distance
  // must be the same.
  const distance = textAt(RUN, 'lbDistance');
  await game.run(2);
  expect([top(), textAt(RUN, 'lbDistance')]).toEqual([RUN, distance]);
  await leave();
  expect(top()).toBe(RESULTS);
});

test('the surfer answers the finger that comes down, in the same frame', async () => {
  await openMainScreen({ rules, change: reachEvents });
  await start(await openPage());
  const { x } = run().character;
  game.press(1, middleOf(viewOf(RUN).child('BtnRightMove')!.node));
  // A single frame with the finger still down: a move that waited for the release would fail here.
  game.step();
  expect(run().character.x).toBeGreaterThan(x);
  game.release(1, { x: 0, y: 0 });
  await game.run(0.5);
  // The surfer starts on lane 1, so one move to the right ends exactly on the middle of lane 2.
  expect(run().character.x).toBe(viewOf(RUN).child('Cell2')!.x);
});

test('whoever is at sea when summer ends still gets what he has earned', async () => {
  const session = await openMainScreen({ rules, change: reachEvents });
  await start(await openPage());
  await surf(16);
  // Moves the server's clock on by two more weeks during the run, so that the result is handed in
  // after the event.
  ahead += 2 * WEEK;
  const shells = await leave();
  await tap(RESULTS, 'BtnGetRewards');
  await game.run(1);
  expect(held(session)).toBe(shells + 10);
});

test('whoever only takes a break goes on after a countdown, where he was', async () => {
  await openMainScreen({ rules, change: reachEvents });
  await start(await openPage());
  await game.run(2);
  const distance = textAt(RUN, 'lbDistance');
  // Coming back to the game in the middle of a run brings up the prompt, whose cancel button means
  // going on.
  game.emit('show');
  await tap(PROMPT, 'BtnCancel');
  await game.run(0.5);
  // While the countdown runs, the distance must stand still.
  expect([textAt(RUN, 'lbCountdown'), textAt(RUN, 'lbDistance')]).toEqual(['2', distance]);
  await game.run(2.5);
  expect([textAt(RUN, 'lbCountdown'), textAt(RUN, 'lbDistance')]).not.toContain(distance);
});

test('a rock takes one heart, however long the player rests on it', async () => {
  await openMainScreen({ rules, change: reachEvents });
  await start(await openPage());
  while (lives() === 3) await game.run(0.1);
  // Escape is sent in every frame until the prompt covers the run, so that it pauses soon after
  // the crash, with the rock still close to the surfer.
  while (top() === RUN) {
    game.emit('keydown', 'Escape');
    await game.run(1 / 60);
  }
  // Protection runs on server time and lasts about three seconds, even during a pause. After ten
  // seconds it has run out, so the surfer goes on unprotected where he was hit.
  await game.run(10);
  await tap(PROMPT, 'BtnCancel');
  await game.run(1.5);
  // Two lives without protection show that a rock already met does no second harm.
  expect([top(), lives(), run().character.isGod]).toEqual([RUN, 2, false]);
});

/**
 * One row of the table below: what the player has, which page the start button then shows, and
 * which window is on top after the tap. The videos are those already watched today, so 0 leaves
 * some to watch and 3 leaves none.
 */
interface Offer {
  has: string;
  tickets: number;
  videos: number;
  packs: number;
  cards?: number[];
  button: number;
  opens?: UIName;
}
const offers: Offer[] = [
  { has: 'a ticket and videos', tickets: 1, videos: 0, packs: 0, button: 3, opens: RUN },
  { has: 'videos', tickets: 0, videos: 0, packs: 0, button: 2, opens: RUN },
  { has: 'a card that spares them', tickets: 0, videos: 0, packs: 0, cards: [4016], button: 5, opens: RUN },
  { has: 'neither', tickets: 0, videos: 3, packs: 0, button: 3, opens: UIName.SUMMER_GIFT },
  { has: 'neither, and all packs', tickets: 0, videos: 3, packs: 10, button: 3, opens: undefined },
];
test.each(offers)('after the free runs, with $has', async ({ tickets, videos, packs, cards = [], button, opens }) => {
  vi.spyOn(AdsUtility, 'watch').mockResolvedValue(1);
  const session = await openMainScreen({
    rules,
    change: (player) => {
      const { today, bag, events, shop } = player;
      reachEvents(player);
      for (const card of cards) shop.cards[card] = { expireTime: -1, dueSince: 0 };
      // Uses up the free runs, so that the start depends on cards, tickets and videos.
      Object.assign(today, { surf: 2, surfVideo: videos });
      bag[ItemId.ACTIVITY_SURF_TICKET] = tickets;
      events[ActivityId.Summer]!.counts['paid 30103'] = packs;
    },
  });
  const page = await openPage();
  expect(page.controller('btnStartGame.StateCtrl')!.page).toBe(button);
  await start(page);
  // No ticket is left in any row: either the only one was spent or there was none.
  expect([top(), held(session, ItemId.ACTIVITY_SURF_TICKET)]).toEqual([opens, 0]);
  // Only the row that ends at the gift window goes on to buy a pack, which brings five tickets.
  if (opens !== UIName.SUMMER_GIFT) return;
  await tap(UIName.SUMMER_GIFT, 'BtnBuy');
  await game.run(2);
  expect(held(session, ItemId.ACTIVITY_SURF_TICKET)).toBe(5);
});
