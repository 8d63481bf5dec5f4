/** @jsxImportSource @uikit */
// Where the flowers lie until somebody orders them.
import {
  Button,
  Card,
  Counter,
  Empty,
  edge,
  font,
  groove,
  ground,
  ink,
  Popup,
  PriceButton,
  PrimaryButton,
  rest,
  rim,
  Screen,
  StatLine,
  Status,
  sand,
} from '@theme';
import { component, emoji, type Fill, pages } from '@uikit';
import { Gift } from './gift';

/**
 * Three of these fill a row of list1: 3 × 296 plus two gaps of 24 makes 936, the width of the foot
 * as well. A change of the width here needs another gap or column count there.
 */
export const StoredCell = component(
  <button width={296} height={326}>
    <box width={296} height={326} radius={32} fill={ground.cream} border={edge} borderWidth={6} shadow={rest} />
    <image name="icon" at={[48, 16, 200, 200]} />
    <text name="lbName" at={[14, 212, 268, 48]} size={font.label} align="center" color={ink.dark} />
    <text name="lbNums" at={[14, 258, 268, 52]} text="x0" size={font.heading} align="center" color={ink.good} />
  </button>,
);

/**
 * Decides the foot of the pot. On 'yes' the Status stands there; on 'no' come lbGift, BtnUnlock
 * and the discount tag. lbGift and BtnUnlock take up the same strip, from about y 404 to 490, and
 * share one test, so this page alone does not choose between the two.
 */
const owned = pages('LockCtrl', 'yes', 'no');
/**
 * Handed to the pages of BtnUnlock, not to those of the cell as owned and tag's panel are kept
 * apart too: code that looks for BuyCtrl finds it on the button.
 */
const price = pages('BuyCtrl', 'priced');
/**
 * Fill and outline are both picked from this one controller, so they change together: 'red' gives
 * ground.urgent with rim.urgent, 'orange' gives ground.orange with rim.orange. The values in pick
 * follow the order of the names here.
 */
const tag = pages('ColorCtrl', 'red', 'orange');

/** A kind of flower that is bought, in its pot on a shelf. */
export const PotCell = component(
  <button width={456} height={504} pages={[owned]}>
    <box width={456} height={504} radius={36} fill={ground.better} border={rim.better} borderWidth={6} shadow={rest} />
    <panel>
      <image name="icon" at={[113, 8, 230, 230]} />
      <image name="pot" at={[142, 200, 172, 155]} />
    </panel>
    <text name="lbName" at={[16, 352, 424, 50]} size={font.body} align="center" color={ink.dark} />
    <panel x={138} y={430} when={owned.is('yes')}>
      <Status is="owned" width={180} />
    </panel>
    <text
      name="lbGift"
      at={[110, 408, 236, 76]}
      text="礼包中获得"
      size={font.label}
      align="center"
      color={ink.soft}
      when={owned.is('no')}
    />
    <PriceButton name="BtnUnlock" x={88} y={404} width={280} height={86} pages={[price]} when={owned.is('no')} />
    <panel name="discount" x={-8} y={-12} pages={[tag]} touchable={false} when={owned.is('no')}>
      <box
        width={140}
        height={60}
        radius={[28, 10]}
        fill={tag.pick<Fill>(ground.urgent, ground.orange)}
        border={ink.white}
        shadow={rest}
      />
      <text
        name="title"
        at={[8, 0, 124, 58]}
        text="-20%"
        size={font.label}
        align="center"
        color={ink.white}
        outline={tag.pick(rim.urgent, rim.orange)}
      />
    </panel>
  </button>,
);

/**
 * The first two tabs share list1 and its StoredCell, so that list has to be filled anew between
 * them. 'kinds' switches to list2, whose cells are larger: 2 × 456 plus a gap of 24 is again 936.
 */
const tab = pages('TabCtrl', 'flowers', 'things', 'kinds');
/**
 * Does not depend on the tab: 'none' shows the same Empty on each of the three. The lists do not
 * test it, so an empty list stays in place behind the words.
 */
const content = pages('ContentCtrl', 'some', 'none');
/**
 * Sits on ProgressBar itself and colours the part named bar: green for 'fits', urgent for 'full'.
 * That part is 492 wide and starts at 4, which leaves 4 of the 500 wide groove at either end.
 */
const room = pages('TypeCtrl', 'fits', 'full');
/**
 * On 'largest' btnAdd changes its words and its tone but stays in place, and the pointing hand
 * goes away.
 */
const size = pages('SizeCtrl', 'growing', 'largest');

