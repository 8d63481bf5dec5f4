// Bubbles above heads and things. Their place is the tip; code finds what it changes by its name.
import { emoji, Label, Prefab, ref, Skeleton, Sprite } from '@engine';
import { LabelTimer } from '@/framework/label-timer';
import { BubbleSkillReward } from '@/world/bubbles/bubble-skill-reward';
import { line, picture, tones } from '../World/paint';
import { Paper } from '../World/places';

const [small, wide] = [
  { width: 116, height: 112 },
  { width: 300, height: 96 },
];
const ring = picture([-52, -52, 104, 104], line('M0 -43a43 43 0 1 1 0 86a43 43 0 1 1 0 -86', '#ffffff', 11));

/** Taps count on the paper, not on its tip. */
const box = ({ width, height }: typeof small) => ({ width: width + 8, height: height + 24, anchorY: 0 });

const Icon = ({ y = 72, size = 72 }) => (
  <node name="Icon" y={y} width={size} height={size}>
    <Sprite />
  </node>
);
const Ring = () => [
  <node y={72} width={104} height={104}>
    <Sprite picture={ring} color={tones.cream[2]} />
  </node>,
  <node name="Progress" y={72} width={104} height={104}>
    <Sprite picture={ring} color={tones.green[1]} fillWay="round" />
  </node>,
];
const Text = ({ width, height }: typeof small) => (
  <node name="Text" y={16 + height / 2} width={width - 44} height={height - 24}>
    <Label size={31} color="#5f3a1e" align="center" />
  </node>
);

const IconBubble = (
  <node {...box(small)}>
    <node name="Bg">
      <Paper {...small} />
    </node>
    <Icon />
    <node name="Finish" x={38} y={42} width={40} height={40} active={false}>
      <Sprite picture={emoji('check-mark-button')} />
    </node>
  </node>
);

export default {
  IconBubble: new Prefab(IconBubble),
  IconRotationBubble: new Prefab(IconBubble),
  TextBubble: new Prefab(
    <node {...box(wide)}>
      <Paper {...wide} />
      <Text {...wide} />
    </node>,
  ),
  ProgressBubble: new Prefab(
    <node {...box(small)}>
      <Paper {...small} />
      {Ring()}
      <Icon size={60} />
    </node>,
  ),
  ProgressClickBubble: new Prefab(
    <node {...box(small)}>
      <Paper width={150} height={60} />
      <node name="ProgressBar" y={46} width={120} height={26}>
        <Sprite picture={picture([0, 0, 120, 26], line('M13 13H107', tones.yellow[1], 24))} fillWay="right" />
      </node>
    </node>,
  ),
  WaitBubble: new Prefab(
    <node {...box(small)}>
      <Paper {...small} />
      {Ring()}
      <node y={72} width={56} height={56}>
        <Sprite picture={emoji('fork-and-knife')} />
      </node>
    </node>,
  ),
  ResBubble: new Prefab(
    <node {...box(small)}>
      <Paper {...small} />
      <Icon y={86} size={56} />
      <Text {...small} height={36} />
    </node>,
  ),
  CooldownBubble: new Prefab(
    <node {...box(wide)}>
      <Paper width={160} height={70} />
      <node y={51} width={130} height={46}>
        <Label size={31} color="#5f3a1e" align="center" />
        <LabelTimer />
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
