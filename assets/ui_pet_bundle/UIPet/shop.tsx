/** @jsxImportSource @uikit */
// Food and clothes for pets.
import { Card, Counter, font, Goods, ink, Screen } from '@theme';
import { component } from '@uikit';

/**
 * Leaves the whole layout to the theme's Goods and only names the text of its tag.
 */
export const PetShopGoods = component(<Goods tagText="title" />);

/**
 * Three goods stand in each row. The two pets in the head are fixed pictures, not tied to what the
 * player owns, and mirror each other: 44 is free at the left, and 742 + 150 leaves 44 of 936 at
 * the right.
 */
export const PetShop = component(
  <Screen
    title="宠物商店"
    counters={
      <>
        <Counter name="coins" item="COIN" plus />
        <Counter name="gems" item="GEM" plus />
      </>
    }
    head={
      <Card width={936} height={148}>
        <image src="ui://Icons/pet_skin_1_2" at={[44, 6, 150, 134]} />
        <text
          at={[226, 0, 484, 146]}
          text="今天想给它们带点什么？"
          size={font.heading}
          align="center"
          color={ink.dark}
        />
        <image src="ui://Icons/pet_skin_2_3" at={[742, 6, 150, 134]} />
      </Card>
    }
    list={<list name="list" item={PetShopGoods} columns={3} gap={24} margin={18} />}
  />,
);
