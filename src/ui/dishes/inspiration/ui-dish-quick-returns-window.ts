/*
 * Shows what a quick return gives, how many are left today and how the next one is paid. The
 * controller fills its fields from the model and sets drawCount last, which is what redraws
 * everything here.
 */
import type { PageController, UIButton, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { Configs } from '@/game/common/configs';
import { tutorialPause } from '@/services/tutorial-pause';
import { UIDishQuickReturnsController } from './ui-dish-quick-returns-controller';

export class UIDishQuickReturnsWindow extends UIBaseWindow {
  @uiChild('TypeCtrl') private typeCtrl!: PageController;
  @uiChild('lbOfflineRevenue') private lbOfflineRevenue!: UIText;
  @uiChild('lbMaxRevenue') private lbMaxRevenue!: UIText;
  @uiChild('lbOfflineTime') private lbOfflineTime!: UIText;
  /**
   * All three buttons tell the same event, so the controller goes by its own drawType and not by
   * which button was tapped.
   */
  @uiChild({ name: 'btnDraw', tells: 'get_rewards' }) btnDraw!: UIButton;
  @uiChild({ name: 'btnAdGet', tells: 'get_rewards' }) protected btnAdGet!: UIButton;
  @uiChild({ name: 'btnGemGet', tells: 'get_rewards' }) protected btnGemGet!: UIButton;
  @uiChild('btnGemGet.nums') private lbGems!: UIText;

  protected override _assetConfig = { pkgName: 'UICookbook', resName: 'QuickReturns' };
  protected override _delayTime = tutorialPause();

  @bindable(UIDishQuickReturnsController, 'drawCount')
  protected showReturns({ drawType, drawNum, drawCount, maxCountOfQuickReturn, gemNum }: UIDishQuickReturnsController) {
    // The draw type is itself the page number: 0 free, 1 video, 2 gems. Renumbering the
    // controller's constants would show the wrong page.
    this.typeCtrl.page = drawType;
    this.lbOfflineRevenue.text = String(drawNum);
    this.lbMaxRevenue.fill({ num1: drawCount, num2: maxCountOfQuickReturn });
    this.lbOfflineTime.fill({ time: Configs.get('Inspiration', 1)?.QuickInterval ?? 0 });
    this.lbGems.text = String(gemNum);
  }
}
