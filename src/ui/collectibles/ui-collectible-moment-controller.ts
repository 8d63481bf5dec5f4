import { UIViewModel } from '@/framework/ui/ui-view-model';
import { UIName } from '@/game/common/vocabulary';
import type { CollectibleData } from '@/models/collectibles/collectible-data';

/** A collectible is new to the player, or has become finer. */
export class UICollectibleMomentController extends UIViewModel {
  collectible: CollectibleData | null = null;

  override listNotificationInterests() {
    return [{ eventType: 'go', handler: this.onBtnGoClicked }];
  }

  override onShow(collectible: CollectibleData) {
    void Zorv.audioManager.playOneShot('Revelopment@Success');
    this.collectible = collectible;
  }

  override onClose() {
    this.collectible = null;
  }

  /** Leads to the shelf where the collectible is placed. What has come with it is shown in front of the shelf, once that is there. */
  private async onBtnGoClicked() {
    const { view } = this;
    await Zorv.uiManager.show(UIName.COLLECTIBLE, this.collectible?.baseCfg.Scen);
    this.closeUI(view);
  }
}
