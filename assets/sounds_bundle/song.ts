// A notation for songs: chords and a melody; a small band plays them.
import { Sound, type Tone } from '@engine';
import { type InstrumentName, instruments } from './instruments';
import { hiss, keyOf, later, slide } from './score';

export type Drums = keyof typeof drums;

interface Section {
  /** One chord a bar, or two joined by "/". */
  harmony: string;
  /** Eighths; "-" holds, "." rests. */
  melody: string;
  lead: InstrumentName;
  /** Plays the same a little lower, as people do who sing together. */
  second?: InstrumentName;
  strings: keyof typeof strings;
  drums?: Drums;
}

interface Song {
  /** Beats a minute. */
  tempo: number;
  /** Beats a bar. */
  beats?: 3 | 4;
  /** How late the second eighth of a beat comes: 0 is straight. */
  swing?: number;
  /** 1 unless the song is denser than others. */
  loudness?: number;
  sections: readonly Section[];
}

/** It loops, and what rings on at its end is heard at its beginning. */
export function song({ tempo, beats = 4, swing = 0, loudness = 1, sections }: Song): Sound {
  const eighth = 30 / tempo;
  const steps = 2 * beats;
  const timeOf = (step: number) => (step + (step % 2 ? swing : 0)) * eighth + LATE[step % LATE.length]!;
  const tones: Tone[] = [];
  let start = 0;
  for (const { harmony, melody, lead, second, ...band } of sections) {
    const bars = harmony.split(' ').map((chords) => chords.split('/').map(chordOf));
    const notes = notesOf(melody, bars.length * steps);
    for (const [index, [first, last = first]] of bars.entries()) {
      const bar = { first: first!, last: last!, steps, timeOf, isLast: index === bars.length - 1 };
      const played = [...strings[band.strings](bar), ...drums[band.drums ?? 'none'](bar)];
      tones.push(...later(played, start + index * steps * eighth));
    }
    for (const { key, step, length } of notes) {
      const play = (instrument: InstrumentName, tone: number, volume: number) =>
        tones.push(...later(instruments[instrument](tone, volume, length * eighth), start + timeOf(step)));
      const accent = step % steps === 0 ? 1.15 : step % 2 ? 0.88 : 1;
      play(lead, key, MELODY * accent);
      const chords = bars[Math.floor(step / steps)]!;
      if (second) play(second, below(key, chords[step % steps < steps / 2 ? 0 : chords.length - 1]!), SECOND * accent);
    }
    start += bars.length * steps * eighth;
  }
  return new Sound(
    start,
    tones.map((tone) => ({ ...tone, volume: LOUDNESS * loudness * tone.volume })),
  );
}

/** Everything else is heard over the music. */
const LOUDNESS = 0.75;
const MELODY = 0.2;
const SECOND = 0.1;
/** Nobody plays like a clock. */
const LATE = [0, 0.004, 0.007, 0.002, 0.001, 0.008, 0.003, 0.005];

function notesOf(melody: string, length: number) {
  const steps = melody.trim().split(/\s+/);
  if (steps.length !== length) throw new Error(`A melody of ${steps.length} eighths for ${length}: ${melody}`);
  return steps.flatMap((note, step) => {
    if (note === '-' || note === '.') return [];
    const next = steps.findIndex((other, index) => index > step && other !== '-');
    return { key: keyOf(note), step, length: (next < 0 ? steps.length : next) - step };
  });
}

// The band

interface Chord {
  bass: number;
  /** From low to high, always near the same height, so that the hand hardly moves. */
  strings: readonly number[];
}

interface Bar {
  first: Chord;
  /** Of the second half. */
  last: Chord;
  steps: number;
  timeOf: (step: number) => number;
  isLast: boolean;
}

const LOWEST_BASS = 43;
const LOWEST_STRING = 60;

const kinds: Record<string, readonly number[]> = {
  '': [0, 4, 7],
  m: [0, 3, 7],
  '6': [0, 4, 7, 9],
  '7': [0, 4, 7, 10],
  m7: [0, 3, 7, 10],
  maj7: [0, 4, 7, 11],
};

