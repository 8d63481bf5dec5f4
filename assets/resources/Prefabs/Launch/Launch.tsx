/*
 * Builds the launch screen: a landscape in layers with the logo, the progress bar and the notices
 * above it. Each passing layer holds its scenery twice, one width apart, and InfiniteScrolling
 * gets both copies, so whatever is drawn there has to fit its own copy at the seam. LaunchPanel is
 * handed the nodes it works with as refs, found by their path of names. The progress goes one step
 * further: the panel holds the ProgressBar, which in turn holds the bar's sprite and the label
 * with the percentage.
 */
import { type Description, emoji, FullScreen, Label, Prefab, RichText, ref, Sprite } from '@engine';
import { LaunchPanel } from '@/boot/launch-panel';
import { ProgressBar } from '@/boot/progress-bar';
import { ScreenEdges } from '@/boot/screen-edges';
import { TitleSign } from '@/boot/title-sign';
import { I18nLabel } from '@/game/widgets/i18n-label';
import { InfiniteScrolling } from '@/game/widgets/infinite-scrolling';
import { blossoms, tuft } from '../../../common_bundle/World/materials';
import { block, disc, fade, Piece, path, picture, tones } from '../../../common_bundle/World/paint';
import { Bush, Fence, FirePlace, pines, Tent, Tree } from '../../../common_bundle/World/places';
import { Button, Field, ink } from '../../blocks';
import { Sky } from './sky';

/** Wider than any screen. */
const WIDTH = 1600;

/** Scenery that passes and comes again. */
const Passing = ({ name, speed, children }: { name: string; speed: number; children: readonly Description[] }) => (
  <node name={name} width={WIDTH}>
    <InfiniteScrolling bgScroll1={ref('First')} bgScroll2={ref('Second')} moveSpeed={speed} />
    <node name="First">{children}</node>
    <node name="Second" x={WIDTH}>
      {children}
    </node>
  </node>
);

/** A ridge whose ends meet: the sum of waves that fit into the width. */
function hills(
  base: number,
  fill: string,
  ...waves: readonly (readonly [height: number, count: number, shift: number])[]
) {
  // Half the width and 4 more, so 804: the ridge begins slightly outside its own copy, just where
  // the copy to the left of it stops.
  const reach = WIDTH / 2 + 4;
  // Drawings count y downwards, so the waves are taken away from the base to rise above it. With
  // base -150 and heights 46 and 22 the ridge stays between -218 and -82. Each count has to be a
  // whole number: only then does a wave have the same height at x and at x + 1600, and the two
  // copies meet without a step.
  const top = (x: number) =>
    base -
    waves.reduce(
      (sum, [height, count, shift]) => sum + height * Math.sin((2 * Math.PI * count * x) / WIDTH + shift),
      0,
    );
  let ridge = '';
  // Steps of 16 from -804 end at 796, since the next one, 812, is past the reach. That is exactly
  // 1600 further, and the second copy starts at 1600 - 804 = 796 as well. A step that does not
  // divide the width would leave a gap or an overlap there.
  for (let x = -reach; x <= reach; x += 16) ridge += `L${x} ${top(x).toFixed(1)}`;
  // Starts at the bottom left, follows the ridge and drops back to y 60, which is also the lower
  // end of the box that the far hills are drawn in.
  return path(`M${-reach} 60${ridge}V60Z`, fill);
}

/**
 * The two scales cancel out, 2 × 0.5 = 1, so the hills keep the size they are drawn in. The art
 * runs from the farthest ridge to the nearest; the pines come before the last ridge, which can
 * therefore hide their feet.
 */
const far = [
  <node y={20} scale={2}>
    <node scale={0.5}>
      <Piece
        box={[-804, -330, 1608, 390]}
        art={[
          hills(-150, '#e6eeb4', [46, 2, 0], [22, 5, 1]),
          hills(-70, '#cfe295', [34, 3, 2], [14, 4, 0.5]),
          pines(
            [
              [-640, 90],
              [-560, 70],
              [-180, 80],
              [-110, 100],
              [230, 75],
              [520, 100],
              [590, 80],
            ],
            -24,
            '#a3c97b',
          ),
          hills(-10, '#bcd97c', [10, 2, 1]),
        ].join('')}
      />
    </node>
  </node>,
];

/**
 * Used for both copies of its layer, so a thing near one end has those of the other end as
 * neighbours: the bush at 760 is followed by the tree at -700 + 1600 = 900. A negative scaleX
 * turns the yellow tent round.
 */
