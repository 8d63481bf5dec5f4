import { game } from '@engine/game';
import type { Node } from '@engine/node';
import { scheduler, type Timer } from '@engine/scheduler';
import { Label } from '@engine/text';
import type { NodeTouch } from '@engine/touch';
import { stopTweens, tween } from '@engine/tween';
import { UIRoot } from '@uikit';
import { guardTaps, hearTaps } from '@/framework/tap-guard';

const PREFAB = 'resources://Prefabs/Misc/WaitingForNext';
const LONGEST_WAIT = 5;
const SECONDS_A_TURN = 2;

/** Covers the screen, with a text, while the player has to wait. Nobody waits longer than five seconds, or as long as was said. */
export class WaitingForNext {
  private static node: Node | null = null;
  private static closing: Timer | null = null;
  /** Text of the spinner whose prefab is being loaded. */
  private static coming: string | null = null;

  static get isShown() {
    return Boolean(WaitingForNext.node?.alive);
  }

  /** While it is shown, another call only changes the text. `mayLeave`: the cross of the window behind can be tapped all the same. */
  static async show(text: string, longest = LONGEST_WAIT, mayLeave = false) {
    if (WaitingForNext.isShown) {
      WaitingForNext.display(text);
      return;
    }
    const isLoading = WaitingForNext.coming !== null;
    WaitingForNext.coming = text;
    if (isLoading) return;
    const node = await Zorv.resourceManager.instantiateSync(PREFAB).catch(console.error);
    const latest: string | null = WaitingForNext.coming;
    WaitingForNext.coming = null;
    if (node && latest !== null) WaitingForNext.open(node, latest, longest, mayLeave);
  }

  /** Also calls off a spinner that is still on its way. With a text, only one that says it. */
  static close(text?: string) {
    if (text !== undefined && text !== (WaitingForNext.coming ?? WaitingForNext.node?.search(Label)?.text)) return;
    WaitingForNext.coming = null;
    WaitingForNext.closing?.cancel();
    // It has kept off the taps of whoever would not wait, such as on a price. What was named is a thing to come, and costs nothing.
    if (WaitingForNext.isShown) guardTaps(text === undefined ? 'paid' : 'late');
    WaitingForNext.node?.destroy();
    WaitingForNext.node = null;
  }

  private static open(node: Node, text: string, longest: number, mayLeave: boolean) {
    WaitingForNext.closing?.cancel();
    WaitingForNext.closing = scheduler.after(longest, () => WaitingForNext.close());
    WaitingForNext.node = node;
    WaitingForNext.display(text);
    if (mayLeave) node.children[0]!.on('touchstart', letClose);
    (game.scene.find('Canvas') ?? game.scene).add(node);
  }

  private static display(text: string) {
    const node = WaitingForNext.node!;
    node.search(Label)!.text = text;
    const wheel = node.find('Wait')!;
    stopTweens(wheel);
    tween(wheel).by(SECONDS_A_TURN, { angle: -360 }).repeat();
  }
}

/** Lets a finger on the cross through, and makes way for what the window leaves behind. */
function letClose(touch: NodeTouch) {
  const cross = Zorv.uiManager.getTop()?.view?.child('BtnClose');
  if (!cross?.node.running) return;
  const { x, y } = cross.toLocal(UIRoot.current!.fromStage(touch.finger.point));
  if (x < 0 || y < 0 || x > cross.width || y > cross.height) return;
  touch.pass();
  WaitingForNext.close();
  // This very tap is meant for the cross.
  hearTaps();
}
