import { spawnSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { openChromium } from './chromium.js';
import { servePage } from './page-server.js';
import { openGame } from './player.js';
import { serveGame } from './served-game.js';
import { placeOfLogin, visitTwice } from './visit.js';

/**
 * `npm run bench`: what the game costs, with the aims; `npm run bench room visits` measures some of it. It never passes or fails.
 * Ratios compare with a reference of the same run and stand firm on a busy machine; times do not. `KILLS=600` makes the last line
 * a long one.
 */
const parts = {
  room: measureRoom,
  scenes: measureScenes,
  evenings: measureEvenings,
  visits: measureVisits,
  orders: countLostOrders,
};
const chosen = process.argv.length > 2 ? process.argv.slice(2) : Object.keys(parts);
const root = fileURLToPath(new URL('..', import.meta.url));
const scratch = mkdtempSync(join(tmpdir(), 'bench-'));
const BUSY_PLAYER = 'Busy';
const GUESTS = 40;
const KILLS = process.env.KILLS ?? '60';

const times = (ratio) => `${ratio.toFixed(2)} times`;
const seconds = (milliseconds) => `${(milliseconds / 1000).toFixed(1)} s`;
const megabytes = (bytes) => `${(bytes / 1e6).toFixed(2)} MB`;

print('', 'now', 'aim');
process.env.PLAYERS = join(scratch, 'players');
const server = await servePage();
const browser = await openChromium();
try {
  await prepareBusyPlayer(process.env.PLAYERS);
  for (const part of chosen) await parts[part]();
} finally {
  await browser.close();
  await server.close();
  rmSync(scratch, { recursive: true });
}

function print(figure, now, aim) {
  console.log(`${figure.padEnd(78)}${String(now).padEnd(22)}${aim}`);
}

/** The real page at the size of a large phone, with every table taken. */
async function measureRoom() {
  const player = await openGame({ browser, address: server.address, width: 1080, height: 1920, timeout: 120_000 });
  await player.type('Canvas/UIDevelopmentPanel/BGUsername/UserName', BUSY_PLAYER);
  await player.tap('Canvas/UIDevelopmentPanel/BtnLogin');
  await player.see('Main');
  const { ratio, script, drawCalls, picture } = await player.page.evaluate(
    // @ts-expect-error: an address of the page.
    (guests) => import('/tools/busy-room.ts').then((room) => room.measure(guests)),
    GUESTS,
  );
  await player.close();
  print('Script of a frame, full dining car, beside its pictures moved in bare PixiJS', times(ratio), '1.1 times');
  print('  in milliseconds', script.toFixed(2), '4');
  print('  draw calls', drawCalls, '25');
  print('  pictures a second, drawn by software', Math.round(1000 / picture), '30');
}

async function measureScenes() {
  // A tiny page, so that the time goes into preparing a picture, not into its pixels.
  const page = await browser.newPage({ viewport: { width: 54, height: 96 } });
  await page.goto(`${server.address}look.html?still=yes`);
  await page.waitForSelector('body[data-ready]', { state: 'attached' });
  // @ts-expect-error: an address of the page.
  const frame = await page.evaluate(() => import('/tools/bench-scenes.tsx').then((scenes) => scenes.drawnFrame()));
  await page.close();
  print('The same for 200 walking figures behind a full window', times(frame.ours / frame.reference), '1.5 times');

  const scenes = await server.load('/tools/bench-scenes.tsx');
  const list = await scenes.scrolledList();
  print('Scrolling through 5,000 items beside 50', times(list.ours / list.reference), '1.1 times');
  print(`Cells of that list, when ${list.view} fill the view`, list.cells, list.view + 2);
}

function measureEvenings() {
  const file = join(scratch, 'evenings.json');
  run('vitest/vitest.mjs', ['bench', '--run', '--project=unit', `--outputJson=${file}`, 'tools/service.bench.ts']);
  const { benchmarks } = JSON.parse(readFileSync(file, 'utf8')).files[0].groups[0];
  const taken = Object.fromEntries(benchmarks.map(({ name, median }) => [name, median]));
  print('900 s of a full house, nothing drawn', seconds(taken['40 guests']), '0.9 s');
  print('  beside half the guests', times(taken['40 guests'] / taken['20 guests']), 'under 1.5 times');
  print('  with a visitor who strolls about', times(taken['a visitor, too'] / taken['40 guests']), '');
}

/** What players load, from the server that `npm start` runs. */
async function measureVisits() {
  const button = await placeOfLogin(server.address);
  const [pages, folder] = [join(scratch, 'dist'), join(scratch, 'served-players')];
  // Builds in a separate process: the page server has set this one to development.
  run('vite/bin/vite.js', ['build', '--outDir', pages, '--emptyOutDir'], { NODE_ENV: 'production' });
  await prepareBusyPlayer(folder);
  const served = await serveGame({ port: 0, folder, pages });
  const device = { address: served.address, user: BUSY_PLAYER, button };
  const [{ picture, restaurant }] = await visitTwice(browser, device);
  const [first, second] = await visitTwice(browser, { ...device, isSlow: true });
  await served.close();

  const load = ({ requests, bytes }) => `${requests}, ${megabytes(bytes)}`;
  print('Requests until the first picture, as served', load(picture), '');
  print('  until the restaurant', load(restaurant), '40, 0.8 MB');
  print(
    'Until the restaurant on a slow phone (processor ÷ 4, 1.6 Mbit/s, 150 ms)',
    seconds(first.restaurant.time),
    '6.5 s',
  );
  print('  on the second visit', seconds(second.restaurant.time), '2.5 s');
  print('  until the yard is seen', `${seconds(first.view.time)}, ${seconds(second.view.time)}`, '');
}

/** Must happen before the first request: a game server reads its players once. */
async function prepareBusyPlayer(folder) {
  const { GameServer } = await server.load('/server/main.ts');
  const { newcomer } = await server.load('/server/account.ts');
  const { BUSIEST, furnish } = await server.load('/test/fixtures/furnish.ts');
  const game = new GameServer({ folder });
  game.change(newcomer(game, `visitor:2${BUSY_PLAYER}`), (turn) => {
    const diners = game.tables.list('Customer').map(({ ID }) => ID);
    furnish(turn, { ...BUSIEST, diners });
    // Past the prologue.
    turn.player.level = 2;
  });
  game.players.close();
}

function countLostOrders() {
  const { status } = run(
    'vitest/vitest.mjs',
    ['run', '--project=unit', '-t=loses no order', 'server/durability.test.ts'],
    { KILLS },
  );
  print(`Paid orders lost in ${KILLS} kills under play`, status === 0 ? 'none' : 'some', 'none');
}

function run(program, words, environment = {}) {
  const env = { ...process.env, ...environment };
  return spawnSync(process.execPath, [`${root}node_modules/${program}`, ...words], { cwd: root, env });
}
