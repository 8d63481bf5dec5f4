/** @jsxImportSource @uikit */
// The wheel of fortune: ten prizes, one button.
import { ButtonBody, font, ink, RedDot, rim, VideoSign } from '@theme';
import { component, emoji, pages } from '@uikit';
import { disc, line, path, picture, sum, tones } from '../../common_bundle/World/paint';
import { VipCard } from './vip-card';

/**
 * Tied to the 36 degrees written out below (360 / 10) and to the ten entries of `fields`. A
 * different count needs all three changed.
 */
const count = 10;
/**
 * Matches the pictures drawn from -350 to 350, so one unit of a picture is one unit on the page
 * and the middle is at 350.
 */
const size = 700;
/**
 * Degrees run clockwise from the top, with y growing downwards: 0 at radius 200 gives (0, -200),
 * and 90 gives (200, 0).
 */
const at = (angle: number, radius: number) =>
  [radius * Math.sin((angle * Math.PI) / 180), -radius * Math.cos((angle * Math.PI) / 180)] as const;
/**
 * The same place as text for a path, with one decimal: 18 degrees at radius 318 gives `98.3
 * -302.4`.
 */
const point = (angle: number, radius: number) =>
  at(angle, radius)
    .map((value) => value.toFixed(1))
    .join(' ');

/** Its first prize lies at the top; the others follow clockwise. */
const fields = ['cream', 'yellow', 'cream', 'coral', 'cream', 'lime', 'cream', 'blue', 'cream', 'plum'] as const;
const plate = picture(
  [-350, -350, 700, 700],
  sum(count, (i) => {
    // Used for the odd fields alone; the even ones are painted in the shared light and cream
    // tones. The index stays below `count`, which is what the `!` relies on.
    const [light, main] = tones[fields[i]!];
    // Half a field back, so that the middle of field i lies at i * 36, where its prize is. Field 0
    // runs from -18 to 18, field 1 from 18 to 54.
    const from = i * 36 - 18;
    // A full wedge, a paler inner wedge up to 200, and one line at the starting edge. The end of a
    // field is the start of the next, so ten lines make all ten borders.
    return (
      path(`M0 0L${point(from, 318)}A318 318 0 0 1 ${point(from + 36, 318)}Z`, i % 2 ? main : tones.light[0]) +
      path(`M0 0L${point(from, 200)}A200 200 0 0 1 ${point(from + 36, 200)}Z`, i % 2 ? light : tones.cream[0], 0.6) +
      line(`M0 0L${point(from, 318)}`, tones.cream[0], 7)
    );
  }),
);
/** Stands still around the plate. */
const hoop = picture(
  [-350, -350, 700, 700],
  `<circle r="330" fill="none" stroke="${tones.bark[1]}" stroke-width="40"/><circle r="330" fill="none" stroke="${tones.wood[1]}" stroke-width="30"/><circle r="338" fill="none" stroke="${tones.wood[0]}" stroke-width="5" opacity=".8"/>` +
    sum(20, (i) => {
      // Twenty studs, 18 degrees apart and shifted by 9, so none sits on a border: those at 9 and
      // 27 flank the border at 18. Radius 330 is the middle of the ring.
      const [x, y] = at(i * 18 + 9, 330);
      return disc(x, y, 10, 10, tones.bark[1]) + disc(x, y, 8, 8, i % 2 ? tones.light[1] : tones.orange[0]);
    }),
);
/**
 * Its origin lands at (350, 6) on the wheel. The tip reaches about 61 further down, to 67, past
 * the inner edge of the hoop at 40 and onto the plate.
 */
const pointer = picture(
  [-50, -20, 100, 120],
  path('M-36 0Q-36 -14 0 -14Q36 -14 36 0L6 56Q0 66 -6 56Z', tones.bark[1]) +
    path('M-28 1Q-28 -7 0 -7Q28 -7 28 1L3 46Q0 52 -3 46Z', tones.ruby[0]) +
    path('M-20 2Q-20 -2 0 -2L0 38Z', tones.ember[0]),
);
/**
 * Painted from large to small, each disc leaving a rim of the one before. The shadow comes first,
 * and 6 + 84 = 90 just fits the picture.
 */
