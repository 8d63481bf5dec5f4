import { scheduler } from '@engine/scheduler';
import { BaseController } from '@/framework/base-controller';
import { GameSystem } from '@/framework/game-system';
import type { Piece } from '@/game/common/records';
import { EntityType, EventType, type FurnitureId } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { oneAtATime } from '@/services/one-at-a-time';
import type { Furniture } from '@/world/furniture/furniture';
import { CameraUtility } from '@/world/map/camera-utility';
import { GameMapManager } from '@/world/map/game-map-manager';
import { CLOUD_SECONDS } from '@/world/map/transaction';

const SECONDS_TO_SEE = 2.5;

/** Buys furniture and changes what is in use, whoever asks for it, and shows the player where it stands. */
export class FurnitureSystem extends BaseController {
  /** Ids and levels of what is being paid for. */
  private readonly onOrder = new Set<string>();
  private readonly once = oneAtATime();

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
      await this.deliver(pieces, () => NetRequest.getInstance().reqPurchaseOfFurniture(pieces));
    } finally {
      for (const piece of order) this.onOrder.delete(piece);
    }
  }

  private async onEventUseFurniture(pieces: Piece[]) {
    await this.deliver(pieces, () => NetRequest.getInstance().reqUseFurniture(pieces));
  }

  /** Orders do not wait for each other, but the player is told when one is long in coming. */
  private async deliver(pieces: Piece[], order: () => Promise<unknown>) {
    if (await this.once(order, pieces)) showPieces(pieces);
  }
}

/** The first one has landed and been seen when the camera comes back. */
function showPieces(pieces: readonly Piece[]) {
  const ids = pieces.map(({ id }) => id);
  const map = GameSystem.get(GameMapManager);
  const { gameMapType: room } = map;
  CameraUtility.toBuilding(ids, () => {
    CameraUtility.comeBackAfter(SECONDS_TO_SEE);
    if (!map.isCurrentMap(room)) scheduler.after(CLOUD_SECONDS, () => land(ids));
  });
}

/** Once more for the player: clouds hid the room when the pieces came. */
function land(ids: readonly FurnitureId[]) {
  for (const id of ids) {
    const piece = Zorv.entityManager.getEntityByTypeAndId(EntityType.FURNITURE, id) as Furniture | null;
    piece?.playBornEffect();
  }
}
