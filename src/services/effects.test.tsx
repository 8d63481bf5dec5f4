/*
 * Checks the flights that EffectManager draws for items, numbers and scores, and the text
 * countdown of TweenUtil. Before each test the game starts afresh with one small prefab for the
 * effects, and a counter node is registered as the place where coins land. The tests launch
 * effects, let game time pass with game.run, and then read what hangs under the manager's node.
 * Window openings are imitated by emitting the UI manager's event, without a real window.
 */
import { emoji, game, Label, Node, Prefab, RichText, Sprite } from '@engine';
import { addBundle } from '@engine/testing';
import { UIText } from '@uikit';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import { UIManager } from '@/framework/ui/ui-manager';
import { ItemId, UIName } from '@/game/common/vocabulary';
import { EffectManager } from './effect-manager';
import { TweenUtil } from './tween-util';

let effects: EffectManager;
let counter: Node;

beforeEach(async () => {
  freshGame();
  vi.spyOn(Zorv.audioManager, 'playOneShot').mockReturnValue(undefined as never);
  // Resolves without setting a frame, so an icon's picture stays whatever the effect itself gave
  // it; the test with the clover relies on this.
  vi.spyOn(Zorv.resourceManager, 'setSpriteFrameAsync').mockResolvedValue(undefined);
  const line = (
    <node>
      <node name="Icon">
        <Sprite />
      </node>
      <node name="Text">
        <Label />
      </node>
    </node>
  );
  addBundle('common_bundle', {
    'Effects/ItemEffect': new Prefab(line),
    'Effects/NumbersEffect': new Prefab(line),
    'Effects/ScoreEffect': new Prefab(line),
  });
  effects = EffectManager.getInstance();
  await game.run(0.1);
  counter = new Node();
  game.scene.add(counter);
  effects.addEndPoint(ItemId.COIN, { x: 0, y: 800 }, counter);
});

/**
 * Read anew at each call, since effects come and go; a flight that has ended must no longer be a
 * child here.
 */
const flying = () => game.scene.find('[EffectManager]')!.children;
const texts = () => flying().map((node) => node.search(Label)!.text);

describe('EffectManager', () => {
  // The rows fit one icon per ten coins, rounded up, with ten at most: 25 gives 3, 95 gives 10,
  // and 1000 still gives 10.
  test.each([
    [1, 1],
    [25, 3],
    [95, 10],
    [1000, 10],
    [0, 0],
  ])('%d coins fly as %d icons', (amount, icons) => {
    effects.itemFlyInMainUI(ItemId.COIN, amount, { x: 0, y: 0 });
    expect(flying()).toHaveLength(icons);
  });

  test('the counter breathes from the first arrival to the last', async () => {
    const done = vi.fn();
    effects.itemFlyInTarget(ItemId.COIN, 95, { x: 0, y: 0 }, done);
    await game.run(0.7);
    // At 0.7 s some coins have landed, so the counter is enlarged, but the callback waits for the
    // last one. By 1.7 s the scale is back at 1.
    expect([counter.scale > 1, done.mock.calls.length]).toEqual([true, 0]);
    await game.run(1);
    expect([counter.scale, done.mock.calls.length, flying().length]).toEqual([1, 1, 0]);
    // With nothing to fly the callback must come at once: no game time passes before the next
    // check.
    effects.itemFlyInTarget(ItemId.COIN, 0, { x: 0, y: 0 }, done);
    expect(done).toHaveBeenCalledTimes(2);
  });

  test('coins in the air arrive unseen when a window opens, and the next ones can be seen', async () => {
    const done = vi.fn();
    effects.itemFlyInTarget(ItemId.COIN, 95, { x: 0, y: 0 }, done);
    Zorv.eventManager.emit(UIManager.EVENT_OPENING, UIName.TASK);
    // The set holds one value only if every icon is hidden, and it would be empty if the icons had
    // been removed instead.
    expect(new Set(flying().map(({ opacity }) => opacity))).toEqual(new Set([0]));
    await game.run(2);
    effects.itemFlyInTarget(ItemId.COIN, 95, { x: 0, y: 0 });
    expect([done.mock.calls.length, flying()[0]!.opacity]).toEqual([1, 255]);
  });

  test('an item that the world has no picture of flies as lists show it; nothing looks like what flew before', async () => {
    const clover = emoji('four-leaf-clover');
    vi.spyOn(RichText, 'pictureAt').mockReturnValue(clover);
    effects.addEndPoint(ItemId.GARDEN_CURRENCY, { x: 0, y: 800 }, counter);
    effects.itemFly(ItemId.GARDEN_CURRENCY, [{ x: 0, y: 0 }]);
    const picture = () => flying()[0]!.search(Sprite)!.picture;
    expect(picture()).toBe(clover);
    // Lets the clover's flight end, so that the first child is the coin launched next. A clover
    // there would be left over from the earlier flight.
    await game.run(2);
    effects.itemFly(ItemId.COIN, [{ x: 0, y: 0 }]);
    expect(picture()).toBeNull();
  });

  test('numbers have their sign; under a window the main screen shows none', () => {
    for (const value of [7, -5, 0]) effects.numbersFlyInMainUI(null, value, { x: 0, y: 0 });
    expect(texts()).toEqual(['+7', '-5', '+0']);
    vi.spyOn(Zorv.uiManager, 'isMainCovered').mockReturnValue(true);
    effects.numbersFlyInMainUI(null, 9, { x: 0, y: 0 });
    effects.scoreFly(null, 'A', { x: 0, y: 0 }, 0);
    // The first three texts are still the numbers, as no time has passed. The 9 added nothing,
    // while the score came through even under a window, with its 0 shown.
    expect(texts().slice(3)).toEqual(['[color=#dc8629]A[/color] [color=#6cac27]0[/color]']);
  });

  test('what rises ends when a window opens, but not when somebody speaks, and can rise again', async () => {
    effects.numbersFlyInMainUI(null, 7, { x: 0, y: 0 });
    effects.scoreFly(null, 'A', { x: 0, y: 0 }, 5);
    await game.run(0.5);
    effects.scoreFly(null, 'B', { x: 0, y: 0 }, 5, 1);
    // A dialog leaves all three effects in place; the task window then removes them at once,
    // including the one just started.
    Zorv.eventManager.emit(UIManager.EVENT_OPENING, UIName.DIALOG);
    expect(flying().length).toBe(3);
    Zorv.eventManager.emit(UIManager.EVENT_OPENING, UIName.TASK);
    expect(flying()).toEqual([]);
    effects.numbersFlyInMainUI(null, 8, { x: 0, y: 0 });
    await game.run(0.5);
    expect(texts()).toEqual(['+8']);
  });
});

test('a countdown shows the time left and calls back at its end', async () => {
  const [text, done] = [new UIText(), vi.fn()];
  game.stage.add(text.node);
  TweenUtil.guiCountdown(text, 0, done, 'mm:ss');
  expect(text.text).toBe('00:00');
  // Replaces the countdown of 0, which showed 00:00. After 29.5 s there are 60.5 s left, shown as
  // 01:00, and the callback has not been called; 61 s later the end has passed and it was called
  // exactly once.
  TweenUtil.guiCountdown(text, 90, done, 'mm:ss');
  await game.run(29.5);
  expect([text.text, done.mock.calls.length]).toEqual(['01:00', 0]);
  await game.run(61);
  expect([text.text, done.mock.calls.length]).toEqual(['00:00', 1]);
});
