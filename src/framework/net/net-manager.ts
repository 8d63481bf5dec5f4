import { Emitter } from '@engine/emitter';
import { game } from '@engine/game';
import { underWay } from '@engine/under-way';
import { singleton } from '@/framework/singleton';
import { HttpUtility } from './http-utility';
import type { Reply } from './reply';

export type ResponseHandler = (path: string, reply: Reply) => void;

const TRANSPORT_FAILURE = 1;
/** Names the requests that have no answer yet, the one that carries it last. */
const OPEN_REQUESTS = 'Game-Requests';

interface OpenRequest {
  path: string;
  answer: (reply: Reply | null) => void;
}

/**
 * The way to the game server. Every successful reply goes to the models before the code that asked goes on. Replies carry totals,
 * so an older one must never come last: a reply that has overtaken others brings them along, and all are taken in the order in
 * which the server made them.
 */
export class NetManager {
  static getInstance() {
    return singleton(NetManager);
  }

  private _listener = new Emitter<{ net_recv: [path: string, reply: Reply] }>();
  private _onHeartbeat: (() => void) | null = null;
  /** By number. */
  private readonly open = new Map<number, OpenRequest>();
  private requests = 0;
  /** Whether the server answers as `Reply.earlier` says; others are not told which requests are open. */
  private bringsEarlier = false;

  /** Set from the moment in which the phone falls asleep until the server has been heard again. `last`: the last request before that. */
  private sleep: { last: number } | null = null;
  /** Their connections ended meanwhile. If the server has answered them, the first answer after the sleep brings theirs along. */
  private readonly lostAsleep: number[] = [];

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
    const number = ++this.requests;
    const reply = await new Promise<Reply | null>((answer) => {
      this.open.set(number, { path, answer });
      void this.post(path, body).then((own) => this.take(number, own));
    });
    this.isCutOff = !reply;
    // JSON such as `false` is no reply either.
    return reply || { code: TRANSPORT_FAILURE };
  }

  /** Lets the models hear a reply, or a part of one as if it had been asked for by itself. */
  tell(path: string, reply: Reply) {
    this._listener.emit('net_recv', path, reply);
  }

  /** The handler hears every successful reply. Handlers are called in the order in which they were added. */
  addResponeHandler(callback: ResponseHandler, target?: object, once = false) {
    if (once) this._listener.once('net_recv', callback, target);
    else this._listener.on('net_recv', callback, target);
  }

  removeResponeHandler(callback: ResponseHandler, target?: object) {
    this._listener.off('net_recv', callback, target);
  }

  /**
   * Replaces the callbacks and starts the period anew. `onWake` is for whoever comes back to the game between two beats, and resolves
   * when the server has answered or is out of reach.
   */
  setHeartbeat(callback: () => void, interval = 60, onWake: () => unknown = callback) {
    this._onHeartbeat = callback;
    Zorv.timerManager.unschedule(this.heartbeat, this);
    Zorv.timerManager.schedule(this.heartbeat, interval, this);
    game.offAll(this);
    game.on('hide', this.onSleep, this);
    game.on('show', () => void this.wake(onWake), this);
  }

  private onSleep() {
    this.sleep = { last: Number.POSITIVE_INFINITY };
  }

  private async wake(onWake: () => unknown) {
    const sleep = { last: this.requests };
    this.sleep = sleep;
    await onWake();
    // The phone may sleep again.
    if (this.sleep !== sleep) return;
    this.sleep = null;
    for (const number of this.lostAsleep.splice(0)) this.answer(number, null);
  }

  private heartbeat() {
    this._onHeartbeat?.();
  }

  private async post(path: string, body: object) {
    const headers = this.bringsEarlier ? { [OPEN_REQUESTS]: [...this.open.keys()].join(' ') } : undefined;
    try {
      return (await HttpUtility.post(path, body, { headers })) as Reply | null;
    } catch (failure) {
      console.error(failure);
      return null;
    }
  }

  private async take(number: number, own: Reply | null) {
    if (!own && this.sleep && number <= this.sleep.last) {
      this.lostAsleep.push(number);
      return;
    }
    if (own?.earlier) this.bringsEarlier = true;
    for (const { request, reply } of own?.earlier ?? []) {
      if (!this.open.has(request)) continue;
      this.answer(request, reply);
      await callersGoneOn();
    }
    this.answer(number, own);
  }

  private answer(number: number, reply: Reply | null) {
    const request = this.open.get(number);
    if (!request) return;
    this.open.delete(number);
    if (reply?.code === 0) this.tell(request.path, reply);
    request.answer(reply);
  }
}

const callersGoneOn = () => underWay(new Promise<void>((resolve) => setTimeout(resolve)));
