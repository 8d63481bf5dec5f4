/** @jsxImportSource @uikit */
// How fine something is. Its step shows twice: in a colour, and in a shape that tells it apart without the colour.
import { type Fill, type ObjectProps, type PageSet, pages, type Source } from '@uikit';
import { disc, group, line, path, picture, sum } from '../../../common_bundle/World/paint';
import { shineOver } from './glory';
import { ink, qualities, quality, qualityGround, rest } from './ink';

/** A controller that counts qualities: most are `quality`, some windows call theirs otherwise. */
export type Quality = PageSet<number>;

/** Of medals of staff and their outfits. These have eleven qualities, and two share a step. */
export const staffQuality: Quality = pages('QualityCtrl', 11);

/**
 * One page more than there are qualities: counting from 1 leaves page 0 without a quality, and
 * `tableQuality` below hides that gap from its callers.
 */
const fromOne = pages('QualityCtrl', qualities.length + 1);
/** `quality` where a window gives it as the tables count it: from 1. */
export const tableQuality: Quality = {
  ...fromOne,
  // Callers name steps from 0 as with `quality`, and the shift happens here: `is(5)` asks for page
  // 6. That is why `QualityFrame` can test `by.is(5)` without knowing how the window counts.
  is: (...steps) => fromOne.is(...steps.map((step) => step + 1)),
  from: (step) => fromOne.from(step + 1),
  // The first value is given twice, so page 0 looks like page 1 and the rest moves up by one:
  // `pick(a, b, c)` fills pages 0 to 3 with a, a, b, c. Lists written for `quality` therefore fit
  // unchanged.
  pick: (first, ...others) => fromOne.pick(first, first, ...others),
};

/**
 * Position is meaning here: index 0 to 5 is the step, and `medals`, `nights` and the lists given
 * to `byStep` must keep the same order.
 */
const steps = qualities.slice(0, 6);
/**
 * Qualities from 6 on have colours of their own but no shapes of their own: `byStep` starts again
 * at the first value for them, so 6 looks like step 0 and 7 like step 1.
 */
const special = qualities.slice(6);
const frames = steps.map(([frame]) => frame);
/**
 * Top and bottom colour become a gradient, for grounds whose controller is not `quality` itself.
 */
const pale = steps.map(([, top, bottom]): Fill => [top, bottom]);
/** Behind special people and whole figures. */
const strong: readonly Fill[] = [...special.map(([, top, bottom]): Fill => [top, bottom]), ['#ff9a6b', '#cf2f2a']];
/** What a moment darkens the game with. */
const nights: readonly Fill[] = [
  ['#33402aee', '#56683ddd'],
  ['#173d22ee', '#2f7435dd'],
  ['#122f55ee', '#23609cdd'],
  ['#2c1a58ee', '#6339a6dd'],
  ['#4e2409ee', '#a8590fdd'],
  ['#4a0f1aee', '#a92d26dd'],
];

/** A value for each of the six steps. */
export const byStep = <T,>(by: Quality, values: readonly T[]) =>
  by.pick(
    ...(by === staffQuality
      ? values.flatMap((value) => [value, value])
      : [...values, ...values.slice(0, special.length)]),
  );

/**
 * The test is for the very same object. `tableQuality` is another one, so it gets the pale
 * colours, which repeat from quality 6 on, instead of `qualityGround`.
 */
const groundOf = (by: Quality) => (by === quality ? qualityGround : byStep(by, pale));
/**
 * Because `strong` begins with the colours of the special qualities and `byStep` starts again at
 * 6, quality 6 stands before its own colours, and quality 0 borrows the same ones. With
 * `staffQuality`, 2 and 3 both get the second entry.
 */
export const qualityScene = (by: Quality) => byStep(by, strong);
export const qualityNight = (by: Quality) => byStep(by, nights);

// Medals

const ring = (count: number, inner: number) =>
  `M${Array.from({ length: count * 2 }, (_, i) => {
    const angle = (Math.PI * i) / count - Math.PI / 2;
    const r = i % 2 ? inner : 1;
    return `${(r * Math.cos(angle)).toFixed(3)} ${(r * Math.sin(angle)).toFixed(3)}`;
  }).join('L')}Z`;

