import { BaseController } from '@/framework/base-controller';
import type { Piece } from '@/game/common/records';
import { EventType } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { CameraUtility } from '@/world/map/camera-utility';

/** Buys furniture and changes what is in use, whoever asks for it, and shows the player where it stands. */
export class FurnitureSystem extends BaseController {
  override onInit() {
    this.on(EventType.PURCHASE_OF_FURNITURE, this.onEventPurchaseOfFurniture, this);
    this.on(EventType.USE_BUILDING, this.onEventUseFurniture, this);
  }

  private async onEventPurchaseOfFurniture(pieces: Piece[]) {
    if (await NetRequest.getInstance().reqPurchaseOfFurniture(pieces)) showPieces(pieces);
  }

  private async onEventUseFurniture(pieces: Piece[]) {
    if (await NetRequest.getInstance().reqUseFurniture(pieces)) showPieces(pieces);
  }
}

function showPieces(pieces: readonly Piece[]) {
  CameraUtility.toBuilding(pieces.map(({ id }) => id));
}
