/** @jsxImportSource @uikit */
// Gifts that are there for a short time.
import { edge, font, ground, ink, Offer, Popup, PrimaryButton, QualityFrame, quality, rest, rim, sand } from '@theme';
import { component, emoji, type ObjectProps, pages, type Source } from '@uikit';

/**
 * The name may be wider than the frame, from -4 to 170, and ends at 246 of 248. With the margin of
 * 2 on both sides a reward needs 252, which fits the 256 of the list below.
 */
export const TimeLimitReward = component(
  <panel width={166} height={248} pages={[quality]}>
    <QualityFrame width={166} height={166} />
    <image name="icon" at={[23, 16, 120, 120]} floor={22} />
    <text
      name="nums"
      at={[10, 118, 142, 44]}
      text="x1"
      size={font.body}
      align="right"
      color={ink.white}
      outline={ink.dark}
    />
    <text name="name" at={[-4, 170, 174, 76]} size={font.small} align="center" color={ink.dark} />
  </panel>,
);

/**
 * The place is spread first, so the name, size and item written after it win: a caller can move
 * the list but not resize it. Five rewards just fit without scrolling: 2 + 5 * 166 + 4 * 12 = 880.
 */
const Rewards = (place: ObjectProps) => (
  <list {...place} name="rewardList" item={TimeLimitReward} horizontal width={880} height={256} gap={12} margin={2} />
);

/** How long it is still there. */
const Leaving = () => (
  <panel width={440} height={112}>
    <image src={emoji('alarm-clock')} at={[0, 6, 52, 52]} />
    <text name="time" at={[66, 0, 360, 62]} text="00:00:00" size={font.title} color={ink.bad} />
    <text name="time1" at={[66, 62, 360, 46]} text="后礼包消失" size={font.label} color={ink.soft} />
  </panel>
);

/**
 * A ribbon that sticks out 10 to the left of what it is on. Both pop-ups use it, and it isn't
 * touchable, so it doesn't take taps from the picture under it. The 300 is only what stands there
 * until num is set.
 */
const Bonus = (p: { name: string }) => (
  <panel x={-10} y={24} touchable={false}>
    <box width={270} height={76} radius={[12, 30]} fill={ground.urgent} border={ink.white} shadow={rest} />
    <text at={[12, 0, 112, 74]} text="超值" size={font.body} align="center" color={ink.white} outline={rim.urgent} />
    <text
      name={p.name}
      at={[126, 0, 136, 74]}
      text="{num=300}%"
      size={font.heading}
      align="center"
      color={ground.gold[0]}
      outline={rim.urgent}
    />
  </panel>
);

/**
 * One ordinary offer, built from the same parts as the special one below: Bonus, Rewards and
 * Leaving. The names given to Offer, such as 'rewardIcon' for its picture, are those the special
 * pop-up uses too, except for the ground. The inside is 260 high to hold the list of 256.
 */
export const TimeLimit = component(
  <Popup title="限时礼包" host="ui://Icons/staff_1002" width={1000}>
    <Offer
      names={{ ground: 'ground', icon: 'rewardIcon', title: 'name' }}
      badge={<Bonus name="bonusNum" />}
      insideHeight={260}
      inside={<Rewards />}
      terms={<Leaving />}
      price={<PrimaryButton name="btnBuy" width={360} />}
    />
  </Popup>,
);

/**
 * What the gift is about. It decides on the score under the name and on the row for the skill, and
 * through that on the height of the pop-up.
 */
const about = pages('TypeCtrl', 'staff', 'dish', 'diner', 'furniture');
/**
 * How the thing is drawn: a moving figure, a flat picture, or furniture with a magnifying glass.
 * It is apart from TypeCtrl, and nothing here keeps the two in step, so both need to be set for
 * each gift.
 */
const shown = pages('RewardCtrl', 'figure', 'picture', 'furniture');
/** Only people have something to show before one buys. */
const skillRoom = 156;
/**
 * How far everything under the skill row is pushed down. For staff and diner the row goes from 338
 * to 474 and the rewards start at 338 + 156 = 494, in a box 940 high. For a dish or furniture
 * there is no row: the rewards start at 338, the box is 784 high, and the 156 left over go to the
 * pop-up as spare. The order is that of TypeCtrl, and it has to agree with the pages that show the
 * skill panel.
 */
const below = about.pick(skillRoom, 0, skillRoom, 0);

/**
 * The type of when is taken from about.is, so a page that TypeCtrl doesn't have fails to compile.
 * Staff and dish each have a mark, and both stand in the same place since only one can be shown; a
 * diner or furniture has none.
 */
const Mark = (p: { name: string; text: string; icon: Source; when: Parameters<typeof about.is>[0] }) => (
  <panel x={44} y={224} when={about.is(p.when)} touchable={false}>
    <box width={300} height={62} radius={31} fill={ink.white} border={edge} shadow={rest} />
    <image src={p.icon} at={[14, 8, 46, 46]} />
    <text at={[70, 0, 116, 60]} text={p.text} size={font.label} color={ink.soft} />
    <text name={p.name} at={[188, 0, 98, 60]} text="{nums=0}" size={font.body} align="center" color={ink.good} />
  </panel>
);

/** About one person, dish or piece of furniture, who stands before the poster. */
export const SpecialTimeLimit = component(
  <Popup title="限时礼包" width={1000} spare={below.map((room) => skillRoom - room)} pages={[about, shown]}>
    <panel width={936} height={784 + skillRoom}>
      <box
        width={936}
        height={below.map((room) => 784 + room)}
        radius={40}
        fill={ink.white}
        border={edge}
        shadow={rest}
      />
      <image name="slogenIcon" src="ui://Icons/offer_banner_1" cover at={[12, 12, 912, 300]} />
      <box width={936} height={324} radius={[40, 14]} border={edge} borderWidth={14} touchable={false} />
      <text name="name" at={[44, 112, 520, 110]} size={48} color={ink.white} outline={ink.dark} />
      <Mark name="serviceScore" text="服务" icon={emoji('bellhop-bell')} when="staff" />
      <Mark name="tasteScore" text="美味" icon={emoji('face-savoring-food')} when="dish" />
      <image name="rewardIcon" at={[580, -30, 330, 330]} touchable={false} when={shown.is('picture')} />
      <skeleton name="rewardSpine" at={[600, -40, 290, 336]} scale={1.5} touchable={false} when={shown.is('figure')} />
      <panel x={580} y={-10} when={shown.is('furniture')}>
        <image name="busicon" width={330} height={310} />
        <panel x={238} y={214} touchable={false}>
          <box width={84} height={84} radius={42} fill={ink.white} border={edge} shadow={rest} />
          <image src={emoji('magnifying-glass-tilted-left')} at={[14, 14, 56, 56]} />
        </panel>
      </panel>
      <Bonus name="bonusNum" />

      <panel x={28} y={338} when={about.is('staff', 'diner')}>
        <box width={880} height={136} radius={32} fill={sand} />
        <image name="skillIcon" at={[14, 8, 120, 120]} />
        <text name="skillName" at={[150, 6, 640, 124]} size={font.body} color={ink.dark} />
        <image src={emoji('magnifying-glass-tilted-left')} at={[806, 40, 56, 56]} touchable={false} />
      </panel>
      <panel y={below}>
        <Rewards x={28} y={338} />
        <box at={[28, 612, 880, 4]} radius={2} fill={sand} />
        <panel x={40} y={636}>
          <Leaving />
        </panel>
        <PrimaryButton name="btnBuy" x={548} y={632} width={360} />
      </panel>
    </panel>
  </Popup>,
);
