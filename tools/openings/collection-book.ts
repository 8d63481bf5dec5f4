/*
 * Opens the illustration details with a collected item, looked up in the Item table by its
 * postcard type.
 */
import { Configs } from '@/game/common/configs';
import { ItemType, UIName } from '@/game/common/vocabulary';
import { IllustrationInfo, IllustrationStatus } from '@/models/collection-book/illustration-info';
import type { Openings } from '../windows';

/**
 * Server time counts in seconds, so a day is 24 * 3600 without a factor of 1000.
 */
const yesterday = () => Zorv.timeSync.getServerTime() - 24 * 3600;

/** A postcard that came yesterday. */
const postcard = (): [IllustrationInfo] => [
  new IllustrationInfo(Configs.get('Item', 'Type', ItemType.POSTCARD)!.ID, IllustrationStatus.Collected, yesterday()),
];

export default { [UIName.ILLUSTRATION_DETAILS]: postcard } satisfies Openings;
