import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import { Configs } from '@/game/common/configs';
import { player } from '@/game/common/player';
import type { DinerRecord, Envelope, MultiRewardSequence } from '@/game/common/records';
import { DinerType, EventType, FuncId, NetHttpApi, RedDotNames } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { NetRequest } from '@/game/net/net-request';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import { DishModel } from '@/models/dishes/dish-model';
import { FuncModel } from '@/models/functions/func-model';
import { DinerData } from './diner-data';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.DINER_UPDATE]: [dinerId: number];
  }
}

const SECONDS_UNTIL_OFFERS = 0.8;

/** What the game keeps on the server for itself, as text. */
export interface ClientDinerCustomData {
  /** Groups of diners in a row without an advanced one. */
  notGenerateCount: number;
}

/** The kinds of diner that the player has met. */
@Injectable
export class DinerModel extends ModelBase {
  /** Kept by the server for the client: send it back after changing it. */
  clientDinerCustomData: ClientDinerCustomData = { notGenerateCount: 0 };
  private _diners = new Map<number, DinerData>();
  private _offers: MultiRewardSequence | null = null;

  getDinerById(id: number) {
    return this._diners.get(id);
  }

  /** Diners in the order in which the player met them. */
  getDiners() {
    return [...this._diners.values()];
  }

  /** Every kind there is; those not met are records of their own. */
  getAllDiners() {
    return (Configs.get('Customer') ?? []).map(({ ID }) => this.getDinerById(ID) ?? new DinerData(ID));
  }

  getDinersByType(type: DinerType) {
    return this.getDiners().filter(({ baseCfg }) => baseCfg.Type === type);
  }

  /** How many of the diner's favourite dishes the player owns. */
  getDishCountById(id: number) {
    const favourites = this.getDinerById(id)?.baseCfg.FavoriteRecipe ?? [];
    return favourites.filter((dishId) => this.getSystem(DishModel).getDishById(dishId)).length;
  }

  /** The bonus offered with the next level of favour: 0 none, 1 for a video, 2 for gems. */
  getFavorUpgradeMultipleIndex() {
    return this._offers?.seqDatas[this._offers.curIndex] ?? 0;
  }

  isUnlockSpawn() {
    return this.getSystem(FuncModel).isUnlockFunc(FuncId.DINER_SPAWN);
  }

  /** Passes over diners that the tables do not know. */
  update(updates?: DinerRecord | DinerRecord[] | null) {
    if (!updates) return;
    for (const entry of [updates].flat()) {
      if (!Configs.get('Customer', entry.id)) continue;
      const known = this.getDinerById(entry.id);
      const diner = known ?? new DinerData(entry.id);
      this._diners.set(diner.id, diner);
      diner.update(entry, !known);
      this.emit(EventType.DINER_UPDATE, diner.id);
    }
    this.emit(EventType.DALY_SCALE_UPDATE);
    this.updateFavorRedDot();
  }

  updateFavorRedDot() {
    const dots = RedDotManager.getInstance();
    dots.setStatus(RedDotNames.DINER_GENERAL_FAVOR, this.hasFavorUpgrade(DinerType.GENERAL));
    dots.setStatus(RedDotNames.DINER_ADVANCED_FAVOR, this.hasFavorUpgrade(DinerType.ADVANCED));
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: ({ data }) => this.enter(data.newCustomerFuncBaseData),
    [NetHttpApi.NEW_CUSTOMER_GET_UPGRADE_MULTI_REWARD_SEQ_DATA]: this.takeOffers,
    [NetHttpApi.NEW_CUSTOMER_UPGRADE]: this.takeOffers,
  };

  override onNetworkResponse(path: string, reply: Envelope) {
    super.onNetworkResponse(path, reply);
    this.update(reply.customerInfo);
    this.update(reply.rewardChangeInfo?.otherRewardChangeInfo?.customerList);
  }

  private enter(state?: { clientCustomData?: string; customerList?: DinerRecord[] }) {
    this.clear();
    this.clientDinerCustomData = parseCustomData(state?.clientCustomData);
    this.update(state?.customerList ?? []);
    Zorv.timerManager.scheduleOnce(this.onEntered, SECONDS_UNTIL_OFFERS, this);
  }

  private takeOffers({ multiRewardSeqData }: { multiRewardSeqData?: MultiRewardSequence }) {
    this._offers = multiRewardSeqData ?? this._offers;
  }

  /** Only now is the restaurant's level known. */
  private onEntered() {
    this.updateFavorRedDot();
    void NetRequest.getInstance().reqNewCustomerGetUpgradeMultiRewardSeqData();
  }

  private clear() {
    this._diners.clear();
    this._offers = null;
    this.clientDinerCustomData = { notGenerateCount: 0 };
  }

  private hasFavorUpgrade(type: DinerType) {
    const level = player.restaurantLevel();
    return this.getDinersByType(type).some((diner) => diner.isFavorLevelUnlock(level) && diner.isFavorLevelUpgrade());
  }
}

/** A damaged text counts as none. */
function parseCustomData(text?: string): ClientDinerCustomData {
  const none = { notGenerateCount: 0 };
  try {
    const data = JSON.parse(text || 'null');
    return Number.isFinite(data?.notGenerateCount) ? data : none;
  } catch {
    return none;
  }
}
