import { UIName } from '@/game/common/vocabulary';
import { DoorFurniture } from '@/world/furniture/door-furniture';
import type { Furniture } from '@/world/furniture/furniture';

/** The telephone on it always has an order. */
export class Workbench extends DoorFurniture {
  protected readonly icon = 'Common/icon_jh_chahua';
  protected readonly window = UIName.GARDEN_ORDER;

  constructor(...piece: ConstructorParameters<typeof Furniture>) {
    super(...piece);
    this.wantBubble(true);
  }

  /** Ignores taps: only its bubble reacts. */
  override onTouchEnd() {}

  protected open() {
    Zorv.audioManager.playOneShot('Garden@Order');
    this.openWindow();
  }
}
