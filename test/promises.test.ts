/*
 * Holds the game's tables and the server's rules against what the screens promise. Most tests
 * gather the rows that break a promise and expect an empty list, so a failure names the culprits.
 * `playerOf` makes a player with a fixed clock and seeded chance, and `offersFor` lists what he
 * can buy, each offer with its own copy of him. The tables are loaded once and shared by the
 * tests, which therefore change players and leave rows alone.
 */
import { seededRandom } from '@engine/testing';
import { expect, test } from 'vitest';
import type { TableName } from '@/game/common/rows';
import {
  FuncId,
  ItemId,
  RewardsTypeItem as Kind,
  ShopBuyType,
  ShopTagType,
  ShopType,
  ShopVipIds,
  StaffType,
} from '@/game/common/vocabulary';
import { inPlaceOfDouble } from '@/game/items/in-place-of-double';
import { routeOf } from '../server/all-routes';
import { furnishPlayer } from '../server/furnished-player';
import { createPlayer } from '../server/new-player';
import { accepts, createEmployee, join, raise } from '../server/rules/employees';
import { flowersOfLevel } from '../server/rules/flowers';
import { OFFERS } from '../server/rules/offers';
import { grant } from '../server/rules/rewards';
import { scoresOf } from '../server/rules/scores';
import { renewBoard, staffRoutes } from '../server/rules/staff';
import { loadTables } from '../server/tables';
import { Turn } from '../server/turn';
import { allTexts } from '../tools/all-texts';

// Whatever a screen shows as something to be had can be had, and nobody pays for what he has, cannot use or would regret.

type Prize = readonly number[];
const tables = loadTables();
/**
 * Bound, because `list` would lose its tables when called on its own.
 */
const all = tables.list.bind(tables);
/** Levels of furniture differ, everything else is there once. */
const keyOf = ([kind, id, n]: Prize) => (kind === Kind.FURNITURE ? `${Kind[kind]} ${id}.${n}` : `${Kind[kind!]} ${id}`);

/** Drawn anew each day, so that nothing is sure to be there. */
const GOODS_OF_THE_DAY = 'Shop.jump.2';

/**
 * Each pair ties a shop to its table: `OFFERS` is asked by the type and the rows come from the
 * table, so a wrong pair would judge goods by the rules of another shop.
 */
const shops = [
  [ShopType.GIFT, 'ShopGift'],
  [ShopType.VIP, 'ShopVip'],
  [ShopType.WARDROBE, 'ShopWardrobe'],
  [ShopType.LIMIT_TIME_GIFT, 'TimeLimitedGift'],
  [ShopType.PET_GOODS, 'PetShop'],
  [ShopType.LOVECOIN, 'ShopItemLoveCoin'],
  [ShopType.CLOVER, 'ShopClover'],
] as const;
const rewardsIn = (table: (typeof shops)[number][1]): Prize[] => all(table).flatMap(({ Rewards }) => Rewards);

/** What there is at each place that a link leads to, for good or every year again. */
function places(): Record<string, Prize[]> {
  const tokens = [...rewardsIn('ShopClover'), ...rewardsIn('ShopItemLoveCoin')];
  // A random outfit is sold as a single item. While a token shop has that item, the outfits with
  // this `GetWay` count as sold there; without it, none of them do.
  const hasSurprises = tokens.some(([, id]) => id === ItemId.RANDOM_SKIN);
  const surprises = all('EmployeeSkin').filter(({ GetWay }) => hasSurprises && GetWay === 'KEY_SKIN_WAY_1');
  return {
    'Shop.jump.0': all('ShopGift').flatMap(({ IsShow, Rewards }) => (IsShow ? Rewards : [])),
    'Shop.jump.3': [...tokens, ...surprises.map(({ ID }) => [Kind.SKIN, ID])],
    Wardrobe: all('ShopWardrobe').flatMap(({ RewardsType, Rewards }) => (RewardsType ? Rewards : [])),
    Privilege: all('ShopVip').flatMap(({ IsSold, Rewards }) => (IsSold ? Rewards : [])),
    PetShop: rewardsIn('PetShop'),
    '3DayGift': all('LoginGift').flatMap(({ LoginGifts, Day2, Day3 }) => [...LoginGifts, ...Day2, ...Day3]),
    gemPass: all('DiamondPass').flatMap(({ Pass1Rewards }) => Pass1Rewards),
    GardenOrder: all('GardenV2PhoneFlowerTask').flatMap(({ Rewards }) => Rewards.map(asItem)),
    GardenVase: all('GardenV2FlowerTask').flatMap(({ Rewards }) => Rewards.map(asItem)),
    courtOrder: [
      ...all('GardenV2CourtOrderTask').flatMap(({ Rewards }) => Rewards),
      ...all('GardenV2CourtOrderGift').flatMap((row) => [
        ...row.ExpAGift,
        ...row.ExpBGift,
        ...row.ExpCGift,
        ...row.ExpDGift,
      ]),
    ],
    SummerActivity: [...seasons(1), ...passSold(1)],
    NewYearActivity: seasons(2),
    SakuraActivity: [...seasons(3), ...passSold(2)],
  };
}

