/*
 * Lists places where the player can improve, each with a lock and a button that goes there. The
 * controller's pages decide what each row shows. The buttons share one handler made by leads(),
 * which does the row's own step and then closes the window. Travelling takes a longer way: it
 * checks the function and leaves the opening to the controller.
 */
import type { NodeTouch } from '@engine/touch';
import type { PageController, UIButton, UIObject } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { FuncId, UIName } from '@/game/common/vocabulary';
import { FuncModel } from '@/models/functions/func-model';
import { PaymentUtility } from '@/services/payment-utility';
import { JumpUtil } from '@/ui/jump-util';
import { UITasteNotEnoughController } from './ui-taste-not-enough-controller';

/** The window leads there and closes. */
const leads = (go: (window: UITasteNotEnoughWindow) => void) => (window: UITasteNotEnoughWindow) => {
  return (_button: UIButton, touch: NodeTouch) => {
    // The touch ends here, so that it does not travel on to other nodes.
    touch.stop();
    playClick();
    // Goes before close(), so that goTravelling() still sends its event from an open window.
    // Closing follows whatever go does.
    go(window);
    window.close();
  };
};
/**
 * toWindow(UIName.STAFF, 0) calls show(UIName.STAFF, 0). The promise is dropped, so this window
 * closes without waiting for the other to open.
 */
const toWindow = (name: UIName, ...args: number[]) => leads(() => void Zorv.uiManager.show(name, ...(args as [])));

export class UITasteNotEnoughWindow extends UIBaseWindow {
  @bindable(UITasteNotEnoughController, 'tableCtrl') @uiChild('stateCtrl') protected stateCtrl!: PageController;

  @bindable(UITasteNotEnoughController, 'researchUnlockCtrl')
  @uiChild('n7.UnlockCtrl')
  protected research!: PageController;
  @uiChild({ name: 'n7.btnGo', onClick: toWindow(UIName.RESEARCH) }) protected btnResearch!: UIButton;

  @bindable(UITasteNotEnoughController, 'cookbookUnlockCtrl')
  @uiChild('n8.UnlockCtrl')
  protected cookbook!: PageController;
  @uiChild({ name: 'n8.btnGo', onClick: toWindow(UIName.DISH) }) protected btnCookbook!: UIButton;

  /**
   * This row and the one of travelShop show the same lock, since the controller fills
   * shopUnlockCtrl and travelUnlockCtrl both from FuncId.TOUR.
   */
  @bindable(UITasteNotEnoughController, 'shopUnlockCtrl')
  @uiChild('n36.UnlockCtrl')
  protected travel!: PageController;
  @uiChild({ name: 'n36.btnGo', onClick: leads((window) => window.goTravelling()) }) protected btnTravel!: UIButton;

  @bindable(UITasteNotEnoughController, 'employeeUnlockCtrl')
  @uiChild('n14.UnlockCtrl')
  protected employee!: PageController;
  @uiChild({ name: 'n14.btnGo', onClick: toWindow(UIName.STAFF, 0) }) protected btnEmployee!: UIButton;

  @bindable(UITasteNotEnoughController, 'travelUnlockCtrl')
  @uiChild('n26.UnlockCtrl')
  protected travelShop!: PageController;
  @uiChild({ name: 'n26.btnGo', onClick: toWindow(UIName.TRAVEL_SHOP) }) protected btnTravelShop!: UIButton;

  @bindable(UITasteNotEnoughController, 'wardrobeUnlockCtrl')
  @uiChild('n35.UnlockCtrl')
  protected wardrobe!: PageController;
  @uiChild('n35') private wardrobeRow!: UIObject;
  /**
   * Goes through JumpUtil instead of naming a window.
   */
  @uiChild({ name: 'n35.btnGo', onClick: leads(() => JumpUtil.jump('Wardrobe.jump.1')) })
  protected btnWardrobe!: UIButton;

  protected override _assetConfig = { pkgName: 'UIPrompt', resName: 'TasteNotEnough' };

  override onShow() {
    super.onShow();
    // With payment closed the whole row disappears; the controller's lock alone would leave it in
    // sight.
    this.wardrobeRow.visible = !PaymentUtility.isPaymentClosed();
  }

  private goTravelling() {
    // Sends "travel" only if the function is unlocked; the controller answers it with openTravel
    // and the current status.
    if (this.getSystem(FuncModel).isUnlockFuncTips(FuncId.TOUR)) this.notify('travel');
  }
}
