import { Prefab, ref, Skeleton, Sprite } from '@engine';
import { SafeSpine } from '@/framework/safe-spine';
import { PerformStage } from '@/world/stage/perform-stage';
import { stage } from '../../common_bundle/World/barbecue';
import { Effect } from '../../common_bundle/World/piece';
import { stageCurtain, stageLight } from '../../common_bundle/World/shows';

const [left, top, width, height] = stage(5).box;

/** Fills the paper that stages are drawn on; code gives it the picture of the show that is on. */
const Dressing = ({ name }: { name: string }) => (
  <node name={name} width={width} height={height} anchorX={-left / width} anchorY={1 + top / height}>
    <Sprite />
  </node>
);

/** Stands where the stage stands, and takes its place while a show runs. */
export default new Prefab(
  <node width={width} height={height} anchorY={0.4}>
    <PerformStage
      renderer={ref('Renderer')}
      actor={ref('Renderer/Actor', SafeSpine)}
      light={ref('Light', SafeSpine)}
      build={ref('Build', SafeSpine)}
    />
    <node name="Renderer">
      <Dressing name="Skin" />
      <node name="Actor" y={-146} scale={1.25}>
        <Skeleton />
        <SafeSpine />
      </node>
      <Dressing name="Table" />
    </node>
    <Effect name="Light" data={stageLight} />
    <Effect name="Build" data={stageCurtain} />
  </node>,
);
