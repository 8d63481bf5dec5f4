/** @jsxImportSource @uikit */
// The card of somebody the player has.
import {
  Button,
  Done,
  font,
  ground,
  ink,
  Medal,
  PrimaryButton,
  quality,
  rim,
  Section,
  SideButton,
  StarRow,
  StatLine,
  Status,
  staffQuality,
} from '@theme';
import { component, emoji, type Pictures, pages } from '@uikit';
import { StaffProfile } from './people';

/**
 * A row shows either a number or, on "quality", a medal at its right end. The value text itself
 * has no page condition.
 */
const row = pages('TypeCtrl', 'stat', 'quality');

/**
 * The preview of somebody not yet found uses this row too, so its names serve both lists. Two of
 * them and the gap take 2 * 488 + 12 = 988 of the 992 that both lists have.
 */
export const Attribute = component(
  <panel width={488} height={76} pages={[row]}>
    <StatLine width={488} numbers={100} names={{ icon: 'icon', name: 'lbName' }}>
      {/* Only a job is long, and its name is short. */}
      <text name="lbCurrentValue" at={[160, 0, 308, 74]} text="0" size={font.body} align="right" color={ink.dark} />
      <panel when={row.is('quality')}>
        <Medal name="quality" by={staffQuality} x={404} y={4} size={68} />
      </panel>
    </StatLine>
  </panel>,
);

/**
 * "missing" greys the picture and adds the padlock, which lies outside the greyed panel and so
 * keeps its colour. The picture is 210 wide in a window of 138, and -36 centres it: -36 + 105 =
 * 69.
 */
const lock = pages('LockCtrl', 'owned', 'missing');
const tag = pages('TagCtrl', 'none', 'new');

/** The outfit that teaches it. */
export const SkillOutfit = component(
  <button width={150} height={150} pages={[lock, tag]}>
    <box width={150} height={150} radius={34} fill={ground.ready} border={rim.ready} borderWidth={5} />
    <panel at={[6, 6, 138, 138]} clip greyed={lock.pick(false, true)}>
      <image name="Icon" at={[-36, -60, 210, 290]} />
    </panel>
    <image src={emoji('locked')} at={[94, 92, 52, 52]} when={lock.is('missing')} />
    <Status is="new" x={30} y={-10} when={tag.is('new')} />
  </button>,
);

/**
 * Exported because the preview puts the same pages on its own profile; renaming a page changes
 * both screens.
 */
export const kind = pages('TypeCtrl', 'ordinary', 'special');
/**
 * The outfits and the "lbDecs" text take turns in one panel of fixed height, so nothing below or
 * above moves when there are no skills.
 */
const skills = pages('SkillsCtrl', 'some', 'none');
const duty = pages('RestCtrl', 'working', 'resting');
/**
 * With fewer values than pages, the last value given to pick serves the remaining pages. Alone,
 * either button stands in the middle: (992 - 440) / 2 = 276. On "both", training goes to 40 and
 * promotion to 512, which leaves 32 between them and 40 at each side. "highest" replaces both with
 * a line of text.
 */
const promotion = pages('PromoteCtrl', 'training', 'promotion', 'both', 'highest');

/**
 * StaffProfile brings the figure, the counters, the wardrobe button and the arrows; what is passed
 * as `beside` is added after those. `shake` goes to the wardrobe button, while the story button
 * has a transition of its own. The attribute list holds three rows without scrolling: 3 * 76 + 2 *
 * 12 = 252.
 */
export const EmployeeDetails = component(
  <StaffProfile
    title="员工详情"
    pages={[quality, kind, skills, duty, promotion]}
    shake="AN_WardrobeCollectShake"
    beside={
      <>
        <SideButton name="BtnStory" icon={emoji('open-book')} text="故事" shake="AN_StoryCollectShake" x={40} />
        <Status is="special" x={20} y={236} when={kind.is('special')} />
        <Status is="owned" text="摸鱼中…" x={20} y={470} when={duty.is('resting')} />
      </>
    }
    stars={<StarRow name="ItemStarLv" size={52} />}
    buttons={
      <panel width={992} height={132}>
        <Button
          name="BtnTraining"
          tone={promotion.pick('orange', 'green')}
          text="培 训"
          icon={emoji('orange-book')}
          x={promotion.pick(276, 40)}
          width={440}
          height={132}
          when={promotion.is('training', 'both')}
        />
        <PrimaryButton
          name="BtnPromotion"
          text="晋 升"
          icon={emoji('glowing-star')}
          x={promotion.pick(512, 276, 512)}
          width={440}
          height={132}
          dot
          when={promotion.is('promotion', 'both')}
        />
        <Done text="已达最大星级" x={216} y={10} width={560} when={promotion.is('highest')} />
      </panel>
    }
  >
    <list name="AttrList" item={Attribute} width={992} height={252} columns={2} gap={12} />
    <panel width={992} height={224}>
      <panel when={skills.is('some')}>
        <Section title="达人技能">
          <list name="SkillsList" item={SkillOutfit} horizontal width={992} height={170} gap={20} margin={12} />
        </Section>
      </panel>
      <text
        name="lbDecs"
        at={[96, 32, 800, 140]}
        size={font.body}
        align="center"
        color={ink.soft}
        when={skills.is('none')}
      />
    </panel>
  </StaffProfile>,
);

/**
 * The package takes in whole modules, so this table travels with the components above.
 */
export const pictures: Pictures = { icon_medal: emoji('sports-medal') };
