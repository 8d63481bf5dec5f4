/** @jsxImportSource @uikit */
// The curtain falls: what the evening brought, and what the actors say about it.
import { Card, font, ink, Popup, rest, rim, SecondaryButton, sand, VideoButton } from '@theme';
import { component, pages } from '@uikit';
import { tones } from '../../common_bundle/World/paint';
import { emptyStage, Photo } from './programs';

/**
 * castList sets these with a gap of -70, so each actor starts 120 after the one before and they
 * overlap like a group. Three take 190 + 2 × 120 = 430 of its 486; a fourth would need 550.
 */
export const Performer = component(
  <panel width={190} height={210}>
    <image name="icon" width={190} height={210} />
  </panel>,
);

export const Earned = component(
  <panel width={190} height={190}>
    <image name="icon" at={[30, 0, 130, 130]} />
    <text name="lbNums" at={[0, 130, 190, 56]} text="x{nums=0}" size={font.heading} align="center" color={ink.dark} />
  </panel>,
);

/**
 * Two of them fill descList without a rest: 2 × 136 + 4 = 276. The line uses the last 4 of the
 * height.
 */
export const Comment = component(
  <panel width={812} height={136}>
    <panel name="actorProfilePicture" at={[8, 6, 120, 120]}>
      <box width={120} height={120} radius={60} fill={ink.white} shadow={rest} />
      <image name="icon" at={[4, 0, 112, 116]} />
    </panel>
    <text name="labText" at={[148, 10, 648, 112]} size={font.body} color={ink.dark} />
    <box name="line" at={[148, 132, 648, 4]} radius={2} fill={sand} />
  </panel>,
);

/**
 * 'none' takes away the whole card with the rewards, the extra one included.
 */
const income = pages('TypeCtrl', 'none', 'some');
/**
 * Counts only while income is 'some'. With an extra the list is 560 wide and ends at 584, 22
 * before the box; without it 764, which leaves 24 at both sides.
 */
const extra = pages('RewardCtrl', 'some', 'none');

/**
 * The actors are laid over a picture of an empty stage, so the cast can change without a new
 * picture. castList is inside the Photo and is placed from its corner: (504 - 486) / 2 = 9 centres
 * it. Moving the Photo takes the actors along.
 */
export const EndOfShow = component(
  <Popup title="演出结束" pages={[income, extra]} gap={24}>
    <panel width={812} height={420}>
      <Photo src={emptyStage(tones.plum, true)} x={154} width={504}>
        <list name="castList" item={Performer} at={[9, 168, 486, 210]} horizontal center gap={-70} />
      </Photo>
    </panel>
    <panel width={812} height={222} when={income.is('some')}>
      <Card width={812} height={222} />
      <list name="rewardList" item={Earned} at={[24, 20, extra.pick(560, 764), 190]} horizontal gap={8} />
      <panel name="extraIncome" at={[606, 16, 190, 190]} when={extra.is('some')}>
        <box width={190} height={190} radius={34} fill={ink.white} border={rim.ready} />
        <text at={[0, 8, 190, 42]} text="额外" size={font.small} align="center" color={ink.good} />
        <image name="icon" at={[47, 46, 96, 96]} />
        <text name="lbNums" at={[0, 140, 190, 46]} text="x{nums=0}" size={font.body} align="center" color={ink.dark} />
      </panel>
    </panel>
    <list name="descList" item={Comment} width={812} height={276} gap={4} />
    <row gap={28}>
      <SecondaryButton name="BtnGet" text="领取" width={390} height={130} />
      <VideoButton name="BtnAdGet" text="双倍领取" width={390} height={130} />
    </row>
  </Popup>,
);
