/*
 * Draws a gift and starts its purchase. `onShow` keeps the gift, fills in what all gifts share,
 * and then lets `BannerType` choose both the page of `giftCtrl` and the entry of `showContent`
 * that fills this page. A tap on the payment button reads the kept gift again. Rewards are drawn
 * by two functions at the end, of which one builds on the other.
 */
import {
  type PageController,
  setClass,
  type UIButton,
  type UIList,
  type UILoader,
  type UIPanel,
  type UIText,
} from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { textOf } from '@/game/common/text-of';
import { RewardsTypeItem, ShopType } from '@/game/common/vocabulary';
import type { RewardRecord } from '@/game/items/reward-record';
import { tellAboutReward } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';
import { ShopGiftBannerType, type ShopGiftData } from '@/models/shop/shop-gift-data';
import { StaffUtility } from '@/models/staff/staff-utility';
import { PaymentUtility } from '@/services/payment-utility';

/**
 * Pages of `purchaseCtrl`.
 */
const SOLD_OUT = 0;
const ON_SALE = 1;

/** One gift of the shop, wherever it stands: what is in it, how often it can be had, and its price. */
export class UIShopGiftItem extends UIBaseSubView {
  @uiChild('BgIcon') private bgIcon!: UILoader;
  @uiChild('GiftIcon') private giftIcon!: UILoader;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('lbLimit') private lbLimit!: UIText;
  @uiChild('lbSoldOut') private lbSoldOut!: UIText;
  @uiChild('redDot') private redDot!: UIPanel;
  @uiChild('compHot') private compHot!: UIPanel;
  @uiChild({ name: 'list', onRender: () => showReward, onClick: () => tellAboutReward })
  private list!: UIList<RewardRecord>;
  @uiChild({ name: 'extras', onRender: () => showExtra, onClick: () => tellAboutReward })
  private extras!: UIList<RewardRecord>;
  @uiChild('lbStaffDesc') private lbStaffDesc!: UIText;
  @uiChild('lbSkillDesc') private lbSkillDesc!: UIText;
  @uiChild('lbDishDesc') private lbDishDesc!: UIText;
  @uiChild('GiftCtrl') private giftCtrl!: PageController;
  @uiChild('PurchaseCtrl') private purchaseCtrl!: PageController;
  @uiChild({ name: 'BtnPayment', onClick: (card: UIShopGiftItem) => card.buy }) private btnPayment!: UIButton;

  /**
   * Set first in `onShow`, because the entries of `showContent` and `buy` read the gift from here
   * and not from a parameter.
   */
  private gift!: ShopGiftData;
  /**
   * Handed on to the payment with the purchase.
   */
  private isPaiLian = false;

  /** `isPaiLian`: it is offered alone, in a window that closes once it is bought. Only the shop's own page marks new gifts. */
  override onShow(gift: ShopGiftData, isPaiLian = false, isShopPage = false) {
    this.gift = gift;
    this.isPaiLian = isPaiLian;
    const { config, isPurchasable, rechargeCfg } = gift;
    this.bgIcon.url = Utils.getIconURL(config.Background, 'Icons');
    this.giftIcon.url = Utils.iconOf(config.Icon, 'Icons');
    this.lbName.text = I18n.t(config.Name);
    this.lbLimit.text = gift.getRemainCountText();
    this.lbSoldOut.text = gift.getSoldOutText();
    this.redDot.visible = isShopPage && gift.getRedDot();
    this.compHot.visible = config.Bonus > 0;
    this.btnPayment.title = PaymentUtility.toPriceString(rechargeCfg);
    this.purchaseCtrl.page = isPurchasable ? ON_SALE : SOLD_OUT;
    this.giftCtrl.page = config.BannerType;
    // Everything but the first reward: three rewards leave two here, a single one leaves the list
    // empty.
    this.extras.items = gift.rewards.slice(1);
    // Comes last and has no fallback, so the config's `BannerType` must be a key of the record.
    this.showContent[config.BannerType as ShopGiftBannerType]();
  }

