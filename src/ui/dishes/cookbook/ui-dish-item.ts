/*
 * Draws one dish of the book's ordinary tabs from its config, its current level and its state. The
 * base class keeps the dish and calls updateInfo on showing and again when that dish changes, so
 * every call must set all parts anew, whatever the cell showed before.
 */
import type { PageController, UILoader, UIProgressBar, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { I18n } from '@/game/common/i18n';
import { Utils } from '@/game/items/utils';
import type { DishData } from '@/models/dishes/dish-data';
import { StatManager } from '@/world/stats/stat-manager';
import { UIDishCell } from './ui-dish-cell';

enum State {
  LOCKED,
  MISSING,
  OWNED,
}

/** A dish of the truck or the barbecue. */
export class UIDishItem extends UIDishCell {
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('Icon') private icon!: UILoader;
  @uiChild('QualityCtrl') private qualityCtrl!: PageController;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('StarLvCtrl') private starLvCtrl!: PageController;
  @uiChild('Price.lbNums') private lbPrice!: UIText;
  @uiChild('Taste.lbNums') private lbTaste!: UIText;
  @uiChild('lbSales') private lbSales!: UIText;
  @uiChild('UnlockReward') private unlockReward!: PageController;
  @uiChild('barExp') private barExp!: UIProgressBar;
  @uiChild('barExp.stateCtrl') private barState!: PageController;

  protected override updateInfo(dish: DishData) {
    const { ID, Rank, Unlockrank, Pic, Name, UnlockReward } = dish.config;
    const { Price, Taste, Star } = dish.levelCfg;
    const isUnlocked = Utils.checkTargetUnlock(Unlockrank);
    // Ranks count from 1 and pages from 0: rank 2 is page 1.
    this.qualityCtrl.page = Rank - 1;
    this.starLvCtrl.page = Star;
    // Owning comes first, so the unlock rank matters just for dishes that are missing.
    this.stateCtrl.page = dish.isExist() ? State.OWNED : isUnlocked ? State.MISSING : State.LOCKED;
    this.unlockReward.page = dish.unlockReward ? 1 : 0;
    this.lbNums.text = String(UnlockReward);
    this.setGLoaderUrl(this.icon, Pic);
    this.lbName.text = I18n.t(Name);
    // The price passes through the stats and is rounded up, so 12.1 shows as 13.
    this.lbPrice.text = String(Math.ceil(this.getSystem(StatManager).getCookbookPriceValue(ID, Price)));
    this.lbTaste.text = String(Taste);
    this.lbSales.fill({ nums: dish.sales });
    this.showExperience(dish);
  }

  private showExperience({ exp, fullLevel, levelCfg }: DishData) {
    this.barState.page = fullLevel ? 1 : 0;
    // At full level the bar is drawn as 100 of 100 and no longer depends on experience or Cost.
    this.barExp.max = fullLevel ? 100 : levelCfg.Cost;
    this.barExp.value = fullLevel ? 100 : exp;
  }
}
