/*
 * Turns events into requests to the server and shows the player the outcome. Three of the four
 * handlers send through one shared guard and show nothing if no reply comes back; the list of
 * buffs is requested directly, and its result is not handled here. The argument types of the
 * events are declared alongside, so that emitters and handlers agree.
 */
import type { Point } from '@engine/geometry';
import { BaseController } from '@/framework/base-controller';
import { GameSystem } from '@/framework/game-system';
import { I18n } from '@/game/common/i18n';
import { AdConfigId, EventType, ItemId } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { MsgPrompt } from '@/game/widgets/msg-prompt';
import { OfflineRevenueModel } from '@/models/offline-revenue/offline-revenue-model';
import { EffectManager } from '@/services/effect-manager';
import { oneAtATime } from '@/services/one-at-a-time';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.AD_REWARDS]: [costType: number];
    [EventType.GEM_EXCHANGE_RES]: [itemId: number, count: number];
    [EventType.OFFLINE_REVENUE_COLLECT]: [costType: number, worldPoint: Point];
  }
}

/** Turns events of the restaurant into requests, and shows what has come of them. */
export class RestaurantSystem extends BaseController {
  /**
   * One guard for all three kinds of request, not one for each.
   */
  private readonly once = oneAtATime();

  override onInit() {
    this.on(EventType.AD_REWARDS, this.onEventAdRewards, this);
    this.on(EventType.GEM_EXCHANGE_RES, this.onEventGemExchangeRes, this);
    this.on(EventType.OFFLINE_REVENUE_COLLECT, this.onEventOfflineRevenueCollect, this);
    this.on(EventType.GET_BUFF_LIST, this.getEventGetBuffList, this);
  }

  private async onEventAdRewards(costType: number) {
    const reply = await this.once(() => NetRequest.getInstance().reqAdRewards(AdConfigId.QUICK_SHOP_COIN, costType));
    // The amount is worked out here and not taken from the reply; without a reply it is 0, which
    // keeps the rewards from showing.
    const nums = reply ? Utils.calcAdCoins(100) : 0;
    if (nums > 0) void Utils.showItemRewards([{ id: ItemId.COIN, nums }]);
  }

  private async onEventGemExchangeRes(itemId: number, count: number) {
    const reply = await this.once(() => NetRequest.getInstance().reqGemExchangeRes(itemId, count));
    if (!reply) return;
    void MsgPrompt.getInstance().addMsg(`${I18n.t('KEY_ERRORCODE_103')} ${Utils.getItemNameById(itemId)} x${count}`);
  }

  /** The reply empties the revenue, so its amount is read before. */
  private async onEventOfflineRevenueCollect(costType: number, worldPoint: Point) {
    const { offlineRevenue } = GameSystem.get(OfflineRevenueModel);
    const reply = await this.once(() => NetRequest.getInstance().reqOfflineRevenueCollect(costType));
    // Without a reply neither sound nor coins appear, which keeps a failed collection from looking
    // like a gain.
    if (!reply) return;
    void Zorv.audioManager.playOneShot('Employee@Levelup');
    // The coins start from the point that came with the event, and their number is the one read
    // before the request.
    EffectManager.getInstance().itemFlyInMainUI(ItemId.COIN, offlineRevenue, worldPoint);
  }

  private getEventGetBuffList() {
    void NetRequest.getInstance().reqGetBuffList();
  }
}
