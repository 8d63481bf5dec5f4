/*
 * Creates controllers, finds them by class and destroys them together.
 */
import type { BaseController } from './base-controller';
import type { ClassOf } from './class-of';
import { singleton } from './singleton';

export class ControllerManager {
  static getInstance() {
    return singleton(ControllerManager);
  }

  private _controllers: BaseController[] = [];

  addController(type: new () => BaseController) {
    // A derived controller already held keeps its base class from being added; a base one does not
    // keep out a derived one.
    if (this.getController(type)) return;
    const controller = new type();
    // Runs before the controller is in the list, so `getController` does not find it from within
    // `onInit`.
    controller.onInit();
    this._controllers.push(controller);
  }

  /** The first controller of the class or of one derived from it. */
  getController<C extends BaseController>(type: ClassOf<C>): C | undefined {
    return this._controllers.find((controller) => controller instanceof type) as C | undefined;
  }

  clear() {
    for (const controller of this._controllers) controller.onDestroy();
    this._controllers = [];
  }
}
