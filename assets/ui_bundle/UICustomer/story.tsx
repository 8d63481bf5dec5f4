/** @jsxImportSource @uikit */
// Stories: the row that leads to one, a talk between two, and a page of somebody's diary.
import {
  CloseButton,
  edge,
  Frame,
  font,
  ground,
  ink,
  Mask,
  QuietButton,
  rest,
  rim,
  rule,
  SecondaryButton,
  Sheet,
  Status,
  sand,
} from '@theme';
import { component, emoji, pages, sizeOf } from '@uikit';

/**
 * Heard stands before new, although a story is new first; the values of each pick follow this
 * order.
 */
const state = pages('StateCtrl', 'locked', 'heard', 'new');

/**
 * Both buttons have the same place, and the page shows one of them: btnStartPlot for a new story,
 * btnBacktrackPlot for one already heard. A locked row has neither, and shows lbUnlock and the
 * lock where the name and button would be. Two rows of 104 with a gap of 8 make exactly the 216
 * that Details gives its StoryList.
 */
export const StoryRow = component(
  <panel width={992} height={104} pages={[state]}>
    <box
      width={992}
      height={100}
      radius={32}
      fill={state.pick<string | readonly [string, string]>(sand, ink.white, ground.ready)}
      border={state.pick(sand, edge, rim.ready)}
    />
    <box at={[20, 18, 64, 64]} radius={32} fill={ground.cream} border={edge} />
    <text name="lbIndex" at={[20, 18, 64, 63]} text="1" size={font.body} align="center" color={ink.dark} />
    <text name="lbName" at={[108, 0, 610, 98]} size={font.body} color={ink.dark} when={state.is('heard', 'new')} />
    <panel when={state.is('locked')}>
      <text name="lbUnlock" at={[108, 6, 640, 86]} size={font.label} color={ink.soft} />
      <Status is="locked" x={778} y={26} width={190} />
    </panel>
    <SecondaryButton name="btnStartPlot" text="听故事" x={740} y={8} width={232} height={86} when={state.is('new')} />
    <QuietButton name="btnBacktrackPlot" text="重温" x={740} y={8} width={232} height={86} when={state.is('heard')} />
  </panel>,
);

// The viewer

const side = pages('PosCtrl', 'left', 'right');
/**
 * The size of the talk's letters. The bubble's height is measured with it and both messages are
 * set in it, so it must stay one value for the text to fit.
 */
const letters = 38;
/**
 * Width of a chat line and of chatList, which leaves 40 on each side of the 980 frame.
 */
const room = 900;
/**
 * Height of a text in these letters plus 44: 20 above it, where the messages begin, and 24 below.
 * This is only the starting size, since the box stretches with its line. The width also places the
 * right bubble: 900 - 12 - 660 is 228, which leaves the same 12 at the edge as on the left.
 */
const bubble = { width: 660, height: sizeOf(<text text="" size={letters} />).height + 44 };

/** As high as what is said. Code empties the other side and makes the bubble as wide as its text. */
export const ChatLine = component(
  <panel width={room} height={bubble.height + 12} pages={[side]} grow>
    <panel x={12} grow when={side.is('left')}>
      <box name="bubbleL" {...bubble} radius={34} fill={ink.white} border={edge} shadow={rest} pinY="stretch" />
      <text name="msgL" x={36} y={20} size={letters} color={ink.dark} pinX="stretch" />
    </panel>
    <panel x={room - 12 - bubble.width} grow when={side.is('right')}>
      <box
        name="bubbleR"
        {...bubble}
        radius={34}
        fill={ground.better}
        border={rim.better}
        shadow={rest}
        pinY="stretch"
      />
      <text name="msgR" x={36} y={20} size={letters} color={ink.dark} pinX="stretch" />
    </panel>
  </panel>,
);

/**
 * The text has a width but no height, so a long entry breaks into lines and the panel grows from
 * its 60. The 760 is also the width of diaryList and of the rule above it.
 */
export const DiaryEntry = component(
  <panel width={760} height={60} grow>
    <text name="msg" width={760} size={40} color={ink.dark} written />
  </panel>,
);

/**
 * Set on the root of Story, and read by Speaker as well, so Speaker only works inside Story.
 */
const mode = pages('StateCtrl', 'chat', 'diary');

/**
 * Takes the names of the nodes, not a picture or a text: code fills them later. The picture ends
 * at 120 + 400 = 520, the top edge of the frame and of the diary sheet. The name plate reaches
 * over that edge, from 492 to 568, and is left out of a diary.
 */
const Speaker = (p: { icon: string; name: string; x: number }) => (
  <panel at={[p.x, 120, 400, 440]}>
    <image name={p.icon} width={400} height={400} />
    <panel when={mode.is('chat')}>
      <box at={[30, 372, 340, 76]} radius={38} fill={ground.sign} border={ink.white} borderWidth={5} shadow={rest} />
      <text
        name={p.name}
        at={[50, 372, 300, 74]}
        size={font.heading}
        align="center"
        color={ink.white}
        outline={rim.sign}
      />
    </panel>
  </panel>
);

/**
 * What comes later lies on top, so the speakers and the close button must follow the frame and the
 * sheet. The right speaker is inside the chat panel, while the left one stands outside it because
 * a diary shows its writer too. Mask stays out of the centred panel, which keeps the 1080 by 1920
 * layout in the middle when the root is larger. The hint takes no touches, so it does not catch
 * the tap it asks for.
 */
export const Story = component(
  <panel width={1080} height={1920} pages={[mode]}>
    <Mask />
    <panel width={1080} height={1920} pinX="center" pinY="center">
      <panel when={mode.is('chat')}>
        <panel at={[50, 520, 980, 1040]}>
          <Frame width={980} height={1040} />
          <list name="chatList" item={ChatLine} at={[40, 64, room, 930]} gap={12} margin={12} />
        </panel>
        <Speaker icon="righticon" name="name2" x={600} />
      </panel>
      <panel when={mode.is('diary')} at={[70, 520, 940, 880]}>
        <Sheet width={940} height={880} />
        <text name="diaryName" at={[90, 94, 760, 70]} size={font.title} color={ink.dark} />
        <image src={emoji('sun-behind-cloud')} at={[90, 166, 52, 52]} />
        <text name="diaryWeather" at={[154, 166, 700, 52]} size={font.label} color={ink.soft} />
        <box at={[90, 240, 760, 4]} radius={2} fill={rule} />
        <list name="diaryList" item={DiaryEntry} at={[90, 266, 760, 544]} />
      </panel>
      <Speaker icon="lefticon" name="name1" x={80} />
      <CloseButton x={954} y={476} />
      <panel y={1600} when={mode.is('chat')}>
        <panel name="hint" at={[60, 0, 620, 104]} touchable={false}>
          <box width={620} height={104} radius={52} fill={ink.dark} />
          <text at={[30, 0, 560, 102]} text="点任意处继续" size={font.heading} align="center" color={ink.white} />
        </panel>
        <QuietButton name="BtnSkip" text="跳过" x={740} width={280} height={110} />
      </panel>
    </panel>
  </panel>,
);
