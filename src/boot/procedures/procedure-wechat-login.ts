/*
 * Fills in the steps of the mini-game login for a platform whose credential is a code. The
 * player's id comes only with the server's answer, so analytics learns it after the request.
 */
import { LaunchSceneUtility } from '@/boot/launch-scene-utility';
import { ChannelManager } from '@/game/channel/channel-manager';
import { ReportLogger } from '@/game/channel/report-logger';
import type { EnterReply } from '@/game/common/records';
import { NetRequest } from '@/game/net/net-request';
import { MiniGameLogin } from './mini-game-login';

export class ProcedureWechatLogin extends MiniGameLogin {
  protected override onPrepared() {
    LaunchSceneUtility.fakeProgress('登录中...');
  }

  protected async reqAccount(code: string) {
    // The empty text stands where other logins pass a user id.
    const account = await NetRequest.getInstance().reqLogin2('wechat', '', code);
    if (account) this.setPlayer(account.openId);
    return account;
  }

  /** Fetches the club's data in the background. */
  protected override onEntered() {
    ChannelManager.instance.getGameClubData((data) =>
      NetRequest.getInstance().reqWechatGameClubCommitUpdateGameClubData(data),
    );
  }

  protected override onReported({ data }: EnterReply) {
    // Called after the logger has been initialized and the login reported, so the registration
    // comes second.
    if (data.user.isRegister) ReportLogger.register();
  }
}
