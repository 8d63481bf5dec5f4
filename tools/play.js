import { mkdirSync } from 'node:fs';
import { createInterface } from 'node:readline/promises';
import { openGame } from './player.js';

const help = `Plays the game from outside, one action a line: npm run play "see Roster" "tap Roster.BtnClose" "save a.png"
Without actions it reads them from the keyboard or a pipe.

tap <path>            taps it as soon as a player could      see <path>    waits until it is on the screen
drag <path> <x> <y>   by so many pixels of the design        miss <path>   waits until it is gone
text <path>           prints its text                        paths         prints what is on the screen
skip <seconds>        lets game time pass at once            save <file>   saves a picture
type <path> <text>    into an input`;

const actions = {
  tap: (player, path) => player.tap(path),
  drag: (player, path, x, y) => player.drag(path, Number(x), Number(y)),
  type: (player, path, ...words) => player.type(path, words.join(' ')),
  see: (player, path) => player.see(path),
  miss: (player, path) => player.miss(path),
  skip: (player, seconds) => player.skip(Number(seconds)),
  text: async (player, path) => console.log(await player.text(path)),
  paths: async (player) => console.log((await player.paths()).join('\n')),
  save: async (player, file = 'pictures/play.png') => {
    mkdirSync('pictures', { recursive: true });
    await player.save(file);
    console.log(file);
  },
};

const lines = process.argv.length > 2 ? process.argv.slice(2) : createInterface({ input: process.stdin });
if (process.stdin.isTTY && process.argv.length === 2) console.log(help);

const player = await openGame({ address: process.env.GAME_ADDRESS });
try {
  for await (const line of lines) {
    const [name, ...values] = line.trim().split(/\s+/);
    if (!name) continue;
    if (!Object.hasOwn(actions, name)) throw new Error(`Nobody can "${name}".\n${help}`);
    await actions[name](player, ...values);
  }
} catch (error) {
  console.error(error.message);
  process.exitCode = 1;
} finally {
  await player.close();
}
