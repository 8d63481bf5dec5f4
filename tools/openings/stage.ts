/*
 * Builds the arguments for the stage windows from the programs and actors of the running game. The
 * windows about the end of a show and the help need a show in the model, so their entries call
 * `endShows` first, which writes a finished one there.
 */
import { GameSystem } from '@/framework/game-system';
import { ItemId, UIName } from '@/game/common/vocabulary';
import { StaffModel } from '@/models/staff/staff-model';
import { StaffUtility } from '@/models/staff/staff-utility';
import { PerformModel } from '@/models/stage/perform-model';
import type { Openings } from '../windows';

const model = () => GameSystem.get(PerformModel);
/** The player's own come first. */
const programs = () => [...model().getUnlockPrograms([]), ...model().getPrograms()];
/**
 * An unlocked program if there is one, else the first of all.
 */
const program = () => programs()[0]!;

/** Tells the model that everybody has played. */
function endShows() {
  // Each working actor gets one slot: the first has id 1 and plays `programs()[0]`, the second id
  // 2 and `programs()[1]`. There must be as many programs as actors.
  const actors = GameSystem.get(StaffModel).getWorkingActors();
  model().update({
    isPopupThemePage: false,
    themeId: 1,
    programList: [],
    startPerformTime: Zorv.timeSync.getServerTime() - 1000,
    slotList: actors.map(({ objectId }, index) => ({
      id: index + 1,
      actorUniqueId: objectId,
      programId: programs()[index]!.id,
      showTime: 100,
    })),
    settlementRewardsInfo: {
      normalRewards: [
        { id: ItemId.COIN, nums: 24_680 },
        { id: ItemId.PERFORM_TICKET, nums: 9 },
      ],
      extraRewards: [{ id: ItemId.GEM, nums: 5 }],
    },
  });
}

export default {
  [UIName.PERFORM_END_OF_SHOW]: () => {
    endShows();
    return [];
  },
  // The theme is read after the update, so it comes from the state that `endShows` has set.
  [UIName.PERFORM_HELP]: () => {
    endShows();
    return [model().dailyTheme];
  },
  [UIName.PERFORM_INSTRUCTIONS]: () => ['KEY_WATERPOWER_01'],
  [UIName.PERFORM_PROGRAM_DETAILS]: () => [program(), StaffUtility.getShowingActors()[0]!, 1],
  [UIName.PERFORM_PROGRAM_LIST]: () => [1, StaffUtility.getShowingActors(), [programs().at(-1)!.id]],
  [UIName.PERFORM_PROGRAM_UPGRADE]: () => [program()],
  [UIName.PERFORM_PROGRAM_UPGRADE_UP]: () => [program()],
} satisfies Openings;
