import { Configs } from '@/game/common/configs';
import { UIName } from '@/game/common/vocabulary';
import type { Openings } from '../windows';

/** The first prizes of the table, and a coin on top. */
const prizes = () => Configs.get('GameConsole')!.slice(3, 8);

export default {
  [UIName.GAME_CONSOLE_REWARDS]: () => [prizes().map(({ ID }, index) => ({ id: ID, index, status: 1 })), 0],
} satisfies Openings;
