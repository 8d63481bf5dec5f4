import { host } from '@engine/host';
import type { SharedMessage } from '@/game/channel/channel';
import { ChannelManager } from '@/game/channel/channel-manager';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import type { ShareRow } from '@/game/common/rows';
import { ShareId, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import { oneAtATime } from './one-at-a-time';

type Done = () => void;

/** Milliseconds between two shares. */
const PAUSE = 1000;
const FINISHED = '1';
/** On this channel the player chooses whom to share with. */
const QUICK_CHANNEL = 'wechat_quick';
const once = oneAtATime();

/** The way to the platform for everything that can be shared. */
export class ShareUtility {
  /** Device time in milliseconds. */
  private static lastShare = 0;

  /** `isRewarded`: the reward for the first thing shared today waits. At most one of the callbacks is called. */
  static shareAppMessage(id: ShareId, isRewarded: boolean, onOk?: Done, onFail?: Done) {
    const row = Configs.get('Share', id);
    if (Zorv.Utility.isRecent(ShareUtility.lastShare, PAUSE)) {
      messages.toast(I18n.t('分享太快了，请稍后再试'));
      onFail?.();
    } else if (!row?.ShareText.length) onFail?.();
    else {
      ShareUtility.lastShare = host.clock.now();
      const onShared = () => void once(() => (isRewarded ? claim(onOk, onFail) : report(onOk)));
      const message = messageOf(row);
      if (ChannelManager.instance.isChannelEqual(QUICK_CHANNEL)) {
        void Zorv.uiManager.show(UIName.SHARE_TO_WECHAT, message, onShared, onFail);
      } else ChannelManager.instance.shareAppMessage(onShared, onFail, message);
    }
  }
}

function messageOf({ ShareTitle, ShareText, ShareWebUrl, ShareImageUrl, DouyinTemplateId }: ShareRow): SharedMessage {
  return {
    title: I18n.t(ShareTitle),
    description: I18n.t(Zorv.Utility.oneOf(ShareText)!),
    webUrl: ShareWebUrl,
    imageUrl: ShareImageUrl,
    douyinTemplateId: DouyinTemplateId,
  };
}

async function report(onOk?: Done) {
  await NetRequest.getInstance().reqShareFinished(FINISHED);
  onOk?.();
}

/** Whatever was shared, the day's reward is that of the first entry. */
async function claim(onOk?: Done, onFail?: Done) {
  const reply = await NetRequest.getInstance().reqGetShareReward(ShareId.EMPLOYEE);
  if (!reply?.rewardList) {
    onFail?.();
    return;
  }
  await Utils.showItemRewards(reply.rewardList);
  onOk?.();
}
