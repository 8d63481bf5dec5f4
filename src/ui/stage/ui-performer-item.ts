/*
 * Draws one slot: its state, the level that unlocks it, the running show and the time until it
 * ends. The slot holds only ids, so the actor and the program are looked up in their models each
 * time the cell is shown, and the income is predicted afresh.
 */
import type { PageController, UIButton, UILoader, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { I18n } from '@/game/common/i18n';
import { Utils } from '@/game/items/utils';
import { StaffModel } from '@/models/staff/staff-model';
import { PerformModel } from '@/models/stage/perform-model';
import { type PerformSlotData, PerformSlotState } from '@/models/stage/perform-slot-data';
import { TweenUtil } from '@/services/tween-util';

/** A slot of the stage: who plays what there, or what opens it. */
export class UIPerformerItem extends UIBaseSubView {
  @uiChild({ name: 'btnAdd', tells: 'preformer' }) protected btnAdd!: UIButton;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('UnlockRestaurantLv.lbLv') private lbLv!: UIText;
  @uiChild('lbIncome') private lbIncome!: UIText;
  @uiChild('lbActorName') private lbActorName!: UIText;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('lbDescription') private lbDescription!: UIText;
  @uiChild('icon.icon') private icon!: UILoader;
  @uiChild('lbShowtime') private lbShowtime!: UIText;

  override onShow(slot: PerformSlotData) {
    // The status serves as page number, so PerformSlotState and the pages of StateCtrl must keep
    // the same order.
    this.stateCtrl.page = slot.status;
    // A slot without a config counts as level 0.
    this.lbLv.fill({ lvl: Utils.getRestaurantStarLevelName(slot.slotCfg?.UnlockLv ?? 0) });
    this.showShow(slot);
    const isShowing = slot.status === PerformSlotState.Showing;
    // With an end at 5000 and a server time of 4700, 300 are left. Server time is used so that the
    // device's clock does not matter. Any other state passes 0, so the countdown is set anew on
    // every showing.
    TweenUtil.guiCountdown(this.lbShowtime, isShowing ? slot.endTime - Zorv.timeSync.getServerTime() : 0);
  }

  private showShow({ actorUniqueId, programId }: PerformSlotData) {
    const stage = this.getSystem(PerformModel);
    const actor = this.getSystem(StaffModel).getStaffByObjectId(actorUniqueId);
    const program = stage.getProgramById(programId);
    // An empty slot has no actor or program; the fields below then stay untouched.
    if (!actor || !program) return;
    // Meanwhile, the same program may have been predicted for somebody else.
    stage.predictIncome(program, actor);
    this.icon.url = Utils.getIconURL(actor.picture, 'Icons');
    this.lbActorName.text = I18n.t(actor.name);
    this.lbName.text = I18n.t(program.baseCfg.Name);
    this.lbDescription.text = I18n.t(program.baseCfg.Desc);
    // Read in the same run as the prediction above, with no wait between them, so the amount
    // belongs to this actor.
    this.lbIncome.fill({ wage: program.preDictCoins });
  }
}
