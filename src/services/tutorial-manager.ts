import { singleton } from '@/framework/singleton';
import type { GuideKey } from '@/game/common/vocabulary';
import type { TaskInfo } from '@/models/tasks/task-info';

/** Decides which scripted tutorial runs. */
export class TutorialManager {
  static getInstance() {
    return singleton(TutorialManager);
  }

  isRunningTutorial() {
    return false;
  }

  /** Starts the tutorial that belongs to this main task, if there is one. */
  checkTaskGuide(_task: TaskInfo) {}

  onTutorialStart(_key: GuideKey) {}

  /** After a rise of the restaurant's level. */
  onTutorialLevelStart() {}

  /** Each time the player has come into the garden. */
  onGardenTutorialStart() {}
}
