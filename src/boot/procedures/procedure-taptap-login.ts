/*
 * Turns the channel's JSON answer into a credential and from it builds the login request for the
 * game server. A tap on a button asks the channel to log in; its answer is parsed and handed to
 * the inherited version check. Once the game is entered, the login is reported with the role's id.
 */
import { host } from '@engine/host';
import type { ProcedureManager } from '@/framework/procedure-manager';
import { ChannelManager } from '@/game/channel/channel-manager';
import { ReportLogger } from '@/game/channel/report-logger';
import type { EnterReply } from '@/game/common/records';
import { NetRequest } from '@/game/net/net-request';
import { MsgBoxUtility } from '@/game/widgets/msg-box-utility';
import { AppLogin } from './app-login';

interface Credential {
  /** The channel's answer, which the game server wants unchanged. */
  text: string;
  platform: 'taptap' | 'ios';
  userIdentifier?: string;
  identityToken?: string;
}

export class ProcedureTapTapLogin extends AppLogin<Credential> {
  constructor(context: ProcedureManager) {
    super(context, 'resources://Prefabs/Misc/UITapTapPanel');
  }

  protected parse(text: string): Credential {
    const { bundle_id, userIdentifier, identityToken } = JSON.parse(text);
    // An answer with a bundle_id counts as "ios" whatever the device is; reqAccount asks for the
    // device separately.
    return { text, platform: bundle_id ? 'ios' : 'taptap', userIdentifier, identityToken };
  }

  /** The server compares the first three numbers of the version; the fourth counts hot updates. */
  protected reqAccount({ text, platform, userIdentifier, identityToken }: Credential) {
    const version = Zorv.hotfixManager.getLocalVersion().split('.').slice(0, 3).join('.');
    // An identity token takes the place of the user id, which is then sent as null even if the
    // answer held one.
    const userId = identityToken ? null : (userIdentifier ?? null);
    const isIos = host.platform.runtime === 'ios';
    return NetRequest.getInstance().reqLogin2(
      platform,
      userId,
      identityToken ?? null,
      text,
      version,
      isIos ? 'ios' : '',
    );
  }

  protected showLogin() {
    // Elsewhere this is false, and spreading false adds no property, so the panel gets BtnLogin
    // alone.
    const apple = host.platform.runtime === 'ios' && { BtnLoginApple: () => this.login('apple') };
    void this.panel.show({ BtnLogin: () => this.login(), ...apple });
  }

  protected override onEntered({ roleId }: EnterReply) {
    ReportLogger.login(String(roleId));
  }

  /** The buttons rest until the platform has answered. */
  private login(kind?: 'apple') {
    // Given a promise, resolve waits for it as well, so a version check that is still running
    // keeps this one pending.
    return new Promise<void>((resolve) => {
      const onOk = (login: string) => resolve(this.checkVersion(this.parse(login)));
      const onFail = () => resolve(MsgBoxUtility.toast('合规认证提示', '该账号未通过合规认证'));
      ChannelManager.instance.login(onOk, onFail, kind);
    });
  }
}
