/*
 * Importing this module is enough to tell the two managers which class serves which runtime, so it
 * must load before a channel or logger is looked up.
 */
import { ChannelManager } from '@/game/channel/channel-manager';
import { ReportLogger } from '@/game/channel/report-logger';
import { DouyinMiniGameChannel } from './douyin/douyin-mini-game-channel';
import { DouyinMiniGameLogger } from './douyin/douyin-mini-game-logger';
import { TapTapChannel } from './native/tap-tap-channel';
import { WechatQuickLogger } from './native/wechat-quick-logger';
import { WechatMiniGameChannel } from './wechat/wechat-mini-game-channel';
import { WechatMiniGameLogger } from './wechat/wechat-mini-game-logger';

ChannelManager.register('bytedance', DouyinMiniGameChannel);
ChannelManager.register('wechat', WechatMiniGameChannel);
// Both native systems share one channel class; the mini-game runtimes have one each.
ChannelManager.register('android', TapTapChannel);
ChannelManager.register('ios', TapTapChannel);

ReportLogger.registerType('bytedance', DouyinMiniGameLogger);
ReportLogger.registerType('wechat', WechatMiniGameLogger);
ReportLogger.registerType('android', WechatQuickLogger);
