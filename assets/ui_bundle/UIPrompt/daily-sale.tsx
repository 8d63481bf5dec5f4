/** @jsxImportSource @uikit */
// Special guests can be asked to come by, and every few invitations bring something.
import {
  Card,
  edge,
  font,
  groove,
  ground,
  ink,
  Popup,
  PrimaryButton,
  ProgressBar,
  rest,
  rim,
  SecondaryButton,
  Stars,
  sand,
  Tick,
} from '@theme';
import { component, emoji, type Fill, pages } from '@uikit';

/**
 * Two kinds of stop share this set: 'ahead' and 'reached' have no prize, while 'prize', 'ready'
 * and 'taken' are the three states of a stop that has one. 'start' is a bare dot. Picks below
 * depend on this order.
 */
const step = pages('TypeCtrl', 'ahead', 'reached', 'prize', 'ready', 'taken', 'start');

/**
 * Grey covers the prize alone, so the tick and the dot of a taken step keep their colours. The dot
 * is green where the line has come past, which includes 'start', and sand on 'ahead' and 'prize'.
 * The width of 150 is tied to the bar in DailySale: the dot's centre is at 75, where the bar
 * begins, and six steps fill the 900 of the list, so the last centre is at 825, where the bar
 * ends.
 */
export const SolicitStep = component(
  <button width={150} height={236} pages={[step]}>
    <panel when={step.is('prize', 'ready', 'taken')} greyed={step.pick(false, false, false, false, true)}>
      <box
        at={[15, 0, 120, 120]}
        radius={26}
        fill={step.pick<Fill>(ground.cream, ground.cream, ground.cream, ground.ready)}
        border={step.pick(edge, edge, edge, rim.ready)}
        borderWidth={5}
        shadow={rest}
      />
      <image name="icon" at={[33, 8, 84, 84]} />
      <text
        name="nums"
        at={[20, 74, 108, 42]}
        text="x1"
        size={font.label}
        align="right"
        color={ink.white}
        outline={ink.dark}
      />
    </panel>
    <Tick x={96} y={-8} size={50} when={step.is('taken')} />
    <box
      at={[59, 142, 32, 32]}
      radius={16}
      fill={step.pick<Fill>(sand, ground.green, sand, ground.green, ground.green, ground.green)}
      border={ink.white}
      shadow={rest}
    />
    <text
      name="condition"
      at={[0, 184, 150, 46]}
      text="{count=1}次"
      size={font.label}
      align="center"
      color={ink.dark}
      when={step.is('ahead', 'reached', 'prize', 'ready', 'taken')}
    />
  </button>,
);

/**
 * Set on the popup, whereas the colour behind the stars is set on the inner panel ItemStarLv; a
 * new level may need both.
 */
const stars = pages('StarLvCtrl', 6);
/**
 * Fill and border pick from it separately, so a further metal needs a value in both.
 */
const color = pages('StarLvColorCtrl', 'bronze', 'silver', 'gold');
/**
 * 'ready' shows the invite button, 'waiting' the slate bar in the same row.
 */
const state = pages('StateCtrl', 'ready', 'waiting');
/**
 * Button and hint have the same place and size, so one of them must be hidden at any time.
 */
const level = pages('UpgradeCtrl', 'ready', 'growing');
/** Whether the day's invitations are used up. */
const spent = pages('SpentCtrl', 'no', 'yes');

/**
 * Four page sets work side by side here, and state and spent have to fit together. While waiting,
 * spent chooses between the clock to the next invitation and the word that today's are used up.
 * The line lbLeft depends on spent alone and so shows on 'ready', too. Nothing here ties the two:
 * on 'ready' the invite button shows even if spent says 'yes', so code has to set both.
 */
export const DailySale = component(
  <Popup title="邀请达人" host="ui://Icons/diner_46" width={980} gap={24} pages={[stars, state, level, spent]}>
    <panel width={900} height={190}>
      <Card width={900} height={190} />
      <panel name="ItemStarLv" at={[28, 24, 300, 72]} pages={[color]}>
        <box
          width={300}
          height={72}
          radius={36}
          fill={color.pick<Fill>(ground.bronze, ground.silver, ground.gold)}
          border={color.pick(rim.bronze, rim.silver, rim.gold)}
        />
      </panel>
      <Stars by={stars} size={50} x={53} y={34} />
      <text at={[352, 24, 270, 70]} text="邀请等级" size={font.body} color={ink.dark} />
      <ProgressBar name="expBar" x={28} y={118} width={580} height={46} />
      <SecondaryButton name="btnUpgrade" text="升级" x={640} y={34} width={232} height={116} when={level.is('ready')} />
      <text
        at={[640, 34, 232, 116]}
        text="多邀请几次就能升级"
        size={font.label}
        align="center"
        color={ink.soft}
        when={level.is('growing')}
      />
    </panel>
    <panel name="TaskProgressReward" width={900} height={250} clip>
      <bar name="taskBar" at={[75, 152, 750, 14]}>
        <box width={750} height={14} radius={7} fill={groove.fill} pinX="stretch" />
        <box name="bar" width={750} height={14} radius={7} fill={ground.green} />
      </bar>
      <list name="taskList" item={SolicitStep} horizontal at={[0, 10, 900, 236]} />
    </panel>
    <panel width={900} height={136}>
      <PrimaryButton
        name="btnRecruit"
        text="邀 请"
        icon={emoji('waving-hand')}
        x={200}
        width={500}
        height={136}
        when={state.is('ready')}
      />
      <panel name="Countdown" at={[150, 24, 600, 88]} when={state.is('waiting')}>
        <box width={600} height={88} radius={44} fill={ground.slate} />
        <text
          at={[30, 0, 540, 86]}
          text="今天的邀请用完了，明天见"
          size={font.body}
          align="center"
          color={ink.white}
          when={spent.is('yes')}
        />
        <text at={[40, 0, 300, 86]} text="下次邀请" size={font.body} color={ink.white} when={spent.is('no')} />
        <text
          name="time"
          at={[340, 0, 220, 86]}
          text="00:00:00"
          size={font.heading}
          align="right"
          color={ink.white}
          when={spent.is('no')}
        />
      </panel>
    </panel>
    <text
      name="lbLeft"
      width={900}
      height={44}
      text="今天还能邀请{count=0}次"
      size={font.label}
      align="center"
      color={ink.soft}
      when={spent.is('no')}
    />
  </Popup>,
);
