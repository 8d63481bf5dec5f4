import { host } from '@engine/host';
import { scheduler, type Timer } from '@engine/scheduler';
import { readObject } from '@/platform/read-texts';

/** What the surrounding app answers: 0 is success. */
export interface NativeReply {
  code: number;
  data: string;
  /** It may belong to an earlier call of that name, which was left without an answer. */
  isDoubtful?: boolean;
}

/** Stands for an answer that has never come. */
export const SILENCE: NativeReply = { code: -1, data: '' };

interface Call {
  method: string;
  onReply: (reply: NativeReply) => void;
  silence: Timer;
}

/**
 * Named calls to the surrounding app, which answers each under its name. One at a time: a call made meanwhile is not sent. Where
 * the app stays silent, the next call may go out after a while.
 */
export class NativeBridge {
  private call: Call | null = null;
  /** Answers by method that were not waited for any longer. */
  private readonly overdue = new Map<string, number>();

  /** `name`: for the log, which never shows what is said. */
  constructor(private readonly name: string) {}

  /** Whether it has been sent. `patience`: seconds of play until `SILENCE` is the answer. */
  send(method: string, argument: object | undefined, onReply: Call['onReply'], patience: number) {
    if (this.call) return false;
    host.native!.onMessage = (answered, text) => this.onMessage(answered, text);
    this.call = { method, onReply, silence: scheduler.after(patience, () => this.giveUp()) };
    host.native!.send(method, argument && JSON.stringify(argument));
    return true;
  }

  private onMessage(method: string, text?: string) {
    const reply = readReply(text);
    console.log(`[${this.name}] onNative`, method, reply.code);
    const overdue = this.overdue.get(method) ?? 0;
    if (method === this.call?.method) this.end(overdue ? { ...reply, isDoubtful: true } : reply);
    else if (overdue) this.overdue.set(method, overdue - 1);
  }

  private giveUp() {
    const { method } = this.call!;
    this.overdue.set(method, (this.overdue.get(method) ?? 0) + 1);
    this.end(SILENCE);
  }

  private end(reply: NativeReply) {
    const { onReply, silence } = this.call!;
    silence.cancel();
    this.call = null;
    onReply(reply);
  }
}

const UNREADABLE: NativeReply = { code: -2, data: '' };

function readReply(text?: string): NativeReply {
  const { code, data } = readObject(text);
  if (typeof code !== 'number') return UNREADABLE;
  return { code, data: typeof data === 'string' ? data : '' };
}
