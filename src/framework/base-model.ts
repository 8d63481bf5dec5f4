import type { Callback } from './callback';
import type { Reply } from './net/reply';
import { NotifyPropertyChanged } from './notify-property-changed';
import type { ParseMark } from './ui/binding-markers';

/** An observable model. Those held by the model manager hear every successful reply of the server. */
export class BaseModel extends NotifyPropertyChanged {
  /** Left on the class by the marker `parse`. */
  declare readonly _parseOptionsList?: readonly ParseMark[];
  /** What it does with the replies of some paths. */
  readonly replies?: Readonly<Record<string, Callback>>;

  /** Fills the members marked `parse` from a configuration row; those the row lacks keep their values. */
  set json(row: object | null | undefined) {
    if (!row) return;
    for (const { key, propertyKey } of this._parseOptionsList ?? []) {
      if (!(key in row)) continue;
      const value = (row as Record<string, unknown>)[key];
      const members = this as unknown as Record<string, unknown>;
      const member = members[propertyKey];
      if (typeof member === 'function') member.call(this, value);
      else members[propertyKey] = value;
    }
  }

  override onInit() {
    super.onInit();
    Zorv.netManager.addResponeHandler(this.onNetworkResponse, this);
  }

  override onDestroy() {
    super.onDestroy();
    Zorv.netManager.removeResponeHandler(this.onNetworkResponse, this);
  }

  /** Hears every reply. Override it for what many paths bring. */
  onNetworkResponse(path: string, reply: Reply) {
    this.replies?.[path]?.call(this, reply);
  }
}
