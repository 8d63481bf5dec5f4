/*
 * Draws what the pages about one employee share: the common parts, the quality, the outfit button
 * and the arrows. Derived windows extend `showEmployee` and call it first.
 */
import type { PageController, UIButton } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { frameQuality } from '@/game/items/frame-quality';
import { showStaff } from './ui-staff-cell';
import { UIStaffPageController } from './ui-staff-page-controller';

export class UIStaffPageWindow extends UIBaseWindow {
  @uiChild('QualityCtrl') private qualityCtrl!: PageController;
  @uiChild({ name: 'BtnSkin', tells: 'btn_skin' }) protected btnSkin!: UIButton;
  @uiChild({ name: 'BtnLeftArrorw', tells: 'btn_leftArrorw' }) private btnLeftArrorw!: UIButton;
  @uiChild({ name: 'BtnRightArrorw', tells: 'btn_rightArrorw' }) private btnRightArrorw!: UIButton;

  @bindable(UIStaffPageController, 'staffNum')
  protected showArrows({ staffNum }: UIStaffPageController) {
    // With one employee there is nobody to turn to.
    this.btnLeftArrorw.visible = staffNum > 1;
    this.btnRightArrorw.visible = staffNum > 1;
  }

  @bindable(UIStaffPageController, 'staffData')
  protected showEmployee({ staffData }: UIStaffPageController) {
    showStaff(this.view, staffData!);
    // Has to follow `showStaff`, which turns a controller of the same name, and for special
    // employees to a page 6 further on.
    this.qualityCtrl.page = frameQuality(staffData!.quality) - 1;
    this.btnSkin.visible = staffData!.hasSkin();
  }
}
