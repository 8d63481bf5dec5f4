/*
 * Keeps a set of models bound to the members that a controller class has marked. `watch` lets go
 * of the old set, takes each new model through `bridgeModel` and then calls `onWatch`; later
 * changes come in through `handlerPropertyChanged`. `onDestroy` ends the subscriptions held under
 * this controller, on the models as on the event bus.
 */
import type { BaseModel } from './base-model';
import type { ClassOf } from './class-of';
import type { EventKey, Listener } from './event-manager';
import type { BridgeableMark } from './ui/binding-markers';
import { bridge, bridgeProperty } from './ui/bridging';

/** A long-lived listener to events and models that belongs to no screen. */
export class BaseController {
  /** Left on the class by the marker `bridgeable`. */
  declare readonly _bridgeableList?: ReadonlyMap<string, BridgeableMark>;
  private _models: BaseModel[] = [];

  get bridgeableOptionsList() {
    return this._bridgeableList;
  }

  onInit() {}

  onDestroy() {
    this.unwatchAll();
    Zorv.eventManager.targetOff(this);
  }

  /** Watches these models instead of those watched so far. */
  watch(...models: (BaseModel | null | undefined)[]) {
    this.unwatchAll();
    for (const model of models) {
      if (!model) continue;
      this._models.push(model);
      this.bridgeModel(model);
    }
    // Runs after the last model is bridged, so `getModel` can find any of them here.
    this.onWatch();
  }

  unwatchAll() {
    for (const model of this._models) model.offTarget(this);
    this._models = [];
    // The list is already empty, so `getModel` finds nothing here. Also runs on a first `watch`,
    // with nothing to let go.
    this.onUnwatch();
  }

  /**
   * `onDestroy` removes by target, so a listener registered here under another target is not
   * removed with the controller.
   */
  on<Event extends EventKey>(event: Event, callback: Listener<Event>, target: object) {
    Zorv.eventManager.on(event, callback, target);
  }

  emit<Event extends EventKey>(event: Event, ...args: Parameters<Listener<Event>>) {
    Zorv.eventManager.emit(event, ...args);
  }

  onWatch() {}

  onUnwatch() {}

  /** The watched model of that class. */
  getModel<M extends BaseModel>(type: ClassOf<M>): M | undefined {
    return this._models.find((model) => model instanceof type) as M | undefined;
  }

  bridgeModel(model: BaseModel) {
    // A model of a derived class counts too. One that no mark names is not listened to, yet
    // `getModel` still finds it.
    const isBound = [...(this._bridgeableList?.values() ?? [])].some((mark) => model instanceof mark.model);
    if (isBound) model.on(this.handlerPropertyChanged, this);
    bridge(this, this._bridgeableList, model);
  }

  handlerPropertyChanged(propertyKey: string, model: BaseModel) {
    bridgeProperty(this, this._bridgeableList, propertyKey, model);
  }
}
