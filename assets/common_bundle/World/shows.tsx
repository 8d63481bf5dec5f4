// What the shows bring along: a dressed stage, things at its edge, the light, and the curtain while all that is changed.
import { emoji, type Motion, type Picture, type Pose, SkeletonData } from '@engine';
import { type StageDress, stage } from './barbecue';
import { star } from './finish';
import { glow, strewn } from './materials';
import {
  block,
  type Drawing,
  disc,
  fade,
  group,
  line,
  Piece,
  path,
  picture,
  shadow,
  shine,
  stamp,
  sum,
  type Tones,
  tones,
} from './paint';
import { copies, swarm, turn } from './swarm';

/**
 * Plain data. `dress` passes curtain, sky, scene and sign on to the stage, while `props` are left
 * for `showFront`, since they stand before the performer.
 */
interface Show {
  curtain: Tones;
  sky: readonly [top: string, bottom: string];
  /** Behind the performer, between x -330 and 330, y -300 and 30. */
  scene: string;
  /** What the sign shows, and what lies at the front edge. */
  sign: Picture;
  /**
   * The first stands at the left, the second at the right.
   */
  props: readonly [Picture, Picture];
}

/**
 * `y` is the height at the left edge, and the ridge is reckoned from it: -30 gives -44, -56 and
 * -40 at the later points. Each T mirrors the bend before it, so the one control point shapes the
 * whole ridge. It closes at y 30, the scene's lower edge.
 */
const hill = (color: string, y = -30) =>
  path(`M-330 ${y}Q-200 ${y - 60} -60 ${y - 14}T180 ${y - 26}T330 ${y - 10}V30H-330Z`, color);
/**
 * Drawn up from its foot at the origin, so `scale` changes the height and leaves the foot at y
 * -16: a scale of 1.2 makes it 180 tall.
 */
const pine = (x: number, scale: number, color: string) =>
  group(x, -16, scale, path('M0 -150Q36 -90 46 -66H28Q56 -30 62 0H-62Q-56 -30 -28 -66H-46Q-36 -90 0 -150Z', color));
const rain = (color: string) =>
  sum(30, (i) => line(`M${strewn(i, -310, -290, 630, 250).join(' ')}l-8 26`, color, 5, 0.7));
/**
 * Twelve wedges of 15 degrees fan out from the point 0, 20 over the upper half circle, in turn in
 * the two colours. The angles run from π to 2π, where the sine is negative, which is upwards here.
 * A radius of 620 goes well past the scene's corners, about 460 away, so the outer ends are cut
 * off by the frame that `dress` puts around the scene.
 */
const rays = (one: string, other: string) =>
  sum(12, (i) => {
    const [a, b] = [i, i + 1].map((step) => Math.PI + (step * Math.PI) / 12);
    const point = (angle: number) => `${(620 * Math.cos(angle)).toFixed(0)} ${(20 + 620 * Math.sin(angle)).toFixed(0)}`;
    return path(`M0 20L${point(a!)}L${point(b!)}Z`, i % 2 ? one : other);
  });
const lights = (count: number, color: string) =>
  sum(count, (i) => {
    const [x, y] = strewn(i, -300, -280, 600, 260);
    return glow(x, y, 16 + (i % 3) * 5, color, 0.9) + disc(x, y, 4, 4, '#fffbe0');
  });

/**
 * Found by the show's id. The `!` at each lookup checks nothing when the game runs, so an id
 * without an entry makes `showStage` and `showFront` throw.
 */
