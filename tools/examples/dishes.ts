// Dishes, guests and research, for `npm run look`.
import Cookbook from '../../assets/configs_bundle/Cookbook.json';
import CookbookLevel from '../../assets/configs_bundle/CookbookLevel.json';
import CookbookSet from '../../assets/configs_bundle/CookbookSet.json';

/**
 * Finds a dish by exact ID with a linear scan of Cookbook. The `!` only quiets the compiler: an ID
 * absent from the table yields undefined, and the destructuring in `dish` then throws while the
 * module loads. Every ID written below therefore has to exist in Cookbook.json.
 */
const row = (id: number) => Cookbook.find(({ ID }) => ID === id)!;
/**
 * Matches on both ID and Level. Level 0 is raised to 1 first, so an unowned dish still gets the
 * figures of its first level: `levelOf(15, 0)` looks for ID 15, Level 1. A level the table lacks
 * gives undefined, and the callers' destructuring throws.
 */
const levelOf = (id: number, level: number) =>
  CookbookLevel.find((one) => one.ID === id && one.Level === Math.max(1, level))!;

/** `level` 0: not owned. */
function dish(id: number, level: number, isTaken = true) {
  // These four columns belong to the dish itself and stay the same at every level.
  const { Name, Rank, Pic, UnlockReward } = row(id);
  // These depend on the level, and `level` may be 0 here because `levelOf` raises it. The raw
  // `level` is still needed below to tell owned from unowned.
  const { Star, Price, Taste, Cost } = levelOf(id, level);
  // Rank counts from 1 while the control counts from 0, hence the minus one. A Cost of 0 falls
  // back to 100, which keeps the bar's maximum above zero and gives 60 of 100; a Cost of 33 gives
  // 19, since 19.8 is rounded down. `barExp.stateCtrl` turns 1 from level 10, which in the main
  // list happens just for `dish(1, 10)`. `UnlockReward` with a capital is the taken flag, while
  // `unlockReward.lbNums` is the amount from the table.
  return {
    lbName: Name,
    QualityCtrl: Rank - 1,
    StarLvCtrl: Star,
    StateCtrl: level ? 2 : 1,
    UnlockReward: isTaken ? 1 : 0,
    Icon: Pic,
    'Price.lbNums': Price,
    'Taste.lbNums': Taste,
    'unlockReward.lbNums': UnlockReward,
    barExp: { max: Cost || 100, value: Math.floor((Cost || 100) * 0.6) },
    'barExp.stateCtrl': level > 9 ? 1 : 0,
  };
}

/**
 * Builds on `dish` and adapts its result to the cells of `mysteryList`. `isTaken` is left at its
 * default, so `UnlockReward` comes out as 1 whether or not the dish is owned. A `price` of 0 means
 * there is no unlock button to fill.
 */
function mystery(id: number, level: number, price = 0) {
  // The rest pattern is how keys get removed: `Icon` is pulled out to return under a lower-case
  // name, and both bar keys are bound to throwaway names so that they don't reach `same`.
  const { Icon, barExp: _, 'barExp.stateCtrl': __, ...same } = dish(id, level);
  // `StateCtrl` has to follow the spread, because it replaces the 2 or 1 from `dish` with 1 or 0.
  // Spreading a `price` of 0 adds no keys, so `discount` is then absent rather than false. With
  // 300 the discount flag is true; with 120 it is false.
  return {
    ...same,
    icon: Icon,
    StateCtrl: level ? 1 : 0,
    ...(price && { 'btnUnlock.title': price, 'btnUnlock.icon': 'icon_love_coin', discount: price > 200 }),
  };
}

/**
 * Negative `hearts` marks a guest not yet met: the name is masked, StateCtrl is 0 and LikeLevel is
 * clamped to 0. Zero hearts still counts as met. `part` is the filled share of the bar, from 0 to
 * 1, so 0.2 gives 4 of 20, and exactly 1 also switches on `likeUpgrade`. The story dot follows the
 * id alone: 20 and 25 get it, 21 doesn't.
 */
