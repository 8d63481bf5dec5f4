import type { Living } from '@engine/living';
import type { Finger, NodeTouch } from '@engine/touch';
import { ease, stopTweens, tween } from '@engine/tween';
import type { Address, PageTest } from './description';
import { UILoader } from './loader';
import type { PageController } from './pages';
import { UIPanel } from './panel';
import { UIText } from './text';

/** Shrinks a little under the finger. Its children 'title' and 'icon' are its label and picture. */
export class UIButton extends UIPanel {
  /** Text of the child 'title', as shown; '' without one. */
  get title(): string {
    const title = this.child('title');
    return title instanceof UIText ? title.text : '';
  }
  set title(value: string) {
    const title = this.child('title');
    if (title instanceof UIText) title.text = value;
  }

  /** Address of the child 'icon'. */
  get icon(): Address {
    const icon = this.child('icon');
    return icon instanceof UILoader ? icon.url : '';
  }
  set icon(value: Address) {
    const icon = this.child('icon');
    if (icon instanceof UILoader) icon.url = value;
  }

  /** False: grey, and deaf to touches. */
  get enabled(): boolean {
    return this.touchable;
  }
  set enabled(value: boolean) {
    this.touchable = value;
    this.greyed = !value;
  }

  /** Page 1 of the built-in controller 'selected'. */
  get selected(): boolean {
    return this.controller('selected')?.page === 1;
  }
  set selected(value: boolean) {
    const controller = this.controller('selected');
    if (controller) controller.page = value ? 1 : 0;
  }
}

/** What makes a panel a button, whatever its class. */
export function makeButton(panel: UIPanel, toggles: boolean): void {
  panel._isButton = true;
  panel._isSolid = true;
  new Squeeze(panel);
  if (toggles) {
    const selected = panel.controller('selected')!;
    panel._beforeTap = () => turnByPlayer(panel, () => (selected.page = selected.page === 1 ? 0 : 1));
  }
  panel._hearTaps();
}

/** A tap shows the page, and the button is selected while the page shows. */
export function makeTab(panel: UIPanel, controller: PageController, test: PageTest): void {
  const selected = panel.controller('selected')!;
  controller.addLook((page) => {
    selected.page = test.holds(page) ? 1 : 0;
  });
  selected.on('change', (page) => {
    if (page === 1 && !test.holds(controller.page)) controller.page = test.first;
  });
  panel._beforeTap = () => {
    if (!test.holds(controller.page)) turnByPlayer(panel, () => (controller.page = test.first));
  };
}

function turnByPlayer(panel: UIPanel, turn: () => void): void {
  const selected = panel.controller('selected')!;
  const before = selected.page;
  turn();
  if (selected.page !== before) panel.emit('change');
}

/** Fingers that press a button; one around it stays as it is. */
const pressing = new WeakSet<Finger>();

class Squeeze implements Living {
  private finger: Finger | null = null;
  private current = 1;

  constructor(private readonly panel: UIPanel) {
    const { node } = panel;
    node.on('touchstart', this.onStart, this);
    node.on('touchmove', this.onMove, this);
    node.on('touchend', this.onEnd, this);
    node.on('touchcancel', this.onEnd, this);
  }

  get alive(): boolean {
    return this.panel.alive;
  }

  get scale(): number {
    return this.current;
  }
  set scale(value: number) {
    this.current = value;
    this.panel._squeezeTo(value);
  }

  private onStart({ finger }: NodeTouch): void {
    if (this.finger || pressing.has(finger)) return;
    pressing.add(finger);
    this.finger = finger;
    this.moveTo(0.95);
  }

  /** Something scrolls or drags with the finger now. */
  private onMove(touch: NodeTouch): void {
    if (!touch.finger.tap) this.onEnd(touch);
  }

  private onEnd({ finger }: NodeTouch): void {
    if (finger !== this.finger) return;
    this.finger = null;
    this.moveTo(1);
  }

  private moveTo(scale: number): void {
    stopTweens(this);
    tween(this as Squeeze).to(0.08, { scale }, ease.quadOut);
  }
}
