import type { BaseModel } from '@/framework/base-model';
import { AdsModel } from './ads/ads-model';
import { BagModel } from './bag/bag-model';
import { IllustrationModel } from './collection-book/illustration-model';
import { NewInspirationPotModel } from './dishes/new-inspiration-pot-model';
import { ActivityModel } from './events/activity-model';
import { FurnitureModel } from './furniture/furniture-model';
import { GardenModel } from './garden/older-garden/garden-model';
import { GuideModel } from './guide/guide-model';
import { MailModel } from './mail/mail-model';
import { PetModel } from './pets/pet-model';
import { RedDotModel } from './red-dots/red-dot-model';
import { RestaurantModel } from './restaurant/restaurant-model';
import { RichRewardsModel } from './rich-guest/rich-rewards-model';
import { ShareModel } from './share/share-model';
import { ShopModel } from './shop/shop-model';
import { ShopQuickModel } from './shop/shop-quick-model';
import { ShopWardrobeModel } from './shop/shop-wardrobe-model';
import { TravelModel } from './travel/travel-model';

/** The models that the model manager holds, created before the player logs in. They hear the server in this order. */
export const heldModels: readonly (new () => BaseModel)[] = [
  RestaurantModel,
  GuideModel,
  FurnitureModel,
  NewInspirationPotModel,
  BagModel,
  ShopModel,
  ShopQuickModel,
  ShopWardrobeModel,
  MailModel,
  RichRewardsModel,
  TravelModel,
  IllustrationModel,
  AdsModel,
  GardenModel,
  RedDotModel,
  ShareModel,
  ActivityModel,
  PetModel,
];
