import { Prefab } from '@engine';
import { AIComponent } from '@/world/diners/ai-component';
import { Guest } from '../../common_bundle/World/actors';
import { person } from '../../common_bundle/World/figures';

/** Comes alone. */
export default new Prefab(
  <Guest figure={person({ hair: 'short' })}>
    <AIComponent />
  </Guest>,
);
