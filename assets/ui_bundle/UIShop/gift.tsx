/** @jsxImportSource @uikit */
// A gift for real money, and the pop-up that offers it alone.
import {
  font,
  ink,
  Medal,
  Offer,
  onward,
  Page,
  Popup,
  PrimaryButton,
  RedDot,
  RewardCell,
  Ribbon,
  sand,
  staffQuality,
} from '@theme';
import { component, emoji, type Paged, type PageTest, pages } from '@uikit';
import { VipCard } from './vip-card';

/**
 * One thing in the list of a 'things' gift. At 164 high, with a margin of 4 on both sides, it fits
 * the 184 that the inside has.
 */
export const GiftReward = component(<RewardCell size={164} />);

/** What else is in a gift that is mainly about one thing. */
export const GiftExtra = component(
  <button width={190} height={56}>
    <image name="icon" width={56} height={56} />
    <text name="lbNums" at={[62, 0, 128, 56]} text="x1" size={font.body} color={ink.dark} />
  </button>,
);

/**
 * The payment button and lbSoldOut take turns by this page, so one of the two is there at a time.
 */
const purchase = pages('PurchaseCtrl', 'sold', 'open');
/**
 * What the gift is mainly about. 'things' shows its whole content in one list; the other five show
 * a story, and put what else is in the gift into extras. The order matters to the width of
 * lbSkillDesc, which is picked by position: the third number, 406, is for 'outfit'.
 */
const body = pages('GiftCtrl', 'things', 'staff', 'outfit', 'diner', 'dish', 'flower');

/**
 * A paragraph on a sand ground. The text is set in by 24 at both sides, so it is 48 narrower than
 * the box: 880 gives 832, and 406 gives 358. A width that depends on a page isn't a number and
 * can't be subtracted from, so it goes through map instead.
 */
const Story = ({ name, width = 880, when }: { name: string; width?: Paged<number>; when: PageTest }) => (
  <panel when={when}>
    <box at={[0, 2, width, 168]} radius={32} fill={sand} />
    <text
      name={name}
      at={[24, 2, typeof width === 'number' ? width - 48 : width.map((room) => room - 48), 166]}
      size={font.body}
      color={ink.dark}
    />
  </panel>
);
/**
 * Starts at x 560, to the right of the staff story, which is 540 wide. The number ends at 216 +
 * 104 = 320 within the row, so the row fills the inside up to 880.
 */
const Score = (p: { name: string; y: number; text: string; when: PageTest }) => (
  <panel x={560} y={p.y} when={p.when}>
    <image src={emoji('bellhop-bell')} width={52} height={52} />
    <text at={[60, 0, 140, 52]} text={p.text} size={font.label} color={ink.soft} />
    <text name={p.name} at={[216, 0, 104, 52]} text="{score=0}" size={font.body} color={ink.good} />
  </panel>
);

/** What an outfit makes of somebody: without it at the left, with it at the right. */
const Growth = (p: { names: readonly [string, string]; y: number; text: string }) => (
  <panel y={p.y}>
    <text width={142} height={52} text={p.text} size={font.label} color={ink.soft} />
    <text name={p.names[0]} at={[148, 0, 110, 52]} text="{score=0}" size={font.body} align="center" color={ink.dark} />
    <image src={onward} at={[270, 10, 36, 32]} />
    <text name={p.names[1]} at={[318, 0, 130, 52]} text="{score=0}" size={font.body} align="center" color={ink.good} />
  </panel>
);

/**
 * Fills the places that Offer has for the inside, the terms and the price, and lets body and
 * purchase choose what is seen there. An outfit has the story at 406 wide and the growth from x
 * 430 on; its two medals stand over the middles of the number columns, for example 169 + 34 = 203
 * = 148 + 55. Mind the names: StaffFuwufen1 and 2 are two different scores, while Fuwufen1 and 2
 * are one score before and after, as are 3 and 4. The quality medal and the red dot have a
 * negative y to stand above the inside, over the upper part of the offer.
 */
