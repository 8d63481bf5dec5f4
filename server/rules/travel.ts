/*
 * Runs a trip from packing to unpacking. A start takes the packed items, draws the findings and
 * the place at once and stores them in player.travel with the time of arrival. Reading the trip
 * holds the findings back until then, and speeding up only moves the arrival. Collecting grants
 * what was stored, enters new cards in the collection and sets player.travel back to null, without
 * which no new trip can start.
 */
import type { Reward } from '@/game/common/records';
import { ItemId, ItemType, RewardsTypeItem } from '@/game/common/vocabulary';
import { Code, demand, refuse } from '../refusal';
import { act, ask, type Routes } from '../routes';
import { listOf, oneOf, whole } from '../shapes';
import type { Turn } from '../turn';
import { asPrize, grant } from './rewards';

const TRIP_TIME = 2 * 3600;
/**
 * In seconds, like the trip itself: four of them use up its 7200.
 */
const SPEED_UP = 30 * 60;
const MOST_CHARMS = 2;
const CARD_TYPES = [ItemType.POSTCARD, ItemType.SOUVENIR];

/** `LimitedType` of the dishes that only trips bring. */
const FROM_TRIPS = 1;

/** Percent chance of a card or a recipe not collected yet, and what each step of quality of the packed items adds. */
const CARD_CHANCE = 30;
const CARD_CHANCE_PER_QUALITY = 10;

/** What some charms make likelier: the camera and the magnifying glass. */
const SOUGHT: Readonly<Record<number, ItemType>> = { 70102: ItemType.POSTCARD, 70105: ItemType.SOUVENIR };

/**
 * One object serves every answer for a player without a trip, so it must not be changed.
 */
const AT_HOME = { status: 0, leftTime: 0, destination: 0, rewardItems: [], rewardItemsWithType: [] };

export const travelRoutes: Routes = {
  '/travel/getInfo': ask({}, trip),

  '/travel/start': act({ itemList: listOf(whole, 1 + MOST_CHARMS) }, (turn, { itemList }) => {
    const { player, now } = turn;
    demand(!player.travel);
    // The first place is for the food, the others are for charms. A 0 among the charms is an empty
    // place and is dropped; in the first place it is looked up like any other id.
    const [bento = 0, ...charms] = itemList;
    const packed = [bento, ...charms.filter((id) => id > 0)].map((id) => turn.row('Item', id));
    demand(packed.every(({ Type }, index) => Type === (index === 0 ? ItemType.FOOD : ItemType.LUCKY_CHARM)));
    for (const { ID } of packed) turn.take(ID, 1);
    const quality = packed.reduce((sum, { Quality }) => sum + Quality, 0);
    const sought = packed.flatMap(({ ID }) => SOUGHT[ID] ?? []);
    const rewards = findings(turn, quality, sought);
    const destination = placeOf(turn, rewards);
    player.travel = { arrival: now + TRIP_TIME, destination, rewards };
    turn.note('trip');
    return { leftTime: TRIP_TIME, destination };
  }),

  '/travel/speedUp': act({ itemId: oneOf(ItemId.SPEED_UP) }, (turn, { itemId }) => {
    const { travel } = turn.player;
    demand(travel && travel.arrival > turn.now);
    turn.take(itemId, 1);
    // This may put the arrival before now. The trip is read only afterwards, so that the answer
    // can already have 0 seconds left, status 2 and the findings.
    travel.arrival -= SPEED_UP;
    const { status, leftTime, rewardItems, rewardItemsWithType } = trip(turn);
    return { status, leftTime, rewardItems, rewardItemsWithType };
  }),

  '/travel/reward': act({}, (turn) => {
    const { player, now } = turn;
    demand(player.travel && player.travel.arrival <= now, Code.NOTHING);
    grant(turn, player.travel.rewards.map(asPrize));
    // The collection decides which cards later trips can still bring. A card that is already in it
    // keeps its first getTime.
    for (const { type, id } of player.travel.rewards) {
      const isCard = type === RewardsTypeItem.ITEM && CARD_TYPES.includes(typeOf(turn, id));
      if (isCard && !player.cards.some((card) => card.id === id)) player.cards.push({ id, getTime: now });
    }
    // Comes last because the steps above read the findings from it; left in place, the same trip
    // could be collected again.
    player.travel = null;
    return { status: 0 };
  }),
};

/**
 * Stays true from the arrival until the reward is collected.
 */
export function isBackFromTravel({ player, now }: Turn): boolean {
  return player.travel !== null && player.travel.arrival <= now;
}

function trip({ player, now }: Turn) {
  const { travel } = player;
  if (!travel) return AT_HOME;
  const leftTime = Math.max(0, travel.arrival - now);
  const rewardItemsWithType = leftTime === 0 ? travel.rewards : [];
  return {
    status: leftTime > 0 ? 1 : 2,
    leftTime,
    destination: travel.destination,
    rewardItems: [],
    rewardItemsWithType,
  };
}

const typeOf = ({ tables }: Turn, item: number): ItemType => tables.get('Item', item)?.Type ?? ItemType.NONE;

/** What a trip brings: love coins, a little inspiration, and perhaps a card or a recipe that is still missing, rather one that is sought. */
function findings(turn: Turn, quality: number, sought: readonly ItemType[]): Reward[] {
  const rewards: Reward[] = [
    { type: 1, id: ItemId.LOVE_COIN, nums: 5 + 3 * quality + turn.between(0, 5) },
    { type: 1, id: ItemId.INSPIRATION, nums: 10 * (1 + quality) },
  ];
  // Quality 3 gives 30 + 10 * 3 = 60: a draw of 60 finds something, 61 does not.
  const isFound = turn.between(1, 100) <= CARD_CHANCE + CARD_CHANCE_PER_QUALITY * quality;
  const missing = missingTreasures(turn);
  const wanted = missing.filter(({ type, id }) => type === RewardsTypeItem.ITEM && sought.includes(typeOf(turn, id)));
  // Charms steer which treasure is found, not whether one is. If no sought card is missing, the
  // choice falls back to everything missing, recipes included.
  const treasure = isFound ? (turn.pick(wanted) ?? turn.pick(missing)) : undefined;
  return treasure ? [...rewards, treasure] : rewards;
}

/** A card shows where it comes from: its id ends in that of the place. Everything else is found anywhere. */
function placeOf(turn: Turn, rewards: readonly Reward[]): number {
  // A card with the id 70312 leads to place 12. If there is no such place, the start is refused.
  const card = rewards.find(({ id }) => turn.tables.get('Illustrated', id));
  const place = card ? turn.tables.get('Travel', card.id % 100) : turn.pick(turn.tables.list('Travel'));
  return place?.ID ?? refuse(Code.NOT_OPEN);
}

function missingTreasures({ player, tables }: Turn): Reward[] {
  const cards = tables.list('Illustrated').filter(({ PicID }) => !player.cards.some(({ id }) => id === PicID));
  const recipes = tables
    .list('Cookbook')
    .filter(({ ID, LimitedType }) => LimitedType === FROM_TRIPS && !player.dishes.some(({ id }) => id === ID));
  return [
    ...cards.map(({ PicID }) => ({ type: RewardsTypeItem.ITEM, id: PicID, nums: 1 })),
    ...recipes.map(({ ID }) => ({ type: RewardsTypeItem.DISH, id: ID, nums: 1 })),
  ];
}
