/** @jsxImportSource @uikit */
// A guest or somebody of the staff: what they like, what they can do, what they tell.
import {
  Button,
  font,
  ground,
  ink,
  Profile,
  ProgressBar,
  paper,
  QualityFrame,
  quality,
  rim,
  Section,
  Status,
  sand,
} from '@theme';
import { component, emoji, pages, sizeOf } from '@uikit';
import { Discount, Unlock } from '../UICookbook/parts';
import { StoryRow } from './story';

/**
 * Chooses between the dish's picture and a question mark; it belongs to each dish, not to the
 * sheet.
 */
const owned = pages('StateCtrl', 'missing', 'owned');

/**
 * One entry of CookbookList. The picture and the question mark are both centred, 21 + 108 + 21 and
 * 45 + 60 + 45 making 150, and just one of them shows.
 */
export const FavouriteDish = component(
  <button width={150} height={150} pages={[quality, owned]}>
    <QualityFrame width={150} height={150} />
    <image name="Icon" at={[21, 19, 108, 108]} when={owned.is('owned')} />
    <image src={emoji('red-question-mark')} at={[45, 45, 60, 60]} when={owned.is('missing')} />
  </button>,
);

/**
 * Each pick below takes its values in this order, so a page moved here moves every size and
 * position with it.
 */
const kind = pages('TypeCtrl', 'guest', 'special', 'staff');
const tab = pages('TabCtrl', 'skill', 'stories');
const met = pages('UnlockCtrl', 'no', 'yes');
const ready = pages('LockCtrl', 'ready', 'waiting');
/**
 * Once full, the upgrade button goes, while the level and its bar stay.
 */
const full = pages('FullCtrl', 'no', 'yes');
/**
 * Both tests must hold. Staff fail the first one, so they get no level, bar or upgrade.
 */
const visitors = [kind.is('guest', 'special'), met.is('yes')];
/**
 * Only a special guest can be unlocked here. An ordinary guest not yet met fits neither list and
 * gets neither block.
 */
const strangers = [kind.is('special'), met.is('no')];

/**
 * Measured, so that likeLevel follows right behind the words. The same text and size are used in
 * the row below and have to change together with these.
 */
const favour = sizeOf(<text text="好感度" size={font.label} />).width;

/** Where the parts of the sheet begin. Those below a part that a kind lacks move up, and the whole sinks by as much. */
const skillAt = 144;
/**
 * A special guest has the job box first: 144 + 134 high + 20 of space gives 298. Staff have no
 * value because the section is hidden for them.
 */
const dishesAt = kind.pick(skillAt, 298);
/**
 * Stories begin 240 below the dishes: 144 + 240 is 384, 298 + 240 is 538. Staff have nothing above
 * them, so theirs begin at 0.
 */
const storiesAt = kind.pick(384, 538, 0);
/**
 * Comes to 154, 0 and 538. Added to storiesAt it makes 538 for each kind, so the stories stay at
 * one height on the screen, and 538 + 216 fills the 754 of the sheet.
 */
const sunk = storiesAt.map((y) => 538 - y);
/** Staff are shown from head to foot; the counter hides their shoes. */
const size = kind.pick(620, 540, 1150);

/**
 * The hero's picture is centred on a panel 620 wide by (620 - side) / 2. A guest of 620 gets x 0,
 * a special one of 540 gets 40 and ends at 80 + 540 = 620, the panel's foot. Staff of 1150 get
 * -265 and reach from -390 to 760, which is 140 below that foot.
 */
export const Details = component(
  <Profile
    title={kind.pick('顾客档案', '顾客档案', '故事')}
    pages={[quality, kind, tab, met, full]}
    stand="counter"
    sunk={sunk}
    hero={
      <panel name="n39" width={620} height={620}>
        <image
          name="icon"
          at={[size.map((side) => (620 - side) / 2), kind.pick(0, 80, -390), size, size]}
          touchable={false}
        />
      </panel>
    }
    beside={<Status is="locked" text="还没来过" x={30} y={430} when={strangers} />}
    medal={<image src={emoji('heart-with-ribbon')} width={124} height={124} />}
    name="lbName"
    job="lbDesc"
  >
    <panel width={992} height={754}>
      <panel when={visitors}>
        <row width={620} gap={16}>
          <text width={favour} height={60} text="好感度" size={font.label} color={ink.soft} />
          <text name="likeLevel" width={70} height={60} text="0" size={font.heading} color={ink.dark} />
        </row>
        <ProgressBar name="likeExpBar" y={64} width={620} height={52} tone="orange" />
        <panel x={652} when={full.is('no')}>
          <Button name="likeUpgrade" pages={[ready]} tone="orange" text="升级" width={340} height={116}>
            <panel x={196} y={-30} touchable={false}>
              <box width={150} height={60} radius={30} fill={paper} border={ground.orange[1]} />
              <image name="icon" at={[10, 6, 48, 48]} />
              <text name="nums" at={[58, 0, 84, 58]} text="x1" size={font.label} align="center" color={ink.dark} />
            </panel>
          </Button>
        </panel>
      </panel>
      <panel when={strangers}>
        <box width={992} height={116} radius={34} fill={sand} />
        <text name="UnlockMethod" at={[32, 0, 600, 114]} size={font.body} color={ink.dark} />
        <Unlock name="BtnUnlock" x={652} y={14} width={316} />
        <Discount x={580} y={-14} />
      </panel>
      <panel y={skillAt} when={kind.is('special')}>
        <box width={992} height={134} radius={34} fill={ground.ready} border={rim.ready} />
        <image src={emoji('glowing-star')} at={[20, 31, 72, 72]} />
        <text name="lbJobName" at={[112, 12, 860, 46]} size={font.body} color={ink.dark} />
        <text name="lbJobDesc" at={[112, 54, 860, 72]} size={font.label} color={ink.soft} />
      </panel>
      <panel y={dishesAt} when={kind.is('guest', 'special')}>
        <Section title="最爱的菜">
          <list name="CookbookList" item={FavouriteDish} horizontal width={992} height={166} gap={18} margin={8} />
        </Section>
      </panel>
      <list name="StoryList" item={StoryRow} at={[0, storiesAt, 992, 216]} gap={8} />
    </panel>
  </Profile>,
);
