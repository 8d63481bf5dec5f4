import { GameSystem } from '@/framework/game-system';
import { UIName } from '@/game/common/vocabulary';
import { StaffUtility } from '@/models/staff/staff-utility';
import { PerformModel } from '@/models/stage/perform-model';
import type { Openings } from '../windows';

const program = () => GameSystem.get(PerformModel).getUnlockPrograms([])[0]!;

export default {
  [UIName.PERFORM_PROGRAM_LIST]: () => [1, StaffUtility.getShowingActors(), []],
  [UIName.PERFORM_PROGRAM_DETAILS]: () => [program(), StaffUtility.getShowingActors()[0]!, 1],
} satisfies Openings;
