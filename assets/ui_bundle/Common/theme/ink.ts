// Letters, colours and shadows of every window.
import { type Fill, pages, type Shadow } from '@uikit';

/** Letters on paper, sand and cells: each stands out at least four to one. White letters need an outline or a dark ground. */
export const ink = {
  dark: '#5f3a1e',
  soft: '#7d5a35',
  white: '#fffdf6',
  rim: '#b8651a',
  good: '#3a7820',
  bad: '#bd381e',
};
/** Three units are a point on a phone. Nothing is smaller than `small`. */
export const font = { title: 52, heading: 40, body: 34, label: 30, small: 28 };

export const paper: Fill = ['#fffaf0', '#fff0d6'];
export const sand = '#f8e2bd';
/** Around whatever lies on cream. */
export const edge = '#ecc78b';
/** Between the parts of one thing on paper. */
export const rule = '#e9cf9f';
/** Sunk into paper: the empty part of a bar, a place where something is missing. */
export const groove = { fill: '#e7c593', rim: '#c99a61' };
/** What white light does on glass and varnish: a pale pane, and the shine on a round edge. */
export const glass = '#ffffff80';
export const gloss: Fill = ['#ffffff80', '#ffffff10'];
export const clear = '#ffffff00';
export const lift: Shadow = { color: '#5a2f0f55', y: 8, blur: 18 };
export const rest: Shadow = { color: '#5a2f0f33', y: 4, blur: 10 };

/** What signs, buttons and marks are made of, from top to bottom; and their rims, which outline the letters on them. */
export const ground = {
  wood: ['#d99a58', '#b06e37'],
  sign: ['#ff9f52', '#ec6f2a'],
  orange: ['#ffc054', '#f98a25'],
  green: ['#b4dd63', '#6cb53a'],
  violet: ['#bda2ff', '#8664e6'],
  gold: ['#fff0b8', '#ffd25e'],
  silver: ['#f3f6f8', '#cdd8e0'],
  bronze: ['#ffe0c2', '#eab184'],
  /** Discounts, counts, warnings. */
  urgent: ['#ff7a5c', '#d8391f'],
  /** Behind what the player has. */
  counter: '#6b3a17',
  /** With dark letters, like the next three: can be taken now; got better; a secret, or the finer one of two. */
  cream: ['#fffaf0', '#f8deaf'],
  ready: ['#fff8dc', '#ffe59c'],
  better: ['#f2fbdc', '#d8efaa'],
  rare: ['#f4ebff', '#c8a8f4'],
  /** Locked, over, not yet. */
  slate: ['#5f7c9a', '#4f6b88'],
} as const satisfies Record<string, Fill>;
export const rim = {
  wood: '#7d4720',
  sign: '#8e3d12',
  orange: '#a9500c',
  green: '#3d7a1b',
  violet: '#4f35a8',
  gold: '#d9952a',
  silver: '#7d8f9c',
  bronze: '#a5633a',
  urgent: '#9c2410',
  counter: '#e9b577',
  cream: '#b98748',
  ready: '#f0ac33',
  better: '#9fcf60',
  rare: '#9160d8',
  slate: '#3d556e',
};
/** Over what a pop-up covers. */
export const shade = '#2b1608b0';
/** The same where people speak: deeper towards the lower edge. */
export const dim: Fill = ['#2b160830', shade];

/** Frame and ground of each quality: six for items and ordinary staff, then the same but strong for special staff. */
export const qualities: readonly [frame: string, top: string, bottom: string][] = [
  ['#9cb07f', '#f4f7ea', '#d0dcb9'],
  ['#62b03e', '#edf9de', '#aedf84'],
  ['#3d97dc', '#e4f4ff', '#93cdf5'],
  ['#9160d8', '#f4ebff', '#c8a8f4'],
  ['#ee9a1c', '#fff6d6', '#ffcc5e'],
  ['#e2462c', '#ffeadc', '#ff9f7f'],
  ['#9cb07f', '#c6d8a4', '#86a562'],
  ['#62b03e', '#a5df6a', '#4d9f33'],
  ['#3d97dc', '#7fc8f6', '#2d77c4'],
  ['#9160d8', '#c29bf5', '#6d3fc2'],
  ['#ee9a1c', '#ffd24f', '#ec7f17'],
];
/** For every component with a quality frame: `pages={[quality]}`. */
export const quality = pages('QualityCtrl', qualities.length);
export const qualityFrame = quality.pick(...qualities.map((q) => q[0]));
export const qualityGround = quality.pick(...qualities.map((q): Fill => [q[1], q[2]]));
