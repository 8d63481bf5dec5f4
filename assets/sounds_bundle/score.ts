// A notation for short sounds.
import { Sound, type Tone } from '@engine';

const steps: Record<string, number> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };

/** Half tones: "A4" is 69; "F#5" and "Bb3" work as well. */
export function keyOf(note: string): number {
  const [, letter, sign, octave] = /^([A-G])([#b]?)(\d)$/.exec(note)!;
  return steps[letter!]! + (sign === '#' ? 1 : sign === 'b' ? -1 : 0) + 12 * (Number(octave) + 1);
}

export const pitchOf = (key: number) => 440 * 2 ** ((key - 69) / 12);

interface Voice {
  wave?: Tone['wave'];
  volume?: number;
  /** How long a note sounds, in seconds. */
  ring?: number;
}

/** Notes one after the other; those joined by "+" sound together, and "-" is a rest. */
export function run(notes: string, every: number, { wave = 'triangle', volume = 0.3, ring = 0.3 }: Voice = {}): Tone[] {
  return notes
    .split(' ')
    .flatMap((chord, index) =>
      chord === '-'
        ? []
        : chord
            .split('+')
            .map((note) => ({ at: index * every, seconds: ring, wave, pitch: pitchOf(keyOf(note)), volume })),
    );
}

/** A pitch that slides. */
export const slide = (
  from: number,
  to: number,
  seconds: number,
  { wave = 'sine', volume = 0.3 }: Voice = {},
  at = 0,
): Tone => ({
  at,
  seconds,
  wave,
  pitch: from,
  to,
  volume,
});

/** Air, water, paper, brooms: noise around a pitch that slides. Most of it is filtered away. */
export const hiss = (from: number, to: number, seconds: number, volume = 0.3, at = 0): Tone =>
  slide(from, to, seconds, { wave: 'noise', volume: 2 * volume }, at);

/** As long as its tones. */
export const sound = (...tones: readonly (Tone | readonly Tone[])[]) => {
  const all = tones.flat();
  return new Sound(Math.max(...all.map(({ at, seconds }) => at + seconds)) + 0.02, all);
};

export const later = (tones: readonly Tone[], seconds: number): Tone[] =>
  tones.map((tone) => ({ ...tone, at: tone.at + seconds }));
