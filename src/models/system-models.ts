import { Injector } from '@/framework/injector';
import { CollectibleModel } from './collectibles/collectible-model';
import { DinerModel } from './diners/diner-model';
import { DishModel } from './dishes/dish-model';
import { InspirationModel } from './dishes/inspiration-model';
import { FuncModel } from './functions/func-model';
import { GameCircleModel } from './game-circle/game-circle-model';
import { TapTapGameCircleModel } from './game-circle/tap-tap-game-circle-model';
import { WishingBottleModel } from './garden/gardening-level/wishing-bottle-model';
import { GardenGrowingModel } from './garden/growing-room/garden-growing-model';
import { GardenCourtOrderModel } from './garden/orders/garden-court-order-model';
import { GardenOrderModel } from './garden/orders/garden-order-model';
import { StickModel } from './garden/orders/stick-model';
import { SecretGardenModel } from './garden/planting/secret-garden-model';
import { WarehouseModel } from './garden/warehouse/warehouse-model';
import { GemPassModel } from './gem-pass/gem-pass-model';
import { NewGuideModel } from './guide/new-guide-model';
import { NewDayModel } from './new-day-model';
import { OfflineRevenueModel } from './offline-revenue/offline-revenue-model';
import { GameMapRedDotModel } from './red-dots/game-map-red-dot-model';
import { ShopGiftModel } from './shop/shop-gift-model';
import { ShopProxyCoinModel } from './shop/shop-proxy-coin-model';
import { SignInModel } from './sign-in/sign-in-model';
import { BuffModel } from './skills/buff-model';
import { SkillModel } from './skills/skill-model';
import { AdvancedDinerSolicitModel } from './solicit/advanced-diner-solicit-model';
import { StaffModel } from './staff/staff-model';
import { PerformModel } from './stage/perform-model';
import { StoryModel } from './stories/story-model';
import { TaskModel } from './tasks/task-model';
import { ThreeDayGiftModel } from './three-day-gift/three-day-gift-model';
import { TimeLimitGiftModel } from './time-limit-gift/time-limit-gift-model';
import { NpcModel } from './visitors/npc-model';

/*
 * Creates the system models with the game. In this order they hear the server, before the held models do: whoever asks another
 * one while it handles a reply stands below it.
 */
Injector.arrange([
  FuncModel,
  TaskModel,
  SkillModel,
  BuffModel,
  StaffModel,
  DishModel,
  InspirationModel,
  DinerModel,
  StoryModel,
  NpcModel,
  AdvancedDinerSolicitModel,
  CollectibleModel,
  GameCircleModel,
  TapTapGameCircleModel,
  SignInModel,
  ThreeDayGiftModel,
  ShopGiftModel,
  ShopProxyCoinModel,
  TimeLimitGiftModel,
  GemPassModel,
  OfflineRevenueModel,
  SecretGardenModel,
  WarehouseModel,
  WishingBottleModel,
  GardenGrowingModel,
  GardenOrderModel,
  GardenCourtOrderModel,
  StickModel,
  PerformModel,
  GameMapRedDotModel,
  NewGuideModel,
  NewDayModel,
]);
