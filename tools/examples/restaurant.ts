// The restaurant's level, what was won, the week of visits and the gem pass.
import DiamondPass from '../../assets/configs_bundle/DiamondPass.json';
import Sign from '../../assets/configs_bundle/Sign.json';
import { type Content, iconOf, within } from '../look/content';

/** Icon of a pass reward: an employee, an outfit, or an item. */
const prizeIcon = (kind: number, id: number) => (kind === 7 ? `staff_${id}` : kind === 2 ? `skin_${id}` : iconOf(id));

/**
 * Keeps the levels of pass 1 alone. The filtered list has its own name because the rows below
 * compare their index with its length, so that line is false on the last level.
 */
const steps = DiamondPass.filter(({ PassID }) => PassID === 1);

/**
 * In the pass list, slot 0 is the free reward and slots 1 and 2 are the paid ones. Cutting
 * FreeRewards to one entry keeps the paid rewards from sliding along the three slot names, so a
 * level needs one free reward and at most two paid ones. Free slots get StateCtrl 2 for the first
 * two levels, 1 for the next two and 0 after that; paid slots stay at 0. Only kind 1 shows its
 * real count, other kinds show x1.
 */
export const restaurant: Readonly<Record<string, Content>> = {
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
  'UIRestaurant/SignIn7Days': {
    list: Sign.slice(0, 7).map(({ Rewards, AdRewards }, index) => {
      // Days 1 to 3 get 2, day 4 gets 1 and the rest get 0. This serves the plain reward only; the
      // ad reward has its own rule below, where day 4 is still 0.
      const state = index < 3 ? 2 : index === 3 ? 1 : 0;
      // Day 2 is the exception among the first three: both of its rewards take state 1 in place of
      // 2.
      const isMissed = index === 1;
      // Reward lists here are id and count, with no kind in front. Id 1 shows 6600 whatever its
      // count.
      const prize = ([id, count]: readonly number[], rewardState: number) => ({
        icon: iconOf(id!),
        nums: { nums: id === 1 ? 6600 : count! },
        rewardState,
      });
      // Both rewards have the same three keys, so each goes under its own prefix. Day 2 ends up
      // with StateCtrl 4 and both rewards at 1; day 4 with StateCtrl 0, reward 1 and ad reward 0.
      return {
        StateCtrl: [2, 4, 2, 0, 3, 3, 3][index]!,
        day: { day: index + 1 },
        ...within('reward', prize(Rewards, isMissed ? 1 : state)),
        ...within('adsReward', prize(AdRewards, isMissed ? 1 : index < 3 ? 2 : 0)),
        'btnGemGet.nums': 20,
      };
    }),
  },
  'UIRestaurant/ZuanshiJiangli': {
    'coins.title': '128,640',
    'gems.title': '2,350',
    lbLevel: ['KEY_UI_014', 4],
    expBar: { max: 65, value: 35 },
    'btnBuy.title': '¥12',
    'compGemPass.staff.Quality': 2,
    'compGemPass.staff.lbName': { name: 'KEY_STAFF_NAME_2' },
    'compGemPass.employeeSkin.Quality': 1,
    'compGemPass.employeeSkin.lbName': { name: 'KEY_SKIN_NAME_204' },
    list: steps.map(({ Level, FreeRewards, Pass1Rewards }, index) => ({
      lbLevel: Level,
      line: index < steps.length - 1,
      RewardCtrl: Pass1Rewards.length - 1,
      ...Object.assign(
        {},
        ...[...FreeRewards.slice(0, 1), ...Pass1Rewards].map(([kind, id, count], slot) =>
          within(['freePass', 'moneyPass1', 'moneyPass2'][slot]!, {
            icon: prizeIcon(kind!, id!),
            lbNum: { num: `x${kind === 1 ? count : 1}` },
            StateCtrl: slot ? 0 : index < 2 ? 2 : index < 4 ? 1 : 0,
          }),
        ),
      ),
    })),
  },
};
