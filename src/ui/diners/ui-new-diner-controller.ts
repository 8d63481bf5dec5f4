/*
 * Keeps the diner on show from onShow to onClose, and adds a details event, which closes the
 * window, to the notifications it inherits.
 */
import { ShareId } from '@/game/common/vocabulary';
import type { DinerData } from '@/models/diners/diner-data';
import { UISharedMomentController } from '@/ui/widgets/ui-shared-moment-controller';

/** Somebody is here for the first time. */
export class UINewDinerController extends UISharedMomentController {
  override readonly shareId = ShareId.CUSTOMER;
  diner: DinerData | null = null;

  override listNotificationInterests() {
    return [...super.listNotificationInterests(), { eventType: 'details', handler: this.closeUI }];
  }

  override onShow(diner: DinerData) {
    super.onShow();
    void Zorv.audioManager.playOneShot('Revelopment@Success');
    this.diner = diner;
  }

  override onClose() {
    super.onClose();
    // The window's binding skips null, so clearing this leaves the shown texts alone.
    this.diner = null;
  }
}
