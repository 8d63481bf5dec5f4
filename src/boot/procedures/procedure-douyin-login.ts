/*
 * Uses the platform's credential as the player's id: analytics gets it first, then the game
 * server, and a refusal is shown as a network error.
 */
import { I18n } from '@/game/common/i18n';
import { NetRequest } from '@/game/net/net-request';
import { MsgBoxUtility } from '@/game/widgets/msg-box-utility';
import { MiniGameLogin } from './mini-game-login';

export class ProcedureDouyinLogin extends MiniGameLogin {
  protected reqAccount(openId: string) {
    this.setPlayer(openId);
    return NetRequest.getInstance().reqLogin2('douyin', openId);
  }

  protected override onRefused() {
    void MsgBoxUtility.networkError(I18n.t('KEY_TIPS_DESC_40'), I18n.t('SDK登录失败了'));
  }
}
