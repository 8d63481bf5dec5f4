// The mini-games as tables and server have them, and how far each kind of player comes.
import CookbookResearch from '../../assets/configs_bundle/CookbookResearch.json';
import GameConfig from '../../assets/configs_bundle/GameConfig.json';
import GameConsole from '../../assets/configs_bundle/GameConsole.json';
import MixGame from '../../assets/configs_bundle/MixGame.json';
import MixGameTask from '../../assets/configs_bundle/MixGameTask.json';
import NewEventGame from '../../assets/configs_bundle/NewEventGame.json';
import { CAPSULES } from '../../server/rules/blind-box';
import { deal } from '../../server/rules/research';
import * as machine from './blind-box.js';
import * as board from './chessboard.js';
import * as merge from './merge.js';
import * as surf from './surf.js';

const GEM = 5;

export function mergeGame() {
  const gemOdds = GameConfig.find(({ Key }) => Key === 'OrderDiamondsOdds')!.ParamNum;
  return {
    props: MixGame,
    cards: MixGameTask,
    nextCard: merge.byThirds(MixGameTask),
    gemChance: (gemOdds + 1) / 101,
    gems: MixGame.filter(({ Type }) => Type === GEM).map(({ Reward }) => Reward[0]![1]),
  };
}

export const reports: Readonly<Record<string, () => void>> = {
  surf: () => surf.report(NewEventGame[0]!),
  board: () => board.report(deal, CookbookResearch.find(({ ID }) => ID === 3)!.MaxNums),
  merge: () => merge.report(mergeGame()),
  machine: () => machine.report({ prizes: GameConsole, capsules: CAPSULES }),
};
