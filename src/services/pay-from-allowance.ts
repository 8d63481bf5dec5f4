import { CostType } from '@/game/common/cost-type';
import type { Allowance } from '@/game/common/game-config';
import { I18n } from '@/game/common/i18n';
import { messages } from '@/game/widgets/messages';
import { AdsUtility } from './ads-utility';
import { canPayGems } from './can-pay-gems';

interface Place {
  /** Name of the video in reports. */
  reportName: string;
  /** The `costType` by which the server knows gems here. */
  gemsCode?: number;
  /** What is said when nothing is left today. */
  usedUp?: string;
}

/** The `costType` of the next use of the day: first what is free, then videos, then gems. Undefined when it is not paid. */
export async function payFromAllowance(
  used: number,
  limits: Allowance | null,
  { reportName, gemsCode = CostType.GEMS, usedUp = 'KEY_TIPS_DESC_16' }: Place,
) {
  if (!limits || used >= limits.total) {
    messages.toast(I18n.t(usedUp));
    return undefined;
  }
  if (used < limits.free) return CostType.FREE;
  if (used < limits.free + limits.ads) return AdsUtility.watch({ reportName });
  return canPayGems(limits.gems) ? gemsCode : undefined;
}
