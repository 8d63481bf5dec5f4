import { emoji } from '@engine';
import { drop } from '../World/places';

export default { FX_Linggan_Fall: drop(emoji('light-bulb')) };
