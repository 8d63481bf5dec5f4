// What the game's code would write into moments and profiles, for `npm run look`.
import { itemAddress, UIList, UILoader, type UIPanel, UIText } from '@uikit';
import { allTexts } from './all-texts';
import { dishes } from './examples/dishes';
import { events } from './examples/events';
import { garden } from './examples/garden';
import { pets } from './examples/pets';
import { quests } from './examples/quests';
import { shopExamples } from './examples/shop';
import { staff } from './examples/staff';
import { stage } from './examples/stage';

/** By child or controller: the text or its key, the picture's name, the page, the contents of a list's cells. */
export interface Content {
  /**
   * A path may have dots to reach into a nested component, as in 'compLike.progressBar'. The
   * record at the end of the union holds properties to set on the child itself, such as { value:
   * 64, max: 120 } for a bar. The compiler accepts any path, so a misspelt one shows up only when
   * `write` throws.
   */
  readonly [path: string]:
    | string
    | number
    | boolean
    | readonly Content[]
    | Readonly<Record<string, string | number | boolean>>;
}

/**
 * The name is a text key without its KEY_ prefix, which `row` adds. The picture is a bare icon
 * name, and the quality is a page number that starts at zero.
 */
type Person = readonly [name: string, picture: string, quality: number, stars: number];
/**
 * Makes the content of one list cell that holds several people side by side, so they are told
 * apart by item0, item1 and so on instead of being cells themselves. The inner arrays are [path,
 * value] pairs; flatMap removes only the level of people and leaves the pairs whole for
 * fromEntries. The score follows from the quality: the first person of the roster has quality 7
 * and gets 24 + 7 * 17 = 143. With fewer people than the cell has places, the remaining places are
 * not written at all.
 */
const row = (...people: readonly Person[]): Content =>
  Object.fromEntries(
    people.flatMap(([name, picture, quality, stars], i) => [
      [`item${i}.QualityCtrl`, quality],
      [`item${i}.staff.icon`, picture],
      [`item${i}.lbName`, `KEY_${name}`],
      [`item${i}.ItemStarLv.Lv`, stars],
      [`item${i}.ItemStarLv.MaxLv`, 5],
      [`item${i}.lbServiceScore`, `${24 + quality * 17}`],
    ]),
  );

/**
 * All examples share one set of keys, and a later spread or entry silently replaces an earlier one
 * of the same key, so a new key must be unique across the imported files too. Within an entry the
 * type of a value matters: a number turns the controller of that path if there is one, while a
 * string never does and goes to the child. Variants after a colon are complete in themselves and
 * inherit nothing: 'UIRestaurant/Rewards:alone' sets its own RowsCtrl and fills `hero` where the
 * plain entry fills `list`.
 */
