/*
 * Plays talks and guide masks on the real main screen, with game time moved on by `game.run` and
 * taps sent to nodes or to fixed places. The talk tests cover typing, the end callback, speakers
 * and taps that come too fast. The mask tests use `pointAt`, whose `follow` reads the button's
 * area afresh at each call, and check what can be tapped, what gets covered and when the mask
 * goes. The last ones measure the area that `litAreaOf` gives for a button.
 */
import { game } from '@engine/game';
import type { Node } from '@engine/node';
import { fingerOn, tapOn } from '@engine/testing';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import { type UILoader, type UIPanel, UIRoot, type UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { guardTaps } from '@/framework/tap-guard';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { ItemId, UIName } from '@/game/common/vocabulary';
import { showItemRewards } from '@/game/items/reward-pop-ups';
import { MsgPrompt } from '@/game/widgets/msg-prompt';
import { PlantingState } from '@/services/flowers-planting';
import { coveredText, litAreaOf, textsOf } from './lit-area';
import { GuideMaskType } from './ui-guide-mask-controller';

const { DIALOG, GUIDE_MASK, RESTAURANT } = UIName;
const GREETING = 10000;
const CHEF = 1001;
const text = (name: UIName, path: string) => viewOf(name).child<UIText>(path)!.text;
const lineOf = (id: number) => I18n.t(Configs.get('DialogueConfig', id)!.Dialogue);

test('a talk types line after line; its end is heard once, before it closes', async () => {
  await openMainScreen();
  // The expectation inside runs at the moment of the call: the talk must still be open when its
  // end is told.
  const onEnd = vi.fn(() => expect(Zorv.uiManager.isOpen(DIALOG)).toBe(true));
  await Zorv.uiManager.show(DIALOG, GREETING, onEnd);
  // At 0.08 s a letter about six letters are there by now, so the line has begun but is not whole.
  await game.run(0.5);
  const [whole, begun] = [lineOf(GREETING), text(DIALOG, 'lbTalk')];
  expect([whole.startsWith(begun), begun.length < whole.length]).toEqual([true, true]);
  // The first tap only completes the line, so the talk is still at the greeting afterwards.
  await tap(DIALOG, 'btnNext');
  expect(text(DIALOG, 'lbTalk')).toBe(whole);

  const heard = [whole];
  while (Zorv.uiManager.isOpen(DIALOG)) {
    // Long enough to type 125 letters, so that the next tap goes on instead of completing the
    // line.
    await game.run(10);
    heard.push(text(DIALOG, 'lbTalk'));
    expect(onEnd).not.toHaveBeenCalled();
    await tap(DIALOG, 'BtnMask');
  }
  // The greeting was noted twice, once before the loop and once in its first round, so the first
  // entry is dropped.
  expect(heard.slice(1)).toEqual([GREETING, 20001, 20002, 20003].map(lineOf));
  expect(onEnd).toHaveBeenCalledOnce();
});

test('the tap that takes a reward card off a talk leaves the words to be read', async () => {
  await openMainScreen();
  await Zorv.uiManager.show(DIALOG, GREETING);
  // The line is whole before the card comes. Otherwise the tap would merely complete it, and the
  // test would not show that the card holds the talk back.
  await game.run(10);
  await showItemRewards({ id: ItemId.GEM, nums: 5 });
  await game.run(1.5);
  await tap(DIALOG, 'BtnMask');
  expect([Zorv.uiManager.isOpen(UIName.REWARDS), text(DIALOG, 'lbTalk')]).toEqual([false, lineOf(GREETING)]);
  await tap(DIALOG, 'BtnMask');
  await game.run(10);
  expect(text(DIALOG, 'lbTalk')).not.toBe(lineOf(GREETING));
});

test.each([0.25, 0.45])(
  'whoever taps on every %d s goes on in a talk at once, and taps nothing behind it',
  async (pace) => {
    await openMainScreen();
    const shop = vi.fn();
    viewOf(RESTAURANT).child('btnShop')!.on('tap', shop);
    const talk = async () => {
      await Zorv.uiManager.show(DIALOG, GREETING);
      await game.run(0.4);
      // The place is taken while the button exists; the same finger can go on tapping there after
      // the talk has closed.
      const tapThere = fingerOn(viewOf(DIALOG).child('btnNext')!.node);
      for (let taps = 1; ; taps++) {
        tapThere();
        if (!Zorv.uiManager.isOpen(DIALOG)) return { taps, tapThere };
        await game.run(pace);
      }
    };
    const { taps, tapThere } = await talk();
    // Two for each line.
    expect(taps).toBeLessThanOrEqual(8);
    // The first talk leaves a guard against taps behind. It must not swallow any tap of the second
    // talk, or this one would need more.
    expect((await talk()).taps).toBe(taps);
    // At the slower pace these taps last 4 × 0.45 = 1.8 s, far longer than the pause of 0.6 s that
    // frees the shop below. So each tap that comes too soon has to prolong the guard.
    for (let tap = 0; tap < 4; tap++) {
      await game.run(pace);
      tapThere();
    }
    expect(shop).not.toHaveBeenCalled();
    await game.run(0.6);
    tapThere();
    expect(shop).toHaveBeenCalledOnce();
  },
);

test.each([
  ['an unknown dialogue', -1, () => {}],
  ['a talk that something else closes', GREETING, () => Zorv.uiManager.closeAll()],
])('%s holds nobody up', async (_, id, act) => {
  await openMainScreen();
  const onEnd = vi.fn();
  await Zorv.uiManager.show(DIALOG, id, onEnd);
  // An unknown id closes the window by a timer of its own, which needs game time to run.
  await game.run(1);
  act();
  // Exactly one call: the callback is dropped before it is called, so that closing after the end
  // cannot tell it again.
  expect([onEnd.mock.calls.length, Zorv.uiManager.isOpen(DIALOG)]).toEqual([1, false]);
});

test('whoever owns a line says it, or a narrator does', async () => {
  await openMainScreen();
  const row = Configs.get('DialogueConfig', GREETING)!;
  const owners: [number[], string][] = [
    [[1, CHEF], 'skin_1001'],
    [[2, 20], 'diner'],
    [[2, 9999], 'speaker_maple'],
  ];
  // No diner has the id 9999, so the narrator of the row's `RoleType` speaks instead.
  for (const [Owner, picture] of owners) {
    // Only the next look-up gets the changed owner, which is the one in the controller's `onShow`.
    // Later calls reach the real tables again.
    vi.spyOn(Configs, 'get').mockReturnValueOnce({ ...row, Owner } as never);
    await Zorv.uiManager.show(DIALOG, GREETING);
    expect(viewOf(DIALOG).child<UILoader>('rightIcon')!.url).toContain(picture);
    await game.run(1);
    await Zorv.uiManager.close(DIALOG);
  }
});

/** Opens the mask over a button of the main screen. */
async function pointAt(name: string, dialogId?: number) {
  const button = viewOf(RESTAURANT).child(name)!;
  // Once `leave` has turned this off, `follow` gives null, which the mask takes for a target that
  // is gone.
  let isThere = true;
  const guideType = dialogId ? GuideMaskType.SPOKEN : GuideMaskType.SILENT;
  await Zorv.uiManager.show(GUIDE_MASK, { guideType, dialogId, follow: () => (isThere ? button.area : null) });
  await game.run(0.5);
  return {
    button,
    leave: () => {
      isThere = false;
    },
  };
}

test('only what a mask shows can be tapped; it follows its target, and ends with it', async () => {
  await openMainScreen();
  const { button, leave } = await pointAt('btnTask');
  const hole = () => viewOf(GUIDE_MASK).child('rectMask')!.area;
  expect(hole()).toEqual(button.area);
  button.y -= 300;
  // A few frames are enough, because the mask asks `follow` at every frame.
  await game.run(0.1);
  expect(hole()).toEqual(button.area);

  // This tap beside the target comes soon after the mask has opened, so it is swallowed and the
  // mask stays.
  tapOn(viewOf(RESTAURANT).child('Lv')!.node);
  await game.run(1);
  expect(Zorv.uiManager.getTop()!.uiname).toBe(GUIDE_MASK);
  tapOn(button.node);
  await game.run(1);
  expect(Zorv.uiManager.getTop()!.uiname).toBe(UIName.TASK);
  leave();
  await game.run(0.1);
  expect(Zorv.uiManager.isOpen(GUIDE_MASK)).toBe(false);
});

test('a tap beside the target closes the mask, but none that was meant for what was there before', async () => {
  await openMainScreen();
  await pointAt('btnTask');
  const tapBeside = () => tapOn(viewOf(RESTAURANT).child('Lv')!.node);
  // Only 0.5 s have passed since the mask opened, so this tap still counts as meant for what was
  // there before.
  tapBeside();
  expect(Zorv.uiManager.isOpen(GUIDE_MASK)).toBe(true);
  await game.run(1);
  tapBeside();
  expect(Zorv.uiManager.isOpen(GUIDE_MASK)).toBe(false);
});

test('whoever still taps for the talk before does not close the mask, but is heard where it points', async () => {
  await openMainScreen();
  const task = viewOf(RESTAURANT).child('btnTask')!;
  const tapOnAt = async (node: Node) => {
    const tapThere = fingerOn(node);
    // The first tap falls on a locked screen, as at the change from one step to the next; five
    // more follow at 0.25 s each, while the mask opens.
    Zorv.Utility.lockScreen(0.1);
    tapThere();
    guardTaps('replaced');
    void Zorv.uiManager.show(GUIDE_MASK, { guideType: GuideMaskType.SILENT, follow: () => task.area });
    for (let tap = 0; tap < 5; tap++) {
      await game.run(0.25);
      tapThere();
    }
  };
  await tapOnAt(UIRoot.current!.node);
  expect(Zorv.uiManager.getTop()!.uiname).toBe(GUIDE_MASK);
  await Zorv.uiManager.close(GUIDE_MASK);
  await game.run(1);
  // The same hasty taps, now on the target: the guard leaves out the hole, so the button hears
  // them.
  await tapOnAt(task.node);
  await game.run(1);
  expect(Zorv.uiManager.getTop()!.uiname).toBe(UIName.TASK);
});

test.each(['btnDecoration', 'btnTask', 'Lv'])('neither words nor hand cover %s', async (name) => {
  await openMainScreen();
  const { button } = await pointAt(name, 10010);
  const mask = viewOf(GUIDE_MASK);
  const parts = ['lbTalk1', 'rightIcon', 'hand', 'hand1'].map((part) => mask.child(part)!);
  const covering = parts.filter(({ node, area }) => node.running && overlaps(area, button.area));
  expect(covering.map((part) => part.name)).toEqual([]);
  // The words, the portrait and one of the two hands. Without this count the test would also pass
  // if nothing were shown at all.
  expect(parts.filter(({ node }) => node.running)).toHaveLength(3);
});

type Area = UIPanel['area'];
/**
 * Areas that only touch do not overlap: one that ends at x = 100 is clear of one that begins
 * there.
 */
const overlaps = (a: Area, b: Area) =>
  a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;

test('a toast makes room for the words of a mask', async () => {
  await openMainScreen();
  await MsgPrompt.getInstance().addMsg('A toast that takes a while to read');
  const toasts = () => game.stage.find('__MsgPrompt__')!.children.length;
  // A mask without words leaves the toast alone; only the second one, with a dialogue, ends it.
  await pointAt('btnTask');
  expect(toasts()).toBe(1);
  await Zorv.uiManager.close(GUIDE_MASK);
  await pointAt('btnTask', 10010);
  await game.run(0.1);
  expect(toasts()).toBe(0);
});

test('while somebody only says something, the player goes on', async () => {
  await openMainScreen();
  const isSaid = vi.fn();
  await Zorv.uiManager.show(GUIDE_MASK, { guideType: GuideMaskType.TALK, dialogId: 10012, callback: isSaid });
  // No game time passes before this: the callback is heard as soon as the line stands there, not
  // when the player has read it.
  expect([isSaid.mock.calls.length, text(GUIDE_MASK, 'lbTalk2')]).toEqual([1, lineOf(10012)]);
  await tap(RESTAURANT, 'btnTask');
  await game.run(1);
  expect(Zorv.uiManager.isOpen(UIName.TASK)).toBe(true);
});

test.each([
  ['takes in the caption below it', UIName.DISH_INSPIRATION_QUICKRETURNS, 'btnDraw', [], [false, true]],
  ['takes in the price above it', UIName.DISH_INSPIRATION_UPGRADE, 'btnUse', [], [true, false]],
  [
    'cuts no row that only begins above it',
    UIName.GARDEN_PLANT,
    'Harvest.BtnHarvestOne',
    [PlantingState.Harvest, { x: 540, y: 900 }],
    [false, false],
  ],
])('the light of a button %s', async (_, name, path, args, reach) => {
  await openMainScreen();
  await Zorv.uiManager.show(name, ...args);
  await game.run(1);
  const button = viewOf(name).child(path)!;
  const { area } = button;
  const lit = litAreaOf(button);
  // How far the light reaches below the button. A button from 500 to 600 with light from 492 to
  // 642 gives 642 - 600 = 42 below, and 8 above.
  const below = lit.y + lit.height - area.y - area.height;
  // The margin alone gives 8 on each side. More than 20 means that something beside the button was
  // taken in.
  expect([area.y - lit.y, below].map((part) => part > 20)).toEqual(reach);
});

test('the light takes in the whole caption, also where that is wider than its button', async () => {
  await openMainScreen();
  const button = viewOf(RESTAURANT).child('btnDecoration')!;
  const [caption] = textsOf(button);
  caption!.text = 'Decorations';
  const { width, height } = caption!.lettersArea;
  // If the caption fitted into the button, the next check would prove nothing.
  expect(width).toBeGreaterThan(button.width);
  // The covered part equals the whole area of the letters, so nothing of the caption is cut off.
  expect(coveredText(button, litAreaOf(button))).toBeCloseTo(width * height);
});
