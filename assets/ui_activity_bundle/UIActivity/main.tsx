/** @jsxImportSource @uikit */
// The main window of each event.
import { Counter, Screen, type TabLook } from '@theme';
import { component, pages } from '@uikit';
import { UISakuraPassPage, UISummerPassPage } from './pass-page';
import { UISakuraShopPage, UISummerShopPage } from './shop-page';
import { SummerMingamePage } from './surf-page';
import { UISakuraTaskPage, UISummerTaskPage } from './task-page';

/**
 * Shared by both windows. Sakura has neither a tab nor a page for 'game', so nothing would show
 * there on that page.
 */
const tab = pages('TabCtrl', 'pass', 'game', 'task', 'shop');

/**
 * `event` is the first part of the path of each dot: 'new_sakura' gives 'new_sakura.pass',
 * 'new_sakura.task' and 'new_sakura.shop'. The button names are the same for both events.
 */
const tabsOf = (event: 'new_activity' | 'new_sakura'): Record<'pass' | 'task' | 'shop', TabLook> => ({
  pass: { name: 'btnPass', text: '奖励', selects: tab.is('pass'), dot: `${event}.pass` },
  task: { name: 'btnTask', text: '任务', selects: tab.is('task'), dot: `${event}.task` },
  shop: { name: 'btnShop', text: '兑换', selects: tab.is('shop'), dot: `${event}.shop` },
});
const summer = tabsOf('new_activity');
/**
 * Kept out of `tabsOf` because one event alone has it. It takes the second place among the summer
 * tabs.
 */
const surf: TabLook = { name: 'btnMinGame', text: '冲浪', selects: tab.is('game'), dot: 'new_activity.mingame' };
const sakura = tabsOf('new_sakura');

/**
 * The counter of the event's coin is called `compCoin` whichever coin it counts.
 */
const counters = (coin: 'ACTIVITY_COIN' | 'SAKURA_ACTIVITY_COIN') => (
  <>
    <Counter name="compCoin" item={coin} />
    <Counter name="compGem" item="GEM" />
  </>
);

/**
 * The pages lie in the same place and `when` shows the one whose tab is chosen, so a new tab needs
 * an entry in `tab`, in `tabs` and in `list`.
 */
export const MainSummer = component(
  <Screen
    title="夏日海滩"
    dress="summer"
    pages={[tab]}
    counters={counters('ACTIVITY_COIN')}
    tabs={[summer.pass, surf, summer.task, summer.shop]}
    list={
      <>
        <UISummerPassPage name="UISummerPassPage" when={tab.is('pass')} />
        <SummerMingamePage name="UISummerMingamePage" when={tab.is('game')} />
        <UISummerTaskPage name="UISummerTaskPage" when={tab.is('task')} />
        <UISummerShopPage name="UISummerShopPage" when={tab.is('shop')} />
      </>
    }
  />,
);

/**
 * Put together like the summer window, less the game.
 */
export const MainSakura = component(
  <Screen
    title="樱花季"
    dress="sakura"
    pages={[tab]}
    counters={counters('SAKURA_ACTIVITY_COIN')}
    tabs={[sakura.pass, sakura.task, sakura.shop]}
    list={
      <>
        <UISakuraPassPage name="UISakuraPassPage" when={tab.is('pass')} />
        <UISakuraTaskPage name="UISakuraTaskPage" when={tab.is('task')} />
        <UISakuraShopPage name="UISakuraShopPage" when={tab.is('shop')} />
      </>
    }
  />,
);
