import { host } from '@engine/host';
import { GameSystem } from '@/framework/game-system';
import { ALL_SCENES } from '@/game/channel/channel';
import { ChannelManager } from '@/game/channel/channel-manager';
import { Configs } from '@/game/common/configs';
import { isQuiet, Quiet } from '@/game/common/quiet';
import type { RechargeRow } from '@/game/common/rows';
import { ItemId, type QuickShopType, ShopVipIds, UIName } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import { ShopModel } from '@/models/shop/shop-model';
import { ThreeDayGiftModel } from '@/models/three-day-gift/three-day-gift-model';
import { PaymentUtility } from './payment-utility';
import { PromptType, type UIPromptOptions } from './ui-prompt-options';
import type { UIResNotEnoughOptions } from './ui-res-not-enough-options';

type OnConfirm = (costType: number) => void;
type Question = Pick<UIPromptOptions, 'content' | 'confirmText' | 'cancelText'>;

/** What a sidebar page is shown for, once a day each. */
export enum DouyinFeedType {
  STAMINA = 1,
  LUCKY_CAT = 2,
  LUCKY_WHEEL = 3,
  MIX_GAME_BOX = 4,
  OFFLINE_REVENUE = 5,
}

/** What `PAILIAN` offers. */
export enum PaiLianType {
  NONE = 0,
  GIFT = 1,
  CARD = 2,
  SAMPLE_CARD = 3,
}

const FEED_TAB = 2;

const ask = (options: UIPromptOptions) => void Zorv.uiManager.show(UIName.PROMPT, options);
const tellShortage = (options: UIResNotEnoughOptions) => void Zorv.uiManager.show(UIName.RES_NOT_ENOUGH, options);

/** Short ways to the questions that every feature asks. The answers come through the callbacks. */
export class PromptUtil {
  static showPrompt(content: string, onConfirm?: OnConfirm) {
    ask({ content, promptType: PromptType.QUESTION, onConfirm });
  }

  /**
   * Tells whether the player agrees; who closes the question, or sees another one already, does not. `onNoTip`: with it there is a
   * box to tick, and it hears with every answer whether it is.
   */
  static confirm(question: Question, onNoTip?: (isTicked: boolean) => void) {
    return new Promise<boolean>((resolve) => {
      let isShown = false;
      const options: UIPromptOptions = {
        ...question,
        promptType: PromptType.QUESTION,
        onShow: () => {
          isShown = true;
        },
        onConfirm: () => resolve(true),
        onCancel: () => resolve(false),
        onDismiss: () => resolve(false),
      };
      const isOver = Zorv.uiManager.show(UIName.PROMPT, options, onNoTip !== undefined, onNoTip);
      void isOver.then(() => isShown || resolve(false));
    });
  }

  static showAdPrompt(content: string, adsId: number, onConfirm: OnConfirm) {
    ask({ content, promptType: PromptType.VIDEO, adsId, onConfirm });
  }

  static showPaymentPrompt(content: string, recharge: RechargeRow, onConfirm: OnConfirm) {
    ask({ content, promptType: PromptType.PRICE, onConfirm, recharge });
  }

  /** Only tells something: nothing is called. */
  static showPrompt1(content: string, onConfirm?: OnConfirm) {
    ask({ content, promptType: PromptType.NOTICE, onConfirm });
  }

  static showResNotEnough(
    content: string,
    itemId: number,
    nums: string,
    isShowDayTisp?: boolean,
    onConfirm?: () => void,
    onCancel?: () => void,
    onConfirmTisp?: (isTicked: boolean) => void,
  ) {
    tellShortage({ content, itemId, nums, isShowDayTisp, onConfirm, onCancel, onConfirmTisp });
  }

  /** Confirmed by a video, whose daily limit counts with an `adsId` above 0. */
  static showAdResNotEnough(
    content: string,
    itemId: number,
    nums: string,
    title: string | undefined,
    adsId: number | null | undefined,
    onConfirm: (costType?: number) => void,
    onCancel?: () => void,
  ) {
    tellShortage({ content, itemId, nums, title, adsId: adsId || 0, onConfirm, onCancel });
  }

