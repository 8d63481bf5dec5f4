// The shop and what belongs to it.

import { ShopBuyType } from '@/game/common/vocabulary';
import ShopItem from '../../assets/configs_bundle/ShopItem.json';
import { type Content, iconOf } from '../look/content';

/**
 * Spread at the head of person and outfit, so a key written later in either of them would win over
 * this one.
 */
const medals = { 'comStaffQuality.QualityCtrl': 7 };
/**
 * GiftCtrl runs from 0 to 3 over the four gifts, in step with the number in BgIcon, and decides
 * which other fields a gift carries. Kind 0 carries a list of items. The same object serves
 * PageGift, its ':more' state and QuickShop, so an edit shows in all three.
 */
const things: Content = {
  BgIcon: 'gift_ground_0',
  GiftIcon: 'gift_422',
  lbName: 'KEY_GIFT_NAME_422',
  lbLimit: '0/1',
  'BtnPayment.title': '¥12',
  PurchaseCtrl: 1,
  GiftCtrl: 0,
  list: [
    { icon: 'icon_zuanshi', lbNums: 'x300', QualityCtrl: 3 },
    { icon: 'icon_meat', lbNums: 'x10' },
    { icon: 'icon_seafood', lbNums: 'x10' },
    { icon: 'icon_vegetable', lbNums: 'x10' },
    { icon: 'icon_fruits', lbNums: 'x10' },
  ],
};
/**
 * Kind 1 has no item list; it fills lbStaffDesc and the two StaffFuwufen values instead.
 */
const person: Content = {
  ...medals,
  BgIcon: 'gift_ground_1',
  GiftIcon: 'gift_405',
  lbName: 'KEY_GIFT_NAME_405',
  lbLimit: '0/1',
  'BtnPayment.title': '¥68',
  PurchaseCtrl: 1,
  GiftCtrl: 1,
  lbStaffDesc: 'KEY_SKILL_DESC_1043',
  StaffFuwufen1: '120',
  StaffFuwufen2: '360',
};
/**
 * Kind 2 fills a current and a next quality, 3 and 6, and four Fuwufen values that rise from 60 to
 * 360. PaiLian reuses this gift under the 'gift' prefix.
 */
const outfit: Content = {
  ...medals,
  BgIcon: 'gift_ground_2',
  GiftIcon: 'gift_406',
  lbName: 'KEY_GIFT_NAME_406',
  lbLimit: '0/1',
  'BtnPayment.title': '¥30',
  PurchaseCtrl: 1,
  GiftCtrl: 2,
  lbSkillDesc: 'KEY_SKILL_DESC_1011',
  'lbStaffCurQuality.QualityCtrl': 3,
  'lbStaffNextQuality.QualityCtrl': 6,
  Fuwufen1: '60',
  Fuwufen2: '120',
  Fuwufen3: '210',
  Fuwufen4: '360',
};
/**
 * Shows the state after buying: the limit reads 1/1, PurchaseCtrl is 0 and there is no price,
 * while the other three gifts have 0/1, PurchaseCtrl 1 and a price.
 */
const guest: Content = {
  BgIcon: 'gift_ground_3',
  GiftIcon: 'gift_403',
  lbName: 'KEY_GIFT_NAME_403',
  lbLimit: '1/1',
  PurchaseCtrl: 0,
  GiftCtrl: 3,
  lbSkillDesc: 'KEY_SKILL_DESC_1043',
};

/**
 * Keys are written without a prefix so that the card can stand in the Privilege list as it is and
 * also be moved under 'VipDoubleWeeklyCard' or 'vip' by inside. Together the cards in that list
 * cover PurchaseStatus 0, 1 and 2.
 */
const longCard: Content = {
  Type: 13,
  PurchaseStatus: 0,
  RewardStatus: 2,
  AcquireCtrl: 2,
  bgIcon: 'card_ground_4016',
  showIcon: 'card_4016',
  'btnBuy.title': '¥98',
  'btnVipSample.TypeCtrl': 5,
  icon1: 'icon_ad_free',
  lbTodayRewards: 'x5',
  ImmediatelyList: [
    { icon: 'icon_ad_free', labNum: 'x50' },
    { icon: 'icon_zuanshi', labNum: 'x300' },
  ],
  CumulativeList: [{ icon: 'icon_ad_free', labNum: 'x5' }],
};
/**
 * The one card with PurchaseStatus 1 and RewardStatus 0, and the only one that fills an icon for
 * btnGet.
 */
