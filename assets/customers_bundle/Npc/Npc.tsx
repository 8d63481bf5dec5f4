import { Collider, Prefab, ref } from '@engine';
import { CollisionTag } from '@/world/actors/collision-component';
import { MoveComponent } from '@/world/map/move-component';
import { StatsComponent } from '@/world/stats/stats-component';
import { Npc } from '@/world/visitors/npc';
import { NpcAIComponent } from '@/world/visitors/npc-ai-component';
import { Renderer } from '../../common_bundle/World/actors';

/** A special visitor. Diners notice it from nearby. */
export default new Prefab(
  <node width={120} height={165} anchorY={0}>
    <Collider tag={CollisionTag.Npc} meets={[CollisionTag.Diner]} shape={{ x: 0, y: 50, radius: 90 }} />
    <NpcAIComponent />
    <StatsComponent />
    <MoveComponent />
    <Npc renderer={ref('Renderer')} />
    <Renderer />
  </node>,
);
