import { UIName } from '@/game/common/vocabulary';
import { openStage } from '@/services/open-stage';
import { openWindow } from '@/services/open-window';

const PROGRAMS = 3;

export const hasProgramBook = () => Zorv.uiManager.has(UIName.ILLUSTRATION);

/** The collection book, where it shows the programs. A game without it has them on the stage only. */
export function openProgramBook() {
  if (hasProgramBook()) void openWindow(UIName.ILLUSTRATION, 0, PROGRAMS);
  else void openStage();
}
