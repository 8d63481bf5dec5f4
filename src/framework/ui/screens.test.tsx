/** @jsxImportSource @uikit */
import { AudioSource, Sound } from '@engine/audio';
import { game } from '@engine/game';
import { host } from '@engine/host';
import { Node } from '@engine/node';
import { addBundle, answerRequests, fingerOn, tapOn } from '@engine/testing';
import {
  component,
  definePackage,
  type PageController,
  pages,
  setClass,
  type UIButton,
  type UIList,
  UIPackage,
  UIPanel,
  UIRoot,
  type UIText,
} from '@uikit';
import { beforeEach, expect, test, vi } from 'vitest';
import { BaseModel } from '@/framework/base-model';
import { freshGame } from '@/framework/fresh-game';
import type { Reply } from '@/framework/net/reply';
import { Utility } from '@/framework/utility';
import { bindable, bridgeable, notify, uiChild } from './binding-markers';
import { playClick } from './play-click';
import { UIBaseSubView } from './ui-base-sub-view';
import { UIBaseWindow } from './ui-base-window';
import { queued, UIManager } from './ui-manager';
import { UIViewModel } from './ui-view-model';

/**
 * Builds a small purse window with its model, view model and list cells, then opens, taps and
 * closes it through the window manager in a simulated game. Data runs from a reply into the model,
 * through `bridgeable` fields into the view model and through `bindable` members onto the window.
 * Taps go back as named events by way of `tells`, `onClick` and `notify`. Handlers along the way
 * write to a shared `log`, so the tests can compare the order of steps as well as their results.
 * The tests move game time forward themselves, and the seconds they choose decide what must have
 * happened by then.
 */
const state = pages('StateCtrl', 'poor', 'rich');
const Dish = component(
  <button width={200} height={100}>
    <text name="lbName" width={90} height={50} />
    <button name="btnEat" at={[100, 0, 100, 100]} />
  </button>,
);
const Purse = component(
  <panel width={1080} height={1920} pages={[state]}>
    <box name="Mask" width={1080} height={1920} />
    <panel name="frame" at={[100, 100, 800, 700]}>
      <text name="lbCoins" width={300} height={60} />
      <list name="dishes" at={[0, 400, 800, 200]} item={Dish} />
    </panel>
    <button name="btnSpend" at={[100, 300, 200, 100]} />
    <button name="btnTab" at={[400, 300, 200, 100]} selects={state.is('rich')} />
    <button name="BtnClose" at={[800, 100, 100, 100]} />
  </panel>,
);
const uiPackage = definePackage('UIPurse', { './purse.tsx': { Dish, Purse } });

/**
 * Handlers look this variable up when they run, so a test can assign a new array halfway and
 * compare only what comes after.
 */
let log: unknown[];

class PurseModel extends BaseModel {
  @notify() coins = 0;
  @notify() dishes: string[] = [];

  /**
   * Each write tells the observers before the next statement runs, which is why 'coins 28' is
   * logged ahead of 'model'. A reply without dishes leaves the list as it is.
   */
  override onNetworkResponse(_path: string, reply: Reply & { coins: number; dishes?: string[] }) {
    this.coins = reply.coins;
    if (reply.dishes) this.dishes = reply.dishes;
    log.push('model');
  }
}

class PurseViewModel extends UIViewModel {
  /** In another order than the window's members. */
  empty = '';
  unknown: string | null = null;
  isRich = false;
  @bridgeable(PurseModel, 'coins') coins = 0;
  @bridgeable(PurseModel, 'dishes') dishes: string[] = [];
  /**
   * An arrow function, because it is handed out as a bare handler and still needs the view model
   * as `this`. By the time the request returns, the model has taken the reply and `coins` has
   * followed it: 28 > 10 makes `isRich` true.
   */
  spend = async (amount: number, answer: (text: string) => void) => {
    await Zorv.netManager.request('/purse/spend', { amount });
    this.isRich = this.coins > 10;
    log.push('caller');
    answer('spent');
  };

