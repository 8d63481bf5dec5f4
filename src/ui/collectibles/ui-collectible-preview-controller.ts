/*
 * Groups the level rows of a collectible by quality for the preview window.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { Configs } from '@/game/common/configs';
import type { CollectionLevelRow } from '@/game/common/rows';
import type { CollectibleData } from '@/models/collectibles/collectible-data';

/** One quality of a collectible. */
export interface QualityGroup {
  /**
   * The same record in each group; what differs between qualities is in the rows.
   */
  baseData: CollectibleData;
  /** Its first row. */
  level: CollectionLevelRow;
  list: readonly CollectionLevelRow[];
  isMaxQuality: boolean;
}

/** Everything that a collectible can become. */
export class UICollectiblePreviewController extends UIViewModel {
  previewList: readonly QualityGroup[] = [];

  override onShow(collectible: CollectibleData) {
    const rows = Configs.list('CollectionLevel', 'ID', collectible.id);
    // Each quality once, in ascending order: 2, 1, 1, 2 becomes 1, 2. The numeric comparison
    // matters, as the default sort would put 10 before 2.
    const qualities = [...new Set(rows.map(({ Quali }) => Quali))].sort((a, b) => a - b);
    this.previewList = qualities.map((quality) => {
      const list = rows.filter(({ Quali }) => Quali === quality);
      // The first row exists, because each quality was taken from these rows. Without rows there
      // are no groups at all.
      return { baseData: collectible, level: list[0]!, list, isMaxQuality: quality === qualities.at(-1) };
    });
  }

  override onClose() {
    this.previewList = [];
  }
}
