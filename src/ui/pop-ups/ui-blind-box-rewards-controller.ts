import { UIViewModel } from '@/framework/ui/ui-view-model';

/** Shows the outfit that was in a blind box. Not in use: `UIRewardsWindow` shows outfits. */
export class UIBlindBoxRewardsController extends UIViewModel {
  blindSkinId = 0;

  override onShow(skinId: number) {
    Zorv.audioManager.playOneShot('Item@Get');
    this.blindSkinId = skinId;
  }
}
