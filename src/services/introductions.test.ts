/*
 * Checks which windows player.introductions proposes for a reply, and in which order. Most tests
 * log in, build a change as the server would send it, pass it through receive so that the models
 * take it in, and only then ask for the windows. The functions under test are installed by the
 * bare import of introductions, which must stay although nothing is taken from it. Where something
 * is to be shown once, the same change is asked about again.
 */
import { logIn, openFunctions, receive } from '@test/fixtures/logged-in';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import type { QueuedWindow } from '@/framework/ui/ui-manager';
import { Configs } from '@/game/common/configs';
import { player } from '@/game/common/player';
import { ItemId, NetHttpApi, ShopType, UIName } from '@/game/common/vocabulary';
import { DinerModel } from '@/models/diners/diner-model';
import { DishModel } from '@/models/dishes/dish-model';
import type { FlowerData } from '@/models/garden/planting/flower-data';
import { StaffModel } from '@/models/staff/staff-model';
import './introductions';
import { PromptType, type UIPromptOptions } from './ui-prompt-options';

test('a new, better employee is shown and offered the slot of a weaker one, once', async () => {
  const game = await logIn();
  const [chef] = game.player.employees;
  // A copy of an employee who has a post, with an id of its own, no slot and a score of 999, so it
  // beats the one it was copied from.
  const better = { ...structuredClone(chef!), uniqueId: 50, SlotId: 0, initialEmployeeScore: 999 };
  // The server side must know the employee too, since confirming the offer sends a request about
  // it.
  game.player.employees.push(better);
  const change = { employeeInfoList: [better] };
  await receive(NetHttpApi.GET_BAG, { rewardChangeInfo: change });

  const windows = player.introductions.staff(change);
  const staff = GameSystem.get(StaffModel).getStaffByObjectId(50)!;
  expect(windows.map(({ uiname }) => uiname)).toEqual([UIName.STAFF_NEW, UIName.PROMPT]);
  expect(windows[0]!.args![0]).toBe(staff);
  const answer = vi.spyOn(game.server, 'answer');
  const { onConfirm } = windows[1]!.args![0] as UIPromptOptions;
  // Two confirmations at the same moment, as from a double tap, may lead to only one request.
  await Promise.all([onConfirm!(0), onConfirm!(0)]);
  expect(answer).toHaveBeenCalledOnce();
  expect(staff.isWorking).toBe(true);
  // The second look finds nothing: the employee is no longer new, and no offer is repeated.
  expect(player.introductions.staff(change)).toEqual([]);
});

test('the slot of somebody on stage is only promised', async () => {
  const game = await logIn();
  const [weaker] = game.player.employees;
  const better = { ...structuredClone(weaker!), uniqueId: 50, SlotId: 0, initialEmployeeScore: 999 };
  // The weaker employee is marked as at work, so the swap cannot be offered now: a plain notice
  // without a confirm action takes the place of the question.
  const change = { employeeInfoList: [{ ...weaker!, isAtWork: true }, better] };
  await receive(NetHttpApi.GET_BAG, { rewardChangeInfo: change });
  const [{ uiname }, prompt] = player.introductions.staff({ employeeInfoList: [better] }) as [
    QueuedWindow,
    QueuedWindow,
  ];
  expect([uiname, prompt.args]).toEqual([
    UIName.STAFF_NEW,
    [{ content: expect.any(String), promptType: PromptType.NOTICE }],
  ]);
});

test('somebody with a name for whom every post is taken by a better one does not vanish without a word', async () => {
  const game = await logIn();
  const [chef] = game.player.employees;
  const alder = { ...structuredClone(chef!), uniqueId: 50, staffId: 2, SlotId: 0, isAtWork: false };
  // A score of 1 is below everybody's, so there is no post to offer. The window must still be
  // there, as a notice that points to 岗位管理, the management of posts.
  Object.assign(alder, { initialEmployeeScore: 1, baseEmployeeScore: 1 });
  const change = { employeeInfoList: [alder] };
  await receive(NetHttpApi.GET_BAG, { rewardChangeInfo: change });
  const prompt = player.introductions.staff(change).find(({ uiname }) => uiname === UIName.PROMPT)!;
  expect(prompt.args).toEqual([{ content: expect.stringContaining('岗位管理'), promptType: PromptType.NOTICE }]);
});

