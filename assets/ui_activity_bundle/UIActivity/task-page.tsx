/** @jsxImportSource @uikit */
// The tasks of an event.
import { Badge, edge, font, ground, ink, Line, Page, QuietButton, SecondaryButton, Tick } from '@theme';
import { component, pages } from '@uikit';
import { EventDates } from './shop-page';

/**
 * The state picks the mood of the line and what stands at its end: a way to the task, the button
 * for the reward, or a tick. A new state needs an entry in both places.
 */
const state = pages('StateCtrl', 'running', 'finished', 'taken');
const repeats = pages('TagCtrl', 'once', 'daily');

/**
 * Both rewards contain an `Icon` and a `Nums`, so code has to look for them inside `rewards1` or
 * `rewards2`. Two of 112 with a gap of 12 fill the 236 of the picture.
 */
const Reward = (p: { name: string }) => (
  <button name={p.name} width={112} height={112}>
    <box width={112} height={112} radius={26} fill={ground.cream} border={edge} />
    <image name="Icon" at={[18, 8, 76, 76]} />
    <text
      name="Nums"
      at={[6, 68, 98, 42]}
      text="1"
      size={font.label}
      align="right"
      color={ink.white}
      outline={ink.dark}
    />
  </button>
);

export const TaskRow = component(
  <Line
    pages={[state, repeats]}
    mood={state.pick('open', 'ready', 'over')}
    picture={
      <panel width={236} height={112}>
        <Reward name="rewards1" />
        <panel x={124}>
          <Reward name="rewards2" />
        </panel>
      </panel>
    }
    title="name"
    bar="progressBar"
    end={
      <>
        <QuietButton name="btnGo" text="前往" width={200} height={96} when={state.is('running')} />
        <SecondaryButton name="btnReceive" text="领取" width={200} height={96} when={state.is('finished')} />
        <Tick size={72} when={state.is('taken')} />
      </>
    }
  >
    <Badge x={8} y={-8} text="每日" tone="calm" when={repeats.is('daily')} />
  </Line>,
);

/**
 * One tree for both events: a change here shows in the summer and the sakura page alike.
 */
const page = <Page head={<EventDates />} list={<list name="list" item={TaskRow} gap={16} margin={8} />} />;
export const UISummerTaskPage = component(page);
export const UISakuraTaskPage = component(page);
