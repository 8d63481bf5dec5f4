/*
 * Handles the player's dishes from their discovery to their sale, along with the rewards tied to
 * them. Studying turns ingredients into dishes and adds to a score that buys a guaranteed one.
 * Selling earns coins, gives diners experience and sometimes leaves a reward lying about. Upgrades
 * raise a dish's level, which sets its price and the stars that count towards the rewards of dish
 * sets.
 */
import type { Dish } from '@/game/common/records';
import type { Tables } from '@/game/common/rows';
import { ItemId, RewardsTypeItem, ShopVipIds } from '@/game/common/vocabulary';
import { StatType } from '@/models/skills/stat-type';
import { Code, demand, refuse } from '../refusal';
import { act, ask, type Routes, unused } from '../routes';
import { fields, integer, listOf, oneOf, type Shape, text, whole } from '../shapes';
import type { Turn } from '../turn';
import { isCardRunning } from './cards';
import { servedOf } from './opening-hours';
import { giveDish, grant } from './rewards';
import { throughStat } from './stats';

type Room = 1 | 2;

const INGREDIENTS = [ItemId.MEAT, ItemId.SEAFOOD, ItemId.VEGETABLE, ItemId.FRUITS];
const STUDY_KINDS = 2;
const STUDY_UNITS = 3;
/**
 * Ten studies at once take 15 units, where ten single ones would take 30.
 */
const TEN_STUDIES_UNITS = 15;
const STUDY_SCORE_GOAL = 50;
const STUDIES_PER_FIND = 3;

/** Seconds for which a dropped reward lies about, and how rarely one is dropped. */
const DROP_TIME = 120;
const SALES_PER_DROP = 20;
const DROPPED: [ItemId, number][] = [
  [ItemId.INSPIRATION, 2],
  [ItemId.GEM, 1],
];

const roomType = oneOf(1, 2) as Shape<Room>;
const sale = fields({
  cookbookId: whole,
  customerId: whole,
  customerUniqueId: text,
  chefUniqueId: integer,
  cashierUniqueId: integer,
});

