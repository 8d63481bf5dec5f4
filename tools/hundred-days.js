import { servePage } from './page-server.js';

/** `node tools/hundred-days.js [days]`: three kinds of players live by the tables; prints what each of them would tell. */
const days = Number(process.argv[2] ?? 100);
const server = await servePage();
try {
  const { HABITS, Regular } = await server.load('/tools/regulars/regular.ts');
  const { diaryOf } = await server.load('/tools/regulars/diary.ts');
  for (const habit of HABITS) console.log(diaryOf(habit, await new Regular(habit).live(days)));
} finally {
  await server.close();
}
