/** @jsxImportSource @uikit */
// The staff roster: everybody the player has, and the special ones still to be found.
import {
  Badge,
  Card,
  font,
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
} from '@theme';
import { component, emoji, pages } from '@uikit';
import { Bust, StaffCounters } from './people';

/**
 * Draws the roster as one scrolling list of rows, three people to a row, with a heading of the
 * same width to part one group from the next. A cell shows somebody owned or missing, and working
 * or resting, through two controllers that know nothing of each other. The two buttons below lead
 * on to the jobs and to hiring.
 */
const lock = pages('LockCtrl', 'owned', 'missing');
/**
 * Resting shows its badge whatever LockCtrl says. Set a missing person to working, or the badge
 * will overlap the lock.
 */
const duty = pages('RestCtrl', 'working', 'resting');

/**
 * Only the portrait sits in the greyed panel, so frame, name and stars keep their colours for
 * somebody missing. The lock is drawn after that panel and stays bright on top of it.
 */
export const RosterCell = component(
  <button width={296} height={372} pages={[quality, lock, duty]}>
    <QualityFrame width={296} height={372} paper />
    <PortraitGround x={14} y={14} width={268} height={212} />
    <panel name="staff" x={14} y={14} greyed={lock.pick(false, true)}>
      <Bust width={268} height={212} />
    </panel>
    <Badge x={172} y={178} text="休息中" tone="calm" when={duty.is('resting')} />
    <image src={emoji('locked')} at={[212, 156, 66, 66]} when={lock.is('missing')} />

    <text name="lbName" at={[16, 230, 264, 46]} size={font.body} align="center" color={ink.dark} />
    <StarRow name="ItemStarLv" x={40} y={276} size={36} />
    <box at={[72, 318, 166, 38]} radius={19} fill={sand} />
    <image src={emoji('bellhop-bell')} at={[58, 310, 46, 46]} />
    <text name="lbServiceScore" at={[104, 318, 124, 37]} text="0" size={font.label} align="center" color={ink.dark} />
    <RedDot x={266} y={-10} />
  </button>,
  'wi6ph214o',
);

/**
 * Three fixed places, found by the names item0 to item2, and not a list of its own. They fill the
 * width exactly: 3 * 296 + 2 * 24 = 936, with 12 left above and below the 372 high cells.
 */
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

/**
 * The two bars and the card take 240 + 24 + 280 + 24 + 240 = 808, centred in 936. 已拥有 is just the
 * text it starts with; lbTitle is named so that it can be changed.
 */
export const RosterHeading = component(
  <panel width={936} height={84}>
    <row width={936} height={84} justify="center" gap={24}>
      <box width={240} height={6} radius={3} fill={sand} />
      <Card width={280} height={60}>
        <text name="lbTitle" at={[20, 0, 240, 59]} text="已拥有" size={font.body} align="center" color={ink.dark} />
      </Card>
      <box width={240} height={6} radius={3} fill={sand} />
    </row>
  </panel>,
  'og16h215q',
);

export const Roster = component(
  <Screen
    title="员工名册"
    counters={<StaffCounters />}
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