const middle = [
  <Tree x={-700} y={-70} scale={0.86} tone="haze" />,
  <Tent x={-430} y={-84} scale={0.8} tone="teal" />,
  <Tree x={-190} y={-60} scale={0.95} />,
  <Tree x={-60} y={-84} scale={0.72} tone="green" />,
  <FirePlace x={180} y={-104} scale={0.7} />,
  <Tent x={420} y={-84} scaleX={-0.8} scaleY={0.8} tone="yellow" />,
  <Tree x={640} y={-76} scale={0.9} tone="green" />,
  <Fence x={-330} y={-128} length={230} />,
  <Bush x={760} y={-120} scale={0.8} flowers="pink" />,
  <Bush x={30} y={-124} scale={0.7} flowers="yellow" />,
];

/** The road, which only its marks show to move. */
const Road = () => (
  <Piece
    name="Road"
    box={[-760, 132, 1520, 190]}
    art={
      block(-760, 136, 1520, 182, 0, '#77a845') +
      block(-760, 142, 1520, 168, 0, fade('#f2d89f', '#f7e4b6')) +
      block(-760, 142, 1520, 8, 0, '#dfbd80', 0.6) +
      block(-760, 302, 1520, 8, 0, '#dfbd80', 0.6)
    }
  />
);

/**
 * Four blossoms loosely around the point x, y, in drawing coordinates, where a larger y is lower.
 */
const flowers = (x: number, y: number, tone: 'pink' | 'cream' | 'yellow') =>
  blossoms(
    [
      [x - 26, y],
      [x, y + 13],
      [x + 25, y - 2],
      [x + 6, y - 14],
    ],
    tone,
  );

/**
 * The marks of the road lie 200 apart, also across the seam: after 700 comes -700 + 1600 = 900.
 * Keep that distance when changing them, or the road seems to jump once in every round. The tufts
 * take turns in three rows, at 324, 394 and 464. The bushes are nodes and not part of the drawing,
 * so their y counts upwards and -420 is below the middle.
 */
const near = [
  <Piece
    box={[-WIDTH / 2, 150, WIDTH, 560]}
    art={[
      ...[-700, -500, -300, -100, 100, 300, 500, 700].map((x) => block(x - 60, 222, 120, 12, 6, '#fffaf0', 0.8)),
      ...[
        [-610, 180],
        [-220, 282],
        [170, 176],
        [430, 284],
        [650, 270],
      ].map(([x, y]) => disc(x!, y!, 12, 6, '#dcc08a') + disc(x! + 22, y! + 8, 7, 4, '#dcc08a')),
      ...[-690, -420, -150, 60, 330, 610].map((x, i) => tuft(x, 324 + (i % 3) * 70)),
      flowers(-560, 372, 'cream'),
      flowers(-250, 452, 'pink'),
      flowers(210, 392, 'yellow'),
      flowers(480, 470, 'cream'),
      flowers(700, 366, 'pink'),
    ].join('')}
  />,
  <Bush x={-360} y={-420} flowers="pink" />,
  <Bush x={380} y={-440} scale={1.1} flowers="yellow" />,
];

/** A wooden board that hangs from a wire, with one letter a colour. */
const Logo = () => (
  <node name="Logo">
    <Piece
      box={[-440, -600, 880, 810]}
      art={
        block(-260, -600, 12, 500, 6, tones.bark[1]) +
        block(248, -600, 12, 500, 6, tones.bark[1]) +
        block(-410, -92, 820, 236, 70, '#5a2f0f', 0.22) +
        block(-410, -106, 820, 236, 70, tones.wood[2]) +
        block(-410, -114, 820, 232, 70, tones.wood[1]) +
        block(-392, -98, 784, 200, 58, fade('#fff3cf', '#ffdf9e'))
      }
    />
    <TitleSign key="露营餐车" colors={[tones.coral[1], tones.orange[1], tones.green[1], tones.teal[1]]} />
    <node name="Places">
      {[5, -4, 4, -5].map((angle, index) => (
        <node x={-264 + index * 176} y={-2 + (index % 2 ? -8 : 8)} angle={angle} width={180} height={190}>
          <RichText size={150} align="center" outline="#ffffff" outlineWidth={9} />
        </node>
      ))}
    </node>
    <node name="Lines" y={2} width={720} height={190}>
      <RichText size={92} align="center" outline="#ffffff" outlineWidth={8} />
    </node>
    <node x={-392} y={92} width={120} height={120} angle={12}>
      <Sprite picture={emoji('camping')} />
    </node>
    <node x={396} y={-86} width={120} height={120} angle={-10}>
      <Sprite picture={emoji('hamburger')} />
    </node>
  </node>
);

/**
 * Drawing and nodes count y in opposite directions. The pale field reaches from -58 to 16 in the
 * drawing, its middle is -21, and so the label on it stands at y 21. The caption stands at -38 on
 * the green strip that is left beneath.
 */
