import { TutorialManager } from './tutorial-manager';

/** For `_delayTime`: a tutorial has time to show the window before a tap beside it closes it. */
export const tutorialPause = () => (TutorialManager.getInstance().isRunningTutorial() ? 3.5 : 1);
