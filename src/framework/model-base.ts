import type { Callback } from './callback';
import type { Reply } from './net/reply';
import { ObserverSystemBase } from './observer-system-base';

/** A model that is a system: it has no observers and tells the game about changes on the event bus. */
export class ModelBase extends ObserverSystemBase {
  /** What it does with the replies of some paths. */
  readonly replies?: Readonly<Record<string, Callback>>;

  override onInitialize() {
    super.onInitialize();
    Zorv.netManager.addResponeHandler(this.onNetworkResponse, this);
  }

  override onDestroy() {
    super.onDestroy();
    Zorv.netManager.removeResponeHandler(this.onNetworkResponse, this);
  }

  /** Hears every successful reply of the server. Override it for what many paths bring. */
  onNetworkResponse(path: string, reply: Reply) {
    this.replies?.[path]?.call(this, reply);
  }
}
