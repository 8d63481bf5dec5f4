import { StaffComponentBase } from './staff-component-base';
import { GardenerState } from './staff-states';

/** Keeps the flowers company; the player does the work. */
export class GardenerComponent extends StaffComponentBase {
  override start() {
    this.fsm.add(GardenerState.Idle, () => this.owner.setAnimation('idle_1', true));
    this.changeState(GardenerState.Idle);
  }
}
