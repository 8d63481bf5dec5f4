/*
 * Delivers letters, marks them as read and pays their gifts. A letter's readStatus only rises,
 * from 0 for new over 1 for read to 2 for claimed, and that is what keeps a gift from being paid
 * twice. deliverLetter adds at most one letter a day.
 */
import { GuideStepId } from '@/game/common/vocabulary';
import { Code, demand, refuse } from '../refusal';
import { act, ask, type Routes } from '../routes';
import { listOf, whole } from '../shapes';
import type { Turn } from '../turn';
import { costType, isVideo, watchVideo } from './payment';
import { grant } from './rewards';

export const letterRoutes: Routes = {
  '/share/getLetterInfo': ask({}, ({ player }) => ({ list: player.letters })),

  '/share/readLetter': act({ ids: listOf(whole) }, ({ player }, { ids }) => {
    for (const letter of player.letters) if (ids.includes(letter.id) && letter.readStatus === 0) letter.readStatus = 1;
    return {};
  }),

  '/share/getLetterReward': act({ id: whole, costType }, (turn, { id, costType }) => {
    const letter = turn.player.letters.find((entry) => entry.id === id) ?? refuse();
    const { LetterRewards, IsAd } = turn.row('Letter', id);
    demand(letter.readStatus < 2, Code.CLAIMED);
    // The gift is doubled only where the letter's row allows a video. Otherwise a video cost type
    // is ignored and the plain gift is paid.
    const isDoubled = isVideo(costType) && IsAd > 0;
    if (isDoubled) watchVideo(turn, costType);
    grant(turn, LetterRewards, isDoubled ? 2 : 1);
    letter.readStatus = 2;
    return {};
  }),
};

/**
 * One new letter a day, in the order of the table, from people who have been here. The first one comes when the restaurant has
 * opened.
 */
export function deliverLetter(turn: Turn): void {
  const { player, now } = turn;
  if (player.letterDay === player.day || player.guideStep < GuideStepId.START_GAME_2) return;
  // Set before the search, so a day without a fitting letter is used up too.
  player.letterDay = player.day;
  const strangers = turn.tables.list('Customer').filter((row) => !player.diners.some(({ id }) => id === row.ID));
  const letters = turn.tables.list('Letter').filter(({ ID }) => !player.letters.some(({ id }) => id === ID));
  // A letter is held back as long as its name belongs to a customer who hasn't come yet. Names
  // that no customer bears pass at once.
  const next = letters.find(({ LetterName }) => !strangers.some(({ Name }) => Name === LetterName));
  if (!next) return;
  player.letters.push({ id: next.ID, readStatus: 0, getTime: now });
  player.letterIsNew = true;
}

export function isLetterWaiting({ player, tables }: Turn): boolean {
  return player.letters.some(({ id, readStatus }) => {
    // A letter without a gift is settled once it is read, as there is nothing to claim.
    const hasGift = (tables.get('Letter', id)?.LetterRewards.length ?? 0) > 0;
    return readStatus === 0 || (hasGift && readStatus === 1);
  });
}
