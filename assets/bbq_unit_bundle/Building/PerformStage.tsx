import { Prefab, ref, Sprite } from '@engine';
import { PerformStage } from '@/world/buildings/perform-stage';

/** Code gives the parts their pictures, those of the act that is on. */
export default new Prefab(
  <node width={420} height={320} anchorY={0}>
    <PerformStage renderer={ref('Renderer')} />
    <node name="Renderer">
      <node name="Skin" width={420} height={320} anchorY={0}>
        <Sprite />
      </node>
      <node name="Table" width={420} height={120} anchorY={0}>
        <Sprite />
      </node>
    </node>
  </node>,
);
