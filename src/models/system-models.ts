import { Injector } from '@/framework/injector';
import { DinerModel } from './diner/diner-model';
import { DishModel } from './dish/dish-model';
import { InspirationModel } from './dish/inspiration-model';
import { FuncModel } from './func/func-model';
import { GardenGrowingModel } from './garden/garden-growing-model';
import { SecretGardenModel } from './garden/secret-garden-model';
import { WishingBottleModel } from './garden/wishing-bottle-model';
import { BuffModel } from './skill/buff-model';
import { SkillModel } from './skill/skill-model';
import { StaffModel } from './staff/staff-model';
import { PerformModel } from './stage/perform-model';
import { StoryModel } from './story/story-model';
import { TaskModel } from './task/task-model';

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
  WishingBottleModel,
  SecretGardenModel,
  GardenGrowingModel,
  PerformModel,
]);
