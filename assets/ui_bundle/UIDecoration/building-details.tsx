/** @jsxImportSource @uikit */
import {
  Card,
  Cost,
  font,
  glass,
  ink,
  Popup,
  PrimaryButton,
  QualityFrame,
  quality,
  SecondaryButton,
  Tick,
} from '@theme';
import { component, emoji, pages } from '@uikit';
import { UnlockRestaurantLv } from './decoration';

/**
 * Decides what stands under the piece: the level needed, cost and BtnBuy, a tick, BtnUse, or a
 * hint with BtnBuy. The five values of spare follow this order. They are 0 for sold and elsewhere,
 * where BtnBuy sits at y 96 below another line, and 96 for owned, where BtnUse sits at y 0 with
 * nothing above it. Moving a button means changing its spare as well.
 */
const state = pages('StateCtrl', 'locked', 'sold', 'used', 'owned', 'elsewhere');

/**
 * Only colours the line about the surroundings: good for more, soft for less.
 */
const worth = pages('WorthCtrl', 'more', 'less');

/**
 * One line of List, which is 420 by 52 just like the cell, so a single attribute is in view at a
 * time. The name ends at 240 and the value, set to the right, begins at 244.
 */
const AttributeCell = component(
  <panel width={420} height={52}>
    <image name="Icon" width={48} height={48} />
    <text name="lbName" at={[60, 0, 180, 50]} size={font.label} color={ink.soft} />
    <text name="lbValue" at={[244, 0, 176, 50]} size={font.label} align="right" color={ink.dark} />
  </panel>,
);

/** One level of a piece of furniture, and the one thing the player can do with it. */
export const BuildingDetails = component(
  <Popup title="家具" spare={state.pick(140, 0, 140, 96, 0)} pages={[quality, state, worth]}>
    <panel width={768} height={392}>
      <QualityFrame width={320} height={392} />
      <box at={[18, 18, 284, 356]} radius={24} fill={glass} />
      <panel greyed={state.pick(true, false)}>
        <image name="Icon" at={[24, 60, 272, 272]} />
      </panel>
      <text name="lbName" at={[348, 0, 420, 92]} size={font.heading} color={ink.dark} />
      <text name="lbDesc" at={[348, 104, 420, 144]} size={font.body} color={ink.soft} />
      <list name="List" item={AttributeCell} at={[348, 256, 420, 52]} />
      <Card x={348} y={316} width={420} height={76}>
        <image src={emoji('potted-plant')} at={[18, 8, 58, 58]} />
        <text
          name="n51"
          at={[82, 0, 332, 74]}
          text="环境 {former=}{score=0}"
          size={font.body}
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
        <text at={[348, 0, 260, 64]} text="使用中" size={font.heading} color={ink.good} />
      </panel>
      <text
        at={[0, 8, 768, 70]}
        text="金币买不到，去看看哪里有"
        size={font.body}
        align="center"
        color={ink.soft}
        when={state.is('elsewhere')}
      />
    </panel>
  </Popup>,
);
