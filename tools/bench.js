import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { gzipSync } from 'node:zlib';
import { build } from 'vite';
import { openChromium } from './chromium.js';
import { servePage } from './page-server.js';
import { openGame } from './player.js';

/** `npm run bench`: what the game costs, each figure beside a reference measured in the same run. It never passes or fails. */
const milliseconds = (value) => `${value.toFixed(value < 10 ? 2 : 0)} ms`;
const kilobytes = (value) => `${Math.round(value / 1000)} kB`;

function print(what, ours, reference, aim) {
  console.log(`${what}\n  ${ours}, reference ${reference}. Aim: ${aim}\n`);
}

const BUSY_PLAYER = 'Busy';
const players = mkdtempSync(join(tmpdir(), 'players-'));
process.env.PLAYERS = players;
const server = await servePage();
try {
  await prepareBusyPlayer();
  await measureDrawing();
  await measureRoom();
  await measureHidden();
} finally {
  await server.close();
  rmSync(players, { recursive: true });
}
await measureDownload();

async function measureDrawing() {
  const browser = await openChromium();
  // So small that the time goes into preparing a picture, not into its pixels.
  const page = await browser.newPage({ viewport: { width: 54, height: 96 } });
  await page.goto(`${server.address}look.html?still=yes`);
  await page.waitForSelector('body[data-ready]', { state: 'attached' });
  const { ours, reference } = await page.evaluate(
    "import('/tools/bench-scenes.tsx').then((scenes) => scenes.drawnFrame())",
  );
  await browser.close();
  const ratio = `${(ours / reference).toFixed(2)} times the reference`;
  print(
    '200 walking figures behind a full screen of the UI, one frame',
    `${milliseconds(ours)}, ${ratio}`,
    `${milliseconds(reference)} (PixiJS alone)`,
    'at most 1.5 times',
  );
}

/** The real page at the size of a large phone, with every table taken. */
async function measureRoom() {
  const player = await openGame({ address: server.address, width: 1080, height: 1920, timeout: 120_000 });
  await player.type('Canvas/UIDevelopmentPanel/BGUsername/UserName', BUSY_PLAYER);
  await player.tap('Canvas/UIDevelopmentPanel/BtnLogin');
  await player.see('Main');
  const { script, picture } = await player.page.evaluate(
    "import('/tools/busy-room.ts').then((room) => room.measure(40))",
  );
  await player.close();
  const perSecond = ({ ours, reference }) =>
    [ours, reference].map((time) => `${Math.round(1000 / time)} pictures a second`);
  print(
    'The dining car with 40 guests, script for one frame',
    milliseconds(script.ours),
    `${milliseconds(script.reference)} (PixiJS alone, nothing moves)`,
    'under 4 ms',
  );
  print('The same, drawn by software', ...perSecond(picture), 'at least 30');
}

/** Must happen before the first request: the game server reads its players once. */
async function prepareBusyPlayer() {
  const { GameServer } = await server.load('/server/main.ts');
  const { newcomer } = await server.load('/server/account.ts');
  const { BUSIEST, furnish } = await server.load('/test/fixtures/furnish.ts');
  const game = new GameServer({ folder: players });
  game.change(newcomer(game, `visitor:2${BUSY_PLAYER}`), (turn) => {
    furnish(turn, BUSIEST);
    // Past the prologue.
    turn.player.level = 2;
  });
  game.players.close();
}

async function measureHidden() {
  const scenes = await server.load('/tools/bench-scenes.tsx');
  const evening = scenes.hiddenEvening();
  print(
    '900 s with 60 walkers, nothing drawn',
    milliseconds(evening.ours),
    `${milliseconds(evening.reference)} (PixiJS objects moved by hand)`,
    'under 1 s',
  );
  const list = await scenes.scrolledList();
  const ratio = `${(list.ours / list.reference).toFixed(2)} times the reference`;
  print(
    'Scrolling through 5,000 items',
    `${milliseconds(list.ours)}, ${ratio}`,
    `${milliseconds(list.reference)} (50 items)`,
    'within 10 %',
  );
  print('Cells of that list', list.cells, `${list.view} fill the view`, 'at most two more');
}

/** The scripts of the page and of its first scene, with all that these import at once. */
async function measureDownload() {
  const folder = join(tmpdir(), `bench-${process.pid}`);
  await build({
    root: fileURLToPath(new URL('..', import.meta.url)),
    logLevel: 'error',
    build: { outDir: folder, emptyOutDir: true, manifest: 'manifest.json' },
  });
  const chunks = JSON.parse(readFileSync(join(folder, 'manifest.json'), 'utf8'));
  const needed = new Set();
  const need = (name) => {
    if (needed.has(name)) return;
    needed.add(name);
    chunks[name].imports?.forEach(need);
  };
  ['index.html', 'assets/resources/Scenes/Launch.tsx'].forEach(need);

  const sizeOf = (names) => {
    const files = new Set(names.map((name) => chunks[name].file).filter((file) => file.endsWith('.js')));
    return [...files].reduce((sum, file) => sum + gzipSync(readFileSync(join(folder, file))).length, 0);
  };
  const [first, all] = [sizeOf([...needed]), sizeOf(Object.keys(chunks))];
  rmSync(folder, { recursive: true });
  print(
    'Script before the first picture, compressed',
    kilobytes(first),
    `${kilobytes(all)} in all bundles`,
    'under 350 kB',
  );
}