/**
 * Some garden tables name only item and number: [205, 3] becomes [Kind.ITEM, 205, 3].
 */
const asItem = (pair: readonly number[]): Prize => [Kind.ITEM, ...pair];

/** Events number their goods by hundreds. */
function seasons(...events: number[]): Prize[] {
  // Goods 305 belong to event 3, since 305 / 100 is rounded down.
  const goods = all('NewEventGoods').filter(({ ID }) => events.includes(Math.floor(ID / 100)));
  const passes = all('NewEventPass').filter(({ EventInstanceID }) => events.includes(EventInstanceID));
  // A row of goods holds a single prize, hence `map`. A cell of a pass has one more entry in front
  // of the prize, which `slice(1)` takes off.
  return [
    ...goods.map(({ Rewards }) => Rewards),
    ...passes.flatMap(({ Pass1Rewards }) => Pass1Rewards.map((cell) => cell.slice(1))),
  ];
}

/** What the larger pass of an event brings at once. */
function passSold(board: number): Prize[] {
  // The board names the recharge, and the recharge names what is handed over, so two tables have
  // to be followed.
  const { SetRechargeId } = tables.get('NewEventPassBoard', board)!;
  return tables.get('NewEventPay', SetRechargeId)!.Rewards;
}

/**
 * Sources that count for being obtainable at all but not as the target of a link. The flowers at
 * the end come by a detour: the first entry in `GetItems_1` names an item, and that item's package
 * lists them.
 */
const elsewhere = (): Prize[] => [
  ...seasons(3),
  ...all('Task').flatMap(({ Rewards }) => Rewards),
  ...all('NewEventPay').flatMap(({ Rewards }) => Rewards),
  ...all('NewEventGacha').map(({ Rewards }) => Rewards),
  ...all('Rebate').flatMap(({ Rewards }) => Rewards),
  ...all('GardenV2CourtOrderGift').flatMap(({ ExpDGift }) => ExpDGift),
  ...all('GardenV2LevelWeight').flatMap(({ GetItems_1: [package_] }) =>
    tables.get('Item', package_![1])!.ItemPackage.map(([, flower]) => [Kind.GARDEN_FLOWER, flower!]),
  ),
];

test('everything that can be collected comes from somewhere', () => {
  const newcomer = playerOf(1);
  // Only things that need a source are gathered. Rows that the conditions leave out, such as
  // outfits with an `OriginTag` or furniture with `GetPlace` 1, are not looked for.
  const shown: Prize[] = [
    ...all('Staff').flatMap(({ ID, QualityType }) => (QualityType === 2 ? [[Kind.STAFF, ID]] : [])),
    ...all('EmployeeSkin').flatMap(({ ID, OriginTag }) => (OriginTag ? [] : [[Kind.SKIN, ID]])),
    ...all('Customer').map(({ ID }) => [Kind.DINER, ID]),
    ...all('Cookbook').flatMap(({ ID, LimitedType }) => (LimitedType > 1 ? [[Kind.DISH, ID]] : [])),
    ...all('GardenV2Flower').map(({ ID }) => [Kind.GARDEN_FLOWER, ID]),
    ...all('Pet').map(({ ID }) => [Kind.PET, ID]),
    ...all('PetSkin').flatMap(({ ID, SkinName }) => (SkinName ? [[Kind.PET_SKIN, ID]] : [])),
    ...all('Collection').map(({ ItemId: item }) => [Kind.ITEM, item]),
    ...all('FurnitureLevel').flatMap(({ ClassId, Level, GetPlace }) =>
      GetPlace === 1 ? [] : [[Kind.FURNITURE, ClassId, Level]],
    ),
  ];
  // Diners that a new player already has need no other source.
  const given = newcomer.player.diners.map(({ id }) => [Kind.DINER, id]);
  const found = new Set([...Object.values(places()).flat(), ...elsewhere(), ...given].map(keyOf));
  expect(shown.map(keyOf).filter((thing) => !found.has(thing))).toEqual([]);
});

