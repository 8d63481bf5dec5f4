/*
 * Puts the dining car's spawner on a stage with short, known intervals and rates, and replaces the
 * unlock check, the table check, the creation of diners and the save request. The tests let game
 * time pass or emit an event, then read from the recorded calls who was to come and on which cell.
 * The replacements look up `known` and `hasTable` at each call, so a test can change them while
 * the game runs.
 */
import { JsonFile } from '@engine/assets';
import { game } from '@engine/game';
import { host } from '@engine/host';
import { Node } from '@engine/node';
import { addBundle } from '@engine/testing';
import { beforeEach, expect, test, vi } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { DinerType, EventType, RoomType } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import type { DinerData } from '@/models/diners/diner-data';
import { DinerModel } from '@/models/diners/diner-model';
import { StatType } from '@/models/skills/stat-type';
import { ActorManager } from '@/world/actors/actor-manager';
import { StatModifier, StatModType } from '@/world/stats/stat';
import { StatManager } from '@/world/stats/stat-manager';
import { StatsComponent } from '@/world/stats/stats-component';
import { DiningCarSpawn } from './dining-car-spawn';

const [ANNA, STAR] = [{ id: 1 }, { id: 2 }] as DinerData[];
/**
 * The order counts, since cells are drawn by their index: a draw of 0.4 among three gives index 1.
 */
const BORN = [
  { x: 0, y: 6 },
  { x: 19, y: 6 },
  { x: 0, y: 8 },
];

const diners = () => GameSystem.get(DinerModel);
const create = vi.fn<ActorManager['createDiner']>();
const save = vi.fn();
let known: Record<DinerType, DinerData[]>;
let hasTable: boolean;
let stats: StatsComponent;

beforeEach(async () => {
  freshGame();
  const row = (Key: string, values: object) => ({ Key, ParamNum: 0, ParamNumArr: [], ParamNumArrs: [], ...values });
  // Pairs of upper limit and number of guests: a draw up to 50 brings one guest, a draw up to 100
  // brings two.
  const rates = [
    [50, 1],
    [100, 2],
  ];
  addBundle('configs_bundle', {
    GameConfig: new JsonFile([
      row('Customer_refresh_firsttime', { ParamNum: 1 }),
      row('Customer_refresh', { ParamNumArr: [6, 1] }),
      row('CutomerRefreshNumsRate', { ParamNumArrs: rates }),
      row('CutomerBornPoints', { ParamNumArrs: BORN.map(({ x, y }) => [x, y]) }),
      row('AdvancedDinerBaseRate', { ParamNum: 1000 }),
      row('AdvancedDinerUpRate', { ParamNum: 500 }),
    ]),
  });
  await Configs.initialize();
  known = { [DinerType.GENERAL]: [ANNA!], [DinerType.ADVANCED]: [] };
  hasTable = true;
  vi.spyOn(diners(), 'isUnlockSpawn').mockReturnValue(true);
  vi.spyOn(diners(), 'getDinersByType').mockImplementation((type) => known[type]);
  vi.spyOn(Zorv.entityManager, 'hasEnitiyExist').mockImplementation(() => hasTable);
  create.mockReset().mockResolvedValue(null);
  save.mockReset().mockResolvedValue({});
  vi.spyOn(GameSystem.get(ActorManager), 'createDiner').mockImplementation(create);
  vi.spyOn(NetRequest.getInstance(), 'reqNewCustomerUpdateClientCustomData').mockImplementation(save);

  const node = new Node();
  node.attach(DiningCarSpawn);
  // The spawner looks up this component when it starts, so it has to be attached before the game
  // first runs.
  stats = node.attach(StatsComponent);
  game.stage.add(node);
});

const came = () => create.mock.calls.map(([, diner, , cell]) => [diner, cell]);

test('guests come at the interval, which a buff shortens, and only while there is a table', async () => {
  vi.spyOn(host, 'random').mockReturnValue(0.4);
  hasTable = false;
  // These three seconds must not count, as the spawner adds up time only while the table is there.
  await game.run(3);
  hasTable = true;
  await game.run(0.9);
  expect(came()).toHaveLength(0);
  // 0.9 and 0.2 together pass the first interval of 1 second.
  await game.run(0.2);
  expect(came()).toEqual([[ANNA, BORN[1]]]);
  expect(save).toHaveBeenCalledExactlyOnceWith('{"notGenerateCount":1}');
  // Later intervals last 6 / 1 = 6 seconds: 5.8 are not enough, 0.3 more are.
  await game.run(5.8);
  expect(came()).toHaveLength(1);
  await game.run(0.3);
  expect(came()).toHaveLength(2);

  // Twice the speed halves the interval to 3 seconds.
  const speedUp = new StatModifier(100, StatModType.Percent, {});
  stats.addModifier(StatType.SpawnSpeed, speedUp);
  await game.run(3.1);
  expect(came()).toHaveLength(3);
  // This speed alone would bring the interval far below a second, but it is held at 2, so nobody
  // comes within 1.5.
  stats.addModifier(StatType.SpawnSpeed, new StatModifier(900, StatModType.Percent, {}));
  await game.run(1.5);
  expect(came()).toHaveLength(3);
});

test('a collectible brings more guests to its own room', async () => {
  vi.spyOn(host, 'random').mockReturnValue(0.4);
  const more = new StatModifier(100, StatModType.Percent, {});
  GameSystem.get(StatManager).addModifier(StatType.BBQSpawnSpeed, more);
  // One guest came after 1 second and the next is due 6 seconds later. Had the barbecue's modifier
  // counted here, the interval would be 3 and a second guest would have come by now.
  await game.run(5);
  expect(came()).toHaveLength(1);
  // The interval is worked out again at each look. About 4 seconds have gone by already, more than
  // the new 3, so the next look brings a guest.
  GameSystem.get(StatManager).addModifier(StatType.DinerCarSpawnSpeed, more);
  await game.run(0.2);
  expect(came()).toHaveLength(2);
});

test('several come from neighbouring places; each without a special guest makes the next one likelier', async () => {
  known[DinerType.ADVANCED] = [STAR!];
  // Ten misses give a rate of 1000 + 10 * 500 = 6000. The first guest misses it, which makes 11
  // misses and a rate of 6500 for the second.
  diners().clientDinerCustomData = { notGenerateCount: 10 };
  // The draws are used up in this order: number of guests, first cell, then for each guest whether
  // it is a special one and which one it is.
  const draws = vi.spyOn(host, 'random');
  // Two guests, from the last place on. 6001 of a million is just too much, 6500 is not.
  for (const draw of [0.9, 0.99, 0.006001, 0, 0.006499, 0]) draws.mockReturnValueOnce(draw);
  await game.run(1.1);
  expect(came()).toEqual([
    [ANNA, BORN[2]],
    [STAR, BORN[0]],
  ]);
  // The miss had raised the count to 11, and the special guest sets it back to 0.
  expect(diners().clientDinerCustomData).toEqual({ notGenerateCount: 0 });
});

test('an invited guest comes at once, and nobody else is counted', () => {
  // One frame is far less than the first interval of 1 second, so the call recorded below can only
  // come from the invitation.
  game.step();
  Zorv.eventManager.emit(EventType.DAILY_SOLICIT_ADVANCED_DINER, STAR!);
  expect(create.mock.calls.map(([room, diner]) => [room, diner])).toEqual([[RoomType.KITCHEN, STAR]]);
  // An invitation goes past the draw, so the count stays as it was and nothing is saved.
  expect([diners().clientDinerCustomData, save.mock.calls.length]).toEqual([{ notGenerateCount: 0 }, 0]);
});
