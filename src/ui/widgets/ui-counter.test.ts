/*
 * Checks on the decoration window that a counter shows what the bag holds and that a tap leads on.
 * Spies stand in for the quick shop and the jump, so the test sees where a tap would lead without
 * going there.
 */
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIButton } from '@uikit';
import { expect, test, vi } from 'vitest';
import { ItemId, NetHttpApi, QuickShopType, UIName } from '@/game/common/vocabulary';
import { PromptUtil } from '@/services/prompt-util';
import { JumpUtil } from '@/ui/jump-util';

test('a counter follows the bag, and its plus leads to more, or where its description says', async () => {
  const { server, player } = await openMainScreen();
  await Zorv.uiManager.show(UIName.DECORATION);
  const coins = () => Number(viewOf(UIName.DECORATION).child<UIButton>('coins')!.title);
  const before = coins();
  expect(before).toBe(player.bag[ItemId.COIN]);
  server.change(player, (turn) => turn.give(ItemId.COIN, 5));
  // The five coins reach the client's bag, and with it the counter, only through this request.
  await Zorv.netManager.request(NetHttpApi.GET_BAG, {});
  expect(coins()).toBe(before + 5);

  const shop = vi.spyOn(PromptUtil, 'showQuickShop').mockResolvedValue();
  await tap(UIName.DECORATION, 'coins');
  expect(shop).toHaveBeenCalledExactlyOnceWith(QuickShopType.COIN);
  const jump = vi.spyOn(JumpUtil, 'jump').mockImplementation(() => {});
  // Shown first so that it can be tapped; its link goes to JumpUtil instead of the quick shop.
  viewOf(UIName.DECORATION).child('currency')!.visible = true;
  await tap(UIName.DECORATION, 'currency');
  expect(jump).toHaveBeenCalledExactlyOnceWith('Shop.jump.0');
});
