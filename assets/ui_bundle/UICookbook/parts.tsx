/** @jsxImportSource @uikit */
// What the windows about dishes share.
import { Button, edge, font, ground, ink, PortraitGround, QualityFrame, rest, rim, Stars, Status, sand } from '@theme';
import {
  type Children,
  emoji,
  type ObjectProps,
  type PageSet,
  type PageTest,
  type PanelProps,
  pages,
  type Source,
  selected,
} from '@uikit';

/** Price, taste: a picture and a number. */
export const Fact = ({ icon, width = 112, ...place }: ObjectProps & { name: string; icon: Source; width?: number }) => (
  <panel {...place} width={width} height={44}>
    <image src={icon} at={[0, 3, 38, 38]} />
    <text name="lbNums" at={[44, 0, width - 44, 43]} text="0" size={font.label} color={ink.dark} />
  </panel>
);

/** One of several things of which one holds: a filter, an order. */
export const Choice = ({
  text,
  width,
  height = 64,
  ...own
}: ObjectProps & { text: string; width: number; height?: number; selects: PageTest }) => (
  <button {...own} width={width} height={height}>
    <box
      width={width}
      height={height}
      radius={height / 2}
      fill={selected.pick<string | readonly [string, string]>(ink.white, ground.gold)}
      border={selected.pick(edge, rim.gold)}
    />
    <text
      at={[14, 0, width - 28, height - 2]}
      text={text}
      size={font.label}
      align="center"
      color={selected.pick<string>(ink.soft, ink.dark)}
    />
  </button>
);

export const cell = { width: 456, height: 268 };
/** What stands below the two facts of a dish. */
export const below = { x: 212, y: 156, width: 226 };

/** Picture and stars at the left; name, price and taste beside them. `icon`: name of the picture. */
export const DishFace = ({
  icon,
  stars,
  greyed,
  children,
  ...own
}: PanelProps & { icon: string; stars: PageSet<number>; children: Children }) => (
  <button {...own} {...cell}>
    <QualityFrame {...cell} paper />
    <PortraitGround x={18} y={18} width={180} height={180} />
    <panel greyed={greyed}>
      <image name={icon} at={[28, 28, 160, 160]} />
    </panel>
    <Stars by={stars} size={34} x={23} y={210} />
    <text name="lbName" at={[212, 16, 226, 78]} size={font.body} color={ink.dark} />
    <Fact name="Price" icon={emoji('coin')} x={212} y={100} width={122} />
    <Fact name="Taste" icon={emoji('face-savoring-food')} x={338} y={100} width={100} />
    {children}
  </button>
);

/** The gems that wait for whoever has a new dish; a tap on the cell takes them. */
export const FirstReward = ({ when }: { when: readonly PageTest[] }) => (
  <panel name="unlockReward" at={[below.x, 160, below.width, 88]} when={when} touchable={false}>
    <box width={below.width} height={84} radius={32} fill={ground.green} border={rim.green} shadow={rest} />
    <text
      at={[16, 0, 86, 82]}
      text="领取｜小按钮"
      size={font.body}
      align="center"
      color={ink.white}
      outline={rim.green}
    />
    <image src={emoji('gem-stone')} at={[108, 16, 50, 50]} />
    <text name="lbNums" at={[162, 0, 56, 82]} text="5" size={font.body} color={ink.white} outline={rim.green} />
  </panel>
);

export const Missing = ({ text, ...place }: ObjectProps & { text?: string }) => (
  <panel {...place}>
    <Status is="locked" text={text} width={below.width} />
  </panel>
);

const buy = pages('BuyCtrl', 'priced', 'elsewhere');

/**
 * What a dish or a guest costs. As it stands here, before code writes a price, it leads to what is not sold for a currency; so does
 * its second page.
 */
export const Unlock = ({ name, width, ...place }: ObjectProps & { name: string; width: number }) => (
  <panel {...place}>
    <Button
      name={name}
      pages={[buy]}
      tone={buy.pick('orange', 'green')}
      icon={emoji('wrapped-gift')}
      iconWhen={buy.is('priced')}
      text={buy.pick('去获取', '去获取')}
      width={width}
      height={88}
    />
  </panel>
);

const tag = pages('ColorCtrl', 'red', 'orange');

/** A price that is lower than usual. Hidden until code shows it. */
export const Discount = (place: ObjectProps) => (
  <panel name="discount" {...place} pages={[tag]} visible={false} touchable={false}>
    <box
      width={132}
      height={54}
      radius={[28, 10]}
      fill={tag.pick<readonly [string, string]>(ground.urgent, ground.orange)}
      border={ink.white}
      shadow={rest}
    />
    <text
      name="n1"
      at={[8, 0, 116, 52]}
      text="-20%"
      size={font.label}
      align="center"
      color={ink.white}
      outline={tag.pick(rim.urgent, rim.orange)}
    />
  </panel>
);

const full = pages('stateCtrl', 'growing', 'full');

/** How practised the cooks are in a dish. */
export const Mastery = ({ width, ...place }: ObjectProps & { width: number }) => (
  <bar name="barExp" {...place} width={width} height={40} pages={[full]}>
    <box width={width} height={40} radius={20} fill={sand} border={edge} borderWidth={3} />
    <box
      name="bar"
      at={[4, 4, width - 8, 32]}
      radius={16}
      fill={full.pick<readonly [string, string]>(ground.green, ground.orange)}
    />
    <text
      name="title"
      width={width}
      height={39}
      text="{value=0}/{max=0}"
      size={font.small}
      align="center"
      color={ink.white}
      outline={rim.wood}
      when={full.is('growing')}
    />
    <text
      width={width}
      height={39}
      text="已满级"
      size={font.small}
      align="center"
      color={ink.white}
      outline={rim.orange}
      when={full.is('full')}
    />
  </bar>
);
