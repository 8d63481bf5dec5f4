// Tasks, letters, journeys and collections.
import DailyTasks from '../../assets/configs_bundle/DailyTasks.json';
import { type Content, iconOf, within } from '../look/content';

/**
 * The parameter names double as the keys of the result, so renaming QualityCtrl or TypeCtrl here
 * renames what is written out. The amount arrives as finished text: gift('icon_seafood', 'x5', 1,
 * 1) gives nums 'x5', with no x added on the way. The two gifts of a day carry the same four keys,
 * which is why the callers place them under 'first' and 'second'.
 */
const gift = (icon: string, nums: string, QualityCtrl: number, TypeCtrl: number) => ({
  icon,
  nums,
  QualityCtrl,
  TypeCtrl,
});

/** Some that are finished, most that are not, and the last ones claimed. */
const tasks = (rows: typeof DailyTasks): Content[] =>
  rows.map(({ Name, Progress, TaskType, Rewards, DiamondPassRewards }, index) => {
    // Only the first reward of a task is shown; further ones are ignored. The cast names the order
    // kind, id, count for the compiler and checks nothing at run time, so a task with an empty
    // Rewards list would throw here while the module loads.
    const [kind, id, count] = Rewards[0] as [number, number, number];
    // The state follows from the position in the list and not from the task data: positions 0 and
    // 1 get 1, positions 2 to 6 get 0, and from position 7 on it is 2. A list therefore needs at
    // least eight rows to show all three states, and reordering the rows moves the states to other
    // tasks.
    const state = index < 2 ? 1 : index > 6 ? 2 : 0;
    // Both non-zero states show a full bar, since value then equals max. For state 0 the bar
    // stands at 60 percent rounded down: a Progress of 5 gives 3, and a Progress of 1 gives 0.
    // Rewards of kind 3 are shown as 132 times their count, so a count of 10 reads x1320, while
    // other kinds show the count as it is. The pass amount is the third number of the first
    // DiamondPassRewards entry, which must exist.
    return {
      name: [Name, Progress],
      StateCtrl: state,
      progress: { max: Progress, value: state ? Progress : Math.floor(Progress * 0.6) },
      TaskCtrl: TaskType === 2 ? 1 : 0,
      gemPassExp: `x${DiamondPassRewards[0]![2]}`,
      icon: iconOf(id),
      lbNums: `x${kind === 3 ? count * 132 : count}`,
    };
  });
/**
 * The order of the ids decides which task gets which state in tasks: 2 and 5 come first and get 1,
 * then 3, 4, 6, 7 and 8 get 0, and 1 comes last and gets 2. Each lookup matches TaskType 2 as well
 * as the ID, so a row of another type with the same ID is not picked. An ID absent from the table
 * would pass undefined on to tasks, which fails when it takes the row apart.
 */
const today = {
  DailyList: tasks(
    [2, 5, 3, 4, 6, 7, 8, 1].map((id) => DailyTasks.find(({ ID, TaskType }) => TaskType === 2 && ID === id)!),
  ),
  expBar: { max: 80, value: 30 },
  lbRefreshTime: '07:42:18',
  'tabDaily.redDot': true,
};

/** Rewards along the way: taken, ready, ahead. */
const track = {
  'listRewards.barCollect': { value: 2, max: 5, width: 700 },
  'listRewards.List': [0, 1, 3, 5, 8, 12].map((need, index) => ({
    StateCtrl: [3, 2, 1, 0, 0, 0][index]!,
    lbNeedNums: `${need}`,
  })),
};
/**
 * Builds nine entries whose FrameCtrl repeats 1, 0, 2. Ids 1 to 5 have StateCtrl 0, 6 to 8 have 1
 * and 9 has 2. The callback runs only for ids 1 to 5, because spreading false adds no keys, so the
 * later entries have no icon or name. Those five drawn entries agree with the '5/8' written beside
 * both uses; changing the limit means changing that text too.
 */
const journal = (draw: (id: number) => Readonly<Record<string, string>>) =>
  [1, 2, 3, 4, 5, 6, 7, 8, 9].map((id) => ({
    FrameCtrl: [1, 0, 2][(id - 1) % 3]!,
    StateCtrl: id > 8 ? 2 : id > 5 ? 1 : 0,
    ...(id < 6 && draw(id)),
  }));
