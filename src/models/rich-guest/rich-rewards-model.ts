import { BaseModel } from '@/framework/base-model';
import { notify } from '@/framework/ui/binding-markers';
import { Configs } from '@/game/common/configs';
import { GameConfigUtil } from '@/game/common/game-config';
import { NetHttpApi } from '@/game/common/vocabulary';
import type { Answer, ReplyHandlers } from '@/game/net/api';
import { NetRequest } from '@/game/net/net-request';
import { ClockTimer } from '@/models/clock-timer';

/** One step of what the guest offers. */
export interface RichRewardsInfo {
  itemId: number;
  /** Percent of what the level's advertising brings. */
  rate: number;
}

/** A rich guest who offers coins now and then. Whoever turns it away is offered more later that day. */
export class RichRewardsModel extends BaseModel {
  /** The step offered now. */
  rewardsIndex = 0;
  /** How often the guest was turned away today. */
  numberOfDays = 0;
  /** Percent on top. */
  giftCoinBonus = 0;
  /** The guest is here. */
  @notify() canShowRich = false;
  /** Runs until the guest comes. */
  private readonly way = new ClockTimer(() => void NetRequest.getInstance().reqGetRichInfo());

  getCurrentRewardsById(id = 1) {
    return this.getStep(id, this.rewardsIndex);
  }

  getNextRewardsById(id = 1) {
    return this.getStep(id, this.rewardsIndex + 1);
  }

  /** The offers are multiplied by it. */
  getRejectBonus(id = 1) {
    const percents = Configs.get('GiftGiving', id)?.RejectBonus ?? [];
    if (this.numberOfDays === 0) return 1;
    return (percents[this.numberOfDays - 1] ?? percents.at(-1) ?? 100) / 100;
  }

  resetTime() {
    this.canShowRich = false;
    this.way.start(GameConfigUtil.giftGivingVanish);
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: this.resetTime,
    [NetHttpApi.GET_RICH_INFO]: (reply) => {
      this.giftCoinBonus = reply.giftCoinBonus ?? 0;
      this.update(reply);
    },
    [NetHttpApi.RICH_REWARDS]: this.resetTime,
    [NetHttpApi.RICH_REJECT]: this.update,
  };

  override onDestroy() {
    super.onDestroy();
    this.way.stop();
  }

  private getStep(id: number, index: number): RichRewardsInfo | null {
    const step = Configs.get('GiftGiving', id)?.Rewards[index];
    return step ? { itemId: step[0], rate: step[1] } : null;
  }

  private update({ index, leftTime, dayRejectCnt }: Answer<NetHttpApi.RICH_REJECT>) {
    this.way.stop();
    this.rewardsIndex = index;
    this.numberOfDays = dayRejectCnt;
    this.canShowRich = leftTime === 0;
    if (leftTime > 0) this.way.start(leftTime);
  }
}
