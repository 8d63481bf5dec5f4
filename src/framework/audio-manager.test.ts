/*
 * Checks which sounds the audio manager starts and stops, and in what order. The play and stop
 * methods of `AudioSource` are replaced by ones that write to `played`, so nothing has to sound.
 * Each test makes its calls, then `heard` lets the game run and takes out what was logged since
 * the last look.
 */
import { loadBundle } from '@engine/assets';
import { AudioSource, Sound } from '@engine/audio';
import { game } from '@engine/game';
import { host } from '@engine/host';
import { addBundle } from '@engine/testing';
import { beforeEach, expect, test, vi } from 'vitest';
import { AudioManager } from './audio-manager';

let audio: AudioManager;
let played: string[];

beforeEach(() => {
  vi.restoreAllMocks();
  vi.spyOn(console, 'log').mockImplementation(() => {});
  game.reset();
  // Must come before the manager is made, since its constructor reads the switches; with nothing
  // stored both read as 0, which is on.
  host.storage.clear();
  const sound = () => new Sound(1, []);
  addBundle('sounds_bundle', { bgm: sound(), BGM_Buff: sound(), dianji: sound() });
  played = [];
  vi.spyOn(AudioSource.prototype, 'loop').mockImplementation((music) => void played.push(music.name));
  vi.spyOn(AudioSource.prototype, 'once').mockImplementation((effect) => void played.push(effect.name));
  vi.spyOn(AudioSource.prototype, 'stop').mockImplementation(() => void played.push('stop'));
  audio = new AudioManager();
});

const heard = async () => {
  await game.run(0.1);
  return played.splice(0);
};

test('a removed track gives way to the main one; the current one does not start again', async () => {
  audio.pushBGM('bgm', 1);
  expect(await heard()).toEqual(['bgm']);
  audio.pushBGM('BGM_Buff', 2);
  audio.pushBGM('BGM_Buff', 2);
  expect(await heard()).toEqual(['BGM_Buff']);
  audio.removeBGM('BGM_Buff');
  // This name is not in the list, so the call returns before the main track is asked for again;
  // otherwise 'bgm' would be logged twice.
  audio.removeBGM('unknown');
  expect(await heard()).toEqual(['bgm']);
});

test('the main track takes up the tune of another room, and only that one', async () => {
  audio.pushBGM('bgm', 1);
  await heard();
  audio.tuneOf = (track) => (track === 'bgm' ? 'BGM_Buff' : track);
  audio.followTune();
  expect(await heard()).toEqual(['BGM_Buff']);
  audio.followTune();
  expect(await heard()).toEqual([]);
});

test('music switched on starts the track that was pushed while it was off', async () => {
  audio.setBGMStatus(1);
  audio.pushBGM('bgm', 1);
  expect(await heard()).toEqual([]);
  // Coming from off, this first clears the current track; 'bgm' became current while music was
  // off, so `pushBGM` would otherwise return early.
  audio.setBGMStatus(0);
  expect(await heard()).toContain('bgm');
  audio.setBGMStatus(0);
  expect(await heard()).toEqual([]);
  audio.setBGMStatus(1);
  expect(await heard()).toEqual(['stop']);
});

test('a track that is still loading when music is switched off stays silent', async () => {
  audio.pushBGM('bgm', 1);
  audio.setBGMStatus(1);
  // The push made the source before the load began, so switching off logs 'stop' and the log is
  // not empty.
  expect(await heard()).not.toContain('bgm');
});

test('effects have a switch of their own; a missing one is silent', async () => {
  audio.playOneShot('dianji');
  audio.playOneShot('missing');
  expect(await heard()).toEqual(['dianji']);
  audio.setOneShotStatus(1);
  audio.playOneShot('dianji');
  expect(await heard()).toEqual([]);
});

test('of two songs the last one asked for plays, whichever loads first', async () => {
  let arrive!: (song: Sound) => void;
  const late = new Promise<Sound>((resolve) => {
    arrive = resolve;
  });
  const bundle = await loadBundle('sounds_bundle');
  // Taken before the spy is set, so that other paths reach the real method instead of calling the
  // spy without end.
  const load = bundle.load.bind(bundle);
  vi.spyOn(bundle, 'load').mockImplementation((path, type) => (path === 'bgm' ? (late as never) : load(path, type)));
  audio.pushBGM('bgm', 1);
  audio.pushBGM('BGM_Buff', 2);
  expect(await heard()).toEqual(['BGM_Buff']);
  arrive(new Sound(1, []));
  expect(await heard()).toEqual([]);
});
