/** @jsxImportSource @uikit */
// The surf run. What floats stands with its own x and y on the middle of its lane; its child `body` is what can be hit.
import { CloseButton, gloss, ground, ink, lift, paper, rim, type } from '@theme';
import { component, emoji, pages } from '@uikit';
import { shell } from '../../common_bundle/World/scallop';
import { arrow, floatingShell, life, lostLife, obstacles, strips, water } from './sea';
import { surfer } from './surfer';

const LANE = 270;
const lanes = [0, 1, 2, 3];

/** Two of them, one above the other, scroll by; so nothing on it touches its upper and lower edge. They overlap a little. */
export const BgMingame = component(
  <panel width={1080} height={1920} touchable={false}>
    <box width={1080} height={1920} fill={water.shallow} pinX="stretch" pinY="stretch" />
    {[1, 3].map((lane) => (
      <box x={lane * LANE} width={LANE} height={1920} fill={water.deep} alpha={0.16} pinX="center" pinY="stretch" />
    ))}
    {strips.map((strip, index) => (
      <panel
        y={index * 480}
        width={1080}
        height={480}
        pinX="center"
        pinY={index ? (index === 3 ? 'end' : 'center') : 'start'}
      >
        {strip.map((ripple) => (
          <image {...ripple} />
        ))}
      </panel>
    ))}
  </panel>,
);

const look = pages('LookCtrl', obstacles.length);

/** The looks take turns; all of them are equally wide. */
export const ItemGameObstacle = component(
  <panel pages={[look]} touchable={false}>
    <panel name="body" x={-86} y={-48} width={172} height={76} />
    <image src={look.pick(...obstacles)} x={-130} y={-200} width={260} height={260} />
  </panel>,
);

export const ItemGameProp = component(
  <panel touchable={false}>
    <panel name="body" x={-70} y={-70} width={140} height={140} />
    <image src={floatingShell} x={-90} y={-90} width={180} height={180} />
  </panel>,
);

export const GameCharacter = component(
  <panel touchable={false}>
    <panel name="body" x={-40} y={-40} width={80} height={100} />
    <skeleton name="spine" src={surfer} x={-100} y={-200} width={200} height={200} scale={1.08} play="zheng" />
  </panel>,
);

const message = pages('MsgCtrl', 'distance', 'shells');

export const ItemMsg = component(
  <panel width={760} height={92} pages={[message]} touchable={false}>
    <box width={760} height={88} radius={44} fill={paper} border={rim.orange} borderWidth={5} shadow={lift} />
    <image src={shell} x={14} y={6} width={76} height={76} />
    <text
      name="lbMsg"
      x={104}
      y={6}
      width={620}
      height={74}
      text={message.pick('冲过{distance=0}米！得到{nums=0}', '捡到{nums=0}个贝壳，手感真好！')}
      size={type.body}
      color={ink.dark}
    />
  </panel>,
);

export const GameMsgQueue = component(<panel width={1080} height={92} clip touchable={false} />);

const lives = pages('LifeCtrl', 4);

const Steer = ({ name, x, mirrored }: { name: string; x: number; mirrored?: boolean }) => (
  <button name={name} x={x} width={540} height={500}>
    <panel x={mirrored ? 250 : 70} y={230} width={220} height={220} alpha={0.92}>
      <box width={220} height={220} radius={110} fill={rim.orange} shadow={lift} />
      <box x={5} y={5} width={210} height={202} radius={101} fill={ground.orange} />
      <box x={28} y={16} width={164} height={74} radius={37} fill={gloss} />
      <image src={arrow} x={44} y={40} width={128} height={128} angle={mirrored ? 180 : 0} />
    </panel>
  </button>
);

export const MingameSummer = component(
  <panel width={1080} height={1920} pages={[lives]}>
    {lanes.map((lane) => (
      <panel name={`Cell${lane}`} x={LANE * lane + LANE / 2} y={1330} pinX="center" pinY="end" />
    ))}
    <GameCharacter name="Character" x={LANE * 1.5} y={1330} pinX="center" pinY="end" />
    <panel y={1420} width={1080} height={500} pinX="center" pinY="end">
      <Steer name="BtnLeftMove" x={0} />
      <Steer name="BtnRightMove" x={540} mirrored />
      <panel name="hint" width={1080} height={500} touchable={false} visible={false}>
        <box x={310} y={296} width={460} height={88} radius={44} fill={paper} border={rim.orange} shadow={lift} />
        <text
          x={334}
          y={300}
          width={412}
          height={76}
          text="点左右换道"
          size={type.body}
          align="center"
          color={ink.dark}
        />
        <image
          src={emoji('backhand-index-pointing-up')}
          x={890}
          y={370}
          width={130}
          height={130}
          moves={{ hint: { time: 0.7, y: [0, -36, 0] } }}
        />
      </panel>
    </panel>
    <panel width={1080} height={160} pinX="center">
      <box x={-540} y={-40} width={2160} height={164} radius={24} fill={ground.wood} border={rim.wood} shadow={lift} />
      <CloseButton name="BtnEndGame" x={28} y={16} />
      {([1, 2, 3] as const).map((heart) => (
        <panel x={64 + 74 * heart} y={22}>
          <image src={lostLife} width={80} height={80} />
          <image src={life} width={80} height={80} when={lives.from(heart)} />
        </panel>
      ))}
      <box
        x={412}
        y={-20}
        width={256}
        height={186}
        radius={44}
        fill={ground.sign}
        border={rim.sign}
        borderWidth={5}
        shadow={lift}
      />
      <text
        name="lbDistance"
        x={424}
        y={36}
        width={232}
        height={110}
        text="0m"
        size={76}
        align="center"
        color={ink.white}
        outline={rim.sign}
      />
      <box
        x={762}
        y={26}
        width={284}
        height={72}
        radius={36}
        fill={ground.counter}
        border={rim.counter}
        borderWidth={3}
      />
      <image src={shell} x={738} y={14} width={96} height={96} />
      <text name="lbConch" x={836} y={26} width={190} height={70} text="0" size={46} align="center" color={ink.white} />
    </panel>
    <GameMsgQueue name="MsgQueue" y={190} pinX="center" />
    <text
      name="lbCountdown"
      x={340}
      y={760}
      width={400}
      height={320}
      size={260}
      align="center"
      color={ink.white}
      outline={rim.orange}
      pinX="center"
      pinY="center"
    />
  </panel>,
);
