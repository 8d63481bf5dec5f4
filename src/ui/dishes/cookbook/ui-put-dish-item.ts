/*
 * Draws one dish of a set when its turn comes: onShow hands the drawing over with a delay, and
 * whether the player owns the dish is looked up when the callback runs. Picture, quality and stars
 * appear for missing dishes too; just the name and the state differ.
 */
import type { PageController, UILoader, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { I18n } from '@/game/common/i18n';
import { FirstDrawing } from '@/game/widgets/first-drawing';
import type { DishData } from '@/models/dishes/dish-data';

const UNKNOWN = '？？？';

/** A dish of a set: its name only for those who have it. */
export class UIPutDishItem extends UIBaseSubView {
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('icon') private icon!: UILoader;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('QualityCtrl') private qualityCtrl!: PageController;
  @uiChild('StarLvCtrl') private starLvCtrl!: PageController;
  private readonly drawing = new FirstDrawing(this);

  override onShow(dish: DishData, delay: number) {
    this.drawing.draw(delay, () => {
      this.lbName.text = dish.isExist() ? I18n.t(dish.config.Name) : UNKNOWN;
      this.setGLoaderUrl(this.icon, dish.config.Pic);
      this.stateCtrl.page = dish.isExist() ? 1 : 0;
      // Ranks count from 1 and pages from 0, so rank 3 turns to page 2.
      this.qualityCtrl.page = dish.config.Rank - 1;
      this.starLvCtrl.page = dish.levelCfg.Star;
    });
  }
}
