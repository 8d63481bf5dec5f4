/** @jsxImportSource @uikit */
// Somebody special who is still to be found, with everything that he will be able to do.
import {
  Arrow,
  Counter,
  Medal,
  PrimaryButton,
  Profile,
  QuietButton,
  quality,
  SecondaryButton,
  Section,
  SideButton,
  StarRow,
  Status,
  staffQuality,
} from '@theme';
import { component, emoji, pages } from '@uikit';
import { Attribute, kind, SkillOutfit } from './employee-details';
import { Figure } from './people';

const way = pages('BtnCtrl', 'link', 'text');

export const EmployeePreview = component(
  <Profile
    title="员工预览"
    pages={[quality, kind, way]}
    counters={
      <>
        <Counter name="coins" item="COIN" plus />
        <Counter name="gems" item="GEM" />
        <Counter name="loveCoin" item="LOVE_COIN" />
      </>
    }
    hero={
      <panel name="StaffIcon">
        <Figure name="icon" scale={0.78} />
      </panel>
    }
    beside={
      <>
        <Status is="locked" text="尚未加入" x={20} y={60} />
        <Status is="special" x={20} y={130} when={kind.is('special')} />
        <SideButton name="BtnSkin" icon={emoji('t-shirt')} text="衣橱" x={908} />
        <Arrow name="BtnLeftArrorw" to="left" x={40} y={330} />
        <Arrow name="BtnRightArrorw" to="right" x={948} y={330} />
      </>
    }
    name="lbName"
    medal={<Medal name="quality" by={staffQuality} size={124} />}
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
  </Profile>,
);