const AgeMark = (place: { x: number; y: number }) => (
  <node name="AgeMark" {...place}>
    <Piece
      box={[-60, -70, 120, 140]}
      art={
        block(-56, -64, 112, 132, 22, tones.green[2]) +
        block(-56, -68, 112, 130, 22, tones.green[1]) +
        block(-46, -58, 92, 74, 14, '#fffdf6')
      }
    />
    <node y={21} width={84} height={64}>
      <Label text="8+" size={54} color={tones.green[2]} align="center" />
    </node>
    <node y={-38} width={100} height={34}>
      <Label size={23} color={ink.white} align="center" />
      <I18nLabel key="适龄提示" />
    </node>
  </node>
);

/**
 * One size for the node, its picture and the ground behind it. The ground is 24 larger both ways,
 * 784 by 68, which leaves a rim of 12 around the bar.
 */
const bar = { width: 760, height: 44 };

/**
 * The bar is a full picture of which nothing shows at first: fill starts at 0, as the label starts
 * at 0%. Both are found by their names, Bar and Percentage, below this node.
 */
const Progress = (place: { y: number }) => (
  <node name="Progress" {...place}>
    <ProgressBar bar={ref('Bar', Sprite)} percentage={ref('Percentage', Label)} />
    <Field width={bar.width + 24} height={bar.height + 24} />
    <node name="Bar" {...bar}>
      <Sprite
        picture={picture(
          [0, 0, bar.width, bar.height],
          block(0, 0, bar.width, bar.height, 20, fade(tones.orange[0], tones.orange[1])) +
            block(14, 7, bar.width - 28, 11, 5.5, '#ffffff', 0.45),
        )}
        fill={0}
        fillWay="right"
      />
    </node>
    <node name="Percentage" width={200} height={bar.height}>
      <Label text="0%" size={32} color={ink.white} outline="#a9500c" align="center" />
    </node>
  </node>
);

/** White letters that can be read on the meadow. A text is a key of the built-in texts. */
const Line = ({ name, y, size, text, height = size * 1.5 }: LineSettings) => (
  <node name={name} y={y} width={1000} height={height}>
    <Label size={size} align="center" color={ink.white} outline="#4c6b2c" />
    {text !== undefined && <I18nLabel key={text} />}
  </node>
);

interface LineSettings {
  name?: string;
  y: number;
  size: number;
  /**
   * Left out, it is one and a half times the letter size, 51 for size 34. That is meant for a
   * single line; the notices with a line break bring their own height.
   */
  height?: number;
  /**
   * Without it the label gets no I18nLabel and starts empty, as StateTips does. A key with a line
   * break has to be written in braces, because a plain JSX attribute would keep the backslash and
   * the n as two characters.
   */
  text?: string;
}

/**
 * The children are listed from back to front: sky, far, middle, road, near, truck, and then what
 * is to be read. The nearer a layer, the faster it moves; the near one has 320 against 14 for the
 * hills. The marks on the road belong to the near layer, because the road itself stands still.
 * Truck is empty here but goes to LaunchPanel as its road, so it must keep its name. The places
 * below Top count down from it, those below Bottom count up.
 */
export default new Prefab(
  <node name="LaunchPanel">
    <FullScreen />
    <ScreenEdges top={ref('Top')} bottom={ref('Bottom')} />
    <LaunchPanel
      progress={ref('Progress', ProgressBar)}
      versions={ref('Top/Versions', Label)}
      stateTips={ref('StateTips', Label)}
      fixtips={ref('Bottom/FixTips', Label)}
      fixButton={ref('Top/BtnFixGame')}
      road={ref('Truck')}
    />
    <Sky />
    <Passing name="Far" speed={14}>
      {far}
    </Passing>
    <Passing name="Middle" speed={90}>
      {middle}
    </Passing>
    <Road />
    <Passing name="Near" speed={320}>
      {near}
    </Passing>
    <node name="Truck" />
    <node name="Top">
      <node y={-360}>
        <Logo />
      </node>
      <Button name="BtnFixGame" x={-405} y={-76} width={220} height={84} tone="green" text="修复游戏" isTranslated />
      <node name="Versions" x={-405} y={-142} width={230} height={36}>
        <Label text="2.0.1v" size={24} color={ink.white} outline="#b5703a" align="center" />
      </node>
      <AgeMark x={462} y={-102} />
    </node>
    <Line name="StateTips" y={-560} size={34} />
    <Progress y={-622} />
    <node name="Bottom">
      <Line name="FixTips" y={205} size={25} text="无法进入游戏、黑屏或游戏中显示不正常，请点击左上角《修复游戏》" />
      <Line
        y={140}
        size={23}
        height={100}
        text={
          '《健康游戏忠告》 抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。\n适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。'
        }
      />
      <Line
        y={58}
        size={20}
        height={60}
        text={'运营单位、著作权人、出版单位：露营餐车制作组\n批准文号、登记号、出版物号：测试版本，尚未申领'}
      />
    </node>
  </node>,
);
