import { bridgeable } from '@/framework/ui/binding-markers';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import type { ShareId } from '@/game/common/vocabulary';
import { ShareModel } from '@/models/share/share-model';
import { ShareUtility } from '@/services/share-utility';

/** A moment that the player may tell others about. The first to be told in a day is rewarded. */
export abstract class UISharedMomentController extends UIViewModel {
  abstract readonly shareId: ShareId;
  /** 1: the player can share. */
  shareCtrl = 0;
  /** The day's reward waits. */
  isReceiveToday = false;

  override listNotificationInterests() {
    return [{ eventType: 'click_share_link', handler: this.onBtnShareClicked }];
  }

  override onShow(..._args: unknown[]) {
    this.watch(Zorv.modelManager.getModel(ShareModel));
  }

  override onClose() {
    this.unwatchAll();
  }

  @bridgeable(ShareModel, 'isReceiveToday')
  protected onBridgeableIsReceiveToday(share: ShareModel) {
    this.shareCtrl = share.hasShare();
    this.isReceiveToday = share.isReceiveToday;
  }

  private onBtnShareClicked() {
    const { view } = this;
    ShareUtility.shareAppMessage(this.shareId, this.isReceiveToday, () => this.closeUI(view));
  }
}
