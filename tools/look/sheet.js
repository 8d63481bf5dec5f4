import { mkdirSync } from 'node:fs';
import { dirname } from 'node:path';

const WIDTH = 2000;
const HEIGHT = 2000;

/**
 * Puts pictures side by side, into as few files as stay legible: 'pictures/UIMail.png', or 'pictures/UIMail-1.png' and so on.
 * Prints their names.
 * @param {import('playwright-core').Browser} browser
 * @param {readonly Group[]} groups What belongs together stays together.
 * @typedef {{ title: string, pictures: readonly Shown[] }} Group
 * @typedef {{ source: string, width: number, height: number, caption: string }} Shown `source` is an address, mostly of data.
 */
export async function saveSheet(browser, groups, file, { ground = '#fff6df' } = {}) {
  mkdirSync(dirname(file), { recursive: true });
  const page = await browser.newPage({ viewport: { width: WIDTH, height: HEIGHT } });
  await page.setContent(`<style>
    body { display: flex; flex-wrap: wrap; align-items: start; align-content: start; gap: 18px; margin: 0; padding: 9px; background: ${ground}; font: 13px/18px sans-serif; color: #5f3a1e }
    section { max-width: 100% }
    div { display: flex; flex-wrap: wrap; align-items: end; gap: 9px }
    h2 { margin: 0; font-size: 17px; line-height: 24px; white-space: nowrap }
    figure { margin: 0 }
    figcaption { overflow: hidden; height: 18px; white-space: nowrap; text-overflow: ellipsis }
  </style>${groups.map(drawn).join('')}`);
  await page.waitForFunction(() => [...document.images].every((image) => image.complete));
  const sheets = intoSheets(await page.evaluate(placesOfGroups));
  for (const [index, clip] of sheets.entries()) {
    const path = sheets.length === 1 ? file : file.replace(/(\.\w+)$/, `-${index + 1}$1`);
    await page.screenshot({ path, clip, fullPage: true, ...(/\.jpe?g$/.test(path) && { quality: 50 }) });
    console.log(path);
  }
  await page.close();
}

const drawn = ({ title, pictures }) =>
  `<section><h2>${title}</h2><div>${pictures
    .map(
      ({ source, width, height, caption }) =>
        `<figure style="width: ${width}px"><img width="${width}" height="${height}" src="${source}"><figcaption>${caption}</figcaption></figure>`,
    )
    .join('')}</div></section>`;

function placesOfGroups() {
  return [...document.querySelectorAll('section')].map((group) => {
    const { top, right, bottom } = group.getBoundingClientRect();
    return { top, right, bottom };
  });
}

/** Cuts the long page between rows of groups. */
function intoSheets(places) {
  const sheets = [];
  for (const { top, right, bottom } of places) {
    const sheet = sheets.at(-1);
    const isSameRow = sheet && top < sheet.bottom;
    if (!sheet || (!isSameRow && bottom - sheet.top > HEIGHT)) sheets.push({ top, right, bottom });
    else Object.assign(sheet, { right: Math.max(sheet.right, right), bottom: Math.max(sheet.bottom, bottom) });
  }
  return sheets.map(({ top, right, bottom }) => ({ x: 0, y: top - 9, width: right + 9, height: bottom - top + 18 }));
}
