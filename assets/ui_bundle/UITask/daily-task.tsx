/** @jsxImportSource @uikit */
// Daily tasks and achievements.
import {
  Card,
  font,
  ground,
  ink,
  Line,
  Page,
  PrimaryButton,
  Prize,
  ProgressBar,
  QuietButton,
  rim,
  Screen,
  SecondaryButton,
  Tick,
  Timer,
} from '@theme';
import { component, pages } from '@uikit';

/**
 * Shared by the badge in a row and the card above the daily list, so both show the same pass.
 */
const passPicture = 'ui://Icons/icon_gem_pass_1';
/**
 * The order has to match the moods in `TaskRow`: 'running' is open, 'finished' is ready, 'taken'
 * is over. Each page also shows one thing at the end of the row: the button to go, the button to
 * receive, or the tick.
 */
const state = pages('StateCtrl', 'running', 'finished', 'taken');
/**
 * Switches the badge with the pass experience, independent of how far the task is.
 */
const pass = pages('TaskCtrl', 'no', 'yes');

/**
 * Serves daily tasks and achievements alike, as the item of both lists. A row without pass
 * experience needs `pass` on 'no', because the badge otherwise shows its preset x10.
 */
export const TaskRow = component(
  <Line
    pages={[state, pass]}
    mood={state.pick('open', 'ready', 'over')}
    picture={<Prize />}
    title="name"
    mark={
      <panel when={pass.is('yes')}>
        <box width={124} height={48} radius={24} fill={ground.violet} border={rim.violet} borderWidth={3} />
        <image src={passPicture} at={[10, 6, 36, 36]} />
        <text
          name="gemPassExp"
          at={[46, 0, 72, 46]}
          text="x10"
          size={font.small}
          color={ink.white}
          outline={rim.violet}
        />
      </panel>
    }
    bar="progress"
    end={
      <>
        <QuietButton name="btnGo" text="前往" width={212} height={96} when={state.is('running')} />
        <SecondaryButton name="btnReceive" text="领取" width={212} height={96} when={state.is('finished')} />
        <Tick size={72} when={state.is('taken')} />
      </>
    }
  />,
);

/**
 * The daily tab swaps in a whole page with head and foot, the other tab just a list, so the pass
 * card and the timer vanish with the daily tasks.
 */
const tab = pages('TabCtrl', 'daily', 'achievements');
/**
 * On 'full' a line of text stands where the bar was, with the same left edge and width. The button
 * to the pass stays on both pages.
 */
const level = pages('DailyCtrl', 'growing', 'full');

/**
 * The two lists keep separate names and contents, so each has to be filled on its own. The dots of
 * the tabs are bound to separate keys, `task.daily` and `task.achievement`.
 */
export const Main = component(
  <Screen
    title="任务"
    pages={[tab, level]}
    tabs={[
      { name: 'tabDaily', text: '每日任务', selects: tab.is('daily'), dot: 'task.daily' },
      { name: 'tabAchievement', text: '成就', selects: tab.is('achievements'), dot: 'task.achievement' },
    ]}
    list={
      <>
        <Page
          when={tab.is('daily')}
          head={
            <Card width={936} height={148}>
              <image src={passPicture} at={[24, 24, 100, 100]} />
              <text at={[144, 14, 480, 52]} text="通行证经验" size={font.body} color={ink.dark} />
              <ProgressBar
                name="expBar"
                x={144}
                y={78}
                width={500}
                height={46}
                tone="violet"
                when={level.is('growing')}
              />
              <text
                at={[144, 74, 500, 50]}
                text="通行证已满级"
                size={font.label}
                color={ink.good}
                when={level.is('full')}
              />
              <PrimaryButton name="BtnGo" text="通行证" x={672} y={24} width={240} height={104} />
            </Card>
          }
          list={<list name="DailyList" item={TaskRow} gap={16} margin={8} />}
          foot={<Timer name="lbRefreshTime" text="距离任务刷新" />}
        />
        <list name="MainList" item={TaskRow} gap={16} margin={8} when={tab.is('achievements')} />
      </>
    }
  />,
);
