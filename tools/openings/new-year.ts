/*
 * Opens the collect details with a fixed argument.
 */
import { UIName } from '@/game/common/vocabulary';
import type { Openings } from '../windows';

export default {
  [UIName.XMAS_COLLECT_DETAILS]: () => [1],
} satisfies Openings;
