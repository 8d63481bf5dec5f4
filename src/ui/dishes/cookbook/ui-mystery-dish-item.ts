/*
 * Draws a dish of the mystery tab, with its sale on top of the usual facts. The base class calls
 * updateInfo on showing and when the dish changes, so buying it turns the cell to its owned page.
 * What it costs, and whether it can be had at all, comes from the dish source.
 */
import type { PageController, UIButton, UILoader, UIPanel, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { I18n } from '@/game/common/i18n';
import { Utils } from '@/game/items/utils';
import type { DishData } from '@/models/dishes/dish-data';
import { showGoodsTag } from '@/ui/widgets/goods-tag';
import { isDishOffered, saleOf } from './dish-source';
import { UIDishCell } from './ui-dish-cell';

/**
 * Pages of the button: a price in a currency of the game, or a way that leads elsewhere.
 */
enum Purchase {
  PRICED,
  ELSEWHERE,
}

/** A dish that nobody can research: its price, or the way to it, until the player has it. */
export class UIMysteryDishItem extends UIDishCell {
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('icon') private icon!: UILoader;
  @uiChild('QualityCtrl') private qualityCtrl!: PageController;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('StarLvCtrl') private starLvCtrl!: PageController;
  @uiChild('UnlockReward') private unlockReward!: PageController;
  @uiChild('Price.lbNums') private lbPrice!: UIText;
  @uiChild('Taste.lbNums') private lbTaste!: UIText;
  @uiChild('lbSales') private lbSales!: UIText;
  @uiChild('btnUnlock') private btnUnlock!: UIButton;
  @uiChild('btnUnlock.BuyCtrl') private buyCtrl!: PageController;
  @uiChild('discount') private discount!: UIPanel;

  protected override updateInfo(dish: DishData) {
    const { Rank, Pic, Name, UnlockReward } = dish.config;
    const { Price, Taste, Star } = dish.levelCfg;
    this.qualityCtrl.page = Rank - 1;
    this.starLvCtrl.page = Star;
    this.stateCtrl.page = dish.isExist() ? 1 : 0;
    this.unlockReward.page = dish.unlockReward ? 1 : 0;
    this.lbNums.text = String(UnlockReward);
    this.setGLoaderUrl(this.icon, Pic);
    this.lbName.text = I18n.t(Name);
    this.lbSales.fill({ nums: dish.sales });
    this.lbPrice.text = String(Price);
    this.lbTaste.text = String(Taste);
    this.showSale(dish);
  }

  private showSale(dish: DishData) {
    // An owned dish has no sale here, even if the shop still lists it.
    const sale = dish.isExist() ? null : saleOf(dish);
    this.buyCtrl.page = sale ? Purchase.PRICED : Purchase.ELSEWHERE;
    // Hidden for a gift that is not on sale now; dishes of other kinds keep the button.
    this.btnUnlock.visible = isDishOffered(dish);
    // Stands before the return, so the tag is also brought up to date for a dish without a sale.
    showGoodsTag(this.discount, sale?.goods);
    if (!sale) return;
    this.btnUnlock.title = String(sale.goods.getPrice());
    this.btnUnlock.icon = Utils.getItemMiniIconById(sale.currency);
  }
}
