import { Prefab } from '@engine';
import { AILeaderComponent } from '@/world/diners/ai-leader-component';
import { Guest } from '../../common_bundle/World/actors';

/** Brings its team to the barbecue. */
export default new Prefab(
  <Guest>
    <AILeaderComponent />
  </Guest>,
);
