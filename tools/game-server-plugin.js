import { fileURLToPath } from 'node:url';

const players = fileURLToPath(new URL('../.data/players', import.meta.url));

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
        const game = new DevelopmentServer({ folder: process.env.PLAYERS ?? players });
        return (request, response) => answerGame(game, request, response);
      };
      vite.middlewares.use((request, response, next) => {
        if (request.method !== 'POST') return next();
        loading ??= load();
        loading.then((answer) => answer(request, response)).catch(next);
      });
    },
  };
}
