import { Configs } from '@/game/common/configs';
import { GameConfigUtil } from '@/game/common/game-config';
import { player } from '@/game/common/player';
import type { BuffState } from '@/game/common/records';
import { AdConfigId } from '@/game/common/vocabulary';
import { kept } from '@/models/kept';
import { SkillBuffData } from './skill-buff-data';

/** Attracts diners; every other one speeds up the staff. */
export const SOLICIT_BUFF = 1;

type CountsById = Record<string, number>;

/** A buff for the whole restaurant that the player can buy. */
export class BuffData {
  /** Whether it is still free today. */
  isFree = false;
  /** Purchases with gems today. */
  gemCount = 0;
  /** Server time. */
  private endsAt = 0;

  constructor(readonly id: number) {}

  @kept get baseCfg() {
    return Configs.get('Buff', this.id)!;
  }

  @kept get skillBufffg() {
    return Configs.get('SkillBuff', this.baseCfg.SkillBuffId)!;
  }

  get adsId() {
    return this.id === SOLICIT_BUFF ? AdConfigId.ATTRACT_ALOT_OF_CUSTOMER : AdConfigId.AUDIENCE_SPEED_UP;
  }

  get adsReportName() {
    return this.id === SOLICIT_BUFF ? 'ADDinerBuff' : 'ADStaffBuff';
  }

  /** Videos a day. */
  get adLimite() {
    return Configs.get('AdConfig', this.adsId)?.AdLimite ?? 0;
  }

  /** Seconds. */
  get leftTime() {
    return Math.max(0, this.endsAt - Zorv.timeSync.getServerTime());
  }

  get isRunning() {
    return this.leftTime > 0;
  }

  get buffItem() {
    return this.isRunning ? { buffId: this.baseCfg.SkillBuffId, duration: this.leftTime } : undefined;
  }

  /** What it does, for the time that is left; undefined while it is idle. */
  get buff() {
    return this.buffItem && new SkillBuffData(this.buffItem.buffId, this.buffItem);
  }

  checkTodayAdsLimit() {
    return player.rewardedVideos.isLimitReached(this.adsId);
  }

  checkTodayGemLimit() {
    return this.gemCount >= GameConfigUtil.manageCost.total - this.adLimite;
  }

  /** What is left out stays as it is. When it is free again, a new day has begun. */
  update(state?: BuffState, freeIds?: number[], bought?: CountsById, moreBought?: CountsById) {
    if (state) this.endsAt = state.startTime + state.duration;
    const wasFree = this.isFree;
    if (freeIds) this.isFree = freeIds.includes(this.id);
    if (this.isFree && !wasFree) this.gemCount = 0;
    this.gemCount = (bought?.[this.id] || this.gemCount) + (moreBought?.[this.id] ?? 0);
  }
}
