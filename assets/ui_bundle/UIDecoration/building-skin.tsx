/** @jsxImportSource @uikit */
// A set of furniture: whatever is ticked is bought, or put in use, together.
import {
  enough,
  font,
  glass,
  ground,
  ink,
  Popup,
  PrimaryButton,
  QualityFrame,
  quality,
  rest,
  rim,
  SecondaryButton,
  sand,
  Tick,
} from '@theme';
import { component, emoji, type ObjectProps, pages, type Source, selected } from '@uikit';
import { PriceLabel, source, UnlockRestaurantLv } from './decoration';

/**
 * Locked and offered both show the price; owned puts a label in the same place.
 */
const offer = pages('StateCtrl', 'locked', 'offered', 'owned');
/**
 * Kept apart from offer and decides the upper half of the cell. Later shrinks and greys the icon
 * to make room for the level plate: it ends at 14 + 104 = 118, where the plate begins. Now gives
 * it 152 and adds the circle for the tick. It is centred both times, 80 + 104 + 80 and 56 + 152 +
 * 56 making 264.
 */
const reach = pages('UnlockState', 'later', 'now');

/**
 * source has to be among the pages although nothing in this cell reads it directly: PriceLabel
 * picks its text's place by it. The circle shows on each cell that can be chosen, and the tick in
 * it only while the list has the cell selected. Circle and tick stand 10 above the cell and 6 to
 * the right of it.
 */
export const SkinCell = component(
  <button width={264} height={316} pages={[quality, offer, reach, source]}>
    <QualityFrame width={264} height={316} />
    <box at={[16, 16, 232, 160]} radius={22} fill={glass} />
    <panel greyed={reach.pick(true, false)}>
      <image name="Icon" at={[reach.pick(80, 56), reach.pick(14, 20), reach.pick(104, 152), reach.pick(104, 152)]} />
    </panel>
    <panel x={16} y={118} when={reach.is('later')}>
      <box width={232} height={58} radius={22} fill={ground.slate} />
      <image src={emoji('locked')} at={[8, 11, 36, 36]} />
      <text name="lbLv" at={[46, 0, 180, 57]} size={font.label} align="center" color={ink.white} />
    </panel>
    <text name="lbName" at={[14, 180, 236, 64]} size={font.label} align="center" color={ink.dark} />
    <panel x={22} y={252} when={offer.is('locked', 'offered')}>
      <PriceLabel width={220} />
    </panel>
    <text
      at={[22, 252, 220, 50]}
      text="已拥有"
      size={font.label}
      align="center"
      color={ink.soft}
      when={offer.is('owned')}
    />
    <panel x={204} y={-10} when={reach.is('now')}>
      <box width={66} height={66} radius={33} fill={ink.white} border={rim.cream} shadow={rest} />
      <Tick size={66} when={selected.is('yes')} />
    </panel>
  </button>,
);

/**
 * The page of the whole set, not of one piece; SkinCell has its own control under the same name,
 * with other pages. Locked greys the list, hides BtnAllSelect and shows the level needed. Selling
 * and owned differ in the button, and an owned set shows no costs.
 */
const state = pages('StateCtrl', 'locked', 'selling', 'owned');
/**
 * Greys whichever button is showing while nothing is ticked.
 */
const chosen = pages('BuyStateCtrl', 'some', 'none');

/** As wide as the others that show let it be. */
const Price = ({ icon, ...place }: ObjectProps & { name: string; icon: Source }) => (
  <panel {...place} width={280} height={72} pages={[enough]} visible={false}>
    <box width={280} height={72} radius={36} fill={sand} pinX="stretch" />
    <image name="Icon" src={icon} at={[10, 8, 56, 56]} />
    <text
      name="Nums"
      at={[70, 0, 76, 70]}
      text="0"
      size={font.body}
      align="right"
      color={enough.pick(ink.good, ink.bad)}
      pinX="stretch"
    />
    <text name="NeedNums" at={[148, 0, 122, 70]} text="/0" size={font.body} color={ink.dark} pinX="end" />
  </panel>
);

/**
 * The three prices start hidden in the same place, so code has to show the ones that are needed
 * and set them side by side. Each has its own enough page, so one can be short while the others
 * are not, and their inner texts share names and are reached through the price. The panel with the
 * list grows with the popup, while the rows for costs and buttons are pinned to the end and stay
 * below it. Three cells of 264 with two gaps of 34 take 860 of the 880.
 */
export const BuildingSkin = component(
  <Popup title="成套家具" width={980} gap={20} grow pages={[state, chosen]}>
    <panel width={880} height={76}>
      <panel name="n1" width={560} height={76}>
        <text name="title" width={560} height={74} size={font.title} color={ink.dark} />
      </panel>
      <button name="BtnAllSelect" at={[640, 4, 240, 68]} toggle when={state.is('selling', 'owned')}>
        <box width={240} height={68} radius={34} fill={ink.white} border={rim.cream} />
        <box at={[12, 10, 48, 48]} radius={14} fill={ink.white} border={rim.cream} />
        <image src={emoji('check-mark')} at={[20, 18, 32, 32]} when={selected.is('yes')} />
        <text at={[72, 0, 154, 66]} text="全选" size={font.body} align="center" color={ink.dark} />
      </button>
    </panel>
    <panel width={880} height={680} grow greyed={state.pick(true, false, false)}>
      <list name="skinList" item={SkinCell} columns={3} select="many" width={880} height={680} gap={34} margin={32} />
    </panel>
    <panel width={880} height={72} pinY="end" when={state.is('locked', 'selling')}>
      <Price name="ItemCoinCost" icon={emoji('coin')} />
      <Price name="ItemGemCost" icon={emoji('gem-stone')} />
      <Price name="ItemGardenCurrencyCost" icon={emoji('four-leaf-clover')} />
    </panel>
    <panel width={880} height={132} pinY="end">
      <panel x={180} y={36} when={state.is('locked')}>
        <UnlockRestaurantLv name="UnlockRestaurantLv" />
      </panel>
      <panel x={210} greyed={chosen.pick(false, true)}>
        <PrimaryButton name="BtnBuy" text="购 买" width={460} height={130} when={state.is('selling')} />
        <SecondaryButton name="btnUse" text="使 用" width={460} height={130} when={state.is('owned')} />
      </panel>
    </panel>
  </Popup>,
);
