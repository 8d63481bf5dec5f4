/** @jsxImportSource @uikit */
// The screen over the world: what the player has above, what to do next below, and everything else at the edges.
import { Picture } from '@engine';
import { Counter, edge, font, ground, ink, LevelBadge, lift, paper, rest, rim, Safe } from '@theme';
import { component, emoji, type Fill, pages, type Source } from '@uikit';
import { diners, staff } from '../../common_bundle/World/cast';
import { portrait } from '../../common_bundle/World/figures';
import { tones } from '../../common_bundle/World/paint';
import { bus, gift, glow, hand, richGuest, sparks } from './figures';
import { DockButton, EventButton, NewsDot, SideButton, SmallRound } from './function-buttons';
import { MapSwitcher } from './map-switcher';

/**
 * Only `News` reads this one. It lives on `Main` with the four below, so that one place turns the
 * pages of the whole screen.
 */
const news = pages('NoticeCtrl', 'shown', 'none');
/**
 * On `folded` the offers, the daily buttons, the dock, the task bar and the map switcher go away
 * together, while the header, the news and the menu stay. `pick` on `btnHide` relies on the order:
 * first the picture for `open`, then the one for `folded`.
 */
const hud = pages('hideCtrl', 'open', 'folded');
/**
 * On `ready` two things appear at once: the turning glow, placed before `LevelBadge` so that it
 * lies behind it, and `btnLevelUp`, which hangs from y 188 to 234 and so reaches a little below
 * the header's 210.
 */
const levelUp = pages('UpgradeCtrl', 'waiting', 'ready');
/**
 * `shown` is not enough to bring up the hand: its `when` is a list that also asks for `hud` to be
 * open, because the task bar it stands over is gone when folded. The hand's middle, 480 + 60 =
 * 540, is also the middle of the bar, 176 + 364.
 */
const guide = pages('GuideCtrl', 'none', 'shown');
/**
 * The two menu buttons turn this page themselves through `selects`: `btnMenu` goes to `open`, and
 * `btnMenuClose`, which lies over it at the same spot, goes back to `closed`. `Days` asks for
 * `closed` as well, since its buttons begin at x 944 and the open column at 964 - 12 = 952, and
 * the two would cover each other.
 */
const menu = pages('MenuCtrl', 'closed', 'open');

/**
 * Set on each `Score` button and not on `Main`, so the three scores can stand on different pages
 * at the same time. `full` turns the pill green with white figures, `growing` leaves it paper with
 * dark ones.
 */
const rate = pages('RateCtrl', 'full', 'growing');
/**
 * Belongs to `btnTask` alone. `running` shows the clipboard and `lbProgress`; `finished` puts the
 * gift, the sparks and the label for collecting in their place, while `lbTaskDesc` stays on both.
 * The two skeletons are not touchable, so that a tap on them still counts for the button beneath.
 */
const task = pages('StateCtrl', 'running', 'finished');
/**
 * Handed to `btnBuff` through `pages`, so the gold ring in its `halo` follows that button's own
 * page and no other button has to know of it.
 */
const buff = pages('TransitionCtrl', 'none', 'running');

/** How far one of the three scores is on the way to the next level. */
const Score = (p: { name: string; icon: Source }) => (
  <button name={p.name} width={200} height={60} pages={[rate]}>
    <box
      at={[14, 0, 186, 60]}
      radius={30}
      fill={rate.pick<Fill>(ground.green, paper)}
      border={rate.pick(rim.green, rim.bronze)}
      borderWidth={3}
      shadow={rest}
    />
    <image name="icon" src={p.icon} at={[-2, -4, 68, 68]} />
    <text
      name="title"
      at={[68, 0, 124, 58]}
      text="0%"
      size={font.body}
      align="center"
      color={rate.pick(ink.white, ink.dark)}
    />
  </button>
);