/** Sprout, clover, dish, gem, crown, campfire. All fit into a circle of 1. */
const medals: readonly (readonly [body: string, light: string, main: string, dark: string, sign: string])[] = [
  [
    'M-1 0A1 1 0 1 0 1 0A1 1 0 1 0 -1 0Z',
    '#d9e4c0',
    '#9cb07f',
    '#5f7347',
    path('M-0.08 0.62V0Q-0.66 0 -0.7 -0.56Q-0.1 -0.6 0 -0.1Q0.1 -0.74 0.72 -0.66Q0.7 0 0.08 0.06V0.62Z', ink.white),
  ],
  [
    ring(8, 0.82),
    '#c5ee92',
    '#62b03e',
    '#2f7420',
    sum(4, (i) => group(0, -0.06, 1, disc(0, -0.33, 0.27, 0.27, ink.white), i * 90 + 45)) +
      line('M0 0Q0.04 0.4 0.2 0.66', ink.white, 0.16),
  ],
  [
    'M-0.86 -0.8Q0 -1.12 0.86 -0.8V0.1Q0.8 0.74 0 1.08Q-0.8 0.74 -0.86 0.1Z',
    '#a9dcfb',
    '#3d97dc',
    '#1b5c9b',
    path('M-0.56 0.2A0.56 0.56 0 0 1 0.56 0.2Z', ink.white) +
      disc(0, -0.42, 0.13, 0.13, ink.white) +
      line('M-0.6 0.42H0.6', ink.white, 0.18),
  ],
  [
    'M0 -1.08L0.96 -0.52V0.52L0 1.08L-0.96 0.52V-0.52Z',
    '#dcc2ff',
    '#9160d8',
    '#54309a',
    path('M-0.34 -0.44H0.34L0.64 -0.08L0 0.62L-0.64 -0.08Z', ink.white) +
      line('M-0.6 -0.08H0.6M-0.2 -0.08L0 0.5L0.2 -0.08', '#b78cf0', 0.08),
  ],
  [
    ring(10, 0.78),
    '#ffe58a',
    '#f5a623',
    '#a9590c',
    path('M-0.56 0.44L-0.66 -0.36L-0.3 -0.06L0 -0.6L0.3 -0.06L0.66 -0.36L0.56 0.44Z', ink.white),
  ],
  [
    ring(14, 0.74),
    '#ffb38f',
    '#e2462c',
    '#8f1a1c',
    path(
      'M0.04 -0.76Q0.14 -0.4 0.42 -0.14Q0.62 0.1 0.5 0.4Q0.32 0.7 0 0.7Q-0.36 0.7 -0.5 0.36Q-0.6 0 -0.3 -0.26Q-0.26 -0.06 -0.14 -0.04Q-0.2 -0.46 0.04 -0.76Z',
      '#fff3c4',
    ) + path('M0.02 0.02Q0.28 0.26 0.18 0.48Q0.1 0.62 0 0.62Q-0.22 0.6 -0.2 0.38Q-0.14 0.2 0.02 0.02Z', '#f58a3a'),
  ],
];

