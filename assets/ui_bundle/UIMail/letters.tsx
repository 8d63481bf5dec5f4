/** @jsxImportSource @uikit */
// The letter box: what the people of the game write to the player, and what they send along.
import { Empty, edge, ground, ink, Letter, Line, Note, QuietButton, RedDot, rule, Screen } from '@theme';
import { component, emoji, type ObjectProps, pages } from '@uikit';

/** Whoever writes, on a stamp. */
const Sender = ({ name, size, ...place }: ObjectProps & { name: string; size: number }) => (
  <panel {...place} width={size} height={size}>
    <box width={size} height={size} radius={size * 0.16} fill={ground.cream} border={edge} borderWidth={5} />
    <image name={name} at={[size * 0.1, size * 0.08, size * 0.8, size * 0.8]} floor={size * 0.12 - 5} />
  </panel>
);

/**
 * The stamp scales with its size: at 128 the picture is 102.4 wide, and floor comes to 15.36 - 5 =
 * 10.36, the room left below it inside the border. The RedDot has no page of its own here and
 * hangs 10 above the row.
 */
export const LetterRow = component(
  <Line
    tap
    picture={<Sender name="head" size={128} />}
    title="lbName"
    note={<Note name="lbDate" />}
    end={<image src={emoji('love-letter')} width={92} height={92} />}
  >
    <RedDot x={908} y={-10} />
  </Line>,
);

/**
 * Besides marking the tab it picks the words for an empty list. Both tabs use the same list.
 */
const tab = pages('StateCtrl', 'unread', 'read');
/**
 * 'no' means something different on each tab, while 'never' shows its own words whatever the tab
 * is.
 */
const filled = pages('ListCtrl', 'yes', 'no', 'never');

/**
 * An array in when asks for all its tests at once. With filled on 'no' and tab on 'read', the
 * first Empty fails on the tab and the second one shows. Thus one of the four, the list or an
 * Empty, is seen at a time.
 */
export const Parcel = component(
  <Screen
    title="信箱"
    pages={[tab, filled]}
    tabs={[
      { name: 'btnUnRead', text: '未读', selects: tab.is('unread') },
      { name: 'btnRead', text: '已读', selects: tab.is('read') },
    ]}
    list={
      <>
        <list name="list" item={LetterRow} gap={16} margin={12} when={filled.is('yes')} />
        <Empty who="ui://Icons/diner_23" text="没有新的信" when={[filled.is('no'), tab.is('unread')]} />
        <Empty who="ui://Icons/diner_25" text="还没有读过的信" when={[filled.is('no'), tab.is('read')]} />
        <Empty who="ui://Icons/diner_23" text="喜欢你的餐车的客人，会把信投到这里" when={filled.is('never')} />
      </>
    }
  />,
);

/** The whole letter is one cell, so that the list follows the writing. */
export const LetterText = component(
  <panel width={788} height={60} grow>
    <text name="msg" width={788} size={42} color={ink.dark} written />
  </panel>,
);

/**
 * Has the same controller name as tab above, but belongs to ParcelDetail and has other pages; the
 * two cannot stand in for each other.
 */
const gift = pages('StateCtrl', 'waiting', 'none');

/**
 * FXGiftShow is written on two elements and they are timed to each other: the package swells and
 * is gone after 0.4, while the reward behind it grows to 1.3 and settles at 1.15 by 0.6.
 * FXGiftIdle moves the image inside, not the panel that FXGiftShow scales, so the two moves don't
 * fight over one element. The package comes later in the tree, to cover the reward until then.
 */
export const ParcelDetail = component(
  <Letter heading="lbTitle" pages={[gift]}>
    <list name="list" item={LetterText} width={788} height={440} />
    <panel width={788} height={260}>
      <box width={788} height={4} radius={2} fill={rule} />
      <Sender name="icon" x={0} y={40} size={200} />
      <panel x={528} y={20} when={gift.is('waiting')}>
        <panel
          width={240}
          height={240}
          moves={{ FXGiftShow: { time: 0.6, scale: [0.5, 1.3, 1.15], alpha: [0.2, 1, 1] } }}
        >
          <image
            name="reward"
            at={[30, 36, 180, 180]}
            moves={{ FXGiftIdle: { time: 1.4, y: [0, -12, 0], angle: [0, -5, 5, 0] } }}
          />
        </panel>
        {/* The gift comes out of it when the letter is read. */}
        <image
          src={emoji('package')}
          width={240}
          height={240}
          touchable={false}
          moves={{ FXGiftShow: { time: 0.4, scale: [1, 1.15, 0], alpha: [1, 1, 0] } }}
        />
      </panel>
      <QuietButton name="btnSkip" text="跳过" x={244} y={92} width={240} height={96} />
    </panel>
  </Letter>,
);
