// What code writes into the windows of the seasonal events.

import { ShopBuyType } from '@/game/common/vocabulary';
import NewEventGoods from '../../assets/configs_bundle/NewEventGoods.json';
import NewEventPass from '../../assets/configs_bundle/NewEventPass.json';
import NewEventTasks from '../../assets/configs_bundle/NewEventTasks.json';
import { type Content, iconOf, within } from '../look/content';

/**
 * For windows that take the period as one text. `taskPage` and `passPage` pass a key with two
 * separate dates instead, so a change of period has to be made there too.
 */
const dates = '2027.07.01 - 2027.07.31';
/**
 * Shared by both pass detail windows: summer shows all four cells, sakura the first three, so the
 * order matters.
 */
const showcase = [
  { icon: 'skin_803', nums: 'x1', name: 'KEY_SKIN_NAME_803' },
  { icon: 'icon_zuanshi', nums: 'x250', name: 'KEY_ITEM_NAME_2' },
  { icon: 'icon_shell', nums: 'x800', name: 'KEY_ITEM_NAME_2002' },
  { icon: 'icon_seafood', nums: 'x20', name: 'KEY_ITEM_NAME_5' },
];
/**
 * Copies each cell before adding TypeCtrl, which leaves `showcase` unchanged for the other window.
 */
const pass = (cells: typeof showcase, page: number) => cells.map((cell) => ({ ...cell, TypeCtrl: page }));

/**
 * Turns each text into one list cell, so the number of arguments is the number of rows.
 */
const points = (...texts: string[]) => texts.map((lbDesc) => ({ lbDesc }));
/**
 * Both pass detail windows spread this. The sakura entry then adds its own `BuyCtrl` and
 * `rewardList` to the basic button under further dotted keys.
 */
const passes = {
  'btnBuyAdvancedPass1.btnBuy.title': '¥68',
  'btnBuyAdvancedPass1.bonus.icon': 'skin_703',
  'btnBuyAdvancedPass1.descList': points('解锁全部高级奖励', '获得专属限定装扮', '立即提升10级'),
  'btnBuyBasicPass1.TypeCtrl': 1,
  'btnBuyBasicPass1.btnBuy.title': '¥30',
  'btnBuyBasicPass1.descList': points('解锁全部高级奖励', '更多金币，更多笑容'),
};

/**
 * Amounts are ready-made text, thousands separator included, and not numbers to calculate with.
 */
const purse = { 'compCoin.title': '860', 'compGem.title': '2,350' };
/** Tables number what belongs to an event from there on. */
const from =
  (first: number) =>
  ({ ID }: { ID: number }) =>
    ID > first && ID < first + 100;
/**
 * Kind 2 is a skin, whose picture is named directly from the id: 803 gives `skin_803`. Other kinds
 * go through `iconOf`.
 */
const outfitOr = (kind: number, id: number) => (kind === 2 ? `skin_${id}` : iconOf(id));
/**
 * Has to test `kind` the same way as `outfitOr`, or a reward would show one thing's picture with
 * another's name.
 */
const nameOf = (kind: number, id: number) => (kind === 2 ? `KEY_SKIN_NAME_${id}` : `KEY_ITEM_NAME_${id}`);

/**
 * `page` is the prefix of the page's own keys, and `first` selects the event's tasks. Both bounds
 * in `from` are exclusive: 100 lets through IDs 101 to 199, and 300 lets through 301 to 399.
 */
const taskPage = (page: string, first: number): Content => ({
  ...purse,
  TabCtrl: 2,
  'btnTask.redDot': true,
  [`${page}.lbDate`]: ['KEY_UI_016', '2027.07.01', '2027.07.31'],
  [`${page}.list`]: NewEventTasks.filter(from(first)).map(({ Name, Progress, Rewards }, index) => {
    // Position decides the state, so that one list shows all three: the first task gets 1, the
    // next four 0, the rest 2.
    const state = index === 0 ? 1 : index > 4 ? 2 : 0;
    // The first number of each reward is skipped. Counting from 1 gives every reward its own name,
    // `rewards1`, `rewards2` and so on, before the parts are merged.
    const rewards = Rewards.map(([, id, Nums], place) =>
      within(`rewards${place + 1}`, { Icon: iconOf(id!), Nums: Nums! }),
    );
    // States 1 and 2 have a full bar. State 0 is half full, rounded down, so a Progress of 5 shows
    // 2. Without rewards the merge yields an empty object and adds nothing.
    return {
      name: [Name, Progress],
      StateCtrl: state,
      progressBar: { max: Progress, value: state ? Progress : Math.floor(Progress / 2) },
      ...Object.assign({}, ...rewards),
    };
  }),
});

