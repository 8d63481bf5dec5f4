/** @jsxImportSource @uikit */
// Thanks for what the player has spent, step by step, while the event lasts.
import {
  Badge,
  Counter,
  font,
  glass,
  ground,
  ink,
  Line,
  Note,
  QualityFrame,
  QuietButton,
  quality,
  rim,
  Screen,
  SecondaryButton,
  Tick,
} from '@theme';
import { component, emoji, pages, type Source } from '@uikit';
import { AdTrack } from './ad-track';

/**
 * The badge needs two pages at once: limited on yes and given on no. Once the reward is handed
 * out, the tick takes the badge's place as the mark to notice, and the two are not seen together.
 */
const limited = pages('LimitCtrl', 'no', 'yes');
/**
 * Greys the frame and the picture and sets the tick. The amount and the tick lie outside the
 * greyed panel and keep their colours.
 */
const given = pages('RewardCtrl', 'no', 'yes');

/**
 * The badge starts at -8, -12 and the tick ends at 78 + 44 = 122, so both stick out of the 116
 * square. A list that holds this cell needs a margin for them.
 */
export const RechargeReward = component(
  <button width={116} height={116} pages={[quality, limited, given]}>
    <panel greyed={given.pick(false, true)}>
      <QualityFrame width={116} height={116} />
      <image name="icon" at={[18, 10, 80, 80]} floor={18} />
    </panel>
    <text
      name="lbNums"
      at={[6, 72, 102, 40]}
      text="x1"
      size={font.label}
      align="right"
      color={ink.white}
      outline={ink.dark}
    />
    <Badge text="限定" tone="hot" x={-8} y={-12} when={[limited.is('yes'), given.is('no')]} />
    <Tick x={78} y={-10} size={44} when={given.is('yes')} />
  </button>,
);

/**
 * Taken and missed share the mood over, and the end of the line tells them apart: taken has a
 * tick, missed has nothing. Going leads to the shop button, ready to the one that collects.
 */
const state = pages('StateCtrl', 'going', 'ready', 'taken', 'missed');

/**
 * The list of rewards is as wide as two of them: 2 * 116 + 16 + 2 * 10 = 268. A third does not fit
 * into that width. The 0 in {nums=0} and the 0/0 stand there until the task's own numbers are set.
 */
export const RechargeTask = component(
  <Line
    pages={[state]}
    height={172}
    mood={state.pick('open', 'ready', 'over', 'over')}
    picture={<list name="list" item={RechargeReward} horizontal center width={268} height={140} gap={16} margin={10} />}
    title="lbTitle"
    text="累计充值{nums=0}元"
    note={<Note name="lbProgress" text="0/0" width={360} />}
    end={
      <>
        <QuietButton name="BtnGo" text="去充值" width={232} height={108} when={state.is('going')} />
        <SecondaryButton name="BtnGet" text="领取" width={232} height={108} when={state.is('ready')} />
        <Tick size={84} when={state.is('taken')} />
      </>
    }
  />,
);

/**
 * Both plates contain an icon and an lbName, so the name of the plate itself, dish1 or dish2, is
 * what tells them apart. Picture and text given here are what shows at first and can be replaced
 * through those names.
 */
const Plate = (p: { name: string; x: number; icon: Source; text: string }) => (
  <panel name={p.name} at={[p.x, 18, 230, 210]}>
    <box at={[25, 0, 180, 150]} radius={60} fill={glass} />
    <image name="icon" src={p.icon} at={[35, 0, 160, 150]} />
    <text
      name="lbName"
      at={[0, 154, 230, 50]}
      text={p.text}
      size={font.label}
      align="center"
      color={ink.white}
      outline={rim.orange}
    />
  </panel>
);

/**
 * The plates mirror each other: the left one starts at 20, the right one ends at 686 + 230 = 916,
 * 20 before the edge of 936. The words between them run from 262 to 674, with 12 free on both
 * sides. The time is empty at first, so the white bar is blank until lbTime gets its value.
 */
export const RewardsForRecharge = component(
  <Screen
    title="充值返利"
    counters={
      <>
        <Counter name="NumberOfCoins" item="COIN" plus />
        <Counter name="NumberOfGems" item="GEM" plus />
      </>
    }
    head={
      <panel name="showcase" width={936} height={244}>
        <box width={936} height={244} radius={40} fill={ground.orange} border={rim.orange} />
        <Plate name="dish1" x={20} icon="ui://Icons/gem_pack_4" text="大袋钻石" />
        <Plate name="dish2" x={686} icon={emoji('trophy')} text="奖杯" />
        <text
          at={[262, 26, 412, 100]}
          text="充得越多，回礼越多"
          size={font.heading}
          align="center"
          color={ink.white}
          outline={rim.orange}
        />
        <box at={[262, 146, 412, 64]} radius={32} fill={ink.white} />
        <text name="lbTime" at={[278, 146, 380, 62]} text="{time=}" size={font.body} align="center" color={ink.dark} />
      </panel>
    }
    list={<list name="list" item={RechargeTask} gap={18} margin={12} />}
    foot={<AdTrack text="累计观看奖励" />}
  />,
);
