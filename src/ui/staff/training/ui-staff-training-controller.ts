import { bridgeable } from '@/framework/ui/binding-markers';
import type { Count } from '@/game/common/records';
import { UIName } from '@/game/common/vocabulary';
import { BagModel } from '@/models/bag/bag-model';
import type { StaffData } from '@/models/staff/staff-data';
import { oneAtATime } from '@/services/one-at-a-time';
import { noSteps, type StatSteps, shownStats } from '@/ui/staff/stat-steps';
import { UIStaffPageController } from '@/ui/staff/ui-staff-page-controller';
import { train, trainingCost } from './train';

enum Level {
  GROWING,
  /** All stars are earned; only a promotion leads further. */
  PROMOTION,
  HIGHEST,
}

/** One more star for somebody of the staff. */
export class UIStaffTrainingController extends UIStaffPageController {
  levelType = Level.GROWING;
  staffAttrList: StatSteps = noSteps;
  upgradeCost: readonly Count[] = [];
  /** The last training has succeeded. */
  isTrained = false;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      ...super.listNotificationInterests(),
      { eventType: 'btn_training', handler: this.onBtnTrainingClicked },
      { eventType: 'btn_promotion', handler: () => void Zorv.uiManager.show(UIName.STAFF_PROMOTION, this.staffData!) },
    ];
  }

  override onShow(staff: StaffData) {
    this.isTrained = false;
    this.open(staff);
    this.watch(Zorv.modelManager.getModel(BagModel));
  }

  protected override display(staff: StaffData) {
    super.display(staff);
    if (staff.level < staff.maxLevel) this.levelType = Level.GROWING;
    else this.levelType = staff.hasPromotion() ? Level.PROMOTION : Level.HIGHEST;
    this.staffAttrList = {
      current: shownStats(staff, staff.baseStats.values()),
      next: shownStats(staff, staff.getNextStats()),
    };
    this.upgradeCost = trainingCost(staff);
  }

  /** The cost tells how much of it the player has. */
  @bridgeable(BagModel, 'items')
  protected onBridgeableItems() {
    this.upgradeCost = trainingCost(this.staffData!);
  }

  /** Meanwhile the player may have gone on to somebody else. */
  private async onBtnTrainingClicked() {
    const staff = this.staffData!;
    if ((await this.once(() => train(staff))) && this.staffData === staff) this.isTrained = true;
  }
}
