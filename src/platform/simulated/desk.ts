import type { Done } from '@/game/channel/channel';

export type Manner = 'grant' | 'refuse' | 'twice' | 'late';

/** How the simulated player answers the platform. */
export interface Customer {
  /** True: pays for the order. */
  pay(orderId: string): Promise<boolean>;
  /** True: watches the video to its end. */
  watch(): Promise<boolean>;
  /** True: agrees to the question. */
  confirm(question: string): Promise<boolean>;
  /** Gets a message from the platform. */
  read(text: string): void;
  /** The platform starts the game again. */
  restart(): void;
}

/**
 * The other end of a simulated platform, for developers and tests: notes what the game asks for, and answers in the manner that was
 * set for it. Unless told otherwise, it grants everything.
 */
export class Desk {
  readonly calls: [method: string, argument?: unknown][] = [];
  /** What it can answer, as far as it has been asked. Reports are no questions. */
  readonly questions = new Set<string>();
  onCall: (method: string, argument?: unknown) => void = () => {};
  private readonly late: Done[] = [];

  constructor(
    readonly customer: Customer,
    private readonly manners: Record<string, Manner> = {},
  ) {}

  /** How it answers from now on. */
  set(method: string, manner: Manner) {
    this.manners[method] = manner;
  }

  mannerOf(method: string): Manner {
    return this.manners[method] ?? 'grant';
  }

  note(method: string, argument?: unknown) {
    this.calls.push([method, argument]);
    this.onCall(method, argument);
  }

  receive(method: string, argument: unknown, grant: Done, refuse: Done) {
    this.questions.add(method);
    this.note(method, argument);
    const manner = this.mannerOf(method);
    if (manner === 'refuse') refuse();
    else if (manner === 'late') this.late.push(grant);
    else grant();
    if (manner === 'twice') grant();
  }

  /** Gives the answers that are overdue. */
  answerLate() {
    for (const answer of this.late.splice(0)) answer();
  }

  /** The arguments of every call of that name. */
  argumentsOf(method: string) {
    return this.calls.filter(([called]) => called === method).map(([, argument]) => argument);
  }
}
