/*
 * Loads every sound of the bundle once, before the tests, which then share the list. They check
 * the pitches of a few notes, the lengths and number of the sounds, and the loudness and ending of
 * those that are not music. Whatever has "bgm" in its name counts as music.
 */
import { loadBundle } from '@engine/assets';
import { Sound } from '@engine/audio';
import { draw } from '@engine/synthesis';
import { expect, test } from 'vitest';
import { pitchOf } from './instruments';
import { keyOf } from './score';

const sounds = await (await loadBundle('sounds_bundle')).loadFolder('', Sound);
const isMusic = ({ name }: Sound) => /bgm/i.test(name);

test('notes have their pitches', () => {
  expect(['A4', 'A5', 'C4', 'F#4', 'Bb3'].map((note) => Math.round(pitchOf(keyOf(note))))).toEqual([
    440, 880, 262, 370, 233,
  ]);
});

test('music is as long as its bars, and every sound is short', () => {
  // This comes to 124.8 seconds.
  expect(sounds.find(({ name }) => name === 'bgm')!.seconds).toBeCloseTo((52 * 4 * 60) / 100);
  // The negated comparison also catches a length that is NaN, which `>= 2.5` would let through.
  expect(sounds.filter((sound) => !isMusic(sound) && !(sound.seconds < 2.5))).toEqual([]);
  expect(sounds.filter(isMusic)).toHaveLength(9);
  expect(sounds).toHaveLength(76);
});

test('every sound is heard, none is cut off at its loudest or at its end', () => {
  const faults = sounds.filter((sound) => {
    if (isMusic(sound)) return false;
    const samples = drawn(sound);
    const highest = samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0);
    return !(highest > 0.1 && highest < 0.8) || Math.abs(samples.at(-1)!) > 0.001;
  });
  expect(faults.map(({ name }) => name)).toEqual([]);
});

/**
 * The samples are what the generator returns, not what it yields; a `for...of` loop would drop
 * them.
 */
function drawn(sound: Sound): Float32Array {
  const drawing = draw(sound);
  for (;;) {
    const { done, value } = drawing.next();
    if (done) return value;
  }
}
