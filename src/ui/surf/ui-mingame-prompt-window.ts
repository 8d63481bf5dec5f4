/*
 * Asks the player in the middle of a surf run whether to go on, and passes the choice to the
 * controller. The controller's prompt type and number of shells determine what is shown, while
 * each button only sends a named event, for which the controller has a handler.
 */
import type { PageController, UIButton, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { UIMingamePromptController } from './ui-mingame-prompt-controller';

export class UIMingamePromptWindow extends UIBaseWindow {
  /**
   * The enum's number doubles as the page: QUIT is page 0, REVIVE is page 1.
   */
  @bindable(UIMingamePromptController, 'promptType') @uiChild('StateCtrl') protected stateCtrl!: PageController;
  @uiChild('lbContent') private lbContent!: UIText;
  @uiChild({ name: 'BtnRestart', tells: 'restart' }) protected btnRestart!: UIButton;
  @uiChild({ name: 'BtnEndGame', tells: 'end_game' }) protected btnEndGame!: UIButton;
  @uiChild({ name: 'BtnCancel', tells: 'cancel_end_game' }) protected btnCancel!: UIButton;
  /**
   * Closing counts as cancelling: it resumes the run when the question was about quitting, but
   * ends it when a revival was offered.
   */
  @uiChild({ name: 'BtnClose1', tells: 'cancel_end_game' }) protected btnClose!: UIButton;

  protected override _assetConfig = {
    pkgName: 'UIActivity',
    resName: 'MingamePrompt',
    bundleName: 'ui_activity_bundle',
  };

  @bindable(UIMingamePromptController, 'numberOfConch')
  protected showShells({ numberOfConch }: UIMingamePromptController) {
    // Without any shells the text is left unfilled.
    if (numberOfConch > 0) this.lbContent.fill({ nums: numberOfConch });
  }
}
