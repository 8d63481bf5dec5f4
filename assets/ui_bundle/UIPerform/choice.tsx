/** @jsxImportSource @uikit */
// Who performs what: the actors, their programs, and one program closely.
import {
  Badge,
  Button,
  Card,
  Chosen,
  Empty,
  font,
  ink,
  Popup,
  PortraitGround,
  PrimaryButton,
  QualityFrame,
  quality,
  rest,
  Screen,
} from '@theme';
import { component, emoji, pages, selected } from '@uikit';
import { staff } from '../../common_bundle/World/cast';
import { portrait } from '../../common_bundle/World/figures';
import { ItemStarLv, ProgramItem, Rank, Scene, StylePill, Styles } from './programs';

// Actors

const lock = pages('LockCtrl', 'owned', 'missing');
/**
 * Its Badge has the same place as the one for resting, (-8, -10). If both apply to a missing
 * actor, the one in LockPanel comes later and lies on top.
 */
const recommend = pages('RecommendCtrl', 'no', 'yes');
/** The player has somebody like that, but no post for him yet. */
const resting = pages('RestCtrl', 'no', 'yes');

/** Two of them fit below an actor. */
const ShortStyle = component(<StylePill width={122} size={26} />);

/**
 * The inner widths are taken from it: 248 for the ground of the portrait, 252 for the name and the
 * styles. Two styles need 122 + 6 + 122 = 250, so there are just 2 to spare.
 */
const wide = 276;
/**
 * ActorList is 368 high, which is this plus its margin of 14 above and below. Change them
 * together.
 */
const high = 340;

/**
 * While the actor is missing, LockPanel covers the whole cell as a button of its own, so a tap
 * goes to it and not to the cell. resting is tested only inside that panel and therefore has no
 * effect on an owned actor: it swaps the lock for a Badge. The grey falls on compActor alone, so
 * name and coins stay readable. selected is not among the pages here; it comes from the toolkit,
 * and ActorList allows one choice.
 */
export const ActorItem = component(
  <button width={wide} height={high} pages={[quality, lock, recommend, resting]}>
    <Chosen width={wide} height={high} when={selected.is('yes')} />
    <QualityFrame width={wide} height={high} paper />
    <PortraitGround x={14} y={14} width={wide - 28} height={170} />
    <panel name="compActor" at={[53, 14, 170, 170]} greyed={lock.pick(false, true)}>
      <image name="icon" width={170} height={170} />
    </panel>
    <text name="lbName" at={[12, 186, wide - 24, 44]} size={font.label} align="center" color={ink.dark} />
    <image src={emoji('coin')} at={[74, 230, 40, 40]} />
    <text name="lbCoins" at={[120, 230, 130, 40]} text="{nums=0}" size={font.label} color={ink.soft} />
    <list name="styleList" item={ShortStyle} at={[12, 272, wide - 24, 50]} horizontal center gap={6} />
    <panel when={recommend.is('yes')}>
      <Badge text="合主题" tone="hot" x={-8} y={-10} />
    </panel>
    <button name="LockPanel" width={wide} height={high} when={lock.is('missing')}>
      <image src={emoji('locked')} at={[198, 114, 64, 64]} when={resting.is('no')} />
      <panel when={resting.is('yes')}>
        <Badge text="待上岗" tone="calm" x={-8} y={-10} />
      </panel>
    </button>
  </button>,
);

// Their programs

const programs = pages('ProgramCtrl', 'some', 'none');

/**
 * Has no name, since its words are fixed where it is used.
 */
const Heading = ({ text }: { text: string }) => (
  <text width={936} height={48} text={text} size={font.body} color={ink.dark} />
);

/**
 * The head holds what belongs to the chosen actor, the list the other programs; ProgramItem serves
 * as a single piece above and as the cell below. With programs on 'none' the Empty takes the place
 * of the list and offers BtnGo. Its portrait is drawn from staff[1013] while the module loads. The
 * exclamation mark only quiets the type checker, so that entry has to exist, or reading look
 * throws and the module does not load.
 */
export const ProgramList = component(
  <Screen
    title="选演员和节目"
    pages={[programs]}
    head={
      <>
        <list name="ActorList" item={ActorItem} width={936} height={368} margin={14} horizontal gap={20} select="one" />
        <Heading text="拿手节目" />
        <ProgramItem name="ExclusiveProgram" />
        <Heading text="其他节目" />
      </>
    }
    list={
      <>
        <list name="ProgramList" item={ProgramItem} gap={18} when={programs.is('some')} />
        <Empty
          who={portrait(staff[1013]!.look, { mood: 'surprised' })}
          text="还没有别的节目"
          button={{ name: 'BtnGo', text: '去获取' }}
          when={programs.is('none')}
        />
      </>
    }
  />,
);

