/*
 * Handles everything about employees: the board of applicants, hiring, posts, training, dismissal
 * and clothes. Applicants wait in `player.resumes` until hiring puts one among `player.employees`,
 * where the other requests find and change the record in place. The head hunter's level picks the
 * table row that sets the applicants, the prices and the room for staff, and each renewed board
 * adds to his experience. Clothes with skills lead to `promote` or `learn`, which rework stats and
 * scores.
 */
import { CostType } from '@/game/common/cost-type';
import type { Employee } from '@/game/common/records';
import { FuncId, ItemId } from '@/game/common/vocabulary';
import { StatType } from '@/models/skills/stat-type';
import { outfitStats, promotedStats } from '@/models/staff/stat-ranges';
import { trainingDiscounts } from '@/models/staff/training-discounts';
import { copyOf } from '../json';
import { Code, demand, refuse } from '../refusal';
import { act, type Routes, unused } from '../routes';
import { flag, listOf, whole } from '../shapes';
import type { Turn } from '../turn';
import { accepts, createEmployee, employeeOf, giveSkin, join, occupant, raise, scoreOf, train } from './employees';
import { isOpen } from './functions';
import { wantedJobs } from './main-task';
import { costType, watchVideo } from './payment';
import { grant } from './rewards';
import { throughStat } from './stats';

export const staffRoutes: Routes = {
  '/new_employee/getOrRefreshResumeList': act({ isRefresh: flag, costType }, (turn, { isRefresh, costType }) => {
    // The refresh comes first, so that the answer carries the new board and the new counts.
    if (isRefresh) refreshResumes(turn, costType);
    const { resumes, headHunter } = turn.player;
    const resumeList = resumes.map((resume) => ({ ...resume, isEverHired: resume.isHired }));
    return { ...refreshCounts(turn), resumeList, headHunterInfo: headHunter };
  }),

  '/new_employee/headHunterUpgrade': act({}, (turn) => {
    const { headHunter } = turn.player;
    const { UpgradeResume, UpgradeCost } = turn.row('StaffPoolLevel', headHunter.level);
    demand(turn.tables.get('StaffPoolLevel', headHunter.level + 1), Code.TOP_LEVEL);
    // Experience is only compared with the goal, not used up; the price is the item taken below.
    demand(headHunter.exp >= UpgradeResume, Code.GOAL);
    turn.take(UpgradeCost[1]!, UpgradeCost[2]!);
    headHunter.level++;
    // Applicants already on the board stay. Only places that the higher level adds are filled.
    fillBoard(turn);
    return { headHunterInfo: headHunter };
  }),

  '/new_employee/recruit': act({ uniqueId: whole }, (turn, { uniqueId }) => {
    const resume = turn.player.resumes.find(({ baseInfo }) => baseInfo.uniqueId === uniqueId) ?? refuse();
    demand(!resume.isHired, Code.CLAIMED);
    const { staffId, quality } = resume.baseInfo;
    const price = turn.row('StaffQuality', staffId, quality).HireCost.at(-1) ?? 0;
    const { HireDiscount, HeadCountMax } = turn.row('StaffPoolLevel', turn.player.headHunter.level);
    demand(turn.player.employees.length < HeadCountMax, Code.NO_ROOM);
    // The discount is what remains to be paid, in percent: 1000 at 80 makes 800, which then goes
    // through the stat for hiring and is rounded down.
    turn.take(ItemId.COIN, Math.floor(throughStat(turn, StatType.HirePrice, (price * HireDiscount) / 100)));
    resume.isHired = true;
    // The copy keeps the two records apart. Otherwise posting or training the employee would alter
    // the applicant still shown on the board.
    const employeeInfo = copyOf(resume.baseInfo);
    join(turn, employeeInfo);
    turn.note('hire');
    return { employeeInfo };
  }),

  '/new_employee/onDuty': act({ uniqueId: whole, uniqueIdOfReplaced: whole, slotId: whole }, (turn, body) => {
    const employee = employeeOf(turn, body.uniqueId);
    const replaced = occupant(turn, body.slotId);
    // The client names whom it expects in the slot, with 0 for nobody. If somebody else is there
    // by now, the request is refused instead of replacing the wrong one.
    demand(employee.SlotId === 0 && (replaced?.uniqueId ?? 0) === body.uniqueIdOfReplaced);
    demand(accepts(turn, body.slotId, employee.staffId), Code.NOT_OPEN);
    if (replaced) {
      // Nobody is replaced in the middle of work, nor in a slot whose `ChangeStaff` is set.
      demand(!replaced.isAtWork && !turn.row('StaffSlots', body.slotId).ChangeStaff);
      replaced.SlotId = 0;
    }
    employee.SlotId = body.slotId;
    return { employeeInfoList: replaced ? [employee, replaced] : [employee] };
  }),

  '/new_employee/upgrade': act({ uniqueId: whole }, (turn, { uniqueId }) => {
    const employee = employeeOf(turn, uniqueId);
    const { staffId, quality, level } = employee;
    // The cost belongs to the level that is being left, so the row is read before `train`.
    const row = turn.row('StaffLevel', staffId, quality, level);
    // Which discount applies depends on the room the employee works in.
    const stat = trainingDiscounts[turn.row('Staff', staffId).Room]!;
    for (const [, item, nums] of row.UpgradeCost) {
      // Only coins are discounted, and they round up: 99.2 becomes 100. Other items cost what the
      // table says.
      turn.take(item, item === ItemId.COIN ? Math.ceil(throughStat(turn, stat, nums)) : nums);
    }
    demand(train(turn, employee), Code.TOP_LEVEL);
    turn.note('training');
    return { employeeInfo: employee };
  }),

  '/new_employee/dismiss': act({ uniqueId: whole }, (turn, { uniqueId }) => {
    dismiss(turn, uniqueId);
    return { uniqueId };
  }),

  '/new_employee/batchDismiss': act({ uniqueIds: listOf(whole) }, (turn, { uniqueIds }) => {
    demand(uniqueIds.length > 0);
    for (const uniqueId of uniqueIds) dismiss(turn, uniqueId);
    return { uniqueIds };
  }),

  '/new_employee/activateSkin': act({ skinId: whole }, (turn, { skinId }) => {
    // The request names no employee; whoever has this skin pending is the one meant.
    const isOwner = ({ skinsPendingActivation }: Employee) => skinsPendingActivation.includes(skinId);
    const employee = turn.player.employees.find(isOwner) ?? refuse();
    employee.skinsPendingActivation = employee.skinsPendingActivation.filter((skin) => skin !== skinId);
    employee.skins.push(skinId);
    employee.skinId = skinId;
    const { Skills, Quality } = turn.row('EmployeeSkin', skinId);
    // Clothes without skills change only the looks. A quality above the employee's own promotes,
    // any other only teaches. The skin has to be among `skins` by now, because `promote` reads all
    // outfits from there.
    if (Skills.length) (Quality > employee.quality ? promote : learn)(turn, employee, Quality);
    return { employeeInfoList: [employee] };
  }),

  '/new_employee/useSkin': act({ uniqueId: whole, skinId: whole }, (turn, { uniqueId, skinId }) => {
    const employee = employeeOf(turn, uniqueId);
    demand(employee.skins.includes(skinId));
    employee.skinId = skinId;
    return { employeeInfo: employee };
  }),

  '/employee/list': unused,
  '/employee/upgrade': unused,
  '/employee/buySkin': unused,
  '/employee/useSkin': unused,
};

