import { setClass } from '@uikit';
import { bindable } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import type { ShopVipIds } from '@/game/common/vocabulary';
import { ShopModel } from '@/models/shop/shop-model';

/** Lies on a button as long as the player has none of the cards that its description names. */
export class UICardLock extends UIBaseSubView {
  override onConstruct() {
    super.onConstruct();
    this.show(Zorv.modelManager.getModel(ShopModel));
  }

  @bindable(ShopModel, 'vipList')
  protected showLock(shop: ShopModel) {
    const cards = (this.data as readonly ShopVipIds[]).flatMap((id) => shop.getVipCard(id) ?? []);
    // What needs a card that nobody sells is free.
    this.visible = cards.length > 0 && !cards.some(({ isPurchase }) => isPurchase);
  }
}

setClass('ui://Common/CardLock', UICardLock);
