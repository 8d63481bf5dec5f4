import type { PaymentOrder } from '@/game/channel/channel';
import { oneAtATime } from '@/services/one-at-a-time';
import { PaymentUtility } from '@/services/payment-utility';

/** Name of this payment method on the game server. */
const PLATFORM = 'wechat_mini_ios';

/** How often it is asked about a player who is back, and how many seconds lie between. */
const QUESTIONS = 3;
const PAUSE = 2;

/** A payment outside the game, in a conversation with the customer service. Only the game server learns of it. */
export class ConversationPayment {
  private order: PaymentOrder | null = null;
  private readonly once = oneAtATime();

  begin(order: PaymentOrder) {
    this.order = order;
  }

  /** The conversation has not opened. */
  fail() {
    this.end()?.onFail();
  }

  /** Nothing follows from an order that is not paid yet: the player may be about to do it. */
  async lookUp() {
    const { order } = this;
    if (!order || !PaymentUtility.inPurchase) return;
    const isPaid = await this.once(() => PaymentUtility.findPaymentOrder(PLATFORM));
    if (isPaid && order === this.order) this.end()?.onSuccess('');
  }

  /** The player is back in the game, perhaps a moment before the payment is known. */
  async finish() {
    const { order } = this;
    for (let left = QUESTIONS; left > 0 && order === this.order; left--) {
      await this.lookUp();
      if (left > 1) await Zorv.Utility.waitSync(PAUSE);
    }
    if (order === this.order) this.end()?.onUnclear();
  }

  private end() {
    const { order } = this;
    this.order = null;
    return order;
  }
}