/** What pays for new résumés once those that are free today are used up: as long as there is some of it, they stay free. */
function refreshCounts(turn: Turn) {
  const { sinceMidnight, player } = turn;
  const [, item, nums] = turn.row('StaffPoolLevel', player.headHunter.level).RefreshItemCost;
  // Goes below zero while the item lasts: 2 free ones used and 6 items held at 2 apiece give 2 − 3
  // = -1.
  return {
    goldRefreshCount: sinceMidnight.of('resumeCoins'),
    adRefreshCount: sinceMidnight.of('resumeVideos'),
    freeRefreshCount: sinceMidnight.of('resumeFree') - Math.floor(turn.held(item!) / nums!),
  };
}

function refreshResumes(turn: Turn, cost: number) {
  demand(isOpen(turn, FuncId.RESUME_REFRESH), Code.NOT_OPEN);
  const { player, sinceMidnight } = turn;
  const row = turn.row('StaffPoolLevel', player.headHunter.level);
  if (cost === CostType.FREE) {
    // The free ones of the day go first, and the item is touched only after them.
    if (sinceMidnight.of('resumeFree') < row.DailyRefreshFree) sinceMidnight.add(1, 'resumeFree');
    else payWithRequest(turn, row.RefreshItemCost);
  } else if (cost === CostType.COINS) {
    const used = sinceMidnight.of('resumeCoins');
    // The last step that starts at or below the number used sets the surcharge, so the steps must
    // be in rising order. With steps from 0 and from 3, the fifth refresh has 4 before it and
    // takes the second step.
    const increase = row.RefreshCostInc.findLast(([from]) => from! <= used)?.[1] ?? 0;
    turn.take(row.DailyRefreshCost[1]!, row.DailyRefreshCost[2]! + increase);
    sinceMidnight.add(1, 'resumeCoins');
  } else {
    watchVideo(turn, cost);
    // `add` counts this video too, hence `<=`: with a limit of 5 the fifth still passes.
    demand(sinceMidnight.add(1, 'resumeVideos') <= row.DailyRefreshAd, Code.DAY_LIMIT);
  }
  renewBoard(turn);
}

/** Others come in place of all applicants. */
export function renewBoard(turn: Turn): void {
  turn.player.headHunter.exp++;
  // Emptied first, because `fillBoard` only adds what is missing and favours the first place only
  // on an empty board.
  turn.player.resumes = [];
  fillBoard(turn);
}

