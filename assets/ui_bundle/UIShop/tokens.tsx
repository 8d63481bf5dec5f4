/** @jsxImportSource @uikit */
// Three small shops, each with a currency of its own.
import { edge, font, groove, ground, ink, Page, RedDot, Tab } from '@theme';
import { component, pages } from '@uikit';
import { GoodsCell } from './goods';

/**
 * Three tabs fill the head: 3 * 300 + 2 * 14 = 928, and 936 with the margin of 4 at both sides.
 */
export const TokenTab = component(
  <Tab width={300}>
    <RedDot x={268} y={-10} />
  </Tab>,
);

/** Says what the rows below it are. */
export const TokenHeading = component(
  <panel width={936} height={64}>
    <box at={[18, 30, 900, 4]} radius={2} fill={groove.fill} />
    <box at={[288, 2, 360, 60]} radius={30} fill={ground.ready[0]} border={edge} />
    <text name="lbTitle" at={[306, 2, 324, 58]} size={font.body} align="center" color={ink.dark} />
  </panel>,
);

/**
 * Three goods at x 0, 320 and 640, named ItemGoods0 to ItemGoods2, counted from zero. Whoever
 * fills a row has to go by these names, and also see to the cells left over when fewer than three
 * remain.
 */
export const TokenRow = component(
  <panel width={936} height={416}>
    {[0, 1, 2].map((slot) => (
      <GoodsCell name={`ItemGoods${slot}`} x={slot * 320} />
    ))}
  </panel>,
);

/**
 * The same pages, in the same order, as TokensCtrl in shop.tsx, which shows the counter for the
 * currency.
 */
const tab = pages('TabCtrl', 'clover', 'love', 'collectible');

/**
 * Clover and love share commonList, so it needs new rows when one changes to the other. Its items
 * are whole rows of three, while collectibleList takes single goods and sets them in three columns
 * itself.
 */
export const PageTokens = component(
  <Page
    pages={[tab]}
    head={<list name="typeList" item={TokenTab} horizontal select="one" width={936} height={100} gap={14} margin={4} />}
    list={
      <>
        <list name="commonList" item={TokenRow} gap={24} margin={18} when={tab.is('clover', 'love')} />
        <list name="collectibleList" item={GoodsCell} columns={3} gap={24} margin={18} when={tab.is('collectible')} />
      </>
    }
  />,
);
