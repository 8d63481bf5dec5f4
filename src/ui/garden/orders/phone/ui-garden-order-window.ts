/*
 * Lists the phone orders as cards and sets the refresh buttons by how many refreshes the day has
 * seen. A new `orderList` from the controller redraws both. Cards of new orders slide in one after
 * the other, and `arrived` remembers which have done so, for scrolling and for playing them again
 * once the rewards window closes.
 */
import type { PageController, UIButton, UIList } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { UIManager } from '@/framework/ui/ui-manager';
import { GameConfigUtil } from '@/game/common/game-config';
import { UIName } from '@/game/common/vocabulary';
import type { GardenOrderInfo } from '@/models/garden/orders/garden-order-info';
import { showPrice } from '@/ui/widgets/show-price';
import { turnButton } from '@/ui/widgets/turn-button';
import { UIGardenOrderController } from './ui-garden-order-controller';
import { UIGardenOrderItem } from './ui-garden-order-item';

const SECONDS_BETWEEN_CARDS = 0.1;

export class UIGardenOrderWindow extends UIBaseWindow {
  @uiChild({
    name: 'list',
    classType: UIGardenOrderItem,
    onRender: (window: UIGardenOrderWindow) => window.showOrder,
  })
  list!: UIList<GardenOrderInfo>;
  @uiChild('BtnClose') btnClose!: UIButton;
  @uiChild({ name: 'btnRefresh', tells: 'refresh' }) protected btnRefresh!: UIButton;
  @uiChild({ name: 'btnGemRefresh', tells: 'refresh' }) private btnGemRefresh!: UIButton;
  @uiChild('RefreshCtrl') private refreshCtrl!: PageController;
  @uiChild('btnRefresh.StateCtrl') private refreshLook!: PageController;
  /** Cards that have come in since the orders last changed. One that is scrolled back does not come in again. */
  private readonly arrived = new Set<GardenOrderInfo>();

  protected override _assetConfig = { pkgName: 'UIGarden', resName: 'Order' };

  override onShow() {
    super.onShow();
    Zorv.eventManager.on(UIManager.EVENT_CLOSE, this.onWindowClosed, this);
  }

  override onClose() {
    // Needs the same method and target as in `onShow`, or the closed window would go on hearing
    // about others.
    Zorv.eventManager.off(UIManager.EVENT_CLOSE, this.onWindowClosed, this);
    super.onClose();
  }

  @bindable(UIGardenOrderController, 'orderList')
  protected onBindableOrderList(orders: UIGardenOrderController) {
    const { orderList, todayRefreshNums, todayRefreshMaxNums, gemPrice } = orders;
    // Null until the first answer of the server, so there is nothing to draw yet.
    if (!orderList) return;
    // Emptied before the list gets its items, because drawing the cards fills it again.
    this.arrived.clear();
    this.list.items = orderList;

    const { free, ads } = GameConfigUtil.dailyPhoneTask;
    // The gem button takes over once free refreshes and videos are both used up; with 1 free and 3
    // videos that is from the fourth refresh on.
    showPrice(this.refreshCtrl, todayRefreshNums < free + ads ? 0 : 1, 1, this.btnGemRefresh);
    turnButton(this.refreshLook, todayRefreshNums < free ? 1 : 0, this.btnRefresh);
    this.btnGemRefresh.title = String(gemPrice);
    this.btnGemRefresh.enabled = todayRefreshNums < todayRefreshMaxNums;
  }

  /** Only what is new moves, one card after the other. */
  private showOrder(order: GardenOrderInfo, card: UIGardenOrderItem) {
    card.show(order);
    const entrance = card.transition('t0');
    if (!order.needPlayAnimation || this.arrived.has(order)) {
      entrance.stop();
      return;
    }
    // The size is read before the order is added: the first card starts at once, the second after
    // 0.1 seconds, the third after 0.2.
    entrance.play({ delay: SECONDS_BETWEEN_CARDS * this.arrived.size });
    this.arrived.add(order);
  }

  /** The rewards of an order have covered the one that came in its place. */
  private onWindowClosed(name: string) {
    if (name !== UIName.REWARDS) return;
    for (const order of this.arrived) {
      // A card that is out of view may have no cell, and is passed over.
      this.list.cellAt(this.list.items.indexOf(order))?.transition('t0').play();
    }
  }
}
