// A notation for songs: chords and a melody; a small band plays them. All are in C, as the short sounds that come on top of them.
import { Sound, type Tone } from '@engine';
import { hiss, keyOf, later, pitchOf, slide } from './score';

interface Section {
  /** One chord a bar, or two joined by "/". */
  harmony: string;
  /** Eighths, eight a bar; "-" holds, "." rests. */
  melody: string;
  lead: keyof typeof instruments;
}

interface Song {
  /** Beats a minute; a bar has four. */
  tempo: number;
  /** How late the second eighth of a beat comes: 0 is straight. */
  swing?: number;
  beat: keyof typeof beats;
  sections: readonly Section[];
}

/** What the band plays is this much softer than it is written: everything else is heard over it. */
const LOUDNESS = 0.4;

/** It loops, so everything fades by its end. */
export function song({ tempo, swing = 0, beat, sections }: Song): Sound {
  const eighth = 30 / tempo;
  const bar = 8 * eighth;
  const timeOf = (step: number) => (step + (step % 2 ? swing : 0)) * eighth;
  const tones: Tone[] = [];
  let start = 0;
  for (const { harmony, melody, lead } of sections) {
    const bars = harmony.trim().split(/\s+/);
    bars.forEach((chords, index) => {
      const [first, second = first] = chords.split('/').map((name) => chordOf(name));
      tones.push(...later(accompany(first!, second!, timeOf), start + index * bar));
      tones.push(...later(beats[beat](timeOf), start + index * bar));
    });
    tones.push(...later(sing(melody, lead, timeOf), start));
    start += bars.length * bar;
  }
  return new Sound(
    start,
    tones.map((tone) => ({
      ...tone,
      volume: LOUDNESS * tone.volume,
      seconds: Math.min(tone.seconds, start - tone.at),
    })),
  );
}

type Time = (step: number) => number;
type Instrument = (key: number, volume: number, seconds: number) => Tone[];

const tone = (wave: Tone['wave'], pitch: number, volume: number, seconds: number, at = 0): Tone => ({
  at,
  seconds,
  wave,
  pitch,
  volume,
});

const instruments = {
  /** Wood: a warm tone with a short, high knock. */
  marimba: (key, volume, seconds) => [
    tone('sine', pitchOf(key), volume, Math.min(1.3, 0.5 + seconds)),
    tone('sine', 4 * pitchOf(key), volume * 0.16, 0.14),
  ],
  /** Little metal tongues. */
  musicBox: (key, volume, seconds) => [
    tone('sine', pitchOf(key), volume * 0.8, 0.8 + seconds),
    tone('sine', 2 * pitchOf(key), volume * 0.22, 0.6),
    tone('sine', 5.4 * pitchOf(key), volume * 0.05, 0.12),
  ],
  /** Somebody hums along. */
  hum: (key, volume, seconds) => [
    tone('sine', pitchOf(key), volume, 0.4 + 1.7 * seconds),
    tone('triangle', pitchOf(key - 12), volume * 0.35, 0.4 + 1.4 * seconds),
  ],
} as const satisfies Record<string, Instrument>;

function sing(melody: string, lead: Section['lead'], timeOf: Time): Tone[] {
  const steps = melody.trim().split(/\s+/);
  return steps.flatMap((note, step) => {
    if (note === '-' || note === '.') return [];
    const next = steps.findIndex((other, index) => index > step && other !== '-');
    const end = next < 0 ? steps.length : next;
    const volume = step % 8 === 0 ? 0.15 : step % 2 ? 0.115 : 0.13;
    return later(instruments[lead](keyOf(note), volume, timeOf(end) - timeOf(step)), timeOf(step));
  });
}

// The band

interface Chord {
  bass: number;
  /** From low to high, always near the same height, so that the hand hardly moves. */
  strings: readonly number[];
}

const LOWEST_BASS = 45;
const LOWEST_STRING = 57;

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
  const above = (low: number, interval = 0) => low + ((key + interval - low) % 12);
  return {
    bass: above(LOWEST_BASS),
    strings: kinds[kind!]!.map((interval) => above(LOWEST_STRING, interval)).sort((a, b) => a - b),
  };
}

/** A plucked string for each eighth, and a bass that walks between root and fifth. */
function accompany(first: Chord, second: Chord, timeOf: Time): Tone[] {
  const pattern = [0, 2, 1, 3, 2, 1, 3, 1];
  const plucked = pattern.flatMap((string, step) => {
    const { strings } = step < 4 ? first : second;
    return tone('triangle', pitchOf(strings[string % strings.length]!), step % 4 ? 0.042 : 0.055, 0.55, timeOf(step));
  });
  const low = (key: number, step: number, volume: number) => [
    tone('sine', pitchOf(key), volume, 0.75, timeOf(step)),
    tone('triangle', pitchOf(key), volume * 0.25, 0.3, timeOf(step)),
  ];
  const answer = second === first ? first.bass + 7 : second.bass;
  return [...plucked, ...low(first.bass, 0, 0.2), ...low(first.bass, 3, 0.1), ...low(answer, 4, 0.17)];
}

const beats = {
  /** A shaker, hardly there. */
  calm: (timeOf) => [1, 3, 5, 7].map((step) => hiss(6500, 6000, 0.05, step === 3 ? 0.03 : 0.018, timeOf(step))),
  /** Drum and clap. */
  lively: (timeOf) => [
    ...[0, 4].map((step) => slide(120, 46, 0.14, { volume: 0.3 }, timeOf(step))),
    ...[2, 6].map((step) => hiss(1700, 1300, 0.09, 0.13, timeOf(step))),
    ...[1, 3, 5, 7].map((step) => hiss(7000, 6500, 0.04, 0.03, timeOf(step))),
  ],
} as const satisfies Record<string, (timeOf: Time) => Tone[]>;
