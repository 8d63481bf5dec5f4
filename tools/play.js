/*
 * Plays the game by short text commands, given as arguments or read line by line from the input.
 * Each line is split into the name of an action and its values, looked up in `actions` and carried
 * out on one `Player` before the next line is read. So later lines build on what earlier ones did
 * to the same page. The player is closed in the end, whether the lines ran out or one failed.
 */
import { mkdirSync } from 'node:fs';
import { dirname } from 'node:path';
import { createInterface } from 'node:readline/promises';
import { didYouMean } from './nearest.js';
import { openGame } from './player.js';
import { readSettings } from './player-settings.js';

const help = `Plays the game from outside, one action a line: npm run play "player Anna level=8" "open QUICK_SHOP 1" "save a.png"
Without actions it reads them from the keyboard or a pipe.

player <name> …       enters the game as that player, once prepared: level=8 task=100 give=7.1001.2,1.2.500 language=en
                      furnished=yes starts anew with everything that somebody of the level would have
                      opening=0 begins with the opening tutorial, opening=1 and 2 with its later steps
open <WINDOW> …       opens a window by its name in UIName, with these arguments; without any it gets some that fit
close <WINDOW>        closes it
tap <path>            taps it as soon as a player could      see <path>    waits until it is on the screen
drag <path> <x> <y>   by so many pixels of the design        miss <path>   waits until it is gone
text <path>           prints its text                        paths         prints what is on the screen
skip <seconds>        lets game time pass at once            save <file>   saves a picture
tutorial <KEY>        begins a tutorial by its name          follow <n>    taps what it points at, n times
type <path> <text>    into an input

A page that is served already is used when it is named: GAME_ADDRESS=http://127.0.0.1:5173/ npm run play …`;

const actions = {
  player: (player, name, ...words) => {
    // The pattern splits at the first `=` only and keeps the rest whole. `level=8` gives `level`,
    // `8` and an empty third piece, which `fromEntries` ignores.
    const { language, furnished, ...settings } = Object.fromEntries(words.map((word) => word.split(/=(.*)/)));
    // What is left after language and furnished goes through `readSettings`, which throws on a
    // word that it does not know.
    return player.enter(name, { language, furnished: !!furnished, ...readSettings(settings) });
  },
  open: (player, name, ...words) => player.open(name, words),
  close: (player, name) => player.ask('closeWindow', name),
  tap: (player, path) => player.tap(path),
  drag: (player, path, x, y) => player.drag(path, Number(x), Number(y)),
  // The line was split at spaces, so the text is put together again; several spaces in a row
  // become one.
  type: (player, path, ...words) => player.type(path, words.join(' ')),
  see: (player, path) => player.see(path),
  miss: (player, path) => player.miss(path),
  skip: (player, seconds) => player.skip(Number(seconds)),
  tutorial: (player, name) => player.startTutorial(name),
  follow: async (player, times = '1') => {
    // One tap after another, since each hint can depend on the tap before it.
    for (let tap = 0; tap < Number(times); tap++) await player.follow();
  },
  text: async (player, path) => console.log(await player.text(path)),
  paths: async (player) => console.log((await player.paths()).join('\n')),
  save: async (player, file = 'pictures/play.png') => {
    // The folder is made first, with its parents; it is no error if it exists.
    mkdirSync(dirname(file), { recursive: true });
    await player.save(file);
    console.log(file);
  },
};

const script = process.argv.slice(2);
if (process.stdin.isTTY && !script.length) console.log(help);

// Else Vite would end this process as soon as a pipe is empty, with all that was asked for still to be done.
process.env.CI = 'true';
/**
 * Without an address in the environment, `openGame` serves the page itself.
 */
const player = await openGame({ address: process.env.GAME_ADDRESS });
try {
  // Opened this late because lines that come in before somebody asks for them are lost.
  for await (const line of script.length ? script : createInterface({ input: process.stdin })) {
    const [name, ...values] = line.trim().split(/\s+/);
    if (!name) continue;
    try {
      // Only the object's own keys count, so a word like `toString` is not taken for an action.
      if (!Object.hasOwn(actions, name)) {
        throw new Error(`Nobody can "${name}". ${didYouMean(name, Object.keys(actions))}\n\n${help}`);
      }
      await actions[name](player, ...values);
    } catch (error) {
      console.error(error.message);
      // Setting the code instead of exiting lets the `finally` below close the player, and the
      // process still ends as failed.
      process.exitCode = 1;
      // In interactive use, errors do not end the session.
      if (script.length) break;
    }
  }
} finally {
  await player.close();
}
