import { writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';

const compress = promisify(brotliCompress);
/** Bytes. What is smaller comes in one packet either way. */
const WORTH_IT = 1000;

/**
 * Puts a compressed copy, `….js.br`, beside every script of a build. The best compression takes seconds, and spares a phone an eighth
 * of what the server would send if it compressed while the phone waits.
 * @returns {import('vite').Plugin}
 */
export function compressPlugin() {
  return {
    name: 'compress',
    apply: 'build',
    async writeBundle({ dir = '' }, bundle) {
      const scripts = Object.values(bundle).filter((file) => file.type === 'chunk');
      const worthIt = scripts.filter(({ code }) => code.length > WORTH_IT);
      await Promise.all(
        worthIt.map(async ({ fileName, code }) => writeFile(join(dir, `${fileName}.br`), await compress(code))),
      );
    },
  };
}
