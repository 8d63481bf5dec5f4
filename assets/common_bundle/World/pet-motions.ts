// How animals move. They face right; a positive angle brings a leg forward.
import type { Motion } from '@engine';
import { blink, curve, enjoy, type Part, wave } from './motion-parts';

/**
 * Starts and ends on 0, so the loop has no jump. Between 0.38 and 0.62 the head holds at -9, nose
 * down.
 */
const lookingDown = curve([0.3, 0], [0.38, -9], [0.62, -9], [0.7, 0]);

/**
 * `pets` spreads all of these, while `skunk` takes `idle_1` and `run` by name. The Record type
 * accepts any key, so renaming one still compiles and leaves the skunk with undefined.
 */
const fourPaws: Record<string, Motion> = {
  idle_1: {
    seconds: 3,
    pose(p, part) {
      part('Body').scaleY = 1 + 0.03 * wave(p, 2);
      part('Tail').angle = 12 * wave(p, 2);
      part('Head').y += 1.5 * wave(p, 2);
      part('Head').angle = lookingDown(p);
      blink(p, 0.2, part);
      blink(p, 0.8, part);
    },
  },

  /** Bounds: paws together, then apart. */
  run: {
    seconds: 0.48,
    pose(p, part) {
      const stretch = wave(p);
      // Only the upper half of the swing lifts: the first half of the round is flight, the second
      // is on the ground, where the legs swing past upright and the paws meet.
      const air = Math.max(0, stretch);
      // A quarter round ahead of `stretch`: the body tips up by 5 at take-off (p 0), is level at
      // the top (p 0.25) and tips down by 5 on landing (p 0.5).
      const rise = Math.cos(2 * Math.PI * p);
      // These parts are siblings, so each has to be lifted by itself. Eyes and Joy hang below Head
      // and follow it; Shadow stays on the ground and shrinks instead.
      for (const name of ['Front', 'Hind', 'Body', 'Head', 'Tail']) part(name).y += 14 * air;
      part('Front').angle = 42 * stretch;
      part('Hind').angle = -42 * stretch;
      part('Body').scaleX = 1 + 0.07 * stretch;
      part('Body').angle = 5 * rise;
      part('Head').x += 4 * stretch;
      part('Head').y += 3 * rise;
      part('Tail').angle = 36 + 14 * wave(p + 0.2);
      part('Shadow').scale = 1 - 0.15 * air;
    },
  },

  sleep: {
    seconds: 3.6,
    pose(p, part) {
      const breath = wave(p);
      for (const name of ['Front', 'Hind']) {
        // The leg's joint is 30 above the ground. Lowered by 20 it is at 10, and 30 * 0.3 = 9 of
        // leg hangs below it, so the paws end just above the ground line. Change both numbers
        // together.
        part(name).scaleY = 0.3;
        part(name).y -= 20;
      }
      part('Body').y -= 15;
      part('Body').scaleY = 1 + 0.05 * breath;
      part('Tail').y -= 18;
      part('Tail').angle = 62 + 2 * breath;
      part('Head').x += 4;
      part('Head').y -= 30;
      part('Head').angle = -4 + breath;
      enjoy(part);
    },
  },

  eat: {
    seconds: 1.2,
    pose(p, part) {
      // Without its sign, one and a half swings make three bites, and the value is 0 at both ends
      // of the round, so the loop closes.
      const bite = Math.abs(wave(p, 1.5));
      part('Body').angle = -7;
      part('Head').x += 7;
      part('Head').y -= 17 + 5 * bite;
      part('Head').angle = -16 - 4 * bite;
      part('Tail').angle = 10 * wave(p);
      enjoy(part);
    },
  },
};

/** Ends a pose on the haunches: `down` 0 stands, 1 sits. */
function sitDown(down: number, part: Part) {
  // Assigned, not added: an angle given to Body before the call is lost. The tail's angle is added
  // to, so callers sit down first and then add their own swing with `+=`.
  part('Body').angle = 24 * down;
  part('Body').y += 2 * down;
  part('Hind').scaleY = 1 - 0.45 * down;
  part('Hind').y -= 12 * down;
  part('Tail').y -= 14 * down;
  part('Tail').angle += 30 * down;
  part('Head').y += 10 * down;
  part('Head').x -= 5 * down;
}

const licking = curve([0.1, 0], [0.2, 1], [0.8, 1], [0.9, 0]);
const watching = curve([0, 0], [0.12, 14], [0.3, 14], [0.42, -8], [0.56, -8], [0.68, 16], [0.86, 16], [1, 0]);
const stretching = curve([0.12, 0], [0.34, 1], [0.62, 1], [0.82, 0]);
const leaning = curve([0, 0], [0.16, 1], [0.84, 1], [1, 0]);

