/*
 * Shows one court order in the 'RoyalOrderPreview' layout by handing the controller's
 * `courtOrderInfo` to the details view.
 */
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import type { UIGardenCourtOrderDetails } from './ui-garden-court-order-details';
import './ui-garden-court-order-details';
import { UIGardenCourtOrderPreviewController } from './ui-garden-court-order-preview-controller';

export class UIGardenCourtOrderPreviewWindow extends UIBaseWindow {
  @uiChild('orderDetails') private orderDetails!: UIGardenCourtOrderDetails;

  protected override _assetConfig = { pkgName: 'UIGarden', resName: 'RoyalOrderPreview' };

  @bindable(UIGardenCourtOrderPreviewController, 'courtOrderInfo')
  protected onBindableCourtOrderInfo({ courtOrderInfo }: UIGardenCourtOrderPreviewController) {
    // The controller holds null before its `onShow` and after its `onClose`; a null leaves the
    // details as they are.
    if (courtOrderInfo) this.orderDetails.show(courtOrderInfo);
  }
}
