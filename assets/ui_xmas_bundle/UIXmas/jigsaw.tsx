/** @jsxImportSource @uikit */
// Pictures of the New Year, nine pieces each, and the story that comes with a whole one.
import {
  ButtonBody,
  edge,
  font,
  ground,
  ink,
  lift,
  Mask,
  ProgressBar,
  RedDot,
  rim,
  rule,
  Sheet,
  sand,
  Tick,
  Writing,
} from '@theme';
import { component, emoji, type Fill, pages, selected } from '@uikit';

/**
 * The order has to match `views` and the names in Choice: index 0 is 'first' and shows jigsaw_1.
 */
const tab = pages('TabCtrl', 'first', 'second', 'third');
/**
 * Drives the reward bar through its three looks. The button to the story appears on 'received'
 * only, so the reward comes before the story.
 */
const state = pages('StateCtrl', 'unfinished', 'finished', 'received');
/**
 * Changes the colours of the story button alone, and so can be seen only once the reward has been
 * received.
 */
const light = pages('LightCtrl', 'off', 'on');

/**
 * `as const` keeps this a list of exactly three, so it can be spread into `tab.pick` with one
 * picture for each page.
 */
const views = ['ui://Icons/jigsaw_1', 'ui://Icons/jigsaw_2', 'ui://Icons/jigsaw_3'] as const;

/**
 * Side of the square picture; the progress bar takes the same width. With 88 on either side it
 * fills the page of 936.
 */
const whole = 760;
/** What the wooden frame of the pictures leaves free. */
const inset = whole * 0.07;
/**
 * The frame takes 53.2 on each side, which leaves 653.6, or about 217.87 for each of three pieces.
 * Cover 4, in the middle, starts at about 271.07 both ways, and cover 8 ends at 706.8, where the
 * frame begins again.
 */
const piece = (whole - 2 * inset) / 3;

/** When the last piece has come, the covers fly off one after another; then the picture shines, and its reward hops. */
const Cover = ({ index }: { index: number }) => (
  <panel
    name={`fragment${index}`}
    at={[inset + (index % 3) * piece, inset + Math.floor(index / 3) * piece, piece, piece]}
    moves={{
      uncover: { delay: 0.3 + 0.13 * index, time: 0.4, scale: [1, 1.12, 0.3], angle: [0, -6, 40], alpha: [1, 1, 0] },
    }}
  >
    <box
      width={piece}
      height={piece}
      fill={index % 2 ? [ground.cream[1], rule] : ground.cream}
      border={ink.white}
      borderWidth={3}
    />
    <image src={emoji('puzzle-piece')} at={[piece / 2 - 40, piece / 2 - 40, 80, 80]} alpha={0.35} />
  </panel>
);

/**
 * Begins and ends with alpha 0, so the white sheet does not stay over the picture after its 0.9
 * seconds.
 */
const gleam = { time: 0.9, alpha: [0, 0.9, 0.4, 0] };
/**
 * Bound to the same move name as the gleam, `shine`, on another element. Started together, the
 * reward begins to hop after 0.4 seconds, while the picture still gleams, and rests at its own
 * size after 1.1.
 */
const hop = { delay: 0.4, time: 0.7, scale: [1, 1.12, 0.97, 1] };

/**
 * Pressing it turns `tab` to the page of the same index. Only 0 to 2 have a page and a picture;
 * the `!` marks silence the compiler and do not check, so a fourth view needs a fourth page as
 * well. The frame's colours come from `selected`, not from `tab`.
 */
const Choice = ({ index }: { index: number }) => (
  <button
    name={`btnPicture${index}`}
    width={150}
    height={150}
    selects={tab.is((['first', 'second', 'third'] as const)[index]!)}
  >
    <box
      width={150}
      height={150}
      radius={34}
      fill={selected.pick<Fill>(ground.cream, ground.gold)}
      border={selected.pick(edge, rim.gold)}
      borderWidth={6}
    />
    <image src={views[index]!} at={[16, 16, 118, 118]} />
    <RedDot x={118} y={-10} />
  </button>
);

