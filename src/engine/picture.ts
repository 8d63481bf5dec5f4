import { Asset } from './asset';
import { canvas } from './canvas';
import { host } from './host';
import { loadImage } from './image';
import { drawSvg } from './svg';
import { underWay } from './under-way';

/** What a picture looks like at one size; ready to be drawn with. */
export type Drawing = HTMLCanvasElement | HTMLImageElement;

/** Longer sides of the drawings. Boxes in between take the next larger one, so that sprites of like size share it. */
const sizes = [32, 64, 128, 192, 256, 384, 512];
export const largestShared = 512;
const FILE = 0;

export class Picture extends Asset {
  private readonly drawings = new Map<number, Drawing>();
  private readonly making = new Map<number, Promise<void>>();
  /** It ends in a straight line below, as portraits do at the belt, and looks right only on an edge. */
  stands = false;

  /** `content`: SVG text, what writes it when it is first needed, or the address of a picture file. */
  constructor(
    private content: string | (() => string),
    readonly width: number,
    readonly height: number,
  ) {
    super();
  }

  get source(): string {
    if (typeof this.content === 'function') this.content = this.content();
    return this.content;
  }

  /** A picture from the web, with its size. */
  static async fetch(address: string): Promise<Picture> {
    const image = await loadImage(address);
    const picture = new Picture(address, image.naturalWidth, image.naturalHeight);
    picture.drawings.set(FILE, image);
    return picture;
  }

  /** Whether there is a drawing for nodes of this size. */
  isReady(width: number, height: number): boolean {
    return !canvas.renderer || this.drawings.has(this.sideFor(width * canvas.density, height * canvas.density));
  }

  /** Makes it ready for nodes of this size; otherwise it appears a moment after the sprite that shows it. */
  prepare(width: number, height: number): Promise<void> {
    if (this.isReady(width, height)) return Promise.resolve();
    const side = this.sideFor(width * canvas.density, height * canvas.density);
    let work = this.making.get(side);
    if (!work) {
      work = underWay(this.make(side)).finally(() => this.making.delete(side));
      this.making.set(side, work);
    }
    return work;
  }

  /** The drawing for nodes of this size. Until it is ready: the largest there is, if any, and `onReady` follows. */
  drawing(width: number, height: number, onReady: () => void): Drawing | undefined {
    const exact = this.drawings.get(this.sideFor(width * canvas.density, height * canvas.density));
    if (exact) return exact;
    this.prepare(width, height).then(onReady, (error) => host.reportError(error));
    return this.drawings.get(Math.max(...this.drawings.keys()));
  }

  /** Longer side, in pixels, of the drawing that suits a box of so many pixels; a file has just one drawing. */
  private sideFor(width: number, height: number): number {
    if (!this.isSvg) return FILE;
    const longer = Math.max(this.width, this.height) * Math.min(width / this.width, height / this.height);
    return sizes.find((size) => longer <= size) ?? Math.ceil(longer);
  }

  private get isSvg(): boolean {
    return this.source.startsWith('<');
  }

  private async make(side: number): Promise<void> {
    if (!this.isSvg) {
      this.drawings.set(FILE, await loadImage(this.source));
      return;
    }
    const scale = side / Math.max(this.width, this.height);
    const width = Math.max(1, Math.round(this.width * scale));
    const height = Math.max(1, Math.round(this.height * scale));
    const name = this.name || this.source.slice(0, 300);
    this.drawings.set(side, await drawSvg(this.source, width, height, name));
  }
}

const emojis = new Map<string, Picture>();

/**
 * A picture of the emoji set, by its name: `emoji('tent')`. The build puts the drawing in place of the name, which must be a
 * literal that the set knows.
 */
export function emoji(name: string): Picture {
  let picture = emojis.get(name);
  if (!picture) {
    if (!name.startsWith('<')) throw new Error(`emoji('${name}') has not gone through the build`);
    picture = new Picture(name, 32, 32);
    emojis.set(name, picture);
  }
  return picture;
}

/** A picture from the web, with its size. Rejects when it does not load. */
export const fetchPicture = (address: string): Promise<Picture> => Picture.fetch(address);
