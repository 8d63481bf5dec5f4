/** @jsxImportSource @uikit */
// The furniture shop: a room's sets, and below them every piece in all its levels.
import {
  Card,
  Counter,
  font,
  glass,
  ground,
  ink,
  Page,
  QualityFrame,
  quality,
  rim,
  Screen,
  sand,
  Tick,
  VideoButton,
} from '@theme';
import { component, emoji, pages } from '@uikit';

/** "Lv" of a restaurant level that has to be reached first. */
export const UnlockRestaurantLv = component(
  <panel width={520} height={56}>
    <box width={520} height={56} radius={28} fill={ground.slate} />
    <image src={emoji('locked')} at={[16, 6, 42, 42]} />
    <text
      name="lbLv"
      at={[66, 0, 434, 54]}
      text="达到“{lvl=…}”解锁"
      size={font.label}
      align="center"
      color={ink.white}
    />
  </panel>,
);

/**
 * The order is not that of the StateCtrl in SkinCell, which runs locked, offered, owned. A page
 * number meant for one cell means something else in the other.
 */
const offer = pages('StateCtrl', 'used', 'owned', 'offered', 'locked');
/**
 * Adds only the ring around the cell, whatever state the level is in.
 */
const goal = pages('ShowCtrl', 'no', 'yes');
/** What an event brings has no price. */
export const source = pages('SourceCtrl', 'shop', 'event');

/**
 * Has no panel of its own: the caller places it and must list source among its pages. With a price
 * the text begins at 52, behind the icon, and is width - 58 wide, so for 200 it runs from 52 to
 * 194. For an event it takes the whole width from 0.
 */
export const PriceLabel = ({ width }: { width: number }) => (
  <>
    <box width={width} height={50} radius={25} fill={ink.white} />
    <image name="n20" at={[6, 2, 46, 46]} />
    <text
      name="cost"
      at={[source.pick(52, 0), 0, source.pick(width - 58, width), 49]}
      size={font.body}
      align="center"
      color={ink.dark}
    />
  </>
);

/**
 * Four strips share the place at 16, 240, and each state shows one: price, in use, owned or
 * locked. A new state needs its own strip there and a value in the pick that greys the icon. The
 * ring is 14 wider and higher than the cell and begins at -7, so it stands out evenly by 7. It
 * covers the whole cell, and would take its taps if it were touchable.
 */
export const LevelCell = component(
  <button width={232} height={304} pages={[quality, offer, goal, source]}>
    <QualityFrame width={232} height={304} />
    <box at={[14, 14, 204, 152]} radius={22} fill={glass} />
    <panel greyed={offer.pick(false, false, false, true)}>
      <image name="Icon" at={[42, 16, 148, 148]} />
    </panel>
    <text name="lbName" at={[12, 168, 208, 64]} size={font.label} align="center" color={ink.dark} />

    <panel x={16} y={240} when={offer.is('offered')}>
      <PriceLabel width={200} />
    </panel>
    <panel x={16} y={240} when={offer.is('used')}>
      <box width={200} height={50} radius={25} fill={ground.green} />
      <text
        width={200}
        height={48}
        text="使用中"
        size={font.label}
        align="center"
        color={ink.white}
        outline={rim.green}
      />
    </panel>
    <panel x={16} y={240} when={offer.is('owned')}>
      <box width={200} height={50} radius={25} fill={glass} />
      <text width={200} height={48} text="已拥有" size={font.label} align="center" color={ink.soft} />
    </panel>
    <panel x={16} y={240} when={offer.is('locked')}>
      <box width={200} height={50} radius={25} fill={ground.slate} />
      <text width={200} height={48} text="未解锁" size={font.label} align="center" color={ink.white} />
    </panel>
    <image src={emoji('locked')} at={[158, 106, 60, 60]} when={offer.is('locked')} />
    <Tick x={164} y={112} size={54} when={offer.is('used')} />

    <box
      name="n24"
      at={[-7, -7, 246, 318]}
      radius={36}
      border={ground.orange[1]}
      borderWidth={9}
      touchable={false}
      when={goal.is('yes')}
    />
  </button>,
);

/**
 * Sets the height of a PieceRow, 120 or 420, and of its box, 96 or 396. The 24 left over both
 * times is the space between rows, as buildingList has no gap. A locked title is cut to 350 so
 * that it ends at 382, before the level label at 392.
 */
