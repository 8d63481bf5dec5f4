import { openGame } from '../player.js';

/**
 * @typedef {{ screen: string, size: readonly [number, number], language: string }} View
 * @typedef {{ name: string, words: readonly string[] }} Item
 * @typedef {{ item: string, view: View, trouble: string, source?: string, width?: number, height?: number, small?: string[] }} Shot
 *   One picture of something in one view, and its size. `source`: an address of data. `small`: letters that had to shrink too far.
 */

/** Milliseconds. A busy machine may take long, and still gets there. */
const PATIENCE = 60_000;

/**
 * Components of packages and things of bundles, one after the other in one page for each view. A package alone stands for all its
 * components.
 * @param {import('playwright-core').Browser} browser
 * @param {readonly Item[]} items Their words turn pages and write texts.
 * @param {readonly View[]} views
 * @returns {Promise<Shot[]>}
 */
export async function shootItems(browser, address, items, views, { scale, time, wish }) {
  const shots = views.map(async (view) => {
    const page = await openLookPage(browser, address, view, scale);
    const errors = errorsOf(page);
    const shots = [];
    for (const { name, words } of items) {
      for (const item of await askPage(page, 'namesIn', name)) {
        const showing = askPage(page, 'at', item, { ...wish, language: view.language, set: words }, time);
        const picture = await showing.catch(({ message }) => void errors.push(message));
        shots.push({ item: [item, ...words].join(' '), view, trouble: errors.splice(0).join('\n'), ...picture });
      }
    }
    await page.close();
    return shots;
  });
  return (await Promise.all(shots)).flat();
}

/**
 * The page /look.html, ready to show things.
 * @param {import('playwright-core').Browser} browser
 * @param {string} address
 * @param {Pick<View, 'size' | 'language'>} view
 */
export async function openLookPage(browser, address, { size: [width, height], language }, scale = 1) {
  const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: scale });
  await page.goto(new URL(`/look.html?still=yes&language=${language}`, address).href, { timeout: PATIENCE });
  await page.waitForSelector('body[data-ready]', { state: 'attached', timeout: PATIENCE });
  return page;
}

/** Calls a function of look-page.ts. What it throws is meant for people. */
export async function askPage(page, name, ...values) {
  try {
    return await page.evaluate(([name, values]) => globalThis.look[name](...values), [name, values]);
  } catch ({ message }) {
    throw new Error(message.replace(/^page\.evaluate: (Error: )?/, '').split('\n    at ')[0]);
  }
}

function errorsOf(page) {
  const errors = [];
  page.on('pageerror', ({ message }) => errors.push(message));
  page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
  return errors;
}

/**
 * Windows over the running game, opened one after the other.
 * @param {import('playwright-core').Browser} browser
 * @param {readonly Item[]} items Their words are the arguments.
 * @param {readonly View[]} views
 * @returns {Promise<Shot[]>}
 */
export async function shootWindows(browser, address, items, views, { scale, time, player: settings }) {
  const shots = [];
  for (const view of views) {
    const [width, height] = view.size;
    const player = await openGame({ address, browser, width, height, scale, timeout: PATIENCE });
    await player.enter('Look', { ...settings, language: view.language });
    for (const { name, words } of items) {
      const trouble = await player.open(name, words, { alone: true }).catch(({ message }) => message);
      await player.skip(time);
      await player.settle();
      const errors = [trouble, ...player.errors.splice(0)].filter(Boolean).join('\n');
      shots.push({
        item: [name, ...words].join(' '),
        view,
        trouble: errors,
        ...(!trouble && (await photograph(player.page))),
      });
    }
    await player.close();
  }
  return shots;
}

async function photograph(page) {
  const png = await page.screenshot();
  return {
    source: `data:image/png;base64,${png.toString('base64')}`,
    width: png.readUInt32BE(16),
    height: png.readUInt32BE(20),
  };
}
