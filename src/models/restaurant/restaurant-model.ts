import { BaseModel } from '@/framework/base-model';
import { notify, parse } from '@/framework/ui/binding-markers';
import { ReportLogger } from '@/game/channel/report-logger';
import { Configs } from '@/game/common/configs';
import { player } from '@/game/common/player';
import type { EnterReply, Envelope, RewardChangeInfo } from '@/game/common/records';
import { EventType, NetHttpApi, RedDotNames, UIName } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.RESTAURANT_UPGRADE]: [level: number];
  }
}

type Scores = Pick<RewardChangeInfo, 'level' | 'environmentScore' | 'serviceScore' | 'tasteScore'>;

/** The restaurant's level and scores, and what the level asks for and gives. */
export class RestaurantModel extends BaseModel {
  userId = 0;
  /** Seconds since 1970. */
  registerTime = 0;
  @notify() level = 0;
  @notify() environmentScore = 0;
  @notify() serviceScore = 0;
  @notify() tasteScore = 0;
  /** What the three scores have to reach for the next level. */
  @notify() @parse('EnvironmentScore') maxEnvironmentScore = 0;
  @notify() @parse('ServiceScore') maxServiceScore = 0;
  @notify() @parse('TasteScore') maxTasteScore = 0;
  @parse('RefreshCostumerTimer') refreshCostumerTimer = 0;
  @parse('MaxStoreCoin') maxStoreCoin = 0;
  /** What rewards in coins are a percentage of. */
  @parse('AdvertisingCoins') adCoins = 0;
  /** `FuncId`s that the server had switched off when the player entered. */
  @notify() funcIdsCloseds: number[] = [];

  override onInit() {
    super.onInit();
    player.restaurantLevel = () => Zorv.modelManager.getModel(RestaurantModel)?.level ?? 0;
    player.adCoins = () => Zorv.modelManager.getModel(RestaurantModel)?.adCoins ?? 0;
  }

  override readonly replies: ReplyHandlers = { [NetHttpApi.ENTER_GAME]: this.enter };

  override onNetworkResponse(path: string, reply: Envelope) {
    super.onNetworkResponse(path, reply);
    const { level, environmentScore, serviceScore, tasteScore, rewardChangeInfo } = reply;
    const scores = [level, environmentScore, serviceScore, tasteScore];
    if (scores.every((score) => score != null)) this.update(level, environmentScore, serviceScore, tasteScore);
    if (rewardChangeInfo) this.updateFrom(rewardChangeInfo);
  }

  /** The level only rises; a score is only replaced by one above 0. */
  update(level?: number, environmentScore?: number, serviceScore?: number, tasteScore?: number) {
    const hasRisen = level !== undefined && level > this.level;
    if (hasRisen) this.level = level;
    this.environmentScore = positive(environmentScore) ?? this.environmentScore;
    this.serviceScore = positive(serviceScore) ?? this.serviceScore;
    this.tasteScore = positive(tasteScore) ?? this.tasteScore;
    RedDotManager.getInstance().setStatus(RedDotNames.RESTAURANT, this.getUpgradeShop());
    if (!hasRisen) return;

    this.json = this.levelCfg;
    Zorv.storage.set('restaurantLevel', level);
    // Nothing is sold to players before they have celebrated.
    Zorv.uiManager.pushFirst(UIName.RESTAURANT_UPGRADE);
    Zorv.eventManager.emit(EventType.RESTAURANT_UPGRADE, level);
    ReportLogger.event('RestaurantScore', {
      user_environment: environmentScore,
      user_service: serviceScore,
      user_taste: tasteScore,
    });
  }

  /** Whether there is a next level and the scores suffice for it. */
  getUpgradeShop() {
    const targets = this.levelCfg;
    return (
      targets !== null &&
      Configs.get('Restaurant', this.level + 1) !== null &&
      this.serviceScore >= targets.ServiceScore &&
      this.tasteScore >= targets.TasteScore &&
      this.environmentScore >= targets.EnvironmentScore
    );
  }

  /** Enters as that role: from here on, the device's storage is that of the role. */
  private enter({ roleId, data }: EnterReply) {
    this.userId = roleId;
    this.registerTime = data.user.registerTime;
    Zorv.storage.setKey(roleId);
    this.updateFrom({
      level: data.user.level,
      environmentScore: data.furniture.environmentScore,
      serviceScore: data.newEmployeeFuncBaseData?.serviceScore,
      tasteScore: data.cookbook?.tasteScore,
    });
    this.funcIdsCloseds = data.funcIdsClosed;
    Zorv.storage.set('registerDays', Zorv.Utility.getDaysFormTimestamp(this.registerTime));
  }

  private updateFrom({ level, environmentScore, serviceScore, tasteScore }: Scores) {
    this.update(level, environmentScore, serviceScore, tasteScore);
  }

  private get levelCfg() {
    return Configs.get('Restaurant', 'Level', this.level);
  }
}

function positive(score: number | undefined) {
  return score !== undefined && score > 0 ? score : undefined;
}
