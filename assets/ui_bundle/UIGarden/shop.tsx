/** @jsxImportSource @uikit */
// Everything a garden needs, for clover.
import { Card, Counter, font, Goods, ink, Screen } from '@theme';
import { component, type Description } from '@uikit';
import { Gift } from './gift';

/**
 * Taken as a plain description instead of being placed as an element, so that its children can be
 * read and extended.
 */
const goods = (<Goods />) as Description;

/**
 * Copies the description and its list of children, so the one above stays as it was. The added
 * text comes last and lies over the rest.
 */
export const GardenGoods = component({
  ...goods,
  children: [
    ...goods.children,
    <text
      name="lbOwned"
      at={[14, 256, 268, 42]}
      text="已有{nums=0}"
      size={font.small}
      align="center"
      color={ink.soft}
    />,
  ],
});

/**
 * The gift is a child of the screen, outside head and list, and starts hidden.
 */
export const Shop = component(
  <Screen
    title="园艺小铺"
    counters={<Counter name="btnCoin" item="GARDEN_CURRENCY" plus="QuickShop.jump.5" />}
    head={
      <Card width={936} height={220}>
        <image src="ui://Icons/staff_201" at={[20, 0, 220, 220]} />
        <text at={[264, 30, 640, 160]} text="今天想种点什么？" size={font.title} color={ink.dark} />
      </Card>
    }
    list={<list name="list" item={GardenGoods} columns={3} gap={24} margin={18} />}
  >
    <Gift name="compGift" x={44} y={320} visible={false} />
  </Screen>,
);
