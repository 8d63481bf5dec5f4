import { existsSync, readdirSync, statSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { installPackages } from './packages.js';

/**
 * Starts the game for players: `npm start`. Installs and builds what is missing or has changed, then serves the page together
 * with the game server. `PORT` and `PLAYERS` (the folder in which players are kept) can be set in the environment.
 */
installPackages();
const { build, runnerImport } = await import('vite');

const root = fileURLToPath(new URL('..', import.meta.url));
const pages = `${root}dist`;
if (isOutdated()) {
  console.log('Building the page …');
  await build({ root, logLevel: 'warn' });
}

const { module } = await runnerImport(`${root}server/main.ts`, {
  root,
  logLevel: 'warn',
  resolve: { alias: [{ find: /^@\//, replacement: `${root}src/` }] },
});
try {
  const { address, close } = await module.startServer({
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
  const sources = ['src', 'assets', 'public'].flatMap((folder) =>
    readdirSync(root + folder, { recursive: true }).map((file) => `${folder}/${file}`),
  );
  return [...sources, 'index.html', 'vite.config.ts', 'package-lock.json'].some(
    (file) => statSync(root + file).mtimeMs > built,
  );
}