// One program

const state = pages('StateCtrl', 'choice', 'locked', 'owned');
/**
 * Splits the card in ProgramDetail: 'special' shows the actor with the two rewards, 'none' the
 * line that anybody can play it.
 */
const reward = pages('RewardCtrl', 'special', 'none');
const vip = pages('VipCtrl', 'no', 'yes');
const kind = pages('TypeCtrl', 'plain', 'counted');
const effect = pages('EffectCtrl', 'shown', 'none');

/**
 * The number overlaps the lower part of the icon (y 100 to 120), hence white with a dark outline,
 * to be legible on any picture. ProgramDetail sets two of these side by side at 480 and 646, which
 * leaves 16 between them.
 */
export const RewardItem = component(
  <panel width={150} height={150} pages={[quality, vip, kind, effect]}>
    <QualityFrame width={150} height={150} />
    <image name="icon" at={[22, 14, 106, 106]} />
    <text
      name="nums"
      at={[10, 100, 130, 42]}
      text="x1"
      size={font.label}
      align="right"
      color={ink.white}
      outline={ink.dark}
    />
  </panel>,
);

/**
 * state picks by position: choice, locked, owned. On 'locked' the Scene turns grey, but the Rank
 * is outside that panel and keeps its colour, and btnGo takes the place of btnCompleted. The
 * middle values for btnCompleted are therefore never seen; they hold the place so that the third
 * one meets 'owned'. The same button means playing the program on 'choice' and upgrading it on
 * 'owned', so whoever handles the tap must know the page. 196 centres it: (812 - 420) / 2.
 */
export const ProgramDetail = component(
  <Popup title="节目" pages={[quality, state, reward]} gap={20}>
    <panel width={812} height={506}>
      <panel greyed={state.pick(false, true, false)}>
        <Scene x={106} width={600} />
      </panel>
      <Rank x={301} y={472} />
    </panel>
    <panel width={812} height={126}>
      <text name="lbProgramName" at={[0, 14, 812, 64]} size={font.title} align="center" color={ink.dark} />
      <ItemStarLv name="ItemStarLv" x={262} y={78} />
    </panel>
    <panel name="programDesc" width={812} height={84}>
      <text name="lbText" width={812} height={84} size={font.body} align="center" color={ink.soft} />
    </panel>
    <panel width={812} height={60}>
      <Styles x={0} y={5} width={490} />
      <text
        name="lbIncome"
        at={[492, 0, 320, 58]}
        text="收益 {nums=100}%"
        size={font.heading}
        align="right"
        color={ink.good}
      />
    </panel>
    <panel width={812} height={190}>
      <Card width={812} height={190} />
      <panel when={reward.is('none')}>
        <image src={emoji('performing-arts')} at={[40, 35, 120, 120]} />
        <text at={[192, 24, 590, 142]} text="这个节目谁都能演" size={font.heading} color={ink.dark} />
      </panel>
      <panel when={reward.is('special')}>
        <panel name="actorProfilePicture" at={[16, 16, 158, 158]}>
          <box width={158} height={158} radius={79} fill={ink.white} shadow={rest} />
          <image name="icon" at={[4, 0, 150, 152]} />
        </panel>
        <text
          name="lbSpecRewardTitle"
          at={[192, 24, 276, 142]}
          text="{name=演员}的拿手戏，还有："
          size={font.body}
          color={ink.dark}
        />
        <RewardItem name="specReward" x={480} y={20} />
        <RewardItem name="probabilityReward" x={646} y={20} />
        <Badge text="机会" tone="calm" x={650} y={4} />
      </panel>
    </panel>
    <panel width={812} height={132}>
      <panel when={state.is('choice', 'owned')}>
        <Button
          name="btnCompleted"
          text={state.pick('就演这个', '升级', '升级')}
          tone={state.pick('green', 'orange', 'orange')}
          x={196}
          width={420}
          height={130}
        />
      </panel>
      <panel when={state.is('locked')}>
        <PrimaryButton name="btnGo" text="去获取" x={196} width={420} height={130} />
      </panel>
    </panel>
  </Popup>,
);
