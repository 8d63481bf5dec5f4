/*
 * Draws one piece of a furniture set from the level and the state that the set's controller
 * prepared.
 */
import type { PageController, UILoader, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseButtonView } from '@/framework/ui/ui-base-button-view';
import { I18n } from '@/game/common/i18n';
import { Utils } from '@/game/items/utils';
import { isWithinReach, showCost } from './furniture-offer';
import type { SkinLevel } from './ui-building-skin-controller';

/** One piece of a set. */
export class UIBuildingSkinItem extends UIBaseButtonView {
  @uiChild('Icon') private loader!: UILoader;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('lbLv') private lbUnlock!: UIText;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('UnlockState') private unlockState!: PageController;
  @uiChild('QualityCtrl') private qualityCtrl!: PageController;

  override onShow({ level, state }: SkinLevel) {
    this.loader.url = Utils.iconOf(level.Icon, 'Icons');
    this.lbName.text = I18n.t(level.Name);
    // This page comes from the controller and depends on the whole set: for a level within reach
    // it is 1 in a set on sale, 0 in a locked one and 2 in an owned one.
    this.stateCtrl.page = state;
    // Worked out from the level itself, because state alone does not tell whether it is within
    // reach.
    this.unlockState.page = isWithinReach(level) ? 1 : 0;
    this.lbUnlock.text = Utils.getRestaurantStarLevelName(level.Unlockrank);
    this.qualityCtrl.page = level.Quality - 1;
    showCost(this, level);
  }
}
