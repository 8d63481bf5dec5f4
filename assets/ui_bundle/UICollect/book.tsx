/** @jsxImportSource @uikit */
// The album of everything found at home, and the journal of what came from journeys.
import {
  byStep,
  Card,
  edge,
  font,
  groove,
  ground,
  ink,
  Medal,
  Page,
  QualityFrame,
  qualities,
  RedDot,
  rest,
  rim,
  Screen,
  sand,
  Tick,
} from '@theme';
import { component, emoji, type Fill, pages } from '@uikit';
import { tones } from '../../common_bundle/World/paint';
import { ItemStarLv } from '../UIPerform/programs';

// Rewards along the way

const step = pages('StateCtrl', 'ahead', 'ready', 'taken', 'start');

/** 90 wide, 50 apart: the bar below counts on it. */
export const TrackCell = component(
  <button width={90} height={150} pages={[step]}>
    <image src={emoji('triangular-flag')} at={[12, 20, 66, 66]} when={step.is('start')} />
    <panel when={step.is('ahead', 'ready', 'taken')}>
      <box
        width={90}
        height={90}
        radius={24}
        fill={step.pick<Fill>(ink.white, ground.gold, sand)}
        border={step.pick(edge, rim.gold, sand)}
        borderWidth={5}
        shadow={rest}
      />
      <panel greyed={step.pick(false, false, true)}>
        <image name="icon" src={emoji('wrapped-gift')} at={[12, 10, 66, 66]} />
      </panel>
      <Tick x={50} y={-6} size={42} when={step.is('taken')} />
      <panel y={102} width={90}>
        <box
          at={[10, 0, 70, 44]}
          radius={22}
          fill={step.pick<Fill>(ground.slate, ground.orange, ground.green)}
          border={ink.white}
        />
        <text name="lbNeedNums" at={[10, 0, 70, 43]} text="0" size={font.small} align="center" color={ink.white} />
      </panel>
    </panel>
  </button>,
);

/**
 * The order of the names is the order of the values in pick: the album comes first and so takes
 * the title 图鉴, the journal takes 旅行手账.
 */
const book = pages('TabCtrl', 'album', 'journal');
/**
 * Track reads these pages as well as Main. Its pick lists four labels in this order, three times
 * 收集 and then 总星级 for the programs, so a page added or moved here needs the same change there.
 */
const album = pages('CollectCtrl', 'dishes', 'treasures', 'flowers', 'programs');
/**
 * A controller of its own, apart from the album's, so the tabs of the journal and those of the
 * album each turn their own pages.
 */
const journal = pages('TravelCtrl', 'postcards', 'souvenirs');
/**
 * Only flowers and programs ask for this before they show their lists. The locked panel tests
 * nothing else, so the controller has to stand on yes while dishes or treasures are open, or the
 * panel would appear together with their list.
 */
const unlocked = pages('UnlockedCtrl', 'yes', 'no');

/**
 * The numbers follow from TrackCell: 90 wide plus a gap of 50 makes 140 a step, and 45 is the
 * middle of a cell. At its drawn width of 140 the groove runs from 45 to 185, from the middle of
 * the first cell to that of the second, and each further 140 reaches one more. The list comes
 * after the bar so that the number plates, at 110 to 154, lie over the groove at 118 to 140. It
 * reads album, so it must stand inside a component that declares those pages, as Main does.
 */
const Track = () => (
  <Card width={936} height={190}>
    <text
      at={[20, 26, 170, 50]}
      text={album.pick('收集', '收集', '收集', '总星级')}
      size={font.label}
      align="center"
      color={ink.soft}
    />
    <text name="lbNums" at={[20, 76, 170, 70]} text="0/0" size={font.heading} align="center" color={ink.dark} />
    <panel name="listRewards" at={[206, 14, 714, 164]} clip>
      <bar name="barCollect" width={140} height={164}>
        <box
          at={[45, 118, 140, 22]}
          radius={11}
          fill={groove.fill}
          border={groove.rim}
          borderWidth={3}
          pinX="stretch"
        />
        <box name="bar" at={[45, 121, 140, 16]} radius={8} fill={ground.green} />
      </bar>
      <list name="List" item={TrackCell} horizontal at={[0, 8, 714, 156]} gap={50} />
    </panel>
  </Card>
);

