/** @jsxImportSource @uikit */
// One résumé in full, and the offer.
import { Counter, font, ink, Medal, Profile, StarRow, Status, sand, staffQuality } from '@theme';
import { component, emoji, pages } from '@uikit';
import { Improvement } from './numbers';
import { Figure, PricedButton } from './people';

/**
 * Fills the shared profile page with one applicant: figure, stars, description, stats and perhaps
 * a skill, with the offer at the bottom. Two independent switches act on it, one for whether there
 * is a skill and one for whether the offer is still open.
 */
const skill = pages('SkillCtrl', 'one', 'none');
/**
 * Hired puts a plate where the priced button was, so the offer cannot be pressed again from here.
 */
const state = pages('StateCtrl', 'open', 'hired');

/**
 * One staffQuality controller colours both the profile and the medal. The button and the plate
 * share a centre: (992 - 560) / 2 = 216 and (992 - 240) / 2 = 376. The skill's outer panel carries
 * no test, so its 112 of height stays when the inner one is hidden.
 */
export const ResumeDetails = component(
  <Profile
    title="简历"
    pages={[staffQuality, skill, state]}
    by={staffQuality}
    counters={
      <>
        <Counter name="coins" item="COIN" plus />
        <Counter name="gems" item="GEM" plus />
        <Counter name="Book" item="TRAINING_MANUAL" plus="Shop.jump.2" />
      </>
    }
    hero={
      <panel name="Icon">
        <panel name="Icon">
          <Figure name="icon" scale={0.72} />
        </panel>
      </panel>
    }
    medal={<Medal name="quality" by={staffQuality} size={124} />}
    name="lbName"
    job="lbJob"
    stars={<StarRow name="ItemStarLv" size={52} />}
    buttons={
      <panel width={992} height={132}>
        <PricedButton
          name="BtnOffer"
          text="录 用"
          price="title"
          x={216}
          width={560}
          height={132}
          when={state.is('open')}
        />
        <Status is="used" text="已录用" x={376} y={42} width={240} when={state.is('hired')} />
      </panel>
    }
  >
    <text name="lbDecs" width={992} height={84} size={font.label} color={ink.soft} />
    <list name="Stats" item={Improvement} width={992} height={312} gap={8} />
    <panel width={992} height={112}>
      <panel name="ItemStaffSkill" width={992} height={112} when={skill.is('one')}>
        <box width={992} height={112} radius={34} fill={sand} />
        <image src={emoji('glowing-star')} at={[18, 18, 76, 76]} />
        <text name="lbDescription" at={[114, 8, 856, 94]} size={font.label} color={ink.dark} />
      </panel>
    </panel>
  </Profile>,
);
