import { LaunchSceneUtility } from '@/boot/launch-scene-utility';
import { ProcedureBase } from '@/framework/procedure-base';
import { AppConfig } from '@/game/channel/app-config';
import { ChannelManager } from '@/game/channel/channel-manager';
import { I18n } from '@/game/common/i18n';
import { preloadCoreBundles } from './core-bundles';

/** For apps: goes on once the platform's own software is ready, which asks the player for consent first. */
export class ProcedureWechatQuickInit extends ProcedureBase {
  onEnter() {
    LaunchSceneUtility.fakeProgress('初始化SDK...');
    ChannelManager.instance.initialize(AppConfig.channelParams, () => this.onReady());
    Zorv.hotfixManager.initalize();
    LaunchSceneUtility.setVersion(Zorv.hotfixManager.getLocalVersion());
  }

  onLeave() {}

  private async onReady() {
    await I18n.initialize();
    await preloadCoreBundles(this._context);
  }
}
