/*
 * Plays short motions on UI objects and scene nodes, and runs countdowns in texts. Most motions
 * first stop the tweens of their target and then build new chains, so the latest call wins;
 * several chains on one object run side by side. Pulses of UI objects are the exception: they are
 * remembered per object, and a new one replaces only the pulse before it. Node motions share one
 * helper that yields nothing for a missing or dead node, which skips the whole chain.
 */
import type { Point } from '@engine/geometry';
import { host } from '@engine/host';
import type { Node } from '@engine/node';
import { ease, stopTweens, type Tween, tween } from '@engine/tween';
import type { UIObject, UIText } from '@uikit';

/** Endless growing and shrinking, which stops without touching what else moves the object. */
const pulses = new WeakMap<UIObject, Tween<UIObject>>();

const scaled = (scale: number) => ({ scaleX: scale, scaleY: scale });

/** Small motions that screens and tutorials share. Each stops what it would fight with, and does nothing without a target. */
export const TweenUtil = {
  /** Flies to a place, larger on the way, and bounces there. */
  guiMove(object: UIObject | null, from: Point, to: Point, duration = 0.5, onDone?: () => void) {
    if (!object?.alive) return;
    stopTweens(object);
    // The eased flight covers 95 percent of the way, and the last 0.1 seconds cover the rest: from
    // x 0 to 100 it first arrives at 95.
    const near = { x: from.x + (to.x - from.x) * 0.95, y: from.y + (to.y - from.y) * 0.95 };
    tween(object).to(0, from).to(duration, near, ease.cubicInOut).to(0.1, to);
    tween(object)
      .to(0, scaled(1))
      .to(duration / 2, scaled(1.5))
      .to(duration / 2, scaled(0.8))
      .wait(0.1)
      .to(0, scaled(1))
      .to(0.1, scaled(1.1))
      .to(0.1, scaled(1));
    // With the default duration the object is in place after 0.6 seconds, this call comes at 0.7
    // and the last bounce ends at 0.8.
    tween(object)
      .wait(duration + 0.2)
      .call(() => onDone?.());
  },

  /** Flies to a place and ends there. */
  guiMoveDestroy(object: UIObject | null, to: Point, duration: number, delay = 0) {
    TweenUtil.guiMoveDestroyDelay(object, to, duration, delay);
  },

  guiMoveDestroyDelay(
    object: UIObject | null,
    to: Point,
    duration: number,
    delay: number,
    onStart?: () => void,
    onDone?: () => void,
  ) {
    if (!object?.alive) return;
    stopTweens(object);
    tween(object).wait(delay).to(duration, to, ease.cubicInOut);
    tween(object)
      .wait(delay)
      .to(0, scaled(1))
      .to(duration / 2, scaled(1.5))
      .to(duration / 2, scaled(1));
    tween(object)
      .wait(delay)
      .call(() => onStart?.())
      .wait(duration)
      .call(() => {
        // The callback comes before the destruction, so it can still use the object.
        onDone?.();
        object.destroy();
      });
  },

  guiSpring(object: UIObject | null, duration: number) {
    pulse(object, duration, ease.bounceOut);
  },

  guiBreathe(object: UIObject | null) {
    pulse(object, 0.8);
  },

  guiPopup(object: UIObject | null) {
    if (!object?.alive) return;
    stopTweens(object);
    Object.assign(object, scaled(0));
    tween(object).to(0.2, scaled(1.2)).to(0.2, scaled(1));
  },

  guiClick(object: UIObject | null) {
    if (!object?.alive) return;
    stopTweens(object);
    // A quick second click may find the object half shrunk, so it starts from full size again.
    Object.assign(object, scaled(1));
    tween(object).to(0.1, scaled(0.8)).to(0.1, scaled(1));
  },

  /** Rises a little at this place, narrow, and settles. */
  guiEmerge(object: UIObject | null, { y }: Point) {
    if (!object?.alive) return;
    stopTweens(object);
    Object.assign(object, scaled(1), { y });
    tween(object)
      .to(0.2, { scaleX: 0.8, y: y - 20 }, ease.sineOut)
      .to(0.1, { scaleX: 1, y });
  },

  guiCountdown(text: UIText | null, seconds: number, onDone?: () => void, format = 'hh:mm:ss') {
    if (!text?.alive) return;
    stopTweens(text);
    // With nothing to count, the zeros are written and `onDone` is not called.
    if (seconds <= 0) {
      text.text = format === 'hh:mm:ss' ? '00:00:00' : '00:00';
      return;
    }
    const end = host.clock.now() + seconds * 1000;
    tween(text)
      .drive(seconds, (progress) => {
        // Tweens stop while the phone shows something else, but this countdown must not.
        const left = Math.min(seconds * (1 - progress), (end - host.clock.now()) / 1000);
        text.text = Zorv.Utility.secondFormat(Math.max(0, left), format);
        // There are two ways to the end. If the clock runs out first, the tween is cut short here;
        // if the tween gets to 1, the call at the end of the chain reports it. Without the check
        // of the progress both would.
        if (left > 0 || progress === 1) return;
        // Stopped before the callback, which may start a new countdown in the same text, as
        // `countToMidnight` does.
        stopTweens(text);
        onDone?.();
      })
      .call(() => onDone?.());
  },

  /** Then to the next one. What the new day brings, `EventType.NEW_DAY` tells. */
  countToMidnight(text: UIText | null) {
    // The added second also keeps the count above zero when the timestamp is 0; otherwise no
    // callback would come and the chain would end.
    const seconds = Zorv.Utility.getTomorrowTimestamp() + 1;
    TweenUtil.guiCountdown(text, seconds, () => TweenUtil.countToMidnight(text));
  },

  flicker(object: UIObject | null) {
    if (!object?.alive) return;
    stopTweens(object);
    object.alpha = 1;
    tween(object)
      .wait(0.3)
      .call(() => {
        // Built only after the pause, so that the repetition covers the fading and not the 0.3
        // seconds before it.
        tween(object).to(0.2, { alpha: 0.7 }, ease.cubicOut).to(0.2, { alpha: 1 }, backwards(ease.cubicOut)).repeat();
      });
  },

  popup(node: Node | null) {
    restart(node)?.to(0, { scale: 0 }).to(0.1, { scale: 1.2 }).to(0.1, { scale: 1 });
  },

  /** The bobbing of the tutorial's hand. */
  guide(node: Node | null) {
    // Both moves are relative and cancel out, so a full round ends where it began, wherever the
    // node stands.
    restart(node)?.by(0.3, { y: 30 }).by(0.3, { y: -30 }).repeat();
  },

  breathe(node: Node | null) {
    restart(node)?.to(0.8, { scale: 1.2 }).to(0.8, { scale: 1 }).repeat();
  },

  breatheCustom(node: Node | null, duration: number, scale: number, delay: number) {
    restart(node)?.wait(delay).to(duration, { scale }).to(duration, { scale: 1 }).repeat();
  },

  spring(node: Node | null) {
    const motion = restart(node);
    // Six swings of 0.1 seconds, each smaller, then two seconds of rest.
    for (const scale of [1.2, 0.8, 1.1, 0.9, 1.05, 1]) motion?.to(0.1, { scale });
    motion?.wait(2).repeat();
  },

  stopAll(node: Node | null) {
    if (node?.alive) stopTweens(node);
  },
};

function restart(node: Node | null): Tween<Node> | undefined {
  if (!node?.alive) return undefined;
  stopTweens(node);
  return tween(node);
}

/** Grows to 1.2 and shrinks back, for ever. */
function pulse(object: UIObject | null, seconds: number, curve = (progress: number) => progress) {
  if (!object?.alive) return;
  pulses.get(object)?.stop();
  // The pulse before may have been stopped halfway, so the size is reset.
  Object.assign(object, scaled(1));
  pulses.set(object, tween(object).to(seconds, scaled(1.2), curve).to(seconds, scaled(1), backwards(curve)).repeat());
}

/**
 * Plays a curve in reverse, so that shrinking mirrors growing. Cubic out has covered 0.875 of the
 * way at half time; its reverse has covered 1 - 0.875 = 0.125.
 */
const backwards = (curve: (progress: number) => number) => (progress: number) => 1 - curve(1 - progress);
