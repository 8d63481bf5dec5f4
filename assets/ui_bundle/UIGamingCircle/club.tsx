/** @jsxImportSource @uikit */
// The game's club on the platform: a gift to begin with, one for every day, one for every task.
import {
  Empty,
  edge,
  font,
  ground,
  ink,
  Line,
  Note,
  Popup,
  PrimaryButton,
  rest,
  rim,
  Screen,
  SecondaryButton,
  sand,
  Tab,
  Tick,
} from '@theme';
import { type ByPage, component, emoji, type Fill, type ObjectProps, pages } from '@uikit';
import { shine } from '../Common/theme/shine';

/**
 * The order of these names is a contract: each state.pick below gives its values as waiting,
 * ready, taken. With pick(edge, rim.ready, edge), for example, only the ready page gets the bright
 * border. A page inserted here needs a new value in each pick.
 */
const state = pages('StateCtrl', 'waiting', 'ready', 'taken');
/**
 * Three tabs select rookie, days and tasks. No tab leads to home, so once a tab is chosen none of
 * them brings the player back to it. Headline's four texts follow this order.
 */
const page = pages('TypeCtrl', 'home', 'rookie', 'days', 'tasks');

/** On the free half of a banner. */
const Headline = ({ text }: { text: ByPage<string> }) => (
  <text at={[48, 52, 420, 200]} text={text} size={64} color={ink.white} outline={ink.dark} />
);

/**
 * One reward, drawn in proportion to size so that the same parts serve at 124, 170 and 230. At 170
 * the corner radius is 34 and the icon is a square of 115.6. The tick keeps a fixed size of 54 and
 * starts at size - 40, so it reaches 14 beyond the right edge at every size; leave room for it
 * between neighbours. Since place is spread first, a width, height or pages handed in by the
 * caller is overridden.
 */
const Reward = ({ name, size, ...place }: ObjectProps & { name: string; size: number }) => (
  <panel {...place} name={name} width={size} height={size} pages={[state]}>
    <box
      width={size}
      height={size}
      radius={size * 0.2}
      fill={state.pick<Fill>(ground.cream, ground.ready, sand)}
      border={state.pick(edge, rim.ready, edge)}
    />
    <panel greyed={state.pick(false, false, true)}>
      <image name="Icon" at={[size * 0.16, size * 0.08, size * 0.68, size * 0.68]} />
    </panel>
    <text
      name="nums"
      at={[6, size * 0.66, size - 14, size * 0.32]}
      text="x1"
      size={font.body}
      align="right"
      color={ink.white}
      outline={ink.dark}
    />
    <Tick x={size - 40} y={-12} size={54} when={state.is('taken')} />
  </panel>
);

/**
 * The whole card is the button, so the shine laid over the reward is untouchable and lets the tap
 * through to it. The nested compReward lists the same three pages itself: card and reward each
 * show waiting, ready or taken, and the two should agree.
 */
const SignDay = ({ name, ...place }: ObjectProps & { name: string }) => (
  <button {...place} name={name} width={296} height={330} pages={[state]}>
    <box
      width={296}
      height={330}
      radius={36}
      fill={state.pick<Fill>(ink.white, ground.ready, sand)}
      border={state.pick(edge, rim.ready, sand)}
      shadow={rest}
    />
    <text
      name="lbDays"
      at={[14, 14, 268, 60]}
      text="第{days=1}天"
      size={font.heading}
      align="center"
      color={ink.dark}
    />
    <Reward name="compReward" x={63} y={86} size={170} />
    <skeleton name="receiveSpine" src={shine} at={[63, 80, 170, 170]} touchable={false} when={state.is('ready')} />
    <text
      at={[14, 264, 268, 56]}
      text={state.pick('未达成', '点击领取', '已领取')}
      size={font.label}
      align="center"
      color={state.pick<string>(ink.soft, ink.good, ink.soft)}
    />
  </button>
);

/**
 * The three things in the end slot exclude one another: words while waiting, the button when
 * ready, the tick once taken. Button and words share the width of 220, so the row keeps its layout
 * when the first gives way to the second.
 */
export const ClubTask = component(
  <Line
    pages={[state]}
    mood={state.pick('open', 'ready', 'over')}
    picture={<Reward name="compReward" size={124} />}
    title="lbName"
    note={<Note name="lbProgress" />}
    end={
      <>
        <SecondaryButton name="btnReceive" text="领取" width={220} height={100} when={state.is('ready')} />
        <text
          width={220}
          height={96}
          text="进行中"
          size={font.label}
          align="center"
          color={ink.soft}
          when={state.is('waiting')}
        />
        <Tick size={68} when={state.is('taken')} />
      </>
    }
  />,
);

