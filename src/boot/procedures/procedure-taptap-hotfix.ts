import { game } from '@engine/game';
import { LaunchSceneUtility } from '@/boot/launch-scene-utility';
import { ProcedureBase } from '@/framework/procedure-base';
import { I18n } from '@/game/common/i18n';
import { MsgBoxUtility } from '@/game/widgets/msg-box-utility';

/** Downloads what is new. Whatever comes of it, the game starts again. */
export class ProcedureTapTapHotfix extends ProcedureBase {
  /** The login asks for this version at every start: without it a restart that nobody asks for would go on for ever. */
  async onEnter() {
    const { hotfixManager } = Zorv;
    const state = await hotfixManager.checkUpdateAsync();
    if (state === hotfixManager.CheckUpdateState.NEW_VERSION) {
      hotfixManager.startUpdate(restart, showFailure, showProgress);
    } else showFailure();
  }

  onLeave() {}
}

function showProgress(loaded: number, total: number) {
  LaunchSceneUtility.setStateTips('正在下载资源({0}M/{1}M)...', loaded.toFixed(2), total);
  LaunchSceneUtility.setProgress(loaded / total);
}

function showFailure() {
  void MsgBoxUtility.error(I18n.t('更新失败！请检查网络后重试'), I18n.it('reload'), restart);
}

function restart() {
  Zorv.Utility.waitAsync(1, () => game.restart());
}
