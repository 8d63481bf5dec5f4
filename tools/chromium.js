import { execFileSync, spawnSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from 'playwright-core';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
const howToGetIt = 'No Chromium found: install it (apt install chromium), or name one in CHROMIUM_PATH.';

/** Path of the Chromium to use. Where there is none and the system lets us, it is installed. */
export function findChromium() {
  const found = process.env.CHROMIUM_PATH || search();
  if (found) return found;
  if (process.getuid?.() === 0 && spawnSync('apt-get', ['--version']).status === 0) {
    console.log('Installing Chromium …');
    const apt = (...words) => execFileSync('apt-get', words, { stdio: ['ignore', 'ignore', 'inherit'] });
    try {
      apt('update');
      apt('install', '-y', 'chromium');
    } catch {
      throw new Error(howToGetIt);
    }
  }
  const installed = search();
  if (!installed) throw new Error(howToGetIt);
  return installed;
}

function search() {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).find(isProgram);
}

function isProgram(path) {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

/** A browser without a window that draws on the CPU, so that pictures are the same everywhere. */
export function openChromium({ headless = true } = {}) {
  const drawing = ['--use-gl=angle', '--use-angle=swiftshader', '--enable-unsafe-swiftshader'];
  return chromium.launch({
    executablePath: findChromium(),
    headless,
    args: headless ? ['--no-sandbox', ...drawing] : [],
  });
}
