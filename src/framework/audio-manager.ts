import { loadBundle } from '@engine/assets';
import { AudioSource, Sound, wantSound } from '@engine/audio';
import { game } from '@engine/game';
import { host } from '@engine/host';
import { Node } from '@engine/node';
import { GeneralUtility } from './general-utility';
import { singleton } from './singleton';

/** A music track; the highest priority wins. */
export interface BGM {
  name: string;
  priority: number;
  volume: number;
}

const MAIN_TRACK = 'bgm';
/** What the switches hold in the local storage; any other number is off. */
const ON = 0;

/** Background music, of which one track plays at a time, and sound effects beside it. */
export class AudioManager {
  static getInstance() {
    return singleton(AudioManager);
  }

  private _audioSource: AudioSource | null = null;
  private _bgm: BGM | null = null;
  /** Tracks in the order in which they were first pushed, each name once. */
  private _bgmList: BGM[] = [];
  private _audioClipList = new Map<string, Sound>();
  private lastEffectAt = 0;
  /** The last tune asked for, which may still be loading. */
  private asked: { tune: string } | null = null;

  constructor() {
    this.followSwitches();
  }

  /** The tune that a track has just now: the main one changes with room and season. '' is none yet. */
  tuneOf = (track: string) => track;

  /** Lets the current track change its tune. */
  followTune() {
    if (this._bgm && this.tuneOf(this._bgm.name) !== this.asked?.tune) void this.play(this._bgm.name, this._bgm.volume);
  }

  /** A missing track leaves the music as it is. Of several that load, the last one asked for plays. */
  async play(name: string, volume = 2) {
    if (this.getBGMStatus() !== ON) return;
    const asked = { tune: this.tuneOf(name) };
    this.asked = asked;
    if (!asked.tune) return;
    const source = this.audioSource();
    const sound = await loadSound(name.includes('/') ? 'resources' : 'sounds_bundle', asked.tune);
    if (sound && this.asked === asked) source.loop(sound, volume);
  }

  /** Makes the track current. One that has been pushed before keeps its first priority and volume. */
  pushBGM(name: string, priority: number, volume = 2) {
    if (this._bgm?.name === name) return;
    this._bgm = { name, priority, volume };
    void this.play(name, volume);
    if (!this._bgmList.some((bgm) => bgm.name === name)) this._bgmList.push(this._bgm);
  }

  /** Forgets the track and goes back to the main one. */
  removeBGM(name: string) {
    const index = this._bgmList.findIndex((bgm) => bgm.name === name);
    if (index < 0) return;
    this._bgmList.splice(index, 1);
    const main = this._bgmList.find((bgm) => bgm.name === MAIN_TRACK);
    if (!main) return;
    this._bgm = main;
    void this.play(main.name, main.volume);
  }

  getHighPriorityBGM(): BGM {
    this._bgmList.sort((a, b) => b.priority - a.priority);
    return this._bgmList[0] ?? { name: MAIN_TRACK, priority: 1, volume: 1 };
  }

  async playOneShot(clip: Sound | string, volumeScale = 1) {
    if (this.getOneShotStatus() !== ON) return;
    this.lastEffectAt = host.clock.now();
    const source = this.audioSource();
    const sound = typeof clip === 'string' ? await this.effect(clip) : clip;
    if (sound) source.once(sound, volumeScale);
  }

  /** Whether an effect has begun within the last seconds. */
  hasPlayed(seconds: number) {
    return GeneralUtility.isRecent(this.lastEffectAt, 1000 * seconds);
  }

  stop() {
    this._audioSource?.stop();
    this._bgm = null;
    this.asked = null;
  }

  pause() {
    this._audioSource?.pause();
  }

  resume() {
    this._audioSource?.resume();
  }

  clear() {
    this._bgm = null;
    this.asked = null;
    this._audioClipList.clear();
    this._audioSource?.node.destroy();
    this._audioSource = null;
  }

  getBGMStatus() {
    return Number(host.storage.getItem('bgmStatus'));
  }

  getOneShotStatus() {
    return Number(host.storage.getItem('oneShotStatus'));
  }

  setBGMStatus(value: number) {
    const wasOff = this.getBGMStatus() !== ON;
    host.storage.setItem('bgmStatus', String(value));
    if (value !== ON || wasOff) this.stop();
    if (value === ON) this.playHighPriorityBGM();
    this.followSwitches();
  }

  setOneShotStatus(value: number) {
    host.storage.setItem('oneShotStatus', String(value));
    this.followSwitches();
  }

  private followSwitches() {
    void wantSound(this.getBGMStatus() === ON || this.getOneShotStatus() === ON);
  }

  private playHighPriorityBGM() {
    const { name, priority, volume } = this.getHighPriorityBGM();
    this.pushBGM(name, priority, volume);
  }

  private async effect(name: string) {
    const sound = this._audioClipList.get(name) ?? (await loadSound('sounds_bundle', name));
    if (sound) this._audioClipList.set(name, sound);
    return sound;
  }

  private audioSource() {
    if (this._audioSource?.alive) return this._audioSource;
    const node = new Node('__AudioManager__');
    game.stage.add(node);
    this._audioSource = node.attach(AudioSource);
    if (host.native) this.followApp();
    return this._audioSource;
  }

  /** An app that was in the background gets its sound back a moment late on iOS. */
  private followApp() {
    game.offAll(this);
    game.on('hide', this.stop, this);
    game.on('show', this.onShow, this);
  }

  private onShow() {
    Zorv.Utility.waitAsync(host.platform.system === 'ios' ? 0.5 : 0, () => this.playHighPriorityBGM());
  }
}

async function loadSound(bundleName: string, path: string) {
  try {
    return await (await loadBundle(bundleName)).load(path, Sound);
  } catch (error) {
    console.log('load sound error', path, error);
    return null;
  }
}