test('"where to get it" leads to where it is', () => {
  const there = places();
  // The first four tables name their thing directly. For items the id is the last part of the
  // name, so a name ending in '_205' means item 205, and only links to shops and garden orders are
  // followed.
  const links: [link: string, thing: Prize][] = [
    ...all('Staff').map(({ ID, Jump_Get }): [string, Prize] => [Jump_Get, [Kind.STAFF, ID]]),
    ...all('EmployeeSkin').map(({ ID, Jump }): [string, Prize] => [Jump, [Kind.SKIN, ID]]),
    ...all('PetSkin').map(({ ID, Jump }): [string, Prize] => [Jump, [Kind.PET_SKIN, ID]]),
    ...all('FurnitureLevel').map(({ ClassId, Level, Jump }): [string, Prize] => [
      Jump,
      [Kind.FURNITURE, ClassId, Level],
    ]),
    ...all('ItemGetWay').flatMap(({ ItemName, GetWays }) =>
      GetWays.filter(
        ([, link]) => /^(Shop|GardenOrder|GardenVase|courtOrder)/.test(link) && link !== GOODS_OF_THE_DAY,
      ).map(([, link]): [string, Prize] => [link, [Kind.ITEM, Number(ItemName.split('_').at(-1))]]),
    ),
  ];
  // Climbs from a precise link to the place that contains it: 'Shop.jump.3.0.205' is tried, then
  // 'Shop.jump.3.0', then 'Shop.jump.3', which is known. A link with no dot left and no place
  // gives an empty list and so is reported.
  const at = (link: string): Prize[] => there[link] ?? (link.includes('.') ? at(link.replace(/\.[^.]*$/, '')) : []);
  const isThere = (link: string, thing: Prize) => at(link).some((prize) => keyOf(prize) === keyOf(thing));
  expect(
    links.filter(([link, thing]) => link && !isThere(link, thing)).map(([link, thing]) => `${link}: ${keyOf(thing)}`),
  ).toEqual([]);
});

test('who looks for a collectible comes to the shop that sells it', () => {
  const shops = [rewardsIn('ShopClover'), rewardsIn('ShopItemLoveCoin')];
  const lost = all('Collection').filter(({ GetMethod, ItemId: item }) => {
    const links = tables.get('ItemGetWay', GetMethod)?.GetWays.map(([, link]) => link);
    // The position in `shops` becomes part of the link, so the order of that list matters: item
    // 205 sold for clover needs 'Shop.jump.3.0.205', for love coins 'Shop.jump.3.1.205'.
    const sellers = shops.map((goods, shop) => goods.some(([, id]) => id === item) && `Shop.jump.3.${shop}.${item}`);
    // A collectible without links is passed over. One that has links must have at least one to a
    // shop that sells it; if neither shop does, it is reported as well.
    return links && !sellers.some((link) => link && links.includes(link));
  });
  expect(lost.map(({ ID }) => ID)).toEqual([]);
});

test('who lacks antique coins for the next star of a collectible is led to them', () => {
  // Many collectibles share a way, so the set checks each once; a `GetMethod` of 0 means there is
  // none to check.
  const ways = new Set(all('Collection').flatMap(({ GetMethod }) => (GetMethod ? [GetMethod] : [])));
  const leadToCoins = (way: number) =>
    tables.get('ItemGetWay', way)!.GetWays.some(([, link]) => link.endsWith(`.${ItemId.COLLECTIBLE_COIN}`));
  expect([...ways].filter((way) => !leadToCoins(way))).toEqual([]);
});

test('a prize on show is given, and a set of furniture opens with its first piece', () => {
  const orders = all('GardenV2CourtOrderTask').filter(({ RewardsShow: [kind, id], Rewards }) => {
    // A prize shown with kind 25 is given by its row in `Collection`, while the rewards hold the
    // item behind it, so the id has to be translated before the two are compared.
    const item = kind === 25 ? tables.get('Collection', id!)!.ItemId : id;
    return !Rewards.some(([, reward]) => reward === item);
  });
  const sets = all('FurnitureTheme').filter(({ ID, LockLevel }) => {
    const sold = all('FurnitureLevel').filter(
      ({ Skin, Cost, GetPlace }) => Skin === ID && (Cost > 0 || GetPlace !== 1),
    );
    // A piece opens at the higher of its two conditions and the set at the lowest of its pieces.
    // With pieces at 3 and 5, and at 4 and 2, they open at 5 and 4, so the set must say 4. A set
    // with no piece for sale gives Infinity and is reported.
    const opens = sold.map((row) => Math.max(row.Unlockrank, tables.get('Furniture', row.ClassId)!.Unlockcondition));
    return LockLevel !== Math.min(...opens);
  });
  expect([orders.map(({ ID }) => ID), sets.map(({ ID }) => ID)]).toEqual([[], []]);
});

