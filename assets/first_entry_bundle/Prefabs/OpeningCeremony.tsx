// The ribbon before the new restaurant is cut.
import { emoji, Prefab, Skeleton, SkeletonData, Sprite } from '@engine';
import { speakers } from '../../common_bundle/World/cast';
import { fullPicture } from '../../common_bundle/World/figures';
import { block, disc, path, picture, shadow, tones } from '../../common_bundle/World/paint';

const [light, red, dark] = tones.coral;
/**
 * Width of one ribbon half, and also the distance of each post from the middle, so the halves meet
 * at 0.
 */
const HALF = 400;

const ribbon = picture(
  [0, -30, HALF, 100],
  path(`M0 -24Q${HALF / 2} 34 ${HALF} 6V46Q${HALF / 2} 74 0 16Z`, dark) +
    path(`M0 -24Q${HALF / 2} 34 ${HALF} 6V34Q${HALF / 2} 62 0 4Z`, red) +
    path(`M0 -18Q${HALF / 2} 40 ${HALF} 12V18Q${HALF / 2} 46 0 -12Z`, light, 0.8),
);
const bow = picture(
  [-110, -80, 220, 200],
  path('M-14 10L-52 112L-26 100L-12 118L6 14ZM14 10L52 112L26 100L12 118L-6 14Z', dark) +
    path('M0 0Q-66 -78 -100 -46Q-116 0 -98 40Q-62 62 0 8Q62 62 98 40Q116 0 100 -46Q66 -78 0 0Z', red) +
    path('M-18 -8Q-60 -50 -86 -32Q-72 -8 -18 -8ZM18 -8Q60 -50 86 -32Q72 -8 18 -8Z', light) +
    disc(0, 2, 24, 24, dark) +
    disc(0, 0, 20, 20, light),
);
const post = picture(
  [-40, -60, 80, 330],
  shadow(0, 258, 76, 20) +
    block(-10, -20, 20, 276, 8, tones.yellow[1]) +
    block(-30, 246, 60, 16, 8, tones.yellow[2]) +
    disc(0, -32, 24, 24, tones.yellow[1]) +
    disc(-7, -40, 8, 7, tones.yellow[0]),
);

/**
 * One slip of paper per colour, in its middle tone; the scraps take them in turn.
 */
const paper = [tones.coral, tones.yellow, tones.teal, tones.pink, tones.green].map(([, tone]) =>
  picture([-10, -10, 20, 20], block(-8, -5, 16, 10, 3, tone)),
);
const scraps = Array.from({ length: 40 }, (_, index) => index);

/**
 * Goes from 0 to 1 between two moments and stays there: from 0.2 to 0.9, second 0.55 gives 0.5.
 * The two moments must differ, or it divides by zero.
 */
const ramp = (second: number, from: number, to: number) => Math.max(0, Math.min(1, (second - from) / (to - from)));
/**
 * The motion's length, also used to turn progress back into seconds, so the cues below stay at
 * their times if it changes.
 */
const SECONDS = 3.2;
/** The blades meet. */
const CUT = 1.1;

/**
 * `pose` finds the parts by their names here. Each ribbon half hangs in a node placed at its post,
 * with the picture shifted by half its width, so turning that node swings the ribbon around the
 * post. The right half is the same picture, mirrored.
 */
const cutting = new SkeletonData({
  parts: (
    <node>
      <node name="Maple" x={-170} y={-12} width={340} height={460}>
        <Sprite picture={fullPicture({ ...speakers.maple, mood: 'joy' })} />
      </node>
      <node name="You" x={170} y={-12} width={340} height={460}>
        <Sprite
          picture={fullPicture({ ...speakers.you, hat: 'toque', hatColor: 'white', clothes: 'coat', mood: 'joy' })}
        />
      </node>
      {[-HALF, HALF].map((x) => (
        <node x={x} y={-60} width={80} height={330}>
          <Sprite picture={post} />
        </node>
      ))}
      <node name="Left" x={-HALF} y={40}>
        <node x={HALF / 2} y={-20} width={HALF} height={100}>
          <Sprite picture={ribbon} />
        </node>
      </node>
      <node name="Right" x={HALF} y={40} scaleX={-1}>
        <node x={HALF / 2} y={-20} width={HALF} height={100}>
          <Sprite picture={ribbon} />
        </node>
      </node>
      <node name="Bow" y={10} width={220} height={200}>
        <Sprite picture={bow} />
      </node>
      <node name="Scissors" y={-90} width={170} height={170}>
        <Sprite picture={emoji('scissors')} />
      </node>
      {scraps.map((index) => (
        <node name={`Scrap${index}`} width={30} height={30} opacity={0}>
          <Sprite picture={paper[index % paper.length]!} />
        </node>
      ))}
    </node>
  ),
  motions: {
    animation: {
      seconds: SECONDS,
      // The steps with `-=` and `+=` count from the resting position, so they rely on parts
      // starting from it at each call; otherwise the shifts would add up.
      pose(progress, part) {
        const second = progress * SECONDS;
        // Squared, so the fall starts slowly: at second 1.45 half the time is over, but the ribbon
        // has turned only 19.5 of its 78 degrees.
        const fall = ramp(second, CUT, CUT + 0.7) ** 2;
        part('Left').angle = -78 * fall;
        part('Right').angle = 78 * fall;
        part('Left').opacity = part('Right').opacity = 255 * (1 - ramp(second, CUT + 0.5, CUT + 0.9));
        part('Bow').y -= 260 * fall;
        part('Bow').angle = 30 * fall;
        part('Bow').opacity = 255 * (1 - ramp(second, CUT + 0.5, CUT + 0.9));
        const scissors = part('Scissors');
        // The scissors start 300 below their place and slow down until they arrive at 0.9.
        scissors.y -= 300 * (1 - ramp(second, 0.2, 0.9)) ** 2;
        // The blades wobble by up to 12 degrees around upright, nearly three times between 0.7 and
        // the cut.
        scissors.angle = 90 + 12 * Math.sin(18 * ramp(second, 0.7, CUT));
        scissors.opacity = 255 * (1 - ramp(second, CUT + 0.2, CUT + 0.6));
        // The absolute value turns the wave into hops, one about every 0.63 seconds.
        const joy = second > CUT ? Math.abs(Math.sin(5 * (second - CUT))) : 0;
        part('You').y += 46 * joy;
        part('Maple').y += 30 * joy;
        for (const index of scraps) {
          const scrap = part(`Scrap${index}`);
          const time = Math.max(0, second - CUT);
          // 7 and 40 share no divisor, so each scrap gets an angle of its own, from 27 to about
          // 150 degrees. Another number of scraps needs this checked again.
          const angle = Math.PI * (0.15 + (0.7 * ((index * 7) % scraps.length)) / scraps.length);
          const speed = 480 + ((index * 119) % 460);
          scrap.x = speed * Math.cos(angle) * time;
          // Thrown upwards from 40 and pulled back by the square of the time.
          scrap.y = 40 + speed * Math.sin(angle) * time - 420 * time * time;
          scrap.angle = 400 * time + index * 40;
          // Hidden until the cut, and gone 2 seconds after it, just before the motion ends at 2.1.
          scrap.opacity = time ? 255 * (1 - ramp(time, 1.4, 2)) : 0;
        }
      },
    },
  },
});

export default new Prefab(
  <node>
    <node name="jiancai">
      <Skeleton data={cutting} />
    </node>
  </node>,
);
