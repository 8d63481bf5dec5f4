import { host } from '@engine/host';
import { viewport } from '@engine/viewport';
import { createObject, itemAddress, UIPackage, type UIPanel, UIRoot } from '@uikit';
import { AssetUtility } from '@/framework/asset-utility';
import { singleton } from '@/framework/singleton';
import type { UIBaseWindow } from './ui-base-window';
import type { UIViewModel } from './ui-view-model';

/** A window that waits to be opened. */
export interface QueuedWindow {
  uiname: string;
  args?: readonly unknown[];
}

/** Input stays locked this long after a window has opened. */
const SETTLE_SECONDS = 0.35;

/** Opens and closes windows by name, at most one of each name, and keeps those that wait their turn. */
export class UIManager {
  static readonly EVENT_SHOW = 10000000;
  static readonly EVENT_CLOSE = 10000001;

  static getInstance() {
    return singleton(UIManager);
  }

  readonly EVENT_SHOW = UIManager.EVENT_SHOW;
  readonly EVENT_CLOSE = UIManager.EVENT_CLOSE;

  private _viewModels = new Map<string, UIViewModel>();
  private _windowClasses = new Map<string, new () => UIBaseWindow>();
  /** In opening order, from the moment their opening starts. */
  private _windows = new Map<string, UIBaseWindow>();
  private _waitingQueue: QueuedWindow[] = [];
  private _groupQueue: QueuedWindow[] = [];
  private _loading = new Set<string>();

  add(name: string, viewModelClass: new () => UIViewModel, windowClass: new () => UIBaseWindow) {
    if (!name || !viewModelClass || !windowClass) return;
    const viewModel = new viewModelClass();
    viewModel.init();
    this._viewModels.set(name, viewModel);
    this._windowClasses.set(name, windowClass);
  }

  /** Whether there is a window of that name to open. */
  has(name: string) {
    return this._windowClasses.has(name);
  }

  /** Resolves once the window is set up. A window that is open already hears nothing of it. */
  async show(name: string, ...args: unknown[]) {
    if (this._windows.has(name)) {
      console.log('UI showing', name);
      return;
    }
    const windowClass = this._windowClasses.get(name);
    if (!windowClass) {
      console.log('Not found ui', name);
      return;
    }
    if (this.isLoading('show', name)) return;
    const window = new windowClass();
    window.uiname = name;
    this._windows.set(name, window);
    this._loading.add(name);
    Zorv.Utility.lockScreen(-1);
    const view = await createView(window).catch(host.reportError);
    if (!view) {
      console.log('Load ui fail', window.assetConfig.pkgName, window.assetConfig.resName);
      this._windows.delete(name);
      this._loading.delete(name);
      Zorv.Utility.unlockScreen();
      return;
    }
    try {
      this.attach(window, view, args);
    } finally {
      this._loading.delete(name);
      Zorv.Utility.waitAsync(SETTLE_SECONDS, () => {
        Zorv.Utility.unlockScreen();
        Zorv.eventManager.emit(UIManager.EVENT_SHOW, name);
      });
    }
  }

  /** Opens the window once no other one but the main window is open. A name that waits already is refused. */
  async push(name: string, ...args: unknown[]) {
    if (this.isLoading('push', name)) return;
    if (this._waitingQueue.some((entry) => entry.uiname === name)) {
      console.log('UI exist', name);
      return;
    }
    await this.wait({ uiname: name, args });
  }

  /** The same, but a name can wait several times. */
  async pushUnique(name: string, ...args: unknown[]) {
    if (this.isLoading('pushUnique', name)) return;
    await this.wait({ uiname: name, args });
  }

  /** Opens the first of these windows at once; the others follow, one at each close, before all that wait. */
  async showGroup(entries: readonly QueuedWindow[]) {
    this.pushGroup(entries);
    await this.showQueued(this._groupQueue.shift());
  }

  pushGroup(entries: readonly QueuedWindow[]) {
    this._groupQueue.push(...entries);
  }

