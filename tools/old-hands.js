import { fileURLToPath } from 'node:url';
import { servePage } from './page-server.js';

/**
 * `node tools/old-hands.js 30`: makes players who have lived by the rules for so many days, until yesterday: Light30 ten minutes a day,
 * Mid30 three visits, Heavy30 two hours. Then `npm run play "player Mid30" …` shows the game as they have it.
 */
const days = Number(process.argv[2] ?? 30);
const DAY = 24 * 3600 * 1000;
const folder = process.env.PLAYERS ?? fileURLToPath(new URL('../.data/development', import.meta.url));

const server = await servePage();
try {
  const { HABITS, Regular } = await server.load('/tools/regulars/regular.ts');
  const { lessonsSeenBy } = await server.load('/tools/regulars/lessons.ts');
  const { PlayerStore } = await server.load('/server/player-store.ts');
  const { accountOf } = await server.load('/server/development-server.ts');
  const { DAY_START } = await server.load('/server/calendar.ts');
  const players = new PlayerStore(folder);
  // Before that hour, yesterday is not over.
  const start = new Date(Date.now() - DAY_START * 3600 * 1000).setHours(0, 0, 0, 0) - days * DAY;
  for (const [index, kind] of ['Light', 'Mid', 'Heavy'].entries()) {
    const regular = new Regular(HABITS[index], undefined, start);
    await regular.live(days);
    const account = accountOf(`${kind}${days}`);
    const roleId = players.find(account)?.roleId ?? 10_000_000 + 10 * days + index;
    players.put({ ...regular.player, guideRecords: lessonsSeenBy(regular), account, roleId });
    console.log(`${kind}${days}: level ${regular.player.level}`);
  }
  players.close();
} finally {
  await server.close();
}
