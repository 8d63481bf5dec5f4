// The hand in which the world is drawn: colours, shapes, pictures cut from drawings, and the shadow under everything.
import { type Descriptions, type NodeSettings, Picture, Sprite } from '@engine';

/** One material or cloth: where light falls, the colour itself, where light is missing. */
export type Tones = readonly [light: string, main: string, dark: string];

export const tones = {
  cream: ['#fffaf0', '#ffefd0', '#ecd0a0'],
  white: ['#ffffff', '#f4f1ea', '#d5d3d8'],
  coral: ['#ff8d6b', '#f0694a', '#c84a34'],
  orange: ['#ffc054', '#f98a25', '#c9631a'],
  yellow: ['#ffe07a', '#ffc63f', '#e69a24'],
  lime: ['#d3ec84', '#a5d152', '#78a93a'],
  green: ['#9fd35c', '#6cb53a', '#468a34'],
  teal: ['#86d8c9', '#43b3a8', '#2c8583'],
  blue: ['#8ccaf0', '#4f9fd9', '#3677ae'],
  navy: ['#6f83b5', '#4a5f96', '#344573'],
  plum: ['#c4a0e8', '#9168c4', '#6a4799'],
  pink: ['#ffb8c9', '#f4829f', '#cf5a7c'],
  wood: ['#e5ad6f', '#c4834a', '#935a31'],
  pine: ['#fbe2b4', '#eac283', '#c4925a'],
  bark: ['#a8714a', '#80502f', '#5d361f'],
  soil: ['#a9734a', '#855435', '#633b24'],
  stone: ['#f1e9da', '#d6cab4', '#ac9e87'],
  metal: ['#f2f4f2', '#cdd4d6', '#98a4ab'],
  slate: ['#7c8592', '#5a6270', '#414755'],
  leaf: ['#a8d55a', '#74b344', '#4c8d3b'],
  grass: ['#cbe288', '#b0d26c', '#8fba54'],
  /** Leaves far away. */
  haze: ['#cfe596', '#a5cf72', '#86b75f'],
  /** Leaves in the last light, and by moonlight. */
  dusk: ['#d9b46c', '#a79a52', '#74803f'],
  /** Lamps, sparks, what shines by itself. */
  light: ['#fffbe0', '#fff0a8', '#ffd84a'],
  water: ['#bfe8ee', '#7cd3d7', '#58b6c4'],
  ruby: ['#ff7a5c', '#d8391f', '#9c2410'],
  /** The sky when the lamps go on. */
  twilight: ['#9a6fb0', '#6f5bb5', '#4a3f7c'],
  ember: ['#f2a07a', '#cf7560', '#9c5558'],
  night: ['#6fa3a0', '#477f86', '#33636f'],
  moss: ['#7f94c4', '#5875a8', '#425a8a'],
} as const satisfies Record<string, Tones>;
export type Tone = keyof typeof tones;

/** The darkest colour there is: pupils, tyres, the inside of a tent. */
export const ink = '#43271a';

// Shapes. Everything is drawn on one paper: x to the right, y down, the ground line at y 0, one unit a world unit.

const faint = (opacity?: number) => (opacity === undefined ? '' : ` opacity="${opacity}"`);

export const path = (d: string, fill: string, opacity?: number) => `<path d="${d}" fill="${fill}"${faint(opacity)}/>`;
export const line = (d: string, color: string, width: number, opacity?: number) =>
  `<path d="${d}" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" fill="none"${faint(opacity)}/>`;
export const disc = (x: number, y: number, rx: number, ry: number, fill: string, opacity?: number) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"${faint(opacity)}/>`;
export const block = (
  x: number,
  y: number,
  width: number,
  height: number,
  radius: number,
  fill: string,
  opacity?: number,
) => `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"${faint(opacity)}/>`;

export const times = <T,>(count: number, make: (i: number) => T) => Array.from({ length: count }, (_, i) => make(i));
/** The same shape many times. */
export const sum = (count: number, make: (i: number) => string) => times(count, make).join('');

