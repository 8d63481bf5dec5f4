/*
 * Feeds rows through `Configs` and reads them back as properties of `GameConfigUtil`. That object
 * remembers values across loads and across tests, so the second test checks properties that the
 * first does not.
 */
import { JsonFile } from '@engine/assets';
import { addBundle } from '@engine/testing';
import { expect, test } from 'vitest';
import { Configs } from './configs';
import { GameConfigUtil } from './game-config';

async function load(rows: Record<string, object>) {
  // Readers take the length of the lists or map over them, so each row needs all three columns,
  // even if empty.
  const empty = { ParamNum: 0, ParamNumArr: [], ParamNumArrs: [] };
  const table = Object.entries(rows).map(([Key, columns]) => ({ Key, ...empty, ...columns }));
  addBundle('configs_bundle', { GameConfig: new JsonFile(table) });
  await Configs.initialize();
}

test('reads rows, or falls back', async () => {
  await load({
    StoreRefreshPrice: { ParamNum: 15, ParamNumArr: [2, 5, 30] },
    DailyPhoneTask: { ParamNumArr: [9, 9, 9] },
    CutomerRefreshNumsRate: {
      ParamNumArrs: [
        [80, 1],
        [30, 2],
        [100, 3],
      ],
    },
    GiftFurnitureLv1: { ParamNumArrs: [[13, 1]] },
    FlowerUnlock: { ParamNumArr: [1, 4] },
    MonthCardMixReward: { ParamNumArr: [1] },
    GameMapRedDotCheckInterval: { ParamNum: 5 },
  });
  // A gem price of 0 discards a whole allowance: `DailyPhoneTask` has [9, 9, 9] but gives the
  // fallback 1, 3, 20 and 10. `gameMapRedDotCheckInterval` is a constant, so its row with 5 has no
  // effect.
  expect(GameConfigUtil).toMatchObject({
    shopRefreshPrice: { free: 2, ads: 5, total: 30, gems: 15 },
    dailyPhoneTask: { free: 1, ads: 3, total: 20, gems: 10 },
    travelShopRefresh: { free: 1, ads: 3, total: 20, gems: 10 },
    giftFurnitureLv1: [{ id: 13, level: 1, inUse: true, unlock: true }],
    gardenUnlockAds: 4,
    gemSignConsume: 20,
    oneKeyMineStamina: 20,
    offlineIncomeDiamond: 50,
    manageCost: { gems: 10, total: 5 },
    monthCardMixReward: null,
    turntableMaxTimes: null,
    gameMapRedDotCheckInterval: 600,
  });
  // The table lists 80, 30, 100; the reader sorts by rate.
  expect(GameConfigUtil.cutomerRefreshNumsRate.map(({ rate }) => rate)).toEqual([30, 80, 100]);
});

test('keeps what it has read, and asks again for what was missing', async () => {
  await load({ SleepTime: { ParamNum: 0 }, GuideTime: { ParamNum: 15 } });
  expect([GameConfigUtil.sleepTime, GameConfigUtil.guideTime, GameConfigUtil.petChangeName]).toEqual([0, 15, null]);

  const petName = { ParamNum: 1, ParamNumArr: [0, 8], ParamNumArrs: [[10, 20]] };
  await load({ SleepTime: { ParamNum: 300 }, GuideTime: { ParamNum: 99 }, PetChangeNameCost: petName });
  // The 0 was not remembered, so the new 300 is read; 15 was, so 99 is ignored.
  expect([GameConfigUtil.sleepTime, GameConfigUtil.guideTime]).toEqual([300, 15]);
  expect(GameConfigUtil.petChangeName).toEqual({ freeTimes: 1, nicknameLenth: 8, gems: [10, 20] });
  // The reader builds a new object each time, so identity shows that the first one was kept.
  expect(GameConfigUtil.petChangeName).toBe(GameConfigUtil.petChangeName);
});
