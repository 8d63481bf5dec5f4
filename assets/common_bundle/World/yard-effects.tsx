// What moves about in the dining yard by itself: the bird that brings letters, and ideas in the wishing pool.
import { emoji, type Motion, SkeletonData, Sprite } from '@engine';
import { type Part, wave } from './motion-parts';
import { disc, ink, line, Piece, path, tones } from './paint';

/**
 * Wraps a pose for the letter in the wing beat that the three motions share. Wing is a child of
 * Bird and bobs along with it; Letter is a sibling, so it moves only by what `carry` does.
 */
const flap =
  (carry: (progress: number, part: Part) => void): Motion['pose'] =>
  (progress, part) => {
    part('Wing').scaleY = wave(progress, 2);
    // The same wave with the opposite sign: the body sinks while the wing's scale grows. The step
    // counts from the place the part has, so each call must begin with the rest pose or the steps
    // would add up.
    part('Bird').y -= 8 * wave(progress, 2);
    carry(progress, part);
  };

/** Flies to the right with a letter, throws it down, flies on. */
export const letterBird = new SkeletonData({
  parts: (
    <node>
      <node name="Letter" x={10} y={-34} width={58} height={58}>
        <Sprite picture={emoji('love-letter')} />
      </node>
      <Piece
        name="Bird"
        box={[-70, -44, 136, 84]}
        art={
          path('M-66 -14L-24 -10L-30 16L-62 6Z', tones.blue[2]) +
          disc(-4, 2, 40, 26, tones.blue[1]) +
          path('M-36 14Q-4 36 30 14Q10 22 -36 14Z', tones.cream[0]) +
          disc(32, -14, 24, 22, tones.blue[1]) +
          path('M52 -18L66 -10L52 -5Z', tones.yellow[1]) +
          disc(38, -18, 4.5, 5.5, ink) +
          disc(26, -6, 6, 4, tones.pink[0]) +
          line('M30 -36Q24 -46 34 -42', tones.blue[2], 5)
        }
      >
        <Piece
          name="Wing"
          joint={[-8, -4]}
          box={[-60, -74, 76, 78]}
          art={
            path('M-24 -2Q-62 -40 -50 -70Q-8 -62 12 -4Z', tones.blue[2]) +
            line('M-40 -56Q-24 -36 -14 -14', tones.blue[0], 5)
          }
        />
      </Piece>
    </node>
  ),
  motions: {
    bird_letter: {
      seconds: 0.8,
      pose: flap((progress, part) => {
        part('Letter').angle = 8 * wave(progress);
      }),
    },
    bird_throw: {
      seconds: 0.83,
      pose: flap((progress, part) => {
        const letter = part('Letter');
        // Squared, so that the fall gathers speed: 57.5 down at half time, 230 at the end.
        letter.y -= 230 * progress * progress;
        letter.angle = -200 * progress;
        letter.scale = 1 - 0.5 * progress;
      }),
    },
    bird: {
      seconds: 0.8,
      pose: flap((_, part) => {
        // The letter stays a part of the skeleton, so the flight after the throw has to hide it.
        part('Letter').opacity = 0;
      }),
    },
  },
});

/**
 * Rest places of the bulbs; their order gives the names Idea0 to Idea2 that the poses look up.
 */
const ideas = [-44, 0, 44];

/** One idea drifts in the water; a full pool lets them jump. */
export const poolIdeas = new SkeletonData({
  parts: (
    <node>
      {ideas.map((x, index) => (
        <node name={`Idea${index}`} x={x} width={46} height={46}>
          <Sprite picture={emoji('light-bulb')} />
        </node>
      ))}
    </node>
  ),
  motions: {
    you: {
      seconds: 4,
      pose(progress, part) {
        // Index 0 is falsy, so only Idea0 is visible.
        for (const index of ideas.keys()) part(`Idea${index}`).opacity = index ? 0 : 255;
        const idea = part('Idea0');
        idea.scale = 0.7;
        idea.x += 12 * wave(progress);
        idea.y += 4 * wave(progress, 2) - 36;
        // Runs a quarter of the motion ahead of the sideways drift, so tilt and drift don't peak
        // together.
        idea.angle = 10 * wave(progress + 0.25);
      },
    },
    man: {
      seconds: 1.6,
      pose(progress, part) {
        for (const index of ideas.keys()) {
          const idea = part(`Idea${index}`);
          // The absolute value keeps a bulb from dipping below its rest place. The shift by a
          // third each makes the three jump in turn; with another number of ideas the 3 has to
          // change.
          const height = Math.abs(wave(progress + index / 3, 0.5));
          idea.y += 46 * height;
          // Tied to the height: 0.8 at rest, 1.1 at a height of 1.
          idea.scale = 0.8 + 0.3 * height;
        }
      },
    },
  },
});
