import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import type { Shop } from '@/game/common/records';
import type { ShopGiftRow } from '@/game/common/rows';
import { textOf } from '@/game/common/text-of';
import { ShopGiftCycleType } from '@/game/common/vocabulary';
import { flowerOf, type RewardRecord } from '@/game/items/reward-record';
import { kept } from '@/models/kept';
import { StaffUtility } from '@/models/staff/staff-utility';

/** What a gift is mainly about: its card shows that. */
export enum ShopGiftBannerType {
  RES = 0,
  STAFF = 1,
  STAFF_SKIN = 2,
  DINER = 3,
  DISH = 4,
  FLOWER = 5,
}

/** `SUPER` gifts have the first tab of the gift page. */
export enum ShopGiftGroupType {
  NORMAL = 0,
  SUPER = 1,
  HELP = 2,
}

type GiftEntry = NonNullable<Shop['gift']>['items'][string];

const countTexts: Partial<Record<ShopGiftCycleType, string>> = {
  [ShopGiftCycleType.Normal]: 'KEY_UI_006',
  [ShopGiftCycleType.Day]: 'KEY_UI_007',
  [ShopGiftCycleType.Week]: 'KEY_UI_008',
};

/** When it can be bought again. */
const returnTexts: Partial<Record<ShopGiftCycleType, string>> = {
  [ShopGiftCycleType.Day]: 'KEY_UI_010',
  [ShopGiftCycleType.Week]: 'KEY_GIFT_NEXT_WEEK',
  [ShopGiftCycleType.Month]: 'KEY_GIFT_NEXT_MONTH',
};

/** Staff starts with this skin. */
const FIRST_SKIN = 1;

/** Several things together, for real money. */
export class ShopGiftData {
  numberOfPurchased = 0;
  refreshTime = 0;
  /** The player has not seen it yet. */
  isNew = false;

  constructor(readonly config: ShopGiftRow) {}

  get id() {
    return this.config.ID;
  }

  @kept get rechargeCfg() {
    return Configs.get('Recharge', this.config.recharge);
  }

  get rewards(): RewardRecord[] {
    return this.config.Rewards.map(([rewardType, id, nums]) => ({ id, nums, rewardType }));
  }

  /** Period after which it can be bought again. */
  @kept get cycleType(): ShopGiftCycleType {
    return Configs.get('ShopGiftGroup', this.config.GroupID)?.CycleType ?? ShopGiftCycleType.None;
  }

  get isPurchasable() {
    return this.numberOfPurchased < this.config.NumMax;
  }

  get isShow() {
    return this.config.IsShow > 0;
  }

  getRedDot() {
    return this.isNew;
  }

  getRemainCountText() {
    const text = countTexts[this.cycleType];
    return text ? I18n.t(text, this.numberOfPurchased, this.config.NumMax) : '';
  }

  getSoldOutText() {
    return I18n.t(returnTexts[this.cycleType] ?? 'KEY_UI_SHOP_001');
  }

  update({ buyNum, refreshTime }: GiftEntry) {
    this.numberOfPurchased = buyNum;
    this.refreshTime = refreshTime;
  }

  // What the card says about the first reward

  getStaffQuality() {
    return StaffUtility.getShowQualityById(this.mainId);
  }

  getStaffData() {
    return { curQuality: this.getStaffQuality(), staffId: this.mainId };
  }

  getStaffSkillData() {
    const skins = Configs.list('EmployeeSkin', 'EmployeeID', this.mainId);
    return skillOf(skins.find(({ OriginTag }) => OriginTag === FIRST_SKIN)?.Skills[0]);
  }

  getStaffSkinQuality() {
    return StaffUtility.getSkinQualityById(this.mainId);
  }

  getStaffSkinQualityDesc() {
    const { curQuality, nextQuality } = this.getStaffQualityChange();
    return { curQuality: I18n.t(`Staff_Quality_${curQuality}`), nextQuality: I18n.t(`Staff_Quality_${nextQuality}`) };
  }

  /** Quality of an employee without the skin, and with it. */
  getStaffQualityChange() {
    const staffId = this.skin?.EmployeeID ?? 0;
    return {
      curQuality: StaffUtility.getShowQualityById(staffId),
      nextQuality: this.getStaffSkinQuality(),
      staffId,
    };
  }

  getStaffSkinSkillData() {
    return { skillIcon: this.skin ? `ui://Icons/${this.skin.Skinpicture}` : '', ...skillOf(this.skin?.Skills[0]) };
  }

  getDinerSkillData() {
    return skillOf(Configs.get('Customer', this.mainId)?.Skill);
  }

  getDishDesc() {
    return textOf(Configs.get('Cookbook', this.mainId)?.Illustrate);
  }

  getFlowerDesc() {
    return textOf(Configs.get('Item', flowerOf(this.rewards[0]!)?.FlowerSeed ?? 0)?.Text);
  }

  private get mainId() {
    return this.config.Rewards[0]![1];
  }

  private get skin() {
    return Configs.get('EmployeeSkin', this.mainId);
  }
}

/** People and clothes name a skill by one of its levels. */
function skillOf(levelId = 0) {
  const skill = Configs.get('Skill', Configs.get('SkillLevel', levelId)?.SkillId ?? 0);
  return { skillName: textOf(skill?.Name), skillDesc: textOf(skill?.Desc) };
}
