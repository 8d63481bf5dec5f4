/** @jsxImportSource @uikit */
// A journey: packing, being on the way, and the shop for both.
import {
  Card,
  Counter,
  edge,
  font,
  Goods,
  ground,
  ink,
  lift,
  Popup,
  PrimaryButton,
  QualityFrame,
  QuietButton,
  Restock,
  rest,
  rim,
  Screen,
  SideButton,
  tableQuality,
} from '@theme';
import { component, emoji, type ObjectProps, pages } from '@uikit';
import { tones } from '../../common_bundle/World/paint';
import { journey } from './road';

/**
 * In a slot of the bag, 'no' shows the plus sign and 'yes' the chosen item. The caption then moves
 * from 208 to 250 and shrinks from 70 to 46 in height, which leaves room for the item's name above
 * it.
 */
const filled = pages('StateCtrl', 'no', 'yes');
/**
 * Goes by the order of the pages in `tableQuality`: the first two share 普通, the third is 豪华.
 */
const grade = tableQuality.pick('普通', '普通', '豪华');

/** A place in the bag. */
const Slot = ({ text, ...own }: ObjectProps & { name: string; text: string }) => (
  <button {...own} width={264} height={312} pages={[filled, tableQuality]}>
    <panel when={filled.is('no')}>
      <box width={264} height={312} radius={36} fill={ink.white} border={edge} borderWidth={6} shadow={rest} />
      <box at={[72, 62, 120, 120]} radius={60} fill={ground.green} border={ink.white} />
      <box at={[104, 116, 56, 12]} radius={6} fill={ink.white} />
      <box at={[126, 94, 12, 56]} radius={6} fill={ink.white} />
    </panel>
    <panel when={filled.is('yes')}>
      <QualityFrame width={264} height={312} by={tableQuality} />
      <image name="icon" at={[42, 30, 180, 180]} />
      <text name="IbName" at={[2, 206, 260, 48]} size={font.label} align="center" color={ink.dark} />
    </panel>
    <text
      at={[14, filled.pick(208, 250), 236, filled.pick(70, 46)]}
      text={text}
      size={font.body}
      align="center"
      color={ink.soft}
    />
  </button>
);

/**
 * The frame is square and the name stands below it. The name is wider than the cell by 8 on both
 * sides, so with a gap of 24 in the list neighbouring names still keep 8 apart. Four cells and
 * three gaps make 4 * 216 + 3 * 24 = 936, the width of the head above.
 */
export const BagCell = component(
  <button width={216} height={272} pages={[filled, tableQuality]}>
    <QualityFrame width={216} height={216} by={tableQuality} />
    <image name="icon" at={[32, 22, 152, 152]} />
    <text at={[14, 14, 100, 40]} text={grade} size={font.small} color={ink.white} outline={ink.dark} />
    <text name="lbNums" at={[70, 160, 132, 48]} size={font.body} align="right" color={ink.white} outline={ink.dark} />
    <text name="IbName" at={[-8, 220, 232, 50]} size={font.label} align="center" color={ink.dark} />
  </button>,
);

/**
 * Swaps the list for the backpack with a hint. It has to be set along with the list, as an empty
 * list does not bring up the hint by itself.
 */
const bag = pages('BagCtrl', 'empty', 'filled');
/**
 * Seen only while the bag is empty, where it picks the sentence: 'free' asks to tap a slot and
 * choose something, 'taken' says all is packed.
 */
const places = pages('PlacesCtrl', 'free', 'taken');

/**
 * The banner is 560 high but clipped to 350 and moved up by 20, so its rows 20 to 370 are seen.
 * The frame is drawn after it, and the slots after the frame, so they overlap its lower edge by 28
 * (322 against 350). Three slots of 264 in a row of 840 leave gaps of 24. Their names end in 0, 1
 * and 3, so code that finds a slot by number cannot count straight on.
 */
