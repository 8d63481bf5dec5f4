/*
 * Offers actors for one slot of the stage and, for the selected actor, the programs to play.
 * Opening the list and every cast_changed event lead through showOffer, which sorts the actors and
 * selects the first; select then predicts incomes and fills the program fields. Clicks on programs
 * lead on to the details window, with the actor and slot if the program can be played.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { I18n } from '@/game/common/i18n';
import { ItemGetWayId, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { messages } from '@/game/widgets/messages';
import type { StaffData } from '@/models/staff/staff-data';
import { StaffModel } from '@/models/staff/staff-model';
import { StaffUtility, sorted } from '@/models/staff/staff-utility';
import { PerformModel } from '@/models/stage/perform-model';
import type { PerformProgramData } from '@/models/stage/perform-program-data';
import { findPost } from '@/services/staff-posts';

/** Choice of an actor and a program. */
export class UIPerformProgramListController extends UIViewModel {
  /** The first one is selected. */
  actors: readonly StaffData[] = [];
  /**
   * The selected actor's own program, locked or not, or null if none is found.
   */
  exclusiveProgram: PerformProgramData | null = null;
  /** What else the selected actor could play, what brings most first. */
  programs: readonly PerformProgramData[] = [];
  private _selectActor: StaffData | null = null;
  /**
   * Not used for the offer itself, only handed on to the details window.
   */
  private _slotId = 0;
  /** Programs that other actors play. */
  private _filterProgramIds: readonly number[] = [];

  override listNotificationInterests() {
    return [
      { eventType: 'cast_changed', handler: this.showOffer },
      { eventType: 'unlock_actor_clicked', handler: this.onActorClicked },
      { eventType: 'lock_actor_clicked', handler: this.onLockedActorClicked },
      { eventType: 'program_clicked', handler: this.onProgramClicked },
      { eventType: 'go', handler: () => void Utils.showItemGetWay(ItemGetWayId.PROGRAM_NOT_ENOUGH) },
    ];
  }

  override onShow(slotId: number, actors: readonly StaffData[], filterProgramIds: readonly number[]) {
    this._slotId = slotId;
    this.showOffer(actors, filterProgramIds);
  }

  override onClose() {
    this.actors = [];
    this.programs = [];
    this.exclusiveProgram = null;
    this._selectActor = null;
    this._slotId = 0;
    this._filterProgramIds = [];
  }

  /** The finest of the player's own who suit the theme of the day. */
  isRecommended(actor: StaffData, actors = this.actors) {
    const stage = this.getSystem(PerformModel);
    const suitable = actors.filter((candidate) => candidate.isUnlock && stage.isActorConformTheme(candidate));
    // More than one actor can pass: if the suitable ones have qualities 3, 5 and 5, both fives are
    // recommended.
    return suitable.includes(actor) && suitable.every(({ quality }) => quality <= actor.quality);
  }

  /** Also while the list is open: who has just got a post can play, and who has lost his leaves a program to others. */
  private showOffer(actors: readonly StaffData[], filterProgramIds: readonly number[]) {
    // Must be set before select, which leaves these programs out of the others.
    this._filterProgramIds = filterProgramIds;
    const rank = (actor: StaffData) => [
      Number(this.isRecommended(actor, actors)),
      Number(actor.isUnlock),
      actor.quality,
      actor.id,
    ];
    // The rank compares recommendation first, then ownership, quality and id. While sorting,
    // this.actors still holds the old list, so isRecommended is given the new one.
    this.actors = sorted(actors, rank);
    // The list must hold at least one actor, since select reads from it at once.
    this.select(this.actors[0]!);
  }

  private select(actor: StaffData) {
    const stage = this.getSystem(PerformModel);
    const own = stage.getProgramById(actor.performProgramId) ?? null;
    // The actor's own program is left out as well; it has its own place and would otherwise show
    // twice.
    const others = stage.getUnlockPrograms([...this._filterProgramIds, actor.performProgramId]);
    // The prediction is written into the program itself, replacing the one for the previous actor.
    // It has to come before the sorting below, which reads it.
    for (const program of own ? [own, ...others] : others) stage.predictIncome(program, actor);
    this._selectActor = actor;
    this.exclusiveProgram = own;
    this.programs = others.sort((a, b) => worthOf(b) - worthOf(a));
  }

  private onActorClicked(actor: StaffData) {
    // A locked actor cannot be selected; his clicks are answered by the other handler.
    if (actor.isUnlock) this.select(actor);
  }

  /** One of the player's own needs a post, not a preview. */
  private onLockedActorClicked({ id }: StaffData) {
    const staff = this.getSystem(StaffModel);
    const own = staff.getStaffById(id);
    if (own) {
      findPost(own);
      return;
    }
    const lists = [StaffUtility.getAlreadyOwnedStaff(), StaffUtility.getNotHavingStaff()] as const;
    // The staff list is rebuilt before the preview opens, so that the model is up to date by then.
    staff.staffHaveList = StaffUtility.getStaffListInfo(...lists).staffHaveList;
    void Zorv.uiManager.show(UIName.STAFF_PREVIEW, id);
  }

  private onProgramClicked(program: PerformProgramData) {
    // A locked program opens its details without actor and slot. One that another actor plays
    // brings only a message. Any other opens with the selected actor and the slot, ready to be
    // cast.
    if (!program.isUnlock) void Zorv.uiManager.show(UIName.PERFORM_PROGRAM_DETAILS, program);
    else if (this._filterProgramIds.includes(program.id)) messages.toast(I18n.t('KEY_UI_051'));
    else void Zorv.uiManager.show(UIName.PERFORM_PROGRAM_DETAILS, program, this._selectActor, this._slotId);
  }
}

/**
 * A prediction of 0 or none falls back to quality: a program with 500 coins counts 500, one with 0
 * coins and quality 3 counts 3.
 */
const worthOf = (program: PerformProgramData) => program.preDictCoins || program.baseCfg.Quality;