/**
 * The purse and the tab's red dot sit beside the page, while everything else goes through `within`
 * under the page's name.
 */
const passPage = (page: string, event: number, hero: string): Content => {
  // Selects by event instance, not by the ID range `taskPage` uses. Table order is kept, and the
  // states below depend on it.
  const rows = NewEventPass.filter(({ EventInstanceID }) => EventInstanceID === event);
  // Expects kind, id and count in that order; picture and name both come from the same pair.
  const prize = ([kind, id, count]: readonly number[], state: number) => ({
    icon: outfitOr(kind!, id!),
    nums: `x${count}`,
    name: nameOf(kind!, id!),
    StateCtrl: state,
  });
  // The level 6 is fixed and equals the number of rows that get a state other than 0 below, so
  // change the two together.
  return {
    ...purse,
    'btnPass.redDot': true,
    ...within(page, {
      level: ['KEY_UI_014', 6],
      lbDate: ['KEY_UI_016', '2027.07.01', '2027.07.31'],
      expBar: { max: 1000, value: 400 },
      'compShow.icon': hero,
      list: rows.map(({ Level, FreeRewards, Pass1Rewards }, index) => {
        // Rows 0 to 2 get 2, rows 3 to 5 get 1, and later ones 0.
        const state = index < 3 ? 2 : index < 6 ? 1 : 0;
        // Just the first reward of each track is shown, and an empty reward list would throw in
        // `prize`. Paid rewards carry an extra leading number, which `slice(1)` drops so that the
        // rest fits `prize`; their state stays 0 on every row. `line` is false on the last row,
        // where nothing follows.
        return {
          level: Level,
          StateCtrl: state,
          line: index < rows.length - 1,
          ...within('freePass', prize(FreeRewards[0]!, state)),
          ...within('moneyPass1', prize(Pass1Rewards[0]!.slice(1), 0)),
        };
      }),
    }),
  };
};

/**
 * Places 1 to 3 get pages 0 to 2, and everyone below shares page 3. Distance falls by 231 a place:
 * 4589 for the first, 662 for the 18th, and below zero from the 21st. `guest` defaults to 19 plus
 * the place, so call this through an arrow in `map`; passed directly, it would take the array
 * index as the guest.
 */
const rank = (place: number, guest = 19 + place): Content => ({
  RankCtrl: Math.min(3, place - 1),
  lbRank: place,
  lbName: `KEY_DINER_NAME_${guest}`,
  lbDistance: 4820 - place * 231,
  'avatar.head': `diner_${guest}`,
});

/**
 * Spread into all four `UIXmas/Main-NewYear` entries.
 */
const newYear = { lbTime: '2027.02.01 - 2027.02.21', 'ItemResNums.title': '460', 'ItemResNums2.title': '2,350' };
/**
 * Each row is icon, title key, count and StateCtrl. The day isn't stored: it is the position plus
 * one, so reordering rows renumbers them. `as const` keeps the rows as tuples, so each
 * destructured part has its own type.
 */
const signs = [
  ['icon_firecracker', 'KEY_ITEM_NAME_90001', 50, 1],
  ['jigsaw_piece_12', 'KEY_ITEM_NAME_66012', 1, 5],
  ['icon_zuanshi', 'KEY_ITEM_NAME_2', 30, 4],
  ['icon_firecracker', 'KEY_ITEM_NAME_90001', 80, 0],
  ['jigsaw_piece_22', 'KEY_ITEM_NAME_66022', 1, 0],
  ['icon_zuanshi', 'KEY_ITEM_NAME_2', 50, 0],
  ['icon_firecracker', 'KEY_ITEM_NAME_90001', 200, 0],
] as const;
/**
 * Paired by index with the six states in the task entry, so both lists must have the same length.
 */
