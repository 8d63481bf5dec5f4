/** @jsxImportSource @uikit */
// The surf run. What floats stands with its own x and y on the middle of its lane; its child `body` is what can be hit.
import { Beam, CloseButton, font, gloss, ground, ink, lift, paper, rim, Safe } from '@theme';
import { component, emoji, pages } from '@uikit';
import { shell } from '../../common_bundle/World/scallop';
import { arrow, floatingShell, life, lostLife, obstacles, strips, water } from './sea';
import { surfer } from './surfer';

/**
 * Four lanes of 270 fill the width of 1080. The middle of a lane is LANE * lane + LANE / 2, which
 * gives 135, 405, 675 and 945.
 */
const LANE = 270;
/**
 * Counted from 0, because the number is used both for the place of a lane and for the name of its
 * panel, `Cell0` to `Cell3`.
 */
const lanes = [0, 1, 2, 3];

/** Two of them, one above the other, scroll by; so nothing on it touches its upper and lower edge. They overlap a little. */
export const BgMingame = component(
  <panel width={1080} height={1920} touchable={false}>
    <box width={1080} height={1920} fill={water.shallow} pinX="stretch" pinY="stretch" />
    {[1, 3].map((lane) => (
      <box at={[lane * LANE, 0, LANE, 1920]} fill={water.deep} alpha={0.16} pinX="center" pinY="stretch" />
    ))}
    {strips.map((strip, index) => (
      <panel at={[0, index * 480, 1080, 480]} pinX="center" pinY={index ? (index === 3 ? 'end' : 'center') : 'start'}>
        {strip.map((ripple) => (
          <image {...ripple} />
        ))}
      </panel>
    ))}
  </panel>,
);

/**
 * The number of pages comes from the same list that `look.pick` spreads below, so a new obstacle
 * picture brings its own page. The pictures are 260 wide and fit a lane of 270, while `body` is
 * 172 wide and 76 high: brushing the upper part of a picture is no hit.
 */
const look = pages('LookCtrl', obstacles.length);

/** The looks take turns; all of them are equally wide. */
export const ItemGameObstacle = component(
  <panel pages={[look]} touchable={false}>
    <panel name="body" at={[-86, -48, 172, 76]} />
    <image src={look.pick(...obstacles)} at={[-130, -200, 260, 260]} />
  </panel>,
);

/**
 * `body` is a square of 140 around the origin inside a picture of 180, which leaves a rim of 20
 * that does not count as touched.
 */
export const ItemGameProp = component(
  <panel touchable={false}>
    <panel name="body" at={[-70, -70, 140, 140]} />
    <image src={floatingShell} at={[-90, -90, 180, 180]} />
  </panel>,
);

/**
 * `body` reaches 40 to either side of the origin and that of an obstacle 86, so they overlap
 * sideways when their middles are less than 126 apart. Lanes are 270 apart; an obstacle in the
 * next lane is therefore out of reach until the surfer changes lanes.
 */
export const GameCharacter = component(
  <panel touchable={false}>
    <panel name="body" at={[-40, -40, 80, 100]} />
    <skeleton name="spine" src={surfer} at={[-100, -200, 200, 200]} scale={1.08} play="zheng" />
  </panel>,
);

/**
 * The two pages need different values: `distance` fills in both `distance` and `nums`, `shells`
 * just `nums`.
 */
const message = pages('MsgCtrl', 'distance', 'shells');

/**
 * Its height of 92 is also that of GameMsgQueue; change them together.
 */
export const ItemMsg = component(
  <panel width={760} height={92} pages={[message]} touchable={false}>
    <box width={760} height={88} radius={44} fill={paper} border={rim.orange} borderWidth={5} shadow={lift} />
    <image src={shell} at={[14, 6, 76, 76]} />
    <text
      name="lbMsg"
      at={[104, 6, 620, 74]}
      text={message.pick('冲过{distance=0}米！得到{nums=0}', '捡到{nums=0}个贝壳，手感真好！')}
      size={font.body}
      color={ink.dark}
    />
  </panel>,
);

