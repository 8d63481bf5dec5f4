// A notation for short sounds and small songs.
import { Sound, type Tone } from '@engine';

const steps: Record<string, number> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };

/** "A4" is 440 hertz; "F#5" and "Bb3" work as well. */
export function pitchOf(note: string): number {
  const [, letter, sign, octave] = /^([A-G])([#b]?)(\d)$/.exec(note)!;
  const step = steps[letter!]! + (sign === '#' ? 1 : sign === 'b' ? -1 : 0) + 12 * (Number(octave) - 4);
  return 440 * 2 ** ((step - 9) / 12);
}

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
        : chord.split('+').map((note) => ({ at: index * every, seconds: ring, wave, pitch: pitchOf(note), volume })),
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

const chords: Record<string, string> = {
  C: 'C3 E4 G4 C5',
  Am: 'A2 E4 A4 C5',
  F: 'F2 F4 A4 C5',
  G: 'G2 D4 G4 B4',
  Em: 'E2 E4 G4 B4',
  Dm: 'D3 F4 A4 D5',
};

interface Song {
  /** Beats a minute; a bar has four. */
  tempo: number;
  /** A chord a bar. */
  harmony: string;
  /** Eighths; "-" holds. */
  melody: string;
  lead: Tone['wave'];
}

/** Plucked strings, a soft bass and a shaker under a melody. It loops. */
export function song({ tempo, harmony, melody, lead }: Song): Sound {
  const eighth = 30 / tempo;
  const bars = harmony.split(' ');
  const pattern = [1, 2, 3, 2, 1, 3, 2, 3];
  const tones = bars.flatMap((name, bar) => {
    const [bass, ...strings] = chords[name]!.split(' ');
    const plucked = pattern.map((string) => strings[string - 1]).join(' ');
    const accompaniment = [
      ...run(`${bass} - - - ${bass} - - -`, eighth, { wave: 'sine', volume: 0.2, ring: eighth * 3.4 }),
      ...run(plucked, eighth, { volume: 0.055, ring: 0.42 }),
      ...[1, 3, 5, 7].map((off) => hiss(6500, 6000, 0.05, 0.025, off * eighth)),
    ];
    return later(accompaniment, bar * 8 * eighth);
  });
  tones.push(...run(melody.trim().split(/\s+/).join(' '), eighth, { wave: lead, volume: 0.1, ring: 0.75 }));
  return new Sound(bars.length * 8 * eighth, tones);
}
