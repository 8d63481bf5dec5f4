/*
 * Logs in with the stored user name alone and goes on to LOAD_GAME. If the preparation or the
 * login fails, it fills the bar and returns to INIT.
 */
import { host } from '@engine/host';
import { LaunchSceneUtility } from '@/boot/launch-scene-utility';
import { ProcedureBase } from '@/framework/procedure-base';
import { I18n } from '@/game/common/i18n';
import { ProcedureType } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { enterGame, prepareGame } from './login-steps';

export class ProcedureDevelopmentLogin extends ProcedureBase {
  async onEnter() {
    LaunchSceneUtility.fakeProgress('游戏初始化中...');
    await I18n.initialize();
    // The order counts: no login request is sent unless the preparation has succeeded.
    if ((await prepareGame()) && (await this.login())) {
      this._context.changeProcedure(ProcedureType.LOAD_GAME);
      return;
    }
    LaunchSceneUtility.fullProgress();
    // The player may try again, perhaps with another name.
    this._context.changeProcedure(ProcedureType.INIT);
  }

  onLeave() {}

  private async login() {
    const userName = host.storage.getItem('username') ?? '';
    // The name "test" is sent as "2test"; without a stored name, "2" goes alone.
    const account = await NetRequest.getInstance().reqLogin('visitor', `2${userName}`);
    return account && enterGame(account.token);
  }
}
