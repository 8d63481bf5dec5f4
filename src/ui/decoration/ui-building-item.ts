/*
 * Draws one level of a piece as a button in its row, after a delay that the row passes in. The
 * cell that the decoration window was asked to lead to is marked and flickers. If the target has a
 * listener, it then hears where that cell is on the screen.
 */
import { scheduler } from '@engine/scheduler';
import type { PageController, UILoader, UIObject, UIRect, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseButtonView } from '@/framework/ui/ui-base-button-view';
import { I18n } from '@/game/common/i18n';
import type { FurnitureLevelRow } from '@/game/common/rows';
import { Utils } from '@/game/items/utils';
import { FirstDrawing } from '@/game/widgets/first-drawing';
import { TweenUtil } from '@/services/tween-util';
import { ownershipOf, showCost } from './furniture-offer';

/** The level of a piece that the decoration window was opened for. */
export interface JumpTarget {
  furnitureId: number;
  level: number;
  /** Hears where on the screen its cell is. */
  onScroll?: (place: UIRect) => void;
}

/**
 * Wait before the marked cell's place is measured, because its row may still be scrolling or
 * laying out its cells.
 */
const SETTLE_SECONDS = 0.2;

/** One level of a piece of furniture. */
export class UIBuildingItem extends UIBaseButtonView {
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('Icon') private loader!: UILoader;
  @uiChild('n24') private mark!: UIObject;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('QualityCtrl') private qualityCtrl!: PageController;
  @uiChild('ShowCtrl') private showCtrl!: PageController;
  private readonly drawing = new FirstDrawing(this);

  /** `target`: where the window was asked to lead, if anywhere. */
  override onShow(level: FurnitureLevelRow, delay: number, isMarked: boolean, target?: JumpTarget) {
    this.drawing.draw(delay, () => this.display(level, isMarked, target));
  }

  private display(level: FurnitureLevelRow, isMarked: boolean, target?: JumpTarget) {
    this.lbName.text = I18n.t(level.Name);
    this.loader.url = Utils.getFurnitureIcon(level.ClassId, level.Level) ?? '';
    // The Ownership number is used directly as the page, so both have to keep the same order.
    this.stateCtrl.page = ownershipOf(level);
    this.qualityCtrl.page = level.Quality - 1;
    showCost(this, level);
    // Set in both cases, so that a cell drawn again for another level loses an earlier mark.
    this.showCtrl.page = isMarked ? 1 : 0;
    if (!isMarked) return;
    TweenUtil.flicker(this.mark);
    const { onScroll } = target ?? {};
    // The place is worked out when the wait is over, not when it begins, so the listener gets the
    // position at that time.
    if (onScroll) scheduler.after(SETTLE_SECONDS, () => onScroll(Utils.guideToGlobalRect(this)), this);
  }
}
