// What the band and the short sounds are played on. All of it could lie beside a camp fire.
import type { Tone } from '@engine';

/** `key` counts half tones, A4 being 69; `seconds` is how long a note is held. */
export type Instrument = (key: number, volume: number, seconds: number) => Tone[];

export const pitchOf = (key: number) => 440 * 2 ** ((key - 69) / 12);

/** One of the tones that a note is made of: how often the lowest it swings, how strong it is and how long it rings. */
const part = (key: number, times: number, volume: number, seconds: number, wave: Tone['wave'] = 'sine'): Tone => ({
  at: 0,
  seconds,
  wave,
  pitch: times * pitchOf(key),
  volume,
});

const blown = (key: number, times: number, volume: number, seconds: number, wave: Tone['wave'] = 'sine'): Tone => ({
  ...part(key, times, volume, seconds, wave),
  held: true,
});

/** Low notes ring longer. */
const longer = (key: number) => 2 ** ((72 - key) / 24);

export const instruments = {
  /** Wooden bars: warm, with a short knock. */
  marimba: (key, volume) => [
    part(key, 1, volume, 0.75 * longer(key)),
    part(key, 3.98, 0.2 * volume, 0.12),
    part(key, 9.2, 0.06 * volume, 0.03),
  ],
  /** A hollow piece of wood under a fingertip. */
  block: (key, volume) => [
    part(key, 1, volume, 0.13),
    part(key, 2.7, 0.3 * volume, 0.05),
    part(key, 5.1, 0.1 * volume, 0.02),
  ],
  /** Little metal tongues. */
  musicBox: (key, volume) => [
    part(key, 1, 0.75 * volume, 1.3 * longer(key)),
    part(key, 2, 0.2 * volume, 0.9),
    part(key, 5.4, 0.07 * volume, 0.16),
  ],
  /** A nylon string under a finger. */
  guitar: (key, volume) => [
    part(key, 1, 0.8 * volume, 0.95 * longer(key), 'triangle'),
    part(key, 2, 0.25 * volume, 0.5),
    part(key, 1, 0.3 * volume, 0.16, 'sawtooth'),
  ],
  /** Four short strings: there and gone, so that whoever sings is heard. */
  ukulele: (key, volume) => [
    part(key, 1, 0.8 * volume, 0.42, 'triangle'),
    part(key, 2, 0.3 * volume, 0.2),
    part(key, 1, 0.35 * volume, 0.08, 'sawtooth'),
  ],
  /** Silk strings over a long board. */
  zither: (key, volume) => [
    part(key, 1, 0.65 * volume, 1.1 * longer(key), 'triangle'),
    part(key, 1, 0.4 * volume, 0.3, 'sawtooth'),
    part(key, 3, 0.16 * volume, 0.6),
  ],
  /** Bells that one holds in the hand. */
  bells: (key, volume) => [
    part(key, 1, 0.6 * volume, 1.5),
    part(key, 2.76, 0.16 * volume, 0.7),
    part(key + 12, 1, 0.3 * volume, 1),
  ],
  /** Short and bright, over a skin. */
  banjo: (key, volume) => [
    part(key, 1, 0.7 * volume, 0.5, 'sawtooth'),
    part(key, 1, 0.65 * volume, 0.4, 'triangle'),
    part(key, 4, 0.12 * volume, 0.07),
  ],
  /** The overtones are for phones, which have no room for the rest. */
  bass: (key, volume) => [
    part(key, 1, 0.8 * volume, 0.75),
    part(key, 2, 0.6 * volume, 0.6, 'triangle'),
    part(key, 1, 0.3 * volume, 0.12, 'sawtooth'),
  ],
  /** Somebody whistles, hands in the pockets. */
  whistle: (key, volume, seconds) => [
    blown(key, 1, 0.52 * volume, seconds + 0.08),
    blown(key, 2, 0.06 * volume, seconds),
    { ...part(key, 1.5, 0.12 * volume, 0.09, 'noise') },
  ],
  /** Two reeds, hardly out of tune with each other. */
  harmonica: (key, volume, seconds) => [
    blown(key, 0.998, 0.24 * volume, seconds + 0.06, 'sawtooth'),
    blown(key, 1.002, 0.36 * volume, seconds + 0.06, 'triangle'),
  ],
  /** Somebody hums along. */
  hum: (key, volume, seconds) => [
    blown(key, 1, 0.52 * volume, seconds + 0.12, 'triangle'),
    blown(key - 12, 1, 0.25 * volume, seconds + 0.12, 'triangle'),
  ],
  /** A dented barrel that sings. */
  steelDrum: (key, volume) => [
    part(key, 1, 0.8 * volume, 0.7),
    part(key, 2.005, 0.42 * volume, 0.5),
    part(key, 3.01, 0.16 * volume, 0.2),
  ],
} as const satisfies Record<string, Instrument>;

export type InstrumentName = keyof typeof instruments;
