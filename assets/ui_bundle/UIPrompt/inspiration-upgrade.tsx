/** @jsxImportSource @uikit */
import { Button, Card, Cost, Counter, font, ink, onward, Popup, StatLine } from '@theme';
import { component, emoji, pages, type Source } from '@uikit';

/**
 * Colours one number: what has been collected so far is ink.bad on short and ink.good on enough.
 * The button does not look at this page, so its tone says nothing about whether enough was
 * gathered.
 */
const gathered = pages('colorCtrl', 'short', 'enough');
/**
 * On reached there is no next level to compare with, so the old level, the arrows, the next
 * values, the card and the cost go. The current value moves from 300 to 564 and ends at 564 + 196
 * = 760, just where the next value ended (568 + 192). The spare 238 covers the hidden card and
 * cost, 110 + 72, and 56 more for the gaps around them.
 */
const top = pages('TopCtrl', 'ahead', 'reached');

/**
 * Starts invisible and takes no touches, so it neither shows nor blocks a tap before somebody
 * turns it on by name. It is 120 high from y -20 and so reaches above the row of level numbers.
 */
const Sparks = ({ name, x }: { name: string; x: number }) => (
  <image name={name} src={emoji('sparkles')} at={[x, -20, 120, 120]} visible={false} touchable={false} />
);

/** With room for "60/hour". */
const Growth = (p: { name: string; icon: Source; text: string }) => (
  <StatLine {...p} width={780} height={84}>
    <text name="lbCurrentValue" at={[top.pick(300, 564), 0, 196, 82]} size={font.body} align="right" color={ink.dark} />
    <panel when={top.is('ahead')}>
      <image src={onward} at={[512, 22, 44, 40]} />
      <text name="lbNextValue" at={[568, 0, 192, 82]} size={font.body} align="right" color={ink.good} />
    </panel>
  </StatLine>
);

/** The next level of the wishing pool. */
export const InspirationUpgrade = component(
  <Popup title="升级灵感池" spare={top.pick(0, 238)} pages={[gathered, top]}>
    <Counter name="BtnInspirationNums" item="INSPIRATION_BOTTLE" plus="Shop.jump.3" />
    <panel width={780} height={110}>
      <panel when={top.is('ahead')}>
        <text name="level1" width={320} height={108} text="{num=1}级" size={72} align="right" color={ink.soft} />
        <image src={onward} at={[348, 18, 84, 76]} />
      </panel>
      <text name="level2" at={[top.pick(460, 285), 0, 320, 108]} text="{num=2}级" size={88} color={ink.good} />
      <Sparks name="aniUpgrade" x={430} />
      <Sparks name="aniUpgrade1" x={620} />
    </panel>
    <Growth name="levelTisp1" icon={emoji('light-bulb')} text="产量" />
    <Growth name="levelTisp2" icon={emoji('bucket')} text="容量" />
    <Card width={780} height={110} when={top.is('ahead')}>
      <text at={[30, 12, 420, 46]} text="本级从池中收集的灵感" size={font.label} color={ink.soft} />
      <text at={[30, 56, 420, 42]} text="快速收集不计入" size={font.small} color={ink.soft} />
      <text
        name="lbFistAddUp"
        at={[430, 0, 160, 108]}
        text="0"
        size={font.heading}
        align="right"
        color={gathered.pick(ink.bad, ink.good)}
      />
      <text name="lbNextAddUp" at={[592, 0, 160, 108]} text="/0" size={font.heading} color={ink.dark} />
    </Card>
    <panel width={360} height={72} when={top.is('ahead')}>
      <Cost name="consumeNum" icon="ui://Icons/icon_inspiration_bottle" />
    </panel>
    <Button
      name="btnUse"
      text={top.pick('升 级', '已满级')}
      tone={top.pick('orange', 'cream')}
      width={460}
      height={130}
      pinY="end"
    />
  </Popup>,
);
