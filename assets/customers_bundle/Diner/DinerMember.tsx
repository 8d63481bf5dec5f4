import { Prefab } from '@engine';
import { AIMemberComponent } from '@/world/diners/ai-member-component';
import { Guest } from '../../common_bundle/World/actors';

/** Comes with its team to the barbecue. */
export default new Prefab(
  <Guest>
    <AIMemberComponent />
  </Guest>,
);
