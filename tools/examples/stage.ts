// What the game's code would write into the windows of guides and of the stage.
import type { Content } from '../look/content';

/**
 * The result contains "://", so `write` in tools/look-examples.ts takes it as it stands. A bare
 * name such as 'skin_10901' is looked up among the icons instead.
 */
const act = (id: number) => `bbq_unit_bundle://Textures/Acts/act_${id}`;
/**
 * Each id becomes the content of one list cell, in the order given: styles(3, 1) puts KEY_STYLE_3
 * before KEY_STYLE_1.
 */
const styles = (...ids: number[]) => ids.map((id) => ({ title: `KEY_STYLE_${id}` }));
/**
 * The quality counts from one in the text key but from zero in the controller: 3 gives
 * KEY_ACT_QUALITY_3 and page 2. An empty `special` puts RewardsCtrl on page 0, yet both SpecReward
 * paths are still written and must exist in the component. The paths are relative to one program,
 * so ProgramList can use the result as a list cell or, with each path prefixed, as the content of
 * ExclusiveProgram.
 */
const program = (id: number, quality: number, ids: number[], coins: number, special = '') => ({
  ProgramPic: act(id),
  lbProgramName: `KEY_ACT_${id}`,
  lbProgramQuality: `KEY_ACT_QUALITY_${quality}`,
  QualityCtrl: quality - 1,
  RewardsCtrl: special ? 1 : 0,
  'SpecReward.icon': 'icon_linggan',
  'SpecReward.title': special,
  rewardList: [
    { icon: 'icon_stat_175', title: `x${coins}` },
    { icon: 'icon_stat_176', title: 'x4' },
  ],
  styleList: styles(...ids),
});
/**
 * Here the quality goes to the controller unchanged, unlike in `program`, and it also sets the
 * coins: quality 4 gives 120 + 4 * 45 = 300. `more` is spread last, so it can add a path such as
 * LockCtrl or replace one of those above it.
 */
const actor = (id: number, picture: string, quality: number, style: number, more: Content = {}) => ({
  QualityCtrl: quality,
  lbName: `KEY_STAFF_NAME_${id}`,
  lbCoins: `${120 + quality * 45}`,
  'compActor.icon': picture,
  styleList: styles(style),
  ...more,
});
/**
 * `id` is the act and `person` the one who performs it: player(2, 102, 109, …) joins KEY_ACT_102
 * with KEY_STAFF_NAME_109. The picture is passed separately because its name does not follow from
 * the person: 109 has skin_10901, but 1013 has staff_1013. Places without an act are a bare
 * StateCtrl in the list.
 */
const player = (state: number, id: number, person: number, picture: string, wage: number) => ({
  StateCtrl: state,
  'icon.icon': picture,
  lbActorName: `KEY_STAFF_NAME_${person}`,
  lbName: `KEY_ACT_${id}`,
  lbDescription: `KEY_ACT_DESC_${id}`,
  lbIncome: `${wage}`,
  lbShowtime: '00:42:18',
});

/**
 * What follows a colon names another state of the same window and belongs to the key. Some values
 * must agree across entries: the third of additionList is 165 + 2 * 15 = 195, the +195% that
 * ProgramUpgradeUp shows for star 3. In Lottery, row 3 is act 102 on each reel, so the three line
 * up. In the other rows the remainder keeps the acts within 1 to 8 and shifts each reel by two:
 * row 0 gives 2, 4 and 6.
 */