// What is collected

const owned = pages('StateCtrl', 'no', 'yes');

/** A dish, a treasure or a flower. */
export const BookCell = component(
  <button width={216} height={216} pages={[owned]}>
    <box
      width={216}
      height={216}
      radius={36}
      fill={owned.pick<Fill>(sand, ground.cream)}
      border={edge}
      borderWidth={6}
    />
    <image name="icon" at={[20, 18, 176, 176]} when={owned.is('yes')} />
    <text width={216} height={210} text="?" size={110} align="center" color={groove.rim} when={owned.is('no')} />
  </button>,
);

/**
 * Where a cell stands in its row of three. The string of a left postcard runs from 10 to 312, that
 * of a middle one from 0 to 312 and that of a right one from 0 to 302. Inner ends meet and only
 * the outer ones stop short, which works because the lists set no gap between columns.
 */
const frame = pages('FrameCtrl', 'middle', 'left', 'right');
/**
 * On empty, the string or the shelf is all that remains, so a last row with fewer than three
 * things still looks whole. On no, a question mark holds the place of the thing.
 */
const found = pages('StateCtrl', 'yes', 'no', 'empty');

/** Three hang on one string. */
export const PostcardCell = component(
  <button width={312} height={316} pages={[frame, found]}>
    <box at={[frame.pick(0, 10, 0), 28, frame.pick(312, 302, 302), 6]} radius={3} fill={tones.wood[1]} />
    <panel when={found.is('no')}>
      <box at={[16, 60, 280, 210]} radius={18} fill={sand} border={edge} borderWidth={5} />
      <text at={[16, 60, 280, 200]} text="?" size={100} align="center" color={groove.rim} />
    </panel>
    <image name="icon" at={[6, 14, 300, 300]} when={found.is('yes')} />
    <panel x={144} y={12} when={found.is('yes', 'no')}>
      <box width={24} height={58} radius={8} fill={ground.wood} border={rim.wood} borderWidth={3} shadow={rest} />
    </panel>
  </button>,
);

/** Three stand on one shelf. */
export const SouvenirCell = component(
  <button width={312} height={356} pages={[frame, found]}>
    <box at={[frame.pick(0, 8, 0), 256, frame.pick(312, 304, 304), 28]} fill={ground.wood} />
    <image name="icon" at={[46, 36, 220, 220]} when={found.is('yes')} />
    <panel when={found.is('no')}>
      <box at={[76, 86, 160, 170]} radius={[80, 12]} fill={sand} border={edge} borderWidth={5} />
      <text at={[76, 86, 160, 160]} text="?" size={90} align="center" color={groove.rim} />
    </panel>
    <text
      name="lbName"
      at={[16, 292, 280, 52]}
      size={font.label}
      align="center"
      color={ink.dark}
      when={found.is('yes', 'no')}
    />
  </button>,
);

// Programs

const open = pages('StateCtrl', 'yes', 'no');
/**
 * A count instead of names: the six steps are told apart by position. The card's border takes the
 * first part of each entry in qualities, so the order there has to match the steps set on this
 * controller.
 */
const quality = pages('Quality', 6);
/**
 * Decides how far name and description may run. With an actor they are 430 wide and end at 716, 20
 * before the actor's panel; without one they are 620 wide and end at 906, inside the card's 936.
 */
const actor = pages('ActorCtrl', 'yes', 'no');

/**
 * The width is fixed and does not follow the title. With the gap of 10, three tags take 368 of the
 * 430 in styleList; a fourth would need 494.
 */
export const StyleTag = component(
  <panel width={116} height={46}>
    <box width={116} height={46} radius={23} fill={ground.slate} />
    <text name="title" at={[8, 0, 100, 45]} size={font.small} align="center" color={ink.white} />
  </panel>,
);

/**
 * The lock lies outside the greyed panel, so it keeps its colour while the picture behind it turns
 * grey. Two images are called icon: the program's own, and one inside the panel actor, which has
 * to be looked up through that panel. The list of tags stays 430 wide with or without an actor,
 * since the medal and the quality's name below it do not move either.
 */