const diner = (id: number, hearts: number, part = 0.5) => ({
  Name: hearts < 0 ? '？？？' : `KEY_DINER_NAME_${id}`,
  StateCtrl: hearts < 0 ? 0 : 1,
  'Icon.icon': `diner_${id}`,
  LikeLevel: Math.max(0, hearts),
  LikeExpBar: { max: 20, value: 20 * part },
  likeUpgrade: part === 1,
  'likeUpgrade.icon': 'icon_zuanshi',
  'likeUpgrade.nums': 'x5',
  storyRedDot: id % 5 === 0,
});
/**
 * Name is written again after the spread so that a special guest keeps a real name even with
 * `hearts` at -1, while StateCtrl stays 0. `part` can't be passed on, so the bar stands at 10 of
 * 20 and `likeUpgrade` is false; the list overrides that flag by hand for guest 8. With a price,
 * way 2 is paid in love coins and other ways in clovers: `special(45, -1, 3, 240)` shows a clover.
 */
const special = (id: number, hearts: number, way: number, price = 0) => ({
  ...diner(id, hearts),
  Name: `KEY_DINER_NAME_${id}`,
  UnlockMethod: `KEY_CUSTOMER_GETMETHOD_${way}`,
  ...(price && { 'BtnUnlock.title': price, 'BtnUnlock.icon': way === 2 ? 'icon_love_coin' : 'icon_clover' }),
});

/**
 * Spread first into each `UICookbook/Main` entry, so a key written after it in an entry wins.
 */
const purse = {
  'btnRes.title': '240',
  'btnJinChaZi.title': '3',
  'btnJinFanWan.title': '1',
  'btnLoveCoin.title': '1280',
  'btnClover.title': '96',
};

/**
 * Keys name a window, with an optional `:variant` for another state of it. Dotted names such as
 * `Price.lbNums` are plain flat keys, not nested objects. The whole object is built at import, so
 * the helpers must be defined above it. Lists often derive their states from position: research
 * foods with a count of 0 get StateCtrl 0, odd story lines go to `msgL` with PosCtrl 0 and even
 * ones to `msgR` with 1, and only the seventh building skin is locked.
 */
