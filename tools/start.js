import { existsSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { build, runnerImport } from 'vite';

/**
 * Starts the game for players: `npm start`. Builds the page when there is none yet, then serves it together with the game
 * server. `PORT` and `PLAYERS` (the folder in which players are kept) can be set in the environment.
 */
const root = fileURLToPath(new URL('..', import.meta.url));
const pages = `${root}dist`;
if (!existsSync(`${pages}/index.html`)) await build({ root, logLevel: 'warn' });

const { module } = await runnerImport(`${root}server/main.ts`, {
  root,
  logLevel: 'warn',
  resolve: { alias: [{ find: /^@\//, replacement: `${root}src/` }] },
});
const { address, close } = await module.startServer({
  port: Number(process.env.PORT ?? 5173),
  folder: process.env.PLAYERS ?? `${root}.data/players`,
  pages,
});
console.log(`The game is open: ${address}`);

for (const signal of ['SIGINT', 'SIGTERM']) process.once(signal, () => close().then(() => process.exit()));
