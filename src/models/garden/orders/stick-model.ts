import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import type { Piece, VaseRecord, Vip } from '@/game/common/records';
import { EventType, FurnitureId, NetHttpApi } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { NetRequest } from '@/game/net/net-request';
import { shopReplies } from '@/models/shop/shop-replies';
import { StickFlowerInfo } from './stick-flower-info';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.VASE_UPDATE]: [];
  }
}

/** The vases of the garden. Each holds one order for flowers at a time. */
@Injectable
export class StickModel extends ModelBase {
  /** Vases by furniture id. */
  readonly stickFlowers = new Map<number, StickFlowerInfo>();
  private _multiplier = 1;
  /** Ids of the cards that run. Some raise what an order pays. */
  private cards = '';

  getStickFlower(furnitureId: number) {
    return this.stickFlowers.get(furnitureId);
  }

  override readonly replies: ReplyHandlers = {
    ...shopReplies(({ vip }) => this.followCards(vip)),
    [NetHttpApi.ENTER_GAME]: ({ data }) => {
      for (let id = FurnitureId.VASE_BEGIN; id <= FurnitureId.VASE_END; id++)
        this.stickFlowers.set(id, new StickFlowerInfo(id));
      this._multiplier = 1;
      this.cards = '';
      this.update(data.gardenV2BaseInfo?.stickFlowers);
    },
    [NetHttpApi.GET_GARDEN_INFO]: ({ baseInfo }) => this.update(baseInfo.stickFlowers),
    [NetHttpApi.GARDEN_V2_GET_STICK_FLOWER_DATA]: ({ itemAttr47StickFlowerOrderBonus, stickFlowers }) => {
      this._multiplier = 1 + (itemAttr47StickFlowerOrderBonus ?? 0) / 100;
      this.update(stickFlowers);
    },
    [NetHttpApi.GARDEN_V2_STICK_FLOWER]: ({ stickFlower }) => this.update(stickFlower),
    [NetHttpApi.GARDEN_V2_STICK_FLOWER_REWARD]: ({ stickFlower }) => this.update(stickFlower),
    [NetHttpApi.GARDEN_V2_REFRESH_STICK_FLOWER_ORDER]: ({ stickFlower }) => this.update(stickFlower),
    [NetHttpApi.GARDEN_V2_PREORDER_STICK_FLOWER_VASE]: ({ stickFlower }) => this.update(stickFlower),
    [NetHttpApi.FURNITURE_OF_PURCHASE]: ({ rewardChangeInfo }) => this.askForOrders(rewardChangeInfo?.furnitureList),
  };

  private update(entries?: VaseRecord | VaseRecord[]) {
    if (!entries) return;
    for (const entry of [entries].flat()) this.getStickFlower(entry.index)?.update(entry, this._multiplier);
    this.emit(EventType.VASE_UPDATE);
  }

  /** An order promises what it pays, also once a card has begun or ended. */
  private followCards(vip?: Vip) {
    const cards = vip && Object.keys(vip.items).join();
    if (cards === undefined || cards === this.cards) return;
    this.cards = cards;
    if ([...this.stickFlowers.values()].some(({ isUnlock }) => isUnlock))
      void NetRequest.getInstance().reqGetGardenFlowerData();
  }

  /** A vase bought as furniture is open from now on, and has an order. */
  private askForOrders(pieces: Piece[] = []) {
    const isOpened = pieces.some(({ id }) => this.getStickFlower(id)?.isUnlock === false);
    if (isOpened) void NetRequest.getInstance().reqGetGardenFlowerData();
  }
}