export const dishes = {
  'UICookbook/Main': {
    ...purse,
    UnlockCtrl: 1,
    'tabBBQ.redDot': true,
    BarCollection: { max: 28, value: 11 },
    cookbookList: [
      dish(7, 1, false),
      dish(1, 10),
      dish(28, 6),
      dish(2, 5),
      dish(56, 4),
      dish(30, 2),
      dish(4, 1),
      dish(15, 0),
      dish(20, 0),
      dish(22, 0),
    ],
  },
  'UICookbook/Main:mystery': {
    ...purse,
    TabCtrl: 2,
    UnlockCtrl: 1,
    BarCollection: { max: 7, value: 2 },
    mysteryList: [
      mystery(29, 3),
      mystery(34, 0, 300),
      mystery(35, 0),
      mystery(32, 0),
      mystery(36, 0, 120),
      mystery(60, 1),
    ],
  },
  'UICookbook/Main:empty': { ...purse, lbTips: 'KEY_TIPS_6', UnlockCtrl: 2 },
  'UICookbook/Main:sort': { ...purse, SortCtrl: 1, UnlockCtrl: 1 },
  'UICookbook/Main:sets': {
    ...purse,
    MenuCtrl: 1,
    putList: CookbookSet.slice(0, 5).map(({ SetName, SetDesc, RecipeSet, TotalLevel }, index) => ({
      lbName: SetName,
      lbDesc: SetDesc,
      lbCondition: `需要${TotalLevel[index % 4]}颗星`,
      'compReward.icon': ['icon_linggan', 'icon_zuanshi', 'icon_golden_fork', 'icon_golden_bowl'][index % 4]!,
      'compReward.lbNum': '20',
      'compReward.StateCtrl': index === 1 ? 1 : index === 3 ? 2 : 0,
      list: RecipeSet.map((id, place) => {
        // Ownership thins out from set to set: the first set owns its first three dishes, the
        // second two, the third one, and the last two none.
        const isOwned = place < 3 - index;
        // Owned places 0, 1 and 2 get levels 6, 4 and 2. Unowned ones pass 0 and so take the stars
        // of level 1.
        const { Star } = levelOf(id, isOwned ? 6 - place * 2 : 0);
        // An unowned dish hides just its name; picture, quality and stars are still filled in.
        return {
          lbName: isOwned ? row(id).Name : '？？？',
          icon: row(id).Pic,
          StateCtrl: isOwned ? 1 : 0,
          QualityCtrl: row(id).Rank - 1,
          StarLvCtrl: Star,
        };
      }),
    })),
  },

  'UICustomer/Main': {
    'BtnLoveCoin.title': '1280',
    'BtnClover.title': '96',
    'BtnAdvanced.redDot': true,
    unlockBar: { max: 24, value: 9 },
    ListGeneral: [
      diner(20, 2, 1),
      diner(25, 3),
      diner(21, 1, 0.2),
      diner(22, 4, 0.8),
      diner(23, 2),
      diner(24, 0, 0.1),
      diner(26, 1),
      diner(27, 2, 0.9),
      diner(41, 1),
      diner(30, -1),
      diner(31, -1),
      diner(32, -1),
    ],
  },
  'UICustomer/Main:special': {
    'BtnLoveCoin.title': '1280',
    'BtnClover.title': '96',
    TabCtrl: 1,
    unlockBar: { max: 12, value: 3 },
    ListAdvanced: [
      special(46, 3, 2),
      { ...special(8, 2, 1), likeUpgrade: true },
      special(14, -1, 2, 300),
      special(18, -1, 1),
      special(45, -1, 3, 240),
      special(44, -1, 2, 520),
      special(31, -1, 3, 180),
      special(29, -1, 2, 400),
    ],
  },
  'UICustomer/Story': {
    lefticon: 'diner_20',
    righticon: 'diner_8',
    name1: 'KEY_DINER_NAME_20',
    name2: 'KEY_DINER_NAME_8',
    chatList: [1, 2, 3, 4, 5, 6].map((line) => ({
      PosCtrl: (line + 1) % 2,
      [line % 2 ? 'msgL' : 'msgR']: `KEY_STORY_2001_${line}`,
    })),
  },
  'UICustomer/Story:diary': {
    StateCtrl: 1,
    lefticon: 'diner_41',
    name1: 'KEY_DINER_NAME_41',
    diaryName: 'KEY_DINER_NAME_41',
    diaryWeather: 'KEY_WEATHER_8',
    diaryList: [{ msg: 'KEY_STORY_2027_1' }],
  },

  'UIResearch/Main': {
    funcCtrl: 0,
    ...Object.fromEntries(
      [12, 8, 0, 21].flatMap((count, i) => [
        [`KitchenFood${i}.Nums`, `${count}`],
        [`KitchenFood${i}.StateCtrl`, count ? 1 : 0],
      ]),
    ),
    'researchGuaranteed.BarMixBox.BarMixBox': { max: 100, value: 64 },
    'BtnKitchenFoodGet.redDot': true,
  },
  'UIResearch/Main:barbecue': {
    funcCtrl: 1,
    TableCtrl: 1,
    'researchGuaranteed.BarMixBox.BarMixBox': { max: 100, value: 100 },
    'researchGuaranteed.redDot': true,
  },
  'UIResearch/ElemDetails': { lbName: 'KEY_ITEM_NAME_4', lbDecs: 'KEY_ITEM_TEXT_4', icon: 'icon_meat' },

  'UICookbook/Inspiration': {
    'BtnInspirationNums.title': '240',
    'BtnInspirationBottleNums.title': '4',
    barInspiration: { max: 500, value: 320 },
    StateCtrl: 1,
    StoreCtrl: 0,
    lbNum: 'x18',
    lbOverflow: 'x12',
    'BtnGet.redDot': true,
  },
  'UICookbook/Inspiration:empty': { StoreCtrl: 1, Gift2: false, 'BtnUpgrade.EnoughCtrl': 1 },
  'UICookbook/QuickReturns': { 'BtnInspirationNums.title': '365', lbOfflineRevenue: '240', TypeCtrl: 1 },
  'UICookbook/MysteryPreView': {
    'compCookbook.icon': row(34).Pic,
    'compCookbook.lbName': row(34).Name,
    'compCookbook.Price.lbNums': '103',
    'compCookbook.Taste.lbNums': '13',
    lbCookbookDesc: row(34).Illustrate,
    'compCustomer.icon': 'diner_46',
    lbCustomerName: 'KEY_DINER_NAME_46',
    lbCustomerReview: row(34).PreViewCustomerReview,
  },
  'UIPrompt/InspirationUpgrade': {
    'BtnInspirationNums.title': '4',
    'levelTisp1.lbCurrentValue': '60/小时',
    'levelTisp1.lbNextValue': '78/小时',
    'levelTisp2.lbCurrentValue': '120',
    'levelTisp2.lbNextValue': '160',
    lbFistAddUp: '320',
    lbNextAddUp: '/300',
    colorCtrl: 1,
    'consumeNum.Nums': '4',
    'consumeNum.NeedNums': '/2',
  },
  'UIPrompt/DailySale': {
    StarLvCtrl: 3,
    'ItemStarLv.StarLvColorCtrl': 1,
    expBar: { max: 20, value: 14 },
    UpgradeCtrl: 1,
    'TaskProgressReward.taskBar': { max: 5, value: 3 },
    'TaskProgressReward.taskList': [5, 4, 3, 1, 2, 2].map((kind, i) => ({
      TypeCtrl: kind,
      icon: ['', 'icon_jinbi', 'icon_linggan', '', 'icon_zuanshi', 'icon_love_coin'][i]!,
      nums: 'x20',
      condition: `${i}次`,
    })),
  },
  'UIDecoration/BuildingSkin': {
    'n1.title': 'KEY_FURNITURE_SET_102',
    StateCtrl: 1,
    ItemCoinCost: true,
    'ItemCoinCost.Nums': '12840',
    'ItemCoinCost.NeedNums': '/760',
    skinList: [1, 5, 8, 13, 14, 22, 28].map((id, i) => ({
      Icon: `furniture_${id}_2`,
      lbName: `KEY_FURNITURE_NAME_${id}_2`,
      StateCtrl: i > 5 ? 0 : 1,
      UnlockState: i > 5 ? 0 : 1,
      lbLv: 'KEY_LEVEL_NAME_8',
      QualityCtrl: 1,
      n20: 'icon_jinbi',
      cost: `${320 + 110 * i}`,
    })),
  },
  'UICustomer/NewCustomer': { icon: 'diner_25', lbName: 'KEY_DINER_NAME_25', lbDes: 'KEY_DINER_APPEAR_3' },
  'UICustomer/Details': {
    QualityCtrl: 4,
    TypeCtrl: 1,
    UnlockCtrl: 1,
    'n39.icon': 'diner_46',
    lbName: 'KEY_DINER_NAME_46',
    lbDesc: 'KEY_DINER_DESC_46',
    likeLevel: '3',
    likeExpBar: { value: 15, max: 40 },
    'likeUpgrade.icon': 'icon_zuanshi',
    'likeUpgrade.nums': 'x10',
    lbJobName: 'KEY_SKILL_NAME_1043',
    lbJobDesc: 'KEY_SKILL_DESC_1043',
    CookbookList: [
      { StateCtrl: 1, QualityCtrl: 2, Icon: 'common_bundle://Textures/Dishes/dish_20' },
      { StateCtrl: 1, QualityCtrl: 1, Icon: 'common_bundle://Textures/Dishes/dish_22' },
      { StateCtrl: 0, QualityCtrl: 3 },
    ],
    StoryList: [
      { lbIndex: '1', lbName: 'KEY_STORY_2033', StateCtrl: 2 },
      { lbIndex: '2', lbUnlock: 'Story_7' },
    ],
  },
  'UIResearch/Succeed': {
    Quality: 2,
    StarLvCtrl: 3,
    StateCtrl: 1,
    Icon: 'common_bundle://Textures/Dishes/dish_15',
    lbName: 'KEY_DISH_NAME_15',
    lbPrice: '186',
    lbTaste: '24',
  },
  'UICookbook/UpgradeFinished': {
    CurrStarLv: 4,
    Icon: 'common_bundle://Textures/Dishes/dish_11',
    lbName: 'KEY_DISH_NAME_11',
    'Taste.lbCurr': '18',
    'Taste.lbNext': '22',
    'Price.lbCurr': '112',
    'Price.lbNext': '127',
  },
  'UICookbook/Details': {
    'btnRes.title': '240',
    'btnJinChaZi.title': '3',
    'btnJinFanWan.title': '1',
    QualityCtrl: 2,
    StarLv: 3,
    Icon: 'common_bundle://Textures/Dishes/dish_28',
    lbName: 'KEY_DISH_NAME_28',
    lbDesc: 'KEY_DISH_DESC_28',
    'Price.lbNums': '214',
    'Sales.lbNums': '1286',
    tasteScore: '31',
    nextTasteScore: '36',
    barExp: { value: 64, max: 120 },
    PropCtrl: 1,
    CostList: [
      { Icon: 'icon_linggan', Nums: '240', NeedNums: '/56' },
      { Icon: 'icon_golden_fork', Nums: '3', NeedNums: '/2' },
    ],
  },
};
