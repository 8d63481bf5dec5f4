/** @jsxImportSource @uikit */
// What the head-hunter can do now and with the next level, and how fine the people are that she finds.
import { Card, font, ground, ink, Medal, onward, Popup, ProgressBar, QuietButton, Status, staffQuality } from '@theme';
import { component, emoji, pages, type Source } from '@uikit';
import { PricedButton } from './people';

/**
 * Each Gain puts these pages on its own named panel, so one row can turn its next value green
 * while the others stay dark.
 */
const better = pages('ColorCtrl', 'same', 'better');

/**
 * Cards, bar and buttons are all measured from this width. The bar gets what the round badge
 * leaves, 812 - 152 = 660, and the upgrade button is centred at (812 - 480) / 2 = 166. That 480 is
 * the default width of PricedButton, so the two must change together.
 */
const width = 812;
/**
 * This is the part that stays the same in a row, while the values are laid over it. The arrow
 * covers 604 to 652, so whatever stands for "now" must end before it and "next" must begin after:
 * in Gain, 590 and 668. The sparkle starts hidden and needs a different name in each row, as all
 * of them are in one popup.
 */
const Row = ({ icon, text, effect }: { icon: Source; text: string; effect: string }) => (
  <>
    <image src={icon} at={[22, 15, 66, 66]} />
    <text at={[108, 0, 330, 94]} text={text} size={font.body} color={ink.dark} />
    <image src={onward} at={[604, 26, 48, 44]} />
    <image name={effect} src={emoji('sparkles')} at={[750, -16, 64, 64]} visible={false} />
  </>
);

/** `effect`: shines when the upgrade succeeded. */
const Gain = ({ name, icon, text, effect }: { name: string; icon: Source; text: string; effect: string }) => (
  <Card width={width} height={96}>
    <Row icon={icon} text={text} effect={effect} />
    <panel name={name} pages={[better]}>
      <text name="lbCurrentValue" at={[440, 0, 150, 94]} text="1" size={font.heading} align="right" color={ink.dark} />
      <text
        name="lbNextValue"
        at={[668, 0, 122, 94]}
        text="1"
        size={font.heading}
        align="center"
        color={better.pick(ink.dark, ink.good)}
      />
    </panel>
  </Card>
);

/**
 * Button and label share the last panel, which keeps its height of 150, so the popup does not
 * shrink at the highest level.
 */
const level = pages('LevelCtrl', 'growing', 'highest');

/**
 * The quality row is written out because it compares two medals instead of two numbers; they stand
 * around the same arrow, at 506 to 598 and at 682 to 774. The other rows are found by the names of
 * their panels, and inside each the texts have the same names, so code can fill them all in one
 * way.
 */
export const HrDetails = component(
  <Popup title="猎头等级" host="ui://Icons/diner_28" gap={20} pages={[level]}>
    <panel width={width} height={128}>
      <box width={128} height={128} radius={64} fill={ground.orange} border={ink.white} borderWidth={7} />
      <text name="lbLvl" at={[14, 0, 100, 124]} text="1" size={68} align="center" color={ink.white} outline={ink.rim} />
      <text at={[152, 8, 500, 50]} text="刷新简历可获得经验" size={font.label} color={ink.soft} />
      <ProgressBar name="barExp" x={152} y={64} width={width - 152} height={48} />
    </panel>
    <Card width={width} height={108}>
      <Row icon={emoji('sports-medal')} text="最高资质" effect="n142" />
      <panel name="MaxQuality">
        <Medal name="currentQuality" by={staffQuality} x={506} y={8} size={92} />
        <Medal name="nextQuality" by={staffQuality} x={682} y={8} size={92} />
      </panel>
      <QuietButton name="btnTips" text="?" x={372} y={14} width={92} height={80} />
    </Card>
    <Gain name="Resume" icon={emoji('clipboard')} text="简历数量" effect="n143" />
    <Gain name="FreeRefresh" icon={emoji('counterclockwise-arrows-button')} text="每日免费刷新" effect="n144" />
    <Gain name="Discount" icon={emoji('money-bag')} text="录用价格" effect="n145" />
    <panel width={width} height={150}>
      <PricedButton
        name="btnUpgrade"
        text="升 级"
        price="nums"
        x={(width - 480) / 2}
        y={20}
        when={level.is('growing')}
      />
      <Status is="used" text="已达最高等级" x={(width - 300) / 2} y={60} width={300} when={level.is('highest')} />
    </panel>
  </Popup>,
);

/**
 * Two cells and the gap make up the width of the list below: 2 * 396 + 20 = 812.
 */
export const QualityRange = component(
  <panel width={396} height={112}>
    <Card width={396} height={112}>
      <Medal name="quality" by={staffQuality} x={16} y={8} size={96} />
      <image src={emoji('bellhop-bell')} at={[130, 32, 48, 48]} />
      <text name="lbServiceScore" at={[186, 0, 196, 110]} size={font.body} align="center" color={ink.dark} />
    </Card>
  </panel>,
);

/**
 * Five rows fit without scrolling: 5 * 112 + 4 * 20 = 640, which is ten qualities in two columns.
 */
export const QualityDetails = component(
  <Popup title="资质范围" gap={20}>
    <text
      width={812}
      height={56}
      text="猎头每升一级，就能找到资质更高的员工"
      size={font.label}
      align="center"
      color={ink.soft}
    />
    <list name="list" item={QualityRange} width={812} height={640} columns={2} gap={20} />
  </Popup>,
);
