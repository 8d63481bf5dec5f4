/*
 * Lists the rewards of a trip and passes a tap on the button to the controller, together with
 * showPostcard. The controller calls that back if there is a postcard and goes on when its promise
 * resolves.
 */
import type { UIButton, UIList, UISkeleton } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import type { RewardRecord } from '@/game/items/reward-record';
import { showReward } from '@/game/items/reward-view';
import { UIMomentWindow } from '@/game/widgets/ui-moment-window';
import { UITravelArriveController } from './ui-travel-arrive-controller';

export class UITravelArriveWindow extends UIMomentWindow {
  @bindable(UITravelArriveController, 'rewards')
  @uiChild({
    name: 'list',
    onRender: () => showReward,
  })
  protected list!: UIList<RewardRecord>;
  @uiChild('illust') private illust!: UISkeleton;
  @uiChild({
    name: 'btnGet',
    onClick: (window: UITravelArriveWindow) => () => {
      playClick();
      window.notify('get_rewards', window.showPostcard);
    },
  })
  protected btnGet!: UIButton;

  protected override _assetConfig = { pkgName: 'UITravel', resName: 'Arrive' };

  /** Ignores taps beside the window, so that nobody misses the postcard. */
  override onDelayClose() {
    if (!this.illust.visible) super.onDelayClose();
  }

  /**
   * An arrow function, because it is handed over without its window and still needs `this`.
   */
  private readonly showPostcard = (icon: string) => {
    void Zorv.audioManager.playOneShot('TravelPostCardF@Fly');
    this.illust.skin = icon;
    this.illust.visible = true;
    // Played once and not looped: its end resolves the promise for which the controller waits.
    return new Promise<void>((resolve) => this.illust.setAnimation('idle', false, resolve));
  };
}
