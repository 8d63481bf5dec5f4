/** @jsxImportSource @uikit */
// Guests ring up and order flowers.
import {
  Button,
  ButtonBody,
  Counter,
  edge,
  ground,
  ink,
  Medal,
  Prize,
  type Quality,
  rest,
  rim,
  Screen,
  Timer,
} from '@theme';
import { component, type Fill, pages } from '@uikit';
import { GemWords } from './refresh';
import { OrderFlower } from './wanted';

/**
 * Four steps given by count, so code sets the medal's level by number rather than by a page name.
 */
const level: Quality = pages('LevelCtrl', 4);
/**
 * Each pick below lists its values in this order, ready first. On short the card turns white and
 * the button goes slate and takes no taps.
 */
const state = pages('StateCtrl', 'ready', 'short');

/**
 * The outer panel keeps the place the list gives it, while the inner one slides from y 90 past -8
 * to 0. The rewards stand at 0, 102 and 204, each 92 wide, so they end at 296, exactly the width
 * of the button below them.
 */
export const OrderCard = component(
  <panel width={936} height={316} pages={[level, state]}>
    <panel width={936} height={316} moves={{ t0: { time: 0.3, y: [90, -8, 0], alpha: [0, 1, 1] } }}>
      <box
        width={936}
        height={316}
        radius={36}
        fill={state.pick<Fill>(ground.ready, ink.white)}
        border={state.pick(rim.ready, edge)}
        shadow={rest}
      />
      <image name="customerIcon" at={[392, 96, 216, 216]} />
      <list name="list" item={OrderFlower} horizontal at={[14, 24, 580, 272]} gap={10} margin={12} />
      <Timer name="lbTime" text="" x={674} y={20} />
      <panel x={600} y={10}>
        <Medal by={level} size={72} />
      </panel>
      <panel x={612} y={84}>
        {['btnReward1', 'btnReward2', 'btnReward3'].map((name, i) => (
          <button name={name} at={[i * 102, 0, 92, 110]}>
            <Prize size={92} />
          </button>
        ))}
      </panel>
      <Button
        name="btnConfirm"
        text={state.pick('送过去', '还没凑齐')}
        tone={state.pick('green', 'slate')}
        touchable={state.pick(true, false)}
        x={612}
        y={204}
        width={296}
        height={96}
      />
    </panel>
  </panel>,
);

/**
 * Chooses between two buttons in the same place. The free page also covers refreshing by video,
 * since look tells those two apart.
 */
const refresh = pages('RefreshCtrl', 'free', 'gems');
/**
 * Belongs to btnRefresh itself, not to the screen, so code must set it on that button.
 */
const look = pages('StateCtrl', 'video', 'free');

/**
 * Both refresh buttons fill 560 × 132 at y 14, so a change to one needs the other.
 */
export const Order = component(
  <Screen
    title="鲜花热线"
    pages={[refresh]}
    counters={
      <>
        <Counter name="clovers" item="GARDEN_CURRENCY" />
        <Counter name="gems" item="GEM" plus />
      </>
    }
    list={<list name="list" item={OrderCard} gap={20} margin={8} />}
    buttons={
      <panel width={560} height={160}>
        <Button
          name="btnRefresh"
          text={look.pick('换一批订单', '免费换一批')}
          video
          iconWhen={look.is('video')}
          tone={look.pick('violet', 'green')}
          y={14}
          width={560}
          height={132}
          pages={[look]}
          when={refresh.is('free')}
        />
        <button name="btnGemRefresh" at={[0, 14, 560, 132]} when={refresh.is('gems')}>
          <ButtonBody width={560} height={132} tone="orange" />
          <GemWords text="换一批订单" width={560} height={132} outline={rim.orange} />
        </button>
      </panel>
    }
  />,
);