/** The finer of two medals with one sign hangs on a ribbon. */
function medal(step: number, hasRibbon: boolean) {
  // `step` must be an index of `medals`; beyond it there is nothing to take apart and this throws.
  // Body and sign are drawn in a circle of 1 and are scaled only when the picture is put together.
  const [body, light, main, dark, sign] = medals[step]!;
  // Unlike the body, the tails are already in the picture's units and end at 32, its lower edge.
  // The dark shape lies under a narrower one in the main colour and so forms its outline.
  const tails =
    path('M-18 6L-26 31L-15 27L-7 32L0 12L7 32L15 27L26 31L18 6Z', dark) +
    path('M-15 8L-21 26L-14 23L-9 27L-3 8ZM15 8L21 26L14 23L9 27L3 8Z', main);
  // Half of a stroke lies outside the shape, so a width of 0.3 makes the body grow by 0.15 all
  // round. This gives rims that follow any body.
  const around = (color: string, width: number) => path(body, color) + line(body, color, width);
  // From back to front: dark rim, light or golden ring, face, shadow of the sign, sign. The shadow
  // is the sign itself with each six-digit colour replaced by the dark one, slightly to the right
  // and lower; a colour written in another form would keep its own hue there.
  const disk =
    around(dark, 0.3) +
    group(0, -0.04, 0.95, around(hasRibbon ? '#ffe08a' : light, 0.14)) +
    group(0, 0, 0.86, around(main, 0.1)) +
    group(0.03, 0.07, 0.92, sign.replaceAll(/#\w{6}/g, dark)) +
    group(0, 0, 0.92, sign);
  // The tails come first so that the disk covers their upper ends. To leave room for them the disk
  // is smaller and 4 higher: a round body with its rim reaches 1.15 × 23.5, about 27, and so ends
  // at 23 while the tails go on to 32.
  return picture(
    [-32, -32, 64, 64],
    (hasRibbon ? tails : '') + group(0, hasRibbon ? -4 : 0, hasRibbon ? 23.5 : 26, disk),
  );
}

const plainMedals = medals.map((_, step) => medal(step, false));
/**
 * Only `staffQuality` shows these. `Medal` lays both lists together like a zip, so quality 4 gets
 * the plain medal of step 2 and quality 5 the fine one.
 */
const fineMedals = medals.map((_, step) => medal(step, true));

/** The sign of a quality. With a name it has its own controller. */
export const Medal = ({ name, size, by = quality, ...place }: ObjectProps & { size: number; by?: Quality }) => (
  <panel name={name} {...place} width={size} height={size} pages={name ? [by] : []}>
    <image
      src={
        by === staffQuality
          ? by.pick(...plainMedals.flatMap((plain, step) => [plain, fineMedals[step]!]))
          : byStep(by, plainMedals)
      }
      width={size}
      height={size}
    />
  </panel>
);

// Frames

/** A small stone in each corner, finer with each step. */
const studs = steps.map(([frame, light], step) => {
  // Round stones up to step 3, pointed ones from step 4, so that the shape changes as well as the
  // colour. The setting below has the same form, only larger, and shows as a rim.
  const stone = step < 4 ? disc(0, 0, 8, 8, frame) : path('M0 -10L10 0L0 10L-10 0Z', frame);
  const setting = step < 4 ? disc(0, 0, 12, 12, ink.white) : path('M0 -16L16 0L0 16L-16 0Z', '#fff0b8');
  // The first layer is the setting's shadow, 2.5 lower. `replace` with a string changes only the
  // first `<g`, which must be the group's own tag, so the opacity applies to the shadow as a whole
  // and not to the stone above it.
  return picture(
    [-20, -20, 40, 40],
    group(0, 2.5, 1, setting.replaceAll(/#\w{6}/g, '#5a2f0f'), 0).replace('<g', '<g opacity=".28"') +
      setting +
      stone +
      disc(-2.5, -3, 2.6, 2, light),
  );
});

/** Little gems on the ground, fainter towards its edge. */
const pattern = picture(
  [-100, -100, 200, 200],
  sum(9, (row) =>
    sum(9, (column) => {
      // Nine by nine places, 24 apart and centred on 0, with odd rows moved by half a gap: row 4,
      // column 4 is at 0, 0 and row 3, column 4 at 12, -24.
      const [x, y] = [(column - 4) * 24 + (row % 2) * 12, (row - 4) * 24];
      // 1 in the middle, 0 at a distance of 100, negative in the corners beyond; the gem at 12,
      // -24 gets about 0.73.
      const strength = 1 - Math.hypot(x, y) / 100;
      // The limit drops gems too faint to matter and also keeps negative numbers from the power,
      // which would give NaN. The exponent below 1 slows the fading: a strength of 0.5 still gives
      // an opacity of about 0.49.
      return strength > 0.05
        ? group(x, y, 1, path('M0 -6.5L6.5 0L0 6.5L-6.5 0Z', '#ffffff', 0.75 * strength ** 0.6))
        : '';
    }),
  ),
);

const crown = path('M-24 15L-29 -14L-13 -2L0 -24L13 -2L29 -14L24 15Z', '#ffcf45') + line('M-23 15H23', '#f0a127', 7);
/**
 * For steps 4 and 5, in this order: `QualityFrame` puts four empty places before them. The second
 * draws one wing and mirrors it, then sets the sign of the last medal between the two.
 */
const crests = [
  path('M-34 -20H34L44 0L34 20H-34L-44 0Z', '#b2620f') +
    path('M-31 -15H31L39 0L31 15H-31L-39 0Z', '#fff0b8') +
    group(0, -5, 1, line('M-24 15L-29 -14L-13 -2L0 -24L13 -2L29 -14L24 15Z', '#b2620f', 9) + crown),
  sum(
    2,
    (side) =>
      `<g transform="scale(${side ? 1 : -1} 1)">${path('M10 16Q44 22 66 -14Q56 -10 50 -12Q60 -20 62 -34Q50 -22 40 -24Q44 -32 42 -42Q24 -24 10 -14Z', '#a9590c') + path('M12 11Q40 16 57 -7Q48 -5 42 -8Q52 -16 54 -23Q44 -15 34 -18Q38 -26 37 -32Q24 -18 12 -10Z', '#ffd766')}</g>`,
  ) +
    disc(0, 0, 26, 26, '#8f1a1c') +
    disc(0, 0, 21, 21, '#ffe08a') +
    disc(0, 1, 17, 17, '#e2462c') +
    group(0, 0, 17, medals[5]![4]),
].map((art) => picture([-70, -46, 140, 74], art));

/**
 * The band crosses the upper left corner, where x + y runs from 70 to 96. The star at 42, 42 lies
 * on its middle and is turned by -45 degrees to follow it.
 */
const ribbon = picture(
  [0, 0, 110, 110],
  path('M0 74L74 0H110L0 110Z', '#7a1c3e', 0.25) +
    path('M0 62L62 0H104L0 104Z', '#c22a4f') +
    path('M0 70L70 0H96L0 96Z', '#ee4b6a') +
    line('M0 74L74 0M0 92L92 0', '#ffd0a0', 2.5) +
    group(42, 42, 17, path(ring(5, 0.5), '#ffe58a') + line(ring(5, 0.5), '#ffe58a', 0.3), -45),
);

/** Over the corner of special people. */
const Ribbon = ({ size }: { size: number }) => (
  <image src={ribbon} at={[-5, -5, size, size]} when={quality.is(6, 7, 8, 9, 10)} touchable={false} />
);

/**
 * Ground and frame of a cell: plain, with studs, a second rim, a pattern, a crown, a winged fire. `paper`: white ground, for
 * cells that put a `PortraitGround` on it.
 */
export function QualityFrame({
  width,
  height,
  by = quality,
  paper,
}: {
  width: number;
  height: number;
  /**
   * The frame only reads this controller; a panel around it has to list it in `pages`, as
   * `RewardCell` does. Which object it is matters too: only `quality` brings the ribbon, and
   * `staffQuality` gets no shine, since its 5 is still step 2.
   */
  by?: Quality;
  paper?: boolean;
}) {
  // The pattern stays square and centred, at least 8 from each edge: in a cell of 200 × 120 it is
  // 104 wide and starts at 48, 8.
  const room = Math.min(width, height) - 16;
  // About a fifth of each stone hangs over the frame: at a width of 168 it measures 33.6 and
  // stands out by 7.4. From a width of 200 on it no longer grows.
  const stone = Math.min(40, width * 0.2);
  // The crest rises above the cell by 0.3 of its width, about 30 at a cell width of 168, so
  // whatever holds the cell needs that room on top.
  const crest = Math.min(150, width * 0.6);
  const ground = paper ? ink.white : groundOf(by);
  return (
    <panel width={width} height={height}>
      <box
        width={width}
        height={height}
        radius={30}
        fill={ground}
        border={byStep(by, frames)}
        borderWidth={7}
        shadow={rest}
      />
      {!paper && (
        <image
          src={byStep<Source>(by, ['', '', '', pattern, pattern, pattern])}
          at={[(width - room) / 2, (height - room) / 2, room, room]}
        />
      )}
      <box
        at={[12, 12, width - 24, height - 24]}
        radius={20}
        border={byStep(by, ['#ffffff00', '#ffffff00', '#ffffffd0', '#ffffffd0', '#fff6c8', '#fff0b8'])}
        borderWidth={3}
      />
      {[0, 1, 2, 3].map((corner) => (
        <image
          src={byStep<Source>(by, ['', ...studs.slice(1)])}
          at={[
            corner % 2 ? width - stone * 0.78 : -stone * 0.22,
            corner > 1 ? height - stone * 0.78 : -stone * 0.22,
            stone,
            stone,
          ]}
        />
      ))}
      <image
        src={byStep<Source>(by, ['', '', '', '', ...crests])}
        at={[(width - crest) / 2, crest * -0.3, crest, (crest * 74) / 140]}
      />
      {!paper && by === quality && <Ribbon size={Math.min(110, width * 0.44)} />}
      {by !== staffQuality && (
        <skeleton
          src={shineOver(width, height)}
          play="pass"
          width={width}
          height={height}
          when={by.is(5)}
          touchable={false}
        />
      )}
    </panel>
  );
}

/** The ground a person or an animal stands before, in the colours of its quality. */
export const PortraitGround = (p: { x: number; y: number; width: number; height: number; by?: Quality }) => {
  const by = p.by ?? quality;
  // The shorter side without the frame's inset, so the pattern reaches two edges. The pale circle
  // goes by the height alone: at 200 × 160 it measures 128 and starts at 36, 20.
  const room = Math.min(p.width, p.height);
  return (
    <panel x={p.x} y={p.y}>
      <box width={p.width} height={p.height} radius={24} fill={groundOf(by)} />
      <image
        src={byStep<Source>(by, ['', '', '', pattern, pattern, pattern])}
        at={[(p.width - room) / 2, (p.height - room) / 2, room, room]}
      />
      <box
        at={[(p.width - p.height) / 2 + 16, 20, p.height - 32, p.height - 32]}
        radius={p.height / 2}
        fill="#ffffff70"
      />
      {by === quality && <Ribbon size={Math.min(104, p.width * 0.4)} />}
    </panel>
  );
};
