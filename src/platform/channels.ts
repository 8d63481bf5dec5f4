import { ChannelManager } from '@/game/channel/channel-manager';
import { DouyinMiniGameChannel } from './douyin/douyin-mini-game-channel';
import { TapTapChannel } from './native/tap-tap-channel';
import { WechatMiniGameChannel } from './wechat/wechat-mini-game-channel';

ChannelManager.register('bytedance', DouyinMiniGameChannel);
ChannelManager.register('wechat', WechatMiniGameChannel);
ChannelManager.register('android', TapTapChannel);
ChannelManager.register('ios', TapTapChannel);
