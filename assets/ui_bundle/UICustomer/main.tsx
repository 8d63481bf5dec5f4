/** @jsxImportSource @uikit */
// Everybody who has eaten here, and the special guests still to be won.
import { Card, Counter, edge, glass, ground, ink, onward, ProgressBar, paper, rest, rim, Screen, type } from '@theme';
import { component, emoji, type Fill, type ObjectProps, type Paged, type PageTest, pages } from '@uikit';
import { tones } from '../../common_bundle/World/paint';
import { Discount, Unlock } from '../UICookbook/parts';

const state = pages('StateCtrl', 'missing', 'met');
const lock = pages('LockCtrl', 'ready', 'waiting');

const Portrait = ({
  size,
  fill,
  when,
  ...place
}: ObjectProps & { size: number; fill: Paged<Fill>; when?: PageTest }) => (
  <panel {...place} width={size} height={size}>
    <box width={size} height={size} radius={26} fill={fill} />
    <box x={14} y={14} width={size - 28} height={size - 28} radius={size / 2} fill={glass} />
    <panel name="Icon" width={size} height={size} when={when}>
      <image name="icon" x={8} y={8} width={size - 16} height={size - 8} />
    </panel>
  </panel>
);

/** How dear the truck is to somebody. */
const Heart = (place: ObjectProps) => (
  <panel {...place} width={76} height={72}>
    <image src={emoji('red-heart')} width={76} height={72} />
    <text
      name="LikeLevel"
      x={10}
      y={8}
      width={56}
      height={48}
      text="0"
      size={type.body}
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
    <image src={emoji('growing-heart')} x={14} y={9} width={48} height={46} />
    <image src={onward} x={68} y={18} width={30} height={28} />
    <image name="icon" x={104} y={9} width={46} height={46} />
    <text name="nums" x={154} width={width - 164} height={62} size={type.body} color={ink.white} outline={rim.green} />
  </panel>
);

/** A story can be heard. */
const NewStory = (place: ObjectProps) => (
  <panel name="storyRedDot" {...place} width={64} height={64} visible={false} touchable={false}>
    <box width={64} height={64} radius={32} fill={ground.urgent} border={ink.white} shadow={rest} />
    <image src={emoji('open-book')} x={12} y={12} width={40} height={40} />
  </panel>
);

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
    <text
      name="Name"
      x={16}
      y={238}
      width={264}
      height={58}
      size={type.body}
      align="center"
      color={state.pick(ink.soft, ink.dark)}
    />
    <panel when={state.is('met')}>
      <Heart x={10} y={12} />
      <ProgressBar name="LikeExpBar" x={28} y={310} width={240} height={40} tone="orange" />
      <NextHeart x={20} y={296} width={256} />
    </panel>
    <NewStory x={244} y={-12} />
  </button>,
);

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
    <text name="Name" x={222} y={18} width={216} height={80} size={type.body} color={ink.dark} />
    <panel when={state.is('met')}>
      <Heart x={222} y={112} />
      <ProgressBar name="LikeExpBar" x={22} y={224} width={412} height={42} tone="orange" />
      <NextHeart x={18} y={212} width={420} />
    </panel>
    <panel when={state.is('missing')}>
      <text name="UnlockMethod" x={222} y={98} width={216} height={88} size={type.small} color={ink.soft} />
      <Unlock name="BtnUnlock" x={208} y={190} width={230} />
      <Discount x={-10} y={-14} />
    </panel>
    <NewStory x={406} y={-12} />
  </button>,
);

const tab = pages('TabCtrl', 'general', 'advanced');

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
        <image src={emoji('waving-hand')} x={24} y={12} width={60} height={60} />
        <text x={100} width={220} height={82} text="已结识" size={type.body} color={ink.dark} />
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
