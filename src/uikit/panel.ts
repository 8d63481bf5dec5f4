import { Component } from '@engine/component';
import type { Move, Pin } from './description';
import { cutOutHole } from './hole';
import { UIObject } from './object';
import type { PageController } from './pages';
import { UITransition } from './transition';

/**
 * A component: objects, page controllers and transitions. Game classes for components derive from it (or from UIButton) and
 * are made by the kit, without arguments. The children are built after the constructor has returned, so what `onConstruct`
 * binds is not overwritten by the class's field defaults.
 */
export class UIPanel extends UIObject {
  /** From back to front. Every change makes a new array. */
  readonly children: readonly UIObject[] = [];

  readonly #controllers = new Map<string, PageController>();
  readonly #transitions = new Map<string, UITransition>();
  #cut: UIObject | null = null;

  constructor() {
    super();
    this._isParent = true;
    const hooks = hooksFor(this);
    if (hooks) this.node.attach(hooks, { panel: this });
  }

  /** In front of the others, or at an index (0 is the back). An own child is moved. Its x and y stay as they are. */
  add(child: UIObject, index = Number.POSITIVE_INFINITY): void {
    if (!this.alive || !child.alive) return;
    const isOwn = child._holder === this;
    if (!isOwn) child._holder?._release(child);
    const others = this.children.filter((other) => other !== child);
    const next = others[index];
    (this as { children: readonly UIObject[] }).children = others.toSpliced(index, 0, child);
    child._holder = this;
    this.node.add(child.node, next ? this.node.children.filter((n) => n !== child.node).indexOf(next.node) : undefined);
  }

  /**
   * The child at a path such as 'btnGem.title'. Names inside unnamed panels count as this component's own, so grouping
   * changes no path; names inside anything else need the dot. Null when there is none.
   */
  child<T extends UIObject = UIObject>(path: string): T | null {
    let found: UIObject | null = this;
    for (const name of path.split('.')) found = found instanceof UIPanel ? found.#ownChild(name) : null;
    return found as T | null;
  }

  /** The controller at a path such as 'btnGem.EnoughCtrl'; a name alone is one of this component. Null when there is none. */
  controller(path: string): PageController | null {
    const [panel, name] = this.#ownerOf(path);
    return panel ? panel.#ownController(name) : null;
  }

  /** Never null: a name the component lacks gives a transition without moves. */
  transition(path: string): UITransition {
    const [panel, name] = this.#ownerOf(path);
    return panel ? panel.#ownTransition(name) : new UITransition(this);
  }

  /** The rectangle of this object is cut out of the panel: what lies behind shows through and takes the touches there. */
  get hole(): UIObject | null {
    return this.#cut;
  }
  set hole(value: UIObject | null) {
    if (value === this.#cut) return;
    this.#cut = value;
    cutOutHole(this, value);
  }

  /** Everything inside exists and stands on its first page. Once, before the object is shown or handed out. */
  onConstruct(): void {}
  /** Once, inside `destroy`, while the children can still be read. Also for an object that was never shown. */
  onDestroy(): void {}
  /** It came onto the screen or is shown there again. This and the next two run like the hooks of a component on its node. */
  onEnable(): void {}
  onDisable(): void {}
  /** Called every frame while the panel is shown. */
  onUpdate(_seconds: number): void {}
  /** `greyed` was given another value. */
  onGreyed(): void {}

  // For the kit

  /** Whether its size follows its children. */
  get _grows(): boolean {
    return this._pushes;
  }
  set _grows(value: boolean) {
    this._pushes = value;
  }

  _addController(controller: PageController): void {
    this.#controllers.set(controller.name, controller);
  }

  _addMove(name: string, child: UIObject, move: Move): void {
    this.#ownTransition(name).addMove(child, move);
  }

  override _release(child: UIObject): void {
    (this as { children: readonly UIObject[] }).children = this.children.filter((other) => other !== child);
  }

  /** What is stretched follows this panel and does not push it. */
  override _childResized(child: UIObject, wider: number, higher: number): void {
    if (!this._grows || !child._pushes) return;
    this._growBy(child.pinX === 'stretch' ? 0 : wider, child.pinY === 'stretch' ? 0 : higher);
  }

  override _ended(): void {
    try {
      this.onDestroy();
    } finally {
      super._ended();
    }
  }

  protected override get _cutOut(): UIObject | null {
    return this.#cut?.alive ? this.#cut : null;
  }

  protected override _resized(wider: number, higher: number): void {
    for (const child of this.children) {
      if (wider) follow(child, wider, child.pinX, 'x', 'width');
      if (higher) follow(child, higher, child.pinY, 'y', 'height');
    }
  }

  protected override _greyedTurned(): void {
    this.onGreyed();
  }

  #ownChild(name: string): UIObject | null {
    for (const child of this.children) {
      if (child.name === name && name) return child;
      const inside = isGroup(child) ? child.#ownChild(name) : null;
      if (inside) return inside;
    }
    return null;
  }

  #ownController(name: string): PageController | null {
    const own = this.#controllers.get(name);
    if (own) return own;
    for (const child of this.children) {
      const inside = isGroup(child) ? child.#ownController(name) : null;
      if (inside) return inside;
    }
    return null;
  }

  #ownTransition(name: string): UITransition {
    let transition = this.#transitions.get(name);
    if (!transition) {
      transition = new UITransition(this);
      this.#transitions.set(name, transition);
    }
    return transition;
  }

  /** The panel that a path leads to, and the last name in it. */
  #ownerOf(path: string): [panel: UIPanel | null, name: string] {
    const dot = path.lastIndexOf('.');
    if (dot < 0) return [this, path];
    const panel = this.child(path.slice(0, dot));
    return [panel instanceof UIPanel ? panel : null, path.slice(dot + 1)];
  }
}

const isGroup = (object: UIObject): object is UIPanel => object instanceof UIPanel && !object._isParent;

function follow(child: UIObject, change: number, pin: Pin, place: 'x' | 'y', side: 'width' | 'height'): void {
  if (pin === 'stretch') child[side] += change;
  else if (pin !== 'start') child[place] += pin === 'end' ? change : change / 2;
}

/** Runs the panel's hooks. */
class PanelHooks extends Component {
  panel!: UIPanel;

  override onEnable(): void {
    this.panel.onEnable();
  }
  override onDisable(): void {
    this.panel.onDisable();
  }
}

class UpdatingPanelHooks extends PanelHooks {
  override update(seconds: number): void {
    this.panel.onUpdate(seconds);
  }
}

/** Most panels use none, and there are many. */
function hooksFor(panel: UIPanel): (new () => PanelHooks) | null {
  const { onUpdate, onEnable, onDisable } = UIPanel.prototype;
  if (panel.onUpdate !== onUpdate) return UpdatingPanelHooks;
  return panel.onEnable !== onEnable || panel.onDisable !== onDisable ? PanelHooks : null;
}
