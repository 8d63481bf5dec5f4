/*
 * Shows the mailbox as the controller has sorted it. Each change of `emails` refills the list and
 * chooses between the full and the empty page, and a tapped cell tells `mail` to the controller.
 * The cells work out their look from the mail's flags through the helpers in `mail`, so they hold
 * no state of their own.
 */
import type { PageController, UIList, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { daysValid, hasAttachments, isHandled, type Mail } from './mail';
import { UIMailController } from './ui-mail-controller';

/**
 * Page numbers of the window's own `StateCtrl`; the cells have a controller of the same name with
 * other pages.
 */
const EMPTY = 0;
const FULL = 1;

class UIMailItem extends UIBaseSubView {
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('RewardCtrl') private rewardCtrl!: PageController;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('lbTime') private lbTime!: UIText;
  @uiChild('lbLeftTime') private lbLeftTime!: UIText;

  override onShow(mail: Mail) {
    // Page 1 is a handled mail: claimed if it has attachments, read if it has none.
    this.stateCtrl.page = isHandled(mail) ? 1 : 0;
    // Here page 0 is the mail with attachments and page 1 the one without.
    this.rewardCtrl.page = hasAttachments(mail) ? 0 : 1;
    this.lbName.text = mail.content?.title ?? '';
    this.lbTime.text = Zorv.Utility.timestampToDate(mail.send_time);
    this.lbLeftTime.fill({ time: daysValid(mail) });
  }
}

export class UIMailWindow extends UIBaseWindow {
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild({ name: 'list', classType: UIMailItem, tells: 'mail' }) private list!: UIList<Mail>;

  protected override _assetConfig = { pkgName: 'UIMail', resName: 'Main' };

  /** Nobody says that the mailbox is empty before it has been looked into. */
  override onShow() {
    super.onShow();
    this.stateCtrl.page = FULL;
  }

  @bindable(UIMailController, 'emails')
  protected showMails({ emails }: UIMailController) {
    this.list.items = emails ?? [];
    this.stateCtrl.page = emails?.length ? FULL : EMPTY;
  }
}
