import { game } from '@engine/game';
import { host } from '@engine/host';
import { underWay } from '@engine/under-way';
import { createObject, drawPictures, itemAddress, UIPackage, type UIPanel, UIRoot } from '@uikit';
import { AssetUtility } from '@/framework/asset-utility';
import { singleton } from '@/framework/singleton';
import { guardTaps } from '@/framework/tap-guard';
import { playRustle } from './play-click';
import type { UIBaseWindow } from './ui-base-window';
import type { UIViewModel } from './ui-view-model';
import { SIGN_SECONDS, type WaitState, WindowWait } from './window-wait';

/**
 * What each window is opened with. A feature adds its row beside the registration of the window:
 * `[UIName.QUICK_SHOP]: Parameters<UIQuickShopController['onShow']>`. Windows without a row take anything.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface WindowArguments {}

export type ArgumentsOf<Name extends string> = Name extends keyof WindowArguments ? WindowArguments[Name] : unknown[];

/** A window that waits to be opened, made by `queued`, which checks the arguments. */
export interface QueuedWindow {
  uiname: string;
  args: readonly unknown[];
}

export function queued<Name extends string>(uiname: Name, ...args: ArgumentsOf<Name>): QueuedWindow {
  return { uiname, args };
}

declare module '@/framework/event-manager' {
  interface EventArguments {
    [UIManager.EVENT_OPENING]: [uiname: string];
    [UIManager.EVENT_SHOW]: [uiname: string];
    [UIManager.EVENT_CLOSE]: [uiname: string];
    [UIManager.EVENT_WAIT]: [state: WaitState];
  }
}

type WindowClass = new () => UIBaseWindow;

/** Brings the class of a window when it is first opened. */
export type LoadWindow = () => Promise<WindowClass>;

interface Registration {
  viewModel: UIViewModel;
  load: LoadWindow;
  windowClass?: WindowClass;
}

const DEFAULT_BUNDLE = 'ui_bundle';
/** Input stays locked this long after a window has opened. */
const SETTLE_SECONDS = 0.35;

/** Opens and closes windows by name, at most one of each name, and keeps those that wait their turn. */
export class UIManager {
  static readonly EVENT_SHOW = 10000000;
  static readonly EVENT_CLOSE = 10000001;
  /** The window is about to appear; `EVENT_SHOW` follows once the player can use it. */
  static readonly EVENT_OPENING = 10000002;
  /** A window, or what it has to show, is long in coming or does not come. */
  static readonly EVENT_WAIT = 10000003;

  static getInstance() {
    return singleton(UIManager);
  }

  readonly EVENT_SHOW = UIManager.EVENT_SHOW;
  readonly EVENT_CLOSE = UIManager.EVENT_CLOSE;

  private _registrations = new Map<string, Registration>();
  /** In opening order, from the moment their opening starts; null while the class of a window is on its way. */
  private _windows = new Map<string, UIBaseWindow | null>();
  private _waitingQueue: QueuedWindow[] = [];
  private _groupQueue: QueuedWindow[] = [];
  private _onClear: (() => void) | null = null;
  /** Closed windows after which one that waits is about to open. */
  private _turns = 0;
  private _loading = new Map<string, WindowWait>();
  /** What open windows wait for to be told by the server. */
  private _contents = new Map<WindowWait, UIBaseWindow>();

  add(name: string, viewModelClass: new () => UIViewModel, load: LoadWindow) {
    if (!name || !viewModelClass || !load) return;
    const viewModel = new viewModelClass();
    viewModel.init();
    this._registrations.set(name, { viewModel, load });
  }

  /** Whether there is a window of that name to open. */
  has(name: string) {
    return this._registrations.has(name);
  }

  /** Brings the files that the first opening of the window would wait for, and with time its pictures. Tells whether they have come. */
  async prepare(name: string, isDrawn = true): Promise<boolean> {
    const registration = this._registrations.get(name);
    if (!registration) return false;
    try {
      const windowClass = await loadClass(registration);
      const { bundleName, pkgName } = new windowClass().assetConfig;
      await UIPackage.prepare(bundleName ?? DEFAULT_BUNDLE, pkgName, isDrawn);
      return true;
    } catch (error) {
      host.reportError(error);
      return false;
    }
  }

  /** Resolves once the window is set up. A window that is open already hears nothing of it. */
  async show<Name extends string>(name: Name, ...args: ArgumentsOf<Name>) {
    const isMissing = !(await this.open(name, args));
    if (isMissing && !this.isTop()) await this.goOn();
  }

  /** Opens the window once no other one but the main window is open. A name that waits already is refused. */
  async push<Name extends string>(name: Name, ...args: ArgumentsOf<Name>) {
    if (this.isLoading('push', name)) return;
    if (this._waitingQueue.some((entry) => entry.uiname === name)) {
      console.log('UI exist', name);
      return;
    }
    await this.wait({ uiname: name, args });
  }

