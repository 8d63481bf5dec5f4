/*
 * Captures what the camera sees into a pixel buffer, then draws or saves it in the way the runtime
 * offers. `capture` fills the buffer a frame later and announces it by event; after that
 * `generateWxCanvas` can draw it or `saveImage` can store it. Saving ends the cycle: it drops
 * buffer, canvas and size, so another picture needs another `capture`.
 */
import { Camera } from '@engine/camera';
import { flipRows } from '@engine/flip-rows';
import { game } from '@engine/game';
import { host } from '@engine/host';
import { scheduler } from '@engine/scheduler';
import { singleton } from '@/framework/singleton';

const SHOW_SHARE_PANNEL = 10032;
const CLOSE_PHOTOS_WINDOWS = 10033;
const FILE_NAME = 'render_to_sprite_image.png';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [SHOW_SHARE_PANNEL]: [];
    [CLOSE_PHOTOS_WINDOWS]: [];
  }
}

/** What saving needs of a mini-game runtime. */
interface MiniGameRuntime {
  createCanvas(): MiniGameCanvas;
  showToast(options: { title: string }): void;
  saveImageToPhotosAlbum(options: { filePath: string; success(): void; fail(): void }): void;
}

interface MiniGameCanvas extends HTMLCanvasElement {
  toTempFilePath(options: {
    x: number;
    y: number;
    width: number;
    height: number;
    destWidth: number;
    destHeight: number;
    fileType: 'png';
    success(result: { tempFilePath: string }): void;
    fail(): void;
  }): void;
}

/** Takes a picture of the world and saves it. Not in use: the game takes no photos yet. */
export class Screenshot2D {
  static getInstance(): Screenshot2D {
    return singleton(Screenshot2D);
  }

  /** RGBA, bottom row first; none before a capture and after saving. */
  private buffer: Uint8Array | null = null;
  /**
   * Reused by each drawing until `clearBuffer` lets go of it.
   */
  private canvas: MiniGameCanvas | null = null;
  private width = 0;
  private height = 0;

  /** The pixels are there one frame later. Unless `noComplete`, the share panel is asked for a second after that. */
  capture(width: number, height: number, noComplete = false): void {
    // Whole pixels, so 100.7 becomes 100. The size is kept as the default for drawing and saving.
    this.width = Math.floor(width);
    this.height = Math.floor(height);
    // The callback reads the size from the fields, so a `capture` or `clearBuffer` in the meantime
    // changes what it uses.
    scheduler.after(0, () => {
      const camera = game.scene.find('Canvas/Camera')?.get(Camera);
      // Without a camera the buffer stays as it was and no event follows.
      if (!camera) return;
      this.buffer = camera.capture(this.width, this.height);
      if (!noComplete) scheduler.after(1, () => Zorv.eventManager.emit(SHOW_SHARE_PANNEL));
    });
  }

  /**
   * The buffer does not carry its size, so `width` and `height` have to match the capture for the
   * rows to line up.
   */
  saveImage(onDone?: () => void, width = this.width, height = this.height): void {
    this.savaAsImage(width, height, this.buffer, onDone);
  }

  /** `onDone` does not wait for the platform, which may still be saving. */
  savaAsImage(width: number, height: number, buffer: Uint8Array | null, onDone?: () => void): void {
    // The buffer is handed over as an argument, so clearing the field next does not take it from a
    // save still running. The canvas is let go too, so a later drawing gets a new one and cannot
    // overwrite this one during its export.
    if (buffer) this.saveByPlatform(width, height, buffer);
    this.clearBuffer();
    onDone?.();
  }

  /** The mini-game's canvas with the captured picture on it. */
  getUseCanvas(): HTMLCanvasElement | null {
    return this.generateWxCanvas();
  }

  /** Draws the picture in the given size. Returns null outside mini-games. */
  generateWxCanvas(width = this.width, height = this.height): HTMLCanvasElement | null {
    // Also null while there is no picture, as `&&` passes the missing buffer on.
    return this.buffer && this.drawOnCanvas(width, height, this.buffer);
  }

  clearCanvas(): void {
    this.canvas?.getContext('2d')?.clearRect(0, 0, this.canvas.width, this.canvas.height);
  }

  clearBuffer(): void {
    this.buffer = null;
    this.canvas = null;
    this.width = 0;
    this.height = 0;
  }

  onSaveImgFinished(): void {
    Zorv.eventManager.emit(CLOSE_PHOTOS_WINDOWS);
  }

  private saveByPlatform(width: number, height: number, buffer: Uint8Array): void {
    const { runtime } = host.platform;
    if (runtime === 'wechat') this.saveToAlbum(width, height, buffer);
    // A rejected save has to be caught here, whereas `saveInFolder` deals with its own failures.
    if (runtime === 'browser') void host.savePicture(FILE_NAME, buffer, width, height).catch(host.reportError);
    if (runtime === 'ios' || runtime === 'android') void saveInFolder(width, height, buffer);
  }

  private saveToAlbum(width: number, height: number, buffer: Uint8Array): void {
    const runtime = host.miniGame as MiniGameRuntime;
    const canvas = this.drawOnCanvas(width, height, buffer);
    // The album takes a file path and not pixels, so the canvas goes to a temporary file first.
    // `drawOnCanvas` returns a canvas on this runtime; the `?.` is there for its type.
    canvas?.toTempFilePath({
      x: 0,
      y: 0,
      width: canvas.width,
      height: canvas.height,
      destWidth: canvas.width,
      destHeight: canvas.height,
      fileType: 'png',
      success({ tempFilePath }) {
        console.log('截图成功');
        runtime.saveImageToPhotosAlbum({
          filePath: tempFilePath,
          success: () => runtime.showToast({ title: '成功保存到设备相册' }),
          fail: () => console.log('保存图片失败'),
        });
      },
      fail() {
        runtime.showToast({ title: '截图失败' });
        console.log('截图失败');
      },
    });
  }

  private drawOnCanvas(width: number, height: number, buffer: Uint8Array): MiniGameCanvas | null {
    const { runtime } = host.platform;
    if (runtime !== 'wechat' && runtime !== 'bytedance') return null;
    this.clearCanvas();
    this.canvas ??= (host.miniGame as MiniGameRuntime).createCanvas();
    this.canvas.width = width;
    this.canvas.height = height;
    const context = this.canvas.getContext('2d')!;
    const picture = context.createImageData(width, height);
    // The buffer starts with the bottom row and image data with the top one, hence the flip. `set`
    // throws if the pixels exceed the image data, which for 100 by 50 holds 100 × 50 × 4 = 20,000
    // bytes.
    picture.data.set(flipRows(buffer, width));
    context.putImageData(picture, 0, 0);
    return this.canvas;
  }
}

/**
 * Does not reject when the save fails but logs it, so the caller may leave the promise alone.
 */
async function saveInFolder(width: number, height: number, buffer: Uint8Array): Promise<void> {
  try {
    await host.savePicture(FILE_NAME, buffer, width, height);
    console.log(`成功保存在设备目录: ${host.native?.writableFolder ?? ''}${FILE_NAME}`);
  } catch {
    console.error('save image data failed!');
  }
}