test('each season asks for its own play, and each gardening level brings something to grow', () => {
  const seasonTasks = all('NewEventTaskBoard').map(({ TaskGroup }) =>
    TaskGroup.map((id) => tables.get('NewEventTasks', id)!.Name),
  );
  // Counts the task names of a season that no other season uses. The smallest count must be 2 or
  // more, so one season made up of shared tasks is enough to fail.
  const own = seasonTasks.map((names, season) => {
    const others = seasonTasks.filter((_, other) => other !== season).flat();
    return names.filter((name) => !others.includes(name)).length;
  });
  expect(Math.min(...own)).toBeGreaterThanOrEqual(2);
  expect(all('GardenV2LevelWeight').filter(({ Level }) => !flowersOfLevel(playerOf(1), Level).length)).toEqual([]);
});

test('whoever asks for work finds a post', () => {
  const turn = playerOf(1);
  Object.assign(turn.player, { level: 4, resumes: [], headHunter: { level: 2, exp: 0 } });
  // Draws the board sixty times and looks at the first applicant each time. The chance is seeded,
  // so the same sixty come in every run.
  const jobless = Array.from({ length: 60 }, () => {
    renewBoard(turn);
    return turn.player.resumes[0]!.baseInfo.staffId;
  }).filter((staffId) => !all('StaffSlots').some(({ ID }) => accepts(turn, ID, staffId)));
  expect(jobless).toEqual([]);
});

test.each(['EN', 'JP', 'KR', 'ZH_CN', 'ZH_TW'] as const)(
  'skills and collectibles do as much, as long and as surely as they say in %s',
  (language) => {
    const texts = new Map(allTexts.map((row) => [row.Name, row[language]]));
    const skills = all('Skill').map(({ ID, Desc, triggerPercent }) => {
      // Takes the numbers from the first buff of the skill's level row. Duration and chance count
      // only where a text has reason to name them: a duration above 0, a chance below 100.
      const { Duration, Effect } = tables.get('SkillBuff', tables.get('SkillLevel', ID)!.Buffs[0]!)!;
      const chance = triggerPercent < 100 ? [triggerPercent] : [];
      return { Desc, does: [...Effect.map(([, n]) => n), ...(Duration > 0 ? [Duration] : []), ...chance] };
    });
    const collectibles = all('CollectionLevel').map(({ Desc, Addition }) => ({
      Desc,
      does: Addition.map(([, n]) => n),
    }));
    const untrue = [...skills, ...collectibles].filter(({ Desc, does }) => {
      // Finds whole runs of digits only, so 1.5 would be read as 1 and 5. A text without any
      // number throws here and so fails the test.
      const says = texts.get(Desc)!.match(/\d+/g)!;
      // Sorted before comparing, because languages put the numbers in different order: '15
      // seconds, 20%' and '20% for 15 seconds' both give 15 and 20. They are compared as text, so
      // both sides sort alike.
      return String(says.sort()) !== String(does.map(String).sort());
    });
    expect(untrue).toEqual([]);
  },
);

const LEVELS = [3, 6, 12, 20, 30];

function playerOf(level: number): Turn {
  // The level is also the seed, so two players of one level begin alike and can be compared after
  // different treatment.
  const random = seededRandom(level);
  const player = createPlayer(level, 'visitor:', { tables, now: 1_800_000_000, random, hasOpening: false });
  const turn = new Turn(player, tables, 1_800_000_000, random);
  if (level > 1) furnishPlayer(turn, level);
  // Each timed gift is running and not yet bought: it ends one second after the turn's fixed time,
  // so the gifts can be examined like other goods.
  const ends = { buyNum: 0, endTime: turn.now + 1, lastOpenGiftTime: 0, triggerTime: turn.now };
  player.shop.timedGifts = all('TimeLimitedGift').map(({ ID }) => ({ id: ID, ...ends }));
  return turn;
}

/** What a player can buy now, each with a copy of him that may buy it. */
function* offersFor({ player, now, random }: Turn) {
  for (const [shop, table] of shops) {
    for (const { ID, Rewards } of all(table as TableName) as unknown as { ID: number; Rewards: Prize[] }[]) {
      // Each offer gets its own deep copy, since a test may deliver it; on a shared player, one
      // purchase would change what the next offer looks like.
      const turn = new Turn(structuredClone(player), tables, now, random);
      const offer = OFFERS[shop]!(turn, ID);
      // An offer counts only while it is open and its limit is not reached: with `most` 1 and
      // `bought` 1 it is left out.
      if (offer.isOpen && offer.bought < offer.most) yield { turn, offer, rewards: Rewards, name: `${table} ${ID}` };
    }
  }
}

