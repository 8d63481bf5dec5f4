/*
 * Turns the words of the command line into items, options and player settings, has Chromium
 * photograph the items, and saves the result as PNG files. The top level runs once and its order
 * matters: readItems fills the shared `options` and `settings`, and views, picture mode and scale
 * are worked out from them afterwards. look() then takes one of three ways, for windows,
 * collections or single items. An item that fails is reported and sets the exit code, while the
 * pictures that were drawn are still saved.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { openChromium } from './chromium.js';
import { saveSheet } from './look/sheet.js';
import { askPage, openLookPage, shootItems, shootWindows } from './look/shots.js';
import { didYouMean } from './nearest.js';
import { servePage } from './page-server.js';
import { readSettings } from './player-settings.js';
import { columns } from './text-files.js';

const help = `Draws what players see, to pictures/<name>.png.

npm run look UIEmployee/Roster UIMail/Main                   components of packages, with example data
npm run look UIEmployee/RosterCell LockCtrl=1 lbName=Luna    with a page turned and a text written
npm run look customers_bundle/Spines/Diner_20 motion=eat_1   prefabs and figures; /look.html lists them all
npm run look window QUICK_SHOP 3 SETTING level=12            windows over the running game, for a player of that level
npm run look sheet UIEmployee                                a whole package on three screens, in three languages
npm run look sheet people                                    everybody; or furniture, dishes

screen=tall,tablet    phone (1080 x 1920), tall (1080 x 2340), tablet (1536 x 2048), all; or width=900 height=1600
language=en,ko        zh, zh-tw, en, ja, ko, all. Several screens or languages come side by side, in one picture
time=2                seconds that the game runs before
out=file.png          where to save it, all in one picture
sample=empty          another example of a component
level=12 task=30 give=7.1001.2,1.2.500    the player's restaurant level, main task, and more things (kind.id.n as in tables)

A page that is served already is used when it is named: GAME_ADDRESS=http://127.0.0.1:5173/ npm run look …`;

const SCREENS = { phone: [1080, 1920], tall: [1080, 2340], tablet: [1536, 2048] };
const LANGUAGES = Object.keys(columns);
/** On a sheet everything comes once on each screen, and once in the languages that need most and least room. */
const SHEET_VIEWS = [
  { screen: 'phone', language: 'en' },
  { screen: 'tall', language: 'ko' },
  { screen: 'tablet', language: 'zh' },
];
/** Letters can still be read. */
const SHEET_SCALE = 0.36;

/**
 * The keys are also the names that readItems accepts before a `=`. An empty string means not
 * given, so defaults are filled in where a value is used.
 */
const options = { screen: '', width: '', height: '', language: '', time: '', out: '', sample: '', motion: '' };
const settings = { level: '12', task: '', give: '' };
/**
 * Without `window` or `sheet` in front, the first word is an item already and must be kept.
 */
const [kind, ...words] = ['window', 'sheet'].includes(process.argv[2])
  ? process.argv.slice(2)
  : ['item', ...process.argv.slice(2)];
const items = readItems(words);
// Also stops a call that holds options only, so the code below can rely on items[0].
if (!items.length || /^(--)?help$/.test(items[0].name)) fail(help);

const views = chosenViews();
/**
 * Two items in one view become two files, but with `out` there is one name for both, so they share
 * a sheet.
 */
const isOnePicture = kind === 'sheet' || views.length > 1 || (items.length > 1 && !!options.out);
const scale = isOnePicture ? SHEET_SCALE : 1;
/**
 * UIEmployee/Roster goes to pictures/UIEmployee-Roster.png.
 */
const fileOf = (name) => options.out || `pictures/${name.replace(/[/ ]+/g, '-')}.png`;
/**
 * A server that was running before must outlive this command, hence the empty close().
 */
const server = process.env.GAME_ADDRESS ? { address: process.env.GAME_ADDRESS, close() {} } : await servePage();
const browser = await openChromium();
try {
  await look();
} catch (error) {
  // Setting exitCode lets the `finally` below run; process.exit() would skip it and leave browser
  // and server unclosed.
  console.error(error.message);
  process.exitCode = 1;
} finally {
  await browser.close();
  await server.close();
}

async function look() {
  const { time, sample, motion, language } = options;
  if (kind === 'window') {
    const player = { ...readSettings(settings), furnished: true };
    await save(await shootWindows(browser, server.address, items, views, { scale, time: Number(time || 1), player }));
  } else if (/^[a-z]+$/.test(items[0].name)) {
    // Small letters alone, as in `people`, mean a collection, and the first name decides for all
    // of them. One page serves every collection, and each gets its own file.
    const page = await openLookPage(browser, server.address, views[0]);
    for (const { name } of items) {
      await saveSheet(browser, await askPage(page, 'collection', name, language), fileOf(name));
    }
  } else {
    const wish = { sample, motion, natural: kind === 'sheet' };
    // `time=0` is a string that is not empty, so it really gives 0 seconds and not 1.6.
    await save(await shootItems(browser, server.address, items, views, { scale, time: Number(time || 1.6), wish }));
  }
}

