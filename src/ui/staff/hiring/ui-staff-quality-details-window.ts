/*
 * Lists the qualities to be found, each with its range of scores. The binding ties qualityList to
 * the list, and renderRange draws a cell per entry.
 */
import type { UIList, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { type QualityRange, UIStaffQualityDetailsController } from './ui-staff-quality-details-controller';

export class UIStaffQualityDetailsWindow extends UIBaseWindow {
  @bindable(UIStaffQualityDetailsController, 'qualityList')
  @uiChild({ name: 'list', onRender: () => renderRange })
  protected list!: UIList<QualityRange>;

  protected override _assetConfig = { pkgName: 'UIEmployee', resName: 'QualityDetails' };
}

/**
 * Quality 3 with scores from 100 to 200 gives page 2 and "100~200".
 */
function renderRange({ quality, minServiceScore, maxServiceScore }: QualityRange, cell: UIPanel) {
  cell.controller('quality.QualityCtrl')!.page = quality - 1;
  cell.child<UIText>('lbServiceScore')!.text = `${minServiceScore}~${maxServiceScore}`;
}