export const dishRoutes: Routes = {
  '/cookbook/sellV2': act({ cookbookList: listOf(sale, 100) }, (turn, { cookbookList }) => {
    // Each dish is looked up before the list is cut, so a single dish that the player does not own
    // refuses the whole batch before anything is sold.
    const sales = cookbookList.map((sale) => ({ ...sale, dish: ownDish(turn, sale.cookbookId) }));
    // Nothing is said about the rest: only a script reports more.
    const served = sales.slice(0, servedOf(turn, sales.length));
    for (const { dish, customerId, chefUniqueId } of served) {
      sell(turn, dish, customerId);
      if (turn.between(1, SALES_PER_DROP) === 1) drop(turn, chefUniqueId);
    }
    // Counts customers, not sales: three dishes for two customers make 2.
    turn.note('served', new Set(served.map(({ customerUniqueId }) => customerUniqueId)).size);
    return {};
  }),

  '/cookbook/Study': act({ roomType }, (turn, { roomType }) => {
    demand(INGREDIENTS.filter((item) => turn.held(item) > 0).length >= STUDY_KINDS, Code.ITEMS);
    return study(turn, roomType, 1, STUDY_UNITS);
  }),

  '/cookbook/TenStudy': act({ roomType }, (turn, { roomType }) => {
    demand(isCardRunning(turn, ShopVipIds.VIP_MIX_AND_STUDY_CARD), Code.NOT_OPEN);
    return study(turn, roomType, 10, TEN_STUDIES_UNITS);
  }),

  '/cookbook/drawCookbookStudyGuaranteeeRewards': act({}, (turn) => {
    const { player } = turn;
    demand(player.studyScore >= STUDY_SCORE_GOAL, Code.GOAL);
    // Only the goal is taken off, so a score of 57 leaves 7 towards the next dish.
    player.studyScore -= STUDY_SCORE_GOAL;
    const open = [...openDishes(turn, 1), ...openDishes(turn, 2)];
    // Dishes the player lacks come first; once both rooms hold nothing new, an open one he already
    // has is given.
    const dish = turn.pick(newAmong(turn, open)) ?? turn.pick(open) ?? refuse();
    giveDish(turn, dish.ID);
    return guarantee(turn);
  }),

  '/cookbook/Upgrade': act({ cookbookId: whole }, (turn, { cookbookId }) => {
    const dish = ownDish(turn, cookbookId);
    demand(dish.level < turn.row('Cookbook', cookbookId).Maxlevel, Code.TOP_LEVEL);
    const { Cost, CostItems } = turn.row('CookbookLevel', cookbookId, dish.level);
    // Experience gathered on the dish lowers the price: a cost of 100 with 30 gathered takes 70.
    // Any excess is lost, because `exp` starts again at 0.
    turn.take(ItemId.INSPIRATION, Math.max(0, Cost - dish.exp));
    if (CostItems[0]) turn.take(...CostItems[0]);
    dish.level++;
    dish.exp = 0;
    turn.note('dishUpgrade');
    return {};
  }),

  '/cookbook/UnlockReward': act({ cookbookId: whole }, (turn, { cookbookId }) => {
    const dish = ownDish(turn, cookbookId);
    demand(!dish.unlockReward, Code.CLAIMED);
    dish.unlockReward = true;
    turn.give(ItemId.GEM, turn.row('Cookbook', cookbookId).UnlockReward);
    return {};
  }),

  '/chefs_selection/getPageData': ask({}, ({ player, tables }) => ({
    illustratedList: tables
      .list('CookbookSet')
      .map(({ ID }) => ({ id: ID, indexOfDrawnSelectionRewards: player.dishSets[ID] ?? -1 })),
  })),

  '/chefs_selection/drawSelectionRewards': act({ groupId: whole }, (turn, { groupId }) => {
    const set = turn.row('CookbookSet', groupId);
    demand(turn.player.level >= set.UnlockLv, Code.NOT_OPEN);
    // The stored index is that of the last reward drawn, and -1 stands for none, so the first
    // claim looks at index 0. The same index picks the goal from `TotalLevel` and the reward from
    // `Rank`, which must therefore run in parallel.
    const index = (turn.player.dishSets[groupId] ?? -1) + 1;
    const goal = set.TotalLevel[index] ?? refuse(Code.CLAIMED);
    demand(starsOf(turn, set) >= goal, Code.GOAL);
    turn.player.dishSets[groupId] = index;
    grant(turn, [set.Rank[index]!]);
    return { groupId, indexOfDrawnSelectionRewards: index };
  }),

  '/cookbook/Sell': unused,
  '/cookbook/GetStudyInfo': unused,
  '/cookbook/LuckyStudy': unused,
};

/** Whether some set of dishes has enough stars for its next reward. */
export function isSelectionDue(turn: Turn): boolean {
  const { player, tables } = turn;
  // Repeats the conditions under which `drawSelectionRewards` pays out; the two have to change
  // together, or the hint and the claim will disagree.
  return tables.list('CookbookSet').some((set) => {
    const goal = set.TotalLevel[(player.dishSets[set.ID] ?? -1) + 1];
    return player.level >= set.UnlockLv && goal !== undefined && starsOf(turn, set) >= goal;
  });
}

/**
 * Adds up the stars of the set's dishes at their present levels. Dishes not owned, or without a
 * row for their level, add nothing.
 */
function starsOf({ player, tables }: Turn, { RecipeSet }: Tables['CookbookSet']) {
  const owned = player.dishes.filter(({ id }) => RecipeSet.includes(id));
  return owned.reduce((sum, { id, level }) => sum + (tables.get('CookbookLevel', id, level)?.Star ?? 0), 0);
}

/**
 * Hands out the player's own record, not a copy, so what callers change on it is changed for the
 * player.
 */
function ownDish({ player }: Turn, dishId: number): Dish {
  return player.dishes.find(({ id }) => id === dishId) ?? refuse();
}

function sell(turn: Turn, dish: Dish, customerId: number) {
  const { Price = 0 } = turn.tables.get('CookbookLevel', dish.id, dish.level) ?? {};
  const price = Math.ceil(throughStat(turn, StatType.CookbookPrice, Price));
  turn.give(ItemId.COIN, price);
  dish.sales++;
  const diner = turn.player.diners.find(({ id }) => id === customerId);
  // Experience gathered here is what the favour upgrades of diners spend. For a customer who is
  // not among the player's diners the sale still counts, only without it.
  if (diner) diner.exp++;
  turn.note('sale');
  turn.note('earning', price);
}