  /** Like `push`, but the same window can wait in the queue several times. */
  async pushUnique<Name extends string>(name: Name, ...args: ArgumentsOf<Name>) {
    if (this.isLoading('pushUnique', name)) return;
    await this.wait({ uiname: name, args });
  }

  /** Like `push`, but before everything that waits already. */
  async pushFirst<Name extends string>(name: Name, ...args: ArgumentsOf<Name>) {
    if (this.isLoading('pushFirst', name)) return;
    this.forget(name);
    this._waitingQueue.unshift({ uiname: name, args });
    await this.showQueued(this.nextWaiting());
  }

  /**
   * Opens the first of these windows at once; the others follow, one at each close, before all that wait. A window of a name that
   * is still open follows when that one has closed.
   */
  async showGroup(entries: readonly QueuedWindow[]) {
    this.pushGroup(entries);
    await this.showQueued(this.nextOfGroup());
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
    this.endWaits(window);
    if (!window.isMain) guardTaps('gone');
    this._windows.delete(name);
    Zorv.resourceManager.unloadUIPackage(window.assetConfig.pkgName);
    const viewModel = this._registrations.get(name)?.viewModel;
    if (viewModel) {
      viewModel.view = null;
      viewModel.onClose();
    }
    await this.follow();
    Zorv.eventManager.emit(UIManager.EVENT_CLOSE, name);
    this.tellIfClear();
  }

  closeAll(includeMain = false) {
    for (const [name, window] of [...this._windows]) {
      if (includeMain || !window?.isMain) void this.close(name);
    }
  }

  /** Closes every window but these, the main window too. */
  closeExclude(names: string | readonly string[]) {
    const kept = typeof names === 'string' ? [names] : names;
    for (const name of [...this._windows.keys()]) {
      if (!kept.includes(name)) void this.close(name);
    }
  }

  /** Calls back as soon as nothing covers the main window: at once, or when the player has seen what is still to be shown. */
  onceClear(callback: () => void) {
    this._onClear = callback;
    this.tellIfClear();
  }

  /** For windows that make room before they close. */
  tellIfClear() {
    if (this._turns > 0 || this.isMainCovered()) return;
    const callback = this._onClear;
    this._onClear = null;
    callback?.();
  }

  /** Whether a window of that name is open or on its way: `show` would do nothing. */
  isOpen(name: string) {
    return this._windows.has(name);
  }

  /** Whether it opens as soon as the others have closed. */
  isWaiting(name: string) {
    return this._waitingQueue.some((entry) => entry.uiname === name);
  }

  /** What waits under that name has nothing to say any more. */
  forget(name: string) {
    this._waitingQueue = this._waitingQueue.filter((entry) => entry.uiname !== name);
  }

  /** Whether more of the same follows as soon as this window has closed. */
  isFollowed(name: string) {
    return this._groupQueue[0]?.uiname === name;
  }

  /** Also while it is loading, but for the first time of all. */
  get(name: string) {
    return this._windows.get(name) ?? undefined;
  }

  /** The window opened last, the main window aside. */
  getTop(): UIBaseWindow | null {
    return [...this._windows.values()].findLast((window) => window && !window.isMain) ?? null;
  }

  /** Whether one is open or about to open, the main window aside. */
  isTop() {
    return this.inFront().length > 0;
  }

  /** The same, but for windows that have made room and only wait for the tap that ends them. */
  isMainCovered() {
    return this.inFront().some((window) => window?.view?.visible !== false);
  }

  /** Until the server has answered, an open window or a page of it is as empty as one whose files are on their way. */
  async awaitContent(window: UIBaseWindow, filled: Promise<unknown>) {
    const wait = new WindowWait(tellWait, window.view);
    this._contents.set(wait, window);
    await filled.finally(() => this.endWait(wait));
  }

  /** Windows that follow one another are forgotten too. */
  clearWaiting() {
    this._waitingQueue = [];
    this._groupQueue = [];
    this._onClear = null;
  }

  /** Forgets every window and registration, without telling them. */
  clear() {
    this._registrations.clear();
    this._windows.clear();
    this.clearWaiting();
    try {
      UIRoot.current?.destroy();
      UIPackage.removeAll();
    } catch {
      // The game starts anew in any case.
    }
  }

  private inFront() {
    const windows = [...this._windows].filter(([name, window]) => !window?.isMain && !this._loading.get(name)?.isLate);
    return windows.map(([, window]) => window);
  }