const tasks = ['招待50位顾客', '研发菜品3次', '改良菜品3次', '收集50点灵感', '观看3次视频', '玩扭蛋机2次'];
/**
 * Five icons fill ten cells by `index % 5`. The second one is tied to the tests for remainder 1
 * below, which give it its amount and limit.
 */
const wheel = ['jigsaw_piece_14', 'icon_zuanshi', 'jigsaw_piece_24', 'icon_firecracker', 'icon_clover'];

/**
 * Built at import by calling the helpers above, which are constants and so must be defined before
 * it.
 */
export const events: Readonly<Record<string, Content>> = {
  'UIActivity/MainSummer': taskPage('UISummerTaskPage', 100),
  'UIActivity/MainSakura': taskPage('UISakuraTaskPage', 300),
  'UIActivity/MainSummer:pass': passPage('UISummerPassPage', 1, 'skin_803'),
  'UIActivity/MainSakura:pass': passPage('UISakuraPassPage', 2, 'skin_103'),
  'UIActivity/MainSakura:shop': {
    ...purse,
    TabCtrl: 3,
    'UISakuraShopPage.lbDate': ['KEY_UI_015', '2027.04.10'],
    'UISakuraShopPage.list': NewEventGoods.filter(from(300)).map((row, index) => {
      // Here a row holds one flat triple, not a list of triples as in the pass table. The cast is
      // for the compiler and checks nothing at run time.
      const [kind, id, count] = row.Rewards as [number, number, number];
      // Shows one sold-out item, the fourth after filtering.
      const isGone = index === 3;
      // Sold out is tested first, so it wins over any way of paying: 4 when gone, 5 for payment, 0
      // for another non-zero BuyType, 2 for zero. A positive Tag shows a label, either TagKey for
      // TagType 2 or a percentage, so a TagDiscount of 30 reads `-30%`.
      return {
        lbName: nameOf(kind, id),
        lbNums: `x${count}`,
        icon: outfitOr(kind, id),
        LimitCtrl: 1,
        lbLimitNum: ['KEY_BUYUPTO_02', isGone ? row.NumMax : 0, row.NumMax],
        BuyCtrl: isGone ? 4 : row.BuyType === ShopBuyType.PAYMENT ? 5 : row.BuyType ? 0 : 2,
        'btnBuy.title': isGone ? 'KEY_UI_013' : row.Price,
        'btnBuy.paymentTitle': '¥6',
        ...(row.BuyType === ShopBuyType.ACTIVITY_COIN && { 'btnBuy.icon': 'icon_petal' }),
        discount: row.Tag > 0,
        ...(row.Tag > 0 && { 'discount.n1': row.TagType === 2 ? row.TagKey : `-${row.TagDiscount}%` }),
        redDot: !row.BuyType,
      };
    }),
  },
  'UIActivity/RankSummer': {
    rankList: [1, 2, 3, 4, 5, 6, 7, 8, 9].map((place) => rank(place)),
    ...within('compMe', rank(18, 32)),
  },
  'UIActivity/MainSummer:surf': {
    TabCtrl: 1,
    'compCoin.title': '860',
    'compGem.title': '2,350',
    'btnMinGame.redDot': true,
    'UISummerMingamePage.lbDate': dates,
    'UISummerMingamePage.compRank.compLife.title': '1284',
    'UISummerMingamePage.compRank.compShell.title': '96',
    'UISummerMingamePage.btnStartGame.StateCtrl': 1,
    'UISummerMingamePage.btnStartGame.title': '免费 2/2',
    'UISummerMingamePage.lbTicket': '门票 3',
    'UISummerMingamePage.BtnBuyTicket.lbLeftCount': '剩余 2/3',
  },
  'UIActivity/EntrySummer': { lbDate: dates },
  'UIActivity/EntrySakura': { lbDate: dates, 'btnSakuraDetails.TypeCtrl': 1, 'compTodayNoTip.btnNoTip': true },
  'UIActivity/EntrySummerDetails': { BuyCtrl: 1 },
  'UIActivity/EntrySakuraDetails': { BuyCtrl: 0 },
  'UIActivity/PassDetailSummer': {
    list: pass(showcase, 0),
    ...passes,
    lbDate: '2027.07.31',
    lbBuyEndTime: '2027.07.28',
  },
  'UIActivity/PassDetailSakura': {
    ...passes,
    'btnBuyBasicPass1.BuyCtrl': 1,
    'btnBuyBasicPass1.rewardList': pass(showcase.slice(0, 3), 1),
    lbBuyEndTime: '2027.04.08',
  },
  'UIActivity/BuyPassExp': {
    'compGem.title': '2,350',
    lbContent: '9级',
    'compNums.nums': '3',
    'btnBuy.title': '150',
  },
  'UIActivity/BuyPassExpSakura': {
    'compGem.title': '2,350',
    lbContent: '3级',
    'compNums.nums': '3',
    'btnBuy.title': '90',
  },
  'UIXmas/Main-NewYear': {
    ...newYear,
    'PageSign.list': signs.map(([icon, lbTitle, count, page], index) => ({
      icon,
      lbTitle,
      lbDay: `${index + 1}`,
      lbNums: `x${count}`,
      StateCtrl: page,
      'btnGemReplenish.nums': 'x20',
    })),
  },
  'UIXmas/Main-NewYear:task': {
    ...newYear,
    TabCtrl: 1,
    'PageTask.list': [1, 0, 0, 0, 2, 2].map((page, index) => ({
      icon: index % 2 ? 'icon_firecracker' : 'jigsaw_piece_36',
      lbNums: index % 2 ? 'x40' : 'x1',
      lbName: tasks[index]!,
      StateCtrl: page,
      TypeCtrl: index % 2,
      barCollect: { max: 5, value: page ? 5 : index },
    })),
  },
  'UIXmas/Main-NewYear:wheel': {
    ...newYear,
    TabCtrl: 2,
    'PageLuckyWheel.btnSpin.FreeCtrl': 2,
    'PageLuckyWheel.btnSpin.title': '26/30',
    'PageLuckyWheel.btnSpin.nums': 'x20',
    ...Object.fromEntries(
      Array.from({ length: 10 }, (_, index) => {
        // Runs from `goods0` to `goods9`.
        const cell = `PageLuckyWheel.wheel.goods${index}`;
        // Cells 1 and 6 get the larger amount and the limit text, and cell 6 alone gets TypeCtrl
        // 1. Each cell returns four pairs, so `flat` is needed to turn ten groups into the 40
        // pairs `Object.fromEntries` expects.
        return [
          [`${cell}.icon`, wheel[index % 5]!],
          [`${cell}.lbNums2`, index % 5 === 1 ? 'x50' : 'x1'],
          [`${cell}.lbNums`, index % 5 === 1 ? '限5次' : ''],
          [`${cell}.TypeCtrl`, index === 6 ? 1 : 0],
        ] as const;
      }).flat(),
    ),
  },
  'UIXmas/Main-NewYear:jigsaw': {
    ...newYear,
    TabCtrl: 3,
    'PageJigsaw.lbName': 'KEY_JIGSAW_1',
    'PageJigsaw.fragment0': false,
    'PageJigsaw.fragment1': false,
    'PageJigsaw.fragment4': false,
    'PageJigsaw.fragment5': false,
    'PageJigsaw.fragment8': false,
    'PageJigsaw.barCollect': { max: 9, value: 5 },
    'PageJigsaw.barRewards.icon': 'icon_zuanshi',
    'PageJigsaw.barRewards.nums': 'x100',
  },
  'UIXmas/CollectDetails': { lbName: 'KEY_JIGSAW_1', icon: 'jigsaw_1', lbDecs: 'KEY_JIGSAW_STORY_1' },
};
