/** @jsxImportSource @uikit */
// Everybody who has eaten here, and the special guests still to be won.
import { Card, Counter, edge, font, glass, ground, ink, onward, ProgressBar, paper, rest, rim, Screen } from '@theme';
import { component, emoji, type Fill, type ObjectProps, type Paged, type PageTest, pages } from '@uikit';
import { tones } from '../../common_bundle/World/paint';
import { Discount, Unlock } from '../UICookbook/parts';

/**
 * Missing comes first in each pick below. Both kinds of diner use this control, each cell with its
 * own page.
 */
const state = pages('StateCtrl', 'missing', 'met');
const lock = pages('LockCtrl', 'ready', 'waiting');

/**
 * The test given as when hides only the Icon panel, so the plate and the glass circle stay for
 * whatever the caller lays over them. The picture starts 8 down and is size - 8 high, so it always
 * stands on the lower edge: for 212 it runs from 8 to 212. Code finds it as icon inside Icon, two
 * names that differ only in case.
 */
const Portrait = ({
  size,
  fill,
  when,
  ...place
}: ObjectProps & { size: number; fill: Paged<Fill>; when?: PageTest }) => (
  <panel {...place} width={size} height={size}>
    <box width={size} height={size} radius={26} fill={fill} />
    <box at={[14, 14, size - 28, size - 28]} radius={size / 2} fill={glass} />
    <panel name="Icon" width={size} height={size} when={when}>
      <image name="icon" at={[8, 8, size - 16, size - 8]} />
    </panel>
  </panel>
);

/** How dear the truck is to somebody. */
const Heart = (place: ObjectProps) => (
  <panel {...place} width={76} height={72}>
    <image src={emoji('red-heart')} width={76} height={72} />
    <text
      name="LikeLevel"
      at={[10, 8, 56, 48]}
      text="0"
      size={font.body}
      align="center"
      color={ink.white}
      outline={rim.urgent}
    />
  </panel>
);

/** The next heart is full: a tap takes it and its reward. */
const NextHeart = ({ width, ...place }: ObjectProps & { width: number }) => (
  <panel name="likeUpgrade" {...place} width={width} height={64} pages={[lock]} visible={false} touchable={false}>
    <box width={width} height={64} radius={28} fill={ground.green} border={rim.green} shadow={rest} />
    <image src={emoji('growing-heart')} at={[14, 9, 48, 46]} />
    <image src={onward} at={[68, 18, 30, 28]} />
    <image name="icon" at={[104, 9, 46, 46]} />
    <text name="nums" at={[154, 0, width - 164, 62]} size={font.body} color={ink.white} outline={rim.green} />
  </panel>
);

/** A story can be heard. */
const NewStory = (place: ObjectProps) => (
  <panel name="storyRedDot" {...place} width={64} height={64} visible={false} touchable={false}>
    <box width={64} height={64} radius={32} fill={ground.urgent} border={ink.white} shadow={rest} />
    <image src={emoji('open-book')} at={[12, 12, 40, 40]} />
  </panel>
);

/**
 * A diner not yet met keeps the portrait's plate, with a grey silhouette over it in place of the
 * picture. NextHeart comes after the bar and covers it, y 296 to 360 over 310 to 350. It starts
 * hidden and takes no touches, so code has to show it and the tap lands on the cell. NewStory lies
 * outside the met panel, so the page alone does not hide it.
 */
export const GeneralDiner = component(
  <button width={296} height={376} pages={[state]}>
    <box width={296} height={376} radius={32} fill={ink.white} border={edge} borderWidth={5} shadow={rest} />
    <Portrait
      size={212}
      fill={state.pick<Fill>(ground.cream, [ground.gold[0], tones.cream[2]])}
      x={42}
      y={18}
      when={state.is('met')}
    />
    <panel x={92} y={66} greyed alpha={0.5} when={state.is('missing')}>
      <image src={emoji('bust-in-silhouette')} width={112} height={112} />
    </panel>
    <text name="Name" at={[16, 238, 264, 58]} size={font.body} align="center" color={state.pick(ink.soft, ink.dark)} />
    <panel when={state.is('met')}>
      <Heart x={10} y={12} />
      <ProgressBar name="LikeExpBar" x={28} y={310} width={240} height={40} tone="orange" />
      <NextHeart x={20} y={296} width={256} />
    </panel>
    <NewStory x={244} y={-12} />
  </button>,
);

/**
 * Unlike GeneralDiner, this one gives Portrait no test: the guest is seen from the start, only
 * greyed until met. The heart, bar and NextHeart share their room with the way to unlock, and the
 * page shows one group or the other. NextHeart again hides the bar once code shows it, 212 to 276
 * over 224 to 266. Its number gets what the icons leave: 420 - 164 is 256 wide here, but 256 - 164
 * is only 92 in GeneralDiner.
 */
export const AdvancedDiner = component(
  <button width={456} height={288} pages={[state]}>
    <box
      width={456}
      height={288}
      radius={32}
      fill={state.pick<Fill>(ink.white, paper)}
      border={state.pick(edge, rim.gold)}
      borderWidth={5}
      shadow={rest}
    />
    <panel greyed={state.pick(true, false)}>
      <Portrait size={190} fill={ground.gold} x={18} y={18} />
    </panel>
    <text name="Name" at={[222, 18, 216, 80]} size={font.body} color={ink.dark} />
    <panel when={state.is('met')}>
      <Heart x={222} y={112} />
      <ProgressBar name="LikeExpBar" x={22} y={224} width={412} height={42} tone="orange" />
      <NextHeart x={18} y={212} width={420} />
    </panel>
    <panel when={state.is('missing')}>
      <text name="UnlockMethod" at={[222, 98, 216, 88]} size={font.small} color={ink.soft} />
      <Unlock name="BtnUnlock" x={208} y={190} width={230} />
      <Discount x={-10} y={-14} />
    </panel>
    <NewStory x={406} y={-12} />
  </button>,
);

/**
 * The same test selects a tab and shows its list, so the two cannot disagree.
 */
const tab = pages('TabCtrl', 'general', 'advanced');

/**
 * Both lists fill the 936 of the card above them: three cells of 296 with two gaps of 24, or two
 * of 456 with one gap. A change to a cell's width must keep that sum. Badges stick out of the
 * cells by up to 14, less than the margin of 16 on both lists. Each list has its own name and
 * stays apart from the other, so code fills ListGeneral and ListAdvanced separately.
 */
export const Main = component(
  <Screen
    title="顾客"
    pages={[tab]}
    counters={
      <>
        <Counter name="BtnLoveCoin" item="LOVE_COIN" plus />
        <Counter name="BtnClover" item="GARDEN_CURRENCY" plus />
      </>
    }
    tabs={[
      { name: 'BtnGeneral', text: '普通顾客', selects: tab.is('general'), dot: 'diner.general' },
      { name: 'BtnAdvanced', text: '达人顾客', selects: tab.is('advanced'), dot: 'diner.advanced' },
    ]}
    head={
      <Card width={936} height={84}>
        <image src={emoji('waving-hand')} at={[24, 12, 60, 60]} />
        <text at={[100, 0, 220, 82]} text="已结识" size={font.body} color={ink.dark} />
        <ProgressBar name="unlockBar" x={330} y={20} width={578} height={44} />
      </Card>
    }
    list={
      <>
        <list name="ListGeneral" item={GeneralDiner} columns={3} gap={24} margin={16} when={tab.is('general')} />
        <list name="ListAdvanced" item={AdvancedDiner} columns={2} gap={24} margin={16} when={tab.is('advanced')} />
      </>
    }
  />,
);
