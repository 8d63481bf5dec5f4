import { game } from '@engine/game';
import { Prefab } from '@engine/prefab';
import { Label } from '@engine/text';
import { LaunchSceneUtility } from '@/boot/launch-scene-utility';
import { ProcedureBase } from '@/framework/procedure-base';
import { ChannelManager } from '@/game/channel/channel-manager';
import { GameUtil } from '@/game/channel/game-util';
import { I18n } from '@/game/common/i18n';
import { EventType, ProcedureType } from '@/game/common/vocabulary';
import { MsgBoxUtility } from '@/game/widgets/msg-box-utility';
import { followFiles } from '@/services/missing-files';
import { loadDelegate, loadStrings } from './login-steps';

const FONT = 'fonts_bundle://ChillRoundGothic_Bold';
/** Used by every screen; they stay for the whole game. */
const UI_PACKAGES = ['ui_bundle://Common', 'ui_bundle://Icons'];

/** Makes screens possible and opens the game scene. What fails is told, and loading goes on. */
export class ProcedureLoadGame extends ProcedureBase {
  async onEnter() {
    Zorv.eventManager.on(EventType.CHANGE_IN_GAME, this.onEventChangeInGame, this);
    LaunchSceneUtility.fakeProgress('正在加载游戏资源...');
    if (!(await loadStrings())) this.showError();
    await this.loadFont();
    for (const url of UI_PACKAGES) {
      if (!(await Zorv.resourceManager.loadUIPackageSync(url))) this.showError();
    }
    await this.runMainScene();
  }

  onLeave() {
    Zorv.eventManager.off(EventType.CHANGE_IN_GAME, this.onEventChangeInGame, this);
  }

  private async loadFont() {
    const font = await Zorv.resourceManager.loadFontSync(FONT);
    if (font) {
      // The player may have chosen a language, and with it other letters, since the start.
      await font.ready().catch(console.error);
      Label.font = font;
      return;
    }
    console.log('load font error: ', FONT);
    this.showError();
  }

  /** The windows must be there before the scene starts, which is in the next frame, and not before the player has logged in. */
  private async runMainScene() {
    const scene = await Zorv.resourceManager.loadLocalSync('Scenes/Game', Prefab).catch(console.error);
    const delegate = await loadDelegate();
    if (!scene || !delegate) return this.showError();
    LaunchSceneUtility.fullProgress('进入游戏...');
    LaunchSceneUtility.stay();
    game.open(scene);
    Zorv.resourceManager.isPatient = true;
    delegate.start();
    followFiles();
  }

  private showError() {
    void MsgBoxUtility.show({
      title: I18n.t('出错了'),
      message: I18n.t('网络发生了错误，加载资源失败了'),
      confirmTitle: I18n.t('重新加载'),
      onConfirm: () => void restart(),
      isBroken: true,
      isLast: true,
    });
  }

  private onEventChangeInGame() {
    this._context.changeProcedure(ProcedureType.START_GAME);
  }
}

async function restart() {
  await GameUtil.awaitNetwork();
  ChannelManager.instance.restart();
}
