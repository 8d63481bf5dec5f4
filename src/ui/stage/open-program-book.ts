import { UIName } from '@/game/common/vocabulary';
import { openWindow } from '@/services/open-window';

const PROGRAMS = 3;

/** The collection book, where it shows the programs. */
export const openProgramBook = () => void openWindow(UIName.ILLUSTRATION, 0, PROGRAMS);
