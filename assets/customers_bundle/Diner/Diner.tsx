import { Prefab } from '@engine';
import { AIComponent } from '@/world/diners/ai-component';
import { DinerCollisionComponent } from '@/world/diners/diner-collision-component';
import { Guest } from '../../common_bundle/World/actors';

/** Comes alone, and runs away alone. */
export default new Prefab(
  <Guest>
    <AIComponent />
    <DinerCollisionComponent />
  </Guest>,
);