export const shows: Readonly<Record<number, Show>> = {
  101: {
    curtain: tones.coral,
    sky: ['#ffd97a', '#ffe9b0'],
    scene: rays(tones.coral[0], tones.cream[0]) + disc(0, 20, 110, 90, tones.yellow[0]),
    sign: emoji('clown-face'),
    props: [emoji('soccer-ball'), emoji('balloon')],
  },
  102: {
    curtain: tones.blue,
    sky: ['#4f6fa8', '#a9c8e8'],
    scene:
      disc(150, -200, 46, 46, '#fff3c8') + rain('#dff1ff') + hill('#5d86a8') + stamp(emoji('dog-face'), -190, -34, 96),
    sign: emoji('microphone'),
    props: [emoji('radio'), emoji('umbrella-with-rain-drops')],
  },
  1: {
    curtain: tones.green,
    sky: ['#33457c', '#f2a878'],
    scene:
      sum(12, (i) => star(-290 + i * 53, -170 + 44 * Math.sin(i * 2.4), 6 + (i % 3) * 2)) +
      pine(-240, 1.1, '#3f6b58') +
      pine(-150, 0.8, '#4f8064') +
      pine(220, 1.2, '#3f6b58') +
      hill('#4f8064', 0),
    sign: emoji('guitar'),
    props: [emoji('fire'), emoji('wood')],
  },
  2: {
    curtain: tones.coral,
    sky: ['#b06a4a', '#c98460'],
    scene:
      sum(8, (row) =>
        sum(8, (i) =>
          block(-330 + i * 88 - (row % 2 ? 44 : 0), -298 + row * 41, 82, 35, 5, (i + row) % 3 ? '#c07a56' : '#ad6848'),
        ),
      ) + glow(0, -150, 190, '#ffe9a8', 0.9),
    sign: emoji('face-with-tears-of-joy'),
    props: [emoji('banana'), emoji('pie')],
  },
  3: {
    curtain: tones.pink,
    sky: ['#f7b9c6', '#fff0ec'],
    scene:
      line('M-330 -226Q0 -176 330 -226', tones.wood[1], 5) +
      sum(5, (i) => {
        // The upper edges sag with the line: about -204 for the outer two, -196 for the middle
        // one. At 110 apart and 80 wide, the clothes don't touch.
        const [x, y] = [-220 + i * 110, -208 + 12 * Math.sin((Math.PI * (i + 0.5)) / 5)];
        const cloth = [tones.coral, tones.cream, tones.teal, tones.cream, tones.yellow][i]!;
        return (
          path(`M${x - 40} ${y}h80l6 78q-23 -14 -43 0t-43 0z`, cloth[0]) + line(`M${x - 34} ${y + 14}h68`, cloth[1], 6)
        );
      }) +
      disc(0, 0, 210, 50, tones.cream[0], 0.9),
    sign: emoji('ballet-shoes'),
    props: [emoji('bouquet'), emoji('ribbon')],
  },
  4: {
    curtain: tones.plum,
    sky: ['#4c3a86', '#a884d8'],
    scene:
      glow(0, -110, 210, '#ffe9a8', 0.7) +
      sum(18, (i) =>
        star(...strewn(i, -300, -280, 600, 250), 7 + (i % 4) * 4, i % 2 ? tones.yellow[0] : tones.cream[0], i * 20),
      ),
    sign: emoji('top-hat'),
    props: [emoji('hot-dog'), emoji('magic-wand')],
  },
  5: {
    curtain: tones.teal,
    sky: ['#6d93a8', '#cfe2dc'],
    scene:
      rain('#eefaff') +
      hill('#7fae9c') +
      sum(
        3,
        (i) =>
          block(-270 + i * 190, -120 + (i % 2) * 24, 96, 130, 8, ['#d9866a', '#e8b46a', '#8fa8c8'][i]!) +
          path(`M${-284 + i * 190} ${-118 + (i % 2) * 24}l62 -54l62 54z`, '#7a5a58') +
          block(-238 + i * 190, -86 + (i % 2) * 24, 32, 36, 5, '#ffe9a8'),
      ),
    sign: emoji('accordion'),
    props: [emoji('umbrella'), emoji('saxophone')],
  },
  6: {
    curtain: tones.orange,
    sky: ['#8fd3ea', '#fdf3cf'],
    scene:
      sum(7, (i) =>
        block(-330 + i * 96, -70 - ((i * 47) % 110), 84, 120 + ((i * 47) % 110), 8, i % 2 ? '#a9cbd6' : '#bcd8d6'),
      ) +
      block(-330, -24, 660, 56, 0, tones.slate[1]) +
      line('M-310 4H310', tones.cream[0], 6, 0.9),
    sign: emoji('roller-skate'),
    props: [emoji('kick-scooter'), emoji('bellhop-bell')],
  },
  7: {
    curtain: tones.pink,
    sky: ['#7a3f78', '#f29ab0'],
    scene: rays('#a85a92', '#8f4a86') + disc(0, 20, 130, 110, tones.yellow[0], 0.8),
    sign: emoji('rabbit-face'),
    props: [emoji('top-hat'), emoji('carrot')],
  },
  8: {
    curtain: tones.green,
    sky: ['#17324a', '#3f7a68'],
    scene:
      pine(-250, 1.3, '#1f4a48') +
      pine(230, 1.4, '#1f4a48') +
      pine(120, 0.9, '#28564e') +
      hill('#28564e', 0) +
      lights(34, '#e8ff8a'),
    sign: emoji('sparkles'),
    props: [emoji('mushroom'), emoji('herb')],
  },
};

