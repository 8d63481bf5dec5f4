import { UIViewModel } from '@/framework/ui/ui-view-model';
import { CostType } from '@/game/common/cost-type';
import { GameConfigUtil } from '@/game/common/game-config';
import { I18n } from '@/game/common/i18n';
import type { Count, StaffSkillReward } from '@/game/common/records';
import { textOf } from '@/game/common/text-of';
import { EventType, ShopVipIds } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import type { StickFlowerConditionInfo } from '@/models/garden/orders/stick-flower-condition-info';
import { type StickFlowerInfo, StickFlowerStatus } from '@/models/garden/orders/stick-flower-info';
import { StickModel } from '@/models/garden/orders/stick-model';
import { ShopModel } from '@/models/shop/shop-model';
import { tellIfLong } from '@/services/awaited-answer';
import { EffectManager } from '@/services/effect-manager';
import { payFromAllowance } from '@/services/pay-from-allowance';
import { PaymentUtility } from '@/services/payment-utility';
import { PromptUtil } from '@/services/prompt-util';

const DOUBLE_CARD = ShopVipIds.VIP_GARDEN_DOUBLE_ORDER_CARD;
const SECONDS_TO_SHOW = 0.2;
/** What a skill of the staff adds that is worth a word. */
const TOLD_SKILL_REWARD = 7;
const FAVOUR = 3;
/** It comes to rest above the window: the next guest speaks in it, and what the player gets lies at the lower edge. */
const FAVOUR_PLACE = { x: 0, y: 430 };

/** The order of one vase: put the flowers in, then take the reward. */
export class UIGardenVaseController extends UIViewModel {
  vaseId = 0;
  vaseLevel = 0;
  orderId = 0;
  status = StickFlowerStatus.UNSTICK;
  maxStickedNums = 0;
  quality = 0;
  flowers: readonly StickFlowerConditionInfo[] | null = null;
  rewards: readonly Count[] | null = null;
  /** Despite its name, how many orders are done today. */
  todyLeftNums = 0;
  customerId = 0;
  maxFreeRefreshNums = 0;
  todayRefreshNums = 0;
  /** The card that doubles what vases bring is for sale, and the player has none. */
  isCardOffered = false;
  /** False while the server is asked to do something. */
  canClick = true;
  private vase: StickFlowerInfo | null = null;

  override listNotificationInterests() {
    return [
      { eventType: 'stick_flower', handler: this.onBtnStickFlowerClicked },
      { eventType: 'get_reward', handler: this.onBtnGetRewardsClicked },
      { eventType: 'refresh', handler: this.onBtnRefreshClicked },
      { eventType: 'offer_card', handler: () => void PromptUtil.showPaiLianVip(DOUBLE_CARD) },
    ];
  }

  override onShow(vase: StickFlowerInfo, vaseId: number, vaseLevel: number) {
    this.vase = vase;
    this.vaseId = vaseId;
    this.vaseLevel = vaseLevel;
    this.showOrder();
    this.on(EventType.VASE_UPDATE, this.showOrder, this);
    void NetRequest.getInstance().reqGetGardenFlowerData();
  }

  /** What is shown of one value may rest on those set before it. */
  private showOrder() {
    const vase = this.getSystem(StickModel).getStickFlower(this.vaseId);
    if (!vase) return;
    this.vase = vase;
    this.orderId = vase.ordorderUniqueId;
    this.status = vase.status;
    this.maxStickedNums = vase.maxStickedNums;
    this.quality = vase.conf?.OrderQuality ?? 1;
    this.flowers = vase.getStickFlowerCondition();
    this.rewards = vase.rewards;
    this.todyLeftNums = vase.todayStickedNums;
    this.customerId = vase.customerId;
    this.maxFreeRefreshNums = vase.maxFreeRefreshNums;
    this.todayRefreshNums = vase.todayRefreshNums;
    const card = Zorv.modelManager.getModel(ShopModel)?.getVipCard(DOUBLE_CARD);
    this.isCardOffered = !PaymentUtility.isPaymentClosed() && !!card?.isUnlock && !card.isPurchase;
  }

  private async onBtnStickFlowerClicked() {
    const { vase, vaseId, vaseLevel } = this;
    if (!vase?.canStick()) return;
    const reply = await this.once(() =>
      NetRequest.getInstance().reqGardenFlower(vase.ordorderUniqueId, vaseId, vaseLevel),
    );
    if (reply) tellOfSkill(reply.staffSkillRewardList);
  }

  /** The vase has its next order when the answer is there, from somebody else. */
  private async onBtnGetRewardsClicked() {
    const { vase, view } = this;
    if (!vase?.canStick()) return;
    const { customer } = vase;
    const reply = await this.once(() => NetRequest.getInstance().reqGardenFlowerReward(vase.ordorderUniqueId));
    if (!reply) return;
    const rewards = Utils.showRewards(reply.rewardChangeInfo);
    if (!vase.canStick()) this.closeUI(view);
    // A window that opens would take the thanks away.
    await rewards;
    const thanks = I18n.t('KEY_TIPS_18', textOf(customer?.Name), FAVOUR);
    EffectManager.getInstance().tispFly(null, thanks, FAVOUR_PLACE);
  }

  private async onBtnRefreshClicked() {
    const { vase } = this;
    if (!vase) return;
    const reply = await this.once(async () => {
      const limits = GameConfigUtil.stickFlowerRefreshTimes;
      const costType = await payFromAllowance(
        this.todayRefreshNums,
        limits && { ...limits, free: this.maxFreeRefreshNums },
        { reportName: 'ADStickFlowerRefresh', gemsCode: CostType.VOUCHERS_OR_GEMS },
      );
      if (costType === undefined) return null;
      return NetRequest.getInstance().reqRefreshGardenFlowerOrder(vase.ordorderUniqueId, costType);
    });
    if (reply) messages.toast(I18n.t('KEY_NOTICE_011'));
  }

  /** Drops taps while the server is asked, and until its answer can be seen. */
  private async once<T>(request: () => Promise<T>) {
    if (!this.canClick) return undefined;
    this.canClick = false;
    try {
      const reply = await tellIfLong(request);
      if (reply) await Zorv.Utility.waitSync(SECONDS_TO_SHOW);
      return reply;
    } finally {
      this.canClick = true;
    }
  }
}

function tellOfSkill(skills: readonly StaffSkillReward[] = []) {
  const reward = skills[0]?.affectedList[0]?.rewards[0];
  if (reward?.id === TOLD_SKILL_REWARD) messages.toast(I18n.t('KEY_SKILLTEXT_01', reward.value));
}