  /** A treasure box, opened at once without an `adsId`, else by a video. */
  static showBoxResNotEnough(
    content: string,
    adsId: number | null,
    reportName: string,
    onConfirm: (costType?: number) => void,
  ) {
    tellShortage({ content, adsId, reportName, onConfirm, openBox: true });
  }

  /** Where a currency can be got at once; nowhere while there are no prices in real money. */
  static async showQuickShop(type: QuickShopType) {
    if (!PaymentUtility.isPaymentClosed()) await Zorv.uiManager.show(UIName.QUICK_SHOP, type);
  }

  /** A taste of the card that belongs to this main task, unless the player has had it or owns the real one. */
  static showPaiLianVipByTaskId(taskId: number) {
    if (PaymentUtility.isPaymentClosed()) return;
    const shop = Zorv.modelManager.getModel(ShopModel);
    const card = shop?.getVipCardByTaskId(taskId);
    if (card?.id !== ShopVipIds.VIP_FREE_AD_AND_MIX_SAMPLE_CARD || !card.isSell) return;
    const isOwner = shop?.getVipCard(ShopVipIds.VIP_NEW_DOUBLE_WEEKLY_CARD)?.isPurchase;
    if (!isOwner) void Zorv.uiManager.show(UIName.PAILIAN, PaiLianType.SAMPLE_CARD, card);
  }

  /** Offers the card in place of any other offer. Tells whether it can. */
  static async showPaiLianVip(cardId: ShopVipIds) {
    const card = Zorv.modelManager.getModel(ShopModel)?.getVipCard(cardId);
    if (PaymentUtility.isPaymentClosed() || !card) return false;
    if (Zorv.uiManager.get(UIName.PAILIAN)) await Zorv.uiManager.close(UIName.PAILIAN);
    await Zorv.uiManager.show(UIName.PAILIAN, card.isSample ? PaiLianType.SAMPLE_CARD : PaiLianType.CARD, card);
    return true;
  }

  /** The first gem pass belongs to a main task. Tells whether it is this one. */
  static async showGemPassPop(taskId: number) {
    const pass = Configs.get('DiamondPassBoard', 'ItemId', ItemId.GEM_PASS);
    if (PaymentUtility.isPaymentClosed() || pass?.TaskTriggerId !== taskId) return false;
    void Zorv.uiManager.push(UIName.GEM_PASS_POP);
    return true;
  }

  /** At most once a run: when the gifts are due and none is bought, or when one has something for today. */
  static show3DayGift(taskId: number) {
    if (PaymentUtility.isPaymentClosed() || isQuiet(Quiet.THREE_DAY_GIFT)) return;
    const gifts = GameSystem.get(ThreeDayGiftModel);
    const isDue = taskId > gifts.getThreeDayGiftTaskId() && !gifts.isPurchaseThreeDayGift();
    if (gifts.isShowFace || !(isDue || gifts.getThreeDayGiftCanReward())) return;
    gifts.isShowFace = true;
    void Zorv.uiManager.push(UIName.THREE_DAY_GIFT);
  }

  /** Invites to subscribe to the platform's feed: once a day for each reason, as long as the player has not. */
  static showFeedSubscribe(type = DouyinFeedType.STAMINA) {
    const { instance } = ChannelManager;
    const key = `feed_time_${type}`;
    if (!instance.checkFeedSubscribeSupport() || Zorv.Utility.isToday(Number(host.storage.getItem(key)))) return;
    const invite = async (isSubscribed: boolean) => {
      if (isSubscribed) return;
      await Zorv.uiManager.show(UIName.SIDEBAR, FEED_TAB);
      host.storage.setItem(key, String(Math.floor(host.clock.now() / 1000)));
    };
    instance.checkFeedSubscribeStatus(ALL_SCENES, (isSubscribed) => void invite(isSubscribed));
  }
}

messages.notice = (text) => PromptUtil.showPrompt1(text);
