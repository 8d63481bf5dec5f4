/** @jsxImportSource @uikit */
// The mailbox, and a mail.
import { Picture } from '@engine';
import {
  Empty,
  edge,
  font,
  ground,
  ink,
  Letter,
  Line,
  Note,
  Screen,
  SecondaryButton,
  sand,
  Tick,
  Writing,
} from '@theme';
import { component, emoji, pages } from '@uikit';
import { tones } from '../../common_bundle/World/paint';

/**
 * Draws on a 124 × 124 field, the size of the Picture, so one unit is one pixel. SVG paints in the
 * order written: in the open one the back comes first, then the sheet, then the front, which hides
 * the lower part of the sheet. Another order would lay the letter outside the envelope.
 */
const envelope = (isOpen: boolean) =>
  new Picture(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 124 124">${
      isOpen
        ? `<path d="M10 56L62 14L114 56V108H10Z" fill="${tones.wood[0]}"/><rect x="24" y="26" width="76" height="70" rx="5" fill="${tones.cream[0]}"/><path d="M36 42h52M36 56h52" stroke="${tones.cream[2]}" stroke-width="5" stroke-linecap="round"/><path d="M10 58L62 92L114 58V102a8 8 0 0 1 -8 8H18a8 8 0 0 1 -8 -8Z" fill="${tones.cream[2]}"/>`
        : `<rect x="10" y="24" width="104" height="80" rx="10" fill="${tones.cream[1]}"/><path d="M12 100L48 62M112 100L76 62" stroke="${tones.pine[1]}" stroke-width="5"/><path d="M10 34q0 -10 10 -10h84q10 0 10 10L66 70q-4 3 -8 0Z" fill="${tones.pine[1]}"/><circle cx="62" cy="66" r="15" fill="${tones.coral[1]}"/><path d="M62 75c-12 -8 -9 -17 -4 -16q3 0 4 4q1 -4 4 -4c5 -1 8 8 -4 16z" fill="${tones.cream[0]}"/>`
    }</svg>`,
    124,
    124,
  );

/**
 * Three things follow it: the envelope opens, the mood of the Line goes from 'open' to 'over', and
 * the Tick appears.
 */
const handled = pages('StateCtrl', 'no', 'yes');
/**
 * Here 'yes' is the first page, unlike in handled. It only adds the wrapped gift, whose corner
 * reaches 8 past the envelope to the right and 2 below.
 */
const parcel = pages('RewardCtrl', 'yes', 'no');

/**
 * Both envelopes are made once, when the module loads, because the properties are worked out
 * before component is called; handled then merely picks between the two. The note needs 190 + 20 +
 * 260 = 470 in width.
 */
export const MailRow = component(
  <Line
    tap
    pages={[handled, parcel]}
    mood={handled.pick('open', 'over')}
    picture={
      <panel width={124} height={124}>
        <image src={handled.pick(envelope(false), envelope(true))} width={124} height={124} />
        <image src={emoji('wrapped-gift')} at={[68, 62, 64, 64]} when={parcel.is('yes')} />
      </panel>
    }
    title="lbName"
    note={
      <row gap={20}>
        <Note name="lbTime" width={190} />
        <text name="lbLeftTime" width={260} height={46} text="有效期{time=7}天" size={font.label} color={ink.soft} />
      </row>
    }
    end={<Tick size={72} when={handled.is('yes')} />}
  />,
);

/**
 * StateCtrl is the name of four controllers in this module, each with pages of its own. Use the
 * constant that belongs to the component, or the tests refer to the wrong pages.
 */
const state = pages('StateCtrl', 'empty', 'mails');

/**
 * The list and the Empty exclude each other through state, so the page has to be set along with
 * the rows.
 */
export const Main = component(
  <Screen
    title="邮箱"
    pages={[state]}
    list={
      <>
        <list name="list" item={MailRow} gap={16} margin={8} when={state.is('mails')} />
        <Empty who="ui://Icons/diner_52" text="今天没有新邮件" when={state.is('empty')} />
      </>
    }
  />,
);

/**
 * Turns an attachment grey and ticks it; set per cell, apart from the page of the whole mail.
 */
const claimed = pages('StateCtrl', 'no', 'yes');

/**
 * Only the box with the icon is inside the greyed panel; the number and the Tick stand outside and
 * keep their colours. The Tick rises 6 above the cell, which fits in the margin of 8 that the list
 * in Details leaves.
 */
export const Attachment = component(
  <panel width={212} height={240} pages={[claimed]}>
    <panel x={22} greyed={claimed.pick(false, true)}>
      <box width={168} height={168} radius={34} fill={ground.cream} border={edge} />
      <image name="icon" at={[22, 18, 124, 124]} />
    </panel>
    <text name="lbNums" at={[0, 174, 212, 66]} size={font.label} align="center" color={ink.dark} />
    <Tick x={138} y={-6} size={60} when={claimed.is('yes')} />
  </panel>,
);

/**
 * 'text' leaves the lower part blank. 'gift' and 'taken' both show the list, and below it either
 * btnGet or the words that it is done.
 */
const contents = pages('StateCtrl', 'text', 'gift', 'taken');

/**
 * The panel for the attachments keeps its 420 on every page, so the line with the time left stays
 * where it is when the page changes. The button and the words both start at 296, and 296 + 124 =
 * 420 uses the panel up.
 */
export const Details = component(
  <Letter heading="lbTitle" pages={[contents]}>
    <Writing name="lbConent" lines={8} />
    <panel width={788} height={420}>
      <panel when={contents.is('gift', 'taken')}>
        <box width={788} height={272} radius={34} fill={sand} />
        <list name="list" item={Attachment} horizontal at={[16, 18, 756, 240]} gap={16} margin={8} />
      </panel>
      <panel y={296} when={contents.is('gift')}>
        <SecondaryButton name="btnGet" text="领取" x={194} />
      </panel>
      <text
        at={[0, 296, 788, 124]}
        text="附件已领取"
        size={font.heading}
        align="center"
        color={ink.good}
        when={contents.is('taken')}
      />
    </panel>
    <text
      name="lbLeftTime"
      width={788}
      height={46}
      text="有效期{time=7}天"
      size={font.label}
      align="right"
      color={ink.soft}
    />
  </Letter>,
);