/** What to do next, and the gift once it is done. */
const TaskBar = () => (
  <button name="btnTask" at={[176, 0, 728, 116]} pages={[task]} moves={{ next: { time: 0.45, x: [900, -16, 0] } }}>
    <box
      width={728}
      height={116}
      radius={44}
      fill={task.pick<Fill>(ground.wood, ground.orange)}
      border={task.pick(rim.wood, rim.orange)}
      shadow={lift}
    />
    <box at={[10, 10, 708, 92]} radius={36} fill={task.pick<Fill>(paper, ground.ready)} border={edge} borderWidth={3} />
    <image src={emoji('clipboard')} at={[26, 18, 76, 76]} when={task.is('running')} />
    <text name="lbTaskDesc" at={[116, 14, 430, 84]} size={font.body} color={ink.dark} />
    <panel x={556} y={26} when={task.is('running')}>
      <box width={144} height={60} radius={30} fill={ground.cream[1]} />
      <text name="lbProgress" width={144} height={58} size={font.body} align="center" color={ink.dark} />
    </panel>
    <panel x={556} y={22} when={task.is('finished')}>
      <box width={144} height={66} radius={30} fill={ground.green} border={rim.green} />
      <text width={144} height={64} text="领取" size={font.body} align="center" color={ink.white} outline={rim.green} />
    </panel>
    <skeleton name="reward" src={gift} at={[22, 14, 84, 84]} when={task.is('finished')} touchable={false} />
    <skeleton name="shine" src={sparks} at={[64, 0, 600, 116]} when={task.is('finished')} touchable={false} />
  </button>
);

// The list of gifts for a limited time

export const TimeLimitItem = component(
  <button width={136} height={140}>
    <box at={[12, 0, 104, 104]} radius={37} fill={ground.sign} border={rim.sign} shadow={rest} />
    <image name="icon" src={emoji('wrapped-gift')} at={[26, 8, 76, 76]} />
    <text
      name="title"
      at={[4, 70, 120, 36]}
      text="限时"
      size={font.small}
      align="center"
      color={ink.white}
      outline={rim.sign}
    />
    <text
      name="time"
      at={[4, 102, 120, 32]}
      text="00:00:00"
      size={font.small}
      align="center"
      color={ink.white}
      outline={ink.dark}
    />
  </button>,
);

// The screen

const Header = () => (
  <panel width={1080} height={210} pinX="center" moves={{ t1: { time: 0.5, y: [-260, 0] } }}>
    <panel name="UpgradeAperture" at={[-8, -8, 232, 232]} when={levelUp.is('ready')} touchable={false}>
      <image
        src={glow}
        width={232}
        height={232}
        moves={{ t0: { time: 6, angle: [0, 180, 360] }, t1: { time: 1.4, alpha: [1, 0.6, 1] } }}
      />
    </panel>
    <LevelBadge name="Lv" x={24} y={24} />
    <button name="btnLevelUp" at={[18, 188, 180, 46]} when={levelUp.is('ready')}>
      <box width={180} height={46} radius={23} fill={ground.green} border={ink.white} borderWidth={3} shadow={rest} />
      <text
        at={[10, 0, 160, 45]}
        text="可以升级"
        size={font.small}
        align="center"
        color={ink.white}
        outline={rim.green}
      />
    </button>
    <row x={212} y={26} gap={24}>
      <Counter name="coins" icon={emoji('coin')} plus="QuickShop.jump.6" />
      <Counter name="gems" icon={emoji('gem-stone')} plus="Shop.jump.1" />
    </row>
    <row x={218} y={124} gap={12}>
      <Score name="btnEnvironmentScore" icon={emoji('potted-plant')} />
      <Score name="btnServiceScore" icon={emoji('bellhop-bell')} />
      <Score name="btnTasteScore" icon={emoji('pot-of-food')} />
    </row>
  </panel>
);

/**
 * `ItemNotice` is a window 600 wide that cuts off whatever leaves it, so `msg` can be moved along
 * inside without running over the megaphone, which ends at 58 while the window starts at 72. The
 * bar is centred, 190 + 700 + 190 = 1080, and its y of 222 keeps it just under the header's 210.
 * It takes no touches, as it may lie over the world.
 */
const News = () => (
  <panel x={190} y={222} pinX="center" when={news.is('shown')} touchable={false}>
    <box width={700} height={58} radius={29} fill={ink.dark} alpha={0.85} />
    <image src={emoji('megaphone')} at={[16, 8, 42, 42]} />
    <panel name="ItemNotice" at={[72, 0, 600, 58]} clip>
      <panel name="msg" width={600} height={58}>
        <text name="text" y={10} size={font.label} color={ink.white} />
      </panel>
    </panel>
  </panel>
);

