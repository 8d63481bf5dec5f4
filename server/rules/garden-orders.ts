import { FurnitureId, ItemId, ItemType } from '@/game/common/vocabulary';
import { dayNumber, weekday } from '../calendar';
import type { PhoneOrder } from '../player';
import { refuse } from '../refusal';
import type { Turn } from '../turn';

const PHONE_ORDERS = 4;
const PHONE_ORDER_TIME = 3600;
/** Dishes that a player gets things together for. */
const DISHES_AT_ONCE = 5;

type Asking = { ID: number; Condition: [number, number][] };

/** Gives every open vase an order, replaces phone orders that ran out, and posts the court's orders of the day. */
export function refillOrders(turn: Turn): void {
  const { garden } = turn.player;
  garden.vases.forEach((vase, index) => {
    if (vase.isUnlock && vase.cfgId === 0) orderVase(turn, FurnitureId.VASE_BEGIN + index);
  });
  garden.phoneOrders = garden.phoneOrders.filter(({ endsAt }) => endsAt > turn.now);
  while (garden.phoneOrders.length < PHONE_ORDERS) {
    const order = phoneOrder(turn);
    if (!order) break;
    garden.phoneOrders.push(order);
  }
  postCourtOrders(turn);
}

export function orderVase(turn: Turn, piece: number): void {
  const { garden } = turn.player;
  const order = turn.pick(possible(turn, turn.tables.list('GardenV2FlowerTask')));
  if (!order) return;
  Object.assign(garden.vases[piece - FurnitureId.VASE_BEGIN] ?? refuse(), {
    cfgId: order.ID,
    orderUniqueId: garden.nextOrder++,
    customerId: someDiner(turn),
    status: 0,
  });
}

export function phoneOrder(turn: Turn): PhoneOrder | undefined {
  const { garden } = turn.player;
  const orders = possible(turn, turn.tables.list('GardenV2PhoneFlowerTask'));
  const isAsked = ({ ID }: Asking) => garden.phoneOrders.some(({ cfgId }) => cfgId === ID);
  // There is always one caller who takes what is left over.
  const leftovers = orders.filter((order) => !isForFlowers(turn, order));
  const fresh = leftovers.length && !leftovers.some(isAsked) ? leftovers : orders.filter((order) => !isAsked(order));
  // The very first order asks for what the first harvest brings.
  const isFirst = turn.ever.of('flowerOrder') === 0 && garden.phoneOrders.length === 0;
  const order = isFirst ? orders[0] : turn.pick(fresh.length ? fresh : orders);
  if (!order) return undefined;
  return {
    orderUniqueId: garden.nextOrder++,
    cfgId: order.ID,
    customerId: someCaller(turn),
    endsAt: turn.now + PHONE_ORDER_TIME,
  };
}

function postCourtOrders(turn: Turn) {
  const { court } = turn.player.garden;
  const date = dayNumber(turn.now, 0);
  if (court.date === date) return;
  if (isLadderDone(court.drawn)) {
    // What the last orders brought beyond the end of the ladder counts for the next one.
    const favour = Math.max(0, court.favour - turn.row('GardenV2CourtOrderGift', court.level).ExpMax);
    Object.assign(court, { level: nextLadder(turn, court.level), favour, drawn: [] });
    turn.player.bag[ItemId.COURT_ORDER_FAVORABILITY] = favour;
  }
  const day = `OdersOnly${weekday(turn.now, 0)}` as 'OdersOnly1';
  court.date = date;
  court.orders = turn.tables
    .list('GardenV2CourtOrderTask')
    .filter((order) => order.LeveL === court.level && order[day] === 1)
    .map(({ ID }) => ({ orderId: ID, orderUniqueId: turn.player.garden.nextOrder++, status: 0 }));
}

function isLadderDone(drawn: number[]) {
  return drawn.length === 4;
}

function nextLadder({ tables }: Turn, level: number) {
  return tables.get('GardenV2CourtOrderGift', level + 1) ? level + 1 : level;
}

/** Orders that ask only for flowers which the player can grow, or for other things that lie about. */
function possible<T extends Asking>(turn: Turn, orders: T[]): T[] {
  const { player, tables } = turn;
  const grown = player.garden.flowers.map((id) => tables.get('GardenV2Flower', id)?.FlowerRipe);
  const kept = thingsNeeded(turn);
  const isSpare = (item: number, nums: number) =>
    !isFlower(turn, item) && turn.held(item) >= nums + (kept.get(item) ?? 0);
  return orders.filter(({ Condition }) =>
    Condition.every(([item, nums]) => grown.includes(item) || isSpare(item, nums)),
  );
}

const isFlower = ({ tables }: Turn, item: number) => tables.get('Item', item)?.Type === ItemType.FLOWER;
const isForFlowers = (turn: Turn, { Condition }: Asking) => Condition.some(([item]) => isFlower(turn, item));

/**
 * What is next: new flowers up to the next gardening level, the cheapest levels of dishes, one more of the idea pool and of the flower
 * warehouse, and any one star of a collectible.
 */
function thingsNeeded({ player, tables }: Turn): Map<number, number> {
  const { flowers, level, houseLevel } = player.garden;
  const unknown = tables
    .list('GardenV2Flower')
    .filter(({ ID, AvailableLv }) => !flowers.includes(ID) && AvailableLv <= level + 1);
  const stars = player.collectibles.flatMap(
    ({ collectionId, quality, level }) =>
      tables.get('CollectionLevel', collectionId, quality, level)?.UpgradeCost ?? [],
  );
  const dishes = player.dishes
    .flatMap(({ id, level }) => tables.get('CookbookLevel', id, level) ?? [])
    .filter(({ Cost }) => Cost > 0)
    .sort((a, b) => a.Cost - b.Cost)
    .slice(0, DISHES_AT_ONCE);
  const pool = tables.get('InspirationLevel', player.inspiration.level)?.UpgradeCost ?? [];
  const [, ...warehouse] = tables.get('GardenV2FlowerWHLevel', houseLevel)?.UpCost ?? [];
  const needed = new Map<number, number>([[ItemId.INSPIRATION, dishes.at(-1)?.Cost ?? 0]]);
  for (const [item, nums] of stars) needed.set(item, Math.max(nums, needed.get(item) ?? 0));
  const costs = [...unknown.flatMap(({ NeedItem }) => NeedItem), ...dishes.flatMap(({ CostItems }) => CostItems)];
  for (const [item = 0, nums = 0] of [...costs, pool, warehouse]) needed.set(item, nums + (needed.get(item) ?? 0));
  return needed;
}

/** Everybody rings once, as long as there are others. */
function someCaller(turn: Turn) {
  const { diners, garden } = turn.player;
  const others = diners.filter(({ id }) => !garden.phoneOrders.some(({ customerId }) => customerId === id));
  return turn.pick(others)?.id ?? someDiner(turn);
}

function someDiner(turn: Turn) {
  return turn.pick(turn.player.diners)?.id ?? 0;
}
