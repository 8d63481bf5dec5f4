import { afterEach, expect, test, vi } from 'vitest';
import { host } from './host';

afterEach(() => void vi.unstubAllGlobals());

let state: string;
class Output {
  async resume() {
    state = 'running';
  }
  async suspend() {
    state = 'suspended';
  }
}

/** As it is when the page has just loaded; that of other tests stays as it is. */
let copies = 0;
const loadAudio = (): Promise<typeof import('./audio')> => import(/* @vite-ignore */ `./audio.ts?copy=${copies++}`);

test('without its worker, a sound is drawn all the same, and the log says why', async () => {
  class MissingWorker {
    constructor() {
      // The module sets `onerror` after the constructor returns; called at once, the empty method
      // below would swallow the failure.
      queueMicrotask(() => this.onerror());
    }
    onerror() {}
    postMessage() {}
  }
  class Recording {
    samples = new Float32Array();
    /**
     * One call brings everything, as 0.1 seconds are less than a portion of four.
     */
    copyToChannel(samples: Float32Array<ArrayBuffer>) {
      this.samples = samples;
    }
  }
  vi.stubGlobal('Worker', MissingWorker);
  vi.stubGlobal('AudioBuffer', Recording);
  const { Sound } = await loadAudio();
  const report = vi.spyOn(host, 'reportError').mockImplementation(() => {});
  const tone = { at: 0, seconds: 0.05, wave: 'sine', pitch: 440, volume: 1 } as const;
  for (const sound of [new Sound(0.1, [tone]), new Sound(0.1, [tone])]) {
    const { samples } = (await sound.record()) as unknown as Recording;
    expect(Math.max(...samples)).toBeGreaterThan(0.5);
  }
  // The second sound meets the same rejected promise of the one worker, so nothing is reported
  // again.
  expect(report).toHaveBeenCalledOnce();
});

test('the speaker sleeps while the player is away or wants to hear nothing', async () => {
  vi.stubGlobal('AudioContext', Output);
  const { allowSound, muteAll, wantSound } = await loadAudio();
  allowSound();
  // Suspends only after the fade of 500 milliseconds.
  await wantSound(false);
  expect(state).toBe('suspended');
  muteAll(false);
  allowSound();
  // A touch ends the absence, but the player still wants no sound.
  expect(state).toBe('suspended');
  await wantSound(true);
  expect(state).toBe('running');
  muteAll(true);
  expect(state).toBe('suspended');
});
