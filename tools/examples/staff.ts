// What the game's code would write into the staff's windows, for `npm run look`.
import type { Content } from '../look/content';

/**
 * Shared by EmployeeTraining and EmployeePreview only. EmployeeDetails, EmployeePromotion and
 * Roster write the same three values out themselves, so a change here does not reach them.
 */
const counters = { 'coins.title': '12840', 'gems.title': '365', 'loveCoin.title': '48' };

/**
 * The outfit number is padded to two digits before it is joined to the id: person(1001, 4, 6)
 * gives skin_100104_full, where leaving out the padding would give skin_10014_full. The job is not
 * part of the result; callers add 'n108.Occupation' after the spread.
 */
const person = (id: number, outfit: number, quality: number) => ({
  'n108.Name': `KEY_STAFF_NAME_${id}`,
  'quality.QualityCtrl': quality,
  'StaffIcon.Icon.icon': `skin_${id}${String(outfit).padStart(2, '0')}_full`,
});
/**
 * The three values of a row are separate texts that nothing calculates, so they must be kept in
 * agreement by hand: 72 and 84 go with +12, 14% and 18% with +4%. Upgrade and EmployeeTraining use
 * this very array, ResumeDetails copies each row to add StateCtrl 2, and Preview keeps only the
 * icon, name and current value.
 */
const improvements = [
  { icon: 'icon_stat_5', lbName: 'KEY_PROPERTIES_5', lbCurrentValue: '72', lbNextValue: '84', lbAddValue: '+12' },
  { icon: 'icon_stat_7', lbName: 'KEY_STAT_7', lbCurrentValue: '14%', lbNextValue: '18%', lbAddValue: '+4%' },
  { icon: 'icon_stat_8', lbName: 'KEY_STAT_8', lbCurrentValue: '11%', lbNextValue: '13%', lbAddValue: '+2%' },
  { icon: 'icon_stat_51', lbName: 'KEY_STAT_51', lbCurrentValue: '8%', lbNextValue: '10%', lbAddValue: '+2%' },
];
/**
 * NeedNums starts with a slash because it is read on from Nums, as in 12840/2400. Color 1 goes
 * with the row that falls short, 3 out of 5. It is set by hand, so changing the amounts means
 * checking it again.
 */
const costs: Content[] = [
  { Icon: 'icon_jinbi', Nums: '12840', NeedNums: '/2400' },
  { Icon: 'icon_training_manual', Nums: '3', NeedNums: '/5', Color: 1 },
];

/**
 * Each entry shows a different state: SuggestionsControl 0, SuggestionsControl 1, TypeControl 1,
 * and finally TypeControl 2, which has no person at all. Both Recruitment states use this list, so
 * an entry added here appears in each.
 */
const resumes: Content[] = [
  { ...person(1001, 4, 6), 'n108.Occupation': 'KEY_JOB_01', SuggestionsControl: 0 },
  { ...person(1003, 3, 4), 'n108.Occupation': 'KEY_JOB_03', SuggestionsControl: 1 },
  { ...person(1004, 1, 1), 'n108.Occupation': 'KEY_JOB_04', TypeControl: 1 },
  { TypeControl: 2 },
];

/**
 * StateCtrl 2 marks a place with somebody in it. The Main list mixes these with entries written
 * out by hand, which have StateCtrl 0 or 1 and use JobName where this uses lbJob. Stars are
 * counted against a fixed maximum of 5. The score is passed in as text and is not worked out from
 * quality or stars. The picture key is 'StaffIcon.Icon', one step shorter than the one in person.
 */
const slot = (id: number, outfit: number, quality: number, job: string, stars: number, score: string) => ({
  StateCtrl: 2,
  lbName: `KEY_STAFF_NAME_${id}`,
  lbJob: job,
  'StaffIcon.Icon': `skin_${id}${String(outfit).padStart(2, '0')}_full`,
  'quality.QualityCtrl': quality,
  'Lv.Lv': stars,
  'Lv.MaxLv': 5,
  lbScore: score,
});

/**
 * The level is the remainder of quality by 4, so quality 7 gives 3, 5 gives 1 and 0 gives 0; it
 * stays below the maximum of 4 whatever the quality. The flag better sets two controls at once,
 * ColorCtrl 1 with StateCtrl 0 or ColorCtrl 2 with StateCtrl 1. It is taken from the caller and
 * not compared with the score, so the two have to be kept in step.
 */
