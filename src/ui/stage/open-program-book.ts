import { UIName } from '@/game/common/vocabulary';

const PROGRAMS = 3;

/** The collection book, where it shows the programs. */
export const openProgramBook = () => void Zorv.uiManager.show(UIName.ILLUSTRATION, 0, PROGRAMS);
