/*
 * Checks that what players did and paid for outlives trouble with the disk and the sudden death of
 * the server. The first three tests use a `GameServer` within this process and move, remove or
 * lock its folder. The last two run the built server as a child process, kill it and start another
 * on the same folder. Each test has a fresh folder, while the build is made once and shared.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, mkdtempSync, renameSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setImmediate as nextTurn } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';
import { seededRandom } from '@engine/testing';
import { Guest, type Reply } from '@test/fixtures/guest';
import { build } from 'vite';
import { afterAll, afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { ItemId, ShopType } from '@/game/common/vocabulary';
import { GameServer } from './game-server';
import { loadTables } from './tables';

const ROOT = fileURLToPath(new URL('..', import.meta.url));
/**
 * More kills can be asked for through the environment; the number also widens the upper bound at
 * the end of that test.
 */
const KILLS = Number(process.env.KILLS ?? 12);

const tables = loadTables();
/**
 * Something sold for real money, so that buying it creates an order.
 */
const pack = tables.list('ShopPurchase').find(({ recharge }) => recharge > 0)!;
const order = { type: ShopType.GEM, id: pack.ID, costType: 0, rechargeId: pack.recharge };

let scratch: string;
let folder: string;
beforeEach(() => {
  // Only the parent is made here; the inner folder is left to the server. Whatever a test puts
  // beside it goes too when the parent is removed.
  folder = join(mkdtempSync(join(tmpdir(), 'players-')), 'players');
});
afterEach(() => {
  vi.restoreAllMocks();
  rmSync(join(folder, '..'), { recursive: true });
});

it('goes on without a disk, takes no money meanwhile, and saves everything once it is back', async () => {
  const complaints = vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(console, 'log').mockImplementation(() => {});
  const server = new GameServer({ tables, folder });
  const anna = await Guest.enter(server);
  server.players.save();

  // A plain file in place of the folder makes every write below it fail, whatever rights the user
  // has.
  renameSync(folder, `${folder} elsewhere`);
  writeFileSync(folder, 'in the way');
  const table = { furnitureList: [{ id: 13, level: 1 }] };
  expect(await anna.ask('/furniture/OfPurchase', table)).toMatchObject({ code: 0 });
  server.players.save();
  server.players.save();
  // Two saves failed, but only the first may complain.
  expect(complaints).toHaveBeenCalledTimes(1);
  // With nowhere to record an order, the purchase must be refused and leave no trace, while play
  // without money goes on.
  expect((await anna.ask('/shop/buy', order)).code).toBe(3);
  expect(anna.player.shop.orders).toEqual([]);
  expect(await anna.ask('/bag/getBag')).toMatchObject({ code: 0 });

  rmSync(folder);
  renameSync(`${folder} elsewhere`, folder);
  expect(await anna.ask('/shop/buy', order)).toMatchObject({ code: 0 });
  server.players.close();
  // Closing wrote the rest and freed the folder, so a second server can read it; the table bought
  // during the outage has to be there too.
  expect(new GameServer({ tables, folder }).players.get(anna.player.roleId)).toEqual(anna.player);
});

it('writes everybody anew when the folder was removed', async () => {
  const server = new GameServer({ tables, folder });
  const [anna, ben] = [await Guest.enter(server, 'Anna'), await Guest.enter(server, 'Ben')];
  server.players.save();
  // Only Anna does something after this, yet Ben must be found as well: saving just the players
  // who changed would lose him.
  rmSync(folder, { recursive: true });
  await anna.ask('/user/guide', { step: 4 });
  server.players.close();
  const { players } = new GameServer({ tables, folder });
  for (const { player } of [anna, ben]) expect(players.get(player.roleId)).toEqual(player);
});

it('keeps a second server out of the folder, until the first has ended in whatever way', () => {
  const first = new GameServer({ tables, folder });
  expect(() => new GameServer({ tables, folder })).toThrow(/Another server \(process \d+\)/);
  first.players.close();
  // Marks that must not block a start: an empty one, a process number too high to be running, and
  // the number of this very process with a second word that no server wrote.
  for (const mark of ['', '999999999 somebody', `${process.pid} somebody`]) {
    writeFileSync(join(folder, 'lock'), mark);
    new GameServer({ tables, folder }).players.close();
  }
});

// Real processes

