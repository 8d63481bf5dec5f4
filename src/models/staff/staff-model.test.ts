/*
 * Plays staff requests against the server's rules and checks the model, the helpers around it, the
 * events and the red dots. Many tests edit the player's record on the server's side and then log
 * in again on the same server, because the client sees such edits only through a reply. Others
 * push a handmade reply in with `receive`. Event recorders have to be set up before the action
 * that they watch.
 */
import { grant } from '@server/rules/rewards';
import { loadTables } from '@server/tables';
import { Turn } from '@server/turn';
import { heard, logIn, openFunctions, receive, redDot } from '@test/fixtures/logged-in';
import { expect, test } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { EventType, ItemId, NetHttpApi, RedDotNames, RewardsTypeItem, RoomType } from '@/game/common/vocabulary';
import { StatData } from '@/models/skills/stat-data';
import { StatType } from '@/models/skills/stat-type';
import { staff as cast } from '../../../assets/common_bundle/World/cast';
import type { Look } from '../../../assets/common_bundle/World/look';
import { pictures } from '../../../assets/ui_bundle/Icons/people';
import type { StaffData } from './staff-data';
import { StaffHrData } from './staff-hr-data';
import { StaffModel } from './staff-model';
import { StaffResumeData } from './staff-resume-data';
import { SPECIAL } from './staff-rows';
import { StaffSkinState } from './staff-skin-data';
import { StaffUtility } from './staff-utility';

const { KITCHEN, NONE } = RoomType;
const staff = () => GameSystem.get(StaffModel);
const ids = (list: readonly StaffData[]) => list.map(({ objectId }) => objectId);

/** A player with a better, idle second chef and plenty of coins. */
async function withSecondChef() {
  // The first login provides the server and its player. The copy is added there, and the second
  // login brings it to the client. The clone is deep, so the two chefs share no lists.
  const first = await logIn();
  const { player } = first;
  player.bag[ItemId.COIN] = 1e9;
  const [chef] = player.employees;
  const better = { ...structuredClone(chef!), uniqueId: 50, SlotId: 0 };
  better.initialEmployeeScore = better.baseEmployeeScore = better.employeeScore = 999;
  player.employees.push(better);
  return logIn({ server: first.server });
}

test('a candidate is hired, trained as previewed, and is the same after a reload', async () => {
  const game = await logIn();
  openFunctions(game.player);
  game.player.bag[ItemId.COIN] = 1e9;
  const changes = heard(EventType.UPDATE_STAFFS);
  const { resumeList } = (await game.net.reqStaffResumeList(false, 0))!;
  const candidate = new StaffResumeData(resumeList[0]).staff!;
  expect((await game.net.reqHireStaff(candidate.objectId))!.code).toBe(0);
  const hired = staff().getStaffByObjectId(candidate.objectId)!;
  expect([hired.isNew, hired.isUnlock, hired.level]).toEqual([true, true, 1]);

  // Noted before the training, because `hired` is updated in place and would afterwards preview
  // the level after that.
  const preview = hired.getNextStats().map(({ id, value }) => [id, value]);
  expect((await game.net.reqStaffUpgrade(hired.objectId))!.code).toBe(0);
  expect([...hired.baseStats.values()].map(({ id, value }) => [id, value])).toEqual(preview);
  expect([hired.isNew, hired.level]).toEqual([false, 2]);
  // `getInitStats` takes the service score from the stored initial score instead of subtracting
  // gains, so the training must not have moved it.
  expect(hired.getInitStats().find(({ id }) => id === 5)!.value).toBe(hired.initialScore);
  // One for the hiring and one for the training; fetching the résumés announces nothing.
  expect(changes).toHaveLength(2);

  await logIn({ server: game.server });
  expect(ids(staff().getStaffs())).toEqual([1, hired.objectId]);
  expect(staff().getStaffByObjectId(hired.objectId)!.serviceScore).toBe(hired.serviceScore);
});

test('colleagues of one kind have faces of their own, the same on screens and in the yard', async () => {
  const { server, player } = await logIn();
  const [chef] = player.employees;
  // Unique ids 1 to 11 meet every face once: 1 + id % 11 gives 2 for id 1, 11 for id 10 and 1 for
  // id 11.
  player.employees = Array.from({ length: 11 }, (_, index) => index + 1).map((uniqueId) => ({
    ...structuredClone(chef!),
    uniqueId,
  }));
  await logIn({ server });
  const colleagues = staff().getStaffs();
  expect(new Set(colleagues.map(({ picture }) => picture)).size).toBe(11);
  // `figure.skin` joins the name of the skin and the number of the face, and that whole string
  // must be a key of the cast's skins.
  const { skins } = cast[chef!.staffId]!;
  for (const { picture, figure } of colleagues)
    expect([pictures[picture], skins[figure.skin]]).not.toContain(undefined);
});

