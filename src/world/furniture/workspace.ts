/*
 * Switches the counter's Effect node on when a chef starts to prepare and off when the work ends,
 * both through one method that filters by staff id.
 */
import type { NotificationInterest } from '@/framework/world/entity';
import { EmployeeId, EventType } from '@/game/common/vocabulary';
import { Furniture } from './furniture';

/** The counter lights up while one of the chefs gets things ready there. */
export class Workspace extends Furniture {
  override listNotificationInterests(): NotificationInterest[] {
    return [
      { eventType: EventType.CHEF_PREPARE_START, handler: this.onPrepareStart },
      { eventType: EventType.CHEF_PREPARE_END, handler: this.onPrepareEnd },
    ];
  }

  private onPrepareStart(staffId: number) {
    this.light(staffId, true);
  }

  private onPrepareEnd(staffId: number) {
    this.light(staffId, false);
  }

  private light(staffId: number, isOn: boolean) {
    // The events carry any staff id; all but CHEF_QIQI give null here and leave the light as it
    // is.
    const effect = staffId === EmployeeId.CHEF_QIQI ? this.node.find('Effect') : null;
    if (effect) effect.active = isOn;
  }
}