export const Gift = component(
  <Offer
    pages={[purchase, body]}
    names={{ ground: 'BgIcon', icon: 'GiftIcon', title: 'lbName' }}
    badge={<Ribbon name="compHot" text="超值" when={body.is('things', 'diner')} />}
    insideHeight={184}
    inside={
      <>
        <list
          name="list"
          item={GiftReward}
          horizontal
          width={880}
          height={184}
          gap={14}
          margin={4}
          when={body.is('things')}
        />
        <Story name="lbStaffDesc" width={540} when={body.is('staff')} />
        <Story name="lbSkillDesc" width={body.pick(880, 880, 406, 880)} when={body.is('outfit', 'diner')} />
        <Story name="lbDishDesc" when={body.is('dish', 'flower')} />
        <Score name="StaffFuwufen1" y={20} text="入职服务" when={body.is('staff')} />
        <Score name="StaffFuwufen2" y={96} text="满星服务" when={body.is('staff')} />
        <panel x={430} when={body.is('outfit')}>
          <Medal name="lbStaffCurQuality" by={staffQuality} x={169} y={-4} size={68} />
          <image src={onward} at={[270, 14, 36, 32]} />
          <Medal name="lbStaffNextQuality" by={staffQuality} x={349} y={-4} size={68} />
          <Growth names={['Fuwufen1', 'Fuwufen2']} y={68} text="入职服务" />
          <Growth names={['Fuwufen3', 'Fuwufen4']} y={124} text="满星服务" />
        </panel>
        <panel x={12} y={-326} when={body.is('staff', 'outfit')}>
          <Medal name="comStaffQuality" by={staffQuality} size={104} />
        </panel>
        <RedDot x={870} y={-350} />
      </>
    }
    terms={
      <>
        <list
          name="extras"
          item={GiftExtra}
          horizontal
          width={480}
          height={56}
          gap={10}
          when={body.is('staff', 'outfit', 'diner', 'dish', 'flower')}
        />
        <text name="lbLimit" width={440} height={56} size={font.body} color={ink.soft} />
      </>
    }
    price={
      <>
        <PrimaryButton name="BtnPayment" width={360} when={purchase.is('open')} />
        <text
          name="lbSoldOut"
          width={360}
          height={112}
          size={font.heading}
          align="center"
          color={ink.soft}
          when={purchase.is('sold')}
        />
      </>
    }
  />,
);

/**
 * Which tab is chosen. The tabs set it themselves through selects.
 */
const shelf = pages('TabCtrl', 'super', 'help');

/**
 * Both tabs share one list, and nothing but the tabs depends on shelf, so the list has to be
 * filled anew when the tab changes.
 */
export const PageGift = component(
  <Page
    pages={[shelf]}
    tabs={[
      { name: 'tabSuper', text: '超值礼包', selects: shelf.is('super'), dot: 'shop.gift.super' },
      { name: 'tabHelp', text: '助力礼包', selects: shelf.is('help'), dot: 'shop.gift.help' },
    ]}
    list={<list name="list" item={Gift} gap={28} margin={16} />}
  />,
);

/**
 * 'card' and 'trial' both show the same VipCard; a trial adds the line about its days below it.
 */
const offer = pages('TypeCtrl', 'gift', 'card', 'trial');

/**
 * The panel is always 696 high, the height of a gift, and spare takes off what the other pages
 * leave empty. A card keeps 696 - 184 = 512. A trial keeps 696 - 100 = 596, since its line of text
 * goes from 526 to 590. A change in the height of the card or of that line needs new numbers in
 * spare.
 */
export const PaiLian = component(
  <Popup title="特别推荐" host="ui://Icons/staff_1004" width={1000} spare={offer.pick(0, 184, 100)} pages={[offer]}>
    <panel width={936} height={696}>
      <Gift name="gift" when={offer.is('gift')} />
      <VipCard name="vip" when={offer.is('card', 'trial')} />
      <text
        name="day"
        at={[0, 526, 936, 64]}
        text="体验{nums=1}天，每人一次"
        size={font.heading}
        align="center"
        color={ink.good}
        when={offer.is('trial')}
      />
    </panel>
  </Popup>,
);
