import { UIBaseWindow } from '@/framework/ui/ui-base-window';

/** Shows how one stroke of the finger serves many plots. */
export class UIGardenFlowerDragGuideWindow extends UIBaseWindow {
  protected override _assetConfig = { pkgName: 'UIGarden', resName: 'DragGuide' };
}
