/** @jsxImportSource @uikit */
// Where a surf run begins.
import { ButtonBody, Card, font, ink, lift, paper, QuietButton, rim } from '@theme';
import { component, emoji, pages, type Source } from '@uikit';
import { shell } from '../../common_bundle/World/scallop';
import { EventDetails } from './entry';
import { bigWave, water } from './sea';
import { surfer } from './surfer';

/**
 * The order here is a contract with the six texts that `start.pick` lists in StartButton: the
 * first page, `none`, gets the empty text, `free` the one with `nums` and `need`, and so on down
 * to `spared`. A page added, removed or moved here needs the same change there, or the button
 * promises the wrong price for a run.
 */
const start = pages('StateCtrl', 'none', 'free', 'video', 'ticket', 'again', 'spared');
/**
 * Has the same controller name as `start`, but the two do not meet, since each is given to a
 * button of its own. Both texts of GiftButton take their outline from this controller too, so that
 * it fits the green or slate body.
 */
const stock = pages('StateCtrl', 'left', 'sold');

/**
 * A caption that stays and a `title` below it that begins at 0 and is there for code to fill. The
 * block is 264 wide, and the places in the card count on it: from x 32 it ends at 296, the next
 * begins at 308 and ends at 572, and the rank button follows at 584, a gap of 12 both times.
 */
const Best = (p: { name: string; icon: Source; text: string; x: number }) => (
  <panel name={p.name} at={[p.x, 14, 264, 112]}>
    <image src={p.icon} at={[0, 12, 84, 84]} />
    <text at={[98, 4, 166, 42]} text={p.text} size={font.label} color={ink.soft} />
    <text name="title" at={[98, 42, 166, 66]} text="0" size={font.title} color={ink.dark} />
  </panel>
);

/** The only thing to do here, so it is twice as large as any other button. */
const StartButton = (
  <button name="btnStartGame" at={[148, 0, 640, 190]} pages={[start]}>
    <ButtonBody width={640} height={190} tone="orange" />
    <text at={[30, 16, 580, 92]} text="出发冲浪" size={72} align="center" color={ink.white} outline={rim.orange} />
    <text
      name="title"
      at={[110, 106, 420, 56]}
      text={start.pick(
        '',
        '免费 {nums=0}/{need=0}',
        '看视频出发',
        '用一张门票',
        '上次中断了，免费再来',
        '不用看视频，直接出发',
      )}
      size={font.body}
      align="center"
      color={ink.white}
      outline={rim.orange}
    />
  </button>
);

/**
 * Stands beside the ticket count: that box ends at 48 + 380 = 428, this one runs from 468 to 888,
 * where the rank card above ends as well. It is 124 high at y 406 and the box 108 high at y 414,
 * so both have their middle at 468. `lbLeftCount` stays visible on the `sold` page; just its
 * outline changes.
 */
const GiftButton = (
  <button name="BtnBuyTicket" at={[468, 0, 420, 124]} pages={[stock]}>
    <ButtonBody width={420} height={124} tone={stock.pick('green', 'slate')} />
    <image src={emoji('wrapped-gift')} at={[24, 18, 80, 80]} />
    <text
      at={[116, 10, 284, 54]}
      text={stock.pick('门票礼包', '已售罄')}
      size={font.heading}
      color={ink.white}
      outline={stock.pick(rim.green, rim.slate)}
    />
    <text
      name="lbLeftCount"
      at={[116, 62, 284, 42]}
      text="剩余 {nums=0}"
      size={font.label}
      color={ink.white}
      outline={stock.pick(rim.green, rim.slate)}
    />
  </button>
);

/** The surf tab of the summer event: a look out at the sea. */
export const SummerMingamePage = component(
  <panel width={936} height={1390}>
    <box at={[13, 13, 910, 1364]} fill={water.shallow} pinY="stretch" />
    <image src={bigWave} cover at={[13, 13, 910, 796]} />
    <skeleton name="gameSpine" src={surfer} at={[318, 340, 300, 240]} scale={1.7} play="idle" />
    <box width={936} height={1390} radius={40} border={ink.white} borderWidth={14} pinY="stretch" touchable={false} />
    <button name="btnInstructions" at={[36, 36, 88, 88]}>
      <box width={88} height={88} radius={44} fill={paper} border={rim.wood} shadow={lift} />
      <text at={[0, 2, 88, 80]} text="?" size={font.title} align="center" color={ink.rim} />
    </button>
    <box at={[238, 50, 460, 60]} radius={30} fill={ink.white} alpha={0.85} />
    <text name="lbDate" at={[254, 50, 428, 58]} size={font.label} align="center" color={ink.dark} />
    <EventDetails name="btnSummerDetails" x={716} y={36} />
    <panel at={[0, 792, 936, 562]} pinY="end">
      <panel name="compRank" at={[48, 0, 840, 140]}>
        <Card width={840} height={140}>
          <box width={840} height={140} radius={40} fill={paper} border={rim.cream} shadow={lift} />
        </Card>
        <Best name="compLife" icon={emoji('person-surfing')} text="最远" x={32} />
        <Best name="compShell" icon={shell} text="最多" x={308} />
        <QuietButton name="btnRank" icon={emoji('trophy')} text="排行" x={584} y={20} width={232} height={100} />
      </panel>
      <panel y={180}>{StartButton}</panel>
      <panel x={48} y={414}>
        <box width={380} height={108} radius={40} fill={paper} border={rim.cream} shadow={lift} />
        <image src={emoji('admission-tickets')} at={[26, 14, 80, 80]} />
        <text name="lbTicket" at={[124, 0, 236, 106]} text="门票 {nums=0}" size={font.heading} color={ink.dark} />
      </panel>
      <panel y={406}>{GiftButton}</panel>
    </panel>
  </panel>,
);
