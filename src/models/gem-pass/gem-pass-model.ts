/*
 * Holds the gem passes for the session and answers which of them to show, to offer or to mark with
 * a red dot. The login reply creates them anew and fills them; later replies change them in place,
 * matched by the group's pass id. After each such change the red dots are set again. A claim that
 * leaves nothing to take in any pass also announces that the function is closed.
 */
import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import type { GemPass, PassRecord } from '@/game/common/records';
import { EventType, FuncId, ItemId, NetHttpApi, RedDotNames } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import { GemPassInfo } from './gem-pass-info';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.GEM_PASS_UPDATE]: [];
  }
}

/**
 * `updateRedDot` relies on an entry for each id in `item`; the type, being partial, doesn't
 * enforce that.
 */
const redDots: Partial<Record<ItemId, RedDotNames>> = {
  [ItemId.GEM_PASS]: RedDotNames.GEM_PASS_ONE,
  [ItemId.GEM_PASS_TWO]: RedDotNames.GEM_PASS_TWO,
  [ItemId.GEM_PASS_THREE]: RedDotNames.GEM_PASS_THREE,
};

/** The gem passes: which are open, and which the player owns. */
@Injectable
export class GemPassModel extends ModelBase {
  /** The passes in their usual order. */
  readonly item: readonly ItemId[] = [ItemId.GEM_PASS, ItemId.GEM_PASS_TWO, ItemId.GEM_PASS_THREE];
  /**
   * In the order of `item`, which the searches below depend on. Empty until the login reply.
   */
  private passes: GemPassInfo[] = [];
  private isFull = false;

  getGemPassData(id: number) {
    return this.passes.find((pass) => pass.id === id) ?? null;
  }

  /** Whether no more points can be earned. */
  isFullLevel() {
    return this.isFull;
  }

  /** Whether everything has been taken from every pass. */
  isOver() {
    // Both rows have to be taken, so a pass that isn't bought keeps this false: its paid row is
    // locked. With no passes at all it is true.
    return this.passes.every((pass) => pass.updateIsComplete());
  }

  isUnlock(id: number) {
    return this.getGemPassData(id)?.isUnlock ?? false;
  }

  /** The pass to show first: one with something to take, else one to buy. */
  getNewestUnlockedGemPass(): number | null {
    const open = this.passes.filter(({ isUnlock }) => isUnlock);
    // Passes are tried from the first for a reward, then from the last for one to buy. If all open
    // ones are bought and have nothing due, the first open one is left.
    return open.find((pass) => pass.getScorllLevel() > 0)?.id ?? this.getPopGemPassId() ?? open[0]?.id ?? null;
  }

  /** The newest pass that can be bought. */
  getPopGemPassId(): number | null {
    return this.passes.findLast(({ isUnlock, isPurchase }) => isUnlock && !isPurchase)?.id ?? null;
  }

  updateData(groups: readonly GemPass[] = []) {
    for (const group of groups) for (const pass of this.passesOf(group.groupID)) pass.updateData(group);
    this.updateRedDot();
  }

  /**
   * Brings neither level nor purchase: the statuses are worked out from those that the last
   * `updateData` stored.
   */
  updateReward(groupID: number, records: readonly PassRecord[]) {
    for (const pass of this.passesOf(groupID)) pass.updateReward(records);
    this.updateRedDot();
  }

  updateRedDot() {
    for (const id of this.item) {
      const hasReward = (this.getGemPassData(id)?.getScorllLevel() ?? 0) > 0;
      // Set for false as well, so that the dot goes out once the last reward is taken.
      RedDotManager.getInstance().setStatus(redDots[id]!, hasReward);
    }
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: ({ data }) => {
      this.isFull = data.isFullExpOfDiamondPassport;
      // Must come before `updateData`, which fills existing passes and creates none. Without
      // groups in the reply they stay locked, and the dots are still set.
      this.passes = this.item.map((id) => new GemPassInfo(id));
      this.updateData(data.diamondPassportGroupList);
    },
    [NetHttpApi.DIAMOND_PASSPORT_GET_DATA]: ({ groupList }) => {
      this.updateData(groupList);
      this.emit(EventType.GEM_PASS_UPDATE);
    },
    [NetHttpApi.DIAMOND_PASSPORT_ONE_KEY_DRAW_REWARDS]: ({ groupID, passportRewardRecordList }) => {
      this.updateReward(groupID, passportRewardRecordList);
      this.emit(EventType.GEM_PASS_UPDATE);
      // Must follow `updateReward`, or it would judge by the statuses from before the claim.
      this.isAllUnlockedAndReceived();
    },
    [NetHttpApi.GET_OTHER_TASK_REWARDS]: ({ isFullExpOfDiamondPassport }) => {
      this.isFull = isFullExpOfDiamondPassport;
    },
  };

  /** Closes the function once nothing is left. */
  private isAllUnlockedAndReceived() {
    if (this.isOver()) this.emit(EventType.FUNCIDS_CLOSED, FuncId.GEM_PASS);
  }

  private passesOf(groupID: number) {
    return this.passes.filter(({ config }) => config?.PassID === groupID);
  }
}
