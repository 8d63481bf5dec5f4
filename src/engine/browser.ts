import './navigator';
import { Container, GlProgram, WebGLRenderer } from 'pixi.js';
// Only what the engine and the UI kit draw with; PixiJS would load all it has.
import 'pixi.js/graphics';
import 'pixi.js/mesh';
import 'pixi.js/sprite-nine-slice';
import { allowSound, muteAll } from './audio';
import { browserHost } from './browser-host';
import { canvas } from './canvas';
import { captureWith } from './capture';
import { game } from './game';
import type { Point } from './geometry';
import { host } from './host';
import { crisp, redrawCrisp } from './redraw';
import { checkSharpness } from './sprite';
import { measureAnew } from './text-layout';
import { typeInto } from './typing';
import { underWay } from './under-way';
import { viewport } from './viewport';

/** Width by height of the widest canvas: beyond this the neighbouring rooms of the world come into view. */
const widest = 3 / 4;
/** Pixels across the canvas. More would cost the graphics card a lot, and nobody would see them. */
const mostPixels = 1440;
/**
 * Textures drawn in one go. For every pixel the shader asks which of them it needs: with the 16 or 32 that PixiJS would take,
 * that costs more than drawing itself, and with fewer the calls add up.
 */
const texturesInBatch = 4;

const frameSeconds = 1 / 60;
const mostFrames = 5;

/** Puts a canvas as large as fits into the element, fills in `host`, and steps and draws from then on. */
export async function startInBrowser(element: HTMLElement): Promise<void> {
  Object.assign(host, browserHost());
  // The numbers that PixiJS would have phones take are too coarse to hit a pixel of a large texture.
  GlProgram.defaultOptions.preferredFragmentPrecision = 'highp';
  const renderer = new WebGLRenderer();
  await renderer.init({ backgroundColor: '#ffe0a8', skipExtensionImports: true });
  renderer.limits.maxBatchableTextures = texturesInBatch;
  const screen = new Screen(element, renderer);
  canvas.renderer = renderer;
  canvas.capture = captureWith(renderer);
  canvas.type = (input) => typeInto(input, element, (point) => screen.onPage(point));
  screen.listen();
  screen.run();
  followLetters();
  // The build tells so of every file.
  addEventListener('vite:preloadError', () => game.emit('missing'));
}

/** Letters come when a text shows them. Until then it has those of the system. */
function followLetters(): void {
  document.fonts.addEventListener('loading', () => underWay(document.fonts.ready));
  document.fonts.addEventListener('loadingdone', () => {
    measureAnew();
    redrawCrisp();
  });
}

class Screen {
  private readonly picture = new Container();
  /** Turns stage units into pixels, with the origin in the middle. */
  private readonly stage = new Container({ parent: this.picture });
  private readonly view: HTMLCanvasElement;
  private drawings = 0;

  constructor(
    private readonly element: HTMLElement,
    private readonly renderer: WebGLRenderer,
  ) {
    this.view = renderer.canvas as HTMLCanvasElement;
    this.view.style.cssText = 'display: block; margin: 0 auto; touch-action: none';
    this.stage.addChild(game.stage.container);
    this.fit();
  }

  listen(): void {
    new ResizeObserver(() => this.fit()).observe(this.element);
    const { view } = this;
    view.addEventListener('pointerdown', (event) => {
      if (event.button !== 0) return;
      view.setPointerCapture(event.pointerId);
      game.press(event.pointerId, this.onStage(event));
    });
    view.addEventListener('pointermove', (event) => {
      if (event.buttons) game.move(event.pointerId, this.onStage(event));
    });
    view.addEventListener('pointerup', (event) => {
      allowSound();
      game.release(event.pointerId, this.onStage(event));
    });
    view.addEventListener('pointercancel', (event) => game.cancel(event.pointerId));
    view.addEventListener('contextmenu', (event) => event.preventDefault());
    view.addEventListener(
      'wheel',
      (event) => {
        event.preventDefault();
        const { wheelDeltaY = -event.deltaY } = event as { wheelDeltaY?: number };
        game.wheel(this.onStage(event), wheelDeltaY);
      },
      { passive: false },
    );
    document.addEventListener('keydown', ({ key, repeat, target }) => {
      if (!repeat && !(target instanceof HTMLInputElement)) game.emit('keydown', key);
    });
    document.addEventListener('visibilitychange', () => {
      muteAll(document.hidden);
      game.emit(document.hidden ? 'hide' : 'show');
    });
  }

  /** Whole frames for the time that has gone by; what five of them cannot catch up with is dropped. */
  run(): void {
    let last = performance.now();
    let due = 0;
    const onPicture = (now: number) => {
      requestAnimationFrame(onPicture);
      due = Math.min(due + (now - last) / 1000, mostFrames * frameSeconds);
      last = now;
      // Rounding keeps one frame a picture on screens whose pictures come a little early or late.
      const frames = Math.round(due / frameSeconds);
      due -= frames * frameSeconds;
      for (let frame = 0; frame < frames; frame++) game.step();
      if (frames) this.draw();
    };
    requestAnimationFrame(onPicture);
  }

  private draw(): void {
    const { width, height } = this.view;
    const density = width / viewport.width;
    this.stage.scale.set(density);
    this.stage.position.set(width / 2, height / 2);
    this.renderer.render(this.picture);
    // Until the first picture has come, the sky of the page shows.
    if (!this.view.isConnected && [...crisp].some(({ texture }) => texture)) this.element.append(this.view);
    if (this.drawings++ % 20 === 0) this.sharpen(density);
  }

  /** Now and then, not at every picture: while the player pulls at the window, each would need drawings of its own. */
  private sharpen(density: number): void {
    if (density === canvas.density) {
      checkSharpness();
      return;
    }
    canvas.density = density;
    redrawCrisp();
  }

  private fit(): void {
    const height = this.element.clientHeight;
    const width = Math.min(this.element.clientWidth, height * widest);
    if (!width || !height) return;
    const pixels = Math.min(devicePixelRatio, mostPixels / width);
    this.renderer.resize(Math.round(width * pixels), Math.round(height * pixels));
    this.view.style.width = `${width}px`;
    this.view.style.height = `${height}px`;
    viewport.hideEdges({ top: insetOf('top') / height, bottom: insetOf('bottom') / height });
    viewport.aspect = width / height;
  }

  private onStage(event: MouseEvent): Point {
    const { left, top, width, height } = this.view.getBoundingClientRect();
    const scale = viewport.width / width;
    return { x: (event.clientX - left - width / 2) * scale, y: (top + height / 2 - event.clientY) * scale };
  }

  /** Converts a point of the stage to the page, both in CSS pixels, and returns the scale. */
  onPage(point: Readonly<Point>): Point & { scale: number } {
    const { left, top, width, height } = this.view.getBoundingClientRect();
    const scale = width / viewport.width;
    return { x: left + width / 2 + point.x * scale, y: top + height / 2 - point.y * scale, scale };
  }
}

/** How far a notch, a rounded corner or a bar of the system reaches into the page. */
function insetOf(side: 'top' | 'bottom'): number {
  const probe = document.createElement('div');
  probe.style.cssText = `position: fixed; height: env(safe-area-inset-${side}, 0px)`;
  document.body.append(probe);
  const { offsetHeight } = probe;
  probe.remove();
  return offsetHeight;
}
