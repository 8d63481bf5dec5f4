// Moments that screens and the world show over everything else. Code fills in pictures and texts.
import { type Descriptions, emoji, Label, Prefab, RichText, Skeleton, type SkeletonData, Sprite } from '@engine';
import { dust, ripple, unveiling } from '../World/effects';
import { tones } from '../World/paint';
import { rocket } from '../World/rocket';

/**
 * For effects that consist of a skeleton alone and have nothing for code to fill in; the root node
 * stays bare.
 */
const moment = (data: SkeletonData) =>
  new Prefab(
    <node>
      <Skeleton data={data} />
    </node>,
  );

/**
 * Starts without a picture; code reaches it by the name Icon, which must stay the same in each
 * effect.
 */
const Icon = ({ x = 0, y = 0, size = 64 }) => (
  <node name="Icon" x={x} y={y} width={size} height={size}>
    <Sprite />
  </node>
);
/**
 * Takes its label as a child because ScoreEffect needs RichText where the others use Label.
 */
const Line = ({ x = 0, y = 0, children }: { x?: number; y?: number; children: Descriptions }) => (
  <node name="Text" x={x} y={y}>
    {children}
  </node>
);

/**
 * Outlines the brown letters, so that they stay readable over whatever they fly across.
 */
const paper = tones.cream[0];

/**
 * The labels grow both ways and need no width for long numbers. VRocketEffect shares the data of
 * HRocketEffect and turns it by 90 on an inner node, so the root keeps angle 0 and can be placed
 * like that of the other one.
 */
export default {
  BornEffect: moment(dust),
  TouchEffect: moment(ripple),
  UnveilEffect: moment(unveiling),
  ItemEffect: new Prefab(
    <node width={64} height={64}>
      <Sprite picture={emoji('coin')} />
    </node>,
  ),
  NumbersEffect: new Prefab(
    <node>
      <Icon x={-36} size={58} />
      <Line x={70}>
        <Label size={46} color={tones.wood[2]} outline={paper} outlineWidth={6} grow="both" />
      </Line>
    </node>,
  ),
  FlyEffect: new Prefab(
    <node width={120} height={120}>
      <Sprite />
    </node>,
  ),
  ScoreEffect: new Prefab(
    <node>
      <Icon y={60} size={72} />
      <Line>
        <RichText size={46} color={tones.wood[2]} outline={paper} outlineWidth={6} align="center" grow="both" />
      </Line>
    </node>,
  ),
  HarvestEffect: new Prefab(
    <node>
      <Icon size={130} />
      <Line x={52} y={-46}>
        <Label size={44} color={tones.wood[2]} outline={paper} outlineWidth={6} grow="both" />
      </Line>
    </node>,
  ),
  HandEffect: new Prefab(
    <node width={120} height={120}>
      <Sprite picture={emoji('backhand-index-pointing-down')} />
    </node>,
  ),
  HRocketEffect: moment(rocket),
  VRocketEffect: new Prefab(
    <node>
      <node angle={90}>
        <Skeleton data={rocket} />
      </node>
    </node>,
  ),
};
