import { Emitter } from '@engine/emitter';
import { game } from '@engine/game';
import { singleton } from '@/framework/singleton';
import { HttpUtility } from './http-utility';
import type { Reply } from './reply';

export type ResponseHandler = (path: string, reply: Reply) => void;

const TRANSPORT_FAILURE = 1;
/** Delay of the heartbeat after the phone wakes up: the network is not back at once. */
const SECONDS_TO_RECONNECT = 1;

/** The way to the game server. Every successful reply goes to the models before the code that asked goes on. */
export class NetManager {
  static getInstance() {
    return singleton(NetManager);
  }

  private _listener = new Emitter<{ net_recv: [path: string, reply: Reply] }>();
  private _onHeartbeat: (() => void) | null = null;

  /** The last request got no answer: nobody knows whether the server has done what it was asked for. */
  isCutOff = false;

  init(baseUrl: string) {
    HttpUtility.initialize(baseUrl);
  }

  addHeader(name: string, value: string) {
    HttpUtility.addHeader(name, value);
  }

  /** Never rejects: whatever goes wrong on the way is a reply with code 1. */
  async request(path: string, body: object): Promise<Reply> {
    const reply = await this.post(path, body);
    this.isCutOff = !reply;
    if (!reply) return { code: TRANSPORT_FAILURE };
    if (reply.code === 0) this._listener.emit('net_recv', path, reply);
    return reply;
  }

  /** The handler hears every successful reply. Handlers are called in the order in which they were added. */
  addResponeHandler(callback: ResponseHandler, target?: object, once = false) {
    if (once) this._listener.once('net_recv', callback, target);
    else this._listener.on('net_recv', callback, target);
  }

  removeResponeHandler(callback: ResponseHandler, target?: object) {
    this._listener.off('net_recv', callback, target);
  }

  /** Replaces the callback and starts its period anew. Whoever comes back to the game does not wait for the next one. */
  setHeartbeat(callback: () => void, interval = 60) {
    this._onHeartbeat = callback;
    Zorv.timerManager.unschedule(this.heartbeat, this);
    Zorv.timerManager.schedule(this.heartbeat, interval, this);
    game.offAll(this);
    game.on('show', this.onShow, this);
  }

  private onShow() {
    Zorv.timerManager.scheduleOnce(this.heartbeat, SECONDS_TO_RECONNECT, this);
  }

  private heartbeat() {
    this._onHeartbeat?.();
  }

  private async post(path: string, body: object) {
    try {
      return (await HttpUtility.post(path, body)) as Reply | null;
    } catch (failure) {
      console.error(failure);
      return null;
    }
  }
}
