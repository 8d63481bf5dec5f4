/** @jsxImportSource @uikit */
// The curtain falls: what the evening brought, and what the actors say about it.
import { Card, ink, Popup, rest, rim, SecondaryButton, sand, type, VideoButton } from '@theme';
import { component, emoji, pages } from '@uikit';
import { act } from '../../common_bundle/Scenes/stage';
import { staff } from '../../common_bundle/World/cast';
import { tones } from '../../common_bundle/World/paint';
import { Photo } from './programs';

const applause = act([staff[1013]!.look, staff[109]!.look], emoji('bouquet'), tones.plum, true);

export const Earned = component(
  <panel width={190} height={190}>
    <image name="icon" x={30} width={130} height={130} />
    <text
      name="lbNums"
      y={130}
      width={190}
      height={56}
      text="x{nums=0}"
      size={type.heading}
      align="center"
      color={ink.dark}
    />
  </panel>,
);

export const Comment = component(
  <panel width={812} height={136}>
    <panel name="actorProfilePicture" x={8} y={6} width={120} height={120}>
      <box width={120} height={120} radius={60} fill={ink.white} shadow={rest} />
      <image name="icon" x={4} width={112} height={116} />
    </panel>
    <text name="labText" x={148} y={10} width={648} height={112} size={type.body} color={ink.dark} />
    <box name="line" x={148} y={132} width={648} height={4} radius={2} fill={sand} />
  </panel>,
);

const income = pages('TypeCtrl', 'none', 'some');
const extra = pages('RewardCtrl', 'some', 'none');

export const EndOfShow = component(
  <Popup title="演出结束" pages={[income, extra]} gap={24}>
    <panel width={812} height={420}>
      <Photo src={applause} x={154} width={504} />
    </panel>
    <panel width={812} height={222} when={income.is('some')}>
      <Card width={812} height={222} />
      <list
        name="rewardList"
        item={Earned}
        x={24}
        y={20}
        width={extra.pick(560, 764)}
        height={190}
        horizontal
        gap={8}
      />
      <panel name="extraIncome" x={606} y={16} width={190} height={190} when={extra.is('some')}>
        <box width={190} height={190} radius={34} fill={ink.white} border={rim.ready} />
        <text y={8} width={190} height={42} text="额外" size={type.small} align="center" color={ink.good} />
        <image name="icon" x={47} y={46} width={96} height={96} />
        <text
          name="lbNums"
          y={140}
          width={190}
          height={46}
          text="x{nums=0}"
          size={type.body}
          align="center"
          color={ink.dark}
        />
      </panel>
    </panel>
    <list name="descList" item={Comment} width={812} height={276} gap={4} />
    <row gap={28}>
      <SecondaryButton name="BtnGet" text="领取" width={390} height={130} />
      <VideoButton name="BtnAdGet" text="双倍领取" width={390} height={130} />
    </row>
  </Popup>,
);
