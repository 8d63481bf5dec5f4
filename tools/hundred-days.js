import { createServer } from 'vite';

/** `node tools/hundred-days.js [days]`: three kinds of players live by the tables; prints what each of them would tell. */
const days = Number(process.argv[2] ?? 100);
const vite = await createServer({ server: { middlewareMode: true, ws: false }, appType: 'custom', logLevel: 'error' });
try {
  const { HABITS, Regular, diaryOf } = await vite.ssrLoadModule('/tools/regulars.ts');
  for (const habit of HABITS) console.log(diaryOf(habit, await new Regular(habit).live(days)));
} finally {
  await vite.close();
}
