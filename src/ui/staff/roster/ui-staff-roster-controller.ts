/*
 * Builds the list of the roster, those the player has and those still to be found, and rebuilds it
 * when the staff or their outfits change. Setting staffListData is what makes the window redraw.
 * Taps lead on to recruitment, to the staff window, or to the details or preview of one employee.
 * Opening the roster may also start the training tutorial.
 */
import { GameSystem } from '@/framework/game-system';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { EventType, GuideKey, RoomType, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import type { StaffData } from '@/models/staff/staff-data';
import { StaffModel } from '@/models/staff/staff-model';
import { type RosterCell, StaffUtility } from '@/models/staff/staff-utility';
import { TaskModel } from '@/models/tasks/task-model';
import { TutorialManager } from '@/services/tutorial-manager';
import { JumpUtil } from '@/ui/jump-util';
import { trainingCost } from '@/ui/staff/training/train';
import { GameMapManager } from '@/world/map/game-map-manager';

/** The main task from which on the player is shown how to train. */
const TRAINING_TASK = 65;
/** Tabs of the posts. */
const tabs: Partial<Record<RoomType, number>> = { [RoomType.KITCHEN]: 0, [RoomType.BBQ]: 1 };
/**
 * Stands for every map without an entry in tabs, not for the garden alone.
 */
const GARDEN_TAB = 2;

/** Nobody is led to a button that only asks him for more coins. */
function canPayFirstTraining() {
  const trainee = GameSystem.get(StaffModel).getFirstTrainee();
  // With nobody to train there is nothing to pay, so the answer is true. The cost already includes
  // the discount.
  return !trainee || Utils.checkItemEnough(trainingCost(trainee));
}

/** Everybody the player has, and the special ones still to be found. */
export class UIStaffRosterController extends UIViewModel {
  /** Three cells make a row. */
  staffListData: readonly RosterCell[] = [];

  override listNotificationInterests() {
    return [
      { eventType: 'btn_recruitment', handler: () => JumpUtil.jump('StaffResume') },
      { eventType: 'btn_management', handler: this.onBtnManagementClicked },
      { eventType: 'staff', handler: this.onStaffClicked },
    ];
  }

  override onShow() {
    // Filled before the listeners are added, so the list is there without waiting for an event.
    this.updateStaffInfo();
    this.on(EventType.UPDATE_STAFFS, this.updateStaffInfo, this);
    this.on(EventType.STAFF_SKIN_NOT_ACTIVE, this.updateStaffInfo, this);
    const task = this.getSystem(TaskModel).currentTaskInfo;
    // Task 64 starts nothing, task 65 and later ones do. Without a current task nothing starts
    // either. The cost is checked last, once the task has passed.
    if (task && task.id >= TRAINING_TASK && canPayFirstTraining())
      TutorialManager.getInstance().onTutorialStart(GuideKey.STAFF_UPGRADE);
  }

  override onClose() {
    this.staffListData = [];
  }

  private updateStaffInfo() {
    const lists = [StaffUtility.getAlreadyOwnedStaff(), StaffUtility.getNotHavingStaff()] as const;
    const { staffData, staffHaveList } = StaffUtility.getStaffListInfo(...lists);
    // The model gets the grouped list of owned staff on each rebuild, so that code outside this
    // window can read it.
    this.getSystem(StaffModel).staffHaveList = staffHaveList;
    this.staffListData = staffData;
  }

  private onBtnManagementClicked() {
    void Zorv.uiManager.show(UIName.STAFF, tabs[this.getSystem(GameMapManager).gameMapType] ?? GARDEN_TAB);
  }

  private onStaffClicked({ objectId, id }: StaffData) {
    // The details are opened by objectId, which somebody not yet found lacks, so the preview is
    // opened by id instead.
    if (objectId) void Zorv.uiManager.show(UIName.STAFF_DETAILS, objectId);
    else void Zorv.uiManager.show(UIName.STAFF_PREVIEW, id);
  }
}
