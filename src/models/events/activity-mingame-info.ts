import { Configs } from '@/game/common/configs';
import { NetHttpApi, type RewardsTypeItem } from '@/game/common/vocabulary';
import type { RewardRecord } from '@/game/items/reward-record';
import type { ReplyHandlers } from '@/game/net/api';
import { NetRequest } from '@/game/net/net-request';
import type { SurfResult } from '@/game/net/requests/event-api';
import { kept } from '@/models/kept';
import { ActivityFuncInfo } from './activity-func-info';
import { eventPrice } from './event-price';

/** The cells of a stage. It begins `time` seconds into a run; speeds are pixels a second, intervals milliseconds. */
const stageCells = [
  'time',
  'baseSpeed',
  'obstacleInterval',
  'numberOfObstacle',
  'minNumberOfItem',
  'maxNumberOfItem',
] as const;

export type LevelStage = Record<(typeof stageCells)[number], number>;

/** What a run brings that lasts for `distance` seconds. */
export interface DistanceBonus {
  itemType: RewardsTypeItem;
  itemId: number;
  itemNums: number;
  distance: number;
}

interface RunsLeft {
  isUnderWay: boolean;
  freeCount: number;
  adCount: number;
}

/** The surf game of an event: its stages, and what the player may still do today. */
export class ActivityMingameInfo extends ActivityFuncInfo {
  /** Tickets, for real money. */
  readonly giftId = 30103;
  /** Runs left today, for nothing and for a video. */
  leftFreeCount = 0;
  numberOfAd?: number;
  /** The player's best run; unknown before the page has been asked for. */
  maxShell?: number;
  maxWave?: number;
  /** How often each thing was bought, by id. */
  readonly goods = new Map<number, number>();
  /** A run has begun that nobody has handed in. If it has broken off, another one costs nothing. */
  isUnderWay = false;
  /** What a run has brought that nobody has taken yet. */
  unclaimed?: SurfResult;

  @kept get config() {
    return Configs.get('NewEventGame', this.instanceId);
  }

  @kept get levelStages() {
    return (this.config?.LevelStages ?? []).map(
      (cells) => Object.fromEntries(stageCells.map((name, index) => [name, cells[index]])) as LevelStage,
    );
  }

  @kept get distanceBouns(): readonly DistanceBonus[] {
    return (this.config?.DistanceBonus ?? []).map(([itemType, itemId, itemNums, distance]) => ({
      itemType,
      itemId,
      itemNums,
      distance,
    }));
  }

  /** What one run costs. */
  @kept get ticket() {
    const [id = 0, nums = 0] = this.config?.Ticket ?? [];
    return { id, nums };
  }

  @kept get payConfig() {
    return Configs.get('NewEventPay', this.giftId);
  }

  @kept get recharge() {
    return eventPrice(this.giftId);
  }

  /** Whether the server has told what may be done today. */
  get isKnown() {
    return this.numberOfAd !== undefined;
  }

  /** Asks for the page. */
  async update() {
    await NetRequest.getInstance().reqGetActivityMingame(this.funcIdInfo);
  }

  /** Whether the run may begin. */
  async startGame(costType: number) {
    return (await NetRequest.getInstance().reqActivityStartGame(this.funcIdInfo, costType)) !== null;
  }

  isFreePlay() {
    return this.leftFreeCount > 0;
  }

  isAdPlay() {
    return (this.numberOfAd ?? 0) > 0;
  }

  getGiftNumberOfPurchased() {
    return this.goods.get(this.giftId) ?? 0;
  }

  /** Whether tickets are sold out. */
  checkGiftPurchased() {
    return this.getGiftNumberOfPurchased() >= (this.payConfig?.NumMax ?? 0);
  }

  /** The stage in effect after that many seconds. */
  getLevelStageByTime(seconds: number) {
    const next = this.levelStages.findIndex(({ time }) => time > seconds);
    return next < 0 ? this.levelStages.at(-1) : this.levelStages[Math.max(0, next - 1)];
  }

  /** The last bonus reached, or else the first. */
  getDistanceBounsByDistance(distance: number) {
    return this.bonusesUntil(distance).at(-1) ?? this.distanceBouns[0];
  }

  getDistanceRewardsByDistance(distance: number): RewardRecord[] {
    return this.bonusesUntil(distance).map(({ itemType, itemId, itemNums }) => ({
      id: itemId,
      nums: itemNums,
      rewardType: itemType,
    }));
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.NEW_ACTIVITY_GET_MINI_GAME_INFO]: (page) => {
      this.setRuns(page);
      this.maxShell = page.maxShell;
      this.maxWave = page.maxWave;
      this.unclaimed = page.unclaimed;
      for (const [id, count] of Object.entries(page.commodityIdAndBoughtNumMap)) this.goods.set(Number(id), count);
      this.showRedDot(this.isFreePlay());
    },
    [NetHttpApi.NEW_ACTIVITY_MINI_GAME_START]: this.setRuns,
  };

  private setRuns({ isUnderWay, freeCount, adCount }: RunsLeft) {
    this.isUnderWay = isUnderWay;
    this.leftFreeCount = freeCount;
    this.numberOfAd = adCount;
  }

  private bonusesUntil(distance: number) {
    return this.distanceBouns.filter((bonus) => bonus.distance <= distance);
  }
}
