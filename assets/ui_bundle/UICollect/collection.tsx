/** @jsxImportSource @uikit */
// What stands on the shelves of the three rooms, and what is still missing there.
import {
  clear,
  Empty,
  edge,
  font,
  ground,
  ink,
  lift,
  paper,
  QualityFrame,
  RedDot,
  rest,
  Screen,
  Status,
  sand,
} from '@theme';
import { component, emoji, type ObjectProps, type PageTest, pages, selected } from '@uikit';
import { LitStars } from './parts';

/**
 * Shows the collectibles of three rooms on shelves, three cells to a row, with a small menu that
 * chooses between all of them and the missing ones. The controllers fall into two groups: some
 * belong to a single cell and tell how one thing looks, the others belong to the screen and its
 * menu. Buttons turn the pages of the second group through selects, and the parts that test those
 * pages appear or vanish. One list serves all rooms, so its rows have to be filled anew when the
 * room changes.
 */
const quality = pages('Quality', 6);
/**
 * Place in the row: the shelf runs from 8 to 312 on the left, 0 to 312 in the middle and 0 to 304
 * on the right, so the three pieces join into one board.
 */
const frame = pages('FrameCtrl', 'middle', 'left', 'right');
/**
 * On yes everything but the shelf is hidden, which lets a row hold fewer than three things without
 * a hole in the board.
 */
const empty = pages('EmptyCtrl', 'no', 'yes');
/**
 * Missing greys the picture and shows the lock, owned shows the sign 可激活 instead, and active is
 * the only page on which stars can appear.
 */
const state = pages('StateCtrl', 'missing', 'owned', 'active');
/**
 * A second condition for the stars: an active thing still shows none while this stands on no.
 */
const stars = pages('StarCtrl', 'yes', 'no');

/**
 * The three red dots lie on exactly the same spot, so however many are lit, one dot is seen. They
 * keep separate names so that each can be lit for its own reason.
 */
export const CollectionCell = component(
  <button width={312} height={400} pages={[quality, frame, empty, state, stars]}>
    {/* The shelf runs through the whole row. */}
    <box at={[frame.pick(0, 8, 0), 346, frame.pick(312, 304, 304), 28]} fill={ground.wood} />
    <panel when={empty.is('no')}>
      <panel x={30} y={24} greyed={state.pick(true, false)}>
        <QualityFrame width={252} height={252} by={quality} />
        <image name="Icon" at={[30, 24, 192, 192]} />
      </panel>
      <image src={emoji('locked')} at={[220, 210, 60, 60]} when={state.is('missing')} />
      <LitStars name="ItemStarLv" x={54} y={232} size={34} when={[state.is('active'), stars.is('yes')]} />
      <Status is="new" text="可激活" x={82} y={226} when={state.is('owned')} />
      <text name="lbName" at={[12, 288, 288, 52]} size={font.body} align="center" color={ink.dark} />
      <RedDot name="redDot0" x={256} y={8} />
      <RedDot name="redDot1" x={256} y={8} />
      <RedDot name="redDot2" x={256} y={8} />
    </panel>
  </button>,
);

/**
 * Three cells of 312 fill the 936 without a gap; a gap would break the shelf. The names count from
 * 0, and each cell needs its FrameCtrl set to match its place.
 */
export const CollectionRow = component(
  <panel width={936} height={400}>
    <row>
      <CollectionCell name="Collection0" />
      <CollectionCell name="Collection1" />
      <CollectionCell name="Collection2" />
    </row>
  </panel>,
);

export const CollectionHeading = component(
  <panel width={936} height={84}>
    <row width={936} height={84} justify="center" gap={24}>
      <box width={280} height={6} radius={3} fill={sand} />
      <text width={200} height={60} text="未获得" size={font.body} align="center" color={ink.soft} />
      <box width={280} height={6} radius={3} fill={sand} />
    </row>
  </panel>,
);

/**
 * Only the tabs read this. No list tests it, so turning the page alone does not change what stands
 * on the shelves.
 */
