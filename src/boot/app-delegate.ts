import { Application } from '@/framework/application';
import { singleton } from '@/framework/singleton';
import { heldModels } from '@/models/held-models';
import { FurnitureSystem } from '@/ui/decoration/furniture-system';
import { RestaurantSystem } from '@/ui/restaurant/restaurant-system';
import { windows } from './windows';
// Rewards find their windows through it.
import '@/services/introductions';

/** Where the game is put together: its models, its controllers and its windows. */
export class AppDelegate extends Application {
  static getInstance() {
    return singleton(AppDelegate);
  }

  override onInitModels() {
    for (const model of heldModels) Zorv.modelManager.addModel(model);
  }

  override onInitControllers() {
    for (const controller of [FurnitureSystem, RestaurantSystem]) Zorv.controllerManager.addController(controller);
  }

  override onInitUI() {
    for (const [name, viewModel, window] of windows()) Zorv.uiManager.add(name, viewModel, window);
  }
}
