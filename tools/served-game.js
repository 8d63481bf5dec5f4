import { fileURLToPath } from 'node:url';
import { runnerImport } from 'vite';

const root = fileURLToPath(new URL('..', import.meta.url));

/**
 * Starts the game server that players reach, with the built pages.
 * @param {{ port: number, folder: string, pages: string }} options `folder`: in which players are kept.
 * @returns {Promise<{ address: string, close(): Promise<void> }>}
 */
export async function serveGame(options) {
  const alias = [{ find: /^@\//, replacement: `${root}src/` }];
  const { module } = await runnerImport(`${root}server/main.ts`, { root, logLevel: 'warn', resolve: { alias } });
  return module.startServer(options);
}
