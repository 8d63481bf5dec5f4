// The pets as they live in the rooms. All share one build; who it is comes with the skin.
import { Prefab, ref } from '@engine';
import { MoveComponent } from '@/world/map/move-component';
import { Pet } from '@/world/pets/pet';
import { StatsComponent } from '@/world/stats/stats-component';
import { Renderer } from '../common_bundle/World/actors';
import { pets } from '../common_bundle/World/cast';
import { hearts } from '../common_bundle/World/effects';
import { Effect } from '../common_bundle/World/piece';

const pet = () =>
  new Prefab(
    <node width={120} height={110} anchorY={0}>
      <StatsComponent />
      <MoveComponent />
      <Pet renderer={ref('Renderer')} effect={ref('Renderer/Hearts')} />
      <Renderer>
        <Effect name="Hearts" data={hearts} />
      </Renderer>
    </node>,
  );

export default Object.fromEntries(Object.keys(pets).map((id) => [`Pet_${id}`, pet()]));
