/** @jsxImportSource @uikit */
// Food and clothes for pets.
import { Card, Counter, Goods, ink, Screen, type } from '@theme';
import { component } from '@uikit';

export const PetShopGoods = component(<Goods tagText="title" />);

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
        <image src="ui://Icons/pet_skin_1_2" x={44} y={6} width={150} height={134} />
        <text
          x={226}
          width={484}
          height={146}
          text="今天想给它们带点什么？"
          size={type.heading}
          align="center"
          color={ink.dark}
        />
        <image src="ui://Icons/pet_skin_2_3" x={742} y={6} width={150} height={134} />
      </Card>
    }
    list={<list name="list" item={PetShopGoods} columns={3} gap={24} margin={18} />}
  />,
);
