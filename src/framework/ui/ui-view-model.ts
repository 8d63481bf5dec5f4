import type { BaseModel } from '@/framework/base-model';
import type { Callback } from '@/framework/callback';
import type { EventKey, Listener } from '@/framework/event-manager';
import { GameSystem, type ISystem, type SystemClass } from '@/framework/game-system';
import type { BridgeableMark } from './binding-markers';
import { bridge, bridgeProperty } from './bridging';
import type { UIBaseWindow } from './ui-base-window';

/** An event of the window that its view model handles. */
export interface INotification {
  eventType: string;
  handler: Callback;
}

/**
 * The state of a screen. It outlives the window: there is one for each window name. While its window is open, every
 * assignment of a field reaches the window, an equal value too; a window that opens gets every field that is not null,
 * in the order in which the fields were declared.
 */
export class UIViewModel {
  /** Left on the class by the marker `bridgeable`. */
  declare readonly _bridgeableList?: ReadonlyMap<string, BridgeableMark>;
  protected _view: UIBaseWindow | null = null;
  protected _models: BaseModel[] = [];

  /** Gives out the reporting wrapper in place of itself, so that arrow functions among the fields report too. */
  constructor() {
    // biome-ignore lint/correctness/noConstructorReturn: derived classes must get the wrapper as their `this`
    return new Proxy(this, reportingAssignments);
  }

  get view(): UIBaseWindow | null {
    return this._view;
  }

  /** The manager sets it last when the window opens, and first when it has closed. */
  set view(window: UIBaseWindow | null) {
    this._view = window;
    if (!window) {
      Zorv.eventManager.targetOff(this);
      return;
    }
    for (const { eventType, handler } of this.listNotificationInterests()) window.observe(eventType, handler, this);
    const fields = this as unknown as Record<string, unknown>;
    for (const field of Object.keys(fields)) {
      if (fields[field] !== null && fields[field] !== undefined) window.handlerPropertyChanged(field, this);
    }
  }

  /** Runs once, at registration. */
  init() {}

  /**
   * Gets what the caller passed to `show`. The window is there but not yet attached. One that shows nothing true before the
   * server has answered gives a promise for that moment: the player sees that he has to wait.
   */
  onShow(..._args: unknown[]): void | Promise<void> {}

  /** The same for a page to which the player turns while the window is open. */
  protected awaitPage(filled: Promise<unknown>) {
    if (this._view) void Zorv.uiManager.awaitContent(this._view, filled);
  }

  onClose() {}

  /** Whether a window with these arguments stands in nobody's way: then the player goes on while it opens. */
  staysAside(..._args: unknown[]) {
    return false;
  }

  /** Watches these models instead of those watched so far. */
  watch(...models: (BaseModel | null | undefined)[]) {
    this.unwatchAll();
    for (const model of models) {
      if (!model) continue;
      this._models.push(model);
      this.bridgeModel(model);
    }
  }

  unwatchAll() {
    for (const model of this._models) model.offTarget(this);
    this._models = [];
  }

  /** `window`: the one that has asked for what comes only now. Another that is open by then stays. */
  closeUI(window = this._view) {
    if (window === this._view) window?.close();
  }

  getSystem<S extends ISystem>(type: SystemClass<S>): S {
    return GameSystem.get(type);
  }

  /** The window's events that this view model handles; the handlers are called on it. */
  listNotificationInterests(): INotification[] {
    return [];
  }

  /** Listens to an event until the window closes. */
  on<Event extends EventKey>(event: Event, handler: Listener<Event>, target: object) {
    Zorv.eventManager.on(event, handler, target);
  }

  off<Event extends EventKey>(event: Event, handler: Listener<Event>, target: object) {
    Zorv.eventManager.off(event, handler, target);
  }

  emit<Event extends EventKey>(event: Event, ...args: Parameters<Listener<Event>>) {
    Zorv.eventManager.emit(event, ...args);
  }

  bridgeModel(model: BaseModel) {
    model.on(this.handlerPropertyChanged, this);
    bridge(this, this._bridgeableList, model);
  }

  handlerPropertyChanged(propertyKey: string, model: BaseModel) {
    bridgeProperty(this, this._bridgeableList, propertyKey, model);
  }
}

const reportingAssignments: ProxyHandler<UIViewModel> = {
  set(target, field, value, wrapper) {
    const isStored = Reflect.set(target, field, value, wrapper);
    target.view?.handlerPropertyChanged(String(field), wrapper);
    return isStored;
  },
};