function chordOf(name: string): Chord {
  const [, root, kind] = /^([A-G][#b]?)(.*)$/.exec(name)!;
  const key = keyOf(`${root}4`);
  const above = (low: number, interval = 0) => low + ((key + interval - low + 120) % 12);
  return {
    bass: above(LOWEST_BASS),
    strings: kinds[kind!]!.map((interval) => above(LOWEST_STRING, interval)).sort((a, b) => a - b),
  };
}

/** The next note of the chord that is at least a third lower. */
function below(key: number, { strings }: Chord): number {
  let lower = key - 3;
  while (!strings.some((string) => (string - lower) % 12 === 0)) lower--;
  return lower;
}

const chordAt = ({ first, last, steps }: Bar, step: number) => (step < steps / 2 ? first : last);

/** The bass walks between root and fifth. */
const bass = (bar: Bar, volume = 0.17) => {
  const half = bar.steps / 2;
  const answer = bar.last === bar.first ? bar.first.bass + 7 : bar.last.bass;
  const low = (key: number, step: number, share: number) =>
    later(instruments.bass(key > 54 ? key - 12 : key, share * volume), bar.timeOf(step));
  if (bar.steps === 6) return low(bar.first.bass, 0, 1);
  return [...low(bar.first.bass, 0, 1), ...low(answer, half, 0.85), ...(bar.isLast ? low(answer, 7, 0.6) : [])];
};

const pluck = (bar: Bar, pattern: readonly number[], instrument: InstrumentName, volume: number) =>
  pattern.flatMap((string, step) => {
    const chord = chordAt(bar, step).strings;
    const key = chord[string % chord.length]! + 12 * Math.floor(string / chord.length);
    return later(instruments[instrument](key, volume * (step % 4 ? 0.8 : 1), 0.5), bar.timeOf(step));
  });

/** All strings at once, or nearly: down from the lowest, up from the highest, which is softer. */
const strum = (bar: Bar, strokes: string, volume: number, instrument: InstrumentName) =>
  [...strokes].flatMap((stroke, step) => {
    if (stroke === '.') return [];
    const chord = chordAt(bar, step).strings;
    const keys = stroke === 'd' ? chord : chord.toReversed().slice(0, 3);
    return keys.flatMap((key, index) =>
      later(instruments[instrument](key, volume * (stroke === 'd' ? 1 : 0.65), 0.3), bar.timeOf(step) + 0.011 * index),
    );
  });

const strings = {
  /** One after the other, by the fire. */
  picked: (bar) => [...bass(bar), ...pluck(bar, [0, 2, 1, 3, 2, 1, 3, 1], 'guitar', 0.1)],
  /** With a swing of the wrist. */
  strummed: (bar) => [...bass(bar), ...strum(bar, 'd.du.udu', 0.08, 'ukulele')],
  /** Low, high, low, high: feet want to go along. */
  stomped: (bar) => [
    ...bass(bar, 0.2),
    ...strum(bar, '..d...d.', 0.085, 'banjo'),
    ...pluck(bar, [0, 2, 1, 2, 0, 1, 2, 1], 'banjo', 0.06),
  ],
  /** Wide chords for three beats, up and down again. */
  waltz: (bar) => [...bass(bar, 0.14), ...pluck(bar, [0, 1, 2, 4, 3, 2], 'guitar', 0.095)],
} as const satisfies Record<string, (bar: Bar) => Tone[]>;

const shaker = ({ steps, timeOf }: Bar, volume: number) =>
  Array.from({ length: steps }, (_, step) => hiss(5200, 4700, 0.05, volume * (step % 2 ? 1 : 0.5), timeOf(step)));
const kick = ({ timeOf }: Bar, ...steps: number[]) =>
  steps.flatMap((step) => [
    slide(170, 55, 0.13, { volume: 0.16 }, timeOf(step)),
    slide(520, 210, 0.05, { volume: 0.08 }, timeOf(step)),
  ]);
const clap = ({ timeOf }: Bar, volume: number) =>
  [2, 6].flatMap((step) => [
    hiss(1500, 1200, 0.02, volume, timeOf(step) - 0.012),
    hiss(1600, 1100, 0.1, volume, timeOf(step)),
  ]);

const drums = {
  none: () => [],
  shaker: (bar) => shaker(bar, 0.09),
  /** Brushes on a box. */
  brushes: (bar) => [
    ...shaker(bar, 0.07),
    ...kick(bar, 0),
    ...[2, 6].map((step) => hiss(2300, 1700, 0.12, 0.09, bar.timeOf(step))),
  ],
  /** On the harness of a horse. */
  sleigh: ({ steps, timeOf }) =>
    Array.from({ length: steps }, (_, step) => hiss(5600, 6200, 0.09, step % 2 ? 0.05 : 0.09, timeOf(step))),
  claps: (bar) => [...shaker(bar, 0.09), ...kick(bar, 0, 4), ...clap(bar, 0.1)],
} as const satisfies Record<string, (bar: Bar) => Tone[]>;
