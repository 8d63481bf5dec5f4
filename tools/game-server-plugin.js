import { fileURLToPath } from 'node:url';
import { timeAhead } from './days-ahead.js';

/** Not those of `npm start`: here players are changed at will, and by code that is not finished. */
const players = fileURLToPath(new URL('../.data/development', import.meta.url));

/**
 * Answers the game's requests in the development server, so that page and game server share one address.
 * It is the server with the development paths; it loads with the first request.
 * @returns {import('vite').Plugin}
 */
export function gameServerPlugin() {
  return {
    name: 'game-server',
    configureServer(vite) {
      let loading;
      const load = async () => {
        const { answerGame, DevelopmentServer } = await vite.ssrLoadModule('/server/main.ts');
        const game = openGame(DevelopmentServer, process.env.PLAYERS ?? players);
        vite.httpServer?.once('close', () => game.players.close());
        return (request, response) => answerGame(game, request, response);
      };
      vite.middlewares.use((request, response, next) => {
        if (request.method !== 'POST') return next();
        loading ??= load().catch((error) => {
          // The next request finds the code mended.
          loading = undefined;
          throw error;
        });
        loading.then((answer) => answer(request, response)).catch(next);
      });
    },
  };
}

/**
 * Beside a server that has the folder already, as for a picture of the running game, players end with the process. So do those of
 * another day, unless `PLAYERS` names a folder for them: a copy, whose players then live on in that time.
 */
function openGame(DevelopmentServer, folder) {
  if (timeAhead) return new DevelopmentServer({ folder: process.env.PLAYERS, clock: () => Date.now() + timeAhead });
  try {
    return new DevelopmentServer({ folder, hasOpening: true });
  } catch (error) {
    console.warn(`${error.message}\nThis server keeps its own in memory.`);
    return new DevelopmentServer({ hasOpening: true });
  }
}
