/** @jsxImportSource @uikit */
// Somebody, or an outfit, among rewards: what is behind the picture.
import { Card, font, ink, onward, Popup, PortraitGround, StatLine, staffQuality } from '@theme';
import { component, pages } from '@uikit';
import { Bust } from './people';

/** The parts that only promotions fill are hidden by code. */
export const StartingStat = component(
  <panel width={780} height={76}>
    <StatLine width={780} names={{ icon: 'icon', name: 'lbName', value: 'lbCurrentValue' }} />
    <text name="lbNextValue" visible={false} width={100} height={74} size={font.body} color={ink.good} />
    <text name="lbAddValue" visible={false} width={100} height={74} size={font.label} color={ink.good} />
    <image name="n8" src={onward} visible={false} width={44} height={40} />
  </panel>,
);

/**
 * This decides the title, the places and the lower half. An outfit has no description, so its name
 * moves down from 10 to 120. Its picture is higher but ends on the same line: 10 + 330 and 50 +
 * 290 are both 340.
 */
const what = pages('PreCtrl', 'person', 'outfit');
/**
 * This counts only for an outfit: the skill card needs "outfit" and "one" together. A person shows
 * the list of stats whichever page is set here.
 */
const skill = pages('SkillCtrl', 'none', 'one');

/**
 * The lower panel keeps its height of 340 for both kinds, enough for four stats: 4 * 76 + 3 * 12 =
 * 340. There are two texts called "lbName": the one inside "compSkill" is the skill's, the other
 * belongs to the person or outfit.
 */
export const Preview = component(
  <Popup title={what.pick('员工预览', '皮肤预览')} pages={[what, skill]} spare={what.pick(0, 130)}>
    <panel width={780} height={340}>
      <panel name="quality" width={320} height={340} pages={[staffQuality]}>
        <PortraitGround x={0} y={0} width={320} height={340} by={staffQuality} />
      </panel>
      <image name="icon" at={[20, what.pick(50, 10), 280, what.pick(290, 330)]} />
      <text name="lbName" at={[350, what.pick(10, 120), 430, 76]} size={font.title} color={ink.dark} />
      <text name="lbDes" at={[350, 96, 430, 236]} size={font.label} color={ink.soft} when={what.is('person')} />
    </panel>
    <panel width={780} height={340}>
      <list name="Stats" item={StartingStat} width={780} height={340} gap={12} when={what.is('person')} />
      <panel when={[what.is('outfit'), skill.is('one')]}>
        <Card width={780} height={200}>
          <panel name="compSkill">
            <Bust name="Icon" x={20} y={20} width={160} height={160} />
            <text name="lbName" at={[200, 18, 556, 56]} size={font.heading} color={ink.dark} />
          </panel>
          <text name="lbSkillDesc" at={[200, 80, 556, 104]} size={font.label} color={ink.soft} />
        </Card>
      </panel>
    </panel>
  </Popup>,
);
