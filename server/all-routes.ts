import { adRoutes } from './ads';
import { blindBoxRoutes } from './blind-box';
import { buffRoutes } from './buffs';
import { collectionRoutes } from './collection';
import { dinerRoutes } from './diners';
import { dishRoutes } from './dishes';
import { eventPassRoutes } from './event-pass';
import { eventRoutes } from './events';
import { flowerOrderRoutes } from './flower-orders';
import { furnitureRoutes } from './furniture';
import { gardenRoutes } from './garden';
import { gemPassRoutes } from './gem-pass';
import { growingRoomRoutes } from './growing-room';
import { guideRoutes } from './guide';
import { inspirationRoutes } from './inspiration';
import { letterRoutes } from './letters';
import { mailRoutes } from './mail';
import { mergeGameRoutes } from './merge-game';
import { offlineRevenueRoutes } from './offline-revenue';
import { orderRoutes } from './order-routes';
import { otherTaskRoutes } from './other-tasks';
import { petRoutes } from './pets';
import { redPointRoutes } from './red-points';
import { researchRoutes } from './research';
import { restaurantRoutes } from './restaurant';
import { ask, type Routes, unused } from './routes';
import { shopRoutes } from './shop';
import { signRoutes } from './sign';
import { socialRoutes } from './social';
import { staffRoutes } from './staff';
import { stageRoutes } from './stage';
import { storyRoutes } from './stories';
import { surfRoutes } from './surf-game';
import { travelRoutes } from './travel';
import { visitorRoutes } from './visitors';

const heartbeat: Routes = {
  '/game/heartbeat': ask({}, ({ player, now }) => {
    player.seen = now;
    return { serverTime: now };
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
  ...eventPassRoutes,
  ...eventRoutes,
  ...flowerOrderRoutes,
  ...furnitureRoutes,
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
  ...redPointRoutes,
  ...researchRoutes,
  ...restaurantRoutes,
  ...shopRoutes,
  ...signRoutes,
  ...socialRoutes,
  ...staffRoutes,
  ...stageRoutes,
  ...storyRoutes,
  ...surfRoutes,
  ...travelRoutes,
  ...visitorRoutes,
};
