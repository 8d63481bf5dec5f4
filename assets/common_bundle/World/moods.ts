// What a face says: brows, eyes and mouth of one mood, drawn for the face of a person. They are chosen together, never one by one.
import { disc, ink, line, path } from './paint';

export type Mood = keyof typeof moods;

interface Face {
  /** Drawn in the colour of the hair. */
  brows: string;
  /** Width of the brows. */
  weight?: number;
  /** About y -127. They blink, so they are a picture of their own. */
  eyes: string;
  /** Between x 2 and 25 and y -107 and -92: no larger than the laughing mouth that may cover it. */
  mouth: string;
}

const lips = '#a3343c';
const tongue = '#ff8d84';
const tear = '#8fd0f2';

const pupils = (ry = 9, glint = 2.8) =>
  disc(-5, -127, 6.5, ry, ink) +
  disc(30, -127, 6, ry, ink) +
  disc(-2.5, -127 - ry * 0.45, glint, glint, '#fff') +
  disc(32, -127 - ry * 0.45, glint, glint, '#fff');
/** Laughing eyes are arches, sleeping ones are bowls. */
const arches = line('M-13 -123q8 -11 16 0M22 -123q8 -10 15 0', ink, 4.5);
const laugh =
  path('M2 -106Q13 -110 25 -106Q24 -92 13 -92Q3 -92 2 -106Z', lips) +
  path('M7 -97Q13 -101 20 -97Q17 -92 13 -92Q9 -92 7 -97Z', tongue);

export const moods = {
  calm: {
    brows: 'M-14 -145Q-6 -150 2 -146M22 -146Q30 -150 37 -145',
    eyes: pupils(),
    mouth: line('M4 -104Q13 -98 23 -104', lips, 4.5),
  },
  joy: {
    brows: 'M-15 -147Q-6 -154 3 -148M21 -148Q30 -154 38 -147',
    eyes: arches,
    mouth: laugh,
  },
  sad: {
    brows: 'M-17 -141Q-8 -144 1 -151M23 -151Q31 -144 39 -141',
    eyes:
      pupils(8.5, 3.6) +
      disc(-7, -121.5, 2, 2, '#fff', 0.8) +
      disc(28.5, -121.5, 2, 2, '#fff', 0.8) +
      path('M-14 -117Q-9 -111 -13 -107.5Q-19 -107 -18.5 -111.5Q-17 -114 -14 -117Z', tear),
    mouth: line('M5 -97Q13 -105 22 -97', lips, 4.5),
  },
  angry: {
    brows: 'M-17 -149L2 -139M22 -139L39 -149',
    weight: 6,
    eyes:
      path('M-12.5 -131L1.5 -123.5Q1 -117.5 -5 -117.5Q-12.5 -118 -12.5 -131Z', ink) +
      path('M37 -131L23.5 -123.5Q24 -117.5 30 -117.5Q37 -118 37 -131Z', ink) +
      disc(-6.5, -123.5, 2, 2, '#fff') +
      disc(31, -123.5, 2, 2, '#fff'),
    mouth: path('M4 -96Q4 -105 13 -105Q23 -105 23 -96Q13 -100 4 -96Z', lips) + line('M8 -101H19', '#fff', 3.2),
  },
  surprised: {
    brows: 'M-15 -151Q-6 -160 3 -153M21 -153Q30 -160 38 -151',
    eyes: pupils(11.5, 3.6),
    mouth: path('M6 -100a7.5 7.5 0 0 1 15 0a7.5 8 0 0 1 -15 0Z', lips) + disc(13.5, -95.5, 4, 2.6, tongue),
  },
  tired: {
    brows: 'M-17 -138Q-8 -141 1 -147M23 -147Q32 -141 39 -138',
    eyes:
      path('M-12.5 -124.5L2 -128Q2 -117.5 -5 -117.5Q-11.5 -117.5 -12.5 -124.5Z', ink) +
      path('M37 -124.5L23 -128Q23 -117.5 30 -117.5Q36 -117.5 37 -124.5Z', ink) +
      line('M-14 -124L3 -128.5M22 -128.5L38.5 -124', ink, 3.4) +
      line('M-11 -112.5Q-5 -109.5 1 -112.5M24.5 -112.5Q30 -109.5 35.5 -112.5', '#8a5a6a', 3, 0.6),
    mouth: line('M5 -99Q9 -103 13 -100T22 -99', lips, 4.2),
  },
  sleepy: {
    brows: 'M-15 -143Q-6 -146 2 -143M22 -143Q30 -146 38 -143',
    eyes: line('M-13 -127q8 8 16 0M22 -127q8 8 15 0', ink, 4.5),
    mouth: disc(13.5, -100, 5, 4.6, lips),
  },
} as const satisfies Record<string, Face>;

