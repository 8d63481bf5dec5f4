import { GameSystem } from '@/framework/game-system';
import { I18n } from '@/game/common/i18n';
import { player } from '@/game/common/player';
import { FuncId, ShopType } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import { ClockTimer } from '@/models/clock-timer';
import { FuncModel } from '@/models/functions/func-model';

/** Waits for the next free refresh of the goods, which the player earns also while the game rests. */
export class ShopGoodsData {
  private isWaiting = false;
  private shopType = ShopType.NONE;
  private readonly wait = new ClockTimer(() => void this.onRefresh());

  /** A wait that runs already stays as it is. */
  onRefreshCount(seconds: number, shopType = ShopType.NONE) {
    if (this.isWaiting) return;
    this.isWaiting = true;
    this.shopType = shopType;
    this.wait.start(seconds);
  }

  stop() {
    this.isWaiting = false;
    this.wait.stop();
  }

  /** Without an answer the timer asks again. The reply may have started the next wait. */
  private async onRefresh() {
    this.isWaiting = false;
    const reply = await NetRequest.getInstance().reqShopSync(this.shopType);
    if (!reply) return;
    if (!this.isWaiting) this.wait.stop();
    if (isShopOpen()) messages.toast(I18n.t('KEY_NOTICE_013'));
  }
}

const isShopOpen = () => GameSystem.get(FuncModel).isUnlockFunc(FuncId.SHOP) && !player.isPaymentClosed();
