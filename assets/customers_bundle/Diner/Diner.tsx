import { Prefab } from '@engine';
import { AIComponent } from '@/world/diners/ai-component';
import { Guest } from '../../common_bundle/World/actors';

/** Comes alone. */
export default new Prefab(
  <Guest>
    <AIComponent />
  </Guest>,
);
