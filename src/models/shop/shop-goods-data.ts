import { host } from '@engine/host';
import { GameSystem } from '@/framework/game-system';
import { I18n } from '@/game/common/i18n';
import { player } from '@/game/common/player';
import { FuncId, ShopType } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import { FuncModel } from '@/models/functions/func-model';

/** Waits for the next free refresh of the goods, in real time: the player earns it also while the game rests. */
export class ShopGoodsData {
  private isWaiting = false;

  /** A wait that runs already stays as it is. */
  async onRefreshCount(seconds: number, shopType = ShopType.NONE) {
    if (this.isWaiting) return;
    this.isWaiting = true;
    await host.clock.wait(seconds * 1000);
    this.isWaiting = false;
    const reply = await NetRequest.getInstance().reqShopSync(shopType);
    if (reply && isShopOpen()) messages.toast(I18n.t('KEY_NOTICE_013'));
  }
}

const isShopOpen = () => GameSystem.get(FuncModel).isUnlockFunc(FuncId.SHOP) && !player.isPaymentClosed();
