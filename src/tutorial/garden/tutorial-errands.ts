/*
 * Leads the player to a piece in the garden and through the windows that follow: the orders, the
 * vases and the wishing bottle. The opening part of a lesson ends with a tap on the piece; after
 * that, showing and closing windows drive it. Closing the last window finishes the lesson and
 * names the next, so the orders lead to the vases, these to the wishing bottle, and that to the
 * breeding of flowers.
 */
import { UIManager } from '@/framework/ui/ui-manager';
import type { Entity } from '@/framework/world/entity';
import { EntityType, FurnitureId, GuideKey, GuideStepId, RoomType, UIName } from '@/game/common/vocabulary';
import { WishingBottleModel } from '@/models/garden/gardening-level/wishing-bottle-model';
import { TutorialStep, type WindowInterest } from '@/tutorial/tutorial-step';
import type { UIGardenWishWindow } from '@/ui/garden/gardening-level/ui-garden-wish-window';
import type { UIGardenOrderItem } from '@/ui/garden/orders/phone/ui-garden-order-item';
import type { UIGardenOrderWindow } from '@/ui/garden/orders/phone/ui-garden-order-window';
import type { UIGardenVaseWindow } from '@/ui/garden/orders/vase/ui-garden-vase-window';
import type { UIGardenNewFlowerWindow } from '@/ui/garden/planting/ui-garden-new-flower-window';

/** Something in the garden that calls with a bubble. */
abstract class TutorialErrand extends TutorialStep {
  /** Resolves once the player has tapped the bubble, or the piece where there is none. */
  protected async pointAtPiece(id: FurnitureId, record: string) {
    // The piece is looked up after the way to the garden, so that the answer fits what stands
    // there on arrival.
    await this.goTo(RoomType.GARDEN);
    const piece = Zorv.entityManager.getEntityByTypeAndId(EntityType.FURNITURE, id) as Entity | null;
    await this.pointAtWorld(piece?.bubble ?? piece?.node, { saves: record }, RoomType.GARDEN);
  }
}

/** Flowers are ordered by phone. */
export class TutorialGardenCounterOrder extends TutorialErrand {
  /**
   * Set with the first farewell, so that later rewards do not bring it again.
   */
  private isPaid = false;

  constructor() {
    super(GuideStepId.GARDEN_COUNTER_ORDER);
  }

  override listUIEventHandler(): WindowInterest[] {
    return [
      { eventType: UIManager.EVENT_SHOW, uiName: UIName.GARDEN_ORDER, handler: this.pointAtOrder },
      { eventType: UIManager.EVENT_CLOSE, uiName: UIName.REWARDS, handler: this.pointAtClose },
      {
        eventType: UIManager.EVENT_CLOSE,
        uiName: UIName.GARDEN_ORDER,
        // This does not ask whether an order was served, so a player without enough flowers gets
        // on to the vases as well.
        handler: () => this.finish(GuideKey.GARDEN_MIX_FLOWER),
      },
    ];
  }

  async execute() {
    await this.talk(16068, true);
    await this.pointAtPiece(FurnitureId.WORKBENCH, 'GuideGardenCounterOrder');
  }

  /** Without enough flowers for any of them, the player looks around and leaves. */
  private async pointAtOrder() {
    const { list } = Zorv.uiManager.get(UIName.GARDEN_ORDER) as UIGardenOrderWindow;
    // The first order that can be served now. If the answers are no, no, yes, the place is 2; if
    // there is no yes, it is -1, and the player only gets the remark.
    const place = list.items.findIndex((order) => order.canGetRewards());
    if (place < 0) return this.remark(16069);
    // The cell is fetched when the button is looked for, not beforehand, and a place without a
    // cell gives no button.
    const findButton = () => list.cellAt<UIGardenOrderItem>(place)?.btnConfirm;
    await this.pointAt(UIName.GARDEN_ORDER, findButton, { talk: 16069, pause: 0.5 });
  }