/**
 * An id of 0 stands for an empty place: EmptyCtrl becomes 1 and the inner spread adds nothing. The
 * row number matters only when it is 2, which forces StateCtrl 0 and StarCtrl 1. For shelf([4, 5,
 * 0], 1), id 4 gets level 0 and quality 4, id 5 gets level 1 and quality 5, both with StateCtrl 2,
 * and the third place is empty. FrameCtrl has three values, so a shelf takes at most three ids.
 */
const shelf = (ids: readonly number[], row: number) =>
  Object.assign(
    {},
    ...ids.map((id, column) =>
      within(`Collection${column}`, {
        FrameCtrl: [1, 0, 2][column]!,
        EmptyCtrl: id ? 0 : 1,
        ...(id && {
          StateCtrl: row === 2 ? 0 : id === 1 ? 1 : 2,
          StarCtrl: row === 2 || id === 1 ? 1 : 0,
          'ItemStarLv.Lv': id % 4,
          Quality: id % 6,
          Icon: `collectible_${id}`,
          lbName: `KEY_COLLECTIBLE_${id}`,
        }),
      }),
    ),
  ) as Content;

/**
 * A key is a window path, with a suffix after the colon for another state of the same window.
 * Achievements start from today and add to it; their second filter counts only TaskType 1 rows, so
 * it takes positions 1, 5, 9 and so on among those. Mail days are 8 - id, running from 7 down to
 * 2, and the fixed 0 before them allows one digit only. In the cookbook, id 0 gives StateCtrl 0
 * and borrows the picture of dish 1; the nine other ids match '9/30'. Program quality text is held
 * at 1 or more, so index 3 uses 1 and not 0.
 */
