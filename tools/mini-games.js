import { servePage } from './page-server.js';

/**
 * Lets a careless, an average and a good player play the mini-games, and prints how far they come. Run `node tools/mini-games.js`
 * after changing their tables or what the server deals; `node tools/mini-games.js surf` plays one of them.
 */
const server = await servePage();
try {
  const { reports } = await server.load('/tools/bots/games.ts');
  for (const name of process.argv[2] ? [process.argv[2]] : Object.keys(reports)) {
    console.log(`\n${name}`);
    reports[name]();
  }
} finally {
  await server.close();
}