const monthly: Content = {
  Type: 14,
  PurchaseStatus: 1,
  RewardStatus: 0,
  AcquireCtrl: 0,
  bgIcon: 'card_ground_4017',
  showIcon: 'card_4017',
  'btnBuy.title': '¥30',
  'btnGet.rewardIcon1': 'icon_zuanshi',
  ImmediatelyList: [{ icon: 'icon_zuanshi', labNum: 'x300' }],
  CumulativeList: [{ icon: 'icon_zuanshi', labNum: 'x1800' }],
};
/**
 * With PurchaseStatus 2 the card has no price for btnBuy and fills lbLeftTime instead.
 */
const butler: Content = {
  Type: 8,
  PurchaseStatus: 2,
  RewardStatus: 1,
  AcquireCtrl: 2,
  bgIcon: 'card_ground_4011',
  showIcon: 'card_4011',
  lbLeftTime: 'KEY_UI_013',
  ImmediatelyList: [{ icon: 'staff_9', labNum: 'x1' }],
  CumulativeList: [{ icon: 'icon_zuanshi', labNum: 'x20' }],
};
/**
 * AcquireCtrl 1 and AcquireListCtrl 1 go together with MaxImmediatelyList, which takes the place
 * of the immediate and cumulative lists the other cards have.
 */
const trial: Content = {
  Type: 9,
  PurchaseStatus: 0,
  RewardStatus: 2,
  AcquireCtrl: 1,
  AcquireListCtrl: 1,
  bgIcon: 'card_ground_4012',
  showIcon: 'card_4012',
  'btnBuy.title': '¥1',
  MaxImmediatelyList: [{ icon: 'icon_ad_free', labNum: 'x5' }],
};
/**
 * Puts the path and a dot before each top-level key, so inside('gift', things) turns
 * 'BtnPayment.title' into 'gift.BtnPayment.title'. Lists move over whole and the keys of their
 * entries stay unprefixed. The result is a new object, which leaves the shared card or gift usable
 * elsewhere.
 */
const inside = (path: string, content: Content): Content =>
  Object.fromEntries(Object.entries(content).map(([name, value]) => [`${path}.${name}`, value]));

/**
 * When sold is true the price is ignored: dish(11, '200', true) gives limit 1/1, BuyCtrl 4 and a
 * text key as the button title. The clover icon is written in both cases.
 */
const dish = (id: number, price: string, sold = false): Content => ({
  icon: `common_bundle://Textures/Dishes/dish_${id}`,
  lbName: `KEY_DISH_NAME_${id}`,
  lbNums: 'x1',
  LimitCtrl: 1,
  lbLimitNum: sold ? '1/1' : '0/1',
  BuyCtrl: sold ? 4 : 0,
  'btnBuy.title': sold ? 'KEY_UI_SHOP_001' : price,
  'btnBuy.icon': 'icon_clover',
  discount: false,
});
/**
 * Numbers the cells by position, since every dish has the same nine keys and a plain merge would
 * keep only the last one. Three dishes become 27 keys, from ItemGoods0 to ItemGoods2.
 */
const slots = (...cells: Content[]): Content =>
  Object.assign({}, ...cells.map((cell, i) => inside(`ItemGoods${i}`, cell))) as Content;

/**
 * Pack 1 is set apart by its id, with BuyType and StateCtrl 0 where the others have 1. The
 * argument first counts only as zero or not: 120 and 7360 both give FirstPurchase 0, and 0 gives
 * 1. The number itself is not shown.
 */
const pack = (id: number, count: string, price: string, first: number): Content => ({
  icon: `gem_pack_${id}`,
  lbNums: `${count} KEY_ITEM_NAME_2`,
  lbLeftTime: '07:42:18',
  BuyType: id === 1 ? 0 : 1,
  StateCtrl: id === 1 ? 0 : 1,
  FirstPurchase: first ? 0 : 1,
  'btnBuy.title': price,
});

/**
 * The position is the item number on the wheel, so the first row becomes wheel.Item0 with x10 and
 * the last wheel.Item9 with x100. The const assertion keeps each row a pair, so that icon and
 * count keep their separate types when taken apart.
 */
const wheel = [
  ['icon_zuanshi', 10],
  ['icon_linggan', 30],
  ['icon_niudanbi', 1],
  ['icon_stamina', 20],
  ['icon_meat', 3],
  ['icon_seafood', 3],
  ['icon_golden_fork', 1],
  ['icon_training_manual', 2],
  ['icon_ad_free', 1],
  ['icon_zuanshi', 100],
] as const;

