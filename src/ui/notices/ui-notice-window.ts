/*
 * Draws what `UINoticeController` holds: one binding shows the tabs that have notices, the other
 * the chosen notice. A change of tab goes back as `changed`, and the controller answers with
 * another notice.
 */
import type { PageController, UIButton, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { UINoticeController } from './ui-notice-controller';

export class UINoticeWindow extends UIBaseWindow {
  @uiChild({ name: 'TabCtrl', tells: 'changed' }) private tabCtrl!: PageController;
  @uiChild('btnOfficial') private btnOfficial!: UIButton;
  @uiChild('btnUpdate') private btnUpdate!: UIButton;
  @uiChild('btnActivity') private btnActivity!: UIButton;
  @uiChild('lbTitle') private lbTitle!: UIText;
  @uiChild('lbContent') private lbContent!: UIText;

  protected override _assetConfig = { pkgName: 'UINotice', resName: 'Main' };

  @bindable(UINoticeController, 'noticeTypes')
  protected showTabs({ noticeTypes }: UINoticeController) {
    for (const [index, tab] of [this.btnOfficial, this.btnUpdate, this.btnActivity].entries()) {
      // Kinds count from 1 and tabs from 0, so the tab at index 2 needs kind 3.
      tab.visible = noticeTypes.includes(index + 1);
    }
  }

  @bindable(UINoticeController, 'notice')
  protected showNotice({ notice, noticeType }: UINoticeController) {
    // Relies on the controller setting `noticeType` before `notice`, whose change leads here.
    this.tabCtrl.showQuietly(noticeType - 1);
    this.lbTitle.text = notice?.content?.title ?? '';
    this.lbContent.text = notice?.content?.text ?? '';
  }
}
