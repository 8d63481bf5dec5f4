import type { Prop } from '../player';
import { Code, demand, refuse } from '../refusal';
import { act, type Routes } from '../routes';
import { fields, integer, listOf, oneOf, whole } from '../shapes';
import type { Turn } from '../turn';
import { costType, isVideo, watchVideo } from './payment';
import { config } from './tuning';

const OPEN_TASKS = 3;
const CHEST = 6;
const FULL_COLLECTOR = 100;
const ROOM_TO_PLAY = 10;

const Operation = { DELETE: 3, OPEN: 4 } as const;

/** Types of props that come from generators, for stamina. */
const GENERATED = [1, 2, 3, 4];
const GEM = 5;
/** So far the client's stamina may be ahead: its clock ticks between two of our seconds. */
const AHEAD = 1;
/**
 * Merging may drop a gem, which the client draws. Over time there are fewer than one for so many points of stamina; whoever is
 * luckier than this reserve allows is not lucky.
 */
const STAMINA_FOR_GEM = 4;
const MOST_LUCK = 80;

const changes = listOf(fields({ id: integer, index: whole, time: integer }), 100);

/**
 * The merge game: props are moved and merged on the client, which reports the changed cells with every request. What is new
 * among them is paid for here, whatever numbers come along.
 */
export const mergeGameRoutes: Routes = {
  '/mixGame/getProps': act({}, (turn) => {
    const { merge } = turn.player;
    openTasks(turn);
    placeWaiting(turn);
    return {
      stamina: merge.stamina,
      staminaCap: config(turn, 'OrderMax').ParamNum,
      staminaRefreshTime: merge.since,
      staminaRecoveryRate: 0,
      tasks: merge.tasks.map((id) => ({ id, isGet: false })),
      props: merge.props,
      elemList: collectors(turn),
      treasureChestProgress: merge.chest,
    };
  }),

  '/mixGame/submitProps': act({ submitProps: changes, stamina: integer, clickCnt: whole }, (turn, body) => {
    store(turn, body.submitProps);
    return {};
  }),

  '/mixGame/operate': act(
    { operateType: oneOf(0, 1, 2, 3, 4), oldIndex: whole, submitProps: changes, stamina: integer, costType },
    (turn, body) => {
      const { merge } = turn.player;
      demand(body.oldIndex < merge.props.length);
      store(turn, body.submitProps);
      if (body.operateType === Operation.OPEN) {
        const prop = merge.props[body.oldIndex] ?? refuse();
        if (isVideo(body.costType)) watchVideo(turn, body.costType);
        for (const [item, nums] of turn.row('MixGame', prop.id).Reward) turn.give(item, nums);
      }
      if (body.operateType >= Operation.DELETE) merge.props[body.oldIndex] = null;
      return { stamina: merge.stamina };
    },
  ),

  '/mixGame/genProp': act({ propType: oneOf(CHEST), submitProps: changes, stamina: integer }, (turn, body) => {
    const { merge } = turn.player;
    store(turn, body.submitProps);
    demand(merge.chest >= cardsForChest(turn), Code.GOAL);
    const index = merge.props.indexOf(null);
    demand(index >= 0, Code.NO_ROOM);
    const propInfo = { id: chestOf(turn), index, time: turn.now };
    merge.props[index] = propInfo;
    merge.chest -= cardsForChest(turn);
    return { treasureChestProgress: merge.chest, propInfo };
  }),

  '/mixGame/getTaskRewards': act({ taskId: whole, submitProps: changes, stamina: integer }, (turn, body) => {
    const { merge } = turn.player;
    store(turn, body.submitProps);
    demand(merge.tasks.includes(body.taskId), Code.CLAIMED);
    const { Condition, Rewards } = turn.row('MixGameTask', body.taskId);
    const deleteProps = [...new Set(Condition)].map((id) => {
      const prop = merge.props.find((entry) => entry?.id === id) ?? refuse(Code.GOAL);
      return { index: prop.index, id };
    });
    for (const { index } of deleteProps) merge.props[index] = null;

    fill(turn, Rewards[0]!, Rewards[1]!);
    merge.chest++;
    turn.note('mergeTask');
    const newTaskId = newTask(turn, thirdOf(turn, body.taskId));
    merge.tasks = [...merge.tasks.filter((id) => id !== body.taskId), newTaskId];
    return { newTaskId, deleteProps, elemList: collectors(turn), treasureChestProgress: merge.chest };
  }),
};

