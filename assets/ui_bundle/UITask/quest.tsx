/** @jsxImportSource @uikit */
// The task that leads through the game: what to do, how far it is, what it brings.
import { Card, font, ink, Popup, PrimaryButton, Prize, ProgressBar, SecondaryButton, Tick } from '@theme';
import { component, pages } from '@uikit';

/**
 * Gives the prize a component of its own, which the list takes as its item. Three fit in the list,
 * 4 + 3 * 156 + 2 * 20 + 4 = 516 of 580; a fourth does not.
 */
export const QuestReward = component(
  <panel width={156} height={156}>
    <Prize size={156} />
  </panel>,
);

/**
 * Exactly one of the two buttons and the tick shows on each page.
 */
const state = pages('StateCtrl', 'running', 'finished', 'taken');

/**
 * Both buttons share x 206, and the tick is centred: 358 + 48 = 406, half of 812. Their panel has
 * a fixed height.
 */
export const MainQuest = component(
  <Popup title="主线任务" host="ui://Icons/staff_1" pages={[state]}>
    <panel width={812} height={148}>
      <text name="lbDecs" width={812} height={148} size={font.title} align="center" color={ink.dark} />
    </panel>
    <ProgressBar name="barTask" width={720} height={60} />
    <Card width={812} height={204}>
      <text at={[28, 0, 180, 204]} text="任务奖励" size={font.body} color={ink.soft} />
      <list name="list" item={QuestReward} horizontal at={[216, 24, 580, 156]} gap={20} margin={4} />
    </Card>
    <panel width={812} height={132}>
      <PrimaryButton name="btnGo" text="前往" x={206} when={state.is('running')} />
      <SecondaryButton name="btnGet" text="领取" x={206} when={state.is('finished')} />
      <Tick x={358} y={14} size={96} when={state.is('taken')} />
    </panel>
  </Popup>,
);
