// What fills the garden's windows.
import type { Content } from '../look/content';

/**
 * One id gives both picture and name, with item names offset by 62000: 5 becomes `flower_5` and
 * `KEY_ITEM_NAME_62005`. Other helpers spread this, so picture and name can't drift apart.
 */
const flower = (id: number) => ({ icon: `flower_${id}`, lbName: `KEY_ITEM_NAME_${62000 + id}` });
/**
 * The count is independent of the lock: `seed(5, 2, 0, 1)` is locked and shows x0, while the other
 * seeds leave LockCtrl at 0.
 */
const seed = (id: number, quality: number, count: number, LockCtrl = 0): Content => ({
  ...flower(id),
  Quality: quality,
  lbNums: `x${count}`,
  LockCtrl,
});
/**
 * Having exactly enough counts as enough: 3 of 3 sets both controls to 1, while 1 of 2 sets both
 * to 0. The two use the same test and must keep agreeing. `price` is text and stays empty for
 * materials that are already sufficient; in the list below only the short one, 307, passes it.
 */
const material = (id: number, icon: string, held: number, needed: number, price = ''): Content => ({
  'ItemInfo.icon': icon,
  'ItemInfo.QualityCtrl': 1,
  'ItemInfo.name': `KEY_ITEM_NAME_${id}`,
  'ItemInfo.lbNeed': `${held}/${needed}`,
  'ItemInfo.ColorCtrl': held < needed ? 0 : 1,
  SatisfyCtrl: held < needed ? 0 : 1,
  'Price.title': price,
});

/**
 * The idle state, spread first into the three Growing entries that have a flower, so that they can
 * override parts of it; `:nothing` does without. Qualities pair with ids by position, so 5 gets 2
 * and 8 gets 4, and both arrays must change together. The first flower is the chosen one, matching
 * the pot, and those from the fifth on are locked. `growtime` is in seconds and its text has to
 * agree: 600 is 00:10:00, and the running entry replaces both with 380 and 00:06:20.
 */
const greenhouse: Content = {
  list: [5, 3, 4, 6, 7, 8].map((id, i) => ({
    ...flower(id),
    Quality: [2, 1, 1, 3, 3, 4][i]!,
    ChooseCtrl: i ? 0 : 1,
    LockCtrl: i > 3 ? 1 : 0,
  })),
  'flowerpot.StateCtrl': 1,
  'flowerpot.flower': 'flower_5',
  'flowerpot.lbFlowerName': 'KEY_ITEM_NAME_62005',
  growtime: { value: 600, max: 600 },
  'growtime.lbTime': '00:10:00',
};

/** `page`: enough, short, given, unknown. */
const wanted = (id: number, held: number, needed: number, page = held < needed ? 1 : 0): Content => ({
  ...flower(id),
  QualityCtrl: [0, 0, 0, 0, 0, 1, 2, 2, 3, 2, 3, 3][id]!,
  StateCtrl: page,
  lbNeed: `${held}/${needed}`,
});
/**
 * The bare cell of icon and amount. Callers that need a quality or a name spread it and add the
 * key themselves.
 */
const reward = (icon: string, count: number): Content => ({ icon, lbNums: `x${count}` });
/**
 * The order's state comes from its flowers: one with a non-zero StateCtrl is enough to make it 1.
 * So `wanted(8, 1, 4)`, being short, marks the whole level 3 order, although its other two flowers
 * are covered. An empty list would give 0. The customer picture is set for fewer than three
 * flowers, as `diner_20` for level 0 up to `diner_22` for level 2, and is an empty text for three.
 * The quality table in `wanted` is indexed by flower id and covers 0 to 11, so a higher id needs a
 * longer table.
 */
const phoneOrder = (level: number, time: string, reward1: number, reward2: number, ...list: Content[]): Content => ({
  LevelCtrl: level,
  lbTime: time,
  StateCtrl: list.some((one) => one.StateCtrl) ? 1 : 0,
  'btnReward1.icon': 'icon_clover',
  'btnReward1.lbNums': `x${reward1}`,
  'btnReward2.icon': 'icon_garden_exp',
  'btnReward2.lbNums': `x${reward2}`,
  btnReward3: false,
  customerIcon: list.length < 3 ? `diner_${20 + level}` : '',
  list,
});

/**
 * Used as it is for the preview and spread into `court`, so a change here shows in both. The
 * second flower passes page 3 explicitly; left to the default, 0 of 6 would count as merely short
 * and give 1.
 */
