// The mini-games as tables and server have them, and how far each kind of player comes.

import { CAPSULES } from '@server/rules/blind-box';
import { deal } from '@server/rules/research';
import type { Tables } from '@/game/common/rows';
import type { PropRow } from '@/ui/merge-game/grid';
import { PropType } from '@/ui/merge-game/merge-vocabulary';
import CookbookResearch from '../../assets/configs_bundle/CookbookResearch.json';
import GameConfig from '../../assets/configs_bundle/GameConfig.json';
import GameConsole from '../../assets/configs_bundle/GameConsole.json';
import MixGame from '../../assets/configs_bundle/MixGame.json';
import MixGameTask from '../../assets/configs_bundle/MixGameTask.json';
import NewEventGame from '../../assets/configs_bundle/NewEventGame.json';
import * as machine from './blind-box';
import * as board from './chessboard';
import * as merge from './merge';
import * as surf from './surf';

/**
 * The bots pay out `gems[0]` four times in five and `gems[1]` otherwise, so the table needs two
 * gem rows at least, and their order matters.
 */
export function mergeGame(): merge.MergeGame {
  // Becomes the share of the whole numbers 0 to 100 that are not above it: 19 would give 20 / 101,
  // about 0.2.
  const gemOdds = GameConfig.find(({ Key }) => Key === 'OrderDiamondsOdds')!.ParamNum;
  return {
    props: MixGame as PropRow[],
    cards: MixGameTask,
    nextCard: merge.byThirds(MixGameTask),
    gemChance: (gemOdds + 1) / 101,
    gems: MixGame.filter(({ Type }) => Type === PropType.GEM).map(({ Reward }) => Reward[0]![1]!),
  };
}

/**
 * Held as functions, so a game is played only when its entry is called. Surf uses just the first
 * event, and the board takes its finds per ingredient from the research row with ID 3.
 */
export const reports: Readonly<Record<string, () => void>> = {
  surf: () => surf.report((NewEventGame as Tables['NewEventGame'][])[0]!),
  board: () => board.report(deal, CookbookResearch.find(({ ID }) => ID === 3)!.MaxNums),
  merge: () => merge.report(mergeGame()),
  machine: () => machine.report({ prizes: GameConsole, capsules: CAPSULES }),
};
