import { existsSync, readdirSync, statSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { installPackages } from './packages.js';

/**
 * Starts the game for players: `npm start`. Installs and builds what is missing or has changed, then serves the page together
 * with the game server. `PORT` and `PLAYERS` (the folder in which players are kept) can be set in the environment.
 */
installPackages();
const { build } = await import('vite');
const { serveGame } = await import('./served-game.js');

const root = fileURLToPath(new URL('..', import.meta.url));
/** What the page is built of: drawings come from the tools, and letters are cut for what the server writes as well. */
const SOURCES = ['src', 'assets', 'public', 'tools', 'server/texts'];
const pages = `${root}dist`;
if (isOutdated()) {
  console.log('Building the page …');
  await build({ root, logLevel: 'warn' });
}

try {
  const { address, close } = await serveGame({
    port: Number(process.env.PORT ?? 5173),
    folder: process.env.PLAYERS ?? `${root}.data/players`,
    pages,
  });
  console.log(`The game is open: ${address}`);
  for (const signal of ['SIGINT', 'SIGTERM']) process.once(signal, () => close().then(() => process.exit()));
} catch (error) {
  console.error(error.message);
  process.exit(1);
}

function isOutdated() {
  const page = `${pages}/index.html`;
  if (!existsSync(page)) return true;
  const built = statSync(page).mtimeMs;
  const sources = SOURCES.flatMap((folder) =>
    readdirSync(root + folder, { recursive: true }).map((file) => `${folder}/${file}`),
  );
  return [...sources, 'index.html', 'vite.config.ts', 'package-lock.json'].some(
    (file) => statSync(root + file).mtimeMs > built,
  );
}
