import { fileURLToPath } from 'node:url';
import { createServer } from 'vite';

/** Serves the game's page to one tool or test. It does not watch files: the page stays what it was when it was opened. */
export async function servePage({ proxy = {} } = {}) {
  const server = await createServer({
    root: fileURLToPath(new URL('..', import.meta.url)),
    logLevel: 'error',
    server: { port: 0, hmr: false, watch: null, proxy },
  });
  await server.listen();
  const { port } = /** @type {any} */ (server.httpServer).address();
  return {
    address: `http://127.0.0.1:${port}/`,
    /** Loads a module of the project into this process. */
    load: (path) => server.ssrLoadModule(path),
    close: () => server.close(),
  };
}