const courtOrder: Content = {
  'orderDetails.QualityCtrl': 3,
  'orderDetails.item.QualityCtrl': 3,
  'orderDetails.item.icon': 'collectible_5',
  'orderDetails.lbName': 'KEY_COLLECTIBLE_5',
  'orderDetails.rewardList': [
    { ...reward('icon_antique_coin', 7), QualityCtrl: 3 },
    { ...reward('icon_court_favour', 40), QualityCtrl: 2 },
    { ...reward('icon_clover', 28), QualityCtrl: 2 },
  ],
  'orderDetails.flowerList': [wanted(3, 10, 10), wanted(9, 0, 6, 3)],
};
/**
 * The first order in the list is the chosen one, and its icon and quality 3 match the details
 * spread in above. Quality is 3 minus the position, so a fifth order would go below zero. The
 * favour figures belong together: 118 appears both as text and as the bar's value, it has passed
 * the rewards at 40 and 90, which carry states, and hasn't reached 150 or 220, the last being the
 * bar's maximum.
 */
const court: Content = {
  ...courtOrder,
  lbFavorTitle: 'KEY_COURT_02',
  lbFavorability: '118',
  favorBar: { value: 118, max: 220 },
  'reward.reward1.StateCtrl': 2,
  'reward.reward1.lbNums': '40',
  'reward.reward2.StateCtrl': 1,
  'reward.reward2.lbNums': '90',
  'reward.reward3.lbNums': '150',
  'reward.reward4.lbNums': '220',
  list: ['collectible_5', 'icon_golden_bowl', 'icon_gem_pass_1', 'icon_clover'].map((icon, i) => ({
    'order.icon': icon,
    'order.QualityCtrl': 3 - i,
    'order.redDot': i === 2,
    ChooseCtrl: i ? 0 : 1,
    TypeCtrl: i === 1 ? 1 : 0,
  })),
};
/**
 * Common to both Vase entries, which add their own `list`. The three flower icons are 3, 5 and 2,
 * the same flowers in the same order as in those lists, so change them together.
 */
const vase: Content = {
  customerIcon: 'diner_25',
  lbTalk: 'KEY_DINER_FLOWER_1',
  'vase.icon': 'furniture_58_3',
  'vase.icon0': 'flower_3',
  'vase.icon1': 'flower_5',
  'vase.icon2': 'flower_2',
  'quality.QualityCtrl': 2,
  lbLeftNums: '3/5',
  'btnRefresh.BuyType': 2,
  rewardList: [reward('icon_clover', 15), reward('icon_rooting', 3), reward('icon_watering_can', 1)],
};
/**
 * `name` becomes the key prefix, and `count` ends up in the item's name key, not as an amount:
 * `seeds('ICON', 64001)` writes `KEY_ITEM_NAME_64001`.
 */
const seeds = (name: string, count: number) => ({
  [`${name}.icon`]: 'icon_seed_packet',
  [`${name}.lbName`]: `KEY_ITEM_NAME_${count}`,
});

/**
 * Variants spread a shared base first and then override it; `RoyalOrder:done`, for instance,
 * replaces the flower list with one where everything is covered. In Warehouse the counts pair with
 * flower ids by position. In Wish, level 2 is the chosen one and levels above it are locked;
 * spreading a false condition adds no keys, so `lbOpens` exists just on level 3 and the two extra
 * icons just on level 1. Rewards there grow with the level: level 3 gives 8 watering cans and 30
 * clovers.
 */
