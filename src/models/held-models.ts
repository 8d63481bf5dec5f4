import type { BaseModel } from '@/framework/base-model';
import { BagModel } from './bag/bag-model';
import { NewInspirationPotModel } from './dish/new-inspiration-pot-model';
import { FurnitureModel } from './furniture/furniture-model';
import { GuideModel } from './guide/guide-model';
import { RestaurantModel } from './restaurant/restaurant-model';

/** The models that the model manager holds, created before the player logs in. They hear the server in this order. */
export const heldModels: readonly (new () => BaseModel)[] = [
  RestaurantModel,
  GuideModel,
  FurnitureModel,
  NewInspirationPotModel,
  BagModel,
];