const room = pages('TabHeaderCtrl', 'truck', 'barbecue', 'garden');
/**
 * Two openers share one place, and each shows on the page that the other selects, so a press on
 * the same spot opens the menu and the next one closes it.
 */
const filter = pages('FilterCtrl', 'closed', 'open');
/**
 * Declared on the panel CompSortFunc and not on the screen, so only what lies inside that panel,
 * the openers and the choices, can read it.
 */
const sort = pages('SortCtrl', 'all', 'missing');
const content = pages('ContentCtrl', 'some', 'none');

/**
 * The fill follows the button's own selected state: clear at first, coloured once chosen. Pressing
 * turns sort alone and leaves filter open.
 */
const Choice = (p: ObjectProps & { name: string; text: string; selects: PageTest }) => (
  <button name={p.name} at={[0, p.y, 264, 80]} selects={p.selects}>
    <box at={[8, 4, 248, 72]} radius={30} fill={selected.pick(clear, ground.ready[1])} />
    <text width={264} height={78} text={p.text} size={font.body} align="center" color={ink.dark} />
  </button>
);

/** Shows the choices and hides them again. */
const Opener = (p: ObjectProps & { name: string; selects: PageTest }) => (
  <button {...p} width={264} height={80}>
    <box width={264} height={80} radius={36} fill={paper} border={edge} borderWidth={5} shadow={rest} />
    <text at={[20, 0, 180, 78]} text={sort.pick('全部', '未拥有')} size={font.body} align="center" color={ink.dark} />
    <box at={[206, 36, 26, 8]} angle={45} radius={4} fill={ink.soft} />
    <box at={[222, 36, 26, 8]} angle={-45} radius={4} fill={ink.soft} />
  </button>
);

/** A star can be added there; the first dot says that something new can be put up. */
const upgradeDot = <RedDot name="redDot2" x={271} y={-10} />;

/**
 * The head is an empty panel that keeps 76 free above the list; the help button and the menu are
 * placed there by fixed positions. The menu is the last child so that its open choices lie over
 * the rows. The box guideRect is neither seen nor touched and only marks an area by name, so its
 * place must follow the first cell if the layout moves.
 */
export const Collection = component(
  <Screen
    title="藏品"
    pages={[room, filter, content]}
    tabs={[
      { name: 'btnTruck', text: '餐车', selects: room.is('truck'), dot: true, children: upgradeDot },
      { name: 'btnBarbecue', text: '烧烤', selects: room.is('barbecue'), dot: true, children: upgradeDot },
      { name: 'btnGarden', text: '花园', selects: room.is('garden'), dot: true, children: upgradeDot },
    ]}
    head={<panel width={936} height={76} />}
    list={
      <>
        <list name="list" item={CollectionRow} margin={8} when={content.is('some')} />
        <Empty who="ui://Icons/speaker_maple" text="这里的藏品一件不少" when={content.is('none')} />
      </>
    }
  >
    <box name="guideRect" at={[44, 266, 312, 388]} alpha={0} fill={paper} visible={false} touchable={false} />
    <button name="BtnGameTips" at={[44, 174, 76, 76]}>
      <box width={76} height={76} radius={38} fill={paper} border={edge} borderWidth={5} shadow={rest} />
      <text width={76} height={74} text="?" size={font.title} align="center" color={ink.soft} />
    </button>
    <panel name="CompSortFunc" at={[716, 172, 264, 80]} pages={[sort]}>
      <Opener name="btnSort" when={filter.is('closed')} selects={filter.is('open')} />
      <Opener name="btnSortClose" when={filter.is('open')} selects={filter.is('closed')} />
      <panel y={90} when={filter.is('open')}>
        <box width={264} height={180} radius={36} fill={paper} border={edge} borderWidth={5} shadow={lift} />
        <Choice name="btnAll" y={8} text="全部" selects={sort.is('all')} />
        <Choice name="btnMissing" y={92} text="未拥有" selects={sort.is('missing')} />
      </panel>
    </panel>
  </Screen>,
);
