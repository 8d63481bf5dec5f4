import { UIBaseWindow } from '@/framework/ui/ui-base-window';

/** How the surf run is played. */
export class UIGameInstructionsWindow extends UIBaseWindow {
  protected override _assetConfig = { pkgName: 'UIActivity', resName: 'Explanation', bundleName: 'ui_activity_bundle' };
}
