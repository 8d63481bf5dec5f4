/** @jsxImportSource @uikit */
// The research board: thirty-six lids, and under them what the kitchen needs.
import {
  Card,
  CardLock,
  Counter,
  clear,
  edge,
  Frame,
  font,
  glass,
  gloss,
  groove,
  ground,
  ink,
  lift,
  Popup,
  PrimaryButton,
  paper,
  rest,
  rim,
} from '@theme';
import { type Children, component, emoji, type Fill, pages, type Source } from '@uikit';
import { ShopVipIds } from '@/game/common/vocabulary';
import { goods, pawn } from '../../common_bundle/World/goods';
import { tones } from '../../common_bundle/World/paint';
import { emblem, goldenLid, kitchenCloth, marked } from './pantry';
import { again, bomb, scout } from './pantry-effects';
import { HelpButton, Jars, Table } from './table';

/**
 * Piece, slot and effects all take their size from this, so that they cover one another exactly.
 */
const CELL = 150;
const GAP = 8;
/**
 * Six cells and the five gaps between them: 6 * 150 + 5 * 8 = 940. With 38 on both sides that
 * gives the 1016 of the frame, which is written out as a number below and does not follow a change
 * of CELL or GAP.
 */
const BOARD = 6 * CELL + 5 * GAP;

/**
 * The first three pages have a lid, and their order is that of the colours in lid. Glass shows the
 * find through the lid, prop the find without one. Hint is bare paper, one to three put a number
 * on it. Cleared matches none of the conditions, so the piece draws nothing and the slot beneath
 * is seen.
 */
const state = pages('StateCtrl', 'covered', 'marked', 'glass', 'prop', 'hint', 'one', 'two', 'three', 'cleared');
/**
 * By position: teal for covered, yellow for marked, see-through for glass. Three entries are
 * enough, because the lid is drawn on those three pages only.
 */
const lid: readonly Fill[] = [
  [tones.teal[1], tones.teal[2]],
  [tones.yellow[0], tones.yellow[2]],
  [glass, clear],
];

/** How many finds lie beside it. */
const hints = [
  ['one', ink.good],
  ['two', ink.rim],
  ['three', ink.bad],
] as const;

/**
 * The order of the parts is the order of the layers: paper, find, lid, number. The moves belong to
 * the layers, not to the piece: PropShow and PropHide to the find, CapShow and CapHide to the lid.
 * A layer exists only on its own pages, so CapHide needs the piece to be on covered, marked or
 * glass to be seen. It ends with alpha 0 and CapShow ends with 1, so a lid that was lifted can be
 * put back. The numbers come from the place in hints, index 0 giving 1.
 */
export const ItemChessPiece = component(
  <button width={CELL} height={CELL} pages={[state]}>
    <box
      width={CELL}
      height={CELL}
      radius={32}
      fill={paper}
      border={edge}
      when={state.is('glass', 'prop', 'hint', 'one', 'two', 'three')}
    />
    <panel
      width={CELL}
      height={CELL}
      when={state.is('glass', 'prop')}
      moves={{
        PropShow: { time: 0.3, scale: [0.3, 1.22, 0.94, 1] },
        PropHide: { time: 0.18, scale: [1, 1.18, 0.2], alpha: [1, 1, 0] },
      }}
    >
      <image name="icon" at={[19, 17, 112, 112]} />
    </panel>
    <panel
      width={CELL}
      height={CELL}
      when={state.is('covered', 'marked', 'glass')}
      moves={{
        CapHide: { time: 0.14, y: [0, -26], scale: [1, 1.08], alpha: [1, 0] },
        CapShow: { time: 0.24, scale: [0.7, 1.08, 1], alpha: [0, 1, 1] },
      }}
    >
      <box width={CELL} height={CELL} radius={32} fill={state.pick(tones.teal[2], rim.orange, glass)} shadow={rest} />
      <box at={[3, 3, CELL - 6, CELL - 14]} radius={29} fill={state.pick(...lid)} />
      <box at={[16, 10, CELL - 32, 34]} radius={17} fill={gloss} />
      <image src={emblem} at={[25, 24, 100, 100]} when={state.is('covered')} />
      <image src={marked} at={[5, 2, 140, 140]} when={state.is('marked')} />
    </panel>
    {hints.map(([page, color], index) => (
      <text
        width={CELL}
        height={CELL - 6}
        text={`${index + 1}`}
        size={92}
        align="center"
        color={color}
        when={state.is(page)}
      />
    ))}
  </button>,
);

