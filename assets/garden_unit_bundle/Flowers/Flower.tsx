import { Prefab, ref, Sprite } from '@engine';
import { Flower } from '@/world/garden/flower';
import { skill, staffGlow } from '../../common_bundle/World/effects';
import { Effect } from '../../common_bundle/World/piece';

/** Stands on the middle of its bed. Effects called "Spec…" belong to rare flowers. */
export default new Prefab(
  <node width={180} height={130} anchorY={0.4}>
    <Flower renderer={ref('Renderer')} />
    <node name="Renderer">
      <node name="Skin" width={180} height={180} anchorY={0.28}>
        <Sprite />
      </node>
      <Effect name="SpecSeedEffect" data={staffGlow} />
      <Effect name="SpecBloomEffect" data={staffGlow} />
      <Effect name="SpecStarEffect" y={30} data={staffGlow} />
      <Effect name="BloomEffect" data={skill} />
    </node>
  </node>,
);