/**
 * Kinds of which a second piece is of no use. Several tests use this list to decide what must not
 * be sold twice or beside other goods, so a new kind of this sort has to be added here.
 */
const ONCE = [
  Kind.SKIN,
  Kind.FURNITURE,
  Kind.DISH,
  Kind.STAFF,
  Kind.PET,
  Kind.PET_SKIN,
  Kind.DINER,
  Kind.GARDEN_FLOWER,
];

test('nobody is offered what he has, or clothes for somebody who is not there', () => {
  const rich = playerOf(30);
  const things = shops.flatMap(([, table]) => rewardsIn(table)).filter(([kind]) => ONCE.includes(kind!));
  // First he is given everything of these kinds that the shops sell; after that, each offer that
  // still contains such a thing would sell him what he has.
  grant(rich, things);
  const owned = [...offersFor(rich)].filter(({ rewards }) => rewards.some(([kind]) => ONCE.includes(kind!)));

  const alone = playerOf(30);
  Object.assign(alone.player, { employees: [], pets: [], petSkins: [], skinsWaiting: [] });
  const useless = [...offersFor(alone)].filter(({ rewards }) => {
    // An outfit for an absent employee is acceptable when the same pack brings that employee. Pet
    // skins have no such exception.
    const comesAlong = (staffId: number) => rewards.some(([kind, id]) => kind === Kind.STAFF && id === staffId);
    return rewards.some(([kind, id]) => {
      return kind === Kind.PET_SKIN || (kind === Kind.SKIN && !comesAlong(tables.get('EmployeeSkin', id!)!.EmployeeID));
    });
  });
  expect([owned, useless].map((offers) => offers.map(({ name }) => name))).toEqual([[], []]);
});

test.each([
  [ShopVipIds.VIP_GARDEN_FLOWER_SPEED_CARD, FuncId.MAP],
  [ShopVipIds.VIP_GARDEN_FLOWER_SPEED_SAMPLE_CARD, FuncId.MAP],
  [ShopVipIds.VIP_GARDEN_DOUBLE_ORDER_CARD, FuncId.MAP],
  [ShopVipIds.VIP_LUCKY_BOX_CARD, FuncId.LUCKY_GAME],
  [ShopVipIds.VIP_CHESSBOARD_CARD, FuncId.CHESSBOARD],
  [ShopVipIds.VIP_NEW_INSPIRATION_CARD, FuncId.INSPIRATION_PRIVILEGE],
])('card %i can be bought as soon as what it helps with can be open', (card, func) => {
  // A card may come earlier than its function but not later: for a function that opens at level 8,
  // a card at 8 passes and one at 9 fails.
  expect(tables.get('ShopVip', card)!.UnlockLevel).toBeLessThanOrEqual(tables.get('FuncConfig', func)!.UnlockLevel);
});

/** What one of an item costs wherever it is sold for gems. */
function gemPrices(item: number): number[] {
  const forGems = [...all('ShopItem'), ...all('PetShop')].filter(({ BuyType }) => BuyType === ShopBuyType.Gem);
  // Free rows of `ShopQuick` are left out, since a price of 0 would make the cheapest price of the
  // item 0.
  const packs = [...all('ShopQuick').filter(({ Price }) => Price > 0), ...forGems];
  return packs.flatMap(({ Price, Rewards: [prize] }) => {
    // Tables write prizes as [id, n] or [kind, id, n]; the last two entries are id and number in
    // both. A pack of 3 for 60 gems gives 20 each.
    const [id, n] = prize!.slice(-2) as [number, number];
    return id === item ? Price / n : [];
  });
}

test.each(all('TimeLimitedGift'))('timed gift $ID is worth $Bonus% of its price in gems', (gift) => {
  // Turns a prize into gems: gems count as they are, other kinds as what is given in place of a
  // double, packages as the sum of their contents, and plain items at their cheapest gem price, so
  // that the stated worth is not flattered.
  const worthOf = ([kind, id = 0, n = 0]: Prize): number => {
    if (kind !== Kind.ITEM) return inPlaceOfDouble(kind)[2];
    if (id === ItemId.GEM) return n;
    const { ItemGift: pieces } = tables.get('Item', id)!;
    return pieces.length ? worthOfAll(pieces) : n * Math.min(...gemPrices(id));
  };
  const worthOfAll = (prizes: readonly Prize[]) => prizes.reduce((sum, prize) => sum + worthOf(prize), 0);
  const yuan = (recharge: number) => tables.get('Recharge', recharge)!.PriceCn;
  const { recharge, Rewards } = all('ShopPurchase').find(({ recharge }) => recharge)!;
  // Converts the gift's price to gems at the rate of the first pack sold for money. If that gives
  // 60 gems for 6 yuan, a gift for 30 yuan costs 300 gems, and contents worth 900 make 300%.
  const price = (Rewards[0]![1] * yuan(gift.Recharge)) / yuan(recharge);
  expect(Math.floor((100 * worthOfAll(gift.Rewards)) / price)).toBeGreaterThanOrEqual(gift.Bonus);
});

