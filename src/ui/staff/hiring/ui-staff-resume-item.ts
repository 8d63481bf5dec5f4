/*
 * Draws one cell of the hiring board. A place is either a number, which means a locked cell, or a
 * résumé, and the cell picks its page from that. The exported check makes the same distinction
 * outside the cell, so the window can search its items without drawing them.
 */
import type { PageController, UIButton, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { Advice, adviceAbout } from '@/ui/staff/advice';
import { showStaff } from '@/ui/staff/ui-staff-cell';
import type { BoardPlace } from './ui-staff-resume-controller';

/**
 * The values serve as page numbers of TypeControl, so their order has to match its pages.
 */
enum State {
  OPEN,
  HIRED,
  LOCKED,
}

/** A place on the hiring board. */
export class UIStaffResumeItem extends UIBaseSubView {
  @uiChild('TypeControl') private typeControl!: PageController;
  @uiChild('SuggestionsControl') private suggestionsControl!: PageController;
  @uiChild('lbUnlockLvl') private lbUnlockLvl!: UIText;
  @uiChild({ name: 'btnCheckResume', tells: 'resume' }) btnResumeDetails!: UIButton;

  override onShow(place: BoardPlace) {
    // A number carries no staff, so the rest is skipped and the suggestion page stays as it was.
    if (typeof place === 'number') {
      this.typeControl.page = State.LOCKED;
      this.lbUnlockLvl.fill({ count: place });
      return;
    }
    showStaff(this, place.staff!);
    this.typeControl.page = place.isHired || place.isEverHired ? State.HIRED : State.OPEN;
    this.suggestionsControl.page = adviceAbout(place.staff!);
    if (this.typeControl.page === State.OPEN) this.transition('t0').play();
  }
}

/**
 * The advice is asked for last, because a locked place has no staff to pass on.
 */
export function isNeeded(place: BoardPlace) {
  return typeof place !== 'number' && !place.isHired && !place.isEverHired && adviceAbout(place.staff!) !== Advice.NONE;
}
