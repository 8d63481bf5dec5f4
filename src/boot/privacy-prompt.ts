/*
 * Shows a consent dialog above the scenes and reports the player's answer through callbacks.
 * `show` loads the prefab, `open` wires its buttons, and `agree` or `reject` ends the wait. The
 * shared instance keeps the root node, the callbacks and the flag that prevents a second dialog.
 */
import { game } from '@engine/game';
import { host } from '@engine/host';
import { Node } from '@engine/node';
import { Rank } from '@engine/rank';
import { tween } from '@engine/tween';
import { FullScreen } from '@engine/viewport';
import { MsgPrompt } from '@/game/widgets/msg-prompt';
import { CheckBox } from './check-box';

const PREFAB = 'resources://Prompt/PrivacyPrompt';

/** Asks for the player's consent; without it the game ends. Not in use: each platform asks in its own way. */
export class PrivacyPrompt {
  private static instance: PrivacyPrompt | null = null;

  static getInstance() {
    PrivacyPrompt.instance ??= new PrivacyPrompt();
    return PrivacyPrompt.instance;
  }

  static Release() {
    PrivacyPrompt.instance = null;
  }

  private _root: Node | null = null;
  private isShowing = false;
  private onConfirm: (() => void) | undefined;
  private onCancel: (() => void) | undefined;

  /** Outlives the scene. */
  get root(): Node {
    // The root is reused while it is alive and built again after it has been destroyed.
    if (this._root?.alive) return this._root;
    this._root = new Node('__PrivacyPrompt__');
    this._root.rank = Rank.consent;
    this._root.attach(FullScreen);
    game.stage.add(this._root);
    return this._root;
  }

  /** While it is shown, another call only changes who hears the answer. */
  async show(onConfirm?: () => void, onCancel?: () => void) {
    this.onConfirm = onConfirm;
    this.onCancel = onCancel;
    if (this.isShowing) return;
    // Set before the wait for the prefab, so a second call during loading does not open another
    // dialog.
    this.isShowing = true;
    const prompt = await Zorv.resourceManager.instantiateSync(PREFAB);
    this.open(prompt!);
  }

  private open(prompt: Node) {
    const panel = prompt.find('Panel')!;
    panel.find('BtnAgree')!.on('tap', () => this.agree(prompt));
    panel.find('BtnReject')!.on('tap', () => this.reject());
    prompt.opacity = 0;
    panel.scale = 0;
    tween(prompt).to(0.2, { opacity: 255 });
    // The panel grows past its size to 1.2 and settles at 1, after 0.3 seconds in all.
    tween(panel).to(0.2, { scale: 1.2 }).to(0.1, { scale: 1 });
    this.root.add(prompt);
  }

  private agree(prompt: Node) {
    // Without the tick only a message appears, and the dialog stays open for another try.
    if (!prompt.find('Panel/CheckBox')!.get(CheckBox)!.isChecked) {
      void MsgPrompt.getInstance().addMsg('请先阅读并同意《用户协议》和《隐私政策》');
      return;
    }
    this.isShowing = false;
    Zorv.storage.set('PrivacyPrompt', 1);
    prompt.destroy();
    // Read at the moment of the tap, so the latest caller of `show` hears the answer. It comes
    // last, when the consent is stored and `show` may open a new dialog.
    this.onConfirm?.();
  }

  private reject() {
    this.isShowing = false;
    host.exit();
    this.onCancel?.();
  }
}
