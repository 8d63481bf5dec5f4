import { Prefab } from '@engine';
import { TakingOrderComponent } from '@/world/staff/taking-order-component';
import { Employee } from '../../common_bundle/World/actors';
import { person } from '../../common_bundle/World/figures';

export default new Prefab(
  <Employee figure={person({ hair: 'knot', clothes: 'shirt', color: 'white', apron: 'coral' }, 'cashier')}>
    <TakingOrderComponent />
  </Employee>,
);
