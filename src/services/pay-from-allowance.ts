import type { Allowance } from '@/game/common/game-config';
import { I18n } from '@/game/common/i18n';
import { QuickShopType } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { messages } from '@/game/widgets/messages';
import { AdsUtility } from './ads-utility';
import { PromptUtil } from './prompt-util';

const FREE = 0;
const GEMS = 99;

/** The `costType` of the next use of the day: first what is free, then videos, then gems. Undefined when it is not paid. */
export async function payFromAllowance(used: number, { free, ads, total, gems }: Allowance, reportName: string) {
  if (used < free) return FREE;
  if (used < Math.min(free + ads, total)) return AdsUtility.watch({ reportName });
  if (used >= total) messages.toast(I18n.t('KEY_TIPS_DESC_16'));
  else if (Utils.checkGemEnough(gems)) return GEMS;
  else void PromptUtil.showQuickShop(QuickShopType.GEM);
  return undefined;
}
