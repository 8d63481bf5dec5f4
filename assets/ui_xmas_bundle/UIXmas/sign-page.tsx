/** @jsxImportSource @uikit */
// A gift for every day of the New Year.
import {
  ButtonBody,
  edge,
  font,
  ink,
  Line,
  Note,
  Page,
  QuietButton,
  rest,
  rim,
  SecondaryButton,
  Tick,
  VideoButton,
} from '@theme';
import { component, emoji, pages } from '@uikit';
import { tones } from '../../common_bundle/World/paint';

/**
 * The order matters to each `day.pick` below, which lists its values by position; `day.is` goes by
 * name and does not mind.
 */
const day = pages('StateCtrl', 'later', 'received', 'again', 'today', 'double', 'missed');

/**
 * The strip on top is wood for the first two states, "later" and "received", and coral for the
 * other four; `Array(4)` fills the list up to six, so a seventh state would need it longer.
 */
const Calendar = () => (
  <panel width={104} height={112}>
    <box width={104} height={112} radius={24} fill={ink.white} border={edge} shadow={rest} />
    <box
      width={104}
      height={34}
      radius={[24, 0]}
      fill={day.pick(tones.wood[1], tones.wood[1], ...Array(4).fill(tones.coral[1]))}
    />
    <text name="lbDay" at={[6, 36, 92, 70]} size={font.title} align="center" color={ink.dark} />
  </panel>
);

/**
 * It has no `when` of its own: `SignDay` puts it in a panel of the same 232 by 116 that shows only
 * for a missed day.
 */
const GemButton = () => (
  <button name="btnGemReplenish" width={232} height={116}>
    <ButtonBody width={232} height={116} tone="orange" />
    <text at={[16, 8, 200, 50]} text="补  签" size={font.body} align="center" color={ink.white} outline={rim.orange} />
    <image src={emoji('gem-stone')} at={[54, 56, 42, 42]} />
    <text name="nums" at={[102, 54, 110, 46]} size={font.body} color={ink.white} outline={rim.orange} />
  </button>
);

/**
 * At the end of the row stands one thing for each state but "later", which has nothing to press. A
 * missed day costs gems, "again" costs a video, and "double" offers the choice: the video button
 * of 84, a gap of 6 and the quiet one of 74 make up the panel's 164.
 */
export const SignDay = component(
  <Line
    pages={[day]}
    height={178}
    mood={day.pick('open', 'over', 'ready', 'ready', 'ready', 'open')}
    picture={
      <panel width={248} height={124}>
        <panel y={6}>
          <Calendar />
        </panel>
        <panel x={124} greyed={day.pick(false, true, false, false, false, false)}>
          <box width={124} height={124} radius={28} fill={ink.white} border={edge} />
          <image name="icon" at={[17, 17, 90, 90]} />
        </panel>
      </panel>
    }
    title="lbTitle"
    note={<Note name="lbNums" width={300} />}
    end={
      <>
        <SecondaryButton name="btnNormalSign" text="领取" width={232} height={108} when={day.is('today')} />
        <panel width={260} height={164} when={day.is('double')}>
          <VideoButton name="btnAdDoubleSign" text="双倍获取" width={260} height={84} />
          <QuietButton name="btnSingleSign" text="领取" x={30} y={90} width={200} height={74} />
        </panel>
        <VideoButton name="btnAdReplenish" text="再领" width={232} height={108} when={day.is('again')} />
        <panel width={232} height={116} when={day.is('missed')}>
          <GemButton />
        </panel>
        <Tick size={72} when={day.is('received')} />
      </>
    }
  />,
);

export const UIGeneralSignPage = component(<Page list={<list name="list" item={SignDay} gap={10} margin={8} />} />);