/**
 * The inner svg clips whatever reaches past the frame, which rays, hills and bricks do. Its
 * viewBox equals its place and size, so scenes keep the stage's coordinates unscaled. The sky
 * comes first, as it would cover the scene otherwise.
 */
const dress = ({ curtain, sky: [top, bottom], scene, sign }: Show): StageDress => ({
  curtain,
  scene: `<svg x="-330" y="-300" width="660" height="330" viewBox="-330 -300 660 330">${block(-330, -300, 660, 330, 0, fade(top, bottom))}${scene}</svg>`,
  sign: stamp(sign, 0, 0, 58),
});

/** The whole stage, as it stands behind the performer. */
export const showStage = (id: number): Drawing => stage(5, dress(shows[id]!));

/** On the same paper: what stands before the performer. */
export function showFront(id: number): Drawing {
  const [left, right] = shows[id]!.props;
  // Has the box of the same stage level that `showStage` draws, so both pictures match when put at
  // one spot. Change the 5 in both.
  return {
    box: stage(5).box,
    art:
      shadow(-286, 214, 130, 30) +
      stamp(left, -286, 166, 116, -6) +
      shadow(286, 214, 130, 30) +
      stamp(right, 286, 166, 116, 6),
  };
}

const note = { picture: emoji('musical-notes'), size: 46 };
/**
 * The lamp is at the origin and the light falls downwards. The middle of the box is at y -10 + 470
 * / 2 = 225, which is the distance `shineOn` swings the picture by; a new box needs a new number
 * there.
 */
const beam = (color: string) =>
  picture(
    [-130, -10, 260, 470],
    path('M-12 0H12L118 440Q0 474 -118 440Z', color, 0.16) + path('M-7 0H7L66 440Q0 460 -66 440Z', '#fffbe0', 0.08),
  );
const pool = picture([-190, -70, 380, 140], disc(0, 0, 190, 70, shine('#fff6c8'), 0.95));
/** Specks are square: what brings the pool on the floor and the beams back to their shapes. */
const FLAT = 140 / 380;
/**
 * About 0.55: takes a beam from the square's 470 back to its 260 across. It follows from the box
 * in `beam`.
 */
const NARROW = 260 / 470;

/** Two spotlights on whoever performs; `action1` switches them on, `action2` lets them sway. Stands where the stage stands. */
export const stageLight = swarm(
  [
    { picture: pool, size: 380 },
    { picture: beam('#ffe58a'), size: 470 },
    { picture: beam('#ffc2d6'), size: 470 },
    ...copies(4, note),
  ],
  {
    action1: [1.2, (node, p, index) => shineOn(node, 0, index, Math.min(1, 3 * Math.max(0, p - 0.2 * (index % 3))))],
    action2: [6, (node, p, index) => shineOn(node, p, index, 1)],
  },
);

/**
 * `index` is the order in the list above: 0 the pool, 1 and 2 the beams, from 3 the notes. `power`
 * fades the lights in and `p` moves them. `action1` holds `p` at 0 and ends at full power, which
 * is just where `action2` begins, so nothing jumps between them; the sine also closes the sway at
 * the end of its round. In `action1` the pool starts at once, the beams at 0.2 and 0.4.
 */
