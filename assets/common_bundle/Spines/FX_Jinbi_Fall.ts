/*
 * Hands the coin emoji to `drop` and exports the result.
 */
import { emoji } from '@engine';
import { drop } from '../World/drop';

export default { FX_Jinbi_Fall: drop(emoji('coin')) };
