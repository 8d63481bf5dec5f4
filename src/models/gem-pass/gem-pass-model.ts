import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import type { GemPass } from '@/game/common/records';
import { EventType, ItemId, NetHttpApi, RedDotNames } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import { GemPassInfo } from './gem-pass-info';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.GEM_PASS_UPDATE]: [];
  }
}

const redDots = {
  [ItemId.GEM_PASS]: RedDotNames.GEM_PASS_ONE,
  [ItemId.GEM_PASS_TWO]: RedDotNames.GEM_PASS_TWO,
  [ItemId.GEM_PASS_THREE]: RedDotNames.GEM_PASS_THREE,
};

/** The gem passes: which are open, and which the player owns. */
@Injectable
export class GemPassModel extends ModelBase {
  /** In their order everywhere. */
  readonly item = [ItemId.GEM_PASS, ItemId.GEM_PASS_TWO, ItemId.GEM_PASS_THREE] as const;
  private passes: GemPassInfo[] = [];
  private isFull = false;

  getGemPassData(id: number) {
    return this.passes.find((pass) => pass.id === id) ?? null;
  }

  /** No more points can be earned. */
  isFullLevel() {
    return this.isFull;
  }

  isUnlock(id: number) {
    return this.getGemPassData(id)?.isUnlock ?? false;
  }

  /** The pass to show first: one with something to take, else one to buy. */
  getNewestUnlockedGemPass(): number | null {
    if (this.isFull) return null;
    const open = this.passes.filter(({ isUnlock }) => isUnlock);
    const first =
      open.find((pass) => pass.getScorllLevel() > 0) ?? open.findLast(({ isPurchase }) => !isPurchase) ?? open[0];
    return first?.id ?? null;
  }

  updateData(groups: readonly GemPass[] = []) {
    for (const group of groups) {
      for (const pass of this.passes) if (pass.config?.PassID === group.groupID) pass.updateData(group);
    }
    this.updateRedDot();
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: ({ data }) => {
      this.isFull = data.isFullExpOfDiamondPassport;
      this.passes = this.item.map((id) => new GemPassInfo(id));
      this.updateData(data.diamondPassportGroupList);
    },
    [NetHttpApi.DIAMOND_PASSPORT_GET_DATA]: ({ groupList }) => {
      this.updateData(groupList);
      this.emit(EventType.GEM_PASS_UPDATE);
    },
    [NetHttpApi.GET_OTHER_TASK_REWARDS]: ({ isFullExpOfDiamondPassport }) => {
      this.isFull = isFullExpOfDiamondPassport;
    },
  };

  override onDestroy() {
    super.onDestroy();
    this.passes = [];
  }

  private updateRedDot() {
    for (const id of this.item) {
      const hasReward = (this.getGemPassData(id)?.getScorllLevel() ?? 0) > 0;
      RedDotManager.getInstance().setStatus(redDots[id], hasReward);
    }
  }
}
