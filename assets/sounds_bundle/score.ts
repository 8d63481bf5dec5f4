// A notation for short sounds.
import { type Manners, Sound, type Tone } from '@engine';
import { type InstrumentName, instruments } from './instruments';

const steps: Record<string, number> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };

/** Half tones: "A4" is 69; "F#5" and "Bb3" work as well. */
export function keyOf(note: string): number {
  const [, letter, sign, octave] = /^([A-G])([#b]?)(\d)$/.exec(note)!;
  return steps[letter!]! + (sign === '#' ? 1 : sign === 'b' ? -1 : 0) + 12 * (Number(octave) + 1);
}

/** Notes one after the other; those joined by "+" sound together, and "-" is a rest. */
export const run = (notes: string, every: number, instrument: InstrumentName, volume = 0.3): Tone[] =>
  notes
    .split(' ')
    .flatMap((chord, index) =>
      chord === '-'
        ? []
        : chord.split('+').flatMap((note) => later(instruments[instrument](keyOf(note), volume, every), index * every)),
    );

interface Voice {
  wave?: Tone['wave'];
  volume?: number;
  held?: boolean;
}

/** A pitch that slides. */
export const slide = (from: number, to: number, seconds: number, voice: Voice = {}, at = 0): Tone => ({
  at,
  seconds,
  wave: 'sine',
  pitch: from,
  to,
  volume: 0.3,
  ...voice,
});

/** Something hits or cracks: noise around a pitch that slides. Most of it is filtered away. */
export const hiss = (from: number, to: number, seconds: number, volume = 0.3, at = 0): Tone =>
  slide(from, to, seconds, { wave: 'noise', volume: 2 * volume }, at);

/** Air, water, paper, brooms: the same noise, which swells and dies down. */
export const air = (from: number, to: number, seconds: number, volume = 0.3, at = 0): Tone => ({
  ...hiss(from, to, seconds, volume, at),
  held: true,
});

export const later = (tones: readonly Tone[], seconds: number): Tone[] =>
  tones.map((tone) => ({ ...tone, at: tone.at + seconds }));

/** As long as its tones, and as loud as it is to be among the others. */
export function sound(loudness: number, tones: readonly (Tone | readonly Tone[])[], manners?: Manners): Sound {
  const all = tones.flat().map((tone) => ({ ...tone, volume: loudness * tone.volume }));
  return new Sound(Math.max(...all.map(({ at, seconds }) => at + seconds)) + 0.02, all, manners);
}
