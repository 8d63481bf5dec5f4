import { adRoutes } from './ads';
import { blindBoxRoutes } from './blind-box';
import { buffRoutes } from './buffs';
import { collectionRoutes } from './collection';
import { dinerRoutes } from './diners';
import { dishRoutes } from './dishes';
import { furnitureRoutes } from './furniture';
import { gardenRoutes } from './garden';
import { gemPassRoutes } from './gem-pass';
import { guideRoutes } from './guide';
import { inspirationRoutes } from './inspiration';
import { letterRoutes } from './letters';
import { mailRoutes } from './mail';
import { mergeGameRoutes } from './merge-game';
import { offlineRevenueRoutes } from './offline-revenue';
import { orderRoutes } from './order-routes';
import { petRoutes } from './pets';
import { researchRoutes } from './research';
import { restaurantRoutes } from './restaurant';
import { ask, type Routes } from './routes';
import { shopRoutes } from './shop';
import { signRoutes } from './sign';
import { socialRoutes } from './social';
import { staffRoutes } from './staff';
import { stageRoutes } from './stage';
import { storyRoutes } from './stories';
import { travelRoutes } from './travel';
import { visitorRoutes } from './visitors';

const heartbeat: Routes = {
  '/game/heartbeat': ask({}, ({ player, now }) => {
    player.seen = now;
    return { serverTime: now };
  }),
};

/** Every path that needs a session, with its rule. */
export const ROUTES: Routes = {
  ...heartbeat,
  ...adRoutes,
  ...blindBoxRoutes,
  ...buffRoutes,
  ...collectionRoutes,
  ...dinerRoutes,
  ...dishRoutes,
  ...furnitureRoutes,
  ...gardenRoutes,
  ...gemPassRoutes,
  ...guideRoutes,
  ...inspirationRoutes,
  ...letterRoutes,
  ...mailRoutes,
  ...mergeGameRoutes,
  ...offlineRevenueRoutes,
  ...orderRoutes,
  ...petRoutes,
  ...researchRoutes,
  ...restaurantRoutes,
  ...shopRoutes,
  ...signRoutes,
  ...socialRoutes,
  ...staffRoutes,
  ...stageRoutes,
  ...storyRoutes,
  ...travelRoutes,
  ...visitorRoutes,
};
