import { Configs } from '@/game/common/configs';
import type { NetHttpApi } from '@/game/common/vocabulary';
import type { Answer } from '@/game/net/api';

/** One of the letters that have come; what it says stands in the table. */
export type Letter = Answer<NetHttpApi.LETTER_GET_INFO>['list'][number];

export enum LetterStatus {
  UNREAD,
  READ,
  /** Read, and its gift is claimed. */
  TAKEN,
}

export const rowOf = ({ id }: Letter) => Configs.get('Letter', id);

/** A letter with a gift waits until that is taken. */
export function isWaiting(letter: Letter) {
  const last = rowOf(letter)?.LetterRewards.length ? LetterStatus.TAKEN : LetterStatus.READ;
  return letter.readStatus < last;
}
