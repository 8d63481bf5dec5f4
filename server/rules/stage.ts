/*
 * Runs a queue of shows on a stage, and upgrades and draws the programs that are shown there. No
 * timer is kept: the queue, one start time and the length of each show are stored, and whether
 * shows are running or over is worked out from `turn.now` on each request. The order is start,
 * optional additions while the last show runs, then collect, which empties the queue and so
 * permits the next start. Start, addition and collect all answer with the same plan, which
 * previews the settlement once the queue is over.
 */
import type { Count, Employee, Program, StagePlan } from '@/game/common/records';
import { ItemId, RewardsTypeItem, StaffType } from '@/game/common/vocabulary';
import { StatType } from '@/models/skills/stat-type';
import { Code, demand, refuse } from '../refusal';
import { act, ask, type Routes, unused } from '../routes';
import { amount, fields, listOf, oneOf, whole } from '../shapes';
import type { Turn } from '../turn';
import { costType, doubled } from './payment';
import { advertisingCoins } from './rewards';
import { config } from './tuning';

const LOTTERY = 1;
const MOST_DRAWS = 10;
const FRAGMENTS_FOR_OWNED = 10;
/**
 * Factors are in ten-thousandths, so this is a factor of 1. It also stands in where a quality or
 * level has no row.
 */
const WHOLE = 10_000;
const SHOW_TIME = 1;

const newShows = listOf(fields({ id: whole, actorUniqueId: whole, programId: whole }), 10);

/** Performers on the barbecue's stage: shows run one after the other, and earn when they are over. */
export const stageRoutes: Routes = {
  '/performV3/enterBBQ': ask({}, plan),

  '/performV3/playBaseInfo': ask({ tag: oneOf(0, 1) }, (turn, { tag }) => {
    if (tag === SHOW_TIME) turn.player.stage.themeDay = turn.player.day;
    return plan(turn);
  }),

  '/performV3/startPerformance': act({ slotList: newShows }, (turn, { slotList }) => {
    // Finished shows stay in the list until they are collected, so a new start cannot move `start`
    // under shows that are still unpaid.
    demand(turn.player.stage.shows.length === 0 && slotList.length > 0);
    // Set before `addShows`, which measures from `start` which of the shows are over.
    turn.player.stage.start = turn.now;
    turn.player.stage.themeDay = turn.player.day;
    addShows(turn, slotList);
    return plan(turn);
  }),

  '/performV3/addWaitingActorsMidway': act({ slotList: newShows }, (turn, { slotList }) => {
    demand(turn.player.stage.shows.length > 0 && endOf(turn) > turn.now);
    addShows(turn, slotList);
    return plan(turn);
  }),

  '/performV3/collect': act({ costType }, (turn, { costType }) => {
    const { stage, employees } = turn.player;
    demand(stage.shows.length > 0 && endOf(turn) <= turn.now, Code.NOTHING);
    // Must come before the list is emptied: the settlement reads the shows, and the theme also
    // depends on whether there are any.
    const { normalRewards, extraRewards } = settlement(turn);
    const times = doubled(turn, costType);
    for (const { id, nums } of [...normalRewards, ...extraRewards]) turn.give(id, nums * times);
    for (const employee of employees) employee.isAtWork = false;
    stage.shows = [];
    return plan(turn);
  }),

  '/performV3/programUpgrade': act({ programId: whole }, (turn, { programId }) => {
    const program = programOf(turn, programId);
    // The next level must have a row, but the price is that of the current one: going from 3 to 4
    // needs row 4 and pays what row 3 asks. `ItemId` of `ShowListLevel` is used as the quantity,
    // that of `ShowList` as the item.
    demand(turn.tables.get('ShowListLevel', program.level + 1), Code.TOP_LEVEL);
    turn.take(turn.row('ShowList', programId).ItemId, turn.row('ShowListLevel', program.level).ItemId);
    program.level++;
    return { programItem: program };
  }),

  '/gacha/gachaDraw': act({ id: oneOf(LOTTERY), drawCount: amount }, (turn, { id, drawCount }) => {
    const { stage } = turn.player;
    demand(drawCount <= MOST_DRAWS);
    turn.take(ItemId.PERFORM_TICKET, drawCount * turn.row('ShowGachaConst', id).CostNum);
    const drawn = Array.from({ length: drawCount }, () => turn.pick(turn.tables.list('ShowList')) ?? refuse());
    for (const { ID, ItemId: fragment } of drawn) {
      // `programs` grows during this loop, so a new program drawn twice in one request gives the
      // program at level 1 and then 10 fragments.
      if (stage.programs.some(({ programId }) => programId === ID)) turn.give(fragment, FRAGMENTS_FOR_OWNED);
      else stage.programs.push({ programId: ID, level: 1 });
    }
    // Only a strictly higher quality replaces the top, so the first of equals is the one shown.
    const best = drawn.reduce((top, row) => (row.Quality > top.Quality ? row : top));
    return { programId: best.ID };
  }),

  '/perform/enterBBQ': unused,
  '/perform/list': unused,
  '/perform/showTime': unused,
  '/perform/reward': unused,
  '/perform/collect': unused,
};

