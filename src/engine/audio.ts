import { Asset } from './asset';
import { Component } from './component';
import { host } from './host';
import { type Drawing, drawInTurns, SAMPLE_RATE, type Tone } from './synthesis';
import type { DrawingRequest } from './synthesis-worker';

export type { Tone };

/** How a sound behaves among others. */
export interface Manners {
  /** Half tones by which it is higher each time that it comes again at once: coins that pour in run up a scale. */
  climbs?: readonly number[];
  /** By how many half tones it may be higher or lower, as it happens. */
  strays?: number;
  /** The music steps back for it. */
  leads?: boolean;
}

/**
 * Sounds are lists of tones, drawn up by the game itself: a package would bring a notation and a few kilobytes for what two
 * pages do, and no sound file has to be downloaded.
 */
export class Sound extends Asset {
  private buffer: Promise<AudioBuffer> | null = null;

  constructor(
    readonly seconds: number,
    readonly tones: readonly Tone[],
    readonly manners: Manners = {},
  ) {
    super();
  }

  /** @internal Drawn up once, away from the frames; then it plays like a recording. */
  record(): Promise<AudioBuffer> {
    this.buffer ??= drawUp({ seconds: this.seconds, tones: this.tones }).then(takeOver);
    return this.buffer;
  }

  /** @internal Until it is needed again. */
  forget(): void {
    this.buffer = null;
  }
}

/** A few seconds of music: on a phone, a whole song at once would hold up the game for several frames. */
const PORTION = 4 * SAMPLE_RATE;

async function takeOver(samples: Float32Array<ArrayBuffer>): Promise<AudioBuffer> {
  const buffer = new AudioBuffer({ length: samples.length, sampleRate: SAMPLE_RATE });
  for (let from = 0; from < samples.length; from += PORTION) {
    if (from) await host.clock.wait(0);
    buffer.copyToChannel(samples.subarray(from, from + PORTION), 0, from);
  }
  return buffer;
}

/** Milliseconds of a frame that may go into a sound where there is no worker. */
const SHARE_OF_FRAME = 4;

/** Beside the game, or, where that fails, in small tasks between its frames. */
const drawUp = (drawing: Drawing) => drawElsewhere(drawing).catch(() => drawInTurns(drawing, SHARE_OF_FRAME));

let drawer: ReturnType<typeof hireDrawer> | undefined;

function hireDrawer() {
  const worker = new Worker(new URL('./synthesis-worker.ts', import.meta.url), { type: 'module' });
  const failure = new Promise<never>((_, reject) => {
    worker.onerror = () => {
      const error = new Error('The worker that draws sounds does not run: they are drawn between frames');
      host.reportError(error);
      reject(error);
    };
  });
  return { worker, failure };
}

async function drawElsewhere(drawing: Drawing): Promise<Float32Array<ArrayBuffer>> {
  drawer ??= hireDrawer();
  const { port1, port2 } = new MessageChannel();
  drawer.worker.postMessage({ ...drawing, reply: port2 } satisfies DrawingRequest, [port2]);
  const answer = new Promise<Float32Array<ArrayBuffer>>((resolve) => {
    port1.onmessage = ({ data }) => resolve(data);
  });
  return Promise.race([answer, drawer.failure]).finally(() => port1.close());
}

// Playing

/** What sounds go through: the music can step back, all of it stands in one room, and many at once are held down. */
interface Desk {
  music: GainNode;
  effects: GainNode;
}

function setUpDesk(studio: BaseAudioContext): Desk {
  const limiter = new DynamicsCompressorNode(studio, {
    threshold: -9,
    knee: 6,
    ratio: 12,
    attack: 0.002,
    release: 0.12,
  });
  // A limiter makes everything louder by what it takes from the loudest.
  limiter.connect(new GainNode(studio, { gain: 0.8 })).connect(studio.destination);
  const room = new ConvolverNode(studio, { buffer: drawRoom(studio.sampleRate) });
  room.connect(new GainNode(studio, { gain: ROOM })).connect(limiter);
  const [music, effects] = [new GainNode(studio), new GainNode(studio)];
  for (const group of [music, effects]) {
    group.connect(limiter);
    group.connect(room);
  }
  return { music, effects };
}

const ROOM = 0.3;

/** What an evening among trees answers to a clap, a little different for each ear. */
function drawRoom(sampleRate: number): AudioBuffer {
  const length = Math.round(0.7 * sampleRate);
  const buffer = new AudioBuffer({ length, numberOfChannels: 2, sampleRate });
  for (const side of [0, 1]) {
    const samples = buffer.getChannelData(side);
    let soft = 0;
    for (let index = Math.round(0.012 * sampleRate); index < length; index++) {
      soft += 0.3 * (host.random() * 2 - 1 - soft);
      samples[index] = soft * 0.001 ** (index / length);
    }
  }
  return buffer;
}

/** There is none before the player's first touch: browsers allow no sound until then. */
let speaker: AudioContext | null = null;
let desk: Desk | null = null;
let isAway = false;
let isWanted = true;
const silent = new Set<Playback>();

/** Set up for the first sound: the first touch often is the one that starts the game, which has enough to do. */
const deskBefore = (output: AudioContext) => (desk ??= setUpDesk(output));

/** The browser host calls this at every touch: a phone that was locked or rang may need one to go on. */
export function allowSound(): void {
  if (typeof AudioContext === 'undefined') return;
  if (!speaker) {
    speaker = new AudioContext();
    for (const playback of silent) playback.begin(speaker).catch(report);
    silent.clear();
  }
  isAway = false;
  wakeOrRest();
}

/** While the player is elsewhere nothing sounds. */
export function muteAll(mute: boolean): void {
  isAway = mute;
  wakeOrRest();
}

