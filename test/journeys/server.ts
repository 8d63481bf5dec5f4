import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { TestProject } from 'vitest/node';
import { servePage } from '../../tools/page-server.js';

declare module 'vitest' {
  interface ProvidedContext {
    /** Where the game is served. */
    address: string;
  }
}

/** One page and one game server for all journeys, with players of their own. */
export default async function setup(project: TestProject) {
  const players = mkdtempSync(join(tmpdir(), 'players-'));
  process.env.PLAYERS = players;
  const server = await servePage();
  project.provide('address', server.address);
  return async () => {
    await server.close();
    rmSync(players, { recursive: true });
  };
}
