/*
 * Builds the arguments for the windows about staff from what the player's model holds at that
 * moment. Most entries go through `character`, which picks one person from `roster`; `roster` also
 * fills the list in the model that the cards page through. The résumé alone has to ask the server
 * first, so its entry is asynchronous.
 */
import { GameSystem } from '@/framework/game-system';
import { RoomType, UIName } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import type { StaffData } from '@/models/staff/staff-data';
import { StaffModel } from '@/models/staff/staff-model';
import { StaffResumeData } from '@/models/staff/staff-resume-data';
import type { Openings } from '../windows';

const model = () => GameSystem.get(StaffModel);

/** Somebody with a name, outfits and skills. Cards turn the pages of what the roster has listed. */
function character() {
  const [owned] = roster();
  // Two or more outfits are preferred because the quality upgrade shows the first and the last of
  // them. Otherwise the first member will do, so the team must not be empty.
  return owned.find(({ skins }) => skins.length > 1) ?? owned[0]!;
}

function roster() {
  const lists = [model().getStaffs(), model().getNotHavingStaffs()] as const;
  // The spread makes a new outer array for the model; the two lists inside are the very ones
  // returned here.
  model().staffHaveList = [...lists];
  return lists;
}

const employee = (): [StaffData] => [character()];

/** From the hiring board or, before it opens, from the team. */
async function resume(): Promise<[StaffResumeData]> {
  const board = await NetRequest.getInstance().reqStaffResumeList(false, 0);
  return [
    board ? new StaffResumeData(board.resumeList[0]) : Object.assign(new StaffResumeData(), { staff: character() }),
  ];
}

export default {
  [UIName.STAFF]: () => [0],
  [UIName.STAFF_DETAILS]: () => [character().objectId],
  [UIName.STAFF_DISMISSAL]: () => [model().getIdleStaffs(RoomType.NONE)],
  [UIName.STAFF_NEW]: () => [character(), () => {}, false],
  // Index 1 is the list of those who are not on the team yet, so at least one must be left.
  [UIName.STAFF_PREVIEW]: () => [roster()[1][0]!.id],
  [UIName.STAFF_PROMOTION]: employee,
  [UIName.STAFF_QUALITY_UPGRADE]: () => {
    const { skins, quality } = character();
    return [skins[0]!, skins.at(-1)!, quality, () => {}];
  },
  [UIName.STAFF_REPLACE]: () => [model().getWorkingStaffs(RoomType.KITCHEN)[0]!],
  [UIName.STAFF_RESUME_DETAILS]: resume,
  [UIName.STAFF_SIMPLE_PREWIEW]: () => [character().id, character().quality],
  [UIName.STAFF_TRAINING]: employee,
  [UIName.STAFF_UPGRADE]: employee,
  [UIName.STAFF_UPGRADE_SUCCESS]: employee,
  [UIName.STAFF_WARDROBE]: employee,
} satisfies Openings;
