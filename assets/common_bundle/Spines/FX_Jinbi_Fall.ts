import { emoji } from '@engine';
import { drop } from '../World/places';

export default { FX_Jinbi_Fall: drop(emoji('coin')) };
