import { dropContacts, reportContacts } from './collider';
import { Emitter } from './emitter';
import { frame } from './frame';
import type { Point } from './geometry';
import { host } from './host';
import { startComponents, updateComponents } from './life';
import { freeDrawings, lookThroughCameras, Node } from './node';
import type { Prefab } from './prefab';
import { redrawAll } from './redraw';
import { scheduler } from './scheduler';
import { type Finger, Touches } from './touch';
import { dropTweens, tickTweens } from './tween';
import { arrived, isWaiting } from './under-way';

export interface GameEvents {
  /** Every finger, before any node hears of it, whatever takes or stops it. */
  touchstart: [finger: Finger];
  touchmove: [finger: Finger];
  touchend: [finger: Finger];
  touchcancel: [finger: Finger];
  /** A key went down, by the name that browsers give it: 'ArrowLeft', 'a'. Not while the player types a text. */
  keydown: [key: string];
  /** The last thing in a frame; also while paused. */
  beforedraw: [];
  /** The player left the game for another program or tab, or came back. In between no frame runs and nothing sounds. */
  hide: [];
  show: [];
  /** A file of the game could not be had. Whoever asked for it hears so, too. */
  missing: [];
}

/** What the game does each frame unless it is paused, in this order. */
const phases: readonly ((seconds: number) => void)[] = [
  reportContacts,
  startComponents,
  updateComponents,
  (seconds) => scheduler.tick(seconds),
  tickTweens,
  (seconds) => frame.skeletons(seconds),
];

/**
 * Calls back once no promise can go on by itself. Node's ticks wait for just that, and spare a turn of the event loop; in a page
 * a task does, without the milliseconds that browsers add to timeouts. Taken here so that fake timers of a test do not hold up
 * `run`.
 */
const afterPromises: (callback: () => void) => void =
  globalThis.process?.nextTick ?? ((callback) => void globalThis.scheduler.postTask(callback));

/** The one game of the process. It exists as soon as the engine is imported. */
export class Game extends Emitter<GameEvents> {
  /** Root of everything. Nodes added here directly outlive the scene. */
  readonly stage = new Node('Stage');
  private openScene = new Node('Scene');
  private isPaused = false;
  private seconds = 1 / 60;
  private readonly touches = new Touches(this);

  constructor() {
    super();
    this.stage._running = true;
    this.stage._ready = true;
    this.stage.add(this.openScene);
    host.restart = () => this.reset();
  }

  /** Root of the open scene; an empty node before the first. */
  get scene(): Node {
    return this.openScene;
  }

  /** Destroys the scene and puts an instance of this one in its place. Every onLoad has run on return; no start has. */
  open(scene: Prefab): Node {
    const place = this.stage.children.indexOf(this.openScene);
    this.openScene.destroy();
    this.openScene = scene.instantiate();
    this.stage.add(this.openScene, place);
    return this.openScene;
  }

  /**
   * One frame, default 1/60: fingers, contacts, start, update, timers, tweens, skeletons, freeing what was destroyed,
   * `beforedraw`. It draws nothing; the browser host does that next.
   */
  step(seconds = 1 / 60): void {
    this.seconds = seconds;
    host.clock.advance?.(seconds * 1000);
    this.touches.dispatch();
    for (const phase of phases) {
      if (this.isPaused) break;
      phase(seconds);
    }
    freeDrawings();
    this.emit('beforedraw');
    lookThroughCameras();
    redrawAll();
  }

  /**
   * Steps whole frames of 1/60. After each it lets promises settle and waits for assets and answers under way, so that a test
   * runs the same every time.
   */
  async run(seconds: number): Promise<void> {
    for (let frames = Math.round(seconds * 60); frames > 0; frames--) {
      this.step();
      await promisesDone();
      while (isWaiting()) {
        await arrived();
        await promisesDone();
      }
    }
  }

  /** Length of the frame being stepped. */
  get frameTime(): number {
    return this.seconds;
  }

  /**
   * From now on, and for the rest of this frame: no contacts, start, update, timers, tweens or skeletons.
   * Touches, destroying, drawing, real time and answers from the network go on.
   */
  pause(): void {
    this.isPaused = true;
  }
  resume(): void {
    this.isPaused = false;
  }
  get paused(): boolean {
    return this.isPaused;
  }

  /** Resumes, then `host.restart()`. */
  restart(): void {
    this.resume();
    host.restart();
  }

  /** Where the last finger came down, on the stage, unless it has turned out to scroll or drag. */
  get lastTap(): Readonly<Point> | null {
    return this.touches.lastTap;
  }

  /** Fingers and wheel as the device reports them, on the stage. Heard in the next frame. */
  press(id: number, point: Readonly<Point>): void {
    this.touches.report(() => this.touches.press(id, point));
  }
  move(id: number, point: Readonly<Point>): void {
    this.touches.report(() => this.touches.move(id, point));
  }
  release(id: number, point: Readonly<Point>): void {
    this.touches.report(() => this.touches.release(id, point));
  }
  cancel(id: number): void {
    this.touches.report(() => this.touches.cancel(id));
  }
  wheel(point: Readonly<Point>, scroll: number): void {
    this.touches.report(() => this.touches.wheel(point, scroll));
  }

  /** For tests: destroys every node, drops timers, tweens and listeners, and resumes. The host stays. */
  reset(): void {
    for (const node of this.stage.children) node.destroy();
    this.openScene = new Node('Scene');
    this.stage.offAll();
    this.stage.add(this.openScene);
    this.offAll();
    this.touches.clear();
    scheduler.clear();
    dropTweens();
    dropContacts();
    freeDrawings();
    this.resume();
  }
}

const promisesDone = () => new Promise<void>(afterPromises);

export const game = new Game();
