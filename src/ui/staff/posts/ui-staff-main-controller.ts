/*
 * Lists the posts of the chosen room and decides where a press on one leads. Opening picks a tab,
 * the tab picks the room, and the sorted slots go to the bound window; a staff update sorts them
 * again for the same tab. A press goes by the state of the slot: unlocked posts lead to staff
 * windows, locked ones to what unlocks them.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { EventType, RoomType, UIName } from '@/game/common/vocabulary';
import { StaffModel } from '@/models/staff/staff-model';
import type { StaffSlotData } from '@/models/staff/staff-slot-data';
import { JumpUtil } from '@/ui/jump-util';

/**
 * The index is the tab number, so the order has to match the tabs.
 */
const ROOMS = [RoomType.KITCHEN, RoomType.BBQ, RoomType.GARDEN];

const isVacant = (slot: StaffSlotData) => slot.isEmpty() && slot.isUnlock();

/** The posts of one room and who has them. */
export class UIStaffMainController extends UIViewModel {
  /** The room's place among the tabs. */
  defaultTabCtrl = 0;
  staffSlots: readonly StaffSlotData[] = [];

  override listNotificationInterests() {
    return [
      { eventType: 'TabChanged', handler: this.onTabChanged },
      { eventType: 'slot', handler: this.onSlotClicked },
      { eventType: 'pools', handler: () => void Zorv.uiManager.show(UIName.STAFF_POOLS) },
    ];
  }

  /** Opens on a room where somebody is missing, the one asked for first. */
  override onShow(tab = 0) {
    // The requested tab is tried first and then all in order; that it occurs twice does no harm.
    // For tab 1 with a free post only in the garden the result is 2, and with none free it stays
    // 1.
    const tabs = [tab, ...ROOMS.keys()];
    this.onTabChanged(tabs.find((index) => this.slotsOf(index).some(isVacant)) ?? tab);
    this.on(EventType.UPDATE_STAFFS, this.showSlots, this);
  }

  override onClose() {
    this.defaultTabCtrl = 0;
    this.staffSlots = [];
  }

  private onTabChanged(tab: number) {
    // Set before the slots are fetched, because showSlots reads the tab from here.
    this.defaultTabCtrl = tab;
    this.showSlots();
  }

  /** Free posts come first, then those taken, then the locked ones. */
  private showSlots() {
    this.staffSlots = this.slotsOf(this.defaultTabCtrl).sort((a, b) => rankOf(b) - rankOf(a));
  }

  private slotsOf(tab: number) {
    return this.getSystem(StaffModel).getStaffSlots(ROOMS[tab]!);
  }

  private onSlotClicked(slot: StaffSlotData) {
    const { UnlockBuildingId } = slot.baseCfg;
    if (slot.isUnlock()) this.openPost(slot);
    else if (slot.isNeedBuildingUnlock()) {
      // The config gives furniture, level and room, while the window takes the room first.
      const [furnitureId, level, room] = UnlockBuildingId;
      void Zorv.uiManager.show(UIName.DECORATION, room, furnitureId, level);
    } else if (!slot.isNeedStaffUnlock()) void Zorv.uiManager.show(UIName.RESTAURANT_DETAILS);
  }

  /**
   * Expects an unlocked slot. Somebody in the post leads to the card; otherwise the model decides
   * between choosing from the present staff and the hiring board.
   */
  private openPost(slot: StaffSlotData) {
    if (slot.isHird()) void Zorv.uiManager.show(UIName.STAFF_UPGRADE, slot.staff!);
    else if (this.getSystem(StaffModel).isStaffWorking(slot)) void Zorv.uiManager.show(UIName.STAFF_REPLACE, slot);
    else JumpUtil.jump('StaffResume');
  }
}

function rankOf(slot: StaffSlotData) {
  const { Sort } = slot.baseCfg;
  if (!slot.isUnlock()) return Sort;
  // Higher ranks come first. With Sort 3 a free post gets 19,997 and a taken one 9,997, so within
  // both groups the lower Sort leads. The groups stay apart as long as Sort is below 5,000.
  return (slot.isHird() ? 10_000 : 20_000) - Sort;
}
