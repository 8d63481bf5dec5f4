import type { Node } from '@engine/node';
import { ease, stopTweens, tween } from '@engine/tween';
import type { IEventHandler } from '@/framework/event-manager';
import { GameObject } from '@/framework/world/game-object';
import { EventType } from '@/game/common/vocabulary';
import { GameMapManager } from './game-map-manager';

/** In which the clouds close, and open. */
export const CLOUD_SECONDS = 0.4;

/** The clouds that hide the change from room to room. */
export class Transaction extends GameObject {
  leftCloud!: Node;
  rightCloud!: Node;

  override listEventInterests(): IEventHandler[] {
    return [
      { eventType: EventType.CLOUDS_CLOSE, callback: this.onCloudsClose },
      { eventType: EventType.CLOUDS_OPEN, callback: this.onCloudsOpen },
    ];
  }

  override onLoad() {
    super.onLoad();
    this.moveToFront();
  }

  /** The rooms may be there before the clouds. */
  override start() {
    if (this.getSystem(GameMapManager).isOpen) this.onCloudsOpen();
  }

  /** Also turns back clouds that are still opening. */
  private onCloudsClose() {
    void Zorv.audioManager.playOneShot('Room@Clouds');
    this.moveToFront();
    this.node.active = true;
    drift(this.leftCloud, 0);
    drift(this.rightCloud, 0);
  }

  private onCloudsOpen() {
    this.moveToFront();
    if (!this.node.active) return;
    drift(this.leftCloud, -this.leftCloud.width);
    drift(this.rightCloud, this.rightCloud.width).call(() => {
      this.node.active = false;
    });
  }

  private moveToFront() {
    this.node.parent?.add(this.node);
  }
}

function drift(cloud: Node, x: number) {
  stopTweens(cloud);
  return tween(cloud).to(CLOUD_SECONDS, { x, y: 0 }, ease.sineInOut);
}