  override async onShow(...args: unknown[]) {
    log.push(['view model shown', ...args]);
    this.watch(Zorv.modelManager.getModel(PurseModel));
    // Never resolves, so the tests that open this window also prove that opening does not wait for
    // `onShow` to finish. The models must therefore be watched before this line.
    await new Promise(() => {});
  }

  override onClose() {
    this.unwatchAll();
  }

  override listNotificationInterests() {
    // Makes a handler that logs the event's name in front of its arguments, so that a tap on the
    // second dish reads as ['order', 'cake'].
    const note =
      (event: string) =>
      (...args: unknown[]) =>
        log.push([event, ...args]);
    return [
      { eventType: 'spend', handler: this.spend },
      ...['open', 'eat', 'order', 'turn'].map((event) => ({ eventType: event, handler: note(event) })),
    ];
  }
}

class DishCell extends UIBaseSubView {
  @uiChild('lbName') lbName!: UIText;
  @uiChild({ name: 'btnEat', tells: 'eat' }) btnEat!: UIButton;

  /**
   * Gets the list's item, since a list with `classType` and no `onRender` calls `show(item)` on
   * each cell. That same item is put in front of the arguments when the cell's button tells 'eat'.
   */
  override onShow(name: string) {
    this.lbName.text = name;
  }
}

class PurseWindow extends UIBaseWindow {
  @uiChild('frame.lbCoins') @bindable(PurseViewModel, 'coins') lbCoins!: UIText;
  @uiChild({ name: 'StateCtrl', tells: 'turn' }) stateCtrl!: PageController;
  /**
   * The method is returned unbound; it still runs on the window, because the tap is registered
   * with the owner as its target.
   */
  @uiChild({ name: 'btnSpend', onClick: (window: PurseWindow) => window.onSpend }) btnSpend!: UIButton;
  @uiChild({ name: 'frame.dishes', classType: DishCell, tells: 'order' })
  @bindable(PurseViewModel, 'dishes')
  dishes!: UIList<string>;
  /**
   * Names a child that does not exist: nothing is assigned, and the member keeps its initial null.
   */
  @uiChild('nowhere') missing: UIText | null = null;
  @bindable(PurseViewModel, 'unknown') title = 'own title';
  @bindable(PurseViewModel, 'empty') text: string | null = null;

  constructor() {
    super();
    this._assetConfig = { pkgName: 'UIPurse', resName: 'Purse' };
  }

  /**
   * A bound method is called with the view model itself instead of the value, so it reads the
   * field on its own.
   */
  @bindable(PurseViewModel, 'coins') onCoins(viewModel: PurseViewModel) {
    log.push(`coins ${viewModel.coins}`);
  }

  @bindable(PurseViewModel, 'isRich') onRich(viewModel: PurseViewModel) {
    log.push(`rich ${viewModel.isRich}`);
    // Turns the page without raising 'change'; otherwise 'turn' would be logged here as if the
    // player had chosen the tab.
    this.stateCtrl.showQuietly(viewModel.isRich ? 1 : 0);
  }

  private onSpend() {
    this.notify('spend', 2, (answer: string) => log.push(answer));
  }
}

class MainWindow extends PurseWindow {
  protected override _isMain = true;
}

const windows = () => Zorv.uiManager;
const purse = () => windows().get('purse') as PurseWindow;
/**
 * The calls are already under way when they arrive here. The half second that follows outlasts the
 * opening animation and the input lock, which is gone 0.4 seconds after a window has come.
 */
const open = async (...calls: Promise<void>[]) => {
  await Promise.all(calls);
  await game.run(0.5);
};

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  // Comes before everything that reaches for `Zorv` or the scene, since the bundles, the model and
  // the windows are registered anew for each test.
  freshGame();
  const canvas = new Node('Canvas');
  game.scene.add(canvas);
  new UIRoot(canvas);
  addBundle('ui_bundle', { 'UIPurse/package': uiPackage });
  addBundle('sounds_bundle', {});
  Zorv.modelManager.addModel(PurseModel);
  for (const name of ['purse', 'second', 'third', 'fourth'])
    windows().add(name, PurseViewModel, async () => PurseWindow);
  windows().add('main', PurseViewModel, async () => MainWindow);
  log = [];
});