const piece = pages('UnlockState', 'locked', 'open');

/** A piece of furniture with all its levels; a locked one is a single line. */
export const PieceRow = component(
  <panel width={936} height={piece.pick(120, 420)} pages={[piece]}>
    <box width={936} height={piece.pick(96, 396)} radius={36} fill={sand} />
    <text name="Title" at={[32, piece.pick(18, 10), piece.pick(350, 870), 60]} size={font.heading} color={ink.dark} />
    <list
      name="List"
      item={LevelCell}
      horizontal
      at={[10, 74, 916, 304]}
      gap={20}
      margin={14}
      when={piece.is('open')}
    />
    <UnlockRestaurantLv name="UnlockRestaurantLv" x={392} y={20} when={piece.is('locked')} />
  </panel>,
);

/**
 * Belongs to a single set in the row at the top; PieceRow keeps its own lock under UnlockState.
 */
const set = pages('StateCtrl', 'locked', 'open');

/**
 * The lock lies outside the greyed panel and keeps its colour, in the lower right corner up to 138
 * of 140. skinList is as high as the cell, so the sets stand in one row.
 */
export const SetCell = component(
  <button width={140} height={140} pages={[quality, set]}>
    <QualityFrame width={140} height={140} />
    <panel greyed={set.pick(true, false)}>
      <image name="Icon" at={[16, 14, 108, 108]} />
    </panel>
    <image src={emoji('locked')} at={[88, 88, 50, 50]} when={set.is('locked')} />
  </button>,
);

/**
 * Selects the tab and picks the large picture of a closed room: minibus, meat, tulip, in this
 * order.
 */
const room = pages('ToggleCtrl', 'truck', 'barbecue', 'garden');
/**
 * Open shows the furniture. The other two share one panel, with the level needed when locked and
 * the time left when opening.
 */
const access = pages('UnlockState', 'locked', 'opening', 'open');
/** Whether videos can open the garden before its time. */
const early = pages('EarlyCtrl', 'none', 'offered');

/**
 * There is one skinList and one buildingList for all three rooms, so changing the tab does not
 * change what they hold; code has to fill them again. The page for an open room and the panel for
 * a closed one never show together. The video button needs three things at once, since its panels
 * are nested: a room not open, the garden, and early at offered. It does not ask whether the
 * garden is locked or opening. The level label is centred in the box, 90 + 520 + 90 making 700.
 */
export const Main = component(
  <Screen
    title="装修"
    pages={[room, access, early]}
    counters={
      <>
        <Counter name="coins" item="COIN" plus />
        <Counter name="currency" item="GARDEN_CURRENCY" plus="Shop.jump.0" />
      </>
    }
    tabs={[
      { name: 'tabTruck', text: '餐车', selects: room.is('truck') },
      { name: 'tabBarbecue', text: '烧烤', selects: room.is('barbecue') },
      { name: 'tabGarden', text: '花园', selects: room.is('garden') },
    ]}
    list={
      <>
        <Page
          when={access.is('open')}
          head={
            <Card width={936} height={176}>
              <list name="skinList" item={SetCell} horizontal at={[8, 18, 920, 140]} gap={18} margin={12} />
            </Card>
          }
          list={<list name="buildingList" item={PieceRow} />}
        />
        <panel width={936} height={760} when={access.is('locked', 'opening')}>
          <panel at={[118, 60, 700, 640]} pinY="center">
            <box width={700} height={640} radius={48} fill={sand} />
            <image src={room.pick(emoji('minibus'), emoji('meat-on-bone'), emoji('tulip'))} at={[230, 60, 240, 240]} />
            <UnlockRestaurantLv name="UnlockRestaurantLv" x={90} y={330} when={access.is('locked')} />
            <panel x={60} y={318} when={access.is('opening')}>
              <text width={580} height={56} text="花园正在布置中" size={font.heading} align="center" color={ink.dark} />
              <text name="lbTime" at={[0, 54, 580, 48]} size={font.body} align="center" color={ink.soft} />
            </panel>
            <panel when={room.is('garden')}>
              <panel x={110} y={436} when={early.is('offered')}>
                <text width={480} height={52} text="提前开放" size={font.label} align="center" color={ink.soft} />
                <VideoButton name="btnUnlock" text="0/3" x={60} y={60} width={360} />
              </panel>
            </panel>
          </panel>
        </panel>
      </>
    }
  />,
);
