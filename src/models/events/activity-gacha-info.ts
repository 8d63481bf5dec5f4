/*
 * Holds the prizes of an event's wheel and the spins made, and follows the server's replies. The
 * board row found by instanceId names the prize group and the daily counts. Both replies end in
 * announce, which tells observers and sets the red dot.
 */
import { notify } from '@/framework/ui/binding-markers';
import { Configs } from '@/game/common/configs';
import { NetHttpApi } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { kept } from '@/models/kept';
import { ActivityFuncInfo } from './activity-func-info';
import { ActivityGachaItemModel } from './activity-gacha-item-model';

/** The lucky wheel of an event. */
export class ActivityGachaInfo extends ActivityFuncInfo {
  /** The prizes by id. */
  @notify() gachaItemMap = new Map(this.gachaCfgList.map((row) => [row.ID, new ActivityGachaItemModel(row)]));
  /** Spins today. */
  luckyWheel = 0;

  @kept get config() {
    return Configs.get('NewEventGachaBoard', this.instanceId);
  }

  /**
   * Read while the fields are being initialised, so it may rest only on what the base constructor
   * has set, such as instanceId.
   */
  @kept get gachaCfgList() {
    return Configs.list('NewEventGacha', 'GachaGroupID', this.config?.GachaGroupID ?? 0);
  }

  /** Spins a day for nothing, for a video and in all, and the gem price of one. */
  @kept get gachaDayCount() {
    const [free = 0, ads = 0, total = 0] = this.config?.GachaDailyTime ?? [];
    return { free, ads, total, costGem: this.config?.GachaDiamondPrice ?? 0 };
  }

  getGachaList() {
    return [...this.gachaItemMap.values()];
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.NEW_ACTIVITY_GET_GACHA_INFO]: ({ luckyWheel, lotteryRecordMap }) => {
      this.luckyWheel = luckyWheel;
      for (const item of this.getGachaList()) item.hitedCount = lotteryRecordMap[item.id] || item.hitedCount;
      this.announce();
    },
    [NetHttpApi.NEW_ACTIVITY_GACHA_REWARDS]: ({ luckyWheel, index, hitedCount }) => {
      this.luckyWheel = luckyWheel;
      const item = this.gachaItemMap.get(index);
      if (item) item.hitedCount = hitedCount;
      this.announce();
    },
  };

  private announce() {
    // The items change in place and the map is never reassigned, so the change has to be announced
    // by hand.
    this.notify('gachaItemMap');
    // With 1 free spin a day, 0 spins light the dot and 1 puts it out.
    this.showRedDot(this.luckyWheel < this.gachaDayCount.free);
  }
}
