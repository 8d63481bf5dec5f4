import type { ProcedureManager } from '@/framework/procedure-manager';
import { ChannelManager } from '@/game/channel/channel-manager';
import { ReportLogger } from '@/game/channel/report-logger';
import type { EnterReply } from '@/game/common/records';
import { NetRequest } from '@/game/net/net-request';
import { AppLogin } from './app-login';

interface Credential {
  text: string;
  quickUid: string;
  quickToken: string;
}

/**
 * Sent with each login request as it stands; it does not follow the version of the hot updates.
 */
const CLIENT_VERSION = '1.0.0.2';

export class ProcedureWechatQuickLogin extends AppLogin<Credential> {
  constructor(context: ProcedureManager) {
    super(context, 'resources://Prefabs/Misc/UIWechatQuickPanel');
  }

  protected parse(text: string): Credential {
    const { quickUid, quickToken } = JSON.parse(text);
    return { text, quickUid, quickToken };
  }

  protected async reqAccount({ text, quickUid, quickToken }: Credential) {
    const account = await NetRequest.getInstance().reqLogin2('wxandroid', quickUid, quickToken, text, CLIENT_VERSION);
    // Role 1 at level 1, created now, serves until onEntered knows the real role. Without an
    // account nothing is reported.
    if (account) reportRole(1, 1, Zorv.Utility.timestampSecond(), true);
    return account;
  }

  protected showLogin() {
    const onOk = (login: string) => this.checkVersion(this.parse(login));
    void this.panel.show({ BtnLogin: () => ChannelManager.instance.login(onOk) });
  }

  protected override onEntered({ roleId, data: { user } }: EnterReply) {
    // A registration is reported before the login, and only for a user marked as newly registered.
    if (user.isRegister) ReportLogger.register({ roleId });
    ReportLogger.login(String(roleId));
    // This time the flag for a new role is false, and the time is that of the registration.
    reportRole(roleId, user.level, user.registerTime, false);
  }
}

/** The platform wants a role before there is one. */
function reportRole(roleId: number, roleLevel: number, seconds: number, createRole: boolean) {
  ChannelManager.instance.uploadGameRoleInfo({ roleId, roleLevel, roleCreateTime: String(seconds), createRole });
}
