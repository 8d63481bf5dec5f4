import { Component } from './component';

const designWidth = 1080;
const designHeight = 1920;

/** What notches, rounded corners and the system's own bars hide at the upper and lower end of the screen. */
interface Edges {
  top: number;
  bottom: number;
}

/** The stage: origin in the middle of the screen. It is the world space of every node that no camera shows. */
class Viewport {
  readonly designWidth = designWidth;
  readonly designHeight = designHeight;
  private _aspect = designWidth / designHeight;
  private _fit: 'width' | 'height' = 'width';
  /** Shares of the height. */
  private hidden: Edges = { top: 0, bottom: 0 };

  /** Width by height of the device's drawing area. The browser host sets it; tests may. */
  get aspect(): number {
    return this._aspect;
  }
  set aspect(value: number) {
    this._aspect = value;
    fillScreens();
  }

  /** Which side of the design fills the screen; the other shows more or less of the stage. */
  get fit(): 'width' | 'height' {
    return this._fit;
  }
  set fit(value: 'width' | 'height') {
    this._fit = value;
    fillScreens();
  }

  /** What is visible now. */
  get width(): number {
    return this._fit === 'width' ? designWidth : designHeight * this._aspect;
  }
  get height(): number {
    return this._fit === 'height' ? designHeight : designWidth / this._aspect;
  }

  /** How much of the height is hidden, above and below. */
  get edges(): Edges {
    return { top: this.hidden.top * this.height, bottom: this.hidden.bottom * this.height };
  }

  /** Takes shares of the height. Before `aspect`, so that who hears of the new size knows them. */
  hideEdges(shares: Edges): void {
    this.hidden = shares;
  }
}

/** Keeps its node as large as the visible screen. */
export class FullScreen extends Component {
  override onLoad(): void {
    this.fill();
  }

  override onEnable(): void {
    screens.add(this);
    this.fill();
  }

  override onDisable(): void {
    screens.delete(this);
  }

  fill(): void {
    this.node.width = viewport.width;
    this.node.height = viewport.height;
  }
}

const screens = new Set<FullScreen>();

function fillScreens(): void {
  for (const screen of screens) screen.fill();
}

export const viewport = new Viewport();
