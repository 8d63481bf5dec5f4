/*
 * Checks the game's named pictures, or draws a choice of them on one sheet. `namedPictures` loads
 * them through the page server, which therefore starts first and is closed in the end even after
 * an error. Without a name, `report` compares them with the tables and looks for names that share
 * a picture; with the beginning of a name, `drawSheet` lays out the matches in a browser and saves
 * them as a PNG.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { openChromium } from './chromium.js';
import { servePage } from './page-server.js';

const help = `npm run pictures                       names that share one picture, and names in tables without any
npm run pictures dish_ size=60         draws all whose name begins so, on one sheet: pictures/dish_.png
npm run pictures 'card_ground' size=400 columns=3 ground=#b9d98a`;

const [start, ...words] = process.argv.slice(2);
/**
 * Words from the command line come last and so replace the defaults: `size=60` leaves 12 columns
 * and the ground as they are.
 */
const options = {
  size: '120',
  columns: '12',
  ground: '#fff6df',
  ...Object.fromEntries(words.map((word) => word.split('='))),
};
// This stands before the server starts, so a mistyped option ends the process with nothing to
// close.
if (start === 'help' || words.some((word) => !word.includes('='))) {
  console.error(help);
  process.exit(1);
}

const server = await servePage();
try {
  const pictures = await namedPictures();
  if (start) await drawSheet(pictures.filter(({ name }) => name.startsWith(start)));
  else report(pictures);
} finally {
  await server.close();
}

/**
 * Pictures of the package Icons and of the folders Textures, except views of places, whose names say it all. `address`
 * is how tables name a picture.
 */
async function namedPictures() {
  // The path is relative, so the tool has to run in the project's root. Backslashes become slashes
  // because the pattern below and the addresses are written with slashes.
  const files = readdirSync('assets', { recursive: true, encoding: 'utf8' }).map((file) => file.replaceAll('\\', '/'));
  const found = [];
  for (const file of files.filter((path) =>
    /^(ui_bundle\/Icons\/.+\.tsx|\w+\/Textures\/(?!Scenes).+\.ts)$/.test(path),
  )) {
    const { pictures, default: contents } = await server.load(`/assets/${file}`);
    const folder = pictures ? '' : `${file.replace('/', '://').replace(/\.ts$/, '')}/`;
    for (const [name, picture] of Object.entries(pictures ?? contents))
      found.push({ name, address: folder + name, picture });
  }
  return found;
}

function report(pictures) {
  const known = new Set(pictures.map(({ address }) => address));
  const missing = namesInTables().filter((name) => !known.has(name));
  console.log(
    missing.length ? `No picture:\n  ${missing.join('\n  ')}\n` : 'Every name in the tables has a picture.\n',
  );

  // Pictures count as the same when their source text is equal. The names are kept in a set, so a
  // name that comes twice for one source still has size 1 and is not reported.
  const namesOf = new Map();
  for (const { name, picture } of pictures) {
    // What stands for the same thing in two bundles has one name.
    namesOf.set(picture.source, (namesOf.get(picture.source) ?? new Set()).add(name));
  }
  // Furniture of one kind and the first outfit of everybody share theirs on purpose.
  const shared = [...namesOf.values()].filter(
    (names) => names.size > 1 && ![...names].every((name) => /^(furniture|staff|skin)_/.test(name)),
  );
  console.log(`${known.size} names, ${namesOf.size} pictures. These share one; each line should mean one thing:`);
  for (const names of shared) console.log(`  ${[...names].join('  ')}`);
}

function namesInTables() {
  const schema = JSON.parse(readFileSync('tools/data/tables.json', 'utf8'));
  // Only tables with a column marked as `picture` are read from the disk.
  const cells = Object.entries(schema).flatMap(([table, { holds = {} }]) => {
    const columns = Object.keys(holds).filter((column) => holds[column] === 'picture');
    const rows = columns.length ? JSON.parse(readFileSync(`assets/configs_bundle/${table}.json`, 'utf8')) : [];
    // A cell may hold one name or a list of names; the inner `flatMap` makes both into single
    // names.
    return rows.flatMap((row) => columns.flatMap((column) => row[column]));
  });
  return [...new Set(cells)].filter(Boolean);
}

async function drawSheet(pictures) {
  if (!pictures.length) throw new Error(`No picture has a name that begins with "${start}"`);
  const size = Number(options.size);
  const cells = pictures.map(({ name, picture: { source, width, height } }) => {
    // The longer side gets the wanted size and the proportions stay: 200 by 100 at size 120 has
    // scale 0.6 and becomes 120 by 60.
    const scale = size / Math.max(width, height);
    const [w, h] = [width * scale, height * scale];
    const svg = source.replace('<svg', `<svg width="${w}" height="${h}"`);
    // Encoding is needed because a raw `#`, as in a colour, would end the data address early.
    return `<figure><img width="${w}" height="${h}" src="data:image/svg+xml,${encodeURIComponent(svg)}"><figcaption>${name}</figcaption></figure>`;
  });
  const browser = await openChromium();
  const page = await browser.newPage();
  await page.setContent(`<style>
    body { display: grid; grid-template-columns: repeat(${options.columns}, max-content); align-content: start; gap: 12px; width: max-content; margin: 0; padding: 12px;
      background: ${options.ground}; font: 10px sans-serif; text-align: center }
    figure { margin: 0 }
  </style>${cells.join('')}`);
  // Pictures load after the content is set, and a screenshot taken before that would have gaps.
  await page.waitForFunction(() => [...document.images].every((image) => image.complete));
  const file = `pictures/${start}.png`;
  await page.locator('body').screenshot({ path: file });
  await browser.close();
  console.log(file);
}