export const garden: Readonly<Record<string, Content>> = {
  'UIGarden/Plant': {
    'Planting.list': [seed(5, 2, 0, 1), seed(3, 1, 2), seed(4, 1, 5), seed(1, 0, 12), seed(2, 0, 14)],
  },
  'UIGarden/Plant:water': {
    TypeCtrl: 1,
    'Watering.Flowericon': 'flower_3',
    'Watering.title': 'KEY_ITEM_NAME_62003',
    'Watering.lbLeftTime': '00:07:42',
    'Watering.BtnWateringOne.lbNums': 'x12',
    'Watering.BtnWateringMore.LockCtrl': 1,
  },
  'UIGarden/Plant:harvest': {
    TypeCtrl: 2,
    'Harvest.Flowericon': 'flower_2',
    'Harvest.title': 'KEY_ITEM_NAME_62002',
  },
  'UIGarden/Growing': {
    ...greenhouse,
    StateCtrl: 0,
    EnoughCtrl: 0,
    consumelist: [
      material(306, 'icon_soil', 3, 3),
      material(307, 'icon_rooting', 1, 2, '3'),
      material(309, 'icon_tonic', 1, 1),
    ],
  },
  'UIGarden/Growing:running': {
    ...greenhouse,
    StateCtrl: 1,
    growtime: { value: 380, max: 600 },
    'growtime.lbTime': '00:06:20',
    'btnDiamondSpeedUp.nums': '4',
  },
  'UIGarden/Growing:done': { ...greenhouse, StateCtrl: 2, 'flowerpot.StateCtrl': 2 },
  'UIGarden/Growing:nothing': { StateCtrl: 3 },
  'UIGarden/FlowerDetails': {
    Quality: 3,
    'Items.Icon': 'flower_9',
    lbName: 'KEY_ITEM_NAME_62009',
    'lbDesc.lbText': 'KEY_ITEM_TEXT_62009',
    lbCollectionName: 'KEY_COLLECTIBLE_4',
    relatedList: [{ Icon: 'collectible_4', Quality: 3 }],
  },
  'UIGarden/Order': {
    list: [
      phoneOrder(0, '01:42:08', 3, 10, wanted(1, 12, 2)),
      phoneOrder(3, '03:10:55', 14, 35, wanted(8, 1, 4), wanted(7, 3, 3), wanted(6, 5, 2)),
      phoneOrder(1, '00:21:17', 6, 18, wanted(3, 2, 2), wanted(2, 14, 3)),
      phoneOrder(2, '02:36:40', 9, 24, wanted(5, 0, 3), wanted(4, 5, 2)),
    ],
    'btnRefresh.StateCtrl': 1,
  },
  'UIGarden/RoyalOrder': { ...court, TypeCtrl: 2 },
  'UIGarden/RoyalOrder:done': {
    ...court,
    TypeCtrl: 1,
    stamp: true,
    'orderDetails.flowerList': [wanted(3, 10, 10), wanted(5, 6, 6)],
  },
  'UIGarden/RoyalOrderPreview': courtOrder,
  'UIGarden/Vase': { ...vase, list: [wanted(3, 3, 3), wanted(5, 2, 2), wanted(2, 4, 4)] },
  'UIGarden/Vase:given': {
    ...vase,
    StateCtrl: 2,
    list: [wanted(3, 3, 3, 2), wanted(5, 2, 2, 2), wanted(2, 4, 4, 2)],
  },
  'UIGarden/Shop': {
    'btnCoin.title': '146',
    list: (
      [
        [63000, 'icon_watering_can', 5, 5, 12],
        [306, 'icon_soil', 3, 6, 3],
        [307, 'icon_rooting', 3, 8, 1],
        [309, 'icon_tonic', 1, 10, 1],
        [303, 'icon_plank', 1, 15, 2],
        [13, 'icon_niudanbi', 1, 25, 0],
      ] as const
    ).map(([id, icon, count, price, owned]) => ({
      icon,
      lbName: `KEY_ITEM_NAME_${id}`,
      lbNums: `x${count}`,
      lbOwned: `${owned}`,
      'btnBuy.icon': 'icon_clover',
      'btnBuy.title': `x${price}`,
      LimitCtrl: 1,
    })),
  },
  'UIGarden/Warehouse': {
    'BtnLoveCoin.title': '48',
    'BtnClover.title': '146',
    'BtnKettle.title': '12',
    list1: [5, 6, 3, 4, 2, 1].map((id, i) => ({ ...flower(id), lbNums: `x${[2, 1, 8, 5, 14, 12][i]}` })),
    ProgressBar: { value: 42, max: 64 },
  },
  'UIGarden/Warehouse:kinds': {
    'BtnLoveCoin.title': '48',
    'BtnClover.title': '146',
    'BtnKettle.title': '12',
    TabCtrl: 2,
    list2: [10, 11, 9].map((id, i) => ({
      ...flower(id),
      pot: `ui://UIGarden/flower_${id}`,
      LockCtrl: i ? 1 : 0,
      'BtnUnlock.icon': 'icon_clover',
      'BtnUnlock.title': '60',
      BtnUnlock: i !== 2,
      discount: i === 1,
    })),
  },
  'UIGarden/Expansion': {
    lbContent: ['KEY_BOX_01', 2, 'KEY_ITEM_NAME_303', 48],
    lbRoom: '32',
    lbNextRoom: '48',
    itemIcon: 'icon_plank',
    parameter: '1/2',
    typeCtrl: 1,
  },
  'UIGarden/Wish': {
    UpgradeCtrl: 1,
    'gardenLvicon.title': 'KEY_GARDEN_LEVEL_2',
    progress: { value: 64, max: 60 },
    'btnUpgrade.redDot': true,
    list: [1, 2, 3, 4, 5].map((level) => ({
      lbLevel: `${level}`,
      unLockCtrl: level > 2 ? 1 : 0,
      choosectrl: level === 2 ? 1 : 0,
      levelCtrl: level === 1 ? 1 : 0,
      ...(level === 3 && { lbOpens: 'FUN_NAME_122' }),
      ...seeds('ICON', 64000 + level),
      ...(level === 1 && {
        'ICON1.icon': 'icon_watering_can',
        'ICON1.lbName': 'KEY_ITEM_NAME_63000',
        'ICON2.icon': 'icon_clover',
        'ICON2.lbName': 'KEY_ITEM_NAME_82',
      }),
      list: [
        { ...reward('icon_watering_can', 5 + level), lbName: 'KEY_ITEM_NAME_63000' },
        { ...reward('icon_clover', level * 10), lbName: 'KEY_ITEM_NAME_82' },
        { ...reward('icon_plank', 3), lbName: 'KEY_ITEM_NAME_303' },
      ],
    })),
  },
  'UIGarden/NewFlower': {
    'Icon.flower': 'flower_2',
    lbName: 'KEY_ITEM_NAME_62002',
    Price: 'KEY_ITEM_TEXT_62002',
  },
};
