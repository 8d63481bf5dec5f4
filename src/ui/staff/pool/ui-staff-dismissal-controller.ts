/*
 * Dismisses the employees it was opened with and shows what was paid back for them. Opening works
 * out the refund for display; the dismissal event then sends the request, closes the windows
 * concerned and shows the rewards from the reply.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import type { Count } from '@/game/common/records';
import { UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import type { StaffData } from '@/models/staff/staff-data';
import { oneAtATime } from '@/services/one-at-a-time';

/** Says goodbye to one employee or to several, and what comes back for them. */
export class UIStaffDismissalController extends UIViewModel {
  /** A text key; '' for several. */
  staffName = '';
  rewards: readonly Count[] = [];
  private staffs: readonly StaffData[] = [];
  /**
   * Shared by all dismissal events, so that a second press does not start another request beside a
   * running one.
   */
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [{ eventType: 'dismissal', handler: () => void this.once(() => this.dismiss()) }];
  }

  override onShow(staffs: readonly StaffData[]) {
    const [first] = staffs;
    this.staffs = staffs;
    this.staffName = staffs.length === 1 ? first!.name : '';
    this.rewards = refundFor(staffs);
  }

  override onClose() {
    this.staffs = [];
    this.rewards = [];
  }

  private async dismiss() {
    const ids = this.staffs.map(({ objectId }) => objectId);
    const [first] = ids;
    // Nobody is left after onClose, so a late event ends here.
    if (first === undefined) return;
    const net = NetRequest.getInstance();
    // View and card are noted before the wait, because other windows may have opened by the time
    // the reply comes.
    const { view } = this;
    const card = Zorv.uiManager.get(UIName.STAFF_UPGRADE);
    const reply = await (ids.length === 1 ? net.reqStaffDismissal(first) : net.reqStaffDismissalBatch(ids));
    if (!reply) return;
    this.closeUI(view);
    // The card is closed only if it is still the one from before the request.
    if (card && Zorv.uiManager.get(UIName.STAFF_UPGRADE) === card) await Zorv.uiManager.close(UIName.STAFF_UPGRADE);
    await Utils.showRewards(reply.rewardChangeInfo);
  }
}

/**
 * Adds up equal items over all employees: 5 and 3 of item 1 become a single entry of 8. Entries
 * keep the order in which their items first appeared, and an employee without levelCfg adds
 * nothing.
 */
function refundFor(staffs: readonly StaffData[]): Count[] {
  const refund = new Map<number, number>();
  for (const [, id, nums] of staffs.flatMap(({ levelCfg }) => levelCfg?.FireReturn ?? [])) {
    refund.set(id, (refund.get(id) ?? 0) + nums);
  }
  return [...refund].map(([id, nums]) => ({ id, nums }));
}
