// Pets, and the offers and pop-ups that belong to no other family.
import type { Content } from '../look/content';

/**
 * `price` is text because it may also be a text key, as `outfit` passes for something already
 * bought. No BuyCtrl is set here, so plain goods go without one and `outfit` adds its own.
 */
const goods = (icon: string, name: string, count: number, price: string, quality = 0) => ({
  icon,
  lbName: name,
  lbNums: `x${count}`,
  'btnBuy.title': price,
  'btnBuy.icon': 'icon_zuanshi',
  QualityCtrl: quality,
  discount: false,
});
/**
 * Builds on `goods` with a count of 1. Skin 2 costs 200 and gets quality 2 and BuyCtrl 0; skin 3
 * gets quality 3, BuyCtrl 5 and a payment title. Bought is tested first, so `outfit(1, 2, true)`
 * ends with BuyCtrl 4 and the text key in place of the price. The payment title depends on skin 3
 * exactly, while BuyCtrl 5 goes to any skin but 2, so another skin number would need both
 * conditions looked at.
 */
const outfit = (id: number, skin: number, bought = false) => ({
  ...goods(
    `pet_skin_${id}_${skin}`,
    `KEY_PET_SKIN_${id}_${skin}`,
    1,
    bought ? 'KEY_UI_013' : '200',
    skin === 2 ? 2 : 3,
  ),
  BuyCtrl: bought ? 4 : skin === 2 ? 0 : 5,
  ...(skin === 3 && { 'btnBuy.paymentTitle': '¥18' }),
});
/**
 * Pet 2 is shown in skin 3 and the others in skin 1, giving `pet_skin_2_3` and `pet_skin_1_1`.
 * `time` comes last but belongs to the strokes; the time for finds is always blank. Pass an empty
 * text when there is nothing to wait for.
 */
const status = (id: number, level: number, strokes: string, finds: string, time: string) => ({
  icon: `pet_skin_${id}_${id === 2 ? 3 : 1}`,
  lbLevel: `${level}`,
  lbStroke: { nums: strokes },
  lbStrokeTime: time,
  lbFind: { nums: finds },
  lbFindTime: '',
});
/**
 * Pets count from 1 and TypeCtrl from 0, so pet 3 gets 2. `more` is spread last and can therefore
 * replace any key above it, though the list just uses it to mark the first pet as purchased.
 */
const adoption = (id: number, food: string, more: Content = {}): Content => ({
  lbName: `KEY_PET_NAME_${id}`,
  lbDesc: `KEY_PET_DESC_${id}`,
  TypeCtrl: id - 1,
  icon: food,
  lbNums: 'x10',
  'btnGemBuy.title': '300',
  ...more,
});

/**
 * Puts a fixed starting cell in front, so the result is one longer than the steps given. The gems
 * follow the position of the step and not its threshold: x5, x10, x15, x20 for four steps. States
 * are the caller's choice and aren't checked against the `adsBar` beside them.
 */
const track = (...steps: [number, number][]): Content[] => [
  { StateCtrl: 3 },
  ...steps.map(([needed, state], i) => ({
    StateCtrl: state,
    lbNum: `${needed}`,
    lbNums: `x${5 + 5 * i}`,
    icon: 'icon_zuanshi',
  })),
];
/**
 * Progress assumes 36 paid so far, capped at the price: 6 shows 6/6 and 98 shows 36/98. `state`
 * isn't derived from that, so the caller has to keep it in step; below, the prices up to 36 get 2
 * or 1 and the higher ones 0. Only state 2 marks the rewards as taken. The second reward is half
 * the gems, so pass an even number: 150 gives x75, an odd one would show a fraction.
 */
const rebate = (price: number, state: number, gems: number): Content => ({
  StateCtrl: state,
  lbTitle: { nums: price },
  lbProgress: `${Math.min(price, 36)}/${price}`,
  list: [
    { icon: 'icon_zuanshi', lbNums: `x${gems}`, QualityCtrl: 3, LimitCtrl: 1, RewardCtrl: state === 2 ? 1 : 0 },
    { icon: 'icon_linggan', lbNums: `x${gems / 2}`, QualityCtrl: 1, LimitCtrl: 0, RewardCtrl: state === 2 ? 1 : 0 },
  ],
});

