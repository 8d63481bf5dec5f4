import { Prefab } from '@engine';
import { CookingComponent } from '@/world/staff/cooking-component';
import { Employee } from '../../common_bundle/World/actors';
import { person } from '../../common_bundle/World/figures';

export default new Prefab(
  <Employee figure={person({ hat: 'toque', hatColor: 'white', clothes: 'coat' }, 'chef')}>
    <CookingComponent />
  </Employee>,
);
