import { game } from '@engine/game';
import { Node } from '@engine/node';
import type { Prefab } from '@engine/prefab';
import { Rank } from '@engine/rank';
import { singleton } from '@/framework/singleton';
import { messages } from './messages';
import { Toast } from './toast';

const PREFAB = 'common_bundle://Prompt/MsgPrompt';

/** Toasts: hints and light errors. A new one pushes the last one out. They lie over everything and take no touches. */
export class MsgPrompt {
  static getInstance() {
    return singleton(MsgPrompt);
  }

  private holder: Node | null = null;
  private prefab: Prefab | null = null;
  private current: Toast | null = null;
  /** The last text, until it has ended early. */
  private text = '';

  /** `isLasting`: until `endMsg`. */
  async addMsg(text: string, isLasting = false) {
    this.text = text;
    this.prefab ??= await Zorv.resourceManager.loadPrefabSync(PREFAB);
    if (!this.prefab || (isLasting && this.text !== text)) return;
    if (this.current?.isCurrent) this.current.leave();

    const node = this.prefab.instantiate();
    this.current = node.get(Toast)!;
    this.current.show(text, isLasting);
    this.openHolder().add(node);
  }

  /** Lets the toast leave early, if it is still that one. */
  endMsg(text = this.text) {
    if (this.text !== text) return;
    this.text = '';
    if (this.current?.isCurrent) this.current.leave();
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
