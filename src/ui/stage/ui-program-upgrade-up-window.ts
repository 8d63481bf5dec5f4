/*
 * Shows the program that its controller received, with its stars and gain left to the shared
 * helpers and a page of its own for a new one.
 */
import type { PageController, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIMomentWindow } from '@/game/widgets/ui-moment-window';
import { gainOf, showProgram } from './show-program';
import { UIProgramUpgradeUpController } from './ui-program-upgrade-up-controller';

export class UIProgramUpgradeUpWindow extends UIMomentWindow {
  @uiChild('NewCtrl') private newCtrl!: PageController;
  @uiChild('lbProgramDesc') private lbProgramDesc!: UIText;

  protected override _assetConfig = { pkgName: 'UIPerform', resName: 'ProgramUpgradeUp' };

  @bindable(UIProgramUpgradeUpController, 'program')
  protected showProgram({ program, isNew }: UIProgramUpgradeUpController) {
    if (!program) return;
    // Calls the imported function, not this method, which has the same name.
    showProgram(this.view, program);
    this.newCtrl.page = isNew ? 1 : 0;
    this.lbProgramDesc.text = gainOf(program);
  }
}