export const ProgramCard = component(
  <button width={936} height={280} pages={[open, quality, actor]}>
    <box
      width={936}
      height={280}
      radius={36}
      fill={ink.white}
      border={byStep(
        quality,
        qualities.map(([rim]) => rim),
      )}
      borderWidth={6}
      shadow={rest}
    />
    <panel x={18} y={18} greyed={open.pick(false, true)}>
      <QualityFrame width={244} height={244} by={quality} />
      <image name="icon" at={[16, 16, 212, 212]} />
    </panel>
    <image src={emoji('locked')} at={[200, 200, 70, 70]} when={open.is('no')} />
    <text name="lbName" at={[286, 18, actor.pick(430, 620), 56]} size={font.heading} color={ink.dark} />
    <text name="lbDesc" at={[286, 76, actor.pick(430, 620), 76]} size={font.small} color={ink.soft} />
    <list name="styleList" item={StyleTag} horizontal at={[286, 160, 430, 46]} gap={10} />
    <ItemStarLv name="ItemStarLv" x={266} y={218} size={40} />
    <Medal by={quality} size={64} x={544} y={206} />
    <text name="lbProgramQuality" at={[616, 212, 110, 52]} size={font.label} color={ink.dark} />
    <panel name="actor" at={[736, 44, 180, 190]} when={actor.is('yes')}>
      <box width={180} height={190} radius={30} fill={ground.cream} border={edge} />
      <image name="icon" at={[10, 10, 160, 180]} />
    </panel>
    <RedDot x={906} y={-10} />
  </button>,
);

/**
 * Both tests must hold: the right tab is open and that part is unlocked. When it is locked the
 * list gives way to the panel UnlockRestaurantLv.
 */
const collects = (page: 'dishes' | 'treasures' | 'flowers' | 'programs') => [album.is(page), unlocked.is('yes')];

/**
 * Two pages share one place and book decides which is seen; each has its own tabs, and a tab's
 * selects turns the controller that its lists test. The columns fill a width of 936 exactly: four
 * cells of 216 with three gaps of 24, or three cells of 312 with none. The track at the foot
 * carries no test of its own and takes its label from album, whichever page of the book is open.
 */
export const Main = component(
  <Screen
    title={book.pick('图鉴', '旅行手账')}
    pages={[book, album, journal, unlocked]}
    list={
      <>
        <Page
          when={book.is('album')}
          tabs={[
            { name: 'btnCookbook', text: '菜品', selects: album.is('dishes'), dot: 'illsut.cookbook' },
            { name: 'btnTreasure', text: '宝藏', selects: album.is('treasures'), dot: 'illsut.treasure' },
            { name: 'btnFlower', text: '花材', selects: album.is('flowers'), dot: 'illsut.flower' },
            { name: 'btnProgram', text: '节目', selects: album.is('programs'), dot: 'illsut.program' },
          ]}
          list={
            <>
              <list name="listCookbook" item={BookCell} columns={4} gap={24} margin={8} when={album.is('dishes')} />
              <list name="listTreasure" item={BookCell} columns={4} gap={24} margin={8} when={album.is('treasures')} />
              <list name="listFlower" item={BookCell} columns={4} gap={24} margin={8} when={collects('flowers')} />
              <list name="listProgram" item={ProgramCard} gap={18} margin={14} when={collects('programs')} />
              <panel name="UnlockRestaurantLv" width={936} height={760} when={unlocked.is('no')}>
                <image src={emoji('locked')} at={[358, 200, 220, 220]} />
                <text
                  name="lbLv"
                  at={[108, 440, 720, 120]}
                  text="{lvl=}后解锁"
                  size={font.heading}
                  align="center"
                  color={ink.dark}
                />
              </panel>
            </>
          }
        />
        <Page
          when={book.is('journal')}
          tabs={[
            { name: 'btnPostcard', text: '明信片', selects: journal.is('postcards'), dot: 'travel.illsut.postcard' },
            { name: 'btnSouvenir', text: '纪念品', selects: journal.is('souvenirs'), dot: 'travel.illsut.souvenir' },
          ]}
          list={
            <>
              <list name="listPostcard" item={PostcardCell} columns={3} margin={8} when={journal.is('postcards')} />
              <list name="listSouvenir" item={SouvenirCell} columns={3} margin={8} when={journal.is('souvenirs')} />
            </>
          }
        />
      </>
    }
    foot={<Track />}
  />,
);