function payWithRequest(turn: Turn, [, item, nums]: number[]) {
  demand(turn.held(item!) >= nums!, Code.DAY_LIMIT);
  turn.take(item!, nums!);
}

/** Somebody new for every place on the board, whose job there is. On a new board the main task or an empty post waits for the first; at best both. */
function fillBoard(turn: Turn) {
  const { player } = turn;
  const row = turn.row('StaffPoolLevel', player.headHunter.level);
  const jobs = wantedJobs(turn);
  const wanted = row.StaffPool.filter(([staffId]) => jobs.includes(turn.row('Staff', staffId).Class));
  const posts = turn.tables.list('StaffSlots');
  // Applicants whom no slot would accept are never drawn from this pool.
  const useful = row.StaffPool.filter(([staffId]) => posts.some(({ ID }) => accepts(turn, ID, staffId)));
  const vacant = posts.filter(({ ID }) => !occupant(turn, ID));
  const missing = row.StaffPool.filter(([staffId]) => vacant.some(({ ID }) => accepts(turn, ID, staffId)));
  // `filter` hands on the same row objects, so `includes` can compare them by identity.
  const both = wanted.filter((applicant) => missing.includes(applicant));
  // The first pool that is not empty wins: wanted and missing, then wanted, then missing. If all
  // are empty, the first place is drawn like the others.
  const first = [both, wanted].find(({ length }) => length) ?? missing;
  while (player.resumes.length < row.Resumes) {
    const pool = first.length && !player.resumes.length ? first : useful;
    const [staffId] = turn.draw(pool, ([, weight]) => weight) ?? refuse();
    // Without a drawn quality the applicant gets 1.
    const [quality = 1] = turn.draw(row.QualityRange, ([, weight]) => weight!) ?? [];
    const baseInfo = createEmployee(turn, staffId, quality);
    player.resumes.push({ isHired: false, isEverHired: false, baseInfo });
  }
}

/**
 * Only employees without a slot can be dismissed: the client never empties a slot. Their clothes go back to the
 * wardrobe for others.
 */
function dismiss(turn: Turn, uniqueId: number) {
  const employee = employeeOf(turn, uniqueId);
  demand(employee.SlotId === 0);
  // He leaves the list before his clothes are handed back, so `giveSkin` meets a staff without
  // him.
  turn.player.employees = turn.player.employees.filter((own) => own !== employee);
  // The first skin is left out and goes with him. Clothes not yet activated are returned as well.
  for (const skin of [...employee.skins.slice(1), ...employee.skinsPendingActivation]) giveSkin(turn, skin);
  grant(turn, turn.row('StaffLevel', employee.staffId, employee.quality, employee.level).FireReturn);
}

/** Raises the quality: training starts again at level 1, and what it cost comes back. Nobody forgets what he can do. */
function promote(turn: Turn, employee: Employee, quality: number) {
  const { staffId, skins } = employee;
  // Level 4 brings back the costs of levels 1, 2 and 3. They are looked up under the old quality,
  // so the employee must not be changed before this loop is done.
  for (let level = 1; level < employee.level; level++) {
    const { UpgradeCost } = turn.row('StaffLevel', staffId, employee.quality, level);
    grant(turn, UpgradeCost);
  }
  const learnt = new Map(employee.attributes.map(({ id, value }) => [id, value]));
  const outfits = skins.map((skin) => turn.row('EmployeeSkin', skin)).filter(({ Skills }) => Skills.length);
  const qualities = outfits.map(({ Quality }) => Quality);
  const reached = promotedStats([employee.quality, quality], learnt, qualities, rowsOf(turn, employee));
  // Later entries win in a map: stats reached through the promotion replace those learnt, the
  // other learnt ones stay, and no stat appears twice.
  const stats = [...new Map([...learnt, ...reached])];
  const score = scoreOf(turn, staffId, quality, stats);
  const scores = { employeeScore: score, baseEmployeeScore: score, initialEmployeeScore: score };
  // Written last, since the steps above still need the old level, quality and attributes.
  Object.assign(employee, { level: 1, quality, attributes: stats.map(([id, value]) => ({ id, value })), ...scores });
}

/** Whoever is better already gains what the outfit adds. */
function learn(turn: Turn, employee: Employee, quality: number) {
  const { employeeScore } = employee;
  raise(turn, employee, [], [...outfitStats([quality], rowsOf(turn, employee))]);
  // `raise` has changed the score by now. The same gain goes to the other two scores, so a rise
  // from 500 to 530 adds 30 to each.
  const gain = employee.employeeScore - employeeScore;
  employee.baseEmployeeScore += gain;
  employee.initialEmployeeScore += gain;
}

/**
 * Takes the employee first and the quality later, so that the stat functions can look up rows for
 * whichever qualities they need.
 */
const rowsOf =
  (turn: Turn, { staffId }: Employee) =>
  (quality: number) =>
    turn.row('StaffQuality', staffId, quality);
