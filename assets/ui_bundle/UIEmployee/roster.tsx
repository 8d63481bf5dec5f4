/** @jsxImportSource @uikit */
// The staff roster: everybody the player has, and the special ones still to be found.
import {
  Badge,
  Card,
  Counter,
  ink,
  PortraitGround,
  PrimaryButton,
  QualityFrame,
  quality,
  RedDot,
  Screen,
  SecondaryButton,
  StarRow,
  sand,
  type,
} from '@theme';
import { component, emoji, pages } from '@uikit';
import { Bust } from './people';

const lock = pages('LockCtrl', 'owned', 'missing');
const duty = pages('RestCtrl', 'working', 'resting');

export const RosterCell = component(
  <button width={296} height={372} pages={[quality, lock, duty]}>
    <QualityFrame width={296} height={372} paper />
    <PortraitGround x={14} y={14} width={268} height={212} />
    <panel name="staff" x={14} y={14} greyed={lock.pick(false, true)}>
      <Bust width={268} height={212} />
    </panel>
    <Badge x={172} y={178} text="休息中" tone="calm" when={duty.is('resting')} />
    <image src={emoji('locked')} x={212} y={156} width={66} height={66} when={lock.is('missing')} />

    <text name="lbName" x={16} y={230} width={264} height={46} size={type.body} align="center" color={ink.dark} />
    <StarRow name="ItemStarLv" x={40} y={276} size={36} />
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

export const Roster = component(
  <Screen
    title="员工名册"
    counters={
      <>
        <Counter name="coins" item="COIN" plus />
        <Counter name="gems" item="GEM" />
        <Counter name="loveCoin" item="LOVE_COIN" />
      </>
    }
    buttons={
      <>
        <SecondaryButton
          name="BtnManagement"
          text="岗位管理"
          icon={emoji('clipboard')}
          width={440}
          dot="positionmanagement"
        />
        <PrimaryButton name="BtnRecruitment" text="招聘员工" icon={emoji('megaphone')} width={440} dot="staff.hr" />
      </>
    }
    list={<list name="list" item={RosterRow} margin={30} />}
  />,
);
