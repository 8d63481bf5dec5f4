/** @jsxImportSource @uikit */
// Somebody special who is still to be found, with everything that he will be able to do.
import { PrimaryButton, QuietButton, quality, SecondaryButton, Section, StarRow, Status } from '@theme';
import { component, emoji, pages } from '@uikit';
import { Attribute, kind, SkillOutfit } from './employee-details';
import { StaffProfile } from './people';

/**
 * The two pages swap a button for a quieter one of the same size in the same place, so the
 * promotion button beside it stays where it is.
 */
const way = pages('BtnCtrl', 'link', 'text');

/**
 * The cells and the `kind` pages come from the details card, so both screens look alike for the
 * same person. There are no skill pages here: the section with the outfits stays, even when its
 * list is empty. No `shake` is given, so the wardrobe button gets none.
 */
export const EmployeePreview = component(
  <StaffProfile
    title="员工预览"
    pages={[quality, kind, way]}
    beside={
      <>
        <Status is="locked" text="尚未加入" x={20} y={60} />
        <Status is="special" x={20} y={130} when={kind.is('special')} />
      </>
    }
    stars={<StarRow name="ItemStarLv" size={52} />}
    buttons={
      <>
        <SecondaryButton name="BtnPromotion" text="晋升预览" icon={emoji('glowing-star')} width={440} height={132} />
        <panel width={480} height={132}>
          <PrimaryButton name="BtnGain" text="前往获取" width={480} height={132} when={way.is('link')} />
          <QuietButton name="BtnTextGain" text="敬请期待" width={480} height={132} when={way.is('text')} />
        </panel>
      </>
    }
  >
    <list name="AttrList" item={Attribute} width={992} height={252} columns={2} gap={12} />
    <Section title="达人技能">
      <list name="SkillsList" item={SkillOutfit} horizontal width={992} height={170} gap={20} margin={12} />
    </Section>
  </StaffProfile>,
);
