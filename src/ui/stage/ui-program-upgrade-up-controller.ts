/*
 * Plays a sound, hands a new or improved program to its window, and opens the program book after
 * an improvement is closed.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import type { PerformProgramData } from '@/models/stage/perform-program-data';
import { openProgramBook } from './open-program-book';

/** A program has become better, or is new. */
export class UIProgramUpgradeUpController extends UIViewModel {
  isNew = false;
  program: PerformProgramData | null = null;

  override onShow(program: PerformProgramData, isNew = false) {
    void Zorv.audioManager.playOneShot('Item@Get');
    // Set before the program, whose arrival makes the window read it.
    this.isNew = isNew;
    this.program = program;
  }

  override onClose() {
    this.program = null;
    if (!this.isNew) openProgramBook();
  }
}
