import { guardTaps } from '@/framework/tap-guard';
import { bridgeable } from '@/framework/ui/binding-markers';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { ReportLogger } from '@/game/channel/report-logger';
import { I18n } from '@/game/common/i18n';
import { EventType, ItemId, RedDotNames, RoomType, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import { messages } from '@/game/widgets/messages';
import { BagModel } from '@/models/bag/bag-model';
import type { StaffData } from '@/models/staff/staff-data';
import { StaffModel } from '@/models/staff/staff-model';
import { StaffUtility } from '@/models/staff/staff-utility';
import { PerformModel, type PerformShow } from '@/models/stage/perform-model';
import type { PerformProgramData } from '@/models/stage/perform-program-data';
import { type PerformSlotData, PerformSlotState } from '@/models/stage/perform-slot-data';
import type { PerformThemeData } from '@/models/stage/perform-theme-data';
import { oneAtATime } from '@/services/one-at-a-time';
import { GameMapManager } from '@/world/map/game-map-manager';
import { openProgramBook } from './open-program-book';
import { orderOf } from './slot-order';

enum StageState {
  CLOSED,
  OPEN,
  PLAYING,
}

const BARBECUE_TAB = 1;

/** Tonight's cast. Choices stay here until the player starts the show, and are lost when he closes the screen. */
export class UIPerformController extends UIViewModel {
  themeData: PerformThemeData | null = null;
  /** Copies, which the choices are written into. */
  slots: readonly PerformSlotData[] = [];
  /** Seconds until the last show ends. */
  leftPerformTime = 0;
  state = StageState.CLOSED;
  /** What is chosen, in the order in which it was. */
  private _performerQueue: readonly PerformShow[] = [];
  /** What was chosen when the screen closed beneath another window: the player has not left it, and will be back. */
  private _interrupted: readonly PerformShow[] = [];
  private once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'preformer', handler: this.onPerformerClicked },
      { eventType: 'btn_start_perform', handler: this.onStartClicked },
      { eventType: 'help', handler: () => void Zorv.uiManager.show(UIName.PERFORM_HELP, this.stage.dailyTheme) },
      { eventType: 'open_actor_list', handler: () => void Zorv.uiManager.show(UIName.STAFF, BARBECUE_TAB) },
      { eventType: 'open_lottery', handler: () => void Zorv.uiManager.show(UIName.PERFORM_LOTTERY) },
      { eventType: 'open_illustration', handler: openProgramBook },
    ];
  }

  override async onShow() {
    const { once } = this;
    this.watch(Zorv.modelManager.getModel(BagModel));
    this.on(EventType.SELECT_PERFORM_ACTORS, this.onSelected, this);
    this.on(EventType.UPDATE_STAFFS, this.onStaffsChanged, this);
    const isTold = await once(() => NetRequest.getInstance().reqPerformListV3());
    if (!isTold || once !== this.once) return;
    this.showStage();
    this.chooseAgain(this._interrupted);
  }

  override onClose() {
    this.unwatchAll();
    this.themeData = null;
    this.slots = [];
    this._interrupted = Zorv.uiManager.isTop() ? this._performerQueue : [];
    this._performerQueue = [];
    this.state = StageState.CLOSED;
    this.leftPerformTime = 0;
    this.once = oneAtATime();
  }

  @bridgeable(BagModel, 'items')
  protected onBridgeableTickets(bag: BagModel) {
    const price = this.stage.lotteryCfg?.CostNum ?? 1;
    const isEnough = bag.getItemNumsById(ItemId.PERFORM_TICKET) >= price;
    RedDotManager.getInstance().setStatus(RedDotNames.PERFORM_LOTTERY, isEnough);
  }

  private get stage() {
    return this.getSystem(PerformModel);
  }

  private showStage() {
    this.themeData = this.stage.dailyTheme;
    this.leftPerformTime = this.stage.leftPerformTime;
    this.slots = this.stage.getSlots().map((slot) => slot.copy());
    if (this.slots.some(({ isPerforming }) => isPerforming)) this.state = StageState.PLAYING;
    else this.state = this.slots.some(({ isUnlock }) => isUnlock) ? StageState.OPEN : StageState.CLOSED;
  }

  // Choosing

  private onPerformerClicked(slot: PerformSlotData) {
    if (slot.status === PerformSlotState.Empty) this.openPrograms(slot);
  }

  /** Who loses his post leaves his place in the show to another. */
  private onStaffsChanged() {
    const cast = this._performerQueue;
    if (cast.some(({ staffData }) => !staffData.isWorking)) {
      this._performerQueue = [];
      this.showStage();
      this.chooseAgain(cast);
    }
    Zorv.uiManager.get(UIName.PERFORM_PROGRAM_LIST)?.notify('cast_changed', this.freeActors(), this.takenPrograms());
  }

  /** Some may have lost their post to a newcomer. */
  private chooseAgain(cast: readonly PerformShow[]) {
    if (this.state !== StageState.OPEN) return;
    for (const { slotData, staffData, programData } of cast) {
      const isFree = this.freeActors().some(({ objectId }) => objectId === staffData.objectId);
      if (isFree) this.onSelected(slotData.id, staffData, programData);
    }
  }

  private freeActors() {
    const isTaken = ({ objectId }: StaffData) =>
      this.stage.checkPerformingById(objectId) ||
      this._performerQueue.some(({ staffData }) => staffData.objectId === objectId);
    return StaffUtility.getShowingActors().filter((actor) => !isTaken(actor));
  }

  private takenPrograms() {
    return [...this._performerQueue.map(({ programData }) => programData.id), ...this.stage.getPerformingProgramIds()];
  }

  private openPrograms({ id }: PerformSlotData) {
    const actors = this.freeActors();
    if (actors.some(({ isUnlock }) => isUnlock)) {
      void Zorv.uiManager.show(UIName.PERFORM_PROGRAM_LIST, id, actors, this.takenPrograms());
    } else messages.toast(this.tellHowToGetActors());
  }

  /** Whoever hires another while every post is taken only replaces somebody: he needs the furniture that opens a post. */
  private tellHowToGetActors() {
    const staff = this.getSystem(StaffModel);
    const [actor] = staff.getWorkingActors();
    if (!actor) return I18n.t('ShowListNoPerform');
    const posts = staff.getStaffSlots(RoomType.BBQ).filter((post) => post.isEmpty() && post.checkStaffExist(actor.id));
    const closed = posts.find((post) => post.isNeedBuildingUnlock());
    if (!closed || posts.some((post) => post.isUnlock())) return I18n.t('KEY_STAGE_CAST_FULL');
    const [furniture, level] = closed.baseCfg.UnlockBuildingId;
    return I18n.t('KEY_STAGE_POST_CLOSED', Utils.getFurnitureName(furniture!, level!));
  }

  private onSelected(slotId: number, staffData: StaffData, programData: PerformProgramData) {
    const slotData = this.slots.find(({ id }) => id === slotId);
    if (!slotData) return;
    slotData.update(orderOf(slotId, staffData, programData), PerformSlotState.Waiting, 0);
    this._performerQueue = [...this._performerQueue, { staffData, programData, slotData }];
    this.slots = [...this.slots];
    this.leftPerformTime = this.stage.leftPerformTime;
  }

  // Starting

  private onStartClicked() {
    if (this._performerQueue.length) void this.once(() => this.start());
    else if (this.slots[0]) this.openPrograms(this.slots[0]);
  }

  private async start() {
    const { view } = this;
    const shows = this._performerQueue;
    const orders = shows.map(({ slotData, staffData, programData }) => orderOf(slotData.id, staffData, programData));
    if (!(await NetRequest.getInstance().reqPerformShowTimeV3(orders)) && !(await this.hasBegun())) return;
    ReportLogger.count('PerformanceClaim');
    this.emit(EventType.START_PERFORM, this.stage.getPerformingQueue());
    // Whoever has left the stage in the meantime stays where he is. Whoever has come from elsewhere wants to see the show.
    if (view !== this.view) return;
    this.closeUI();
    // Where the button was, the main screen has its own: whoever taps it twice wants to see the show.
    guardTaps('replaced');
    const map = this.getSystem(GameMapManager);
    if (!map.isCurrentMap(RoomType.BBQ)) map.switch(RoomType.BBQ);
  }

  /** The answer may have been lost on its way. */
  private async hasBegun() {
    await NetRequest.getInstance().reqPerformListV3();
    return this.stage.isPerforming();
  }
}
