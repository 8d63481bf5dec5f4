/*
 * Plays promotions through the real windows against a test server. `enter` prepares employees on
 * the server, and the tests then tap through the details, promotion and quality windows. They
 * check that a waiting outfit is put on, that the promised stats are the ones received, and that
 * without an outfit the button leads to the shop.
 */
import { game } from '@engine/game';
import { createEmployee } from '@server/rules/employees';
import type { Turn } from '@server/turn';
import { openFunctions } from '@test/fixtures/logged-in';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIList, UIText } from '@uikit';
import { expect, test } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { ItemId, UIName } from '@/game/common/vocabulary';
import { StatType } from '@/models/skills/stat-type';
import { getInitAllLevelServiceScore } from '@/models/staff/service-scores';
import { StaffModel } from '@/models/staff/staff-model';
import { staffLevels, topLevel } from '@/models/staff/staff-rows';

const { STAFF_DETAILS, STAFF_PROMOTION, STAFF_QUALITY_UPGRADE, SHOP, SHOP_WARDROBE } = UIName;

/**
 * Special people of the restaurant with an outfit that waits, and those between it and what they wear missing. `learnt`: points in
 * every stat. `worn`: an outfit that they have put on before.
 */
async function enter(...people: [staffId: number, quality: number, waiting: number, learnt?: number, worn?: number][]) {
  // The first opening only supplies a server and a player. The employees are then changed on the
  // server, and the second opening, with that same server, brings them to the client.
  const { server, player } = await openMainScreen({ change: openFunctions });
  server.change(player, (turn: Turn) => {
    turn.player.level = 20;
    for (const [staffId, quality, waiting, learnt = 0, worn] of people) {
      // Zero stands for no waiting outfit and gives an empty list.
      const skinsPendingActivation = waiting ? [waiting] : [];
      const employee = createEmployee(turn, staffId, quality);
      // Added to every attribute on top of what creation gave, as if the points had been trained.
      for (const attribute of employee.attributes) attribute.value += learnt;
      if (worn) employee.skins.push(worn);
      turn.player.employees.push({ ...employee, skinsPendingActivation });
    }
  });
  await openMainScreen({ server });
}
/**
 * Looks the employee up on each call, so the assertions after a promotion read the new state.
 */
const staff = (id: number) => GameSystem.get(StaffModel).getStaffById(id)!;
const hasDot = (button: string) => viewOf(STAFF_DETAILS).child(`${button}.redDot`)!.visible;

test.each([
  [7, 3, 704],
  [8, 3, 803],
  [101, 5, 10104],
])('an outfit won for free promotes %i, whatever comes before it', async (id, quality, outfit) => {
  await enter([id, quality, outfit]);
  await Zorv.uiManager.show(STAFF_DETAILS, staff(id).objectId);
  // The waiting outfit marks both buttons, and putting it on must clear both.
  expect(['BtnPromotion', 'BtnSkin'].map(hasDot)).toEqual([true, true]);
  await tap(STAFF_DETAILS, 'BtnPromotion');
  // Lets engine time pass, so that the next window is there before it is tapped.
  await game.run(0.6);
  await tap(STAFF_PROMOTION, 'BtnPromotion');
  await game.run(0.6);
  await tap(STAFF_QUALITY_UPGRADE, 'BtnClose');
  await game.run(0.6);
  // The expected quality is read from the outfit's row, so the test follows the configuration.
  expect([staff(id).usedSkin!.id, staff(id).quality]).toEqual([outfit, Configs.get('EmployeeSkin', outfit)!.Quality]);
  expect(['BtnPromotion', 'BtnSkin'].map(hasDot)).toEqual([false, false]);
});

// All four cases wait for outfit 803. From quality 3 the outfit between is missing, from quality 4
// it has been worn already; each is tried with 0 and with 20 learnt points.
test.each([
  [3, 0],
  [3, 20],
  [4, 0, 802],
  [4, 20, 802],
])(
  'a promotion from quality %i is worth what its window says, also to whoever has learnt %i points',
  async (from, learnt, worn?: number) => {
    await enter([8, from, 803, learnt, worn]);
    await Zorv.uiManager.show(STAFF_PROMOTION, staff(8));
    const rows = viewOf(STAFF_PROMOTION).child<UIList>('AttrList')!;
    // Must be read before the tap, while the promise is still on display. `parseInt` drops
    // whatever follows the digits: "25%" would count as 25.
    const promised = rows.items.map((_, row) => parseInt(rows.cellAt(row)!.child<UIText>('lbNextValue')!.text, 10));
    await tap(STAFF_PROMOTION, 'BtnPromotion');
    await game.run(0.6);
    const { baseStats, quality } = staff(8);
    // The window promises values at the top level, so the gains of that level are added to the
    // base stats actually received. Service gets its gain from the score function instead.
    const gains = new Map<number, number>(topLevel(staffLevels(8, quality))!.Addition);
    gains.set(StatType.Service, getInitAllLevelServiceScore(8, quality));
    // Compares arrays, so the rows must also come in the order of `baseStats`.
    expect(promised).toEqual([...baseStats.values()].map(({ id, value }) => value + gains.get(id)!));
  },
);

test('"Promote" leads to the very goods that bring the next outfit', async () => {
  // Nobody has an outfit waiting, so the button has to lead to a purchase.
  await enter([7, 3, 0], [8, 3, 0], [101, 5, 0]);
  await Zorv.uiManager.show(STAFF_PROMOTION, staff(8));
  await tap(STAFF_PROMOTION, 'BtnPromotion');
  await game.run(0.6);
  // Employee 8 at quality 3 should find outfit 802 in the first cell, the next one and not a later
  // one.
  const pack = viewOf(SHOP_WARDROBE).child<UIList>('StaffList')!.cellAt(0)!;
  expect(pack.child<UIText>('lbName')!.text).toBe(I18n.t('KEY_SKIN_NAME_802'));
  // Clears the windows of the first route before the second one starts.
  Zorv.uiManager.closeAll();

  await Zorv.uiManager.show(STAFF_PROMOTION, staff(101));
  await game.run(0.5);
  await tap(STAFF_PROMOTION, 'BtnPromotion');
  await game.run(0.6);
  // Employee 101 is led to the general shop instead, where the second cell must offer the random
  // outfit.
  const goods = viewOf(SHOP).child<UIList>('PageTokens.PageTokens.commonList')!.cellAt(1)!;
  expect(goods.child<UIText>('ItemGoods0.lbName')!.text).toBe(I18n.t(Configs.get('Item', ItemId.RANDOM_SKIN)!.Name));
});
