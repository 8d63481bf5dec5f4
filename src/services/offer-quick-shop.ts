import { I18n } from '@/game/common/i18n';
import type { QuickShopType } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import { PaymentUtility } from './payment-utility';
import { PromptUtil } from './prompt-util';

/** The player lacks something: where it can be bought, or, where nothing is sold, the words for it. */
export function offerQuickShop(type: QuickShopType, shortage: string) {
  if (PaymentUtility.isPaymentClosed()) messages.toast(I18n.t(shortage));
  else void PromptUtil.showQuickShop(type);
}
