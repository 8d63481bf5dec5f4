import { FuncId, ItemId } from '@/game/common/vocabulary';
import { Code, demand } from '../refusal';
import { act, ask, type Routes } from '../routes';
import { amount, whole } from '../shapes';
import { triggerTimedGift } from './time-limit-gift';

/** Offers for money begin when a newcomer knows the yard, the collection and the garden. */
const FIRST_OFFER = 6;
/** Comes when the collection opens, so that its shelves have something to put on show. */
const FIRST_TREASURE = { level: 4, item: 75001 };

export const restaurantRoutes: Routes = {
  '/user/upgradeRestaurant': act({}, (turn) => {
    const { player } = turn;
    const row = turn.row('Restaurant', player.level);
    demand(turn.tables.get('Restaurant', player.level + 1), Code.TOP_LEVEL);
    const { environmentScore, serviceScore, tasteScore } = player.scores;
    const isReached =
      environmentScore >= row.EnvironmentScore && serviceScore >= row.ServiceScore && tasteScore >= row.TasteScore;
    demand(isReached, Code.GOAL);
    player.level++;
    if (player.level === FIRST_TREASURE.level) turn.give(FIRST_TREASURE.item, 1);
    // Whoever has just opened the barbecue is on the way there, and meets the next offer with the next star.
    const opensBarbecue = turn.row('Restaurant', player.level).UnlockFunc.includes(FuncId.BBQ);
    if (player.level >= FIRST_OFFER && !opensBarbecue) triggerTimedGift(turn);
    return { buyLandIndex: player.garden.landIndex };
  }),

  '/bag/getBag': ask({}, ({ player }) => ({ bagList: bagList(player.bag) })),

  '/bag/gemExchangeRes': act(
    { exchangeItemId: whole, exchangeNums: amount },
    (turn, { exchangeItemId, exchangeNums }) => {
      const [, price = 0] = turn.row('PropComplete', exchangeItemId).Cost;
      turn.take(ItemId.GEM, price * exchangeNums);
      turn.give(exchangeItemId, exchangeNums);
      return {};
    },
  ),
};

/** Includes items that are used up: the game keeps whatever the list does not name. */
export const bagList = (bag: Record<number, number>) =>
  Object.entries(bag).map(([id, nums]) => ({ id: Number(id), nums }));
