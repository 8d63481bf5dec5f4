/** @jsxImportSource @uikit */
// How a collectible becomes finer: all its steps, the next star, the next quality.
import {
  edge,
  font,
  ground,
  ink,
  Medal,
  onward,
  Popup,
  PrimaryButton,
  type Quality,
  QualityFrame,
  rest,
  rim,
  SecondaryButton,
} from '@theme';
import { component, type ObjectProps, pages } from '@uikit';
import { CostRow, LitStars, PreviewStep, UpgradeStep } from './parts';

/**
 * Three popups for raising a collectible: a preview of all steps, the next star and the next
 * quality. They share one drawing of the thing in its frame, which takes its colours from a
 * quality controller declared by the component around it.
 */
const quality = pages('Quality', 6);
/**
 * A second controller, so that the popup for a new quality can show the present and the coming one
 * side by side.
 */
const next = pages('NextQuality', 6);

/**
 * All parts are shares of size. At 260 the medal is 83.2 wide and starts at 187.2, so it reaches
 * 270.4 and sticks out a little over the corner. The name goes to the image and not to the panel
 * around it.
 */
const Piece = ({ name, by, size, ...place }: ObjectProps & { name: string; by: Quality; size: number }) => (
  <panel {...place} width={size} height={size}>
    <QualityFrame width={size} height={size} by={by} />
    <image name={name} at={[size * 0.12, size * 0.1, size * 0.76, size * 0.76]} />
    <Medal by={by} size={size * 0.32} x={size * 0.72} y={size * 0.72} />
  </panel>
);

/**
 * May grow beyond 512 when the list of steps is longer; the background is pinned to stretch along
 * with it.
 */
export const PreviewGroup = component(
  <panel width={812} height={512} pages={[quality]} grow>
    <box width={812} height={512} radius={36} fill={ink.white} border={edge} shadow={rest} pinY="stretch" />
    <Piece name="icon" by={quality} size={160} x={24} y={24} />
    <text name="lbName" at={[216, 26, 570, 60]} size={font.heading} color={ink.dark} />
    <text name="lbDesc" at={[216, 92, 570, 88]} size={font.label} color={ink.good} />
    <list name="list" item={PreviewStep} at={[12, 200, 788, 296]} gap={10} />
  </panel>,
);

export const Preview = component(
  <Popup title="升星预览">
    <text name="lbTips" width={812} height={60} size={font.label} align="center" color={ink.soft} />
    <list name="list" item={PreviewGroup} width={812} height={1180} gap={16} margin={8} />
  </Popup>,
);

/**
 * One quality is enough here, since a star does not change it; what differs is told by the two
 * rows of stars, curItemStarLv and nextItemStarLv.
 */
export const Upgrade = component(
  <Popup title="升 星" pages={[quality]}>
    <Piece name="icon" by={quality} size={260} />
    <text name="lbName" width={812} height={64} size={font.title} align="center" color={ink.dark} />
    <row width={812} height={64} gap={24} justify="center">
      <LitStars name="curItemStarLv" size={54} />
      <image src={onward} width={64} height={56} />
      <LitStars name="nextItemStarLv" size={54} />
    </row>
    <list name="Effects" item={UpgradeStep} width={788} height={412} gap={12} margin={4} />
    <list name="Costs" item={CostRow} horizontal center width={744} height={72} gap={24} />
    <SecondaryButton name="BtnUpgrade" text="升 星" width={440} dot />
  </Popup>,
);

/**
 * Both controllers must be set before the popup makes sense: quality colours the left piece, next
 * the right one. The coming piece is larger, 280 against 240.
 */
export const Ascend = component(
  <Popup title="升 品" pages={[quality, next]}>
    <text name="lbName" width={812} height={64} size={font.title} align="center" color={ink.dark} />
    <text width={812} height={48} text="品质提升" size={font.body} align="center" color={ink.soft} />
    <row width={812} height={290} gap={32} justify="center">
      <Piece name="icon" by={quality} size={240} />
      <image src={onward} width={84} height={76} />
      <Piece name="nextIcon" by={next} size={280} />
    </row>
    <panel width={788} height={172}>
      <box width={788} height={172} radius={36} fill={ground.better} border={rim.better} />
      <text at={[0, 14, 788, 46]} text="藏品效果" size={font.label} align="center" color={ink.soft} />
      <text name="lbDesc" at={[30, 62, 728, 96]} size={font.heading} align="center" color={ink.good} />
    </panel>
    <list name="Costs" item={CostRow} horizontal center width={744} height={72} gap={24} />
    <PrimaryButton name="BtnUpgrade" text="升 品" width={440} dot />
  </Popup>,
);
