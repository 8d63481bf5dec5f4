/*
 * Keeps one collectible for the details window and leads from its buttons to the preview, upgrade
 * and ascend windows. Each handler does nothing while the field is null, which it is after
 * onClose.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { EventType, UIName } from '@/game/common/vocabulary';
import type { CollectibleData } from '@/models/collectibles/collectible-data';
import { findCollectible } from './find-collectible';

export class UICollectibleDetailsController extends UIViewModel {
  collectible: CollectibleData | null = null;

  override listNotificationInterests() {
    return [
      { eventType: 'preview', handler: this.onBtnPreviewClicked },
      { eventType: 'getway', handler: this.onBtnGetwayClicked },
      { eventType: 'quality_up', handler: this.onBtnQualityUpClicked },
    ];
  }

  override onShow(collectible: CollectibleData) {
    this.collectible = collectible;
    this.on(EventType.COLLECTIBLE_UPDATE, this.refresh, this);
  }

  override onClose() {
    this.collectible = null;
  }

  /** It is the same record, with another level or quality. */
  private refresh() {
    const { collectible } = this;
    // The reference stays the same; the field is written again because the window is bound to it.
    this.collectible = collectible;
  }

  private onBtnPreviewClicked() {
    if (this.collectible) void Zorv.uiManager.show(UIName.COLLECTIBLE_PREVIEW, this.collectible);
  }

  private onBtnGetwayClicked() {
    if (!this.collectible) return;
    // While there are stars to gain the button opens the upgrade; otherwise the same button calls
    // findCollectible.
    if (this.collectible.isUpgrade()) void Zorv.uiManager.show(UIName.COLLECTIBLE_UPGRADE, this.collectible);
    else findCollectible(this.collectible);
  }

  private onBtnQualityUpClicked() {
    // Asked again here, whatever page the window shows; without a further quality the press has no
    // effect.
    if (this.collectible?.isUpgradeQuality()) void Zorv.uiManager.show(UIName.COLLECTIBLE_ASCEND, this.collectible);
  }
}