export const Main = component(
  <Screen
    title="准备出发"
    pages={[bag, places]}
    buttons={
      <>
        <QuietButton name="btnTravelShop" text="旅行商店" icon={emoji('shopping-bags')} width={310} />
        <PrimaryButton name="btnStart" text="出发" width={330} height={132} />
        <QuietButton
          name="btnIllustrated"
          text="旅行手账"
          icon={emoji('notebook-with-decorative-cover')}
          width={310}
          dot="travel.illsut"
        />
      </>
    }
    head={
      <panel width={936} height={640}>
        <panel width={936} height={350} clip touchable={false}>
          <image src="common_bundle://Textures/Scenes/railway_summer_day_banner" cover at={[0, -20, 936, 560]} />
        </panel>
        <box width={936} height={350} border={ink.white} borderWidth={12} touchable={false} />
        <row x={48} y={322} width={840} justify="between">
          <Slot name="btnSelect0" text="便当" />
          <Slot name="btnSelect1" text="幸运物" />
          <Slot name="btnSelect3" text="幸运物" />
        </row>
        <SideButton name="btnDetails" icon={emoji('magnifying-glass-tilted-left')} text="详情" x={780} y={24} />
      </panel>
    }
    list={
      <>
        <list name="bagList" item={BagCell} columns={4} gap={24} margin={20} when={bag.is('filled')} />
        <panel width={936} height={500} when={bag.is('empty')}>
          <image src={emoji('backpack')} at={[368, 60, 200, 200]} alpha={0.8} />
          <text
            at={[108, 280, 720, 100]}
            text={places.pick('点一下上面的格子，挑点东西带上', '都装好了，可以出发了')}
            size={font.heading}
            align="center"
            color={ink.soft}
          />
        </panel>
      </>
    }
  />,
);

/**
 * `play` names a motion of `journey`, so renaming `daiji` there means changing it here. The frame
 * lies over the moving picture and takes no taps. The count `lbNums` is a sibling of the speed-up
 * button, not a part of it: it is found on the popup and lets taps through to the button beneath.
 * Both buttons at the bottom fit their row with 390 + 28 + 390 = 808 of 836.
 */
export const BeTraveling = component(
  <Popup title="旅行途中...">
    <panel width={836} height={560}>
      <panel width={836} height={560} clip>
        <skeleton name="anim" src={journey} play="daiji" width={836} height={560} touchable={false} />
      </panel>
      <box width={836} height={560} border={ink.white} borderWidth={12} touchable={false} />
    </panel>
    <Card width={836} height={96}>
      <text
        name="lbLeftTime"
        at={[20, 0, 796, 94]}
        text="剩余时间：{time=00:00:00}"
        size={font.heading}
        align="center"
        color={ink.dark}
      />
    </Card>
    <panel width={480} height={132}>
      <button name="btnUseSpeedUp" width={480} height={132}>
        <box width={480} height={132} radius={44} fill={tones.wood[2]} shadow={lift} />
        <box at={[4, 4, 472, 116]} radius={40} fill={ground.orange} />
        <image src="ui://Icons/icon_speed_up" at={[28, 14, 96, 96]} />
        <text
          at={[136, 8, 210, 108]}
          text="加速"
          size={font.title}
          align="center"
          color={ink.white}
          outline={rim.orange}
        />
      </button>
      <text
        name="lbNums"
        at={[350, 8, 110, 108]}
        text="x0"
        size={font.heading}
        align="center"
        color={ink.white}
        outline={rim.orange}
        touchable={false}
      />
    </panel>
    <row width={836} gap={28} justify="center">
      <QuietButton name="btnTravelShop" text="旅行商店" icon={emoji('shopping-bags')} width={390} height={112} />
      <QuietButton
        name="btnIllustrated"
        text="旅行手账"
        icon={emoji('notebook-with-decorative-cover')}
        width={390}
        height={112}
      />
    </row>
  </Popup>,
);

/**
 * Takes its quality from the same pages as the cells of the bag, so goods and belongings are
 * graded alike.
 */
export const TravelGoods = component(<Goods by={tableQuality} />);

/**
 * Decides which of the two ways to restock is offered; the texts beside the buttons do not depend
 * on it.
 */
const way = pages('RefreshCtrl', 'free', 'gems');

/**
 * The clock is a text of its own, replaced as a whole, with the fixed words beginning at 268, just
 * after its end at 262. The count of restocks left is a variable inside the sentence instead:
 * setting `count` keeps the words and the green colour around the number, while replacing the
 * whole text would lose both.
 */
export const TravelShop = component(
  <Screen
    title="旅行商店"
    pages={[way]}
    counters={
      <>
        <Counter name="coins" item="COIN" plus />
        <Counter name="gems" item="GEM" plus />
        <Counter name="tokens" item="LOVE_COIN" plus />
      </>
    }
    head={
      <Restock buttons={{ x: 612, y: 22, height: 104 }} free={way.is('free')} paid={way.is('gems')}>
        <text name="lbLeftTime" at={[92, 20, 170, 56]} text="00:00:00" size={font.body} color={ink.dark} />
        <text at={[268, 20, 330, 56]} text="后自动刷新商品" size={font.label} color={ink.soft} />
        <text
          name="lbLeftNums"
          at={[32, 82, 560, 50]}
          text="剩余次数：[color=#3a7820]{count=10}[/color]"
          size={font.label}
          color={ink.soft}
        />
      </Restock>
    }
    list={<list name="list" item={TravelGoods} columns={3} gap={24} margin={18} />}
  />,
);