const candidate = (id: number, outfit: number, quality: number, score: string, better: boolean) => ({
  'Icon.icon': `skin_${id}${String(outfit).padStart(2, '0')}_full`,
  'quality.QualityCtrl': quality,
  lbType: 'KEY_JOB_03',
  'Lv.Lv': quality % 4,
  'Lv.MaxLv': 4,
  lbServiceScore: score,
  ColorCtrl: better ? 1 : 2,
  StateCtrl: better ? 0 : 1,
});
/**
 * The flags fit the current employee's first value of 96 in Replace: 168 and 132 lie above it and
 * are better, 56 and 24 lie below it and are not. The first candidate is also the one in the
 * ReplaceStaff panel, with the same outfit, quality and 168. Replace and its ':fill' state share
 * the list.
 */
const candidates = [
  candidate(1003, 5, 7, '168', true),
  candidate(1003, 4, 5, '132', true),
  candidate(1012, 2, 2, '56', false),
  candidate(1003, 1, 0, '24', false),
];
/**
 * Values get their labels by position, so both calls for a comparison must pass them in the same
 * order, and four is the most there are labels for. Replace then adds ColorCtrl to the new values
 * by the same positions: 168 against 96 and 21% against 12% get 1, the equal 9% gets 0, and 6%
 * against 8% gets 2.
 */
const stats = (...values: string[]) =>
  values.map((lbValue, i) => ({ lbName: `KEY_${['PROPERTIES_5', 'STAT_8', 'STAT_9', 'STAT_10'][i]}：`, lbValue }));
/**
 * Computed keys let the current and the new employee lie side by side in one flat object.
 * StateCtrl starts at 1, and Replace sets 'ReplaceStaff.StateCtrl' to 2 after the spread; placed
 * before it, that 2 would be overwritten by the 1 from here. The level of 2 out of 4 is the same
 * for everyone, whatever the quality.
 */
const panel = (name: string, id: number, outfit: number, quality: number) => ({
  [`${name}.StateCtrl`]: 1,
  [`${name}.lbName`]: `KEY_STAFF_NAME_${id}`,
  [`${name}.lbType`]: 'KEY_JOB_03',
  [`${name}.Icon.icon`]: `skin_${id}${String(outfit).padStart(2, '0')}_full`,
  [`${name}.quality.QualityCtrl`]: quality,
  [`${name}.Lv.Lv`]: 2,
  [`${name}.Lv.MaxLv`]: 4,
});

/**
 * A tuple keeps the roster calls down to one short line per person. The name is given without its
 * KEY_ start, which row adds, while the picture is the complete icon name with the outfit digits
 * already padded. Quality and stars are both numbers next to each other, so the compiler will not
 * notice if they are swapped.
 */
type Person = readonly [name: string, picture: string, quality: number, stars: number];
/**
 * Each person yields six pairs, flatMap joins the pairs of the whole row into one list, and
 * fromEntries makes a single flat object of it, so three people give 18 keys from item0 to item2.
 * The score is derived from quality alone: 7 gives 24 + 7 * 17 = 143, and 0 gives 24. Stars do not
 * affect it and are shown against a maximum of 5.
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
 * Where a window has several states, each has its own key with a suffix and stands alone:
 * 'UIEmployee/Replace:nobody' takes nothing from 'UIEmployee/Replace', so it simply lacks the
 * second panel and the candidates. In QualityDetails the position of a score range is its quality,
 * from 0 to 9, so a range put in the middle shifts the later ones. Text keys may also stand inside
 * a longer sentence, as in Dismissal. The Roster list holds one object per row of three people,
 * not one per person.
 */