test('the gift beside an expansion of the warehouse pays for it', () => {
  const short = all('GardenV2FlowerWHLevel').filter(({ UpCost, ShopGiftGroupID: group }) => {
    // A level without costs gets 0 here and needs no gift.
    const [, item, nums = 0] = UpCost;
    const offered = all('ShopGift').filter(({ GroupID }) => GroupID === group);
    // One single reward has to cover the cost: for 10 pieces, a gift with two lots of 5 does not
    // pass.
    return nums > 0 && !offered.some(({ Rewards }) => Rewards.some(([, id, n = 0]) => id === item && n >= nums));
  });
  expect(short).toEqual([]);
});

test('no card is offered at the moment when a lesson begins', () => {
  const lessons = all('GuideTask').map(({ TaskId }) => TaskId);
  expect(all('ShopVip').filter(({ TriggerTask }) => lessons.includes(TriggerTask))).toEqual([]);
});

test('what is said to be cheaper costs that much more elsewhere', () => {
  const goods = [...all('ShopItem'), ...all('ShopClover'), ...all('ShopItemLoveCoin'), ...all('ShopItemTokenCoin')];
  const discounts = [...goods, ...all('NewEventGoods')].filter(({ TagType }) => TagType === ShopTagType.Value);
  const baseless = discounts.filter(({ BuyType, Price, Rewards: [prize], TagDiscount }) => {
    const [item, n] = prize as [number, number];
    // Measured against the dearest gem price elsewhere. With 5 pieces at 20 gems the full price is
    // 100, and a tag of 30% allows at most 70. An item sold nowhere else for gems gives -Infinity,
    // so its tag is reported as baseless.
    const full = n * Math.max(...gemPrices(item));
    return BuyType !== ShopBuyType.Gem || Price > Math.round(full * (100 - TagDiscount)) / 100;
  });
  expect(baseless.map(({ ID }) => ID)).toEqual([]);
});

test('whoever pays reads the name under which he has chosen the goods', () => {
  /** Cards have their names as items. */
  const cards = all('ShopVip').map(({ ID }) => [ShopType.VIP, ID, tables.get('Item', 72_000 + ID)!.Name] as const);
  const gifts = all('ShopGift').map(({ ID, Name }) => [ShopType.GIFT, ID, Name] as const);
  const offers = all('TimeLimitedGift').map(({ ID, Name }) => [ShopType.LIMIT_TIME_GIFT, ID, Name] as const);
  // Goods without a row in `PaymentName` pass; where there is one, its name must equal the Chinese
  // text that the shop shows.
  const misnamed = [...cards, ...gifts, ...offers].filter(([shop, id, key]) => {
    const row = all('PaymentName').find(({ ShopType: type, GoodsId }) => type === shop && GoodsId === id);
    return row && row.Name_cn !== allTexts.find(({ Name }) => Name === key)!.ZH_CN;
  });
  expect(misnamed).toEqual([]);
});

test('whoever has neither grill nor garden is offered no cook and no flower for them', () => {
  const early = [...offersFor(playerOf(3))].filter(({ rewards }) =>
    rewards.some(([kind, id]) => {
      // Classes up to `KITCHEN_CASHIER` belong to the truck, which a restaurant of level 3 can
      // use. Staff of higher classes and garden flowers are what must not turn up.
      const isForTruck = kind === Kind.STAFF && tables.get('Staff', id!)!.Class <= StaffType.KITCHEN_CASHIER;
      return kind === Kind.GARDEN_FLOWER || (kind === Kind.STAFF && !isForTruck);
    }),
  );
  expect(early.map(({ name }) => name)).toEqual([]);
});

test('the other shops sell nothing that is there only once', () => {
  // The first three tables state the kind once for the row, the token shop within each reward, so
  // they are read in two ways and then judged together.
  const kinds = [...all('ShopItem'), ...all('TravelShop'), ...all('ShopQuick')].map(({ RewardsType }) => RewardsType);
  const treasures = all('ShopItemTokenCoin').flatMap(({ Rewards }) => Rewards.map(([kind]) => kind!));
  expect([...kinds, ...treasures].filter((kind) => ONCE.includes(kind))).toEqual([]);
});