test('a value goes from the reply to the screen and a tap goes back, before the caller goes on', async () => {
  host.createRequest = answerRequests(async ({ body }) => {
    const coins = 30 - JSON.parse(body).amount;
    return { status: 200, text: JSON.stringify({ code: 0, coins, dishes: ['soup', 'cake'] }) };
  });
  await open(windows().show('purse', 'from', 'shop'));
  // 'rich' precedes 'coins' although the window declares `onCoins` first: values arrive in the
  // order of the view model's fields.
  expect(log).toEqual([['view model shown', 'from', 'shop'], 'rich false', 'coins 0']);
  log = [];
  tapOn(purse().btnSpend.node);
  await game.run(0.1);
  // The request carries 2, so the answer holds 30 - 2 = 28 coins. The model and the window have it
  // before the code that waited for the request goes on, and `isRich` follows from the new amount.
  expect(log).toEqual(['coins 28', 'model', 'rich true', 'caller', 'spent']);
  expect(purse().lbCoins.text).toBe('28');
  expect(purse().stateCtrl.page).toBe(1);
  expect(purse().dishes.cellAt<DishCell>(1)!.lbName.text).toBe('cake');
});

test('one word in a marker tells the view model, with what was tapped', async () => {
  Zorv.modelManager.getModel(PurseModel)!.dishes = ['soup', 'cake'];
  await open(windows().show('purse'));
  const sounds = vi.spyOn(Zorv.audioManager, 'playOneShot').mockResolvedValue();
  log = [];
  const cell = purse().dishes.cellAt<DishCell>(1)!;
  tapOn(cell.btnEat.node);
  tapOn(cell.lbName.node);
  tapOn(purse().view.child('btnTab')!.node);
  // The button in the cell stops the touch, so its tap does not also raise 'order'. A tap on the
  // text beside it does reach the list, which adds the tapped item; the page controller adds its
  // new page.
  expect(log).toEqual([
    ['eat', 'cake'],
    ['order', 'cake'],
    ['turn', 1],
  ]);
  expect(sounds.mock.calls.flat()).toEqual(['dianji', 'dianji', 'Page@Turning']);
});

test('a window gets every field that is not null, and keeps its own value for the others', async () => {
  await open(windows().show('purse'));
  expect([purse().title, purse().text, purse().missing]).toEqual(['own title', '', null]);
  await windows().close('purse');
  // Written while the window is closed and nothing watches; the next opening has to fetch the
  // value.
  Zorv.modelManager.getModel(PurseModel)!.coins = 5;
  await open(windows().show('purse'));
  expect(purse().lbCoins.text).toBe('5');
  log = [];
  Zorv.modelManager.getModel(PurseModel)!.coins = 5;
  // The same value written again is still announced, because `notify()` marks the property to tell
  // about every write.
  expect(log).toEqual(['coins 5']);
});

test('a view model hears of the game only while its window is open', async () => {
  class Listener extends UIViewModel {
    override onShow() {
      this.on('rain', () => log.push('rain'), this);
    }
  }
  windows().add('roof', Listener, async () => PurseWindow);
  for (let time = 0; time < 2; time++) {
    await open(windows().show('roof'));
    Zorv.eventManager.emit('rain');
    await windows().close('roof');
    Zorv.eventManager.emit('rain');
  }
  // One entry for each opening. A listener that outlived its window would add entries for the
  // 'rain' after closing and be doubled in the second round.
  expect(log).toEqual(['rain', 'rain']);
});

test('the background closes a window only after its first moments, the button at once', async () => {
  await open(windows().show('purse'));
  // Half a second after the opening this tap is ignored; the same tap 0.6 seconds later closes the
  // window. The close button needs no such delay.
  tapOn(purse().view.child('Mask')!.node);
  expect(purse()).toBeDefined();
  await game.run(0.6);
  tapOn(purse().view.child('Mask')!.node);
  expect(purse()).toBeUndefined();
  await open(windows().show('purse'));
  tapOn(purse().view.child('BtnClose')!.node);
  expect(purse()).toBeUndefined();
});

