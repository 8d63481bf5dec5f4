/*
 * Puts `ButlerComponent` into the `Employee` body that all staff prefabs share.
 */
import { Prefab } from '@engine';
import { ButlerComponent } from '@/world/staff/butler-component';
import { Employee } from '../../common_bundle/World/actors';

export default new Prefab(
  <Employee>
    <ButlerComponent />
  </Employee>,
);
