/*
 * Opens the warehouse window with a sound of its own and drops the bubble that construction may
 * have raised.
 */
import { isQuiet, keepQuiet, Quiet } from '@/game/common/quiet';
import { UIName } from '@/game/common/vocabulary';
import { DoorFurniture } from '@/world/furniture/door-furniture';
import type { Furniture } from '@/world/furniture/furniture';

/** The flower market keeps what has been harvested. It calls once a day. */
export class Warehouse extends DoorFurniture {
  protected readonly icon = 'Common/icon_flower_2_19_2';
  protected readonly window = UIName.GARDEN_WAREHOUSE;

  constructor(...piece: ConstructorParameters<typeof Furniture>) {
    super(...piece);
    if (isQuiet(Quiet.WAREHOUSE)) return;
    this.wantBubble(true);
    // Marked as soon as the bubble is raised, so a piece built again while the mark holds gets
    // none.
    keepQuiet(Quiet.WAREHOUSE);
  }

  protected open() {
    Zorv.audioManager.playOneShot('Garden@Stash');
    this.openWindow();
    this.wantBubble(false);
  }
}