test('no goods of the day cost more gems than the same things do elsewhere all the time, and a discount is one', () => {
  const things = all('PetShop').filter(({ Rewards: [first] }) => first![0] === Kind.ITEM);
  // Both tables are brought to one form, id and price for one piece. `ShopQuick` writes [id, n]
  // and `PetShop` [kind, id, n], hence the different positions.
  const steady = [
    ...all('ShopQuick').map(({ Price, Rewards: [first] }) => ({ id: first![0], price: Price / first![1] })),
    ...things.map(({ Price, Rewards: [first] }) => ({ id: first![1], price: Price / first![2]! })),
  ];
  const regretted = all('ShopItem').filter(({ BuyType, Price, Rewards: [first] }) => {
    const same = steady.filter(({ id }) => id === first![0]);
    // Reported only if every steady offer is cheaper: 3 pieces for 60 gems cost 20 each, which is
    // regretted beside 15 and 18 but not beside 15 and 25. The check on length is needed because
    // `every` is true for an empty list.
    return BuyType === ShopBuyType.Gem && same.length > 0 && same.every(({ price }) => price < Price / first![1]);
  });
  const untrue = all('ShopItem').filter(({ Price, Rewards: [first], TagDiscount }) => {
    // A tag of 20% is true if some steady price, less 20%, is still no lower: at 20 each, a steady
    // price of 25 is just enough.
    const isCheaper = ({ id, price }: (typeof steady)[number]) =>
      id === first![0] && Price / first![1] <= price * (1 - TagDiscount / 100);
    return TagDiscount > 0 && !steady.some(isCheaper);
  });
  expect([...regretted, ...untrue].map(({ ID }) => ID)).toEqual([]);
});

test.each(all('DiamondPassBoard'))(
  'what gem pass $PassID gives twice becomes gems',
  ({ PassID: groupID, ItemId: pass }) => {
    const prizes = all('DiamondPass').flatMap((row) => (row.PassID === groupID ? row.Pass1Rewards : []));
    const doubles = prizes.filter(([kind]) => ONCE.includes(kind));
    // The same player draws the pass twice, first owning nothing from it and then all that could
    // be doubled. The rest is equal, so the difference in gems comes from the doubles alone.
    const [gained, instead] = [[], doubles].map((owned) => {
      const turn = playerOf(30);
      grant(turn, owned);
      turn.player.shop.gemPasses = [pass];
      for (const { PassID } of all('DiamondPassBoard')) turn.ever.set(1e5, 'passPoints', PassID);
      // Read after the doubles were granted, so that only gems from the pass are counted.
      const before = turn.held(ItemId.GEM);
      routeOf('/diamond_passport/diamondPassportOneKeyDrawRewards')!.answer(turn, { groupID });
      return turn.held(ItemId.GEM) - before;
    });
    // One employee and two outfits among the doubles make 300 + 100 + 100 = 500 gems.
    const worth = doubles.reduce((sum, [kind]) => sum + (kind === Kind.STAFF ? 300 : 100), 0);
    expect(instead! - gained!).toBe(worth);
  },
);

test('clothes that wait for somebody do not keep him away', () => {
  const { player, random, now } = playerOf(12);
  // With no employees, the outfits granted below have nobody to wear them and have to wait.
  const waiting = new Turn({ ...player, employees: [] }, tables, now, random);
  const comeDressed = all('ShopVip').filter(({ Rewards }) => Rewards.some(([kind]) => kind === Kind.SKIN));
  for (const { Rewards } of comeDressed)
    grant(
      waiting,
      Rewards.filter(([kind]) => kind === Kind.SKIN),
    );
  // A pack that brings somebody together with his clothes must stay open when only the clothes are
  // there already.
  expect(comeDressed.filter(({ ID }) => !OFFERS[ShopType.VIP]!(waiting, ID).isOpen)).toEqual([]);
});

test.each(LEVELS)(
  'nothing that a restaurant of level %i can buy makes it worse, and packs bring what they say',
  (level) => {
    // Each offer is delivered to its own copy of the player, whose three scores are taken before
    // and after, so every purchase is judged alone.
    const worse = [...offersFor(playerOf(level))].flatMap(({ turn, offer, name }) => {
      const before = scoresOf(turn.player, tables);
      offer.deliver();
      const after = scoresOf(turn.player, tables);
      const pack = name.startsWith('ShopWardrobe') ? tables.get('ShopWardrobe', Number(name.split(' ')[1]))! : null;
      // Only furniture packs from the wardrobe promise a gain. With a promise of 80 and a score of
      // 500, at least 580 is needed; for other offers it is enough that no score falls.
      const promised = pack?.RewardsType === Kind.FURNITURE ? pack.GainList[0]! : 0;
      const isKept =
        after.environmentScore >= before.environmentScore + promised &&
        after.serviceScore >= before.serviceScore &&
        after.tasteScore >= before.tasteScore;
      return isKept ? [] : [name];
    });
    expect(worse).toEqual([]);
  },
);

