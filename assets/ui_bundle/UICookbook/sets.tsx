/** @jsxImportSource @uikit */
// The chef's sets: dishes that belong together, and what their stars are worth.
import { ButtonBody, edge, font, ground, ink, paper, QualityFrame, quality, rest, rim, Stars, sand } from '@theme';
import { component, type Fill, pages } from '@uikit';

/**
 * Six pages without names, so nothing here tests one of them; the control goes whole to Stars. It
 * has to stand in the pages of DishOfSet too, as owned does.
 */
const stars = pages('StarLvCtrl', 6);
/**
 * pick hands out its values in page order, so the first one is for a missing dish: greyed icon,
 * soft name.
 */
const owned = pages('StateCtrl', 'missing', 'owned');

/**
 * One entry of the list in DishSet. Only the icon sits in the greyed panel, so the quality frame
 * and the stars keep their colours on a missing dish.
 */
export const DishOfSet = component(
  <button width={164} height={222} pages={[quality, owned, stars]}>
    <QualityFrame width={164} height={164} />
    <panel greyed={owned.pick(true, false)} alpha={1}>
      <image name="icon" at={[22, 12, 120, 120]} />
    </panel>
    <Stars by={stars} size={28} x={12} y={128} />
    <text
      name="lbName"
      at={[0, 168, 164, 52]}
      size={font.small}
      align="center"
      color={owned.pick(ink.soft, ink.dark)}
    />
  </button>,
);

/**
 * Belongs to compReward, not to the whole set. Ready brings the gold rim and the green plate, last
 * brings the closing label instead, and waiting shows neither.
 */
const state = pages('StateCtrl', 'waiting', 'ready', 'last');

/**
 * The button is compReward itself, with its plate as decoration inside. lbCondition lies outside
 * it and shows in all three states: at y 196, less the button's 20, it covers 176 to 240 there,
 * just above the plate at 252.
 */
export const DishSet = component(
  <panel width={936} height={396}>
    <box width={936} height={396} radius={38} fill={ink.white} border={edge} shadow={rest} />
    <text name="lbName" at={[30, 16, 660, 56]} size={font.heading} color={ink.dark} />
    <text name="lbDesc" at={[30, 74, 660, 66]} size={font.label} color={ink.soft} />
    <list name="list" item={DishOfSet} horizontal at={[20, 152, 690, 230]} gap={8} margin={8} />
    <button name="compReward" at={[718, 20, 196, 356]} pages={[state]}>
      <box
        width={196}
        height={356}
        radius={30}
        fill={state.pick<Fill>(sand, ground.ready, sand)}
        border={state.pick(sand, rim.gold, sand)}
      />
      <box at={[28, 24, 140, 140]} radius={70} fill={paper} />
      <image name="icon" at={[44, 40, 108, 108]} />
      <text
        name="lbNum"
        at={[60, 120, 120, 52]}
        text="1"
        size={font.heading}
        align="right"
        color={ink.white}
        outline={ink.dark}
      />
      <panel x={14} y={252} when={state.is('ready')}>
        <ButtonBody width={168} height={88} tone="green" />
        <text at={[0, 6, 168, 66]} text="领取" size={font.body} align="center" color={ink.white} outline={rim.green} />
      </panel>
      <text
        at={[12, 268, 172, 64]}
        text="最终奖励"
        size={font.label}
        align="center"
        color={ink.soft}
        when={state.is('last')}
      />
    </button>
    <text name="lbCondition" at={[726, 196, 180, 64]} size={font.label} align="center" color={ink.dark} />
  </panel>,
);
