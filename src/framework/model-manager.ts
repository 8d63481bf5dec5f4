import type { BaseModel } from './base-model';
import type { ClassOf } from './class-of';
import { singleton } from './singleton';

/** Holds the observable models, in the order in which they hear the server. */
export class ModelManager {
  static getInstance() {
    return singleton(ModelManager);
  }

  private _models: BaseModel[] = [];

  addModel(type: new () => BaseModel) {
    if (this.getModel(type)) return;
    const model = new type();
    model.onInit();
    this._models.push(model);
  }

  /** The first model of the class or of one derived from it. */
  getModel<M extends BaseModel>(type: ClassOf<M>): M | undefined {
    return this._models.find((model) => model instanceof type) as M | undefined;
  }

  clear() {
    for (const model of this._models) model.onDestroy();
    this._models = [];
  }
}