/**
 * The hollow that is left when a piece is cleared. It is as large as a piece but its mark is 8
 * smaller on all sides, 134 wide, so a piece covers it fully.
 */
export const ChessSlot = component(
  <panel width={CELL} height={CELL}>
    <box at={[8, 8, CELL - 16, CELL - 16]} radius={30} fill={tones.wood[2]} alpha={0.35} />
  </panel>,
);

/**
 * The list is filled with empty slots, 36 in 6 columns, which makes six rows and exactly the
 * square of BOARD; the pieces are a component of their own. Below the board stand the energy bar
 * up to 470, the button from 494 to 892 and the help from 912. The bar's filling lies 4 inside its
 * groove, 336 of 344. The lock on the button gets the id of the chessboard card as its data.
 */
export const Chessboard = component(
  <Table
    cloth={kitchenCloth}
    counters={
      <>
        <Counter name="btnCoin" item="COIN" plus />
        <Counter name="btnGem" item="GEM" plus />
      </>
    }
  >
    <panel width={1080} height={1920} pinX="center" pinY="center">
      <Jars y={236} />
      <panel at={[32, 540, 1016, 1016]}>
        <Frame width={1016} height={1016} />
        <box at={[22, 22, 972, 972]} radius={38} fill={ground.wood} />
        <list name="list" item={ChessSlot} at={[38, 38, BOARD, BOARD]} columns={6} gap={GAP} count={36} />
      </panel>
      <panel at={[32, 1612, 1016, 160]}>
        <bar name="n17" at={[0, 20, 470, 116]}>
          <box width={470} height={108} radius={54} fill={paper} border={rim.wood} borderWidth={5} shadow={lift} />
          <box at={[104, 22, 344, 40]} radius={20} fill={groove.fill} />
          <box name="bar" at={[108, 26, 336, 32]} radius={16} fill={ground.orange} />
          <text
            name="title"
            at={[104, 16, 344, 50]}
            text="{value=0}/{max=0}"
            size={font.body}
            align="center"
            color={ink.white}
            outline={rim.orange}
          />
          <image src={emoji('high-voltage')} at={[14, 10, 88, 88]} />
        </bar>
        <text name="lbPowerTimer" at={[104, 82, 344, 40]} size={font.label} align="center" color={ink.dark} />
        <PrimaryButton
          name="btnOneKeyClear"
          icon={goods(() => pawn(tones.coral))}
          text="一键翻开"
          x={494}
          y={14}
          width={398}
          height={120}
        >
          <CardLock name="lock" x={352} y={-12} data={[ShopVipIds.VIP_CHESSBOARD_CARD]} />
        </PrimaryButton>
        <HelpButton name="btnHelp" x={912} y={24} />
      </panel>
    </panel>
  </Table>,
);

// What happens on the board

const tip = pages('StateCtrl', 'item', 'part');

/**
 * Lies over the board without taking touches, so a tap goes on to what is beneath. The lightning
 * and the +1 are what it starts with; icon and lbNums are named so that they can be replaced.
 */
export const ItemGetNumsTips = component(
  <panel width={200} height={84} pages={[tip]} touchable={false}>
    <box width={200} height={80} radius={40} fill={ground.green} border={ink.white} shadow={lift} />
    <image name="icon" src={emoji('high-voltage')} at={[20, 12, 56, 56]} />
    <text
      name="lbNums"
      at={[76, 0, 108, 78]}
      text="+1"
      size={font.heading}
      align="center"
      color={ink.white}
      outline={rim.green}
    />
  </panel>,
);
/**
 * This and the two effects after it have the same size, the same child name effect and no touches.
 * Code can therefore handle them alike, and only the animation differs. The outer panel is one
 * cell, so an effect can be placed by the position of a piece.
 */
