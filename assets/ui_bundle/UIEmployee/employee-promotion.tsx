/** @jsxImportSource @uikit */
// What somebody becomes with the next outfit: side by side, and number by number.
import {
  font,
  ground,
  ink,
  Medal,
  onward,
  PrimaryButton,
  Profile,
  paper,
  quality,
  Section,
  staffQuality,
} from '@theme';
import { component, pages } from '@uikit';
import { SkillOutfit } from './employee-details';
import { Improvement } from './numbers';
import { StaffCounters } from './people';

/**
 * Unlike the Figure in people.tsx, the name belongs to the panel and the picture inside is "icon".
 * That lets two of them stand in one hero without their pictures sharing a name.
 */
const Figure = (p: { name: string; x: number; y: number; width: number; height: number }) => (
  <panel name={p.name} at={[p.x, p.y, p.width, p.height]}>
    <image name="icon" width={p.width} height={p.height} touchable={false} />
  </panel>
);

const skills = pages('SkillCtrl', 'some', 'none');
const kind = pages('TypeCtrl', 'ready', 'missing');
/**
 * These pages sit on the small label and not on the whole profile, so code has to look for
 * "EnoughCtrl" there. They only colour the count; the button stays as it is on either page.
 */
const enough = pages('EnoughCtrl', 'yes', 'no');

/**
 * This builds on Profile directly, because StaffProfile would bring one figure, arrows and a
 * wardrobe. Both figures keep the proportions of a whole one, 650 to 897: 300 by 414 now, and 436
 * by 602 after. The arrow comes last in the hero, so it lies over both where they meet. Three
 * medals carry different names because each shows a quality of its own. The list has room for four
 * rows: 4 * 72 + 3 * 8 = 312.
 */
export const EmployeePromotion = component(
  <Profile
    title="晋升"
    pages={[quality, skills, kind]}
    counters={<StaffCounters />}
    hero={
      <panel width={1000} height={700}>
        <Figure name="currentStaff" x={104} y={288} width={300} height={414} />
        <Figure name="advancedStaff" x={466} y={110} width={436} height={602} />
        <Medal name="currentStaffQuality" by={staffQuality} x={196} y={672} size={92} />
        <Medal name="advancedStaffQuality" by={staffQuality} x={620} y={660} size={120} />
        <image src={onward} at={[366, 350, 116, 104]} touchable={false} />
      </panel>
    }
    name={<text width={700} height={68} text="资质提升" size={54} color={ink.dark} />}
    medal={<Medal name="quality" by={staffQuality} size={124} />}
    job={<text width={840} height={54} text="晋升返还100%培训资源" size={font.label} color={ink.soft} />}
    buttons={
      <PrimaryButton name="BtnPromotion" text="晋 升" width={560} height={132} dot>
        <panel x={-16} y={-18} pages={[enough]} touchable={false}>
          <box width={196} height={72} radius={36} fill={paper} border={ground.orange[1]} />
          <image name="NumberOfAdFree" at={[10, 4, 64, 64]} />
          <text
            name="nums"
            at={[76, 0, 108, 70]}
            text="{num1=0}/{num2=1}"
            size={font.body}
            align="center"
            color={enough.pick(ink.good, ink.bad)}
          />
        </panel>
      </PrimaryButton>
    }
  >
    <list name="AttrList" item={Improvement} width={992} height={312} gap={8} />
    <Section title="技能解锁">
      <list name="SkillsList" item={SkillOutfit} horizontal width={992} height={170} gap={20} margin={12} />
    </Section>
  </Profile>,
);