/** `NAME` is a window, what follows it its arguments; `name=value` belongs to the picture, or else to the item before it. */
function readItems(words) {
  const found = [];
  const known = Object.keys({ ...options, ...settings });
  for (const word of words) {
    // Cuts at the first `=` only: `a=b=c` gives `a` and `b=c`. Without a `=` the value is
    // undefined, which differs from the empty value of `time=`.
    const [name, value] = word.replace(/^--/, '').split(/=(.*)/);
    // In `QUICK_SHOP 3 SETTING` the 3 is no window name, so it joins the words of QUICK_SHOP.
    const isArgument = kind === 'window' && !/^[A-Z][A-Z_]+$/.test(word);
    // Options and settings are tested first, so they may stand anywhere, even between an item and
    // its words. An unknown `name=value` stops the command for windows, but for other items it is
    // passed on, as with LockCtrl=1.
    if (value !== undefined && name in options) options[name] = value;
    else if (value !== undefined && name in settings) settings[name] = value;
    else if (kind === 'window' && /^\w+=/.test(word)) fail(`Nobody knows "${name}". ${didYouMean(name, known)}`);
    else if (found.length && (value !== undefined || isArgument)) found.at(-1).words.push(word);
    else found.push({ name: word, words: [] });
  }
  return found;
}

/** Every screen in every language that was asked for. */
function chosenViews() {
  const { screen, language, width, height } = options;
  if (kind === 'sheet' && !screen && !language)
    return SHEET_VIEWS.map((view) => ({ ...view, size: SCREENS[view.screen] }));
  // No language gives a list with one empty code, so there is still one view per screen. The check
  // below lets that empty code pass.
  const languages = language === 'all' ? LANGUAGES : language.split(',');
  const unknown = languages.find((code) => code && !LANGUAGES.includes(code));
  if (unknown) fail(`There is no language "${unknown}", but ${LANGUAGES.join(', ')}.`);
  const names = screen === 'all' ? Object.keys(SCREENS) : (screen || 'phone').split(',');
  return names.flatMap((name) => {
    // fail() ends the process, so its result is never taken apart here. A given width or height
    // replaces that side of the screen only.
    const [wide, high] = SCREENS[name] ?? fail(`There is no screen "${name}", but ${Object.keys(SCREENS).join(', ')}.`);
    const size = [Number(width || wide), Number(height || high)];
    return languages.map((code) => ({ screen: name, size, language: code }));
  });
}

async function save(shots) {
  report(shots);
  // Shots that failed have no source; they were reported above and are left out of the picture.
  const drawn = shots.filter(({ source }) => source);
  if (!isOnePicture) {
    for (const { item, source } of drawn) savePicture(source, fileOf(item));
  } else if (drawn.length) {
    // Three items starting with UIMail/Main are saved as pictures/UIMail-Main+2.png, unless `out`
    // names the file.
    await saveSheet(
      browser,
      intoGroups(drawn),
      fileOf(items.length > 1 ? `${items[0].name}+${items.length - 1}` : items[0].name),
    );
  }
}

/** What fills a screen stands for itself, so that no room is lost. The views of smaller things stay together, after it. */
function intoGroups(shots) {
  const groups = new Map();
  for (const { item, view, source, width, height } of shots) {
    // Shots are already scaled: a phone at 0.36 is 691.2 high, and anything above about 684 counts
    // as a full screen, which leaves room for rounding.
    const isScreen = height > 0.99 * view.size[1] * scale;
    const caption = views.length > 1 ? `${view.screen} ${view.language}` : '';
    // With several views a full screen gets a title of its own and so a group of its own; smaller
    // things share the item's title and carry the view as caption.
    const title = isScreen && caption ? `${item} · ${caption}` : item;
    if (!groups.has(title)) groups.set(title, { title, item, isScreen, pictures: [] });
    groups.get(title).pictures.push({ source, width, height, caption: isScreen ? '' : caption });
  }
  const items = [...new Set(shots.map(({ item }) => item))];
  // For items A and B the ranks are: A full screen 0, B full screen 1, A small 2, B small 3. Equal
  // ranks keep the order of the shots.
  const rankOf = ({ item, isScreen }) => items.indexOf(item) + (isScreen ? 0 : items.length);
  return [...groups.values()].sort((a, b) => rankOf(a) - rankOf(b));
}

function savePicture(source, file) {
  mkdirSync(dirname(file), { recursive: true });
  // The source is a data URL; its base64 text starts after the comma.
  writeFileSync(file, Buffer.from(source.split(',')[1], 'base64'));
  console.log(file);
}

/** What went wrong, and letters that had to shrink below what can be read on a phone. */
function report(shots) {
  for (const { item, view, trouble } of shots) {
    if (!trouble) continue;
    process.exitCode = 1;
    console.error(`✗ ${item} ${view.language}: ${trouble}`);
  }
  // The line names the language but not the screen, so the same letters found on several screens
  // are printed once.
  const small = shots.flatMap(({ item, view, small = [] }) =>
    small.map((letters) => `  ${item} ${view.language}: ${letters}`),
  );
  if (small.length) console.log(`Letters smaller than 26:\n${[...new Set(small)].join('\n')}`);
}

/**
 * Ends the process at once. It is called only before server and browser are started, so nothing is
 * left open.
 */
function fail(message) {
  console.error(message);
  process.exit(1);
}
