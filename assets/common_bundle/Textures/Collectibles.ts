import { emoji } from '@engine';

export default {
  collectible_1: emoji('radio'),
  collectible_2: emoji('globe-showing-europe-africa'),
  collectible_3: emoji('funeral-urn'),
  collectible_4: emoji('violin'),
  collectible_5: emoji('telescope'),
  collectible_6: emoji('moai'),
  collectible_7: emoji('mirror-ball'),
  collectible_8: emoji('long-drum'),
  collectible_9: emoji('wind-chime'),
  collectible_10: emoji('nesting-dolls'),
};
