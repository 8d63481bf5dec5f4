import { existsSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/** A file stays for so many builds after the last one that had it. */
const BUILDS = 10;
const ASSETS = 'assets';
/** Beside the page: file → number of builds since then. */
const RECORD = 'former-files.json';

/**
 * Whoever plays while a new version is put online still needs the files of his own: the page fetches windows when they are first
 * opened. So a build leaves the files of the last ones in its folder.
 * @returns {import('vite').Plugin}
 */
export function formerBuildsPlugin() {
  return {
    name: 'former-builds',
    apply: 'build',
    config: () => ({ build: { emptyOutDir: false } }),
    generateBundle({ dir = '.' }, bundle) {
      const isInFolder = (file) => existsSync(join(dir, file));
      const isSameAgain = Object.keys(bundle).filter(isAsset).every(isInFolder);
      if (!isInFolder(ASSETS) || isSameAgain) return;
      const record = join(dir, RECORD);
      const before = isInFolder(RECORD) ? JSON.parse(readFileSync(record, 'utf8')) : {};
      const ages = {};
      for (const name of readdirSync(join(dir, ASSETS))) {
        const file = `${ASSETS}/${name}`;
        if (file in bundle) continue;
        const age = (before[file] ?? 0) + 1;
        if (age > BUILDS) rmSync(join(dir, file));
        else ages[file] = age;
      }
      writeFileSync(record, JSON.stringify(ages));
    },
  };
}

const isAsset = (file) => file.startsWith(`${ASSETS}/`);