/**
 * PaiLian shows how the control and the prefix must agree: TypeCtrl 0 goes with a gift under
 * 'gift', while 1 and 2 go with a card under 'vip'. In PageLuckyWheel the wheel items and the card
 * are flattened into one object, and their different prefixes keep equal names such as icon and
 * lbNums from colliding.
 */
export const shop: Readonly<Record<string, Content>> = {
  'UIShop/NewMain': {
    'coins.title': '128,640',
    'gems.title': '2,350',
    TabCtrl: 2,
    typeList: ['KEY_SHOPUI_02', 'KEY_SHOPUI_05', 'KEY_SHOPUI_04', 'KEY_UI_004', 'KEY_SHOPUI_01'].map(
      (title, index) => ({
        title,
        SelectCtrl: index ? 0 : 1,
        LockedCtrl: index === 2 ? 1 : 0,
        redDot: index === 0,
      }),
    ),
  },
  'UIShop/PageGoods': {
    lbLeftTime: '12:46',
    lbLeftNums: { count: 2 },
    lbFreeTimesToday: { num: 1, allnum: 5 },
    'btnRefresh.StateCtrl': 1,
    list: ShopItem.slice(0, 12).map(
      ({ Rewards, BuyType, Price, DayNumMax, Tag, TagType, TagKey, TagDiscount }, index) => {
        // Shop rewards are id and count, unlike the task rewards, which begin with a kind. Only
        // the first one is shown, and an empty list would throw here.
        const [id, count] = Rewards[0] as [number, number];
        // The sixth item is shown as gone whatever its data says, which overrides both BuyCtrl and
        // the button title.
        const isGone = index === 5;
        // Items paid for with a video show a count out of DayNumMax in place of a price and get no
        // currency icon.
        const isVideo = BuyType === ShopBuyType.Ad;
        // BuyCtrl is looked up by BuyType: 0 gives 2, 1 and 2 give 0, and 3 gives 1, so a further
        // type needs a new entry in that table. Optional keys are left out altogether, not set to
        // undefined. With a Tag above 0, TagType 2 shows TagKey, and other types show the
        // discount, so 30 reads -30%.
        return {
          lbName: `KEY_ITEM_NAME_${id}`,
          lbNums: `x${id === 1 ? 6600 : count}`,
          icon: iconOf(id),
          BuyCtrl: isGone ? 4 : [2, 0, 0, 1][BuyType]!,
          'btnBuy.title': isGone ? 'KEY_UI_013' : isVideo ? `(1/${DayNumMax})` : Price,
          ...(!isVideo && { 'btnBuy.icon': BuyType === ShopBuyType.Gem ? 'icon_zuanshi' : 'icon_jinbi' }),
          discount: Tag > 0,
          ...(Tag > 0 && { 'discount.title': TagType === 2 ? TagKey : `-${TagDiscount}%` }),
          redDot: !BuyType,
        };
      },
    ),
  },
  'UIShop/PageGift': { 'tabHelp.redDot': true, list: [person, things, outfit, guest] },
  'UIShop/PageGift:more': { list: [outfit, guest, things] },
  'UIShop/PageCurrency': {
    list: [
      pack(1, '10', '', 0),
      pack(2, '60', '¥6', 120),
      pack(3, '310', '¥30', 620),
      pack(4, '720', '¥68', 0),
      pack(5, '1060', '¥98', 2120),
      pack(6, '2180', '¥198', 4360),
      pack(7, '3680', '¥328', 7360),
    ],
  },
  'UIShop/PageTokens': {
    typeList: [
      { title: 'KEY_ITEM_NAME_82', selected: 1 },
      { title: 'KEY_ITEM_NAME_1002', redDot: true },
      { title: 'KEY_ITEM_NAME_1005' },
    ],
    commonList: [
      slots(dish(36, '600'), dish(34, '400'), dish(20, '300')),
      slots(dish(22, '240'), dish(28, '360'), dish(11, '200', true)),
      slots(dish(15, '240'), dish(12, '360'), dish(13, '200', true)),
    ],
  },
  'UIShop/PageLuckyWheel': {
    'btnLottery.title': '4/5',
    'btnLottery.FreeCtrl': 1,
    ...Object.fromEntries(
      wheel.flatMap(([icon, count], i) => [
        [`wheel.Item${i}.icon`, icon],
        [`wheel.Item${i}.lbNums`, `x${count}`],
      ]),
    ),
    ...inside('VipDoubleWeeklyCard', longCard),
  },
  'UIShop/Privilege': {
    ReceiveCtrl: 1,
    RewardCtrl: 1,
    'monthlyCard.LockCtrl': 0,
    'adFreeCard.LockCtrl': 0,
    'btnAllActivateReward.icon': 'icon_zuanshi',
    'btnAllActivateReward.title': 'x50',
    'btnAllActivateReward.QualityCtrl': 3,
    'btnAllActivateReward.TypeCtrl': 1,
    list: [monthly, longCard, butler, trial],
  },
  'UIShop/PaiLian': { TypeCtrl: 0, ...inside('gift', outfit) },
  'UIShop/PaiLian:card': { TypeCtrl: 1, ...inside('vip', longCard) },
  'UIShop/PaiLian:trial': { TypeCtrl: 2, ...inside('vip', trial) },
  'UIShop/QuickShop': {
    ShopType: 1,
    StateCtrl: 0,
    'gems.title': '12',
    ...inside('gift', things),
    list: [{ GoodsType: 1, BuyType: 0, icon: 'quick_101', nums: 'x10', FirstPurchase: 1 }],
  },
  'UIShop/TimeLimit': {
    name: 'KEY_OFFER_6',
    rewardIcon: 'offer_6',
    time: '05:42:18',
    'btnBuy.title': '¥6',
    rewardList: [
      { icon: 'icon_meat', nums: 'x10', name: 'KEY_ITEM_NAME_4' },
      { icon: 'icon_seafood', nums: 'x10', name: 'KEY_ITEM_NAME_5' },
      { icon: 'icon_vegetable', nums: 'x10', name: 'KEY_ITEM_NAME_6' },
      { icon: 'icon_fruits', nums: 'x10', name: 'KEY_ITEM_NAME_7' },
    ],
  },
  'UIShop/SpecialTimeLimit': {
    TypeCtrl: 0,
    RewardCtrl: 1,
    name: 'KEY_OFFER_1',
    slogenIcon: 'offer_banner_1',
    rewardIcon: 'offer_1',
    skillIcon: 'skin_102',
    skillName: 'KEY_SKILL_DESC_1011',
    serviceScore: '120',
    time: '05:42:18',
    'btnBuy.title': '¥30',
    rewardList: [
      { icon: 'staff_1', nums: 'x1', name: 'KEY_STAFF_NAME_1', QualityCtrl: 5 },
      { icon: 'icon_training_manual', nums: 'x10', name: 'KEY_ITEM_NAME_9', QualityCtrl: 2 },
      { icon: 'icon_zuanshi', nums: 'x100', name: 'KEY_ITEM_NAME_2', QualityCtrl: 3 },
    ],
  },
  'UIShop/SpecialTimeLimit:dish': {
    TypeCtrl: 1,
    RewardCtrl: 1,
    name: 'KEY_OFFER_2',
    slogenIcon: 'offer_banner_2',
    rewardIcon: 'offer_2',
    tasteScore: '46',
    time: '05:42:18',
    'btnBuy.title': '¥12',
    rewardList: [
      { icon: 'common_bundle://Textures/Dishes/dish_34', nums: 'x1', name: 'KEY_DISH_NAME_34', QualityCtrl: 4 },
      { icon: 'icon_linggan', nums: 'x200', name: 'KEY_ITEM_NAME_3', QualityCtrl: 2 },
    ],
  },
  'UIShop/ClothingShop:furniture': {
    TabCtrl: 1,
    FurnitureList: [
      { icon: 'wardrobe_1', lbName: 'KEY_WARDROBE_1', SkinCtrl: 0, giveSkin1: 'skin_102', 'btnBuy.title': '¥68' },
      {
        icon: 'wardrobe_2',
        lbName: 'KEY_WARDROBE_2',
        SkinCtrl: 1,
        giveSkin1: 'skin_802',
        giveSkin2: 'skin_102',
        StateCtrl: 1,
      },
    ],
  },
  'UIShop/ClothingShop': {
    StaffList: [
      { icon: 'skin_702_full', lbName: 'KEY_SKIN_NAME_702', give: 'x5', 'btnBuy.title': '¥30' },
      { icon: 'skin_802_full', lbName: 'KEY_SKIN_NAME_802', give: 'x5', 'btnBuy.title': '¥30' },
    ],
  },
  'UIShop/ClothingDetails': {
    TypeCtrl: 0,
    list: [
      { Icon: 'skin_102_full', lbName: 'KEY_SKIN_NAME_102' },
      { Icon: 'skin_702_full', lbName: 'KEY_SKIN_NAME_702' },
      { Icon: 'skin_802_full', lbName: 'KEY_SKIN_NAME_802' },
    ],
  },
};
