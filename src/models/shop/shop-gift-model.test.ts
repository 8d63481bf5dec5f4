/*
 * Checks how `ShopGiftModel` takes in the gifts that the server offers: which are listed, which
 * are new, when the two dots show and which gift of several groups is put forward. The last test
 * asks each gift listed for the texts and qualities that its card needs.
 */
import { logIn, pass, receive, redDot } from '@test/fixtures/logged-in';
import { expect, test } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { NetHttpApi, RedDotNames, ShopGiftCycleType } from '@/game/common/vocabulary';
import { ShopGiftBannerType, type ShopGiftData } from './shop-gift-data';
import { ShopGiftModel } from './shop-gift-model';

const gifts = () => GameSystem.get(ShopGiftModel);
const dots = () => [RedDotNames.SHOP_GIFT_SUPER, RedDotNames.SHOP_GIFT_HELP].map(redDot);
/**
 * Stands for a whole sync of the shop: a gift left out of `ids` is no longer offered afterwards.
 */
const sell = (...ids: number[]) => {
  const items = Object.fromEntries(ids.map((id) => [id, { id, buyNum: 0, refreshTime: 0 }]));
  return receive(NetHttpApi.SHOP_SYNC, { shop: { gift: { items } } });
};

test('a gift is new from its coming until it is seen; each day begins with a dot, too', async () => {
  await logIn();
  await sell(401);
  // Gifts of the first sync are not new; the first dot is on all the same, as the day's reminder.
  expect([gifts().getGiftById(401)!.getRedDot(), dots()]).toEqual([false, [true, false]]);
  // 402 was not there before, so it is new. 404404 has no row in the table and is left out of the
  // list.
  await sell(401, 402, 404404);
  expect([
    gifts()
      .getShowGiftList()
      .map(({ isNew }) => isNew),
    dots(),
  ]).toEqual([
    [false, true],
    [true, true],
  ]);
  // Dropping 401 leaves the dots on, because 402 has still not been seen.
  await sell(402);
  expect([gifts().getGiftById(401), dots()]).toEqual([null, [true, true]]);
  gifts().getGiftById(402)!.isNew = false;
  await sell(402);
  expect(dots()).toEqual([false, false]);
  // Takes the clock into the next day. Only the first dot returns, since 402 is not new any more.
  await pass(15 * 3600 + 1);
  await sell(402);
  expect(dots()).toEqual([true, false]);
});

test('of several groups, the gift that can be bought again soonest is offered', async () => {
  await logIn();
  // Looks for a group that has a gift at all, because an empty one would leave nothing to sell.
  const groupOf = (cycle: ShopGiftCycleType) => {
    const group = Configs.list('ShopGiftGroup', 'CycleType', cycle).find(({ ID }) =>
      Configs.get('ShopGift', 'GroupID', ID),
    )!.ID;
    return { group, gift: Configs.get('ShopGift', 'GroupID', group)!.ID };
  };
  const [week, day] = [groupOf(ShopGiftCycleType.Week), groupOf(ShopGiftCycleType.Day)];
  await sell(week.gift, day.gift);
  const best = () => gifts().getPaiLianGiftListByGroupId([week.group, day.group])?.id;
  // The daily gift wins although its group comes second in the list.
  expect(best()).toBe(day.gift);
  const today = gifts().getGiftById(day.gift)!;
  // At `NumMax` the gift is no longer purchasable, so the weekly one takes its place.
  today.numberOfPurchased = today.config.NumMax;
  expect([best(), today.getRemainCountText()]).toEqual([
    week.gift,
    I18n.t('KEY_UI_007', today.config.NumMax, today.config.NumMax),
  ]);
});

/**
 * An empty list passes the check of texts below; for `STAFF` the quality is checked instead.
 */
const previews: Record<number, (gift: ShopGiftData) => string[]> = {
  [ShopGiftBannerType.RES]: () => [],
  [ShopGiftBannerType.STAFF]: () => [],
  [ShopGiftBannerType.STAFF_SKIN]: (gift) => [gift.getStaffSkinSkillData().skillDesc],
  [ShopGiftBannerType.DINER]: (gift) => [gift.getDinerSkillData().skillDesc],
  [ShopGiftBannerType.DISH]: (gift) => [gift.getDishDesc()],
  [ShopGiftBannerType.FLOWER]: (gift) => [gift.getFlowerDesc()],
};

test('every gift of the shop can say what it is about', async () => {
  await logIn();
  await pass(0.2);
  for (const gift of gifts().getShowGiftList()) {
    const texts = previews[gift.config.BannerType]!(gift);
    // A text that starts with `KEY_` is a bare key and would tell the player nothing.
    expect(
      texts.every((text) => text && !text.startsWith('KEY_')),
      `${gift.id}: ${texts}`,
    ).toBe(true);
    if (gift.config.BannerType === ShopGiftBannerType.STAFF) expect(gift.getStaffQuality()).toBeGreaterThan(0);
    if (gift.config.BannerType === ShopGiftBannerType.STAFF_SKIN) {
      // The first is the quality of the employee whom the skin belongs to, the second that of the
      // skin, which has to be an improvement.
      const { curQuality, nextQuality } = gift.getStaffQualityChange();
      expect(nextQuality).toBeGreaterThan(curQuality);
    }
  }
});
