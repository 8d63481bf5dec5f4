/*
 * Shows the guest's offer and how much more the next gift would bring. The controller computes
 * both numbers when the window opens; the two buttons only notify it, and it closes the window
 * itself.
 */
import type { PageController, UIButton, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { UIRichRewardController } from './ui-rich-reward-controller';

export class UIRichRewardWindow extends UIBaseWindow {
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('lbNums') private lbNums!: UIText;
  @uiChild('lbNextBonus') private lbNextBonus!: UIText;
  @uiChild({ name: 'btnGetRewards', tells: 'getReward' }) protected btnGetRewards!: UIButton;
  @uiChild({ name: 'btnReject', tells: 'reject' }) protected btnReject!: UIButton;

  protected override _assetConfig = { pkgName: 'UIPrompt', resName: 'Money' };

  @bindable(UIRichRewardController, 'numberOfRewards')
  protected showOffer({ numberOfRewards }: UIRichRewardController) {
    this.lbNums.text = `+${numberOfRewards}`;
  }

  @bindable(UIRichRewardController, 'nextBonus')
  protected showNextBonus({ nextBonus }: UIRichRewardController) {
    // A bonus of 0 means that there is no better step to announce: page 1 is shown, and the label
    // keeps its old text.
    this.stateCtrl.page = nextBonus > 0 ? 0 : 1;
    if (nextBonus > 0) this.lbNextBonus.fill({ rate: nextBonus });
  }
}