test('the second tap of a double tap does not reach what lies behind the window that the first has closed', async () => {
  const { node } = UIRoot.current!;
  const behind = new Node();
  // Takes the size and anchor of the root, so that it lies under the whole window and would catch
  // any tap that gets through.
  Object.assign(behind, { width: node.width, height: node.height, anchorX: node.anchorX, anchorY: node.anchorY });
  const tapped = vi.fn();
  behind.on('tap', tapped);
  node.add(behind);
  await open(windows().show('purse'));
  // Keeps tapping the same place after the button has gone, where the node in `behind` is the next
  // to be hit.
  const tapThere = fingerOn(purse().view.child('BtnClose')!.node);
  tapThere();
  tapThere();
  expect([purse(), tapped.mock.calls.length]).toEqual([undefined, 0]);
  await game.run(0.4);
  tapThere();
  expect(tapped).toHaveBeenCalledOnce();
});

test('who goes on tapping for a window that has come by now taps nothing in it before he pauses', async () => {
  await windows().show('purse');
  await game.run(0.3);
  const tapThere = fingerOn(purse().view.child('BtnClose')!.node);
  // Taps fall at 0.3, 0.7 and 1.1 seconds, and each one is ignored. The one that counts comes 0.6
  // seconds after the last, so a gap of 0.4 does not pass for a pause while 0.6 does.
  for (let tap = 0; tap < 3; tap++) {
    tapThere();
    await game.run(0.4);
  }
  expect(purse()).toBeDefined();
  await game.run(0.2);
  tapThere();
  expect(purse()).toBeUndefined();
});

test('who never pauses is heard all the same before long', async () => {
  await windows().show('purse');
  await game.run(0.3);
  const tapThere = fingerOn(purse().view.child('BtnClose')!.node);
  // Taps every 0.25 seconds never leave a pause, yet one of at most ten must get through, 2.25
  // seconds after the first at the latest.
  for (let tap = 0; tap < 10 && purse(); tap++) {
    tapThere();
    await game.run(0.25);
  }
  expect(purse()).toBeUndefined();
});

test('input is locked while a window opens; its opening is announced after that', async () => {
  const announced: string[] = [];
  Zorv.eventManager.on(UIManager.EVENT_SHOW, (name) => announced.push(`show ${name}`));
  Zorv.eventManager.on(UIManager.EVENT_CLOSE, (name) => announced.push(`close ${name}`));
  const lock = () => Utility.findNodeByName(game.scene, '__LockScreen__');
  await windows().show('purse');
  // `show` resolves when the window is there but before its animation has begun, so it is still
  // invisible.
  expect([purse().view.alpha, purse().view.scaleX]).toEqual([0, 0]);
  await game.run(0.3);
  expect([purse().view.alpha, purse().view.scaleX, lock()?.alive]).toEqual([1, 1, true]);
  await game.run(0.1);
  expect(lock()).toBeNull();
  await windows().close('purse');
  expect(announced).toEqual(['show purse', 'close purse']);
});

test('waiting windows open one after another, a group before them', async () => {
  const openNow = () => ['main', 'purse', 'second', 'third', 'fourth'].filter((name) => windows().get(name));
  await open(windows().show('main'));
  // The main window does not hold up the queue, so 'purse' opens at once and 'second' waits behind
  // it.
  await open(windows().push('purse'), windows().push('second', 'a'));
  await windows().push('second', 'b');
  await windows().pushUnique('second', 'c');
  expect(openNow()).toEqual(['main', 'purse']);
  // The first of the group opens over 'purse' without waiting, and the whole group goes ahead of
  // the 'second' pushed earlier.
  await open(windows().showGroup([queued('third'), queued('fourth', 4)]));
  expect(openNow()).toEqual(['main', 'purse', 'third']);
  await open(windows().close('purse'));
  expect(openNow()).toEqual(['main', 'third', 'fourth']);
  await open(windows().close('third'));
  expect(openNow()).toEqual(['main', 'fourth']);
  log = [];
  await open(windows().close('fourth'));
  await open(windows().close('second'));
  // Three requests for 'second' were made while it waited. The one with 'a' keeps its turn, and
  // 'c' from `pushUnique` comes next in place of 'b'.
  expect(log.filter(Array.isArray)).toEqual([
    ['view model shown', 'a'],
    ['view model shown', 'c'],
  ]);
  windows().closeAll();
  expect(openNow()).toEqual(['main']);
});

