/*
 * Keeps the guide that is running and hands its steps to the executor registered for their action
 * type. The executor calls back when its step is done, which moves the index on and starts the
 * next step, until the guide is complete. `initialize` has to come before `startGuide`, since it
 * fetches the guides and registers the executors.
 */
import { GameSystem } from '@/framework/game-system';
import { singleton } from '@/framework/singleton';
import type { GuideData } from '@/models/guide/guide-data';
import { GuideStepActionType } from '@/models/guide/guide-step-data';
import { NewGuideModel } from '@/models/guide/new-guide-model';
import { type BaseStepExecutor, DialogStepExecutor, TipStepExecutor } from './step-executors';

/**
 * Plays the guides that stand in the tables, step by step, one at a time. Not in use: tutorials are scripts, which
 * `TutorialManager` starts.
 */
export class GuideManager {
  static getInstance() {
    return singleton(GuideManager);
  }

  private guides: ReadonlyMap<string, GuideData> = new Map();
  private current: GuideData | null = null;
  private isExecuting = false;
  private readonly executors = new Map<GuideStepActionType | undefined, BaseStepExecutor>();

  get guideModel() {
    return GameSystem.get(NewGuideModel);
  }

  initialize() {
    this.guides = this.guideModel.guideMap;
    this.registerStepExecutors();
  }

  registerStepExecutors() {
    this.executors.set(GuideStepActionType.DIALOG, new DialogStepExecutor());
    this.executors.set(GuideStepActionType.TIP, new TipStepExecutor());
  }

  startGuide(id: number) {
    if (this.isExecuting) return console.error('引导正在执行中');
    // The map has text keys: id 1 is found under '1'. Before `initialize` it is empty.
    const guide = this.guides.get(String(id));
    if (!guide) return console.error('引导不存在');
    this.current = guide;
    this.isExecuting = true;
    this.executeStep();
  }

  executeStep() {
    const step = this.current?.steps[this.current.stepIndex];
    // An index past the last step ends here, too.
    if (!step) return this.stop('未找到引导步骤数据');
    const executor = this.executors.get(step.actionType);
    if (!executor) return this.stop('未找到引导步骤执行器');
    void executor.execute(step, () => this.executeNextStep());
  }

  executeNextStep() {
    // Asked before the index moves, so a guide has to count as complete while it still stands on
    // its last step.
    if (!this.current || this.current.isComplete()) {
      this.isExecuting = false;
      return;
    }
    this.current.stepIndex++;
    this.executeStep();
  }

  private stop(reason: string) {
    // Frees the manager for another guide; `current` stays as it is.
    this.isExecuting = false;
    console.error(reason);
  }
}
