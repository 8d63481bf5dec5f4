/** @jsxImportSource @uikit */
// The staff roster: everybody the player has, and the special ones still to be found.
import { Picture } from '@engine';
import {
  Badge,
  Card,
  Counter,
  ink,
  PortraitGround,
  PrimaryButton,
  ProgressBar,
  quality,
  qualityFrame,
  RedDot,
  rest,
  Screen,
  SecondaryButton,
  sand,
  Tab,
  type,
} from '@theme';
import { component, emoji, pages } from '@uikit';

const starPlace = new Picture(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32"><path d="M16 4.5l3.4 7.2 7.8 1-5.7 5.4 1.4 7.8-6.9-3.8-6.9 3.8 1.4-7.8-5.7-5.4 7.8-1z" fill="#ecd6b1" stroke="#ecd6b1" stroke-width="3" stroke-linejoin="round"/></svg>',
  32,
  32,
);
const level = pages('Lv', 6);
const maxLevel = pages('MaxLv', 6);

/** One to six places, as "MaxLv" says, filled with stars as far as "Lv" goes; always in the middle. */
export const ItemStarLv = component(
  <panel width={204} height={34} pages={[level, maxLevel]}>
    <panel x={maxLevel.pick(85, 68, 51, 34, 17, 0)}>
      <row>
        {[0, 1, 2, 3, 4, 5].map((i) => (
          <panel when={maxLevel.from(i)}>
            <image src={starPlace} width={34} height={34} />
            <image src={emoji('star')} width={34} height={34} when={level.from(i)} />
          </panel>
        ))}
      </row>
    </panel>
  </panel>,
);

const kind = pages('StaffTypeCtrl', 'ordinary', 'special');
const lock = pages('LockCtrl', 'owned', 'missing');
const duty = pages('RestCtrl', 'working', 'resting');

export const RosterCell = component(
  <button width={296} height={372} pages={[quality, kind, lock, duty]}>
    <box width={296} height={372} radius={34} fill={ink.white} border={qualityFrame} borderWidth={6} shadow={rest} />
    <PortraitGround x={14} y={14} width={268} height={212} />
    <panel name="staff" x={48} y={26} greyed={lock.pick(false, true)}>
      <image name="icon" width={200} height={200} />
    </panel>
    <Badge x={12} y={12} text="特别" tone="hot" when={kind.is('special')} />
    <Badge x={172} y={178} text="休息中" tone="calm" when={duty.is('resting')} />
    <image src={emoji('locked')} x={212} y={156} width={66} height={66} when={lock.is('missing')} />

    <text name="lbName" x={16} y={230} width={264} height={46} size={type.body} align="center" color={ink.dark} />
    <ItemStarLv name="ItemStarLv" x={46} y={276} />
    <box x={72} y={318} width={166} height={38} radius={19} fill={sand} />
    <image src={emoji('bellhop-bell')} x={58} y={310} width={46} height={46} />
    <text
      name="lbServiceScore"
      x={104}
      y={318}
      width={124}
      height={37}
      text="0"
      size={type.label}
      align="center"
      color={ink.dark}
    />
    <RedDot x={266} y={-10} />
  </button>,
  'wi6ph214o',
);

export const RosterRow = component(
  <panel width={936} height={396}>
    <row y={12} gap={24}>
      <RosterCell name="item0" />
      <RosterCell name="item1" />
      <RosterCell name="item2" />
    </row>
  </panel>,
  'wi6ph214v',
);

export const RosterHeading = component(
  <panel width={936} height={84}>
    <row width={936} height={84} justify="center" gap={24}>
      <box width={240} height={6} radius={3} fill={sand} />
      <Card width={280} height={60}>
        <text
          name="lbTitle"
          x={20}
          width={240}
          height={59}
          text="已拥有"
          size={type.body}
          align="center"
          color={ink.dark}
        />
      </Card>
      <box width={240} height={6} radius={3} fill={sand} />
    </row>
  </panel>,
  'og16h215q',
);

const room = pages('RoomCtrl', 'all', 'truck', 'barbecue', 'garden');

export const Roster = component(
  <Screen
    title="员工名册"
    pages={[room]}
    counters={
      <>
        <Counter name="coins" icon={emoji('coin')} plus />
        <Counter name="gems" icon={emoji('gem-stone')} />
        <Counter name="loveCoin" icon={emoji('heart-with-ribbon')} />
      </>
    }
    buttons={
      <>
        <SecondaryButton name="BtnManagement" text="岗位管理" icon={emoji('clipboard')} width={440} dot />
        <PrimaryButton name="BtnRecruitment" text="招聘员工" icon={emoji('megaphone')} width={440} dot />
      </>
    }
  >
    <row x={44} y={66} width={936} justify="between">
      <Tab name="tabAll" text="全部" selects={room.is('all')} />
      <Tab name="tabTruck" text="餐车" selects={room.is('truck')} />
      <Tab name="tabBarbecue" text="烧烤" selects={room.is('barbecue')} />
      <Tab name="tabGarden" text="花园" selects={room.is('garden')} />
    </row>
    <Card x={44} y={168} width={936} height={84}>
      <row x={24} width={888} height={84} justify="between">
        <text width={180} height={60} text="收集进度" size={type.body} color={ink.dark} />
        <ProgressBar name="barCollect" width={580} height={44} />
        <image src={emoji('wrapped-gift')} width={68} height={68} />
      </row>
    </Card>
    <list name="list" item={RosterRow} x={44} y={264} width={936} height={1140} margin={8} pinY="stretch" />
  </Screen>,
);