test('a window that opens by itself rustles, unless something else is heard', async () => {
  addBundle('sounds_bundle', { dianji: new Sound(1, []), 'Window@Rustle': new Sound(1, []) });
  const play = vi.spyOn(AudioSource.prototype, 'once').mockImplementation(() => {});
  // Empties the record as it reads it, so each call returns only the sounds since the last one.
  const heard = () => play.mock.calls.splice(0).map(([sound]) => sound.name);
  await open(windows().show('purse'));
  expect(heard()).toEqual([]);
  await open(windows().close('purse'), windows().push('second'));
  expect(heard()).toEqual(['Window@Rustle']);
  // A click so shortly before keeps the rustle silent: `playRustle` plays nothing when another
  // sound was heard within the last 0.3 seconds.
  playClick();
  await open(windows().close('second'), windows().push('purse'));
  expect(heard()).toEqual(['dianji']);
});

test('a screen can close everything and open a window in the next statement', async () => {
  await open(windows().show('main'), windows().show('purse'), windows().show('second'));
  windows().closeAll();
  const opening = windows().push('purse');
  await open(opening);
  expect(windows().getTop()).toBe(purse());
  windows().closeExclude('main');
  // `isTop` does not count the main window, which is still open here.
  expect([windows().isTop(), windows().get('main') !== undefined]).toEqual([false, true]);
});

test('of what waits, only one window opens when several close at once', async () => {
  await open(windows().show('purse'), windows().show('second'));
  const waiting = [windows().push('third'), windows().push('fourth')];
  windows().closeAll();
  // Both promises resolve although 'fourth' stays in the queue, so awaiting a push does not mean
  // that its window has opened.
  await open(...waiting);
  expect([windows().isOpen('third'), windows().isOpen('fourth')]).toEqual([true, false]);
});

test('a window that is long in coming holds nobody up, and opens when it is there', async () => {
  const states: string[] = [];
  Zorv.eventManager.on(UIManager.EVENT_WAIT, (state) => states.push(state));
  let arrive = () => {};
  // Loading stays pending until the test calls `arrive`.
  const load = () => new Promise<typeof PurseWindow>((resolve) => (arrive = () => resolve(PurseWindow)));
  const isLocked = () => Utility.findNodeByName(game.scene, '__LockScreen__') !== null;
  windows().add('far', PurseViewModel, load);
  const opening = windows().show('far');
  const onClear = vi.fn();
  windows().onceClear(onClear);
  // Steps the frames in one go, without letting promises run in between: 0.6 seconds are 36
  // frames.
  const pass = (seconds: number) => {
    for (let frame = 0; frame < seconds * 60; frame++) game.step();
  };
  expect([isLocked(), states]).toEqual([true, []]);
  pass(0.6);
  expect([isLocked(), states, onClear.mock.calls.length]).toEqual([false, ['awaited'], 0]);
  pass(10);
  expect(onClear).toHaveBeenCalledOnce();
  void windows().show('far');
  expect([windows().isTop(), states]).toEqual([false, ['awaited', 'late', 'late']]);
  arrive();
  await open(opening);
  expect([states.includes('here'), windows().get('far')?.isValid]).toEqual([true, true]);
});

