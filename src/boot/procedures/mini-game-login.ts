/*
 * Takes a player from the platform to the game server without a tap. The game is prepared, the
 * platform yields a credential, a subclass trades it for an account, and the account's token
 * enters the game. Hooks run between these steps in a fixed order, so a subclass adds its work
 * without touching the sequence. When the login yields no reply, the player is offered a restart;
 * otherwise LOAD_GAME follows.
 */
import { LaunchSceneUtility } from '@/boot/launch-scene-utility';
import { ProcedureBase } from '@/framework/procedure-base';
import { AppConfig } from '@/game/channel/app-config';
import { ChannelManager } from '@/game/channel/channel-manager';
import { ReportLogger } from '@/game/channel/report-logger';
import { I18n } from '@/game/common/i18n';
import type { EnterReply } from '@/game/common/records';
import { ProcedureType } from '@/game/common/vocabulary';
import { PaymentUtility } from '@/services/payment-utility';
import { enterGame, offerRestart, prepareGame } from './login-steps';

/** What the game server says to an account of a platform. */
export interface PlatformAccount {
  token: string;
  verify_mark: number;
}

/** The login of a mini-game, which needs no button. */
export abstract class MiniGameLogin extends ProcedureBase {
  async onEnter() {
    LaunchSceneUtility.fakeProgress('游戏初始化中...');
    await I18n.initialize();
    // Without a prepared game no hook runs and no credential is asked for.
    if (!(await prepareGame())) return;
    this.onPrepared();
    const reply = await this.login();
    if (!reply) {
      LaunchSceneUtility.fullProgress();
      offerRestart();
      return;
    }
    this.onEntered();
    // setPlayer writes into these parameters, so a subclass has to call it in reqAccount, before
    // they are read here.
    await ReportLogger.initialize(AppConfig.loggerParams);
    ReportLogger.login(String(reply.roleId));
    this.onReported(reply);
    this._context.changeProcedure(ProcedureType.LOAD_GAME);
  }

  onLeave() {}

  /** Exchanges the platform's credential for an account of the game server. */
  protected abstract reqAccount(credential: string): Promise<PlatformAccount | null>;

  protected onPrepared() {}
  protected onRefused() {}
  protected onEntered() {}
  protected onReported(_reply: EnterReply) {}

  /** Tells the platform's analytics who the player is. */
  protected setPlayer(id: string) {
    if (AppConfig.loggerParams) Object.assign(AppConfig.loggerParams, { clientId: id, openid: id });
  }

  private async login() {
    // Both callbacks settle the promise, a refusal with null. An empty credential is treated like
    // a refusal below.
    const credential = await new Promise<string | null>((resolve) =>
      ChannelManager.instance.login(resolve, () => resolve(null)),
    );
    if (!credential) {
      this.onRefused();
      return null;
    }
    const account = await this.reqAccount(credential);
    if (!account) return null;
    PaymentUtility.verifyMark = account.verify_mark === 1;
    return enterGame(account.token);
  }
}
