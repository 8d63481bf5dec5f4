/** @jsxImportSource @uikit */
// A set of furniture: whatever is ticked is bought, or put in use, together.
import {
  enough,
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
  type,
} from '@theme';
import { component, emoji, type ObjectProps, pages, type Source, selected } from '@uikit';
import { UnlockRestaurantLv } from './decoration';

const offer = pages('StateCtrl', 'locked', 'offered', 'owned');
const reach = pages('UnlockState', 'later', 'now');

export const SkinCell = component(
  <button width={264} height={316} pages={[quality, offer, reach]}>
    <QualityFrame width={264} height={316} />
    <box x={16} y={16} width={232} height={160} radius={22} fill={glass} />
    <panel greyed={reach.pick(true, false)}>
      <image
        name="Icon"
        x={reach.pick(80, 56)}
        y={reach.pick(14, 20)}
        width={reach.pick(104, 152)}
        height={reach.pick(104, 152)}
      />
    </panel>
    <panel x={16} y={118} when={reach.is('later')}>
      <box width={232} height={58} radius={22} fill={ground.slate} />
      <image src={emoji('locked')} x={8} y={11} width={36} height={36} />
      <text name="lbLv" x={46} width={180} height={57} size={type.label} align="center" color={ink.white} />
    </panel>
    <text name="lbName" x={14} y={180} width={236} height={64} size={type.label} align="center" color={ink.dark} />
    <panel x={22} y={252} when={offer.is('locked', 'offered')}>
      <box width={220} height={50} radius={25} fill={ink.white} />
      <image name="n20" x={10} y={2} width={46} height={46} />
      <text name="cost" x={60} width={148} height={49} size={type.body} align="center" color={ink.dark} />
    </panel>
    <text
      x={22}
      y={252}
      width={220}
      height={50}
      text="已拥有"
      size={type.label}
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

const state = pages('StateCtrl', 'locked', 'selling', 'owned');
const chosen = pages('BuyStateCtrl', 'some', 'none');

/** As wide as the others that show let it be. */
const Price = ({ icon, ...place }: ObjectProps & { name: string; icon: Source }) => (
  <panel {...place} width={280} height={72} pages={[enough]} visible={false}>
    <box width={280} height={72} radius={36} fill={sand} pinX="stretch" />
    <image name="Icon" src={icon} x={10} y={8} width={56} height={56} />
    <text
      name="Nums"
      x={70}
      width={76}
      height={70}
      text="0"
      size={type.body}
      align="right"
      color={enough.pick(ink.good, ink.bad)}
      pinX="stretch"
    />
    <text name="NeedNums" x={148} width={122} height={70} text="/0" size={type.body} color={ink.dark} pinX="end" />
  </panel>
);

export const BuildingSkin = component(
  <Popup title="成套家具" width={980} gap={20} grow pages={[state, chosen]}>
    <panel width={880} height={76}>
      <panel name="n1" width={560} height={76}>
        <text name="title" width={560} height={74} size={type.title} color={ink.dark} />
      </panel>
      <button name="BtnAllSelect" x={640} y={4} width={240} height={68} toggle when={state.is('selling', 'owned')}>
        <box width={240} height={68} radius={34} fill={ink.white} border={rim.cream} />
        <box x={12} y={10} width={48} height={48} radius={14} fill={ink.white} border={rim.cream} />
        <image src={emoji('check-mark')} x={20} y={18} width={32} height={32} when={selected.is('yes')} />
        <text x={72} width={154} height={66} text="全选" size={type.body} align="center" color={ink.dark} />
      </button>
    </panel>
    <panel width={880} height={680} grow greyed={state.pick(true, false, false)}>
      <list name="skinList" item={SkinCell} columns={3} select="many" width={880} height={680} gap={34} margin={16} />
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
