/*
 * Plays through the life with a pet on the real windows against a test server: adopting, naming,
 * stroking, feeding, dressing and renaming. Each test opens its own session, taps buttons by name
 * and lets game time pass with `game.run` so that requests and animations can finish. The checks
 * then compare the client's models, the gems and food held and the open windows. Steps within a
 * test build on each other, so their order matters.
 */
import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { grant } from '@server/rules/rewards';
import { openFunctions } from '@test/fixtures/logged-in';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIInput, UIList, UIPanel, UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { I18n } from '@/game/common/i18n';
import { ItemId, RewardsTypeItem, ShopType, UIName } from '@/game/common/vocabulary';
import { BagModel } from '@/models/bag/bag-model';
import { PetModel } from '@/models/pets/pet-model';
import { nameOf } from './pet-name';

const CAT = 1;
const FISH = 5;
const OUTFIT = 102;
/**
 * A function, so that each check reads the model as it is at that moment.
 */
const pets = () => Zorv.modelManager.getModel(PetModel)!.pets;
const pet = () => pets()[0]!;
const held = (item: ItemId) => Zorv.modelManager.getModel(BagModel)!.getItemNumsById(item);
const cellOf = (name: UIName, index: number) => viewOf(name).child<UIList>('list')!.cellAt(index) as UIPanel;
const textOf = (name: UIName, path: string) => viewOf(name).child<UIText>(path)!.text;

type Session = Awaited<ReturnType<typeof openMainScreen>>;
/**
 * Grants all gifts in one change on the server, without going through a window.
 */
const give = ({ server, player }: Session, ...gifts: [kind: RewardsTypeItem, id: number, n: number][]) =>
  server.change(player, (turn) => grant(turn, gifts));

/** A player at home with the cat and a full purse. */
async function keepCat() {
  const session = await openMainScreen();
  openFunctions(session.player);
  give(session, [RewardsTypeItem.ITEM, ItemId.GEM, 1000]);
  // Buys by request, so these tests do not depend on the adoption window. The price comes out of
  // the 1000 gems granted above.
  await session.net.reqShopBuy({ type: ShopType.PET, id: 101, costType: 0, rechargeId: 0 });
  return session;
}

test('a pet is adopted for gems, named, and brings its first food along', async () => {
  const session = await openMainScreen();
  openFunctions(session.player);
  give(session, [RewardsTypeItem.ITEM, ItemId.GEM, 1000]);
  // Fetches the bag after the grant, so that the counts compared below start from what the server
  // holds.
  await session.net.reqGetBag();
  await Zorv.uiManager.show(UIName.PET_ADOPTION);
  await game.run(0.6);
  const buy = vi.spyOn(session.net, 'reqShopBuy');
  const [gems, fish] = [held(ItemId.GEM), held(FISH)];
  // Two different pets are tapped with no time in between. Only the first tap may buy: one request
  // and 100 gems gone.
  tapOn(cellOf(UIName.PET_ADOPTION, 0).child('btnGemBuy')!.node);
  tapOn(cellOf(UIName.PET_ADOPTION, 1).child('btnGemBuy')!.node);
  await game.run(1);
  expect([buy.mock.calls.length, gems - held(ItemId.GEM)]).toEqual([1, 100]);
  expect(Zorv.uiManager.isOpen(UIName.PET_ADOPTION)).toBe(false);

  const name = viewOf(UIName.PET_SUCCESS).child<UIInput>('inputName')!;
  // Eight Chinese characters, one more than `isShortEnough` allows, so confirming must leave the
  // pet without a name.
  name.text = '一二三四五六七八';
  await tap(UIName.PET_SUCCESS, 'BtnConfirm');
  // A tap outside the window must not close it either, as the pet still needs a name.
  const besideIt = { x: 20, y: 20 };
  game.press(0, besideIt);
  game.release(0, besideIt);
  await game.run(0.1);
  expect([pet().name, Zorv.uiManager.isOpen(UIName.PET_SUCCESS)]).toEqual(['', true]);
  // Latin letters do not count towards the limit, so this name passes.
  name.text = 'Miso';
  await tap(UIName.PET_SUCCESS, 'BtnConfirm');
  await game.run(1);
  expect([pet().name, held(FISH) - fish]).toEqual(['Miso', 10]);
  expect(viewOf(UIName.REWARDS)).toBeTruthy();
});

test('who has too few gems for a pet is led to where there are more', async () => {
  await openMainScreen();
  await Zorv.uiManager.show(UIName.PET_ADOPTION);
  await game.run(0.6);
  // No gems were granted in this session, so the tap must open the quick shop and adopt nobody.
  tapOn(cellOf(UIName.PET_ADOPTION, 2).child('btnGemBuy')!.node);
  await game.run(0.6);
  expect([Zorv.uiManager.isOpen(UIName.QUICK_SHOP), pets()]).toEqual([true, []]);
});

