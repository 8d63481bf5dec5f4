/*
 * Prepares what the upgrade window displays for one employee: stats now and after the next level,
 * the cost of training, and whether a training has succeeded. `display` derives all figures from
 * the employee and runs again when a successor takes the post, while a change in the bag renews
 * the cost alone. Button events either open other windows or start a training.
 */
import { bridgeable } from '@/framework/ui/binding-markers';
import type { Count } from '@/game/common/records';
import { EventType, UIName } from '@/game/common/vocabulary';
import { BagModel } from '@/models/bag/bag-model';
import type { StaffData } from '@/models/staff/staff-data';
import type { StaffSkinData } from '@/models/staff/staff-skin-data';
import { oneAtATime } from '@/services/one-at-a-time';
import { openSkill } from '@/ui/staff/skill-skins';
import { noSteps, type StatSteps, shownStats } from '@/ui/staff/stat-steps';
import { train, trainingCost } from '@/ui/staff/training/train';
import { UIStaffCardController } from '@/ui/staff/ui-staff-card-controller';

/** Somebody with a post, or waiting for one. */
export class UIStaffUpgradeController extends UIStaffCardController {
  upgradeStats: StatSteps = noSteps;
  upgradeCost: readonly Count[] = [];
  /** The last training has succeeded. */
  isTrained = false;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      ...super.listNotificationInterests(),
      { eventType: 'upgrade', handler: this.onBtnUpgradeClicked },
      { eventType: 'replace', handler: () => void Zorv.uiManager.show(UIName.STAFF_REPLACE, this.staffData!) },
      { eventType: 'dismissal', handler: () => void Zorv.uiManager.show(UIName.STAFF_DISMISSAL, [this.staffData!]) },
      { eventType: 'skill', handler: (skin: StaffSkinData) => openSkill(skin) },
    ];
  }

  override onShow(staff: StaffData) {
    // Clears the success of an earlier showing, so that it is not celebrated again for whoever is
    // opened now.
    this.isTrained = false;
    this.open(staff);
    this.on(EventType.REPLACE_STAFF, this.onReplaceStaff, this);
    this.watch(Zorv.modelManager.getModel(BagModel));
  }

  protected override display(staff: StaffData) {
    super.display(staff);
    this.upgradeStats = {
      current: shownStats(staff, staff.baseStats.values()),
      next: staff.level < staff.maxLevel ? shownStats(staff, staff.getNextStats()) : [],
    };
    this.upgradeCost = trainingCost(staff);
  }

  /** The cost tells how much of it the player has. */
  @bridgeable(BagModel, 'items')
  protected onBridgeableItems() {
    // Needs `staffData`, which is why `onShow` opens the employee before it starts to watch the
    // bag.
    this.upgradeCost = trainingCost(this.staffData!);
  }

  /**
   * The window stays open and goes on with the successor.
   */
  private onReplaceStaff(_former: StaffData, successor: StaffData) {
    this.display(successor);
  }

  private async onBtnUpgradeClicked() {
    // Kept from before the wait, since a replacement may change `staffData` while the training
    // runs. The comparison afterwards keeps one person's success from being celebrated on another.
    const staff = this.staffData!;
    if ((await this.once(() => train(staff))) && this.staffData === staff) this.isTrained = true;
  }
}
