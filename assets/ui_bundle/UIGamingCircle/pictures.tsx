// Posters of the club's pages.
import { emoji } from '@engine';
import type { Pictures } from '@uikit';
import { poster } from '../../common_bundle/Scenes/poster';
import { tones } from '../../common_bundle/World/paint';

export const pictures: Pictures = {
  club_1: poster(emoji('camping'), tones.green, 'home', 'summer', 'day'),
  club_2: poster(emoji('wrapped-gift'), tones.coral, 'home', 'spring', 'morning'),
  club_3: poster(emoji('spiral-calendar'), tones.blue, 'harbour', 'summer', 'day'),
  club_4: poster(emoji('clipboard'), tones.plum, 'garden', 'spring', 'evening'),
  img_Pic_homepage: poster(emoji('camping'), tones.green, 'home', 'summer', 'day'),
  img_Pic_Checkin: poster(emoji('wrapped-gift'), tones.blue, 'snowVillage', 'spring', 'day'),
  img_Pic_Lottery: poster(emoji('bullseye'), tones.plum, 'beach', 'summer', 'evening'),
};
