/** @jsxImportSource @uikit */
// The research kitchen: ingredients become a dish that nobody has cooked yet.
import {
  Card,
  CardLock,
  CloseButton,
  dresses,
  edge,
  font,
  ground,
  ink,
  lift,
  Popup,
  PrimaryButton,
  paper,
  QualityFrame,
  quality,
  RedDot,
  Roof,
  rest,
  rim,
  Safe,
  SecondaryButton,
  SideButton,
  sand,
  Tab,
  TitleSign,
} from '@theme';
import { component, emoji, type ObjectProps, pages, type Source } from '@uikit';
import { ShopVipIds } from '@/game/common/vocabulary';
import { tones } from '../../common_bundle/World/paint';
import { ItemMixBox } from './merge';
import { barbecueCounter, kitchenCounter, kitchenWall, lakeShore, lovely } from './workshop';

/**
 * Each Food button carries these two pages by itself, so one empty ingredient doesn't touch its
 * neighbours. Every pick lists its values in the order of the pages: for 'none' the card is sand,
 * the icon grey and the number in the bad ink, for 'some' it is cream, coloured and dark. Swapping
 * the page names without the picks turns the meaning round.
 */
const stock = pages('StateCtrl', 'none', 'some');

/** An ingredient and how many of it there are. */
const Food = ({ icon, ...place }: ObjectProps & { name: string; icon: Source }) => (
  <button {...place} width={232} height={196} pages={[stock]}>
    <box
      width={232}
      height={196}
      radius={34}
      fill={stock.pick<string | readonly [string, string]>(sand, ground.cream)}
      border={edge}
      borderWidth={5}
      shadow={rest}
    />
    <panel greyed={stock.pick(true, false)}>
      <image src={icon} at={[56, 10, 120, 120]} />
    </panel>
    <text
      name="Nums"
      at={[16, 132, 200, 54]}
      text="0"
      size={font.heading}
      align="center"
      color={stock.pick(ink.bad, ink.dark)}
    />
  </button>
);

/**
 * Decides which half of the screen is seen: background colour, wall or shore, counter, food
 * button, tab and shelf all follow it. The first value of each pick belongs to the kitchen, the
 * second to the barbecue.
 */
const table = pages('TableCtrl', 'kitchen', 'barbecue');
/**
 * Separate from the table pages, because the barbecue can be locked while the kitchen is shown. On
 * this screen it only drives the lock on the BtnBBQ tab.
 */
const access = pages('funcCtrl', 'locked', 'open');
/**
 * Here 'open' comes first and 'locked' second, the reverse of funcCtrl above. Whoever switches
 * these pages by number has to mind that. Each MoreFood button carries its own set, so the kitchen
 * and barbecue buttons are switched separately.
 */
const games = pages('UnlockState', 'open', 'locked');
const { awning, beam } = dresses.everyday;
/**
 * The height at which the wooden sheet begins. The scene above is this tall and the sheet takes
 * the remaining 1920 - 1164 = 756. Both panels are pinned to the same end, so they stay joined on
 * taller screens. The counters reach down to 750 + 450 = 1200, and the sheet, drawn later, covers
 * their last 36.
 */
const sheet = 1164;

/**
 * The child names come from the shelf name and the place in the list, so 'KitchenFood' gives
 * KitchenFood0 for meat up to KitchenFood3 for fruits. Reordering the icons therefore changes
 * which name shows which food. With a step of 253 and a width of 232, four foods take 3 * 253 +
 * 232 = 991, just inside the 992 used by the tabs above.
 */
const Shelf = ({ name, icons, ...own }: ObjectProps & { name: string; icons: readonly string[] }) => (
  <panel {...own}>
    {icons.map((icon, i) => (
      <Food name={`${name}${i}`} icon={`ui://Icons/icon_${icon}`} x={i * 253} />
    ))}
  </panel>
);

/** The way to the game that gives ingredients. */
const MoreFood = ({ name, ...own }: ObjectProps & { name: string }) => (
  <panel {...own}>
    <SideButton name={name} icon={emoji('basket')} text="获取食材" pages={[games]} dot="study.mixGame">
      <image src={emoji('locked')} at={[84, 70, 56, 56]} when={games.is('locked')} />
    </SideButton>
  </panel>
);

/** Below a button: what it takes. */
const Price = ({ text }: { text: string }) => (
  <text at={[0, 140, 460, 46]} text={text} size={font.label} align="center" color={ink.soft} />
);

/**
 * Both tables are always in the tree and `when` shows one of them, which is why their parts need
 * different names. Later children lie on top: scene, sheet, roof, then title and close button. The
 * hint text and researchGuaranteed share the strip from 388 to 518, so the panel covers the text
 * while it is visible. Keep the names allnum and num in lbReward, since values are filled in by
 * them. The amounts under the two buttons are fixed text, so a changed cost must be written here
 * too.
 */
