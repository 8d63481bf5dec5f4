/*
 * Decides which of the two gifts is shown and turns its data into the fields that a window can
 * display. Opening, a change of tab and an update of the gifts all end in showGift, which sets
 * these fields together. Buying and claiming work on the gift kept there; a purchase shows itself
 * through the update event, a claim through its reply, after which the window closes.
 */
import { GameSystem } from '@/framework/game-system';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { EventType, RewardsTypeItem, ShopType, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import { SkillData } from '@/models/skills/skill-data';
import { StaffUtility } from '@/models/staff/staff-utility';
import type { GiftDay, ThreeDayGiftInfo } from '@/models/three-day-gift/three-day-gift-info';
import { ThreeDayGiftModel } from '@/models/three-day-gift/three-day-gift-model';
import { oneAtATime } from '@/services/one-at-a-time';
import { PaymentUtility } from '@/services/payment-utility';

/**
 * The values are used as page numbers of the window, so their order matters: 0, 1, 2.
 */
export enum GiftState {
  DUE,
  OFFERED,
  /** Nothing to claim until tomorrow, or ever again. */
  WAITING,
}

/**
 * The skill of the outfit is shown as it is at this level.
 */
const SKILL_LEVEL = 10;

/** Two gifts, each bought once, that bring something on three days. */
export class UI3DayGiftController extends UIViewModel {
  /** The gift that is shown. */
  type = 0;
  threeDayGiftRewardList: readonly GiftDay[] = [];
  price = '';
  purchaseStatus = GiftState.OFFERED;
  giftRedDot = false;
  grandGiftRedDot = false;
  /** What the employee in the first gift does for the service, at least: who comes can do more, never less. */
  service = 0;
  private gift: ThreeDayGiftInfo | undefined;
  private readonly once = oneAtATime();

  /**
   * Tabs count from 0 and gifts from 1: tab 1 shows gift 2.
   */
  override listNotificationInterests() {
    return [
      { eventType: 'typeChange', handler: (tab: number) => this.showGift(tab + 1) },
      { eventType: 'buy', handler: this.onBuyClicked },
      { eventType: 'get', handler: this.onGetClicked },
      { eventType: 'skill', handler: this.onSkillClicked },
    ];
  }

  /** Without an id it shows the gift that has something for today, else one that can be bought. */
  override onShow(id = 0) {
    // An update chooses anew and may turn to another gift. When gift 2 has just been bought and
    // gift 1 has nothing for today, gift 2 is the one found.
    this.on(EventType.THREE_DAY_GIFT_UPDATE, this.chooseGift, this);
    if (id) this.showGift(id);
    else this.chooseGift();
    // Each day opens another of its gifts.
    if (!this.gift || this.model.isPurchaseThreeDayGift())
      void NetRequest.getInstance().reqShopSync(ShopType.LOGIN_GIFT);
  }

  private chooseGift() {
    const gifts = [...this.model.threeDayGiftList.values()];
    // When both are bought and neither has anything for today, the first in the list is shown.
    // With an empty list nothing changes.
    const gift = gifts.find((gift) => gift.getDay() > 0) ?? gifts.find((gift) => !gift.isPurchased()) ?? gifts[0];
    if (gift) this.showGift(gift.id);
  }

  private showGift(id: number) {
    const { staffRewardInfos, threeDayGiftList } = this.model;
    const gift = threeDayGiftList.get(id);
    this.gift = gift;
    // For an unknown id the fields keep their values but the gift is unset, which makes onShow ask
    // the server for the gifts.
    if (!gift) return;
    this.type = id;
    const [employee] = staffRewardInfos;
    this.service = employee ? StaffUtility.getInitServiceScore(employee.staffId, employee.quality) : 0;
    this.threeDayGiftRewardList = [...gift.giftRewardsList.values()];
    if (gift.rechargeCfg) this.price = PaymentUtility.toPriceString(gift.rechargeCfg);
    this.purchaseStatus = stateOf(gift);
    // Both red dots are set whichever gift is shown, so the tab of the other one can call for
    // attention too.
    this.giftRedDot = isDue(threeDayGiftList.get(1));
    this.grandGiftRedDot = isDue(threeDayGiftList.get(2));
  }

  private onBuyClicked() {
    const { gift } = this;
    // A gift that is bought already starts no further payment.
    if (gift?.rechargeCfg && !gift.isPurchased())
      void PaymentUtility.requestGamePayment(ShopType.LOGIN_GIFT, gift.id, gift.rechargeCfg);
  }

  private async onGetClicked() {
    // Both are kept from before the wait, since an update can put another gift in this.gift
    // meanwhile.
    const { gift, view } = this;
    // Without a gift, or with nothing for today, no request is sent; the message depends on
    // whether all has been taken.
    if (!gift?.getDay()) {
      messages.toast(I18n.t(gift?.isAllReward() ? 'KEY_ERRORCODE_211' : 'KEY_UI_010'));
      return;
    }
    const reply = await this.once(() => NetRequest.getInstance().reqLogin3DayGift(gift.id));
    if (!reply) return;
    this.closeUI(view);
    void Utils.showRewards(reply.rewardChangeInfo);
  }

  /** The outfit of the third day brings it. */
  private onSkillClicked() {
    const rewards = this.threeDayGiftRewardList.flatMap((day) => day.rewards);
    // Takes the first outfit found over all the days.
    const outfit = rewards.find(({ rewardType }) => rewardType === RewardsTypeItem.SKIN);
    const skin = outfit && Configs.get('EmployeeSkin', outfit.id);
    // Without an outfit, its config or a first skill, there is nothing to open.
    if (!skin?.Skills[0]) return;
    const skill = new SkillData(skin.Skills[0], SKILL_LEVEL);
    void Zorv.uiManager.show(UIName.SKILL_DETAILS, skill, Utils.getIconURL(skin.Skinpicture, 'Icons'));
  }

  private get model() {
    return GameSystem.get(ThreeDayGiftModel);
  }
}

const isDue = (gift?: ThreeDayGiftInfo) => (gift?.getDay() ?? 0) > 0;

function stateOf(gift: ThreeDayGiftInfo) {
  // Asked first, so a gift that is not bought is offered whatever its days say.
  if (!gift.isPurchased()) return GiftState.OFFERED;
  return isDue(gift) ? GiftState.DUE : GiftState.WAITING;
}
