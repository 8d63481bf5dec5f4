// Bubbles above heads and things. Their place is the tip; code finds what it changes by its name.
import { emoji, Label, Prefab, ref, Skeleton, Sprite } from '@engine';
import { LabelTimer } from '@/framework/label-timer';
import { I18nLabel } from '@/game/widgets/i18n-label';
import { BubbleSkillReward } from '@/world/bubbles/bubble-skill-reward';
import { SpeechPaper } from '@/world/bubbles/speech-paper';
import { chest } from '../World/chest';
import { line, picture, tones } from '../World/paint';
import { LoosePaper, Paper, PaperTip } from '../World/papers';

/** Four guests of a table have theirs side by side. */
const small = { width: 102, height: 96 };
/** For what nobody has to tap. */
const tiny = { width: 80, height: 76 };
/**
 * With the margin for taps this becomes 322 by 132, whatever paper lies inside; the one of
 * CooldownBubble is only 160 wide.
 */
const wide = { width: 300, height: 96 };
const letters = '#5f3a1e';
/**
 * Drawn in white because the same picture is tinted twice, once as track and once as filling. The
 * stroke of 24 around y 13 runs from 1 to 25 and so stays inside the height of 26.
 */
const bar = picture([0, 0, 120, 26], line('M13 13H107', '#ffffff', 24));
/**
 * Two half circles, since an SVG arc that ends where it starts draws nothing. Radius 43 plus half
 * the stroke is 48.5, inside the 52 the box has on each side.
 */
const ring = picture([-52, -52, 104, 104], line('M0 -43a43 43 0 1 1 0 86a43 43 0 1 1 0 -86', '#ffffff', 11));

/** Taps count a little beside the paper as well: fingers are large. */
const box = ({ width, height }: typeof small) => ({ width: width + 22, height: height + 36, anchorY: 0 });
/**
 * The body of a paper begins 16 above the tip, which is y 0. A small paper has its middle at 16 +
 * 48 = 64, a tiny one at 54.
 */
const middleOf = ({ height }: typeof small) => 16 + height / 2;

/**
 * Without a y it lies in the middle of a small paper, so a bubble with another paper or a second
 * row must pass its own. The sprite is empty until code sets a picture.
 */
const Icon = ({ y = middleOf(small), size = 66 }) => (
  <node name="Icon" y={y} width={size} height={size}>
    <Sprite />
  </node>
);
/** As large as the paper it lies on. */
const rings = (paper: typeof small) => {
  // Both sides come from the height, which keeps the ring round on a paper that is wider than
  // high: 90 for small, 70 for tiny.
  const place = { y: middleOf(paper), width: paper.height - 6, height: paper.height - 6 };
  // The pale ring is the full track and the green one lies exactly on it. Only the green one has a
  // name, as its filled share is what changes.
  return [
    <node {...place}>
      <Sprite picture={ring} color={tones.cream[2]} />
    </node>,
    <node name="Progress" {...place}>
      <Sprite picture={ring} color={tones.green[1]} fillWay="round" />
    </node>,
  ];
};
/**
 * Inside this function box means the remaining props, not the helper above; they go to the node
 * unchanged, while size goes to the label.
 */
const Text = ({ size = 28, ...box }: { y: number; width: number; height: number; size?: number }) => (
  <node name="Text" {...box}>
    <Label size={size} color={letters} align="center" />
  </node>
);
/**
 * LabelTimer sits on the same node as the label it belongs to, so the two must not be separated.
 */
const Countdown = ({ y, width = 130 }: { y: number; width?: number }) => (
  <node name="Time" y={y} width={width} height={46}>
    <Label size={31} color={letters} align="center" />
    <LabelTimer />
  </node>
);
/**
 * Track first, filling over it at the same place. ProgressClickBubble shifts both by 28, so they
 * span -32 to 88 and leave the left side to the hand, which ends at -43.
 */
const bars = (y: number, x = 0) => [
  <node x={x} y={y} width={120} height={26}>
    <Sprite picture={bar} color={tones.cream[2]} />
  </node>,
  <node name="ProgressBar" x={x} y={y} width={120} height={26}>
    <Sprite picture={bar} color={tones.yellow[1]} fillWay="right" />
  </node>,
];

/** Sizes of speech, from a word to two lines of ten ideographs; longer texts get smaller letters. */
const papers = [
  [110, 48],
  [200, 48],
  [290, 48],
  [240, 94],
  [310, 94],
  [384, 94],
] as const;
/**
 * The centre rises with the height, 52 for 48 and 75 for 94, so the lower edge stays at 28 for
 * each size. The inner node takes the same amount back, which puts the origin of the paper on the
 * tip again. Only the first is active at the start, and it matches the 110 by 48 that the text
 * begins with.
 */