const examples: Readonly<Record<string, Content>> = {
  ...stage,
  ...quests,
  ...pets,
  ...events,
  ...staff,
  ...dishes,
  ...garden,
  ...shopExamples,
  'UIEmployee/NewStaff': {
    QualityCtrl: 7,
    icon: 'skin_203_full',
    lbName: 'KEY_STAFF_NAME_2',
    lbDes: 'KEY_STAFF_DESC_2',
    shareCtrl: 1,
    'BtnShare.itemFirstShare': true,
  },
  'UIEmployee/QualityUpgrade': {
    'prevSkin.Icon': 'skin_802_full',
    'prevSkin.Quality.QualityCtrl': 3,
    'activeSkin.Icon': 'skin_804_full',
    'activeSkin.Quality.QualityCtrl': 5,
    'skll.Icon': 'skin_804',
    'skll.lbName': 'KEY_SKILL_NAME_1043',
    lbSkill: 'KEY_SKILL_DESC_1043',
  },
  'UICustomer/NewCustomer': { icon: 'diner_25', lbName: 'KEY_DINER_NAME_25', lbDes: 'KEY_DINER_APPEAR_3' },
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
  'UIPet/Success': { icon: 'pet_1', lbName: 'KEY_PET_NAME_1', lbDes: 'KEY_PET_DESC_1' },
  'UIPet/PetFavorability': {
    icon: 'pet_skin_2_2',
    list: [
      { icon: 'icon_zuanshi', lbNums: 'x5', lbName: 'KEY_ITEM_NAME_2' },
      { icon: 'icon_linggan', lbNums: 'x20', lbName: 'KEY_ITEM_NAME_3' },
    ],
  },
  'UIGarden/NewFlower': {
    'Icon.flower': 'flower_2',
    lbName: 'KEY_ITEM_NAME_62002',
    Price: 'KEY_ITEM_TEXT_62002',
  },
  'UITravel/Arrive': {
    list: [
      { icon: 'icon_jinbi', lbNums: 'x8200', lbName: 'KEY_ITEM_NAME_1' },
      { icon: 'icon_zuanshi', lbNums: 'x15', lbName: 'KEY_ITEM_NAME_2' },
      { icon: 'icon_linggan', lbNums: 'x40', lbName: 'KEY_ITEM_NAME_3' },
      { icon: 'icon_seafood', lbNums: 'x3', lbName: 'KEY_ITEM_NAME_5' },
    ],
  },
  'UIEmployee/EmployeeDetails': {
    'coins.title': '12840',
    'gems.title': '365',
    'loveCoin.title': '48',
    QualityCtrl: 3,
    'StaffIcon.icon': 'skin_10103_full',
    lbName: 'KEY_STAFF_NAME_101',
    'ItemStarLv.Lv': 3,
    'ItemStarLv.MaxLv': 5,
    AttrList: [
      {
        TypeCtrl: 1,
        icon: 'ui://UIEmployee/icon_medal',
        lbName: 'Key_StaffNewUE01',
        lbCurrentValue: '',
        'quality.QualityCtrl': 6,
      },
      { icon: 'icon_stat_11', lbName: 'Key_StaffNewUE02', lbCurrentValue: 'KEY_JOB_05' },
      { icon: 'icon_stat_5', lbName: 'KEY_PROPERTIES_5', lbCurrentValue: '148' },
      { icon: 'icon_stat_7', lbName: 'KEY_STAT_7', lbCurrentValue: '34%' },
      { icon: 'icon_stat_8', lbName: 'KEY_STAT_8', lbCurrentValue: '21%' },
      { icon: 'icon_stat_51', lbName: 'KEY_STAT_51', lbCurrentValue: '18%' },
    ],
    SkillsList: [
      { Icon: 'skin_10102_full' },
      { Icon: 'skin_10103_full', TagCtrl: 1 },
      { Icon: 'skin_10104_full', LockCtrl: 1 },
    ],
  },
  'UIEmployee/EmployeePromotion': {
    'coins.title': '12840',
    'gems.title': '365',
    'loveCoin.title': '48',
    QualityCtrl: 2,
    'currentStaff.icon': 'skin_10102_full',
    'currentStaffQuality.QualityCtrl': 5,
    'advancedStaff.icon': 'skin_10104_full',
    'advancedStaffQuality.QualityCtrl': 7,
    'BtnPromotion.NumberOfAdFree': 'skin_10104',
    AttrList: [
      { icon: 'icon_stat_5', lbName: 'Key_StaffNewUE06', lbCurrentValue: '148', lbNextValue: '204', lbAddValue: '+56' },
      { icon: 'icon_stat_7', lbName: 'KEY_STAT_7', lbCurrentValue: '34%', lbNextValue: '46%', lbAddValue: '+12%' },
      { icon: 'icon_stat_8', lbName: 'KEY_STAT_8', lbCurrentValue: '21%', lbNextValue: '30%', lbAddValue: '+9%' },
      { icon: 'icon_stat_51', lbName: 'KEY_STAT_51', lbCurrentValue: '18%', lbNextValue: '25%', lbAddValue: '+7%' },
    ],
    SkillsList: [{ Icon: 'skin_10102_full' }, { Icon: 'skin_10103_full' }, { Icon: 'skin_10104_full', TagCtrl: 1 }],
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
  'UICollect/CollectionDetails': {
    Quality: 4,
    TypeCtrl: 0,
    icon: 'collectible_5',
    lbName: 'KEY_COLLECTIBLE_5',
    lbDesc: 'KEY_COLLECTIBLE_DESC_5',
    'ItemStarLv.Lv': 2,
    lbEffect: 'KEY_COLLECTIBLE_BONUS_146_4',
  },
  'UIRestaurant/Upgrade': {
    Lv: 2,
    StarLv: 1,
    'shopLv.Lv': 2,
    'shopLv.StarLv': 1,
    list: [
      { icon: 'icon_clover', lbName: 'FUN_NAME_24' },
      { icon: 'icon_stage_ticket', lbName: 'FUN_NAME_10' },
      { icon: 'icon_linggan', lbName: 'FUN_NAME_11' },
    ],
  },
  'UIRestaurant/Rewards': {
    RowsCtrl: 1,
    list: [
      { QualityCtrl: 0, icon: 'icon_jinbi', lbNums: 'KEY_ITEM_NAME_1 x8200' },
      { QualityCtrl: 3, icon: 'icon_zuanshi', lbNums: 'KEY_ITEM_NAME_2 x30' },
      { QualityCtrl: 5, icon: 'collectible_4', lbNums: 'KEY_COLLECTIBLE_4' },
      { QualityCtrl: 1, icon: 'icon_seafood', lbNums: 'KEY_ITEM_NAME_5 x12' },
      { QualityCtrl: 4, icon: 'skin_804', lbNums: 'KEY_SKIN_NAME_804' },
      { QualityCtrl: 2, icon: 'icon_linggan', lbNums: 'KEY_ITEM_NAME_3 x40' },
    ],
  },
  'UIRestaurant/Rewards:alone': {
    RowsCtrl: 2,
    'hero.QualityCtrl': 3,
    'hero.icon': 'icon_zuanshi',
    'hero.lbNums': 'KEY_ITEM_NAME_2 x30',
  },
  'UIRestaurant/Rewards:person': {
    RowsCtrl: 2,
    'hero.StandCtrl': 1,
    'hero.face': 'skin_804',
    'hero.lbNums': 'KEY_SKIN_NAME_804 x1',
  },
  'UIEmployee/Roster': {
    'coins.title': '12840',
    'gems.title': '365',
    'loveCoin.title': '48',
    list: [
      row(
        ['STAFF_NAME_101', 'skin_10102_full', 7, 2],
        ['STAFF_NAME_8', 'skin_802_full', 8, 4],
        ['STAFF_NAME_109', 'skin_10904_full', 10, 5],
      ),
      row(
        ['STAFF_NAME_2', 'skin_202_full', 9, 3],
        ['STAFF_NAME_1001', 'skin_100101_full', 0, 0],
        ['STAFF_NAME_1002', 'skin_100201_full', 1, 2],
      ),
      row(
        ['STAFF_NAME_1003', 'skin_100301_full', 2, 3],
        ['STAFF_NAME_1004', 'skin_100401_full', 3, 1],
        ['STAFF_NAME_1005', 'skin_100501_full', 4, 5],
      ),
      row(
        ['STAFF_NAME_1006', 'skin_100601_full', 1, 1],
        ['STAFF_NAME_1007', 'skin_100701_full', 2, 2],
        ['STAFF_NAME_1008', 'skin_100801_full', 0, 3],
      ),
      row(
        ['STAFF_NAME_7', 'skin_703_full', 8, 3],
        ['STAFF_NAME_9', 'skin_903_full', 9, 1],
        ['STAFF_NAME_1009', 'skin_100901_full', 3, 2],
      ),
    ],
  },
};

/**
 * The codes and the column names differ, as with ko and KR, so one cannot be derived from the
 * other by changing case. Simplified Chinese has no entry: `fillExample` falls back to ZH_CN for
 * it and for any other code not listed here.
 */
const columns: Record<string, 'ZH_CN' | 'EN' | 'KR' | 'JP' | 'ZH_TW'> = {
  en: 'EN',
  ko: 'KR',
  ja: 'JP',
  'zh-tw': 'ZH_TW',
};
/**
 * Built once when the module loads, because `write` looks up each word of each text in it. If two
 * rows share a Name, the later one counts.
 */
const texts = new Map(allTexts.map((row) => [row.Name, row]));

/** False when there is no example of that name. */
export function fillExample(component: UIPanel, name: string, language: string): boolean {
  // The name must match in full, with any variant after the colon; an unknown variant does not
  // fall back to the plain window.
  const example = examples[name];
  // An example that does not fit its component makes `write` throw, and that error passes through
  // to the caller. The result false is therefore kept for a name without an example.
  if (example) write(component, example, columns[language] ?? 'ZH_CN');
  return example !== undefined;
}

/**
 * Puts each value where its path leads, choosing by what the component has there and by the type
 * of the value. It calls itself for the cells of lists, with the cell as the panel, so the paths
 * of a cell's content start at the cell. Only the paths in `content` are touched; everything else
 * keeps the state it had.
 */
function write(panel: UIPanel, content: Content, column: 'ZH_CN' | 'EN' | 'KR' | 'JP' | 'ZH_TW'): void {
  // The entries are applied in the order in which the example lists them. One that fits nothing
  // ends the loop with an error, and those before it stay written.
  for (const [path, value] of Object.entries(content)) {
    // A path can lead to a controller, a child or both, and the name does not tell which, so both
    // are looked up before the value decides.
    const controller = panel.controller(path);
    const child = panel.child(path);
    // The order of these cases matters. A number goes to a controller first and becomes text only
    // where no controller has that path. A plain object is assigned to the child before its class
    // is asked, so it works for every kind of child, as with the position and size of rectMask. A
    // boolean sets `visible` only on a child that is neither a text nor a loader; to hide one of
    // those, give { visible: false }.
    if (controller && typeof value === 'number') controller.page = value;
    else if (child && typeof value === 'object' && !Array.isArray(value)) Object.assign(child, value);
    else if (child instanceof UIText && typeof value === 'object') child.fill(value as Record<string, string | number>);
    else if (child instanceof UIText) {
      // Keys are replaced word by word, so they can stand among other text: in 'KEY_ITEM_NAME_1
      // x8200' the first word is looked up and x8200, which is no key, stays. A word also stays
      // when its row has no value in this column. Since \w covers only ASCII letters, digits and
      // the underscore, a key with any other character would be split and not found. The
      // replacement comes from a function, so a dollar sign in a translation is taken literally.
      child.text = `${value}`.replace(/\w+/g, (word) => texts.get(word)?.[column] ?? word);
    } else if (child instanceof UILoader) {
      child.url = `${value}`.includes('://') ? `${value}` : itemAddress('Icons', `${value}`);
    } else if (child instanceof UIList && Array.isArray(value)) {
      // The language column is passed on, so texts in cells are translated like those of the
      // window. Lists within cells work the same way, as the styleList of each actor in
      // ProgramList does. An error from here names the cell and not the window.
      child.renderer = (item: Content, cell: UIPanel) => write(cell, item, column);
      // Set after the renderer, so that the new items are never drawn without it. Each item is the
      // content of one cell, and an empty object would leave its cell as it is.
      child.items = value;
    } else if (child && typeof value === 'boolean') child.visible = value;
    else throw new Error(`${panel.name} has no "${path}"`);
  }
}
