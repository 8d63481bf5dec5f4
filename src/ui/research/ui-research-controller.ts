/*
 * Runs the study of ingredients: it checks what the player holds, sends the request, and hands the
 * outcome back to the window through the callback that came with the tap. Both sizes of study end
 * in `study`, which reports a refusal as well as a reply, because the window stays locked until it
 * is called back. Ingredient counts flow in from the bag, while the chest's score comes from the
 * dish model on showing and from the replies afterwards.
 */
import { GameSystem } from '@/framework/game-system';
import { bridgeable } from '@/framework/ui/binding-markers';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { GameConfigUtil } from '@/game/common/game-config';
import { I18n } from '@/game/common/i18n';
import type { RewardChangeInfo, StudyGuarantee } from '@/game/common/records';
import { FuncId, ItemGetWayId, ItemId, RedDotNames, RoomType, ShopVipIds, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import { messages } from '@/game/widgets/messages';
import { BagModel } from '@/models/bag/bag-model';
import { DishModel } from '@/models/dishes/dish-model';
import { FuncModel } from '@/models/functions/func-model';
import { ShopModel } from '@/models/shop/shop-model';
import { TimeLimitGiftModel } from '@/models/time-limit-gift/time-limit-gift-model';
import { oneAtATime } from '@/services/one-at-a-time';
import { PaymentUtility } from '@/services/payment-utility';
import { PromptUtil } from '@/services/prompt-util';

/** Called once for each tap, with what shows the rewards; without it there was no study. */
export type OnStudied = (room: RoomType, reward?: () => void) => void;

/**
 * Either part may be absent: without the guarantee the score shown so far stays as it is.
 */
interface StudyReply {
  cookbookStudyGuaranteeInfo?: StudyGuarantee;
  rewardChangeInfo?: RewardChangeInfo;
}

/**
 * The order matters: the counts go to the window as a plain array in this order, and it pairs them
 * with its cells by index.
 */
const FOODS = [ItemId.MEAT, ItemId.SEAFOOD, ItemId.VEGETABLE, ItemId.FRUITS];
/** What one study takes, and from how many kinds. */
const STUDY = { nums: 3, kinds: 2 };
/**
 * `nums` is the sum over all kinds. A bag with 15 meat and nothing else passes here, yet fails the
 * check for a single study, which wants two kinds.
 */
const TEN_STUDIES = { nums: 15, kinds: 1 };

/**
 * Pages count from 0, whereas the argument of `onShow` counts from 1.
 */
const KITCHEN_TAB = 0;
const BBQ_TAB = 1;

/** Ingredients become dishes; what they become is chance. Enough studies fill a chest. */
export class UIResearchController extends UIViewModel {
  /** How much the player has of each ingredient. */
  kitchenFoodNums: readonly number[] = [];
  /** The barbecue takes the same ones. */
  bbqFoodNums: readonly number[] = [];
  tableCtrl = KITCHEN_TAB;
  /** 1: the barbecue is open. */
  funCtrl = 0;
  /**
   * The window redraws when this field changes and reads the total along with it.
   */
  guaranteeScore = 0;
  /** The chest opens at that score. */
  guaranteeTotalScore = 0;
  /**
   * The studies and the chest share this guard, and the code behind it must cope with getting no
   * reply.
   */
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'research', handler: this.onBtnStudyOneClicked },
      { eventType: 'researchTen', handler: this.onBtnStudyTenClicked },
      { eventType: 'tab_changed', handler: this.onBtnTabChangedClicked },
      { eventType: 'gain_reward', handler: this.onBtnGainRewardClicked },
    ];
  }

  override init() {
    this.watch(Zorv.modelManager.getModel(BagModel));
  }

  /** `tab`: 1 for the kitchen, 2 for the barbecue. Without one it follows the player. */
  override onShow(tab?: number) {
    // Comes first, since the choice of the tab below depends on it.
    this.funCtrl = this.getSystem(FuncModel).isUnlockFunc(FuncId.BBQ) ? 1 : 0;
    const isAtBarbecue = Utils.getSceneType() === RoomType.BBQ && this.funCtrl === 1;
    // A `tab` of 2 gives page 1, the barbecue; 0 counts as no tab and falls back to the scene.
    this.onBtnTabChangedClicked(tab ? tab - 1 : isAtBarbecue ? BBQ_TAB : KITCHEN_TAB);
    this.updateGuaranteeInfo(this.getSystem(DishModel).cookbookStudyGuaranteeInfo);
  }

  @bridgeable(BagModel, 'items')
  protected onBridgeableItems(bag: BagModel) {
    this.kitchenFoodNums = FOODS.map((item) => bag.getItemNumsById(item));
    this.bbqFoodNums = this.kitchenFoodNums;
  }

  private onBtnTabChangedClicked(tab: number) {
    this.tableCtrl = tab;
  }

  private onBtnStudyOneClicked(room: RoomType, onStudied: OnStudied) {
    return this.study(room, STUDY, () => NetRequest.getInstance().reqCookbookStudy(room), onStudied);
  }

  private get tenCard() {
    return Zorv.modelManager.getModel(ShopModel)?.getVipCard(ShopVipIds.VIP_MIX_AND_STUDY_CARD);
  }

  /** Owners of a card do ten at once. */
  private onBtnStudyTenClicked(room: RoomType, onStudied: OnStudied) {
    const card = this.tenCard;
    // A missing card blocks nothing; only one that exists and is not yet bought does.
    if (!card || card.isPurchase) {
      return this.study(room, TEN_STUDIES, () => NetRequest.getInstance().reqCookbookStudyTen(room), onStudied);
    }
    // Reports the refusal without a reward, so that the window is free again before the offer or
    // the message appears.
    onStudied(room);
    if (card.isUnlock) void PromptUtil.showPaiLianVip(card.id);
    else messages.toast(I18n.t('KEY_TIPS_10'));
  }

  /**
   * Sends `request` only if the room is open and the ingredients suffice. Each refusal calls
   * `onStudied` without a reward before it returns; a new early return has to do the same.
   */
  private async study(
    room: RoomType,
    { nums, kinds }: typeof STUDY,
    request: () => Promise<StudyReply | null>,
    onStudied: OnStudied,
  ) {
    if (room === RoomType.BBQ && !this.getSystem(FuncModel).isUnlockFuncTips(FuncId.BBQ)) {
      onStudied(room);
      return;
    }
    // Counted afresh at the tap. Kinds the player has none of drop out, so the length is the
    // number of kinds held.
    const held = FOODS.map(Utils.getItemNums).filter((count) => count > 0);
    // Two meat and one fruit pass for one study: 2 kinds, 3 pieces. Three meat fail on kinds, one
    // meat and one fruit fail on the sum of 2.
    if (held.length < kinds || held.reduce((sum, count) => sum + count, 0) < nums) {
      onStudied(room);
      offerFood();
      return;
    }
    const reply = await this.once(request);
    // The score moves at once, while the rewards wait for the window's animation.
    this.updateGuaranteeInfo(reply?.cookbookStudyGuaranteeInfo);
    // Wrapped in a function so that the window picks the moment; without a reply there is nothing
    // to pick.
    onStudied(room, reply ? () => void Utils.showRewards(reply.rewardChangeInfo) : undefined);
  }

  private async onBtnGainRewardClicked() {
    if (this.guaranteeScore < this.guaranteeTotalScore) {
      PromptUtil.showPrompt1(I18n.t('KEY_BOTTOM_001'));
      return;
    }
    const reply = await this.once(() => NetRequest.getInstance().reqCookbookDrawCookbookStudyGuaranteeeRewards());
    if (!reply) return;
    this.updateGuaranteeInfo(reply.cookbookStudyGuaranteeInfo);
    void Utils.showRewards(reply.rewardChangeInfo);
  }

  private updateGuaranteeInfo(info?: StudyGuarantee | null) {
    if (!info) return;
    this.guaranteeTotalScore = info.guaranteeTotalScore;
    // Set after the total, so that whoever reacts to the score finds the matching total.
    this.guaranteeScore = info.guaranteeScore;
    // A score beyond the total counts as full too: 52 of 50 lights the red dot, 49 of 50 clears
    // it.
    const isFull = info.guaranteeScore >= info.guaranteeTotalScore;
    RedDotManager.getInstance().setStatus(RedDotNames.STUDY_GUARANTEED, isFull);
  }
}

/** Tells where food comes from, and shows the gift for cooks if one is on sale. */
function offerFood() {
  void Utils.showItemGetWay(ItemGetWayId.RESEARCH_NOT_ENOUGH);
  if (PaymentUtility.isPaymentClosed()) return;
  const gifts = GameSystem.get(TimeLimitGiftModel);
  // The order of the configured ids decides: the first one for which the model has a gift wins,
  // and without a configuration no gift is shown.
  const gift = GameConfigUtil.timelimitedGift?.paramNumArr.map((id) => gifts.getGiftById(id)).find(Boolean);
  if (gift) void Zorv.uiManager.show(UIName.TIME_LIMIT_GIFT, gift);
}