export type Mouths = Readonly<Record<Mood, string>>;

/** The mouths of animals, below the nose. */
export const snouts: Mouths = {
  calm: line('M13 -108V-104M3 -103Q8 -97 13 -103Q18 -97 23 -103', ink, 3.6),
  joy: laugh,
  sad: line('M13 -108V-103M5 -96Q13 -105 21 -96', ink, 3.6),
  angry: line('M13 -108V-104M3 -96Q7 -103 13 -99Q19 -103 23 -96', ink, 3.6),
  surprised: line('M13 -108V-105', ink, 3.6) + disc(13, -99, 5.5, 6.5, lips),
  tired: line('M13 -108V-104M5 -99Q9 -103 13 -100T22 -100', ink, 3.6),
  sleepy: line('M13 -108V-105', ink, 3.6) + disc(13, -100.5, 4, 4, lips),
};

/**
 * From one cheek to the other, as frogs and dragons have them. x, y: the middle; `half`: of the width; `skin`: around it; `teeth`:
 * stick out of a closed mouth.
 */
export function wideMouths(x: number, y: number, half: number, color: string, skin: string, teeth = ''): Mouths {
  const across = (at: number, bend: number, width = half) =>
    line(`M${x - width} ${y + at}Q${x} ${y + at + bend} ${x + width} ${y + at}`, color, 3.8);
  const open = Math.min(half, 24);
  return {
    calm: across(0, half * 0.55) + teeth,
    joy:
      disc(x, y + 3, open + 3, 8, skin) +
      path(
        `M${x - open} ${y - 2}Q${x} ${y + 3} ${x + open} ${y - 2}Q${x + open - 4} ${y + 12} ${x} ${y + 12}Q${x - open + 4} ${y + 12} ${x - open} ${y - 2}Z`,
        lips,
      ) +
      disc(x, y + 8.5, open * 0.45, 3.2, tongue),
    sad: across(7, -half * 0.6, half * 0.75),
    angry:
      line(
        `M${x - half} ${y + 5}L${x - half / 2} ${y}L${x} ${y + 5}L${x + half / 2} ${y}L${x + half} ${y + 5}`,
        color,
        3.8,
      ) + teeth,
    surprised: disc(x, y + 3, 6.5, 7.5, lips),
    tired: line(
      `M${x - half * 0.6} ${y + 3}Q${x - half * 0.3} ${y - 3} ${x} ${y + 2}T${x + half * 0.6} ${y + 1}`,
      color,
      3.8,
    ),
    sleepy: disc(x, y + 3, 4.6, 4.6, lips),
  };
}

const slit = (d: string) => line(d, '#c9631a', 3.5);
const gape = (depth: number) =>
  path(`M2 -109Q13 -104 25 -109Q21 ${-98 + depth} 13 ${-97 + depth}Q5 ${-98 + depth} 2 -109Z`, '#c9631a') +
  path(`M6 -106Q13 -103 21 -106Q18 ${-101 + depth} 13 ${-101 + depth}Q8 ${-101 + depth} 6 -106Z`, lips);

/** A short beak: its slit bends, or it opens. */
export const beak: Mouths = {
  calm: slit('M1 -111Q13 -106 26 -111'),
  joy: gape(8),
  sad: slit('M3 -105Q13 -112 24 -105'),
  angry: slit('M2 -107L26 -109'),
  surprised: gape(5),
  tired: slit('M3 -107Q8 -110 13 -107T24 -108'),
  sleepy: slit('M4 -107H23'),
};
