/*
 * Joins the route tables of all the rules into one, from which `routeOf` fetches the rule for a
 * path. The tables are spread one after another, so if two of them had the same path, the later
 * would silently replace the earlier. Event pass, events and surf go through `inSeason` together,
 * while `eventCalendar` and `surfResultRoutes` are spread beside it and do not get that wrapping.
 * Account paths such as "/game/login" are answered elsewhere, as they come before there is a
 * session.
 */
import { ask, type Route, type Routes, unused } from './routes';
import { adRoutes } from './rules/ads';
import { blindBoxRoutes } from './rules/blind-box';
import { buffRoutes } from './rules/buffs';
import { collectionRoutes } from './rules/collection-book';
import { dinerRoutes } from './rules/diners';
import { dishRoutes } from './rules/dishes';
import { eventPassRoutes } from './rules/event-pass';
import { inSeason } from './rules/event-state';
import { eventCalendar, eventRoutes } from './rules/events';
import { flowerOrderRoutes } from './rules/flower-orders';
import { furnitureRoutes } from './rules/furniture';
import { gameCircleRoutes } from './rules/game-circle';
import { gardenRoutes } from './rules/garden';
import { gemPassRoutes } from './rules/gem-pass';
import { growingRoomRoutes } from './rules/growing-room';
import { guideRoutes } from './rules/guide';
import { inspirationRoutes } from './rules/inspiration';
import { letterRoutes } from './rules/letters';
import { mailRoutes } from './rules/mail';
import { mergeGameRoutes } from './rules/merge-game';
import { offlineRevenueRoutes } from './rules/offline-revenue';
import { keepTime } from './rules/opening-hours';
import { orderRoutes } from './rules/order-routes';
import { otherTaskRoutes } from './rules/other-tasks';
import { petRoutes } from './rules/pets';
import { rebateRoutes } from './rules/recharge-rebate';
import { redPointRoutes } from './rules/red-points';
import { researchRoutes } from './rules/research';
import { restaurantRoutes } from './rules/restaurant';
import { shareRoutes } from './rules/share';
import { shopRoutes } from './rules/shop';
import { signRoutes } from './rules/sign-in';
import { staffRoutes } from './rules/staff';
import { stageRoutes } from './rules/stage';
import { storyRoutes } from './rules/stories';
import { surfResultRoutes, surfRoutes } from './rules/surf';
import { travelRoutes } from './rules/travel';
import { rewardsOfVisitors, visitorRoutes } from './rules/visitors';

/**
 * Entering the game calls `keepTime` too; the heartbeat repeats it for as long as the client keeps
 * sending.
 */
const heartbeat: Routes = {
  '/game/heartbeat': ask({}, (turn) => {
    // The game stays open while the phone shows something else, and stands still.
    keepTime(turn);
    // Put together after `keepTime` has worked on the same turn, so the list of visitors already
    // reflects whatever that changed.
    return { serverTime: turn.now, specialCustomerList: rewardsOfVisitors(turn) };
  }),
};

/** Paths that nothing sends any more. */
const forgotten: Routes = {
  '/mini_game/getMiniGameData': unused,
  '/mini_game/startGame': unused,
  '/mini_game/drawPassGameReward': unused,
};

/** Every path that needs a session, with its rule. */
export const ROUTES: Routes = {
  ...heartbeat,
  ...forgotten,
  ...adRoutes,
  ...blindBoxRoutes,
  ...buffRoutes,
  ...collectionRoutes,
  ...dinerRoutes,
  ...dishRoutes,
  ...eventCalendar,
  ...inSeason({ ...eventPassRoutes, ...eventRoutes, ...surfRoutes }),
  ...surfResultRoutes,
  ...flowerOrderRoutes,
  ...furnitureRoutes,
  ...gameCircleRoutes,
  ...gardenRoutes,
  ...gemPassRoutes,
  ...growingRoomRoutes,
  ...guideRoutes,
  ...inspirationRoutes,
  ...letterRoutes,
  ...mailRoutes,
  ...mergeGameRoutes,
  ...offlineRevenueRoutes,
  ...orderRoutes,
  ...otherTaskRoutes,
  ...petRoutes,
  ...rebateRoutes,
  ...redPointRoutes,
  ...researchRoutes,
  ...restaurantRoutes,
  ...shareRoutes,
  ...shopRoutes,
  ...signRoutes,
  ...staffRoutes,
  ...stageRoutes,
  ...storyRoutes,
  ...travelRoutes,
  ...visitorRoutes,
};

/** The rule for whatever path came over the wire. */
export function routeOf(path: string): Route | undefined {
  // A plain lookup would also find what every object inherits: "constructor" would yield a
  // function that is no route. With the check, such a path is as unknown as any other and gives
  // undefined. The cast is for the type checker alone and checks nothing at run time.
  return Object.hasOwn(ROUTES, path) ? ROUTES[path as keyof Routes] : undefined;
}
