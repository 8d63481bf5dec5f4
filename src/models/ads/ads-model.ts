import { BaseModel } from '@/framework/base-model';
import type { Reply } from '@/framework/net/reply';
import { Configs } from '@/game/common/configs';
import { player } from '@/game/common/player';
import { AdConfigId, NetHttpApi } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';

const SECONDS_UNTIL_COUNTS = 0.6;

/** How many rewards for videos the player has had today, by what they were for. Other kinds have no limit here. */
export class AdsModel extends BaseModel {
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

  isTodayAdsLimit(kind: AdConfigId) {
    const counter = counters[kind];
    const row = Configs.get('AdConfig', kind);
    return counter !== undefined && row !== null && this[counter.name] >= row.AdLimite;
  }

  /** One more reward has been given. */
  updateTodayOfAds(kind: AdConfigId) {
    const counter = counters[kind];
    if (counter && Configs.get('AdConfig', kind)) this[counter.name] += 1;
  }

  reqGetTodayOfAds() {
    return NetRequest.getInstance().reqGetTodayOfAds();
  }

  override onInit() {
    super.onInit();
    player.rewardedVideos.isLimitReached = (kind) =>
      Zorv.modelManager.getModel(AdsModel)?.isTodayAdsLimit(kind) ?? false;
    player.rewardedVideos.count = (kind) => Zorv.modelManager.getModel(AdsModel)?.updateTodayOfAds(kind);
  }

  override onNetworkResponse(path: string, reply: Reply) {
    if (path === NetHttpApi.ENTER_GAME) {
      Zorv.timerManager.scheduleOnce(this.reqGetTodayOfAds, SECONDS_UNTIL_COUNTS, this);
    } else if (path === NetHttpApi.GET_TODAY_OF_ADS) {
      for (const { name, field = name } of Object.values(counters)) this[name] = reply[field] ?? this[name];
    }
  }
}

type CounterName = Extract<keyof AdsModel, `today${string}`>;

/** The server calls some of them differently. */
const counters: Partial<Record<AdConfigId, { name: CounterName; field?: string }>> = {
  [AdConfigId.QUICK_SHOP_COIN]: { name: 'todayQuickShopCoinOfAds' },
  [AdConfigId.QUICK_SHOP_GEM]: { name: 'todayQuickShopGemOfAds' },
  [AdConfigId.INSPIRATION_FOUND]: { name: 'todayInspirationFoundOfAds', field: 'TodayInspirationFoundOfAds' },
  [AdConfigId.COOKBOOK_UPGRADE]: { name: 'todayQuickShopInspirationOfAds' },
  [AdConfigId.CHESSBOARD]: { name: 'todayChessboardOfAds' },
  [AdConfigId.TIP_JAR]: { name: 'todayTipJarOfAds', field: 'TodayTipsForAds' },
  [AdConfigId.MIX_GAME_STAMINAID]: { name: 'todayMixGameOfAds' },
  [AdConfigId.LUCK_GAME_RESET_ADS]: { name: 'todayLuckGameOfAds' },
  [AdConfigId.TRIPLE_GACHA]: { name: 'todayTripleGachaOfAds' },
  [AdConfigId.VISITOR_SPEED_DOUBLED]: { name: 'todayVisitorSpeedDoubledOfAds' },
  [AdConfigId.ATTRACT_ALOT_OF_CUSTOMER]: {
    name: 'todayAttractALotOfCustomerAds',
    field: 'TodayAttractALotOfCustomerAds',
  },
  [AdConfigId.AUDIENCE_SPEED_UP]: { name: 'todayAudienceSpeedUpOfAds' },
};
