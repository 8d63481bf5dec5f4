/** @jsxImportSource @uikit */
// Gems: one small heap a day for nothing, larger ones for money.
import { edge, ground, ink, Page, PrimaryButton, rest, rim, SecondaryButton, sand, type } from '@theme';
import { component, emoji, pages } from '@uikit';

const payment = pages('BuyType', 'free', 'money');
const state = pages('StateCtrl', 'free', 'other');
const first = pages('FirstPurchase', 'yes', 'no');

export const GemPack = component(
  <panel width={456} height={480} pages={[payment, state, first]}>
    <box width={456} height={480} radius={36} fill={ground.cream} border={edge} borderWidth={6} shadow={rest} />
    <box x={18} y={18} width={420} height={230} radius={26} fill={sand} />
    <image name="icon" x={118} y={20} width={220} height={220} />
    <text
      name="lbNums"
      x={24}
      y={payment.pick(252, 276)}
      width={408}
      height={60}
      text="{nums=0}钻石"
      size={type.heading}
      align="center"
      color={ink.dark}
    />
    <panel x={128} y={314} when={payment.is('free')}>
      <image src={emoji('alarm-clock')} y={3} width={36} height={36} />
      <text name="lbLeftTime" x={48} width={152} height={42} text="00:00:00" size={type.small} color={ink.soft} />
    </panel>
    <panel x={68} y={362}>
      <panel when={payment.is('money')}>
        <PrimaryButton name="btnBuy" text="¥6" width={320} height={100} />
      </panel>
      <panel when={payment.is('free')}>
        <panel greyed={state.pick(false, true)}>
          <SecondaryButton name="btnFreeGet" text="免费领取" width={320} height={100} when={state.is('free')} />
          <text
            width={320}
            height={92}
            text="已领取"
            size={type.body}
            align="center"
            color={ink.soft}
            when={state.is('other')}
          />
        </panel>
      </panel>
    </panel>
    <panel x={-10} y={30} when={[payment.is('money'), first.is('yes')]} touchable={false}>
      <box width={250} height={64} radius={[12, 28]} fill={ground.urgent} border={ink.white} shadow={rest} />
      <text
        name="lbFirstPurchase"
        x={14}
        width={222}
        height={62}
        text="首次得{nums=0}"
        size={type.body}
        align="center"
        color={ink.white}
        outline={rim.urgent}
      />
    </panel>
    <panel x={396} y={-12} when={[payment.is('free'), state.is('free')]} touchable={false}>
      <box width={48} height={48} radius={24} fill={ground.orange} border={ink.white} shadow={rest} />
      <image src={emoji('wrapped-gift')} x={8} y={7} width={32} height={32} />
    </panel>
  </panel>,
);

export const PageCurrency = component(
  <Page list={<list name="list" item={GemPack} columns={2} gap={24} margin={18} />} />,
);
