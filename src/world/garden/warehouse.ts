import { host } from '@engine/host';
import { UIName } from '@/game/common/vocabulary';
import { DoorFurniture } from '@/world/furniture/door-furniture';
import type { Furniture } from '@/world/furniture/furniture';

/** Milliseconds until which the day's call has been made. */
const CALLED_UNTIL = 'WarehouseTomorrow3AM';

/** The flower market keeps what has been harvested. It calls once a day. */
export class Warehouse extends DoorFurniture {
  protected readonly icon = 'Common/icon_flower_2_19_2';
  protected readonly window = UIName.GARDEN_WAREHOUSE;

  constructor(...piece: ConstructorParameters<typeof Furniture>) {
    super(...piece);
    if (host.clock.now() <= (Zorv.storage.get(CALLED_UNTIL) ?? 0)) return;
    this.wantBubble(true);
    if (this.isCalling) Zorv.storage.set(CALLED_UNTIL, Zorv.Utility.getTomorrow3AM().getTime());
  }

  protected open() {
    Zorv.audioManager.playOneShot('Garden@Stash');
    this.openWindow();
    this.wantBubble(false);
  }
}
