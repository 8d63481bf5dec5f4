/*
 * Shows one flower order as a piece of furniture, with a sign while it is locked, and a bubble and
 * up to three flower pictures once it is unlocked. The order is read afresh from StickModel by the
 * piece's id at each use, so notifications carry no state here and only trigger a redraw. Taps
 * either offer the unlock, open the window, or first ask the server for newer data.
 */
import type { Node } from '@engine/node';
import { Sprite } from '@engine/sprite';
import type { NodeTouch } from '@engine/touch';
import { GameSystem } from '@/framework/game-system';
import { playClick } from '@/framework/ui/play-click';
import type { NotificationInterest } from '@/framework/world/entity';
import { I18n } from '@/game/common/i18n';
import { EventType, UIName } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import { StickFlowerStatus } from '@/models/garden/orders/stick-flower-info';
import { StickModel } from '@/models/garden/orders/stick-model';
import { tellIfLong } from '@/services/awaited-answer';
import { BubbleActionType } from '@/world/bubbles/bubble-manager';
import { DoorFurniture } from '@/world/furniture/door-furniture';
import type { Furniture } from '@/world/furniture/furniture';
import { onClosedTap, writeSign } from './closed';

/** Asks for flowers, and shows those that the player has put in. */
export class Vase extends DoorFurniture {
  protected readonly icon = 'Common/icon_jh_chahua2';
  protected readonly window = UIName.GARDEN_VASE;
  protected override readonly bubbleAction = BubbleActionType.None;
  /** Lower than others have theirs: what stands behind stays in view. */
  protected override readonly bubbleOffset = { x: 0, y: -40 };

  constructor(...piece: ConstructorParameters<typeof Furniture>) {
    super(...piece);
    this.writeTip();
  }

  override listNotificationInterests(): NotificationInterest[] {
    return [
      { eventType: EventType.VASE_UPDATE, handler: this.onUpdate },
      { eventType: EventType.RESTAURANT_UPGRADE, handler: this.writeTip },
    ];
  }

  /**
   * Both the sign and the flower places are looked up by name under the node, so they are filled
   * in again after a change of skin.
   */
  override changeSkin(node: Node) {
    super.changeSkin(node);
    this.writeTip();
    this.onUpdate();
  }

  override onTouchEnd(touch?: NodeTouch) {
    touch?.stop();
    const { order } = this;
    if (!order.isUnlock) {
      onClosedTap(order, {
        cost: order.unlockCfg?.cost,
        buy: () => NetRequest.getInstance().reqGardenV2PreorderStickFlowerVase(order.buildingId),
      });
      return;
    }
    playClick();
    // The window opens at once if the known order can take flowers; otherwise the server is asked
    // before the player is turned away.
    if (order.canStick()) this.open();
    else void this.askForOrders();
  }

  override onBubbleTouchEnd(touch?: NodeTouch) {
    touch?.stop();
    playClick();
    // Unlike a tap on the vase itself, this opens the window without asking canStick, and on a
    // locked vase it does no more than click.
    if (this.order.isUnlock) this.open();
  }

  protected open() {
    void Zorv.uiManager.show(this.window, this.order, this.id, this.level);
  }

  /** A new day may have begun since the server said that there are no more today. */
  private async askForOrders() {
    // The reply is not read here. What counts is the order in StickModel after the wait, which the
    // getter fetches again.
    await tellIfLong(() => NetRequest.getInstance().reqGetGardenFlowerData());
    if (this.order.canStick()) this.open();
    else messages.toast(I18n.t('KEY_VASTLIMIT_01', this.order.getLeftRefreshTime()));
  }

  private writeTip() {
    const tip = this.node.find('LockedTip');
    if (!tip || this.order.isUnlock) return;
    const [level, hint, icon] = ['LockedLayout/Level', 'LockedLayout/Tip', 'LockedIcon'].map((part) => tip.find(part));
    writeSign({ level, tip: hint, icon }, this.order);
  }

  private onUpdate() {
    const { order } = this;
    if (!order.isUnlock) return;
    const hasOrder = order.canStick();
    this.wantBubble(hasOrder);
    // Pictures appear only for an order that can be stuck and has the status STICKED. In the other
    // cases the empty list clears all places.
    const isFull = hasOrder && order.status === StickFlowerStatus.STICKED;
    this.showFlowers(isFull ? order.getStickFlowerCondition().map(({ flowerConf }) => flowerConf?.SprigAssets) : []);
  }

  private showFlowers(pictures: readonly (string | undefined)[]) {
    for (const [index, place] of ['flower0', 'flower1', 'flower2'].entries()) {
      const node = this.node.find(place);
      const sprite = node?.get(Sprite);
      const picture = pictures[index];
      // Places without a picture are emptied, so no flower of an earlier order remains. With two
      // pictures, flower0 and flower1 are set and flower2 is cleared; a fourth picture would be
      // ignored.
      if (node && picture) Zorv.resourceManager.setSpriteFrameAsync(node, picture);
      else if (sprite) sprite.picture = null;
    }
  }

  private get order() {
    return GameSystem.get(StickModel).getStickFlower(this.id)!;
  }
}
