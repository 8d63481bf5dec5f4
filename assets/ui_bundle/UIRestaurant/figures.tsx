// What moves on the buttons of the main screen.
import { emoji, Picture, SkeletonData, Sprite } from '@engine';
import { richGuest as rich } from '../../common_bundle/World/cast';
import { portrait } from '../../common_bundle/World/figures';
import { wave } from '../../common_bundle/World/motion-parts';
import { tones } from '../../common_bundle/World/paint';

/**
 * A square node holding one picture; poses find it by `name`. Figures that stand on the ground
 * pass half of their size as `y`, such as 64 with 32 or 84 with 42, which puts their lower edge at
 * 0. Change the two together.
 */
const Part = ({ x = 0, y = 0, ...p }: { name: string; picture: Picture; size: number; x?: number; y?: number }) => (
  <node name={p.name} x={x} y={y} width={p.size} height={p.size}>
    <Sprite picture={p.picture} />
  </node>
);

/** A bus that rolls along while the player is on a trip. */
export const bus = new SkeletonData({
  parts: (
    <node>
      <Part name="Bus" picture={emoji('bus')} size={64} y={32} />
    </node>
  ),
  motions: {
    animation: {
      seconds: 1.2,
      pose(progress, part) {
        // Without the absolute value the bus would sink into the road for half of each bounce.
        part('Bus').y += 4 * Math.abs(wave(progress, 2));
        part('Bus').angle = 3 * wave(progress);
      },
    },
  },
});

/** Sparks that run over a finished task. */
export const sparks = new SkeletonData({
  parts: (
    <node>
      {[0, 1, 2, 3].map((index) => (
        <Part
          name={`Spark${index}`}
          picture={emoji('sparkles')}
          size={44}
          x={-270 + index * 180}
          y={(index % 2) * 116}
        />
      ))}
    </node>
  ),
  motions: {
    animation: {
      seconds: 1.6,
      pose(progress, part) {
        for (let index = 0; index < 4; index++) {
          // Each spark is a quarter of a cycle away from its neighbour, so the light runs along
          // the row. Negative values are cut to 0, which leaves a spark quite transparent for that
          // stretch.
          const glow = Math.max(0, wave(progress + index / 4));
          part(`Spark${index}`).scale = 0.4 + 0.6 * glow;
          part(`Spark${index}`).opacity = 255 * glow;
        }
      },
    },
  },
});

/** The gift that a finished task holds. */
export const gift = new SkeletonData({
  parts: (
    <node>
      <Part name="Gift" picture={emoji('wrapped-gift')} size={84} y={42} />
    </node>
  ),
  motions: {
    idle: {
      seconds: 1.4,
      pose(progress, part) {
        const hop = Math.max(0, wave(progress));
        part('Gift').y += 14 * hop;
        // Multiplied by the hop, the wobble dies away as the gift comes down, and it stands level
        // on the ground.
        part('Gift').angle = 8 * wave(progress, 4) * hop;
      },
    },
  },
});

/** The rich guest: arrives with a leap, then waits. */
export const richGuest = new SkeletonData({
  parts: (
    <node>
      <node name="Guest">
        <Part name="Coin0" picture={emoji('coin')} size={44} x={-52} y={34} />
        <Part name="Person" picture={portrait(rich, { mood: 'joy' })} size={170} y={85} />
        <Part name="Coin1" picture={emoji('coin')} size={50} x={54} y={26} />
      </node>
    </node>
  ),
  motions: {
    tanchu: {
      seconds: 0.5,
      pose(progress, part) {
        // Grows to 1.2 in the first 0.7, then settles to 1: at 0.35 the scale is 0.6, at 0.85 it
        // is 1.1. Both branches give 1.2 where they meet. The end is the natural size, which
        // matters because `idle_1` does not touch the scale of Guest.
        part('Guest').scale = progress < 0.7 ? (progress / 0.7) * 1.2 : 1.2 - ((progress - 0.7) / 0.3) * 0.2;
      },
    },
    idle_1: {
      seconds: 2.4,
      pose(progress, part) {
        part('Person').angle = 3 * wave(progress);
        part('Person').scaleY = 1 + 0.02 * wave(progress, 2);
        for (const index of [0, 1]) {
          // The second coin follows a little after the first, and each lies still while the value
          // is below 0.
          const hop = Math.max(0, wave(progress + index / 4, 2));
          part(`Coin${index}`).y += 30 * hop;
          // The coin seems to turn over as it rises: at hop 0.25 it is edge-on, at 0.5 mirrored,
          // at 1 facing front again. On the way down it turns back.
          part(`Coin${index}`).scaleX = Math.cos(2 * Math.PI * hop);
        }
      },
    },
  },
});

/** A hand that taps what is to be done next. Its finger tip is the figure's place. */
export const hand = new SkeletonData({
  parts: (
    <node>
      <Part name="Hand" picture={emoji('backhand-index-pointing-down')} size={110} y={64} />
    </node>
  ),
  motions: {
    idle: {
      seconds: 0.9,
      pose(progress, part) {
        // Shifting the wave by a half keeps the hand at or above its rest place, so at the lowest
        // point the finger tip comes to the spot and does not go past it.
        part('Hand').y += 24 * (0.5 + 0.5 * wave(progress));
      },
    },
  },
});

/** A business buff begins: a picture bursts out of a ring of stars. One skin for each buff. */
const stars = Array.from({ length: 8 }, (_, index) => index);
/**
 * All the stars start on one spot, and the pose spreads them. Nodes and pose both go by `stars`,
 * so the number is changed in one place.
 */
export const buffBurst = new SkeletonData({
  parts: (
    <node>
      {stars.map((index) => (
        <Part name={`Star${index}`} picture={emoji('glowing-star')} size={64} />
      ))}
    </node>
  ),
  motions: {
    show: {
      seconds: 1.8,
      pose(progress, part) {
        // Fast at first, then slowing, and finished at progress 0.625. Halfway to that, at 0.3125,
        // it is already 1 - 0.5³ = 0.875, or 236 of the 270 units.
        const way = 1 - (1 - Math.min(1, progress * 1.6)) ** 3;
        for (const index of stars) {
          // Adding the progress turns the whole ring by one radian, about 57 degrees, over the
          // motion.
          const angle = (index / stars.length) * 2 * Math.PI + progress;
          const star = part(`Star${index}`);
          star.x = 270 * way * Math.cos(angle);
          star.y = 270 * way * Math.sin(angle);
          // Full until two thirds of the motion, then down to 0 at the end.
          star.opacity = 255 * Math.min(1, (1 - progress) * 3);
          star.angle = 180 * progress;
        }
      },
    },
  },
});

/** Rays behind what calls to the player. */
export const glow = new Picture(
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-150 -150 300 300"><defs><radialGradient id="g"><stop offset=".5" stop-color="${tones.light[2]}"/><stop offset="1" stop-color="${tones.light[2]}" stop-opacity="0"/></radialGradient></defs>
<circle r="150" fill="url(#g)" opacity=".9"/>${Array.from({ length: 12 }, (_, ray) => `<path d="M-9 -90L0 -148L9 -90Z" fill="${tones.light[1]}" transform="rotate(${ray * 30})"/>`).join('')}</svg>`,
  300,
  300,
);
