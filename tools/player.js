import { openChromium } from './chromium.js';
import { timeAhead } from './days-ahead.js';
import { servePage } from './page-server.js';

/** Seconds of the game, until a guest comes. */
const LONGEST_WAIT = 60;

/**
 * Opens the real page and plays it: `const player = await openGame(); await player.tap('Roster.BtnClose');`
 *
 * Paths with dots lead through windows: names as in their descriptions, cells of lists by number ('Roster.list[3].item0').
 * Paths with slashes lead through the nodes of the scene ('Canvas/Ground/Stools').
 * @param {{ address?: string, browser?: import('playwright-core').Browser, width?: number, height?: number, scale?: number,
 *   timeout?: number, headless?: boolean }} options
 *   `address`: of a page that is served already. `scale`: pixels of a picture in one of the page. `timeout`: milliseconds until
 *   waiting for something counts as failed.
 */
export async function openGame({
  address,
  browser,
  width = 540,
  height = 960,
  scale = 1,
  timeout = 60_000,
  headless = true,
} = {}) {
  const server = address ? { address, close() {} } : await servePage();
  const chromium = browser ?? (await openChromium({ headless }));
  const context = await chromium.newContext({
    viewport: { width, height },
    deviceScaleFactor: scale,
    hasTouch: true,
  });
  await context.addInitScript((ahead) => {
    const { now } = Date;
    Date.now = () => now() + ahead;
  }, timeAhead);
  const page = await context.newPage();
  const errors = [];
  page.on('pageerror', (error) => errors.push(error.stack ?? error.message));
  page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
  page.setDefaultTimeout(timeout);
  await page.goto(server.address);
  const player = new Player(page, errors, async () => {
    await context.close();
    if (!browser) await chromium.close();
    await server.close();
  });
  await player.reach();
  return player;
}

export class Player {
  constructor(page, errors, close) {
    this.page = page;
    this.remote = null;
    /** What the page has reported as errors. */
    this.errors = errors;
    this.close = close;
  }

  /**
   * Enters the game as the player of that name, in front of the main screen. `settings` prepare the player before, as the path
   * "/development/player" of the development server takes them; `language` is that of all texts.
   * @param {string} user
   * @param {{ language?: string, furnished?: boolean, level?: number, task?: number, rewards?: number[][] }} settings
   */
  async enter(user, { language = '', ...settings } = {}) {
    if (await this.ask('isPlaying')) await this.reload();
    const body = JSON.stringify({ user, ...settings });
    const reply = await this.page.evaluate(
      (body) => fetch('/development/player', { method: 'POST', body }).then((answer) => answer.json()),
      body,
    );
    if (reply.code !== 0) throw new Error(`The game server knows no such level, task or gift: ${body}`);
    await this.page.evaluate(
      ([language, role]) => {
        if (language) localStorage.setItem('language', language);
        const memory = JSON.parse(localStorage.getItem(role) ?? '{}');
        localStorage.setItem(role, JSON.stringify({ ...memory, prologue: 1 }));
      },
      [language, String(reply.roleId)],
    );
    await this.logIn(user);
    await this.until('see the main screen', 'isPlaying');
  }

  /** Gives that name at the start of the game. Without one, the last counts. */
  async logIn(user) {
    if (user) await this.type('Canvas/UIDevelopmentPanel/BGUsername/UserName', user);
    await this.tap('Canvas/UIDevelopmentPanel/BtnLogin');
  }

  /**
   * Opens a window by its name in `UIName`. Arguments are words as in JSON; without any it gets some that fit. `alone`: all others
   * are closed before.
   * @param {string} name
   * @param {readonly string[]} words
   */
  async open(name, words = [], { alone = false } = {}) {
    const trouble = await this.ask('openWindow', name, words.map(readArgument), alone);
    if (trouble) throw new Error(trouble);
  }

  /** Begins a tutorial by its name in `GuideKey`, also one that is over. */
  async startTutorial(name) {
    const trouble = await this.ask('startTutorial', name);
    if (trouble) throw new Error(trouble);
  }

