import { LaunchSceneUtility } from '@/boot/launch-scene-utility';
import { ProcedureBase } from '@/framework/procedure-base';
import { AppConfig } from '@/game/channel/app-config';
import { ChannelManager } from '@/game/channel/channel-manager';
import { preloadCoreBundles } from './core-bundles';

export class ProcedureDouyinInit extends ProcedureBase {
  async onEnter() {
    LaunchSceneUtility.setVersion(AppConfig.versions);
    LaunchSceneUtility.fakeProgress('检测更新...');
    ChannelManager.instance.initialize(AppConfig.channelParams);
    // The channel itself asks the player to restart when there is a new version.
    ChannelManager.instance.checkForUpdate(() => {});
    await preloadCoreBundles(this._context);
  }

  onLeave() {}
}