export const Main = component(
  <panel width={1080} height={1920} pages={[table, access]}>
    <box
      width={1080}
      height={1920}
      pinX="stretch"
      pinY="stretch"
      fill={table.pick(tones.cream[1], tones.twilight[1])}
    />
    <Safe>
      <panel width={1080} height={sheet} pinX="center" pinY="end">
        <image src={table.pick(kitchenWall, lakeShore)} at={[-280, -520, 1640, 1760]} touchable={false} />
        <skeleton name="lovely" src={lovely} play="idle_1" at={[90, 520, 470, 470]} touchable={false} />
        <panel when={table.is('kitchen')}>
          <skeleton name="Kitchen" src={kitchenCounter} play="idle_1_C" at={[0, 750, 1080, 450]} touchable={false} />
        </panel>
        <panel when={table.is('barbecue')}>
          <skeleton name="BBQ" src={barbecueCounter} play="idle_1_S" at={[0, 750, 1080, 450]} touchable={false} />
        </panel>
        <MoreFood name="BtnKitchenFoodGet" x={908} y={360} when={table.is('kitchen')} />
        <MoreFood name="BtnBBQFoodGet" x={908} y={360} when={table.is('barbecue')} />
        <SideButton
          name="BtnBoard"
          icon="ui://Icons/icon_func_6"
          text="研究棋盘"
          dot="study.chessboard"
          x={908}
          y={540}
        />
      </panel>
      <panel at={[0, sheet, 1080, 1920 - sheet]} pinX="center" pinY="end">
        <box at={[-540, 0, 2160, 900]} radius={[60, 0]} fill={ground.wood} border={rim.wood} shadow={lift} />
        <box at={[-518, 22, 2116, 900]} radius={[38, 0]} fill={paper} border={rim.wood} shadow={rest} />
        <row x={44} y={56} width={992} gap={16}>
          <Tab name="BtnCookbook" text="餐车菜品" width={488} selects={table.is('kitchen')} />
          <Tab name="BtnBBQ" text="烧烤菜品" width={488} selects={table.is('barbecue')} locked={access.is('locked')} />
        </row>
        <Shelf
          name="KitchenFood"
          icons={['meat', 'seafood', 'vegetable', 'fruits']}
          x={44}
          y={168}
          when={table.is('kitchen')}
        />
        <Shelf name="BBQFood" icons={['sour', 'sweet', 'bitter', 'chili']} x={44} y={168} when={table.is('barbecue')} />
        <text
          at={[84, 388, 912, 130]}
          text="谁也不知道会做出什么。厨师也不知道。"
          size={font.body}
          align="center"
          color={ink.soft}
        />
        <panel name="researchGuaranteed" at={[44, 388, 992, 130]}>
          <Card width={992} height={130} />
          <ItemMixBox name="BarMixBox" x={20} y={10} />
          <text
            name="lbReward"
            at={[470, 10, 490, 108]}
            text="积满{allnum=0}点可开宝箱，现有{num=0}点"
            size={font.label}
            color={ink.dark}
          />
          <RedDot of="study.guaranteed" x={108} y={2} />
        </panel>
        <row y={540} width={1080} height={140} justify="center" gap={36}>
          <PrimaryButton name="BtnUpgrade" text="研 发" icon={emoji('magic-wand')} width={460} height={136}>
            <Price text="3份食材，至少两种" />
          </PrimaryButton>
          <SecondaryButton name="BtnTenUpgrade" text="研发十次" icon={emoji('test-tube')} width={460} height={136}>
            <Price text="15份食材" />
            <CardLock name="lock" x={410} y={-12} data={[ShopVipIds.VIP_MIX_AND_STUDY_CARD]} />
          </SecondaryButton>
        </row>
      </panel>
      <Roof awning={awning} beam={beam}>
        {null}
      </Roof>
      <panel width={1080} pinX="center">
        <TitleSign x={310} y={186} text="菜品研发" />
        <CloseButton name="BtnClose1" x={958} y={222} />
      </panel>
    </Safe>
  </panel>,
);

/** What an ingredient is. */
export const ElemDetails = component(
  <Popup title="食材" width={760} pages={[quality]}>
    <panel width={260} height={260}>
      <QualityFrame width={260} height={260} />
      <image name="icon" at={[34, 30, 192, 192]} />
    </panel>
    <text name="lbName" width={640} height={64} size={font.title} align="center" color={ink.dark} />
    <text name="lbDecs" width={640} height={140} size={font.body} align="center" color={ink.soft} />
  </Popup>,
);