/** A fill from one colour at the top of a shape to another at its bottom. */
export const fade = (top: string, bottom: string) => `url(#fade-${top.slice(1)}-${bottom.slice(1)})`;
/** A fill that is full in the middle of a shape and gone at its edge: shadows. */
export const soft = (color: string) => `url(#soft-${color.slice(1)}-0.45)`;
/** The same, fading from the very middle: lights. */
export const shine = (color: string) => `url(#soft-${color.slice(1)}-0)`;

/** Lies on the ground under a thing, as wide as what touches the ground. */
export const shadow = (x: number, y: number, width: number, depth = width * 0.34) =>
  disc(x, y, width / 2, depth / 2, soft('#6b4d12'), 0.42);

/** A whole picture, such as an emoji, as part of a drawing. x, y: its middle. */
export const stamp = ({ source }: Picture, x: number, y: number, size: number, angle = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${angle})">${source.replace('<svg', `<svg x="${-size / 2}" y="${-size / 2}" width="${size}" height="${size}"`)}</g>`;

/** Shapes moved and resized together. */
export const group = (x: number, y: number, scale: number, art: string, angle = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${angle}) scale(${scale})">${art}</g>`;

// Pictures

/** A part of the paper. */
export type Box = readonly [left: number, top: number, width: number, height: number];
/** What is drawn there. */
export interface Drawing {
  readonly box: Box;
  readonly art: string;
}

const pictures = new Map<string, Picture>();

/** Cuts a box out of a drawing. The same drawing gives the same picture, whoever asks for it. */
export function picture([left, top, width, height]: Box, art: string): Picture {
  const source = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${left} ${top} ${width} ${height}">${gradients(art)}${art}</svg>`;
  let found = pictures.get(source);
  if (!found) {
    found = new Picture(source, width, height);
    pictures.set(source, found);
  }
  return found;
}

/** The name of a gradient says what it is, so no drawing has to declare one. */
function gradients(art: string): string {
  const names = new Set(art.match(/(fade|soft)-\w+-[\w.]+/g));
  return [...names]
    .map((name) => {
      const [kind, from, to] = name.split('-');
      return kind === 'fade'
        ? `<linearGradient id="${name}" x2="0" y2="1"><stop stop-color="#${from}"/><stop offset="1" stop-color="#${to}"/></linearGradient>`
        : `<radialGradient id="${name}"><stop offset="${to}" stop-color="#${from}"/><stop offset="1" stop-color="#${from}" stop-opacity="0"/></radialGradient>`;
    })
    .join('');
}

type Spot = readonly [x: number, y: number];
/** What every thing lets its maker say. */
export type Place = Pick<NodeSettings, 'name' | 'x' | 'y' | 'scale' | 'scaleX' | 'scaleY'>;

interface PieceSettings extends Pick<NodeSettings, 'name' | 'opacity' | 'scale' | 'scaleX' | 'children'> {
  box: Box;
  art: string;
  /** The point of the paper that it turns about; its node stands there. Default: the middle of the ground line. */
  joint?: Spot;
}

/** A cut-out that stands where it was drawn. Its children are drawn on the same paper. */
export function Piece({ box, art, joint = [0, 0], children, ...node }: PieceSettings) {
  const [left, top, width, height] = box;
  const [x, y] = joint;
  return (
    <node
      {...node}
      x={x}
      y={-y}
      width={width}
      height={height}
      anchorX={(x - left) / width}
      anchorY={1 - (y - top) / height}
    >
      <Sprite picture={picture(box, art)} />
      {countedFrom(joint, children)}
    </node>
  );
}

/** Holds cut-outs that turn together. */
export const Joint = ({ name, at, children }: { name: string; at: Spot; children: Descriptions }) => (
  <node name={name} x={at[0]} y={-at[1]}>
    {countedFrom(at, children)}
  </node>
);

/** Turns places on the paper into places below a joint. */
const countedFrom = ([x, y]: Spot, children: Descriptions) =>
  [children].flat(9).map((child) =>
    child && typeof child === 'object' && 'settings' in child && child.type === 'node'
      ? {
          ...child,
          settings: { ...child.settings, x: Number(child.settings.x ?? 0) - x, y: Number(child.settings.y ?? 0) + y },
        }
      : child,
  ) as Descriptions;