/** Whether the player wants to hear anything. If not, the speaker sleeps: also silence takes its time to mix. */
export async function wantSound(wants: boolean): Promise<void> {
  isWanted = wants;
  if (!wants) await host.clock.wait(1000 * FADE);
  wakeOrRest();
}

function wakeOrRest(): void {
  const change = isAway || !isWanted ? speaker?.suspend() : speaker?.resume();
  change?.catch(report);
}

/** Music that ends or gives way to another does so within this many seconds. */
const FADE = 0.5;

/** Where each song was when it last had to stop: it goes on there, in place of its first bars again and again. */
const places = new WeakMap<Sound, number>();

/** Songs are large: who has not been heard for longest is drawn up anew next time. */
const MOST_SONGS = 3;
const songs = new Set<Sound>();

function keepInMind(song: Sound): void {
  songs.delete(song);
  songs.add(song);
  if (songs.size <= MOST_SONGS) return;
  const [oldest] = songs;
  songs.delete(oldest!);
  oldest!.forget();
}

class Playback {
  private source: AudioBufferSourceNode | null = null;
  private loudness: GainNode | null = null;
  private begunAt = 0;
  private isPaused = false;
  private isOver = false;

  constructor(
    private readonly sound: Sound,
    private readonly volume: number,
    /** Plays until this one can. */
    private before: Playback | null,
  ) {
    keepInMind(sound);
    if (speaker) this.begin(speaker).catch(report);
    else {
      this.endBefore();
      silent.add(this);
      // It is ready when the first touch comes.
      if (typeof Worker !== 'undefined') sound.record().catch(report);
    }
  }

  async begin(output: AudioContext): Promise<void> {
    const buffer = await this.sound.record();
    if (this.isOver) return;
    this.endBefore();
    const place = places.get(this.sound) ?? 0;
    this.begunAt = output.currentTime - place;
    this.loudness = new GainNode(output, { gain: 0 });
    this.source = new AudioBufferSourceNode(output, { buffer, loop: true });
    this.source.connect(this.loudness).connect(deskBefore(output).music);
    this.pause(this.isPaused);
    this.source.start(0, place);
  }

  /** A sound that runs at no speed stays where it is. */
  pause(isPaused: boolean): void {
    this.isPaused = isPaused;
    if (!this.source) return;
    this.source.playbackRate.value = isPaused ? 0 : 1;
    this.fade(isPaused ? 0 : between0And1(this.volume), 0.05);
  }

  stop(): void {
    this.isOver = true;
    silent.delete(this);
    this.endBefore();
    if (!this.source) return;
    const now = this.source.context.currentTime;
    places.set(this.sound, (now - this.begunAt) % this.sound.seconds);
    this.fade(0, FADE);
    this.source.stop(now + FADE);
  }

  private endBefore(): void {
    this.before?.stop();
    this.before = null;
  }

  private fade(volume: number, seconds: number): void {
    this.loudness?.gain.setTargetAtTime(volume, this.loudness.context.currentTime, seconds / 5);
  }
}

const report = (error: unknown) => host.reportError(error);

const between0And1 = (volume: number) => Math.min(1, Math.max(0, volume));

interface Memory {
  at: number;
  /** So many of them came at once, one after the other. */
  inARow: number;
  /** How often it was heard lately. */
  often: number;
}

const memories = new WeakMap<Sound, Memory>();
/** Two of a kind within so many seconds would be one that is too loud. */
const TOGETHER = 0.05;
const IN_A_ROW = 1.2;
/** After so many seconds it counts half. */
const FORGOTTEN = 10;
/** What is heard all the time becomes softer, down to this. */
const SOFTEST = 0.5;
/** No two knocks on wood are the same. */
const A_LITTLE = 0.08;

async function playOnce(sound: Sound, volume: number): Promise<void> {
  if (!speaker || isAway) return;
  const at = speaker.currentTime;
  const last = memories.get(sound) ?? { at: Number.NEGATIVE_INFINITY, inARow: 0, often: 0 };
  const pause = at - last.at;
  if (pause < TOGETHER) return;
  const inARow = pause < IN_A_ROW ? last.inARow + 1 : 0;
  const often = 1 + last.often * 0.5 ** (pause / FORGOTTEN);
  memories.set(sound, { at, inARow, often });
  const { climbs = [0], strays = A_LITTLE, leads } = sound.manners;
  const halfTones = climbs[Math.min(inARow, climbs.length - 1)]! + strays * (2 * host.random() - 1);
  const gain = between0And1(volume) * Math.max(SOFTEST, often ** -0.5);
  const source = new AudioBufferSourceNode(speaker, {
    buffer: await sound.record(),
    playbackRate: 2 ** (halfTones / 12),
  });
  const { effects, music } = deskBefore(speaker);
  source.connect(new GainNode(speaker, { gain })).connect(effects);
  source.start();
  if (leads) stepBack(music.gain, speaker.currentTime, sound.seconds);
}

function stepBack(music: AudioParam, now: number, seconds: number): void {
  music.cancelScheduledValues(now);
  music.setTargetAtTime(0.35, now, 0.04);
  music.setTargetAtTime(1, now + 0.7 * seconds, 0.35);
}

/** Volumes are held within 0..1. Before the player's first touch, effects are dropped and music waits for it. */
export class AudioSource extends Component {
  private music: Playback | null = null;

  /** Plays the sound over and over in place of the one that loops now, and on from where it last stopped. */
  loop(sound: Sound, volume: number): void {
    this.music = new Playback(sound, volume, this.music);
  }

  /** Plays the sound once, beside everything else. */
  once(sound: Sound, volume: number): void {
    playOnce(sound, volume).catch(report);
  }

  /** Pauses the looping sound. */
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
