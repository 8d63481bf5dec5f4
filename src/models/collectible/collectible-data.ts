import type { Point } from '@engine/geometry';
import { Configs } from '@/game/common/configs';
import type { CollectionLevelRow } from '@/game/common/rows';
import { kept } from '@/models/kept';

/** A decorative piece that adds to the restaurant's stats. */
export class CollectibleData {
  /** The player has put it up. */
  isActive = false;
  levelCfg: CollectionLevelRow | null = null;

  constructor(readonly id: number) {}

  @kept get baseCfg() {
    return Configs.get('Collection', this.id)!;
  }

  getPosition(): Point {
    const [x = 0, y = 0] = this.baseCfg.Coord;
    return { x, y };
  }
}
