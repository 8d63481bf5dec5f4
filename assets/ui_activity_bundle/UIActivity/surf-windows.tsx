/** @jsxImportSource @uikit */
// Around the surf run: the question in its middle, its rewards, its rules and the tickets for more.
import {
  Card,
  CloseButton,
  Frame,
  font,
  ground,
  ink,
  Popup,
  PrimaryButton,
  rim,
  SecondaryButton,
  TitleSign,
  Veil,
  VideoButton,
} from '@theme';
import { type Children, component, type PanelProps, pages, type Source } from '@uikit';
import { arrow, floatingShell, life, obstacles, water } from './sea';
import { surfer } from './surfer';

/** The surfer on a round piece of sea. */
const Porthole = (p: { x: number; y: number; motion: string }) => (
  <panel at={[p.x, p.y, 300, 300]} clip>
    <box width={300} height={300} radius={150} fill={[water.shallow, water.deep]} border={ink.white} borderWidth={10} />
    <skeleton src={surfer} at={[50, 60, 200, 150]} scale={0.95} play={p.motion} />
  </panel>
);

// The question in the middle of a run

const question = pages('StateCtrl', 'quit', 'revive');

/** Has neither `Mask` nor `BtnClose`: it cannot be left without an answer. */
const Question = (p: { title: string; height: number; pages: PanelProps['pages']; children: Children }) => (
  <panel width={1080} height={1920} pages={p.pages}>
    <Veil />
    <panel at={[90, (1920 - p.height) / 2, 900, p.height]} pinX="center" pinY="center">
      <Frame width={900} height={p.height} />
      <TitleSign x={220} y={-52} text={p.title} />
      {p.children}
    </panel>
  </panel>
);

/**
 * Both pages share one frame and the `BtnEndGame` button; the surfer's motion, the text and the
 * right-hand button change. `BtnRestart` and `BtnCancel` stand at the same place, so exactly one
 * of them may be visible, which the two `when` tests see to. The corner button is called
 * `BtnClose1`, which keeps the rule of Question that there is no `BtnClose`. The lower buttons run
 * from 56 to 396 and from 430 to 844, leaving 56 at either side of the 900.
 */
export const MingamePrompt = component(
  <Question title="海浪在等你" height={800} pages={[question]}>
    <CloseButton name="BtnClose1" x={826} y={-24} />
    <panel when={question.is('quit')}>
      <Porthole x={300} y={96} motion="zheng" />
    </panel>
    <panel when={question.is('revive')}>
      <Porthole x={300} y={96} motion="wudi" />
    </panel>
    <text
      name="lbContent"
      at={[66, 420, 768, 130]}
      text={question.pick('现在上岸，这一趟就结束啦。', '已经捡到{nums=0}个贝壳了！再冲一次，满血继续！')}
      size={font.heading}
      align="center"
      color={ink.dark}
    />
    <panel y={600}>
      <SecondaryButton name="BtnEndGame" text="上岸" x={56} width={340} />
      <panel when={question.is('revive')}>
        <VideoButton name="BtnRestart" text="再冲一次" x={430} width={414} />
      </panel>
      <panel when={question.is('quit')}>
        <PrimaryButton name="BtnCancel" text="继续冲浪" x={430} width={414} />
      </panel>
    </panel>
  </Question>,
);

// What a run brings

export const SurfReward = component(
  <panel width={150} height={190}>
    <Card width={150} height={140}>
      <image name="icon" at={[25, 18, 100, 100]} />
    </Card>
    <text name="title" at={[0, 142, 150, 46]} text="x1" size={font.body} align="center" color={ink.dark} />
  </panel>,
);

/**
 * Fills the place of a list that has nothing to show. It is as wide as the column in EndOfGame,
 * 780, and lower than the lists, so nothing below has to move.
 */
const Consolation = (p: { text: string }) => (
  <panel>
    <Card width={780} height={130} />
    <text at={[30, 0, 720, 128]} text={p.text} size={font.body} align="center" color={ink.soft} />
  </panel>
);

/**
 * Tells whether there are rewards for the distance. It is independent of `haul`: a run without
 * shells can still have gone far, so the window must look right in all four combinations.
 */
const extra = pages('c1', 'some', 'none');
/**
 * On `none` four things change together: the consolation appears, the button gets another text,
 * `BtnDoubleRewards` goes, as there is nothing to double, and the button left over moves to the
 * middle, at (780 - 330) / 2 = 225.
 */
const haul = pages('HaulCtrl', 'some', 'none');

/**
 * The frame does not measure its contents, so the height of 1190 has to be kept in step by hand:
 * the five blocks are 300 + 48 + 190 + 240 + 124 = 902 high, four gaps of 28 make it 1014, and
 * from y 98 the column ends at 1112. As the blocks have fixed heights, switching `extra` or `haul`
 * shifts nothing. The `Rewards` list has no `when` and lies under its consolation, so it should be
 * empty on `none`; `ExtraRewards` is hidden along with its page.
 */
