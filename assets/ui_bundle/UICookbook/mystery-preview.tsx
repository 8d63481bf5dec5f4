/** @jsxImportSource @uikit */
import { edge, glass, ground, ink, Popup, paper, rest, rim, Stars, type } from '@theme';
import { component, emoji, pages } from '@uikit';
import { Fact } from './parts';

const stars = pages('StarLvCtrl', 6);

export const DishCard = component(
  <panel width={780} height={360} pages={[stars]}>
    <box width={780} height={360} radius={44} fill={ground.rare} border={rim.rare} borderWidth={6} />
    <box x={30} y={30} width={300} height={300} radius={150} fill={glass} />
    <image name="icon" x={40} y={30} width={280} height={280} />
    <text name="lbName" x={360} y={30} width={390} height={100} size={type.title} color={ink.dark} />
    <Stars by={stars} size={50} x={360} y={138} />
    <Fact name="Price" icon={emoji('coin')} x={360} y={208} width={190} />
    <Fact name="Taste" icon={emoji('face-savoring-food')} x={560} y={208} width={190} />
    <text
      name="lbSales"
      x={360}
      y={272}
      width={390}
      height={50}
      text="累计销量：{nums=9999}"
      size={type.label}
      color={ink.dark}
    />
  </panel>,
);

/** A dish that somebody could win, and what a guest says about it. */
export const MysteryPreView = component(
  <Popup title="神秘菜品">
    <DishCard name="compCookbook" />
    <text name="lbCookbookDesc" width={740} height={110} size={type.body} align="center" color={ink.dark} />
    <panel width={780} height={250}>
      <panel name="compCustomer" width={220} height={250}>
        <box y={20} width={210} height={210} radius={105} fill={ground.gold} border={ink.white} borderWidth={6} />
        <image name="icon" x={10} y={16} width={190} height={206} />
      </panel>
      <box
        x={244}
        y={10}
        width={536}
        height={220}
        radius={44}
        fill={paper}
        border={edge}
        borderWidth={5}
        shadow={rest}
      />
      <text name="lbCustomerName" x={276} y={24} width={476} height={54} size={type.body} color={ink.rim} />
      <text name="lbCustomerReview" x={276} y={80} width={476} height={134} size={type.body} color={ink.dark} />
    </panel>
  </Popup>,
);