export const ItemBoomEffect = component(
  <panel width={CELL} height={CELL} touchable={false}>
    <skeleton name="effect" src={bomb} width={CELL} height={CELL / 2} />
  </panel>,
);
export const ItemScoutEffect = component(
  <panel width={CELL} height={CELL} touchable={false}>
    <skeleton name="effect" src={scout} width={CELL} height={CELL / 2} />
  </panel>,
);
export const ItemResetEffect = component(
  <panel width={CELL} height={CELL} touchable={false}>
    <skeleton name="effect" src={again} width={CELL} height={CELL / 2} />
  </panel>,
);

// The rules

const game = pages('StateCtrl', 'board', 'merge');

/**
 * The pictures are centred on x 148, the middle of the pale box (14 + 268 / 2). Several are 84
 * wide and 88 apart: three start at 148 - 132 = 16, then 104 and 192, and end at 276, inside the
 * box that ends at 282. A fourth would start at -28, outside the card. A single one is 108 wide,
 * and the extra 10 puts it at 94, with its middle again at 148. Both sizes have their middle at y
 * 88, half the height.
 */
const Rule = (p: { text: string; icons: readonly Source[] }) => (
  <panel width={780} height={176}>
    <Card width={780} height={176} />
    <box at={[14, 14, 268, 148]} radius={28} fill={paper} />
    {p.icons.map((icon, index) => (
      <image
        src={icon}
        at={[
          148 - p.icons.length * 44 + index * 88 - (p.icons.length === 1 ? 10 : 0),
          p.icons.length === 1 ? 34 : 46,
          p.icons.length === 1 ? 108 : 84,
          p.icons.length === 1 ? 108 : 84,
        ]}
      />
    ))}
    <text at={[306, 14, 450, 148]} text={p.text} size={font.body} color={ink.dark} />
  </panel>
);
const icon = (number: number): Source => `ui://Icons/icon_research_${number}`;
/**
 * The gap of 20 is what makes five rules fit the guide exactly: 5 * 176 + 4 * 20 = 960.
 */
const Rules = ({ children }: { children: Children }) => (
  <column width={780} gap={20}>
    {children}
  </column>
);

/**
 * One guide for two games, chosen by the page. The panel has the height of the five rules of the
 * board, and the popup keeps it when the two rules of merging are shown. A sixth rule for the
 * board would need a higher panel.
 */
export const Guide = component(
  <Popup title="怎么玩" close="btnClose" pages={[game]}>
    <panel width={780} height={960}>
      <panel when={game.is('board')}>
        <Rules>
          <Rule icons={[goldenLid]} text="数字说出旁边藏着几样东西，有东西的盖子会变成金色。" />
          <Rule icons={[icon(3), icon(4), icon(5)]} text="点一下食材，它就跳进罐子。装满一罐，就得到一个食材。" />
          <Rule icons={[icon(8), icon(9), icon(10)]} text="火箭翻开一行或一列，炸弹翻开周围一圈，都不花体力。" />
          <Rule icons={[icon(11), icon(7)]} text="眼睛让盖子变透明，闪电送回体力。" />
          <Rule icons={[icon(12)]} text="沙漏换一张新棋盘。先拿走想要的再翻它！" />
        </Rules>
      </panel>
      <panel when={game.is('merge')}>
        <Rules>
          <Rule
            icons={['ui://Icons/prop_farm_1', 'ui://Icons/prop_farm_1', 'ui://Icons/prop_farm_2']}
            text="两个一样的拖到一起，就变成更好的一个。"
          />
          <Rule icons={['ui://Icons/icon_meat']} text="凑齐订单要的东西，罐子就会涨。" />
        </Rules>
      </panel>
    </panel>
  </Popup>,
);
