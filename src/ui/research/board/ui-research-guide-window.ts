/*
 * Shows the rules on the page that gameType selects and keeps the window open until delayTime has
 * passed, with the close button greyed meanwhile.
 */
import type { PageController, UIButton } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { UIChessboardGuideController } from './ui-chessboard-guide-controller';

export class UIResearchGuideWindow extends UIBaseWindow {
  @bindable(UIChessboardGuideController, 'gameType') @uiChild('StateCtrl') protected stateCtrl!: PageController;
  @uiChild({ name: 'btnClose', onClick: (window: UIResearchGuideWindow) => window.onBtnCloseClicked })
  private btnClose!: UIButton;

  protected override _assetConfig = { pkgName: 'UIResearch', resName: 'Guide' };
  private isRead = false;

  /**
   * The research board passes 0, which the controller turns into 3 seconds.
   */
  @bindable(UIChessboardGuideController, 'delayTime')
  protected holdOpen({ delayTime }: UIChessboardGuideController) {
    this.btnClose.greyed = true;
    this.waitAsync(delayTime, () => {
      this.isRead = true;
      this.btnClose.greyed = false;
    });
  }

  /**
   * Greying is just the look; this check is what refuses an early tap.
   */
  override onDelayClose() {
    if (this.isRead) this.close();
  }

  protected onBtnCloseClicked() {
    playClick();
    this.onDelayClose();
  }
}