/** Opens in place of the buttons at the right edge. */
const Menu = () => (
  <panel x={964} y={26} width={92} pinX="end" moves={{ t1: { time: 0.5, y: [-260, 0] } }}>
    <SmallRound name="btnMenu" icon={menuPicture} selects={menu.is('open')}>
      <panel when={menu.is('closed')}>
        <NewsDot x={60} y={-2} />
      </panel>
    </SmallRound>
    <panel when={menu.is('open')}>
      <SmallRound name="btnMenuClose" icon={crossPicture} selects={menu.is('closed')} />
      <column x={-12} y={114} gap={20}>
        <SideButton name="btnSetting" text="设置" icon={emoji('gear')} />
        <SideButton name="btnMail" text="邮件" icon={emoji('envelope')} />
        <SideButton name="btnNotice" text="公告" icon={emoji('loudspeaker')} />
        <SideButton name="btnKeFu" text="客服" icon={emoji('headphone')} />
      </column>
    </panel>
  </panel>
);

/**
 * Three bars, each 8 high with gaps of 4, from y 10 to 42, which puts them in the middle of the 52
 * square. `Menu` stands above this constant and may use it because its body runs later, but the
 * constant itself has to stay above `Main`, whose markup is built while the module loads.
 */
const menuPicture = new Picture(
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 52 52">${[10, 22, 34].map((y) => `<rect x="6" y="${y}" width="40" height="8" rx="4" fill="${ink.white}"/>`).join('')}</svg>`,
  52,
  52,
);

/**
 * The strokes run from 12 to 40 both ways. Their round ends add half the width of 9, so the cross
 * covers 7.5 to 44.5 and is not cut at the edge of the 52 square.
 */
const crossPicture = new Picture(
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 52 52"><path d="M12 12L40 40M40 12L12 40" stroke="${ink.white}" stroke-width="9" stroke-linecap="round"/></svg>`,
  52,
  52,
);

/**
 * The view box has its origin in the middle, so `rotate` turns the arrow on the spot instead of
 * swinging it out of the picture. With 0 it points down, for folding the screen away; with 180 it
 * points up, for bringing it back.
 */
const foldPicture = (turn: number) =>
  new Picture(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-26 -26 52 52"><path d="M-14 -7L0 8L14 -7" transform="rotate(${turn})" fill="none" stroke="${ink.white}" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"/></svg>`,
    52,
    52,
  );

/** Offers and events. Code closes the gaps that hidden buttons leave. */
const Offers = () => (
  <panel at={[24, 264, 120, 1200]} when={hud.is('open')} moves={{ t1: { time: 0.5, x: [-200, 0] } }}>
    <EventButton name="btnSummer" text="夏日" icon={emoji('beach-with-umbrella')} moves={wiggle} />
    <EventButton name="btnNewYear" text="新年" icon={emoji('red-paper-lantern')} moves={wiggle} />
    <EventButton name="btnSakura" text="樱花" icon={emoji('cherry-blossom')} moves={wiggle} />
    <SideButton name="btn3DayGift" text="三日礼" icon={emoji('wrapped-gift')} />
    <SideButton name="btnGemPass" text="通行证" icon={emoji('gem-stone')} />
    <SideButton name="btnPrivilege" text="特权" icon={emoji('crown')} />
    <SideButton name="btnRewardsForRecharge" text="返利" icon={emoji('red-envelope')} />
    <list name="TimeLimitList" at={[-8, 0, 136, 420]} item={TimeLimitItem} />
  </panel>
);
/**
 * One movement for the three event buttons. It swings by 6 degrees, then by 4, and the row of
 * zeros at the end is a rest within the same two seconds: shorten it and the buttons would seem to
 * shake without a pause. It is called `t1` like the slide of `Offers`, but sits on each button and
 * not on the panel around them, so turning and sliding do not disturb each other.
 */
const wiggle = { t1: { time: 2, angle: [0, -6, 6, -4, 4, 0, 0, 0, 0, 0] } };

/** What the player does every day. */
const Days = () => (
  <panel
    at={[944, 250, 112, 1200]}
    pinX="end"
    when={[hud.is('open'), menu.is('closed')]}
    moves={{ t1: { time: 0.5, x: [200, 0] } }}
  >
    <SideButton name="btnDailyTask" text="日常" icon={emoji('spiral-calendar')} />
    <SideButton
      name="btnBuff"
      text="加速"
      icon={emoji('rocket')}
      pages={[buff]}
      halo={<box at={[2, 0, 108, 106]} radius={38} border={ground.gold[1]} borderWidth={7} when={buff.is('running')} />}
    />
    <SideButton name="btnSignIn" text="签到" icon={emoji('tear-off-calendar')} />
    <SideButton name="btnTravel" text="旅行" icon={emoji('luggage')}>
      <skeleton name="traveling" src={bus} at={[24, 18, 64, 64]} visible={false} touchable={false} />
    </SideButton>
    <SideButton name="btnCollection" text="图鉴" icon={emoji('books')} />
    <SideButton name="btnCollectble" text="藏品" icon={emoji('amphora')}>
      <panel name="redDot2" x={78} y={-8} visible={false} touchable={false}>
        <box width={40} height={40} radius={20} fill={ground.green} border={ink.white} shadow={rest} />
        <image src={upArrow} at={[8, 8, 24, 24]} />
      </panel>
    </SideButton>
    <SideButton name="btnGameClub" text="游戏圈" icon={emoji('speech-balloon')} />
    <SideButton name="btnTapLink" text="社区" icon={emoji('speech-balloon')} visible={false} />
    <SideButton name="btnDouYinSidebar" text="侧边栏" icon={emoji('sparkling-heart')} visible={false} />
    <SideButton name="btnDouYinShortcut" text="桌面" icon={emoji('mobile-phone')} visible={false} />
    <SideButton name="btnDouYinFeed" text="订阅" icon={emoji('bell')} visible={false} />
  </panel>
);
/**
 * Sits in the green dot `redDot2` on `btnCollectble`: 8 + 24 + 8 fills the dot's 40, which keeps
 * the arrow in the middle. That dot starts invisible and has no page, so code has to show it.
 */
const upArrow = new Picture(
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><path d="M12 2L22 13H16V22H8V13H2Z" fill="${ink.white}"/></svg>`,
  24,
  24,
);

