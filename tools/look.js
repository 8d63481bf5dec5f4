import { mkdirSync } from 'node:fs';
import { dirname } from 'node:path';
import { parseArgs } from 'node:util';
import { openChromium } from './chromium.js';
import { servePage } from './page-server.js';

const help = `npm run look <Package>/<Component> [name=value …]     UIEmployee/RosterCell LockCtrl=1 lbName=Luna
npm run look <bundle>/<prefab> [--motion run]         draws it to pictures/<name>.png

--page LockCtrl=1   the same as LockCtrl=1        --width 1080, --height 1920   of the screen
--language en       translated texts              --time 0.5                    seconds of game time before the picture
--out file.png`;

const names = ['page', 'width', 'height', 'language', 'motion', 'time', 'out'];
const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: Object.fromEntries(names.map((name) => [name, { type: 'string', multiple: name === 'page' }])),
});
/** npm keeps options to itself unless they follow "--", but hands them on in this way. */
const option = (name, standard) => values[name] ?? process.env[`npm_config_${name}`] ?? standard;

const [item, ...settings] = positionals;
if (!item) {
  console.log(help);
  process.exit(1);
}

const file = option('out', `pictures/${item.replaceAll('/', '-')}.png`);
const server = await servePage();
const browser = await openChromium();
try {
  await draw();
  console.log(file);
} catch (error) {
  console.error(error.message);
  process.exitCode = 1;
} finally {
  await browser.close();
  await server.close();
}

async function draw() {
  const page = await browser.newPage({ viewport: { width: Number(option('width', 1080)), height: Number(option('height', 1920)) } });
  const failure = new Promise((_, reject) => {
    page.on('pageerror', reject);
    page.on('console', (message) => message.type() === 'error' && reject(new Error(message.text())));
  });
  const query = new URLSearchParams({ item, still: 'yes', language: option('language', ''), motion: option('motion', '') });
  for (const setting of [...settings, ...[option('page', [])].flat()]) query.append('set', setting);
  await Promise.race([failure, takePicture(page, `${server.address}look.html?${query}`)]);
}

async function takePicture(page, address) {
  await page.goto(address);
  await page.waitForSelector('body[data-ready]', { state: 'attached' });
  await page.evaluate(async (seconds) => {
    const { isWaiting } = await import('/src/engine/under-way.ts');
    const nextPicture = () => new Promise(requestAnimationFrame);
    await globalThis.game.run(seconds);
    do await nextPicture();
    while (isWaiting());
    await nextPicture();
  }, Number(option('time', 0.5)));
  mkdirSync(dirname(file), { recursive: true });
  await page.screenshot({ path: file });
}