test('a pet in its yard asks to be stroked, then fed; favour rises and its levels bring gifts', async () => {
  const session = await keepCat();
  // Puts the next finding an hour ahead, so that the pet is in its yard, and the favour at 8, from
  // where a single round of stroking reaches level 2.
  session.server.change(session.player, ({ player, now }) => {
    player.pets[0]!.findAt = now + 3600;
    player.pets[0]!.exp = 8;
  });
  // The change above was made on the server alone. The reply to the renaming carries the whole
  // pet, and `update` brings the client's copy in line.
  await session.net.reqAlertPetName(CAT, 'Miso', true).then((reply) => pet().update(reply!.petInfo));
  await Zorv.uiManager.show(UIName.PET_MAIN);
  await game.run(2);
  const bubble = viewOf(UIName.PET_MAIN).child<UIPanel>('playground')!.children.at(-1) as UIPanel;
  // Looks the button up anew for each wish, as the bubble is used for stroking first and for
  // feeding later.
  const wish = () => bubble.child('btnBubble')!;

  tapOn(wish().node);
  for (let stroke = 0; stroke < 8; stroke++) await tap(UIName.PET_STROKE, 'btnTouchPet');
  await tap(UIName.PET_STROKE, 'btnGetRewards');
  await tap(UIName.MULTIPLE_REWARDS, 'btnAdDouble');
  await game.run(1);
  expect([pet().level, pet().exp, pet().strokeCount]).toEqual([2, 0, 1]);
  expect(Zorv.uiManager.isOpen(UIName.PET_STROKE)).toBe(false);
  await game.run(3);
  expect(textOf(UIName.PET_FAVORABILITY, 'lbTitle')).toContain('2');
  await tap(UIName.PET_FAVORABILITY, 'BtnGet');
  await game.run(1);
  await Zorv.uiManager.close(UIName.REWARDS);

  await game.run(2);
  const fish = held(FISH);
  tapOn(wish().node);
  // The number starts at 1 and goes to 2, 3 and back to 2, so two fish must be gone. Favour stood
  // at 0 after the new level and is 10 afterwards, 5 for each fish.
  await tap(UIName.PET_FEEDING, 'btnPlus');
  await tap(UIName.PET_FEEDING, 'btnPlus');
  await tap(UIName.PET_FEEDING, 'btnMinus');
  await tap(UIName.PET_FEEDING, 'btnFeeding');
  await game.run(1);
  expect([fish - held(FISH), pet().exp, pet().isPossibleToFeed()]).toEqual([2, 10, false]);
});

test('clothes are bought, seen as new, tried on and worn; the old ones can be worn again', async () => {
  const { net } = await keepCat();
  await Zorv.uiManager.show(UIName.PET_SHOP);
  await game.run(0.6);
  expect(cellOf(UIName.PET_SHOP, 0).child<UIText>('lbLimitNum')!.text).toBe(
    I18n.t('KEY_PET_CLOTHES_FOR', nameOf(pet())),
  );
  const goods = () =>
    viewOf(UIName.PET_SHOP)
      .child<UIList<{ id: number }>>('list')!
      .items.map(({ id }) => id);
  // Remembers the order before buying, as a sold-out article would otherwise sort to the back.
  const places = goods();
  tapOn(cellOf(UIName.PET_SHOP, 0).child('btnBuy')!.node);
  await game.run(1);
  expect(goods(), 'nothing moves under the finger').toEqual(places);
  // The outfit is owned and still marked as new, which the dot in the pet book must pass on.
  expect([pet().isUnlockSkinById(OUTFIT), pet().getSkinRedDotBySkinId(OUTFIT)]).toEqual([true, true]);
  Zorv.uiManager.closeAll();
  await Zorv.uiManager.show(UIName.PET_BOOK);
  await game.run(0.6);
  expect(cellOf(UIName.PET_BOOK, 0).child('redDot')!.visible).toBe(true);
  tapOn(cellOf(UIName.PET_BOOK, 0).child('btnDetails')!.node);
  await game.run(0.6);
  const use = vi.spyOn(net, 'reqUsePetSkin');
  // Taps twice in a row to show that one change of clothes sends one request. Two changes
  // therefore make 2 calls and not 4.
  const wear = async (index: number) => {
    tapOn(cellOf(UIName.PET_DETAILS, index).child('btnUse')!.node);
    tapOn(cellOf(UIName.PET_DETAILS, index).child('btnUse')!.node);
    await game.run(0.6);
    return pet().getUsedSkinName();
  };
  expect([await wear(1), await wear(0), use.mock.calls.length]).toEqual(['outfit_2', 'default', 2]);
  // Closing the details clears the pet's remaining dots, and the book beneath must follow at once.
  await Zorv.uiManager.close(UIName.PET_DETAILS);
  expect([pet().getSkinRedDot(), cellOf(UIName.PET_BOOK, 0).child('redDot')!.visible]).toEqual([false, false]);
});

test('the first new name is free, further ones cost more and more', async () => {
  await keepCat();
  // Returns the name afterwards, the gems spent and whether the window is still open.
  const rename = async (name: string) => {
    await Zorv.uiManager.show(UIName.PET_NAMED, pet());
    await game.run(0.6);
    viewOf(UIName.PET_NAMED).child<UIInput>('inputName')!.text = name;
    const gems = held(ItemId.GEM);
    await tap(UIName.PET_NAMED, 'btnChangeName');
    await game.run(0.6);
    return [pet().name, gems - held(ItemId.GEM), Zorv.uiManager.isOpen(UIName.PET_NAMED)];
  };
  // Spaces around the name are cut off and the first change costs 0 gems; the next two cost 20 and
  // 40. A name of spaces alone changes nothing, costs nothing and leaves the window open.
  expect(await rename(' Miso ')).toEqual(['Miso', 0, false]);
  expect(await rename('Tofu')).toEqual(['Tofu', 20, false]);
  expect(await rename('Udon')).toEqual(['Udon', 40, false]);
  expect(await rename('  ')).toEqual(['Udon', 0, true]);
});
