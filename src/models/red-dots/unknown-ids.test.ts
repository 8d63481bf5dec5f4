/*
 * Checks that an id missing from the tables does not stop a reply from being taken in. Each case
 * builds a reply from the logged-in player, puts the unknown entry first and a known one behind
 * it, and names the dot that the known one must light. A handler that gave up at the first entry
 * would leave the dot off.
 */
import type { Player } from '@server/player';
import { logIn, receive, redDot } from '@test/fixtures/logged-in';
import { expect, test } from 'vitest';
import { Configs } from '@/game/common/configs';
import type { Envelope } from '@/game/common/records';
import { NetHttpApi, RedDotNames } from '@/game/common/vocabulary';

const UNKNOWN = 40404;

/** Something that the tables lack, then something that waits for the player. */
const replies: [dot: RedDotNames, reply: (player: Player) => Envelope & { collectionList?: object[] }][] = [
  [
    RedDotNames.DISH_DINING_CAR,
    ({ dishes: [dish] }) => ({
      cookbookInfos: [UNKNOWN, dish!.id].map((id) => ({ ...dish!, id, unlockReward: false })),
    }),
  ],
  [
    RedDotNames.DINER_GENERAL_FAVOR,
    ({ diners: [diner] }) => {
      // Both entries have the same level and experience, so only the id tells them apart.
      const customerList = [UNKNOWN, diner!.id].map((id) => ({ id, level: 0, exp: 99 }));
      return { rewardChangeInfo: { otherRewardChangeInfo: { customerList } } };
    },
  ],
  [
    RedDotNames.STAFF_DININGCAR_INACTIVE_SKIN,
    ({ employees: [chef] }) => {
      const skinsPendingActivation = Configs.list('EmployeeSkin', 'EmployeeID', chef!.staffId).map(({ ID }) => ID);
      // It has a `uniqueId` of its own, so it cannot be taken for the same employee as the chef
      // behind it.
      const stranger = { ...chef!, uniqueId: 99, staffId: UNKNOWN };
      return { employeeInfoList: [stranger, { ...chef!, skinId: 0, skins: [], skinsPendingActivation }] };
    },
  ],
  [
    RedDotNames.COLLECTIBLE_DININGCAR,
    () => {
      // The bag holds the item of the first row, while the list names the collection after it, so
      // the first row itself is not among those listed.
      const { ID, ItemId } = Configs.get('Collection')![0]!;
      const collectionList = [UNKNOWN, ID + 1].map((collectionId) => ({ collectionId, level: 1, quality: 1 }));
      return { collectionList, bagList: [{ id: ItemId, nums: 1 }] };
    },
  ],
];

test.each(replies)('%s shows although the reply also names something unknown', async (dot, reply) => {
  const { player } = await logIn();
  // All cases arrive under the same path, so the models have to go by the fields of the reply.
  await receive(NetHttpApi.GET_COLLECTION_INFOS, reply(player));
  expect(redDot(dot)).toBe(true);
});
