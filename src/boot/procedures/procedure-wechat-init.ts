import { LaunchSceneUtility } from '@/boot/launch-scene-utility';
import { ProcedureBase } from '@/framework/procedure-base';
import { AppConfig } from '@/game/channel/app-config';
import { ChannelManager } from '@/game/channel/channel-manager';
import { preloadCoreBundles } from './core-bundles';

/** Goes on only when this is the newest version; otherwise the channel asks the player to restart. */
export class ProcedureWechatInit extends ProcedureBase {
  onEnter() {
    LaunchSceneUtility.setVersion(AppConfig.versions);
    LaunchSceneUtility.fakeProgress('检测更新...');
    ChannelManager.instance.initialize(AppConfig.channelParams);
    ChannelManager.instance.checkForUpdate(() => void preloadCoreBundles(this._context));
  }

  onLeave() {}
}
