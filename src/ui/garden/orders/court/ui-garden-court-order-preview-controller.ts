import { UIViewModel } from '@/framework/ui/ui-view-model';
import { GardenCourtOrderInfo } from '@/models/garden/orders/garden-court-order-info';

/** What the court will ask for tomorrow. */
export class UIGardenCourtOrderPreviewController extends UIViewModel {
  courtOrderInfo: GardenCourtOrderInfo | null = null;

  /** `orderId`: a row of the court's orders. */
  override onShow(orderId: number) {
    this.courtOrderInfo = new GardenCourtOrderInfo(orderId);
  }

  override onClose() {
    this.courtOrderInfo = null;
  }
}
