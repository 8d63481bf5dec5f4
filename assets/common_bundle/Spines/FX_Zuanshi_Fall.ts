import { emoji } from '@engine';
import { drop } from '../World/places';

export default { FX_Zuanshi_Fall: drop(emoji('gem-stone')) };
