/*
 * Plays a sound when it opens and holds the collectible for the bound window. On closing it shows
 * a toast, emits COLLECTIBLE_CREATE with the collectible and then calls closeAll.
 */
import { I18n } from '@/game/common/i18n';
import { EventType, ShareId } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import type { CollectibleData } from '@/models/collectibles/collectible-data';
import { UISharedMomentController } from '@/ui/widgets/ui-shared-moment-controller';

/** A collectible is put up. The player sees it in its room when this closes. */
export class UICollectibleActiveController extends UISharedMomentController {
  override readonly shareId = ShareId.COLLECTIBLE;
  collectible: CollectibleData | null = null;

  override onShow(collectible: CollectibleData) {
    void Zorv.audioManager.playOneShot('Revelopment@Success');
    super.onShow();
    this.collectible = collectible;
  }

  override onClose() {
    super.onClose();
    // Taken before the field is cleared, since the event below still has to carry it. With null no
    // event goes out, but the toast and closeAll still follow.
    const { collectible } = this;
    this.collectible = null;
    messages.toast(I18n.t('KEY_UI_TEXT005'));
    if (collectible) this.emit(EventType.COLLECTIBLE_CREATE, collectible);
    Zorv.uiManager.closeAll();
  }
}