/**
 * Mirrors the conditions of the upgrade route without taking anything; one program that qualifies
 * is enough.
 */
export function canUpgradeProgram(turn: Turn): boolean {
  return turn.player.stage.programs.some(({ programId, level }) => {
    const needed = turn.tables.get('ShowListLevel', level)?.ItemId ?? 0;
    const isTop = !turn.tables.get('ShowListLevel', level + 1);
    return !isTop && turn.held(turn.row('ShowList', programId).ItemId) >= needed;
  });
}

function plan(turn: Turn): { performPlayBaseInfo: StagePlan } {
  const { stage, day } = turn.player;
  const isOver = stage.shows.length > 0 && endOf(turn) <= turn.now;
  // Slots without a show are sent as zero entries, so the client gets an entry for each row of
  // `Perform`. The `extra` mark is left out of the shows sent.
  const slots = turn.tables.list('Perform').filter(({ ID }) => !stage.shows.some((show) => show.id === ID));
  const empty = slots.map(({ ID }) => ({ id: ID, actorUniqueId: 0, programId: 0, showTime: 0 }));
  return {
    performPlayBaseInfo: {
      isPopupThemePage: stage.themeDay !== day && stage.shows.length === 0,
      themeId: theme(turn)?.ID ?? 0,
      programList: stage.programs,
      startPerformTime: stage.start,
      slotList: [...stage.shows.map(({ extra: _, ...slot }) => slot), ...empty],
      ...(isOver && { settlementRewardsInfo: settlement(turn) }),
    },
  };
}

/** Today's theme. Shows under way keep the theme of the day on which they began. */
function theme({ tables, player: { stage, day } }: Turn) {
  const themes = tables.list('ShowTheme');
  // The themes rotate by day: with 7 of them, day 9 takes index 2. An empty table gives undefined,
  // which the callers handle.
  return themes[(stage.shows.length ? stage.themeDay : day) % themes.length];
}

function addShows(turn: Turn, shows: { id: number; actorUniqueId: number; programId: number }[]) {
  const { stage, employees, level } = turn.player;
  // Each show is checked against the stage as the earlier ones in the same request have left it,
  // so duplicates within one list are refused too.
  for (const { id, actorUniqueId, programId } of shows) {
    const slot = turn.row('StaffSlots', turn.row('Perform', id).UnlockSlots);
    demand(level >= slot.UnlockLv, Code.NOT_OPEN);
    const actor = employees.find(({ uniqueId, SlotId }) => uniqueId === actorUniqueId && SlotId > 0) ?? refuse();
    demand(turn.row('Staff', actor.staffId).Class === StaffType.ACTOR);
    // Called only for its refusal when the player lacks the program.
    programOf(turn, programId);
    // A slot serves once per queue, even after its show has ended, whereas a program or an actor
    // may appear again as soon as their show is over.
    demand(!stage.shows.some((show) => show.id === id));
    demand(!notOver(turn).some((show) => show.programId === programId || show.actorUniqueId === actorUniqueId));
    const { ShowTime } = turn.row('StaffLevel', actor.staffId, actor.quality, actor.level);
    actor.isAtWork = true;
    // Length and bonus are fixed here. Levelling the actor later does not shift the schedule, and
    // repeated previews agree with the payout on the bonus.
    stage.shows.push({ id, actorUniqueId, programId, showTime: ShowTime, extra: turn.between(1, 4) === 1 });
  }
  turn.note('show', shows.length);
}