  /** False: there is no such window, or it cannot be loaded. */
  private async open(name: string, args: readonly unknown[]) {
    if (this._windows.has(name)) {
      this._loading.get(name)?.tellAgain();
      console.log('UI showing', name);
      return true;
    }
    const registration = this._registrations.get(name);
    if (!registration) {
      console.log('Not found ui', name);
      return false;
    }
    if (this.isLoading('show', name)) return true;
    const staysAside = registration.viewModel.staysAside(...args);
    const { lastTap } = game;
    // Until the player sees that he has to wait: he must not open two at once.
    if (!staysAside) Zorv.Utility.lockScreen(SIGN_SECONDS);
    const loaded = await this.load(name, registration);
    if (!loaded) {
      if (!staysAside) Zorv.Utility.unlockScreen();
      return false;
    }
    const { window, view } = loaded;
    if (!staysAside) Zorv.Utility.lockScreen(-1);
    try {
      this.attach(window, view, args);
    } finally {
      this._loading.delete(name);
      Zorv.Utility.waitAsync(SETTLE_SECONDS, () => {
        if (!staysAside) {
          Zorv.Utility.unlockScreen();
          if (window.isValid) window.guardTaps(game.lastTap !== lastTap);
        }
        Zorv.eventManager.emit(UIManager.EVENT_SHOW, name);
      });
    }
    return true;
  }

  /** The player sees when it takes long. Null: it cannot be loaded, and whoever asks again may be luckier. */
  private async load(name: string, registration: Registration) {
    const wait = new WindowWait((state) => {
      tellWait(state);
      // Whoever waits until all is seen does not wait for a late one.
      if (state === 'late') this.tellIfClear();
    });
    this._loading.set(name, wait);
    const window = await this.create(name, registration);
    const view = window && (await createView(window).catch(host.reportError));
    wait.end(Boolean(view));
    if (view) return { window, view };
    console.log('Load ui fail', window?.assetConfig.pkgName, window?.assetConfig.resName);
    this._windows.delete(name);
    this._loading.delete(name);
    return null;
  }

  private async create(name: string, registration: Registration) {
    if (!registration.windowClass) {
      this._windows.set(name, null);
      if (!(await loadClass(registration).catch(host.reportError))) return null;
    }
    const window = new registration.windowClass!();
    window.uiname = name;
    this._windows.set(name, window);
    return window;
  }

  /** The view model hears of the opening before it is connected to the window, and nobody waits for it. */
  private attach(window: UIBaseWindow, view: UIPanel, args: readonly unknown[]) {
    window.view = view;
    Zorv.eventManager.emit(UIManager.EVENT_OPENING, window.uiname);
    window.onShow();
    this._loading.delete(window.uiname);
    const viewModel = this._registrations.get(window.uiname)?.viewModel;
    if (!viewModel) return;
    const filled = viewModel.onShow(...args);
    viewModel.view = window;
    if (filled) void this.awaitContent(window, filled);
  }

  private endWait(wait: WindowWait) {
    if (this._contents.delete(wait)) wait.end(true);
  }

  /** Nobody waits for what a closed window would have shown. */
  private endWaits(closed: UIBaseWindow) {
    for (const [wait, window] of this._contents) if (window === closed) this.endWait(wait);
  }

  /** What waits does not wait for a window that has not come. */
  private async goOn() {
    await this.showQueued(this.nextOfGroup() ?? this.nextWaiting());
    this.tellIfClear();
  }

  private async wait(entry: QueuedWindow) {
    this._waitingQueue.push(entry);
    await this.showQueued(this.nextWaiting());
  }

  private nextOfGroup() {
    const [next] = this._groupQueue;
    return next && !this._windows.has(next.uiname) ? this._groupQueue.shift() : undefined;
  }

  private nextWaiting() {
    return this.isTop() ? undefined : this._waitingQueue.shift();
  }

  /** Whoever closes a window may open another in its place at once. What waits comes after that one, not with it. */
  private async follow() {
    const next = this.nextOfGroup();
    if (!next && this._waitingQueue.length) {
      this._turns++;
      await null;
      this._turns--;
    }
    await this.showQueued(next ?? this.nextWaiting());
  }

  private async showQueued(entry: QueuedWindow | undefined) {
    if (!entry) return;
    if (!(await this.open(entry.uiname, entry.args))) await this.goOn();
    else if (this.get(entry.uiname)) playRustle();
  }

  private isLoading(operation: string, name: string) {
    const isLoading = this._loading.has(name);
    if (isLoading) console.warn(`UIManager ${operation} error: ${name} is loading!`);
    return isLoading;
  }
}

const tellWait = (state: WaitState) => Zorv.eventManager.emit(UIManager.EVENT_WAIT, state);

async function loadClass(registration: Registration) {
  registration.windowClass ??= await underWay(registration.load());
  return registration.windowClass;
}

/** The window's component, as large as the screen and in front of all others; null if it cannot be loaded. */
async function createView(window: UIBaseWindow) {
  window.init();
  const { bundleName = DEFAULT_BUNDLE, pkgName, resName } = window.assetConfig;
  const isLoaded = await Zorv.resourceManager.loadUIPackageSync(AssetUtility.decodeUrl(bundleName, pkgName));
  const component = isLoaded ? itemAddress(pkgName, resName) : '';
  await drawPictures(component);
  const view = createObject(component);
  const root = UIRoot.current;
  if (!view || !root) return null;
  root.add(view);
  view.x = 0;
  view.y = 0;
  view.width = root.width;
  view.height = root.height;
  view.pinX = 'stretch';
  view.pinY = 'stretch';
  return view;
}
