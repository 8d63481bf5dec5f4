import { Asset } from './asset';
import { Component } from './component';
import { host } from './host';

export interface Tone {
  /** Start and length within the sound. */
  at: number;
  seconds: number;
  wave: 'sine' | 'triangle' | 'square' | 'sawtooth' | 'noise';
  /** Pitch in hertz, sliding to `to` when given. */
  pitch: number;
  to?: number;
  /** 0..1 */
  volume: number;
}

/**
 * Sounds are lists of tones for the browser's own synthesiser: a package would bring a notation and a few kilobytes for what
 * one function does, and no sound file has to be downloaded.
 */
export class Sound extends Asset {
  private buffer: Promise<AudioBuffer> | null = null;

  constructor(
    readonly seconds: number,
    private readonly tones: readonly Tone[],
  ) {
    super();
  }

  /** @internal Drawn up once, away from the frames; then it plays like a recording. */
  record(): Promise<AudioBuffer> {
    this.buffer ??= synthesise(this.seconds, this.tones);
    return this.buffer;
  }
}

const sampleRate = 44_100;

/** Seconds drawn up at a time: a synthesiser slows down with every tone it has to keep in mind. */
const stretch = 4;

async function synthesise(seconds: number, tones: readonly Tone[]): Promise<AudioBuffer> {
  if (seconds <= stretch) return play(seconds, tones);
  const song = new AudioBuffer({ length: Math.ceil(seconds * sampleRate), sampleRate });
  const samples = song.getChannelData(0);
  for (let from = 0; from < seconds; from += stretch) {
    const part = tones
      .filter(({ at }) => at >= from && at < from + stretch)
      .map((tone) => ({ ...tone, at: tone.at - from }));
    if (!part.length) continue;
    await nothingToDo();
    const length = Math.max(...part.map(({ at, seconds }) => at + seconds));
    const offset = Math.round(from * sampleRate);
    (await play(length, part)).getChannelData(0).forEach((sample, index) => {
      samples[offset + index]! += sample;
    });
  }
  return song;
}

/** The music may begin a little later, the game may not. Browsers that cannot tell go on at once. */
function nothingToDo(): Promise<void> {
  if (typeof requestIdleCallback === 'undefined') return Promise.resolve();
  return new Promise((resolve) => requestIdleCallback(() => resolve(), { timeout: LONGEST_PAUSE }));
}

/** Milliseconds. */
const LONGEST_PAUSE = 500;

function play(seconds: number, tones: readonly Tone[]): Promise<AudioBuffer> {
  const studio = new OfflineAudioContext(1, Math.ceil(seconds * sampleRate), sampleRate);
  for (const tone of tones) {
    const { source, pitch, sound } = tone.wave === 'noise' ? hiss(studio, tone.seconds) : note(studio, tone.wave);
    pitch.setValueAtTime(tone.pitch, tone.at);
    if (tone.to) pitch.exponentialRampToValueAtTime(tone.to, tone.at + tone.seconds);
    sound.connect(ring(studio, tone)).connect(studio.destination);
    source.start(tone.at);
    source.stop(tone.at + tone.seconds);
  }
  return studio.startRendering();
}

interface Voice {
  source: AudioScheduledSourceNode;
  pitch: AudioParam;
  sound: AudioNode;
}

function note(studio: BaseAudioContext, type: OscillatorType): Voice {
  const source = new OscillatorNode(studio, { type });
  return { source, pitch: source.frequency, sound: source };
}

/** Noise around a pitch. */
function hiss(studio: BaseAudioContext, seconds: number): Voice {
  const buffer = new AudioBuffer({ length: Math.ceil(seconds * sampleRate), sampleRate });
  buffer.getChannelData(0).forEach((_, index, samples) => {
    samples[index] = host.random() * 2 - 1;
  });
  const source = new AudioBufferSourceNode(studio, { buffer });
  const band = new BiquadFilterNode(studio, { type: 'bandpass' });
  return { source, pitch: band.frequency, sound: source.connect(band) };
}

/** Quickly there and slowly gone, like something that was struck. */
function ring(studio: BaseAudioContext, { at, seconds, volume }: Tone): GainNode {
  const loudness = new GainNode(studio, { gain: 0 });
  loudness.gain.setValueAtTime(0, at);
  loudness.gain.linearRampToValueAtTime(volume, at + Math.min(0.008, seconds / 4));
  loudness.gain.exponentialRampToValueAtTime(Math.max(volume / 100, 0.0001), at + seconds);
  return loudness;
}

// Playing

/** There is none before the player's first touch: browsers allow no sound until then. */
let speaker: AudioContext | null = null;
const silent = new Set<Playback>();

/** The browser host calls this at every touch. */
export function allowSound(): void {
  if (speaker || typeof AudioContext === 'undefined') return;
  speaker = new AudioContext();
  for (const playback of silent) playback.begin(speaker);
  silent.clear();
}

/** While the player is elsewhere nothing sounds. */
export function muteAll(isMuted: boolean): void {
  const change = isMuted ? speaker?.suspend() : speaker?.resume();
  change?.catch((error: unknown) => host.reportError(error));
}

class Playback {
  private source: AudioBufferSourceNode | null = null;
  private loudness: GainNode | null = null;
  private isPaused = false;
  private isOver = false;

  constructor(
    private readonly sound: Sound,
    private readonly volume: number,
    private readonly loops: boolean,
  ) {
    if (speaker) this.begin(speaker);
    else if (loops) silent.add(this);
  }

  async begin(output: AudioContext): Promise<void> {
    try {
      const buffer = await this.sound.record();
      if (this.isOver) return;
      this.loudness = new GainNode(output);
      this.source = new AudioBufferSourceNode(output, { buffer, loop: this.loops });
      this.source.connect(this.loudness).connect(output.destination);
      this.pause(this.isPaused);
      this.source.start();
    } catch (error) {
      host.reportError(error);
    }
  }

  /** A sound that runs at no speed stays where it is. */
  pause(isPaused: boolean): void {
    this.isPaused = isPaused;
    if (!this.source || !this.loudness) return;
    this.source.playbackRate.value = isPaused ? 0 : 1;
    this.loudness.gain.value = isPaused ? 0 : Math.min(1, Math.max(0, this.volume));
  }

  stop(): void {
    this.isOver = true;
    silent.delete(this);
    this.source?.stop();
  }
}

/** Volumes are held within 0..1. Before the player's first touch, effects are dropped and music waits for it. */
export class AudioSource extends Component {
  private music: Playback | null = null;

  /** Plays the sound over and over, from its beginning, in place of the one that loops now. */
  loop(sound: Sound, volume: number): void {
    this.stop();
    this.music = new Playback(sound, volume, true);
  }

  /** Plays the sound once, beside everything else. */
  once(sound: Sound, volume: number): void {
    new Playback(sound, volume, false);
  }

  /** For the looping sound. */
  pause(): void {
    this.music?.pause(true);
  }
  resume(): void {
    this.music?.pause(false);
  }
  stop(): void {
    this.music?.stop();
    this.music = null;
  }

  override onDestroy(): void {
    this.stop();
  }
}
