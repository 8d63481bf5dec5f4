import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { DevelopmentServer } from './development-server';
import { GameServer, type Options } from './game-server';
import { answerGame, answerPage } from './http';

export { answerGame, DevelopmentServer, GameServer };

type Start = Options & {
  port?: number;
  /** Folder of the built page; without it only requests are answered. */
  pages?: string;
};

/** Starts the game server on this machine alone: accounts have no password. Ends with every player saved. */
export async function startServer({ port = 5173, pages, ...options }: Start = {}) {
  const game = new GameServer({ hasOpening: true, ...options });
  const http = createServer((request, response) => {
    const isGame = request.method === 'POST' || request.method === 'OPTIONS';
    const answer = isGame || !pages ? answerGame(game, request, response) : answerPage(pages, request, response);
    answer.catch((error) => {
      console.error(error);
      response.destroy();
    });
  });
  try {
    await new Promise<void>((started, failed) => http.once('error', failed).listen(port, '127.0.0.1', started));
  } catch (error) {
    game.players.close();
    throw error;
  }
  const close = async () => {
    await new Promise((closed) => http.close(closed).closeAllConnections());
    game.players.close();
  };
  return { address: `http://127.0.0.1:${(http.address() as AddressInfo).port}/`, game, close };
}
