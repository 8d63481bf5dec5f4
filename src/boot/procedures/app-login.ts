/*
 * Leads an app's player from a stored or new login to the loading of the game. Subclasses supply
 * how a login is read, how an account is requested and which login buttons appear. `checkVersion`
 * keeps the account's token, and `enter` uses it once the player taps start. The procedure goes on
 * to `HOTFIX` or `LOAD_GAME`.
 */
import { ProcedureBase } from '@/framework/procedure-base';
import { AppConfig } from '@/game/channel/app-config';
import { ChannelManager } from '@/game/channel/channel-manager';
import { ReportLogger } from '@/game/channel/report-logger';
import type { EnterReply } from '@/game/common/records';
import { ProcedureType } from '@/game/common/vocabulary';
import { MsgBoxUtility } from '@/game/widgets/msg-box-utility';
import { LoginPanel } from './login-panel';
import { enterGame, prepareGame } from './login-steps';

/** What the game server says to an account, and which client it wants. */
export interface AppAccount {
  token: string;
  client_version: string;
}

/** The login of an app: the player has buttons, and the version may have to change first. */
export abstract class AppLogin<Credential> extends ProcedureBase {
  protected readonly panel: LoginPanel;
  private token = '';

  constructor(context: ProcedureBase['_context'], panelUrl: string) {
    super(context);
    // Nothing is loaded yet: the panel fetches its prefab when it is first shown.
    this.panel = new LoginPanel(panelUrl);
  }

  async onEnter() {
    // On false the player has already been told, so the procedure simply stops here.
    if (!(await prepareGame())) return;
    await ReportLogger.initialize(AppConfig.loggerParams);
    ChannelManager.instance.checkLoginStatus(
      (login) => this.checkVersion(this.parse(login)),
      () => this.showLogin(),
    );
  }

  onLeave() {
    // Closing also brings back the progress bar, which the next procedure can then use.
    void this.panel.close();
  }

  protected abstract parse(login: string): Credential;
  protected abstract reqAccount(credential: Credential): Promise<AppAccount | null>;
  protected abstract showLogin(): void;
  /**
   * Runs between a successful entry and the change to `LOAD_GAME`; a subclass may override it to
   * use the reply.
   */
  protected onEntered(_reply: EnterReply) {}

  /** Without an account the player can log in once more. */
  protected async checkVersion(credential: Credential) {
    const account = await this.reqAccount(credential);
    if (!account) return this.showLogin();
    this.token = account.token;
    const { VersionState } = Zorv.hotfixManager;
    // The result has three ways on: `NONE` offers the start button, `UPDATE_HOTFIX` changes
    // procedure, and anything else sends the player to the store.
    const state = Zorv.hotfixManager.checkVersions(account.client_version);
    if (state === VersionState.NONE) this.showStart();
    else if (state === VersionState.UPDATE_HOTFIX) this._context.changeProcedure(ProcedureType.HOTFIX);
    else this.askForUpdate();
  }

  private showStart() {
    // `enter` returns its promise, so the panel ignores further taps until the server has
    // answered.
    void this.panel.show({ BtnStartGame: () => this.enter(), BtnLogout: () => this.changeAccount() });
  }

  private async enter() {
    const reply = await enterGame(this.token);
    // After a refusal the buttons stay, and the player can tap again.
    if (!reply) return;
    this.onEntered(reply);
    this._context.changeProcedure(ProcedureType.LOAD_GAME);
  }

  private changeAccount() {
    ChannelManager.instance.logout(() => {
      this.token = '';
      this.showLogin();
    });
  }

  private askForUpdate() {
    void MsgBoxUtility.show({
      title: '更新提示',
      message: '发现新版本, 请前往商店更新',
      confirmTitle: '确定',
      onConfirm: () => ChannelManager.instance.checkForUpdate(),
    });
  }
}
