/** @jsxImportSource @uikit */
import {
  Badge,
  Card,
  Counter,
  edge,
  font,
  ink,
  Popup,
  PriceButton,
  paper,
  rest,
  SecondaryButton,
  VideoButton,
} from '@theme';
import { component, emoji, pages } from '@uikit';
import { Gift } from './gift';

/**
 * Shared by the offers and the pop-up, so that a page has the same place in both. New kinds belong
 * at the end, or the numbers picked by position for the gems counter no longer fit.
 */
const kinds = ['none', 'gems', 'stamina', 'harvest', 'ideas', 'clovers', 'coins', 'expansion', 'water'] as const;
/**
 * The kind of a single offer; the pop-up has its own below.
 */
const goods = pages('GoodsType', ...kinds);
/**
 * Chooses one of three buttons that stand in the same place.
 */
const payment = pages('BuyType', 'video', 'money', 'gems');
/**
 * 'sold' greys the button and stops taps on it, and raises the amount from y 74 to 40 to make room
 * for the two lines on when it comes back.
 */
const stock = pages('StateCtrl', 'offered', 'sold');
/**
 * Shown only while the offer can be had, as the lines of a sold one take up the same room.
 */
const bonus = pages('FirstPurchase', 'yes', 'no');

/**
 * The box is 226 high in a panel of 250, which leaves 24 free under each offer. With the list's
 * margin of 14 above and below, one offer needs 250 + 28 = 278, the height that QuickShop gives
 * the list.
 */
export const QuickShopItem = component(
  <panel width={936} height={250} pages={[goods, payment, stock, bonus]}>
    <box width={936} height={226} radius={38} fill={paper} border={edge} shadow={rest} />
    <Card x={24} y={24} width={178} height={178}>
      <image name="icon" at={[20, 20, 138, 138]} />
    </Card>
    <text name="nums" at={[226, stock.pick(74, 40), 370, 70]} size={font.title} color={ink.dark} />
    <panel x={226} y={126} when={stock.is('sold')}>
      <text width={230} height={40} text="明天再来" size={font.label} color={ink.soft} />
      <text name="lbFreeRefreshTime" at={[0, 38, 230, 40]} size={font.label} color={ink.soft} />
    </panel>
    <panel x={226} y={146} when={[bonus.is('yes'), stock.is('offered')]}>
      <text
        name="lbFirstPurchase"
        width={230}
        height={50}
        text="首次购买 x{nums=0}"
        size={font.label}
        color={ink.good}
      />
    </panel>
    <panel x={620} y={54} greyed={stock.pick(false, true)} touchable={stock.pick(true, false)}>
      <VideoButton name="btnVideo" text="免费" width={284} height={112} when={payment.is('video')} />
      <PriceButton name="btnGem" icon={emoji('gem-stone')} width={284} height={112} when={payment.is('gems')} />
      <SecondaryButton name="btnPay" text="¥6" width={284} height={112} when={payment.is('money')} />
    </panel>
    <Badge x={16} y={-12} text="售罄" tone="calm" when={stock.is('sold')} />
  </panel>,
);

/**
 * Decides which counters are shown. For ideas, clovers and coins that counter is at x 60 and the
 * gems go to 420 beside it; for the other kinds the gems are alone at 240.
 */
const kind = pages('ShopType', ...kinds);
/** Whether a gift stands above the offers. */
const banner = pages('StateCtrl', 'gift', 'none');
/**
 * The height of a gift and the gap below it. With a gift the list starts at 724 and ends at 724 +
 * 278 = 1002, the height of the panel around it; without one the list starts at 0.
 */
const giftRoom = 696 + 28;

/** Offers for one thing that the player has run out of, under the counters that it is about. */
export const QuickShop = component(
  <Popup title="补给站" width={1000} gap={20} grow pages={[kind, banner]}>
    <panel width={780} height={76}>
      <Counter name="inspirations" item="INSPIRATION" x={60} when={kind.is('ideas')} />
      <Counter name="clovers" item="GARDEN_CURRENCY" x={60} when={kind.is('clovers')} />
      <Counter name="curCoins" item="COIN" x={60} when={kind.is('coins')} />
      <Counter name="gems" item="GEM" x={kind.pick(240, 240, 240, 240, 420, 420, 420, 240)} />
    </panel>
    <panel width={936} height={giftRoom + 278} grow>
      <panel width={936} height={banner.pick(giftRoom, 0)} grow>
        <Gift name="gift" when={banner.is('gift')} />
      </panel>
      <list name="list" item={QuickShopItem} at={[0, banner.pick(giftRoom, 0), 936, 278]} margin={14} />
    </panel>
  </Popup>,
);
