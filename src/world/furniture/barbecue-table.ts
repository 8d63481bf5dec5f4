import type { Point } from '@engine/geometry';
import type { Node } from '@engine/node';
import type { NodeTouch } from '@engine/touch';
import { GameSystem } from '@/framework/game-system';
import type { NotificationInterest } from '@/framework/world/entity';
import { Configs } from '@/game/common/configs';
import { EventType, UIName } from '@/game/common/vocabulary';
import type { StaffData } from '@/models/staff/staff-data';
import { StaffModel } from '@/models/staff/staff-model';
import { hideEffect, showEffect } from '@/world/effects/part-effect';
import type { Table } from './table';
import { TeamTable } from './team-table';

const HIRE_BUBBLE_RISE = 100;

/** A side table. It opens with the first cook who works there. */
export class BarbecueTable extends TeamTable {
  protected readonly fadeSeconds = 0.1;

  constructor(...piece: ConstructorParameters<typeof Table>) {
    super(...piece);
    this.registerSeats();
    this.askForStaff();
  }

  override listNotificationInterests(): NotificationInterest[] {
    return [...super.listNotificationInterests(), { eventType: EventType.CREATE_STAFF_ONE, handler: this.onNewStaff }];
  }

  override changeSkin(node: Node) {
    super.changeSkin(node);
    this.askForStaff();
  }

  override onBubbleTouchEnd() {
    if (!this.isReady()) this.hire();
  }

  /** Without staff for this table, the tap leads to the hiring screen instead. */
  protected override onCleanBubbleTap(touch: NodeTouch) {
    if (this.isReady()) super.onCleanBubbleTap(touch);
    else this.hire();
  }

  override convertToBubblePosition(): Point {
    const { x, y } = super.convertToBubblePosition();
    return { x, y: y + HIRE_BUBBLE_RISE };
  }

  protected isReady(): boolean {
    return GameSystem.get(StaffModel).getStaffBySlotId(this.slotId) !== undefined;
  }

  protected startSmoke() {
    showEffect(this.node.find('CleanEffect'), 'yanwu');
    Zorv.audioManager.playOneShot('dasao');
  }

  protected stopSmoke() {
    hideEffect(this.node.find('CleanEffect'));
  }

  private hire() {
    void Zorv.uiManager.show(UIName.STAFF, 1);
  }

  private get slotId(): number {
    return Configs.get('Furniture', this.id)!.StaffSlotId;
  }

  private askForStaff() {
    if (this.level > 0 && !this.isReady()) this.emoji('Common/icon_jh_quzhaopin');
  }

  private onNewStaff(staff: StaffData | null | undefined) {
    if (staff?.slotId !== this.slotId) return;
    this.removeBubble();
    this.registerSeats();
  }
}
