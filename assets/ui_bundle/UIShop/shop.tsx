/** @jsxImportSource @uikit */
// The shop: its pages are components of their own, put in where their names stand.
import { Counter, RedDot, Screen, Tab } from '@theme';
import { component, emoji, pages } from '@uikit';

/**
 * Puts a lock on the tab's corner; it does not stop taps by itself here.
 */
const locked = pages('LockedCtrl', 'no', 'yes');
/**
 * Given to Tab twice: as a page of the component, and as what its look goes by.
 */
const chosen = pages('SelectCtrl', 'no', 'yes');

/**
 * The lock and the red dot have a negative y and stand out above the tab.
 */
export const ShopTab = component(
  <Tab width={176} by={chosen} pages={[locked, chosen]}>
    <image src={emoji('locked')} at={[140, -20, 44, 44]} when={locked.is('yes')} />
    <RedDot x={146} y={-10} />
  </Tab>,
);

/**
 * Shows one of the five page panels, and the token counters on 'tokens' only.
 */
const tab = pages('TabCtrl', 'gift', 'currency', 'goods', 'tokens', 'wheel');
/**
 * Which currency the token page is about. It has the same pages as TabCtrl in tokens.tsx, but
 * nothing here joins them, so both have to be set.
 */
const token = pages('TokensCtrl', 'clover', 'love', 'collectible');

/**
 * The panels in the list are empty and only hold the place, so a page that is renamed has to be
 * renamed here too. Coins and gems are always counted at the top; the three token counters share
 * one panel 300 wide, as just one of them is seen at a time.
 */
export const NewMain = component(
  <Screen
    title="商店"
    pages={[tab, token]}
    counters={
      <>
        <Counter name="coins" item="COIN" plus />
        <Counter name="gems" item="GEM" plus />
        <panel width={300} height={76} when={tab.is('tokens')}>
          <Counter name="clovers" item="GARDEN_CURRENCY" plus when={token.is('clover')} />
          <Counter name="loveCoins" item="LOVE_COIN" plus when={token.is('love')} />
          <Counter name="collectibleCoins" item="COLLECTIBLE_COIN" plus when={token.is('collectible')} />
        </panel>
      </>
    }
    tabs={<list name="typeList" item={ShopTab} horizontal width={936} height={100} gap={12} margin={4} />}
    list={
      <>
        <panel name="PageGift" when={tab.is('gift')} />
        <panel name="PageCurrency" when={tab.is('currency')} />
        <panel name="PageGoods" when={tab.is('goods')} />
        <panel name="PageTokens" when={tab.is('tokens')} />
        <panel name="PageLuckyWheel" when={tab.is('wheel')} />
      </>
    }
  />,
);