  /** Resolves when the window that follows from the queues is set up. */
  async close(name: string) {
    if (this.isLoading('close', name)) return;
    const window = this._windows.get(name);
    if (!window) {
      console.log('Not found ui', name);
      return;
    }
    window.onClose();
    this._windows.delete(name);
    Zorv.resourceManager.unloadUIPackage(window.assetConfig.pkgName);
    const viewModel = this._viewModels.get(name);
    if (viewModel) {
      viewModel.view = null;
      viewModel.onClose();
    }
    await this.showQueued(this._groupQueue.shift() ?? this.nextWaiting());
    Zorv.eventManager.emit(UIManager.EVENT_CLOSE, name);
  }

  closeAll(includeMain = false) {
    for (const [name, window] of [...this._windows]) {
      if (includeMain || !window.isMain) void this.close(name);
    }
  }

  /** Closes every window but these, the main window too. */
  closeExclude(names: string | readonly string[]) {
    const kept = typeof names === 'string' ? [names] : names;
    for (const name of [...this._windows.keys()]) {
      if (!kept.includes(name)) void this.close(name);
    }
  }

  /** Also while it is loading. */
  get(name: string) {
    return this._windows.get(name);
  }

  /** The window opened last, the main window aside. */
  getTop(): UIBaseWindow | null {
    return [...this._windows.values()].findLast((window) => !window.isMain) ?? null;
  }

  isTop() {
    return this.getTop() !== null;
  }

  /** Windows that follow one another are forgotten too. */
  clearWaiting() {
    this._waitingQueue = [];
    this._groupQueue = [];
  }

  /** Forgets every window and registration, without telling them. */
  clear() {
    this._viewModels.clear();
    this._windowClasses.clear();
    this._windows.clear();
    this.clearWaiting();
    try {
      UIRoot.current?.destroy();
      UIPackage.removeAll();
    } catch {
      // The game starts anew in any case.
    }
  }

  /** The view model hears of the opening before it is connected to the window, and nobody waits for it. */
  private attach(window: UIBaseWindow, view: UIPanel, args: readonly unknown[]) {
    window.view = view;
    window.onShow();
    this._loading.delete(window.uiname);
    const viewModel = this._viewModels.get(window.uiname);
    if (!viewModel) return;
    void viewModel.onShow(...args);
    viewModel.view = window;
  }

  private async wait(entry: QueuedWindow) {
    this._waitingQueue.push(entry);
    await this.showQueued(this.nextWaiting());
  }

  private nextWaiting() {
    return this.isTop() ? undefined : this._waitingQueue.shift();
  }

  /** A window that the game does not have must not hold up the others. */
  private async showQueued(entry: QueuedWindow | undefined) {
    if (!entry) return;
    await this.show(entry.uiname, ...(entry.args ?? []));
    if (!this.has(entry.uiname)) await this.showQueued(this._groupQueue.shift() ?? this.nextWaiting());
  }

  private isLoading(operation: string, name: string) {
    const isLoading = this._loading.has(name);
    if (isLoading) console.warn(`UIManager ${operation} error: ${name} is loading!`);
    return isLoading;
  }
}

/** The window's component, as large as the screen and in front of all others; null if it cannot be loaded. */
async function createView(window: UIBaseWindow) {
  window.init();
  const { bundleName = 'ui_bundle', pkgName, resName } = window.assetConfig;
  const isLoaded = await Zorv.resourceManager.loadUIPackageSync(AssetUtility.decodeUrl(bundleName, pkgName));
  const view = isLoaded ? createObject(itemAddress(pkgName, resName)) : null;
  const root = UIRoot.current;
  if (!view || !root) return null;
  root.add(view);
  view.x = 0;
  view.y = 0;
  view.width = root.width;
  view.height = root.height;
  view.pinX = 'stretch';
  view.pinY = 'stretch';
  const safeArea = view.child('SafeArea');
  if (safeArea) {
    safeArea.width = viewport.safeArea.width;
    safeArea.height = viewport.safeArea.height;
  }
  return view;
}
