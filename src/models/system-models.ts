import { Injector } from '@/framework/injector';
import { DinerModel } from './diner/diner-model';
import { GardenGrowingModel } from './garden/garden-growing-model';
import { SecretGardenModel } from './garden/secret-garden-model';
import { WishingBottleModel } from './garden/wishing-bottle-model';
import { PerformModel } from './stage/perform-model';
import { TaskModel } from './task/task-model';

/*
 * Creates the system models with the game. In this order they hear the server, before the held models do: whoever asks another
 * one while it handles a reply stands below it.
 */
Injector.arrange([TaskModel, DinerModel, WishingBottleModel, SecretGardenModel, GardenGrowingModel, PerformModel]);