test('nobody pays for a training that teaches nothing', () => {
  const learnt = ({ Addition }: (typeof levels)[number]) => Addition.reduce((sum, [, gain]) => sum + gain!, 0);
  const levels = all('StaffLevel');
  // Compares each row with the one before it, which requires the table to list an employee's
  // levels of one quality in rising order. Level 1 is skipped, as the row before it belongs to
  // something else. Equal sums count as useless too.
  const useless = levels.filter((row, index) => row.Level > 1 && learnt(row) <= learnt(levels[index - 1]!));
  expect(useless.map(({ StaffId, Quality, Level }) => `${StaffId} at quality ${Quality} to level ${Level}`)).toEqual(
    [],
  );
});

test('whoever puts on new clothes gains what their shop promises, however good he was before', () => {
  const pack = all('ShopWardrobe').find(({ RewardsType }) => RewardsType === Kind.SKIN);
  // The shop states the gain for the whole pack, so it is divided among its outfits: 120 for three
  // makes 40 for each.
  const promised = pack!.GainList[0]! / pack!.Rewards.filter(([kind]) => kind === Kind.SKIN).length;
  const outfits = all('EmployeeSkin').filter(({ OriginTag, Skills }) => !OriginTag && Skills.length);
  const disappointing = outfits.flatMap(({ ID, EmployeeID, Quality }) => {
    const finest = Math.max(...outfits.map((other) => (other.EmployeeID === EmployeeID ? other.Quality : 0)));
    // Tries the wearer just below the outfit's quality and at the finest quality that any of his
    // outfits has, where a gain is hardest to get.
    return [Quality - 1, finest]
      .filter((quality) => {
        const turn = playerOf(1);
        const employee = createEmployee(turn, EmployeeID, quality);
        // The last row for this quality holds the full training, which is added before the score
        // is read, so the outfit has to improve on somebody already at his best.
        const top = all('StaffLevel').findLast((row) => row.StaffId === EmployeeID && row.Quality === quality)!;
        raise(turn, employee, [], top.Addition);
        employee.level = top.Level;
        join(turn, employee);
        const before = employee.employeeScore;
        // Owning and wearing are two steps: the grant hands over the outfit, and the route puts it
        // on. The score before must be read ahead of both.
        grant(turn, [[Kind.SKIN, ID, 1]]);
        staffRoutes['/new_employee/activateSkin']!.answer(turn, { skinId: ID });
        return employee.employeeScore < before + promised;
      })
      .map((quality) => `${ID} for quality ${quality}`);
  });
  expect(disappointing).toEqual([]);
});

test.each(['unlucky', 'lucky'] as const)('the order in which somebody %s puts on outfits does not matter', (luck) => {
  const outfits = all('EmployeeSkin').filter(({ OriginTag, Skills }) => !OriginTag && Skills.length);
  const people = all('Staff').filter(({ ID }) => outfits.some(({ EmployeeID }) => EmployeeID === ID));
  // All six orders of three outfits. The numbers are positions among a person's own outfits, so
  // each person here needs at least three.
  const ways = [
    [0, 1, 2],
    [0, 2, 1],
    [1, 0, 2],
    [1, 2, 0],
    [2, 0, 1],
    [2, 1, 0],
  ];
  const becomes = ({ ID, ShowQuality }: (typeof people)[number], order: number[]) => {
    const { player, now } = playerOf(1);
    // Chance always gives the same value, 0 or 0.999, so a result cannot differ merely because
    // another order draws at another moment.
    const turn = new Turn(player, tables, now, () => (luck === 'lucky' ? 0.999 : 0));
    const employee = createEmployee(turn, ID, ShowQuality);
    join(turn, employee);
    const own = outfits.filter(({ EmployeeID }) => EmployeeID === ID);
    for (const outfit of order) {
      const skinId = own[outfit]!.ID;
      grant(turn, [[Kind.SKIN, skinId, 1]]);
      staffRoutes['/new_employee/activateSkin']!.answer(turn, { skinId });
    }
    return [employee.employeeScore, employee.attributes];
  };
  for (const person of people) {
    // The first order serves as the measure for the other five; both the score and the single
    // attributes must agree with it.
    const [rising, ...others] = ways.map((order) => becomes(person, order));
    expect(others, `${person.ID}`).toEqual(others.map(() => rising));
  }
});
