import type { PageController, UIList } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import type { Count } from '@/game/common/records';
import { Utils } from '@/game/items/utils';
import { UIMixDetailCell } from './ui-mix-detail-cell';
import { UIMixGamDetailsController } from './ui-mix-gam-details-controller';

const showItem = () => (item: Count) => {
  playClick();
  void Utils.showItemDetails(item);
};

export class UIMixGamDetailsWindow extends UIBaseWindow {
  @bindable(UIMixGamDetailsController, 'stateCtrl') @uiChild('StateCtrl') protected stateCtrl!: PageController;
  @bindable(UIMixGamDetailsController, 'bentoList')
  @uiChild({ name: 'BentoItem.list', classType: UIMixDetailCell, onClick: showItem })
  protected bentoList!: UIList<Count>;
  @bindable(UIMixGamDetailsController, 'luckyList')
  @uiChild({ name: 'LuckyItem.list', classType: UIMixDetailCell, onClick: showItem })
  protected luckyList!: UIList<Count>;

  protected override _assetConfig = { pkgName: 'UIResearch', resName: 'MixGamDetails' };
}