const Speech = papers.map(([width, height], index) => (
  <node name={`Paper${index}`} y={28 + height / 2} width={width} height={height} active={index === 0}>
    <node y={-28 - height / 2}>
      <LoosePaper width={width + 40} height={height + 24} />
    </node>
  </node>
));

/**
 * The check mark starts inactive and lies over the lower right of the icon, so it has to come
 * after it.
 */
const IconBubble = (
  <node {...box(small)}>
    <node name="Bg">
      <Paper {...small} />
    </node>
    <Icon />
    <node name="Finish" x={36} y={34} width={38} height={38} active={false}>
      <Sprite picture={emoji('check-mark-button')} />
    </node>
  </node>
);

/**
 * In IconRotationBubble, Bg stands at 64 and its child goes back by 64: the paper looks unmoved,
 * but turns around its middle instead of its tip. TextBubble looks up Paper0 to Paper5 in the
 * order of papers, so the names made in Speech must keep those indices. DropItemBubble hands over
 * one node twice, as the node itself and as its skeleton.
 */
export default {
  IconBubble: new Prefab(IconBubble),
  IconRotationBubble: new Prefab(
    <node {...box(small)}>
      <node name="Bg" y={middleOf(small)}>
        <node y={-middleOf(small)}>
          <Paper {...small} />
        </node>
      </node>
      <Icon />
    </node>,
  ),
  TextBubble: new Prefab(
    <node {...box(wide)}>
      <SpeechPaper label={ref('Text', Label)} papers={papers.map((_, index) => ref(`Paper${index}`))} />
      {Speech}
      <PaperTip />
      <Text y={52} width={110} height={48} size={38} />
    </node>,
  ),
  ProgressBubble: new Prefab(
    <node {...box(small)}>
      <Paper {...small} />
      {rings(small)}
      <Icon size={52} />
    </node>,
  ),
  ProgressClickBubble: new Prefab(
    <node {...box(small)}>
      <Paper width={204} height={64} />
      <node x={-66} y={48} width={46} height={46}>
        <Sprite picture={emoji('backhand-index-pointing-down')} />
      </node>
      {bars(48, 28)}
    </node>,
  ),
  WaitBubble: new Prefab(
    <node {...box(tiny)}>
      <Paper {...tiny} />
      {rings(tiny)}
      <node y={middleOf(tiny)} width={38} height={38}>
        <Sprite picture={emoji('fork-and-knife')} />
      </node>
    </node>,
  ),
  ResBubble: new Prefab(
    <node {...box(small)}>
      <Paper {...small} />
      <Icon y={78} size={50} />
      <Text y={38} width={84} height={34} />
    </node>,
  ),
  CooldownBubble: new Prefab(
    <node {...box(wide)}>
      <Paper width={160} height={70} />
      <Countdown y={51} />
    </node>,
  ),
  BoxBubble: new Prefab(
    <node width={150} height={170} anchorY={0.1}>
      <node name="Chest">
        <Skeleton data={chest} motion="show" />
      </node>
      <node name="Time" y={146} width={170} height={46}>
        <Label size={34} color={letters} outline={tones.cream[0]} outlineWidth={6} align="center" />
      </node>
    </node>,
  ),
  GrowingTimeBubble: new Prefab(
    <node {...box(small)}>
      <Paper width={160} height={92} />
      <Countdown y={78} />
      {bars(42)}
    </node>,
  ),
  /** A tap beside the paper closes it. */
  GrowingUpBubble: new Prefab(
    <node width={2200} height={3200}>
      <node name="Bubble" width={270} height={210} anchorY={0}>
        <Paper width={260} height={182} />
        <Text y={172} width={220} height={40} />
        <Countdown y={134} />
        {bars(100)}
        <node x={-62} y={52} width={50} height={50}>
          <Sprite picture={emoji('droplet')} />
        </node>
        <node name="Nums" x={-12} y={52} width={60} height={40}>
          <Label size={28} color={letters} />
        </node>
        <node name="UpSpeed" x={66} y={52} width={100} height={40}>
          <Label size={28} color={tones.green[2]} align="center" />
          <I18nLabel key="UpSpeed" />
        </node>
      </node>
    </node>,
  ),
  DropItemBubble: new Prefab(
    <node width={90} height={90} anchorY={0.2}>
      <BubbleSkillReward renderer={ref('Renderer')} skin={ref('Renderer', Skeleton)} />
      <node name="Renderer">
        <Skeleton />
      </node>
    </node>,
  ),
};
