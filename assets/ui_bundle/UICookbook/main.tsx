/** @jsxImportSource @uikit */
// The cookbook: all dishes by place, and the chef's sets of them.
import {
  ButtonBody,
  Card,
  Counter,
  type DotName,
  Empty,
  edge,
  font,
  ink,
  lift,
  Page,
  ProgressBar,
  paper,
  RedDot,
  rim,
  Screen,
  SideButton,
} from '@theme';
import { component, emoji, type PageTest, pages, type Source, selected } from '@uikit';
import { below, Choice, Discount, DishFace, FirstReward, Mastery, Missing, Unlock } from './parts';
import { DishSet } from './sets';

/**
 * Shared by both kinds of cell. A cell must give it to DishFace twice: in `stars`, by which the
 * stars are drawn, and in `pages`, which puts the set on the cell.
 */
const stars = pages('StarLvCtrl', 6);
/**
 * Goes with the other sets through DishFace to the button that is the cell.
 */
const quality = pages('QualityCtrl', 4);
/**
 * Matters only for a dish that is owned. 'waiting' puts the gems below the facts, 'taken' puts the
 * sales there; they use the same space, so they must not show together.
 */
const reward = pages('UnlockReward', 'waiting', 'taken');
/**
 * Picture and page go together: the first two pages grey the picture, by the order in
 * `state.pick(true, true, false)`. On 'locked' no text is handed on, so Status shows what it has
 * by itself.
 */
const state = pages('StateCtrl', 'locked', 'missing', 'owned');

/** A dish of the truck or the barbecue. */
export const DishCell = component(
  <DishFace icon="Icon" stars={stars} greyed={state.pick(true, true, false)} pages={[quality, state, stars, reward]}>
    <panel {...below} when={[state.is('owned'), reward.is('taken')]}>
      <Mastery width={below.width} />
      <text
        name="lbSales"
        at={[0, 48, below.width, 44]}
        text="累计销量：{nums=9999}"
        size={font.small}
        color={ink.soft}
      />
    </panel>
    <FirstReward when={[state.is('owned'), reward.is('waiting')]} />
    <Missing x={below.x} y={184} text="未拥有" when={state.is('missing')} />
    <Missing x={below.x} y={184} when={state.is('locked')} />
  </DishFace>,
);

/**
 * Only two pages here, so 'owned' is the second, while in DishCell it is the third. Code that
 * turns pages by number can't treat both cells alike.
 */
const owned = pages('StateCtrl', 'missing', 'owned');
/**
 * A set of its own, though it has the name and number of pages of the one for DishCell.
 */
const mystery = pages('QualityCtrl', 4);

/** A dish that nobody can research: from a journey, a shop or a gift. */
export const MysteryCell = component(
  <DishFace icon="icon" stars={stars} greyed={owned.pick(true, false)} pages={[mystery, owned, stars, reward]}>
    <text
      name="lbSales"
      at={[below.x, 184, below.width, 44]}
      text="累计销量：{nums=9999}"
      size={font.small}
      color={ink.soft}
      when={[owned.is('owned'), reward.is('taken')]}
    />
    <FirstReward when={[owned.is('owned'), reward.is('waiting')]} />
    <Unlock name="btnUnlock" x={below.x} y={162} width={below.width} when={owned.is('missing')} />
    <Discount x={-10} y={-14} />
  </DishFace>,
);

/**
 * The two large buttons below turn this set, and it decides whether the tabbed book or the list of
 * sets is seen.
 */
const menu = pages('MenuCtrl', 'book', 'sets');
/**
 * Truck and barbecue share cookbookList, so its content has to change with the tab. Mystery dishes
 * have another cell and thus another list, and a line of text in place of the filters.
 */
const tab = pages('TabCtrl', 'truck', 'barbecue', 'mystery');
/**
 * Has an effect on the filters alone; no list here tests it, so the dishes have to be chosen by
 * whoever fills the list.
 */
const filter = pages('QualityCtrl', 'all', 'normal', 'exquisite', 'luxury');
/**
 * Opens and closes the menu. It shares the name SortCtrl with `order`, but this one sits on the
 * window and has two pages, the other sits on CompSortFunc and has nine.
 */
const sorting = pages('SortCtrl', 'closed', 'open');
/**
 * 'locked' and 'empty' look the same but for lbTips, which has no text until code writes the
 * reason. The lists and the foot need 'open'.
 */
const access = pages('UnlockCtrl', 'locked', 'open', 'empty');
/**
 * One page for the default and two for each row of `orders`: 1 + 4 * 2 = 9.
 */
const order = pages('SortCtrl', 9);

/** One of the two halves of the book. */
const Half = (p: { name: string; text: string; icon: Source; selects: PageTest; dot: DotName }) => (
  <button name={p.name} width={384} height={124} selects={p.selects}>
    <ButtonBody width={384} height={124} tone={selected.pick('cream', 'orange')} />
    <image src={p.icon} at={[36, 26, 64, 64]} />
    <text
      name="title"
      at={[108, 14, 252, 84]}
      text={p.text}
      size={font.heading}
      align="center"
      color={selected.pick(ink.dark, ink.white)}
      outline={selected.pick('', rim.orange)}
    />
    <RedDot of={p.dot} x={350} y={-12} />
  </button>
);

/**
 * The number is the page for low to high, and the next one is high to low: price has 3 and 4. Page
 * 0 is the default, so the first row begins at 1 and each further row two later. A new row needs
 * two more pages in `order` and 88 more height in the menu, whose last row now ends at 28 + 92 + 3
 * * 88 + 72 = 456 of 492.
 */
