/*
 * Opens the toy machine's window on a tap and raises its bubble while the player has enough lucky
 * coins. The coins are checked once on construction and again on BAG_UPDATE. Taps also need a
 * finished tutorial; the bubble does not.
 */
import { GameSystem } from '@/framework/game-system';
import { playClick } from '@/framework/ui/play-click';
import type { NotificationInterest } from '@/framework/world/entity';
import { EventType, FuncId, ItemId, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { FuncModel } from '@/models/functions/func-model';
import { GuideModel } from '@/models/guide/guide-model';
import { DoorFurniture } from './door-furniture';
import type { Furniture } from './furniture';

/** The toy machine, for lucky coins. */
export class GameConsole extends DoorFurniture {
  protected readonly icon = 'Common/icon_niudanbi';
  protected readonly window = UIName.GAME_CONSOLE;
  protected override readonly bubbleOffset = { x: -30, y: 70 };

  constructor(...piece: ConstructorParameters<typeof Furniture>) {
    super(...piece);
    // Must follow super(), because the icon that wantBubble reads is a field set only after that
    // call returns.
    this.onBagUpdate();
  }

  override listNotificationInterests(): NotificationInterest[] {
    return [{ eventType: EventType.BAG_UPDATE, handler: this.onBagUpdate }];
  }

  protected open() {
    // Checked before the click sound, so a tap during the tutorial stays silent.
    if (!Zorv.modelManager.getModel(GuideModel)!.isNewbieGuideDone()) return;
    playClick();
    const isOpen = GameSystem.get(FuncModel).isUnlockFuncTips(FuncId.LUCKY_GAME);
    if (isOpen) this.openWindow();
  }

  private onBagUpdate() {
    const isOpen = GameSystem.get(FuncModel).isUnlockFunc(FuncId.LUCKY_GAME);
    if (isOpen) this.wantBubble(Utils.checkItemEnough(ItemId.LUCKY_COIN));
  }
}
