/*
 * Keeps today's video counts, which come from the server and are raised locally in between.
 * Entering the game schedules a request, and its reply overwrites the counters. Other code reaches
 * them through two functions placed on `player.rewardedVideos`. The `counters` table links each
 * kind of video to its property here and its field in the reply.
 */
import { BaseModel } from '@/framework/base-model';
import { Configs } from '@/game/common/configs';
import { player } from '@/game/common/player';
import { AdConfigId, NetHttpApi } from '@/game/common/vocabulary';
import type { Api, ReplyHandlers } from '@/game/net/api';
import { NetRequest } from '@/game/net/net-request';

const SECONDS_UNTIL_COUNTS = 0.6;

/** How many rewards for videos the player has had today, by what they were for. Other kinds have no limit here. */
export class AdsModel extends BaseModel {
  /**
   * Names starting with `today` form `CounterName`, so a new counter needs that prefix before the
   * table accepts it.
   */
  todayQuickShopCoinOfAds = 0;
  todayQuickShopGemOfAds = 0;
  todayInspirationFoundOfAds = 0;
  todayQuickShopInspirationOfAds = 0;
  todayChessboardOfAds = 0;
  todayTipJarOfAds = 0;
  todayMixGameOfAds = 0;
  todayLuckGameOfAds = 0;
  todayTripleGachaOfAds = 0;
  todayVisitorSpeedDoubledOfAds = 0;
  todayAttractALotOfCustomerAds = 0;
  todayAudienceSpeedUpOfAds = 0;

  /**
   * A kind without a counter or without a config row is never limited. With a limit of 5, a count
   * of 4 still allows a video and 5 does not.
   */
  isTodayAdsLimit(kind: AdConfigId) {
    const counter = counters[kind];
    const row = Configs.get('AdConfig', kind);
    return counter !== undefined && row !== null && this[counter.name] >= row.AdLimite;
  }

  /** Counts one more reward for that video. */
  updateTodayOfAds(kind: AdConfigId) {
    const counter = counters[kind];
    if (counter && Configs.get('AdConfig', kind)) this[counter.name] += 1;
  }

  reqGetTodayOfAds() {
    return NetRequest.getInstance().reqGetTodayOfAds();
  }

  override onInit() {
    super.onInit();
    // The model is looked up at each call, not captured; while there is none, nothing counts as
    // used up.
    player.rewardedVideos.isLimitReached = (kind) =>
      Zorv.modelManager.getModel(AdsModel)?.isTodayAdsLimit(kind) ?? false;
    player.rewardedVideos.count = (kind) => Zorv.modelManager.getModel(AdsModel)?.updateTodayOfAds(kind);
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: () => Zorv.timerManager.scheduleOnce(this.reqGetTodayOfAds, SECONDS_UNTIL_COUNTS, this),
    [NetHttpApi.GET_TODAY_OF_ADS]: (reply) => {
      // A field missing from the reply keeps the count as it is, whereas a 0 from the server does
      // reset it.
      for (const { name, field } of Object.values(counters)) this[name] = reply[field] ?? this[name];
    },
  };
}

type CounterName = Extract<keyof AdsModel, `today${string}`>;

type Field = keyof Api[NetHttpApi.GET_TODAY_OF_ADS]['reply'];

/**
 * For counters whose name is the same on both sides; the type rejects a name that the reply lacks.
 */
const alike = (name: CounterName & Field) => ({ name, field: name });

/** The server calls some of them differently. */
const counters: Partial<Record<AdConfigId, { name: CounterName; field: Field }>> = {
  [AdConfigId.QUICK_SHOP_COIN]: alike('todayQuickShopCoinOfAds'),
  [AdConfigId.QUICK_SHOP_GEM]: alike('todayQuickShopGemOfAds'),
  [AdConfigId.INSPIRATION_FOUND]: { name: 'todayInspirationFoundOfAds', field: 'TodayInspirationFoundOfAds' },
  [AdConfigId.COOKBOOK_UPGRADE]: alike('todayQuickShopInspirationOfAds'),
  [AdConfigId.CHESSBOARD]: alike('todayChessboardOfAds'),
  [AdConfigId.TIP_JAR]: { name: 'todayTipJarOfAds', field: 'TodayTipsForAds' },
  [AdConfigId.MIX_GAME_STAMINAID]: alike('todayMixGameOfAds'),
  [AdConfigId.LUCK_GAME_RESET_ADS]: alike('todayLuckGameOfAds'),
  [AdConfigId.TRIPLE_GACHA]: alike('todayTripleGachaOfAds'),
  [AdConfigId.VISITOR_SPEED_DOUBLED]: alike('todayVisitorSpeedDoubledOfAds'),
  [AdConfigId.ATTRACT_ALOT_OF_CUSTOMER]: {
    name: 'todayAttractALotOfCustomerAds',
    field: 'TodayAttractALotOfCustomerAds',
  },
  [AdConfigId.AUDIENCE_SPEED_UP]: alike('todayAudienceSpeedUpOfAds'),
};
