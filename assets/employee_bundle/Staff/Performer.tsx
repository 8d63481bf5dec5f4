/*
 * The shared `Employee` body, with `PerformerComponent` as its work.
 */
import { Prefab } from '@engine';
import { PerformerComponent } from '@/world/staff/performer-component';
import { Employee } from '../../common_bundle/World/actors';

export default new Prefab(
  <Employee>
    <PerformerComponent />
  </Employee>,
);
