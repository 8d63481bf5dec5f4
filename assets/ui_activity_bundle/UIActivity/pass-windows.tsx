/** @jsxImportSource @uikit */
// Buying the pass of an event, and levels of it.
import {
  Button,
  Card,
  Counter,
  edge,
  font,
  ground,
  ink,
  Popup,
  PriceButton,
  QuietButton,
  rest,
  rim,
  type Season,
  Tick,
} from '@theme';
import { type Children, component, emoji, type PanelProps, pages } from '@uikit';

/**
 * Tells the events apart on a prize. `kind` below bears the same controller name but has other
 * pages, those of the two passes.
 */
const event = pages('TypeCtrl', 'summer', 'sakura');

/** What the pass holds, at a glance. */
export const PassPrize = component(
  <button width={190} height={244} pages={[event]}>
    <box width={190} height={170} radius={30} fill={ink.white} border={edge} shadow={rest} />
    <image name="icon" at={[30, 12, 130, 130]} />
    <text name="nums" at={[12, 118, 166, 48]} size={font.body} align="right" color={ink.white} outline={ink.dark} />
    <text name="name" at={[0, 174, 190, 70]} size={font.small} align="center" color={ink.dark} />
  </button>,
);

/**
 * The place of the price on a card: it ends at 552 + 226 = 778, as far from the right edge as the
 * picture is from the left. The sign that the pass is owned takes its `x` from here too, so the
 * two change places without a jump.
 */
const price = { x: 552, width: 226, height: 108 };

/** One of the two passes: the whole card is the button. `price` stands at its right, level with its picture. */
const Pass = ({
  icon,
  title,
  fine,
  height,
  children,
  ...own
}: PanelProps & { name: string; icon: string; title: string; fine: boolean; height: number; children: Children }) => (
  <button {...own} width={800} height={height}>
    <box
      width={800}
      height={height}
      radius={40}
      fill={fine ? ground.ready : ground.rare}
      border={fine ? rim.gold : rim.rare}
      borderWidth={6}
      shadow={rest}
    />
    <image src={`ui://Icons/${icon}`} at={[22, 22, 150, 150]} />
    <text at={[190, 24, 320, 60]} text={title} size={font.heading} color={ink.dark} />
    {children}
  </button>
);

/**
 * With `end` the line is halved: the dates of the event at the left, the end of the sale at the
 * right. Without it there is no `lbDate`, and the end of the sale is centred over the full 800.
 */
const Dates = (p: { end?: boolean }) => (
  <panel width={800} height={48}>
    {p.end && <text name="lbDate" width={400} height={46} size={font.label} color={ink.soft} />}
    <text
      name="lbBuyEndTime"
      at={[p.end ? 400 : 0, 0, p.end ? 400 : 800, 46]}
      size={font.label}
      align={p.end ? 'right' : 'center'}
      color={ink.soft}
    />
  </panel>
);

/**
 * The names go from finer to plainer, like the cards in both windows.
 */
const kind = pages('TypeCtrl', 'advanced', 'basic');
/**
 * 'no' shows the button with the price, 'yes' the tick in its place.
 */
const owned = pages('BuyCtrl', 'no', 'yes');

/**
 * The height of 46 is counted on by `PassCard`, which gives its list 46 for each line, and the
 * width of 352 is that of the list. Change them together.
 */
export const PassPoint = component(
  <panel width={352} height={46}>
    <Tick y={6} size={34} />
    <text name="lbDesc" at={[44, 0, 308, 44]} size={font.label} color={ink.dark} />
  </panel>,
);