export const EndOfGame = component(
  <Question title="冲浪归来" height={1190} pages={[extra, haul]}>
    <column x={60} y={98} width={780} gap={28}>
      <panel width={780} height={300} clip>
        <box width={780} height={300} radius={40} fill={[water.shallow, water.deep]} />
        <skeleton src={surfer} at={[40, 70, 220, 160]} scale={1.05} play="wudi" />
        <text at={[310, 38, 440, 60]} text="这一趟冲了" size={font.heading} color={ink.white} outline={ink.dark} />
        <text
          name="lbDistance"
          at={[310, 96, 440, 150]}
          text="{nums=0}米"
          size={120}
          color={ink.white}
          outline={rim.sign}
        />
      </panel>
      <text width={780} height={48} text="捡到的贝壳" size={font.body} color={ink.dark} />
      <panel width={780} height={190}>
        <list name="Rewards" item={SurfReward} width={780} height={190} horizontal gap={24} />
        <panel when={haul.is('none')}>
          <Consolation text="这次空着手。海又不会走。" />
        </panel>
      </panel>
      <panel width={780} height={240}>
        <text width={780} height={48} text="距离奖励" size={font.body} color={ink.dark} />
        <panel y={58} when={extra.is('some')}>
          <list name="ExtraRewards" item={SurfReward} width={780} height={190} horizontal gap={24} />
        </panel>
        <panel y={64} when={extra.is('none')}>
          <Consolation text="冲得再远一点，就有额外奖励" />
        </panel>
      </panel>
      <panel width={780} height={124}>
        <SecondaryButton name="BtnGetRewards" text={haul.pick('收下', '好的')} x={haul.pick(0, 225)} width={330} />
        <VideoButton name="BtnDoubleRewards" text="双倍收下" x={360} width={420} when={haul.is('some')} />
      </panel>
    </column>
  </Question>,
);

// How it is played

const Rule = (p: { text: string; children: Children }) => (
  <panel width={780} height={230}>
    <Card width={780} height={230} />
    <box at={[16, 16, 290, 198]} radius={30} fill={[water.shallow, water.lane]} />
    {p.children}
    <text at={[334, 20, 420, 190]} text={p.text} size={font.body} color={ink.dark} />
  </panel>
);
/**
 * A square picture on the field of sea at the left of a Rule. That field spans 16 to 306, and x
 * and y count from the corner of the whole card, not of the field.
 */
const Sign = (p: { src: Source; x: number; y: number; size: number; angle?: number }) => (
  <image src={p.src} at={[p.x, p.y, p.size, p.size]} angle={p.angle} />
);

/**
 * The texts state numbers that are kept elsewhere: four lanes and three hearts, as in
 * MingameSummer, and two lanes for a double tap. Change them along with the game. `obstacles`
 * needs at least two pictures here; the `!` just quiets the type checker and would let an
 * undefined source through. The arrows are 60 wide at 18 in circles of 96, hence in the middle.
 */
export const Explanation = component(
  <Popup title="冲浪指南">
    <Rule text="点左边向左，点右边向右。连点两下，一口气换两道。">
      <panel x={52} y={66}>
        <box width={96} height={96} radius={48} fill={ground.orange} border={rim.orange} />
        <Sign src={arrow} x={18} y={18} size={60} />
      </panel>
      <panel x={174} y={66}>
        <box width={96} height={96} radius={48} fill={ground.orange} border={rim.orange} />
        <Sign src={arrow} x={18} y={18} size={60} angle={180} />
      </panel>
    </Rule>
    <Rule text="贝壳越捡越多，浪也越来越快。风平浪静时，四道都有贝壳。">
      <Sign src={floatingShell} x={36} y={44} size={140} />
      <Sign src={floatingShell} x={150} y={70} size={120} />
    </Rule>
    <Rule text="撞上礁石会丢一颗心。每一排浪里，总有一条路能过去。">
      <Sign src={obstacles[0]!} x={24} y={26} size={150} />
      <Sign src={obstacles[1]!} x={150} y={26} size={150} />
    </Rule>
    <Rule text="三颗心用完就上岸。冲得越远，带回的奖励越多。">
      {[0, 1, 2].map((heart) => (
        <Sign src={life} x={34 + 82 * heart} y={70} size={92} />
      ))}
    </Rule>
  </Popup>,
);

// Tickets for more runs

export const BuyGiftCell = component(
  <panel width={230} height={290}>
    <Card width={230} height={220}>
      <image name="icon" at={[35, 24, 160, 160]} />
      <text
        name="nums"
        at={[20, 164, 190, 50]}
        text="x1"
        size={font.heading}
        align="right"
        color={ink.white}
        outline={ink.dark}
      />
    </Card>
    <text name="name" at={[0, 228, 230, 56]} size={font.label} align="center" color={ink.dark} />
  </panel>,
);

/**
 * Three cells fit without scrolling: 3 * 230 + 2 * 24 = 738 of the 780, and `center` puts what is
 * left over on both sides. A fourth would need 992.
 */
export const BuyGift = component(
  <Popup title="门票礼包">
    <list name="rewardList" item={BuyGiftCell} width={780} height={300} horizontal center gap={24} />
    <text
      name="lbLeftCount"
      width={780}
      height={54}
      text="活动期间限购{count=0}次"
      size={font.body}
      align="center"
      color={ink.soft}
    />
    <SecondaryButton name="BtnBuy" text="¥6" width={420} />
  </Popup>,
);