test('who comes as a reward is the person in its picture', async () => {
  const { server, player } = await logIn();
  const tables = loadTables();
  // Special staff are left out because they have a face of their own and get no number.
  const kinds = tables.list('Staff').filter(({ QualityType }) => QualityType !== SPECIAL);
  const rewards = kinds.map(({ ID }) => [RewardsTypeItem.STAFF, ID, 1]);
  grant(new Turn(player, tables, 0, () => 0), rewards);
  await logIn({ server });
  // A look may differ in its other fields; these four are what makes the person.
  const faceIn = ({ skin, hair, hairColor, beard }: Look) => ({ skin, hair, hairColor, beard });
  // The rewards were added after the staff already there, so they are the last entries of the
  // list.
  for (const { id, figure } of staff().getStaffs().slice(-kinds.length)) {
    const { look, skins } = cast[id]!;
    expect(faceIn(skins[figure.skin]!), `${id}`).toEqual(faceIn(look));
  }
});

test('a better idle employee takes over the slot', async () => {
  const { net } = await withSecondChef();
  expect([redDot(RedDotNames.STAFF_DININGCAR_SLOT), redDot(RedDotNames.STAFF_POSITIONMANAGEMENT)]).toEqual([
    true,
    true,
  ]);
  const better = staff().getStaffByObjectId(50)!;
  // Has to be looked up while the better chef is still idle: once he is on duty there is no slot
  // to offer him, as the last check of this block shows.
  const slot = StaffUtility.getStaffSlot(better)!;
  const [replacements, changes] = [heard(EventType.REPLACE_STAFF), heard(EventType.UPDATE_STAFFS)];
  const former = slot.staff!;
  // Somebody on stage cannot be replaced, see `hasNotReplace`. The flag is set by hand and taken
  // back, or the change below would be refused too.
  former.isShowtime = true;
  expect(staff().isStaffSlotUnlockOrReplace(slot)).toBe(false);
  former.isShowtime = false;
  expect(await StaffUtility.reqStaffOnDuty(better, slot)).toMatchObject({ code: 0 });
  expect(slot.staff).toBe(better);
  expect(ids(staff().getIdleStaffs(KITCHEN))).toEqual([former.objectId]);
  // A single event, with the one who leaves first and the newcomer second.
  expect(replacements).toEqual([[former, better]]);
  expect(changes).toHaveLength(1);
  expect(staff().hasHighQualityStaff(better)).toBe(false);
  expect(staff().getWorkingChefById(KITCHEN, 404)).toBe(better);
  expect(StaffUtility.getStaffSlot(better)).toBeUndefined();

  await net.reqStaffDismissal(former.objectId);
  expect(ids(staff().getStaffs())).toEqual([50]);
  // The last one left, who also holds the slot, cannot be dismissed: the request gives null.
  expect(await net.reqStaffDismissal(50)).toBeNull();
});

test('the posts stop calling when nobody could take one over any more, and call again when a new one opens', async () => {
  const first = await withSecondChef();
  const [chef] = first.player.employees;
  // With slots 2 and 3 filled as well, chef 50 is the only idle employee, so his dismissal leaves
  // nobody who could take over a post.
  first.player.employees.push(
    { ...structuredClone(chef!), uniqueId: 51, staffId: 1004, SlotId: 2 },
    { ...structuredClone(chef!), uniqueId: 52, staffId: 1003, SlotId: 3 },
  );
  const { net } = await logIn({ server: first.server });
  const isCalling = () => redDot(RedDotNames.STAFF_DININGCAR_SLOT);
  expect(isCalling()).toBe(true);
  await net.reqStaffDismissal(50);
  expect(isCalling()).toBe(false);
  // Nobody is idle at this point, so the call comes from the new post alone.
  await receive(NetHttpApi.GET_BAG, { level: 3, environmentScore: 1, serviceScore: 1, tasteScore: 1 });
  expect(isCalling()).toBe(true);
});

test('a skin is activated, worn and announced', async () => {
  const { server, player } = await logIn();
  // Picked from the tables by its number of skins, so the test does not depend on a certain
  // employee.
  const { StaffId, Quality, Skin } = Configs.get('StaffQuality')!.find((row) => row.Skin.length > 1)!;
  const [worn, skin] = Skin as [number, number];
  // The first skin is worn and the second waits for activation, which is what lights the red dot
  // after the next login.
  Object.assign(player.employees[0]!, {
    staffId: StaffId,
    quality: Quality,
    skinId: worn,
    skins: [worn],
    skinsPendingActivation: [skin],
  });
  const { net } = await logIn({ server });
  expect(redDot(RedDotNames.STAFF_DININGCAR_INACTIVE_SKIN)).toBe(true);
  const dressed = heard(EventType.CHANGE_STAFF_SKIN);
  await net.reqStaffSkinActive(skin);
  const employee = staff().getStaffs()[0]!;
  // Activating also puts the skin on; no separate request to wear it is needed.
  expect(employee.usedSkin).toMatchObject({ id: skin, isNewActive: true });
  expect(dressed).toEqual([[employee]]);
  expect(redDot(RedDotNames.STAFF_DININGCAR_INACTIVE_SKIN)).toBe(false);
  await net.reqStaffSkinEquipped(employee.objectId, employee.defaultSkin!.id);
  // Changing back leaves the other skin owned but not worn; it does not return to waiting for
  // activation.
  expect(employee.skins[1]!.state).toBe(StaffSkinState.Unequipped);
});