function shineOn(node: Pose, p: number, index: number, power: number) {
  const sway = Math.sin(2 * Math.PI * p);
  if (index === 0) {
    node.y = -150;
    node.scaleX = 1 + 0.05 * sway;
    // Taken from `scaleX`, so the pool breathes by 5 percent without changing its shape.
    node.scaleY = FLAT * node.scaleX;
    node.opacity = 110 * power;
  } else if (index < 3) {
    const side = index === 1 ? -1 : 1;
    // Between 24 and 38 degrees, with opposite signs, so both beams lean towards the middle and
    // sway as mirror images. At rest the left one has 31 degrees, and its picture's middle lies at
    // about -146, 83.
    const angle = -side * (31 + 7 * sway);
    const turned = (angle * Math.PI) / 180;
    // Turns about the lamp, 235 above the picture's middle.
    node.position = { x: side * 262 + 225 * Math.sin(turned), y: 276 - 225 * Math.cos(turned) };
    node.angle = angle;
    node.scaleX = NARROW;
    node.opacity = 255 * power;
  } else {
    const up = turn(2 * p, index, 4);
    // One column for each of the four notes; a fifth would find no x here.
    node.position = { x: [-150, 120, -70, 170][index - 3]! + 14 * Math.sin(9 * up), y: 20 + 190 * up };
    node.scale = Math.min(1, 5 * up);
    // Hidden throughout `action1`, where `p` is 0. Later a note grows from nothing until `up` is
    // 0.2 and fades from two thirds on, so its return from the top to the start can't be seen.
    node.opacity = power === 1 && p > 0 ? 255 * Math.min(1, 3 * (1 - up)) : 0;
  }
}

/**
 * Runs from the curtain's outer edge inwards. Folds are 58 wide but 56 apart, so no gap shows
 * between them, and six reach 5 * 56 + 58 = 338, just past the middle 336 away. Every other fold
 * is darker and 6 shorter.
 */
const folds = (side: 1 | -1) =>
  sum(6, (i) =>
    path(
      `M${side * (i * 56)} -290h${side * 58}V${204 - (i % 2) * 6}q${side * -29} 16 ${side * -58} 0Z`,
      tones.coral[i % 2 ? 2 : 1],
    ),
  );

/** The curtain falls in front of the performers, somebody hammers behind it, and it opens again. */
const renovation: Motion = {
  seconds: 2.4,
  pose(p, part) {
    // Closes in the first fifth, stays shut from 0.2 to 0.8 and opens in the last fifth. With 2.4
    // seconds that is shut from 0.48 to 1.92, the time in which a change of the stage is hidden.
    const shut = Math.min(1, 5 * p, 5 * (1 - p));
    const eased = shut * shut * (3 - 2 * shut);
    for (const [name, side] of [
      ['Left', -1],
      ['Right', 1],
    ] as const) {
      // Scales about the joint at the outer edge, so the cloth is drawn aside. A tenth of the
      // width stays, gathered at the sides, when it is open.
      part(name).scaleX = 0.1 + 0.9 * eased;
      part(name).x = side * 336;
    }
    // Five blows in the whole motion, with rests at every fifth. Just the three between 0.2 and
    // 0.8 are seen, and the hammer comes and goes at its resting angle of -30.
    const blow = Math.abs(Math.sin(5 * Math.PI * p));
    const hammer = part('Hammer');
    // The exact comparison works because `Math.min` gives back the 1 itself while the curtain is
    // shut.
    hammer.opacity = shut === 1 ? 255 : 0;
    hammer.angle = -30 + 70 * blow;
  },
};
/**
 * The names have to match those that `renovation` asks for. The hammer comes last, so it is
 * painted over the closed cloth, and the two halves overlap a little in the middle.
 */
export const stageCurtain = new SkeletonData({
  parts: (
    <node>
      <Piece name="Left" joint={[-336, 0]} box={[-336, -292, 340, 516]} art={group(-336, 0, 1, folds(1))} />
      <Piece name="Right" joint={[336, 0]} box={[-4, -292, 340, 516]} art={group(336, 0, 1, folds(-1))} />
      <Piece name="Hammer" joint={[30, -90]} box={[-60, -180, 120, 120]} art={stamp(emoji('hammer'), 0, -120, 110)} />
    </node>
  ),
  motions: { renovation },
});