/** An `id` of −1 empties a cell. */
function store(turn: Turn, changed: Prop[]) {
  const { merge } = turn.player;
  const before = worthOf(turn);
  for (const { id, index, time } of changed) {
    demand(index < merge.props.length);
    if (id > 0) turn.row('MixGame', id);
    merge.props[index] = id > 0 ? { id, index, time } : null;
  }
  const after = worthOf(turn);
  const gained = (type: number) => Math.max(0, after[type]! - before[type]!);

  const price = GENERATED.reduce((sum, type) => sum + gained(type), 0);
  demand(price <= merge.stamina + AHEAD, Code.STAMINA);
  merge.stamina = Math.max(0, merge.stamina - price);
  merge.luck = Math.min(MOST_LUCK, merge.luck + price) - STAMINA_FOR_GEM * gained(GEM);
  demand(merge.luck >= 0 && gained(CHEST) === 0);
}

/** Worth of the grid by type, counted in props of the first level: merging does not change it. */
function worthOf(turn: Turn) {
  const worth = Array<number>(CHEST + 1).fill(0);
  for (const prop of turn.player.merge.props) {
    if (!prop) continue;
    const { Type, Level } = turn.row('MixGame', prop.id);
    worth[Type]! += 2 ** (Level - 1);
  }
  return worth;
}

function collectors({ player, tables }: Turn) {
  const items = new Set(tables.list('MixGameTask').map(({ Rewards }) => Rewards[0]!));
  return [...items].sort((a, b) => a - b).map((id) => ({ id, progress: player.merge.collected[id] ?? 0 }));
}

/** Moves a collector on; every full hundred pays one ingredient. */
function fill(turn: Turn, item: number, percent: number) {
  const { collected } = turn.player.merge;
  const progress = (collected[item] ?? 0) + percent;
  turn.give(item, Math.floor(progress / FULL_COLLECTOR));
  collected[item] = progress % FULL_COLLECTOR;
}

function openTasks(turn: Turn) {
  const { merge } = turn.player;
  if (merge.tasks.length === 0) merge.tasks.push(cards(turn)[0]!);
  for (let third = 0; merge.tasks.length < OPEN_TASKS; third++) {
    if (!merge.tasks.some((id) => thirdOf(turn, id) === third)) merge.tasks.push(newTask(turn, third));
  }
}

/**
 * The first card welcomes a new player and never comes again. The others stand in the table from quick to long, and one of each
 * third is open: something to finish now, soon and later.
 */
function newTask(turn: Turn, third: number) {
  const free = cards(turn).filter((id) => !turn.player.merge.tasks.includes(id) && thirdOf(turn, id) === third);
  return turn.pick(free.filter((id) => id !== cards(turn)[0])) ?? refuse(Code.NOT_OPEN);
}

function thirdOf(turn: Turn, id: number) {
  const all = cards(turn);
  return Math.max(0, Math.floor(((all.indexOf(id) - 1) * OPEN_TASKS) / (all.length - 1)));
}

const cards = ({ tables }: Turn) => tables.list('MixGameTask').map(({ ID }) => ID);

/** Also chests that nobody has asked for. However many are waiting, there is room left to play. */
function placeWaiting(turn: Turn) {
  const { merge } = turn.player;
  for (; merge.chest >= cardsForChest(turn); merge.chest -= cardsForChest(turn)) merge.waiting.push(chestOf(turn));
  const free = () => merge.props.filter((prop) => !prop).length;
  while (merge.waiting.length && free() > ROOM_TO_PLAY) {
    const index = merge.props.indexOf(null);
    merge.props[index] = { id: merge.waiting.shift()!, index, time: turn.now };
  }
}

const cardsForChest = (turn: Turn) => config(turn, 'OrderBoxNum').ParamNum;

function chestOf({ tables }: Turn) {
  return tables.list('MixGame').find(({ Type }) => Type === CHEST)?.ID ?? refuse();
}
