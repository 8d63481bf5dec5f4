import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { grant } from '@server/rules/rewards';
import { openFunctions } from '@test/fixtures/logged-in';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIList, UIPanel } from '@uikit';
import { expect, test, vi } from 'vitest';
import { RewardsTypeItem, UIName } from '@/game/common/vocabulary';

const list = (name: string, window = UIName.SHOP_WARDROBE) => viewOf(window).child<UIList>(name)!;
const press = async (cell: UIPanel, button: string) => {
  tapOn(cell.child(button)!.node);
  await game.run(1);
};

test('a pack says what is in it, and is bought once', async () => {
  const { server, player } = await openMainScreen({ change: openFunctions });
  server.change(player, (turn) => {
    grant(turn, [
      [RewardsTypeItem.STAFF, 7, 3],
      [RewardsTypeItem.STAFF, 8, 3],
    ]);
  });
  const { net } = await openMainScreen({ server });
  await Zorv.uiManager.show(UIName.SHOP_WARDROBE);
  await tap(UIName.SHOP_WARDROBE, 'tabStaff');
  const pack = () => list('StaffList').cellAt(0)!;
  await press(pack(), 'btnDetails');
  expect(list('list', UIName.SHOP_WARDROBE_DETAILS).count).toBe(1);
  await Zorv.uiManager.close(UIName.SHOP_WARDROBE_DETAILS);
  await game.run(0.4);

  const buy = vi.spyOn(net, 'reqShopBuy');
  await press(pack(), 'btnBuy');
  expect([buy.mock.calls.length, pack().controller('StateCtrl')!.page]).toEqual([1, 1]);
  expect(pack().child('btnBuy')!.node.running).toBe(false);
  expect(list('StaffList').cellAt(1)!.controller('StateCtrl')!.page).toBe(0);
  expect(list('StaffList').count, 'nothing for people who are not there').toBe(2);
});

test('where the restaurant is too small for any pack, the window says so', async () => {
  await openMainScreen();
  await Zorv.uiManager.show(UIName.SHOP_WARDROBE);
  const page = (name: string) => viewOf(UIName.SHOP_WARDROBE).controller(name)!.page;
  expect([list('StaffList').count, page('ClothesCtrl'), page('FurnitureCtrl')]).toEqual([0, 1, 1]);
});