/**
 * The order inside the board matters: picture, nine covers, gleam, then the story button on top.
 * No page hides a cover; they are reached by name, fragment0 to fragment8. In the move `uncover`
 * the last one starts at 0.3 + 0.13 × 8 = 1.34 seconds and is gone at 1.74, so `shine` belongs
 * after that. The gleam starts invisible and has to be made visible for its move to be seen. It
 * covers three pieces each way and leaves the wooden frame free.
 */
export const UIGeneralJigsawPage = component(
  <panel width={936} height={1314} pages={[tab, state, light]}>
    <panel width={936} height={1314} pinY="center">
      <row width={936} gap={32} justify="center">
        {views.map((_, index) => (
          <Choice index={index} />
        ))}
      </row>
      <text name="lbName" at={[0, 162, 936, 70]} size={font.title} align="center" color={ink.dark} />
      <panel at={[88, 240, whole, whole]}>
        <image src={tab.pick(...views)} width={whole} height={whole} />
        {Array.from({ length: 9 }, (_, index) => (
          <Cover index={index} />
        ))}
        <panel name="gleam" x={inset} y={inset} visible={false} touchable={false} moves={{ shine: gleam }}>
          <box width={3 * piece} height={3 * piece} radius={10} fill={ink.white} />
        </panel>
        <button name="btnDetails" at={[230, 660, 300, 116]} when={state.is('received')}>
          <ButtonBody width={300} height={116} tone={light.pick('cream', 'orange')} />
          <image src={emoji('open-book')} at={[28, 18, 72, 72]} />
          <text
            at={[108, 8, 172, 90]}
            text="看故事"
            size={font.heading}
            align="center"
            color={light.pick(ink.dark, ink.white)}
            outline={light.pick('', rim.orange)}
          />
        </button>
      </panel>
      <ProgressBar name="barCollect" x={88} y={1030} width={whole} height={52} tone="orange" />
      <button name="barRewards" at={[168, 1112, 600, 150]} moves={{ shine: hop }}>
        <box
          width={600}
          height={150}
          radius={44}
          fill={state.pick<Fill>(ink.white, ground.gold, sand)}
          border={state.pick(edge, rim.gold, edge)}
          borderWidth={5}
          shadow={lift}
        />
        <image name="icon" at={[44, 17, 116, 116]} />
        <text name="nums" at={[178, 34, 150, 80]} size={font.title} color={ink.dark} />
        <text
          at={[330, 30, 240, 88]}
          text={state.pick('拼好就送', '领取', '已领取')}
          size={font.heading}
          align="center"
          color={state.pick(ink.soft, ink.dark, ink.soft)}
        />
        <Tick x={128} y={92} size={52} when={state.is('received')} />
        <RedDot x={572} y={-12} />
      </button>
    </panel>
  </panel>,
);

/** Closes with a tap beside it, once the story is told. */
export const CollectDetails = component(
  <panel width={1080} height={1920}>
    <Mask />
    <panel width={1080} height={1920} pinX="center" pinY="center" touchable={false}>
      <panel at={[90, 200, 900, 1300]}>
        <Sheet width={900} height={1300} />
        <text name="lbName" at={[130, 46, 640, 90]} size={64} align="center" color={ink.dark} />
        <image name="icon" at={[120, 148, 660, 660]} />
        <panel x={56} y={840}>
          <Writing name="lbDecs" lines={8} />
        </panel>
      </panel>
      <image name="closeHand" src={emoji('backhand-index-pointing-up')} at={[500, 1520, 80, 80]} />
      <text
        name="lbClose"
        at={[140, 1610, 800, 60]}
        text="点击屏幕空白处关闭"
        size={font.body}
        align="center"
        color={ink.white}
      />
    </panel>
  </panel>,
);