/**
 * The banner stays and only its headline changes with the page, while the blocks below it take
 * turns through their when tests. The five days stand in two rows: i = 0, 1, 2 give x = 0, 320,
 * 640, and the last card ends at 640 + 296 = 936, the full width. Then i = 3, 4 give x = 160 and
 * 480, which leaves 160 free on both sides. Their names count from 1, compSignReward1 to
 * compSignReward5. BtnReceive is a child of the screen and not of the list's panel, so it is
 * placed in the screen's own coordinates.
 */
export const GameCircle = component(
  <Screen
    title="游戏圈"
    pages={[page]}
    tabs={[
      { name: 'tabRookie', text: '新人礼', selects: page.is('rookie'), dot: 'wechat_game_club.rookie' },
      { name: 'tabSignIn', text: '签到', selects: page.is('days'), dot: 'wechat_game_club.sign' },
      { name: 'tabTask', text: '任务', selects: page.is('tasks'), dot: 'wechat_game_club.task' },
    ]}
    list={
      <panel name="page">
        <image name="panel" src="ui://UIGamingCircle/club_1" cover at={[12, 12, 912, 284]} />
        <Headline text={page.pick('一起来露营', '新人见面礼', '天天有礼', '玩着就有奖')} />
        <box width={936} height={308} radius={36} border={edge} borderWidth={16} touchable={false} />
        <panel y={340} when={page.is('home')}>
          <Empty who="ui://Icons/staff_1004" text="和大家一起聊美食、晒餐车，还有礼物拿" />
        </panel>
        <panel name="compNewGift" at={[0, 380, 936, 340]} when={page.is('rookie')}>
          <text width={936} height={70} text="加入游戏圈就送" size={font.heading} align="center" color={ink.dark} />
          <Reward name="compReward1" x={218} y={96} size={230} />
          <Reward name="compReward2" x={488} y={96} size={230} />
        </panel>
        <panel y={330} when={page.is('days')}>
          <text
            name="lbSignInDays"
            width={936}
            height={64}
            text="已签到{days=0}天"
            size={font.heading}
            align="center"
            color={ink.dark}
          />
          {[0, 1, 2, 3, 4].map((i) => (
            <SignDay name={`compSignReward${i + 1}`} x={i < 3 ? i * 320 : 160 + (i - 3) * 320} y={i < 3 ? 80 : 436} />
          ))}
        </panel>
        <list name="TaskList" item={ClubTask} at={[0, 330, 936, 700]} gap={18} margin={8} when={page.is('tasks')} />
      </panel>
    }
    buttons={<PrimaryButton name="BtnEnter" text="进入游戏圈" width={420} height={130} />}
  >
    <panel x={302} y={940} when={page.is('rookie')}>
      <SecondaryButton name="BtnReceive" text="领取" width={420} height={124} />
    </panel>
  </Screen>,
);

/**
 * A controller apart from the one above, with three pages and its own order: days is second here
 * but third there.
 */
const link = pages('TabCtrl', 'home', 'days', 'luck');
/** The home has no dates. */
const isCampaign = link.is('days', 'luck');

/**
 * All three tabs share one picture, one button and one layout; the page changes the headline and
 * shows or hides the dates. Calendar, start, dash and end use the same isCampaign test, so that no
 * lone dash is left on the home page. The tabs take 3 × 290 = 870 of the row's 912, and the
 * remaining 42 is spread between them.
 */
export const TapTapGameCircle = component(
  <Popup title="TapTap" width={1000} pages={[link]}>
    <row width={912} justify="between">
      <Tab name="tabNormal" text="主页" selects={link.is('home')} width={290} />
      <Tab name="tabSignIn" text="签到" selects={link.is('days')} width={290} />
      <Tab name="tabLottery" text="抽奖" selects={link.is('luck')} width={290} />
    </row>
    <panel name="compLink" width={912} height={390}>
      <panel name="compIcon" width={912} height={300}>
        <image name="icon" src="ui://UIGamingCircle/img_Pic_homepage" cover at={[12, 12, 888, 276]} />
        <Headline text={link.pick('一起来露营', '天天有礼', '玩着就有奖')} />
        <box width={912} height={300} radius={36} border={edge} borderWidth={16} touchable={false} />
      </panel>
      <image src={emoji('spiral-calendar')} at={[150, 326, 52, 52]} when={isCampaign} />
      <text
        name="lbStartTime"
        at={[216, 322, 260, 60]}
        text="{startTime=}"
        size={font.body}
        align="center"
        color={ink.dark}
        when={isCampaign}
      />
      <text at={[476, 322, 40, 60]} text="–" size={font.body} align="center" color={ink.soft} when={isCampaign} />
      <text
        name="lbEndTime"
        at={[516, 322, 260, 60]}
        text="{endTime=}"
        size={font.body}
        align="center"
        color={ink.dark}
        when={isCampaign}
      />
    </panel>
    <PrimaryButton name="BtnGo" text="前往" width={440} />
  </Popup>,
);
