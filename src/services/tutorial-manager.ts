import { GameSystem } from '@/framework/game-system';
import { singleton } from '@/framework/singleton';
import { Configs } from '@/game/common/configs';
import { type FuncId, FurnitureId, GuideKey, GuideStepId } from '@/game/common/vocabulary';
import { FuncModel } from '@/models/functions/func-model';
import { FurnitureModel } from '@/models/furniture/furniture-model';
import { GuideModel } from '@/models/guide/guide-model';
import type { TaskInfo } from '@/models/tasks/task-info';
import { type LoadStep, TutorialQueue } from './tutorial-queue';

/** Each tutorial that there is. */
export type Tutorials = { readonly [Key in GuideKey]?: Tutorial };

interface Tutorial {
  /** The function that it teaches; it never starts before this is open. */
  func?: FuncId;
  /** A step that was saved in an earlier run is left out. */
  steps: readonly (readonly [GuideStepId, LoadStep])[];
}

const afterLevelRise = [GuideKey.COLLECTIBLE, GuideKey.GARDEN_ENTER, GuideKey.BBQ];
/** Each follows the one before; whoever has left between two of them goes on here. */
const inGarden = [
  GuideKey.GARDEN_PLANT,
  GuideKey.GARDEN_SPEED_UP,
  GuideKey.GARDEN_GAIN,
  GuideKey.GARDEN_COUNTER_ORDER,
  GuideKey.GARDEN_MIX_FLOWER,
  GuideKey.GARDEN_WISH_POOL,
  GuideKey.GARDEN_BREED,
];

/**
 * Decides which scripted tutorial runs: at most one at a time, and each once in a run of the game. One that the player has left gives
 * way to the next.
 */
export class TutorialManager {
  static getInstance() {
    return singleton(TutorialManager);
  }

  private tutorials: Tutorials = {};
  private readonly queues = new Map<GuideKey, TutorialQueue>();
  private running: { key: GuideKey; queue: TutorialQueue } | null = null;

  get guideModel() {
    return Zorv.modelManager.getModel(GuideModel)!;
  }

  /** Called once, when the player has entered the game. */
  init(tutorials: Tutorials) {
    this.tutorials = tutorials;
    this.queues.clear();
    this.running = null;
    for (const key of Object.keys(tutorials)) this.register(key as GuideKey);
  }

  private register(key: GuideKey) {
    const left = this.stepsLeft(key);
    if (!left.length) return;
    const queue = this.addTutorial(key, new TutorialQueue());
    for (const [step, load] of left) queue.addStep(step, load);
  }

  addTutorial(key: GuideKey, queue: TutorialQueue) {
    queue.setCompleteListener((next) => this.onTutorialComplete(next));
    this.queues.set(key, queue);
    return queue;
  }

  isNewbieGuideDone() {
    return this.guideModel.isNewbieGuideDone();
  }

  /** Whether any runs, or this one. */
  isRunningTutorial(key = this.running?.key) {
    return this.running !== null && this.running.key === key;
  }

  /** Whether a tutorial is on the screen. One that the player has left runs on unseen. */
  isShowingTutorial() {
    return this.running !== null && !this.running.queue.isLeft;
  }

  /** A request that comes too early, or while another tutorial runs, is forgotten. */
  onTutorialStart(key: GuideKey) {
    const queue = this.queues.get(key);
    if (!queue || !this.isUnlockTutorial(key) || !this.makeRoom()) return;
    this.running = { key, queue };
    this.queues.delete(key);
    queue.start();
  }

  /** One that was left before it had shown anything can begin again. */
  private makeRoom() {
    if (!this.running) return true;
    const { key, queue } = this.running;
    if (!queue.giveWay()) return false;
    this.register(key);
    return true;
  }

  isUnlockTutorial(key: GuideKey) {
    const func = this.tutorials[key]?.func;
    return func === undefined || GameSystem.get(FuncModel).isUnlockFunc(func);
  }

  /** Starts the tutorial that belongs to this main task, if there is one. */
  checkTaskGuide({ id }: Pick<TaskInfo, 'id'>) {
    const row = Configs.get('GuideTask', 'TaskId', id);
    if (row) this.onTutorialStart(row.GuideKey as GuideKey);
  }

  /** Called after the restaurant's level has risen. */
  onTutorialLevelStart() {
    this.startNext(afterLevelRise);
  }

  /** Whenever the player comes into the garden. */
  onGardenTutorialStart() {
    this.startNext(inGarden);
  }

  /** The first whose function is open and that is not over. One that had nothing to show in this run keeps no other waiting. */
  private startNext(keys: readonly GuideKey[]) {
    const isToCome = (key: GuideKey) => this.queues.has(key) || this.isRunningTutorial(key);
    const next = keys.find((key) => this.isUnlockTutorial(key) && this.stepsLeft(key).length && isToCome(key));
    if (next) this.onTutorialStart(next);
  }

  private stepsLeft(key: GuideKey) {
    return this.tutorials[key]?.steps.filter(([step]) => !this.isStepDone(step)) ?? [];
  }

  private onTutorialComplete(next?: GuideKey) {
    this.running = null;
    if (next) this.onTutorialStart(next);
  }

  private isStepDone(step: GuideStepId) {
    const { guideModel } = this;
    if (step <= GuideStepId.START_GAME_2) return guideModel.newbieGuideStep >= step;
    // Whoever has planted something has found the garden by himself.
    if (step === GuideStepId.GARDEN_ENTER && guideModel.isGuideDone(GuideStepId.GARDEN_PLANT)) return true;
    // The same is true of the barbecue and its first table.
    const furniture = Zorv.modelManager.getModel(FurnitureModel)!;
    if (step === GuideStepId.BBQ && furniture.isPurchased(FurnitureId.BBQ_MAIN_TABLE, 1)) return true;
    return guideModel.isGuideDone(step);
  }
}
