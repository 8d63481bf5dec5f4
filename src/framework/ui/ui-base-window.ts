import { Emitter } from '@engine/emitter';
import { scheduler } from '@engine/scheduler';
import type { NodeTouch } from '@engine/touch';
import { tween } from '@engine/tween';
import { type UILoader, type UIObject, type UIPanel, UIRoot } from '@uikit';
import type { Callback } from '@/framework/callback';
import { GameSystem, type ISystem, type SystemClass } from '@/framework/game-system';
import { pictureAddress } from '@/framework/picture-address';
import { guardTaps } from '@/framework/tap-guard';
import { bindChildren, deliver } from './binding';
import type { BindableMark, UIChildOptions } from './binding-markers';
import { playClick } from './play-click';
import type { ArgumentsOf } from './ui-manager';

/** Where a window's component is. */
export interface AssetConfig {
  pkgName: string;
  resName: string;
  /** Default "ui_bundle". */
  bundleName?: string;
}

/** What the player sees of a screen: it renders and reports what was tapped. Made anew each time its name is opened. */
export class UIBaseWindow {
  /** Left on the class by the markers. */
  declare readonly _bindableList?: ReadonlyMap<string, BindableMark>;
  declare readonly _uiChildList?: ReadonlyMap<string, UIChildOptions>;

  protected _assetConfig: AssetConfig = { pkgName: '', resName: '' };
  protected _view: UIPanel | null = null;
  protected _isMain = false;
  uiname = '';
  protected _eventTarget: Emitter<Record<string, unknown[]>> | null = new Emitter();
  /** True for the first moments, so that a tap meant for what was there before closes nothing. */
  protected _delayTag = true;
  protected _delayTime = 1;

  get assetConfig() {
    return this._assetConfig;
  }

  /** Null before the window is attached and after it has closed. */
  get view(): UIPanel {
    return this._view as UIPanel;
  }

  set view(view: UIPanel | null) {
    this._view = view;
    if (!view) return;
    console.log('Show ui', this.uiname);
    console.log('Show ui', this._assetConfig.pkgName, this._assetConfig.resName);
    view.data = this;
    view.scaleX = 1;
    view.scaleY = 1;
    this.iniUIChildProperties();
    view.child('BtnClose')?.on('tap', this._onBtnAutoCloseClicked, this);
    view.child('Mask')?.on('tap', this._onBtnMaskAutoCloseClicked, this);
    view.alpha = 1;
  }

  get isMain() {
    return this._isMain;
  }

  /** It has hardly been seen yet. */
  get hasJustOpened() {
    return this._delayTag;
  }

  /** Runs before the view is loaded. */
  init() {}

  /** The view is there; the view model's state follows. */
  onShow() {
    this.doShowAnimation();
    this.waitAsync(this._delayTime, () => {
      this._delayTag = false;
    });
  }

  onClose() {
    this._eventTarget?.offAll();
    this._eventTarget = null;
    this._view?.destroy();
    this.view = null;
  }

  get isValid() {
    return this._view?.alive === true;
  }

  openUI<Name extends string>(name: Name, ...args: ArgumentsOf<Name>) {
    void Zorv.uiManager.show(name, ...args);
  }

  close() {
    void Zorv.uiManager.close(this.uiname);
  }

  /** Brings a field of the view model to the members marked `bindable` with its name. */
  handlerPropertyChanged(field: string, viewModel: object) {
    for (const [member, mark] of this._bindableList ?? []) {
      if (mark.propertyKey === field && this.isValid) deliver(this, member, mark, viewModel);
    }
  }

  getSystem<S extends ISystem>(type: SystemClass<S>): S {
    return GameSystem.get(type);
  }

  /** Listens to this window's events until it closes. */
  observe(event: string, handler: Callback, target: object) {
    this._eventTarget?.on(event, handler, target);
  }

  /** Shows `bundle://path`, or `Package://item` when no bundle of that name is loaded. */
  setGLoaderUrl(loader: UILoader | null | undefined, url: string) {
    if (!loader?.alive) return;
    try {
      const address = pictureAddress(url);
      if (address !== null) loader.url = address;
    } catch (error) {
      console.log('setGLoaderUrl', error);
    }
  }

  /** Calls back unless the window has closed by then. */
  waitAsync(seconds: number, callback: () => void) {
    if (this._view) scheduler.after(seconds, callback, this._view);
  }

  /** Tells the view model. At most five arguments. */
  notify(event: string, ...args: unknown[]) {
    this._eventTarget?.emit(event, ...args.slice(0, 5));
  }

  doShowAnimation() {
    const view = this._view;
    if (!view) return;
    view.alpha = 0;
    view.scaleX = 0;
    view.scaleY = 0;
    tween(view).to(0.2, { alpha: 1 });
    tween(view).to(0.2, { scaleX: 1.2, scaleY: 1.2 }).to(0.1, { scaleX: 1, scaleY: 1 });
  }

  /**
   * The window can be used from now on. Whoever taps twice on what opens it has not used what lies under his finger now, but for the
   * cross: one window may follow another. `isLate`: he has tapped on while it came.
   */
  guardTaps(isLate: boolean) {
    const cross = this.view.child('BtnClose');
    guardTaps('opened', { except: (point) => !!cross?.alive && cross.covers(UIRoot.current!.fromStage(point)) });
    if (isLate) guardTaps('late');
  }

  onDelayClose() {
    if (!this._delayTag) this.close();
  }

  protected _onBtnAutoCloseClicked(_button: UIObject, touch: NodeTouch) {
    touch.stop();
    playClick();
    this.close();
  }

  protected _onBtnMaskAutoCloseClicked(_mask: UIObject, touch: NodeTouch) {
    touch.stop();
    playClick();
    this.onDelayClose();
  }

  iniUIChildProperties() {
    if (this.isValid) bindChildren(this, this.view);
  }
}