  /** Taps what the player is asked to tap. Until there is something, game time passes at once. */
  async follow() {
    await this.ask('loadHints');
    for (let second = 0; second < LONGEST_WAIT; second += 0.5) {
      const place = await this.ask('hintPlace');
      if (place) {
        await this.page.mouse.click(place.x, place.y);
        return this.nextPicture();
      }
      await this.skip(0.5);
    }
    throw new Error('Nobody shows the player what to do');
  }

  /** Taps the object as soon as a player could: it is shown, stands still and nothing covers it. */
  async tap(path) {
    const place = await this.placeOf(path);
    await this.page.mouse.click(place.x, place.y);
    await this.nextPicture();
  }

  /** Taps something that restarts the game, and waits until it is back. */
  async tapToRestart(path) {
    const place = await this.placeOf(path);
    await Promise.all([this.page.waitForEvent('framenavigated'), this.page.mouse.click(place.x, place.y)]);
    await this.reach();
  }

  /** Comes back to the game later. */
  async reload() {
    await this.page.reload({ waitUntil: 'commit' });
    await this.reach();
  }

  /** Types into an input, in place of what it holds. */
  async type(path, text) {
    await this.tap(path);
    await this.page.keyboard.press('ControlOrMeta+A');
    await this.page.keyboard.type(text);
    await this.page.keyboard.press('Enter');
    await this.nextPicture();
  }

  /** Draws a finger across the page, from the object by so many pixels of the design. */
  async drag(path, x, y) {
    const from = await this.placeOf(path);
    const scale = await this.ask('pageScale');
    const { mouse } = this.page;
    await mouse.move(from.x, from.y);
    await mouse.down();
    await mouse.move(from.x + x * scale, from.y + y * scale, { steps: 10 });
    await mouse.up();
  }

  /** Waits until a window, or anything else, is on the screen. */
  see(path) {
    return this.until(`see ${path}`, 'isShown', path);
  }

  /** Waits until it is gone. */
  miss(path) {
    return this.until(`miss ${path}`, 'isGone', path);
  }

  /** The text of an object, with that of everything in it. */
  text(path) {
    return this.ask('textOf', path);
  }

  /** Whether a button or tab is selected. */
  isSelected(path) {
    return this.ask('isSelected', path);
  }

  /** Paths of all that is on the screen. */
  paths() {
    return this.ask('paths');
  }

  /** Lets game time pass at once. */
  skip(seconds) {
    return this.ask('skip', seconds);
  }

  /** Saves a picture of the screen, once everything that is on its way has come. */
  async save(file) {
    await this.settle();
    await this.page.screenshot({ path: file });
  }

  async settle() {
    await this.until('have all pictures', 'isSettled');
    await this.nextPicture();
  }

  /** Asks a function of remote.ts at every picture until it gives something. */
  async until(aim, name, ...values) {
    try {
      const answer = await this.page.waitForFunction(
        ([remote, method, given]) => remote[method](...given),
        [this.remote, name, values],
        { polling: 'raf' },
      );
      return await answer.jsonValue();
    } catch (error) {
      throw new Error([`Waited in vain to ${aim}`, ...this.errors].join('\n'), { cause: error });
    }
  }

  /** What runs inside the page is gone with every page. */
  async reach() {
    this.remote = await this.page.evaluateHandle("import('/tools/remote.ts')");
    await this.until('see the game begin', 'hasBegun');
  }

  async placeOf(path) {
    try {
      return await this.until(`tap ${path}`, 'steadyPlaceOf', path);
    } catch (error) {
      const reason = await this.ask('placeOf', path);
      throw new Error(typeof reason === 'string' ? `Cannot tap ${path}: ${reason}` : error.message, { cause: error });
    }
  }

  /** Two frames: the first hears what was done, the second shows it. */
  nextPicture() {
    return this.page.evaluate(() => new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done))));
  }

  /** Calls a function of remote.ts. */
  ask(name, ...values) {
    return this.page.evaluate(([remote, method, given]) => remote[method](...given), [this.remote, name, values]);
  }
}

/** 3, true, {"id":1}; anything else is a text. */
function readArgument(word) {
  try {
    return JSON.parse(word);
  } catch {
    return word;
  }
}
