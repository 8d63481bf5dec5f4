import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';
import { compressPlugin } from './tools/compress-plugin.js';
import { emojiPlugin } from './tools/emoji-plugin.js';
import { formerBuildsPlugin } from './tools/former-builds-plugin.js';
import { gameServerPlugin } from './tools/game-server-plugin.js';
import { languagePlugin } from './tools/language-plugin.js';
import { lettersPlugin } from './tools/letters-plugin.js';
import { stageNames, stagesPlugin } from './tools/stages-plugin.js';

const folder = (path: string) => fileURLToPath(new URL(path, import.meta.url));

/** The languages stay apart, since a player reads one of them. */
const isForAll = (id: string) => !/ui_lang_bundle|virtual:language/.test(id);
const stageOf = stageNames();

/** Few files for the page: what starts it, the stages until the player sees his yard, the tables, and what other parts of the game share. */
const chunks = {
  includeDependenciesRecursively: false,
  groups: [
    { name: 'start', tags: ['$initial' as const], priority: 2 },
    { name: 'tables', test: /configs_bundle/, priority: 2 },
    { name: stageOf, debugName: 'stages', test: isForAll, priority: 1 },
    { name: 'shared', test: isForAll, entriesAware: true, entriesAwareMergeThreshold: 60_000 },
  ],
};

/** The name of what parts share lists them all. The first of them will do: every visit loads the names of all files. */
const shortName = ({ name }: { name: string }) => `assets/${name.split('~')[0]}-[hash].js`;

export default defineConfig({
  plugins: [
    emojiPlugin(),
    languagePlugin(),
    lettersPlugin(),
    stagesPlugin(),
    formerBuildsPlugin(),
    compressPlugin(),
    gameServerPlugin(),
  ],
  resolve: {
    alias: [
      { find: /^@engine$/, replacement: folder('src/engine/index.ts') },
      { find: /^@engine\//, replacement: folder('src/engine/') },
      { find: /^@uikit$/, replacement: folder('src/uikit/index.ts') },
      { find: /^@uikit\//, replacement: folder('src/uikit/') },
      { find: /^@theme$/, replacement: folder('assets/ui_bundle/Common/theme/index.ts') },
      { find: /^@\//, replacement: folder('src/') },
      { find: /^@server\//, replacement: folder('server/') },
      { find: /^@test\//, replacement: folder('test/') },
    ],
  },
  oxc: { jsx: { runtime: 'automatic', importSource: '@engine', development: false } },
  build: {
    chunkSizeWarningLimit: 1500,
    target: 'es2022',
    rolldownOptions: {
      output: { keepNames: true, strictExecutionOrder: true, codeSplitting: chunks, chunkFileNames: shortName },
    },
  },
  optimizeDeps: {
    // All of them, so that no page is loaded anew because one more was found.
    include: ['pixi.js', ...['graphics', 'mesh', 'sprite-nine-slice'].map((part) => `pixi.js/${part}`)],
    noDiscovery: true,
  },
  server: { host: '127.0.0.1', port: 5173 },
  test: {
    projects: [
      {
        extends: true,
        test: {
          name: 'unit',
          include: ['{src,server,test,tools,assets}/**/*.test.{ts,tsx}'],
          exclude: ['test/journeys'],
          pool: 'threads',
          isolate: false,
          setupFiles: 'test/setup.ts',
          testTimeout: 60_000,
          hookTimeout: 60_000,
        },
      },
      {
        extends: true,
        test: {
          name: 'journeys',
          include: ['test/journeys/*.test.ts'],
          globalSetup: 'test/journeys/server.ts',
          // A browser without a graphics card takes two cores or more.
          maxWorkers: '40%',
          sequence: { groupOrder: 1 },
          testTimeout: 180_000,
          hookTimeout: 60_000,
        },
      },
    ],
  },
});
