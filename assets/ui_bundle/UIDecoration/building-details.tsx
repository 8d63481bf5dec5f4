/** @jsxImportSource @uikit */
import {
  Card,
  Cost,
  glass,
  ink,
  Popup,
  PrimaryButton,
  QualityFrame,
  quality,
  SecondaryButton,
  Tick,
  type,
} from '@theme';
import { component, emoji, pages } from '@uikit';
import { UnlockRestaurantLv } from './decoration';

const state = pages('StateCtrl', 'locked', 'sold', 'used', 'owned', 'elsewhere');

const worth = pages('WorthCtrl', 'more', 'less');

const AttributeCell = component(
  <panel width={420} height={52}>
    <image name="Icon" width={48} height={48} />
    <text name="lbName" x={60} width={180} height={50} size={type.label} color={ink.soft} />
    <text name="lbValue" x={244} width={176} height={50} size={type.label} align="right" color={ink.dark} />
  </panel>,
);

/** One level of a piece of furniture, and the one thing the player can do with it. */
export const BuildingDetails = component(
  <Popup title="家具" spare={state.pick(140, 0, 140, 96, 0)} pages={[quality, state, worth]}>
    <panel width={768} height={392}>
      <QualityFrame width={320} height={392} />
      <box x={18} y={18} width={284} height={356} radius={24} fill={glass} />
      <panel greyed={state.pick(true, false)}>
        <image name="Icon" x={24} y={60} width={272} height={272} />
      </panel>
      <text name="lbName" x={348} width={420} height={92} size={type.heading} color={ink.dark} />
      <text name="lbDesc" x={348} y={104} width={420} height={144} size={type.body} color={ink.soft} />
      <list name="List" item={AttributeCell} x={348} y={256} width={420} height={52} />
      <Card x={348} y={316} width={420} height={76}>
        <image src={emoji('potted-plant')} x={18} y={8} width={58} height={58} />
        <text
          name="n51"
          x={82}
          width={332}
          height={74}
          text="环境 {former=}{score=0}"
          size={type.body}
          color={worth.pick(ink.good, ink.soft)}
        />
      </Card>
    </panel>
    <panel width={768} height={228}>
      <UnlockRestaurantLv name="UnlockRestaurantLv" x={124} y={16} when={state.is('locked')} />
      <Cost name="n34" x={204} when={state.is('sold')} />
      <PrimaryButton name="BtnBuy" text="购买" x={184} y={96} when={state.is('sold', 'elsewhere')} />
      <SecondaryButton name="BtnUse" text="使用" x={184} when={state.is('owned')} />
      <panel y={12} when={state.is('used')}>
        <Tick x={268} size={64} />
        <text x={348} width={260} height={64} text="使用中" size={type.heading} color={ink.good} />
      </panel>
      <text
        width={768}
        height={70}
        y={8}
        text="参加活动即可获得"
        size={type.body}
        align="center"
        color={ink.soft}
        when={state.is('elsewhere')}
      />
    </panel>
  </Popup>,
);
