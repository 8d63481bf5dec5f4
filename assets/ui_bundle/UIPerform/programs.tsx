/** @jsxImportSource @uikit */
// What the windows of the stage share: programs, their styles and stars.
import { Card, font, ground, ink, litStar, QuietButton, quality, qualityFrame, rest, rim, Status } from '@theme';
import { type Children, component, emoji, type ObjectProps, type PageTest, pages, type Source } from '@uikit';
import { act } from '../../common_bundle/Scenes/stage';
import { picture, type Tones } from '../../common_bundle/World/paint';

/** Before anybody is on it. */
export const emptyStage = (t: Tones, isLoved = false) => act([], picture([0, 0, 1, 1], ''), t, isLoved);

/**
 * A plain function, so that the caller sets the width; the text keeps 2 free on either side of it.
 * Whatever fills the pill finds the text by the name title.
 */
export const StylePill = ({ width, size = font.small }: { width: number; size?: number }) => (
  <panel width={width} height={50}>
    <box width={width} height={50} radius={25} fill={ground.violet} border={rim.violet} borderWidth={3} />
    <text name="title" at={[2, 0, width - 4, 48]} size={size} align="center" color={ink.white} outline={rim.violet} />
  </panel>
);

/**
 * The width fits the rows that hold it: with the gap of 11, three pills take 3 × 156 + 2 × 11 =
 * 490, the default width of Styles, and two take 323, the width the centred rows in the other
 * windows ask for. Change it and those numbers must follow.
 */
export const Style = component(<StylePill width={156} />);

/**
 * Width and height come after the spread place, so a height handed in by a caller has no effect
 * and the row stays as high as a pill. The name styleList is the same wherever the row is used.
 */
export const Styles = ({ width = 490, center, ...place }: ObjectProps & { width?: number; center?: boolean }) => (
  <list name="styleList" item={Style} {...place} width={width} height={50} horizontal center={center} gap={11} />
);

/**
 * Six pages for five stars, the first being level 0. LevelStars lights a star from its own page
 * onward: page 3 shows stars 1, 2 and 3 lit and leaves 4 and 5 faint.
 */
const level = pages('Lv', 6);
const shade = pages('StarLvColorCtrl', 'gold');

/** As many stars as the collection book counts: none on the first page. */
export const ItemStarLv = ({ name, size = 48, ...place }: ObjectProps & { name: string; size?: number }) => (
  <panel name={name} {...place} width={size * 6} height={size} pages={[level, shade]}>
    <LevelStars size={size} />
    <MoreLevels x={size * 5.5} size={size} />
  </panel>
);
/** Behind the last star: how many levels beyond it. */
export const MoreLevels = ({ x, size }: { x: number; size: number }) => (
  <text name="lbMore" at={[x + 4, 0, size * 1.2, size]} size={size * 0.75} color={ink.white} outline={rim.orange} />
);
/**
 * The faint star stays on every page and the lit one covers it, so the row keeps its shape at any
 * level. Stars start half a size in: at size 40 they stand at 20, 60, 100, 140 and 180 and end at
 * 220, which is where MoreLevels has to begin. The panel around them must carry the level pages,
 * for this one brings none of its own.
 */
export const LevelStars = ({ size }: { size: number }) => (
  <panel>
    {[1, 2, 3, 4, 5].map((star) => (
      <panel x={(star - 0.5) * size}>
        <image src={litStar} width={size} height={size} alpha={0.22} />
        <image src={litStar} width={size} height={size} when={level.from(star)} />
      </panel>
    ))}
  </panel>
);
/**
 * Addition in upgrade.tsx uses LevelStars without ItemStarLv around it and therefore has to list
 * these pages itself.
 */
export { level };

/** A scene of the program in the frame of its quality: 6 wide to 5 high. */
export const Scene = ({
  name = 'ProgramPic',
  src,
  width,
  when,
  ...place
}: ObjectProps & { name?: string; src?: Source; width: number; when?: PageTest }) => (
  <panel {...place} width={width} height={(width * 5) / 6} when={when}>
    <image name={name} src={src} cover at={[7, 7, width - 14, (width * 5) / 6 - 14]} />
    <box
      width={width}
      height={(width * 5) / 6}
      radius={18}
      border={qualityFrame}
      borderWidth={11}
      shadow={rest}
      touchable={false}
    />
  </panel>
);

/** A scene without a program. */
export const Photo = ({
  src,
  width,
  children,
  ...place
}: ObjectProps & { src: Source; width: number; children?: Children }) => (
  <panel {...place} width={width} height={(width * 5) / 6} touchable={false}>
    <image src={src} cover at={[9, 9, width - 18, (width * 5) / 6 - 18]} />
    {children}
    <box width={width} height={(width * 5) / 6} radius={22} border={ink.white} borderWidth={14} shadow={rest} />
  </panel>
);

/** How fine a program is, in words. */
export const Rank = ({ name = 'lbProgramQuality', ...place }: ObjectProps & { name?: string }) => (
  <panel {...place} width={210} height={48}>
    <box width={210} height={48} radius={24} fill={qualityFrame} />
    <text name={name} at={[12, 0, 186, 46]} size={font.small} align="center" color={ink.white} />
  </panel>
);

// The card

/** A kind of income and how much of it. */
export const Income = component(
  <panel width={170} height={56}>
    <image name="icon" width={56} height={56} />
    <text name="title" at={[62, 0, 106, 54]} text="x0" size={font.body} color={ink.dark} />
  </panel>,
);

/**
 * 'open' shows the income and 'locked' the way to get the program; both use the same lower part of
 * the card, so they must exclude each other.
 */
const lock = pages('LockCtrl', 'open', 'locked');
/**
 * Counts only while the card is open, because the special reward sits inside the open panel: a
 * locked card hides it even on 'some'.
 */
const rewards = pages('RewardsCtrl', 'none', 'some');

/**
 * Name, styles and rank stay readable on a locked card; just the scene turns grey. The styles have
 * 370, enough for two pills (323) but not for three (490), and end at 698, shortly before the rank
 * at 708. The reward list fits two incomes: 170 + 8 + 170 = 348 of 350.
 */
export const ProgramItem = component(
  <panel width={936} height={272} pages={[quality, lock, rewards]}>
    <Card width={936} height={272} />
    <panel greyed={lock.pick(false, true)}>
      <Scene x={14} y={14} width={292} />
    </panel>
    <text name="lbProgramName" at={[328, 14, 590, 58]} size={font.heading} color={ink.dark} />
    <Styles x={328} y={82} width={370} />
    <Rank x={708} y={83} />
    <panel when={lock.is('open')}>
      <box at={[328, 146, 590, 112]} radius={28} fill={ink.white} />
      <text at={[348, 150, 350, 40]} text="预计收益" size={font.small} color={ink.soft} />
      <list name="rewardList" item={Income} at={[348, 194, 350, 56]} horizontal gap={8} />
      <panel when={rewards.is('some')}>
        <text at={[716, 150, 190, 40]} text="特别奖励" size={font.small} color={ink.soft} />
        <panel name="SpecReward" at={[716, 194, 190, 56]}>
          <image name="icon" width={56} height={56} />
          <text name="title" at={[62, 0, 126, 54]} text="x0" size={font.body} color={ink.dark} />
        </panel>
      </panel>
    </panel>
    <panel when={lock.is('locked')}>
      <Status is="locked" x={328} y={174} />
      <QuietButton name="btnGo" text="去获取" x={632} y={150} width={286} height={104} />
    </panel>
  </panel>,
);

export const note = emoji('musical-notes');