  /**
   * The Record type makes the compiler ask for an entry when a banner type is added. The arrows
   * read `this.gift` only when called, so they can be built before there is a gift.
   */
  private readonly showContent: Record<ShopGiftBannerType, () => void> = {
    [ShopGiftBannerType.RES]: () => {
      this.list.items = this.gift.rewards;
    },
    [ShopGiftBannerType.STAFF]: () => this.showStaff(),
    [ShopGiftBannerType.STAFF_SKIN]: () => this.showSkin(),
    [ShopGiftBannerType.DINER]: () => {
      this.lbSkillDesc.text = this.gift.getDinerSkillData().skillDesc;
    },
    [ShopGiftBannerType.DISH]: () => {
      this.lbDishDesc.text = this.gift.getDishDesc();
    },
    // Shares the text field of the dishes; the page of `giftCtrl` is a different one.
    [ShopGiftBannerType.FLOWER]: () => {
      this.lbDishDesc.text = this.gift.getFlowerDesc();
    },
  };

  /** Somebody without a skill is introduced in words. */
  private showStaff() {
    // The quality is needed twice: for the medal and for the scores.
    const { curQuality, staffId } = this.gift.getStaffData();
    const { skillDesc } = this.gift.getStaffSkillData();
    this.lbStaffDesc.text = skillDesc || textOf(Configs.get('Staff', staffId)?.Illustrate);
    this.showMedal('comStaffQuality', curQuality);
    this.showScores('StaffFuwufen1', 'StaffFuwufen2', staffId, curQuality);
  }

  /** What becomes of somebody who wears it. */
  private showSkin() {
    // Both qualities are shown side by side, and the large medal already has the one to come.
    const { curQuality, nextQuality, staffId } = this.gift.getStaffQualityChange();
    this.lbSkillDesc.text = this.gift.getStaffSkinSkillData().skillDesc;
    this.showMedal('comStaffQuality', nextQuality);
    this.showMedal('lbStaffCurQuality', curQuality);
    this.showMedal('lbStaffNextQuality', nextQuality);
    // The fields pair up as 1 with 3 for the present quality and 2 with 4 for the next: the first
    // of a pair takes the starting score, the second the full one.
    this.showScores('Fuwufen1', 'Fuwufen3', staffId, curQuality);
    this.showScores('Fuwufen2', 'Fuwufen4', staffId, nextQuality);
  }

  private showMedal(name: string, quality: number) {
    // Quality 1 is page 0, and a quality of 0 stays on page 0 instead of giving -1. The component
    // called `name` must have a QualityCtrl.
    this.controller(`${name}.QualityCtrl`)!.page = Math.max(0, quality - 1);
  }

  /** The service of the first day, and that with all stars. */
  private showScores(first: string, full: string, staffId: number, quality: number) {
    const score = StaffUtility.getInitServiceScore(staffId, quality);
    this.child<UIText>(first)!.fill({ score });
    // The second figure is what all levels add, not a total, so the starting score goes on top: 40
    // and 25 show as 40 and 65.
    this.child<UIText>(full)!.fill({ score: score + StaffUtility.getInitAllLevelServiceScore(staffId, quality) });
  }

  private buy() {
    playClick();
    const { id, isPurchasable, rechargeCfg } = this.gift;
    // The button takes taps on a sold-out gift, too, so the state is asked here and not only
    // drawn.
    if (isPurchasable) void PaymentUtility.requestGamePayment(ShopType.GIFT, id, rechargeCfg, this.isPaiLian);
  }
}

/**
 * For cells that also have a QualityCtrl. Those of `extras` are drawn by `showExtra` alone.
 */
function showReward(reward: RewardRecord, cell: UIPanel) {
  showExtra(reward, cell);
  cell.controller('QualityCtrl')!.page = Utils.getItemQualityById(reward.id) - 1;
}

function showExtra({ id, nums, rewardType }: RewardRecord, cell: UIPanel) {
  // Coins are converted by `calcAdCoins` before they are shown; of other rewards the plain number
  // appears, so 5 becomes x5.
  const count = rewardType === RewardsTypeItem.COIN ? Utils.calcAdCoins(nums) : nums;
  cell.child<UILoader>('icon')!.url = Utils.getItemIconById(id);
  cell.child<UIText>('lbNums')!.text = `x${count}`;
}

// Runs when the module loads. A window that imports the class merely as a type needs the bare
// import as well, or this tie to the component is not made.
setClass('ui://UIShop/Gift', UIShopGiftItem);
