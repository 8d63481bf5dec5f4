/** @jsxImportSource @uikit */
// What brings firecrackers.
import { font, ink, Line, Page, Prize, QuietButton, SecondaryButton, Tick } from '@theme';
import { component, pages } from '@uikit';

/**
 * The moods of the row are picked in this order: "open" while running, "ready" when finished,
 * "over" once taken.
 */
const state = pages('StateCtrl', 'running', 'finished', 'taken');
/**
 * Independent of the state: it only decides whether a task that was taken also says that it comes
 * back tomorrow.
 */
const repeats = pages('TypeCtrl', 'once', 'daily');

/**
 * Both controllers belong to the row itself. The three ends exclude one another by `state`, while
 * the line for daily tasks sits inside the panel for "taken", so it needs both to hold.
 */
export const NewYearTask = component(
  <Line
    pages={[state, repeats]}
    mood={state.pick('open', 'ready', 'over')}
    picture={<Prize size={124} />}
    title="lbName"
    bar="barCollect"
    end={
      <>
        <QuietButton name="btnGo" text="前往" width={216} height={100} when={state.is('running')} />
        <SecondaryButton name="btnGetRewards" text="完成" width={216} height={100} when={state.is('finished')} />
        <panel width={216} height={124} when={state.is('taken')}>
          <Tick x={78} size={60} />
          <text name="lbGet" at={[0, 62, 216, 32]} text="已领取" size={font.small} align="center" color={ink.soft} />
          <text
            at={[0, 94, 216, 32]}
            text="明日刷新"
            size={font.small}
            align="center"
            color={ink.soft}
            when={repeats.is('daily')}
          />
        </panel>
      </>
    }
  />,
);

export const UIGeneralTaskPage = component(<Page list={<list name="list" item={NewYearTask} gap={16} margin={8} />} />);