test('an open window or page that has nothing to show before the server answers says so, unless it is closed meanwhile', async () => {
  const states: string[] = [];
  Zorv.eventManager.on(UIManager.EVENT_WAIT, (state) => states.push(state));
  let answer = () => {};
  class AskingViewModel extends UIViewModel {
    override onShow() {
      return new Promise<void>((resolve) => (answer = resolve));
    }
    override listNotificationInterests() {
      return [{ eventType: 'turn', handler: () => this.awaitPage(this.onShow()) }];
    }
  }
  windows().add('asking', AskingViewModel, async () => PurseWindow);
  await windows().show('asking');
  await windows().close('asking');
  await game.run(1);
  // Closed before the wait was long enough to be announced, so neither 'awaited' nor 'here' is
  // sent.
  expect(states).toEqual([]);
  await open(windows().show('asking'));
  await game.run(1);
  expect(states).toEqual(['awaited']);
  answer();
  await game.run(0.1);
  expect(states.splice(0)).toEqual(['awaited', 'here']);
  windows().get('asking')!.notify('turn');
  await game.run(1);
  expect(states.splice(0)).toEqual(['awaited']);
  await windows().close('asking');
  // Closing ends an announced wait by itself; the answer that comes later must not send a second
  // 'here'.
  expect(states.splice(0)).toEqual(['here']);
  answer();
  await game.run(0.1);
  expect(states).toEqual([]);
});

test('a window that cannot be loaded or built leaves nothing behind', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  class FaultyView extends UIPanel {
    constructor() {
      super();
      throw new Error('faulty view');
    }
  }
  setClass('ui://UIPurse/Purse', FaultyView);
  await windows().show('purse');
  expect([purse(), Utility.findNodeByName(game.scene, '__LockScreen__')]).toEqual([undefined, null]);
  // Puts the plain panel back, so that the next window fails in its own `init` and not in its
  // view.
  setClass('ui://UIPurse/Purse', UIPanel);

  class FaultyWindow extends PurseWindow {
    override init() {
      throw new Error('faulty window');
    }
  }
  windows().add('faulty', PurseViewModel, async () => FaultyWindow);
  await windows().show('faulty');
  expect([windows().get('faulty'), Utility.findNodeByName(game.scene, '__LockScreen__')]).toEqual([undefined, null]);

  // The package is already loaded from the earlier attempts and has to be forgotten before the
  // empty bundle can make loading fail.
  UIPackage.removeAll();
  addBundle('ui_bundle', {});
  await windows().show('purse');
  expect(console.log).toHaveBeenCalledWith('Load ui fail', 'UIPurse', 'Purse');
  expect([purse(), Utility.findNodeByName(game.scene, '__LockScreen__')]).toEqual([undefined, null]);
  addBundle('ui_bundle', { 'UIPurse/package': uiPackage });
  // A failed load is not remembered: once the bundle is back, the same window opens.
  await open(windows().show('purse'));
  expect(purse().isValid).toBe(true);
});

test('a window that cannot be loaded holds up neither those behind it nor whoever waits until all is seen', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  windows().add('lost', PurseViewModel, () => Promise.reject(new Error('no such file')));
  const onClear = vi.fn();
  const opening = windows().showGroup([queued('lost'), queued('second')]);
  windows().onceClear(onClear);
  await open(opening);
  expect([windows().isOpen('second'), onClear.mock.calls.length]).toEqual([true, 0]);
  const pushed = [windows().push('lost'), windows().push('third')];
  await open(windows().close('second'), ...pushed);
  expect([windows().isOpen('third'), onClear.mock.calls.length]).toEqual([true, 0]);
  await windows().close('third');
  const last = windows().show('lost');
  windows().onceClear(onClear);
  await open(last);
  // The first call came when 'third' closed and nothing was left, the second when the only window
  // on its way failed to load.
  expect(onClear).toHaveBeenCalledTimes(2);

  await open(windows().show('purse'));
  await open(windows().show('lost'), windows().push('third'));
  // The failure of 'lost' must not start the queue while 'purse' is still open.
  expect(windows().isOpen('third')).toBe(false);
  await open(windows().showGroup([queued('lost'), queued('second')]));
  expect(windows().isOpen('second'), 'in front of the purse').toBe(true);
});
