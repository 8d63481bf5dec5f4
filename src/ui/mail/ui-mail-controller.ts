/*
 * Fetches the mails, sorts them and keeps the menu's red dot in step with them. A tapped mail
 * opens in the details window, which gets two callbacks to report back with; both end in
 * `markRead`, which sorts and counts anew through `showMails`. Without a reply `emails` stays
 * null.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { I18n } from '@/game/common/i18n';
import { RedDotNames, UIName } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import { isHandled, type Mail } from './mail';

/** The mailbox. What waits for the player lies on top. */
export class UIMailController extends UIViewModel {
  /** Null until the server has said what there is. */
  emails: readonly Mail[] | null = null;

  override listNotificationInterests() {
    return [{ eventType: 'mail', handler: this.onMailClicked }];
  }

  override async onShow() {
    const reply = await NetRequest.getInstance().reqGetMailList(I18n.getLanguage());
    if (reply) this.showMails(reply.mails ?? []);
  }

  private showMails(mails: readonly Mail[]) {
    // False counts as 0 and true as 1, so unhandled mails come first; the sort is stable and keeps
    // the server's order within both groups.
    this.emails = [...mails].sort((a, b) => Number(isHandled(a)) - Number(isHandled(b)));
    RedDotManager.getInstance().setStatus(RedDotNames.MENU_MAIL, !mails.every(isHandled));
  }

  private onMailClicked(mail: Mail) {
    void Zorv.uiManager.show(UIName.MAIL_DETAILS, mail, this.reqReadMail, this.onGetReward);
  }

  /**
   * An arrow function, since it is handed to another controller and still needs this `this`.
   */
  private readonly reqReadMail = async (id: number) => {
    if (await NetRequest.getInstance().reqReadMail(id)) this.markRead(id);
  };

  private readonly onGetReward = (id: number) => this.markRead(id);

  private markRead(id: number) {
    const mails = this.emails ?? [];
    const mail = mails.find((mail) => mail.id === id);
    if (mail) mail.read_flag = 1;
    this.showMails(mails);
  }
}