/** The counter of the truck: what the player works with all evening. */
const Dock = () => (
  <panel
    at={[0, 1736, 1080, 184]}
    pinX="center"
    pinY="end"
    when={hud.is('open')}
    moves={{ t1: { time: 0.5, y: [260, 0] } }}
  >
    <box at={[-200, 34, 1480, 190]} radius={36} fill={[tones.wood[1], tones.wood[2]]} border={rim.wood} shadow={lift} />
    <box at={[-200, 44, 1480, 8]} fill={edge} alpha={0.5} />
    {/* Goes on below: on some phones a bar of the system takes that room. */}
    <box at={[-200, 214, 1480, 240]} fill={tones.wood[2]} />
    <DockButton name="btnDecoration" x={20} text="装修" icon={emoji('couch-and-lamp')} />
    <DockButton name="btnCookBook" x={200} text="菜谱" icon={emoji('fork-and-knife-with-plate')} />
    <DockButton name="btnResearch" x={380} text="研发" icon={emoji('cooking')} />
    <DockButton
      name="btnEmployee"
      x={560}
      text="员工"
      icon={portrait(staff[1001]!.skins.quality_6!, { crop: 'head' })}
    />
    <DockButton name="btnCustomer" x={740} text="顾客" icon={portrait(diners[25]!, { crop: 'head' })} />
    <DockButton name="btnShop" x={920} text="商店" icon={emoji('shopping-bags')} />
  </panel>
);

/**
 * What comes later is drawn over what comes earlier, so the header, the news and the menu stand
 * last. The `t1` moves of the parts take half a second each: started together, they arrive
 * together. `btnHide` is kept outside the panel that asks for `hud` to be open; inside it, the
 * button would vanish with the first fold and leave no way back. The row it stands in ends at 1596
 * + 132 = 1728, 8 above the dock. `btnRichReward` starts invisible besides following `hud`, so
 * unfolding alone is not meant to bring it out.
 */
export const Main = component(
  <panel width={1080} height={1920} pages={[news, hud, levelUp, guide, menu]}>
    <Safe>
      <Offers />
      <Days />
      <button name="btnRichReward" at={[24, 1390, 150, 180]} pinY="end" visible={false} when={hud.is('open')}>
        <skeleton name="anim" src={richGuest} width={150} height={180} touchable={false} />
      </button>
      <Dock />
      <panel at={[0, 1596, 1080, 132]} pinX="center" pinY="end" moves={{ t1: { time: 0.5, y: [400, 0] } }}>
        <panel when={hud.is('open')}>
          <TaskBar />
          <MapSwitcher name="btnMap" x={24} />
        </panel>
        <SmallRound name="btnHide" x={968} y={22} icon={hud.pick(foldPicture(0), foldPicture(180))} />
        <skeleton
          name="guideHand"
          src={hand}
          play="idle"
          at={[480, -126, 120, 130]}
          when={[guide.is('shown'), hud.is('open')]}
          touchable={false}
        />
      </panel>
      <Header />
      <News />
      <Menu />
    </Safe>
  </panel>,
);
