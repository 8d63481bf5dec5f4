import { game } from '@engine/game';
import type { Point } from '@engine/geometry';
import type { Node } from '@engine/node';
import { scheduler } from '@engine/scheduler';
import type { NodeTouch } from '@engine/touch';
import { createLock } from './input-lock';

/** What comes under a finger must not hear taps that were meant for what was there before. */
interface Haste {
  /** Seconds until the player can have seen what is there now. */
  least: number;
  /** Seconds after each tap of somebody who taps on: he has to pause for so long. */
  pause?: number;
  /** So many taps at most go unheard. */
  taps?: number;
}

const reasons = {
  /** Something has gone. Only the second half of a double tap is not meant for what lies behind. */
  gone: { least: 0.3 },
  /** A window has come. While it arrived, nothing was heard in any case. */
  opened: { least: 0.65, pause: 0.3 },
  /** Another button has come in place of the one that was tapped. */
  replaced: { least: 1, pause: 0.3 },
  /** What was free, or cheaper, has got its price. */
  dearer: { least: 1, pause: 1 },
  /** Something was paid for, and the next thing to pay for lies there. */
  paid: { least: 0.5, pause: 0.35 },
  /** The same can be bought again. Whoever wants several taps more slowly than whoever taps twice. */
  bought: { least: 0.35, pause: 0.35 },
  /** Something has come late, while the player tapped on for it. */
  late: { least: 0.5, pause: 0.5, taps: 3 },
  /** A talk is over: nobody can know which line is the last. */
  talked: { least: 0.5, pause: 0.5, taps: 8 },
} satisfies Record<string, Haste>;

type HasteReason = keyof typeof reasons;

/** How far a hasty tap may be from the one before. The next button of a list is farther away. */
const REACH = 90;

/** Whether the second tap may have been a hasty one. */
export const isSamePlace = (one: Readonly<Point>, other: Readonly<Point>, reach = REACH) =>
  Math.hypot(one.x - other.x, one.y - other.y) < reach;

interface GuardOptions {
  reach?: number;
  /** Where hasty taps are to be expected, if not near the last one. */
  covers?: (point: Readonly<Point>) => boolean;
  /** What is heard all the same. */
  except?: (point: Readonly<Point>) => boolean;
  /** Hears each tap that goes no further. */
  onTap?: () => void;
}

/** Keeps off taps near one of the player's last until its time is over, or until it has taken enough of them. */
class Guard {
  private last = game.lastTap;
  private taps = 0;
  private waits = 0;

  constructor(
    private readonly haste: Haste,
    private readonly options: GuardOptions,
  ) {
    this.wait(haste.least);
  }

  get isOver() {
    return !this.waits || this.taps === this.haste.taps;
  }

  covers(point: Readonly<Point> | null) {
    const { last } = this;
    const { reach, covers, except } = this.options;
    if (!point || !last || except?.(point)) return false;
    return covers ? covers(point) : isSamePlace(point, last, reach);
  }

  take(tap: Readonly<Point> | null) {
    this.last = tap;
    this.taps++;
    this.wait(this.haste.pause);
    this.options.onTap?.();
  }

  private wait(seconds = 0) {
    this.waits++;
    scheduler.after(seconds, () => this.waits--);
  }
}

/** In front of everything that can be tapped, as long as the scene lasts. */
let net: Node | null = null;
let guards: Guard[] = [];

/** None while the game is paused: no timer runs then, and nothing changes. */
const guardsAtTap = () => (game.paused ? [] : guards.filter((guard) => !guard.isOver && guard.covers(game.lastTap)));

/** Keeps taps on the node from what lies behind. The same finger can scroll and drag that all the same. */
export function keepTaps(node: Node, onTap?: () => void) {
  const silence = ({ finger }: NodeTouch) => {
    finger.tap = false;
  };
  node.on('touchstart', (touch) => touch.pass());
  node.on('touchend', ({ finger }) => finger.tap && onTap?.());
  node.on('touchend', silence);
  node.on('touchcancel', silence);
}

/** From now on, hasty taps at the same place go unheard. */
export function guardTaps(reason: HasteReason, options: GuardOptions = {}) {
  if (!net?.alive) {
    guards = [];
    net = createLock('__TapGuard__');
    net.touchArea = () => guardsAtTap().length > 0;
    net.on('touchstart', () => {
      for (const guard of guardsAtTap()) guard.take(game.lastTap);
    });
    keepTaps(net);
  }
  guards = [...guards.filter((guard) => !guard.isOver), new Guard(reasons[reason], options)];
}

/** What has come now is meant for whoever taps on. */
export function hearTaps() {
  guards = [];
}

/** What lies behind it is still there. */
export const isTapGuard = (node: Node) => node === net;
