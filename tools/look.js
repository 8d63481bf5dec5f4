import { mkdirSync } from 'node:fs';
import { dirname } from 'node:path';
import { openChromium } from './chromium.js';
import { servePage } from './page-server.js';

const help = `npm run look UIEmployee/Roster                          a component of a package
npm run look UIEmployee/RosterCell LockCtrl=1 lbName=Luna    with a page turned and a text written
npm run look employee_bundle/Chef motion=run                 a prefab or figure of a bundle

The picture is pictures/<name>.png. These words change it, too:
width=1080 height=1920 (of the screen), language=en, time=0.5 (seconds the game runs before), out=file.png,
sample=empty (what samples.ts has for it under that name)`;

const [item, ...words] = process.argv.slice(2);
const options = { width: '1080', height: '1920', language: '', sample: '', motion: '', time: '0.5', out: '' };
const settings = [];
for (const word of words) {
  const [name, value] = word.replace(/^--/, '').split(/=(.*)/);
  if (value === undefined) fail(`What is "${word}"? Write name=value.`);
  if (name in options) options[name] = value;
  else settings.push(`${name}=${value}`);
}
if (!item) fail(help);

const file = options.out || `pictures/${item.replaceAll('/', '-')}.png`;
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
  const page = await browser.newPage({ viewport: { width: Number(options.width), height: Number(options.height) } });
  const failure = new Promise((_, reject) => {
    page.on('pageerror', reject);
    page.on('console', (message) => {
      if (message.type() === 'error') reject(new Error(message.text()));
      if (message.type() === 'info') console.log(message.text());
    });
  });
  const { language, sample, motion } = options;
  const query = new URLSearchParams({ item, still: 'yes', language, sample, motion });
  for (const setting of settings) query.append('set', setting);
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
  }, Number(options.time));
  mkdirSync(dirname(file), { recursive: true });
  await page.screenshot({ path: file });
}

function fail(message) {
  console.error(message);
  process.exit(1);
}
