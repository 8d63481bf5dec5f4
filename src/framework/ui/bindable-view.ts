import { scheduler } from '@engine/scheduler';
import type { UILoader, UIPanel } from '@uikit';
import { BaseModel } from '@/framework/base-model';
import type { IEventHandler } from '@/framework/event-manager';
import { GameSystem, type ISystem, type SystemClass } from '@/framework/game-system';
import { pictureAddress } from '@/framework/picture-address';
import { bindChildren, deliver } from './binding';
import type { BindableMark, UIChildOptions } from './binding-markers';
import { UIBaseWindow } from './ui-base-window';

/** Adds to a class of the UI kit what parts of a window have in common: marked members that follow models. */
// biome-ignore lint/suspicious/noExplicitAny: TypeScript asks this constructor of a class that extends a given one
export function bindableView<Base extends new (...args: any[]) => UIPanel>(base: Base) {
  return class extends base {
    /** Left on the class by the markers. */
    declare readonly _bindableList?: ReadonlyMap<string, BindableMark>;
    declare readonly _uiChildList?: ReadonlyMap<string, UIChildOptions>;
    _models: BaseModel[] = [];
    /** What it shows: the first argument of the last `show`. */
    subject: unknown;

    /** Binds the models among the arguments and hands the others to `onShow`, leaving null ones out. */
    show(...args: unknown[]) {
      this.close();
      this.subject = args[0];
      const others: unknown[] = [];
      for (const arg of args) {
        if (arg instanceof BaseModel) {
          this._models.push(arg);
          this.bindModel(arg);
        } else if (arg !== null && arg !== undefined) {
          others.push(arg);
        }
      }
      this.onShow(...others);
    }

    /** Lets go of the models of the last `show`. */
    close() {
      for (const model of this._models) model.offTarget(this);
      this._models = [];
    }

    override onConstruct() {
      super.onConstruct();
      this.iniUIChildProperties();
      for (const { eventType, callback } of this.listEventInterests()) Zorv.eventManager.on(eventType, callback, this);
    }

    override onDestroy() {
      super.onDestroy();
      for (const { eventType, callback } of this.listEventInterests()) Zorv.eventManager.off(eventType, callback, this);
      this.close();
    }

    /** What it hears of on the event bus while it exists. */
    listEventInterests(): IEventHandler[] {
      return [];
    }

    onShow(..._args: unknown[]): void {}

    /** Shows `bundle://path`, or `Package://item` when no bundle of that name is loaded. */
    setGLoaderUrl(loader: UILoader | null | undefined, url: string) {
      const address = pictureAddress(url);
      if (loader && address !== null) loader.url = address;
    }

    /** Tells the view model of its window; what this part shows comes first. */
    notify(event: string, ...args: unknown[]) {
      const all = this.subject === undefined ? args : [this.subject, ...args];
      windowAround(this)?.notify(event, ...all);
    }

    /** Never resolves once this object is gone. */
    waitNextFrame() {
      return new Promise<void>((resolve) => scheduler.after(0, () => resolve(), this));
    }

    getSystem<S extends ISystem>(type: SystemClass<S>): S {
      return GameSystem.get(type);
    }

    bindModel(model: BaseModel) {
      if (!this._bindableList) return;
      model.on(this.handlerPropertyChanged, this);
      for (const [member, mark] of this._bindableList) {
        if (model instanceof mark.model) deliver(this, member, mark, model);
      }
    }

    handlerPropertyChanged(propertyKey: string, model: BaseModel) {
      for (const [member, mark] of this._bindableList ?? []) {
        if (mark.propertyKey === propertyKey && model instanceof mark.model) deliver(this, member, mark, model);
      }
    }

    iniUIChildProperties() {
      bindChildren(this, this);
    }
  };
}

function windowAround(view: UIPanel) {
  let around = view.parent;
  while (around && !(around.data instanceof UIBaseWindow)) around = around.parent;
  return around?.data as UIBaseWindow | undefined;
}
