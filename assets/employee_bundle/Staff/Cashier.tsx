/*
 * The shared `Employee` body, with `TakingOrderComponent` deciding what it does.
 */
import { Prefab } from '@engine';
import { TakingOrderComponent } from '@/world/staff/taking-order-component';
import { Employee } from '../../common_bundle/World/actors';

export default new Prefab(
  <Employee>
    <TakingOrderComponent />
  </Employee>,
);
