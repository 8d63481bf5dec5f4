/*
 * Binds the share button of a moment window to its controller: the share page and the reward flag
 * come in through bindings, and a tap leaves as 'click_share_link', which the controller listens
 * for.
 */
import type { PageController, UIButton, UIObject, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { Configs } from '@/game/common/configs';
import { UIMomentWindow } from '@/game/widgets/ui-moment-window';
import { UISharedMomentController } from './ui-shared-moment-controller';

/** A moment window with the second button of a `Farewell`. */
export class UISharedMomentWindow extends UIMomentWindow {
  @bindable(UISharedMomentController, 'shareCtrl') @uiChild('shareCtrl') protected shareCtrl!: PageController;
  @uiChild({ name: 'BtnShare', tells: 'click_share_link' }) protected btnShare!: UIButton;
  @uiChild('BtnShare.itemFirstShare') private itemFirstShare!: UIObject;
  @uiChild('BtnShare.itemFirstShare.nums') private nums!: UIText;

  @bindable(UISharedMomentController, 'isReceiveToday')
  protected showFirstShare({ isReceiveToday, shareId }: UISharedMomentController) {
    // The second entry is the number shown; without a config, or with a shorter list, it is 0.
    const [, nums = 0] = Configs.get('Share', shareId)?.ShareRewards ?? [];
    this.itemFirstShare.visible = isReceiveToday;
    this.nums.fill({ nums });
  }
}