/**
 * Three controllers on the screen work side by side: tab picks the list and the foot, content the
 * empty shelf, size the button. The hand needs two things to appear, the page 'growing' and its
 * visible flag, which starts as false. It lies over btnAdd (x 672 to 912), so it is not touchable;
 * otherwise it would catch the tap it asks for.
 */
export const Warehouse = component(
  <Screen
    title="花房仓库"
    pages={[tab, content, size]}
    counters={
      <>
        <Counter name="BtnLoveCoin" item="LOVE_COIN" plus />
        <Counter name="BtnClover" item="GARDEN_CURRENCY" plus />
        <Counter name="BtnKettle" item="GROWING_UP" plus />
      </>
    }
    tabs={[
      { name: 'tabFlower', text: '鲜花', selects: tab.is('flowers') },
      { name: 'tabItem', text: '用品', selects: tab.is('things') },
      { name: 'tabSkin', text: '花种', selects: tab.is('kinds') },
    ]}
    list={
      <>
        <list name="list1" item={StoredCell} columns={3} gap={24} margin={18} when={tab.is('flowers', 'things')} />
        <list name="list2" item={PotCell} columns={2} gap={24} margin={18} when={tab.is('kinds')} />
        <Empty who="ui://Icons/staff_1003" text="架子空着，花田里总有活干" when={content.is('none')} />
      </>
    }
    foot={
      <panel width={936} height={132} when={tab.is('flowers')}>
        <Card width={936} height={132}>
          <image src="ui://Icons/furniture_61" at={[16, 8, 116, 116]} />
          <bar name="ProgressBar" at={[148, 36, 500, 60]} pages={[room]}>
            <box width={500} height={60} radius={30} fill={groove.fill} border={groove.rim} borderWidth={3} />
            <box name="bar" at={[4, 4, 492, 52]} radius={26} fill={room.pick<Fill>(ground.green, ground.urgent)} />
            <text
              name="title"
              width={500}
              height={58}
              text="{value=0}/{max=0}"
              size={font.heading}
              align="center"
              color={ink.white}
              outline={rim.wood}
              moves={{ t0: { time: 0.5, scale: [1, 1.3, 1] } }}
            />
          </bar>
          <Button
            name="btnAdd"
            text={size.pick('扩建', '已是最大')}
            tone={size.pick('green', 'cream')}
            x={672}
            y={14}
            width={240}
            height={104}
          />
          <panel name="hand" x={800} y={64} visible={false} touchable={false} when={size.is('growing')}>
            <image
              src={emoji('backhand-index-pointing-up')}
              width={110}
              height={110}
              moves={{ t0: { time: 0.7, y: [0, -22, 0] } }}
            />
          </panel>
        </Card>
      </panel>
    }
  />,
);

// More room

const held = pages('typeCtrl', 'enough', 'short');
/**
 * Without an offer spare is 724, with one it is 0. The panel around the gift is 696 high on both
 * pages, so a new height for the gift means a look at this number too.
 */
const offer = pages('GiftCtrl', 'no', 'yes');

/**
 * held drives the price and the button together: 'short' turns the count to ink.bad and greys
 * BtnConfirm. The template has two variables that differ by one letter, nums before the slash and
 * num after it; swapping them turns the count round. The row takes 400 + 32 + 400 = 832 of the
 * 936, so centring leaves 52 at each side.
 */
export const Expansion = component(
  <Popup title="扩建仓库" titleName="lbTitle" spare={offer.pick(724, 0)} pages={[held, offer]}>
    <panel width={936} height={200}>
      <image src="ui://Icons/furniture_61" width={200} height={200} />
      <text name="lbContent" at={[224, 0, 700, 200]} size={font.heading} color={ink.dark} />
    </panel>
    <StatLine
      icon="ui://Icons/flower_1_bouquet"
      text="能放下的花"
      names={{ value: 'lbRoom', next: 'lbNextRoom' }}
      width={936}
    />
    <row width={936} justify="center" gap={32}>
      <panel width={400} height={124}>
        <box width={400} height={124} radius={40} fill={sand} />
        <image name="itemIcon" at={[24, 12, 100, 100]} />
        <text
          name="parameter"
          at={[136, 0, 244, 122]}
          text="{nums=0}/{num=0}"
          size={font.title}
          align="center"
          color={held.pick(ink.good, ink.bad)}
        />
      </panel>
      <PrimaryButton name="BtnConfirm" text="扩建" greyed={held.pick(false, true)} width={400} />
    </row>
    <panel width={936} height={696}>
      <Gift name="gift" when={offer.is('yes')} />
    </panel>
  </Popup>,
);