export const pets: Record<string, Motion> = {
  ...fourPaws,

  /** Sits and washes a paw. */
  idle_2: {
    seconds: 3.2,
    pose(p, part) {
      sitDown(1, part);
      const lick = licking(p);
      // `lick` also scales the quick strokes, so they fade in and out with the raised paw. At full
      // lift the angle runs from 18 to 30.
      part('Front').angle = 24 * lick + 6 * lick * wave(p, 5);
      part('Head').angle = -12 * lick + 5 * lick * wave(p, 5);
      part('Tail').angle += 8 * wave(p, 2);
      if (lick > 0.5) enjoy(part);
    },
  },

  /** Looks after a butterfly. */
  idle_3: {
    seconds: 3.6,
    pose(p, part) {
      sitDown(1, part);
      part('Head').angle = watching(p);
      part('Tail').angle += 16 * wave(p, 3);
      // Both blinks fall halfway through a turn of the head: 0.36 lies between the keys 0.3 and
      // 0.42, 0.62 between 0.56 and 0.68. Move them along with `watching`.
      blink(p, 0.36, part);
      blink(p, 0.62, part);
    },
  },

  /** Stretches, front down and back up. */
  idle_4: {
    seconds: 3,
    pose(p, part) {
      const stretch = stretching(p);
      part('Body').angle = -15 * stretch;
      part('Body').scaleX = 1 + 0.08 * stretch;
      part('Front').angle = 48 * stretch;
      part('Front').x += 7 * stretch;
      part('Head').y -= 14 * stretch;
      part('Head').x += 10 * stretch;
      part('Head').angle = 10 * stretch;
      part('Tail').y += 8 * stretch;
      part('Tail').angle = -20 * stretch + 6 * wave(p, 2);
      if (stretch > 0.6) enjoy(part);
    },
  },

  /** Found! Leaps twice. */
  find_after: { seconds: 2, pose: leap },
  /** Licks its mouth and sways. */
  eat_after: {
    seconds: 1.8,
    pose(p, part) {
      sitDown(1, part);
      part('Head').angle = 7 * wave(p, 2);
      part('Tail').angle += 16 * wave(p, 3);
      part('Body').scaleY = 1 + 0.04 * wave(p, 4);
      enjoy(part);
    },
  },
  /** Leans into the hand. */
  touch_after: {
    seconds: 1.8,
    pose(p, part) {
      const lean = leaning(p);
      part('Head').angle = lean * (12 + 7 * wave(p, 3));
      part('Head').y += 5 * lean;
      part('Body').angle = 5 * lean;
      part('Tail').angle = 20 * lean + 12 * wave(p, 3);
      if (lean > 0.4) enjoy(part);
    },
  },
};

/**
 * A function declaration, because `pets` above already refers to it while the module loads; a
 * const down here would throw.
 */
function leap(p: number, part: Part) {
  const air = Math.max(0, wave(p, 2));
  for (const name of ['Front', 'Hind', 'Body', 'Head', 'Tail']) part(name).y += 46 * air;
  part('Front').angle = 40 * air;
  part('Hind').angle = -40 * air;
  part('Body').angle = 8 * air;
  part('Head').angle = 8 * air;
  part('Tail').angle = 30 * air + 10 * wave(p, 6);
  part('Shadow').scale = 1 - 0.3 * air;
  enjoy(part);
}

export const skunk: Record<string, Motion> = {
  idle: fourPaws.idle_1!,
  /** Strolls, its tail a flag. */
  run: {
    seconds: 0.8,
    pose(p, part) {
      const step = wave(p);
      part('Front').angle = 26 * step;
      part('Hind').angle = -26 * step;
      part('Body').y += 2 * wave(p, 2);
      part('Head').y += 3 * wave(p, 2);
      part('Tail').angle = 9 * wave(p, 2);
    },
  },
  /** Startled: fur on end, all paws in the air. */
  hit: {
    seconds: 0.7,
    pose(p, part) {
      const air = Math.max(0, wave(p));
      for (const name of ['Front', 'Hind', 'Body', 'Head', 'Tail']) part(name).y += 24 * air;
      // Not tied to `air`: the fur stays on end through the second half of the round, when the
      // paws are back on the ground.
      part('Tail').scale = 1.14;
      part('Tail').angle = 14 * wave(p, 4);
      part('Head').angle = 10 * wave(p, 2);
      part('Eyes').scale = 1.25;
      part('Front').angle = 20 * air;
      part('Hind').angle = -20 * air;
      part('Shadow').scale = 1 - 0.2 * air;
    },
  },
  leave: fourPaws.run!,
};
