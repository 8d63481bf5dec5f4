/*
 * Hands the light bulb emoji to `drop` and exports the result.
 */
import { emoji } from '@engine';
import { drop } from '../World/drop';

export default { FX_Linggan_Fall: drop(emoji('light-bulb')) };
