export interface Tone {
  /** Start and length within the sound. */
  at: number;
  seconds: number;
  wave: keyof typeof overtones | 'noise';
  /** Pitch in hertz, sliding to `to` when given. */
  pitch: number;
  to?: number;
  /** 0..1 */
  volume: number;
  /** Blown, bowed or sung: it stays loud until its end, and trembles. Without, it fades like something that was struck. */
  held?: boolean;
}

/** Samples a second: half of them is the highest pitch there can be, and nothing here rings above 15,000. */
export const SAMPLE_RATE = 32_000;

export interface Drawing {
  seconds: number;
  tones: readonly Tone[];
}

/** Tone by tone, so that who draws can do something else in between. */
export function* draw({ seconds, tones }: Drawing): Generator<void, Float32Array<ArrayBuffer>> {
  const samples = new Float32Array(Math.ceil(seconds * SAMPLE_RATE));
  for (const tone of tones) {
    addTone(samples, tone);
    yield;
  }
  return samples;
}

/** Draws for so many milliseconds at a time; in between, others have their turn. */
export async function drawInTurns(drawing: Drawing, most: number): Promise<Float32Array<ArrayBuffer>> {
  const work = draw(drawing);
  let begun = performance.now();
  for (;;) {
    const { done, value } = work.next();
    if (done) return value;
    if (performance.now() - begun < most) continue;
    await new Promise((resolve) => setTimeout(resolve));
    begun = performance.now();
  }
}

/** Adds the tone to what is there. What rings on at the end is heard at the beginning: music goes round without a seam. */
function addTone(samples: Float32Array, { at, seconds, wave, pitch, to = pitch, volume, held }: Tone): void {
  const count = Math.round(seconds * SAMPLE_RATE);
  const add = wave === 'noise' ? hiss() : swing(waveOf(wave));
  const loudness = held ? breath : ring;
  const start = Math.round(at * SAMPLE_RATE);
  let level = 0;
  for (let from = 0; from < count; from += STEP) {
    const length = Math.min(STEP, count - from);
    const time = (from + length) / SAMPLE_RATE;
    const next = volume * loudness(time, seconds);
    const tremble = held ? 1 + 0.005 * Math.min(1, time / 0.5) * Math.sin(33 * time) : 1;
    const place = (start + from) % samples.length;
    const isWhole = place + length <= samples.length;
    const target = isWhole ? samples.subarray(place, place + length) : new Float32Array(length);
    add(target, pitch * (to / pitch) ** (from / count) * tremble, level, (next - level) / length);
    if (!isWhole) for (const [index, sample] of target.entries()) samples[(place + index) % samples.length]! += sample;
    level = next;
  }
}

/** Pitch and loudness are worked out anew after so many samples: two thousandths of a second. */
const STEP = 64;

/** Quickly there and slowly gone. */
function ring(time: number, seconds: number): number {
  const attack = Math.min(0.004, seconds / 4);
  return time < attack ? time / attack : (0.01 ** ((time - attack) / (seconds - attack)) - 0.01) / 0.99;
}

const breath = (time: number, seconds: number) =>
  Math.min(1, time / Math.min(0.06, seconds / 3), (seconds - time) / Math.min(0.12, seconds / 3)) *
  (1 - 0.35 * (time / seconds));

/** Adds some samples at a pitch and a level that rises with each of them. */
type Voice = (samples: Float32Array, pitch: number, level: number, rise: number) => void;

/** How strong the first overtones of each wave are. The sharp ones above them are left out. */
const overtones = {
  sine: [1],
  triangle: [1, 0, -1 / 9, 0, 1 / 25],
  square: [1, 0, 1 / 3, 0, 1 / 5, 0, 1 / 7],
  sawtooth: [1, 1 / 2, 1 / 3, 1 / 4, 1 / 5, 1 / 6],
};

/** A power of two. */
const WAVE_LENGTH = 4096;

const waves: Partial<Record<keyof typeof overtones, Float32Array>> = {};

/** Worked out when it is first heard: who only starts the game does not wait for it. */
const waveOf = (name: keyof typeof overtones) => (waves[name] ??= drawWave(overtones[name]));

function drawWave(strengths: readonly number[]): Float32Array {
  const wave = Float32Array.from({ length: WAVE_LENGTH }, (_, index) => {
    const angle = (2 * Math.PI * index) / WAVE_LENGTH;
    return strengths.reduce((sum, strength, order) => sum + strength * Math.sin((order + 1) * angle), 0);
  });
  const highest = Math.max(...wave);
  return wave.map((sample) => sample / highest);
}

function swing(wave: Float32Array): Voice {
  let phase = 0;
  return (samples, pitch, level, rise) => {
    const pace = (pitch * WAVE_LENGTH) / SAMPLE_RATE;
    for (let index = 0; index < samples.length; index++) {
      samples[index]! += level * wave[phase & (WAVE_LENGTH - 1)]!;
      level += rise;
      phase += pace;
    }
    phase %= WAVE_LENGTH;
  };
}

/** Noise, of which a filter lets through what is near the pitch. */
function hiss(): Voice {
  let [band, low, chance] = [0, 0, 1];
  return (samples, pitch, level, rise) => {
    const stiffness = Math.tan((Math.PI * pitch) / SAMPLE_RATE);
    const share = 1 / (1 + stiffness * (stiffness + 1));
    for (let index = 0; index < samples.length; index++) {
      chance = (Math.imul(chance, 1_664_525) + 1_013_904_223) | 0;
      const near = share * (band + stiffness * (chance / 2 ** 31 - low));
      const below = low + stiffness * near;
      band = 2 * near - band;
      low = 2 * below - low;
      samples[index]! += level * near;
      level += rise;
    }
  };
}
