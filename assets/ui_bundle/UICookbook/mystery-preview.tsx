/** @jsxImportSource @uikit */
import { edge, font, glass, ground, ink, Popup, paper, rest, rim, Stars } from '@theme';
import { component, emoji, pages } from '@uikit';
import { Fact } from './parts';

/**
 * The card carries this set itself, so the stars are turned on compCookbook and not on the popup
 * around it.
 */
const stars = pages('StarLvCtrl', 6);

/**
 * A component of its own, placed in the popup below under the name compCookbook. Names repeat
 * between the parts: `icon` is the dish in here but the guest in compCustomer, and Price and Taste
 * each hold an lbNums. Look for a child inside its part, not from the popup. The two facts fill
 * the text column: 360 + 190 + 10 = 560, and 560 + 190 = 750 leaves 30 at the right.
 */
export const DishCard = component(
  <panel width={780} height={360} pages={[stars]}>
    <box width={780} height={360} radius={44} fill={ground.rare} border={rim.rare} borderWidth={6} />
    <box at={[30, 30, 300, 300]} radius={150} fill={glass} />
    <image name="icon" at={[40, 30, 280, 280]} />
    <text name="lbName" at={[360, 30, 390, 100]} size={font.title} color={ink.dark} />
    <Stars by={stars} size={50} x={360} y={138} />
    <Fact name="Price" icon={emoji('coin')} x={360} y={208} width={190} />
    <Fact name="Taste" icon={emoji('face-savoring-food')} x={560} y={208} width={190} />
    <text name="lbSales" at={[360, 272, 390, 50]} text="累计销量：{nums=9999}" size={font.label} color={ink.dark} />
  </panel>,
);

/** A dish that somebody could win, and what a guest says about it. */
export const MysteryPreView = component(
  <Popup title="神秘菜品">
    <DishCard name="compCookbook" />
    <text name="lbCookbookDesc" width={740} height={110} size={font.body} align="center" color={ink.dark} />
    <panel width={780} height={250}>
      <panel name="compCustomer" width={220} height={250}>
        <box at={[0, 20, 210, 210]} radius={105} fill={ground.gold} border={ink.white} borderWidth={6} />
        <image name="icon" at={[10, 16, 190, 206]} />
      </panel>
      <box at={[244, 10, 536, 220]} radius={44} fill={paper} border={edge} borderWidth={5} shadow={rest} />
      <text name="lbCustomerName" at={[276, 24, 476, 54]} size={font.body} color={ink.rim} />
      <text name="lbCustomerReview" at={[276, 80, 476, 134]} size={font.body} color={ink.dark} />
    </panel>
  </Popup>,
);
