/** @jsxImportSource @uikit */
// Somebody with a job, or waiting for one: train, replace, dismiss.
import {
  Done,
  font,
  ground,
  Hero,
  ink,
  Leaper,
  Medal,
  Moment,
  PrimaryButton,
  Profile,
  rim,
  SecondaryButton,
  SideButton,
  StarRow,
  Status,
  staffQuality,
} from '@theme';
import { component, emoji, pages } from '@uikit';
import { Improvement, TrainingCost } from './numbers';
import { Bust, Figure } from './people';

/**
 * Shows one employee in full, with what training costs and the buttons to train, replace or
 * dismiss, and then the moment after a training that worked. SkillCell is one entry of the skills
 * list on that page; three of them fill it, 3 * 320 + 2 * 16 = 992. In Upgrade, StateCtrl decides
 * whether training is offered, OnDutyCtrl which button stands beside it, and PlaceCtrl where the
 * training button and its costs go.
 */
export const SkillCell = component(
  <button width={320} height={104}>
    <box width={320} height={104} radius={32} fill={ground.ready} border={rim.ready} borderWidth={4} />
    <Bust name="Icon" x={10} y={8} width={88} height={88} />
    <text name="lbName" at={[106, 0, 200, 102]} size={font.label} color={ink.dark} />
  </button>,
);

/**
 * Growing shows the training button and its costs; highest hides both and puts the finished plate
 * in their place.
 */
const state = pages('StateCtrl', 'growing', 'highest');
/**
 * Idle offers dismissal and working offers replacement, both at the same spot, so one press area
 * serves two different actions.
 */
const duty = pages('OnDutyCtrl', 'idle', 'working');
/** Whether there is a second thing to do with somebody. Whoever is in the show has to stay until it is paid. */
const place = pages('PlaceCtrl', 'open', 'kept', 'playing');

/**
 * With place open, the side button ends at 24 + 184 = 208 and training starts at 228, ending 24
 * before the edge. Kept and playing centre it instead: (992 - 740) / 2 = 126. The cost list uses
 * the same three values to stay lined up with the button, and the finished plate adds 150 to them;
 * change them together. PlaceCtrl does not choose the side button, which follows OnDutyCtrl. The
 * two plates at (20, 470) would cover each other if idle and playing were both set.
 */
export const Upgrade = component(
  <Profile
    title="员工详情"
    pages={[staffQuality, state, duty, place]}
    by={staffQuality}
    hero={
      <Leaper>
        <Figure name="Icon" scale={0.76} />
      </Leaper>
    }
    beside={
      <>
        <SideButton name="BtnStory" icon={emoji('open-book')} text="故事" shake="AN_StoryCollectShake" x={40} />
        <SideButton name="BtnSkin" icon={emoji('t-shirt')} text="衣橱" shake="AN_WardrobeCollectShake" x={908} />
        <Status is="owned" text="待岗中" x={20} y={470} when={duty.is('idle')} />
        <Status is="owned" text="演出待结算" x={20} y={470} when={place.is('playing')} />
      </>
    }
    medal={<Medal name="quality" by={staffQuality} size={124} />}
    name="lbName"
    job="lbDecs"
    stars={<StarRow name="ItemStarLv" size={52} />}
    buttons={
      <panel width={992} height={132}>
        <SecondaryButton name="BtnReplace" text="替 换" x={24} width={184} height={132} dot when={duty.is('working')} />
        <SecondaryButton name="BtnDismiss" text="解 雇" x={24} width={184} height={132} when={duty.is('idle')} />
        <PrimaryButton
          name="BtnUpgrade"
          text="培 训"
          icon={emoji('orange-book')}
          x={place.pick(228, 126, 126)}
          width={740}
          height={132}
          when={state.is('growing')}
        />
        <Done text="已经满级啦" x={place.pick(378, 276, 276)} y={10} when={state.is('highest')} />
      </panel>
    }
  >
    <list name="Stats" item={Improvement} width={992} height={312} gap={8} />
    <list name="Skills" item={SkillCell} horizontal width={992} height={108} gap={16} />
    <panel width={992} height={76} when={state.is('growing')}>
      <list
        name="CostList"
        item={TrainingCost}
        horizontal
        center
        x={place.pick(228, 126, 126)}
        width={740}
        height={76}
        gap={20}
      />
    </panel>
  </Profile>,
);

/**
 * PervSkill, small and pale, stands over CurrSkill, large and green, so the eye ends on the new
 * value. The names are spelled as the lookup needs them.
 */
export const UpgradeSuccess = component(
  <Moment
    title="培训成功"
    hero={<Hero name="Icon" of="person" />}
    lines={
      <>
        <text name="PervSkill" width={720} height={56} size={font.body} align="center" color={ink.soft} />
        <text name="CurrSkill" width={720} height={56} size={font.heading} align="center" color={ink.good} />
      </>
    }
  >
    <PrimaryButton name="BtnClose" text="太棒了" width={420} height={130} />
  </Moment>,
);
