/*
 * Keeps a program and the player's count of its notes, and turns a tap on upgrade into a request.
 * The count follows the bag while the window is open. Enough notes lead to the server and then to
 * the result window; too few lead to the ways of getting more.
 */
import { bridgeable } from '@/framework/ui/binding-markers';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { ItemGetWayId, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { BagModel } from '@/models/bag/bag-model';
import type { PerformProgramData } from '@/models/stage/perform-program-data';
import { oneAtATime } from '@/services/one-at-a-time';

/** A program rises for notes of its own, and brings more. */
export class UIProgramUpgradeController extends UIViewModel {
  program: PerformProgramData | null = null;
  /** Notes that the player has for it. */
  programNums = 0;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [{ eventType: 'btnUpgrade_clicked', handler: this.onUpgradeClicked }];
  }

  override onShow(program: PerformProgramData) {
    this.program = program;
    // Comes after the program is set, because onBridgeableNotes skips the bag as long as there is
    // none.
    this.watch(Zorv.modelManager.getModel(BagModel));
  }

  override onClose() {
    this.unwatchAll();
    this.program = null;
  }

  @bridgeable(BagModel, 'items')
  protected onBridgeableNotes(bag: BagModel) {
    if (this.program) this.programNums = bag.getItemNumsById(this.program.baseCfg.ItemId);
  }

  private onUpgradeClicked() {
    const { program, programNums } = this;
    if (!program) return;
    // The same test with the same count greys the button in the window, yet a tap on a grey button
    // is still answered here.
    if (program.canUpgrade(programNums)) void this.once(() => this.upgrade(program));
    else void Utils.showItemGetWay(ItemGetWayId.PROGRAM_NOT_ENOUGH);
  }

  private async upgrade(program: PerformProgramData) {
    // Without a successful reply the window stays open and nothing else happens.
    if (!(await NetRequest.getInstance().reqPerformProgramUpgradeV3(program.id))) return;
    void Zorv.uiManager.show(UIName.PERFORM_PROGRAM_UPGRADE_UP, program);
    // The one that is still opening stays.
    Zorv.uiManager.closeAll();
  }
}
