/*
 * Reads the pool levels from the config when shown, and turns each into a quality with its range
 * of scores.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { Configs } from '@/game/common/configs';

export interface QualityRange {
  quality: number;
  minServiceScore: number;
  maxServiceScore: number;
}

/** The best people that the head hunter finds at each level. */
export class UIStaffQualityDetailsController extends UIViewModel {
  qualityList: readonly QualityRange[] = [];

  override onShow() {
    // Levels aren't merged, so two with the same MaxQuality give two entries.
    this.qualityList = Configs.get('StaffPoolLevel')!.map(({ MaxQuality, MinAttr, MaxAttr }) => ({
      quality: MaxQuality,
      minServiceScore: MinAttr,
      maxServiceScore: MaxAttr,
    }));
  }

  override onClose() {
    this.qualityList = [];
  }
}
