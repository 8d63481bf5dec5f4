/*
 * Gives the collectible windows one and the same collectible, at a level chosen for each window.
 * ownAt returns a function, so the data is built anew at every opening and no window sees what
 * another did to it.
 */
import { UIName } from '@/game/common/vocabulary';
import { CollectibleData } from '@/models/collectibles/collectible-data';
import type { Openings } from '../windows';

const ID = 1;
const QUALITY = 3;

/** A lucky cat that has been on the shelf for a while. */
const ownAt = (level: number) => (): [CollectibleData] => [
  new CollectibleData(ID, { collectionId: ID, level, quality: QUALITY }),
];

export default {
  [UIName.COLLECTIBLE_DETAILS]: ownAt(2),
  [UIName.COLLECTIBLE_PREVIEW]: ownAt(2),
  [UIName.COLLECTIBLE_ACTIVE]: ownAt(1),
  [UIName.COLLECTIBLE_NEW]: ownAt(0),
  [UIName.COLLECTIBLE_UPGRADE]: ownAt(3),
  [UIName.COLLECTIBLE_UPGRADE_UP]: ownAt(4),
  [UIName.COLLECTIBLE_ASCEND]: ownAt(5),
  [UIName.COLLECTIBLE_ASCEND_UP]: ownAt(1),
} satisfies Openings;