test('the player is told where new furniture is, unless it stands in the yard', async () => {
  await logIn();
  // Sends the same piece either stored or in use; the model must have received it first, because
  // the introduction asks the model and not the reply.
  const windowsFor = async (inUse: boolean) => {
    const change = { furnitureList: [{ id: 14, level: 8, inUse, unlock: true }] };
    await receive(NetHttpApi.GET_BAG, { rewardChangeInfo: change });
    return player.introductions.furniture(change).map(({ uiname }) => uiname);
  };
  expect(await windowsFor(false)).toEqual([UIName.PROMPT]);
  expect(await windowsFor(true)).toEqual([]);
});

test('a dish that was found is shown', async () => {
  await logIn();
  const [dish] = GameSystem.get(DishModel).getDishs();
  // No dish has the id 404, so it must be dropped silently while the real dish still gets its
  // window.
  const cookbookInfos = [404, dish!.id].map((id) => ({ id, level: 1, exp: 0, sales: 0, unlockReward: false }));
  expect(player.introductions.dishes({ cookbookInfos })).toEqual([{ uiname: UIName.RESEARCH_FINISH, args: [dish] }]);
});

test('a new pet is shown once', async () => {
  const game = await logIn();
  openFunctions(game.player);
  game.player.bag[ItemId.GEM] = 1000;
  const buy = (type: ShopType, id: number) => game.net.reqShopBuy({ type, id, costType: 0, rechargeId: 0 });
  const bought = await buy(ShopType.PET, 101);
  expect(player.introductions.pets(bought!.rewardChangeInfo!)).toEqual([{ uiname: UIName.PET_SUCCESS, args: [1] }]);
  await buy(ShopType.PET_GOODS, 201);
  const { rewardChangeInfo } = (await game.net.reqUsePetSkin(1, 102))!;
  // Makes sure that the reply about the skin really contains the pet; otherwise the empty result
  // below would prove nothing.
  expect(rewardChangeInfo!.otherRewardChangeInfo!.pets).toHaveLength(1);
  expect(player.introductions.pets(rewardChangeInfo!)).toEqual([]);
});

test('a new diner introduces itself, and a collectible shows until it is activated', async () => {
  const game = await logIn();
  const met = game.player.diners.map(({ id }) => id);
  // Picks the first customer the player has not met and who has something to say, as without a
  // Meet_Talk there would be no dialog to expect.
  const { ID, Meet_Talk } = Configs.get('Customer')!.find((row) => row.Meet_Talk && !met.includes(row.ID))!;
  const customerList = [{ id: ID, level: 0, exp: 0 }];
  const change = { otherRewardChangeInfo: { customerList } };
  await receive(NetHttpApi.GET_BAG, { rewardChangeInfo: change });
  expect(player.introductions.diners(change)).toEqual([
    { uiname: UIName.NEW_DINER, args: [GameSystem.get(DinerModel).getDinerById(ID)] },
    { uiname: UIName.DIALOG, args: [Meet_Talk] },
  ]);
  // The same customer arrives again. The model knows it already, so it is not new and stays
  // silent.
  await receive(NetHttpApi.GET_BAG, { rewardChangeInfo: change });
  expect(player.introductions.diners(change)).toEqual([]);

  const collection = Configs.get('Collection')![0]!;
  // The reward with id 1 belongs to no collectible and must give no window; exactly one is
  // expected for the two rewards.
  const rewards = [
    { id: 1, nums: 5 },
    { id: collection.ItemId, nums: 1 },
  ];
  const [shown, ...others] = player.introductions.collectibles({ rewards });
  expect([shown!.uiname, others]).toEqual([UIName.COLLECTIBLE_NEW, []]);
  openFunctions(game.player);
  // One piece in the bag is what the activation uses. Afterwards the very same rewards give no
  // window, so activation decides here, not whether it was shown before.
  game.player.bag[collection.ItemId] = 1;
  await game.net.collectionActivate(collection.ID);
  expect(player.introductions.collectibles({ rewards })).toEqual([]);
});

test('flowers that can be grown are shown before those that have grown', () => {
  // The grown flower is listed first on purpose: the order of the windows must come from the code,
  // not from the reply.
  const otherRewardChangeInfo = { gardenFlowerIds: [2], gardenFlowerIdsOfCultivable: [3, 4] };
  const windows = player.introductions.flowers({ otherRewardChangeInfo });
  expect(windows.map(({ uiname, args }) => [uiname, (args[0] as FlowerData).id])).toEqual([
    [UIName.GARDEN_NEW_FLOWER, 3],
    [UIName.GARDEN_NEW_FLOWER, 4],
    [UIName.GARDEN_GROWFINISHED, 2],
  ]);
  expect(player.introductions.flowers({})).toEqual([]);
});