function drop(turn: Turn, chefUniqueId: number) {
  const { player, now } = turn;
  // The reward appears at the chef's slot, so an idle chef, whose `SlotId` is 0, or an unknown one
  // leaves nothing.
  const chef = player.employees.find(({ uniqueId, SlotId }) => uniqueId === chefUniqueId && SlotId > 0);
  const [id, nums] = turn.pick(DROPPED)!;
  if (!chef) return;
  player.drops.push({
    bubbleId: player.nextDrop++,
    expireTime: now + DROP_TIME,
    staffSlotId: chef.SlotId,
    rewards: [{ id, nums }],
  });
}

/**
 * Uses up ingredients and finds a dish each time. The first that a player ever finds is new, and so is every third after it, as long
 * as there are dishes to be found.
 */
function study(turn: Turn, room: Room, times: number, units: number) {
  const promised = promisedDishes(turn);
  // Promised dishes are held back from studies, so that the task can still bring something new. If
  // nothing else is open, the study is refused before ingredients are used.
  const open = openDishes(turn, room).filter(({ ID }) => !promised.includes(ID));
  demand(open.length > 0, Code.NOT_OPEN);
  useIngredients(turn, units);

  const before = turn.ever.of('study');
  for (let time = before; time < before + times; time++) {
    // The position in the player's whole run of studies decides, not the position in this request.
    // With 4 behind him, ten studies cover 4 to 13 and look for new dishes at 6, 9 and 12. Both
    // helpers read the player's dishes again each time, so earlier finds of the same request
    // count.
    const wanted = time % STUDIES_PER_FIND ? besidesLatest(turn, open) : newAmong(turn, open);
    // Falls back on the open dishes when nothing new is left, or when the latest dish is the only
    // one open.
    giveDish(turn, turn.pick(wanted.length ? wanted : open)!.ID);
  }
  turn.player.studyScore += times;
  turn.note('study', times);
  return guarantee(turn);
}

/** The fullest kinds first, but two of them even where one outnumbers all others: the kitchen asks for two. */
function useIngredients(turn: Turn, units: number) {
  // Sorts a copy, as `sort` would reorder the shared constant. It is called again for each unit
  // because every unit taken can change which kind is fullest.
  const fullest = () => [...INGREDIENTS].sort((a, b) => turn.held(b) - turn.held(a));
  const [first, second] = fullest();
  // One unit of the second kind goes first. With 5 and 3 held and 3 units due, the second drops to
  // 2, then the first to 4 and 3. The tenfold study does not check for two kinds, so the first
  // steps in where the second is empty.
  turn.take(turn.held(second!) ? second! : first!, 1);
  for (let unit = 1; unit < units; unit++) turn.take(fullest()[0]!, 1);
}

/** What the main task and the one after it bring shall be new when it comes. */
function promisedDishes({ player, tables }: Turn) {
  // Without a further task the lookups find nothing and the list of promises just gets shorter or
  // empty.
  const task = tables.get('Task', player.mainTask.id);
  const next = tables.get('Task', task?.NextTaskId ?? 0);
  const rewards = [...(task?.Rewards ?? []), ...(next?.Rewards ?? [])];
  return rewards.filter(([kind]) => kind === RewardsTypeItem.DISH).map(([, id]) => id);
}

function openDishes({ player, tables }: Turn, room: Room) {
  return tables
    .list('Cookbook')
    .filter((dish) => dish.Room === room && dish.LimitedType === 0 && player.level >= dish.Unlockrank);
}

/** Whoever has just invented a dish does not invent it again at once. */
function besidesLatest({ player }: Turn, dishes: Tables['Cookbook'][]) {
  // Relies on new dishes being added at the end of the list. For a player without dishes nothing
  // is excluded.
  return dishes.filter(({ ID }) => ID !== player.dishes.at(-1)?.id);
}

function newAmong({ player }: Turn, dishes: Tables['Cookbook'][]) {
  return dishes.filter(({ ID }) => !player.dishes.some(({ id }) => id === ID));
}

export function guarantee({ player }: Turn) {
  return {
    cookbookStudyGuaranteeInfo: { guaranteeScore: player.studyScore, guaranteeTotalScore: STUDY_SCORE_GOAL },
  };
}
