import { emoji } from '@engine';

export default {
  act_101_1: emoji('clown-face'),
  act_101_2: emoji('clown-face'),
  act_102_1: emoji('microphone'),
  act_102_2: emoji('microphone'),
  act_1_1: emoji('guitar'),
  act_1_2: emoji('guitar'),
  act_2_1: emoji('hear-no-evil-monkey'),
  act_2_2: emoji('hear-no-evil-monkey'),
  act_3_1: emoji('ballet-shoes'),
  act_3_2: emoji('ballet-shoes'),
  act_4_1: emoji('top-hat'),
  act_4_2: emoji('top-hat'),
  act_5_1: emoji('accordion'),
  act_5_2: emoji('accordion'),
  act_6_1: emoji('kick-scooter'),
  act_6_2: emoji('kick-scooter'),
  act_7_1: emoji('rabbit-face'),
  act_7_2: emoji('rabbit-face'),
  act_8_1: emoji('sparkler'),
  act_8_2: emoji('sparkler'),
};
