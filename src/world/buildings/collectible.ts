/*
 * Shows one collectible in its room and turns the Addition entries of its level into stat
 * modifiers. Id, room and skin are set from the data first, then the bonuses are added under this
 * building as their source.
 */
import type { IEventHandler } from '@/framework/event-manager';
import { Configs } from '@/game/common/configs';
import { EventType } from '@/game/common/vocabulary';
import type { CollectibleData } from '@/models/collectibles/collectible-data';
import { StatModifier, StatModType } from '@/world/stats/stat';
import { StatManager } from '@/world/stats/stat-manager';
import { Building } from './building';

const ADDS = 1;
const TYPES: Record<number, StatModType> = { 1: StatModType.Flat, 2: StatModType.Percent };

/** A collectible that the player has put up. Its bonuses hold for the whole restaurant. */
export class Collectible extends Building {
  private data!: CollectibleData;

  /** Furniture has smaller numbers. */
  static buildingId(collectibleId: number): number {
    // Collectible 7 becomes building 7000007.
    return collectibleId * 1_000_000 + collectibleId;
  }

  override listEventInterests(): IEventHandler[] {
    // Replaces the list of Building, so a collectible does not react to BUILDING_CHANGE_SKIN.
    return [{ eventType: EventType.COLLECTIBLE_UPGRADE, callback: this.onEventUpgrade }];
  }

  override oInitalize(data: CollectibleData) {
    this.data = data;
    this.id = Collectible.buildingId(data.id);
    this.gameMapType = data.baseCfg.Scen;
    this.setSkin(data.baseCfg.SkinAssets);
    this.initStats();
  }

  initStats() {
    for (const [attributeId, value] of this.data.levelCfg?.Addition ?? []) {
      const attribute = Configs.get('Attribute', attributeId);
      if (!attribute) continue;
      // ModType 1 keeps the sign, every other turns it, so that 50 counts as -50. Likewise every
      // Type but 1 and 2 is read as TenThousandth.
      const signed = attribute.ModType === ADDS ? value : -value;
      const type = TYPES[attribute.Type] ?? StatModType.TenThousandth;
      this.getSystem(StatManager).addModifier(attribute.ID, new StatModifier(signed, type, this));
    }
  }

  private onEventUpgrade(data: CollectibleData) {
    if (data.id === this.data.id) this.initStats();
  }
}