beforeAll(async () => {
  scratch = mkdtempSync(join(tmpdir(), 'server-'));
  await build({
    root: ROOT,
    configFile: false,
    logLevel: 'error',
    resolve: { alias: [{ find: /^@\//, replacement: `${ROOT}src/` }] },
    build: { ssr: `${ROOT}server/main.ts`, outDir: join(scratch, 'server'), copyPublicDir: false, emptyOutDir: true },
  });
  // The built server lies one folder below `scratch`, as its source does below the root, so
  // `assets` keeps the same place relative to it.
  symlinkSync(join(ROOT, 'assets'), join(scratch, 'assets'));
});
afterAll(() => rmSync(scratch, { recursive: true }));

/**
 * With `-e` there is no script path, so the extra words begin at `argv[1]`. Port 0 lets the system
 * choose a free port, which is why the address is printed. A failure is printed the same way, so
 * `start` gets its line in either case.
 */
const PROGRAM = `
  const { startServer } = await import(process.argv[1]);
  const server = startServer({ port: 0, folder: process.argv[2] });
  server.then(({ address }) => console.log(address), (error) => { console.log(error.message); process.exit(1); });
`;

/** A server of its own on the folder of the test; `line` is its address, or why it did not start. */
async function start() {
  const words = ['--input-type=module', '-e', PROGRAM, join(scratch, 'server/main.js'), folder];
  const child = spawn(process.execPath, words, { stdio: ['ignore', 'pipe', 'inherit'] });
  const [line] = await once(child.stdout, 'data');
  const kill = async () => {
    // SIGKILL cannot be caught, so the server has no chance to save on its way out. Waiting for
    // the exit makes sure it is gone before the next one looks at the lock.
    child.kill('SIGKILL');
    await once(child, 'exit');
  };
  return { line: String(line).trim(), kill, child };
}

/** Somebody who plays over the network. */
async function enter(address: string) {
  // Empty for the two requests that open the session; `ask` reads the variable anew at each call,
  // so all later ones carry the session.
  let headers = {};
  const ask = async (path: string, body: object): Promise<Reply> => {
    const reply = await fetch(new URL(path, address), { method: 'POST', headers, body: JSON.stringify(body) });
    return reply.json();
  };
  const { token } = await ask('/game/login', { third_plat: 'visitor', third_token: '2Anna' });
  const { roleId, session } = await ask('/game/enter', { token });
  headers = { 'Game-RoleId': String(roleId), 'Game-Session': session };
  return ask;
}

it(`loses no order that was paid, and delivers none twice, in ${KILLS} kills`, async () => {
  // The seed repeats the same purchases in each run; the exact moment of a kill still varies.
  const random = seededRandom(9);
  const orders: string[] = [];
  for (let kills = 0; kills < KILLS; kills++) {
    const server = await start();
    const ask = await enter(server.line);
    // What was answered before the last kill is there, fetched or not.
    for (const orderId of orders.slice(-3)) expect(await ask('/shop/reward', { orderId })).toMatchObject({ code: 0 });

    // Up to 11 orders, of which about a third stay unfetched, for the next login to deliver.
    for (let left = Math.floor(random() * 12); left > 0; left--) {
      const { orderId } = await ask('/shop/buy', order);
      orders.push(orderId);
      if (random() < 0.7) await ask('/shop/reward', { orderId });
    }
    // Not awaited, so that the kill can hit it midway. Its number is noted only if the answer
    // arrived.
    const last = ask('/shop/buy', order)
      .then(({ orderId }) => orders.push(orderId))
      .catch(() => {});
    // Up to 60 turns of the event loop, so that kills come at different stages of the request.
    for (let turns = random() * 60; turns > 0; turns--) await nextTurn();
    await server.kill();
    await last;
  }

  const { player } = await Guest.enter(new GameServer({ tables, folder }));
  // Counts deliveries by the money booked, as each order has the same price.
  const delivered = player.shop.paid / tables.get('Recharge', pack.recharge)!.PriceCn;
  expect(new Set(orders).size).toBe(orders.length);
  expect(delivered).toBeGreaterThanOrEqual(orders.length);
  // Each kill can cut off one answer at most: with 12 kills and 100 orders noted, 100 to 112 may
  // be delivered.
  expect(delivered, 'only an order whose answer was cut off may come on top').toBeLessThanOrEqual(
    orders.length + KILLS,
  );
  const [[, gems]] = pack.Rewards as [[number, number]];
  // The gems have to agree with the money, or something was handed out without being counted.
  expect(player.bag[ItemId.GEM]).toBe(100 + gems * (delivered + 1));
}, 600_000);

it('does not start twice on one folder', async () => {
  mkdirSync(folder, { recursive: true });
  const first = await start();
  const second = await start();
  expect(second.line).toContain(`Another server (process ${first.child.pid})`);
  await first.kill();
  // The killed server could not tidy up its lock, and still the next must start.
  const third = await start();
  expect(third.line).toMatch(/^http/);
  await third.kill();
});
