/*
 * Shows a bubble on the jar when there is offline revenue worth a call, and opens the revenue
 * window if the LUCKY_CAT function is unlocked. The bubble is set from the model on construction
 * and from events afterwards. Taps are heard on the Body child instead of the whole node, which
 * has to be arranged again for each skin.
 */
import type { Node } from '@engine/node';
import { GameSystem } from '@/framework/game-system';
import { playClick } from '@/framework/ui/play-click';
import type { NotificationInterest } from '@/framework/world/entity';
import { EventType, FuncId, UIName } from '@/game/common/vocabulary';
import { FuncModel } from '@/models/functions/func-model';
import { OfflineRevenueModel } from '@/models/offline-revenue/offline-revenue-model';
import { DoorFurniture } from './door-furniture';
import type { Furniture } from './furniture';

/** Holds what the restaurant earned while the player was away. */
export class TipJar extends DoorFurniture {
  protected readonly icon = 'Common/icon_jh_zhaocai';
  protected readonly window = UIName.OFFLINE_REVENUE;
  protected override readonly bubbleOffset = { x: 0, y: 70 };

  constructor(...piece: ConstructorParameters<typeof Furniture>) {
    super(...piece);
    this.leaveTapsToBody();
    // The news of this may have come before the yard was there.
    this.onRevenueUpdate(GameSystem.get(OfflineRevenueModel).isWorthACall);
  }

  override listNotificationInterests(): NotificationInterest[] {
    return [{ eventType: EventType.OFFLINE_REVENUE_BUBBLE_UPDATE, handler: this.onRevenueUpdate }];
  }

  override changeSkin(node: Node) {
    super.changeSkin(node);
    // Runs after the base class has dealt with the new node, since the listener must sit on the
    // Body of the current skin.
    this.leaveTapsToBody();
  }

  protected open() {
    playClick();
    const isOpen = GameSystem.get(FuncModel).isUnlockFuncTips(FuncId.LUCKY_CAT);
    if (isOpen) this.openWindow();
  }

  private onRevenueUpdate(hasRevenue: boolean) {
    // While the function is locked the news is dropped, whether true or false, and the bubble
    // stays as it was.
    if (GameSystem.get(FuncModel).isUnlockFunc(FuncId.LUCKY_CAT)) this.wantBubble(hasRevenue);
  }

  private leaveTapsToBody() {
    // Both calls name the same handler and context, so off matches the earlier registration and a
    // tap on Body isn't handled twice.
    this.node.off('tap', this.onTouchEnd, this);
    this.node.find('Body')?.on('tap', this.onTouchEnd, this);
  }
}