/**
 * Empty until code puts messages in. It is as high as one ItemMsg and clips, so a message above or
 * below that row is cut off.
 */
export const GameMsgQueue = component(<panel width={1080} height={92} clip touchable={false} />);

/**
 * Four pages for three hearts, since having none left is a page too. On page 2,
 * `lives.from(heart)` holds for hearts 1 and 2, and the third shows the lost heart that lies under
 * it.
 */
const lives = pages('LifeCtrl', 4);

/**
 * The button takes half of the lower strip, 540 by 500, though the round picture in it is just 220
 * wide, so a thumb need not aim. Mirrored, the circle stands at 250 instead of 70, which leaves
 * the same 70 to the outer edge, and the one arrow picture is turned by 180.
 */
const Steer = ({ name, x, mirrored }: { name: string; x: number; mirrored?: boolean }) => (
  <button name={name} at={[x, 0, 540, 500]}>
    <panel at={[mirrored ? 250 : 70, 230, 220, 220]} alpha={0.92}>
      <box width={220} height={220} radius={110} fill={rim.orange} shadow={lift} />
      <box at={[5, 5, 210, 202]} radius={101} fill={ground.orange} />
      <box at={[28, 16, 164, 74]} radius={37} fill={gloss} />
      <image src={arrow} at={[44, 40, 128, 128]} angle={mirrored ? 180 : 0} />
    </panel>
  </button>
);

/**
 * The character starts at 270 * 1.5 = 405, the middle of `Cell1`. It shares y and pins with the
 * cells, so they stay in line on screens of other sizes. `hint` lies over both steering buttons
 * and must stay untouchable, or it would take their taps while it is shown.
 */
export const MingameSummer = component(
  <panel width={1080} height={1920} pages={[lives]}>
    {lanes.map((lane) => (
      <panel name={`Cell${lane}`} x={LANE * lane + LANE / 2} y={1330} pinX="center" pinY="end" />
    ))}
    <GameCharacter name="Character" x={LANE * 1.5} y={1330} pinX="center" pinY="end" />
    <panel at={[0, 1420, 1080, 500]} pinX="center" pinY="end">
      <Steer name="BtnLeftMove" x={0} />
      <Steer name="BtnRightMove" x={540} mirrored />
      <panel name="hint" width={1080} height={500} touchable={false} visible={false}>
        <box at={[310, 296, 460, 88]} radius={44} fill={paper} border={rim.orange} shadow={lift} />
        <text at={[334, 300, 412, 76]} text="点左右换道" size={font.body} align="center" color={ink.dark} />
        <image
          src={emoji('backhand-index-pointing-up')}
          at={[890, 370, 130, 130]}
          moves={{ hint: { time: 0.7, y: [0, -36, 0] } }}
        />
      </panel>
    </panel>
    <Safe>
      <panel width={1080} height={160} pinX="center">
        <Beam height={124} />
        <CloseButton name="BtnEndGame" x={28} y={16} />
        {([1, 2, 3] as const).map((heart) => (
          <panel x={64 + 74 * heart} y={22}>
            <image src={lostLife} width={80} height={80} />
            <image src={life} width={80} height={80} when={lives.from(heart)} />
          </panel>
        ))}
        <box at={[412, -20, 256, 186]} radius={44} fill={ground.sign} border={rim.sign} borderWidth={5} shadow={lift} />
        <text
          name="lbDistance"
          at={[424, 36, 232, 110]}
          text="0m"
          size={76}
          align="center"
          color={ink.white}
          outline={rim.sign}
        />
        <box at={[762, 26, 284, 72]} radius={36} fill={ground.counter} border={rim.counter} borderWidth={3} />
        <image src={shell} at={[738, 14, 96, 96]} />
        <text name="lbConch" at={[836, 26, 190, 70]} text="0" size={46} align="center" color={ink.white} />
      </panel>
      <GameMsgQueue name="MsgQueue" y={190} pinX="center" />
    </Safe>
    <text
      name="lbCountdown"
      at={[340, 760, 400, 320]}
      size={260}
      align="center"
      color={ink.white}
      outline={rim.orange}
      pinX="center"
      pinY="center"
    />
  </panel>,
);