/** The running show and those that follow. */
function notOver({ player: { stage }, now }: Turn) {
  // The ends add up in list order. From 100 with lengths 30 and 20 they are 130 and 150, so at 130
  // the first show is over and the second is not.
  let end = stage.start;
  return stage.shows.filter(({ showTime }) => {
    end += showTime;
    return end > now;
  });
}

function endOf({ player }: Turn) {
  return player.stage.shows.reduce((end, { showTime }) => end + showTime, player.stage.start);
}

function programOf({ player }: Turn, id: number): Program {
  return player.stage.programs.find(({ programId }) => programId === id) ?? refuse();
}

/** What the finished shows earned. */
function settlement(turn: Turn): { normalRewards: Count[]; extraRewards: Count[] } {
  const normal = new Map<number, number>();
  const extra = new Map<number, number>();
  // Sums by item, so several shows earning the same one yield a single entry; amounts of zero are
  // dropped.
  const add = (sum: Map<number, number>, id: number, nums: number) =>
    nums > 0 && sum.set(id, (sum.get(id) ?? 0) + nums);
  for (const show of turn.player.stage.shows) {
    const actor = turn.player.employees.find(({ uniqueId }) => uniqueId === show.actorUniqueId);
    // Without its actor a show earns nothing at all, its program's rewards included.
    if (!actor) continue;
    const factor = incomeFactor(turn, actor, show.programId);
    // Rounded as it was promised: first the factor, then the income.
    const earned = (stat: StatType) => Math.floor(statOf(actor, stat) * (factor / WHOLE));
    // A stat of 250 at a factor of 12,500 earns 312, from 312.5. Only these two stats are scaled;
    // the program's own rewards are not.
    add(normal, ItemId.COIN, earned(StatType.ActorCoinRevenue));
    add(normal, ItemId.PERFORM_TICKET, earned(StatType.ActorLotteryTicketRevenue));
    const { Reward, AddReward } = turn.row('ShowList', show.programId);
    add(normal, ...counted(turn, Reward));
    if (show.extra) add(extra, ...counted(turn, AddReward));
  }
  const list = (sum: Map<number, number>) => [...sum].map(([id, nums]) => ({ id, nums }));
  return { normalRewards: list(normal), extraRewards: list(extra) };
}

function statOf({ attributes }: Employee, stat: number) {
  return attributes.find(({ id }) => id === stat)?.value ?? 0;
}

/** How much the actor and the program suit the theme, in ten-thousandths. */
function incomeFactor(turn: Turn, actor: Employee, programId: number) {
  const { Title, Quality } = turn.row('ShowList', programId);
  const styles = theme(turn)?.Price[0] ?? [];
  const actorStyles = turn.tables.get('Staff', actor.staffId)?.ShowTitle[0] ?? [];
  const matches = (list: readonly number[]) => list.some((style) => styles.includes(style));
  const ownFactor = turn.tables.get('ShowListQuality', Quality)?.Factor ?? WHOLE;
  const levelFactor = turn.tables.get('ShowListLevel', programOf(turn, programId).level)?.Quality ?? WHOLE;
  const bonus =
    (matches(Title) ? config(turn, 'PerformProgramMatchAdditionl').ParamNum : 0) +
    (matches(actorStyles) ? config(turn, 'PerformActorMatchAdditional').ParamNum : 0);
  // The bonus is added, not multiplied: 12,000 and 11,000 make 13,200, and a bonus of 500 makes
  // 13,700. Several shared styles still count as one match.
  return Math.floor((ownFactor * levelFactor) / WHOLE) + bonus;
}

/** An item reward as a count; coins are a share of the advertising coins. */
function counted(turn: Turn, [kind = 0, id = 0, n = 0]: number[]): [number, number] {
  return kind === RewardsTypeItem.COIN ? [ItemId.COIN, advertisingCoins(turn, n)] : [id, n];
}
