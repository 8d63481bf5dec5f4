import { host } from '@engine/host';
import { underWay } from '@engine/under-way';
import type { GuideKey, GuideStepId } from '@/game/common/vocabulary';

/** What the queue needs of a step. Once it is finished, the step calls its listener. */
export interface QueuedStep {
  setCompleteListener(listener: (next?: GuideKey) => void): void;
  /** Right before `execute`. */
  init(): void;
  execute(): void | Promise<void>;
  /** Nothing of it is on the screen: the player has gone on to other things. */
  readonly isLeft?: boolean;
  onDestroy?(): void;
}

/** Brings the script of a step when its turn comes. */
export type LoadStep = () => Promise<new () => QueuedStep>;

const RETRY_SECONDS = 3;

/** The steps of one tutorial, one after another. */
export class TutorialQueue {
  private readonly steps = new Map<GuideStepId, LoadStep>();
  private isRunning = false;
  private step: QueuedStep | null = null;
  private onComplete: (next?: GuideKey) => void = () => {};

  /** Adds a step, unless it is in the queue already. */
  addStep(stepId: GuideStepId, load: LoadStep) {
    if (!this.steps.has(stepId)) this.steps.set(stepId, load);
    return this;
  }

  setCompleteListener(listener: (next?: GuideKey) => void) {
    this.onComplete = listener;
  }

  start() {
    if (this.isRunning) return;
    this.isRunning = true;
    this.onStepComplete();
  }

  get isLeft() {
    return this.step?.isLeft ?? false;
  }

  /** Ends a step that the player has left. Nothing follows it. */
  giveWay() {
    if (!this.isLeft) return false;
    this.step?.setCompleteListener(() => {});
    this.step?.onDestroy?.();
    return true;
  }

  /** Starts the next step or, after the last one, the tutorial that it names. */
  private onStepComplete(next?: GuideKey) {
    this.step = null;
    const [first] = this.steps;
    if (first) {
      this.steps.delete(first[0]);
      void this.run(first[1]);
      return;
    }
    this.isRunning = false;
    this.onComplete(next);
  }

  private async run(load: LoadStep) {
    const Step = await bring(load);
    const step = new Step();
    this.step = step;
    step.setCompleteListener((next) => this.onStepComplete(next));
    step.init();
    await step.execute();
  }
}

/** Loads the step, however long a poor connection takes: a new player has nothing else to do. */
async function bring(load: LoadStep) {
  for (;;) {
    try {
      return await underWay(load());
    } catch (error) {
      host.reportError(error);
      await Zorv.Utility.waitSync(RETRY_SECONDS);
    }
  }
}
