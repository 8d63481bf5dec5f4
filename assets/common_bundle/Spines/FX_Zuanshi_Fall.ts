/*
 * Hands the gem stone emoji to `drop` and exports the result.
 */
import { emoji } from '@engine';
import { drop } from '../World/drop';

export default { FX_Zuanshi_Fall: drop(emoji('gem-stone')) };
