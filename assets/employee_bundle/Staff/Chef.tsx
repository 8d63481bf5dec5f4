/*
 * The shared `Employee` body, with `CookingComponent` as its work.
 */
import { Prefab } from '@engine';
import { CookingComponent } from '@/world/staff/cooking-component';
import { Employee } from '../../common_bundle/World/actors';

export default new Prefab(
  <Employee>
    <CookingComponent />
  </Employee>,
);
