import { BaseController } from '@/framework/base-controller';
import type { Piece } from '@/game/common/records';
import { EventType } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { CameraUtility } from '@/world/map/camera-utility';

const SECONDS_TO_SEE = 2.5;

/** Buys furniture and changes what is in use, whoever asks for it, and shows the player where it stands. */
export class FurnitureSystem extends BaseController {
  /** Ids and levels of what is being paid for. */
  private readonly onOrder = new Set<string>();

  override onInit() {
    this.on(EventType.PURCHASE_OF_FURNITURE, this.onEventPurchaseOfFurniture, this);
    this.on(EventType.USE_BUILDING, this.onEventUseFurniture, this);
  }

  /** What is on order already is not paid for twice. */
  private async onEventPurchaseOfFurniture(pieces: Piece[]) {
    const order = pieces.map(({ id, level }) => `${id}.${level}`);
    if (order.some((piece) => this.onOrder.has(piece))) return;
    for (const piece of order) this.onOrder.add(piece);
    try {
      if (await NetRequest.getInstance().reqPurchaseOfFurniture(pieces)) showPieces(pieces);
    } finally {
      for (const piece of order) this.onOrder.delete(piece);
    }
  }

  private async onEventUseFurniture(pieces: Piece[]) {
    if (await NetRequest.getInstance().reqUseFurniture(pieces)) showPieces(pieces);
  }
}

/** The first one has landed and been seen when the camera comes back. */
function showPieces(pieces: readonly Piece[]) {
  CameraUtility.toBuilding(
    pieces.map(({ id }) => id),
    () => CameraUtility.comeBackAfter(SECONDS_TO_SEE),
  );
}