/**
 * Texts come in three forms: a plain string or key, an array of a key and its values, or an object
 * of named values such as `{ nums: 12 }`. The last item in PetShop repeats the first as already
 * bought, so both looks stand in one list. In PetDetails the icon, the skin name and the middle
 * list cell all describe skin 2 of pet 1, so move them together.
 */
export const pets: Readonly<Record<string, Content>> = {
  'UIPet/PetBook': {
    list: [
      { Purchased: 0, lbNickname: 'KEY_PET_NAME_1', lbDesc: 'KEY_PET_PROFIT', icon1: 'pet_skin_1_2', redDot: true },
      { Purchased: 0, lbNickname: 'KEY_PET_NAME_2', lbDesc: 'KEY_PET_PROFIT', icon1: 'pet_skin_2_1' },
      { Purchased: 1, lbDefaultName: 'KEY_PET_NAME_3', lbDesc: 'KEY_PET_PROFIT', icon2: 'pet_3' },
    ],
  },
  'UIPet/PetShop': {
    'coins.title': '128,640',
    'gems.title': '2,350',
    list: [
      outfit(1, 2),
      outfit(2, 2),
      outfit(3, 2),
      outfit(1, 3),
      outfit(2, 3),
      outfit(3, 3),
      goods('icon_meat', 'KEY_ITEM_NAME_4', 10, '15'),
      goods('icon_seafood', 'KEY_ITEM_NAME_5', 10, '15'),
      outfit(1, 2, true),
    ],
  },
  'UIPet/Main': { StateCtrl: 1 },
  'UIPet/Main:diary': {
    StateCtrl: 0,
    list: [status(1, 4, '2/3', '1/2', '01:02:05'), status(2, 2, '0/3', '0/2', ''), status(3, 1, '3/3', '2/2', '')],
  },
  'UIPet/Adoption': {
    list: [adoption(1, 'icon_seafood', { Purchased: 1 }), adoption(2, 'icon_meat'), adoption(3, 'icon_vegetable')],
  },
  'UIPet/Named': { icon: 'pet_skin_1_2' },
  'UIPet/Named:priced': { icon: 'pet_skin_1_2', 'btnChangeName.FreeCtrl': 1, 'btnChangeName.title': 'x20' },
  'UIPet/Feeding': { icon: 'icon_seafood', lbNums: '3', lbHeld: { nums: 12 } },
  'UIPet/Feeding:none': { icon: 'icon_seafood', StateCtrl: 1 },
  'UIPet/Stroke': { lbDialogue: 'KEY_PET_TALK_1', progressBar: { value: 5, max: 8 } },
  'UIPet/Stroke:full': { lbDialogue: 'KEY_PET_TALK_2_1', PetId: 1, StateCtrl: 1 },
  'UIPrompt/SkillDetails': {
    'icon.Icon': 'skin_10103_full',
    lbName: 'KEY_SKILL_NAME_1043',
    lbDesc: 'KEY_SKILL_DESC_1043',
  },
  'UIPrompt/TasteNotEnough': { 'n14.UnlockCtrl': 1 },
  'UIPrompt/TasteNotEnough:service': { stateCtrl: 1 },
  'UIPrompt/TasteNotEnough:provisions': { stateCtrl: 2 },
  'UIPrompt/CashVoucher': { 'voucher.Nums': '45', lbContent: { nums: 30 } },
  'UIPrompt/Money': { lbNums: '+12840', lbNextBonus: { rate: 6420 } },
  'UIPrompt/Buff': {
    lbTotalNumberOfAds: '4',
    adsBar: { value: 2, max: 4 },
    adsList: track([1, 2], [3, 1], [5, 0], [8, 0]),
    list: [
      { UnlockCtrl: 1, LookCtrl: 0, lbName: 'KEY_BUFF_NAME_1', lbDesc: ['KEY_BUFF_DESC_1', 10] },
      {
        UnlockCtrl: 1,
        LookCtrl: 1,
        TypeCtrl: 1,
        StateCtrl: 1,
        lbName: 'KEY_BUFF_NAME_2',
        lbDesc: ['KEY_BUFF_DESC_2', 10],
        lbTime: '00:07:42',
        'btnBuy.title': ['KEY_UI_TEXT002', 10],
      },
    ],
  },
  'UIPrompt/RewardsForRecharge': {
    'NumberOfCoins.title': '128,640',
    'NumberOfGems.title': '2,350',
    'showcase.lbTime': { time: '06天11时42分08秒' },
    lbTotalNumberOfAds: '12',
    adsBar: { value: 2, max: 4 },
    adsList: track([5, 2], [10, 1], [20, 0], [40, 0]),
    list: [
      rebate(6, 2, 20),
      rebate(30, 1, 60),
      rebate(98, 0, 150),
      rebate(198, 0, 300),
      rebate(328, 0, 500),
      rebate(648, 0, 1000),
    ],
  },
  'UIGarden/SpecFlowerGift': {
    'compFlower.icon': 'offer_5',
    'compFlower.lbName': 'KEY_OFFER_5',
    lbDiscount: { nums: 300 },
    time: '05:41:20',
    'BtnPayment.title': '¥18',
    rewardList: [
      { icon: 'flower_10', nums: 'x1', name: 'KEY_ITEM_NAME_62010', QualityCtrl: 3 },
      { icon: 'icon_watering_can', nums: 'x10', name: 'KEY_ITEM_NAME_63000', QualityCtrl: 1 },
    ],
  },
  'UIRestaurant/XingzuanTongxingzhengtishi': {
    'bubble1.icon': 'pass_hint_1',
    'bubble1.text': 'KEY_PASS_HINT_1',
    'bubble2.icon': 'pass_hint_2',
    'bubble2.text': 'KEY_PASS_HINT_2',
    'bubble2.Arrow': 1,
    'bubble3.icon': 'pass_hint_3',
    'bubble3.text': 'KEY_PASS_HINT_3',
    lbAttribute: ['KEY_UI_TEXT004', 328],
  },
  'UIPet/Success': { icon: 'pet_1', lbName: 'KEY_PET_NAME_1', lbDes: 'KEY_PET_DESC_1' },
  'UIPet/PetFavorability': {
    icon: 'pet_skin_2_2',
    list: [
      { icon: 'icon_zuanshi', lbNums: 'x5', lbName: 'KEY_ITEM_NAME_2' },
      { icon: 'icon_linggan', lbNums: 'x20', lbName: 'KEY_ITEM_NAME_3' },
    ],
  },
  'UIPet/PetDetails': {
    QualityCtrl: 2,
    icon: 'pet_skin_1_2',
    'btnChangeName.name': 'KEY_PET_NAME_1',
    lbSkinName: 'KEY_PET_SKIN_1_2',
    lbSkinAttribute: 'KEY_PET_SKIN_SKILL_2',
    'notes.text': 'KEY_PET_DIARY_1',
    'position.text': 'KEY_PET_POSITION_01',
    'compLike.nums': '4',
    'compLike.progressBar': { value: 22, max: 60 },
    'compLike.list': [
      { icon: 'icon_zuanshi', lbNums: 'x5' },
      { icon: 'icon_linggan', lbNums: 'x20' },
    ],
    'species.text': 'KEY_PET_SPECIES_1',
    'personality.text': 'KEY_PET_CHARACTER_1',
    'food.text': 'KEY_PET_FOOD_1',
    list: [
      { icon: 'pet_skin_1_1', QualityCtrl: 0, StateCtrl: 0 },
      { icon: 'pet_skin_1_2', QualityCtrl: 2, StateCtrl: 1 },
      { icon: 'pet_skin_1_3', QualityCtrl: 4, StateCtrl: 2 },
    ],
  },
};