  private async pointAtClose() {
    // Rewards may also be closed while something else is in front, and then nothing is said. The
    // flag is set before the talk, so a second closing in the middle of it is turned away.
    if (this.isPaid || !this.isInFront(UIName.GARDEN_ORDER)) return;
    this.isPaid = true;
    await this.talk(16070);
    await this.pointAt(UIName.GARDEN_ORDER, (orders: UIGardenOrderWindow) => orders.btnClose, { pause: 0.5 });
  }
}

/** Guests wish for flowers in the vases. */
export class TutorialGardenMixFlower extends TutorialErrand {
  constructor() {
    super(GuideStepId.GARDEN_MIX_FLOWER);
  }

  override listUIEventHandler(): WindowInterest[] {
    return [
      { eventType: UIManager.EVENT_SHOW, uiName: UIName.GARDEN_VASE, handler: this.showAround },
      {
        eventType: UIManager.EVENT_CLOSE,
        uiName: UIName.GARDEN_VASE,
        handler: () => this.finish(GuideKey.GARDEN_WISH_POOL),
      },
    ];
  }

  async execute() {
    await this.talk(16074, true);
    // The rest of the lesson starts when the tap on the vase has opened its window.
    await this.pointAtPiece(FurnitureId.VASE_BEGIN, 'GuideGardenMixFlower');
  }

  private async showAround() {
    await this.pointAt(UIName.GARDEN_VASE, (vase: UIGardenVaseWindow) => vase.btnRefresh, { talk: 16076 });
    await this.talk(16077);
    await this.pointAt(UIName.GARDEN_VASE, (vase: UIGardenVaseWindow) => vase.btnClose);
  }
}

/** Shows how to raise the gardening level, once enough flowers are sold. */
export class TutorialGardenWishPool extends TutorialErrand {
  constructor() {
    super(GuideStepId.GARDEN_WISH_POOL);
  }

  override listUIEventHandler(): WindowInterest[] {
    const { GARDEN_WISH, GARDEN_NEW_FLOWER } = UIName;
    return [
      { eventType: UIManager.EVENT_SHOW, uiName: GARDEN_WISH, handler: this.pointAtUpgrade },
      { eventType: UIManager.EVENT_CLOSE, uiName: GARDEN_WISH, handler: this.onWishClosed },
      { eventType: UIManager.EVENT_SHOW, uiName: GARDEN_NEW_FLOWER, handler: this.pointAtGrow },
      {
        eventType: UIManager.EVENT_CLOSE,
        uiName: GARDEN_NEW_FLOWER,
        // The breeding lesson does nothing by itself at its start and waits for the growing room
        // to be shown. So it is named only here, after the new flower and its button, and not on
        // the ways out that end without a flower.
        handler: () => this.finish(GuideKey.GARDEN_BREED),
      },
    ];
  }

  /** Who has not sold enough flowers yet is shown this another day. */
  async execute() {
    if (!this.getSystem(WishingBottleModel).canRise()) {
      this.finish();
      return;
    }
    await this.lockScreen(0.5);
    await this.pointAtPiece(FurnitureId.WISHING_BOTTLE, 'GuideGardenWishPool');
  }

  private pointAtUpgrade() {
    const findButton = (wish: UIGardenWishWindow) => wish.btnUpgradeGardening;
    void this.pointAt(UIName.GARDEN_WISH, findButton, { talk: 16071, pause: 0.1 });
  }

  /** The new level brings a flower. Without it, there is nothing more to show yet. */
  private async onWishClosed() {
    // The new flower can appear a little after this window has gone, so its absence means
    // something only after a pause. If it is open by then, its own closing ends the lesson.
    await this.pause(2);
    if (!Zorv.uiManager.isOpen(UIName.GARDEN_NEW_FLOWER)) this.finish();
  }

  private pointAtGrow() {
    const findButton = (flower: UIGardenNewFlowerWindow) => flower.btnGrow;
    void this.pointAt(UIName.GARDEN_NEW_FLOWER, findButton, { talk: 16114, pause: 1 });
  }
}
