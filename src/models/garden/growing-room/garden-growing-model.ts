import type { IEventHandler } from '@/framework/event-manager';
import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import { Configs } from '@/game/common/configs';
import type { Envelope, GrowingRoomRecord } from '@/game/common/records';
import { EventType, NetHttpApi } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { ClockTimer } from '@/models/clock-timer';
import { WishingBottleModel } from '@/models/garden/gardening-level/wishing-bottle-model';
import { SecretGardenModel } from '@/models/garden/planting/secret-garden-model';
import { GardenGrowingInfo } from './garden-growing-info';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.GROWING_FLOWER_UPDATE_LIST]: [];
    /** Whether something can be done in the growing room. */
    [EventType.GROWING_FLOWER_UPDATE_RED]: [isOn: boolean];
  }
}

/** The growing room asks with this tag when it opens, and gets it back. */
const OPENED = 0;
/** By then every model, the bag too, has taken the reply that brought new flowers. */
const SECONDS_UNTIL_RED_POINT = 0.2;

/** The room in which new kinds of flowers are grown, one at a time. A kind that is collected can be planted. */
@Injectable
export class GardenGrowingModel extends ModelBase {
  private _room: GrowingRoomRecord | null = null;
  /** Server seconds at which the room was as it stands there. */
  private _roomTime = 0;
  private _cultivable = new Map<number, GardenGrowingInfo>();
  /** The player has not opened the room since the start of the game. */
  private _isUnseen = true;
  private readonly _growth = new ClockTimer(() => this.onGrown());

  /** The room's current state; null until the player has been in the garden. */
  getCultivationRoomInfo(): GrowingRoomRecord | null {
    if (!this._room) return null;
    const left = (seconds: number) => Zorv.timeSync.getLeftTime(this._roomTime, seconds);
    const { flowerSeedId, remainCultivateTime, adCultivateCooldown } = this._room;
    return {
      flowerSeedId,
      remainCultivateTime: left(remainCultivateTime),
      adCultivateCooldown: left(adCultivateCooldown),
    };
  }

  /** What the player may grow: first what the bag pays for. */
  getCultivableFlowerList() {
    const flowers = [...this._cultivable.values()];
    return [...flowers.filter((flower) => flower.isCanGrow()), ...flowers.filter((flower) => !flower.isCanGrow())];
  }

  getCultivableFlowerIds() {
    return [...this._cultivable.keys()];
  }

  /** Flowers to look forward to: of this gardening level, or else of the next one. */
  getUnlockFlowerIds() {
    const level = this.getSystem(WishingBottleModel).getCurrentGardeningLevel();
    const flowers = this.getUnlockFlowerIdsByGardenLevel(level);
    return flowers.length ? flowers : this.getUnlockFlowerIdsByGardenLevel(level + 1);
  }

  /** Those of the level that the player cannot plant yet; they are records of their own. */
  getUnlockFlowerIdsByGardenLevel(level: number) {
    const item = Configs.get('Item', this.getSystem(WishingBottleModel).getFlowerId(level));
    return (item?.ItemPackage ?? [])
      .filter(([, flowerId]) => !this.getSystem(SecretGardenModel).isUnlockFlower(flowerId))
      .map(([, flowerId]) => new GardenGrowingInfo(flowerId));
  }

  /** Whether the flower is bred already, or needs no breeding. */
  isGrowthComplete(flowerId: number) {
    return !this._cultivable.has(flowerId);
  }

  getRedPoint() {
    const { flowerSeedId = 0, remainCultivateTime = 0 } = this._room ?? {};
    const isSeedWaiting = flowerSeedId !== 0 && remainCultivateTime === 0;
    const flowers = [...this._cultivable.values()];
    return isSeedWaiting || flowers.some((flower) => this._isUnseen || flower.isCanGrow());
  }

  updateRedPoint(isOn: boolean) {
    this.emit(EventType.GROWING_FLOWER_UPDATE_RED, isOn);
  }

  override listEventInterests(): IEventHandler[] {
    return [{ eventType: EventType.BAG_UPDATE, callback: this.tellRedPoint }];
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: this.clear,
    [NetHttpApi.GET_GARDEN_INFO]: ({ baseInfo: { cultivationRoomInfo, flowerIdsOfCultivable } }) => {
      if (flowerIdsOfCultivable) {
        this._cultivable.clear();
        this.addCultivable(flowerIdsOfCultivable);
      }
      this.updateRoom(cultivationRoomInfo, 0);
    },
    [NetHttpApi.GARDEN_V2_GET_CULTIVATION_ROOM_INFO]: ({ tag, cultivationRoomInfo }) => {
      if (tag === OPENED) this._isUnseen = false;
      this.updateRoom(cultivationRoomInfo);
    },
    [NetHttpApi.GARDEN_V2_CULTIVATION_FLOWER_SEED]: (reply) => this.updateRoom(reply.cultivationRoomInfo),
    [NetHttpApi.GARDEN_V2_SPEED_UP_CULTIVATION_FLOWER]: (reply) => this.updateRoom(reply.cultivationRoomInfo),
    [NetHttpApi.GARDEN_V2_COLLECT_FLOWER_SEED]: (reply) => this.updateRoom(reply.cultivationRoomInfo),
  };

  /** Whatever raises the gardening level brings flowers to grow. */
  override onNetworkResponse(path: string, reply: Envelope) {
    super.onNetworkResponse(path, reply);
    const ids = reply.rewardChangeInfo?.otherRewardChangeInfo?.gardenFlowerIdsOfCultivable;
    if (ids) this.addCultivable(ids);
  }

  override onDestroy() {
    super.onDestroy();
    this.clear();
  }

  private clear() {
    this._growth.stop();
    this._room = null;
    this._cultivable.clear();
    this._isUnseen = true;
  }

  /** A flower that has finished growing is no longer to be grown. */
  private updateRoom(room?: GrowingRoomRecord, formerFlower = this._room?.flowerSeedId) {
    if (!room) return;
    this._room = { ...room };
    this._roomTime = Zorv.timeSync.getServerTime();
    this._growth.stop();
    if (room.remainCultivateTime > 0) this._growth.start(room.remainCultivateTime);
    else if (formerFlower) this._cultivable.delete(formerFlower);
    this.emit(EventType.GROWING_FLOWER_UPDATE_LIST);
    this.tellRedPoint();
  }

  private onGrown() {
    this._growth.stop();
    this._room!.remainCultivateTime = 0;
    this.tellRedPoint();
  }

  private addCultivable(ids: number[]) {
    for (const id of ids) {
      if (this._cultivable.has(id)) continue;
      const flower = new GardenGrowingInfo(id);
      flower.setUnlock(true);
      this._cultivable.set(id, flower);
    }
    Zorv.timerManager.scheduleOnce(this.tellRedPoint, SECONDS_UNTIL_RED_POINT, this);
  }

  private tellRedPoint() {
    this.updateRedPoint(this.getRedPoint());
  }
}