/** Tells what it brings, and whether it is owned. Before the finer one stands an outfit that belongs to it alone. */
const PassCard = (p: {
  /**
   * Goes to the card itself, since the whole card is a button; the button within is `btnBuy` on
   * either card.
   */
  name: string;
  icon: string;
  title: string;
  /**
   * Chooses the colours of the card and its price, and adds the `bonus` button over the lower part
   * of the picture.
   */
  fine: boolean;
  /**
   * How many points the card has room for. It sizes the list but doesn't fill it.
   */
  lines: number;
  /**
   * Stands under the points and the picture, and adds 260 to the height of the card.
   */
  children?: Children;
}) => {
  // Where the points end, with some air. Three lines give 92 + 138 + 20 = 250 and two give 204;
  // one would give 158, so 196 takes over to keep the picture inside. With children a card of two
  // lines is 204 + 260 = 464 high, and they begin at 204, so a list of 244 leaves 16 below it.
  const below = 92 + p.lines * 46 + 20;
  return (
    <Pass {...p} height={Math.max(196, below) + (p.children ? 260 : 0)} pages={[kind, owned]}>
      <list name="descList" item={PassPoint} at={[190, 88, 352, p.lines * 46]} />
      <Button
        name="btnBuy"
        tone={owned.pick(p.fine ? 'orange' : 'green', 'slate')}
        text="¥0"
        {...price}
        y={46}
        when={owned.is('no')}
      />
      <panel x={price.x} y={60} when={owned.is('yes')}>
        <Tick x={4} y={6} size={60} />
        <text at={[76, 0, 150, 72]} text="已激活" size={font.heading} color={ink.good} />
      </panel>
      {p.fine && (
        <button name="bonus" at={[44, 118, 118, 118]}>
          <image name="icon" width={118} height={118} />
        </button>
      )}
      <panel y={Math.max(196, below)}>{p.children}</panel>
    </Pass>
  );
};

/**
 * The prizes stand above both cards here. Four of them fill the row: 4 × 190 + 3 × 13 = 799 of
 * 800.
 */
export const PassDetailSummer = component(
  <Popup title="夏日通行证" dress="summer">
    <panel width={800} height={244}>
      <list name="list" item={PassPrize} width={800} height={244} horizontal gap={13} />
    </panel>
    <PassCard name="btnBuyAdvancedPass1" icon="icon_summer_pass_plus" title="豪华通行证" fine lines={3} />
    <PassCard name="btnBuyBasicPass1" icon="icon_summer_pass" title="基础通行证" fine={false} lines={2} />
    <Dates end />
  </Popup>,
);

/**
 * The prizes belong to the basic card here, so they are its children. Three take 3 × 190 + 2 × 13
 * = 596, and beginning at 102 centres them in 800.
 */
export const PassDetailSakura = component(
  <Popup title="樱花通行证" dress="sakura">
    <PassCard name="btnBuyAdvancedPass1" icon="icon_sakura_pass_plus" title="豪华通行证" fine lines={3} />
    <PassCard name="btnBuyBasicPass1" icon="icon_sakura_pass" title="基础通行证" fine={false} lines={2}>
      <list name="rewardList" item={PassPrize} at={[102, 0, 596, 244]} horizontal gap={13} />
    </PassCard>
    <Dates />
  </Popup>,
);

// Levels

const Buy = (p: { dress: Season; icon: string; text: string }) => (
  <Popup title="购买等级" dress={p.dress}>
    <Counter name="compGem" item="GEM" />
    <panel width={780} height={300}>
      <Card width={780} height={300} />
      <image src={`ui://Icons/${p.icon}`} at={[60, 40, 220, 220]} />
      <text at={[310, 36, 420, 60]} text={p.text} size={font.heading} color={ink.soft} />
      <text name="lbContent" at={[310, 88, 420, 124]} size={96} color={ink.dark} />
      <text name="lbNow" at={[310, 214, 420, 50]} text="现在{nums=0}级" size={font.body} color={ink.soft} />
    </panel>
    <panel name="compNums" width={780} height={120}>
      <QuietButton name="btnMin" text="最少" width={150} height={112} />
      <QuietButton name="btnSub" text="-" x={170} width={112} height={112} />
      <box at={[302, 4, 176, 100]} radius={36} fill={ink.white} border={edge} />
      <text name="nums" at={[310, 4, 160, 98]} text="1" size={64} align="center" color={ink.dark} />
      <QuietButton name="btnAdd" text="+" x={498} width={112} height={112} />
      <QuietButton name="btnMax" text="买满" x={630} width={150} height={112} />
    </panel>
    <PriceButton name="btnBuy" icon={emoji('gem-stone')} width={440} height={128} />
  </Popup>
);
/**
 * The two windows differ in dress, icon and caption; the names within are shared, so the same code
 * can serve both. The row that sets the number fills its 780 with gaps of 20 between its five
 * parts, so widening one means moving those after it.
 */
export const BuyPassExp = component(<Buy dress="summer" icon="icon_summer_pass" text="买完就到" />);
export const BuyPassExpSakura = component(<Buy dress="sakura" icon="icon_sakura_pass" text="一下提升" />);
