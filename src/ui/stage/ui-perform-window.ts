/*
 * The main window of the stage: slots, the day's styles, the time left and the ways to the other
 * windows. Slots and state flow straight from the controller into the list and the page; only
 * styles and time need methods of their own. The buttons do nothing but send events.
 */
import type { PageController, UIButton, UIList, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import type { ShowTitleRow } from '@/game/common/rows';
import type { PerformSlotData } from '@/models/stage/perform-slot-data';
import { TweenUtil } from '@/services/tween-util';
import { showStyles } from './show-program';
import { UIPerformController } from './ui-perform-controller';
import { UIPerformerItem } from './ui-performer-item';

export class UIPerformWindow extends UIBaseWindow {
  /**
   * Bound without a method: the slots become the items, and each is drawn by a UIPerformerItem.
   */
  @bindable(UIPerformController, 'slots')
  @uiChild({ name: 'list', classType: UIPerformerItem })
  list!: UIList<PerformSlotData>;
  /**
   * The state is used as the page itself, so its values must follow the pages of StateCtrl.
   */
  @bindable(UIPerformController, 'state') @uiChild('StateCtrl') protected stateCtrl!: PageController;
  @uiChild('styleList') private styleList!: UIList<ShowTitleRow>;
  @uiChild('lbTotalTime') private lbTotalTime!: UIText;
  @uiChild({ name: 'btnActor', tells: 'open_actor_list' }) protected btnActor!: UIButton;
  @uiChild({ name: 'btnStart', tells: 'btn_start_perform' }) protected btnStart!: UIButton;
  @uiChild({ name: 'btnLottery', tells: 'open_lottery' }) protected btnLottery!: UIButton;
  @uiChild({ name: 'btnIllustration', tells: 'open_illustration' }) protected btnIllustration!: UIButton;
  @uiChild({ name: 'btnHelp', tells: 'help' }) protected btnHelp!: UIButton;

  protected override _assetConfig = { pkgName: 'UIPerform', resName: 'Main' };

  @bindable(UIPerformController, 'themeData')
  protected showTheme({ themeData }: UIPerformController) {
    // Without a theme the empty array clears the list, so no styles of an earlier theme remain.
    showStyles(this.styleList, themeData?.styleCfgs ?? []);
  }

  @bindable(UIPerformController, 'leftPerformTime')
  protected showTimeLeft({ leftPerformTime }: UIPerformController) {
    // At zero or below no countdown is started, and the label is left alone.
    if (leftPerformTime > 0) TweenUtil.guiCountdown(this.lbTotalTime, leftPerformTime);
  }
}