const orders = [
  ['等级', 1],
  ['售价', 3],
  ['美味', 5],
  ['销量', 7],
] as const;

/** By what the dishes are put in order. */
const SortMenu = () => (
  <panel at={[408, 252, 572, 492]} when={sorting.is('open')}>
    <box width={572} height={492} radius={40} fill={paper} border={edge} borderWidth={6} shadow={lift} />
    <panel name="CompSortFunc" x={28} y={28} pages={[order]}>
      <Choice text="默认排序" width={516} height={72} selects={order.is(0)} />
      {orders.map(([text, first], row) => (
        <panel y={92 + row * 88}>
          <text width={112} height={72} text={text} size={font.body} color={ink.dark} />
          <Choice text="从低到高" x={120} width={192} height={72} selects={order.is(first)} />
          <Choice text="从高到低" x={324} width={192} height={72} selects={order.is(first + 1)} />
        </panel>
      ))}
    </panel>
  </panel>
);

/**
 * The order of the last two children matters. The large button has no picture and exists only
 * while the menu is open: a tap on it turns `sorting` back to 'closed'. The menu comes after it
 * and so lies on top; the other way round, the button would take the taps meant for the choices.
 * The tabs, filters and halves change pages through `selects`, while the lists still have to be
 * filled by code.
 */
export const Main = component(
  <Screen
    title="菜谱"
    pages={[menu, tab, filter, sorting, access]}
    counters={
      <>
        <Counter name="btnRes" item="INSPIRATION" small />
        <Counter name="btnJinChaZi" item="JIN_CHA_ZI" small />
        <Counter name="btnJinFanWan" item="JIN_FAN_WANG" small />
        <Counter name="btnLoveCoin" item="LOVE_COIN" small />
        <Counter name="btnClover" item="GARDEN_CURRENCY" small />
      </>
    }
    list={
      <>
        <Page
          when={menu.is('book')}
          tabs={[
            { name: 'tabDiningCar', text: '餐车', selects: tab.is('truck'), dot: 'dish.diningcar' },
            { name: 'tabBBQ', text: '烧烤', selects: tab.is('barbecue'), dot: 'dish.bbq' },
            { name: 'tabLocal', text: '神秘菜品', selects: tab.is('mystery'), dot: 'dish.mystery' },
          ]}
          head={
            <panel width={936} height={64}>
              <row width={728} height={64} gap={12}>
                <Choice text="全部" width={150} selects={filter.is('all')} when={tab.is('truck', 'barbecue')} />
                <Choice text="普通" width={150} selects={filter.is('normal')} when={tab.is('truck', 'barbecue')} />
                <Choice text="精致" width={150} selects={filter.is('exquisite')} when={tab.is('truck', 'barbecue')} />
                <Choice text="奢华" width={150} selects={filter.is('luxury')} when={tab.is('truck', 'barbecue')} />
              </row>
              <text
                at={[12, 0, 700, 62]}
                text="来自旅途、商店和礼包"
                size={font.label}
                color={ink.soft}
                when={tab.is('mystery')}
              />
              <button at={[736, 0, 200, 64]} selects={sorting.is('open')}>
                <box width={200} height={64} radius={24} fill={ink.white} border={edge} />
                <image src={emoji('bar-chart')} at={[22, 13, 38, 38]} />
                <text at={[68, 0, 120, 62]} text="排序" size={font.label} color={ink.dark} />
              </button>
            </panel>
          }
          list={
            <>
              <list
                name="cookbookList"
                item={DishCell}
                columns={2}
                gap={24}
                margin={16}
                when={[access.is('open'), tab.is('truck', 'barbecue')]}
              />
              <list
                name="mysteryList"
                item={MysteryCell}
                columns={2}
                gap={24}
                margin={16}
                when={[access.is('open'), tab.is('mystery')]}
              />
              <panel width={936} height={760} when={access.is('locked', 'empty')}>
                <Empty who="ui://Icons/skin_10101" text="" pinY="stretch" />
                <text
                  name="lbTips"
                  at={[108, 452, 720, 120]}
                  size={font.heading}
                  align="center"
                  color={ink.dark}
                  pinY="center"
                />
              </panel>
            </>
          }
          foot={
            <Card width={936} height={76} when={access.is('open')}>
              <text
                name="lbCollectionNums"
                at={[28, 0, 360, 74]}
                text="可收集{nums=0}道菜"
                size={font.label}
                color={ink.dark}
              />
              <ProgressBar name="BarCollection" x={396} y={16} width={512} height={44} />
            </Card>
          }
        />
        <list name="putList" item={DishSet} gap={20} margin={12} when={menu.is('sets')} />
      </>
    }
    buttons={
      <>
        <Half name="tabBook" text="菜谱" icon={emoji('open-book')} selects={menu.is('book')} dot="dish.book" />
        <Half name="tabSelect" text="主厨精选" icon={emoji('star')} selects={menu.is('sets')} dot="dish.selection" />
        <SideButton
          name="BtnInspiration"
          icon={emoji('light-bulb')}
          text="灵感"
          shake="t0"
          dot="dish.inspiration"
          pages={[pages('StateCtrl', 'filling', 'full')]}
        />
      </>
    }
  >
    <button width={1024} height={1440} selects={sorting.is('closed')} when={sorting.is('open')} />
    <SortMenu />
  </Screen>,
);
