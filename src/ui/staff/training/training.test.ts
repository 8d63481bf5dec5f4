/*
 * Plays the training from the roster to the new star, with real taps and a test server. The three
 * tests cover a paid training under hasty taps, a purse emptied by one star, and the cases in
 * which nothing can be bought. The pauses give windows and replies time, so the order of taps and
 * pauses is part of what is tested.
 */
import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIList, UIText } from '@uikit';
import { expect, test } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { ItemId, UIName } from '@/game/common/vocabulary';
import { StatType } from '@/models/skills/stat-type';
import { StaffModel } from '@/models/staff/staff-model';
import { trainingCost } from './train';

const { STAFF_ROSTER, STAFF_DETAILS, STAFF_TRAINING, QUICK_SHOP, ITEM_GET_WAY } = UIName;
const isOpen = (window: UIName) => viewOf(window)?.node.running === true;

/** Opens the card of the first one in the roster, then the training. */
async function openTraining() {
  await Zorv.uiManager.show(STAFF_ROSTER);
  await game.run(0.6);
  // Row 0 is the heading, so the first employee sits in row 1.
  tapOn(viewOf(STAFF_ROSTER).child<UIList>('list')!.cellAt(1)!.child('item0')!.node);
  await game.run(0.6);
  await tap(STAFF_DETAILS, 'BtnTraining');
  await game.run(1);
  return GameSystem.get(StaffModel).staffHaveList![0]![0]!;
}

test('from the roster to one more star, for what it says it costs', async () => {
  const session = await openMainScreen();
  const trainee = await openTraining();
  // Read before the training, while the next stats still describe the star about to be earned.
  const gain = trainee.getNextStats().find(({ id }) => id === StatType.Service)!.value;
  const view = viewOf(STAFF_TRAINING);
  const cost = view.child<UIList>('CostList')!.cellAt(0)!.child<UIText>('NeedNums')!.text;
  const before = session.player.bag[ItemId.COIN]!;
  tapOn(view.child('BtnTraining')!.node);
  // Three taps follow within a tenth of a second, yet the level ends at 2 and the cost is taken
  // once.
  tapOn(view.child('BtnTraining')!.node);
  await game.run(0.1);
  tapOn(view.child('BtnTraining')!.node);
  await game.run(0.6);
  expect([trainee.level, trainee.serviceScore]).toEqual([2, gain]);
  // The first character of the shown cost is not part of the number and is cut off.
  expect(session.player.bag[ItemId.COIN]).toBe(before - Number(cost.slice(1)));
  expect(view.controller('ItemStarLv3.Lv')!.page).toBe(2);
});

test('whoever spends all he has on a star and taps twice sees it, not where to get more', async () => {
  const session = await openMainScreen();
  const trainee = await openTraining();
  session.server.change(session.player, ({ player }) => {
    // The bag gets exactly the cost of one star, so the first training leaves nothing of what it
    // takes.
    for (const { id, nums } of trainingCost(trainee)) player.bag[id] = nums;
  });
  // The change was made on the server; the game learns of it with this request.
  await session.net.reqGetBag();
  const tops: unknown[] = [];
  // The second tap comes half a second after the first and must not open the shop over the new
  // star. The third comes 1.5 seconds later and does open it, as the coins are gone.
  for (const pause of [0.5, 1.5, 0.5]) {
    tapOn(viewOf(STAFF_TRAINING).child('BtnTraining')!.node);
    await game.run(pause);
    tops.push(Zorv.uiManager.getTop()?.uiname);
  }
  expect([trainee.level, tops]).toEqual([2, [STAFF_TRAINING, STAFF_TRAINING, QUICK_SHOP]]);
});

test('who lacks something is led there; the arrows go round; with all stars nothing is sold', async () => {
  const session = await openMainScreen({
    change: ({ bag, employees }) => {
      const [first] = employees as [(typeof employees)[0]];
      // The roster gets one employee at level 6, with all stars, and one at level 5, who can still
      // be trained.
      employees.push({ ...structuredClone(first), uniqueId: 70, SlotId: 4, level: 6 });
      first.level = 5;
      bag[ItemId.COIN] = 0;
      bag[ItemId.TRAINING_MANUAL] = 0;
    },
  });
  const name = () => viewOf(STAFF_TRAINING).child<UIText>('lbName')!.text;
  const trainee = await openTraining();
  const first = name();
  await tap(STAFF_TRAINING, 'BtnTraining');
  await game.run(0.5);
  // Coins and manuals are both lacking, but coins are checked first, so the shop opens and the
  // level stays at 5.
  expect([trainee.level, isOpen(QUICK_SHOP)]).toEqual([5, true]);
  await Zorv.uiManager.close(QUICK_SHOP);

  session.server.change(session.player, ({ player }) => {
    // Now the coins suffice and just the manual is lacking, which leads to the other window.
    player.bag[ItemId.COIN] = 5000;
  });
  await session.net.reqGetBag();
  await tap(STAFF_TRAINING, 'BtnTraining');
  await game.run(0.5);
  expect(isOpen(ITEM_GET_WAY)).toBe(true);
  await Zorv.uiManager.close(ITEM_GET_WAY);

  await tap(STAFF_TRAINING, 'BtnRightArrorw');
  expect(viewOf(STAFF_TRAINING).controller('Maxlevel')!.page).toBe(2);
  // Somebody with all stars has no upgrade cost, so the list is empty.
  expect(viewOf(STAFF_TRAINING).child<UIList>('CostList')!.count).toBe(0);
  await tap(STAFF_TRAINING, 'BtnRightArrorw');
  // With two employees, the second step to the right comes back to the first.
  expect(name()).toBe(first);
});
