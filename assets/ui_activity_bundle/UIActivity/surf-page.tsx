/** @jsxImportSource @uikit */
// Where a surf run begins.
import { ButtonBody, Card, ink, lift, paper, QuietButton, rim, type } from '@theme';
import { component, emoji, pages, type Source } from '@uikit';
import { shell } from '../../common_bundle/World/scallop';
import { EventDetails } from './entry';
import { bigWave, water } from './sea';
import { surfer } from './surfer';

const start = pages('StateCtrl', 'none', 'free', 'video', 'ticket', 'again');
const stock = pages('StateCtrl', 'left', 'sold');

const Best = (p: { name: string; icon: Source; text: string; x: number }) => (
  <panel name={p.name} x={p.x} y={14} width={264} height={112}>
    <image src={p.icon} y={12} width={84} height={84} />
    <text x={98} y={4} width={166} height={42} text={p.text} size={type.label} color={ink.soft} />
    <text name="title" x={98} y={42} width={166} height={66} text="0" size={type.title} color={ink.dark} />
  </panel>
);

/** The only thing to do here, so it is twice as large as any other button. */
const StartButton = (
  <button name="btnStartGame" x={148} width={640} height={190} pages={[start]}>
    <ButtonBody width={640} height={190} tone="orange" />
    <text
      x={30}
      y={16}
      width={580}
      height={92}
      text="出发冲浪"
      size={72}
      align="center"
      color={ink.white}
      outline={rim.orange}
    />
    <text
      name="title"
      x={110}
      y={106}
      width={420}
      height={56}
      text={start.pick('', '免费 {nums=0}/{need=0}', '看视频出发', '用一张门票', '上次中断了，免费再来')}
      size={type.body}
      align="center"
      color={ink.white}
      outline={rim.orange}
    />
  </button>
);

const GiftButton = (
  <button name="BtnBuyTicket" x={468} width={420} height={124} pages={[stock]}>
    <ButtonBody width={420} height={124} tone={stock.pick('green', 'slate')} />
    <image src={emoji('wrapped-gift')} x={24} y={18} width={80} height={80} />
    <text
      x={116}
      y={10}
      width={284}
      height={54}
      text={stock.pick('门票礼包', '已售罄')}
      size={type.heading}
      color={ink.white}
      outline={stock.pick(rim.green, rim.slate)}
    />
    <text
      name="lbLeftCount"
      x={116}
      y={62}
      width={284}
      height={42}
      text="剩余 {nums=0}"
      size={type.label}
      color={ink.white}
      outline={stock.pick(rim.green, rim.slate)}
    />
  </button>
);

/** The surf tab of the summer event: a look out at the sea. */
export const SummerMingamePage = component(
  <panel width={936} height={1390}>
    <box x={13} y={13} width={910} height={1364} fill={water.shallow} pinY="stretch" />
    <image src={bigWave} cover x={13} y={13} width={910} height={796} />
    <skeleton name="gameSpine" src={surfer} x={318} y={340} width={300} height={240} scale={1.7} play="idle" />
    <box width={936} height={1390} radius={40} border={ink.white} borderWidth={14} pinY="stretch" touchable={false} />
    <button name="btnInstructions" x={36} y={36} width={88} height={88}>
      <box width={88} height={88} radius={44} fill={paper} border={rim.wood} shadow={lift} />
      <text y={2} width={88} height={80} text="?" size={type.title} align="center" color={ink.rim} />
    </button>
    <box x={238} y={50} width={460} height={60} radius={30} fill={ink.white} alpha={0.85} />
    <text name="lbDate" x={254} y={50} width={428} height={58} size={type.label} align="center" color={ink.dark} />
    <EventDetails name="btnSummerDetails" x={716} y={36} />
    <panel y={792} width={936} height={562} pinY="end">
      <panel name="compRank" x={48} width={840} height={140}>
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
        <image src={emoji('admission-tickets')} x={26} y={14} width={80} height={80} />
        <text
          name="lbTicket"
          x={124}
          width={236}
          height={106}
          text="门票 {nums=0}"
          size={type.heading}
          color={ink.dark}
        />
      </panel>
      <panel y={406}>{GiftButton}</panel>
    </panel>
  </panel>,
);
