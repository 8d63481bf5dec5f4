/*
 * Plays the wardrobe shop against the fixture's server: buying a pack, gaining the contents of
 * offers by another way, and finding nothing on sale. The tests act through taps and net requests
 * and then read the pages of the cells, where 0 stands for a pack still to be had and 1 for a
 * bought one. Game time has to run after a tap before its outcome can be read.
 */
import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { grant } from '@server/rules/rewards';
import { openFunctions } from '@test/fixtures/logged-in';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIList, UIPanel, UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { I18n } from '@/game/common/i18n';
import { FurnitureId, RewardsTypeItem, ShopType, UIName } from '@/game/common/vocabulary';
import { ShopGiftModel } from '@/models/shop/shop-gift-model';
import type { ShopWardrobeInfo } from '@/models/shop/shop-wardrobe-info';
import { TimeLimitGiftModel } from '@/models/time-limit-gift/time-limit-gift-model';
import { PaiLianType } from '@/services/prompt-util';

const list = (name: string, window = UIName.SHOP_WARDROBE) => viewOf(window).child<UIList>(name)!;
/**
 * Lets a second of game time pass, so that the request and the redraw are through before the test
 * reads on.
 */
const press = async (cell: UIPanel, button: string) => {
  tapOn(cell.child(button)!.node);
  await game.run(1);
};

test('a pack says what is in it and what it changes, and is bought once', async () => {
  const { server, player } = await openMainScreen({ change: openFunctions });
  // These two members of staff bring the clothes packs into the list; packs for others stay out,
  // which the count of 2 checks below.
  server.change(player, (turn) => {
    grant(turn, [
      [RewardsTypeItem.STAFF, 7, 3],
      [RewardsTypeItem.STAFF, 8, 5],
    ]);
  });
  // The client is started again on the same server, so that it begins with the staff just granted.
  const { net } = await openMainScreen({ server });
  await Zorv.uiManager.show(UIName.SHOP_WARDROBE, FurnitureId.PLANTS);
  const [sought] = list('FurnitureList').items as readonly unknown[] as ShopWardrobeInfo[];
  // Opened for the plants, the window stands on tab page 1 and has pack 2 first in the list.
  expect([viewOf(UIName.SHOP_WARDROBE).controller('TabCtrl')!.page, sought!.id], 'flowers').toEqual([1, 2]);
  await tap(UIName.SHOP_WARDROBE, 'tabStaff');
  // Looked up anew at each use, as the cell may be another one once the list has been redrawn.
  const pack = () => list('StaffList').cellAt(0)!;
  await press(pack(), 'btnDetails');
  expect(list('list', UIName.SHOP_WARDROBE_DETAILS).count).toBe(1);
  tapOn(list('list', UIName.SHOP_WARDROBE_DETAILS).cellAt(0)!.node);
  await game.run(1);
  expect(viewOf(UIName.STAFF_SIMPLE_PREWIEW), 'what an outfit can do').toBeTruthy();
  await Zorv.uiManager.close(UIName.STAFF_SIMPLE_PREWIEW);
  await Zorv.uiManager.close(UIName.SHOP_WARDROBE_DETAILS);
  await game.run(0.4);

  // The spy lets the call through, so the purchase really happens and the pack can change to page
  // 1.
  const buy = vi.spyOn(net, 'reqShopBuy');
  await press(pack(), 'btnBuy');
  expect([buy.mock.calls.length, pack().controller('StateCtrl')!.page]).toEqual([1, 1]);
  // The bought pack has no button left to tap, while the pack after it is still for sale.
  expect(pack().child('btnBuy')!.node.running).toBe(false);
  expect(list('StaffList').cellAt(1)!.controller('StateCtrl')!.page).toBe(0);
  expect(list('StaffList').count, 'nothing for people who are not there').toBe(2);
  // The first pack keeps its score of 24; in the second the wearer's quality lies above that of
  // the outfit, so the skill's name takes its place.
  const gains = [0, 1].map((pack) => list('StaffList').cellAt(pack)!.child<UIText>('lbScore')!.text);
  expect(gains, 'no score for somebody who has been promoted further').toEqual([
    '服务+24',
    I18n.t('KEY_SKILL_NAME_1041'),
  ]);
});

// One mail brings what three open windows offer; once it is taken, the pack turns to bought and
// the other two windows close.
test('what the player gets from elsewhere is offered in no window any more', async () => {
  const { net, server, player } = await openMainScreen({ change: openFunctions });
  const [seaside, guest, flower] = [2, 402, 5];
  server.change(player, ({ now, player }) => {
    // The offer has to be still running while the test goes on, so its end lies after now.
    player.shop.timedGifts = [{ id: flower, buyNum: 0, endTime: now + 60, lastOpenGiftTime: 1, triggerTime: now }];
    const affix = [
      { type: RewardsTypeItem.FURNITURE, id: 28, nums: 8 },
      { type: RewardsTypeItem.DINER, id: 8, nums: 1 },
      { type: RewardsTypeItem.GARDEN_FLOWER, id: 10, nums: 1 },
    ];
    player.mails.push({ id: 20_000, read: false, taken: false, sent: now, affix });
  });
  // The change was made on the server alone, so the client has to fetch it before the offer can be
  // looked up.
  await net.reqShopSync(ShopType.NONE);
  await Zorv.uiManager.show(UIName.SHOP_WARDROBE);
  await Zorv.uiManager.show(UIName.PAILIAN, PaiLianType.GIFT, GameSystem.get(ShopGiftModel).getGiftById(guest)!);
  await Zorv.uiManager.show(UIName.FLOWER_TIME_LIMIT_GIFT, GameSystem.get(TimeLimitGiftModel).getGiftById(flower)!);
  await game.run(1);
  const furniture = viewOf(UIName.SHOP_WARDROBE).child<UIList<ShopWardrobeInfo>>('FurnitureList')!;
  // Found by id, so that the test does not rest on the order of the packs.
  const place = furniture.items.findIndex(({ id }) => id === seaside);
  // True while the pack can still be bought, for page 0 is that of a pack not bought yet.
  const isSold = () => furniture.cellAt(place)!.controller('StateCtrl')!.page === 0;
  // A closed window has no view, which Boolean turns into false.
  const open = () => [isSold(), viewOf(UIName.PAILIAN), viewOf(UIName.FLOWER_TIME_LIMIT_GIFT)].map(Boolean);
  expect(open()).toEqual([true, true, true]);
  await net.reqRewardMail(20_000);
  await game.run(1);
  expect(open()).toEqual([false, false, false]);
});

// No functions are opened here, unlike in the tests above, so both lists stay empty and both pages
// are 1.
test('where the restaurant is too small for any pack, the window says so', async () => {
  await openMainScreen();
  await Zorv.uiManager.show(UIName.SHOP_WARDROBE);
  const page = (name: string) => viewOf(UIName.SHOP_WARDROBE).controller(name)!.page;
  expect([list('StaffList').count, page('ClothesCtrl'), page('FurnitureCtrl')]).toEqual([0, 1, 1]);
});