test('who tells the world about new staff', async () => {
  const { player } = await logIn();
  const [created, skins] = [heard(EventType.CREATE_STAFF_ONE), heard(EventType.STAFF_SKIN_NOT_ACTIVE)];
  const employee = (uniqueId: number, SlotId: number) => ({ ...player.employees[0]!, uniqueId, SlotId });
  // One of them has a slot and the other is idle, since only the one at work is announced as
  // created.
  const employeeInfoList = [employee(60, 3), employee(61, 0)];
  await receive(NetHttpApi.UPGRADE_RESTAURANT, { rewardChangeInfo: { employeeInfoList } });
  expect(created).toEqual([[staff().getStaffByObjectId(60)]]);
  // The same list at the top level of a reply says nothing about skins; among the reward changes,
  // below, it does.
  await receive(NetHttpApi.GET_BAG, { employeeInfoList });
  expect(skins).toHaveLength(0);
  await receive(NetHttpApi.GET_BAG, { rewardChangeInfo: { employeeInfoList } });
  // One event without arguments, as opposed to no event at all.
  expect(skins).toEqual([[]]);
  await receive(NetHttpApi.STAFF_SKIN_ACTIVATE, { employeeInfoList: [] });
  // `NONE` does not narrow the search to a room: 61 is a copy of the kitchen's chef and is still
  // found.
  expect(ids(staff().getIdleStaffs(NONE))).toEqual([61]);
});

test('the head hunter grows with the résumés', async () => {
  const { net, player } = await logIn();
  openFunctions(player);
  player.bag[ItemId.COIN] = 1e9;
  expect(redDot(RedDotNames.STAFF_HR_UPGRADE)).toBe(false);
  await net.reqStaffResumeList(true, 0);
  expect(redDot(RedDotNames.STAFF_HR_UPGRADE)).toBe(true);
  await net.reqHrUpgrade();
  expect(staff().hr).toMatchObject({ level: 2, exp: 1 });

  const hr = new StaffHrData();
  // `canUpgrade` wants enough experience and also a price above zero in the row of the next level;
  // level 9 must be refused even with this much experience.
  hr.update({ level: 9, exp: 1000 });
  expect(hr.canUpgrade()).toBe(false);
  hr.update({ level: 1, exp: 0 });
  // The base price is 200 and a step that starts at 10000 refreshes adds another 200. At 9999 the
  // step does not count yet.
  expect([0, 9999, 10000].map((count) => hr.getCoinRefreshNums(count))).toEqual([200, 200, 400]);
  // Three free refreshes less one used leave 2. Nine used advertisements use up the allowance, and
  // the result does not fall below 0.
  expect([hr.getLeftFreeRefreshCount(1), hr.getLeftAdRefreshCount(9)]).toEqual([2, 0]);
});

test('the roster shows who is there, then who is missing, in rows of three', async () => {
  await withSecondChef();
  const owned = StaffUtility.getAlreadyOwnedStaff();
  // Two chefs of one kind are employed, yet the roster lists just number 1.
  expect(ids(owned)).toEqual([1]);
  const missing = StaffUtility.getNotHavingStaff();
  // Previews have no unique id and do not count as unlocked, but still come with a score to show.
  expect(missing.every(({ serviceScore, isUnlock, objectId }) => serviceScore > 0 && !isUnlock && objectId === 0)).toBe(
    true,
  );
  const { staffData, staffHaveList } = StaffUtility.getStaffListInfo(owned, missing);
  // Three times -1 fill the first row, then the only employee is padded with two empty places so
  // that the missing ones start a new row.
  expect(staffData.slice(0, 6)).toEqual([-1, -1, -1, owned[0], undefined, undefined]);
  expect(staffData.length % 3).toBe(0);
  expect(staffHaveList).toEqual(missing.length ? [owned, missing] : [owned]);
  // Full rows stay as they are, 4 grows to 6, and an empty list does not gain a row.
  expect([3, 4, 0].map((length) => StaffUtility.padding(Array(length).fill(1)).length)).toEqual([3, 6, 0]);
});

test('stats tell what they gain, and the stage shows who could perform', async () => {
  await logIn();
  const diff = (stat: StatType, before: number, after: number) =>
    StaffUtility.caleStatDiff(new StatData(stat, before), new StatData(stat, after));
  // The difference keeps the unit of its stat: 12 - 10 is `+2%` for a percentage, while service is
  // a plain number. No difference gives no text.
  expect(diff(StatType.CookTime, 10, 12)).toBe('+2%');
  expect(diff(StatType.Service, 12, 10)).toBe('-2');
  expect(diff(StatType.Service, 12, 12)).toBe('');

  const actors = StaffUtility.getShowingActors();
  // Needed because `every` is also true for an empty list.
  expect(actors.length).toBeGreaterThan(0);
  expect(actors.every((actor) => actor.level === actor.maxLevel && actor.performProgramId > 0)).toBe(true);
});