export const staff: Readonly<Record<string, Content>> = {
  'UIEmployee/Recruitment': { lbHrLvl: '4', List: resumes, 'btnCoinRefresh.nums': '3000' },
  'UIEmployee/Recruitment:coins': {
    lbHrLvl: '4',
    'hrTips.UpgradeState': 1,
    RefreshType: 1,
    'btnCoinRefresh.nums': '3000',
    'btnAdRefresh.title': '07:42:18',
    List: resumes,
  },
  'UIEmployee/ResumeDetails': {
    'coins.title': '12840',
    'gems.title': '365',
    'Book.title': '14',
    QualityCtrl: 6,
    'quality.QualityCtrl': 6,
    'Icon.Icon.icon': 'skin_100104_full',
    lbName: 'KEY_STAFF_NAME_1001',
    lbJob: 'KEY_JOB_01',
    lbDecs: 'KEY_STAFF_DESC_1001',
    'ItemStarLv.Lv': 0,
    'ItemStarLv.MaxLv': 5,
    'BtnOffer.title': '8200',
    'ItemStaffSkill.lbDescription': 'KEY_SKILL_DESC_1011',
    Stats: improvements.map((stat) => ({ ...stat, StateCtrl: 2 })),
  },
  'UIEmployee/HrDetails': {
    lbLvl: '3',
    barExp: { value: 18, max: 30 },
    'MaxQuality.currentQuality.QualityCtrl': 2,
    'MaxQuality.nextQuality.QualityCtrl': 3,
    'Resume.lbCurrentValue': '1',
    'Resume.lbNextValue': '2',
    'Resume.ColorCtrl': 1,
    'FreeRefresh.lbCurrentValue': '3',
    'FreeRefresh.lbNextValue': '5',
    'FreeRefresh.ColorCtrl': 1,
    'Discount.lbCurrentValue': '94%',
    'Discount.lbNextValue': '91%',
    'Discount.ColorCtrl': 1,
    'btnUpgrade.nums': '20000',
  },
  'UIEmployee/QualityDetails': {
    list: ['16~24', '32~48', '48~72', '72~112', '96~144', '120~184', '144~216', '168~256', '192~288', '216~328'].map(
      (lbServiceScore, i) => ({ 'quality.QualityCtrl': i, lbServiceScore }),
    ),
  },
  'UIEmployee/Main': {
    List: [
      { StateCtrl: 1, JobName: 'KEY_JOB_02', redDot: true },
      slot(1001, 4, 6, 'KEY_JOB_01', 3, '148'),
      slot(1004, 2, 2, 'KEY_JOB_04', 1, '56'),
      slot(1003, 5, 8, 'KEY_JOB_03', 4, '204'),
      { StateCtrl: 0, JobName: 'KEY_JOB_03', UnlockCtrl: 1 },
      { StateCtrl: 0, JobName: 'KEY_JOB_04', UnlockCtrl: 0 },
      { StateCtrl: 0, JobName: 'KEY_JOB_01', UnlockCtrl: 2 },
    ],
  },
  'UIEmployee/Replace': {
    StateCtrl: 1,
    ...panel('CurrentStaff', 1003, 3, 3),
    ...panel('ReplaceStaff', 1003, 5, 7),
    'ReplaceStaff.StateCtrl': 2,
    'ReplaceStaff.WorkCtrl': 1,
    CurrentStats: stats('96', '12%', '9%', '8%'),
    ReplaceStats: stats('168', '21%', '9%', '6%').map((row, i) => ({ ...row, ColorCtrl: [1, 1, 0, 2][i]! })),
    Staffs: candidates,
  },
  'UIEmployee/Replace:fill': { TypeCtrl: 1, StateCtrl: 1, Staffs: candidates },
  'UIEmployee/Replace:nobody': {
    ...panel('CurrentStaff', 1003, 3, 3),
    CurrentStats: stats('96', '12%', '9%', '8%'),
  },
  'UIEmployee/Upgrade': {
    QualityCtrl: 3,
    'quality.QualityCtrl': 3,
    OnDutyCtrl: 1,
    Icon: 'skin_703_full',
    lbName: 'KEY_STAFF_NAME_7',
    lbDecs: 'KEY_STAFF_DESC_7',
    'ItemStarLv.Lv': 1,
    'ItemStarLv.MaxLv': 4,
    Stats: improvements,
    Skills: [
      { Icon: 'skin_702_full', lbName: 'KEY_SKILL_NAME_1031' },
      { Icon: 'skin_703_full', lbName: 'KEY_SKILL_NAME_1032' },
    ],
    CostList: costs,
  },
  'UIEmployee/UpgradeSuccess': {
    Icon: 'skin_703_full',
    PervSkill: 'KEY_SKILL_NAME_1031',
    CurrSkill: 'KEY_SKILL_NAME_1032',
  },
  'UIEmployee/TalentPool': {
    List: [
      { ...person(1003, 5, 7), 'n108.Occupation': 'KEY_JOB_03' },
      { ...person(1001, 3, 4), 'n108.Occupation': 'KEY_JOB_01' },
      { ...person(1002, 3, 4), 'n108.Occupation': 'KEY_JOB_02' },
      { ...person(1004, 2, 2), 'n108.Occupation': 'KEY_JOB_04' },
      { ...person(1005, 1, 0), 'n108.Occupation': 'KEY_JOB_05' },
    ],
  },
  'UIEmployee/Dismissal': {
    lbContent: '解雇KEY_STAFF_NAME_1003将返还下列培训资源',
    List: [
      { icon: 'icon_jinbi', lbNums: '8200' },
      { icon: 'icon_training_manual', lbNums: '14' },
    ],
  },
  'UIEmployee/EmployeeTraining': {
    ...counters,
    QualityCtrl: 1,
    'StaffIcon.icon': 'skin_802_full',
    lbName: 'KEY_STAFF_NAME_8',
    'ItemStarLv2.Lv': 1,
    'ItemStarLv2.MaxLv': 4,
    'ItemStarLv3.Lv': 2,
    'ItemStarLv3.MaxLv': 4,
    'ItemStarLv4.Lv': 4,
    'ItemStarLv4.MaxLv': 4,
    AttrList: improvements,
    CostList: costs,
  },
  'UIEmployee/Wardrobe': {
    'n45.title': '365',
    QualityCtrl: 5,
    StateCtrl: 2,
    lbName: 'KEY_SKIN_NAME_204',
    'Current.Icon': 'skin_204_full',
    'Current.Quality.QualityCtrl': 5,
    ListCtrl: 1,
    List: [
      { Icon: 'skin_201_full', QualityCtrl: 8, StateCtrl: 0, SelectCtrl: 1 },
      { Icon: 'skin_203_full', QualityCtrl: 6, StateCtrl: 1, SelectCtrl: 1, redDot: true },
      { Icon: 'skin_204_full', QualityCtrl: 5, StateCtrl: 2, SelectCtrl: 0 },
      { Icon: 'skin_202_full', QualityCtrl: 2, StateCtrl: 3, SelectCtrl: 1 },
    ],
  },
  'UIEmployee/EmployeePreview': {
    ...counters,
    QualityCtrl: 4,
    'StaffIcon.icon': 'skin_10904_full',
    lbName: 'KEY_STAFF_NAME_109',
    'ItemStarLv.Lv': 5,
    'ItemStarLv.MaxLv': 5,
    AttrList: [
      { TypeCtrl: 1, icon: 'ui://UIEmployee/icon_medal', lbName: 'Key_StaffNewUE01', 'quality.QualityCtrl': 8 },
      { icon: 'icon_stat_11', lbName: 'Key_StaffNewUE02', lbCurrentValue: 'KEY_JOB_08' },
      { icon: 'icon_stat_5', lbName: 'KEY_PROPERTIES_5', lbCurrentValue: '304' },
      { icon: 'icon_stat_7', lbName: 'KEY_STAT_7', lbCurrentValue: '64%' },
    ],
    SkillsList: [{ Icon: 'skin_10902_full' }, { Icon: 'skin_10903_full' }, { Icon: 'skin_10904_full' }],
  },
  'UIEmployee/Preview': {
    icon: 'staff_1001',
    lbName: 'KEY_STAFF_NAME_1001',
    lbDes: 'KEY_STAFF_DESC_1001',
    'quality.QualityCtrl': 4,
    Stats: improvements.map(({ icon, lbName, lbCurrentValue }) => ({ icon, lbName, lbCurrentValue })),
  },
  'UIEmployee/Preview:outfit': {
    PreCtrl: 1,
    SkillCtrl: 1,
    icon: 'skin_804_full',
    lbName: 'KEY_SKIN_NAME_804',
    'compSkill.Icon': 'skin_804_full',
    'compSkill.lbName': 'KEY_SKILL_NAME_1043',
    lbSkillDesc: 'KEY_SKILL_DESC_1043',
  },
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
