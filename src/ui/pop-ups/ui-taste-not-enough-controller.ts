/*
 * Works out which ways to improvement are open to the player and holds the result as page numbers
 * for the window. onShow asks FuncModel about each function once, so the locks are those of the
 * moment of opening. The travel status is different: it follows TravelModel while the window is
 * open.
 */
import { bridgeable } from '@/framework/ui/binding-markers';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { FuncId } from '@/game/common/vocabulary';
import { FuncModel } from '@/models/functions/func-model';
import { TravelModel, TravelStatus } from '@/models/travel/travel-model';
import { openTravel } from '@/services/open-travel';
import { PaymentUtility } from '@/services/payment-utility';

/** Where dishes, staff or the food for a trip can be had better. */
export class UITasteNotEnoughController extends UIViewModel {
  /** 0: for tastier dishes; 1: for better service; 2: for a trip. */
  tableCtrl = 0;
  /** 0: open; 1: locked. */
  researchUnlockCtrl = 1;
  cookbookUnlockCtrl = 1;
  shopUnlockCtrl = 1;
  employeeUnlockCtrl = 1;
  travelUnlockCtrl = 1;
  wardrobeUnlockCtrl = 1;
  @bridgeable(TravelModel, 'status') travelStatus = TravelStatus.NONE;

  override listNotificationInterests() {
    // Reads travelStatus when the event comes, not when the list is made, so openTravel gets the
    // latest value.
    return [{ eventType: 'travel', handler: () => void openTravel(this.travelStatus) }];
  }

  override onShow(page = 0) {
    this.watch(Zorv.modelManager.getModel(TravelModel));
    this.tableCtrl = page;
    this.researchUnlockCtrl = this.lockOf(FuncId.STUDY);
    this.cookbookUnlockCtrl = this.lockOf(FuncId.INSPIRATION);
    this.shopUnlockCtrl = this.lockOf(FuncId.TOUR);
    this.employeeUnlockCtrl = this.lockOf(FuncId.STAFF);
    this.travelUnlockCtrl = this.lockOf(FuncId.TOUR);
    // Closed payment locks the wardrobe even if its function is unlocked.
    this.wardrobeUnlockCtrl = PaymentUtility.isPaymentClosed() ? 1 : this.lockOf(FuncId.WARDROBE);
  }

  override onClose() {
    // Counterpart of watch() in onShow: without it the closed window would go on following
    // TravelModel.
    this.unwatchAll();
  }

  private lockOf(func: FuncId) {
    return this.getSystem(FuncModel).isUnlockFunc(func) ? 0 : 1;
  }
}