const hub = picture(
  [-90, -90, 180, 180],
  disc(0, 6, 84, 84, tones.bark[2], 0.25) +
    disc(0, 0, 82, 82, tones.bark[1]) +
    disc(0, 0, 75, 75, tones.orange[1]) +
    disc(0, 0, 62, 62, tones.light[0]),
);

/**
 * The names `Item0` to `Item9` follow the order of the fields, so a prize is filled by its number.
 */
const Prize = ({ index }: { index: number }) => {
  // Uses the same 36 degrees as the plate, but without the half step, as this is the middle of the
  // field.
  const [x, y] = at(index * 36, 200);
  // Takes off half of 140 and 132 to centre the prize: number 0 starts at (280, 84). The angle
  // turns its foot to the hub, so number 5 hangs upside down until the wheel brings it to the top.
  return (
    <panel name={`Item${index}`} at={[size / 2 + x - 70, size / 2 + y - 66, 140, 132]} angle={index * 36}>
      <image name="icon" at={[27, 0, 86, 86]} />
      <text
        name="lbNums"
        at={[0, 84, 140, 46]}
        text="x1"
        size={font.body}
        align="center"
        color={ink.white}
        outline={ink.dark}
      />
    </panel>
  );
};

/**
 * `pick` goes by this order, for the colour, the wording and the place of the title alike.
 */
const price = pages('FreeCtrl', 'free', 'video', 'gems');
/**
 * The three names are spelled out as a type so that each can be used as a key of `rim` in the next
 * line.
 */
const tone = price.pick<'green' | 'violet' | 'orange'>('green', 'violet', 'orange');
/**
 * Derived from `tone`, so button and outline change together.
 */
const outline = tone.map((one) => rim[one]);
const small = { size: font.body, align: 'center', color: ink.white, outline } as const;

/**
 * Only the panel `wheel` holds the plate and the prizes; hoop, hub and pointer lie beside it and
 * stay still when it turns. For gems the title moves to 284, behind the count, which ends at 270.
 * The card below starts at 826 and ends at 1338, the full height.
 */
export const PageLuckyWheel = component(
  <panel width={936} height={1338}>
    <panel width={936} height={810} pinY="center">
      <panel x={118} y={-18}>
        <panel name="wheel" width={size} height={size} touchable={false}>
          <image src={plate} width={size} height={size} />
          {Array.from({ length: count }, (_, index) => (
            <Prize index={index} />
          ))}
        </panel>
        <image src={hoop} width={size} height={size} touchable={false} />
        <image src={hub} at={[260, 260, 180, 180]} touchable={false} />
        <image src={emoji('four-leaf-clover')} at={[305, 303, 90, 90]} touchable={false} />
        <image src={pointer} at={[300, -14, 100, 120]} touchable={false} />
      </panel>
      <panel x={238} y={684}>
        <button name="btnLottery" width={460} height={126} pages={[price]}>
          <ButtonBody width={460} height={126} tone={tone} />
          <panel x={20} y={16} touchable={false}>
            <box width={78} height={78} radius={39} fill={ink.white} />
            <image src={emoji('wrapped-gift')} at={[11, 10, 56, 56]} when={price.is('free')} />
            <image src={emoji('gem-stone')} at={[11, 10, 56, 56]} when={price.is('gems')} />
            <VideoSign x={11} y={10} width={56} height={56} when={price.is('video')} />
          </panel>
          <text
            at={[106, 8, 336, 56]}
            text={price.pick('免费转一次', '转一次')}
            size={font.heading}
            align="center"
            color={ink.white}
            outline={outline}
          />
          <text name="title" at={[price.pick(106, 106, 284), 62, price.pick(336, 336, 120), 42]} {...small} />
          <text name="nums" at={[150, 62, 120, 42]} text="x20" {...small} when={price.is('gems')} />
        </button>
        <RedDot x={430} y={-12} />
      </panel>
    </panel>
    <panel y={826} pinY="end">
      <VipCard name="VipDoubleWeeklyCard" />
    </panel>
  </panel>,
);
