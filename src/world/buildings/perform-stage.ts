import { RoomType } from '@/game/common/vocabulary';
import { Building } from './building';

/** Takes the place of the barbecue's stage while a show runs; between shows nothing of it is seen. */
export class PerformStage extends Building {
  override oInitalize() {
    this.gameMapType = RoomType.BBQ;
    for (const part of this.renderer.children) part.active = false;
  }
}
