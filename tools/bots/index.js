/**
 * Lets a careless, an average and a good player play the mini-games, and prints how far they come. Run `node tools/bots` after
 * changing NewEventGame, MixGame, MixGameTask, GameConsole or what the server deals; `node tools/bots surf` plays one of them.
 */
import { readFileSync } from 'node:fs';
import * as machine from './blind-box.js';
import * as board from './chessboard.js';
import * as merge from './merge.js';
import * as surf from './surf.js';

const table = (name) =>
  JSON.parse(readFileSync(new URL(`../../assets/configs_bundle/${name}.json`, import.meta.url), 'utf8'));
const tuning = (key) => table('GameConfig').find(({ Key }) => Key === key);

/** As in server/research.ts and server/blind-box.ts. */
export const finds = [3, 4, 5, 6, 3, 4, 5, 6, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12];
export const capsules = [
  { quality: 3, count: 1 },
  { quality: 2, count: 3 },
  { quality: 1, count: 16 },
];

export const games = {
  surf: () => surf.report(table('NewEventGame')[0]),
  board: () => board.report(board.dealer(finds, 6), table('CookbookResearch').find(({ ID }) => ID === 3).MaxNums),
  merge: () => merge.report(mergeGame()),
  machine: () => machine.report({ prizes: table('GameConsole'), capsules }),
};

export function mergeGame() {
  const [props, cards] = [table('MixGame'), table('MixGameTask')];
  const gems = props.filter(({ Type }) => Type === 5).map(({ Reward }) => Reward[0][1]);
  return {
    props,
    cards,
    nextCard: merge.byThirds(cards),
    gemChance: (tuning('OrderDiamondsOdds').ParamNum + 1) / 101,
    gems,
  };
}

if (process.argv[1]?.includes('bots')) {
  for (const name of process.argv[2] ? [process.argv[2]] : Object.keys(games)) {
    console.log(`\n${name}`);
    games[name]();
  }
}
