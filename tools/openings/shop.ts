import { QuickShopType, UIName } from '@/game/common/vocabulary';
import type { Openings } from '../windows';

export default {
  [UIName.CASH_VOUCHER]: () => [6, () => {}],
  [UIName.QUICK_SHOP]: () => [QuickShopType.COIN],
} satisfies Openings;
