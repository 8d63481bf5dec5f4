/** @jsxImportSource @uikit */
// Gems: one small heap a day for nothing, larger ones for money.
import { edge, font, ground, ink, Page, PrimaryButton, rest, rim, SecondaryButton, sand } from '@theme';
import { component, emoji, pages } from '@uikit';

/**
 * How the pack is got. It chooses between the free and the paid button, and the free pack also
 * gets a clock.
 */
const payment = pages('BuyType', 'free', 'money');
/**
 * Whether today's free heap is still there: 'free' shows the button, 'other' the grey text in its
 * place. It has no effect on a pack for money, whose panel does not look at it.
 */
const state = pages('StateCtrl', 'free', 'other');
/**
 * Only matters together with 'money', for the ribbon with the extra gems.
 */
const first = pages('FirstPurchase', 'yes', 'no');

/**
 * A free pack needs a line for the clock at y 314, so lbNums goes up from 276 to 252 and ends at
 * 312, just above it. The ribbon and the gift badge are not touchable, so that they don't take
 * taps meant for what lies under them. The badge needs both 'free' pages, so it goes away once the
 * heap is taken.
 */
export const GemPack = component(
  <panel width={456} height={480} pages={[payment, state, first]}>
    <box width={456} height={480} radius={36} fill={ground.cream} border={edge} borderWidth={6} shadow={rest} />
    <box at={[18, 18, 420, 230]} radius={26} fill={sand} />
    <image name="icon" at={[118, 20, 220, 220]} />
    <text
      name="lbNums"
      at={[24, payment.pick(252, 276), 408, 60]}
      text="{nums=0}钻石"
      size={font.heading}
      align="center"
      color={ink.dark}
    />
    <panel x={128} y={314} when={payment.is('free')}>
      <image src={emoji('alarm-clock')} at={[0, 3, 36, 36]} />
      <text name="lbLeftTime" at={[48, 0, 152, 42]} text="00:00:00" size={font.small} color={ink.soft} />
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
            size={font.body}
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
        at={[14, 0, 222, 62]}
        text="首次得{nums=0}"
        size={font.body}
        align="center"
        color={ink.white}
        outline={rim.urgent}
      />
    </panel>
    <panel x={396} y={-12} when={[payment.is('free'), state.is('free')]} touchable={false}>
      <box width={48} height={48} radius={24} fill={ground.orange} border={ink.white} shadow={rest} />
      <image src={emoji('wrapped-gift')} at={[8, 7, 32, 32]} />
    </panel>
  </panel>,
);

/**
 * Two packs and the gap are 2 * 456 + 24 = 936. The margin of 18 leaves room for the badge, which
 * stands 12 above its pack.
 */
export const PageCurrency = component(
  <Page list={<list name="list" item={GemPack} columns={2} gap={24} margin={18} />} />,
);
