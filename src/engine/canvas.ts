import type { Renderer } from 'pixi.js';
import type { Camera } from './camera';
import type { TextInput } from './text';

/** What there is to draw on. The browser host fills it in; under Node it stays empty and drawing code does nothing. */
export const canvas: {
  renderer: Renderer | null;
  /** Pixels of the canvas in one design pixel. */
  density: number;
  /** What the camera shows now as width × height RGBA bytes, bottom row first. */
  capture: ((camera: Camera, width: number, height: number) => Uint8Array) | null;
  /** Lets the player type into the input. */
  type: ((input: TextInput) => void) | null;
} = { renderer: null, density: 1, capture: null, type: null };
