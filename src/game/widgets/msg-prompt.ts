import { game } from '@engine/game';
import { Node } from '@engine/node';
import type { Prefab } from '@engine/prefab';
import { Rank } from '@engine/rank';
import { singleton } from '@/framework/singleton';
import { messages } from './messages';
import { Toast } from './toast';

const PREFAB = 'common_bundle://Prompt/MsgPrompt';

/**
 * Toasts: hints and light errors. A new one pushes the last one out; what lasts comes back after it. They lie over everything but
 * message boxes, and take no touches.
 */
export class MsgPrompt {
  static getInstance() {
    return singleton(MsgPrompt);
  }

  private holder: Node | null = null;
  private prefab: Prefab | null = null;
  private current: Toast | null = null;
  /** What is said until it has ended. */
  private lasting: string | null = null;

  /** `isLasting`: until `endMsg`. */
  async addMsg(text: string, isLasting = false) {
    if (isLasting) this.lasting = text;
    this.prefab ??= await Zorv.resourceManager.loadPrefabSync(PREFAB);
    if (!this.prefab || (isLasting && this.lasting !== text)) return;
    if (this.current?.isCurrent) this.current.leave();

    const node = this.prefab.instantiate();
    const toast = node.get(Toast)!;
    this.current = toast;
    toast.show(text, isLasting, () => this.onLeft(toast));
    this.openHolder().add(node);
  }

  /** Lets the toast leave early, if it is still that one; without a text, whichever there is. */
  endMsg(text?: string) {
    const isMeant = (said?: string | null) => text === undefined || text === said;
    if (isMeant(this.lasting)) this.lasting = null;
    if (this.current?.isCurrent && isMeant(this.current.label.text)) this.current.leave();
  }

  private onLeft(toast: Toast) {
    if (toast === this.current && this.lasting !== null) void this.addMsg(this.lasting, true);
  }

  /** It outlives the scene. */
  private openHolder() {
    if (this.holder?.alive) return this.holder;
    this.holder = new Node('__MsgPrompt__');
    this.holder.rank = Rank.toast;
    this.holder.touchable = false;
    game.stage.add(this.holder);
    return this.holder;
  }
}

messages.toast = (text, isLasting) => void MsgPrompt.getInstance().addMsg(text, isLasting);
messages.endToast = (text) => MsgPrompt.getInstance().endMsg(text);
