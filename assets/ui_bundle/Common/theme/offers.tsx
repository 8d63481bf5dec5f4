/** @jsxImportSource @uikit */
// What is sold: a single offer, and the goods of a shop.
import { Picture } from '@engine';
import { type Children, type Fill, type ObjectProps, type PanelProps, pages } from '@uikit';
import { ButtonBody } from './buttons';
import { edge, font, ground, ink, quality, qualityFrame, qualityGround, rest, rim, sand } from './ink';
import { RedDot } from './parts';
import type { Quality } from './quality';
import { VideoSign } from './video-sign';

const sunburst = new Picture(
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 912 300"><defs><linearGradient id="g" x2="0" y2="1"><stop stop-color="#ffb25a"/><stop offset="1" stop-color="#ffdf8f"/></linearGradient></defs>
<rect width="912" height="300" fill="url(#g)"/><g transform="translate(700 170)" fill="#fff6d6" opacity=".45">${Array.from({ length: 16 }, (_, ray) => `<path d="M0 0L-70 -900H70Z" transform="rotate(${ray * 22.5})"/>`).join('')}</g>
<path d="M0 262Q260 226 520 256T912 236V300H0Z" fill="#f2a03f" opacity=".55"/></svg>`,
  912,
  300,
);

/**
 * One thing for real money. Whatever a buyer asks stands in the order in which it is read: what it is, what is inside, how often and
 * how long, how much. Code may set the picture's `ground`, 912 × 300, and the `icon` before it.
 */
export const Offer = ({
  names,
  badge,
  inside,
  insideHeight,
  terms,
  price,
  ...own
}: PanelProps & {
  names: { ground: string; icon: string; title: string };
  /** On the picture's upper left corner. */
  badge?: Children;
  inside: Children;
  insideHeight: number;
  /** Below each other: how often, how long. */
  terms: Children;
  /** 360 wide. */
  price: Children;
}) => {
  const foot = 344 + insideHeight;
  return (
    <panel {...own} width={936} height={foot + 168}>
      <box width={936} height={foot + 168} radius={40} fill={ink.white} border={edge} shadow={rest} />
      <image name={names.ground} src={sunburst} cover at={[12, 12, 912, 300]} />
      <image name={names.icon} at={[584, 20, 292, 284]} />
      <text name={names.title} at={[44, 116, 520, 170]} size={64} color={ink.white} outline={rim.sign} />
      <box width={936} height={324} radius={[40, 14]} border={edge} borderWidth={14} touchable={false} />
      {badge}
      <panel x={28} y={344}>
        {inside}
      </panel>
      <box at={[28, foot + 8, 880, 4]} radius={2} fill={sand} />
      <panel x={40} y={foot + 20}>
        <column height={120} gap={8} justify="center" align="start">
          {terms}
        </column>
      </panel>
      <panel x={548} y={foot + 24}>
        {price}
      </panel>
    </panel>
  );
};

/** A ribbon on an offer's corner: why it is worth a look. Code may write its `title`, such as a discount. */
export const Ribbon = ({ text, ...place }: ObjectProps & { text: string }) => (
  <panel {...place} x={-10} y={30}>
    <box width={236} height={72} radius={[12, 30]} fill={ground.urgent} border={ink.white} shadow={rest} />
    <text
      name="title"
      at={[14, 0, 208, 70]}
      text={text}
      size={font.heading}
      align="center"
      color={ink.white}
      outline={rim.urgent}
    />
  </panel>
);

// Goods

const buy = pages('BuyCtrl', 'priced', 'video', 'free', 'watched', 'gone', 'payment');
const limited = pages('LimitCtrl', 'no', 'yes');
const tag = pages('ColorCtrl', 'red', 'orange');
/** Ordinary goods lie on cream: a whole shop of them is to look fresh. */
const shelfOf = (by: Quality) => by.pick<Fill>(['#fffdf6', '#ffe7bd'], ...qualityGround.values.slice(1));
const shelfRimOf = (by: Quality) => by.pick('#edc384', ...qualityFrame.values.slice(1));

/** An entry of a shop, three in a row. `tagText`: name of the text on its tag, where the shop has tags. */
export const Goods = ({ tagText, by = quality, ...own }: ObjectProps & { tagText?: string; by?: Quality }) => (
  <panel
    {...own}
    width={296}
    height={416}
    pages={[by, buy, limited]}
    moves={{ show: { time: 0.3, scale: [0.7, 1.04, 1] } }}
  >
    <box
      width={296}
      height={416}
      radius={30}
      fill={shelfOf(by)}
      border={shelfRimOf(by)}
      borderWidth={6}
      shadow={rest}
    />
    <box at={[16, 16, 264, 168]} radius={22} fill="#ffffffb0" />
    <panel greyed={buy.pick(false, false, false, true, true, false)}>
      <image name="icon" at={[72, 24, 152, 152]} floor={8} />
    </panel>
    <text
      name="lbNums"
      at={[130, 132, 142, 52]}
      size={font.heading}
      align="right"
      color={ink.white}
      outline={ink.dark}
    />
    <text name="lbName" at={[14, limited.pick(206, 186), 268, 72]} size={font.body} align="center" color={ink.dark} />
    <text
      name="lbLimitNum"
      at={[14, 256, 268, 42]}
      size={font.small}
      align="center"
      color={ink.dark}
      when={limited.is('yes')}
    />
    <BuyButton />
    {tagText && (
      <panel name="discount" x={-8} y={-14} pages={[tag]} touchable={false}>
        <box
          width={132}
          height={56}
          radius={[28, 10]}
          fill={tag.pick<Fill>(ground.urgent, ground.orange)}
          border={ink.white}
          shadow={rest}
        />
        <text
          name={tagText}
          at={[8, 0, 116, 54]}
          text="-20%"
          size={font.label}
          align="center"
          color={ink.white}
          outline={tag.pick(rim.urgent, rim.orange)}
        />
      </panel>
    )}
    <RedDot x={268} y={-12} />
  </panel>
);

const BuyButton = () => {
  const outline = buy.pick(rim.orange, rim.violet, rim.green, rim.slate, rim.slate, rim.orange);
  const letters = { y: 12, height: 66, size: 38, align: 'center', color: ink.white, outline } as const;
  return (
    <button name="btnBuy" at={[18, 300, 260, 98]}>
      <ButtonBody width={260} height={98} tone={buy.pick('orange', 'violet', 'green', 'slate', 'slate', 'orange')} />
      <panel x={16} y={13} when={buy.is('priced', 'video')}>
        <box width={62} height={62} radius={31} fill={ink.white} />
        <image name="icon" at={[7, 7, 48, 48]} when={buy.is('priced')} />
        <VideoSign x={7} y={7} when={buy.is('video')} />
      </panel>
      <text
        name="title"
        {...letters}
        x={buy.pick(84, 84, 16)}
        width={buy.pick(152, 152, 228)}
        when={buy.is('priced', 'video', 'watched', 'gone')}
      />
      <text {...letters} x={16} width={228} text="免费" when={buy.is('free')} />
      <text name="paymentTitle" {...letters} x={16} width={228} when={buy.is('payment')} />
    </button>
  );
};
