/*
 * The shared `Employee` body, with `GardenerComponent` as its work.
 */
import { Prefab } from '@engine';
import { GardenerComponent } from '@/world/staff/gardener-component';
import { Employee } from '../../common_bundle/World/actors';

export default new Prefab(
  <Employee>
    <GardenerComponent />
  </Employee>,
);
