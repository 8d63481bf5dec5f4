/*
 * Shows the actors to choose from, the selected actor's own program and the others he could play.
 * Each part is bound to one controller field, so selecting another actor redraws the programs but
 * not the actor list. Clicks go back to the controller as events, which decides what they open.
 */
import type { PageController, UIButton, UIList, UIPanel } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import type { StaffData } from '@/models/staff/staff-data';
import type { PerformProgramData } from '@/models/stage/perform-program-data';
import { showProgramCard } from './show-program-card';
import { UIPerformActorItem } from './ui-perform-actor-item';
import { UIPerformProgramListController } from './ui-perform-program-list-controller';

export class UIPerformProgramListWindow extends UIBaseWindow {
  @uiChild('ProgramCtrl') private programCtrl!: PageController;
  @uiChild({ name: 'BtnGo', tells: 'go' }) protected btnGo!: UIButton;
  @uiChild({
    name: 'ExclusiveProgram',
    onClick: (window: UIPerformProgramListWindow) => window.onExclusiveProgramClicked,
  })
  private exclusive!: UIPanel;
  @uiChild({ name: 'ExclusiveProgram.btnGo', tells: 'go' }) protected btnExclusiveGo!: UIButton;
  @uiChild({ name: 'ProgramList', tells: 'program_clicked' }) private programList!: UIList<PerformProgramData>;
  @uiChild({ name: 'ActorList', classType: UIPerformActorItem, tells: 'unlock_actor_clicked' })
  private actorList!: UIList<StaffData>;
  /**
   * Kept for the click: this panel is no list, so the program to send must be remembered here.
   */
  private exclusiveProgram: PerformProgramData | null = null;

  protected override _assetConfig = { pkgName: 'UIPerform', resName: 'ProgramList' };

  @bindable(UIPerformProgramListController, 'actors')
  protected showActors(controller: UIPerformProgramListController) {
    // In place before the items are set, so that the cells are filled with it. It keeps the
    // controller at hand, because a recommendation depends on all the actors offered.
    this.actorList.renderer = (actor, cell: UIPerformActorItem) => cell.show(actor, controller.isRecommended(actor));
    this.actorList.items = controller.actors;
    // Matches the controller, which selects the first actor whenever it sorts the list anew.
    this.actorList.selectedIndex = 0;
  }

  @bindable(UIPerformProgramListController, 'exclusiveProgram')
  protected showExclusive({ exclusiveProgram }: UIPerformProgramListController) {
    this.exclusiveProgram = exclusiveProgram;
    if (exclusiveProgram) showProgramCard(this.exclusive, exclusiveProgram);
  }

  @bindable(UIPerformProgramListController, 'programs')
  protected showPrograms({ programs }: UIPerformProgramListController) {
    // Page 0 is for a list with programs, page 1 for an empty one.
    this.programCtrl.page = programs.length ? 0 : 1;
    this.programList.renderer = (program, cell: UIPanel) => showProgramCard(cell, program);
    this.programList.items = programs;
  }

  protected onExclusiveProgramClicked() {
    playClick();
    // The same event as from the program list, so the controller's checks for locked and taken
    // programs hold here too.
    this.notify('program_clicked', this.exclusiveProgram);
  }
}
