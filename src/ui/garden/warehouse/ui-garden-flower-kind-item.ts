/*
 * Fills one cell in the list of flower kinds from its FlowerData. Ownership picks the lock page,
 * while the result of saleOf chooses between the price button and the gift label, so the two are
 * decided independently. A tap on the button goes out as 'btn_purchase_flower', which the
 * controller of the store turns into a purchase.
 */
import type { PageController, UIButton, UILoader, UIPanel, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { textOf } from '@/game/common/text-of';
import { Utils } from '@/game/items/utils';
import type { FlowerData } from '@/models/garden/planting/flower-data';
import { SecretGardenModel } from '@/models/garden/planting/secret-garden-model';
import { showGoodsTag } from '@/ui/widgets/goods-tag';
import { saleOf } from './flower-sale';

/** A kind of flower that is bought: the player's own, or its price. */
export class UIGardenFlowerKindItem extends UIBaseSubView {
  @uiChild('LockCtrl') private lockCtrl!: PageController;
  @uiChild('pot') private pot!: UILoader;
  @uiChild('icon') private icon!: UILoader;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('lbGift') private lbGift!: UIText;
  @uiChild({ name: 'BtnUnlock', tells: 'btn_purchase_flower' }) private btnUnlock!: UIButton;
  @uiChild('discount') private discount!: UIPanel;

  override onShow(flower: FlowerData) {
    const { baseCfg, itemCfg } = flower;
    const sale = saleOf(flower);
    this.lockCtrl.page = this.getSystem(SecretGardenModel).isUnlockFlower(flower.id) ? 0 : 1;
    this.pot.url = Utils.getIconURL(baseCfg?.BoxAssets ?? '', 'UIGarden');
    this.icon.url = Utils.iconOf(itemCfg?.Icon);
    this.lbName.text = textOf(itemCfg?.Name);
    // Exactly one of the two is visible: the button for a kind with a sale, the label for one
    // without.
    this.btnUnlock.visible = sale !== null;
    this.lbGift.visible = sale === null;
    showGoodsTag(this.discount, sale?.goods);
    // Without a sale the button is hidden, so it needs no price or icon.
    if (!sale) return;
    this.btnUnlock.controller('BuyCtrl')!.page = 0;
    this.btnUnlock.title = String(sale.goods.getPrice());
    this.btnUnlock.icon = Utils.getItemMiniIconById(sale.currency);
  }
}
