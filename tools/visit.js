import { openGame } from './player.js';

const SLOW_PHONE = { processor: 4, latency: 150, downloadThroughput: 1_600_000 / 8, uploadThroughput: 750_000 / 8 };
const LOGIN = 'Canvas/UIDevelopmentPanel/BtnLogin';

/**
 * Visits a page as `npm start` serves it, twice, on a device that has never seen it. Each visit: what had come, and after how many
 * milliseconds, when the first picture was drawn, when the restaurant was open, and when the last curtain had gone.
 * @param {import('playwright-core').Browser} browser
 * @param {{ address: string, user: string, button: { x: number, y: number }, isSlow?: boolean }} options
 *   `button`: where the login is, see `placeOfLogin`.
 */
export async function visitTwice(browser, { address, user, button, isSlow = false }) {
  const context = await browser.newContext({ viewport: SCREEN });
  await context.addInitScript(noteFirstPicture);
  await context.addInitScript((name) => localStorage.setItem('username', name), user);
  const visits = [];
  for (let count = 0; count < 2; count++) {
    // A page of its own for each visit: leaving the game of the last one is no part of the next.
    const page = await context.newPage();
    page.setDefaultTimeout(300_000);
    const devtools = await context.newCDPSession(page);
    await devtools.send('Network.enable');
    if (isSlow) await slowDown(devtools);
    visits.push(await visit(page, devtools, address, button));
    await page.close();
  }
  await context.close();
  return visits;
}

async function slowDown(devtools) {
  const { processor, ...network } = SLOW_PHONE;
  await devtools.send('Network.emulateNetworkConditions', { offline: false, ...network });
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: processor });
}

const SCREEN = { width: 540, height: 960 };

/** What a player would find by eye. The built page does not tell, but that of the sources, which looks the same, does. */
export async function placeOfLogin(address) {
  const player = await openGame({ address, ...SCREEN, timeout: 120_000 });
  const place = await player.placeOf(LOGIN);
  await player.close();
  return place;
}

async function visit(page, devtools, address, button) {
  const come = { requests: 0, bytes: 0 };
  const onRequest = ({ request }) => {
    if (!/^(data|blob):/.test(request.url)) come.requests++;
  };
  const onBytes = ({ encodedDataLength }) => {
    come.bytes += encodedDataLength;
  };
  devtools.on('Network.requestWillBeSent', onRequest).on('Network.loadingFinished', onBytes);
  const start = performance.now();
  const soFar = () => ({ ...come, time: performance.now() - start });

  await page.goto(address, { waitUntil: 'commit' });
  await page.waitForFunction(() => globalThis.hasPicture);
  const picture = soFar();
  await logIn(page, button);
  await page.waitForFunction(() => globalThis.Zorv?.uiManager.get('UIRestaurantWindow')?.view?.node.running);
  const restaurant = soFar();
  await page.waitForFunction(isInView);
  const view = soFar();
  devtools.off('Network.requestWillBeSent', onRequest).off('Network.loadingFinished', onBytes);
  return { picture, restaurant, view };
}

/** Taps until the game has heard it. */
async function logIn(page, { x, y }) {
  let isHeard = false;
  const heard = page
    .waitForRequest((request) => request.url().endsWith('/game/login'))
    .then(() => {
      isHeard = true;
    });
  while (!isHeard) {
    await page.mouse.click(x, y);
    await Promise.race([heard, new Promise((done) => setTimeout(done, 250))]);
  }
}

/** Runs in the page. The launch panel stays in front of the yard until all of it is there. */
function isInView() {
  let node = globalThis.Zorv.uiManager.get('UIRestaurantWindow').view.node;
  while (node.parent) node = node.parent;
  return !node.find('Launch');
}

/** Runs in the page. Clearing the canvas is not a picture yet. */
function noteFirstPicture() {
  const { prototype } = WebGL2RenderingContext;
  const draw = prototype.drawElements;
  prototype.drawElements = function (...values) {
    globalThis.hasPicture = true;
    prototype.drawElements = draw;
    draw.apply(this, values);
  };
}
