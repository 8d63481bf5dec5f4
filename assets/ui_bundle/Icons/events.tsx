import { emoji, type Pictures } from '@uikit';

/** Pictures of the seasonal events, letters and the game club. */
export const pictures: Pictures = {
  letter_gift_1: emoji('coin'),
  letter_gift_2: emoji('gem-stone'),
  letter_gift_3: emoji('light-bulb'),
  letter_gift_4: emoji('game-die'),
  letter_gift_5: emoji('fork-and-knife'),
  letter_gift_6: emoji('orange-book'),
  letter_gift_7: emoji('love-letter'),
  jigsaw_piece_1: emoji('puzzle-piece'),
  jigsaw_1: emoji('red-paper-lantern'),
  jigsaw_piece_2: emoji('puzzle-piece'),
  jigsaw_2: emoji('dragon'),
  jigsaw_piece_3: emoji('puzzle-piece'),
  jigsaw_3: emoji('sunrise'),
  club_1: emoji('tent'),
  club_2: emoji('fire'),
  club_3: emoji('hamburger'),
  club_4: emoji('guitar'),
  img_Pic_homepage: emoji('house'),
  img_Pic_Lottery: emoji('bullseye'),
  img_Pic_Checkin: emoji('calendar'),
};
