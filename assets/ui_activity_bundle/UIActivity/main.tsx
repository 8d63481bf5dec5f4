/** @jsxImportSource @uikit */
// The main window of each event.
import { Counter, Screen } from '@theme';
import { component, emoji, pages } from '@uikit';
import { UISakuraPassPage, UISummerPassPage } from './pass-page';
import { UISakuraShopPage, UISummerShopPage } from './shop-page';
import { SummerMingamePage } from './surf-page';
import { UISakuraTaskPage, UISummerTaskPage } from './task-page';

const tab = pages('TabCtrl', 'pass', 'game', 'task', 'shop');

const tabs = {
  pass: { name: 'btnPass', text: '奖励', selects: tab.is('pass'), dot: true },
  game: { name: 'btnMinGame', text: '冲浪', selects: tab.is('game'), dot: true },
  task: { name: 'btnTask', text: '任务', selects: tab.is('task'), dot: true },
  shop: { name: 'btnShop', text: '兑换', selects: tab.is('shop'), dot: true },
};

const counters = (coin: string) => (
  <>
    <Counter name="compCoin" icon={`ui://Icons/${coin}`} />
    <Counter name="compGem" icon={emoji('gem-stone')} />
  </>
);

export const MainSummer = component(
  <Screen
    title="夏日海滩"
    dress="summer"
    pages={[tab]}
    counters={counters('icon_shell')}
    tabs={[tabs.pass, tabs.game, tabs.task, tabs.shop]}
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

export const MainSakura = component(
  <Screen
    title="樱花季"
    dress="sakura"
    pages={[tab]}
    counters={counters('icon_petal')}
    tabs={[tabs.pass, tabs.task, tabs.shop]}
    list={
      <>
        <UISakuraPassPage name="UISakuraPassPage" when={tab.is('pass')} />
        <UISakuraTaskPage name="UISakuraTaskPage" when={tab.is('task')} />
        <UISakuraShopPage name="UISakuraShopPage" when={tab.is('shop')} />
      </>
    }
  />,
);