export const stage: Readonly<Record<string, Content>> = {
  'UIGuide/Dialog': {
    RoleCtrl: 1,
    rightIcon: 'speaker_maple',
    n21: 'Master_Name_02',
    lbTalk: 'KEY_DIALOGUE_16007',
  },
  'UIGuide/Dialog:guest': {
    RoleCtrl: 1,
    rightIcon: 'diner_44',
    n21: 'KEY_DINER_NAME_44',
    lbTalk: 'KEY_DINER_MEET_44',
  },
  'UIGuide/Dialog:player': {
    RoleCtrl: 0,
    leftIcon: 'speaker_you',
    n18: 'Master_Name_01',
    lbTalk: 'KEY_DIALOGUE_15081',
  },
  'UIGuide/GuideMask': {
    GuideCtrl: 0,
    RoleCtrl: 1,
    rectMask: { x: 400, y: 660, width: 233, height: 289, visible: true },
    hand: { x: 441, y: 500, visible: true },
    rightIcon: 'speaker_maple',
    lbRightName: 'Master_Name_02',
    lbTalk1: 'KEY_DIALOGUE_16007',
  },
  'UIGuide/GuideMask:talk': {
    GuideCtrl: 1,
    RoleCtrl: 1,
    guideIcon: 'ui://UIGuide/speaker_maple',
    lbTalk2: 'KEY_DIALOGUE_16007',
  },
  'UIPerform/Main': {
    StateCtrl: 2,
    lbTotalTime: '02:12:40',
    styleList: styles(1, 3),
    list: [
      player(2, 102, 109, 'skin_10901', 380),
      player(3, 101, 1013, 'staff_1013', 245),
      { StateCtrl: 1 },
      { StateCtrl: 0 },
      { StateCtrl: 0 },
    ],
  },
  'UIPerform/Main:open': {
    StateCtrl: 1,
    styleList: styles(2),
    list: [player(4, 102, 109, 'skin_10901', 380), { StateCtrl: 1 }, { StateCtrl: 1 }, { StateCtrl: 0 }],
  },
  'UIPerform/Main:closed': { StateCtrl: 0, styleList: styles(2) },
  'UIPerform/ProgramList': {
    ActorList: [
      actor(109, 'skin_10901', 4, 1, { RecommendCtrl: 1 }),
      actor(1013, 'staff_1013', 2, 2),
      actor(1003, 'staff_1003', 1, 3),
      actor(9, 'staff_9', 3, 4, { LockCtrl: 1 }),
    ],
    ...Object.fromEntries(
      Object.entries(program(102, 3, [1], 380, 'x15')).map(([path, value]) => [`ExclusiveProgram.${path}`, value]),
    ),
    ProgramList: [program(3, 2, [3, 1], 244), program(1, 1, [1], 180, 'x5'), program(2, 1, [2], 160)],
  },
  'UIPerform/ProgramDetail': {
    QualityCtrl: 2,
    StateCtrl: 0,
    RewardCtrl: 0,
    ProgramPic: act(102),
    lbProgramName: 'KEY_ACT_102',
    lbProgramQuality: 'KEY_ACT_QUALITY_3',
    'programDesc.lbText': 'KEY_ACT_DESC_102',
    'ItemStarLv.Lv': 2,
    styleList: styles(1),
    'actorProfilePicture.icon': 'skin_10901',
    'specReward.icon': 'icon_jinbi',
    'specReward.nums': 'x820',
    'probabilityReward.icon': 'icon_zuanshi',
    'probabilityReward.nums': 'x5',
    'probabilityReward.QualityCtrl': 3,
  },
  'UIPerform/DailyOpening': {
    'compTheme.lbTitle': 'KEY_THEME_1',
    'compThemeDesc.lbText': 'ShowText09',
    styleList: styles(1, 3),
  },
  'UIPerform/Help': { lbTheme: 'KEY_THEME_1', styleList: styles(1, 3) },
  'UIPerform/Instructions': { 'n5.lbContent': 'KEY_WATERPOWER_01' },
  'UIPerform/EndOfShow': {
    TypeCtrl: 1,
    RewardCtrl: 0,
    rewardList: [
      { icon: 'icon_jinbi', lbNums: 'x1240' },
      { icon: 'icon_stage_ticket', lbNums: 'x6' },
    ],
    'extraIncome.icon': 'icon_zuanshi',
    'extraIncome.lbNums': 'x5',
    descList: [
      { 'actorProfilePicture.icon': 'skin_10901', labText: 'KEY_ACT_END_102_1' },
      { 'actorProfilePicture.icon': 'staff_1013', labText: 'KEY_ACT_END_3', line: false },
    ],
  },
  'UIPerform/ProgramUpgrade': {
    QualityCtrl: 2,
    ProgramPic: act(102),
    lbProgramName: 'KEY_ACT_102',
    lbProgramQuality: 'KEY_ACT_QUALITY_3',
    styleList: styles(1),
    'curItemStarLv.Lv': 2,
    'nextItemStarLv.Lv': 3,
    'compUpgradeRes.Icon': 'icon_stage_ticket',
    'compUpgradeRes.Nums': '18',
    'compUpgradeRes.NeedNums': '/15',
    additionList: [1, 2, 3, 4, 5, 5, 5].map((star, i) => ({
      Lv: star,
      StateCtrl: i < 2 ? 0 : 1,
      lbDesc: `+${165 + i * 15}%`,
    })),
  },
  'UIPerform/ProgramUpgradeUp': {
    QualityCtrl: 2,
    ProgramPic: act(102),
    lbProgramName: 'KEY_ACT_102',
    lbProgramQuality: 'KEY_ACT_QUALITY_3',
    lbProgramDesc: '+195%',
    'ItemStarLv.Lv': 3,
    styleList: styles(1),
  },
  'UIPerform/Lottery': {
    'Slot.ChooseCtrl': 1,
    'btnPerformTicket.title': '36',
    'btnLottery.title': '×3',
    'btnLottery.lbNums': '30',
    ...Object.fromEntries(
      ['left', 'mid', 'right'].map((reel, i) => [
        `Slot.Lottery.${reel}.list`,
        [1, 2, 3, 102, 4, 5, 101, 6].map((id, row) => ({ icon: act(row === 3 ? 102 : ((id + i * 2) % 8) + 1) })),
      ]),
    ),
  },
};
