import type { RechargeRow } from '@/game/common/rows';
import { type QuickShopType, UIName } from '@/game/common/vocabulary';
import { PaymentUtility } from './payment-utility';
import { PromptType, type UIPromptOptions } from './ui-prompt-options';
import type { UIResNotEnoughOptions } from './ui-res-not-enough-controller';

type OnConfirm = (costType: number) => void;

const ask = (options: UIPromptOptions) => void Zorv.uiManager.show(UIName.PROMPT, options);
const tellShortage = (options: UIResNotEnoughOptions) => void Zorv.uiManager.show(UIName.RES_NOT_ENOUGH, options);

/** Short ways to the questions that every feature asks. The answers come through the callbacks. */
// biome-ignore lint/complexity/noStaticOnlyClass: reached by its class name, like the other helpers
export class PromptUtil {
  static showPrompt(content: string, onConfirm?: OnConfirm) {
    ask({ content, promptType: PromptType.QUESTION, onConfirm });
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
}
