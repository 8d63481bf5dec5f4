import { ChannelManager } from '@/game/channel/channel-manager';
import { ReportLogger } from '@/game/channel/report-logger';
import { CostType } from '@/game/common/cost-type';
import { I18n } from '@/game/common/i18n';
import { player } from '@/game/common/player';
import { isQuiet, keepQuiet, Quiet } from '@/game/common/quiet';
import { EventType, ItemId, UIName } from '@/game/common/vocabulary';
import { getItemNums } from '@/game/items/bag-checks';
import { messages } from '@/game/widgets/messages';
import { PromptChoice, PromptType, type UIPromptOptions } from './ui-prompt-options';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.REWARDED_VIDEO_AD]: [];
  }
}

export interface RewardedVideoOptions {
  /** An `AdConfigId`. Above 0, the day's limit of that place counts. */
  adsId?: number | null;
  /** Position for the analytics. `ASKED` means that the player has agreed to a video already. */
  reportName: string;
  /** Gets what the server wants to know: how the reward is paid for. */
  success: (costType: VideoPayment) => void;
  /** `silent`: the player has chosen something else, which needs no message. */
  fail?: (silent?: boolean) => void;
}

/** Payment with a video, or with a ticket in its place. */
export type VideoPayment = CostType.VIDEO | CostType.TICKET;

export const ASKED = 'ADPrompt';
const COOLDOWN = 0;

/** Stands before every rewarded video: limits, cards and tickets in place of it, the offer of a card, and the reports. */
export class AdsUtility {
  /** Server seconds. */
  private static lastVideo = 0;

  static showRewardedVideoAd(options: RewardedVideoOptions) {
    if (!options) {
      console.error('showRewardedVideoAd params is null');
      return;
    }
    const { adsId, success } = options;
    if (!AdsUtility.isShowAds()) refuse(options, 'KEY_ERRORCODE_90');
    else if (AdsUtility.checkTodayAdsLimit(adsId)) refuse(options, 'KEY_ERRORCODE_48');
    else if (player.rewardedVideos.hasCard()) {
      AdsUtility.updateTodayOfAds(adsId);
      success(CostType.VIDEO);
    } else if (getItemNums(ItemId.AD_FREE) > 0) {
      AdsUtility.updateTodayOfAds(adsId);
      success(CostType.TICKET);
      messages.toast(`${I18n.t('KEY_ITEM_NAME_1000')} -1`);
    } else if (options.reportName !== ASKED && isCardOffered()) AdsUtility.offerCard(options);
    else AdsUtility.startWatchAds(options);
  }

  /** Tells how the reward is paid for; undefined without a video. */
  static watch({ fail, ...place }: Omit<RewardedVideoOptions, 'success'>): Promise<VideoPayment | undefined> {
    return new Promise((resolve) => {
      const onFail = (isSilent?: boolean) => {
        fail?.(isSilent);
        resolve(undefined);
      };
      AdsUtility.showRewardedVideoAd({ ...place, success: resolve, fail: onFail });
    });
  }

  static checkTodayAdsLimit(adsId?: number | null) {
    return Boolean(adsId && adsId > 0 && player.rewardedVideos.isLimitReached(adsId));
  }

  static getLeftTime() {
    return Zorv.timeSync.getLeftTime(AdsUtility.lastVideo, COOLDOWN);
  }

  static isShowAds() {
    return AdsUtility.getLeftTime() <= 0;
  }

  static updateTodayOfAds(adsId?: number | null) {
    if (adsId) player.rewardedVideos.count(adsId);
  }

  /** Asks whether the player would rather own a card that replaces all videos. Without an answer, there is no choice. */
  static async showPromptBuyMonthCard(onChoice: (choice?: PromptChoice) => void) {
    let isAsked = false;
    const options: UIPromptOptions = {
      content: I18n.t('KEY_MIANGUANG_01'),
      promptType: PromptType.CARD,
      onShow: () => {
        isAsked = true;
      },
      onConfirm: onChoice,
      onDismiss: onChoice,
    };
    await Zorv.uiManager.show(UIName.PROMPT, options, true, AdsUtility.setTomorrow3AMTimestamp);
    if (!isAsked) onChoice();
  }

  static startWatchAds({ adsId, reportName, success, fail }: RewardedVideoOptions) {
    ReportLogger.rewardedVideoAdBegin(reportName);
    const onWatched = () => {
      AdsUtility.lastVideo = Zorv.timeSync.getServerTime();
      AdsUtility.updateTodayOfAds(adsId);
      Zorv.eventManager.emit(EventType.REWARDED_VIDEO_AD);
      success(CostType.VIDEO);
      ReportLogger.rewardedVideoAdEnd(reportName);
    };
    ChannelManager.instance.showRewardedVideoAd(onWatched, () => fail?.());
  }

  /** Ticked: no offer until the next day at three. */
  static setTomorrow3AMTimestamp(isTicked: boolean) {
    keepQuiet(Quiet.VIDEO_CARD, isTicked);
  }

  private static offerCard(options: RewardedVideoOptions) {
    void AdsUtility.showPromptBuyMonthCard((choice) => {
      if (choice === PromptChoice.VIDEO) {
        AdsUtility.startWatchAds(options);
        return;
      }
      if (choice === PromptChoice.CARD) void Zorv.uiManager.show(UIName.PRIVILEGE, true);
      options.fail?.(true);
    });
  }
}

function refuse({ fail }: RewardedVideoOptions, reason: string) {
  fail?.();
  messages.toast(I18n.t(reason));
}

function isCardOffered() {
  return player.rewardedVideos.isCardOnSale() && !isQuiet(Quiet.VIDEO_CARD);
}
