/*
 * Groups the rows of the quick shop table by type once, at init, and later writes the player's
 * purchases into those same offers. Shop replies reach setQuickList, which ends by notifying about
 * quickList.
 */
import { BaseModel } from '@/framework/base-model';
import { notify } from '@/framework/ui/binding-markers';
import { Configs } from '@/game/common/configs';
import type { Shop } from '@/game/common/records';
import type { QuickShopType } from '@/game/common/vocabulary';
import { ShopQuickInfo } from './shop-quick-info';
import { shopReplies } from './shop-replies';

/** What the player is offered who lacks something. */
export class ShopQuickModel extends BaseModel {
  /** Offers in the order of the table. */
  @notify() quickList = new Map<QuickShopType, ShopQuickInfo[]>();

  override onInit() {
    super.onInit();
    for (const row of Configs.get('ShopQuick') ?? []) {
      const offers = this.quickList.get(row.Type) ?? [];
      this.quickList.set(row.Type, [...offers, new ShopQuickInfo(row)]);
    }
  }

  override readonly replies = shopReplies(({ quick }) => this.setQuickList(quick));

  setQuickList(quick: Shop['quick']) {
    if (!quick) return;
    // The server sends a point in time, but the offers store the seconds left: 1000 at server time
    // 940 gives 60, and a time already past gives 0.
    const secondsLeft = Math.max(0, quick.nextRefreshAdNumTime - Zorv.timeSync.getServerTime());
    const offers = new Map([...this.quickList.values()].flat().map((offer) => [offer.id, offer]));
    // Ids without an offer are skipped, and offers that the reply does not name keep their old
    // values.
    for (const entry of Object.values(quick.items)) offers.get(entry.id)?.update(entry, secondsLeft);
    this.notify('quickList');
  }
}
