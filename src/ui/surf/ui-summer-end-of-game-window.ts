/*
 * Shows what a surf run has brought: the distance and two lists of rewards, filled from the
 * controller through bindings. The two buttons change nothing here; they send events, and the
 * controller claims the rewards and closes the window.
 */
import type { PageController, UIButton, UIList, UILoader, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import type { Count } from '@/game/common/records';
import { Utils } from '@/game/items/utils';
import { UISummerEndOfGameController } from './ui-summer-end-of-game-controller';

/**
 * A function that returns the renderer, because onRender is given a way to get the renderer and
 * not the renderer itself. Both lists share it.
 */
const renderReward =
  () =>
  ({ id, nums }: Count, cell: UIPanel) => {
    cell.child<UILoader>('icon')!.url = Utils.getItemIconById(id);
    cell.child<UIText>('title')!.text = `x${nums}`;
  };

export class UISummerEndOfGameWindow extends UIBaseWindow {
  @uiChild('lbDistance') private lbDistance!: UIText;
  @bindable(UISummerEndOfGameController, 'baseRewards')
  @uiChild({ name: 'Rewards', onRender: renderReward })
  protected rewards!: UIList<Count>;
  @uiChild({ name: 'ExtraRewards', onRender: renderReward }) private extraRewards!: UIList<Count>;
  @uiChild('c1') private c1!: PageController;
  @uiChild('HaulCtrl') private haulCtrl!: PageController;
  @uiChild({ name: 'BtnGetRewards', tells: 'get_rewards' }) protected btnGetRewards!: UIButton;
  @uiChild({ name: 'BtnDoubleRewards', tells: 'double_rewards' }) protected btnDoubleRewards!: UIButton;

  protected override _assetConfig = { pkgName: 'UIActivity', resName: 'EndOfGame', bundleName: 'ui_activity_bundle' };

  override onShow() {
    super.onShow();
    void Zorv.audioManager.playOneShot('Summer@GameEnd');
  }

  @bindable(UISummerEndOfGameController, 'distance')
  protected showDistance({ distance }: UISummerEndOfGameController) {
    this.lbDistance.fill({ nums: distance });
  }

  /**
   * Bound to the extra rewards but reads the base rewards as well, so those must be set by then;
   * the controller's onShow assigns them first.
   */
  @bindable(UISummerEndOfGameController, 'extraRewards')
  protected showExtraRewards({ baseRewards, extraRewards }: UISummerEndOfGameController) {
    this.extraRewards.items = extraRewards;
    this.c1.page = extraRewards.length ? 0 : 1;
    // Page 1 stands for a run without rewards in either list; one reward in one of them is enough
    // for page 0.
    this.haulCtrl.page = baseRewards.length || extraRewards.length ? 0 : 1;
  }
}
