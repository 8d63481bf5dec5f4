/** @jsxImportSource @uikit */
// The wheel of good wishes: ten prizes, and the one under the pointer is won.
import { ButtonBody, font, ink, RedDot, rim, Tick, VideoSign } from '@theme';
import { component, emoji, pages } from '@uikit';
import { disc, group, line, path, picture, sum, tones } from '../../common_bundle/World/paint';

/**
 * The disk is drawn and shown at this same size, so lengths in the drawing and in the layout are
 * equal.
 */
const size = 880;
const middle = size / 2;
/**
 * Degrees from one prize to the next: 360 / 10. The number of sectors, of dividing lines and of
 * `WheelPrize` buttons is written out as 10 each time and has to change along with it.
 */
const step = 36;

/**
 * Zero is the middle of the disk, so each part is drawn once, pointing up, and turned about it. A
 * sector reaches 119 to either side at a height of 366, which is 18 degrees each way at radius
 * 385. Sector 0 is thus centred at the top, and the dividing lines fall half a step further, at
 * 18, 54 and so on.
 */
const disk = picture(
  [-middle, -middle, size, size],
  disc(0, 0, 440, 440, tones.ruby[2]) +
    disc(0, 0, 430, 430, tones.yellow[1]) +
    disc(0, 0, 396, 396, tones.coral[2]) +
    sum(10, (i) =>
      group(0, 0, 1, path('M0 0L-119 -366A385 385 0 0 1 119 -366Z', i % 2 ? tones.pine[0] : tones.light[0]), i * step),
    ) +
    sum(10, (i) => group(0, 0, 1, line('M0 -90V-384', tones.wood[0], 5), i * step + step / 2)) +
    sum(20, (i) => group(0, 0, 1, disc(0, -413, 11, 11, i % 2 ? tones.cream[0] : tones.ruby[1]), i * 18 + 9)),
);
const hub = picture(
  [-110, -110, 220, 220],
  disc(0, 0, 104, 104, tones.ruby[2]) + disc(0, 0, 96, 96, tones.yellow[1]) + disc(0, 0, 80, 80, tones.ruby[1]),
);
/**
 * The tip is at y 78 of a drawing that begins at -70, and the image is placed at -86, so it ends
 * 62 below the top of the wheel: 378 from the middle, just inside the sectors.
 */
const pointer = picture(
  [-60, -70, 120, 150],
  path('M-52 -18A52 52 0 1 1 52 -18Q46 26 0 78Q-46 26 -52 -18Z', tones.ruby[2]) +
    path('M-42 -20A42 42 0 1 1 42 -20Q36 20 0 62Q-36 20 -42 -20Z', tones.coral[1]) +
    disc(0, -20, 18, 18, tones.cream[1]),
);

const capped = pages('TypeCtrl', 'open', 'capped');

export const WheelPrize = component(
  <button width={190} height={210} pages={[capped]}>
    <text name="lbNums" at={[0, 2, 190, 42]} text="限{nums=X}次" size={font.small} align="center" color={ink.bad} />
    <panel greyed={capped.pick(false, true)}>
      <image name="icon" at={[43, 44, 104, 104]} />
    </panel>
    <text name="lbNums2" at={[35, 150, 120, 48]} size={font.body} align="center" color={ink.white} outline={ink.dark} />
    <Tick x={116} y={96} size={52} when={capped.is('capped')} />
  </button>,
);

const way = pages('FreeCtrl', 'free', 'video', 'gems');
/**
 * Button and outlines take their colour from this one choice; the type keeps the names narrow
 * enough to look up in `rim`.
 */
const tone = way.pick<'green' | 'violet' | 'orange'>('green', 'violet', 'orange');
const outline = tone.map((one) => rim[one]);

/**
 * Hub and pointer are in a panel of their own, at the same x of 28 as `wheel`, so that they stay
 * still when `wheel` turns. On the button, `title` moves from 200 to 320 for gems, because the
 * price then takes the room up to 306.
 */
export const UIGeneralLuckyWheelPage = component(
  <panel width={936} height={1314}>
    <panel at={[0, 84, 936, 1200]} pinY="center">
      <panel name="wheel" at={[28, 0, size, size]}>
        <image src={disk} width={size} height={size} touchable={false} />
        {Array.from({ length: 10 }, (_, i) => {
          // `Math.sin` and `Math.cos` want radians.
          const angle = (i * step * Math.PI) / 180;
          // The centre of each prize lies 272 from the middle, clockwise from the top; 95 and 105
          // are half its width and height, since x and y name its corner. Prize 0 gets x 345 and y
          // 63, prize 5 the same x and y 607.
          return (
            <WheelPrize
              name={`goods${i}`}
              x={middle + 272 * Math.sin(angle) - 95}
              y={middle - 272 * Math.cos(angle) - 105}
              angle={i * step}
            />
          );
        })}
      </panel>
      <panel x={28} touchable={false}>
        <image src={hub} at={[middle - 110, middle - 110, 220, 220]} />
        <image src={emoji('red-envelope')} at={[middle - 56, middle - 56, 112, 112]} />
        <image src={pointer} at={[middle - 60, -86, 120, 150]} />
      </panel>
      <button name="btnSpin" at={[168, 944, 600, 176]} pages={[way]}>
        <ButtonBody width={600} height={176} tone={tone} />
        <text
          at={[30, 14, 540, 84]}
          text={way.pick('免费转一次', '转一次')}
          size={60}
          align="center"
          color={ink.white}
          outline={outline}
        />
        <VideoSign x={170} y={100} when={way.is('video')} />
        <panel x={150} y={96} when={way.is('gems')}>
          <image src={emoji('gem-stone')} at={[0, 4, 48, 48]} />
          <text name="nums" at={[56, 0, 100, 54]} size={font.heading} color={ink.white} outline={outline} />
        </panel>
        <text
          name="title"
          at={[way.pick(200, 200, 320), 96, 200, 54]}
          size={font.heading}
          align="center"
          color={ink.white}
          outline={outline}
        />
      </button>
      <panel x={740} y={930}>
        <RedDot x={0} y={0} />
      </panel>
    </panel>
  </panel>,
);
