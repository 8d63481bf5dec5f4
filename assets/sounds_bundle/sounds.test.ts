import { loadBundle } from '@engine/assets';
import { Sound } from '@engine/audio';
import { expect, test } from 'vitest';
import { keyOf, pitchOf } from './score';

test('notes have their pitches', () => {
  expect(['A4', 'A5', 'C4', 'F#4', 'Bb3'].map((note) => Math.round(pitchOf(keyOf(note))))).toEqual([
    440, 880, 262, 370, 233,
  ]);
});

test('music is as long as its bars, and every sound is short', async () => {
  const sounds = await (await loadBundle('sounds_bundle')).loadFolder('', Sound);
  const lengthOf = (name: string) => sounds.find((sound) => sound.name === name)!.seconds;
  expect(lengthOf('bgm')).toBeCloseTo((40 * 4 * 60) / 96);
  const music = ['bgm', 'BGM_Buff', 'BGM_Stage', 'Summer@Bgm'];
  expect(sounds.filter(({ name, seconds }) => !music.includes(name) && !(seconds < 2.5))).toEqual([]);
  expect(sounds).toHaveLength(62);
});