export const quests: Readonly<Record<string, Content>> = {
  'UITask/Main': today,
  'UITask/Main:achievements': {
    ...today,
    TabCtrl: 1,
    MainList: tasks(DailyTasks.filter(({ TaskType }) => TaskType === 1).filter((_, index) => index % 4 === 1)),
  },
  'UITask/MainQuest': {
    lbDecs: 'KEY_TASK_FIRST_GUEST',
    barTask: { value: 3, max: 5 },
    list: [
      { icon: 'icon_jinbi', lbNums: 'x600' },
      { icon: 'common_bundle://Textures/Dishes/dish_1', lbNums: 'x1' },
    ],
  },
  'UINotice/Main': {
    TabCtrl: 1,
    'btnActivity.redDot': true,
    lbTitle: 'KEY_LETTER_TITLE_1',
    lbContent: 'KEY_LETTER_TEXT_1',
  },
  'UIPrompt/OfflineRevenue': {
    lbTitle: 'KEY_PROPERTIES_2',
    lbDesc: 'KEY_SMELLPAY_01',
    lbOfflineRevenue: '18640',
    'btnGemGet.nums': '50',
  },
  'UIPrompt/3DayGift': {
    StateCtrl: 1,
    'btnBuy.title': '¥6',
    list: [
      {
        lbDay: '1',
        StateCtrl: 0,
        ...within('first', gift('skin_10902', 'x1', 4, 1)),
        ...within('second', gift('icon_zuanshi', 'x60', 3, 1)),
      },
      {
        lbDay: '2',
        StateCtrl: 0,
        ...within('first', gift('icon_seafood', 'x5', 1, 1)),
        ...within('second', gift('icon_zuanshi', 'x60', 3, 1)),
      },
      {
        lbDay: '3',
        StateCtrl: 0,
        ...within('first', gift('skin_10903', 'x1', 4, 1)),
        ...within('second', gift('icon_zuanshi', 'x100', 3, 1)),
      },
    ],
  },
  'UIMail/Main': {
    StateCtrl: 1,
    list: [1, 2, 3, 4, 5, 6].map((id) => ({
      lbName: `KEY_LETTER_TITLE_${id}`,
      lbTime: `2027.01.0${8 - id}`,
      lbLeftTime: { time: id > 1 ? 7 : 30 },
      StateCtrl: id > 4 ? 1 : 0,
      RewardCtrl: id % 3 === 1 ? 0 : 1,
    })),
  },
  'UIMail/Main:empty': { StateCtrl: 0 },
  'UIMail/Details': {
    lbTitle: 'KEY_LETTER_TITLE_1',
    lbConent: 'KEY_LETTER_TEXT_1',
    StateCtrl: 1,
    lbLeftTime: { time: 30 },
    list: [
      { icon: 'icon_zuanshi', lbNums: 'KEY_ITEM_NAME_2 x60', StateCtrl: 0 },
      { icon: 'icon_linggan', lbNums: 'KEY_ITEM_NAME_3 x40', StateCtrl: 0 },
    ],
  },
  'UIMail/Parcel': {
    list: [1, 2, 3, 4, 5, 6].map((id) => ({
      head: `diner_${[20, 23, 25, 30, 28, 26][id - 1]}`,
      lbName: `KEY_DINER_NAME_${[20, 23, 25, 30, 28, 26][id - 1]}`,
      lbDate: `2027.01.0${8 - id}`,
      redDot: id < 4,
    })),
  },
  'UIMail/ParcelDetail': {
    lbTitle: 'KEY_LETTER_TITLE_2',
    icon: 'diner_23',
    reward: 'letter_gift_2',
    list: [{ msg: 'KEY_LETTER_TEXT_2' }],
  },
  'UITravel/Main': {
    BagCtrl: 1,
    'btnSelect0.StateCtrl': 1,
    'btnSelect0.QualityCtrl': 3,
    'btnSelect0.icon': 'icon_bento_5',
    'btnSelect0.IbName': 'KEY_ITEM_NAME_70014',
    'btnSelect1.StateCtrl': 1,
    'btnSelect1.QualityCtrl': 2,
    'btnSelect1.icon': 'icon_charm_3',
    'btnSelect1.IbName': 'KEY_ITEM_NAME_70102',
    bagList: [1, 2, 3, 4].map((id) => ({
      StateCtrl: 1,
      QualityCtrl: [1, 1, 2, 2][id - 1]!,
      icon: `icon_charm_${id}`,
      IbName: `KEY_ITEM_NAME_7010${id - 1}`,
      lbNums: `x${7 - id}`,
    })),
  },
  'UITravel/BeTraveling': { lbNums: 'x3' },
  'UITravel/TravelShop': {
    'coins.title': '12840',
    'gems.title': '365',
    'tokens.title': '48',
    'btnRefresh.StateCtrl': 1,
    list: [0, 1, 2, 3, 4, 5, 6, 8].map((id, index) => ({
      QualityCtrl: [1, 1, 2, 2, 3, 3, 4, 5][index]!,
      BuyCtrl: index === 2 ? 4 : 0,
      icon: `icon_bento_${index + 1}`,
      lbName: `KEY_ITEM_NAME_7001${id}`,
      lbNums: 'x2',
      'btnBuy.title': index === 2 ? 'KEY_UI_013' : index < 2 ? '1500' : '15',
      'btnBuy.icon': index < 2 ? 'icon_jinbi' : 'icon_zuanshi',
    })),
  },
  'UICollect/Main': {
    lbNums: '9/30',
    ...track,
    listCookbook: [1, 11, 15, 20, 22, 28, 3, 5, 7, 0, 0, 0, 0, 0, 0, 0].map((id) => ({
      StateCtrl: id ? 1 : 0,
      icon: `common_bundle://Textures/Dishes/dish_${id || 1}`,
    })),
  },
  'UICollect/Main:programs': {
    CollectCtrl: 3,
    lbNums: '6',
    ...track,
    listProgram: [101, 102, 1, 2].map((id, index) => ({
      StateCtrl: index > 2 ? 1 : 0,
      Quality: 3 - index,
      ActorCtrl: index % 2,
      'ItemStarLv.Lv': 3 - index,
      icon: `bbq_unit_bundle://Textures/Acts/act_${id}`,
      lbName: `KEY_ACT_${id}`,
      lbDesc: `KEY_ACT_DESC_${id}`,
      lbProgramQuality: `KEY_ACT_QUALITY_${Math.max(1, 3 - index)}`,
      styleList: [{ title: 'KEY_STYLE_1' }, { title: 'KEY_STYLE_2' }],
      'actor.icon': 'staff_1013',
      redDot: index === 0,
    })),
  },
  'UICollect/Main:postcards': {
    TabCtrl: 1,
    lbNums: '5/8',
    ...track,
    listPostcard: journal((id) => ({ icon: `icon_item_7200${id}` })),
  },
  'UICollect/Main:souvenirs': {
    TabCtrl: 1,
    TravelCtrl: 1,
    lbNums: '5/8',
    ...track,
    listSouvenir: journal((id) => ({ icon: `icon_item_7300${id}`, lbName: `KEY_ITEM_NAME_7300${id}` })),
  },
  'UICollect/Details': {
    icon: 'icon_item_72001',
    lbName: 'KEY_ITEM_NAME_72001',
    lbDesc: 'KEY_ITEM_TEXT_72001',
    lbTime: '2027.01.01',
    shareCtrl: 1,
    'BtnShare.itemFirstShare': true,
  },
  'UICollect/Collection': {
    'btnTruck.redDot': true,
    list: [shelf([1, 2, 3], 0), shelf([4, 5, 0], 1), shelf([6, 0, 0], 2)],
  },
  'UICollect/Preview': {
    lbTips: 'KEY_COLLECTIBLE_PREVIEW_TIPS',
    list: [3, 4].map((Quality) => ({
      Quality,
      icon: 'collectible_1',
      lbName: 'KEY_COLLECTIBLE_1',
      lbDesc: 'KEY_COLLECTIBLE_BONUS_146_2',
      list: [
        { lbDesc: 'KEY_COLLECTIBLE_BONUS_146_4', 'ItemStarLv.Lv': 1, StateCtrl: 0 },
        { lbDesc: 'KEY_COLLECTIBLE_BONUS_146_6', 'ItemStarLv.Lv': 2, StateCtrl: 0 },
        { lbDesc: 'KEY_COLLECTIBLE_BONUS_146_8', 'ItemStarLv.Lv': 0, StateCtrl: 2 },
      ],
    })),
  },
  'UICollect/Upgrade': {
    Quality: 2,
    icon: 'collectible_1',
    lbName: 'KEY_COLLECTIBLE_1',
    'curItemStarLv.Lv': 1,
    'nextItemStarLv.Lv': 2,
    Effects: [1, 2, 3, 4].map((Lv) => ({
      Lv,
      StateCtrl: Lv > 1 ? 1 : 0,
      lbDesc: `KEY_COLLECTIBLE_BONUS_146_${2 + 2 * Lv}`,
    })),
    Costs: [{ Icon: 'icon_linggan', Nums: '240', NeedNums: '/56' }],
  },
  'UICollect/Ascend': {
    Quality: 2,
    NextQuality: 3,
    icon: 'collectible_1',
    nextIcon: 'collectible_1',
    lbName: 'KEY_COLLECTIBLE_1',
    lbDesc: 'KEY_COLLECTIBLE_BONUS_146_10',
    Costs: [
      { Icon: 'icon_linggan', Nums: '240', NeedNums: '/56', Color: 0 },
      { Icon: 'icon_zuanshi', Nums: '12', NeedNums: '/50', Color: 1 },
    ],
  },
  'UICollect/New': { Quality: 4, icon: 'collectible_5', lbName: 'KEY_COLLECTIBLE_5' },
  'UICollect/Active': {
    Quality: 3,
    icon: 'collectible_4',
    lbName: 'KEY_COLLECTIBLE_4',
    lbDesc: 'KEY_COLLECTIBLE_BONUS_146_4',
    shareCtrl: 1,
  },
  'UICollect/UpgradeUp': {
    Quality: 2,
    icon: 'collectible_1',
    lbName: 'KEY_COLLECTIBLE_1',
    'ItemStarLv.Lv': 3,
    lbDesc: 'KEY_COLLECTIBLE_BONUS_146_4',
  },
  'UICollect/AscendUp': {
    Quality: 4,
    icon: 'collectible_4',
    lbName: 'KEY_COLLECTIBLE_4',
    lbDesc: 'KEY_COLLECTIBLE_BONUS_146_4',
  },
  'UICollect/CollectionDetails': {
    Quality: 4,
    TypeCtrl: 0,
    icon: 'collectible_5',
    lbName: 'KEY_COLLECTIBLE_5',
    lbDesc: 'KEY_COLLECTIBLE_DESC_5',
    'ItemStarLv.Lv': 2,
    lbEffect: 'KEY_COLLECTIBLE_BONUS_146_4',
  },
  'UITravel/Arrive': {
    list: [
      { icon: 'icon_jinbi', lbNums: 'x8200', lbName: 'KEY_ITEM_NAME_1' },
      { icon: 'icon_zuanshi', lbNums: 'x15', lbName: 'KEY_ITEM_NAME_2' },
      { icon: 'icon_linggan', lbNums: 'x40', lbName: 'KEY_ITEM_NAME_3' },
      { icon: 'icon_seafood', lbNums: 'x3', lbName: 'KEY_ITEM_NAME_5' },
    ],
  },
};
