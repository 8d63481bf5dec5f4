import { GameConfigUtil } from '@/game/common/game-config';

/** Each pet has its own. */
type Cost = `pet0${1 | 2 | 3}${'Game' | 'Stroke'}Cost`;

/** How often a day a video doubles what the pet brings when it is found or stroked, and the gems that do so afterwards. */
export const doublingCost = (petId: number, care: 'Game' | 'Stroke') =>
  GameConfigUtil[`pet0${petId}${care}Cost` as Cost];
