import { guardTaps } from '@/framework/tap-guard';
import { I18n } from '@/game/common/i18n';
import { QuickShopType } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import { PaymentUtility } from './payment-utility';
import { PromptUtil } from './prompt-util';

/** The words for what the player lacks. */
const shortages = {
  [QuickShopType.GEM]: 'KEY_ERRORCODE_4',
  [QuickShopType.COIN]: 'KEY_ERRORCODE_5',
  [QuickShopType.INSPIRATION]: 'KEY_ERRORCODE_6',
  [QuickShopType.WATER_CAN]: 'KEY_ERRORCODE_6',
  [QuickShopType.STAMINA]: 'KEY_ERRORCODE_24',
  [QuickShopType.MIX_GAME_STAMINA]: 'KEY_ERRORCODE_24',
  [QuickShopType.CLOVER]: 'KEY_ERRORCODE_108',
};

/**
 * The player lacks something: where it can be bought, or, where nothing is sold, the words for it. `reach`: how far from each other
 * he taps who wanted something else. Taps at the same place the shop keeps off by itself.
 */
export function offerQuickShop(type: keyof typeof shortages, reach?: number) {
  if (PaymentUtility.isPaymentClosed()) messages.toast(I18n.t(shortages[type]));
  else void PromptUtil.showQuickShop(type).then(() => reach && guardTaps('replaced', { reach }));
}
